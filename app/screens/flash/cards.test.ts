import { expect, it } from "vitest";
import { itemForTests } from "../../../course/item-for-tests.ts";
import type { AnyLessonContent } from "../../../course/lesson-content.ts";
import { flashCards } from "../../progress/flash-cards.ts";
import { cyclicIndexesAfter, dealDeck, moveEqualCardsApart } from "../flash-card-deck.ts";
import { cardsMissingForExercises, matchesFilter } from "./card-filters.ts";
import { cardSidesOf } from "./card-sides.ts";
import { swipeAction } from "./swipe-action.ts";

const deckOf = (letters: string) =>
  [...letters].map((letter) => ({ lesson: letter.charCodeAt(0), item: 1, category: "a" as const }));
const lettersOf = (deck: readonly { lesson: number }[]) =>
  deck.map(({ lesson }) => String.fromCharCode(lesson)).join("");

it.each([
  ["", ""],
  ["aa", "a"],
  ["aabcd", "abcad"],
  ["aaabcd", "abcad"],
  ["abba", "aba"],
  ["aabbcdef", "abcdeabf"],
])("separates equal cards: %s becomes %s", (deck, expected) => {
  expect(lettersOf(moveEqualCardsApart(deckOf(deck)))).toBe(expected);
});

it("shows a card with copies several times, but never twice in a row", () => {
  const deck = dealDeck(flashCards.parse("12|3|c:5|2|a|3:40|4|b:1|1|c:2|1|c:3|1|c:4|1|c"), () => 0.5);
  expect(deck.filter(({ lesson }) => lesson === 5).length).toBeGreaterThan(1);
  expect(deck.some((card, index) => card.lesson === deck[index - 1]?.lesson)).toBe(false);
});

it("continues at the other end of the deck, in both directions", () => {
  const deck = deckOf("abcd");
  expect(cyclicIndexesAfter(deck, 2, 1)).toEqual([3, 0, 1, 2]);
  expect(cyclicIndexesAfter(deck, 0, -1)).toEqual([3, 2, 1, 0]);
  expect(cyclicIndexesAfter(deck, -1, 1)).toEqual([0, 1, 2, 3]);
});

it("requires fifteen different cards for exercises", () => {
  const storedCards = [
    ...Array.from({ length: 15 }, (_, item) => ({ lesson: 1, item, category: "b" as const })),
    ...Array.from({ length: 14 }, (_, item) => ({ lesson: 1, item, category: "c" as const, copies: 2 })),
  ];
  expect([
    cardsMissingForExercises(storedCards, "verb"),
    cardsMissingForExercises(storedCards, "vocab"),
    cardsMissingForExercises(storedCards, "all"),
  ]).toEqual([0, 1, 1]);
  expect(matchesFilter(storedCards[0]!, "custom", ["b1"])).toBe(true);
  expect(matchesFilter(storedCards[0]!, "custom", ["b12", "c1"])).toBe(false);
});

it.each([
  [0, 35, null],
  [0, 36, "know"],
  [3, -40, "repeat"],
  [50, 20, "previous"],
  [-50, 20, "next"],
])("reads a swipe by %i, %i as %s", (x, y, action) => {
  expect(swipeAction(x, y)).toBe(action);
});

it.each([
  {
    card: "10|2|a",
    item: itemForTests(
      "Que <strong>entren</strong>, que <strong>Entren</strong> ya",
      "Let them <em>come in</em>",
      {
        note: "Informal",
      },
    ),
    foreign: { keyWords: ["entren"], text: "Que <strong>entren</strong>, que <strong>Entren</strong> ya" },
  },
  {
    card: "35|6|b",
    item: itemForTests("<strong>He</strong> ya <strong>comido</strong>", "I <em>have</em> <em>eaten</em>"),
    foreign: { keyWords: ["He comido"], text: "<strong>He</strong> ya <strong>comido</strong>" },
  },
  {
    card: "7|3|c",
    item: itemForTests("Roja<em> / </em><strong>Rojas</strong>", "<em>Red</em>", { kind: "word" } as const),
    foreign: { keyWords: [], text: "Roja / <strong>Rojas</strong>" },
  },
  { card: "1|4|d", item: itemForTests("Me llamo Ana"), foreign: { keyWords: [], text: "Me llamo Ana" } },
])("shows card $card", ({ card: entry, item, foreign }) => {
  const card = flashCards.parse(entry)[0]!;
  const content = {
    items: [...Array(card.item - 1).fill(itemForTests("El pan")), item],
  } as unknown as AnyLessonContent;
  const face = cardSidesOf(card, content)!;
  expect(face.foreign).toEqual(foreign);
  expect([face.picture, face.recording]).toEqual([item.picture, item.fast]);
  expect(cardSidesOf({ ...card, item: card.item + 1 }, content)).toBeNull();
});
