/*
 * Builds SVG markup for things that come in contrasting pairs, such as long and short or thick and
 * thin. Where a pair differs in one measure, both entries call the same builder with another
 * number, so the rest of the shape stays alike. Such pairs also set keepsSize, since scaling both
 * to one size would wipe out the difference. The markup is made when draw is called, and later
 * strings paint over earlier ones.
 */
import { circle, filledPath, rect, repeat, strokedPath } from "../svg.ts";
import type { OwnDrawings } from "./own-drawings.ts";

/**
 * The barrel's width is length - 34, so length must stay above 34. For 62 it runs from -17 to 11,
 * the pink end overlaps it by 2, and the tip takes the last 20.
 */
const pencil = (length: number) =>
  rect(-length / 2 + 14, -22, length - 34, 22, "#ffb703") +
  rect(-length / 2, -22, 16, 22, "#ff8fab", 4) +
  filledPath(`M${length / 2 - 20} -22L${length / 2} -11L${length / 2 - 20} 0Z`, "#f2cc8f") +
  filledPath(`M${length / 2 - 7} -15L${length / 2} -11L${length / 2 - 7} -7Z`, "#2d3748");

/**
 * The pages stick out 2 past the cover on the right. Page lines are 5 apart and depend on the
 * thickness: 62 gives floor(51 / 5) = 10 lines, 16 gives one.
 */
const book = (thickness: number) =>
  rect(-36, -thickness, 72, thickness, "#2f6fde", 4) +
  rect(-30, -thickness + 5, 68, thickness - 10, "#fffaf0", 2) +
  repeat(Math.floor((thickness - 11) / 5), (page) =>
    rect(-28, -thickness + 9 + page * 5, 66, 1.2, "#c9bfa8"),
  );

/**
 * The width is half of the near edge: 76 gives a road 152 wide at the bottom and 60.8 at the top.
 * The dashes narrow from 5 to 3 but stay centered on 0.
 */
const road = (width: number) =>
  filledPath(`M${-width} 0L${-width * 0.4} -90H${width * 0.4}L${width} 0Z`, "#59636f") +
  [0, 1, 2].map((i) => rect(-2.5 + 0.5 * i, -18 - i * 28, 5 - i, 14, "#ffffff")).join("");

export const OPPOSITES: OwnDrawings = {
  "long-pencil": { keepsSize: true, draw: () => pencil(150) },
  "short-pencil": { keepsSize: true, draw: () => pencil(62) },
  "rigid-bar": {
    keepsSize: true,
    draw: () =>
      rect(-60, -34, 120, 14, "#5b6b80", 3) +
      rect(-62, -20, 14, 20, "#c98f5f") +
      rect(48, -20, 14, 20, "#c98f5f"),
  },
  "bent-bar": {
    keepsSize: true,
    draw: () =>
      strokedPath("M-54 -28Q0 26 54 -28", "#38a04a", 13) +
      rect(-62, -20, 14, 20, "#c98f5f") +
      rect(48, -20, 14, 20, "#c98f5f"),
  },
  "smooth-ball": { draw: () => circle(0, -42, 42, "#2f9be8") + circle(-14, -56, 12, "#bfe6ff") },
  "rough-ball": {
    // Eighteen spikes at 20 degrees close the circle. The ball comes after them because its radius
    // of 38 hides their bases, which start 36 from the center.
    draw: () =>
      repeat(
        18,
        (i) => `<path transform="rotate(${i * 20} 0 -42)" d="M-8 -78L0 -94L8 -78Z" fill="#8a6b4f"/>`,
      ) +
      circle(0, -42, 38, "#a9805a") +
      [
        [-14, -54],
        [12, -48],
        [-6, -30],
        [18, -28],
        [2, -64],
      ]
        .map(([x, y]) => circle(x!, y!, 5, "#8a6b4f"))
        .join(""),
  },
  "sharp-tip": {
    keepsSize: true,
    draw: () =>
      rect(-9, -44, 18, 44, "#8a5a3b", 4) + filledPath("M-11 -44H11V-84L0 -112L-11 -84Z", "#c3ccd8"),
  },
  "blunt-tip": {
    keepsSize: true,
    draw: () =>
      rect(-9, -44, 18, 44, "#8a5a3b", 4) + filledPath("M-11 -44H11V-96Q11 -108 0 -108T-11 -96Z", "#c3ccd8"),
  },
  "thick-book": { keepsSize: true, draw: () => book(62) },
  "thin-book": { keepsSize: true, draw: () => book(16) },
  "wide-road": { keepsSize: true, draw: () => road(76) },
  "narrow-road": { keepsSize: true, draw: () => road(24) },
  "basket-of-apples": {
    // The basket is drawn after the apples, so its front hides whatever hangs below -46 and they
    // seem to lie inside.
    draw: () =>
      [
        [-26, -50],
        [0, -56],
        [26, -50],
        [-14, -68],
        [14, -70],
      ]
        .map(([x, y]) => circle(x!, y!, 15, "#e5383b") + circle(x! - 5, y! - 5, 4, "#ff9b9b"))
        .join("") +
      filledPath("M-50 -46H50L40 0H-40Z", "#c98f5f") +
      strokedPath("M-46 -30H46M-43 -15H43M-20 -46L-16 0M0 -46V0M20 -46L16 0", "#a9713f", 3),
  },
  "empty-wallet": {
    draw: () =>
      filledPath("M-46 -50H46V0H-46Z", "#8a5a3b") +
      filledPath("M-46 -50L-34 -74H34L46 -50Z", "#6d4630") +
      filledPath("M-36 -54L-26 -68H26L36 -54Z", "#3a2519") +
      circle(30, -22, 5, "#ffd166"),
  },
  "full-glass": {
    draw: () =>
      filledPath("M-28 -86H28L21 0H-21Z", "#d9f2ff") +
      filledPath("M-27 -80H27L20 -4H-20Z", "#4db8f0") +
      strokedPath("M-28 -86H28", "#ffffff", 4),
  },
  "empty-box": {
    synonyms: "nothing-in-it",
    draw: () =>
      filledPath("M-60 -66L-36 -92H36L60 -66L44 -50H-44Z", "#8a5a2f") +
      filledPath("M-44 -50L-26 -78H26L44 -50Z", "#5f3d1f") +
      filledPath("M-60 -66L-44 -50V0H44V-50L60 -66V-4Q60 2 54 2H-54Q-60 2 -60 -4Z", "#c98f4f") +
      rect(-46, -51, 92, 53, "#d9a05f") +
      filledPath("M-36 -92L-66 -112L-88 -88L-60 -66ZM36 -92L66 -112L88 -88L60 -66Z", "#e3b27c") +
      strokedPath(
        "M-22 -76L2 -54M-30 -70L-6 -76M-26 -62Q-16 -64 -12 -76M-34 -64Q-14 -58 -4 -78",
        "#f4f1e6",
        1.6,
      ),
  },
};
