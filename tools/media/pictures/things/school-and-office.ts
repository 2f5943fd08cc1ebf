/*
 * Draws stationery, books and marked or printed sheets as SVG markup. Upright sheets share one
 * format, 88 wide and 118 high with the bottom edge at 0, which gradedTest and paper supply; their
 * callers add a mark or contents in the same coordinates. Tools that lie at an angle are drawn
 * upright around their own origin and then turned by a group. Rows, keys and bars are computed
 * from an index, and details come after the surface they lie on.
 */
import { circle, filledPath, rect, repeat, strokedPath, text } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const DARK = "#37475a";

/**
 * The two top lines stop at 0 because the ring around the mark, with its center at 20 and a radius
 * of 20, begins there. A longer mark needs a smaller font to stay inside.
 */
const gradedTest = (mark: string, color: string) =>
  rect(-44, -118, 88, 118, "#ffffff", 5) +
  strokedPath(
    "M-34 -106H0M-34 -94H0M-34 -62H34M-34 -50H34M-34 -38H34M-34 -26H34M-34 -14H20",
    "#b9c3d3",
    3.2,
  ) +
  `<circle cx="20" cy="-94" r="20" fill="none" stroke="${color}" stroke-width="3"/>${text(mark, 20, -94, 26, color)}`;

/**
 * Contents go on top of the sheet and aren't clipped, so the caller must keep them between -44 and
 * 44 across and -118 and 0 down.
 */
export const paper = (inside: string) =>
  rect(-44, -118, 88, 118, "#ffffff", 5) +
  `<rect x="-44" y="-118" width="88" height="118" rx="5" fill="none" stroke="#c3cedb" stroke-width="2"/>${inside}`;

export const SCHOOL_AND_OFFICE: OwnDrawings = {
  paper: {
    synonyms: "sheet-of-paper",
    draw: () =>
      filledPath("M-42 0L-26 -22H46L34 0Z", "#ffffff") +
      strokedPath("M-22 -17H34M-26 -11H28M-30 -5H8", "#8ea3bd", 2),
  },
  paperwork: {
    synonyms: "pile-of-papers paper-tower",
    draw: () =>
      repeat(30, (i) => {
        // A remainder shifts each sheet by -5 to 5 and a slow sine sways the whole pile by up to
        // 6. For i = 3 that is -30 + 10 - 5 + 3.4, about -21.6. Sheets are 7 high but only 6
        // apart, so the pile has no gaps.
        const x = -30 + ((i * 7) % 11) - 5 + Math.sin(i / 5) * 6;
        return (
          rect(x, -8 - i * 6, 60, 7, i % 2 ? "#c7d2de" : "#aebccb", 1) +
          rect(x, -8 - i * 6, 60, 4.6, "#ffffff", 1)
        );
      }),
  },
  stapler: {
    draw: () =>
      filledPath("M-52 -10H52V0H-52Z", DARK) +
      filledPath("M-52 -12L-48 -36Q10 -54 52 -38V-26Z", "#e5383b") +
      strokedPath("M-44 -18L46 -30", "#ffb3b3", 3),
  },
  calculator: {
    // The twelve keys fill rows of four. Key 7 has column 3 and row 1, so it lies at 14.5, -39 and
    // is orange like the others in the last column.
    draw: () =>
      rect(-34, -92, 68, 92, DARK, 8) +
      rect(-26, -84, 52, 20, "#bfe6c8", 3) +
      text("25", 8, -74, 17, "#37475a") +
      repeat(12, (i) =>
        rect(
          -26 + (i % 4) * 13.5,
          -56 + Math.floor(i / 4) * 17,
          11,
          13,
          i % 4 === 3 ? "#ff9f1c" : "#e8eef4",
          3,
        ),
      ),
  },
  tape: {
    synonyms: "sticky-tape adhesive-tape",
    draw: () =>
      circle(0, -38, 38, "#f2cc8f") +
      circle(0, -38, 22, "#c98f5f") +
      circle(0, -38, 17, "#fff3d6") +
      filledPath("M0 0H52L46 -8H0Z", "#f7dca8"),
  },
  marker: {
    synonyms: "felt-pen highlighter",
    // The pen's tip is its local origin, so the group sets it down near the end of the green line
    // and turns the pen around that point. The cap is a separate group, turned by 90 degrees to
    // lie flat.
    draw: () =>
      strokedPath("M-52 -6Q-40 -20 -30 -8T-6 -8", "#38a04a", 10) +
      `<g transform="translate(-4 -12) rotate(42)">${filledPath("M-7 -6L0 0L7 -6V-20H-7Z", "#38a04a")}${filledPath("M-8 -18H8L14 -34H-14Z", "#dfe5ec")}${rect(-15, -104, 30, 72, "#38a04a", 5)}${rect(-15, -78, 30, 26, "#ffffff")}</g>` +
      `<g transform="translate(34 -2) rotate(90)">${rect(-13, -16, 26, 38, "#2b7a38", 6)}${rect(8, -12, 6, 26, "#1f5c29", 3)}</g>`,
  },
  stamp: {
    synonyms: "postage-stamp",
    // The perforation consists of colored discs on the upper and lower edges, not of real holes.
    // Seven at steps of 11.3 reach from -34 to 33.8, almost exactly the stamp's width.
    draw: () =>
      rect(-34, -84, 68, 84, "#ffffff", 3) +
      repeat(7, (i) => circle(-34 + i * 11.3, -84, 4, "#e6d3b5") + circle(-34 + i * 11.3, 0, 4, "#e6d3b5")) +
      rect(-25, -74, 50, 64, "#8ecae6") +
      filledPath("M-25 -10L-6 -44L6 -28L14 -38L25 -10Z", "#4d9a5b") +
      circle(12, -60, 6, "#ffd166"),
  },
  glue: {
    synonyms: "glue-bottle",
    // The spilled line is the same path twice, wide and then narrow, so change both together. The
    // group opened after it holds the whole bottle and is closed by the last string.
    draw: () =>
      strokedPath("M-56 -6Q-40 -20 -26 -6T4 -6", "#ffffff", 11) +
      strokedPath("M-56 -6Q-40 -20 -26 -6T4 -6", "#dfeaf5", 4) +
      `<g transform="translate(8 -10) rotate(38)">` +
      filledPath("M-5 0L-10 -26H10L5 0Z", "#ff7b1c") +
      rect(-14, -34, 28, 10, "#ff7b1c", 3) +
      filledPath("M-22 -96Q-22 -102 -16 -102H16Q22 -102 22 -96V-46Q22 -34 0 -34T-22 -46Z", "#f4f8fc") +
      rect(-22, -84, 44, 30, "#2f7fd1") +
      circle(0, -69, 9, "#ffffff") +
      "</g>",
  },
  whiteboard: {
    draw: () =>
      rect(-58, -92, 116, 72, "#9aa9ba", 4) +
      rect(-53, -87, 106, 62, "#ffffff", 2) +
      strokedPath("M-40 -44L-20 -60L0 -50L34 -74", "#2f6fde", 4) +
      strokedPath("M-40 -74H-10", "#e5383b", 4) +
      strokedPath("M-34 -20L-42 0M34 -20L42 0", "#9aa9ba", 5),
  },
  blackboard: {
    synonyms: "chalkboard",
    draw: () =>
      rect(-60, -92, 120, 76, "#a9713f", 4) +
      rect(-54, -86, 108, 64, "#2f6b55", 2) +
      text("ABC", 0, -56, 34, "#f3f7ee") +
      rect(-20, -20, 18, 4, "#ffffff", 2),
  },
  chalk: {
    draw: () =>
      strokedPath("M-34 -12L30 -34", "#ffffff", 15) + strokedPath("M-46 -2h10M-30 0h14", "#d4dce5", 4),
  },
  eraser: {
    synonyms: "rubber",
    draw: () =>
      filledPath("M-40 -30H30L42 -18V0H-30L-40 -12Z", "#ff8fab") +
      filledPath("M0 -30H30L42 -18V0H10Z", "#4d9de0"),
  },
  dictionary: {
    draw: () =>
      rect(-34, -92, 68, 92, "#1d5fbf", 5) +
      rect(-34, -10, 68, 8, "#ffffff") +
      text("A-Z", 0, -54, 26, "#ffffff"),
  },
  magazine: {
    draw: () =>
      rect(-34, -92, 68, 92, "#ff5d8f", 3) +
      text("MODA", 0, -80, 18, "#ffffff") +
      circle(0, -44, 17, "#f6cda8") +
      filledPath("M-17 -46Q-18 -66 0 -66T17 -46Q8 -54 -17 -46Z", "#5a3420") +
      filledPath("M-24 -6Q-20 -26 0 -26T24 -6Z", "#ffd166"),
  },
  "exam-paper": {
    synonyms: "test-paper quiz",
    draw: () =>
      rect(-42, -118, 84, 118, "#ffffff", 5) +
      repeat(4, (i) => {
        // The rows start at -102, -75, -48 and -21. Box, lines and tick all hang on y, and the
        // last row gets no tick.
        const y = -102 + i * 27;
        return (
          `<rect x="-34" y="${y - 7}" width="16" height="16" rx="3" fill="none" stroke="#5b6b80" stroke-width="3"/>` +
          strokedPath(`M-8 ${y - 2}H32M-8 ${y + 7}H18`, "#b9c3d3", 3.4) +
          (i < 3 ? strokedPath(`M-31 ${y}l5 6l10 -14`, "#2b9a5b", 4) : "")
        );
      }) +
      `<g transform="translate(52 -8) rotate(18)">${placedDrawing("pencil", 0, 0, 62)}</g>`,
  },
  "failed-test": { synonyms: "bad-grade failed-exam", draw: () => gradedTest("F", "#e5383b") },
  "best-grade": {
    synonyms: "excellent-test good-grade a-plus",
    draw: () =>
      gradedTest("A+", "#2b9a5b") + placedDrawing("star", -20, -16, 40) + placedDrawing("star", 14, -12, 30),
  },
  "instruction-manual": {
    synonyms: "users-guide instructions manual",
    // The gear must come before the wrench, which partly lies over it. Both follow the white panel
    // that serves as their background.
    draw: () =>
      rect(-46, -116, 92, 116, "#2f6fde", 6) +
      rect(-46, -116, 13, 116, "#1d4fa8", 6) +
      rect(-24, -106, 60, 62, "#ffffff", 5) +
      placedDrawing("gear", -2, -52, 40) +
      placedDrawing("wrench", 18, -46, 36) +
      repeat(
        3,
        (i) =>
          circle(-18, -33 + i * 12, 4.4, "#ffd166") + strokedPath(`M-8 ${-33 + i * 12}H32`, "#bcd4fb", 4),
      ),
  },
  resume: {
    synonyms: "cv curriculum",
    draw: () =>
      paper(
        rect(-36, -110, 30, 36, "#bfe3f7", 3) +
          circle(-21, -95, 8, "#f2c199") +
          filledPath("M-34 -74Q-33 -86 -21 -86T-8 -74Z", "#3f8efc") +
          strokedPath("M2 -104H34M2 -94H28M2 -84H32M-34 -62H-6M-34 -34H-6", "#33415c", 3.6) +
          strokedPath("M-34 -53H34M-34 -45H26M-34 -25H34M-34 -17H34M-34 -9H12", "#b9c3d3", 3),
      ),
  },
  report: {
    synonyms: "written-report",
    // Bars grow upward from -42, so one of 44 starts at -86. Colors are picked by the same index,
    // so another bar needs another color. The axis is drawn last, over the feet of the bars.
    draw: () =>
      paper(
        strokedPath("M-34 -106H20M-34 -28H34M-34 -19H34M-34 -10H16", "#b9c3d3", 3.4) +
          [18, 30, 24, 44]
            .map((tall, i) =>
              rect(-30 + i * 16, -42 - tall, 11, tall, ["#e5383b", "#ffb703", "#2f7fd1", "#38a04a"][i]!),
            )
            .join("") +
          strokedPath("M-34 -42H34", "#33415c", 2.4),
      ),
  },
};
