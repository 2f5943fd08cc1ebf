import { judge } from "../../app/exercise/spelling.ts";
import { takenAnswer, verbRules } from "../../app/players/verb/exercise-sentences.ts";
import type { Asked } from "../../course/records.ts";
import { conjugate } from "../../course/spanish/conjugate.ts";
import type { SentencePlan } from "../../course/verb/catalogue.ts";
import { tableTenses } from "../../course/verb/plan.ts";
import { greenMarkup } from "./text.ts";

/**
 * Other forms of the verb that a sentence asks for which would pass as a misspelling: "hablas" for "habla". Nobody
 * who types one knows the answer.
 */
export function otherForms({ infinitive, tense }: SentencePlan, sentence: string): Pick<Asked, "others"> {
  const answer = takenAnswer(greenMarkup(sentence)).toLowerCase();
  const forms = conjugate(infinitive);
  const taught = tense in forms ? [...tableTenses, tense as keyof typeof forms] : tableTenses;
  const others = [infinitive.toLowerCase(), ...taught.flatMap((of) => Object.values(forms[of]))]
    .map((form) => inPlaceOf(answer, form))
    .filter((form) => form !== answer && judge(answer, form, verbRules("express")).kind !== "wrong");
  return others.length > 0 ? { others: [...new Set(others)] } : {};
}

/** As many words of the form as are asked for; what else stands before the verb stays: "te ayudo", "te ayudas". */
function inPlaceOf(answer: string, form: string): string {
  const [asked, words] = [answer.split(" "), form.split(" ")];
  return [...asked.slice(0, -words.length), ...words.slice(-asked.length)].join(" ");
}
