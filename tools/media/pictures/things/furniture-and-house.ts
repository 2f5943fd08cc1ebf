/*
 * Draws furniture, rooms and parts of a house as SVG strings, with y = 0 as the ground and
 * negative y above it. Small helpers hold what several pictures share, such as rows of books,
 * sofas of different widths, beds of different heights and house fronts. The table entries call
 * them or join plain shapes directly, from back to front. Much of the depth comes from that order:
 * legs go before table tops, and rails and window bars after what lies behind them.
 */
import { circle, filledPath, oval, rect, repeat, strokedPath } from "../svg.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const WOOD = "#b97f4f";
/**
 * Stairs, open-door and basement repeat this value as plain text, and attic and basement do so
 * with WOOD. Changing a constant leaves those pictures as they are.
 */
const DARK_WOOD = "#8a5a3b";
const LIGHT_WOOD = "#dba873";
/**
 * Colours are picked by the remainder of the book number, so the list can grow or shrink and
 * longer rows start again from the first. It must not be empty, as the index would then be NaN.
 */
const BOOKS = ["#e63946", "#457b9d", "#f4a261", "#2a9d8f", "#8d6bb8", "#e9c46a"];

/**
 * x is the left end of the row and y the surface the books stand on. Heights repeat as 19, 21 and
 * 23, and the top moves up by the same amount, so the bottoms stay level. Books are 7.5 wide and 9
 * apart: five of them take 43.5.
 */
const books = (x: number, y: number, count: number) =>
  repeat(count, (i) =>
    rect(x + i * 9, y - 19 - (i % 3) * 2, 7.5, 19 + (i % 3) * 2, BOOKS[i % BOOKS.length]!, 1),
  );

/**
 * Arms stay 20 wide and feet 8 wide whatever the width, and the back and seat take up the
 * difference. At 130 the seat runs from -51 to 51 and the arms begin at 45, covering 6 of it on
 * each side; at 80 it runs from -26 to 26. At a width of 40 the arms would meet in the middle.
 */
const sofa = (width: number, color: string, seat: string) =>
  rect(-width / 2 + 8, -72, width - 16, 50, color, 12) +
  rect(-width / 2 + 14, -42, width - 28, 22, seat, 6) +
  rect(-width / 2, -52, 20, 46, color, 9) +
  rect(width / 2 - 20, -52, 20, 46, color, 9) +
  rect(-width / 2 + 10, -20, width - 20, 13, color) +
  rect(-width / 2 + 8, -8, 8, 8, DARK_WOOD) +
  rect(width / 2 - 16, -8, 8, 8, DARK_WOOD);

/** `legs` is how high the bed stands: under a low one, nobody would be visible. */
const bed = (legs: number) =>
  `<g transform="translate(0 ${-legs})">` +
  rect(-52, -42, 5, 42 + legs, "#6d4f94", 2) +
  rect(48, -27, 4, 27 + legs, "#6d4f94", 2) +
  rect(-50, -21, 100, 11, "#ffffff", 3) +
  rect(-50, -13, 100, 7, "#7b5ea7", 2) +
  rect(-46, -28, 25, 9, "#eef3f8", 4) +
  filledPath("M-19 -25Q12 -30 49 -26V-12H-22Q-24 -20 -19 -25Z", "#8ecae6") +
  filledPath("M-19 -25Q-15 -26 -11 -26Q-15 -19 -13 -12H-22Q-24 -20 -19 -25Z", "#ffffff") +
  "</g>";

/**
 * A house front with eaves at -64 and its peak at -108. What is passed as inside is painted over
 * it and not clipped, which lets garage and attic add roofs wider than the wall. The brick picture
 * under the key wall does not use this helper.
 */
const wall = (color: string, inside: string) => filledPath("M-60 0V-64L0 -108L60 -64V0Z", color) + inside;

/**
 * This is a finished string, built once on loading, and both door and closed-door return it. The
 * frame shows 8 around the sides and top of the door. The open door uses the same frame and
 * opening, so the sizes need to stay equal for the two to match.
 */
const closedDoor =
  rect(-36, -104, 72, 104, "#6d4630", 2) +
  rect(-28, -96, 56, 96, "#c4895a") +
  rect(-20, -88, 40, 34, "#a9713f", 2) +
  rect(-20, -46, 40, 38, "#a9713f", 2) +
  circle(20, -50, 4, "#ffd166");

/**
 * Entries are functions, so apart from the closed door no picture is built until it is asked for.
 * A name with its own picture has its own key, while synonyms lists other names for the same one.
 */
export const FURNITURE_AND_HOUSE: OwnDrawings = {
  table: {
    // The legs start at y = -58, inside the top that ends at -57, and are painted first so that
    // the join is hidden.
    draw: () =>
      rect(-44, -58, 7, 58, DARK_WOOD, 2) +
      rect(37, -58, 7, 58, DARK_WOOD, 2) +
      rect(-52, -66, 104, 9, "#c4895a", 3) +
      rect(-52, -59, 104, 4, WOOD, 2),
  },
  "coffee-table": {
    // The top's surface is at y = -38. The lower book spans -42 to -38 and the upper one -46 to
    // -42, so raising the table means moving both.
    draw: () =>
      rect(-48, -30, 7, 30, DARK_WOOD, 2) +
      rect(41, -30, 7, 30, DARK_WOOD, 2) +
      rect(-58, -38, 116, 9, "#c4895a", 4) +
      rect(-10, -42, 26, 4, "#457b9d", 1) +
      rect(-6, -46, 20, 4, "#e63946", 1),
  },
  desk: {
    // Drawers are 14 high and 17 apart, leaving gaps of 3, and the last ends at -6, inside the
    // cabinet. The pencils are painted before their pot, which hides their lower ends at -78. Pot
    // and books stand on the surface at -66.
    draw: () =>
      rect(-58, -66, 116, 9, "#c4895a", 3) +
      rect(-50, -58, 7, 58, DARK_WOOD) +
      rect(12, -58, 40, 56, WOOD, 2) +
      repeat(
        3,
        (i) => rect(15, -54 + i * 17, 34, 14, LIGHT_WOOD, 2) + rect(27, -48 + i * 17, 10, 3, DARK_WOOD, 1),
      ) +
      rect(-46, -73, 34, 7, "#4d7fb8", 2) +
      rect(-43, -80, 28, 7, "#e5383b", 2) +
      strokedPath("M30 -78L26 -92M34 -78V-96M38 -78L43 -91", "#ffb703", 3) +
      rect(27, -80, 14, 14, "#2a9d8f", 2),
  },
  bed: { draw: () => bed(0) },
  "high-bed": { synonyms: "bunk", draw: () => bed(27) },
  sofa: { synonyms: "couch", draw: () => sofa(130, "#4d7fb8", "#6fa0d8") },
  armchair: { draw: () => sofa(80, "#e07a5f", "#f0a08a") },
  shelf: {
    synonyms: "shelves wall-shelf",
    // All three things rest on the board's top at y = -20: the books get it as their base, and the
    // ball, with a radius of 9, is centred at -29.
    draw: () =>
      rect(-56, -20, 112, 8, WOOD, 2) +
      books(-48, -20, 5) +
      filledPath("M10 -20Q2 -40 12 -46H24Q34 -40 26 -20Z", "#2a9d8f") +
      circle(42, -29, 9, "#ffd166") +
      filledPath("M-40 -12H-34V0ZM34 -12H40V0Z", DARK_WOOD),
  },
  bookshelf: {
    synonyms: "bookcase",
    // Each compartment starts at -107 + i * 27 and is 23 high, so its floor is at -84 + i * 27,
    // the base given to the books. The tallest book is also 23 high and just fits.
    draw: () =>
      rect(-40, -112, 80, 112, DARK_WOOD, 3) +
      repeat(
        4,
        (i) => rect(-35, -107 + i * 27, 70, 23, "#e8c9a4") + books(-33, -84 + i * 27, 5 + ((i * 3) % 3)),
      ),
  },
  "open-wardrobe": {
    // The clothes hang at the two ends of the rail, leaving the space between x = -26 and 26 open.
    // The outer edges of the doors are 6 lower at the top and 4 lower at the bottom than the
    // hinges, which makes them seem to swing forward.
    draw: () =>
      rect(-44, -104, 88, 104, DARK_WOOD, 2) +
      rect(-39, -99, 78, 93, "#6d4630") +
      strokedPath("M-38 -92H38", "#c3ccd8", 2.5) +
      [-34, 26].map((x, i) => rect(x, -90, 8, 40, i ? "#ef476f" : "#2a9d8f", 2)).join("") +
      filledPath("M-44 -104L-66 -98V4L-44 0ZM44 -104L66 -98V4L44 0Z", LIGHT_WOOD) +
      circle(-62, -48, 2, DARK_WOOD) +
      circle(62, -48, 2, DARK_WOOD),
  },
  "open-elevator": {
    // The sliding doors, 12 wide, are pushed to the sides and leave an opening of 52. The handrail
    // has just that width, so all three must change together.
    draw: () =>
      rect(-52, -112, 104, 112, "#8b9bb0", 2) +
      rect(-38, -98, 76, 98, "#fff3cf") +
      rect(-38, -98, 12, 98, "#c3ccd8") +
      rect(26, -98, 12, 98, "#c3ccd8") +
      rect(-26, -40, 52, 3, "#d9b45a") +
      rect(-12, -109, 24, 8, "#26324d", 2) +
      filledPath("M-4 -103L0 -108L4 -103Z", "#ffd166") +
      circle(45, -52, 2.5, "#ffd166"),
  },
  wardrobe: {
    synonyms: "closet armoire",
    // The body ends at y = -4 and the feet begin at -5, so they overlap by one and still reach the
    // ground.
    draw: () =>
      rect(-44, -112, 88, 108, WOOD, 4) +
      rect(-39, -106, 37, 96, LIGHT_WOOD, 2) +
      rect(2, -106, 37, 96, LIGHT_WOOD, 2) +
      circle(-7, -58, 3, DARK_WOOD) +
      circle(7, -58, 3, DARK_WOOD) +
      rect(-38, -5, 9, 5, DARK_WOOD) +
      rect(29, -5, 9, 5, DARK_WOOD),
  },
  dresser: {
    synonyms: "chest-of-drawers",
    // Drawers repeat every 22 and are 19 high, with knobs 10 below each top edge. The third ends
    // at -8, inside the body, so a fourth would need a taller chest.
    draw: () =>
      rect(-50, -76, 100, 72, WOOD, 4) +
      repeat(
        3,
        (i) =>
          rect(-44, -71 + i * 22, 88, 19, LIGHT_WOOD, 2) +
          circle(-18, -61 + i * 22, 3, DARK_WOOD) +
          circle(18, -61 + i * 22, 3, DARK_WOOD),
      ) +
      rect(-44, -5, 9, 5, DARK_WOOD) +
      rect(35, -5, 9, 5, DARK_WOOD),
  },
  drawer: {
    // The dark shape widens from 76 to 100, joining the width of the closed drawers to that of the
    // pulled-out one. The front is wider than the cabinet, 100 against 88, so it looks nearer.
    draw: () =>
      rect(-44, -76, 88, 74, WOOD, 4) +
      rect(-38, -70, 76, 18, LIGHT_WOOD, 2) +
      rect(-38, -24, 76, 18, LIGHT_WOOD, 2) +
      filledPath("M-38 -50H38L50 -40H-50Z", "#6d4630") +
      rect(-50, -42, 100, 20, "#f0c596", 3) +
      rect(-10, -36, 20, 6, DARK_WOOD, 3) +
      rect(-24, -48, 22, 8, "#ef476f", 2) +
      rect(4, -48, 20, 8, "#8ecae6", 2),
  },
  nightstand: {
    synonyms: "bedside-table",
    // The book and the glass shape both end at y = -52, the top of the cabinet, and have to move
    // with it.
    draw: () =>
      rect(-28, -52, 56, 48, WOOD, 4) +
      rect(-23, -47, 46, 18, LIGHT_WOOD, 2) +
      rect(-23, -26, 46, 18, LIGHT_WOOD, 2) +
      circle(0, -38, 3, DARK_WOOD) +
      circle(0, -17, 3, DARK_WOOD) +
      rect(-22, -58, 26, 6, "#4d7fb8", 2) +
      filledPath("M9 -70H21L19 -52H11Z", "#a9defa"),
  },
  "double-bed": {
    draw: () =>
      rect(-58, -74, 116, 60, "#7b5ea7", 8) +
      rect(-52, -46, 104, 34, "#ffffff", 6) +
      rect(-46, -54, 42, 18, "#f4f7fa", 7) +
      rect(4, -54, 42, 18, "#f4f7fa", 7) +
      rect(-56, -34, 112, 28, "#8ecae6", 6) +
      rect(-54, -8, 7, 8, "#5b4580") +
      rect(47, -8, 7, 8, "#5b4580"),
  },
  pillow: {
    // The white shape lies inside a larger tinted one, which shows as a border. The stitches are
    // 18 apart, from x = -36 to 36.
    draw: () =>
      filledPath(
        "M-60 -58Q-50 -66 -40 -60Q0 -78 40 -60Q50 -66 60 -58Q54 -34 58 -8Q50 2 40 -3Q0 6 -40 -3Q-50 2 -58 -8Q-54 -34 -60 -58Z",
        "#dbe7f2",
      ) +
      filledPath("M-54 -56Q0 -76 54 -56Q49 -34 52 -14Q0 -4 -52 -14Q-49 -34 -54 -56Z", "#ffffff") +
      strokedPath("M-50 -52Q-38 -48 -30 -40M50 -14Q38 -18 30 -25", "#c3d3e2", 3) +
      repeat(5, (i) => strokedPath(`M${-36 + i * 18} -13V-9`, "#8ecae6", 3)),
  },
  blanket: {
    synonyms: "bedspread quilt",
    // The fringe is painted first and starts 2 above the blanket's lower edge, so no gap shows.
    // The wide stripes cover -43 to -25, -9 to 9 and 25 to 43, the same on both sides of the
    // middle.
    draw: () =>
      repeat(11, (i) => strokedPath(`M${-50 + i * 10} -10V0`, "#fff3d6", 4)) +
      rect(-55, -88, 110, 80, "#e07a5f", 5) +
      repeat(3, (i) => rect(-43 + i * 34, -88, 18, 80, "#c8553d")) +
      repeat(3, (i) => rect(-55, -78 + i * 26, 110, 5, "#ffd166")),
  },
  sheet: {
    synonyms: "bed-sheet sheets",
    // Each T mirrors the control point before it, from y = -2 to -22 and back, so the hem dips and
    // rises in turn. Changing the first control point therefore changes all the waves. The pegs
    // are centred on x = -41, 0 and 41.
    draw: () =>
      filledPath("M-52 -98H52V-14Q39 -2 26 -12T0 -12T-26 -12T-52 -14Z", "#ffffff") +
      strokedPath("M-26 -84V-24M0 -76V-30M26 -84V-24", "#dfeaf5", 4) +
      strokedPath("M-70 -101Q0 -94 70 -101", "#8b9bb0", 3) +
      repeat(3, (i) => rect(-44 + i * 41, -106, 6, 16, DARK_WOOD, 2)),
  },
  mattress: {
    draw: () =>
      rect(-62, -28, 124, 28, "#e4ebf3", 8) +
      repeat(6, (i) => circle(-50 + i * 20, -14, 2.5, "#9fb0c3")) +
      rect(-62, -28, 124, 6, "#ffffff", 4),
  },
  curtain: {
    synonyms: "curtains",
    // The window is painted before the curtains, which hide its sides. The right curtain repeats
    // the left with the sign of x changed, so both need the same edit.
    draw: () =>
      rect(-60, -112, 120, 6, DARK_WOOD, 3) +
      rect(-34, -100, 68, 74, "#a9defa", 3) +
      strokedPath("M0 -100V-26M-34 -63H34", "#ffffff", 4) +
      filledPath("M-54 -108H-18Q-20 -60 -40 -44Q-30 -20 -30 0H-54Z", "#ef476f") +
      filledPath("M54 -108H18Q20 -60 40 -44Q30 -20 30 0H54Z", "#ef476f") +
      strokedPath("M-44 -104V-4M-32 -104Q-32 -70 -42 -50M44 -104V-4M32 -104Q32 -70 42 -50", "#c9184a", 3),
  },
  carpet: {
    synonyms: "rug",
    // Each shape is narrower at the far edge than at the near one, which makes the rug look flat
    // on the floor instead of hanging.
    draw: () =>
      filledPath("M-58 0L-38 -36H38L58 0Z", "#c8453b") +
      filledPath("M-44 -6L-30 -30H30L44 -6Z", "#f2cc8f") +
      filledPath("M-26 -12L-18 -24H18L26 -12Z", "#c8453b") +
      strokedPath("M-58 0H58", "#fff3d6", 4),
  },
  lamp: {
    synonyms: "table-lamp desk-lamp",
    // The pale oval is as wide as the lower edge of the shade, 32 to each side, and looks like its
    // lit opening.
    draw: () =>
      rect(-4, -52, 8, 48, "#8b9bb0") +
      rect(-20, -7, 40, 7, "#5b6b80", 3) +
      filledPath("M-32 -48L-18 -96H18L32 -48Z", "#ffd166") +
      oval(0, -48, 32, 5, "#fff1b8"),
  },
  "floor-lamp": {
    draw: () =>
      rect(-3, -90, 6, 88, "#5b6b80") +
      oval(0, -3, 20, 4, "#5b6b80") +
      filledPath("M-24 -86L-14 -118H14L24 -86Z", "#ffd166"),
  },
  hanger: {
    synonyms: "coat-hanger",
    // One line draws the whole hanger. The tip of the hook mirrors the control point (14, -58) to
    // (10, -82), so moving the first bend also reshapes the tip.
    draw: () => strokedPath("M0 -46L-50 -8H50L0 -46V-56Q14 -58 12 -70T-6 -72", "#8b9bb0", 7),
  },
  fireplace: {
    draw: () =>
      rect(-52, -84, 104, 84, "#c98368", 3) +
      rect(-60, -92, 120, 12, DARK_WOOD, 3) +
      filledPath("M-32 0V-38Q0 -66 32 -38V0Z", "#3a2a2a") +
      filledPath("M-18 -4Q-26 -26 -6 -38Q-4 -28 4 -30Q0 -42 8 -50Q22 -28 18 -4Z", "#ff8c1a") +
      filledPath("M-8 -4Q-12 -18 2 -26Q12 -14 8 -4Z", "#ffe066"),
  },
  vase: {
    // The stems all start at (0, -56), just below the vase's rim at -58. The vase is painted last,
    // so they seem to come out of it.
    draw: () =>
      strokedPath("M0 -56L-14 -86M0 -56L14 -90M0 -56V-98", "#38a04a", 4) +
      circle(-16, -90, 10, "#ef476f") +
      circle(16, -94, 10, "#ffd166") +
      circle(0, -104, 10, "#ff85b3") +
      filledPath("M-14 -58H14Q10 -46 22 -28T12 0H-12Q-34 -10 -22 -28T-14 -58Z", "#4d9de0"),
  },
  cushion: {
    draw: () =>
      filledPath("M-36 -62Q0 -52 36 -62Q28 -34 36 -4Q0 -14 -36 -4Q-28 -34 -36 -62Z", "#ffb703") +
      circle(0, -33, 6, "#e07a00"),
  },
  "remote-control": {
    synonyms: "remote",
    // Nine buttons form a square: the remainder by 3 gives the column and the whole part the row.
    // Button 5, for example, is in column 2 and row 1, at (8, -49).
    draw: () =>
      rect(-16, -92, 32, 92, "#37475a", 9) +
      circle(0, -79, 5, "#e5383b") +
      repeat(9, (i) => circle(-8 + (i % 3) * 8, -60 + Math.floor(i / 3) * 11, 3, "#c9d5e0")) +
      rect(-8, -24, 16, 12, "#8b9bb0", 4),
  },
  wall: {
    // Rows are 16 high, and the upright joints are 30 apart. Odd rows move them by 15, half a
    // brick, so joints do not line up from one row to the next: row 0 starts at x = -45 and row 1
    // at -30.
    draw: () =>
      rect(-60, -80, 120, 80, "#d98c6a", 2) +
      repeat(
        5,
        (row) =>
          strokedPath(`M-60 ${-64 + row * 16}H60`, "#f3d3c2", 3) +
          repeat(4, (i) =>
            strokedPath(`M${-45 + i * 30 + (row % 2) * 15} ${-80 + row * 16}v16`, "#f3d3c2", 3),
          ),
      ),
  },
  roof: {
    // Each line of tiles is 15 higher and 15 shorter at both ends than the one before. The first
    // reaches x = 42 at y = -56 and the third 12 at -86, both just inside the slope.
    draw: () =>
      rect(-44, -46, 88, 46, "#f7ead3") +
      rect(-10, -30, 20, 30, "#b9c4d0") +
      filledPath("M-62 -40L0 -98L62 -40Z", "#d62828") +
      repeat(3, (i) => strokedPath(`M${-42 + i * 15} ${-56 - i * 15}H${42 - i * 15}`, "#a31621", 3)),
  },
  chimney: {
    draw: () =>
      rect(-22, -66, 44, 66, "#c8553d") +
      rect(-28, -76, 56, 12, "#8f3524", 2) +
      repeat(4, (i) => strokedPath(`M-22 ${-52 + i * 14}H22`, "#e8a48f", 2.5)) +
      circle(10, -90, 10, "#c3ccd8") +
      circle(24, -106, 13, "#d4dce5"),
  },
  floor: {
    draw: () =>
      filledPath("M-60 0L-36 -44H36L60 0Z", "#d9a066") +
      strokedPath("M-30 0L-18 -44M0 0V-44M30 0L18 -44M-52 -15H52M-44 -30H44", "#a9713f", 2.5),
  },
  ceiling: {
    draw: () =>
      filledPath("M-60 -84H60L36 -50H-36Z", "#f4f7fa") +
      filledPath("M-60 -84L-36 -50V-10L-60 0ZM60 -84L36 -50V-10L60 0Z", "#f2dcc0") +
      rect(-36, -50, 72, 40, "#f7ead3") +
      strokedPath("M0 -68V-48", "#5b6b80", 3) +
      filledPath("M-13 -38Q-12 -50 0 -50T13 -38Z", "#ffd166") +
      strokedPath("M-24 -96l-8 -10M0 -98v-12M24 -96l8 -10", "#ef476f", 4),
  },
  stairs: {
    synonyms: "staircase steps",
    // Each step is 22 deep and 18 high. The dark edge follows the same corners as the filled
    // shape, so a new step must be added to both paths.
    draw: () =>
      filledPath("M-54 0V-18H-32V-36H-10V-54H12V-72H34V-90H56V0Z", "#c98f5f") +
      strokedPath("M-54 -18H-32V-36H-10V-54H12V-72H34V-90H56", "#8a5a3b", 5),
  },
  fence: {
    // Pickets are 14 wide and 20 apart, which leaves gaps of 6 where the rails behind them show.
    // The last ends at x = 58, level with the rails.
    draw: () =>
      rect(-58, -50, 116, 7, "#e9eef3") +
      rect(-58, -24, 116, 7, "#e9eef3") +
      repeat(6, (i) =>
        filledPath(`M${-56 + i * 20} 0V-62L${-49 + i * 20} -72L${-42 + i * 20} -62V0Z`, "#ffffff"),
      ),
  },
  gate: {
    // The inner bars are taller than the outer ones, -76 against -70, because they follow the
    // arch, which is at about -76 and -72 there. A flatter arch would need shorter bars.
    draw: () =>
      rect(-56, -84, 12, 84, "#8b7b6b", 2) +
      rect(44, -84, 12, 84, "#8b7b6b", 2) +
      strokedPath(
        "M-40 -10V-62Q0 -92 40 -62V-10ZM-24 -10V-70M-8 -10V-76M8 -10V-76M24 -10V-70M-40 -38H40",
        "#37475a",
        5,
      ),
  },
  balcony: {
    // The bars run from x = -42 to 42 and are painted over the window. The handrail goes on last,
    // across their top ends.
    draw: () =>
      rect(-52, -104, 104, 104, "#f2cc8f") +
      rect(-26, -92, 52, 62, "#a9defa", 3) +
      strokedPath("M0 -92V-30", "#ffffff", 4) +
      rect(-44, -32, 88, 7, "#8b7b6b") +
      repeat(9, (i) => rect(-42 + i * 10, -60, 4, 30, "#37475a")) +
      rect(-44, -63, 88, 5, "#37475a"),
  },
  garage: {
    // The roof is painted inside the wall call because it has to cover the gable and overhang it
    // by 6 on each side. The car follows the dark opening and its wheels end at y = 0.
    draw: () =>
      wall(
        "#f2dcc0",
        filledPath("M-66 -62L0 -112L66 -62Z", "#7b8ba3") +
          rect(-42, -52, 84, 52, "#37475a") +
          rect(-42, -52, 84, 12, "#c9d5e0") +
          filledPath("M-26 -8V-20L-18 -34H18L26 -20V-8Z", "#e5383b") +
          circle(-16, -6, 6, "#222b38") +
          circle(16, -6, 6, "#222b38"),
      ),
  },
  attic: {
    // The lit triangle is painted over a larger red one, so the roof seems cut open and stays
    // visible as a border.
    draw: () =>
      wall(
        "#f7ead3",
        rect(-36, -28, 72, 28, "#e2d0ac") +
          filledPath("M-62 -62L0 -110L62 -62Z", "#d62828") +
          filledPath("M-34 -62L0 -90L34 -62Z", "#ffe8a3") +
          rect(-10, -74, 20, 12, "#b97f4f"),
      ),
  },
  basement: {
    synonyms: "cellar",
    // Here the grass is at y = -50 and the house stands on it, while y = 0 is the bottom of the
    // soil. The stairs go down in steps of 8, from (22, -38) to (38, -14).
    draw: () =>
      filledPath("M-52 -50V-84L0 -116L52 -84V-50Z", "#f7ead3") +
      filledPath("M-58 -84L0 -120L58 -84Z", "#d98c6a") +
      rect(-10, -72, 20, 22, "#8a5a3b") +
      rect(-64, -50, 128, 6, "#6aa84f") +
      rect(-64, -44, 128, 44, "#8b6b4f") +
      rect(-46, -38, 92, 34, "#ffe8a3") +
      rect(-34, -22, 18, 18, "#b97f4f") +
      rect(-12, -18, 14, 14, "#b97f4f") +
      strokedPath("M22 -38v8h8v8h8v8", "#8a5a3b", 4),
  },
  apartment: {
    synonyms: "apartment-building flat",
    // Windows fill three columns and four rows, 24 apart. Number 4 is in the second column of the
    // second row and is the one with a light on. The lowest row ends at y = -21, just above the
    // door at -18.
    draw: () =>
      rect(-40, -116, 80, 116, "#81b29a", 2) +
      repeat(12, (i) =>
        rect(-32 + (i % 3) * 24, -108 + Math.floor(i / 3) * 24, 16, 15, i === 4 ? "#ffd166" : "#eaf6ff", 1),
      ) +
      rect(-9, -18, 18, 18, "#5b4636"),
  },
  window: {
    // The sky, clouds and hill are painted first so that the window bars cross in front of them.
    draw: () =>
      rect(-44, -104, 88, 100, "#ffffff", 3) +
      rect(-37, -97, 74, 86, "#a9defa") +
      oval(-14, -76, 13, 6, "#ffffff") +
      oval(-6, -81, 9, 6, "#ffffff") +
      filledPath("M-37 -34Q0 -50 37 -32V-11H-37Z", "#8fd18a") +
      strokedPath("M0 -97V-11M-37 -54H37", "#ffffff", 5) +
      rect(-50, -9, 100, 9, "#e3e8ee", 2),
  },
  "open-window": {
    synonyms: "opened-window",
    // One side panel is written for the right, and a scale of -1 flips it around x = 0 for the
    // left. The pair stays symmetrical only while the window itself is centred on 0.
    draw: () =>
      rect(-40, -104, 80, 100, "#ffffff", 3) +
      rect(-34, -98, 68, 88, "#a9defa") +
      oval(-12, -74, 12, 5, "#ffffff") +
      filledPath("M-34 -34Q0 -50 34 -32V-10H-34Z", "#8fd18a") +
      [-1, 1]
        .map(
          (side) =>
            `<g transform="scale(${side} 1)">${filledPath("M38 -104L70 -112V4L38 -4Z", "#ffffff")}${filledPath("M43 -96L65 -102V-58L43 -57ZM43 -51L65 -52V-6L43 -12Z", "#d7effb")}</g>`,
        )
        .join("") +
      rect(-46, -8, 92, 8, "#e3e8ee", 2),
  },
  "open-door": {
    // The door is hinged on the right edge of the opening, x = 28. Its outer edge goes from -86
    // down to 8, below the ground line, which makes it look nearer.
    draw: () =>
      rect(-36, -104, 72, 104, "#8a5a3b", 2) +
      rect(-28, -96, 56, 96, "#bfe6ff") +
      filledPath("M28 -96L64 -86V8L28 0Z", "#c4895a") +
      circle(56, -42, 4, "#ffd166"),
  },
  door: { draw: () => closedDoor },
  "closed-door": { draw: () => closedDoor },
  "wall-clock": {
    // Sine for x and minus cosine for y start the marks at twelve and go clockwise: i = 3 gives
    // (35, -48), on the right. Multiples of 3 have remainder 0 and get the larger dot. The key is
    // also listed in FLOATING_THINGS, so a new name must be entered there too for the clock to
    // stay off the floor.
    draw: () =>
      circle(0, -48, 48, "#33415c") +
      circle(0, -48, 42, "#fffdf5") +
      repeat(12, (i) =>
        circle(
          Math.sin((i * Math.PI) / 6) * 35,
          -48 - Math.cos((i * Math.PI) / 6) * 35,
          i % 3 ? 1.6 : 3,
          "#33415c",
        ),
      ) +
      strokedPath("M0 -48L-17 -58", "#33415c", 5) +
      strokedPath("M0 -48L14 -72", "#e4572e", 4),
  },
};
