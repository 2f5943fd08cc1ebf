/** The build replaces this file if the course teaches another language. */
export { default as languageFlag } from "./spanish/flag.svg";
