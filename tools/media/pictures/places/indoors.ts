/*
 * Draws rooms as strings of SVG shapes on a canvas 800 wide and 500 high. The strings are joined
 * from back to front, because SVG lets later shapes cover earlier ones: walls and floor first,
 * then windows and wall things, then what stands nearer. Drawers that receive `figures` hand them
 * to `atFreeSpot`, so a movable thing goes to its first uncovered spot or is left out, while the
 * fixed shapes stay where they are. The helpers at the top build such pieces, and `INDOORS`
 * combines them with the settings of the rooms.
 */
import type { Extent } from "../sprite.ts";
import { circle, filledPath, oval, rect, repeat, round, strokedPath } from "../svg.ts";
import { placedDrawing } from "../things/drawings.ts";
import { atFreeSpot } from "./free-spot.ts";
import type { Place } from "./place.ts";
import {
  blackboard,
  ceilingLamp,
  coloredDots,
  curtainPaint,
  curtains,
  emptyRoom,
  rug,
  wallPicture,
  windowWithView,
} from "./scenery.ts";

/**
 * Books get 50, 58 or 66 high in turn, and the top rises by the same amount, so all of them stand
 * on `y`. The row is 156 wide, counted from its left edge `x`.
 */
const books = (x: number, y: number) =>
  ["#e63946", "#457b9d", "#f4a261", "#2a9d8f", "#8d6bb8", "#e9c46a", "#457b9d", "#e76f51"]
    .map((color, i) => rect(x + i * 20, y - 50 - (i % 3) * 8, 16, 50 + (i % 3) * 8, color, 2))
    .join("");

/**
 * Tiles of 46 on a grid of 50 leave gaps of 4 through which the wall shows as grout. Sixteen
 * columns fill the width of 800, and the rows reach from 112 or so down to 358.
 */
const tiles = (light: string, dark: string) =>
  repeat(5, (row) =>
    repeat(16, (i) => rect(i * 50 + 2, 110 + row * 50, 46, 46, (row + i) % 2 ? light : dark, 3)),
  );

/** A picture on the wall. Its upper edge is at `y`. */
const picture = (figures: Extent[], spots: number[], y: number) =>
  atFreeSpot(figures, spots, { width: 130, foot: y + 96 }, (x) => wallPicture(x - 65, y, 130, 96));

/**
 * The foot of 392 loses the tolerance of 8, so a figure blocks a spot when it reaches above 384
 * and overlaps the middle 64 units of the plant's width.
 */
const plant = (figures: Extent[], spots: number[]) =>
  atFreeSpot(figures, spots, { width: 80, foot: 392 }, (x) => placedDrawing("potted-plant", x, 392, 120));

/** A low cupboard with books and a vase. */
const sideboard = (x: number) =>
  rect(x - 70, 322, 140, 64, "#b97a48", 5) +
  rect(x - 62, 330, 59, 48, "#c98f5f", 3) +
  rect(x + 3, 330, 59, 48, "#c98f5f", 3) +
  [-10, 10].map((dx) => circle(x + dx, 354, 3.4, "#f7e7c6")).join("") +
  ["#e07a5f", "#5b8fb8", "#e9c46a"]
    .map((color, i) => rect(x - 54 + i * 13, 286 + (i % 2) * 6, 11, 36 - (i % 2) * 6, color, 2))
    .join("") +
  placedDrawing("vase", x + 36, 324, 46);

/** Paper flags on a line that sags between two points. */
const bunting = (x: number, y: number, width: number) =>
  strokedPath(`M${x} ${y}Q${x + width / 2} ${y + 70} ${x + width} ${y}`, "#d9cdf2", 3) +
  repeat(7, (i) => {
    // The half step puts the flags in the middle of seven equal sections, from 1/14 to 13/14 of
    // the line, so none hangs at its ends.
    const part = (i + 0.5) / 7;
    // This is the height of the curve above at the same fraction: a control point 70 lower gives 2
    // · 70 · part · (1 - part). The middle flag, at 0.5, hangs 35 below the ends. Change 70 and
    // 140 together, or the flags leave the line.
    const [at, high] = [x + width * part, y + 140 * part * (1 - part)];
    // The remainder stays between 0 and 3, so the lookup cannot miss. The fifth flag starts the
    // colors again.
    const color = ["#ff7aa2", "#ffd166", "#5fe0b5", "#8ecae6"][i % 4]!;
    // The flag starts 2 above the line so that its cloth covers it, and its tip lies 34 lower,
    // exactly under `at`.
    return filledPath(`M${round(at - 15)} ${round(high - 2)}h30l-15 34z`, color);
  });

/**
 * The three strings meet at `x`, 92 below `y`. They are painted before their balloons, which hide
 * the upper ends. `Number` and `String` are needed because the rows mix both types, so TypeScript
 * sees each item as either.
 */
const balloons = (x: number, y: number) =>
  [
    [-24, -30, "#ff7aa2"],
    [26, -42, "#8ecae6"],
    [2, -84, "#ffd166"],
  ]
    .map(
      ([dx, dy, color]) =>
        strokedPath(`M${x + Number(dx)} ${y + Number(dy)}Q${x} ${y + 40} ${x} ${y + 92}`, "#d9cdf2", 2) +
        oval(x + Number(dx), y + Number(dy), 26, 32, String(color)) +
        oval(x + Number(dx) + 9, y + Number(dy) - 12, 5, 8, "#ffffff", 0.6),
    )
    .join("");

/**
 * Synonyms are one string with spaces between the words. Keys in `paints`, such as "#fdeccb" for
 * the wall of `home`, repeat a color from the room's drawers, so a color changed in a drawer must
 * be changed in its key too.
 */
export const INDOORS: Record<string, Place> = {
  home: {
    paints: [
      {},
      { "#fdeccb": "#e6f0e0", ...curtainPaint("#8fc0c9", "#e3b06f") },
      { "#fdeccb": "#f8e4e4", ...curtainPaint("#8fc0c9", "#a9a2d6") },
    ],
    table: "low",
    hasBed: true,
    synonyms: "house-inside inside indoors room",
    // The picture hangs with its foot at 176 and gives way to figures that reach above 168.
    // Somebody covering 330 to 470 leaves the spot at 625 free, since the check there starts at
    // 568.
    draw: (figures) =>
      emptyRoom("#fdeccb", "#c98f5f") +
      windowWithView(90, 66, 170, 160) +
      curtains(90, 66, 170, 160, "#8fc0c9") +
      picture(figures, [625, 420, 700], 80) +
      placedDrawing("bookshelf", 690, 392, 190) +
      plant(figures, [560, 280, 430]) +
      rug(400, 452, 330, "#dcb58f"),
    // Takes no figures, so the armchair stays at 130 whoever is in the room.
    furniture: () => placedDrawing("armchair", 130, 402, 170),
  },
  "breakfast-table": {
    synonyms: "at-the-table",
    // The last spot for the picture, 715, is near the limit: with a width of 130 it ends at 780,
    // still inside the canvas.
    draw: (figures) =>
      emptyRoom("#ffe3c2", "#c98f5f") +
      windowWithView(70, 50, 170, 150) +
      picture(figures, [650, 400, 715], 70),
    // The cloth's stripes start 78 apart at the back and end 90 apart at the front, so they fan
    // out: the first leans left, the last right. The food comes last to lie on the cloth, in two
    // staggered rows at 440 and 466.
    foreground: () =>
      filledPath("M30 376H770L800 424V500H0V424Z", "#ffffff") +
      repeat(9, (i) => filledPath(`M${70 + i * 78} 376h34L${66 + i * 90} 500h-44Z`, "#ffd9d9")) +
      ["croissant", "mug-of-coffee", "shortcake", "orange-juice", "bread", "mug-of-coffee", "red-apple"]
        .map((name, i) => placedDrawing(name, 92 + i * 103, 440 + (i % 2) * 26, 72))
        .join(""),
  },
  kitchen: {
    paints: [
      {},
      { "#4d9a93": "#5582b0", "#5fb0a8": "#709dca", "#cfe8e4": "#d5e2f1", "#def1ee": "#e5edf8" },
      { "#4d9a93": "#cf8a4e", "#5fb0a8": "#e3a46a", "#cfe8e4": "#f3e3cc", "#def1ee": "#faf0e0" },
    ],
    table: "counter",
    // The counter must follow the wall tiles, whose lowest row reaches down to 328 and would
    // otherwise show across its top at 300. Teapot and bread stand on that top, the small plant on
    // the lower edge of the window at 170. They do not check each other, so their spots are kept
    // far enough apart.
    draw: (figures) =>
      rect(0, 0, 800, 500, "#fdf0d5") +
      repeat(7, (row) =>
        repeat(17, (column) =>
          rect(column * 48 + 2, 150 + row * 26, 44, 22, (row + column) % 2 ? "#cfe8e4" : "#def1ee", 3),
        ),
      ) +
      rect(0, 420, 800, 80, "#d9a877") +
      rect(0, 414, 800, 10, "#b98755") +
      rect(20, 24, 230, 112, "#4d9a93", 6) +
      rect(28, 32, 103, 96, "#5fb0a8", 4) +
      rect(139, 32, 103, 96, "#5fb0a8", 4) +
      rect(120, 74, 6, 24, "#f7e7c6", 3) +
      rect(145, 74, 6, 24, "#f7e7c6", 3) +
      windowWithView(300, 40, 170, 130) +
      rect(0, 300, 600, 20, "#8a5a3b", 4) +
      rect(0, 320, 600, 100, "#4d9a93") +
      repeat(
        3,
        (i) => rect(8 + i * 122, 328, 112, 84, "#5fb0a8", 4) + rect(50 + i * 122, 338, 30, 6, "#f7e7c6", 3),
      ) +
      rect(612, 90, 160, 330, "#f5f8fb", 12) +
      rect(612, 214, 160, 6, "#c8d3de") +
      rect(626, 150, 8, 50, "#9fb0c3", 4) +
      rect(626, 236, 8, 70, "#9fb0c3", 4) +
      atFreeSpot(figures, [66, 560], { width: 66, foot: 302 }, (x) => placedDrawing("teapot", x, 302, 70)) +
      atFreeSpot(figures, [160, 310], { width: 56, foot: 302 }, (x) => placedDrawing("bread", x, 302, 62)) +
      atFreeSpot(figures, [330, 440], { width: 30, foot: 172 }, (x) =>
        placedDrawing("potted-plant", x, 172, 44),
      ),
    // The stove is painted over the counter, from 376 to 526. Its pot has a single spot, so a
    // figure in front of it removes the pot but leaves the stove.
    furniture: (figures) =>
      rect(376, 300, 150, 120, "#e9edf2", 6) +
      rect(392, 340, 118, 62, "#37475a", 6) +
      rect(400, 326, 102, 6, "#9fb0c3", 3) +
      [398, 424, 478, 504].map((x) => circle(x, 312, 5, "#37475a")).join("") +
      rect(384, 294, 134, 8, "#37475a", 4) +
      atFreeSpot(figures, [450], { width: 80, foot: 297 }, (x) => placedDrawing("pot-of-food", x, 297, 84)),
  },
  bedroom: {
    paints: [
      {},
      {
        "#e9e3f7": "#fdeadc",
        "#7b5ea7": "#a9713f",
        "#8ecae6": "#f2b28a",
        ...curtainPaint("#c3a9e6", "#e8a48c"),
      },
      {
        "#e9e3f7": "#e0eef0",
        "#7b5ea7": "#4f7f94",
        "#8ecae6": "#f3d58a",
        ...curtainPaint("#c3a9e6", "#8fbcc6"),
      },
    ],
    hasBed: true,
    // Bedside table and candle are drawn in one callback, so they move or vanish together and the
    // candle never floats. Its foot at 332 sinks 2 into the table top at 330.
    draw: (figures) =>
      emptyRoom("#e9e3f7", "#c9a27e") +
      windowWithView(80, 62, 160, 150) +
      curtains(80, 62, 160, 150, "#c3a9e6") +
      picture(figures, [570, 690, 400], 70) +
      rug(330, 458, 270, "#e6c9b4") +
      atFreeSpot(
        figures,
        [303, 52, 748],
        { width: 66, foot: 420 },
        (x) => rect(x - 33, 330, 66, 90, "#a9713f", 5) + placedDrawing("candle", x, 332, 56),
      ),
    // The order makes the bed: the blanket starts at 352 and leaves a strip of 22 of the white
    // sheet above it, and the pillow ends at 350, just before the blanket. The legs begin at 436,
    // where the blanket stops.
    furniture: () =>
      rect(360, 250, 420, 130, "#7b5ea7", 16) +
      rect(380, 330, 400, 80, "#ffffff", 14) +
      rect(380, 352, 400, 84, "#8ecae6", 14) +
      rect(390, 306, 110, 44, "#ffffff", 16) +
      rect(392, 436, 14, 34, "#5b4580") +
      rect(760, 436, 14, 34, "#5b4580"),
  },
  study: {
    hasBlackboard: true,
    // Shelf, books and plant share one callback and move as a unit. The books end at `x` + 46,
    // which leaves the right end of the shelf to the plant. The foot of 122 is the lower edge of
    // the board.
    draw: (figures) =>
      emptyRoom("#e4ecf9", "#b98a5e") +
      windowWithView(70, 60, 170, 160) +
      atFreeSpot(
        figures,
        [635, 400],
        { width: 250, foot: 122 },
        (x) =>
          rect(x - 125, 110, 250, 12, "#8a5a3b", 3) +
          books(x - 110, 110) +
          placedDrawing("potted-plant", x + 87, 112, 62),
      ),
    // The chair follows the desk and stands 10 lower, so it appears nearer and covers the desk
    // where they meet.
    whenEmpty: () => placedDrawing("desk", 400, 470, 290) + placedDrawing("chair", 590, 480, 170, true),
  },
  office: {
    // Four drawers of 64 at steps of 72 leave gaps of 8 and end at 370, inside the cabinet that
    // ends at 380. The plant's first spot, 520, keeps it left of the cabinet.
    draw: (figures) =>
      emptyRoom("#e3edf7", "#a9b4c2") +
      windowWithView(60, 50, 260, 170) +
      rect(580, 80, 170, 300, "#8796a8", 6) +
      repeat(
        4,
        (i) => rect(590, 90 + i * 72, 150, 64, "#a7b5c6", 4) + rect(647, 110 + i * 72, 36, 8, "#5b6b80", 4),
      ) +
      plant(figures, [520, 440, 50]),
    // The chair comes first so that the desk covers it. Computer and books have their foot at 302,
    // slightly inside the desk top, so no gap shows under them.
    furniture: () =>
      placedDrawing("chair", 330, 400, 130, true) +
      rect(40, 300, 330, 14, "#c98f5f", 4) +
      [52, 344].map((x) => rect(x, 314, 12, 82, "#8a5a3b")).join("") +
      rect(216, 314, 120, 62, "#b97a48", 4) +
      placedDrawing("desktop-computer", 150, 302, 110) +
      placedDrawing("books", 272, 302, 56),
  },
  classroom: {
    hasBlackboard: true,
    synonyms: "class school lesson",
    // Globe and books each have one spot and are checked apart, so one may vanish while the other
    // stays. Their little table goes with them: it is part of the same callback, and the foot of
    // 450 is the end of its legs.
    draw: (figures) =>
      emptyRoom("#fdf3dc", "#c9986a") +
      [
        { thing: "globe-showing-americas", x: 720 },
        { thing: "books", x: 80 },
      ]
        .map(({ thing, x }) =>
          atFreeSpot(
            figures,
            [x],
            { width: 120, foot: 450 },
            () =>
              placedDrawing(thing, x, 380, 94) +
              rect(x - 60, 376, 120, 10, "#8a5a3b") +
              rect(x - 52, 386, 8, 64, "#744a30") +
              rect(x + 44, 386, 8, 64, "#744a30"),
          ),
        )
        .join(""),
    // The ledge at 256 is the board's upper edge plus its height, 64 + 192, so it has to move
    // along with the board.
    blackboard: () =>
      blackboard(194, 64, 412, 192) +
      strokedPath("M230 120h70m24 0h90m-184 34h130m30 0h60M480 200l30 -60l30 60z", "#f3f7ee", 6) +
      rect(260, 256, 280, 12, "#c9986a"),
  },
  party: {
    isDark: true,
    table: "cloth",
    synonyms: "disco club dance-floor",
    // The group fades the three beams, which all start at 400, 40, behind the mirror ball. The
    // ball hangs in the gap of 80 between the two lines of flags, and a figure must reach above 62
    // to make it disappear. The beams remain even then.
    draw: (figures) =>
      rect(0, 0, 800, 500, "#4b3585") +
      `<g opacity=".22">${filledPath("M400 40L20 400H250Z", "#ff9ecb")}${filledPath("M400 40L310 400H490Z", "#ffe08a")}${filledPath("M400 40L550 400H780Z", "#8fd6ff")}</g>` +
      rect(0, 392, 800, 108, "#33235f") +
      repeat(8, (i) => filledPath(`M${i * 116 - 20} 392h58l-24 108h-80z`, "#3f2d72")) +
      atFreeSpot(figures, [400], { width: 80, foot: 70 }, (x) => placedDrawing("mirror-ball", x, 74, 84)) +
      bunting(0, 30, 360) +
      bunting(440, 30, 360) +
      [60, 728].map((x) => balloons(x, 300)).join("") +
      coloredDots(
        [
          [150, 170],
          [230, 250],
          [600, 190],
          [660, 120],
          [300, 140],
          [520, 150],
        ],
        ["#ffd166", "#ff7aa2", "#5fe0b5", "#8ecae6"],
      ),
  },
  bathroom: {
    synonyms: "restroom toilet-room washroom",
    // The round mirror has one spot, so its callback can use fixed numbers. Width 150 and foot 210
    // follow from its center at 145, 135 and its radius of 75, and have to change with them.
    draw: (figures) =>
      rect(0, 0, 800, 500, "#e8f7fa") +
      tiles("#cdeaf1", "#dff3f7") +
      rect(0, 384, 800, 116, "#a9c5cf") +
      atFreeSpot(
        figures,
        [145],
        { width: 150, foot: 210 },
        () =>
          circle(145, 135, 75, "#8fb8c6") +
          circle(145, 135, 65, "#eefaff") +
          strokedPath("M112 160L170 100", "#ffffff", 8),
      ) +
      atFreeSpot(figures, [695], { width: 110, foot: 150 }, (x) => rect(x - 55, 60, 110, 90, "#ffffff", 6)) +
      atFreeSpot(figures, [330, 560], { width: 90, foot: 250 }, (x) => placedDrawing("towel", x, 250, 110)),
    // The sink shares the middle of the mirror, 145. The rim is painted over the upper edge of the
    // tub, and the foam last, centered on the rim's top at 280 so that it seems to well over.
    furniture: () =>
      placedDrawing("sink", 145, 384, 150) +
      filledPath("M430 290H760Q756 380 700 384H490Q434 380 430 290Z", "#ffffff") +
      rect(420, 280, 350, 16, "#dbe5ee", 8) +
      strokedPath("M740 280V230Q740 216 722 216", "#8b9bb0", 8) +
      [480, 520, 566, 610].map((x, i) => circle(x, 280, 18 + (i % 2) * 6, "#f4fbff")).join(""),
  },
  "living-room": {
    paints: [
      {},
      {
        "#ffe8d1": "#e3f0e4",
        "#fadcbf": "#cde3d1",
        "#4d7fb8": "#d68a60",
        "#6fa0d8": "#e8a680",
        ...curtainPaint("#f2a98c", "#8dbfa6"),
      },
      {
        "#ffe8d1": "#e7edf9",
        "#fadcbf": "#d2ddf1",
        "#4d7fb8": "#7b6db3",
        "#6fa0d8": "#9b8fce",
        ...curtainPaint("#f2a98c", "#efc878"),
      },
    ],
    table: "low",
    hasBed: true,
    synonyms: "livingroom lounge sitting-room",
    // The lower wall band goes in before the things that stand against it. The floor lamp knows
    // just one spot and is left out when somebody stands there. The sideboard begins at -6, so the
    // canvas cuts off a sliver of it.
    draw: (figures) =>
      emptyRoom("#ffe8d1", "#c98f5f") +
      rect(0, 300, 800, 76, "#fadcbf") +
      windowWithView(80, 66, 160, 150) +
      curtains(80, 66, 160, 150, "#f2a98c") +
      picture(figures, [405, 570, 320], 70) +
      atFreeSpot(figures, [730], { width: 110, foot: 392 }, (x) => placedDrawing("floor-lamp", x, 392, 230)) +
      sideboard(64) +
      rug(400, 452, 330, "#e0b187"),
    // The cushions must follow the sofa to lie on it. The plant tries the right side of the sofa
    // first, then the left.
    furniture: (figures) =>
      placedDrawing("sofa", 400, 400, 300) +
      rect(322, 304, 46, 46, "#ffd28a", 10) +
      rect(434, 304, 46, 46, "#f2a98c", 10) +
      plant(figures, [640, 190]),
  },
  "dining-room": {
    table: "cloth",
    // The lamp hangs high, so a spot is lost only to figures that reach above 92. Both spots for
    // the picture lie above the sideboard, whose books start at 286.
    draw: (figures) =>
      emptyRoom("#f5ead8", "#a9713f") +
      rect(0, 290, 800, 86, "#e6d3b4") +
      rect(0, 284, 800, 8, "#cfb48c") +
      windowWithView(70, 66, 160, 140) +
      curtains(70, 66, 160, 140, "#9cc3b4") +
      atFreeSpot(figures, [400, 530, 270], { width: 72, foot: 100 }, (x) => ceilingLamp(x, 52, "#e5383b")) +
      picture(figures, [650, 700], 80) +
      sideboard(700),
    // Chairs stand 138 to either side of the table's middle and are painted first, so the cloth
    // covers whatever reaches under it. The bouquet comes last to stand on top.
    furniture: () =>
      [262, 538].map((x, i) => placedDrawing("chair", x, 402, 140, i === 1)).join("") +
      placedDrawing("tablecloth", 400, 408, 230) +
      placedDrawing("bouquet", 400, 296, 74),
  },
  hallway: {
    synonyms: "corridor entrance hall",
    // The mirror is checked with a foot of 300 although it is drawn down to 284, so a head at 290,
    // just below it, already drives it to the next spot. Coat and rail move together, and the rail
    // is painted over the coat.
    draw: (figures) =>
      emptyRoom("#eee4f4", "#b58a63") +
      rect(0, 296, 800, 80, "#dccbe6") +
      rect(0, 290, 800, 8, "#ffffff") +
      placedDrawing("closed-door", 170, 388, 270) +
      atFreeSpot(figures, [420, 360], { width: 130, foot: 300 }, (x) =>
        placedDrawing("mirror", x, 284, 180),
      ) +
      atFreeSpot(
        figures,
        [650, 705],
        { width: 180, foot: 270 },
        (x) => placedDrawing("coat", x, 280, 150) + strokedPath(`M${x - 80} 130H${x + 80}`, "#8a5a3b", 10),
      ) +
      sideboard(640) +
      rug(400, 452, 300, "#c98f8f"),
  },
  "garage-room": {
    synonyms: "in-the-garage",
    // The car comes last and covers what is behind it. With somebody from 330 to 470 the middle
    // spot is taken, and the car goes to 620, where its check starts at 498. Things on the shelves
    // have their feet 2 below the boards' upper edges.
    draw: (figures) =>
      emptyRoom("#ece5da", "#a5a09a") +
      rect(190, 70, 420, 310, "#cdd6de", 6) +
      repeat(5, (i) => rect(190, 120 + i * 52, 420, 5, "#a9b4bf")) +
      rect(20, 150, 140, 10, "#8a5a3b", 3) +
      rect(20, 240, 140, 10, "#8a5a3b", 3) +
      placedDrawing("toolbox", 58, 152, 62) +
      placedDrawing("bucket", 122, 152, 54) +
      placedDrawing("package", 60, 242, 60) +
      placedDrawing("soccer-ball", 124, 242, 44) +
      [660, 740].map((x) => placedDrawing("car-tire", x, 392, 84)).join("") +
      placedDrawing("carpentry-saw", 660, 190, 66) +
      placedDrawing("hammer", 738, 190, 60) +
      atFreeSpot(figures, [400, 620, 150], { width: 260, foot: 420 }, (x) =>
        placedDrawing("automobile", x, 420, 260),
      ),
  },
  "meeting-room": {
    synonyms: "conference-room boardroom",
    // The chart stays in the middle, from 250 to 550, so the plant's two spots are near the side
    // walls.
    draw: (figures) =>
      emptyRoom("#e6ecf3", "#8796a8") +
      rect(250, 60, 300, 170, "#9aa9ba", 5) +
      rect(260, 70, 280, 150, "#ffffff") +
      strokedPath("M290 190L350 140L410 165L500 96", "#38a04a", 8) +
      windowWithView(60, 70, 130, 140) +
      plant(figures, [730, 60]),
    // The table top is painted after the chairs and hides their lower parts, so they seem to stand
    // behind it. Its front edge follows at 386, and the legs continue from 400.
    whenEmpty: () =>
      [200, 400, 600].map((x) => placedDrawing("chair", x, 350, 120)).join("") +
      [90, 694].map((x) => rect(x, 400, 16, 84, "#744a30")).join("") +
      filledPath("M140 320H660L740 386H60Z", "#a9713f") +
      rect(60, 386, 680, 14, "#8a5a3b"),
  },
  exam: {
    synonyms: "exam-room test-room",
    // Four desks at steps of 196 run from 40 to 768. The clock's spots lie on both sides of the
    // blackboard, so it never hangs in front of it.
    draw: (figures) =>
      emptyRoom("#fdf3dc", "#c9986a") +
      blackboard(250, 64, 300, 150) +
      atFreeSpot(figures, [680, 120], { width: 100, foot: 190 }, (x) =>
        placedDrawing("wall-clock", x, 190, 110),
      ) +
      repeat(
        4,
        (i) =>
          rect(40 + i * 196, 300, 140, 12, "#c98f5f", 3) +
          rect(50 + i * 196, 312, 8, 76, "#8a5a3b") +
          rect(162 + i * 196, 312, 8, 76, "#8a5a3b") +
          rect(86 + i * 196, 290, 46, 8, "#ffffff"),
      ),
  },
};
