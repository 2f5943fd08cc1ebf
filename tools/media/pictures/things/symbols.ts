import { circle, fill, rect, repeat, stroke, text } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const board = (inside: string) => rect(-54, -108, 108, 108, "#ffffff", 10) + inside;
const faint = "M-40 -54H40M0 -94V-14";

const sheet = (mark: string, colour: string) =>
  rect(-44, -118, 88, 118, "#ffffff", 5) +
  stroke("M-34 -106H0M-34 -94H0M-34 -62H34M-34 -50H34M-34 -38H34M-34 -26H34M-34 -14H20", "#b9c3d3", 3.2) +
  `<circle cx="20" cy="-94" r="20" fill="none" stroke="${colour}" stroke-width="3"/>${text(mark, 20, -94, 26, colour)}`;

export const SYMBOLS: OwnDrawings = {
  infinity: {
    draw: () =>
      stroke("M0 -50C20 -86 70 -86 70 -50S20 -14 0 -50S-70 -86 -70 -50S-20 -14 0 -50Z", "#00a6ed", 16),
  },
  "less-than": { draw: () => stroke("M30 -92L-30 -54L30 -16", "#7d55c7", 17) },
  "greater-than": { synonyms: "more-than", draw: () => stroke("M-30 -92L30 -54L-30 -16", "#7d55c7", 17) },
  "vertical-line": { draw: () => board(stroke(faint, "#dbe4ee", 3) + stroke("M0 -96V-12", "#e5383b", 11)) },
  "horizontal-line": {
    draw: () => board(stroke(faint, "#dbe4ee", 3) + stroke("M-42 -54H42", "#e5383b", 11)),
  },
  "diagonal-line": {
    draw: () => board(stroke(faint, "#dbe4ee", 3) + stroke("M-38 -16L38 -92", "#e5383b", 11)),
  },
  "central-square": {
    synonyms: "in-the-center central middle",
    draw: () =>
      repeat(9, (i) =>
        rect(-52 + (i % 3) * 36, -106 + Math.floor(i / 3) * 36, 32, 32, i === 4 ? "#e5383b" : "#ffffff", 5),
      ),
  },
  "pause-button": {
    synonyms: "pause",
    draw: () =>
      circle(0, -54, 54, "#2f7fd1") +
      rect(-24, -82, 17, 56, "#ffffff", 5) +
      rect(7, -82, 17, 56, "#ffffff", 5),
  },
  "digital-clock": {
    draw: () =>
      rect(-74, -70, 148, 64, "#33415c", 12) +
      rect(-64, -61, 128, 46, "#0d1b2a", 6) +
      text("12:45", 0, -38, 46, "#5dff9b") +
      rect(-54, -7, 18, 7, "#33415c") +
      rect(36, -7, 18, 7, "#33415c"),
  },
  "failed-test": { synonyms: "bad-grade failed-exam", draw: () => sheet("F", "#e5383b") },
  "best-grade": {
    synonyms: "excellent-test good-grade a-plus",
    draw: () =>
      sheet("A+", "#2b9a5b") + placedDrawing("star", -20, -16, 40) + placedDrawing("star", 14, -12, 30),
  },
  "last-puzzle-piece": {
    synonyms: "unfinished-puzzle",
    draw: () =>
      repeat(9, (i) => {
        const [x, y] = [-56 + (i % 3) * 36, -104 + Math.floor(i / 3) * 36];
        return i === 2 ? "" : rect(x, y, 35, 35, i % 2 ? "#4fa3f0" : "#2f7fd1", 2);
      }) +
      [0, 1]
        .map((i) => circle(-20 + i * 36, -51, 7, "#2f7fd1") + circle(-38 + i * 36, -70, 7, "#4fa3f0"))
        .join("") +
      `<g transform="translate(44 -112) rotate(14)">${rect(-10, -14, 35, 35, "#ff9f1c", 2)}${circle(-11, 4, 7, "#ff9f1c")}</g>` +
      stroke("M52 -78L38 -84M38 -84l9 -5M38 -84l6 9", "#e5383b", 5),
  },
  "eye-chart": {
    synonyms: "eye-test vision-test",
    draw: () =>
      rect(-40, -116, 80, 116, "#ffffff", 4) +
      text("E", 0, -95, 38, "#1d1d1f") +
      text("F P", 0, -64, 25, "#1d1d1f") +
      text("T O Z", 0, -41, 18, "#1d1d1f") +
      text("L P E D", 0, -22, 13, "#1d1d1f") +
      placedDrawing("glasses", 66, 0, 52),
  },
  americas: {
    synonyms: "north-and-south-america",
    draw: () =>
      rect(-66, -124, 132, 124, "#8ecdf5", 14) +
      fill(
        "M-58 -104L-46 -112L-20 -114L-8 -108L2 -116L14 -108L8 -100L18 -94L30 -98L34 -90L22 -84L14 -78L6 -68L4 -62L-4 -66L-14 -64L-12 -56L-6 -54L0 -46L8 -44L4 -40L-6 -44L-16 -54L-24 -60L-30 -74L-38 -84L-44 -96L-56 -98Z",
        "#4caf50",
      ) +
      fill("M26 -118L44 -120L46 -110L36 -102L28 -108Z", "#f4f7fa") +
      fill(
        "M6 -44Q18 -50 26 -42Q42 -40 46 -30Q44 -18 34 -14Q28 -4 20 0L16 -4Q18 -18 10 -24Q0 -34 6 -44Z",
        "#4caf50",
      ),
  },
  "south-america": {
    synonyms: "continent",
    draw: () =>
      circle(0, -56, 56, "#8ecdf5") +
      fill(
        "M-14 -103Q2 -108 12 -99Q24 -97 28 -87Q42 -84 42 -74Q38 -62 32 -56Q30 -46 20 -42Q16 -32 8 -28Q4 -22 2 -16Q-2 -8 -2 -4Q-10 -6 -10 -16Q-12 -32 -10 -44Q-12 -56 -22 -64Q-30 -76 -22 -86Q-22 -98 -14 -103Z",
        "#4caf50",
      ),
  },
};
