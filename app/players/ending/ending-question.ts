import type { Texts } from "../../../course/records.ts";
import { gap } from "../../exercise/question-texts.ts";
import type { SpellingRules } from "../../exercise/spelling.ts";
import type { GapQuestion } from "../../exercise/typed-answer.ts";
import { endingOf } from "./verb-ending.ts";

/** A row whose ending is to be typed. */
export function endingQuestion(picture: string, { foreign, english }: Texts): GapQuestion {
  const answer = endingOf(foreign);
  const asked = foreign.replace(`${answer}</strong>`, `${gap(4)}</strong>`);
  return { picture, english, answer, sentence: { asked, whole: foreign } };
}

/** How a typed ending is judged: only an accent can be nearly right, and who types the whole form knows its ending. */
export function endingRules({ foreign }: Texts): SpellingRules {
  const [, before = "", stem = "", ending = ""] = /^(.*?)(\S*)<strong>(.*)<\/strong>/.exec(foreign) ?? [];
  const form = stem + ending;
  return { nearMissShare: null, fits: [form, before.replace(/[()]/g, "") + form] };
}
