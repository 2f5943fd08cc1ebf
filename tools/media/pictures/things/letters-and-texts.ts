// Letters, punctuation and parts of a text. The part that gives a picture its name is red or highlighted.

import { circle, filledPath, oval, rect, repeat, strokedPath, text } from "../svg.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const INK = "#33415c";
const PALE = "#b9c3d3";
const RED = "#e5383b";
const MARKER = "#ffe45c";

/**
 * The width is centered on 0 and the writing line stops 12 short of both ends: 190 gives a line
 * from -83 to 83. Words are not measured, so the caller picks a width that fits them.
 */
const slip = (width: number, inside: string) =>
  rect(-width / 2, -84, width, 84, "#ffffff", 10) +
  strokedPath(`M${-width / 2 + 12} -12H${width / 2 - 12}`, "#dbe4f0", 2) +
  inside;

/**
 * y = -42 is half the height of a slip, so words of different sizes share one middle line.
 */
const written = (words: string, x: number, color = INK, size = 44) => text(words, x, -42, size, color);

/** Draws a page with gray lines. `marked` is highlighted. */
const sheet = (marked: string, lines: string) =>
  rect(-44, -120, 88, 120, "#ffffff", 5) + marked + strokedPath(lines, "#7b8ba3", 3.4);

export const LETTERS_AND_TEXTS: OwnDrawings = {
  "one-letter": {
    draw: () =>
      rect(-50, -100, 100, 100, "#c98a4b", 14) +
      rect(-42, -92, 84, 84, "#ffe9c7", 8) +
      text("B", 0, -50, 74, "#2f6fd1"),
  },
  abc: {
    synonyms: "alphabet-letters",
    draw: () =>
      slip(
        190,
        written("A", -62, "#e5383b", 52) +
          written("B", -20, "#2f6fd1", 52) +
          written("C", 22, "#2b9a5b", 52) +
          written("...", 66, INK, 44),
      ),
  },
  "capital-a": { draw: () => slip(150, text("A", -30, -44, 84, RED) + text("a", 38, -36, 62, PALE)) },
  "small-a": { draw: () => slip(150, text("A", -30, -44, 84, PALE) + text("a", 38, -36, 62, RED)) },
  "one-word": {
    // The marker runs from -92 to 12, which centers it on -40, the x of the word it highlights. It
    // comes first so that the words stay on top.
    draw: () =>
      slip(
        316,
        rect(-92, -68, 104, 54, MARKER, 8) +
          written("El", -118, PALE) +
          written("gato", -40) +
          written("come.", 74, PALE),
      ),
  },
  "whole-sentence": {
    // Uses the same word positions as `one-word`, so the two pictures differ just in marker and
    // colors.
    draw: () =>
      slip(
        316,
        rect(-146, -68, 292, 54, MARKER, 8) +
          written("El", -118) +
          written("gato", -40) +
          written("come.", 74),
      ),
  },
  "one-paragraph": {
    // The marker reaches from -80 to -39 and so takes in the four lines at -72 to -45, but not the
    // ones at -92 and -28. Moving a line means checking these limits.
    draw: () =>
      sheet(
        rect(-39, -80, 78, 41, MARKER, 4),
        "M-34 -110H34M-34 -101H34M-34 -92H8M-34 -72H34M-34 -63H34M-34 -54H34M-34 -45H14M-34 -28H34M-34 -19H34M-34 -10H20",
      ),
  },
  "title-of-a-text": {
    synonyms: "headline",
    draw: () =>
      sheet(
        rect(-39, -114, 78, 24, MARKER, 4) + rect(-30, -108, 60, 12, INK, 3),
        "M-34 -78H34M-34 -68H34M-34 -58H34M-34 -48H34M-34 -38H34M-34 -28H34M-34 -18H12",
      ),
  },
  "page-of-a-book": {
    // The left page is the right one with the sign of x flipped. The marker color and the dark
    // lines single out the right page; the left stays pale.
    draw: () =>
      filledPath("M-74 -84Q-40 -98 0 -84V-6Q-40 -18 -74 -6Z", "#e3e8ef") +
      filledPath("M74 -84Q40 -98 0 -84V-6Q40 -18 74 -6Z", MARKER) +
      strokedPath(
        "M-60 -72Q-36 -80 -12 -72M-60 -58Q-36 -66 -12 -58M-60 -44Q-36 -52 -12 -44M-60 -30Q-36 -38 -12 -30",
        PALE,
        3.4,
      ) +
      strokedPath(
        "M60 -72Q36 -80 12 -72M60 -58Q36 -66 12 -58M60 -44Q36 -52 12 -44M60 -30Q36 -38 12 -30",
        INK,
        3.4,
      ) +
      strokedPath("M-76 -4Q-40 -16 0 -3Q40 -16 76 -4", "#8a5a3b", 5),
  },
  "comma-sign": {
    draw: () =>
      slip(210, written("Sí", -66, PALE) + text(",", -33, -46, 76, RED) + written("claro", 38, PALE)),
  },
  "period-sign": {
    synonyms: "full-stop",
    draw: () => slip(170, written("El fin", -12, PALE) + circle(57, -30, 8, RED)),
  },
  "accent-sign": {
    // The word is written without its accent, and the red stroke is laid where it belongs over the
    // last letter. Its place depends on the size 54 and the x of the word, so change them
    // together.
    draw: () => slip(170, written("cafe", -4, PALE, 54) + strokedPath("M27 -67L37 -80", RED, 8)),
  },
  "question-signs": {
    // The opening sign sits 6 higher than the closing one, because its glyph hangs lower on the
    // line.
    draw: () =>
      slip(190, text("¿", -56, -48, 80, RED) + written("Qué", 0, PALE, 38) + text("?", 56, -42, 80, RED)),
  },
  verses: {
    synonyms: "poem-page",
    // Line lengths vary but are centered on 0. Steps of 10 with one of 18, from -74 to -56, split
    // them into two stanzas of four.
    draw: () =>
      sheet("", "M-18 -104H18M-26 -94H26M-14 -84H14M-22 -74H22M-20 -56H20M-26 -46H26M-12 -36H12M-22 -26H22") +
      filledPath("M0 -4Q-12 -12 -6 -18Q-1 -21 0 -15Q1 -21 6 -18Q12 -12 0 -4Z", RED) +
      strokedPath("M64 -2Q52 -50 74 -104", "#7a4a30", 3) +
      filledPath("M74 -108Q92 -70 66 -30Q48 -64 74 -108Z", "#8ecae6"),
  },
  diary: {
    synonyms: "journal secret-book",
    // The strap runs to x = 50, past the cover's edge at 44, so it seems to wrap around. The lock
    // comes after it and the keyhole last.
    draw: () =>
      rect(-40, -104, 84, 104, "#8a4fcf", 8) +
      rect(-40, -104, 14, 104, "#6d3aa8", 6) +
      filledPath("M8 -62Q-16 -78 -6 -90Q4 -96 8 -84Q12 -96 22 -90Q32 -78 8 -62Z", "#ff8fab") +
      rect(24, -50, 26, 12, "#ffd166", 4) +
      rect(20, -46, 20, 18, "#e0aa1e", 4) +
      circle(30, -37, 3.4, "#5b4636") +
      repeat(2, (i) => strokedPath(`M-16 ${-22 + i * 9}H14`, "#c9a6f0", 3)),
  },
  signature: {
    synonyms: "sign-here signed",
    // The written name ends at (36, -30) and the pen's tip is at (37, -30), so the pen seems to
    // have just finished. Move both together.
    draw: () =>
      sheet("", "M-34 -110H34M-34 -101H34M-34 -92H34M-34 -83H14M-34 -70H34M-34 -61H24M-30 -14H34") +
      strokedPath(
        "M-28 -22Q-18 -52 -10 -36Q-8 -18 -16 -22Q-10 -34 0 -32Q6 -20 10 -30Q14 -22 20 -32Q22 -18 36 -30",
        "#2f6fd1",
        3.6,
      ) +
      strokedPath("M38 -32L66 -76", "#1d3f8f", 8) +
      oval(37, -30, 3, 3, "#1d1d1f"),
  },
};
