import { entriesOf, type StoredList } from "../../progress/stored-list.ts";
import { type Mode, modes } from "./card-modes.ts";

// What the learner chose on this screen. It stays on the device.

/** Lessons whose cards the custom mode shows. Null: never chosen, which means all. */
export const chosenLessons: StoredList<readonly string[] | null> = {
  key: "enabledCards",
  parse: (text) => (text === "" ? null : entriesOf(text).filter(Boolean)),
  // An empty text would mean all again.
  format: (codes) => codes && (codes.join(":") || ":"),
};

export const shownFirst: StoredList<"english" | "foreign"> = {
  key: "flashLang",
  parse: (text) => (text === "english" ? text : "foreign"),
  format: (language) => language,
};

export const chosenMode: StoredList<Mode> = {
  key: "flashCate",
  parse: (text) => (Object.hasOwn(modes, text) ? (text as Mode) : "all"),
  format: (mode) => mode,
};

export const hasReadInstructions: StoredList<boolean> = {
  key: "flashInstruct",
  parse: (text) => text === "ON",
  format: (hasRead) => (hasRead ? "ON" : null),
};
