/*
 * Lists the words in the Spanish of a lesson or story that the dictionary does not translate. The
 * texts are fetched by kind, split into words and compared with a set made from the dictionary
 * material and the proper names. That set is costly to collect, so the first call starts it and
 * later calls share it.
 */
import { courseLanguageBasics } from "../../course/course-language.ts";
import { courseLanguageBuildData } from "../../course/language-build-data.ts";
import { lessonSentences } from "../borrowed-sentence-compiler.ts";
import type { SourceKind } from "../compilable-lessons.ts";
import { wordsIn } from "../compile/dictionary-material.ts";
import { collectDictionaryMaterial } from "../course-wide-files.ts";
import { spanishStoryTexts } from "../stories.ts";
import { Faults } from "./faults.ts";

export async function dictionaryGaps(kind: SourceKind, number: number): Promise<string[]> {
  const faults = new Faults(`${kind}/${number}`);
  // Stores the promise and not its result. Nothing is awaited before this, so lessons checked at
  // the same time wait for one collection instead of each starting their own.
  known ??= translatedWords();
  const translated = await known;
  for (const word of wordsIn(await textsOf(kind, number)))
    if (!translated.has(word))
      faults.add(
        "",
        `the dictionary has no "${word}"; add it to extra-dictionary-words.ts of the course language, names to its "properNames"`,
      );
  return faults.lines;
}

async function textsOf(kind: SourceKind, number: number): Promise<string[]> {
  if (kind === "story") return spanishStoryTexts(number);
  const sentences = await lessonSentences(kind, number);
  // A sentence that reads the same in both languages has nothing to translate, so its words are
  // not demanded of the dictionary.
  return sentences.flatMap(({ foreign, english }) => (foreign === english ? [] : [foreign]));
}

let known: Promise<Set<string>> | undefined;

async function translatedWords(): Promise<Set<string>> {
  const article = new RegExp(`^(?:${courseLanguageBasics.articles.join("|")})`, "i");
  const { commonLookups, words, verbs } = await collectDictionaryMaterial();
  // The Spanish stands in the second item here. Alternatives are split first, then each loses its
  // hint: "banco (asiento) / orilla" gives "banco" and "orilla".
  const translations = commonLookups.english.flatMap(([, texts]) =>
    texts.split(" / ").map((text) => text.replace(/ \(.*/, "")),
  );
  const forms = [
    ...translations,
    ...commonLookups.foreign.map(([texts]) => texts),
    ...[...words, ...verbs.flatMap(({ forms }) => forms)].map(([foreign]) => foreign),
  ].flatMap((foreign) => foreign.split(" / ").map((form) => form.replace(article, "")));
  // Articles are removed before this test, because a form that still has a space counts as a
  // phrase, and a phrase does not make its single words known.
  return new Set([
    ...wordsIn(forms.filter((form) => !form.includes(" "))),
    ...wordsIn([courseLanguageBuildData.properNames]),
  ]);
}
