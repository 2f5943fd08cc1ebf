/** The build replaces this flag by that of the course language. */
export { default as courseFlag } from "./spanish/flag.svg";
