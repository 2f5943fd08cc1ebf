import { describe, expect, it } from "vitest";
import { itemForTests } from "../../../course/item-for-tests.ts";
import { judgeSpelling } from "../../exercise/answers/answer-spelling-check.ts";
import {
  drawSentenceNumbers,
  flashCardsForMissed,
  gapSpellingRules,
  sentenceWithGap,
  shuffleMainSentenceNumbers,
  textInLastTag,
  wrongChoicesBestFirst,
  wrongChoicesFor,
} from "./exercise-sentences.ts";

const gap = (letters: number) => `<b>${"\u00a0".repeat(letters + 1)}</b>`;

it.each([
  ["Como <strong>fruta</strong>.", "fruta", `Como <strong>${gap(5)}</strong>.`],
  ["<strong>¡Hola!</strong>", "Hola!", `<strong>¡${gap(5)}</strong>`],
  [
    "Negr<strong>o</strong> / Negr<strong>a</strong>",
    "a",
    `Negr<strong>o</strong> / Negr<strong>${gap(1)}</strong>`,
  ],
  [
    "L<strong>os</strong> gat<strong>os</strong>",
    "os",
    `L<strong>${gap(2)}</strong> gat<strong>${gap(2)}</strong>`,
  ],
  ["Sin marca", "", "Sin marca"],
])("%s asks for %j", (foreign, word, asked) => {
  expect([textInLastTag(foreign, "strong"), sentenceWithGap(foreign)]).toEqual([word, asked]);
});

it("asks what its author doesn't leave out", () => {
  const main = [itemForTests("uno"), itemForTests("dos", "two", { asked: false }), itemForTests("tres")];
  expect(shuffleMainSentenceNumbers({ main, extra: [] }, Math.random).sort()).toEqual([1, 3]);
});

describe("a run asks", () => {
  const sentences = (count: number, word: (index: number) => string) =>
    Array.from({ length: count }, (_, index) => itemForTests(`<strong>${word(index)}</strong>`));
  it.each([
    { main: 40, extra: 20, on: false, asked: [30, 0] },
    { main: 40, extra: 20, on: true, asked: [15, 15] },
    { main: 40, extra: 10, on: true, asked: [40, 10] },
    { main: 40, extra: 0, on: true, asked: [40, 0] },
    { main: 8, extra: 20, on: true, asked: [8, 8] },
  ])("$asked of $main and $extra extra sentences, extras on: $on", ({ main, extra, on, asked }) => {
    const lists = {
      main: sentences(main, String),
      extra: sentences(extra, (index) => `palabra${index}xx`),
    };
    const order = shuffleMainSentenceNumbers(lists, Math.random);
    const drawn = drawSentenceNumbers(lists, order, on, Math.random);
    expect([drawn.main.length, drawn.extra.length]).toEqual(asked);
    expect(drawn.main).toEqual(order.slice(0, asked[0]));
    for (const number of drawn.extra) expect(number).toBeGreaterThan(main);
  });

  it("at most three extra sentences of one word", () => {
    const forms = ["bueno", "buena", "buenos", "Buena", "buena", "el", "la"];
    const lists = {
      main: sentences(20, String),
      extra: sentences(7, (index) => forms[index]!),
    };
    const { extra } = drawSentenceNumbers(
      lists,
      shuffleMainSentenceNumbers(lists, Math.random),
      true,
      Math.random,
    );
    const asked = extra.map((number) => forms[number - 21]!);
    expect(asked.filter((word) => /^buen[oa]$/i.test(word))).toHaveLength(3);
    expect(asked).toHaveLength(6);
  });
});

it.each([
  { asked: "<strong>Este</strong> gato", wrong: ["detrás de", "detrás del", "está", "qué"] },
  { asked: "¿<strong>Es</strong> picante?", fits: ["Está"], wrong: ["detrás de", "detrás del", "qué"] },
  { asked: "<strong>debajo de</strong>l sofá", wrong: ["detrás de", "está", "qué"] },
])("offers words once beside $asked, and none that would be right as well", ({ asked, fits, wrong }) => {
  const words = ["Qué", "qué", "después", "en medio de", "está", "detrás de", "detrás del"];
  const sentences = words.map((word) => itemForTests(`<strong>${word}</strong>`));
  expect(wrongChoicesFor(itemForTests(asked, "", { fits }), sentences).sort()).toEqual(wrong);
});

it.each([
  [0, "sin", "wrong"],
  [0, "sii", "spelling"],
  [1, "el", "accents"],
  [1, "si", "wrong"],
  [2, "enfrente", "spelling"],
])("a word that the lesson's sentences hold is no misspelling: gap %i, %j is %s", (gap, typed, verdict) => {
  const lesson = [
    "<strong>Si</strong> llueve, salgo sin paraguas.",
    "<strong>Él</strong> vive en el centro.",
    "Está <strong>enfrente de</strong> la casa.",
  ].map((foreign) => itemForTests(foreign));
  const sentence = lesson[gap]!;
  expect(
    judgeSpelling(textInLastTag(sentence.foreign, "strong"), typed, gapSpellingRules(sentence, lesson)).kind,
  ).toBe(verdict);
});

it("offers the other articles first where one is asked", () => {
  const sentences = ["el", "la", "ista", "ante", "iente", "a"].map((word) =>
    itemForTests(`<strong>${word}</strong>`),
  );
  const firstOf = (asked: number) => wrongChoicesBestFirst(sentences[asked]!, [sentences], Math.random)[0];
  const drawn = Array.from({ length: 20 }, () => [firstOf(0), firstOf(1)].join());
  expect(new Set(drawn)).toEqual(new Set(["la,el"]));
});

describe("flash cards behind missed sentences", () => {
  const example = (lesson: number, item: number, foreign: string, english: string) =>
    itemForTests(foreign, english, { card: { lesson, item, category: "a" } });
  const examples = [
    example(4, 1, "<strong>El</strong> gato", "<em>The</em> cat"),
    example(4, 2, "Una casa <strong>buena</strong>", "A <em>good</em> house"),
    example(5, 1, "Un perro <strong>bueno</strong>", "A <em>good</em> dog"),
    example(5, 2, "<strong>La</strong> calle", "<em>Her</em> street"),
  ];
  const extra = itemForTests("<strong>bueno</strong>", "<em>good</em>");
  const meant = itemForTests("<strong>la</strong>", "<em>the</em>");
  it.each([
    { name: "one for each word", missed: [examples[2]!, extra, examples[0]!], cards: ["4|1", "4|2"] },
    { name: "none in another meaning", missed: [meant], cards: [] },
    {
      name: "no offer without a marked meaning",
      missed: [examples[0]!, { ...extra, english: "good" }],
      cards: null,
    },
  ])("$name", ({ missed, cards }) => {
    const found = flashCardsForMissed(missed, examples);
    expect(found?.map(({ lesson, item }) => `${lesson}|${item}`)).toEqual(cards ?? undefined);
  });
});
