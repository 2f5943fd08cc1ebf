import { type ModuleKey, modules } from "../../course/modules.ts";
import type { LastMenu } from "../progress/last-menu.ts";
import type { LessonDefinition } from "./lesson-definition.ts";

export type MenuEntryName = "restart" | "previous" | "next" | "exercises" | "module" | "home";

export interface MenuEntry {
  label: string;
  dimmed: boolean;
  isRecommended?: boolean;
}

type MenuLesson = Pick<
  LessonDefinition,
  "module" | "lessonNumber" | "categoryPage" | "exercises" | "refusal" | "exercisesOnly" | "ofFlashCards"
>;

export function menuEntries(lesson: MenuLesson, menu: LastMenu | null): Record<MenuEntryName, MenuEntry> {
  const isPractice = lesson.lessonNumber === 0;
  return {
    restart: { label: "Restart Lesson", dimmed: isPractice || lesson.exercisesOnly === true },
    previous: lesson.ofFlashCards
      ? { label: "Back to Flash Cards", dimmed: false }
      : { label: "Previous Lesson", dimmed: isPractice },
    next: { label: "Next Lesson", dimmed: isPractice },
    exercises: {
      label: lesson.categoryPage ? "Category Exercises" : "Practice & Exercises",
      dimmed: !lesson.exercises || lesson.refusal !== undefined,
    },
    module: { label: moduleMenuLabel(lesson.module, menu), dimmed: false },
    home: { label: "Home Screen", dimmed: false },
  };
}

function moduleMenuLabel(module: ModuleKey, menu: LastMenu | null): string {
  if (menu === "guidedSection") return "Recommended Menu";
  return menu === "verbSection" ? "Recommended Verb Menu" : `${modules[module].section} Menu`;
}
