import { isTeacherPlan } from "./account-fields.ts";
import type { Learner } from "./learner.ts";

/** What stands on the recommended path: the course's own order, or the plan of the learner's teacher. "0": never chosen. */
export type PlanChoice = "0" | "tavlo" | "teach";

type LearnerStore = Pick<Learner, "kept">;

/** A teacher's plan shows by itself, unless the learner chose otherwise. */
export function planChosen({ kept }: LearnerStore): PlanChoice {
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
