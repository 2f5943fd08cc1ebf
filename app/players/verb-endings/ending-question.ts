import type { BilingualText } from "../../../course/lesson-records.ts";
import { sentenceGap } from "../../exercise/question-texts.ts";
import type { SpellingRules } from "../../exercise/spelling.ts";
import type { GapQuestion } from "../../exercise/typed-answer.ts";
import { endingOf } from "./verb-ending.ts";

export function endingQuestion(picture: string, { foreign, english }: BilingualText): GapQuestion {
  const answer = endingOf(foreign);
  const withGap = foreign.replace(`${answer}</strong>`, `${sentenceGap(4)}</strong>`);
  return { picture, english, answer, sentence: { withGap, complete: foreign } };
}

/** Only a wrong accent is a near miss. The complete verb form is accepted, too. */
export function endingSpellingRules({ foreign }: BilingualText): SpellingRules {
  const [, before = "", stem = "", ending = ""] = /^(.*?)(\S*)<strong>(.*)<\/strong>/.exec(foreign) ?? [];
  const form = stem + ending;
  return { nearMissShare: null, fits: [form, before.replace(/[()]/g, "") + form] };
}
