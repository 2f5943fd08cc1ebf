import type { Texts } from "../../../course/records.ts";
import { gap } from "../../exercise/asked.ts";
import type { SpellingRules } from "../../exercise/spelling.ts";
import type { GapQuestion } from "../../exercise/typed-answer.ts";

/** The marked part of a row: "(yo) habl<strong>o</strong>". */
export const endingOf = (foreign: string) => /<strong>(.*)<\/strong>/.exec(foreign)?.[1] ?? "";

/** Stands for the form of a person whom nobody gives orders. */
export const noForm = "-";

/** A row whose ending is to be typed. */
export function endingQuestion(picture: string, { foreign, english }: Texts): GapQuestion {
  const answer = endingOf(foreign);
  const asked = foreign.replace(`${answer}</strong>`, `${gap(4)}</strong>`);
  return { picture, english, answer, sentence: { asked, whole: foreign } };
}

/** How a typed ending is judged: only an accent can be nearly right. */
export const endingRules: SpellingRules = { nearFrom: null };
