/*
 * Returns food pictures as strings of SVG markup, built from a few shape helpers whose results are
 * joined with +. The order of joining is the painting order, so a later shape covers an earlier
 * one, and many drawings rely on that to hide joins. The shapes are laid out around x = 0, with y
 * = 0 as the ground line and negative y going up. Fruits and berries that differ by colour share a
 * helper, while the steak recolours an existing drawing. Synonyms are kept as one string with
 * spaces between names and hyphens inside them.
 */
import { circle, filledPath, oval, rect, repeat, strokedPath, text } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

/**
 * The two fruit helpers and the cherry, cauliflower, pumpkin, celery and radish share this green,
 * so a change here recolours them together. The peach and the corn have greens of their own.
 */
const LEAF = "#4f9d45";

/**
 * Eight overlapping discs of radius 11 make the berry, and the leaf crown goes on last to cover
 * the top ones. The lowest disc is centred at y = -10, so it ends at y = 1, about on the ground.
 * The `!` marks affect type checking alone: a pair with a number missing would put undefined or
 * NaN into the markup.
 */
const berry = (color: string, light: string) =>
  [
    [0, -10],
    [-14, -22],
    [14, -22],
    [-20, -38],
    [0, -34],
    [20, -38],
    [-10, -50],
    [11, -50],
  ]
    .map(([x, y]) => circle(x!, y!, 11, color) + circle(x! - 3, y! - 3, 3, light))
    .join("") + filledPath("M-24 -56L-6 -58L0 -72L6 -58L24 -56L8 -50H-8Z", LEAF);

/**
 * The disc has its centre 36 above the ground and a radius of 36, so it just touches y = 0 and its
 * top is at -72. The stem starts at -70, slightly inside the skin, to leave no gap. If the radius
 * changes, the centre, the light streak and the stem have to move with it.
 */
const fruit = (skin: string, light: string) =>
  circle(0, -36, 36, skin) +
  filledPath("M0 -70Q-12 -40 0 -2Q-6 -40 0 -70Z", light) +
  strokedPath("M0 -70Q2 -80 8 -84", "#7a5230", 5) +
  filledPath("M8 -80Q26 -94 38 -80Q24 -68 8 -80Z", LEAF);

/**
 * Every entry holds a function, not finished markup, so loading this table draws nothing. The
 * OwnDrawings import is for types and disappears at run time, which keeps this module from loading
 * own-drawings.ts itself.
 */
export const FOOD: OwnDrawings = {
  peach: {
    synonyms: "peaches nectarine",
    // The leaf comes first so that the fruit hides its lower edge. The darker side follows the
    // same left-hand curve as the body, so both paths must change together. The cut half beside it
    // is two discs of radius 27 and 23, which leaves a ring of skin 4 wide.
    draw: () =>
      filledPath("M-6 -90Q10 -112 38 -104Q30 -84 -2 -84Z", "#46b955") +
      filledPath("M-14 -84Q36 -96 44 -50Q46 -8 0 0Q-52 -4 -54 -46Q-52 -84 -14 -84Z", "#ff9f6b") +
      filledPath("M-14 -84Q-52 -84 -54 -46Q-52 -12 -22 -3Q-44 -44 -14 -84Z", "#ff7f6e") +
      circle(50, -26, 27, "#ff7f6e") +
      circle(50, -26, 23, "#ffd28a") +
      oval(50, -26, 9, 12, "#8a4b2a"),
  },
  plum: { synonyms: "prune", draw: () => fruit("#7b2d78", "#a050a0") },
  apricot: { draw: () => fruit("#ffab4a", "#ffcf8f") },
  cherry: {
    // Both stalks end at (14, -84), where the leaf begins, and each starts one unit inside its
    // cherry: the left one at y = -38, below that cherry's top at -39. Moving a cherry means
    // moving the start of its stalk too.
    draw: () =>
      circle(-20, -20, 19, "#d00032") +
      circle(20, -16, 19, "#d00032") +
      circle(-26, -26, 4, "#ff8fa3") +
      circle(14, -22, 4, "#ff8fa3") +
      strokedPath("M-18 -38Q-8 -70 14 -84M18 -34Q16 -62 14 -84", "#5c8a3a", 4) +
      filledPath("M14 -84Q34 -98 46 -82Q30 -70 14 -84Z", LEAF),
  },
  grape: {
    // The disc spans y = -56 to 0, and the stalk begins exactly at that top edge, so a new radius
    // needs a new stalk start.
    draw: () =>
      circle(0, -28, 28, "#7b3fa0") + circle(-9, -37, 7, "#b583d1") + strokedPath("M0 -56V-68", "#5c8a3a", 5),
  },
  raspberry: { synonyms: "raspberries", draw: () => berry("#e0315f", "#ff8fab") },
  blackberry: { draw: () => berry("#4a2a5e", "#8d6bb8") },
  blueberry: {
    // The star-shaped crown is painted after the highlight because its lower left point, (-10,
    // -38), lands on the highlight's centre.
    draw: () =>
      circle(0, -30, 30, "#3d5ba9") +
      circle(-10, -38, 7, "#7f9ae0") +
      filledPath("M-10 -54L0 -48L10 -54L6 -44L10 -38L0 -42L-10 -38L-6 -44Z", "#27407d"),
  },
  fig: {
    draw: () =>
      filledPath("M0 -88Q4 -66 24 -48Q42 -6 0 0Q-42 -6 -24 -48Q-4 -66 0 -88Z", "#6a3d7a") +
      strokedPath("M-10 -50Q-18 -28 -10 -8M10 -50Q18 -28 10 -8", "#8f5fa3", 3),
  },
  guava: {
    // A whole fruit stands behind a cut one made of three discs with the same centre. Eight seeds
    // sit on a circle of radius 11 around (20, -30), one every 45 degrees: i = 0 gives (31, -30)
    // and i = 2 gives (20, -19). With their own radius of 2.6 they reach 13.6, just within the
    // core of 14.
    draw: () =>
      circle(-22, -38, 30, "#8fc04d") +
      circle(-32, -50, 6, "#c3e08a") +
      circle(20, -30, 30, "#b9d867") +
      circle(20, -30, 25, "#ff8f9c") +
      circle(20, -30, 14, "#ffb6bd") +
      repeat(8, (i) =>
        circle(20 + Math.cos((i * Math.PI) / 4) * 11, -30 + Math.sin((i * Math.PI) / 4) * 11, 2.6, "#fff3d6"),
      ),
  },
  papaya: {
    // The remainder of i by 2 sends the seeds left and right in turn, at x = -4 and 4, while y
    // goes down by 6 each time from -50 to -14.
    draw: () =>
      oval(0, -34, 34, 48, "#f2a33a") +
      oval(0, -34, 27, 41, "#ff8050") +
      oval(0, -32, 10, 24, "#ffb48f") +
      repeat(7, (i) => circle((i % 2) * 8 - 4, -50 + i * 6, 3.2, "#2d2a26")),
  },
  cabbage: {
    draw: () =>
      circle(0, -38, 40, "#7fbf5a") +
      filledPath("M-36 -48Q-10 -80 6 -40Q10 -10 -14 0Q-44 -14 -36 -48Z", "#a9dc86") +
      filledPath("M34 -54Q10 -70 2 -38Q4 -8 24 -6Q44 -24 34 -54Z", "#93cd6f") +
      strokedPath("M-26 -40Q-12 -30 -12 -4M22 -44Q12 -30 14 -8M-20 -56Q-4 -46 -8 -24", "#e3f5d3", 3),
  },
  cauliflower: {
    // The leaves go first so the florets can cover their upper parts. The lowest floret ends at y
    // = -11, which leaves a strip of leaf showing at the bottom. Each floret is joined to its own
    // fleck before the next is added, so a neighbour painted later can overlap both.
    draw: () =>
      filledPath(
        "M-46 -24Q-56 -62 -34 -66L-20 -10ZM46 -24Q56 -62 34 -66L20 -10ZM-30 0H30L42 -36H-42Z",
        LEAF,
      ) +
      [
        [-22, -50],
        [0, -60],
        [22, -50],
        [-30, -34],
        [-8, -40],
        [14, -38],
        [32, -34],
        [0, -26],
      ]
        .map(([x, y]) => circle(x!, y!, 15, "#fff7df") + circle(x! - 4, y! - 4, 4, "#f0e2b8"))
        .join(""),
  },
  pumpkin: {
    // The side ribs are painted before the lighter middle one, which covers their inner edges and
    // makes it look nearest.
    draw: () =>
      oval(-24, -34, 22, 32, "#f08a24") +
      oval(24, -34, 22, 32, "#f08a24") +
      oval(0, -34, 22, 34, "#ff9f3f") +
      filledPath("M-5 -64Q-8 -82 8 -86L12 -78Q4 -76 6 -64Z", LEAF),
  },
  celery: {
    // Each x sets how far one stalk leans, and the factors 0.7, 1.2 and 1.7 place its foot, its
    // top and its leaf. For x = 26 these are 18.2, 31.2 and 44.2, and for x = 9 they are 6.3, 10.8
    // and 15.3, so the bunch fans out upwards. The leaf uses relative steps and moves with its
    // start. The pale base comes last to hide the feet.
    draw: () =>
      [-26, -9, 9, 26]
        .map(
          (x) =>
            strokedPath(`M${x * 1.2} -66L${x * 1.7} -84M${x * 1.2} -66L${x * 1.1} -90`, "#8cc46f", 4) +
            filledPath(`M${x * 1.7} -80l-9 -9l5 -3l-1 -8l7 3l6 -5l2 8l6 3l-6 6Z`, LEAF) +
            strokedPath(`M${x * 0.7} -6Q${x * 0.8} -40 ${x * 1.2} -66`, "#b5db8a", 14) +
            strokedPath(`M${x * 0.7} -8Q${x * 0.8} -40 ${x * 1.2} -62`, "#8cc46f", 2.5),
        )
        .join("") + filledPath("M-27 -14Q-30 0 -18 0H18Q30 0 27 -14Q0 -2 -27 -14Z", "#d9efc0"),
  },
  zucchini: {
    synonyms: "courgette",
    draw: () =>
      strokedPath("M-36 -18L34 -38", "#4a8a3c", 30) +
      strokedPath("M-34 -24L32 -44", "#8cc46f", 4) +
      strokedPath("M34 -38L50 -44", "#c9b06b", 12),
  },
  asparagus: {
    // Spears stand at x = -20, 0 and 20, each with a tip 16 wide on a stalk 11 wide. The band is
    // painted last and runs from -30 to 30, past the outer stalks' edges at 25.5, so it seems to
    // tie them.
    draw: () =>
      repeat(
        3,
        (i) =>
          strokedPath(`M${-20 + i * 20} -2V-62`, "#7fb55a", 11) +
          filledPath(`M${-28 + i * 20} -60Q${-20 + i * 20} -96 ${-12 + i * 20} -60Z`, "#4f7d3a"),
      ) + rect(-30, -34, 60, 9, "#e63946", 4),
  },
  radish: {
    // The leaf stalks meet at (0, -54), and the root, whose top is at -58, is painted over that
    // point to hide where they join.
    draw: () =>
      strokedPath("M0 -54Q-20 -72 -26 -90M0 -54V-96M0 -54Q20 -72 26 -88", LEAF, 10) +
      filledPath("M0 0Q-4 -14 -22 -22Q-40 -54 0 -58Q40 -54 22 -22Q4 -14 0 0Z", "#e0315f") +
      filledPath("M0 0Q-4 -14 -14 -18H14Q4 -14 0 0Z", "#fff0f3"),
  },
  ham: {
    draw: () =>
      filledPath("M-52 -34Q-44 -72 2 -66Q40 -60 48 -30Q40 0 0 0Q-44 0 -52 -34Z", "#c9663d") +
      filledPath("M-44 -34Q-36 -62 0 -58Q28 -54 34 -30Q28 -8 0 -8Q-36 -8 -44 -34Z", "#ff9fa8") +
      circle(-12, -34, 8, "#fff3e6") +
      rect(44, -40, 26, 12, "#fff3e6", 6),
  },
  pork: {
    synonyms: "pork-chop",
    draw: () =>
      filledPath(
        "M-46 -14Q-58 -20 -50 -32L-34 -34Q-30 -70 10 -70Q50 -66 48 -34Q44 0 10 0Q-18 0 -32 -18Z",
        "#fff3e6",
      ) +
      filledPath("M-26 -30Q-22 -60 10 -61Q40 -58 39 -34Q36 -9 10 -9Q-14 -10 -26 -30Z", "#f2808c") +
      strokedPath("M-48 -24L-6 -36M-6 -36Q4 -48 16 -50", "#fff3e6", 9) +
      strokedPath("M8 -22Q22 -22 28 -34", "#f9b4ba", 5),
  },
  sausage: {
    synonyms: "sausages chorizo",
    // A curve does not pass through its control point, so the 8 here is not the lowest point.
    // Halfway along, the line is at y = -9, and half of its width of 28 brings the skin down to
    // about 5.
    draw: () =>
      strokedPath("M-40 -22Q0 8 42 -30", "#b5482c", 28) +
      strokedPath("M-36 -28Q0 -6 36 -36", "#e08a6b", 4) +
      strokedPath("M-54 -28L-44 -24M46 -36L54 -44", "#8a3018", 6),
  },
  salmon: {
    // A whole fish lies above a fillet: the fish stays above y = -40 and the fillet below about
    // -34. The blue back repeats the first three curve ends of the body outline, so a change to
    // one must be made in both.
    draw: () =>
      filledPath(
        "M-62 -66Q-30 -96 14 -84Q36 -78 48 -68L70 -86Q64 -66 70 -48L48 -62Q20 -40 -20 -44Q-50 -48 -62 -66Z",
        "#f0907a",
      ) +
      filledPath("M-62 -66Q-30 -96 14 -84Q36 -78 48 -68Q10 -76 -20 -74Q-46 -72 -62 -66Z", "#6f8fa8") +
      filledPath("M-4 -87L14 -100L20 -83Z", "#5d7c94") +
      strokedPath("M-36 -80Q-28 -66 -36 -52", "#d8735e", 3) +
      circle(-48, -69, 3.6, "#2b2b33") +
      filledPath("M-34 -4Q-40 -34 -4 -36Q34 -38 44 -10Q24 -14 8 -8Q-12 -2 -34 -4Z", "#ff8a5c") +
      strokedPath("M-22 -12Q-16 -26 0 -28M-4 -12Q2 -24 16 -26M14 -14Q22 -22 30 -22", "#ffd5c2", 3.4),
  },
  "ear-of-corn": {
    // Kernels form 7 rows of 4, stepping 10.4 across and 11.5 down, with gaps of about 2. The last
    // one in a row ends at x = 19.8, inside the cob, and the first row is moved right by 2. The
    // husks follow the kernels so that they wrap over the lower rows.
    draw: () =>
      filledPath("M0 -104Q26 -92 25 -50Q24 -14 0 -6Q-24 -14 -25 -50Q-26 -92 0 -104Z", "#ffd23f") +
      repeat(7, (row) =>
        repeat(4, (at) =>
          rect(-20 + at * 10.4 + (row === 0 ? 2 : 0), -92 + row * 11.5, 8.6, 9.4, "#f5b61a", 3),
        ),
      ) +
      filledPath("M-4 0Q-46 -12 -42 -66Q-30 -58 -22 -36Q-14 -16 6 -4Z", "#5aa83c") +
      filledPath("M4 0Q46 -12 42 -66Q30 -58 22 -36Q14 -16 -6 -4Z", "#3f8f2c") +
      rect(-5, -8, 10, 10, "#3f8f2c", 4),
  },
  tuna: {
    // The lid is centred on the top edge of the can, y = -36, and is as wide as the can, so it
    // hides the straight edge and makes it look round.
    draw: () =>
      rect(-46, -36, 92, 34, "#4d7fb8", 6) +
      oval(0, -36, 46, 11, "#d4dce5") +
      oval(0, -36, 38, 8, "#e8a58f") +
      filledPath("M-20 -20Q0 -32 18 -20L30 -28V-10L18 -18Q0 -6 -20 -20Z", "#ffffff"),
  },
  "cooked-fish": {
    synonyms: "fried-fish grilled-fish fish-dish",
    // Two ovals 4 apart in height give the plate its rim. The lemon is an exact half circle: its
    // ends are 26 apart and the radius is 13. The sweep flag of 1 makes it bulge upwards.
    draw: () =>
      oval(0, -14, 66, 15, "#d5dde8") +
      oval(0, -18, 62, 13, "#ffffff") +
      filledPath(
        "M-50 -30Q-30 -58 6 -52Q26 -48 36 -36L56 -52Q52 -32 58 -16L36 -26Q20 -12 -8 -12Q-38 -12 -50 -30Z",
        "#d98c4a",
      ) +
      strokedPath("M-18 -46L-12 -20M-2 -48L4 -18M14 -44L18 -22", "#8f5426", 4) +
      circle(-34, -34, 3.5, "#ffffff") +
      filledPath("M22 -12A13 13 0 0 1 48 -12Z", "#ffd92e"),
  },
  seafood: {
    draw: () =>
      oval(0, -12, 56, 12, "#ffffff") +
      strokedPath("M-34 -22Q-40 -50 -16 -50", "#ff7f50", 15) +
      filledPath("M-4 -18Q0 -52 26 -48Q46 -40 40 -18Z", "#f2cc8f") +
      strokedPath("M8 -20L16 -46M22 -20L26 -46M34 -20L38 -38", "#c98f5f", 3),
  },
  yogurt: {
    synonyms: "yoghurt",
    draw: () =>
      filledPath("M-30 -66H30L22 0H-22Z", "#ffffff") +
      filledPath("M-28 -46H28L24 -16H-24Z", "#ff85b3") +
      oval(0, -66, 30, 7, "#fdf2f6") +
      strokedPath("M10 -66L30 -96", "#aebccb", 6) +
      circle(0, -31, 8, "#e0315f"),
  },
  cream: {
    synonyms: "whipped-cream",
    // T continues a curve with its control point mirrored, so (34, 0) becomes (-34, 0) and both
    // sides of the bowl match. Editing the first half changes the second as well, and the omelette
    // works the same way.
    draw: () =>
      filledPath("M-40 -34H40Q34 0 0 0T-40 -34Z", "#8ecae6") +
      filledPath(
        "M-38 -34Q-40 -54 -18 -54Q-20 -74 4 -72Q8 -86 14 -88Q22 -70 18 -58Q42 -54 38 -34Z",
        "#fffdf5",
      ) +
      strokedPath("M-24 -42Q0 -52 24 -44M-8 -58Q4 -64 12 -58", "#eadfc2", 3),
  },
  tortilla: {
    synonyms: "tortillas",
    // The stack is painted from the bottom up, at y = -12, -19 and -26. The test for 14 picks the
    // top one for the lighter colour, so it must equal the last number in the list.
    draw: () =>
      [0, 7, 14].map((y) => oval(0, -12 - y, 52, 13, y === 14 ? "#f5dca0" : "#dcb46a")).join("") +
      [
        [-20, -28],
        [8, -30],
        [26, -24],
        [-4, -22],
      ]
        .map(([x, y]) => oval(x!, y!, 6, 2.5, "#c98f4a"))
        .join(""),
  },
  muffin: {
    draw: () =>
      filledPath("M-26 -38H26L20 0H-20Z", "#8ecae6") +
      strokedPath("M-12 -36L-9 -2M0 -36V-2M12 -36L9 -2", "#5fa8d3", 3) +
      filledPath("M-36 -38Q-40 -58 -20 -60Q0 -88 22 -60Q42 -56 36 -38Z", "#a9713f") +
      circle(-12, -52, 4, "#3a2519") +
      circle(6, -62, 4, "#3a2519") +
      circle(16, -48, 4, "#3a2519"),
  },
  toast: {
    // The crumb repeats the crust's outline about 7 further in, and that gap is the visible crust.
    draw: () =>
      filledPath("M-36 0V-46Q-46 -72 -18 -74H18Q46 -72 36 -46V0Z", "#b5763a") +
      filledPath("M-29 -7V-46Q-36 -66 -16 -67H16Q36 -66 29 -46V-7Z", "#efc27e") +
      rect(-12, -44, 24, 18, "#ffe066", 4),
  },
  omelette: {
    synonyms: "omelet",
    draw: () =>
      oval(0, -12, 56, 12, "#eef3f8") +
      filledPath("M-42 -14Q-40 -46 0 -46T42 -14Q0 -4 -42 -14Z", "#ffd23f") +
      strokedPath("M-30 -22Q0 -34 30 -22", "#f0a01e", 4) +
      circle(-10, -34, 3, "#38a04a") +
      circle(12, -36, 3, "#38a04a"),
  },
  soup: {
    // The vegetables are placed inside the inner oval, 45 to each side of the middle, or they
    // would lie on the rim. Each wisp of steam bends right and then, through the mirrored t, left,
    // going from y = -58 to -86.
    draw: () =>
      filledPath("M-52 -38H52Q48 -2 14 0H-14Q-48 -2 -52 -38Z", "#2f7fd1") +
      oval(0, -38, 52, 13, "#5aa4ea") +
      oval(0, -38, 45, 10, "#f58a2c") +
      circle(-18, -39, 5, "#ffd166") +
      circle(2, -36, 5, "#6bbf4a") +
      circle(18, -40, 5, "#e5383b") +
      [-22, 0, 22].map((x) => strokedPath(`M${x} -58q8 -7 0 -14t0 -14`, "#a9b6c4", 4)).join(""),
  },
  cinnamon: {
    synonyms: "cinnamon-sticks",
    // The middle stick comes last in the list so that it lies over the other two, as the sticks
    // are 26 wide but 25 apart. Multiplying by side, -1 or 1, mirrors the curl at each end. The
    // string is inside the rotated group, so it tilts along with the sticks.
    draw: () =>
      // The string shows that these are cinnamon sticks and not firewood.
      `<g transform="rotate(14 0 -50)">${[-25, 25, 0]
        .map(
          (x) =>
            rect(x - 13, -92, 26, 90, "#a65a2a", 6) +
            strokedPath(`M${x} -84V-8`, "#6f3714", 3) +
            strokedPath(`M${x - 8} -82V-10M${x + 8} -82V-10`, "#c97d45", 3) +
            [-1, 1]
              .map(
                (side) =>
                  circle(x + side * 7, -93, 8.5, "#8a4a20") +
                  strokedPath(
                    `M${x} -93q${side} -6 ${side * 7} -6t${side * 5} 6t${side * -5} 4t${side * -3} -4`,
                    "#f0c08c",
                    2.4,
                  ),
              )
              .join(""),
        )
        .join(
          "",
        )}${rect(-40, -54, 80, 9, "#f3e3c3", 4)}${strokedPath("M0 -50q-22 -18 -24 -2t24 2q22 -18 24 -2t-24 2M0 -50l-12 22M0 -50l12 22", "#f3e3c3", 4)}</g>`,
  },
  snack: {
    synonyms: "appetizer tapas",
    draw: () => {
      // x moves the bread but not the topping, which is finished markup with its own coordinates.
      // A canape at -50 therefore needs a topping drawn around -50.
      const canape = (x: number, topping: string) =>
        oval(x, -17, 21, 9, "#b9793f") + oval(x, -21, 21, 9, "#eabf7f") + topping;
      // y is the lower end, and the stick rises 30 from it: a start of -48 gives a tip at -78.
      const stick = (x: number, y: number) => strokedPath(`M${x} ${y}V${y - 30}`, "#b97f4f", 3);
      // The stick is painted before the cheese and the olive. It starts inside the olive, whose
      // top is at -57, so about 21 of its length shows above.
      return (
        oval(0, -6, 86, 14, "#b9c7d6") +
        oval(0, -10, 86, 14, "#ffffff") +
        canape(-50, oval(-50, -27, 15, 7, "#e5383b") + oval(-50, -32, 9, 4, "#5aa84a")) +
        canape(
          50,
          filledPath("M34 -26Q50 -46 66 -26Q50 -18 34 -26Z", "#ff9a76") +
            strokedPath("M44 -33l3 8M54 -33l3 8", "#ffd9c9", 3),
        ) +
        stick(0, -48) +
        rect(-14, -36, 28, 18, "#ffd166", 3) +
        rect(-14, -36, 28, 6, "#f2b632", 3) +
        circle(0, -46, 11, "#7a9a3a") +
        circle(0, -48, 3.6, "#e5383b")
      );
    },
  },
  garlic: {
    // Both the bulb and the loose clove are drawn twice, with a darker shape behind a slightly
    // smaller pale one to leave an outline. The roots come first and go down to y = 8, below the
    // ground line.
    draw: () =>
      strokedPath("M-12 0l-3 6M-4 2v6M4 2v6M12 0l3 6", "#b08d5f", 2.4) +
      filledPath(
        "M-7 -104H7Q6 -78 24 -66Q54 -50 50 -24Q44 3 0 3T-50 -24Q-54 -50 -24 -66Q-6 -78 -7 -104Z",
        "#cdb596",
      ) +
      filledPath(
        "M-4 -101H4Q3 -76 22 -63Q50 -48 46 -24Q41 -1 0 -1T-46 -24Q-50 -48 -22 -63Q-3 -76 -4 -101Z",
        "#fffaf0",
      ) +
      filledPath(
        "M-6 -74Q-34 -40 -18 -1Q-42 -4 -46 -24Q-50 -48 -22 -63Q-12 -68 -6 -74ZM6 -74Q34 -40 18 -1Q42 -4 46 -24Q50 -48 22 -63Q12 -68 6 -74Z",
        "#f3e2e8",
      ) +
      strokedPath("M-5 -78Q-34 -40 -18 -1M5 -78Q34 -40 18 -1M0 -80V-2", "#c9a3b5", 2.6) +
      filledPath("M58 2Q44 -14 66 -42Q86 -24 84 -6Q78 6 58 2Z", "#cdb596") +
      filledPath("M61 -1Q50 -13 66 -37Q82 -22 80 -7Q75 3 61 -1Z", "#fffaf0"),
  },
  tamale: {
    synonyms: "tamal",
    // The two rounded blocks differ by 2 in height and position, so the darker one shows as a
    // strip 4 high along the bottom.
    draw: () =>
      filledPath("M-96 -22Q-50 -62 30 -56Q76 -52 96 -34Q70 4 0 6Q-66 6 -96 -22Z", "#a9b668") +
      filledPath("M-90 -23Q-48 -56 30 -51Q70 -48 88 -34Q62 -2 0 0Q-62 0 -90 -23Z", "#dfe3a0") +
      strokedPath("M-84 -22Q-20 -46 80 -36M-76 -16Q-10 -6 74 -24M-60 -32Q0 -54 66 -44", "#b9c078", 2.6) +
      rect(-52, -58, 100, 42, "#d99a2b", 20) +
      rect(-52, -60, 100, 40, "#f7cf6b", 20) +
      strokedPath("M-28 -52q10 4 22 0M-10 -34q12 4 24 0M-36 -40h8", "#e0aa3e", 3) +
      oval(40, -40, 13, 20, "#fbe3a0") +
      oval(41, -40, 7, 12, "#a8412f") +
      circle(39, -44, 2.6, "#d9694f") +
      circle(43, -36, 2.4, "#d9694f"),
  },
  steak: {
    synonyms: "grilled-meat grilled-steak roast",
    // The colours are replaced by exact text, so a colour that is not in the drawing is skipped
    // without an error and keeps the raw look. No new colour matches a later search, so the order
    // of the three replacements does not matter. The grill marks are added afterwards and are not
    // touched by them.
    draw: () =>
      placedDrawing("cut-of-meat", 0, 0, 100)
        .replaceAll("#e63b40", "#9c5a34")
        .replaceAll("#fbb8ab", "#c08448")
        .replaceAll("#f4f4f4", "#f0d8b0") +
      strokedPath(
        "M-30 -22L-12 -42M-14 -16L6 -38M-28 -56L-14 -70M16 -66L26 -78M-4 -54L4 -62",
        "#5d2f1c",
        4.5,
      ),
  },
  "plated-steak": {
    synonyms: "main-dish steak-with-potatoes",
    // Each chip is 8 wide and centred on x = 24, and turns around (24, -50) near its lower end.
    // The angles are -30, -8, 14 and 36 degrees, which opens them like a fan, and odd ones get the
    // lighter yellow.
    draw: () =>
      oval(0, -22, 84, 24, "#c9d5e0") +
      oval(0, -27, 84, 24, "#ffffff") +
      oval(0, -28, 62, 16, "#e8eef4") +
      filledPath("M-52 -34Q-54 -62 -18 -64Q18 -64 20 -42Q16 -24 -16 -24Q-44 -22 -52 -34Z", "#8a4b2a") +
      filledPath("M-48 -38Q-48 -62 -16 -62Q14 -62 16 -46Q10 -32 -16 -32Q-42 -30 -48 -38Z", "#a9633b") +
      strokedPath("M-36 -40L-20 -56M-22 -36L-4 -56M-6 -36L8 -52", "#5f3018", 4) +
      [
        [28, -36],
        [38, -42],
        [46, -34],
        [36, -29],
        [52, -28],
      ]
        .map(([x, y]) => circle(x!, y!, 7, "#46b955") + circle(x! - 2, y! - 2, 2, "#a5e6ad"))
        .join("") +
      repeat(
        4,
        (i) =>
          `<g transform="rotate(${-30 + i * 22} 24 -50)">${rect(20, -74, 8, 30, i % 2 ? "#ffd166" : "#f2b632", 2)}</g>`,
      ),
  },
  menu: {
    // The word is part of the picture and does not change with the caller. The four lines below it
    // are 13 apart, from y = -58 to -19, each a long stroke and a short one.
    draw: () =>
      rect(-36, -96, 72, 96, "#8f2d25", 4) +
      rect(-29, -89, 58, 82, "#fff6e5", 2) +
      text("MENÚ", 0, -76, 17, "#8f2d25") +
      repeat(4, (i) => strokedPath(`M-20 ${-58 + i * 13}H8M16 ${-58 + i * 13}h5`, "#b9a58c", 3.5)),
  },
};
