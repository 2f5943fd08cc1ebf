import type { VocabItem } from "../../../course/lesson-content.ts";
import type { Step } from "../../lesson/lesson-definition.ts";

export type VocabStep = Step & VocabItem & { item: number };

export const lessonSteps = (items: readonly VocabItem[]): VocabStep[] =>
  items.map((entry, item) => ({
    ...entry,
    item,
    foreign: entry.foreign.replace("<em> / </em>", "<em> - </em>"),
    // Items without a flash card are narrations. They play only once, even if the learner has chosen to hear recordings
    // repeatedly.
    ...(!entry.card && { playsOnce: true }),
  }));

/**
 * Returns the gender to write above a word, because some learners can't distinguish its color. "Azul" and "Feliz" have
 * the color of masculine words, but are the same in both genders: only an article, or the ending "o" or "a", shows one.
 */
export function writtenGender({ kind, gender, foreign }: VocabItem): VocabItem["gender"] {
  if (kind === "sentence" || foreign.includes("<strong>")) return undefined;
  const showsGender =
    /^(el|la|los|las)\s/i.test(foreign) || foreign.endsWith(gender === "feminine" ? "a" : "o");
  return showsGender ? gender : undefined;
}
