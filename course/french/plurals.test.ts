/*
 * Runs pluralOf on a table of taught words, one test for each row, and compares the result with
 * the expected plural or null.
 */
import { expect, it } from "vitest";
import { pluralOf } from "./plurals.ts";

// Null has three causes here: "Marron" is a noun used as a color, "Le Brésil" has a capital after
// its article, and "Payer" has no article.
it.each([
  ["La pomme", "Les pommes"],
  ["L'eau", "Les eaux"],
  ["Le cheval", "Les chevaux"],
  ["L'œil", "Les yeux"],
  ["Le tuyau d'arrosage", "Les tuyaux d'arrosage"],
  ["La pomme de terre", "Les pommes de terre"],
  ["Le plat principal", "Les plats principaux"],
  ["Le jeu vidéo", "Les jeux vidéo"],
  ["Le vieux monsieur", "Les vieux messieurs"],
  ["Blanc / Blanche", "Blancs / Blanches"],
  ["Bleu / Bleue", "Bleus / Bleues"],
  ["Nouveau / Nouvelle", "Nouveaux / Nouvelles"],
  ["Spécial / Spéciale", "Spéciaux / Spéciales"],
  ["Heureux / Heureuse", "Heureux / Heureuses"],
  ["Marron / Marron", null],
  ["Le Brésil", null],
  ["Payer", null],
])("%s: %s", (taught, many) => {
  expect(pluralOf(taught)).toBe(many);
});
