import { type ModuleKey, modules } from "../../course/modules.ts";
import type { MenuOrHome } from "../progress/last-menu.ts";
import type { LessonDefinition } from "./lesson-definition.ts";

export type MenuEntryName = "restart" | "previous" | "next" | "exercises" | "module" | "home";

export interface MenuEntry {
  label: string;
  disabled: boolean;
  isRecommended?: boolean;
}

type MenuLesson = Pick<
  LessonDefinition,
  "module" | "lessonNumber" | "exercisePage" | "exercises" | "refusal" | "exercisesOnly" | "ofFlashCards"
>;

export function menuEntries(lesson: MenuLesson, menu: MenuOrHome | null): Record<MenuEntryName, MenuEntry> {
  const isPractice = lesson.lessonNumber === 0;
  return {
    restart: { label: "Restart Lesson", disabled: isPractice || lesson.exercisesOnly === true },
    previous: lesson.ofFlashCards
      ? { label: "Back to Flash Cards", disabled: false }
      : { label: "Previous Lesson", disabled: isPractice },
    next: { label: "Next Lesson", disabled: isPractice },
    exercises: {
      label: lesson.exercisePage ? "Category Exercises" : "Practice & Exercises",
      disabled: !lesson.exercises || lesson.refusal !== undefined,
    },
    module: { label: moduleMenuLabel(lesson.module, menu), disabled: false },
    home: { label: "Home Screen", disabled: false },
  };
}

function moduleMenuLabel(module: ModuleKey, menu: MenuOrHome | null): string {
  if (menu === "guidedSection") return "Recommended Menu";
  return menu === "verbSection" ? "Recommended Verb Menu" : `${modules[module].shortTitle} Menu`;
}
