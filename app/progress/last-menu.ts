// Remembers which menu of the home screen the learner used last. Lessons lead back to it, and "Next Lesson"
// follows its order.

import type { Platform } from "../platform/platform.ts";
import type { Learner } from "./learner.ts";
import { pathPositions, pathsWithPosition } from "./learning-path-position.ts";
import { changeAndSend, readStored, withItemAt } from "./stored-list.ts";

const menuNames = [
  "blockSection",
  "vocabSection",
  "convoSection",
  "guidedSection", // the recommended path
  "verbSection", // the verb path
  "verbSection1", // individual verbs, sorted by their English
  "verbSection2", // key verbs
  "verbSection3", // individual verbs, sorted by their infinitives
  "verbSection4", // verb endings
  "verbSection5", // lessons with several verbs
] as const;

export type MenuName = (typeof menuNames)[number];
/** "home" is the home screen without an open menu. */
export type MenuOrHome = MenuName | "home";

type Session = Pick<Platform, "session">;

/** Returns the menu that was opened last. Null if the learner has opened none since the login. */
export const lastMenu = ({ session }: Session): MenuOrHome | null => parseMenuName(session.get("menuType"));

export function setLastMenu({ session }: Session, menu: MenuOrHome): void {
  session.set("menuType", menu);
}

/**
 * The menu from which the learner opened the saved page. The next login offers to reopen this page, and then
 * "Next Lesson" follows this menu again.
 */
export const menuOfSavedPage = ({ storedTexts }: Learner): MenuOrHome | null =>
  parseMenuName(storedTexts.get("savedMenu"));

/** The account keeps this menu behind the positions on the learning paths. */
const menuIndex = pathsWithPosition.length;

export function saveMenuOfSavedPage(platform: Session, learner: Learner): void {
  const menu = lastMenu(platform) ?? "home";
  learner.storedTexts.set("savedMenu", menu);
  changeAndSend(learner, pathPositions, (positions) =>
    (positions[menuIndex] ?? "home") === menu ? positions : withItemAt(positions, menuIndex, menu, "0"),
  );
}

/** Call this after taking over the account's saved page, which may come from another device. */
export function takeMenuOfSavedPageFromAccount(learner: Learner): void {
  const menu = readStored(learner, pathPositions)[menuIndex];
  if (menu) learner.storedTexts.set("savedMenu", menu);
}

const parseMenuName = (name: string | null): MenuOrHome | null =>
  name === "home" ? name : (menuNames.find((menu) => menu === name) ?? null);
