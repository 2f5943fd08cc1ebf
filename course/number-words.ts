import type { Word, WordOptions } from "./forms.ts";
import { spelled, spelledInEnglish } from "./numbers.ts";

/** A number as an entry of a vocabulary lesson: "Veintiuno", "Twenty-one" and its digits as the picture. */
export const numberWord = (number: number, options: WordOptions = {}): Word => [
  capitalized(spelled(number)),
  capitalized(spelledInEnglish(number)),
  `number:${number}`,
  { mark: "/", ...options },
];

/** 1 500 000 */
export const inDigits = (number: number) => String(number).replace(/\B(?=(\d{3})+$)/g, " ");

const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
