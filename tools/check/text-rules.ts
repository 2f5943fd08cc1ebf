import { withoutMarks } from "../compile/source-markup.ts";
import type { Complaints } from "./complaints.ts";
import { misspelledWords, spellingSuggestions } from "./spelling.ts";

/** Matches Spanish punctuation, and words with Spanish letters. Names such as Sofía don't match. */
const spanishLetters = /[¿¡]|(?<!\p{L})\p{Ll}*[ñáéíóú]/u;

/** Checks a Spanish text. If it begins with "en:", it is English, and only words in [brackets] are Spanish. */
export function checkSpanish(complaints: Complaints, place: string, text: string): void {
  checkMarks(complaints, place, text);
  if (text.startsWith("en:")) {
    checkSpanishWithin(complaints, place, text);
    return;
  }
  const words = withoutMarks(text);
  checkWords(complaints, place, words);
  for (const [opening, closing] of ["¿?", "¡!"]) {
    if (words.split(opening!).length !== words.split(closing!).length) {
      complaints.add(place, `${opening} and ${closing} must come in pairs: "${words}"`);
    }
  }
}

export function checkEnglish(complaints: Complaints, place: string, text: string): void {
  checkMarks(complaints, place, text);
  if (spanishLetters.test(text.replace(/\([^)]*\)/g, ""))) {
    complaints.add(place, `the English text holds Spanish letters: "${text}"`);
  }
}

export function checkExplanation(complaints: Complaints, place: string, text: string): void {
  checkMarks(complaints, place, text);
  checkSpanishWithin(complaints, place, text);
  if (spanishLetters.test(text.replace(/\[[^\]]*\]/g, ""))) {
    complaints.add(place, `put the Spanish words in [brackets]: "${text}"`);
  }
}

function checkSpanishWithin(complaints: Complaints, place: string, text: string): void {
  for (const [, words] of text.matchAll(/\[([^\]]*)\]/g)) checkWords(complaints, place, words!);
}

function checkMarks(complaints: Complaints, place: string, text: string): void {
  if (text !== text.trim() || /[^\S\n]{2}/.test(text))
    complaints.add(place, `remove the spare blanks: "${text}"`);
  if (/[<>%]/.test(text)) complaints.add(place, `write *...* and \\n, no tags and no %: "${text}"`);
  if (text.split("*").length % 2 === 0) complaints.add(place, `an asterisk is missing: "${text}"`);
  for (const [marked, inner] of text.matchAll(/\*([^*]*)\*/g)) {
    if (inner!.trim() !== inner || /^$|[.,;:!?¿¡]| \/ /.test(inner!)) {
      complaints.add(place, `mark the words alone, without blanks and punctuation: "${marked}"`);
    }
  }
  if (text.split("[").length !== text.split("]").length)
    complaints.add(place, `a bracket is missing: "${text}"`);
}

function checkWords(complaints: Complaints, place: string, text: string): void {
  for (const word of misspelledWords(text)) {
    const meant = spellingSuggestions(word).join(", ");
    complaints.add(
      place,
      `"${word}" is no Spanish word${meant && ` (${meant}?)`}; if it is right, add it to course/allowed-words.txt`,
    );
  }
  const ofSpain = text.match(/\b(vosotr[oa]s|vuestr[oa]s?)\b|\p{L}+(?<!is)[áé]is\b/iu);
  if (ofSpain) complaints.add(place, `the course says "ustedes", not "${ofSpain[0]}"`);
}
