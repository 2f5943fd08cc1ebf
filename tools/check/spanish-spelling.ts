// Checks the spelling of Spanish words. Names and other words that the spelling dictionary lacks are listed in
// `course/allowed-words.txt`.

import { readFileSync } from "node:fs";
import spanish from "dictionary-es";
import openDictionary, { type NSpell } from "nspell";
import { pluralOfWord } from "../../course/spanish/noun-forms.ts";

/**
 * Resolved from this module's own place, so the working directory doesn't matter.
 */
const allowedWordsFile = new URL("../../course/allowed-words.txt", import.meta.url);
let dictionary: NSpell | undefined;

/**
 * Opens the dictionary at the first call and keeps it for later ones. Each allowed word is added
 * with its plural, so the list needs the singular alone.
 */
function openedDictionary(): NSpell {
  if (!dictionary) {
    dictionary = openDictionary(Buffer.from(spanish.aff), Buffer.from(spanish.dic));
    for (const word of readFileSync(allowedWordsFile, "utf8").split("\n"))
      if (word) dictionary.add(word).add(pluralOfWord(word));
  }
  return dictionary;
}

export const isSpanishWord = (word: string): boolean => openedDictionary().correct(word);

export function misspelledSpanishWords(text: string): string[] {
  // Skips single letters such as "y". Digits, hyphens and other signs separate words.
  const words = text.match(/\p{L}{2,}/gu) ?? [];
  return words.filter((word) => !isSpanishWord(word));
}

export const spellingSuggestions = (word: string): string[] => openedDictionary().suggest(word).slice(0, 3);
