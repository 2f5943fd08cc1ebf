/*
 * Checks translated lessons and describes each problem as a line of text. Lessons translated line
 * by line are compared with their Spanish lesson, while others only need enough sentences; verb
 * lessons also have their tenses checked. The same comparison tells which translations no longer
 * match the Spanish course.
 */
import { courseMaps } from "../../course/map/current-map.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { isTranslatedLineByLine, sourceLinesOf } from "./spanish-sources.ts";
import {
  hasMarkedPart,
  type TranslatedLanguage,
  type TranslatedLine,
  translatedLanguages,
  translatedLessonNumbers,
  translatedLinesOf,
} from "./translated-lines.ts";
import { wrongVerbForms } from "./verb-tense-check.ts";

/**
 * Returns 0 for vocabulary, so the check can't fail there. Key verb lessons captioned "Present"
 * need one sentence more than other lessons.
 */
function sentencesNeeded(language: TranslatedLanguage, module: ModuleKey, number: number): number {
  if (module === "vocab") return 0;
  const map = courseMaps[language];
  const isPresent = map.keyVerbs.some(
    ({ from, captions }) => from <= number && captions[number - from]?.[0] === "Present",
  );
  return module === "verb" && isPresent ? 7 : 6;
}

/** Lists translated lessons whose Spanish lesson has changed since: "French: vocab10 convo5". */
export async function outdatedTranslations(): Promise<string[]> {
  const ofLanguages = translatedLanguages.map(async (language) => {
    const lessons = (["vocab", "convo"] as const).flatMap((module) =>
      translatedLessonNumbers(language, module)
        .filter((number) => isTranslatedLineByLine(module, number))
        .map((number) => ({ module, number })),
    );
    // The lessons are compared concurrently, but `Promise.all` keeps their order, so the report
    // stays in the order of the file.
    const changed = lessons.map(async ({ module, number }) => {
      const sourceLines = await sourceLinesOf(language, module, number);
      return differences(translatedLinesOf(language, module, number)!, sourceLines).length
        ? [`${module}${number}`]
        : [];
    });
    const behind = (await Promise.all(changed)).flat();
    return behind.length ? [`${language}: ${behind.join(" ")}`] : [];
  });
  return (await Promise.all(ofLanguages)).flat();
}

export async function translationFaults(
  language: TranslatedLanguage,
  module: ModuleKey,
  number: number,
): Promise<string[]> {
  const lines = translatedLinesOf(language, module, number);
  // A lesson that isn't translated yet has no faults.
  if (!lines) return [];
  const faults = [
    ...lines.flatMap(faultsInLine),
    ...(module === "verb" ? wrongVerbForms(language, number, lines) : []),
    ...(isTranslatedLineByLine(module, number)
      ? differences(lines, await sourceLinesOf(language, module, number))
      : missingSentences(lines, sentencesNeeded(language, module, number))),
  ];
  return faults.map((fault) => `${module}/${number}: ${fault}`);
}

function faultsInLine({ foreign, english }: TranslatedLine): string[] {
  if (!foreign || !english) return [`"${foreign || english}" stands alone`];
  // Counts the asterisks: "Is this *taxi* free?" splits into three parts, so it has two. An odd
  // count means that a pair is incomplete.
  const marks = (text: string) => text.split("*").length - 1;
  if (marks(foreign) % 2) return [`a mark is missing in "${foreign}"`];
  // The reverse is allowed, because a translation may mark a part where the English has none.
  if (marks(english) && !marks(foreign)) return [`"${foreign}" marks nothing, but its English does`];
  return [];
}

function missingSentences(lines: readonly TranslatedLine[], needed: number): string[] {
  const found = lines.filter(hasMarkedPart).length;
  return found < needed ? [`${found} sentences, where ${needed} are needed`] : [];
}

/**
 * Compares a translated lesson with the Spanish one. Lines belong together if the English of the Spanish line is
 * the translated line's `spanishLessonEnglish`.
 */
function differences(
  lines: readonly TranslatedLine[],
  sourceLines: readonly (readonly [string, string])[],
): string[] {
  // A copy from which each match is removed. If the Spanish lesson says "Yes" twice and the
  // translation once, the second "Yes" is therefore reported as not translated. What remains at
  // the end has no Spanish line.
  const unmatched = lines.map(({ spanishLessonEnglish }) => spanishLessonEnglish);
  const added = sourceLines.filter(([, english]) => {
    const found = unmatched.indexOf(english);
    if (found >= 0) unmatched.splice(found, 1);
    return found < 0;
  });
  // Order is compared only when every line has found its partner. Both lists then have the same
  // length, so `sourceLines[index]` exists.
  const inOtherOrder =
    !added.length &&
    !unmatched.length &&
    lines.some(({ spanishLessonEnglish }, index) => spanishLessonEnglish !== sourceLines[index]![1]);
  return [
    ...added.map(([foreign, english]) => `not translated: ${foreign} | ${english}`),
    ...unmatched.map((english) => `Spanish no longer says: ${english}`),
    ...(inOtherOrder ? ["the Spanish lesson has the same lines in another order"] : []),
  ];
}
