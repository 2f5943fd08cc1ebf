import type { Lesson, LessonGroup } from "./map.ts";

/**
 * The exercises of each kind of lesson, from easy to hard. The number is that of the exercise's slot among the four
 * best scores that are kept of a lesson.
 */
export const exerciseSlots = {
  block: { choose: 1, write: 2, sprint: 3 },
  vocab: { see: 1, listen: 2, write: 3, sprint: 4 },
  convo: { translate: 1, reply: 2 },
  verb: { listen: 1, match: 2, books: 3, write: 4 },
  ending: { match: 2, write: 3 },
} as const satisfies Record<string, Record<string, ExerciseSlot>>;

export type ExerciseSlot = 1 | 2 | 3 | 4;

const { verb } = exerciseSlots;
/** The books need a verb in all its tenses. */
const ofSomeTenses: ExerciseSlot[] = [verb.listen, verb.match, verb.write];

export const slotsOfGroup: Record<LessonGroup, readonly ExerciseSlot[]> = {
  Block: Object.values(exerciseSlots.block),
  Vocab: Object.values(exerciseSlots.vocab),
  Convo: Object.values(exerciseSlots.convo),
  Key: ofSomeTenses,
  Indi: Object.values(verb),
  Endings: Object.values(exerciseSlots.ending),
  Extra: ofSomeTenses,
};

/** None for a lesson that is only presented. */
export const slotsOf = ({ kind, group }: Pick<Lesson, "kind" | "group">): readonly ExerciseSlot[] =>
  kind === "noQuiz" ? [] : slotsOfGroup[group];
