import { type Lesson, lessons, scoreSlotsOfLesson } from "../../../course/lessons.ts";
import { captionWithVerb } from "../../../course/map/menus.ts";
import { moduleKeys, modules } from "../../../course/modules.ts";
import { bestScoresOfLesson, isLessonTaken, moduleScores } from "../../progress/scores.ts";
import { modulesInRecordOrder } from "../../progress/synced-fields.ts";

export interface ModuleScoreTable {
  title: string;
  exercises: number;
  rows: ScoreRow[];
}

interface ScoreRow {
  lesson: Lesson;
  /** May contain course markup, such as "<strong>". */
  title: string;
  isTaken: boolean;
  percentages: (number | null)[];
}

const longestTitle = 43;
/** The table ends at this verb lesson, the last one on verb endings. */
const lastListedVerbLesson = Math.max(
  ...lessons.filter(({ group }) => group === "Endings").map(({ number }) => number),
);

export function parseMemberScores(reply: string): ModuleScoreTable[] {
  const fields = reply.split(",");
  return moduleKeys.map((module) => {
    const best = moduleScores(module).parse(fields[modulesInRecordOrder.indexOf(module)] ?? "");
    const exercises = Object.keys(modules[module].exercises).length;
    const shown = lessons
      .filter(
        (lesson) => lesson.module === module && (module !== "verb" || lesson.number <= lastListedVerbLesson),
      )
      .sort((one, other) => one.number - other.number);
    const rows = shown.map((lesson): ScoreRow => {
      const slots = scoreSlotsOfLesson(lesson);
      const parts = bestScoresOfLesson(best, lesson.number);
      return {
        lesson,
        title: titleOf(lesson),
        isTaken: isLessonTaken(best[lesson.number - 1]),
        percentages: Array.from({ length: exercises }, (_, column) => {
          const slot = slots[column];
          return slot === undefined ? null : (parts[slot - 1] ?? 0);
        }),
      };
    });
    return { title: modules[module].title.toUpperCase(), exercises, rows };
  });
}

function titleOf(lesson: Lesson): string {
  const { module, parts } = lesson;
  if (parts === "quizOnly") return "<strong>Category Quiz</strong>";
  const title = captionWithVerb(lesson).filter(Boolean).join(" - ");
  return module === "block" && title.length > longestTitle ? `${title.slice(0, longestTitle)}...` : title;
}
