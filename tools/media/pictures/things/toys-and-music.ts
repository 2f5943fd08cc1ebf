/*
 * Draws toys and musical instruments as strings of SVG shapes. As SVG paints in document order,
 * the order of the joined pieces decides what lies in front. Rows of equal parts, such as keys,
 * bars and jingles, are computed from an index, so their count, step and size have to fit
 * together. The chess set takes its drawing from another module and states its visible area
 * itself.
 */
import { circle, filledPath, rect, repeat, strokedPath, text } from "../svg.ts";
import { chessBoard } from "./chess.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

export const TOYS_AND_MUSIC: OwnDrawings = {
  trombone: {
    // Drawn level and then tilted as a whole, so the coordinates inside the group are those of a
    // level trombone. The bright slide shares its bend with the dark one and covers it from x =
    // -30 on, which leaves the dark part visible only at the left.
    draw: () =>
      `<g transform="rotate(-32)">${
        strokedPath("M-58 -44H34Q46 -44 46 -34T34 -24H-62", "#c9871a", 6) +
        strokedPath("M-30 -44H34Q46 -44 46 -34T34 -24H-30", "#ffc933", 6) +
        strokedPath("M-62 -24H-78", "#8b9bb0", 7) +
        strokedPath("M-58 -44Q-70 -44 -70 -54T-58 -64H-14", "#e0a01e", 6) +
        filledPath("M-22 -67Q10 -66 30 -90V-38Q10 -62 -22 -61Z", "#ffc933") +
        filledPath("M30 -92Q38 -64 30 -36Q24 -64 30 -92Z", "#c9871a") +
        strokedPath("M-30 -44V-24M-4 -44V-24", "#e0a01e", 5)
      }</g>`,
  },
  doll: {
    // The hair is a larger circle behind the face, with its center 4 higher. So it shows 9 above
    // the face but only 1 below the chin.
    draw: () =>
      filledPath("M-26 -6L-12 -56H12L26 -6Z", "#ff85b3") +
      circle(0, -74, 22, "#8a4b2a") +
      circle(0, -70, 17, "#f8d3b0") +
      circle(-6, -70, 2.4, "#3a2c2c") +
      circle(6, -70, 2.4, "#3a2c2c") +
      strokedPath("M-5 -62q5 5 10 0", "#9a3b3b", 2.4) +
      strokedPath("M-12 -50L-28 -32M12 -50L28 -32", "#f8d3b0", 7) +
      rect(-12, -6, 8, 8, "#f8d3b0") +
      rect(4, -6, 8, 8, "#f8d3b0"),
  },
  blocks: {
    synonyms: "toy-blocks building-blocks",
    draw: () =>
      rect(-44, -40, 40, 40, "#e5383b", 4) +
      rect(4, -40, 40, 40, "#2f6fde", 4) +
      rect(-20, -82, 40, 40, "#ffb703", 4) +
      text("A", -24, -20, 28, "#ffffff") +
      text("B", 24, -20, 28, "#ffffff") +
      text("C", 0, -62, 28, "#ffffff"),
  },
  toy: {
    synonyms: "toys toy-car",
    draw: () =>
      filledPath("M-50 -20V-36L-26 -40L-14 -60H22L34 -40H50V-20Z", "#ffb703") +
      filledPath("M-20 -42L-12 -54H2V-42ZM8 -42V-54H20L27 -42Z", "#dff4ff") +
      circle(-28, -14, 14, "#37475a") +
      circle(28, -14, 14, "#37475a") +
      circle(-28, -14, 6, "#ef476f") +
      circle(28, -14, 6, "#ef476f"),
  },
  "jump-rope": {
    synonyms: "skipping-rope",
    // The handles come after the rope to hide its ends, which lie inside them at y = -76.
    draw: () =>
      strokedPath("M-38 -76C-70 22 70 22 38 -76", "#e5383b", 6) +
      rect(-45, -108, 13, 36, "#2f6fde", 5) +
      rect(32, -108, 13, 36, "#2f6fde", 5),
  },
  "jack-in-the-box": {
    synonyms: "surprise-box",
    // Painted from back to front: lid, spring, arms, collar, head and, near the end, the box. The
    // spring has to start at the box's upper edge, -46, to seem to come out of it.
    draw: () =>
      filledPath("M-34 -46L-52 -70H14L30 -46Z", "#b5202a") +
      strokedPath("M-2 -46L12 -54L-14 -62L12 -70L-14 -78L10 -86L0 -92", "#8d99a8", 5) +
      strokedPath("M-14 -96L-38 -112M14 -96L38 -112", "#ffb703", 8) +
      circle(-40, -114, 6, "#ffe0bd") +
      circle(40, -114, 6, "#ffe0bd") +
      filledPath("M-20 -88Q0 -76 20 -88L14 -98H-14Z", "#2f9be8") +
      circle(0, -112, 19, "#ffe0bd") +
      filledPath("M-17 -122L2 -154L17 -122Q0 -130 -17 -122Z", "#8a4fcf") +
      circle(2, -154, 5, "#ffd166") +
      circle(0, -110, 5, "#e5383b") +
      circle(-8, -117, 2.6, "#3a2c2c") +
      circle(8, -117, 2.6, "#3a2c2c") +
      strokedPath("M-9 -102q9 9 18 0", "#9a2f22", 3) +
      rect(-36, -46, 72, 46, "#e5383b", 4) +
      placedDrawing("star", 0, -6, 36),
  },
  "chess-set": {
    synonyms: "chessboard chess-board",
    visibleArea: { x: -92, y: -176, width: 184, height: 72 },
    draw: chessBoard,
  },
  "playing-cards": {
    synonyms: "deck-of-cards",
    // Each card turns around a point below its lower edge, (0, 20), which spreads the cards like a
    // fan. The ace is painted last and lies on top. `String` is needed because the rows mix
    // strings and numbers, so TypeScript gives every item both types.
    draw: () =>
      [
        ["K", "spade-suit", "#1d1d1f", -26],
        ["Q", "heart-suit", "#e5383b", 0],
        ["A", "club-suit", "#1d1d1f", 26],
      ]
        .map(
          ([value, suit, color, turn]) =>
            `<g transform="rotate(${turn} 0 20)">${rect(-33, -100, 66, 96, "#b9c4d0", 8)}${rect(-31, -98, 62, 92, "#ffffff", 7)}` +
            `${text(String(value), -20, -84, 22, String(color))}${placedDrawing(String(suit), 0, -26, 40)}</g>`,
        )
        .join(""),
  },
  "last-puzzle-piece": {
    synonyms: "unfinished-puzzle",
    draw: () =>
      repeat(9, (i) => {
        // Counts through three rows of three: piece 5 is in column 2 and row 1, at x = 16 and y =
        // -68.
        const [x, y] = [-56 + (i % 3) * 36, -104 + Math.floor(i / 3) * 36];
        // Piece 2, at the upper right, stays out as the gap that the arrow points to. With three
        // pieces in a row, odd and even numbers form a checkerboard. A size of 35 at a step of 36
        // leaves a thin seam.
        return i === 2 ? "" : rect(x, y, 35, 35, i % 2 ? "#4fa3f0" : "#2f7fd1", 2);
      }) +
      [0, 1]
        .map((i) => circle(-20 + i * 36, -51, 7, "#2f7fd1") + circle(-38 + i * 36, -70, 7, "#4fa3f0"))
        .join("") +
      `<g transform="translate(44 -112) rotate(14)">${rect(-10, -14, 35, 35, "#ff9f1c", 2)}${circle(-11, 4, 7, "#ff9f1c")}</g>` +
      strokedPath("M52 -78L38 -84M38 -84l9 -5M38 -84l6 9", "#e5383b", 5),
  },
  tambourine: {
    draw: () =>
      circle(0, -52, 52, "#b5722f") +
      circle(0, -52, 40, "#fff3dc") +
      repeat(8, (i) => {
        // The jingles are 45 degrees apart. The extra 22.5 degrees put them on both sides of the
        // top, bottom, left and right points instead of on them.
        const angle = (i * Math.PI) / 4 + Math.PI / 8;
        // The radius of 46 is the middle of the rim, which reaches from 40 to 52.
        const [x, y] = [46 * Math.cos(angle), -52 + 46 * Math.sin(angle)];
        return circle(x, y, 9, "#ffc933") + circle(x, y, 4, "#d89a12");
      }),
  },
  xylophone: {
    synonyms: "marimba",
    // Each bar starts 5 lower and is 10 shorter than the one before, so all stay centered on y =
    // -44, as do the two rails. The list needs one color for each of the six bars.
    draw: () =>
      strokedPath("M-62 -72L62 -56M-62 -16L62 -32", "#8a5a2b", 7) +
      repeat(6, (i) =>
        rect(
          -60 + i * 21,
          -84 + i * 5,
          16,
          80 - i * 10,
          ["#e5383b", "#ff8c1a", "#ffc933", "#3aa655", "#2f6fde", "#8a4fd0"][i]!,
          4,
        ),
      ) +
      strokedPath("M-8 -34L44 -104", "#5b3a1c", 4) +
      circle(-8, -34, 8, "#37475a"),
  },
  "musical-triangle": {
    // The line starts at x = -14 and ends at x = 8 on the same level, which leaves the triangle
    // open at the bottom.
    draw: () =>
      strokedPath("M-14 -8H-50L0 -92L50 -8H8", "#8fa0b3", 9) +
      strokedPath("M0 -92V-108", "#e5383b", 4) +
      strokedPath("M20 -24L66 -58", "#5b6b80", 6),
  },
  piano: {
    // The dark strip at -32 comes after the keys and covers the lowest 2 of the white ones. The 14
    // black keys, 8 apart, reach from -53 to 55 and so stay on the white strip.
    draw: () =>
      rect(-56, -84, 112, 44, "#2d2a32", 6) +
      rect(-60, -44, 120, 14, "#ffffff") +
      repeat(14, (i) => rect(-53 + i * 8, -44, 4, 8, "#111111")) +
      rect(-60, -32, 120, 8, "#2d2a32") +
      rect(-52, -24, 10, 24, "#2d2a32") +
      rect(42, -24, 10, 24, "#2d2a32"),
  },
};
