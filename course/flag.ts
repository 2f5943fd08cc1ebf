/** The build exports the flag of the course language instead. */
export { default as courseFlag } from "./spanish/flag.svg";
