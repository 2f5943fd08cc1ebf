// Checks that the word forms in the dictionary are spelled right, and that a search finds each of them.

import { DictionaryLookUp } from "../../app/screens/dict/dictionary-look-up.ts";
import {
  type DictionarySide,
  dictionarySides,
  indexInTranslationPair,
  withoutHint,
} from "../../course/dictionary-normalization.ts";
import { isEnglishWord } from "../../course/english/spell-checker.ts";
import type { TranslationPair } from "../../course/lesson-content.ts";
import { possibleBaseForms } from "../../course/spanish/noun-forms.ts";
import type { DictionaryMaterial, TranslatedVerb } from "../compile/dictionary-material.ts";
import { collectDictionaryMaterial, courseWideFileCompilers } from "../course-wide-files.ts";
import { isSpanishWord } from "./spanish-spelling.ts";

export async function dictionaryFaults(): Promise<string[]> {
  const material = await collectDictionaryMaterial();
  return [...misspelledForms(material), ...(await entriesNotFound(material))];
}

/**
 * Splits at anything that is not a letter and drops single letters: "he/she/it went" gives he,
 * she, it, went, and "a" gives nothing. Without a match, the result is an empty list, not null.
 */
const wordsIn = (text: string) => text.match(/\p{L}{2,}/gu) ?? [];

/** Reports a form if the spelling dictionary has only its base word. If both are missing, the form may be right. */
export function misspelledForms({ words, verbs, verbPhrases }: DictionaryMaterial): string[] {
  const isMisspelled = (word: string) => !isSpanishWord(word) && possibleBaseForms(word).some(isSpanishWord);
  const nouns = words.flatMap(([foreign]) => wordsIn(foreign.toLowerCase()).filter(isMisspelled));
  // The Set names a form once, even if several words or verbs share it.
  return [...new Set([...nouns, ...[...verbs, ...verbPhrases].flatMap(misspelledFormsOf)])].map(
    (word) => `"${word}" is misspelled; if it is right, add it to course/allowed-words.txt`,
  );
}

function misspelledFormsOf({ infinitive, english, forms }: TranslatedVerb): string[] {
  const inSpanish = forms.flatMap(([foreign]) => wordsIn(foreign));
  const inEnglish = forms.flatMap(([, english]) => wordsIn(english));
  // The captured group stays in the result of split: "lavarse" gives "lavar" and "se", "darse
  // cuenta" gives "dar", "se" and "cuenta", and "lavar" gives only itself, which leaves
  // isReflexive undefined.
  const [verb = "", isReflexive] = infinitive.split(/(se)?(?: |$)/);
  // The spelling dictionary lacks forms with an attached pronoun, such as "equivócate".
  const isRight = (word: string) =>
    isSpanishWord(word) || infinitive.includes(word) || (isReflexive && /(?:te|se|nos)$/.test(word));
  // Each language is judged only if the spelling dictionary knows the verb itself; otherwise a
  // missing form would prove nothing. For "darse cuenta", the word "cuenta" passes because it is
  // part of the infinitive, and "darte" because a reflexive verb may end in "te".
  return [
    ...(isSpanishWord(verb) ? inSpanish.filter((word) => !isRight(word)) : []),
    ...(wordsIn(english).every(isEnglishWord) ? inEnglish.filter((word) => !isEnglishWord(word)) : []),
  ];
}

async function entriesNotFound({ words, verbs }: DictionaryMaterial): Promise<string[]> {
  // The look-up asks for files by address. This map answers with the compilers of those files, so
  // the search runs on freshly compiled content and not on files written earlier. An address
  // without a compiler makes the read throw.
  const files = new Map(courseWideFileCompilers.map(({ address, compile }) => [address, compile]));
  const lookUp = new DictionaryLookUp({
    read: async <Content>(address: string) => (await files.get(address)!()) as Content,
  });
  // Verbs are looked up by their forms, not only by their infinitives, since learners may type any
  // of them.
  const entries = [...words, ...verbs.flatMap(({ forms }) => forms)];
  const notFound: string[] = [];
  for (const side of dictionarySides)
    for (const text of textsInLanguage(side, entries)) {
      const found = await lookUp.find(text, side);
      // A result alone is not enough. The search must take the text for the language it was taken
      // from, give at least one translation, and do so without correcting the spelling, or else
      // the entry was reached only by way of another word.
      const isFound = found?.typedIn === side && found.translations.length > 0 && !found.correctedText;
      if (!isFound) notFound.push(`"${text}" is not found in ${side === "english" ? "English" : "Spanish"}`);
    }
  return notFound;
}

/** Returns texts as learners would type them: "she went" for "he/she/it went". */
const textsInLanguage = (side: DictionarySide, entries: readonly TranslationPair[]) =>
  new Set(
    entries.flatMap((entry) =>
      entry[indexInTranslationPair[side]].split(" / ").map((text) =>
        withoutHint(text)
          .replace(/^he\/she(?:\/it)? /, "she ")
          .trim(),
      ),
    ),
  );
