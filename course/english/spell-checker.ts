import americanEnglish from "dictionary-en";
import britishEnglish from "dictionary-en-gb";
import openSpellingList, { type NSpell } from "nspell";

let spellingLists: NSpell[] | undefined;

/** Accepts American and British spellings. */
export function isEnglish(word: string): boolean {
  spellingLists ??= [americanEnglish, britishEnglish].map(({ aff, dic }) =>
    openSpellingList(Buffer.from(aff), Buffer.from(dic)),
  );
  return word.endsWith("'s") || spellingLists.some((list) => list.correct(word));
}
