import { entriesOf, type StoredList } from "../../progress/stored-list.ts";
import { type CardMode, cardModes } from "./card-modes.ts";

/**
 * The custom mode shows the cards of these lessons. Null if the learner has never chosen lessons: then it
 * shows all cards.
 */
export const chosenLessonCodes: StoredList<readonly string[] | null> = {
  key: "enabledCards",
  parse: (text) => (text === "" ? null : entriesOf(text).filter(Boolean)),
  // ":" means that no lesson is chosen. An empty text would mean that all are.
  format: (codes) => codes && (codes.join(":") || ":"),
};

export const firstLanguage: StoredList<"english" | "foreign"> = {
  key: "flashLang",
  parse: (text) => (text === "english" ? text : "foreign"),
  format: (language) => language,
};

export const chosenMode: StoredList<CardMode> = {
  key: "flashCate",
  parse: (text) => (Object.hasOwn(cardModes, text) ? (text as CardMode) : "all"),
  format: (mode) => mode,
};

export const hasReadInstructions: StoredList<boolean> = {
  key: "flashInstruct",
  parse: (text) => text === "ON",
  format: (hasRead) => (hasRead ? "ON" : null),
};
