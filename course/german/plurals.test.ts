/*
 * Checks pluralOf against pairs of a taught word and its expected result, then checks the one noun
 * whose plural depends on the English word.
 */
import { expect, it } from "vitest";
import { pluralOf } from "./plurals.ts";

// The rows with null cover different ways out: "Die Milch" is listed as having no plural, "Die
// Farben" has a plural ending already, and "Der erste" has no capital letter after its article.
it.each([
  ["Der Hund", "Die Hunde"],
  ["Der Apfel", "Die Äpfel"],
  ["Der Baum", "Die Bäume"],
  ["Die Zahnbürste", "Die Zahnbürsten"],
  ["Die Schwiegermutter", "Die Schwiegermütter"],
  ["Die Ärztin", "Die Ärztinnen"],
  ["Der Handschuh", "Die Handschuhe"],
  ["Das Krankenhaus", "Die Krankenhäuser"],
  ["Das Ei", "Die Eier"],
  ["Die Bäckerei", "Die Bäckereien"],
  ["Das Klavier", "Die Klaviere"],
  ["Das Zimmer", "Die Zimmer"],
  ["Der Polizist", "Die Polizisten"],
  ["Das Taxi", "Die Taxis"],
  ["Das Museum", "Die Museen"],
  ["Die E-Mail", "Die E-Mails"],
  ["Der Sturm", "Die Stürme"],
  ["Die Bank", "Die Bänke"],
  ["Die Zitrone, die Limette", "Die Zitronen, die Limetten"],
  ["Rot", "Rote / roter / rotes / roten / rotem"],
  ["Teuer", "Teure / teurer / teures / teuren / teurem"],
  ["Hoch", "Hohe / hoher / hohes / hohen / hohem"],
  ["Leise", "Leise / leiser / leises / leisen / leisem"],
  ["Rosa", null],
  ["Heute", null],
  ["Die Milch", null],
  ["Die Farben", null],
  ["Der erste", null],
])("several of %s are %s", (one, several) => expect(pluralOf(one)).toBe(several));

// Without the English word, the same noun gives "Die Bänke", as in the table above.
it("tells banks from benches", () => {
  expect(pluralOf("Die Bank", "Bank")).toBe("Die Banken");
});
