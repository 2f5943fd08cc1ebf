/*
 * Compiles verb ending lessons from the course data and checks their tables, introductions,
 * recordings and pictures. Some tests pin the exact result of chosen lessons, while others go
 * through the whole lesson list, so a new lesson is covered by them without a change here. The
 * expected tables write the highlighted endings in square brackets.
 */
import { expect, it, test } from "vitest";
import { verbEndingLessons } from "../../course/verb/verb-ending-lessons.ts";
import { pictureLineFault } from "../media/pictures/image-file.ts";
import { verbFormsByPerson } from "./regular-verb-endings.ts";
import { compileVerbEndingLesson } from "./verb-ending-lesson.ts";

it.each<[lesson: number, table: string, english: string]>([
  [
    117,
    "(yo) habl[o], (tú) habl[as], (usted) habl[a], (él/ella) habl[a], (nosotros) habl[amos], (ustedes) habl[an], (ellos/ellas) habl[an]",
    "I speak, you speak (informal), you speak (formal), he/she speaks, we speak, you speak (plural), they speak",
  ],
  [
    123,
    "(yo) beb[í], (tú) beb[iste], (usted) beb[ió], (él/ella) beb[ió], (nosotros) beb[imos], (ustedes) beb[ieron], (ellos/ellas) beb[ieron]",
    "I drank, you drank (informal), you drank (formal), he/she drank, we drank, you drank (plural), they drank",
  ],
  [
    133,
    "(yo) estoy com[iendo], (tú) estás com[iendo], (usted) está com[iendo], (él/ella) está com[iendo], (nosotros) estamos com[iendo], (ustedes) están com[iendo], (ellos/ellas) están com[iendo]",
    "I am eating, you are eating (informal), you are eating (formal), he/she is eating, we are eating, you are eating (plural), they are eating",
  ],
  [
    137,
    "que (yo) escrib[a], que (tú) escrib[as], que (usted) escrib[a], que (él/ella) escrib[a], que (nosotros) escrib[amos], que (ustedes) escrib[an], que (ellos/ellas) escrib[an]",
    "that I write, that you write (informal), that you write (formal), that he/she write, that we write, that you write (plural), that they write",
  ],
  [
    138,
    "[-], trabaj[a], no trabaj[es], trabaj[e], trabaj[emos], trabaj[en], [-]",
    "-, work (informal), don't work (informal), work (formal), let's work, work (plural), -",
  ],
])("lesson %i has its table in both languages", (number, table, english) => {
  // Entry 0 holds the bare endings, so entry 1 is the table of the first model verb.
  const { persons } = compileVerbEndingLesson(number).content.taught[1]!;
  const shown = persons.map(({ foreign }) => foreign).join(", ");
  expect(shown.replace(/<strong>(.*?)<\/strong>/g, "[$1]")).toBe(table);
  expect(persons.map(({ english }) => english).join(", ")).toBe(english);
});

test("the model verbs are regular: each takes the endings of the first", () => {
  for (const [number, { tense, verbs }] of Object.entries(verbEndingLessons)) {
    // Cutting off as many letters as the infinitive has before its last two leaves the ending:
    // "hablo" without the four letters of "habl" gives "o". The lesson applies the endings of its
    // first verb to the exercises of the others, so a verb with different endings would get wrong
    // answers there.
    const endings = verbs.map((verb) =>
      verbFormsByPerson(verb, tense).map((form) => form.verb.slice(verb.length - 2)),
    );
    for (const [index, verb] of verbs.entries())
      expect(endings[index], `${number} ${verb}`).toEqual(endings[0]);
  }
});

test("each lesson begins with all that is told about its endings", () => {
  for (const [number, { narration }] of Object.entries(verbEndingLessons)) {
    const { introduction } = compileVerbEndingLesson(Number(number)).content;
    expect(introduction.length, number).toBe(narration.length);
    // A lesson without narration would pass the check above, because both lengths would be 0.
    expect(introduction.length, number).toBeGreaterThan(0);
  }
});

test("recordings say the rows of the table and the answers in their order", () => {
  const said = (lesson: number, name: string) =>
    compileVerbEndingLesson(lesson).media.get(`verb/${lesson}/sounds/${name}.mp3`);
  // Sounds 1 to 7 are the bare endings. Each presented verb then takes eight numbers, its
  // infinitive first: 8 is "hablar", 9 to 15 are its forms, and 16 to 23 belong to the second
  // verb.
  expect(["sound2", "sound8", "sound9", "sound12", "sound23"].map((name) => said(117, name))).toMatchObject(
    ["as", "hablar", "yo hablo", "él habla", "ellos trabajan"].map((text) => ({ text, language: "es" })),
  );
  // Each exercise verb takes six numbers. Question 3 is the third row asked of the first verb,
  // "él", and question 9 is the third of the second verb, which asks "usted" instead.
  expect(["quiz3", "quiz9", "quiz18"].map((name) => said(117, name))).toMatchObject(
    ["él ama", "usted camina", "ellos ayudan"].map((text) => ({ text })),
  );
  expect(said(138, "sound11")).toMatchObject({ text: "no trabajes" });
  // The imperative has no form in its first row, and the recording says so in English.
  expect(said(138, "sound1")).toMatchObject({ language: "en" });
  // Lesson 117 ends at sound 23 and quiz 18, and lesson 132 has no exercises.
  expect([said(117, "sound24"), said(117, "quiz19"), said(132, "quiz1")]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test("every picture can be drawn", () => {
  const lines = Object.keys(verbEndingLessons).flatMap((number) =>
    [...compileVerbEndingLesson(Number(number)).media.values()].flatMap((recipe) =>
      recipe.kind === "picture" ? recipe.line : [],
    ),
  );
  // Gathers the faults of all pictures in one list, so that a failure shows them together.
  expect([...new Set(lines)].flatMap((line) => pictureLineFault(line) ?? [])).toEqual([]);
});
