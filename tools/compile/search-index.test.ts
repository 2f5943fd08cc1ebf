/*
 * Checks the search lists, the dictionary material and the search keywords against small made-up
 * lessons. The lessons hold only the fields that the compilers read, so they are cast to the full
 * types. Many results also depend on the course's own settings and word lists, so a change there
 * can fail a test although the compilers stayed the same.
 */
import { expect, it } from "vitest";
import { itemForTests } from "../../course/item-for-tests.ts";
import type { AnyLessonContent, LessonContentByModule, LessonKeywords } from "../../course/lesson-content.ts";
import type { LessonKey } from "../../course/map/lesson-keys-and-rows.ts";
import { lastLessonNumberByModule } from "../../course/map/lesson-numbers.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { dictionaryMaterialOf } from "./dictionary-material.ts";
import { compileSearchIndex } from "./search-index.ts";
import { compileSearchKeywords } from "./search-keywords.ts";

const word = { kind: "word" } as const;
/**
 * Used both as a table lesson and, with another kind, as an express lesson. Its rows cover the
 * special cases: a missing form "-", double pronouns, a plural in parentheses and a remark such as
 * "(informal)". Items without `word` count as sentences.
 */
const verb = {
  pairs: [],
  items: [
    itemForTests("Ser", "to be (by nature)", word),
    itemForTests("Yo <strong>soy</strong> de México.", "I <em>am</em> from Mexico.", { note: "Past" }),
    itemForTests("(Él) es", "He is", word),
    itemForTests("¿<strong>Es</strong> tu tío, Ana?", "<em>Is</em> he your uncle, Ana?"),
  ],
  tables: [
    {
      rows: [
        { foreign: "(yo) s<strong>oy</strong>", english: "I am" },
        { foreign: "-", english: "-" },
        { foreign: "(él/ella) <strong>es</strong>", english: "he/she/it is / is being" },
        { foreign: "me gust<strong>a(n)</strong>", english: "you are (informal)" },
      ],
    },
  ],
};

/**
 * Compiles a single lesson and returns its entry from each of the module's lists. Lesson 5 stands
 * at index 4.
 */
function entriesOf<Module extends ModuleKey>(module: Module, lesson: object, number = 5) {
  const lessons = new Map([[number, { lessonNumber: number, ...lesson } as LessonContentByModule[Module]]]);
  const index: Record<string, string[]> = { ...compileSearchIndex(module, lessons) };
  return Object.fromEntries(Object.entries(index).map(([name, entries]) => [name, entries[number - 1]]));
}

// The blanks are part of the expected entries: " " and "" mean different things to the compilers.
// In the first case the note comes before its sentence, "del" goes because it is marked, and "2"
// goes because it is no letter. In the vocabulary case "Nota" has no English and is left out,
// while "Hasta luego" is partly bold and so counts as a sentence: its English is in both lists,
// but only "luego" remains of the Spanish.
it.each<[what: string, module: ModuleKey, lesson: object, entries: object]>([
  [
    "the words beside the taught ones, and a note",
    "block",
    {
      sections: [],
      items: [
        itemForTests("Vengo <strong>del</strong> café.", "", { note: "De + el" }),
        itemForTests("¿Son las 2?"),
      ],
    },
    { spBlockBlue: " de + el vengo cafe son las " },
  ],
  ["no words of an exercise page", "block", { items: [] }, { spBlockBlue: " " }],
  [
    "each word of a conversation once, and its Spanish title",
    "convo",
    {
      lessonTitle: "¿Qué tal? (A Chat) (II)",
      items: [itemForTests("¡Muy bien, señor!"), itemForTests("Bien… muy bien.")],
    },
    { spConvo: " muy bien senor ", spConvoTitles: " ¿Qué tal? " },
  ],
  [
    "the whole title of a part of the story",
    "convo",
    { lessonTitle: "Travel Story: #2 - A car (ride)", items: [itemForTests("Sí")] },
    { spConvo: " si ", spConvoTitles: " Travel Story: #2 - A car (ride) " },
  ],
  [
    "vocabulary: words as they are written, and what stands around them in sentences",
    "vocab",
    {
      items: [
        itemForTests("La cena", "Dinner / Supper, late", word),
        itemForTests("Limpio<em> / </em><strong>Limpia</strong>", "Clean", word),
        itemForTests("Mi 2ª <strong>cena</strong>, ¡ya!", "It's my <em>dinner</em>"),
        itemForTests("Nota", "", word),
        itemForTests("<strong>Hasta</strong> luego", "See you later", word),
      ],
    },
    {
      spVocabRed: " La cena Dinner Supper late Limpio Limpia Clean See you later ",
      spVocabBlue: " mi ya it s my luego see you later ",
    },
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
    { ...verb, kind: "express", tables: [] },
    { spVerbRed: " Ser (Él) es to be (by nature) He is ", spVerbBlue: " yo de mexico tu tio ana " },
  ],
  ["nothing of an ending lesson", "verb", { taught: [] }, { spVerbRed: " ", spVerbBlue: "" }],
])("keeps %s", (_, module, lesson, entries) => expect(entriesOf(module, lesson)).toEqual(entries));

it("has a place for every lesson, written or not", () => {
  const lengths = (["block", "convo", "verb", "vocab"] as const).flatMap((module) =>
    Object.values<string[]>(compileSearchIndex(module, new Map())).map((entries) => entries.length),
  );
  const { block, convo, vocab } = lastLessonNumberByModule;
  // Block has one list and the other modules have two each. The extra block entry comes from
  // `endsWithEmptyGrammarEntry`. The verb lists stop at 169, just before the first lesson with
  // more examples.
  expect(lengths).toEqual([block + 1, convo, convo, 169, 169, vocab, vocab]);
});

it("gathers for the dictionary every word in its forms, and every sentence", () => {
  const block = {
    sections: [],
    borrowed: [],
    items: [
      itemForTests("Voy <strong>vía</strong> Lima.", "I'm going <em>via</em> Lima."),
      itemForTests("<strong>Vía</strong> Quito.", "<em>Via</em> Quito."),
      itemForTests("<strong>Ni</strong> tú <strong>ni</strong> yo.", "<em>Neither</em> you <em>nor</em> I."),
    ],
  };
  const vocab = {
    items: [itemForTests("La zarpa", "Paw", word), itemForTests("Veloz<em> / </em>Veloz", "Swift", word)],
  };
  // The vocabulary lesson comes last, yet its words are expected first in `words`.
  const lessons = [verb, { taught: [] }, block, vocab] as object[] as AnyLessonContent[];
  const { words, verbs, sentences } = dictionaryMaterialOf(lessons, ["¿Puedo verlas?"]);
  expect(words.slice(0, 2)).toEqual([
    ["la zarpa", "paw"],
    ["veloz", "swift"],
  ]);
  // Later pairs replace earlier ones with the same Spanish text, so this checks the translation
  // that remains. "verlas" occurs only in the extra sentence passed above.
  expect(Object.fromEntries([...words, ...verbs.flatMap(({ forms }) => forms)])).toMatchObject({
    vía: "via",
    "las zarpas": "paws",
    veloces: "swift",
    acepté: "I accepted",
    verlas: "to see them",
  });
  // The sentence with two marked words is kept here, although `markedWordPairs` takes no pair from
  // it.
  expect(sentences.map(([foreign]) => foreign)).toEqual([
    "Yo soy de México.",
    "¿Es tu tío, Ana?",
    "Voy vía Lima.",
    "Vía Quito.",
    "Ni tú ni yo.",
  ]);
});

it("finds lessons by what learners call them and by other forms of what they teach", () => {
  const section = { title: { foreign: "<strong>Por</strong>", english: "By (near)" } };
  const taught = {
    block: new Map([
      [18, { sections: [section], lessonTitle: "Conectores (Connectors)", items: [] } as object],
    ]),
    vocab: new Map([[17, { items: [itemForTests("El ratón", "Mouse", word)] } as object]]),
  } as Parameters<typeof compileSearchKeywords>[0];
  const keywords = compileSearchKeywords(
    taught,
    { spVerbRed: entriesUpTo(99, " yo hablo I talk ") },
    {
      convo27: "Calling a taxi",
    },
  );
  // Splitting at commas restores the phrases, because `phrasesIn` leaves no comma inside one.
  const phrases = (key: LessonKey, of: keyof LessonKeywords) => keywords.lessons[key]![of].split(",");
  expect(phrases("block18", "called")).toEqual(
    expect.arrayContaining(["por para", "por vs para", "prepositions"]),
  );
  expect(phrases("block18", "taught")).toEqual(
    expect.arrayContaining(["conectores", "connectors", "por", "by", "by (near)", "through"]),
  );
  // The order is exact. "mouse" comes first because the course's further translations are added
  // before the lesson's own words, and the set keeps the first place of a duplicate.
  expect(phrases("vocab17", "taught")).toEqual(["mouse", "el ratón", "los ratones", "mice"]);
  expect(phrases("verb99", "also")).toEqual(
    expect.arrayContaining(["hablando", "habláramos", "spoken", "she spoke"]),
  );
  expect(phrases("verb99", "also")).not.toContain("hablo");
  expect(phrases("convo27", "called")).toContain("calling a taxi");
});

it("says which of a key verb's forms its lesson teaches", () => {
  const rows = (foreign: string, english: string) => ({ rows: [{ foreign, english }] });
  const past = {
    kind: "key",
    pairs: [{ table: 1 }],
    tables: [rows("(yo) <strong>soy</strong>", "I am"), rows("(yo) <strong>fui</strong>", "I was")],
  };
  const lessons = { verb: new Map([[5, past as object]]) } as Parameters<typeof compileSearchKeywords>[0];
  expect(compileSearchKeywords(lessons, {}).lessons.verb5!.taught).toBe("fui,i was,was");
});

/**
 * Puts the text at index `lesson - 1`, where the keywords look for that lesson's entry.
 */
const entriesUpTo = (lesson: number, text: string) => [...Array<string>(lesson - 1).fill(""), text];
