/*
 * Draws geometric shapes, materials, and contrasting things such as long and short or rough and
 * smooth, as SVG strings. Contrasts that differ only in a measure share a helper which takes that
 * measure, so both drawings keep the same proportions elsewhere. The other entries spell out their
 * shapes, with later pieces covering earlier ones. Things stand on or near y = 0 and extend
 * upwards into negative y. Entries whose drawn size or form is the point of the comparison carry
 * keepsSize, on both sides of the contrast.
 */
import { circle, fill, oval, rect, repeat, stroke } from "../svg.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const BLUE = "#2f6fde";
/**
 * The arrow is drawn pointing right, and other directions come from turning it around (0, -50). At
 * 180 degrees the tip moves from (50, -50) to (-50, -50).
 */
const arrow = (degrees: number) =>
  `<g transform="rotate(${degrees} 0 -50)">${fill("M-48 -62H4V-88L50 -50L4 -12V-38H-48Z", "#ef476f")}</g>`;
/**
 * The three faces meet at (34, -40) and share their edges, so no gap shows. Depth is a shift of 16
 * to the right and 18 up; a change to it has to be made in both the top and the side.
 */
const slab = (front: string, topSide: string, side: string) =>
  fill("M-50 -40H34V0H-50Z", front) +
  fill("M-50 -40L-34 -58H50L34 -40Z", topSide) +
  fill("M34 -40L50 -58V-18L34 0Z", side);

/**
 * The body ends at length / 2 - 20, exactly where the wooden cone starts. For 150 it runs from -61
 * to 55 and the point is at 75; for 62 it runs from -17 to 11 and the point is at 31. Eraser and
 * cone keep their size, so the length must be over 34 or the body has no width left.
 */
const pencil = (length: number) =>
  rect(-length / 2 + 14, -22, length - 34, 22, "#ffb703") +
  rect(-length / 2, -22, 16, 22, "#ff8fab", 4) +
  fill(`M${length / 2 - 20} -22L${length / 2} -11L${length / 2 - 20} 0Z`, "#f2cc8f") +
  fill(`M${length / 2 - 7} -15L${length / 2} -11L${length / 2 - 7} -7Z`, "#2d3748");
/**
 * The width is half of the near edge: 76 gives 152 at the bottom and 60.8 at the far end. The
 * dashes don't depend on it. They narrow with distance but stay centred: the third starts at -1.5
 * and is 3 wide.
 */
const road = (width: number) =>
  fill(`M${-width} 0L${-width * 0.4} -90H${width * 0.4}L${width} 0Z`, "#59636f") +
  [0, 1, 2].map((i) => rect(-2.5 + 0.5 * i, -18 - i * 28, 5 - i, 14, "#ffffff")).join("");
/**
 * The pages stick out 2 beyond the cover on the right and leave 5 of it above and below, so the
 * thickness must be over 10. The lines between pages are 5 apart: 62 gives floor(51 / 5) = 10 of
 * them, while 16 gives just one, at y = -7.
 */
const fat = (thickness: number) =>
  rect(-36, -thickness, 72, thickness, "#2f6fde", 4) +
  rect(-30, -thickness + 5, 68, thickness - 10, "#fffaf0", 2) +
  repeat(Math.floor((thickness - 11) / 5), (page) =>
    rect(-28, -thickness + 9 + page * 5, 66, 1.2, "#c9bfa8"),
  );

export const SHAPES: OwnDrawings = {
  circle: { draw: () => circle(0, -50, 48, "#ef476f") },
  square: { draw: () => rect(-46, -92, 92, 92, BLUE) },
  triangle: { draw: () => fill("M0 -94L54 0H-54Z", "#38a04a") },
  rectangle: { draw: () => rect(-66, -72, 132, 72, "#ff9f1c") },
  oval: { synonyms: "ellipse", draw: () => oval(0, -38, 60, 38, "#8a4fcf") },
  diamond: { synonyms: "rhombus", draw: () => fill("M0 -100L42 -50L0 0L-42 -50Z", "#1fb5ad") },
  cube: {
    draw: () =>
      fill("M-42 -66L0 -48V0L-42 -18Z", "#2f6fde") +
      fill("M42 -66L0 -48V0L42 -18Z", "#1d4fae") +
      fill("M0 -84L42 -66L0 -48L-42 -66Z", "#7fa9f2"),
  },
  sphere: {
    draw: () =>
      circle(0, -46, 46, "#d0342c") +
      circle(-6, -52, 36, "#e5564c") +
      circle(-14, -62, 17, "#ff9b90") +
      stroke("M-45 -50Q0 -24 45 -50M0 -92Q-34 -46 0 0M0 -92Q34 -46 0 0", "#a3241d", 2.6),
  },
  cylinder: {
    draw: () =>
      rect(-32, -78, 64, 66, "#38a04a") + oval(0, -12, 32, 12, "#38a04a") + oval(0, -78, 32, 12, "#8fd695"),
  },
  cone: { draw: () => fill("M0 -96L40 -12H-40Z", "#ff9f1c") + oval(0, -12, 40, 12, "#ff9f1c") },
  pyramid: { draw: () => fill("M0 -92L24 0L-56 -16Z", "#f2c14e") + fill("M0 -92L24 0L56 -22Z", "#c98f2a") },
  line: { synonyms: "straight-line", draw: () => stroke("M-60 -30H60", "#2d3748", 9) },
  curve: { synonyms: "curved-line", draw: () => stroke("M-60 -10C-30 -90 20 50 60 -50", "#2d3748", 9) },
  point: { synonyms: "dot", draw: () => circle(0, -30, 13, "#2d3748") },
  cross: {
    synonyms: "plus-shape",
    draw: () => fill("M-15 -96H15V-63H48V-33H15V0H-15V-33H-48V-63H-15Z", "#e5383b"),
  },
  pentagon: { draw: () => fill("M0 -96L50 -60L31 0H-31L-50 -60Z", "#ff85b3") },
  hexagon: { draw: () => fill("M-28 -97H28L56 -48.5L28 0H-28L-56 -48.5Z", "#2a9d8f") },
  octagon: { draw: () => fill("M-20 -97H20L48 -69V-28L20 0H-20L-48 -28V-69Z", "#7d55c7") },
  "arrow-right": { synonyms: "right to-the-right arrow", draw: () => arrow(0) },
  "arrow-left": { synonyms: "left to-the-left", draw: () => arrow(180) },
  "arrow-up": { synonyms: "up upwards", draw: () => arrow(-90) },
  "arrow-down": { synonyms: "down downwards", draw: () => arrow(90) },
  "arrow-straight": {
    synonyms: "straight straight-ahead",
    draw: () =>
      fill("M-60 0L-22 -100H22L60 0Z", "#59636f") + fill("M-9 -8V-58H-26L0 -94L26 -58H9V-8Z", "#ffffff"),
  },
  "turn-right": {
    draw: () =>
      stroke("M-34 0V-46Q-34 -66 -14 -66H20", "#ef476f", 20) + fill("M14 -96L54 -66L14 -36Z", "#ef476f"),
  },
  "turn-left": {
    draw: () =>
      stroke("M34 0V-46Q34 -66 14 -66H-20", "#ef476f", 20) + fill("M-14 -96L-54 -66L-14 -36Z", "#ef476f"),
  },
  "turn-around": {
    synonyms: "u-turn back-again",
    draw: () =>
      stroke("M30 0V-50Q30 -80 0 -80T-30 -50V-34", "#ef476f", 18) + fill("M-60 -40L-30 0L0 -40Z", "#ef476f"),
  },
  metal: {
    synonyms: "steel",
    draw: () =>
      slab("#9aa9ba", "#d4dce5", "#7f8ea1") + stroke("M-38 -30L-10 -10M-20 -32L8 -12", "#c9d5e0", 4),
  },
  iron: {
    // The beam is three blocks in one path, touching at y = -12 and y = -50 without overlapping.
    draw: () =>
      fill("M-54 -12H54V0H-54ZM-12 -50H12V-12H-12ZM-54 -62H54V-50H-54Z", "#5b6370") +
      fill("M-54 -62L-44 -72H64L54 -62Z", "#8b94a3"),
  },
  "gold-bar": {
    synonyms: "gold",
    draw: () =>
      fill("M-56 0L-44 -32H44L56 0Z", "#e0aa1e") +
      fill("M-44 -32L-36 -42H36L44 -32Z", "#ffe27a") +
      stroke("M-34 -10H34", "#ffe27a", 4),
  },
  "silver-bar": {
    synonyms: "silver",
    draw: () =>
      fill("M-56 0L-44 -32H44L56 0Z", "#a9b5c3") +
      fill("M-44 -32L-36 -42H36L44 -32Z", "#eef3f8") +
      stroke("M-34 -10H34", "#eef3f8", 4),
  },
  leather: {
    draw: () =>
      fill(
        "M-50 -60Q-30 -50 -18 -74H18Q30 -50 50 -60Q40 -36 52 -8Q30 -14 16 4H-16Q-30 -14 -52 -8Q-40 -36 -50 -60Z",
        "#a9653a",
      ) + stroke("M-30 -46Q0 -36 30 -46M-28 -24Q0 -14 28 -24", "#8a4f2a", 3),
  },
  cotton: {
    draw: () => {
      // One tuft of cotton around (x, y). The brown husk goes behind and two more strokes of it go
      // in front, so that the white seems to sit inside. The white circles are smaller and shifted
      // by -1, which leaves a grey shadow at the lower right.
      const boll = (x: number, y: number) =>
        fill(`M${x - 22} ${y - 8}L${x - 6} ${y + 20}H${x + 6}L${x + 22} ${y - 8}L${x} ${y + 6}Z`, "#8a5a3b") +
        [
          [-12, -6],
          [12, -6],
          [0, -18],
          [0, 0],
        ]
          .map(
            ([dx, dy]) =>
              circle(x + dx!, y + dy!, 13, "#c3ccd8") + circle(x + dx! - 1, y + dy! - 1, 11.6, "#ffffff"),
          )
          .join("") +
        stroke(`M${x - 20} ${y + 2}L${x - 4} ${y + 18}M${x + 20} ${y + 2}L${x + 4} ${y + 18}`, "#8a5a3b", 5);
      // The bolls come after the stems and hide their ends. A husk reaches 20 below its y, so the
      // boll at -98 ends at -78, just where the middle stem stops.
      return (
        stroke("M0 0Q-4 -40 0 -78M-2 -24Q-24 -30 -36 -46M-1 -36Q24 -40 36 -60", "#7a5236", 5) +
        fill("M0 -10Q20 -34 42 -18Q24 0 0 -10ZM-2 -14Q-16 -26 -44 -16Q-24 6 -2 -14Z", "#5aa84a") +
        boll(0, -98) +
        boll(-40, -64) +
        boll(40, -78)
      );
    },
  },
  wool: {
    draw: () =>
      circle(-6, -40, 40, "#ef6f9b") +
      stroke(
        "M-40 -52Q-6 -70 26 -60M-44 -38Q-6 -54 32 -44M-42 -24Q-6 -38 32 -28M-20 -76Q-34 -40 -16 -4M4 -78Q-6 -40 10 -4",
        "#c94a78",
        3.5,
      ) +
      stroke("M24 -12Q44 4 62 -6", "#ef6f9b", 6),
  },
  plastic: {
    draw: () =>
      fill("M-10 -98H10V-82Q24 -74 24 -58V-8Q24 0 16 0H-16Q-24 0 -24 -8V-58Q-24 -74 -10 -82Z", "#bfeaff") +
      rect(-13, -108, 26, 12, "#2f6fde", 3) +
      stroke("M-24 -52H24M-24 -38H24M-24 -24H24", "#8fd0ee", 4),
  },
  "pane-of-glass": {
    synonyms: "glass-material",
    draw: () =>
      fill("M-44 -96H44V0H-44Z", "#cfeefb") +
      stroke("M-30 -40L10 -84M-12 -26L34 -76", "#ffffff", 7) +
      stroke("M-44 -96H44V0H-44Z", "#8fc4dc", 5),
  },
  "full-glass": {
    draw: () =>
      fill("M-28 -86H28L21 0H-21Z", "#d9f2ff") +
      fill("M-27 -80H27L20 -4H-20Z", "#4db8f0") +
      stroke("M-28 -86H28", "#ffffff", 4),
  },
  half: {
    synonyms: "half-apple",
    // The arc's sweep flag 0 runs from top to bottom over the left side, so the left half is
    // filled. The full outline around it shows that the other half is absent.
    draw: () =>
      `${fill("M0 -94A46 46 0 0 0 0 -2Z", "#ff9f1c")}<circle cx="0" cy="-48" r="46" fill="none" stroke="#c98f5f" stroke-width="4"/>`,
  },
  number: {
    synonyms: "numbers digits",
    // A tile's middle is its left edge plus 19, which gives the -41 for the digits. The second
    // tile spans -18 to 20 and its digit is centred at 1.
    draw: () =>
      `${["#ef476f", "#2f6fde", "#38a04a"].map((c, i) => rect(-60 + i * 42, -52, 38, 50, c, 8)).join("")}<g fill="#fff">${["1", "2", "3"].map((d, i) => `<text x="${-41 + i * 42}" y="-16" font-family="Fredoka" font-weight="600" font-size="34" text-anchor="middle">${d}</text>`).join("")}</g>`,
  },
  ellipsis: {
    synonyms: "silence-dots dots",
    draw: () => repeat(3, (i) => circle(-34 + i * 34, -30, 11, "#5b6b80")),
  },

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
    // The supports equal those of the rigid bar, so only the bar differs. The curve's ends are at
    // -28 and its control point at 26, which makes it sag to -1 in the middle.
    draw: () =>
      stroke("M-54 -28Q0 26 54 -28", "#38a04a", 13) +
      rect(-62, -20, 14, 20, "#c98f5f") +
      rect(48, -20, 14, 20, "#c98f5f"),
  },
  "smooth-ball": { draw: () => circle(0, -42, 42, "#2f9be8") + circle(-14, -56, 12, "#bfe6ff") },
  "rough-ball": {
    // The spikes are 20 degrees apart. Their bases lie within 37 of the centre, so the disc of
    // radius 38 has to come afterwards to hide them. The tips reach 52 and stay visible.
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
    draw: () => rect(-9, -44, 18, 44, "#8a5a3b", 4) + fill("M-11 -44H11V-84L0 -112L-11 -84Z", "#c3ccd8"),
  },
  "blunt-tip": {
    keepsSize: true,
    // Handle and blade width match the sharp tip. This blade keeps its full width up to -96 and
    // then rounds off, instead of narrowing from -84 to a point.
    draw: () =>
      rect(-9, -44, 18, 44, "#8a5a3b", 4) + fill("M-11 -44H11V-96Q11 -108 0 -108T-11 -96Z", "#c3ccd8"),
  },
  "thick-book": { keepsSize: true, draw: () => fat(62) },
  "thin-book": { keepsSize: true, draw: () => fat(16) },
  "wide-road": { keepsSize: true, draw: () => road(76) },
  "narrow-road": { keepsSize: true, draw: () => road(24) },
  "basket-of-apples": {
    // The apples come first, so the basket's front covers the lower part of the front row.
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
      fill("M-50 -46H50L40 0H-40Z", "#c98f5f") +
      stroke("M-46 -30H46M-43 -15H43M-20 -46L-16 0M0 -46V0M20 -46L16 0", "#a9713f", 3),
  },
  "empty-wallet": {
    draw: () =>
      fill("M-46 -50H46V0H-46Z", "#8a5a3b") +
      fill("M-46 -50L-34 -74H34L46 -50Z", "#6d4630") +
      fill("M-36 -54L-26 -68H26L36 -54Z", "#3a2519") +
      circle(30, -22, 5, "#ffd166"),
  },
  week: {
    synonyms: "seven-days",
    draw: () =>
      rect(-70, -50, 140, 50, "#ffffff", 5) +
      rect(-70, -50, 140, 14, "#ef476f", 5) +
      repeat(7, (i) => rect(-65 + i * 19, -30, 16, 24, "#ffb3c1", 3)),
  },
  "whole-month": {
    synonyms: "thirty-days",
    // Adding 2 leaves two empty places before the first day, as in a calendar. The last day has i
    // = 29, so 31 puts it in column 3 of the fifth row, at y = -16, still inside the sheet.
    draw: () =>
      rect(-58, -96, 116, 96, "#ffffff", 5) +
      rect(-58, -96, 116, 16, "#ef476f", 5) +
      repeat(30, (i) =>
        rect(-54 + ((i + 2) % 7) * 15.7, -76 + Math.floor((i + 2) / 7) * 15, 13, 12, "#ffb3c1", 2),
      ),
  },
  weekend: {
    // Indexes 5 and 6 are highlighted, the last two cells, so the row reads as a week that starts
    // on Monday.
    draw: () =>
      rect(-70, -50, 140, 50, "#ffffff", 5) +
      rect(-70, -50, 140, 14, "#5b6b80", 5) +
      repeat(7, (i) => rect(-65 + i * 19, -30, 16, 24, i > 4 ? "#ef476f" : "#dfe5ec", 3)),
  },
};
