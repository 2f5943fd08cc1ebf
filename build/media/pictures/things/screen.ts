// A lesson on its screen, with one part of it in colour: for the slides that explain how lessons work.
import { area, circle, rect, repeat, text } from "../svg.ts";
import type { Drawings } from "./own.ts";

const PALE = "#dfe5ee";
const BLUE = "#2a62c9";
const RED = "#d6334a";
const INK = "#33415c";

/**
 * A part that isn't the shown one stays in the drawing in pale, so the screen keeps its layout
 * whichever part is picked.
 */
const part = (on: boolean, colour: string) => (on ? colour : PALE);
/**
 * A radius of half the height makes the ends of the bar fully round.
 */
const bar = (x: number, y: number, width: number, colour: string, height = 7) =>
  rect(x, y, width, height, colour, height / 2);

/**
 * A new name must be added to PARTS too: the compiler rejects a wrong name there but doesn't
 * notice one that is left out.
 */
type Part =
  | "sections"
  | "words"
  | "genders"
  | "settings"
  | "stem"
  | "tabs"
  | "slow"
  | "marked"
  | "circles"
  | "arrows"
  | "dialogue";

/** 160 wide, 110 high, its foot at 0. */
function screen(shown: Part): string {
  // True if the shown part is among those given, so that several parts can share one look.
  const on = (...parts: Part[]) => parts.includes(shown);
  // The stem takes the whole row as one wide heading; in the other cases the row is four tabs,
  // coloured or pale.
  const top = on("tabs", "sections")
    ? repeat(4, (i) => rect(-70 + i * 27, -100, 24, 13, i === 1 ? "#ff9f1c" : BLUE, 4))
    : on("stem")
      ? rect(-70, -102, 104, 17, BLUE, 5) + text("habl-ar", -18, -94, 12, "#ffffff")
      : repeat(4, (i) => rect(-70 + i * 27, -99, 24, 10, PALE, 4));
  const gear = on("settings") ? "#ff9f1c" : PALE;
  const picture =
    rect(-70, -80, 76, 48, on("dialogue", "arrows") ? PALE : "#bfe3f7", 5) +
    (on("dialogue", "arrows")
      ? ""
      : area("M-70 -36L-48 -60L-32 -44L-20 -56L6 -36V-32H-70Z", "#8fcf8a") + circle(-12, -68, 5, "#ffd166"));
  const genders = [BLUE, RED, INK, BLUE];
  const list = repeat(4, (i) =>
    rect(
      12,
      -80 + i * 12.5,
      58,
      10,
      on("words") ? (i === 1 ? "#ff9f1c" : BLUE) : on("genders") ? genders[i]! : PALE,
      4,
    ),
  );
  // Odd lines are moved 12 to the right, like the turns of two speakers. They end at 44 and 56,
  // which leaves room for the arrows from 58 on.
  const lines = repeat(4, (i) =>
    bar(
      -60 + (i % 2) * 12,
      -76 + i * 12.5,
      104,
      on("dialogue", "arrows") ? (i === 1 ? "#ff9f1c" : BLUE) : PALE,
      8,
    ),
  );
  const arrows =
    area("M58 -66L64 -76L70 -66Z", part(on("arrows"), RED)) +
    area("M58 -46L64 -36L70 -46Z", part(on("arrows"), RED));
  // The three marked bars run from -70 to 38 with gaps of 4, the same stretch as the single bar of
  // 108, so the bubble at 46 stays free in both cases.
  const sentence = on("marked")
    ? bar(-70, -30, 26, BLUE, 9) + bar(-40, -30, 30, RED, 9) + bar(-6, -30, 44, BLUE, 9)
    : bar(-70, -30, 108, part(on("slow"), BLUE), 8);
  const bubble =
    rect(46, -32, 24, 15, part(on("slow"), "#ff9f1c"), 7) +
    area("M52 -19L50 -11L60 -18Z", part(on("slow"), "#ff9f1c"));
  const circles = repeat(6, (i) =>
    circle(-64 + i * 13, -12, on("circles") ? 4.8 : 3.4, on("circles") ? (i === 2 ? "#ff9f1c" : BLUE) : PALE),
  );
  // The order is the layering: dark frame, white screen, then the contents. Dialogue and arrows
  // swap the picture, list and bubble for lines and arrows, which would otherwise overlap.
  return (
    rect(-84, -116, 168, 116, INK, 10) +
    rect(-78, -110, 156, 104, "#ffffff", 6) +
    top +
    `${circle(62, -94, 8, gear)}${repeat(8, (i) => `<rect x="60" y="-105" width="4" height="6" rx="1.5" fill="${gear}" transform="rotate(${i * 45} 62 -94)"/>`)}${circle(62, -94, 3.2, "#ffffff")}` +
    (on("dialogue", "arrows") ? lines + arrows : picture + list) +
    sentence +
    (on("dialogue", "arrows") ? "" : bubble) +
    circles
  );
}

const PARTS: Part[] = [
  "sections",
  "words",
  "genders",
  "settings",
  "stem",
  "tabs",
  "slow",
  "marked",
  "circles",
  "arrows",
  "dialogue",
];

/**
 * The keys are the part names with "screen-" before them, as in "screen-words". The drawing is
 * made when draw is called, not while this table is built.
 */
export const SCREENS: Drawings = Object.fromEntries(
  PARTS.map((name) => [`screen-${name}`, { draw: () => screen(name) }]),
);
