import { expect, it } from "vitest";
import type { ModuleKey } from "../../app/addresses.ts";
import { individualVerbs } from "../../course/map/verb.ts";
import type { LessonContent } from "../../course/records.ts";
import { compileSearchIndex } from "./search.ts";
import { compilePhrases } from "./search-phrases.ts";

const row = (...forms: string[]) => forms;
const verb = {
  forExamples: [
    "Ser",
    "%Past%Yo <strong>soy</strong> de México.",
    "(Él) es",
    "¿<strong>Es</strong> tu tío, Ana?",
  ],
  engExamples: [
    "to be (by nature)",
    "I <em>am</em> from Mexico.",
    "He is",
    "<em>Is</em> he your uncle, Ana?",
  ],
  forConj1: row(
    "(yo) s<strong>oy</strong>",
    "-",
    "(él/ella) <strong>es</strong>",
    "me gust<strong>a(n)</strong>",
  ),
  engConj1: row("I am", "-", "he/she/it is / is being", "you are (informal)"),
};

/** What the index says of a single lesson. */
function entriesOf<Module extends ModuleKey>(module: Module, lesson: object, number = 5) {
  const lessons = new Map([[number, { lessonNumber: number, ...lesson } as LessonContent[Module]]]);
  const index: Record<string, string[]> = { ...compileSearchIndex(module, lessons) };
  return Object.fromEntries(Object.entries(index).map(([name, entries]) => [name, entries[number - 1]]));
}

it.each<[what: string, module: ModuleKey, lesson: object, entries: object]>([
  [
    "the words beside the taught ones, and a note",
    "block",
    { forExamples: ["%De + el%Vengo <strong>del</strong> café.", "¿Son las 2?"] },
    { spBlockBlue: " de + el vengo cafe son las " },
  ],
  ["no words of an exercise page", "block", { quizLessonBoth: "quiz" }, { spBlockBlue: " " }],
  [
    "each word of a conversation once, and its Spanish title",
    "convo",
    { lessonTitle: "¿Qué tal? (A Chat) (II)", forExamples: ["¡Muy bien, señor!", "Bien… muy bien."] },
    { spConvo: " muy bien senor ", spConvoTitles: " ¿Qué tal? " },
  ],
  [
    "the whole title of a part of the story",
    "convo",
    { lessonTitle: "Travel Story: #2 - A car (ride)", forExamples: ["Sí"] },
    { spConvo: " si ", spConvoTitles: " Travel Story: #2 - A car (ride) " },
  ],
  [
    "vocabulary: words as they are written, and what stands around them in sentences",
    "vocab",
    {
      forExamples: [
        "*La cena",
        "Limpio<em> / </em><strong>Limpia</strong>",
        "Mi 2ª <strong>cena</strong>, ¡ya!",
        "Nota",
      ],
      engExamples: ["Dinner / Supper, late", "Clean", "It's my <em>dinner</em>", ""],
    },
    { spVocabRed: " La cena Dinner Supper late Limpio Limpia Clean ", spVocabBlue: " mi ya it s my " },
  ],
  [
    "a verb's tables, and its sentences without the verb",
    "verb",
    verb,
    {
      spVerbRed: " yo soy él es me gustan I am he is is being you are ",
      spVerbBlue: " yo de mexico tu tio ana ",
    },
  ],
  [
    "the verbs of an express lesson",
    "verb",
    { ...verb, expressVerb: true, forConj1: [], engConj1: [] },
    { spVerbRed: " Ser (Él) es to be (by nature) He is ", spVerbBlue: " yo de mexico tu tio ana " },
  ],
  ["nothing of an ending lesson", "verb", { replaceText: [] }, { spVerbRed: " ", spVerbBlue: "" }],
])("keeps %s", (_, module, lesson, entries) => expect(entriesOf(module, lesson)).toEqual(entries));

it("has a place for every lesson, written or not", () => {
  const lengths = (["block", "convo", "verb", "vocab"] as const).flatMap((module) =>
    Object.values<string[]>(compileSearchIndex(module, new Map())).map((entries) => entries.length),
  );
  expect(lengths).toEqual([90, 78, 78, 169, 169, 109, 109]);
});

it("gathers for the dictionary what the lessons translate, each thing once", () => {
  const block = {
    quizLessonBoth: "both",
    forExamples: [
      "Voy <strong>con</strong> Ana.",
      "<strong>Con</strong> gusto.",
      "<strong>Ni</strong> tú <strong>ni</strong> yo.",
    ],
    engExamples: [
      "I'm going <em>with</em> Ana.",
      "<em>With</em> pleasure.",
      "<em>Neither</em> you <em>nor</em> I.",
    ],
  };
  const lessons = { block: [block], vocab: [], convo: [], verb: [verb, { replaceText: [] }] } as object;
  const { words, sentences } = compilePhrases(lessons as Parameters<typeof compilePhrases>[0]);
  expect(words.slice(individualVerbs.verbs.length)).toEqual([
    ["Ser", "to be (by nature)"],
    ["soy", "I am"],
    ["es", "he/she/it is / is being"],
    ["me gusta(n)", "you are (informal)"],
    ["con", "with"],
  ]);
  expect(words).toContainEqual(["Aceptar", "to accept"]);
  expect(sentences.map(([foreign]) => foreign)).toEqual([
    "Yo soy de México.",
    "¿Es tu tío, Ana?",
    "Voy con Ana.",
    "Con gusto.",
    "Ni tú ni yo.",
  ]);
});
