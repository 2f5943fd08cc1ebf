/*
 * Builds SVG markup for a set of named pictures by joining strings from the shape helpers. Each
 * entry keeps its drawing in a draw function, so nothing is built until that function is called.
 * Later strings paint over earlier ones, which makes the order of the terms part of the picture.
 * Heights are negative because y grows downward in SVG, and y = 0 is roughly the line things stand
 * on.
 */
import { circle, filledPath, oval, rect, strokedPath, text } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const DARK = "#37475a";
const STEEL = "#aebccb";

export const HEALTH_AND_EMERGENCIES: OwnDrawings = {
  "exit-sign": {
    synonyms: "emergency-exit way-out fire-exit",
    // The green plate is inset by 4 on every side (-66 to -62, width 132 to 124), which leaves the
    // white one showing as a border.
    draw: () =>
      rect(-66, -70, 132, 70, "#ffffff", 8) +
      rect(-62, -66, 124, 62, "#1a8f4c", 6) +
      rect(18, -58, 34, 46, "#ffffff", 2) +
      circle(-8, -50, 6.5, "#ffffff") +
      strokedPath(
        "M-12 -40L-20 -26L-34 -18M-20 -26L-6 -20L-10 -9M-13 -38L2 -34L8 -42M-14 -38L-28 -40L-32 -32",
        "#ffffff",
        6,
      ),
  },
  "first-aid-kit": {
    synonyms: "medicine-kit",
    // The handle comes first so that the case, whose top is at -76, covers its ends at -74.
    draw: () =>
      strokedPath("M-20 -74V-88H20V-74", "#8d99a8", 8) +
      rect(-56, -76, 112, 76, "#d7263d", 12) +
      circle(0, -38, 28, "#ffffff") +
      filledPath("M-7 -58H7V-45H20V-31H7V-18H-7V-31H-20V-45H-7Z", "#d7263d"),
  },
  quake: {
    synonyms: "shaking-house cracked-ground",
    // Each building is drawn around its own foot at 0,0. SVG applies the rotation before the
    // translation, so it tilts on that foot and then lands on the sloping ground: at x = -34 the
    // left slope is near y = -11.4, hence the -12.
    draw: () =>
      filledPath("M-84 -14L-8 -10L-20 6L-4 18L-16 26H-84Z", "#8a6a4a") +
      filledPath("M84 -6L14 -10L4 4L18 14L8 26H84Z", "#8a6a4a") +
      strokedPath("M-84 -14L-8 -10M84 -6L14 -10", "#6fbf5a", 7) +
      `<g transform="translate(-34 -12) rotate(-13)">${rect(-26, -46, 52, 46, "#ffd9a0")}${filledPath("M-34 -46L0 -76L34 -46Z", "#c8453b")}${rect(-8, -24, 16, 24, "#8a5a3b")}${strokedPath("M10 -46L2 -34L12 -26L4 -14", "#5b4636", 3)}</g>` +
      `<g transform="translate(46 -8) rotate(15)">${rect(-20, -66, 40, 66, "#9fc3e0")}${[-56, -38, -20].map((y) => rect(-13, y, 10, 10, "#ffffff") + rect(4, y, 10, 10, "#ffffff")).join("")}${strokedPath("M-20 -48L-6 -40L-12 -28L2 -20", "#34435e", 3)}</g>` +
      strokedPath(
        "M-80 -66q-8 10 0 20t0 20M-92 -60q-7 8 0 16t0 16M82 -62q8 10 0 20t0 20M94 -56q7 8 0 16t0 16",
        "#e5383b",
        4,
      ),
  },
  stretcher: {
    draw: () =>
      rect(-62, -48, 124, 12, "#ffffff", 6) +
      rect(-56, -60, 26, 14, "#dff4ff", 6) +
      rect(-68, -40, 136, 7, "#e5383b", 3) +
      strokedPath("M-40 -34L40 -8M40 -34L-40 -8", STEEL, 5) +
      circle(-42, -5, 6, DARK) +
      circle(42, -5, 6, DARK),
  },
  cold: {
    synonyms: "cold-illness flu handkerchief tissue",
    // The oval goes last to hide the lower edge of the tissue at the top of the box.
    draw: () =>
      rect(-40, -34, 80, 34, "#8ecae6", 6) +
      filledPath("M-24 -34Q-30 -70 -8 -64Q2 -84 14 -66Q34 -70 24 -34Z", "#ffffff") +
      oval(0, -34, 26, 5, "#4d9de0"),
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
  "heart-beat": {
    synonyms: "pulse healthy-heart",
    draw: () =>
      placedDrawing("red-heart", 0, 0, 116) +
      strokedPath("M-40 -58H-20L-12 -76L0 -34L11 -66L17 -58H40", "#ffffff", 6),
  },
};
