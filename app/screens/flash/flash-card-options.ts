import { entriesOf, type StoredList } from "../../progress/stored-list.ts";
import { type CardFilter, cardFilters } from "./card-filters.ts";

/**
 * The filter "custom" shows the cards of these lessons. Null if the learner has never chosen lessons: then it
 * shows all cards.
 */
export const storedChosenLessons: StoredList<readonly string[] | null> = {
  key: "enabledCards",
  parse: (text) => (text === "" ? null : entriesOf(text).filter(Boolean)),
  // Stores ":" if no lesson is chosen, because an empty text would mean that the learner has never chosen,
  // and so show all cards.
  format: (codes) => codes && (codes.join(":") || ":"),
};

export const storedFrontLanguage: StoredList<"english" | "foreign"> = {
  key: "flashLang",
  parse: (text) => (text === "english" ? text : "foreign"),
  format: (language) => language,
};

export const storedFilter: StoredList<CardFilter> = {
  key: "flashCate",
  parse: (text) => (Object.hasOwn(cardFilters, text) ? (text as CardFilter) : "all"),
  format: (filter) => filter,
};

export const storedInstructionsRead: StoredList<boolean> = {
  key: "flashInstruct",
  parse: (text) => text === "ON",
  format: (hasRead) => (hasRead ? "ON" : null),
};
