import { describe, expect, it } from "vitest";
import type { BlockExercisePage } from "../../../course/records.ts";
import {
  cardsBehind,
  choicePool,
  drawPools,
  exampleSentence,
  mainOrder,
  sentenceLists,
  taughtPart,
  withGap,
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
  expect([taughtPart(foreign, "strong"), withGap(foreign)]).toEqual([word, asked]);
});

it("takes a category's sentences from the lessons before its page", () => {
  const content: BlockExercisePage = {
    quizLessonBoth: "quiz",
    lessonNumber: 17,
    lessonTitle: "",
    btnColor: [],
    quesToRemove: [2],
    forExamples1: ["uno", "dos"],
    engExamples1: ["one", "two"],
    forExamples2: ["tres"],
    engExamples2: ["three"],
    forExamples3: ["%nota%cuatro"],
    engExamples3: ["four"],
    forExtra2: ["cinco"],
    engExtra2: ["five"],
    imageExtra2: ["../../verb/30/images/pic2.jpg"],
    fastExtra2: ["../../verb/30/sounds/sound7"],
    slowExtra2: ["../../verb/30/sounds/sound8"],
  };
  const { main, extra } = sentenceLists(content);
  expect(main.map(({ foreign, picture, recording }) => [foreign, picture, recording])).toEqual([
    ["uno", "../14/images/pic1.jpg", "../14/sounds/sound1.mp3"],
    ["dos", "../14/images/pic2.jpg", "../14/sounds/sound3.mp3"],
    ["tres", "../15/images/pic1.jpg", "../15/sounds/sound1.mp3"],
    ["cuatro", "../16/images/pic1.jpg", "../16/sounds/sound1.mp3"],
  ]);
  expect(extra).toEqual([
    {
      foreign: "cinco",
      english: "five",
      picture: "../../verb/30/images/pic2.jpg",
      recording: "../../verb/30/sounds/sound7.mp3",
    },
  ]);
  expect(mainOrder({ main, extra, quesToRemove: [2] }, Math.random).sort()).toEqual([1, 3, 4]);
});

describe("a run asks", () => {
  const sentences = (count: number, word: (index: number) => string) =>
    Array.from({ length: count }, (_, index) =>
      exampleSentence(1, index + 1, `<strong>${word(index)}</strong>`, ""),
    );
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
      quesToRemove: [],
    };
    const order = mainOrder(lists, Math.random);
    const pools = drawPools(lists, order, on, Math.random);
    expect([pools.main.length, pools.extra.length]).toEqual(asked);
    expect(pools.main).toEqual(order.slice(0, asked[0]));
    for (const number of pools.extra) expect(number).toBeGreaterThan(main);
  });

  it("at most three extra sentences of one word", () => {
    const forms = ["bueno", "buena", "buenos", "Buena", "buena", "el", "la"];
    const lists = {
      main: sentences(20, String),
      extra: sentences(7, (index) => forms[index]!),
      quesToRemove: [],
    };
    const { extra } = drawPools(lists, mainOrder(lists, Math.random), true, Math.random);
    const asked = extra.map((number) => forms[number - 21]!);
    expect(asked.filter((word) => /^buen[oa]$/i.test(word))).toHaveLength(3);
    expect(asked).toHaveLength(6);
  });
});

it("offers taught words once, and none that would be right as well", () => {
  const taught = ["Poco", "poco", "después", "en medio de", "¿Qué"].map((word, index) =>
    exampleSentence(1, index + 1, `<strong>${word}</strong>`, ""),
  );
  expect(choicePool(taught)).toEqual(["poco", "qué"]);
});

describe("flash cards behind missed sentences", () => {
  const examples = [
    exampleSentence(4, 1, "<strong>El</strong> gato", "<em>The</em> cat"),
    exampleSentence(4, 2, "Una casa <strong>buena</strong>", "A <em>good</em> house"),
    exampleSentence(5, 1, "Un perro <strong>bueno</strong>", "A <em>good</em> dog"),
    exampleSentence(5, 2, "<strong>La</strong> calle", "<em>Her</em> street"),
  ];
  const extra = { foreign: "<strong>bueno</strong>", english: "<em>good</em>", picture: "", recording: "" };
  const meant = { ...extra, foreign: "<strong>la</strong>", english: "<em>the</em>" };
  it.each([
    { name: "one for each word", missed: [examples[2]!, extra, examples[0]!], cards: ["4|1", "4|2"] },
    { name: "none in another meaning", missed: [meant], cards: [] },
    {
      name: "no offer without a marked meaning",
      missed: [examples[0]!, { ...extra, english: "good" }],
      cards: null,
    },
  ])("$name", ({ missed, cards }) => {
    const found = cardsBehind(missed, examples);
    expect(found?.map(({ lesson, item }) => `${lesson}|${item}`)).toEqual(cards ?? undefined);
  });
});
