import type { Learner } from "./learner.ts";
import { isTeacherPlan } from "./synced-fields.ts";

/**
 * The learning path that the learner follows: the course's own ("tavlo") or the teacher's ("teach"). "0" if
 * they never chose.
 */
export type PlanChoice = "0" | "tavlo" | "teach";

type LearnerStore = Pick<Learner, "kept">;

/** A teacher's plan is chosen automatically, unless the learner has decided against it. */
export function currentPlanChoice({ kept }: LearnerStore): PlanChoice {
  const isOwnChoice = kept.get("tOverwrite") !== null;
  if (isTeacherPlan(kept.get("teacherSTORE")) && !isOwnChoice) kept.set("filterSTORE2", "teach");
  else if (kept.get("filterSTORE2") === null) kept.set("filterSTORE2", "0");
  const choice = kept.get("filterSTORE2");
  return choice === "teach" || choice === "tavlo" ? choice : "0";
}

export function choosePlan({ kept }: LearnerStore, choice: PlanChoice): void {
  if (choice === "teach") kept.remove("tOverwrite");
  else kept.set("tOverwrite", "true");
  kept.set("filterSTORE2", choice);
}

export const forgetPlanChoice = ({ kept }: LearnerStore): void => kept.remove("filterSTORE2");
