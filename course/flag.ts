/** The flag of the course language. This file has the Spanish flag; builds for other languages replace it. */
export { default as courseFlag } from "./spanish/flag.svg";
