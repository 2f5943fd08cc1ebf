import { type ModuleKey, modules } from "../../course/modules.ts";
import type { LastMenu } from "../progress/last-menu.ts";
import type { Player } from "./player-definition.ts";

export type MenuEntryName = "restart" | "previous" | "next" | "exercises" | "module" | "home";

export interface MenuEntry {
  label: string;
  dimmed: boolean;
  isRecommended?: boolean;
}

type PlayerInfo = Pick<
  Player,
  "module" | "lessonNumber" | "categoryPage" | "exercises" | "refusal" | "exercisesOnly" | "ofFlashCards"
>;

export function menuEntries(player: PlayerInfo, menu: LastMenu | null): Record<MenuEntryName, MenuEntry> {
  const isPractice = player.lessonNumber === 0;
  return {
    restart: { label: "Restart Lesson", dimmed: isPractice || player.exercisesOnly === true },
    previous: player.ofFlashCards
      ? { label: "Back to Flash Cards", dimmed: false }
      : { label: "Previous Lesson", dimmed: isPractice },
    next: { label: "Next Lesson", dimmed: isPractice },
    exercises: {
      label: player.categoryPage ? "Category Exercises" : "Practice & Exercises",
      dimmed: !player.exercises || player.refusal !== undefined,
    },
    module: { label: moduleMenuLabel(player.module, menu), dimmed: false },
    home: { label: "Home Screen", dimmed: false },
  };
}

function moduleMenuLabel(module: ModuleKey, menu: LastMenu | null): string {
  if (menu === "guidedSection") return "Recommended Menu";
  return menu === "verbSection" ? "Recommended Verb Menu" : `${modules[module].section} Menu`;
}
