// Draws what people say and think.

import type { DrawingOrText } from "../picture-line-parser.ts";
import { movedSprite } from "../sprite.ts";
import { circle, filledPath, move, rect, round, text } from "../svg.ts";
import { thingSprite } from "../things/thing-sprite.ts";
import type { PersonSprite } from "./person-sprite.ts";

/**
 * `inside` is drawn around the point 0, 0 and is moved to the bubble's center later.
 */
interface Bubble {
  width: number;
  height: number;
  inside: string;
}

function bubbleFor(content: DrawingOrText): Bubble {
  // A sprite's foot is at y = 0, so moving a drawing of size 82 down by 41 centers it.
  if ("name" in content)
    return { width: 160, height: 120, inside: movedSprite(thingSprite(content.name, 82), 0, 41).svg };
  const lines = splitIntoLines(content.words);
  const longest = Math.max(...lines.map((line) => line.length));
  const size = longest < 7 ? 44 : 34;
  const inside = lines.map((line, i) =>
    text(line, 0, (i - (lines.length - 1) / 2) * size * 1.1, size, "#2b3a55"),
  );
  // The width is estimated from the number of letters: "Hola" at size 44 needs 4 * 44 * 0.56 + 56,
  // about 155. Very short words still get 130.
  return {
    width: Math.max(130, longest * size * 0.56 + 56),
    height: 72 + lines.length * size * 0.9,
    inside: inside.join(""),
  };
}

/**
 * Splits at the blank nearest the middle: "Where is the cat?" has blanks at 5, 8 and 12 and
 * becomes "Where is" and "the cat?". The check for blanks must come first, as `reduce` throws on
 * an empty list.
 */
function splitIntoLines(words: string): string[] {
  const blanks = [...words.matchAll(/ /g)].map((blank) => blank.index);
  if (words.length < 13 || !blanks.length) return [words];
  const middle = blanks.reduce((best, blank) =>
    Math.abs(blank - words.length / 2) < Math.abs(best - words.length / 2) ? blank : best,
  );
  return [words.slice(0, middle), words.slice(middle + 1)];
}

/** "behind" is at the back of the head, and "beside" in front of the face. */
export type BubblePlace = "above" | "behind" | "beside";

/** `side` is 1 if the person faces right, and else -1. */
export function withBubble(
  person: PersonSprite,
  content: DrawingOrText,
  isThought: boolean,
  place: BubblePlace,
  side: 1 | -1,
): PersonSprite {
  const [hx, hy] = person.head;
  const bubble = bubbleFor(content);
  const { width, height } = bubble;
  // The center moves out by half the bubble's size, so the gap to the head doesn't depend on the
  // content when it is above or at the side.
  const [x, y] = {
    above: [hx, hy - 78 - height / 2],
    behind: [hx - side * (width / 2 + 56), hy - height * 0.4],
    beside: [hx + side * (width / 2 + 72), hy - 34],
  }[place] as [number, number];
  const shape = isThought
    ? thoughtCloud(x, y, width, height) + thoughtDots(hx, hy, place, side)
    : rect(x - width / 2, y - height / 2, width, height, "#ffffff", Math.round(height * 0.38)) +
      filledPath(speechTail(x, y, width, height, hx, hy, place, side), "#ffffff");
  // The new bubble is added after any earlier overlay and so covers it. The bounds only grow: a
  // bubble 160 wide at x = -136 needs 80 + 10 + 136 = 226 to the left.
  return {
    ...person,
    overlay: `${person.overlay ?? ""}<g fill="#fff" filter="url(#soft)">${shape}</g>${move(x, y, bubble.inside)}`,
    left: Math.max(person.left, width / 2 + 10 - x),
    right: Math.max(person.right, width / 2 + 10 + x),
    top: Math.max(person.top, height / 2 + 16 - y),
  };
}

/**
 * A triangle with two corners inside the bubble, so that no gap shows, and its tip near the head.
 * `side` mirrors it.
 */
function speechTail(
  x: number,
  y: number,
  width: number,
  height: number,
  hx: number,
  hy: number,
  place: BubblePlace,
  side: 1 | -1,
) {
  const bottom = y + height / 2 - 8;
  const corners = {
    above: [x - 16, bottom, hx + side * 6, hy - 50, x + 20, bottom],
    behind: [
      x + side * (width / 2 - 16),
      y - 4,
      hx - side * 42,
      hy + 4,
      x + side * (width / 2 - 26),
      y + height * 0.34,
    ],
    beside: [
      x - side * (width / 2 - 10),
      y + 10,
      hx + side * 44,
      hy + 8,
      x - side * (width / 2 - 40),
      bottom,
    ],
  }[place].map(round);
  return `M${corners.slice(0, 2).join(" ")}L${corners.slice(2, 4).join(" ")}L${corners.slice(4).join(" ")}Z`;
}

/**
 * Offsets from the head of a person who faces right; the dots grow towards the cloud.
 */
const THOUGHT_DOTS: Record<BubblePlace, [x: number, y: number, r: number][]> = {
  above: [
    [20, -58, 6],
    [12, -74, 9],
  ],
  behind: [
    [-46, -4, 6],
    [-58, -16, 8],
  ],
  beside: [
    [50, -18, 7],
    [68, -26, 11],
  ],
};

const thoughtDots = (hx: number, hy: number, place: BubblePlace, side: 1 | -1) =>
  THOUGHT_DOTS[place].map(([dx, dy, r]) => circle(hx + side * dx, hy + dy, r, "#ffffff")).join("");

/**
 * Offsets and radii are shares of the bubble's size. At 160 by 120 the highest ellipse reaches 66
 * above the center, within the 76 that `withBubble` reserves. The ellipses take their white from
 * the group around them.
 */
const thoughtCloud = (x: number, y: number, width: number, height: number) =>
  [
    [0, 0.07, 0.52, 0.34],
    [-0.25, -0.12, 0.28, 0.32],
    [0.18, -0.2, 0.32, 0.35],
    [-0.06, 0.2, 0.38, 0.28],
  ]
    .map(
      ([dx, dy, rx, ry]) =>
        `<ellipse cx="${round(x + dx! * width)}" cy="${round(y + dy! * height)}" rx="${round(rx! * width)}" ry="${round(ry! * height)}"/>`,
    )
    .join("");
