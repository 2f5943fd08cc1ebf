/*
 * Draws things to do with paying, saving and the law as SVG strings. Containers are painted in
 * layers, so that a banknote, a coin or gold seems to stick out of them. Coins and other ready
 * pictures come from placedDrawing, and the sheet for the tax form comes from the school and
 * office drawings. The capitol and the gavel are shared between their own entries and a larger
 * picture that shows them scaled or turned.
 */
import { circle, filledPath, oval, rect, repeat, strokedPath, text } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";
import { paper } from "./school-and-office.ts";

const DARK = "#37475a";

/**
 * `foot` is the ground line of the building, since its lowest edge is y = 0 before the shift. At
 * scale 0.34 the base of 144 becomes about 49 wide, which leaves room at both sides of a sheet.
 */
const capitol = (x: number, foot: number, scale: number) =>
  `<g transform="translate(${x} ${foot}) scale(${scale})">` +
  rect(-72, -8, 144, 8, "#c3cedb") +
  rect(-66, -44, 132, 36, "#eef3f8") +
  repeat(9, (i) => rect(-60 + i * 14, -40, 6, 32, "#b3c1d1")) +
  filledPath("M-30 -44L0 -60L30 -44Z", "#dbe4ee") +
  rect(-22, -66, 44, 14, "#dbe4ee") +
  filledPath("M-24 -66Q-22 -96 0 -98Q22 -96 24 -66Z", "#9db4cc") +
  strokedPath("M0 -98V-122", "#5b6b80", 3) +
  `${filledPath("M1 -122L26 -116L1 -108Z", "#e5383b")}</g>`;

/**
 * Built once and reused as a string. The rotation is added by the entries, so changing the shape
 * here changes the law book too.
 */
const gavel = `${rect(40, -50, 66, 9, "#a9713f", 4)}${rect(22, -66, 26, 42, "#8a5a3b", 5)}${rect(19, -62, 32, 6, "#e0aa1e")}${rect(19, -34, 32, 6, "#e0aa1e")}`;

export const MONEY_AND_LAW: OwnDrawings = {
  receipt: {
    synonyms: "check restaurant-bill the-bill ticket-of-the-shop",
    // The lower edge jumps between 0 and -8 to look torn off. Rows are 12 apart from -82 to -46,
    // which keeps them clear of the total at -24.
    draw: () =>
      filledPath("M-28 -96H28V0L19 -8L9 0L0 -8L-9 0L-19 -8L-28 0Z", "#ffffff") +
      repeat(4, (i) => strokedPath(`M-18 ${-82 + i * 12}H4M12 ${-82 + i * 12}h6`, "#b4c1cf", 3.5)) +
      text("$25", 0, -24, 19, "#e5383b"),
  },
  tip: {
    synonyms: "propina",
    // A coin is a dark oval with a bright one 2 higher, so the dark part shows as its edge. The
    // highest coin comes last and lies on the others.
    draw: () =>
      oval(0, -8, 52, 9, "#dbe5ee") +
      oval(0, -11, 42, 6, "#ffffff") +
      [
        [-14, -16],
        [8, -18],
        [-2, -24],
      ]
        .map(([x, y]) => oval(x!, y!, 14, 7, "#e0aa1e") + oval(x!, y! - 2, 14, 7, "#ffd23f"))
        .join(""),
  },
  "credit-card": {
    synonyms: "card-for-paying bank-card",
    draw: () =>
      rect(-52, -66, 104, 66, "#2f6fde", 8) +
      rect(-52, -54, 104, 12, "#1b2b4b") +
      rect(-42, -32, 18, 14, "#ffd166", 3) +
      strokedPath("M-42 -10H6M18 -10H42", "#cfe0ff", 4),
  },
  wallet: {
    synonyms: "billfold",
    // The banknote goes first: it starts at -64 and the wallet at -56, so 8 of it stays visible.
    draw: () =>
      rect(-38, -64, 60, 20, "#7fbf7f", 3) +
      rect(-46, -56, 92, 56, "#8a5a3b", 8) +
      rect(-46, -56, 92, 12, "#6d4630", 6) +
      rect(20, -36, 32, 18, "#a9713f", 8) +
      circle(32, -27, 4, "#ffd166"),
  },
  safe: {
    draw: () =>
      rect(-48, -88, 96, 84, "#5b6b80", 6) +
      rect(-40, -80, 80, 68, "#8b9bb0", 4) +
      circle(0, -46, 19, "#dbe5ee") +
      strokedPath("M0 -46L10 -57M0 -46V-30M0 -46L-14 -42", DARK, 4) +
      rect(-40, -5, 12, 5, DARK) +
      rect(28, -5, 12, 5, DARK),
  },
  atm: {
    synonyms: "cash-machine",
    // Keys fill three columns, then go down a row: key 5 is in column 2 of row 1, at (6, -51). The
    // note starts at -25, inside the slot that spans -28 to -22, so it seems to come out of it.
    draw: () =>
      rect(-38, -112, 76, 112, "#2f6fde", 6) +
      rect(-28, -102, 56, 34, "#dff4ff", 3) +
      repeat(9, (i) => rect(-14 + (i % 3) * 10, -60 + Math.floor(i / 3) * 9, 8, 7, "#ffffff", 1)) +
      rect(-26, -28, 52, 6, "#1b2b4b") +
      rect(-20, -25, 40, 18, "#7fbf7f", 1) +
      circle(0, -16, 5, "#e3f5d3"),
  },
  "piggy-bank": {
    synonyms: "money-box savings",
    // The slot spans -8 to 22, so its middle is 7, the x given to the coin. Both depend on the
    // pig's size of 124.
    draw: () =>
      placedDrawing("pig", 0, 0, 124) +
      rect(-8, -91, 30, 6, "#8c3f4d", 3) +
      placedDrawing("coin", 7, -92, 44),
  },
  "donation-box": {
    synonyms: "donation charity-box",
    draw: () =>
      rect(-52, -74, 104, 74, "#2f7fd1", 8) +
      rect(-58, -84, 116, 16, "#1d5a9e", 6) +
      rect(-18, -79, 36, 5, "#0d2a4d", 2) +
      placedDrawing("red-heart", 0, -10, 52) +
      placedDrawing("coin", 0, -88, 40),
  },
  treasure: {
    synonyms: "treasure-chest",
    // Gold and gems come before the front of the chest, which covers what lies below -42.
    draw: () =>
      filledPath("M-50 -40Q-46 -84 0 -84T50 -40Z", "#8a5a3b") +
      filledPath("M-44 -42Q-20 -66 0 -58Q24 -68 44 -42Z", "#ffd23f") +
      circle(-20, -52, 8, "#e5383b") +
      circle(14, -54, 7, "#2f6fde") +
      rect(-50, -42, 100, 42, "#a9713f", 3) +
      rect(-50, -42, 100, 6, "#e0aa1e") +
      rect(-9, -40, 18, 20, "#e0aa1e", 3),
  },
  "tax-form": {
    synonyms: "taxes tax-return",
    draw: () =>
      paper(
        capitol(0, -72, 0.34) +
          strokedPath("M-34 -60H34M-34 -50H34M-34 -40H14", "#b9c3d3", 3.2) +
          text("- 20%", 0, -18, 25, "#e5383b"),
      ) +
      placedDrawing("coin", 66, 0, 42) +
      placedDrawing("coin", 66, -16, 42),
  },
  gavel: { synonyms: "judges-hammer", draw: () => `<g transform="rotate(45 44 -46)">${gavel}</g>` },
  capitol: { synonyms: "parliament congress government-building", draw: () => capitol(0, 0, 1) },
  "law-book": {
    synonyms: "legal-book",
    // Turned by -28 degrees, the gavel's head tips down to the left. Its lowest corner, (22, -24),
    // moves to about (35, -16), just above the block whose top is at -14.
    draw: () =>
      rect(-70, -92, 66, 92, "#7a1f2b", 6) +
      rect(-62, -10, 58, 7, "#f4f1e6") +
      text("§", -36, -54, 52, "#ffd166") +
      rect(14, -14, 60, 14, "#8a5a3b", 5) +
      `<g transform="rotate(-28 44 -46)">${gavel}</g>`,
  },
};
