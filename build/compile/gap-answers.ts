import { asAsked } from "../../app/exercise/asked.ts";
import { judge } from "../../app/exercise/spelling.ts";
import { gapRules, taughtPart } from "../../app/players/block/exercise-sentences.ts";
import type { Asked } from "../../course/records.ts";
import { conjugate } from "../../course/spanish/conjugate.ts";
import { toldApartFrom } from "../../course/spanish/told-apart.ts";

/**
 * What would pass as the word for a gap, misspelled, and says something else: "uno" for "un", "pocos" for "pocas",
 * "están" for "está". In a grammar lesson that is all there is to know.
 */
export function withOtherForms<Kind extends Asked>(item: Kind): Kind {
  const asked = asAsked(item);
  const answer = taughtPart(asked.foreign, "strong").toLowerCase();
  const rules = gapRules(asked, []);
  const others = [...toldApartFrom(answer), ...otherEndings(answer), ...otherPersons(answer)].filter(
    (form) => judge(answer, form, rules).kind === "spelling",
  );
  return others.length > 0 ? { ...item, others: [...new Set(others)] } : item;
}

/** The other gender, the other number. */
function otherEndings(answer: string): string[] {
  const words = answer.split(" ");
  return words.flatMap((word, place) =>
    /[ao]s?$/.test(word)
      ? ["a", "o", "as", "os"].map((end) => words.with(place, word.replace(/[ao]s?$/, end)).join(" "))
      : [],
  );
}

const formsOfBeing = ["ser", "estar", "haber"].map((verb) =>
  Object.values(conjugate(verb)).flatMap((forms) => (Array.isArray(forms) ? (forms as string[]) : [])),
);

const otherPersons = (answer: string) => formsOfBeing.find((forms) => forms.includes(answer)) ?? [];
