/*
 * Turns a number into an entry of a vocabulary lesson, and writes numbers with their digits in
 * groups of three.
 */
import type { VocabularyLine, WordOptions } from "./lesson-format.ts";
import { numberInEnglish, numberInSpanish } from "./number-spelling.ts";

export function vocabularyLineOfNumber(number: number, options: WordOptions = {}): VocabularyLine {
  const words = numberInSpanish(number);
  // 21 also gets "veintiuna", and 200 "doscientas". Where nothing changes, `fits` is left out.
  const ofWomen = words.replace(/uno$/, "una").replace("ientos", "ientas");
  return [
    capitalized(words),
    capitalized(numberInEnglish(number)),
    `number:${number}`,
    { mark: "/", ...(ofWomen !== words && { fits: [ofWomen] }), ...options },
  ];
}

export const groupDigits = (number: number) => String(number).replace(/\B(?=(\d{3})+$)/g, " ");

const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
