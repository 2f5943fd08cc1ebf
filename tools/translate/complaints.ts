/*
 * Finds faults in translated lessons by comparing them with the Spanish ones. Lessons that are
 * translated whole must match the Spanish rows, which are paired by their English text; other
 * lessons only need enough sentences. Both exported functions share that comparison: one names the
 * lessons that have fallen behind, the other explains what is wrong with a single lesson.
 */
import { languageNames } from "../../course/language-basics.ts";
import { courseMaps } from "../../course/map/current-map.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { isTranslatedWhole, sourceRows } from "./spanish-sources.ts";
import {
  isSentence,
  type Line,
  lessonLines,
  type TranslatedLanguage,
  translatedLessons,
} from "./translated-lines.ts";
import { wrongForms } from "./verb-forms.ts";

/** How many sentences a lesson needs that is not translated line by line. */
function sentencesNeeded(language: TranslatedLanguage, module: ModuleKey, number: number): number {
  if (module === "vocab") return 0;
  const map = courseMaps[language];
  // `captions` starts at lesson `from`: with `from` 10, lesson 12 has captions[2]. Only the first
  // caption of a lesson is compared.
  const isPresent = map.key.some(
    ({ from, captions }) => from <= number && captions[number - from]?.[0] === "Present",
  );
  return module === "verb" && isPresent ? 7 : 6;
}

/** Translated lessons that no longer say what the Spanish ones do: "French: vocab10 convo5". */
export async function lessonsBehind(): Promise<string[]> {
  const languages = languageNames.filter((name): name is TranslatedLanguage => name !== "Spanish");
  const ofLanguages = languages.map(async (language) => {
    const lessons = (["vocab", "convo"] as const).flatMap((module) =>
      translatedLessons(language, module)
        .filter((number) => isTranslatedWhole(module, number))
        .map((number) => ({ module, number })),
    );
    const changed = lessons.map(async ({ module, number }) => {
      const rows = await sourceRows(language, module, number);
      return changesOf(lessonLines(language, module, number)!, rows).length ? [`${module}${number}`] : [];
    });
    const behind = (await Promise.all(changed)).flat();
    return behind.length ? [`${language}: ${behind.join(" ")}`] : [];
  });
  return (await Promise.all(ofLanguages)).flat();
}

/** What is wrong with a lesson's source, a line each. */
export async function complaintsAbout(
  language: TranslatedLanguage,
  module: ModuleKey,
  number: number,
): Promise<string[]> {
  const lines = lessonLines(language, module, number);
  // A lesson that isn't translated yet gives no complaints.
  if (!lines) return [];
  const complaints = [
    ...lines.flatMap(faultOf),
    ...(module === "verb" ? wrongForms(language, number, lines) : []),
    ...(isTranslatedWhole(module, number)
      ? changesOf(lines, await sourceRows(language, module, number))
      : tooShort(lines, sentencesNeeded(language, module, number))),
  ];
  return complaints.map((complaint) => `${module}/${number}: ${complaint}`);
}

function faultOf({ foreign, english }: Line): string[] {
  if (!foreign || !english) return [`"${foreign || english}" stands alone`];
  // Counts the asterisks: "a *b* c" splits into three parts, so it has two. They come in pairs, so
  // an odd number means that one is missing.
  const marks = (text: string) => text.split("*").length - 1;
  if (marks(foreign) % 2) return [`a mark is missing in "${foreign}"`];
  // The reverse is allowed: the foreign text may have marks where the English has none.
  if (marks(english) && !marks(foreign)) return [`"${foreign}" marks nothing, but its English does`];
  return [];
}

function tooShort(lines: readonly Line[], needed: number): string[] {
  const found = lines.filter(isSentence).length;
  return found < needed ? [`${found} sentences, where ${needed} are needed`] : [];
}

/** The Spanish lesson goes on living: its English tells which lines are new and which are no longer said. */
function changesOf(lines: readonly Line[], rows: readonly (readonly [string, string])[]): string[] {
  // A copy of the English texts that are still unmatched. What is left after the loop over the
  // rows is no longer in the Spanish lesson.
  const left = lines.map(({ standsFor }) => standsFor);
  const added = rows.filter(([, english]) => {
    const found = left.indexOf(english);
    // Each line can match one row only. If Spanish has "Hello" twice and the translation once, the
    // second "Hello" counts as not translated.
    if (found >= 0) left.splice(found, 1);
    return found < 0;
  });
  // Checked only if nothing was added or left over. Then both lists have the same length, so
  // rows[index] exists.
  const inOtherOrder =
    !added.length && !left.length && lines.some(({ standsFor }, index) => standsFor !== rows[index]![1]);
  return [
    ...added.map(([foreign, english]) => `not translated: ${foreign} | ${english}`),
    ...left.map((english) => `Spanish no longer says: ${english}`),
    ...(inOtherOrder ? ["the Spanish lesson has the same lines in another order"] : []),
  ];
}
