/*
 * Checks how lesson texts are written: marks, brackets, blanks, Spanish spelling, and which
 * language stands where. There is one entry point for each kind of text: Spanish, English, and
 * explanations that quote Spanish words in brackets. Each first checks the marks on the raw text,
 * then the language. Faults go into the caller's list, and a text can get several of them.
 */
import { withoutMarks } from "../compile/source-markup.ts";
import type { Faults } from "./faults.ts";
import { misspelledSpanishWords, spellingSuggestions } from "./spanish-spelling.ts";

/**
 * Finds Spanish in an English text: "¿", "¡", and words with a Spanish letter. Capitalized words such as "Sofía" don't
 * match, because they may be names.
 */
const spanishLetters = /[¿¡]|(?<!\p{L})\p{Ll}*[ñáéíóú]/u;

/** Checks a Spanish text. If it begins with "en:", it is English, and only words in [brackets] are Spanish. */
export function checkSpanish(faults: Faults, where: string, text: string): void {
  checkMarks(faults, where, text);
  if (text.startsWith("en:")) {
    checkSpanishWithin(faults, where, text);
    return;
  }
  const words = withoutMarks(text);
  checkWords(faults, where, words);
  // Each string is taken apart into its opening and its closing sign. Only their numbers are
  // compared, so "¿Sí? ¿No" is a fault, with two opening signs and one closing.
  for (const [opening, closing] of ["¿?", "¡!"]) {
    if (words.split(opening!).length !== words.split(closing!).length) {
      faults.add(where, `${opening} and ${closing} must come in pairs: "${words}"`);
    }
  }
}

export function checkEnglish(faults: Faults, where: string, text: string): void {
  checkMarks(faults, where, text);
  // Takes out what stands in parentheses first, so an English text may quote Spanish there.
  if (spanishLetters.test(text.replace(/\([^)]*\)/g, ""))) {
    faults.add(where, `the English text holds Spanish letters: "${text}"`);
  }
}

export function checkExplanation(faults: Faults, where: string, text: string): void {
  checkMarks(faults, where, text);
  checkSpanishWithin(faults, where, text);
  // The bracketed words have had their spelling checked above. They are removed here, so that a
  // Spanish letter that remains must stand outside the brackets.
  if (spanishLetters.test(text.replace(/\[[^\]]*\]/g, ""))) {
    faults.add(where, `put the Spanish words in [brackets]: "${text}"`);
  }
}

function checkSpanishWithin(faults: Faults, where: string, text: string): void {
  for (const [, words] of text.matchAll(/\[([^\]]*)\]/g)) checkWords(faults, where, words!);
}

function checkMarks(faults: Faults, where: string, text: string): void {
  // The pattern means two blanks other than line breaks, so an empty line within a text is
  // allowed.
  if (text !== text.trim() || /[^\S\n]{2}/.test(text))
    faults.add(where, `remove the spare blanks: "${text}"`);
  if (/[<>%]/.test(text)) faults.add(where, `write *...* and \\n, no tags and no %: "${text}"`);
  // An even number of pieces means an odd number of asterisks: "*va" splits into two.
  if (text.split("*").length % 2 === 0) faults.add(where, `an asterisk is missing: "${text}"`);
  for (const [marked, inner] of text.matchAll(/\*([^*]*)\*/g)) {
    // Refuses an empty mark, blanks at its edges, punctuation, and a slash between blanks. "*va,*"
    // is a fault because the comma belongs outside.
    if (inner!.trim() !== inner || /^$|[.,;:!?¿¡]| \/ /.test(inner!)) {
      faults.add(where, `mark the words alone, without blanks and punctuation: "${marked}"`);
    }
  }
  if (text.split("[").length !== text.split("]").length) faults.add(where, `a bracket is missing: "${text}"`);
}

function checkWords(faults: Faults, where: string, text: string): void {
  for (const word of misspelledSpanishWords(text)) {
    // Without suggestions this is empty, and the message leaves out the parentheses.
    const meant = spellingSuggestions(word).join(", ");
    faults.add(
      where,
      `"${word}" is no Spanish word${meant && ` (${meant}?)`}; if it is right, add it to course/allowed-words.txt`,
    );
  }
  // Finds the forms for "vosotros", including verbs such as "habláis". The lookbehind spares
  // numbers such as "dieciséis", where "is" stands before the accented vowel.
  const ofSpain = text.match(/\b(vosotr[oa]s|vuestr[oa]s?)\b|\p{L}+(?<!is)[áé]is\b/iu);
  if (ofSpain) faults.add(where, `the course says "ustedes", not "${ofSpain[0]}"`);
}
