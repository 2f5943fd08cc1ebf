/*
 * Checks pluralOf against taught words with their articles, pairs of adjectives and longer
 * phrases.
 */
import { expect, it } from "vitest";
import { pluralOf } from "./plurals.ts";

// The null rows cover different reasons: "Molti" is already plural, "L'Italia" has a capital after
// the article, and "Pagare" has no article.
it.each([
  ["La moglie", "Le mogli"],
  ["L'università", "Le università"],
  ["L'ufficio postale", "Gli uffici postali"],
  ["La camera da letto", "Le camere da letto"],
  ["Il dito del piede", "Le dita del piede"],
  ["La carta igienica", "Le carte igieniche"],
  ["La mela", "Le mele"],
  ["Il problema", "I problemi"],
  ["Lo zio", "Gli zii"],
  ["L'amica", "Le amiche"],
  ["L'azione", "Le azioni"],
  ["L'uovo", "Le uova"],
  ["Il medico", "I medici"],
  ["Il parco", "I parchi"],
  ["L'arancia", "Le arance"],
  ["La camicia", "Le camicie"],
  ["La città", "Le città"],
  ["Antico / Antica", "Antichi / Antiche"],
  ["Simpatico / Simpatica", "Simpatici / Simpatiche"],
  ["Blu / Blu", null],
  ["Molti / Molte", null],
  ["L'Italia", null],
  ["Pagare", null],
])("%s: %s", (taught, many) => {
  // toBe tells null from undefined, so a missing plural must be exactly null.
  expect(pluralOf(taught)).toBe(many);
});
