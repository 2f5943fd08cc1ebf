import americanEnglish from "dictionary-en";
import britishEnglish from "dictionary-en-gb";
import openSpellingList, { type NSpell } from "nspell";

let spellingLists: NSpell[] | undefined;

/** Whether a word is spelled right in American or British English. Words that end in "'s" always pass. */
export function isEnglishWord(word: string): boolean {
  spellingLists ??= [americanEnglish, britishEnglish].map(({ aff, dic }) =>
    openSpellingList(Buffer.from(aff), Buffer.from(dic)),
  );
  return word.endsWith("'s") || spellingLists.some((list) => list.correct(word));
}
