// What a cake or a telephone stands on. Each place has its own kind of table.

import { layeredSprites, movedSprite, type Sprite } from "../sprite.ts";
import { circle, filledPath, rect, repeat, shade } from "../svg.ts";

interface Table {
  height: number;
  draw: (half: number) => string;
}

/** The color of most tables. */
export const WOOD = "#c48a5c";
const DARK_WOOD = "#8a5a3b";

/** A table top, seen slightly from above. */
const top = (half: number, height: number, color: string) =>
  filledPath(`M${12 - half} ${-height - 14}H${half - 12}L${half} ${-height}H${-half}Z`, color) +
  rect(-half, -height, 2 * half, 8, shade(color, 0.84), 2);

const wooden = (height: number): Table => ({
  height: height + 6,
  draw: (half) =>
    [half - 30, 18 - half].map((x) => rect(x, -height, 8, height - 10, shade(DARK_WOOD, 0.8))).join("") +
    [half - 14, 4 - half].map((x) => rect(x, -height, 10, height, DARK_WOOD, 2)).join("") +
    top(half, height, WOOD),
});

export const TABLES = {
  wooden: wooden(98),
  low: wooden(58),
  counter: {
    height: 112,
    draw: (half) =>
      rect(6 - half, -102, 2 * half - 12, 102, "#4d9a93") +
      [6 - half, 0].map((x) => rect(x + 6, -90, half - 18, 80, "#5fb0a8", 4)).join("") +
      [-14, 14].map((x) => circle(x, -54, 4, "#f7e7c6")).join("") +
      top(half, 106, WOOD),
  },
  cloth: {
    height: 106,
    draw: (half) =>
      rect(-7, -60, 14, 54, DARK_WOOD) +
      filledPath("M-34 0Q-30 -12 0 -12T34 0Z", DARK_WOOD) +
      filledPath(
        `M${-half} -100H${half}L${half + 4} -46${`q${-(half + 4) / 4} 14 ${-(half + 4) / 2} 0`.repeat(4)}Z`,
        "#ffffff",
      ) +
      repeat(3, (i) => filledPath(`M${(i - 1) * half * 0.62 - 5} -96h10l2 52h-14z`, "#e9eef4")) +
      filledPath(`M${12 - half} -114H${half - 12}L${half} -100H${-half}Z`, "#f4f7fa"),
  },
  blanket: {
    height: 10,
    draw: (half) => {
      const [far, near] = [half + 10, half + 34];
      const stripe = (i: number) =>
        filledPath(
          `M${-far + (i * far) / 4} -30h${far / 8}L${-near + ((i + 0.5) * near) / 4} 6h${-near / 8}Z`,
          "#ffffff",
        );
      return filledPath(`M${-far} -30H${far}L${near} 6H${-near}Z`, "#e5625e") + repeat(8, stripe);
    },
  },
} satisfies Record<string, Table>;

export type TableName = keyof typeof TABLES;

export function standingOnTable(things: Sprite, name: TableName): Sprite {
  const half = Math.max(64, (things.left + things.right) / 2 + 16);
  const { height, draw } = TABLES[name];
  return layeredSprites([
    { svg: draw(half), left: half, right: half, top: height },
    movedSprite(things, 0, -height),
  ]);
}
