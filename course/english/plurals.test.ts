/*
 * Checks englishPlural against pairs of a phrase and its expected plural, where null means that
 * there is none.
 */
import { expect, it } from "vitest";
import { englishPlural } from "./plurals.ts";

// In "work / job" the first part is uncountable and drops out together with the mark, which leaves
// "jobs".
it.each([
  ["Wife", "Wives"],
  ["Firefighter", "Firefighters"],
  ["Police station", "Police stations"],
  ["Glass of water", "Glasses of water"],
  ["Mother-in-law", "Mothers-in-law"],
  ["Lemon, lime", "Lemons, limes"],
  ["Goldfish", "Goldfish"],
  ["Stomach", "Stomachs"],
  ["Beach", "Beaches"],
  ["Scissors", "Scissors"],
  ["Field", "Fields"],
  ["Track and field", null],
  ["Honesty", null],
  ["Chair", "Chairs"],
  ["Curtains", "Curtains"],
  ["baker's", "baker's"],
  ["housewife", "housewives"],
  ["day off", "days off"],
  ["work / job", "jobs"],
  ["ATM", "ATMs"],
  ["Milk", null],
])("several of %s are %s", (one, several) => expect(englishPlural(one)).toBe(several));
