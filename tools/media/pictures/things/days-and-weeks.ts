/*
 * Draws calendar pictures and a digital clock as strings of SVG shapes, standing on y 0 with
 * negative y going up. The three entries about single days share one function and differ only in
 * which sheet they mark, while the others compute their grids of cells inline. Shapes are joined
 * in painting order, so later ones cover earlier ones.
 */
import { circle, filledPath, rect, repeat, strokedPath, text } from "../svg.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const STEP = 74;

function threeCalendarSheets(meant: -1 | 0 | 1): string {
  const sheet = (day: number) => {
    const [paper, edge, ink] =
      day === meant ? ["#ffffff", "#ef476f", "#ef476f"] : ["#eef2f6", "#b9c4d0", "#a9b5c3"];
    const x = day * STEP;
    return (
      rect(x - 32, -74, 64, 74, paper!, 8) +
      rect(x - 32, -74, 64, 20, edge!, 8) +
      rect(x - 32, -62, 64, 8, edge!) +
      repeat(2, (i) => rect(x - 18 + i * 30, -82, 6, 14, "#5b6b80", 3)) +
      text(String(15 + day), x, -26, 38, ink!)
    );
  };
  // The arrow runs from above the middle sheet to the marked one, and the sign of `meant` mirrors
  // it: for 1 the curve ends at x 70 and the tip lies at 74. For 0 both paths collapse, so the sun
  // is drawn instead.
  const way = `M${meant * 14} -92Q${(meant * STEP) / 2} -128 ${meant * (STEP - 4)} -96`;
  const head = filledPath(`M${meant * STEP} -84l${-meant * 17} -9l${meant * 13} -12Z`, "#ef476f");
  const rays = repeat(8, (i) => {
    const [x, y] = [Math.sin((i * Math.PI) / 4), Math.cos((i * Math.PI) / 4)];
    return strokedPath(`M${x * 17} ${-108 + y * 17}L${x * 23} ${-108 + y * 23}`, "#ffb703", 4);
  });
  return (
    [-1, 0, 1].map(sheet).join("") +
    (meant ? strokedPath(way, "#ef476f", 6) + head : circle(0, -108, 13, "#ffb703") + rays)
  );
}

export const DAYS_AND_WEEKS: OwnDrawings = {
  "day-before": { draw: () => threeCalendarSheets(-1) },
  "this-day": { draw: () => threeCalendarSheets(0) },
  "day-after": { draw: () => threeCalendarSheets(1) },
  week: {
    synonyms: "seven-days",
    draw: () =>
      rect(-70, -50, 140, 50, "#ffffff", 5) +
      rect(-70, -50, 140, 14, "#ef476f", 5) +
      repeat(7, (i) => rect(-65 + i * 19, -30, 16, 24, "#ffb3c1", 3)),
  },
  "whole-month": {
    synonyms: "thirty-days",
    // The offset of 2 starts the month in the third column. Cells 2 to 31 fill five rows, with
    // five days in the first and four in the last.
    draw: () =>
      rect(-58, -96, 116, 96, "#ffffff", 5) +
      rect(-58, -96, 116, 16, "#ef476f", 5) +
      repeat(30, (i) =>
        rect(-54 + ((i + 2) % 7) * 15.7, -76 + Math.floor((i + 2) / 7) * 15, 13, 12, "#ffb3c1", 2),
      ),
  },
  weekend: {
    draw: () =>
      rect(-70, -50, 140, 50, "#ffffff", 5) +
      rect(-70, -50, 140, 14, "#5b6b80", 5) +
      repeat(7, (i) => rect(-65 + i * 19, -30, 16, 24, i > 4 ? "#ef476f" : "#dfe5ec", 3)),
  },
  "digital-clock": {
    draw: () =>
      rect(-74, -70, 148, 64, "#33415c", 12) +
      rect(-64, -61, 128, 46, "#0d1b2a", 6) +
      text("12:45", 0, -38, 46, "#5dff9b") +
      rect(-54, -7, 18, 7, "#33415c") +
      rect(36, -7, 18, 7, "#33415c"),
  },
};
