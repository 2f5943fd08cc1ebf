/*
 * Builds SVG markup for kitchen things, food containers and drinks. Things that share a shape go
 * through one helper that takes colors, or a ready piece of markup in the case of the wine glass,
 * and the table entries only supply those values. Everything is string concatenation in paint
 * order, back to front, so moving a term can hide a part. Things stand near y = 0 and reach up
 * into negative y, roughly centered on x = 0.
 */
import { circle, filledPath, move, oval, rect, repeat, strokedPath } from "../svg.ts";
import type { OwnDrawings } from "./own-drawings.ts";

/**
 * This is a lighter shade than the constant of the same name in health-and-emergencies.ts, so the
 * two can't be merged without changing pictures.
 */
const STEEL = "#dfe5ec";

const DARK = "#37475a";

/**
 * The cap reaches down to -96 and so overlaps the neck, which starts at -100. The label is exactly
 * as wide as the body, from -20 to 20, and has to change along with it.
 */
const bottle = (glass: string, label: string, cap: string) =>
  filledPath("M-9 -100H9V-74Q20 -66 20 -52V-6Q20 0 14 0H-14Q-20 0 -20 -6V-52Q-20 -66 -9 -74Z", glass) +
  rect(-11, -108, 22, 12, cap, 3) +
  rect(-20, -46, 40, 28, label, 1) +
  strokedPath("M-12 -58V-50", "#ffffff", 4);

/**
 * The filling stays 4 inside the glass at the sides and the bottom (-28 to -24, and -54 + 50 =
 * -4), so the glass remains visible around it.
 */
const jar = (filling: string, lid: string) =>
  rect(-28, -66, 56, 66, "#e6f3fa", 10) +
  rect(-24, -54, 48, 50, filling, 8) +
  rect(-26, -78, 52, 14, lid, 4) +
  rect(-18, -42, 36, 22, "#fff8e8", 3);

/**
 * The content follows the slanting walls just inside them: at y = -36 the glass is about 19.35
 * wide on each side of the middle and the content 19. A new fill height needs new x values too.
 */
const shaker = (content: string, holes: string) =>
  filledPath("M-16 -62H16L24 0H-24Z", "#eef4f8") +
  filledPath("M-19 -36H19L23 -3H-23Z", content) +
  filledPath("M-17 -62Q-17 -82 0 -82T17 -62Z", "#9aa8b8") +
  [-6, 0, 6].map((x) => circle(x, -71, 2, holes)).join("");

/**
 * The body and the opening share the curve through 0, -75, so they meet without a gap. If one
 * changes, the other must change with it.
 */
const sack = (label: string) =>
  filledPath("M-30 -80L-36 0H36L30 -80Q0 -70 -30 -80Z", "#f5ead6") +
  filledPath("M-30 -80Q0 -94 30 -80Q0 -70 -30 -80Z", "#e2d0ac") +
  rect(-22, -56, 44, 34, label, 5);

/**
 * The two circles make a slice of fruit with a rim of 17 - 12 = 5. The straw is last, so it stays
 * visible in front of the drink.
 */
const juice = (fruit: string, flesh: string) =>
  filledPath("M-28 -86H28L21 0H-21Z", "#e6f3fa") +
  filledPath("M-26 -68H26L20 -4H-20Z", fruit) +
  circle(26, -86, 17, fruit) +
  circle(26, -86, 12, flesh) +
  strokedPath("M-6 -100L6 -20", "#ef476f", 5);

/**
 * Here wine is finished markup, not a color. It lands between the inside of the glass and the
 * white highlight, so the shine stays on top, and an empty string leaves the glass empty.
 */
const wineGlass = (wine: string) =>
  filledPath("M-25 -106H25Q36 -50 5 -43V-9Q20 -7 22 0H-22Q-20 -7 -5 -9V-43Q-36 -50 -25 -106Z", "#c6e3f1") +
  filledPath("M-22 -102H22Q31 -52 0 -47T-22 -102Z", "#e9f6fc") +
  wine +
  strokedPath("M-17 -94Q-22 -76 -17 -64", "#ffffff", 4);

export const KITCHEN: OwnDrawings = {
  stove: {
    synonyms: "oven cooker hob",
    draw: () =>
      rect(-44, -96, 88, 96, STEEL, 6) +
      rect(-36, -64, 72, 50, DARK, 6) +
      rect(-30, -58, 60, 30, "#f4a261", 4) +
      rect(-32, -74, 64, 5, "#8b9bb0", 2) +
      [-32, -16, 16, 32].map((x) => circle(x, -85, 5, DARK)).join("") +
      rect(-38, -102, 30, 6, DARK, 2) +
      rect(8, -102, 30, 6, DARK, 2),
  },
  fridge: {
    synonyms: "refrigerator freezer",
    // The body ends at -122 + 120 = -2, and the feet from -4 to 0 carry it down to the ground.
    draw: () =>
      rect(-32, -122, 64, 120, "#e8eef4", 7) +
      rect(-32, -82, 64, 3, "#b4c1cf") +
      rect(-25, -106, 5, 18, "#8b9bb0", 2) +
      rect(-25, -72, 5, 28, "#8b9bb0", 2) +
      rect(-28, -4, 10, 4, DARK) +
      rect(18, -4, 10, 4, DARK),
  },
  // The middle shelf is empty, for what a picture line puts into the fridge.
  "open-fridge": {
    // The free space runs from -89, under the upper shelf, to -44, so it is 45 high. The door is
    // slanted as if swung open, and its bottles rise by 1 each (-72, -73, -74) to follow its
    // slanting shelf. The shelf fronts come last and hide the feet of the bottles.
    draw: () =>
      rect(-34, -124, 68, 122, "#d3dee8", 6) +
      rect(-28, -118, 56, 110, "#f1fbff", 3) +
      [-92, -44].map((y) => rect(-28, y, 56, 3, "#a9b8c8")).join("") +
      circle(-18, -99, 7, "#e5383b") +
      circle(-3, -99, 7, "#38a04a") +
      rect(11, -112, 10, 20, "#ffd166", 2) +
      rect(-24, -30, 22, 22, "#f4a261", 3) +
      rect(4, -34, 18, 26, "#8ecae6", 3) +
      filledPath("M-34 -124L-74 -114V10L-34 -2Z", "#b9c8d6") +
      filledPath("M-39 -116L-69 -108V0L-39 -9Z", "#e6eff6") +
      ["#e5383b", "#ffd166", "#38a04a"]
        .map((color, i) => rect(-65 + i * 9, -72 - i, 7, 20, color, 2))
        .join("") +
      filledPath("M-69 -56L-39 -60V-52L-69 -47Z", "#a9b8c8") +
      filledPath("M-69 -16L-39 -22V-14L-69 -7Z", "#a9b8c8"),
  },
  microwave: {
    // The remainder picks one of two columns and the rounded-down half picks one of three rows: i
    // = 3 gives x = 44 and y = -26.
    draw: () =>
      rect(-56, -64, 112, 62, "#d4dce5", 6) +
      rect(-48, -56, 70, 46, DARK, 4) +
      rect(-42, -50, 58, 34, "#ffe8a3", 3) +
      rect(30, -56, 18, 10, "#9ff0c0", 2) +
      repeat(6, (i) => circle(34 + (i % 2) * 10, -36 + Math.floor(i / 2) * 10, 3, "#6c7b8e")),
  },
  sink: {
    synonyms: "washbasin basin kitchen-sink",
    // The sink is drawn with its rim near -56 and its foot at y = 24. Moving the whole group up by
    // 24 puts the foot on the ground, so the numbers inside are not final positions.
    draw: () =>
      move(
        0,
        -24,
        filledPath("M-52 -50H52Q50 -16 26 -14H-26Q-50 -16 -52 -50Z", "#f4f7fa") +
          rect(-58, -56, 116, 9, "#c9d5e0", 4) +
          filledPath("M-14 -14H14L10 24H-10Z", "#dfe7ee") +
          strokedPath("M0 -56V-84Q0 -94 12 -94T24 -84V-78", "#8b9bb0", 8) +
          circle(-22, -62, 6, "#e5383b") +
          circle(38, -62, 6, "#2f6fde") +
          strokedPath("M24 -70V-58", "#4db8f0", 5),
      ),
  },
  faucet: {
    synonyms: "tap",
    draw: () =>
      strokedPath("M-30 -60H16Q34 -60 34 -40V-30", "#9aa9ba", 18) +
      rect(-40, -74, 14, 30, "#7f8ea1", 3) +
      rect(-4, -86, 8, 22, "#7f8ea1", 2) +
      rect(-20, -92, 40, 9, "#e5383b", 4) +
      filledPath("M34 -20Q46 -2 34 0Q22 -2 34 -20Z", "#4db8f0"),
  },
  dishwasher: {
    // Each ring is made of two half arcs, because an SVG arc that ends where it starts draws
    // nothing. Both rings are centered on 0, -34, with radii 18 and 9.
    draw: () =>
      rect(-42, -92, 84, 92, STEEL, 6) +
      rect(-42, -92, 84, 18, "#c3cedb", 6) +
      rect(-22, -70, 44, 6, "#8b9bb0", 3) +
      rect(18, -87, 16, 7, "#9ff0c0", 2) +
      strokedPath(
        "M-18 -34a18 18 0 1 0 36 0a18 18 0 1 0 -36 0M-9 -34a9 9 0 1 0 18 0a9 9 0 1 0 -18 0",
        "#8ecae6",
        4,
      ),
  },
  toaster: {
    // The slices end at -62, exactly where the body begins. They reach from -30 to 30, within the
    // flat part of its top, which the corner radius of 14 limits to -32 to 32.
    draw: () =>
      filledPath("M-30 -62Q-30 -82 -16 -82T-4 -62ZM2 -62Q2 -82 16 -82T30 -62Z", "#d99a4e") +
      rect(-46, -62, 92, 56, "#e76f51", 14) +
      rect(46, -46, 8, 14, DARK, 3) +
      rect(-40, -6, 14, 6, DARK) +
      rect(26, -6, 14, 6, DARK),
  },
  blender: {
    synonyms: "mixer",
    // The drink is drawn a little narrower than the jar at each height, so a strip of glass shows
    // beside it. The lid overlaps the jar's top edge by 2.
    draw: () =>
      filledPath("M-24 -100H24L18 -38H-18Z", "#d9f2ff") +
      filledPath("M-21 -74H21L18 -40H-18Z", "#ff85b3") +
      filledPath("M-20 -38H20L26 0H-26Z", "#5b6b80") +
      circle(0, -16, 7, "#ffd166") +
      rect(-26, -108, 52, 10, DARK, 4),
  },
  kettle: {
    draw: () =>
      filledPath("M-34 -60Q-30 -78 0 -78T34 -60L42 -6Q42 0 34 0H-34Q-42 0 -42 -6Z", "#8fb8d8") +
      filledPath("M38 -44L62 -66L66 -58L42 -24Z", "#8fb8d8") +
      strokedPath("M-26 -74Q-26 -104 0 -104T26 -74", DARK, 7) +
      circle(0, -80, 6, DARK),
  },
  pot: {
    synonyms: "saucepan cooking-pot",
    // The lid's flat edge lies at -58, on top of the rim, and the knob follows last so that it
    // sits in front of the lid.
    draw: () =>
      rect(-42, -52, 84, 50, "#9aa9ba", 8) +
      rect(-46, -58, 92, 8, "#7f8ea1", 4) +
      strokedPath("M-44 -38H-58M44 -38H58", DARK, 8) +
      filledPath("M-40 -58Q0 -84 40 -58Z", "#c9d5e0") +
      circle(0, -76, 6, DARK),
  },
  pan: {
    synonyms: "frying-pan-empty",
    // The handle starts at 26, while the pan reaches -16 + 46 = 30, so the two overlap and no gap
    // shows.
    draw: () =>
      oval(-16, -12, 46, 12, "#2d3748") + oval(-16, -15, 42, 9, "#4a5568") + rect(26, -18, 56, 9, DARK, 4),
  },
  fork: {
    draw: () =>
      rect(-5, -50, 10, 50, "#aebccb", 5) +
      filledPath("M-17 -100H-11V-74H-5V-100H5V-74H11V-100H17V-66Q17 -50 0 -48Q-17 -50 -17 -66Z", "#aebccb"),
  },
  plate: {
    synonyms: "dish",
    // The gray oval has the same size as the white one but lies 5 lower, which leaves a visible
    // thickness at the front. The inner pair touches at the bottom (-26 + 15 = -24 + 13 = -11) and
    // differs by 4 at the top, so the shadow appears only at the back.
    draw: () =>
      oval(0, -22, 62, 24, "#b9c7d6") +
      oval(0, -27, 62, 24, "#ffffff") +
      oval(0, -26, 42, 15, "#dbe5ee") +
      oval(0, -24, 40, 13, "#f4f7fa"),
  },
  bowl: {
    draw: () =>
      filledPath("M-48 -48H48Q46 -6 14 -4H-14Q-46 -6 -48 -48Z", "#4d9de0") +
      rect(-16, -6, 32, 6, "#3a7fbd", 2) +
      oval(0, -48, 48, 8, "#7fbcf0"),
  },
  cup: {
    synonyms: "mug",
    draw: () =>
      rect(-32, -64, 60, 62, "#e76f51", 10) +
      strokedPath("M28 -50Q52 -50 50 -34T28 -18", "#e76f51", 9) +
      oval(-2, -62, 28, 6, "#8c4a3a"),
  },
  glass: {
    synonyms: "empty-glass drinking-glass",
    draw: () =>
      filledPath("M-28 -86H28L21 0H-21Z", "#cfe9f8") +
      strokedPath("M-28 -86H28", "#ffffff", 4) +
      strokedPath("M-19 -76L-15 -14", "#ffffff", 5),
  },
  bottle: { synonyms: "wine-bottle", draw: () => bottle("#4f8a5b", "#fff3d6", "#a33b3b") },
  "water-bottle": { draw: () => bottle("#a9dcf7", "#2f6fde", "#2f6fde") },
  "olive-oil": { synonyms: "oil", draw: () => bottle("#c9b434", "#5c7a35", "#3c5223") },
  vinegar: { draw: () => bottle("#8c4a3a", "#fff3d6", "#3a2c2c") },
  "wine-glass": { synonyms: "empty-wine-glass", draw: () => wineGlass("") },
  "red-wine": {
    synonyms: "wine glass-of-wine",
    // The flat top of the wine is at -78, well below the rim at -106. The white wine repeats this
    // path, so a change of level belongs in both.
    draw: () => wineGlass(filledPath("M-27 -78H27Q24 -50 0 -48T-27 -78Z", "#b3123f")),
  },
  "white-wine": { draw: () => wineGlass(filledPath("M-27 -78H27Q24 -50 0 -48T-27 -78Z", "#f5e28a")) },
  "orange-juice": { draw: () => juice("#ff9f1c", "#ffd08a") },
  lemonade: { draw: () => juice("#ffe45c", "#fff6c2") },
  ketchup: { draw: () => bottle("#e5383b", "#ffffff", "#ffffff") },
  mustard: { draw: () => bottle("#ffc933", "#a8741a", "#e5383b") },
  mayonnaise: { synonyms: "mayo", draw: () => jar("#fdf6dc", "#2f6fde") },
  jam: { synonyms: "marmalade", draw: () => jar("#c9184a", "#e5383b") },
  sauce: {
    synonyms: "salsa",
    draw: () =>
      filledPath("M-46 -40H46Q42 -2 12 0H-12Q-42 -2 -46 -40Z", "#6b4b3a") +
      oval(0, -40, 46, 10, "#d62828") +
      circle(-14, -41, 4, "#38a04a") +
      circle(12, -39, 4, "#ffd166"),
  },
  sugar: {
    draw: () =>
      rect(-30, -26, 28, 26, "#ffffff", 3) +
      rect(4, -26, 28, 26, "#f4f7fa", 3) +
      rect(-14, -54, 28, 26, "#ffffff", 3) +
      strokedPath("M-30 -26H-2V0M4 -26H32M-14 -54H14V-28", "#cfdbe6", 2.5),
  },
  flour: {
    // The ear of grain is white and would hardly show on the pale sack. It has to stay within the
    // label, which spans -56 to -22.
    draw: () =>
      sack("#f0c36d") + strokedPath("M0 -26V-50M0 -40l-8 -8M0 -40l8 -8M0 -32l-8 -8M0 -32l8 -8", "#ffffff", 3),
  },
  "pepper-shaker": { synonyms: "black-pepper", draw: () => shaker("#3b3b40", "#222222") },
  "salt-shaker": { draw: () => shaker("#ffffff", "#5b6b80") },
  spice: {
    synonyms: "spices",
    // The order of the list is the paint order. The bowl with foot 12 stands lower and comes last,
    // so it overlaps its neighbors: it spans -40 to 40, while the left one ends at -8. Within a
    // bowl the powder comes first, and the rim, 2 higher than the powder's base, hides that base.
    draw: () =>
      [
        { x: -48, foot: 0, powder: "#d1432b" },
        { x: 48, foot: 0, powder: "#e8a317" },
        { x: 0, foot: 12, powder: "#7a4a24" },
      ]
        .map(
          ({ x, foot, powder }) =>
            filledPath(`M${x - 34} ${foot - 34}Q${x - 8} ${foot - 72} ${x + 34} ${foot - 34}Z`, powder) +
            filledPath(
              `M${x - 40} ${foot - 36}H${x + 40}Q${x + 34} ${foot} ${x} ${foot}T${x - 40} ${foot - 36}Z`,
              "#f4f1e6",
            ),
        )
        .join(""),
  },
  napkin: {
    draw: () =>
      filledPath("M-40 -8L0 -70L40 -8Q0 8 -40 -8Z", "#ef476f") +
      filledPath("M0 -70L-12 -4Q0 0 12 -4Z", "#ff8fab"),
  },
  tablecloth: {
    // Each T mirrors the previous control point, so the hem swings down and up by turns. Changing
    // the first curve changes all the waves after it. The stripes are 8 wide at a step of 19, the
    // last one from 43 to 51.
    draw: () =>
      rect(-52, -64, 104, 8, "#c4895a") +
      filledPath("M-58 -68H58L64 -22Q52 -12 42 -22T20 -22T-2 -22T-24 -22T-46 -22T-64 -22Z", "#ef476f") +
      repeat(6, (i) => rect(-52 + i * 19, -68, 8, 44, "#ffffff")) +
      rect(-44, -22, 7, 22, "#8a5a3b") +
      rect(37, -22, 7, 22, "#8a5a3b"),
  },
  cupboard: {
    synonyms: "cabinet kitchen-cupboard",
    // The doors leave a gap of 6 in the middle, from -3 to 3, and both handles sit 4 away from the
    // inner edges, so they mirror each other.
    draw: () =>
      rect(-50, -86, 100, 80, "#4d9a93", 5) +
      rect(-45, -80, 42, 68, "#6cbcb4", 3) +
      rect(3, -80, 42, 68, "#6cbcb4", 3) +
      rect(-11, -52, 4, 14, "#fff3d6", 2) +
      rect(7, -52, 4, 14, "#fff3d6", 2) +
      rect(-44, -6, 10, 6, DARK) +
      rect(34, -6, 10, 6, DARK),
  },
  "cutting-board": {
    synonyms: "chopping-board",
    // The grip overlaps the board by 2 to join it, and the hole is centered on the grip's height:
    // -24 + 14 / 2 = -17.
    draw: () =>
      rect(-50, -34, 92, 34, "#d9a066", 8) +
      rect(40, -24, 24, 14, "#d9a066", 7) +
      circle(55, -17, 3, "#8a5a3b") +
      circle(-26, -20, 9, "#e5383b") +
      rect(-10, -24, 34, 5, "#aebccb", 2),
  },
  "coffee-maker": {
    synonyms: "coffee-machine",
    // The glass pot ends at -12, exactly on the base plate, and the coffee ends 1 higher so that a
    // line of glass stays below it.
    draw: () =>
      rect(-36, -94, 72, 22, "#3b4556", 6) +
      rect(12, -74, 24, 66, "#3b4556") +
      rect(-38, -12, 76, 12, "#3b4556", 4) +
      filledPath("M-30 -52H8L4 -12H-26Z", "#d9f2ff") +
      filledPath("M-27 -36H6L4 -13H-25Z", "#5c3a26") +
      circle(24, -83, 4, "#e5383b"),
  },
  apron: {
    draw: () =>
      filledPath("M-16 -92H16L22 -62H38V-6Q0 6 -38 -6V-62H-22Z", "#f4845f") +
      strokedPath("M-16 -92Q0 -112 16 -92", "#c75b3b", 5) +
      rect(-16, -44, 32, 22, "#ffb59e", 4),
  },
  corkscrew: {
    draw: () =>
      rect(-32, -96, 64, 16, "#a9713f", 8) +
      strokedPath("M0 -80V-60Q14 -56 0 -50Q-14 -44 0 -38Q14 -32 0 -26Q-12 -20 0 -14L2 0", "#8b9bb0", 6),
  },
  jug: {
    synonyms: "pitcher",
    draw: () =>
      filledPath("M-28 -84H34L28 -72L32 -6Q32 0 24 0H-24Q-32 0 -32 -6Z", "#d9f2ff") +
      filledPath("M-30 -56H30L31 -6Q31 -2 24 -2H-24Q-31 -2 -31 -6Z", "#4db8f0") +
      strokedPath("M-30 -66Q-54 -64 -50 -42T-32 -26", "#b7d9ea", 7),
  },
  tray: {
    draw: () =>
      rect(-60, -10, 120, 10, "#9aa9ba", 5) +
      filledPath("M-34 -10Q-34 -48 0 -48T34 -10Z", "#d4dce5") +
      circle(0, -52, 5, "#9aa9ba"),
  },
  water: {
    synonyms: "glass-of-water",
    // The blue body and the lighter surface share the same wavy top edge, so both need the same
    // edit when the level changes. The 30.6 comes from the slanted wall: it narrows from 34 at the
    // rim to 25 at y = -3, which is about 30.85 at y = -66, so the water stays just inside.
    draw: () =>
      filledPath("M-34 -100H34L25 -3Q24 0 20 0H-20Q-24 0 -25 -3Z", "#d9f2ff") +
      filledPath("M-30.6 -66Q-15 -72 0 -66T30.6 -66L25 -6Q24 -4 20 -4H-20Q-24 -4 -25 -6Z", "#4db8f0") +
      filledPath("M-30.6 -66Q-15 -72 0 -66T30.6 -66L30 -60Q15 -54 0 -60T-30 -60Z", "#8fd6fa") +
      strokedPath("M-24 -92L-18 -14", "#ffffff", 5) +
      strokedPath("M-34 -100H34", "#ffffff", 4),
  },
  "mug-of-coffee": {
    // The handle is painted first, and the mug's left side at -32 covers its ends at -26 and -24.
    // The mug runs from -32 to 44, so its middle is x = 6, which is where both ovals are centered.
    draw: () =>
      `<path d="M-26 -62Q-56 -64 -52 -40Q-48 -18 -24 -22" fill="none" stroke="#c3ccd8" stroke-width="11"/>` +
      filledPath("M-32 -78H44V-14Q44 0 30 0H-18Q-32 0 -32 -14Z", "#ffffff") +
      filledPath("M-32 -50H44V-34H-32Z", "#ef476f") +
      oval(6, -78, 38, 9, "#c3ccd8") +
      oval(6, -77, 32, 6, "#6d4534"),
  },
};
