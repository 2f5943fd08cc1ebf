import { Resvg } from "@resvg/resvg-js";
import { expect, test } from "vitest";
import { spritesJoinedByPreposition } from "./relative-position.ts";

const figure = { svg: '<rect x="-40" y="-300" width="80" height="300"/>', left: 40, right: 40, top: 300 };
const table = { svg: "", left: 90, right: 90, top: 120 };

test.each(["on", "in", "under"])("%s a table, a thing shrinks, but a person doesn't", (preposition) => {
  const height = (isPerson: boolean) => {
    const { svg } = spritesJoinedByPreposition(figure, preposition, [table], "table", isPerson);
    return new Resvg(
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-500 -500 1000 1000">${svg}</svg>`,
    ).getBBox()!.height;
  };
  expect(height(true)).toBe(300);
  expect(height(false)).toBeLessThan(200);
});
