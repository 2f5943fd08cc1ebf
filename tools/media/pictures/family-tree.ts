// Draws a small family tree for words such as "aunt". A red ring marks the aunt, and "yo" ("I") her niece or nephew.

import { movedSprite, type Sprite } from "./sprite.ts";
import { circle, move, rect, strokedPath, text } from "./svg.ts";
import { PERSON_PREFIX, thingSprite } from "./things/thing-sprite.ts";

/**
 * Columns count from the middle of the tree in steps of ACROSS, and row 0 is drawn above row 1.
 */
type TreePosition = [who: string, column: number, row: 0 | 1];

interface Tree {
  people: TreePosition[];
  /** Siblings, couples and children are pairs of people, each given by the index in `people`. */
  siblings?: [number, number];
  couple?: [number, number];
  /**
   * The line from a parent drops straight down, so a child needs the same column as the parent.
   */
  children: [parent: number, child: number][];
  /**
   * An index in `people`, like `relative`. Swapping the two turns the tree for "aunt" into the one
   * for "niece".
   */
  me: number;
  relative: number;
}

const sisters: Pick<Tree, "people" | "siblings" | "children"> = {
  people: [
    ["lucia", -0.5, 0],
    ["ana", 0.5, 0],
    ["sofia", 0.5, 1],
  ],
  siblings: [0, 1],
  children: [[1, 2]],
};
const brothers: typeof sisters = {
  ...sisters,
  people: [
    ["pablo", -0.5, 0],
    ["luis", 0.5, 0],
    ["mateo", 0.5, 1],
  ],
};

export const FAMILY_TREES: Record<string, Tree> = {
  aunt: { ...sisters, me: 2, relative: 0 },
  niece: { ...sisters, me: 0, relative: 2 },
  uncle: { ...brothers, me: 2, relative: 0 },
  nephew: { ...brothers, me: 0, relative: 2 },
  cousin: {
    people: [...sisters.people, ["teenager", -0.5, 1]],
    siblings: [0, 1],
    children: [
      [1, 2],
      [0, 3],
    ],
    me: 2,
    relative: 3,
  },
  "mother-in-law": {
    people: [
      ["carmen", -0.5, 0],
      ["ana", -0.5, 1],
      ["luis", 0.5, 1],
    ],
    couple: [1, 2],
    children: [[0, 1]],
    me: 2,
    relative: 0,
  },
  "sister-in-law": {
    people: [
      ["lucia", -1, 0],
      ["ana", 0, 0],
      ["luis", 1, 0],
    ],
    siblings: [0, 1],
    couple: [1, 2],
    children: [],
    me: 2,
    relative: 0,
  },
};

const LINE = "#5b6b80";
const [SIZE, ACROSS, DOWN] = [140, 210, 176];

export function familyTreeSprite({ people, siblings, couple, children, me, relative }: Tree): Sprite {
  const lowest = Math.max(...people.map(([, , row]) => row));
  // The center of a head, where negative y is above the ground. For "aunt", Lucia is at (-105,
  // -256) and Sofia at (105, -80).
  const point = (index: number): [x: number, y: number] => {
    const [, column, row] = people[index]!;
    return [column * ACROSS, -SIZE / 2 - 10 - (lowest - row) * DOWN];
  };
  const between = ([one, other]: [number, number]) => [point(one), point(other)] as const;
  const lines = children
    .map(between)
    .map(([[x, y], [, below]]) => strokedPath(`M${x} ${y}V${below}`, LINE, 7));
  if (siblings) {
    // The line rises 94 from the center, which is 24 above a head of size 140, before it crosses
    // over. Siblings must share a row, because only the first one's height is used.
    const [[x, y], [right]] = between(siblings);
    lines.push(strokedPath(`M${x} ${y}V${y - 94}H${right}V${y}`, LINE, 7));
  }
  if (couple) {
    const [[x, y], [right]] = between(couple);
    lines.push(
      strokedPath(`M${x} ${y}H${right}`, LINE, 7),
      movedSprite(thingSprite("red-heart", 46), (x + right) / 2, y + 22).svg,
    );
  }
  const heads = people.map(([who], index) => {
    const [x, y] = point(index);
    const ring = index === relative ? circle(x, y, SIZE / 2 + 9, "#e5383b") : "";
    const badge =
      index === me ? rect(-36, -24, 72, 48, "#2f6fde", 24) + text("yo", 0, -2, 36, "#ffffff") : "";
    // Sprites stand on y = 0, so half the size is added to center the head on its point. The badge
    // comes last and lies over the head.
    return (
      ring +
      movedSprite(thingSprite(PERSON_PREFIX + who, SIZE), x, y + SIZE / 2).svg +
      move(x + 56, y + 46, badge)
    );
  });
  const columns = people.map(([, column]) => Math.abs(column) * ACROSS);
  // Both sides get the larger extent, which keeps column 0 in the middle: 105 + 70 + 24 = 199 for
  // "aunt". Its top, 140 + 40 + 176 = 356, leaves room for the sibling line at 350.
  const side = Math.max(...columns) + SIZE / 2 + 24;
  return { svg: lines.join("") + heads.join(""), left: side, right: side, top: SIZE + 40 + lowest * DOWN };
}
