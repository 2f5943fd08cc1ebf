import type { ModuleKey } from "../modules.ts";
import type { ModuleRow } from "./menu-rows.ts";
import type { PathRow, practiceBreak } from "./recommended-paths.ts";

export interface CourseMap extends Record<Exclude<ModuleKey, "verb">, readonly ModuleRow[]> {
  keyVerbs: readonly ModuleRow[];
  individual: {
    from: number;
    /** The verbs must be sorted by their English, because menus group them by its first letter. */
    verbs: readonly (readonly [infinitive: string, english: string])[];
  };
  endings: readonly ModuleRow[];
  express: readonly ModuleRow[];
  moreExamples: readonly ModuleRow[];
  /** Lessons without exercises, neither their own nor on a page shared with other lessons: "block56 vocab3". */
  withoutExercises: string;
  /** Lessons whose examples are not on the exercise page that their menu row shares: "block58". */
  outsideCategory?: string;
  /**
   * Exercise pages of two menu rows that belong together: "block8 block13". The exercise button of either row opens
   * both.
   */
  pairedCategories: readonly string[];
  learningPath: readonly (PathRow | typeof practiceBreak)[];
  verbPath: readonly PathRow[];
}

export const travelStoryTitle = "TRAVEL STORY";
