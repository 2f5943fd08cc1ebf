import { LookUp } from "../../app/screens/dict/look-up.ts";
import { type Side, sideIndex, sides, withoutHint } from "../../course/dictionary-keys.ts";
import { isEnglish } from "../../course/english/spell-checker.ts";
import type { Translated } from "../../course/records.ts";
import { possibleBaseForms } from "../../course/spanish/nouns.ts";
import type { Phrases, TranslatedVerb } from "../compile/dictionary-phrases.ts";
import { coursePhrases, gathered } from "../course-wide-files.ts";
import { isSpanish } from "./spelling.ts";

// Holds the forms that the dictionary makes of its words to the spelling lists, and looks every entry up.

export async function dictionaryComplaints(): Promise<string[]> {
  const phrases = await coursePhrases();
  return [...misspelledForms(phrases), ...(await entriesNotFound(phrases))];
}

const lettersOf = (text: string) => text.match(/\p{L}{2,}/gu) ?? [];

/** The spelling lists lack some words. A form counts as misspelled where they know the word that it is made of. */
export function misspelledForms({ words, verbs }: Phrases): string[] {
  const isMisspelled = (word: string) => !isSpanish(word) && possibleBaseForms(word).some(isSpanish);
  const nouns = words.flatMap(([foreign]) => lettersOf(foreign.toLowerCase()).filter(isMisspelled));
  return [...new Set([...nouns, ...verbs.flatMap(misspelledFormsOf)])].map(
    (word) => `"${word}" is misspelled; if it is right, add it to course/allowed-words.txt`,
  );
}

function misspelledFormsOf({ infinitive, english, forms }: TranslatedVerb): string[] {
  const inSpanish = forms.flatMap(([foreign]) => lettersOf(foreign));
  const inEnglish = forms.flatMap(([, english]) => lettersOf(english));
  return [
    // They lack "equivócate" and all others that end with a pronoun.
    ...(isSpanish(infinitive) && !infinitive.endsWith("se")
      ? inSpanish.filter((word) => !isSpanish(word))
      : []),
    ...(lettersOf(english).every(isEnglish) ? inEnglish.filter((word) => !isEnglish(word)) : []),
  ];
}

async function entriesNotFound({ words, verbs }: Phrases): Promise<string[]> {
  const files = new Map(gathered.map(({ address, gather }) => [address, gather]));
  const lookUp = new LookUp({
    read: async <Content>(address: string) => (await files.get(address)!()) as Content,
  });
  const rows = [...words, ...verbs.flatMap(({ forms }) => forms)];
  const lost: string[] = [];
  for (const side of sides)
    for (const text of textsOn(side, rows)) {
      const answer = await lookUp.find(text, side);
      const isFound = answer?.typedIn === side && answer.answers.length > 0 && !answer.meant;
      if (!isFound) lost.push(`"${text}" is not found in ${side === "english" ? "English" : "Spanish"}`);
    }
  return lost;
}

/** Each form as somebody types it: "she went" for "he/she/it went". */
const textsOn = (side: Side, rows: readonly Translated[]) =>
  new Set(
    rows.flatMap((row) =>
      row[sideIndex[side]].split(" / ").map((text) =>
        withoutHint(text)
          .replace(/^he\/she(?:\/it)? /, "she ")
          .trim(),
      ),
    ),
  );
