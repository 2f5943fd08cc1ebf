import type { ModuleKey } from "../../course/modules.ts";
import { entriesOf, parseNumberIfAtMost, type SyncedList, withItemAt } from "./stored-list.ts";

/** How well the learner thinks they know each lesson, from 1 to 4. 0 if they haven't said it yet. */
export function lessonKnowledgeLevels(module: ModuleKey): SyncedList<readonly number[]> {
  return {
    key: `starSTORE${module}`,
    field: `${module}Stars`,
    parse: (text) => entriesOf(text).map((entry) => parseNumberIfAtMost(entry, 4)),
    format: (levels) => levels.join(":"),
  };
}

export function knowledgeLevelOfLesson(levels: readonly number[], lesson: number): number {
  return levels[lesson - 1] ?? 0;
}

export function withKnowledgeLevel(
  levels: readonly number[],
  lesson: number,
  level: number,
): readonly number[] {
  return withItemAt(levels, lesson - 1, level, 0);
}
