/*
 * Draws tools and containers as strings of SVG shapes, made only when `draw` is called. Most
 * shapes rise from a floor at y = 0 into negative y, roughly centered on x = 0. The strings are
 * joined in painting order, so a later shape covers an earlier one, and moving a line can hide a
 * part. Some drawings embed another one by its name through `placedDrawing`, so renaming that
 * other drawing affects them too.
 */
import { circle, filledPath, rect, repeat, strokedPath } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const DARK = "#37475a";
const STEEL = "#aebccb";

export const TOOLS_AND_CONTAINERS: OwnDrawings = {
  drill: {
    draw: () =>
      filledPath("M-44 -72H16V-46H-44Z", "#ffb703") +
      rect(-52, -70, 12, 22, DARK, 3) +
      filledPath("M-10 -48H14L20 -6H-12Z", "#e08e00") +
      rect(-16, -8, 42, 10, DARK, 3) +
      rect(16, -66, 12, 14, STEEL) +
      strokedPath("M28 -59H58", "#7f8ea1", 6),
  },
  pliers: {
    draw: () =>
      strokedPath("M-8 -62Q-30 -30 -24 0M8 -62Q30 -30 24 0", "#e5383b", 12) +
      filledPath("M-16 -60Q-18 -90 -2 -104V-66ZM16 -60Q18 -90 2 -104V-66Z", "#8b9bb0") +
      circle(0, -62, 9, "#5b6b80"),
  },
  "wide-paintbrush": {
    synonyms: "house-painting-brush",
    // The red paint repeats the lower edge of the bristles, from `L33 -4` on. Change both paths
    // together, or a pale rim shows below the paint.
    draw: () =>
      rect(-8, -108, 16, 48, "#b97f4f", 8) +
      filledPath("M-10 -72H10L36 -54H-36Z", "#b97f4f") +
      rect(-38, -56, 76, 14, "#9aa9ba", 3) +
      filledPath("M-35 -42H35L33 -4Q16 2 0 -3T-33 -4Z", "#f2d9a0") +
      filledPath("M-34 -20Q-18 -28 0 -20T34 -20L33 -4Q16 2 0 -3T-33 -4Z", "#e5383b"),
  },
  nail: {
    synonyms: "nails-of-metal",
    draw: () => rect(-14, -100, 28, 8, "#7f8ea1", 3) + filledPath("M-6 -92H6V-18L0 0L-6 -18Z", "#9aa9ba"),
  },
  rope: {
    draw: () => {
      // Kept as a string because it is stroked twice: once as the plain rope and once as the
      // strands on top.
      const loops =
        "M-14 -54C-70 -110 -64 4 -14 -46M-14 -54C-54 -92 -50 -10 -14 -46M14 -54C70 -110 64 4 14 -46M14 -54C54 -92 50 -10 14 -46M4 -40Q14 -14 44 -4";
      // Four short strokes, 9 apart and 10 wide, overlap into one solid band around the middle.
      const turns = "M-12 -64V-36M-3 -66V-34M6 -66V-34M15 -64V-36";
      // Dashes of 2 with gaps of 6 look like twisted fibers. The width of 8 is less than that of
      // both ropes, 9 and 10, so a plain edge stays visible.
      const strands = (d: string) =>
        `<path d="${d}" fill="none" stroke="#a8713a" stroke-width="8" stroke-dasharray="2 6"/>`;
      // The band and its strands come last, since they have to cover the place where the loops
      // meet.
      return (
        strokedPath(loops, "#d9a066", 9) + strands(loops) + strokedPath(turns, "#e3b27c", 10) + strands(turns)
      );
    },
  },
  key: {
    // The teeth start at -32, which is 2 inside the shaft that ends at -30, so no gap shows
    // between them.
    draw: () =>
      circle(-28, -36, 24, "#ffc933") +
      circle(-34, -36, 9, "#a8741a") +
      rect(-8, -42, 62, 12, "#ffc933", 3) +
      rect(28, -32, 8, 16, "#ffc933") +
      rect(42, -32, 8, 12, "#ffc933"),
  },
  "leaning-ladder": {
    synonyms: "ladder-against-wall",
    // The upright joints switch between x = 50 and x = 40 from row to row, as in a brick wall. The
    // rungs move 11 to the right for every 20 up, which follows the slope of the rails.
    draw: () =>
      rect(28, -124, 34, 124, "#d98c5f") +
      repeat(6, (i) =>
        strokedPath(`M28 ${-104 + i * 20}h34M${i % 2 ? 40 : 50} ${-104 + i * 20}v20`, "#f3c9a8", 2.4),
      ) +
      strokedPath("M-46 0L12 -112M-26 0L28 -104", "#7a4a30", 6) +
      repeat(5, (i) => strokedPath(`M${-36 + i * 11} ${-20 - i * 20}l18 1`, "#7a4a30", 5)) +
      `<circle cx="24" cy="-106" r="17" fill="none" stroke="#e5383b" stroke-width="5"/>`,
  },
  "fishing-pole": {
    synonyms: "fishing-rod",
    // The float is a white circle with a red half disk over its upper half. The fish comes last
    // and hides the end of the line.
    draw: () =>
      strokedPath("M-70 0L-46 -30", "#6d4630", 9) +
      strokedPath("M-46 -30Q4 -92 62 -104", "#a9653a", 5) +
      strokedPath("M62 -104V-38", "#5b6b80", 2) +
      circle(-44, -24, 10, "#5b6b80") +
      circle(-44, -24, 4, "#c9d5e0") +
      circle(62, -62, 6, "#ffffff") +
      filledPath("M56 -62A6 6 0 0 1 68 -62Z", "#e5383b") +
      placedDrawing("fish", 62, 2, 46),
  },
  trap: {
    draw: () =>
      rect(-50, -12, 100, 12, "#a9713f", 3) +
      strokedPath("M-30 -12V-40H30V-12", "#8b9bb0", 5) +
      circle(0, -20, 8, "#ffd23f"),
  },
  weapon: {
    synonyms: "weapons cannon",
    draw: () =>
      filledPath("M-52 -62L44 -74V-44L-52 -26Z", "#4a5568") +
      circle(-40, -44, 20, "#4a5568") +
      circle(-10, -20, 20, "#8a5a3b") +
      circle(-10, -20, 7, "#dba873") +
      circle(62, -58, 8, "#2d3748"),
  },
  box: {
    synonyms: "cardboard-box",
    draw: () =>
      filledPath("M-44 -56H44V0H-44Z", "#d9a066") +
      filledPath("M-44 -56H44V-48H-44Z", "#b87f47") +
      filledPath("M-44 -56L-62 -42L-50 -36L-44 -48ZM44 -56L62 -42L50 -36L44 -48Z", "#e8b97f") +
      rect(-9, -48, 18, 18, "#f0d3a3"),
  },
  "closed-box": {
    draw: () =>
      rect(-44, -60, 88, 60, "#d9a066", 3) +
      rect(-8, -60, 16, 26, "#f0d3a3") +
      strokedPath("M-44 -60H44", "#b87f47", 5),
  },
  "glass-box": {
    synonyms: "transparent-box showcase",
    // The teddy bear is painted between two layers of the front pane. The second one is mostly
    // transparent, so the bear looks as if it were behind glass. The edges and reflections follow,
    // to stay sharp.
    draw: () =>
      filledPath("M-50 -74L-30 -96H62L42 -74Z", "#e3f5ff") +
      filledPath("M42 -74L62 -96V-22L42 0Z", "#bfe4f7") +
      rect(-50, -74, 92, 74, "#d6effc") +
      placedDrawing("teddy-bear", -4, -3, 70) +
      `<g opacity=".34">${rect(-50, -74, 92, 74, "#bfe4f7")}</g>` +
      strokedPath("M-50 -74H42V0H-50ZM-50 -74L-30 -96H62L42 -74M62 -96V-22L42 0", "#6fb3d3", 4) +
      strokedPath("M-40 -40L-20 -64M-40 -24L-10 -60", "#ffffff", 5),
  },
  "trash-bag": {
    synonyms: "garbage-bag bag-of-trash",
    // The fruit comes before the bag, so the bag covers it where they overlap.
    draw: () =>
      placedDrawing("banana", 50, 0, 34) +
      placedDrawing("red-apple", -50, 0, 30) +
      filledPath("M-34 -2Q-52 -34 -10 -68L-20 -84Q0 -76 20 -84L10 -68Q52 -34 34 -2Q0 6 -34 -2Z", "#3b4252") +
      strokedPath("M-12 -68H12", "#ffb703", 5) +
      strokedPath("M-16 -42Q-22 -26 -16 -14M10 -50Q20 -36 18 -22", "#5b667d", 4),
  },
  "open-cage": {
    synonyms: "bird-leaves-cage empty-cage",
    // The bars repeat the outline of the pale fill but leave out its closing line, because the
    // floor bar at -5 takes that place. The door starts at x = -2, on the right side of the cage,
    // and swings outward.
    draw: () =>
      filledPath("M-70 -6V-58Q-70 -100 -36 -100T-2 -58V-6Z", "#fff6dc") +
      strokedPath(
        "M-70 -6V-58Q-70 -100 -36 -100T-2 -58V-6M-53 -6V-90M-36 -6V-100M-72 -5H0M-70 -56H-36M-36 -100V-112",
        "#b98a2f",
        4.4,
      ) +
      strokedPath("M-2 -58L26 -66V-14L-2 -6M12 -62V-10", "#b98a2f", 4) +
      placedDrawing("dove", 62, -66, 56),
  },
};
