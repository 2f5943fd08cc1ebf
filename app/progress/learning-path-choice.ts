import { moduleOfStoredLetter } from "../../course/modules.ts";
import type { Learner } from "./learner.ts";
import { storeTeacherPlanLessons } from "./teacher-plan-lessons.ts";

/**
 * The learning path that the learner follows: the course's own ("tavlo") or the teacher's ("teach"). "0" if
 * they never chose.
 */
export type LearningPathChoice = "0" | "tavlo" | "teach";

/** A teacher's plan has at least this many characters. A shorter text is what remains of a plan that was emptied. */
const shortestPlanLength = 17;

export function containsTeacherPlan(text: string | null): boolean {
  return (text?.length ?? 0) >= shortestPlanLength;
}

/** Returns "block12" for "!w12", and undefined for titles, notes and links. */
export function lessonKeyOfPlanEntry(entry: string) {
  const [, letter, number] = /^!([a-z])(\d+)$/.exec(entry) ?? [];
  const module = moduleOfStoredLetter(letter, "planLetter");
  return module && (`${module}${Number(number)}` as const);
}

/**
 * Returns which path the learner follows, and stores it with the lessons of the teacher's plan, which "Next Lesson"
 * follows. A teacher's plan is chosen automatically, unless the learner has decided against it.
 */
export function updateLearningPathChoice(learner: Learner): LearningPathChoice {
  const { storedTexts } = learner;
  const isOwnChoice = storedTexts.get("tOverwrite") !== null;
  if (containsTeacherPlan(storedTexts.get("teacherSTORE")) && !isOwnChoice)
    storedTexts.set("filterSTORE2", "teach");
  else if (storedTexts.get("filterSTORE2") === null) storedTexts.set("filterSTORE2", "0");
  const choice = storedTexts.get("filterSTORE2");
  const plan = choice === "teach" ? storedTexts.get("teacherSTORE") : null;
  const [, ...entries] = (plan ?? "").split("|");
  storeTeacherPlanLessons(
    learner,
    entries.flatMap((entry) => lessonKeyOfPlanEntry(entry) ?? []),
  );
  return choice === "teach" || choice === "tavlo" ? choice : "0";
}

export function chooseLearningPath({ storedTexts }: Learner, choice: LearningPathChoice): void {
  if (choice === "teach") storedTexts.remove("tOverwrite");
  else storedTexts.set("tOverwrite", "true");
  storedTexts.set("filterSTORE2", choice);
}

/** Deletes the learner's choice of a path. A decision against the teacher's plan stays stored. */
export const forgetLearningPathChoice = ({ storedTexts }: Learner): void =>
  storedTexts.remove("filterSTORE2");
