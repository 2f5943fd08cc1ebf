/*
 * Checks how spritesJoinedByPreposition sizes and places a sprite, by measuring the bounding box
 * of the SVG it returns. The other sprite has an empty drawing, so only the main figure is
 * measured.
 */
import { Resvg } from "@resvg/resvg-js";
import { expect, test } from "vitest";
import { spritesJoinedByPreposition } from "./relative-position.ts";

const figure = { svg: '<rect x="-40" y="-300" width="80" height="300"/>', left: 40, right: 40, top: 300 };
const boundsOf = (svg: string) =>
  new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="-500 -500 1000 1000">${svg}</svg>`).getBBox()!;
const table = { svg: "", left: 90, right: 90, top: 120 };

// On the table, the thing's scale is 180 * 0.8 / 300 = 0.48, which makes it 144 high.
test.each(["on", "in", "under"])("%s a table, a thing shrinks, but a person doesn't", (preposition) => {
  const height = (isPerson: boolean) => {
    const { svg } = spritesJoinedByPreposition(figure, preposition, [table], "table", isPerson);
    return boundsOf(svg).height;
  };
  expect(height(true)).toBe(300);
  expect(height(false)).toBeLessThan(200);
});

// The sleeper's top changes from 170 to 260, but the cat must stay at the blanket's fixed height.
test("a cat lies on a sleeper's blanket, however high the symbol above their head is", () => {
  const cat = { svg: '<rect x="-40" y="-50" width="80" height="50"/>', left: 40, right: 40, top: 50 };
  const [low, high] = [170, 260].map((top) => {
    const sleeper = { svg: "", left: 192, right: 190, top };
    return boundsOf(spritesJoinedByPreposition(cat, "on", [sleeper], "person-in-bed", false).svg).y;
  });
  expect(high).toBe(low);
});
