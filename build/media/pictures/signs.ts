// Figures that are read, not recognised: numbers, clocks, calendars, colours. woman is a drawing, clock:8.30 is a sign.
import { COLOURS } from "./colours.ts";
import { LineFault } from "./line.ts";
import type { Sprite } from "./sprite.ts";
import { area, circle, n, rect, repeat, shade, stroke, text } from "./svg.ts";

interface Sign {
  also?: string;
  /** For the guide and for messages. */
  example: string;
  /** Large signs stand 0, 0 at their foot and are about 300 high. */
  draw: (detail: string) => Sprite;
}

/**
 * The origin is the middle of the foot, so both sides get half the width and drawings use negative
 * y.
 */
const sprite = (width: number, height: number, svg: string): Sprite => ({
  svg,
  left: width / 2,
  right: width / 2,
  top: height,
});

/**
 * Puts a comma before each full group of three digits counted from the right: 1500 becomes 1,500.
 * \B keeps a comma from the front of 123456.
 */
const grouped = (digits: string) => digits.replace(/\B(?=(\d{3})+(?!\d))/g, ",");

/**
 * Angles start at the top and run clockwise, hence sine for x and minus cosine for y. The hour
 * hand moves on with the minutes: 8.30 puts it at 8.5 * 30 = 255 degrees, the minute hand at 180.
 * Hours 0, 12 and 24 look alike.
 */
export function clock(x: number, y: number, r: number, hour: number, minute: number): string {
  const hand = (angle: number, length: number, width: number, colour: string) =>
    stroke(
      `M${n(x)} ${n(y)}L${n(x + Math.sin(angle) * length)} ${n(y - Math.cos(angle) * length)}`,
      colour,
      width,
    );
  // Every third mark, at 12, 3, 6 and 9, is larger.
  const marks = repeat(12, (i) => {
    const angle = (i * Math.PI) / 6;
    return circle(
      x + Math.sin(angle) * r * 0.78,
      y - Math.cos(angle) * r * 0.78,
      i % 3 ? r * 0.04 : r * 0.075,
      "#33415c",
    );
  });
  return (
    circle(x, y, r, "#33415c") +
    circle(x, y, r * 0.9, "#fffdf5") +
    marks +
    hand(((hour % 12) + minute / 60) * (Math.PI / 6), r * 0.46, r * 0.11, "#33415c") +
    hand((minute / 60) * 2 * Math.PI, r * 0.68, r * 0.075, "#e4572e") +
    circle(x, y, r * 0.08, "#33415c")
  );
}

/**
 * Takes 8, 8.30, 8:30 and 8h30; minutes need two digits and count as 0 when missing. Hours go up
 * to 24. Without a match the hour is NaN, which passes both comparisons, so the test of the match
 * itself is needed.
 */
export function parseTime(detail: string): [hour: number, minute: number] {
  const found = /^(\d{1,2})(?:[.:h](\d{2}))?$/.exec(detail);
  const [hour, minute] = [Number(found?.[1]), Number(found?.[2] ?? 0)];
  if (!found || hour > 24 || minute > 59)
    throw new LineFault(`"${detail}" is no time: write clock:8 or clock:8.30`);
  return [hour, minute];
}

/**
 * Hands the detail back unchanged, so the check can stand inside the call that draws. The thrown
 * message is what the author gets to read.
 */
const must = (detail: string, pattern: RegExp, message: string) => {
  if (!pattern.test(detail)) throw new LineFault(`"${detail}" ${message}`);
  return detail;
};

/** Large words or digits on a round spot of colour. */
function card(words: string, colour = "#ff9f1c"): Sprite {
  // Letters shrink once the words get long. "1,500" stays at 190 on a card 679 wide; "999,999,999"
  // shrinks to about 91 and makes the card 710 wide, the most it can be.
  const size = Math.min(190, 620 / Math.max(2, words.length * 0.62));
  const width = Math.max(260, words.length * size * 0.62 + 90);
  return sprite(
    width,
    270,
    rect(-width / 2, -270, width, 260, colour, 60) + text(words, 0, -140, size, "#ffffff"),
  );
}

export const SIGNS: Record<string, Sign> = {
  clock: {
    also: "time hour",
    example: "clock:8.30",
    draw: (detail) => sprite(340, 340, clock(0, -170, 170, ...parseTime(detail))),
  },
  number: {
    example: "number:1500",
    // Separators are dropped before the check and set anew afterwards, so 1,500 and 1_500 both
    // show as 1,500.
    draw: (detail) =>
      card(grouped(must(detail.replace(/[,_]/g, ""), /^\d{1,9}$/, "is no number from 0 to 999999999"))),
  },
  letter: {
    example: "letter:ñ",
    // Shows the capital and then the small letter, so ñ gives Ññ. Two letters are allowed for
    // pairs such as ch.
    draw: (detail) =>
      card(must(detail, /^\p{L}{1,2}$/u, "is no letter").toUpperCase() + detail.toLowerCase(), "#457b9d"),
  },
  colour: {
    also: "color",
    example: "colour:red",
    draw: (detail) => {
      const colour = COLOURS[detail.toLowerCase()];
      if (!colour) throw new LineFault(`"${detail}" is no colour: ${Object.keys(COLOURS).join(", ")}`);
      const blot =
        "M-30 -300C60 -330 150 -270 160 -200C220 -180 210 -80 140 -60C110 10 20 10 -20 -20C-90 10 -170 -30 -160 -100C-220 -140 -180 -230 -120 -230C-110 -270 -70 -300 -30 -300Z";
      // The same blot twice: the upper one is shifted 4 left and 10 up, so the shaded one shows
      // along the lower edge.
      return sprite(
        400,
        320,
        `${area(blot, shade(colour, 0.86))}<g transform="translate(-4 -10)">${area(blot, colour)}</g>`,
      );
    },
  },
  sign: {
    also: "text word",
    example: "sign:'SALIDA'",
    draw: (detail) => {
      // The board grows by 40 for each character: SALIDA gets 300, and up to four characters share
      // the least width, 220.
      const width = Math.max(220, detail.length * 40 + 60);
      return sprite(
        width,
        300,
        rect(-8, -180, 16, 180, "#7b8ba3", 4) +
          rect(-width / 2, -300, width, 130, "#ffffff", 18) +
          rect(-width / 2 + 8, -292, width - 16, 114, "#1f6fb5", 12) +
          text(detail, 0, -235, 64, "#ffffff"),
      );
    },
  },
};
