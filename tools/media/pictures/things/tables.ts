// What a cake or a telephone stands on. Each place has its own kind of table.

import { layeredSprites, movedSprite, type Sprite, spriteRow } from "../sprite.ts";
import { circle, filledPath, rect, repeat, shade, strokedPath } from "../svg.ts";

interface Table {
  /**
   * Distance from the floor at y = 0 up to where the things stand or hang, not the upper edge of
   * the drawing.
   */
  height: number;
  draw: (half: number) => string;
  /** Clothes hang from a rail. All other things stand on their table. */
  hangs?: true;
}

/** The color of most tables. */
export const WOOD = "#c48a5c";
const DARK_WOOD = "#8a5a3b";

/** A table top, seen slightly from above. */
const top = (half: number, height: number, color: string) =>
  filledPath(`M${12 - half} ${-height - 14}H${half - 12}L${half} ${-height}H${-half}Z`, color) +
  rect(-half, -height, 2 * half, 8, shade(color, 0.84), 2);

/**
 * The things stand 6 above the front edge, on the slanted top: `wooden(98)` gives height 104,
 * between the edges at 98 and 112.
 */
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
    // The hem must come back to where it began. With a `half` of 64, it goes from 68 to -68 in
    // four scallops of 34 each.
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
      // Both ends of a stripe take the same share of their edge, so the stripes spread toward the
      // viewer. Eight stripes with equal gaps fill the blanket at any width.
      const stripe = (i: number) =>
        filledPath(
          `M${-far + (i * far) / 4} -30h${far / 8}L${-near + ((i + 0.5) * near) / 4} 6h${-near / 8}Z`,
          "#ffffff",
        );
      return filledPath(`M${-far} -30H${far}L${near} 6H${-near}Z`, "#e5625e") + repeat(8, stripe);
    },
  },
  rail: {
    height: 214,
    hangs: true,
    draw: (half) =>
      [-half, half].map((x) => strokedPath(`M${x} -210V-4M${x - 16} 0H${x + 16}`, "#7b8794", 7)).join("") +
      strokedPath(`M${-half - 6} -210H${half + 6}`, "#5b6b80", 8),
  },
} satisfies Record<string, Table>;

export type TableName = keyof typeof TABLES;

export function onTable(things: Sprite[], name: TableName): Sprite {
  const { height, draw, hangs }: Table = TABLES[name];
  // Needed only for a rail, where the tops line up instead of the bottoms.
  const highest = Math.max(...things.map(({ top }) => top));
  // Many cups are smaller than one, so that the people at the table stay large.
  const size = Math.max(0.66, Math.min(1, 3.4 / things.length));
  // On a rail, shorter things move up to the tallest. With tops of 100 and 140 at full size, the
  // first moves by -40 and the row by 140 - 214 = -74, so both tops reach -214. `highest` is
  // multiplied by `size` because the row shrinks too: four things get 0.85, and six or more get
  // 0.66.
  const row = movedSprite(
    spriteRow(hangs ? things.map((thing) => movedSprite(thing, 0, thing.top - highest)) : things, 14),
    0,
    hangs ? highest * size - height : -height,
    size,
  );
  // Half the row's width plus a margin of 16. The minimum of 64 keeps a single small thing from
  // getting a tiny table.
  const half = Math.max(64, (row.left + row.right) / 2 + 16);
  return layeredSprites([{ svg: draw(half), left: half, right: half, top: height }, row]);
}
