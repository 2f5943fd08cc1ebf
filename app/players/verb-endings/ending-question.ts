import type { BilingualText } from "../../../course/lesson-content.ts";
import type { SpellingRules } from "../../exercise/answers/answer-spelling-check.ts";
import type { ContentWithoutAccentKeys } from "../../exercise/answers/typed-question-state.ts";
import { gapMarkup } from "../../exercise/question-texts.ts";
import { endingOf } from "./verb-ending.ts";

export function verbEndingQuestionContent(
  picture: string,
  { foreign, english }: BilingualText,
): ContentWithoutAccentKeys {
  const answer = endingOf(foreign);
  const withGap = foreign.replace(`${answer}</strong>`, `${gapMarkup(4)}</strong>`);
  return { picture, english, answer, sentence: { withGap, complete: foreign } };
}

/**
 * Accepts the ending, the complete verb form, and the form with its pronoun. For "que (él/ella) ame", these are "e",
 * "ame", "que ame" and "que él ame".
 */
export function verbEndingSpellingRules({ foreign }: BilingualText): SpellingRules {
  const [, before = "", stem = "", ending = ""] = /^(.*?)(\S*)<strong>(.*)<\/strong>/.exec(foreign) ?? [];
  const [, wordBefore = before, pronouns = ""] = /^(.*)\((.*)\)/.exec(before) ?? [];
  const starts = ["", wordBefore, ...[pronouns, ...pronouns.split("/")].map((one) => `${wordBefore}${one} `)];
  return { nearMissShare: null, fits: starts.map((start) => start + stem + ending) };
}
