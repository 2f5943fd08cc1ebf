/** The build replaces this module if another language is taught. */
export { default as courseFlag } from "./spanish/flag.svg";
