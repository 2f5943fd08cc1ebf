import { expect, it } from "vitest";
import { pickChoices, shuffle } from "../shuffle.ts";
import {
  answerCells,
  blanksForScreenReader,
  createAnswerBlanks,
  hasHiddenLetters,
  revealLetter,
  revealWords,
  showShuffledLetters,
} from "./answer-blanks.ts";

const text = (cells: ReturnType<typeof answerCells>) =>
  cells.map((cell) => (cell.kind === "space" ? " " : cell.text || "_")).join("");
const sorted = (letters: readonly string[]) => [...letters].sort().join("");

it("reveals one letter after the other, and shuffles the rest within their words", () => {
  for (let round = 0; round < 50; round++) {
    let blanks = createAnswerBlanks("¿más o menos?", Math.random);
    expect(text(answerCells(blanks, null))).toBe("¿___ _ _____?");
    blanks = revealLetter(revealLetter(blanks));
    const hinted = text(answerCells(blanks, null));
    expect(hinted.replace(/_/g, "")).toHaveLength(6);

    const [, more, or, less] = /^¿(...) (.) (.....)\?$/.exec(
      text(answerCells(showShuffledLetters(blanks), null)),
    )!;
    expect([more!, or!, less!].map((word) => sorted([...word]))).toEqual(["msá", "o", "emnos"]);

    blanks = revealLetter(showShuffledLetters(blanks));
    const cells = answerCells(blanks, null);
    expect(cells.filter((cell) => cell.kind === "letter" && cell.marked)).toHaveLength(3);
    for (const slot of blanks.revealOrder.slice(0, 3))
      expect(blanks.shuffledLetters[slot]).toBe(blanks.letters[slot]);
    expect(sorted(blanks.shuffledLetters)).toBe(sorted(blanks.letters));

    while (hasHiddenLetters(blanks)) blanks = revealLetter(blanks);
    expect(text(answerCells(blanks, null))).toBe("¿más o menos?");
    expect(revealLetter(blanks)).toBe(blanks);
  }
});

it("reveals the right words of a wrong answer", () => {
  const blanks = revealLetter(createAnswerBlanks("¿Puede repetir, por favor?", () => 0));
  const half = revealWords(blanks, [2, 3]);
  expect(text(answerCells(half, null))).toMatch(/por favor\?$/);
  expect(answerCells(half, null).filter((cell) => cell.kind === "letter" && cell.isWordRight)).toHaveLength(
    8,
  );
  expect(hasHiddenLetters(half)).toBe(true);
  expect(revealWords(half, [3])).toBe(half);
});

it("describes the letters and blanks to screen readers", () => {
  const blanks = { ...createAnswerBlanks("¡la sal!", Math.random), revealOrder: [3, 0, 1, 2, 4] };
  expect(blanksForScreenReader(answerCells(blanks, null))).toBe("¡, 2 blanks, space, 3 blanks, !");
  expect(blanksForScreenReader(answerCells(revealLetter(blanks), null))).toBe(
    "¡, 2 blanks, space, 1 blank, a, 1 blank, !",
  );
});

it("marks wrong letters, whose indexes don't count spaces", () => {
  const cells = answerCells(createAnswerBlanks("a la una", Math.random), [1, 4]);
  expect(cells.flatMap((cell, index) => (cell.kind === "letter" && cell.marked ? [index] : []))).toEqual([
    2, 6,
  ]);
});

it("offers the right choice once, among as many others as there are", () => {
  const others = ["a", "b", "c", "d", "e", "a"];
  const indexes = new Set<number>();
  for (let round = 0; round < 200; round++) {
    const choices = pickChoices("a", others, 4, Math.random);
    expect(new Set(choices).size).toBe(4);
    indexes.add(choices.indexOf("a"));
  }
  expect([...indexes].sort()).toEqual([0, 1, 2, 3]);
  expect(pickChoices("a", ["a"], 4, Math.random)).toEqual(["a"]);
});

it("shuffles evenly", () => {
  const counts = new Map<string, number>();
  for (let round = 0; round < 6000; round++) {
    const order = shuffle(["a", "b", "c"], Math.random).join("");
    counts.set(order, (counts.get(order) ?? 0) + 1);
  }
  expect(counts.size).toBe(6);
  for (const count of counts.values()) expect(Math.abs(count - 1000)).toBeLessThan(200);
});
