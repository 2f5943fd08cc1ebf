/*
 * Checks how spokenParts cuts a text into stretches of one language and silences, in their order.
 * The small helpers build the expected parts, whose texts are already in spoken form: "cena" is
 * expected as "sena".
 */
import { expect, test } from "vitest";
import { spokenParts } from "./spoken-parts.ts";

const en = (text: string) => ({ language: "en", text });
const es = (text: string) => ({ language: "es", text });
/**
 * Matches a silence of whatever length, so the wait can be tuned without touching the rows.
 */
const gap = { silence: expect.any(Number) };

test.each([
  ["en", "The word [cena] means dinner.", [en("The word"), es("sena"), en("means dinner.")]],
  ["en", "Is it [casa]?", [en("Is it"), es("casa?")]],
  ["es", "¿Cómo se dice [I am hungry]?", [es("¿Cómo se dise"), en("I am hungry?")]],
  ["es", "Yo ___ en la _ _ _.", [es("Yo,"), gap, es("en la,")]],
  ["es", "el niño / la niña", [es("el niño, la niña")]],
  ["en", "Verbs in -ar, and the letter a.", [en("Verbs in ar, and the letter ay.")]],
  ["en", "The A rule. A verb.", [en("The ay rule. A verb.")]],
  ["en", "[Iba] = used to + go.", [es("Iba"), en("equals used to plus go.")]],
  ["es", "/e/", [es("/e/")]],
] as const)("%s: %s", (language, text, parts) => {
  expect(spokenParts(text, language)).toEqual(parts);
});
