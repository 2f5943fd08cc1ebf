import { expect, it } from "vitest";
import { conjugationRules as french } from "../french/conjugate.ts";
import { conjugationRules as german } from "../german/conjugate.ts";
import { conjugationRules as italian } from "../italian/conjugate.ts";
import { conjugationRules as portuguese } from "../portuguese/conjugate.ts";
import { expandTableRow, participleWithEnglish } from "./dictionary-verb-forms-of-translated-courses.ts";

it.each([
  ["il est arrivé(e), he arrived", "il est arrivé, he arrived; elle est arrivée, she arrived"],
  ["nous nous sommes assis(es), we sat", "nous nous sommes assis / nous nous sommes assises, we sat"],
  ["io sono andato ata, I went", "io sono andato / io sono andata, I went"],
  ["noi siamo andati/te a letto, we went to bed", "noi siamo andati a letto / noi siamo andate a letto, we went to bed"],
  ["lui è stato, he was", "lui è stato, he was; lei è stata, she was"],
  ["ils sont allés, they went", "ils sont allés, they went; elles sont allées, they went"],
  ["voi state, you are", "voi state, you are"],
  ["mi piace / piacciono, I like", "mi piace / mi piacciono, I like"],
  ["er fährt, he drives", "er fährt, he drives; sie fährt, she drives"],
  ["eles têm, they have", "eles têm, they have; elas têm, they have"],
  ["mange, eat", "mange, eat!"],
])("%s: %s", (row, said) => {
  const [foreign, english] = row.split(", ") as [string, string];
  expect(
    expandTableRow([foreign, english])
      .map((form) => form.join(", "))
      .join("; "),
  ).toBe(said);
});

it.each([
  [french, "Manger", "eat", "mangé", "eaten"],
  [french, "Arriver", "arrive", "arrivé / arrivée", "arrived"],
  [french, "Se coucher", "go to bed"],
  [german, "Fahren", "drive", "gefahren", "driven"],
  [italian, "Andare", "go", "andato / andata", "gone"],
  [portuguese, "Vestir-se", "get dressed"],
  [portuguese, "Escrever", "write", "escrito", "written"],
])("knows participles (%#)", (system, infinitive, english, ...said) => {
  expect(participleWithEnglish(system, [infinitive, english])).toEqual(said.length ? [said] : []);
});
