import { expect, it, test } from "vitest";
import { itemForTests } from "../../../course/item-for-tests.ts";
import type { ConvoItem } from "../../../course/lesson-content.ts";
import {
  plainSentence,
  sentenceLengthCategory,
  standaloneSentences,
} from "../../exercise/language-practice-sentences.ts";
import { isInOrder, newWordOrder, withTileAdded, withTileMoved, withTileTakenBack } from "./word-order.ts";
import {
  checkWrittenAnswer,
  countWordsLeftToType,
  type MarkedPiece,
  sentenceWithBlanks,
  verdictText,
} from "./written-answer-check.ts";

test.each([
  [10, null],
  [11, "easy"],
  [29, "easy"],
  [30, null],
  [31, "medium"],
  [55, "medium"],
  [56, null],
  [57, "hard"],
])("a sentence of %i characters counts as %s", (characters, length) => {
  expect(sentenceLengthCategory("a".repeat(characters))).toBe(length);
});

it("removes the formatting of a sentence, and adds the picture of its speaker", () => {
  const item = itemForTests("Hoy  <strong>es</strong> ''jueves'' … ", "Today <em>is</em> ''Thursday''…");
  const { picture, fast, slow } = item;
  const plain = {
    foreign: 'Hoy es "jueves"...',
    english: 'Today is "Thursday"...',
    picture,
    fast,
    slow,
  };
  expect(plainSentence(item)).toEqual(plain);
  const faces = ["ana.png", "luis.png"].map((picture) => ({ picture, talking: "" }));
  expect(plainSentence({ ...item, speaker: 2, faces } as unknown as ConvoItem)).toEqual({
    ...plain,
    speaker: "luis.png",
  });
});

it("leaves out words, pairs of forms, and sentences that aren't clear alone", () => {
  const items = [
    itemForTests("(Yo) estoy aquí hoy", "", { kind: "word" } as const),
    itemForTests("<strong>Yo estoy</strong> aquí", "I am here"),
    itemForTests("Voy <strong>del</strong> cine.", "I go.", { note: "De + El = Del" }),
    itemForTests("Porque ella tampoco.", "Because neither did she.", { alone: false }),
    itemForTests("Rojo<em> / </em><strong>Roja</strong>", "Red"),
    itemForTests("¡Felicitaciones!", "Congratulations!"),
    itemForTests("¿Dónde están las llaves?", "Where are the keys?"),
  ];
  expect(standaloneSentences(items).map(({ foreign }) => foreign)).toEqual([
    "Yo estoy aquí",
    "¿Dónde están las llaves?",
  ]);
});

it("adds words to the row, moves them and removes them", () => {
  const sentence = '¿El "sur-oeste", o el norte?';
  const order = newWordOrder(sentence, () => 0.999);
  expect(order.words).toEqual(["el", "sur", "oeste", "o", "el", "norte"]);
  const some = [4, 2, 1].reduce(withTileAdded, order);
  expect(withTileTakenBack(some, 1).row).toEqual([4, 1]);
  const full = [3, 0, 5].reduce(withTileAdded, some);
  expect(isInOrder(full, sentence)).toBe(false);
  // Swaps the two tiles with the word "el". Either order is right.
  expect(isInOrder(withTileMoved(full, 1, 2), sentence)).toBe(true);
  expect(withTileTakenBack(full, 3).row).toEqual([]);
});

/** Marks pieces of a sentence: [mistakes], {missing accents} and <words left out>. */
function marked(pieces: readonly MarkedPiece[]) {
  const signs = { wrong: "[]", accent: "{}", "left-out": "<>" };
  return pieces
    .map(({ text, mark }) => (mark ? signs[mark][0] + text + signs[mark][1] : text))
    .join("")
    .replace(/\]\[|\}\{/g, "");
}

test.each([
  ["¿Cómo está usted?", "como, está usted", "c{o}mo, está usted", "Good job"],
  ["¿Cómo está usted?", " Cómo  está usted? ", "Cómo está usted?", "Awesome"],
  ["¿Cómo está usted?", "Cómo esta utsed", "Cómo est{a} [utsed]", "You got <strong>2</strong> out of"],
  ["El sur-oeste es bonito", "el sur oeste es bonto", "el sur oeste es [bonto_]", "So close"],
  ["Dice: “hola”", "dice hola", "dice hola", "Awesome"],
  ["Quiero dos tacos de pollo", "quiero tcos de pollo", "quiero [tcos_] de pollo", "You got"],
  ["El perro come pan en casa", "el come pan en casa", "el come pan en casa", "So close"],
  ["El perro come pan en casa", "el perro se come pan en casa", "el perro [se] come pan en casa", "So close"],
  ["¡Hola! ¿Vienes?", "hola ! vienes ?", "hola ! vienes ?", "Awesome"],
  ["¿Quieres ir hoy?", "no quieres", "[no] quieres", "You got <strong>1</strong> out of"],
  ["¿Vienes?", "", "", "You got <strong>0</strong>"],
  ["Los perros ladran mucho", "hola mundo", "[hola] [mundo]", "You got <strong>0</strong>"],
  ["Sí", "no no no", "[no] [no] [no]", "You got <strong>0</strong>"],
  ["Vive en l'Hospitalet hoy", "vive en lHospitalet hoy", "vive en [l_Hospitalet] hoy", "So close"],
])("marks what was typed for '%s': '%s'", (sentence, answer, typed, verdict) => {
  const result = checkWrittenAnswer(sentence, answer);
  expect(marked(result.typed)).toBe(typed);
  expect(verdictText(result, true)).toContain(verdict);
});

test.each([
  ["¿Vienes?", "", "<¿Vienes?>"],
  ["Quiero dos tacos - de pollo", "quiero tacos pollo", "Quiero <dos> tacos - <de> pollo"],
  ["El sur-oeste es bonito", "el oeste era muy bonito", "El <sur>-oeste es bonito"],
])("marks the words of '%s' that are missing in '%s'", (sentence, answer, whole) => {
  expect(marked(checkWrittenAnswer(sentence, answer).sentence)).toBe(whole);
});

test.each([
  ["", 4, "¿____ __ ___-_____?"],
  ["Está el", 2, "¿Está el ___-_____?"],
  ["está el sur oeste hoy", -1, "¿está el sur-oeste?"],
])("shows blanks for the words that are missing after '%s'", (answer, left, guide) => {
  const sentence = "¿Está el sur-oeste?";
  expect([countWordsLeftToType(sentence, answer), sentenceWithBlanks(sentence, answer)]).toEqual([
    left,
    guide,
  ]);
});
