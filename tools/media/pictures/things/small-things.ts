/*
 * Draws household, office, travel, car and toy things as SVG strings, assembled from shape helpers
 * in painting order: a piece added later covers the earlier ones. Drawings are roughly centred on
 * x = 0, stand on or near y = 0 and extend upwards into negative y. Parts that have to lie at an
 * angle are drawn upright in a group of their own, which is then turned and moved. The markup is
 * made when draw is called, so the person in the seat is also looked up only then. The entries
 * don't depend on one another, and synonyms hold further names separated by spaces.
 */
import { PEOPLE } from "../people/cast.ts";
import { drawPerson } from "../people/figure.ts";
import { circle, fill, oval, rect, repeat, stroke, text } from "../svg.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const DARK = "#37475a";
const STEEL = "#aebccb";

/**
 * The tube stands on its cap, with the cap's end at the origin, so a caller that turns it turns it
 * around that end. The body widens from 36 at the cap to 48 at the closed end.
 */
const tube = (colour: string, cap: string) =>
  fill("M-18 -22H18L24 -96H-24Z", colour) +
  rect(-26, -102, 52, 8, colour, 3) +
  rect(-13, -22, 26, 22, cap, 4);
export const SMALL_THINGS: OwnDrawings = {
  water: {
    synonyms: "glass-of-water",
    // The water's upper corners, at 30.6, follow the slanting wall of the glass at that height.
    // The lighter strip repeats the water's upper edge exactly; if the level changes, both paths
    // have to move. Reflection and rim go last, over the water.
    draw: () =>
      fill("M-34 -100H34L25 -3Q24 0 20 0H-20Q-24 0 -25 -3Z", "#d9f2ff") +
      fill("M-30.6 -66Q-15 -72 0 -66T30.6 -66L25 -6Q24 -4 20 -4H-20Q-24 -4 -25 -6Z", "#4db8f0") +
      fill("M-30.6 -66Q-15 -72 0 -66T30.6 -66L30 -60Q15 -54 0 -60T-30 -60Z", "#8fd6fa") +
      stroke("M-24 -92L-18 -14", "#ffffff", 5) +
      stroke("M-34 -100H34", "#ffffff", 4),
  },
  paper: {
    synonyms: "sheet-of-paper",
    // The sheet is a slanted shape, so it seems to lie flat. The lines begin 4 further left for
    // every 6 downwards, to run roughly along its left edge.
    draw: () =>
      fill("M-42 0L-26 -22H46L34 0Z", "#ffffff") + stroke("M-22 -17H34M-26 -11H28M-30 -5H8", "#8ea3bd", 2),
  },
  box: {
    synonyms: "cardboard-box",
    draw: () =>
      fill("M-44 -56H44V0H-44Z", "#d9a066") +
      fill("M-44 -56H44V-48H-44Z", "#b87f47") +
      fill("M-44 -56L-62 -42L-50 -36L-44 -48ZM44 -56L62 -42L50 -36L44 -48Z", "#e8b97f") +
      rect(-9, -48, 18, 18, "#f0d3a3"),
  },
  "closed-box": {
    draw: () =>
      rect(-44, -60, 88, 60, "#d9a066", 3) +
      rect(-8, -60, 16, 26, "#f0d3a3") +
      stroke("M-44 -60H44", "#b87f47", 5),
  },

  towel: {
    synonyms: "towels",
    draw: () =>
      rect(-58, -92, 116, 7, STEEL, 4) +
      rect(-36, -90, 72, 88, "#4db8c9", 4) +
      rect(-36, -26, 72, 6, "#ffffff") +
      rect(-36, -16, 72, 4, "#ffffff") +
      rect(-36, -90, 72, 10, "#3a97a6"),
  },
  "hanging-towel": {
    draw: () =>
      fill("M-12 -96Q0 -104 12 -96Q30 -60 28 0H-28Q-30 -60 -12 -96Z", "#4db8c9") +
      stroke("M-6 -92Q-14 -50 -12 -4M6 -92Q14 -50 12 -4", "#3a97a6", 4) +
      stroke("M-28 -20H28", "#ffffff", 6),
  },
  toothpaste: {
    // SVG applies the rotation first and the shift second: the tube turns around its cap, which
    // then lands at (-6, -20), beside the start of the paste. The blue band is inside the group so
    // that it turns with the tube.
    draw: () =>
      `<g transform="translate(-6 -20) rotate(-64)">${tube("#ffffff", "#e5383b")}${fill("M-21 -62H21L20 -42H-20Z", "#2f6fde")}</g>` +
      stroke("M4 -12Q16 -2 24 -12T44 -12", "#8fe3d4", 12) +
      stroke("M4 -12Q16 -2 24 -12T44 -12", "#ffffff", 4),
  },
  comb: {
    // The teeth start at -34, 4 above the lower edge of the spine, so that they join without a
    // gap. The last one starts at -46 + 12 * 7.2 = 40.4 and ends at 44.4, inside the spine's end
    // at 48.
    draw: () =>
      rect(-48, -44, 96, 14, "#8d6bb8", 5) + repeat(13, (i) => rect(-46 + i * 7.2, -34, 4, 32, "#8d6bb8", 2)),
  },
  brush: {
    synonyms: "hairbrush",
    // The bristles form four rows of three. The last, i = 11, is at x = 9 and y = -57, still on
    // the pale cushion.
    draw: () =>
      rect(-8, -46, 16, 46, "#c8453b", 7) +
      oval(0, -74, 24, 32, "#c8453b") +
      oval(0, -74, 17, 25, "#ffd6cc") +
      repeat(12, (i) => circle(-9 + (i % 3) * 9, -90 + Math.floor(i / 3) * 11, 2, "#5b3a3a")),
  },
  hairdryer: {
    synonyms: "hair-dryer",
    draw: () =>
      fill("M-44 -88H20Q44 -88 44 -64T20 -40H-44Z", "#ff85b3") +
      rect(-56, -84, 14, 40, DARK, 3) +
      fill("M2 -42H30L22 0H2Z", "#e0558a") +
      circle(20, -64, 11, "#ffffff") +
      stroke("M-66 -76h-14M-66 -64h-18M-66 -52h-14", "#8ecae6", 4),
  },
  perfume: {
    draw: () =>
      rect(-28, -56, 56, 56, "#f7c6d9", 10) +
      rect(-22, -34, 44, 28, "#ef8fb5", 6) +
      rect(-8, -70, 16, 14, "#e0aa1e") +
      circle(0, -78, 11, "#e0aa1e") +
      circle(26, -84, 3, "#8ecae6") +
      circle(36, -92, 3, "#8ecae6") +
      circle(36, -78, 3, "#8ecae6"),
  },
  deodorant: {
    synonyms: "deodorant-stick",
    draw: () =>
      fill("M-40 -46Q-40 -88 -16 -88T8 -46Z", "#f4f8fc") +
      rect(-42, -50, 52, 50, "#2f7fd1", 7) +
      rect(-36, -34, 40, 18, "#ffffff", 4) +
      rect(-46, -10, 60, 7, "#1d5a9e", 3) +
      fill("M22 0V-28Q22 -44 42 -44T62 -28V0Z", "#5fa8ee") +
      stroke("M-16 -100V-112M-36 -96L-44 -106M4 -96L12 -106", "#8ecae6", 4),
  },
  "bathroom-scale": {
    synonyms: "scale scales",
    draw: () =>
      rect(-50, -26, 100, 26, "#dbe5ee", 8) +
      rect(-50, -30, 100, 10, "#ffffff", 5) +
      rect(-18, -24, 36, 14, "#37475a", 3) +
      stroke("M0 -12L7 -21", "#ff5d5d", 3),
  },

  stapler: {
    draw: () =>
      fill("M-52 -10H52V0H-52Z", DARK) +
      fill("M-52 -12L-48 -36Q10 -54 52 -38V-26Z", "#e5383b") +
      stroke("M-44 -18L46 -30", "#ffb3b3", 3),
  },
  calculator: {
    // The keys form three rows of four, and the remainder 3 picks the right-hand column for
    // orange. Key 7, for example, is at x = 14.5 and y = -39. Its right edge, 25.5, nearly lines
    // up with the display's at 26.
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
    // The roll is three discs from large to small. The middle is painted, not open, so the
    // background doesn't show through. The loose strip ends at y = 0, where the roll touches the
    // ground.
    draw: () =>
      circle(0, -38, 38, "#f2cc8f") +
      circle(0, -38, 22, "#c98f5f") +
      circle(0, -38, 17, "#fff3d6") +
      fill("M0 0H52L46 -8H0Z", "#f7dca8"),
  },
  marker: {
    synonyms: "felt-pen highlighter",
    // The pen is drawn with its nib at the origin, so the shift places the nib at (-4, -12), near
    // the end of the ink line. The ink comes first so that the nib lies on it. The cap is a
    // separate group, turned by 90 degrees to lie on the ground.
    draw: () =>
      stroke("M-52 -6Q-40 -20 -30 -8T-6 -8", "#38a04a", 10) +
      `<g transform="translate(-4 -12) rotate(42)">${fill("M-7 -6L0 0L7 -6V-20H-7Z", "#38a04a")}${fill("M-8 -18H8L14 -34H-14Z", "#dfe5ec")}${rect(-15, -104, 30, 72, "#38a04a", 5)}${rect(-15, -78, 30, 26, "#ffffff")}</g>` +
      `<g transform="translate(34 -2) rotate(90)">${rect(-13, -16, 26, 38, "#2b7a38", 6)}${rect(8, -12, 6, 26, "#1f5c29", 3)}</g>`,
  },
  stamp: {
    synonyms: "postage-stamp",
    // The perforations are painted discs, one at the top and one at the bottom for each i. Seven
    // steps of 11.3 run from -34 to 33.8, almost the full width of 68. The hills end at -10, the
    // lower edge of the picture.
    draw: () =>
      rect(-34, -84, 68, 84, "#ffffff", 3) +
      repeat(7, (i) => circle(-34 + i * 11.3, -84, 4, "#e6d3b5") + circle(-34 + i * 11.3, 0, 4, "#e6d3b5")) +
      rect(-25, -74, 50, 64, "#8ecae6") +
      fill("M-25 -10L-6 -44L6 -28L14 -38L25 -10Z", "#4d9a5b") +
      circle(12, -60, 6, "#ffd166"),
  },
  glue: {
    synonyms: "glue-bottle",
    // The group is opened and closed as separate strings, so whatever is added between them is
    // turned as well, and the closing tag has to stay last. The nozzle's opening is at the group's
    // origin and lands at (8, -10), near the end of the line of glue.
    draw: () =>
      stroke("M-56 -6Q-40 -20 -26 -6T4 -6", "#ffffff", 11) +
      stroke("M-56 -6Q-40 -20 -26 -6T4 -6", "#dfeaf5", 4) +
      `<g transform="translate(8 -10) rotate(38)">` +
      fill("M-5 0L-10 -26H10L5 0Z", "#ff7b1c") +
      rect(-14, -34, 28, 10, "#ff7b1c", 3) +
      fill("M-22 -96Q-22 -102 -16 -102H16Q22 -102 22 -96V-46Q22 -34 0 -34T-22 -46Z", "#f4f8fc") +
      rect(-22, -84, 44, 30, "#2f7fd1") +
      circle(0, -69, 9, "#ffffff") +
      "</g>",
  },
  whiteboard: {
    draw: () =>
      rect(-58, -92, 116, 72, "#9aa9ba", 4) +
      rect(-53, -87, 106, 62, "#ffffff", 2) +
      stroke("M-40 -44L-20 -60L0 -50L34 -74", "#2f6fde", 4) +
      stroke("M-40 -74H-10", "#e5383b", 4) +
      stroke("M-34 -20L-42 0M34 -20L42 0", "#9aa9ba", 5),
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
    draw: () => stroke("M-34 -12L30 -34", "#ffffff", 15) + stroke("M-46 -2h10M-30 0h14", "#d4dce5", 4),
  },
  eraser: {
    synonyms: "rubber",
    // The blue part repeats the right-hand corners of the pink outline, so the two must be changed
    // together. Its left edge slants from (0, -30) to (10, 0).
    draw: () =>
      fill("M-40 -30H30L42 -18V0H-30L-40 -12Z", "#ff8fab") + fill("M0 -30H30L42 -18V0H10Z", "#4d9de0"),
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
      fill("M-17 -46Q-18 -66 0 -66T17 -46Q8 -54 -17 -46Z", "#5a3420") +
      fill("M-24 -6Q-20 -26 0 -26T24 -6Z", "#ffd166"),
  },
  menu: {
    // The four rows are 13 apart, from -58 to -19. A row has a long dash and a short one, like a
    // dish and its price.
    draw: () =>
      rect(-36, -96, 72, 96, "#8f2d25", 4) +
      rect(-29, -89, 58, 82, "#fff6e5", 2) +
      text("MENÚ", 0, -76, 17, "#8f2d25") +
      repeat(4, (i) => stroke(`M-20 ${-58 + i * 13}H8M16 ${-58 + i * 13}h5`, "#b9a58c", 3.5)),
  },
  receipt: {
    synonyms: "check restaurant-bill the-bill ticket-of-the-shop",
    // The lower edge zigzags between 0 and -8 like torn paper. The last of the four rows is at
    // -46, which leaves room for the amount.
    draw: () =>
      fill("M-28 -96H28V0L19 -8L9 0L0 -8L-9 0L-19 -8L-28 0Z", "#ffffff") +
      repeat(4, (i) => stroke(`M-18 ${-82 + i * 12}H4M12 ${-82 + i * 12}h6`, "#b4c1cf", 3.5)) +
      text("$25", 0, -24, 19, "#e5383b"),
  },
  tip: {
    synonyms: "propina",
    // A coin is a dark oval with a bright one 2 higher, which leaves a thin rim below. The two are
    // paired per coin, so that a later coin covers the rim of an earlier one. With all the dark
    // ovals first, the coins would merge.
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
  passport: {
    // The second disc has the colour of the cover and turns the gold one into a ring 4 wide.
    // Changing the cover means changing that disc too.
    draw: () =>
      rect(-34, -94, 68, 94, "#8f1d2c", 6) +
      circle(0, -56, 18, "#e0aa1e") +
      circle(0, -56, 14, "#8f1d2c") +
      stroke("M-14 -56H14M0 -70V-42M-10 -66Q0 -58 10 -66M-10 -46Q0 -54 10 -46", "#e0aa1e", 2.5) +
      rect(-18, -24, 36, 5, "#e0aa1e", 2),
  },
  "boarding-pass": {
    synonyms: "plane-ticket",
    draw: () =>
      rect(-60, -52, 120, 50, "#ffffff", 6) +
      rect(-60, -52, 120, 14, "#2f6fde", 6) +
      stroke("M28 -38V-2", "#b4c1cf", 2) +
      stroke("M-48 -26H-20M-48 -14H-28", "#b4c1cf", 4) +
      fill("M-8 -14L16 -26L20 -22L10 -14L12 -6L8 -6L2 -11Z", "#2f6fde") +
      stroke("M36 -30v22M42 -30v22M47 -30v22M52 -30v22", DARK, 2.4),
  },
  "credit-card": {
    synonyms: "card-for-paying bank-card",
    draw: () =>
      rect(-52, -66, 104, 66, "#2f6fde", 8) +
      rect(-52, -54, 104, 12, "#1b2b4b") +
      rect(-42, -32, 18, 14, "#ffd166", 3) +
      stroke("M-42 -10H6M18 -10H42", "#cfe0ff", 4),
  },
  wallet: {
    synonyms: "billfold",
    // The banknote comes first, so the wallet hides all but its upper 8 units. The strap reaches x
    // = 52, which is 6 beyond the wallet's edge.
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
      stroke("M0 -46L10 -57M0 -46V-30M0 -46L-14 -42", DARK, 4) +
      rect(-40, -5, 12, 5, DARK) +
      rect(28, -5, 12, 5, DARK),
  },
  atm: {
    synonyms: "cash-machine",
    // The nine keys form a square, the last at x = 6 and y = -42. The banknote comes after the
    // dark slot and covers its lower part, so it seems to come out of it.
    draw: () =>
      rect(-38, -112, 76, 112, "#2f6fde", 6) +
      rect(-28, -102, 56, 34, "#dff4ff", 3) +
      repeat(9, (i) => rect(-14 + (i % 3) * 10, -60 + Math.floor(i / 3) * 9, 8, 7, "#ffffff", 1)) +
      rect(-26, -28, 52, 6, "#1b2b4b") +
      rect(-20, -25, 40, 18, "#7fbf7f", 1) +
      circle(0, -16, 5, "#e3f5d3"),
  },
  "usb-stick": {
    synonyms: "usb",
    draw: () =>
      rect(-18, -66, 36, 66, "#e5383b", 6) +
      rect(-12, -90, 24, 26, "#c9d5e0") +
      rect(-7, -84, 5, 8, DARK) +
      rect(2, -84, 5, 8, DARK),
  },
  tablet: {
    // The column picks the colour, so icons above one another match. Icon 5 is at x = -22 + 2 * 16
    // = 10 and y = -84 + 18 = -66, with the third colour.
    draw: () =>
      rect(-38, -104, 76, 104, DARK, 8) +
      rect(-32, -96, 64, 86, "#8ecae6", 2) +
      repeat(6, (i) =>
        rect(
          -22 + (i % 3) * 16,
          -84 + Math.floor(i / 3) * 18,
          12,
          12,
          ["#ff9f1c", "#38a04a", "#ef476f"][i % 3]!,
          3,
        ),
      ),
  },
  website: {
    synonyms: "web-page",
    draw: () =>
      rect(-58, -84, 116, 84, "#ffffff", 6) +
      rect(-58, -84, 116, 16, "#5b6b80", 6) +
      ["#e5383b", "#ffd166", "#38a04a"].map((c, i) => circle(-48 + i * 11, -76, 3.6, c)).join("") +
      rect(-16, -80, 66, 8, "#dfe5ec", 4) +
      rect(-48, -58, 44, 46, "#8ecae6", 3) +
      stroke("M6 -52H48M6 -40H40M6 -28H48M6 -16H30", "#b4c1cf", 4),
  },

  drill: {
    draw: () =>
      fill("M-44 -72H16V-46H-44Z", "#ffb703") +
      rect(-52, -70, 12, 22, DARK, 3) +
      fill("M-10 -48H14L20 -6H-12Z", "#e08e00") +
      rect(-16, -8, 42, 10, DARK, 3) +
      rect(16, -66, 12, 14, STEEL) +
      stroke("M28 -59H58", "#7f8ea1", 6),
  },
  pliers: {
    // The pivot comes last, because it has to cover the place where handles and jaws meet.
    draw: () =>
      stroke("M-8 -62Q-30 -30 -24 0M8 -62Q30 -30 24 0", "#e5383b", 12) +
      fill("M-16 -60Q-18 -90 -2 -104V-66ZM16 -60Q18 -90 2 -104V-66Z", "#8b9bb0") +
      circle(0, -62, 9, "#5b6b80"),
  },
  "wide-paintbrush": {
    synonyms: "house-painting-brush",
    // The red paint has the same lower edge as the bristles, so it covers their tips completely. A
    // change to that curve belongs in both paths.
    draw: () =>
      rect(-8, -108, 16, 48, "#b97f4f", 8) +
      fill("M-10 -72H10L36 -54H-36Z", "#b97f4f") +
      rect(-38, -56, 76, 14, "#9aa9ba", 3) +
      fill("M-35 -42H35L33 -4Q16 2 0 -3T-33 -4Z", "#f2d9a0") +
      fill("M-34 -20Q-18 -28 0 -20T34 -20L33 -4Q16 2 0 -3T-33 -4Z", "#e5383b"),
  },
  nail: {
    synonyms: "nails-of-metal",
    draw: () => rect(-14, -100, 28, 8, "#7f8ea1", 3) + fill("M-6 -92H6V-18L0 0L-6 -18Z", "#9aa9ba"),
  },
  rope: {
    draw: () => {
      // The paths are kept in variables because each is painted twice, as the rope and as its
      // twisted strands, and the two must match exactly.
      const loops =
        "M-14 -54C-70 -110 -64 4 -14 -46M-14 -54C-54 -92 -50 -10 -14 -46M14 -54C70 -110 64 4 14 -46M14 -54C54 -92 50 -10 14 -46M4 -40Q14 -14 44 -4";
      const turns = "M-12 -64V-36M-3 -66V-34M6 -66V-34M15 -64V-36";
      // Marks of 2 with gaps of 6 along the same path look like a twist. They are 8 wide on
      // strokes of 9 and 10, so a little of the rope shows at the edges.
      const strands = (d: string) =>
        `<path d="${d}" fill="none" stroke="#a8713a" stroke-width="8" stroke-dasharray="2 6"/>`;
      // The loops get their strands before the turns are painted, so the binding lies over the
      // loops and isn't crossed by their marks.
      return stroke(loops, "#d9a066", 9) + strands(loops) + stroke(turns, "#e3b27c", 10) + strands(turns);
    },
  },
  key: {
    draw: () =>
      circle(-28, -36, 24, "#ffc933") +
      circle(-34, -36, 9, "#a8741a") +
      rect(-8, -42, 62, 12, "#ffc933", 3) +
      rect(28, -32, 8, 16, "#ffc933") +
      rect(42, -32, 8, 12, "#ffc933"),
  },

  "steering-wheel": {
    // The rim is raw markup because it is a circle with a stroke and no fill, which leaves the
    // space between the spokes open. The hub comes last and hides where the spokes meet.
    draw: () =>
      `<circle cx="0" cy="-48" r="42" fill="none" stroke="#2d3748" stroke-width="12"/>${stroke("M-36 -52H36M0 -48V-12", "#4a5568", 13)}${circle(0, -48, 14, "#8b9bb0")}`,
  },
  engine: {
    synonyms: "motor",
    draw: () =>
      rect(-40, -60, 80, 46, "#7f8ea1", 6) +
      rect(-30, -76, 60, 18, "#e5383b", 4) +
      rect(-56, -50, 18, 26, "#5b6b80", 4) +
      circle(50, -34, 15, "#5b6b80") +
      circle(50, -34, 6, "#c9d5e0") +
      repeat(4, (i) => rect(-32 + i * 18, -52, 8, 30, "#5b6b80", 2)) +
      rect(-32, -14, 16, 14, "#37475a") +
      rect(16, -14, 16, 14, "#37475a"),
  },
  brake: {
    synonyms: "brakes brake-pedal",
    draw: () =>
      stroke("M18 -100L-6 -44", "#7f8ea1", 10) +
      fill("M-40 -44H26L14 -8H-50Z", "#37475a") +
      repeat(4, (i) => stroke(`M${-38 + i * 16} -36l-8 20`, "#c9d5e0", 4)),
  },
  "seat-belt": {
    synonyms: "seatbelt safety-belt",
    box: { x: -56, y: -122, width: 112, height: 122 },
    // A person's y becomes 62 + 0.56 * y, and the clip cuts at y = 0, so what lies below about
    // -111 in the person's own units is hidden. The clip is on the outer group, which keeps it in
    // the drawing's units. Seat, person, belt and buckle have to stay in this order for the belt
    // to lie across the body.
    draw: () =>
      rect(-24, -122, 48, 34, "#4a5a72", 12) +
      fill("M-50 0L-44 -78Q-42 -92 -28 -92H28Q42 -92 44 -78L50 0Z", "#5f7290") +
      `<clipPath id="belted"><path d="M-60 -130H60V0H-60Z"/></clipPath><g clip-path="url(#belted)"><g transform="translate(0 62) scale(.56)">${drawPerson(PEOPLE.ana!.looks[0]!, { far: [14, 6], near: [14, 6] }).svg}</g></g>` +
      stroke("M-19 -52L17 -9M-20 -9H17", "#1b2330", 7) +
      stroke("M-19 -52L-34 -80", "#1b2330", 6) +
      rect(11, -18, 16, 14, "#e5383b", 3),
  },
  headlight: {
    synonyms: "headlights car-light",
    // The beams are partly transparent and come after the car, so its front shows through. The
    // lamps follow them and keep their full colour. The beams reach y = 26 and x = 112 on either
    // side, well beyond the car itself.
    draw: () =>
      fill("M-44 -62L-32 -92H32L44 -62Z", "#2d3b52") +
      fill("M-38 -64L-28 -86H28L38 -64Z", "#a9defa") +
      rect(-50, -12, 18, 16, "#222b38", 4) +
      rect(32, -12, 18, 16, "#222b38", 4) +
      fill("M-60 -8V-46Q-60 -66 -40 -66H40Q60 -66 60 -46V-8Q60 -4 54 -4H-54Q-60 -4 -60 -8Z", "#2f6fde") +
      rect(-20, -36, 40, 16, "#1d3f80", 5) +
      `<g opacity=".72">${fill("M-57 -42L-112 26H-32L-27 -34ZM57 -42L112 26H32L27 -34Z", "#ffe45e")}</g>` +
      [-42, 42].map((x) => circle(x, -38, 17, "#ffffff") + circle(x, -38, 13, "#ffd23f")).join(""),
  },
  windshield: {
    synonyms: "windscreen",
    draw: () =>
      fill("M-58 -10L-40 -64H40L58 -10Z", "#37475a") +
      fill("M-50 -14L-35 -58H35L50 -14Z", "#bfe6ff") +
      stroke("M-20 -14L6 -46M16 -14L40 -40", "#37475a", 4),
  },
  "car-trunk": {
    synonyms: "trunk car-boot",
    draw: () =>
      fill("M-48 -62L-30 -100H30L48 -62Z", "#c1121f") +
      fill("M-56 -20V-54H56V-20Q56 -10 46 -10H-46Q-56 -10 -56 -20Z", "#e5383b") +
      rect(-44, -64, 88, 18, "#2d3748") +
      rect(-30, -60, 26, 18, "#b97f4f", 3) +
      rect(4, -62, 22, 20, "#4d9de0", 3) +
      rect(-16, -32, 32, 12, "#ffffff", 2) +
      circle(-38, -4, 9, "#222b38") +
      circle(38, -4, 9, "#222b38"),
  },
  "license-plate": {
    synonyms: "licence-plate number-plate",
    draw: () =>
      rect(-62, -42, 124, 40, "#2f6fde", 6) +
      rect(-57, -37, 114, 30, "#ffffff", 3) +
      text("CJX 482", 0, -22, 24, "#1b2b4b"),
  },
  "car-tire": {
    synonyms: "car-wheel",
    draw: () =>
      circle(0, -50, 50, "#222b38") +
      circle(0, -50, 32, "#c9d5e0") +
      repeat(5, (i) => {
        // Five spokes are 72 degrees apart. Subtracting a quarter turn makes the first one point
        // straight up, since y grows downwards.
        const angle = (i * 2 * Math.PI) / 5 - Math.PI / 2;
        // The lower-case l makes the end relative to the hub. The second spoke becomes "l26.6
        // -8.7". Rounding keeps the path short: without it the first spoke's x would be about
        // 1.7e-15 instead of 0.0. At a length of 28 the spokes stay inside the rim's 32.
        return stroke(
          `M0 -50l${(28 * Math.cos(angle)).toFixed(1)} ${(28 * Math.sin(angle)).toFixed(1)}`,
          "#7f8ea1",
          9,
        );
      }) +
      circle(0, -50, 9, "#5b6b80"),
  },
  "car-door": {
    draw: () =>
      fill("M-50 -4V-50L-20 -104H46V-4Z", "#e5383b") +
      fill("M-38 -54L-14 -96H38V-54Z", "#bfe6ff") +
      rect(18, -42, 20, 6, "#37475a", 3),
  },
  "car-battery": {
    // The terminals come first, so the lid covers their lower ends. The minus is an en dash, which
    // is wider than a hyphen and suits the plus better.
    draw: () =>
      rect(-38, -82, 18, 16, "#e5383b", 3) +
      rect(20, -82, 18, 16, "#1b2330", 3) +
      rect(-56, -72, 112, 18, "#5b6b80", 4) +
      rect(-52, -58, 104, 58, "#37475a", 5) +
      text("+", -29, -30, 38, "#ffffff") +
      text("–", 29, -30, 38, "#ffffff"),
  },
  "rear-view-mirror": {
    draw: () =>
      stroke("M0 -106V-78", "#37475a", 8) +
      rect(-64, -82, 128, 50, "#37475a", 22) +
      rect(-57, -75, 114, 36, "#bfe6ff", 16) +
      fill("M-34 -39L-5 -62H5L34 -39Z", "#7f8ea1") +
      rect(-11, -60, 22, 13, "#e5383b", 4),
  },
  "windshield-wiper": {
    synonyms: "windshield-wipers wiper",
    draw: () => {
      // The pale shape is the swept part of the glass: both its corners are about 44 from the
      // pivot at (x, -10), which matches the radius of the arc. The blade's middle is close to the
      // arm's end at (x + 16, -34).
      const wiper = (x: number) =>
        fill(`M${x} -10L${x - 34} -38A44 44 0 0 1 ${x + 32} -40Z`, "#e9f8ff") +
        stroke(`M${x} -10L${x + 16} -34`, "#1b2330", 4) +
        stroke(`M${x + 3} -25L${x + 31} -46`, "#1b2330", 7);
      // The multiplications with remainders scatter the drops yet give the same picture on every
      // run: i = 1 lands at (-13, -63) and i = 3 at (-39, -61). The wipers come afterwards, so
      // their swept areas cover any part of a drop inside them.
      return (
        fill("M-88 4L-66 -76Q-62 -90 -48 -90H48Q62 -90 66 -76L88 4Z", "#e5383b") +
        fill("M-72 -8L-56 -70Q-54 -78 -46 -78H46Q54 -78 56 -70L72 -8Z", "#8fc7ec") +
        repeat(13, (i) =>
          fill(`M${-50 + ((i * 37) % 100)} ${-74 + ((i * 11) % 20)}q5 8 0 10q-5 -2 0 -10Z`, "#2f7fd1"),
        ) +
        wiper(-28) +
        wiper(28) +
        rect(-80, -8, 160, 12, "#b5202a", 4)
      );
    },
  },
  "car-hood": {
    synonyms: "open-hood car-bonnet",
    draw: () =>
      fill("M-46 -56L-36 -104H36L46 -56Z", "#1d4fae") +
      rect(-42, -66, 84, 20, "#2d3748") +
      rect(-24, -76, 48, 26, "#7f8ea1", 4) +
      rect(-14, -82, 28, 8, "#e5383b", 3) +
      fill("M-58 -18V-50H58V-18Q58 -10 48 -10H-48Q-58 -10 -58 -18Z", "#2f6fde") +
      circle(-42, -34, 9, "#ffe066") +
      circle(42, -34, 9, "#ffe066") +
      rect(-24, -38, 48, 12, "#1b2330", 3) +
      circle(-38, -4, 9, "#222b38") +
      circle(38, -4, 9, "#222b38"),
  },
  "exhaust-pipe": {
    synonyms: "exhaust tailpipe",
    // The puffs of smoke grow from 10 to 14 to 18 and get paler as they rise to the right, away
    // from the pipe. The dark oval at the pipe's end makes it look open.
    draw: () =>
      fill("M-96 -66V-106H-66Q-50 -104 -34 -66Z", "#e5383b") +
      fill("M-96 -68V-98H-68Q-56 -96 -46 -68Z", "#bfe6ff") +
      fill("M-96 -18V-68H-16Q2 -66 4 -48V-18Z", "#e5383b") +
      rect(-12, -56, 16, 15, "#ffd166", 4) +
      rect(-30, -30, 38, 12, "#c9d5e0", 5) +
      circle(-62, -18, 22, "#222b38") +
      circle(-62, -18, 10, "#c9d5e0") +
      stroke("M-30 -9H18", "#6b7a8f", 13) +
      oval(23, -9, 4, 7, "#1b2330") +
      circle(42, -14, 10, "#8d99a8") +
      circle(58, -26, 14, "#a5b1bf") +
      circle(78, -46, 18, "#bcc7d3"),
  },
  "fuel-tank": {
    synonyms: "gas-tank fuel-gauge",
    draw: () =>
      rect(-56, -66, 112, 66, "#8d99a8", 18) +
      rect(-48, -58, 96, 50, "#eef3f8", 12) +
      fill("M-48 -36Q-24 -44 0 -36T48 -36V-20Q48 -8 36 -8H-36Q-48 -8 -48 -20Z", "#ff9f1c") +
      stroke("M40 -62V-84L54 -96", "#8d99a8", 13) +
      stroke("M58 -100L72 -112Q92 -122 92 -96V-30", "#33415c", 7) +
      fill("M50 -106L62 -92L78 -106L66 -122Z", "#e5383b"),
  },

  tambourine: {
    draw: () =>
      circle(0, -52, 52, "#b5722f") +
      circle(0, -52, 40, "#fff3dc") +
      repeat(8, (i) => {
        // Eight jingles are 45 degrees apart. The extra eighth of a half turn, 22.5 degrees, keeps
        // them off the exact top, bottom and sides.
        const angle = (i * Math.PI) / 4 + Math.PI / 8;
        // The distance 46 is halfway between the skin's radius of 40 and the rim's 52, so the
        // jingles sit in the middle of the frame. The first is at about (42.5, -34.4).
        const [x, y] = [46 * Math.cos(angle), -52 + 46 * Math.sin(angle)];
        return circle(x, y, 9, "#ffc933") + circle(x, y, 4, "#d89a12");
      }),
  },
  xylophone: {
    synonyms: "marimba",
    // From bar to bar the top drops by 5 and the height shrinks by 10, so their middles all stay
    // at y = -44: the last starts at -59 and is 30 high. There is one colour for each of the six
    // bars; a seventh would have none, and the exclamation mark would hide that from the type
    // checker.
    draw: () =>
      stroke("M-62 -72L62 -56M-62 -16L62 -32", "#8a5a2b", 7) +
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
      stroke("M-8 -34L44 -104", "#5b3a1c", 4) +
      circle(-8, -34, 8, "#37475a"),
  },
  "musical-triangle": {
    // The path isn't closed: it starts at x = -14 and ends at 8, which leaves the gap at the
    // bottom of the instrument.
    draw: () =>
      stroke("M-14 -8H-50L0 -92L50 -8H8", "#8fa0b3", 9) +
      stroke("M0 -92V-108", "#e5383b", 4) +
      stroke("M20 -24L66 -58", "#5b6b80", 6),
  },
  "jump-rope": {
    synonyms: "skipping-rope",
    // The handles are painted over the rope's ends at y = -76 and reach down to -72, so the joints
    // are hidden.
    draw: () =>
      stroke("M-38 -76C-70 22 70 22 38 -76", "#e5383b", 6) +
      rect(-45, -108, 13, 36, "#2f6fde", 5) +
      rect(32, -108, 13, 36, "#2f6fde", 5),
  },
  "computer-screen": {
    draw: () =>
      rect(-64, -104, 128, 82, "#37475a", 7) +
      rect(-57, -97, 114, 66, "#4db8f0", 3) +
      fill("M-57 -97H10L-57 -48Z", "#8fd6fa") +
      rect(-8, -22, 16, 16, "#7f8ea1") +
      rect(-32, -8, 64, 8, "#7f8ea1", 4),
  },
  doll: {
    // The hair is a larger disc behind the face. Its centre is 4 higher, so it shows 9 at the top
    // but hardly at all under the chin.
    draw: () =>
      fill("M-26 -6L-12 -56H12L26 -6Z", "#ff85b3") +
      circle(0, -74, 22, "#8a4b2a") +
      circle(0, -70, 17, "#f8d3b0") +
      circle(-6, -70, 2.4, "#3a2c2c") +
      circle(6, -70, 2.4, "#3a2c2c") +
      stroke("M-5 -62q5 5 10 0", "#9a3b3b", 2.4) +
      stroke("M-12 -50L-28 -32M12 -50L28 -32", "#f8d3b0", 7) +
      rect(-12, -6, 8, 8, "#f8d3b0") +
      rect(4, -6, 8, 8, "#f8d3b0"),
  },
  blocks: {
    synonyms: "toy-blocks building-blocks",
    // The letters take the middle of their block as position: the block from -44 to -4 has its
    // letter at x = -24. Moving a block means moving its letter too.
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
      fill("M-50 -20V-36L-26 -40L-14 -60H22L34 -40H50V-20Z", "#ffb703") +
      fill("M-20 -42L-12 -54H2V-42ZM8 -42V-54H20L27 -42Z", "#dff4ff") +
      circle(-28, -14, 14, "#37475a") +
      circle(28, -14, 14, "#37475a") +
      circle(-28, -14, 6, "#ef476f") +
      circle(28, -14, 6, "#ef476f"),
  },
  piano: {
    draw: () =>
      rect(-56, -84, 112, 44, "#2d2a32", 6) +
      rect(-60, -44, 120, 14, "#ffffff") +
      repeat(14, (i) => rect(-53 + i * 8, -44, 4, 8, "#111111")) +
      rect(-60, -32, 120, 8, "#2d2a32") +
      rect(-52, -24, 10, 24, "#2d2a32") +
      rect(42, -24, 10, 24, "#2d2a32"),
  },
  treasure: {
    synonyms: "treasure-chest",
    // The gold and the jewels come after the open lid but before the front of the chest, which
    // hides their lower edge so that they seem to lie inside.
    draw: () =>
      fill("M-50 -40Q-46 -84 0 -84T50 -40Z", "#8a5a3b") +
      fill("M-44 -42Q-20 -66 0 -58Q24 -68 44 -42Z", "#ffd23f") +
      circle(-20, -52, 8, "#e5383b") +
      circle(14, -54, 7, "#2f6fde") +
      rect(-50, -42, 100, 42, "#a9713f", 3) +
      rect(-50, -42, 100, 6, "#e0aa1e") +
      rect(-9, -40, 18, 20, "#e0aa1e", 3),
  },
  weapon: {
    synonyms: "weapons cannon",
    draw: () =>
      fill("M-52 -62L44 -74V-44L-52 -26Z", "#4a5568") +
      circle(-40, -44, 20, "#4a5568") +
      circle(-10, -20, 20, "#8a5a3b") +
      circle(-10, -20, 7, "#dba873") +
      circle(62, -58, 8, "#2d3748"),
  },
  "remote-key": {
    synonyms: "car-key",
    // The blade starts at x = 4 and the case, painted later, reaches x = 10, so the joint is
    // covered.
    draw: () =>
      `<circle cx="-64" cy="-34" r="15" fill="none" stroke="#8b9bb0" stroke-width="6"/>` +
      fill("M4 -42H62L72 -33L62 -24H56L52 -18L46 -24L40 -18L34 -24L28 -18L22 -24H4Z", "#9fb0c3") +
      stroke("M8 -35H60", "#d5dee8", 3) +
      rect(-52, -58, 62, 48, "#2d3748", 18) +
      circle(-32, -34, 8, "#e5383b") +
      circle(-10, -34, 8, "#38a04a"),
  },
  stretcher: {
    draw: () =>
      rect(-62, -48, 124, 12, "#ffffff", 6) +
      rect(-56, -60, 26, 14, "#dff4ff", 6) +
      rect(-68, -40, 136, 7, "#e5383b", 3) +
      stroke("M-40 -34L40 -8M40 -34L-40 -8", STEEL, 5) +
      circle(-42, -5, 6, DARK) +
      circle(42, -5, 6, DARK),
  },
  cold: {
    synonyms: "cold-illness flu handkerchief tissue",
    // The oval comes last to hide the tissue's straight lower edge at y = -34, which makes it seem
    // to come out of an opening.
    draw: () =>
      rect(-40, -34, 80, 34, "#8ecae6", 6) +
      fill("M-24 -34Q-30 -70 -8 -64Q2 -84 14 -66Q34 -70 24 -34Z", "#ffffff") +
      oval(0, -34, 26, 5, "#4d9de0"),
  },
  trap: {
    draw: () =>
      rect(-50, -12, 100, 12, "#a9713f", 3) +
      stroke("M-30 -12V-40H30V-12", "#8b9bb0", 5) +
      circle(0, -20, 8, "#ffd23f"),
  },
};
