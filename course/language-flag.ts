/** The build replaces this module if the course teaches another language. */
export { default as languageFlag } from "./spanish/flag.svg";
