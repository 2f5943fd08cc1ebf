/*
 * Sends picture lines through the parser, the interpreter and the layout, then compares widths,
 * heights or pieces of the SVG with those of a similar line. The fixed seed keeps the choice of
 * looks the same in each drawing.
 */
import { expect, test } from "vitest";
import { figuresSprite, type LayoutOptions } from "./figure-layout.ts";
import { interpretFigure } from "./picture-line-interpreter.ts";
import { parsePictureLine } from "./picture-line-parser.ts";

const draw = (line: string, options: Partial<LayoutOptions> = {}) =>
  figuresSprite(parsePictureLine(line).figures.map(interpretFigure), {
    hasRealProportions: true,
    seed: 1,
    ...options,
  });

const width = ({ left, right }: { left: number; right: number }) => left + right;

test("a bubble behind the head takes hardly more height than the person", () => {
  const line = "emma:talk!'Hola' diego:listen";
  const silent = draw("emma:talk diego:listen").top;
  expect(draw(line).top).toBeGreaterThan(silent * 1.3);
  expect(draw(line, { bubblesBehindHeads: true }).top).toBeLessThan(silent * 1.2);
});

test("people stand in front of a car, but not in front of an elephant's face", () => {
  // Positive when the two take less width together than apart, and negative when a gap separates
  // them.
  const overlap = (thing: string) => width(draw("ana")) + width(draw(thing)) - width(draw(`ana ${thing}`));
  expect(overlap("car")).toBeGreaterThan(40);
  expect(overlap("elephant")).toBeLessThan(0);
});

test.each(["go-up", "go-down", "exit", "watch-tv"])("two people share stairs, door or sofa: %s", (pose) => {
  expect(width(draw(`2 man:${pose}`))).toBeLessThan(1.7 * width(draw(`man:${pose}`)));
});

test.each(["eat", "work", "write"])("a long table has legs only at its ends: %s", (pose) => {
  // Counts table legs by their exact size in the SVG, so this text must match how the tables are
  // drawn.
  const legs = (line: string) => draw(line).svg.split('width="15" height="100"').length - 1;
  expect(legs(`3 man:${pose}`)).toBe(legs(`man:${pose}`));
});

test("whoever hugs a thing doesn't hug the person beside them", () => {
  expect(width(draw("ana:hug+dog luis"))).toBe(width(draw("ana:carry+dog luis")));
});

test.each([
  ["2 firefighter", true],
  ["2 ana", false],
])("two people who differ: %s", (line, differ) => {
  // The set keeps equal matches once, so its size is the number of different skins.
  const skins = new Set(draw(line).svg.match(/M-35 -260[^>]*fill="#\w+"/g));
  expect(skins.size).toBe(differ ? 2 : 1);
});

test.each([
  ["ana *luis", 1],
  ["*ana *luis", 0],
  ["ana *apple", 0],
  ["*apple pear", 1],
  ["egg arrow-right *apple", 0],
])("the arrow leaves others of the same kind pale: %s", (line, pale) => {
  // Splitting gives one piece more than there are pale figures. In "*apple pear" only the pear is
  // pale, which makes two pieces, while an arrow between figures turns the fading off.
  expect(draw(line, { fadesOthers: true }).svg.split("url(#pale)")).toHaveLength(pale + 1);
});
