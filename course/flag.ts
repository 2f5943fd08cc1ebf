/** Of the language that this build teaches: the bundler takes the right one. */
export { default as courseFlag } from "./spanish/flag.svg";
