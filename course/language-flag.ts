/** The build replaces this module if another language is taught. */
export { default as languageFlag } from "./spanish/flag.svg";
