// Checks that each sentence of a verb lesson uses the verb in the tense that the lesson teaches there.

import { languageBuildData } from "../../course/language-build-data.ts";
import { courseMaps } from "../../course/map/current-map.ts";
import {
  type TranslatedTense,
  translatedTableTenses,
} from "../../course/verb/conjugation-rules-of-translated-courses.ts";
import {
  keyVerbOfLesson,
  tenseOfMenuRow,
  tenseShownInTable,
} from "../../course/verb/conjugation-tables-of-translated-courses.ts";
import { hasMarkedPart, type TranslatedLanguage, type TranslatedLine } from "./translated-lines.ts";

interface ExpectedVerbForm {
  infinitive: string;
  /** Tenses in which the sentence may use the verb. If there are none or several, it may also use the infinitive. */
  tenses: readonly TranslatedTense[];
}

function expectedForms(
  language: TranslatedLanguage,
  lesson: number,
  lines: readonly TranslatedLine[],
): ExpectedVerbForm[] {
  const map = courseMaps[language];
  const individual = map.individual.verbs[lesson - map.individual.from];
  if (individual) {
    const infinitive = individual[0].split(" / ").at(-1)!;
    const inTense = (tense: TranslatedTense): ExpectedVerbForm => ({
      infinitive,
      // Accepts the progressive for the present, except in German, which has no progressive.
      tenses: tense === "present" && language !== "German" ? ["present", "present progressive"] : [tense],
    });
    return [{ infinitive, tenses: [] }, ...translatedTableTenses.map(inTense)];
  }
  const express = map.express.find(({ from, captions }) => lesson >= from && lesson < from + captions.length);
  if (express) {
    const tenses = tensesIn(express.title, language);
    return lines
      .filter((line) => !hasMarkedPart(line))
      .map(({ foreign }) => ({ infinitive: foreign, tenses }));
  }
  const settings = languageBuildData[language].conjugationTableSettings!;
  const [infinitive] = keyVerbOfLesson(settings, lesson);
  const tenses = translatedTableTenses.map((tense) => tenseShownInTable(settings, lesson, tense));
  return lines.map(() => ({ infinitive, tenses }));
}

export function wrongVerbForms(
  language: TranslatedLanguage,
  lesson: number,
  lines: readonly TranslatedLine[],
): string[] {
  const { formsIn } = languageBuildData[language].conjugationTableSettings!.conjugationRules;
  const expected = expectedForms(language, lesson, lines);
  return lines.filter(hasMarkedPart).flatMap(({ foreign }, index) => {
    const { infinitive, tenses } = expected[index] ?? { infinitive: "", tenses: [] };
    if (!infinitive) return [];
    const forms = tenses
      .flatMap((tense) => formsIn(infinitive, tense))
      .flatMap((form) => form.replace(/[()]/g, "").split(" / "));
    if (tenses.length !== 1) forms.unshift(infinitive);
    const said = wordsIn(foreign);
    if (forms.some((form) => containsForm(said, wordsIn(form)))) return [];
    return [`"${foreign}" does not say "${infinitive}" in the ${tenses[0] ?? "infinitive"}: ${forms[0]}`];
  });
}

const wordsIn = (text: string) => text.toLowerCase().match(/\p{L}+/gu) ?? [];

/**
 * Returns the tenses that a menu row teaches. The imperative includes the subjunctive, which all these languages except
 * German use for polite requests.
 */
function tensesIn(title: string, language: TranslatedLanguage): TranslatedTense[] {
  const tense = tenseOfMenuRow(title);
  return tense === "imperative" && language !== "German" ? [tense, "subjunctive"] : [tense];
}

/**
 * Returns whether a sentence has a verb form. Compares only the form's long words, because pronouns may move or be left
 * out, and auxiliaries vary.
 */
function containsForm(said: readonly string[], form: readonly string[]): boolean {
  const long = form.filter((word) => word.length > 4 && !auxiliary.test(word));
  const comparedWords = long.length ? long : form.slice(-1);
  const agrees = form.length > 2;
  return comparedWords.every((word) =>
    said.some((one) => one === word || (agrees && hasSameStem(one, word))),
  );
}
const auxiliary = /^(?:aur|ser|avai|avi|étai|éti|hatte|waren|avev|avre|sare|erav|avra|sara)/;
/**
 * Returns whether two words differ only in their ending, as participles do by gender and number: "assis", "assise".
 */
const hasSameStem = (one: string, other: string) =>
  one.startsWith(other.slice(0, -1)) && Math.abs(one.length - other.length) < 3;
