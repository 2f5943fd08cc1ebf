import type { Platform } from "../platform/platform.ts";
import type { Learner } from "./learner.ts";

// The menu of the home screen that the learner left last. The way back from a lesson leads to it, and whoever came from
// a path goes on along it.

/** The lesson menus, under the names by which devices keep them. */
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
/** "home": the tiles. */
export type LastMenu = MenuName | "home";

type Session = Pick<Platform, "session">;
type LearnerStore = Pick<Learner, "kept">;

/** Null: none was opened yet since the login. */
export const lastMenu = ({ session }: Session): LastMenu | null => parseMenuName(session.get("menuType"));

export function setLastMenu({ session }: Session, menu: LastMenu): void {
  session.set("menuType", menu);
}

/** The menu from which the page was opened that the next login comes back to. */
export const menuOfSavedPage = ({ kept }: LearnerStore): LastMenu | null =>
  parseMenuName(kept.get("savedMenu"));

export function saveLastMenu(platform: Session, { kept }: LearnerStore): void {
  kept.set("savedMenu", lastMenu(platform) ?? "home");
}

/** A store may name anything. */
const parseMenuName = (name: string | null): LastMenu | null =>
  name === "home" ? name : (menuNames.find((menu) => menu === name) ?? null);
