// Remembers the menu of the home screen that the learner used last. Lessons lead back to it. If it shows a
// learning path, the next lesson is the next one on that path.

import type { Platform } from "../platform/platform.ts";
import type { Learner } from "./learner.ts";

const menuNames = [
  "blockSection",
  "vocabSection",
  "convoSection",
  "guidedSection", // the recommended path
  "verbSection", // the recommended path of verbs
  "verbSection1", // individual verbs, by their English
  "verbSection2", // key verbs
  "verbSection3", // individual verbs, by their infinitives
  "verbSection4", // verb endings
  "verbSection5", // express verbs, and more examples
] as const;

export type MenuName = (typeof menuNames)[number];
/** The name of the last menu. "home" is the home screen without an open menu. */
export type LastMenu = MenuName | "home";

type Session = Pick<Platform, "session">;
type LearnerStore = Pick<Learner, "kept">;

/** The menu that the learner opened last. Null if they opened none since the login. */
export const lastMenu = ({ session }: Session): LastMenu | null => parseMenuName(session.get("menuType"));

export function setLastMenu({ session }: Session, menu: LastMenu): void {
  session.set("menuType", menu);
}

/** The menu from which the learner opened the page that the next login offers to reopen. */
export const menuOfSavedPage = ({ kept }: LearnerStore): LastMenu | null =>
  parseMenuName(kept.get("savedMenu"));

export function saveMenuOfSavedPage(platform: Session, { kept }: LearnerStore): void {
  kept.set("savedMenu", lastMenu(platform) ?? "home");
}

/** Reads the name of a menu. Returns null for unknown names, which a damaged store may contain. */
const parseMenuName = (name: string | null): LastMenu | null =>
  name === "home" ? name : (menuNames.find((menu) => menu === name) ?? null);
