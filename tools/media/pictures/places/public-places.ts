/*
 * Draws the backdrops of public places, from streets and shops to stages and a bridge, as strings
 * of SVG on a canvas of 800 by 500. Small helpers at the top build parts that several places
 * share, such as shelves and counters, and the table below combines them with fixed coordinates.
 * Shapes paint in the order in which they are joined, so a floor that follows a wall or a post
 * hides its lower end. Movable parts go through `atFreeSpot`, which gets candidate positions and
 * hands an x to the callback. Parts that a picture may do without are kept out of `draw`, in
 * `furniture` or `whenEmpty`.
 */
import type { Extent } from "../sprite.ts";
import { circle, filledPath, oval, rect, repeat, round, strokedPath, text } from "../svg.ts";
import { placedDrawing } from "../things/drawings.ts";
import { atFreeSpot } from "./free-spot.ts";
import type { Place } from "./place.ts";
import {
  ceilingLamp,
  cloud,
  cloudInSky,
  emptyRoom,
  hills,
  house,
  sky,
  sun,
  wallPicture,
  windowWithView,
} from "./scenery.ts";

/**
 * Goods stand 66 apart from x 70, so eleven names end at 730 on a board that ends at 770. A
 * twelfth would be centered at 796, past the end. Their foot is 2 below the top of the board, so
 * that no gap shows.
 */
const longShelf = (y: number, names: string[]) =>
  rect(30, y, 740, 12, "#b98755", 3) +
  names.map((name, i) => placedDrawing(name, 70 + i * 66, y + 2, 54)).join("");

/**
 * The top lies at y 300 and juts out 8 on both sides of the front. Things put on a counter use a
 * foot of 302, so a change of this height must be made there too.
 */
const counter = (x: number, width: number, color: string, light: string) =>
  rect(x, 300, width, 16, light, 4) + rect(x + 8, 316, width - 16, 84, color);
/**
 * Here x is the middle of the column. The base is painted last and covers the lowest 4 of the
 * shaft.
 */
const column = (x: number) =>
  rect(x - 26, 60, 52, 16, "#e9dcc4") +
  rect(x - 18, 76, 36, 290, "#f4ead7") +
  rect(x - 26, 362, 52, 18, "#e9dcc4");
/**
 * The number of goods on a board follows from the width: 320 gives floor(300 / 48) = 6, and 740
 * gives 15. Goods repeat when the list runs out, and each board starts one item further on, so
 * that equal things do not stand right above each other in a list of several. The list must not be
 * empty, because the remainder by zero would give no valid index.
 */
const shelves = (x: number, width: number, items: string[]) =>
  rect(x, 60, width, 320, "#dbe9ee", 6) +
  [120, 210, 300]
    .map(
      (level, row) =>
        rect(x + 8, level, width - 16, 9, "#a9bfca") +
        repeat(Math.floor((width - 20) / 48), (i) =>
          placedDrawing(items[(i + row) % items.length]!, x + 34 + i * 48, level + 1, 42),
        ),
    )
    .join("");
/**
 * The case spans x 30 to 770 and holds 15 goods on each of its three boards, whatever the length
 * of the list.
 */
const store = (wall: string, goods: string[]) => emptyRoom(wall, "#d9c2a3") + shelves(30, 740, goods);
/**
 * Seven seats of 92 with gaps of 20 fill the width from 20 to 784. The height of 70 is also the
 * distance between the two rows in the cinema.
 */
const seats = (y: number, color: string) => repeat(7, (i) => rect(20 + i * 112, y, 92, 70, color, 18));
/**
 * Here x is the middle and y the top. Without a width, the board allows 26 for a letter plus 40
 * for the margins, so five letters give 170. This is an estimate, as the text is not measured; the
 * callers below pass a width of their own.
 */
const sign = (x: number, y: number, words: string, color: string, width = words.length * 26 + 40) =>
  rect(x - width / 2, y, width, 54, color, 10) + text(words, x, y + 26, 34, "#ffffff");

/** The ground floor of a house, with a door, a shop window and an awning. */
const shopFront = (x: number, width: number, color: string) =>
  rect(x, 306, width, 66, "#6b4a3a") +
  rect(x + 8, 314, width * 0.58, 46, "#d9f0fa", 3) +
  rect(x + width * 0.7, 316, width * 0.22, 56, "#8a5a3b", 3) +
  repeat(6, (i) =>
    filledPath(
      `M${round(x + (i * width) / 6)} 290h${round(width / 6)}v18q${round(-width / 12)} 12 ${round(-width / 6)} 0z`,
      i % 2 ? "#ffffff" : color,
    ),
  );

/** A table for two at the back of a restaurant. */
const guestTable = (x: number, onTable: string) =>
  placedDrawing("chair", x - 74, 402, 116) +
  placedDrawing("chair", x + 74, 402, 116, true) +
  rect(x - 6, 330, 12, 72, "#6b4430") +
  rect(x - 30, 398, 60, 7, "#6b4430", 3) +
  filledPath(`M${x - 62} 318H${x + 62}L${x + 68} 354Q${x + 34} 364 ${x} 354T${x - 68} 354Z`, "#ffffff") +
  oval(x, 318, 62, 9, "#f3ede4") +
  placedDrawing(onTable, x, 318, 44);

/**
 * The index in `fan` is taken modulo 3, so that number has to change along with the length of this
 * list.
 */
const FANS = ["#7a68b8", "#6a59a6", "#8877c4"];

/**
 * A single silhouette, with x and y at the middle of the head. Both the row and the position in it
 * steer the variation, so the same arguments give the same person and the picture does not change
 * between runs.
 */
const fan = (x: number, y: number, row: number, i: number) => {
  // Going one person further moves the index by 2 modulo 3, so neighbors in a row differ: row 0
  // runs 0, 2, 1, 0. The next row starts at 1, so the person with the same number there differs as
  // well. The index stays within 0 to 2 as long as both numbers are whole and not negative.
  const color = FANS[(i * 2 + row) % 3]!;
  // Every second person holds up a phone. Adding the row shifts the pattern, so that in row 0 the
  // odd ones do it and in row 1 the even ones.
  const phone =
    (i + row) % 2
      ? strokedPath(`M${x + 22} ${y + 60}V${y - 26}`, color, 11) + rect(x + 10, y - 62, 25, 40, "#d9f2ff", 5)
      : "";
  // The raised arm comes first, so that the body covers its lower end and it seems to grow from
  // the shoulder.
  return phone + circle(x, y, 23, color) + rect(x - 32, y + 26, 64, 190, color, 26);
};

/**
 * A pale disc with a star of eight points over it. Angles run clockwise from the top, hence sine
 * for x and minus cosine for y, as y grows downwards. Points alternate between 1.15 and 0.7 of the
 * radius, with a notch at 0.24 halfway to the next one: for a radius of 48 that is 55.2, 33.6 and
 * 11.5. Only the first point starts the path with M; the rest continue it with L, and Z closes it.
 */
const flash = (x: number, y: number, r: number) =>
  `<g opacity=".35">${circle(x, y, r, "#ffffff")}</g>` +
  filledPath(
    `${repeat(8, (i) => {
      const angle = (i * Math.PI) / 4;
      const [far, near] = [r * (i % 2 ? 0.7 : 1.15), r * 0.24];
      const point = (turn: number, length: number) =>
        `${round(x + Math.sin(turn) * length)} ${round(y - Math.cos(turn) * length)}`;
      return `${i ? "L" : "M"}${point(angle, far)}L${point(angle + Math.PI / 8, near)}`;
    })}Z`,
    "#ffffff",
  );

/**
 * The width and foot that are asked for match the white card, 110 wide with its lower edge at 160.
 * Both bars of the cross share the middle of the card, at y 105, so the card and the bars must be
 * moved together.
 */
const redCross = (figures: Extent[], spots: number[]) =>
  atFreeSpot(
    figures,
    spots,
    { width: 110, foot: 160 },
    (x) =>
      rect(x - 55, 50, 110, 110, "#ffffff", 12) +
      rect(x - 11, 66, 22, 78, "#ef476f", 4) +
      rect(x - 39, 94, 78, 22, "#ef476f", 4),
  );

/**
 * Coordinates are shared between the layers of a place: what stands on a counter or a track in one
 * layer relies on heights set in another. Synonyms are separated by spaces, so a name of several
 * words is written with hyphens.
 */
export const PUBLIC_PLACES: Record<string, Place> = {
  street: {
    isOutdoors: true,
    synonyms: "town avenue sidewalk downtown",
    // The houses join without gaps, since each x is the previous x plus the previous width: -10 +
    // 130 = 120, 120 + 150 = 270, and so on to 807. The shop fronts belong to the second, fourth
    // and sixth house and are set in by 4 on the left, so moving a house means moving its front.
    // They end at 372, where the pavement begins.
    draw: (figures) =>
      sky("#a5dbf7", "#eef9ff") +
      cloudInSky(figures, 640, 70, 1) +
      cloudInSky(figures, 120, 60, 0.8) +
      house(-10, 130, 260, "#f7b267") +
      house(120, 150, 200, "#e07a5f") +
      house(270, 120, 290, "#81b29a") +
      house(390, 160, 220, "#f2cc8f") +
      house(550, 120, 270, "#6d9dc5") +
      house(670, 137, 210, "#f4978e") +
      shopFront(124, 142, "#c8453b") +
      shopFront(394, 152, "#3f8f7a") +
      shopFront(674, 130, "#5b6fb8") +
      rect(0, 372, 800, 128, "#cfd6dd") +
      rect(0, 372, 800, 8, "#b3bcc6") +
      repeat(7, (i) => strokedPath(`M${i * 150 - 40} 380L${i * 170 - 110} 500`, "#bfc8d1", 3)) +
      placedDrawing("deciduous-tree", 60, 404, 150) +
      placedDrawing("deciduous-tree", 735, 404, 140),
  },
  station: {
    isOutdoors: true,
    synonyms: "train-station platform railway",
    // The foot of 366 puts the train on the track, which lies between y 349 and 378, behind the
    // platform that starts at 392. The distant things stand at about the same height for the same
    // reason.
    whenEmpty: () => placedDrawing("train", 560, 366, 480),
    distantThings: { foot: 362, width: 640, things: "train locomotive bullet-train high-speed-train tram" },
    // The rail comes after the sleepers so that it lies on top of them. The sign hangs from the
    // roof: its rods start at 74, where the roof ends, and reach 104, while the board is painted
    // over them from 100. Both rods and the text are placed relative to x, so they move with the
    // board.
    draw: (figures) =>
      rect(0, 0, 800, 500, "#bfe4f7") +
      cloudInSky(figures, 420, 120, 0.9) +
      hills("M0 300Q200 262 420 296T800 284", "#a9dd8c") +
      filledPath("M0 0H800V58H0Z", "#3d5a80") +
      filledPath("M0 58H800V74H0Z", "#ee6c4d") +
      rect(60, 74, 16, 300, "#7b8ba3") +
      rect(724, 74, 16, 300, "#7b8ba3") +
      rect(0, 352, 800, 20, "#8d7b68") +
      repeat(14, (i) => rect(i * 60 + 6, 352, 26, 26, "#6b5b4b")) +
      rect(0, 349, 800, 6, "#8a97a8") +
      rect(0, 392, 800, 108, "#d6dbe2") +
      rect(0, 392, 800, 12, "#ffd166") +
      atFreeSpot(
        figures,
        [640, 160],
        { width: 150, foot: 160 },
        (x) =>
          strokedPath(`M${x - 50} 74v30M${x + 50} 74v30`, "#7b8ba3", 6) +
          rect(x - 78, 100, 156, 58, "#2f5f9e", 8) +
          text("VÍA 2", x, 129, 36, "#ffffff"),
      ),
  },
  "taxi-stop": {
    isOutdoors: true,
    synonyms: "taxi-rank",
    // The taxi is as wide as the space it asks for, 220, so the two numbers should stay equal. Its
    // candidate spots start with the middle, between the two buildings.
    draw: (figures) =>
      sky("#a5dbf7", "#eef9ff") +
      rect(0, 372, 800, 128, "#59636f") +
      placedDrawing("office-building", 130, 376, 230) +
      placedDrawing("hotel", 650, 376, 230) +
      atFreeSpot(figures, [400, 640, 150], { width: 220, foot: 400 }, (x) =>
        placedDrawing("taxi", x, 400, 220),
      ),
  },
  "bus-stop-place": {
    isOutdoors: true,
    synonyms: "at-the-bus-stop",
    // The pavement is painted last. It starts at 380 and so covers the ends of the shelter's posts
    // at 382 and the feet of the tree and the bus stop at 390.
    draw: (figures) =>
      sky("#a5dbf7", "#eef9ff") +
      cloudInSky(figures, 180, 80, 0.9) +
      sun(figures, 700, 70, 80) +
      placedDrawing("deciduous-tree", 80, 390, 190) +
      rect(250, 130, 340, 16, "#35608a", 4) +
      rect(260, 146, 320, 200, "#d4eef7") +
      rect(256, 146, 10, 236, "#5b6b80") +
      rect(576, 146, 10, 236, "#5b6b80") +
      rect(290, 310, 250, 14, "#c98f5f", 4) +
      placedDrawing("bus-stop", 680, 390, 200) +
      rect(0, 380, 800, 120, "#cfd6dd"),
  },
  airport: {
    synonyms: "terminal departure-hall at-the-gate",
    // The view comes before the window bars, so the clouds and the airplane appear behind the
    // glass. These clouds use `cloud`, which takes no figures and stays where it is put. The bars
    // at 220, 400 and 580 divide the pane into four parts of 180. On the departures board, three
    // lines at steps of 17 end at 76, inside the board's lower edge at 90.
    draw: (figures) =>
      emptyRoom("#e6eff7", "#c9d3de") +
      rect(40, 60, 720, 220, "#a5dbf7", 8) +
      cloud(210, 130, 0.9) +
      cloud(620, 110, 0.7) +
      rect(40, 240, 720, 40, "#b5bfc9") +
      placedDrawing("airplane", 136, 262, 88) +
      [220, 400, 580].map((x) => rect(x - 4, 60, 8, 220, "#ffffff")).join("") +
      atFreeSpot(
        figures,
        [660, 140, 400],
        { width: 200, foot: 90 },
        (x) =>
          rect(x - 100, 24, 200, 66, "#26324d", 8) +
          repeat(
            3,
            (i) =>
              rect(x - 88, 34 + i * 17, 110, 8, "#ffd166", 3) +
              rect(x + 32, 34 + i * 17, 54, 8, "#8fe3a0", 3),
          ),
      ) +
      repeat(
        4,
        (i) => rect(60 + i * 52, 330, 44, 34, "#3f6fb0", 8) + rect(60 + i * 52, 364, 44, 12, "#2c4f80", 4),
      ),
  },
  runway: {
    isOutdoors: true,
    // The foot of 446 is the height of the white dashes, so the airplane stands on the center line
    // of the runway.
    whenEmpty: () => placedDrawing("airplane", 420, 446, 240),
    synonyms: "airfield",
    // A straight outline gives flat ground instead of hills. The cabin of the tower follows the
    // shaft and overlaps its top by 10, so that the two look joined.
    draw: (figures) =>
      sky("#9ad6f7", "#f0faff") +
      sun(figures, 690, 80) +
      cloudInSky(figures, 170, 90, 1) +
      hills("M0 330H800", "#9fd483") +
      filledPath("M0 400H800V500H0Z", "#59636f") +
      repeat(7, (i) => rect(i * 130 - 20, 446, 70, 9, "#ffffff", 3)) +
      rect(70, 190, 46, 150, "#dfe5ec") +
      rect(50, 160, 86, 40, "#5b8fb8", 6),
  },
  clinic: {
    hasBed: true,
    synonyms: "doctors-office doctors consulting-room dentists",
    // The couch is part of `draw`, not of `furniture`, so it stays when a picture line brings
    // furniture of its own. The last spot for the cross reaches x 535, just short of the couch at
    // 540 and the window at 590.
    draw: (figures) =>
      emptyRoom("#dff3f0", "#b9d6d2") +
      rect(0, 250, 800, 10, "#8ccfc5") +
      redCross(figures, [120, 400, 480]) +
      windowWithView(590, 60, 150, 140) +
      rect(540, 300, 240, 24, "#ffffff", 10) +
      rect(540, 320, 240, 14, "#6fb7ad", 6) +
      rect(556, 334, 10, 62, "#8fa2ba") +
      rect(754, 334, 10, 62, "#8fa2ba"),
  },
  hospital: {
    hasBed: true,
    synonyms: "ward emergency-room",
    // The bag follows the stand, so that it covers the end of the hook at y 146. The spots of the
    // cross keep it between the stand and the window: at 225 it starts at 170, and at 480 it ends
    // at 535.
    draw: (figures) =>
      emptyRoom("#e2f4f3", "#b9d6d2") +
      rect(0, 250, 800, 10, "#8ccfc5") +
      redCross(figures, [225, 400, 480]) +
      windowWithView(560, 60, 170, 140) +
      strokedPath("M60 90V380M60 96h30v50", "#8fa2ba", 6) +
      rect(78, 140, 26, 46, "#bfe9ff", 6),
    // The blanket comes last and covers the mattress from x 210, which leaves the pillow free. The
    // board at the head begins higher, at 262 against 300, which shows which end is which.
    furniture: () =>
      rect(120, 300, 280, 34, "#ffffff", 10) +
      rect(120, 326, 280, 14, "#6fb7ad", 5) +
      rect(116, 262, 14, 120, "#8fa2ba", 4) +
      rect(390, 300, 12, 82, "#8fa2ba", 4) +
      rect(134, 284, 66, 24, "#dff4ff", 10) +
      rect(210, 296, 186, 34, "#8ecae6", 8),
  },
  restaurant: {
    paints: [
      {},
      { "#f9dcc4": "#e9f0de", "#dba583": "#94b384", "#e3b394": "#a6c496", "#b97a57": "#6f9160" },
      { "#f9dcc4": "#e6ecf6", "#dba583": "#8fa6c9", "#e3b394": "#a2b8d8", "#b97a57": "#6b84ab" },
    ],
    table: "cloth",
    synonyms: "cafe bar coffee-shop",
    // The middle of the picture is free in the other layers, as the tables in `furniture` stand at
    // 110 and 690.
    whenEmpty: () => guestTable(400, "spaghetti"),
    // The keys in `paints` are the very color strings used here for the wall, the paneling and the
    // rail. If one is changed here, it must be changed there too, or the new color finds nothing
    // to replace. The empty entry keeps the usual colors. Each lamp has a call of its own with one
    // spot, so a figure under one lamp has no bearing on the other two.
    draw: (figures) =>
      emptyRoom("#f9dcc4", "#9c5b3b") +
      rect(0, 236, 800, 140, "#dba583") +
      rect(0, 230, 800, 9, "#b97a57") +
      repeat(8, (i) => rect(i * 104 - 10, 250, 84, 112, "#e3b394", 4)) +
      [120, 400, 680]
        .map((spot) =>
          atFreeSpot(figures, [spot], { width: 72, foot: 90 }, (x) => ceilingLamp(x, 40, "#e63946")),
        )
        .join("") +
      rect(30, 176, 200, 10, "#8a5a3b", 3) +
      ["bottle-with-popping-cork", "wine-glass", "sake", "beer-mug"]
        .map((name, i) => placedDrawing(name, 58 + i * 48, 178, 44))
        .join("") +
      windowWithView(580, 110, 160, 110),
    furniture: () => guestTable(110, "red-wine") + guestTable(690, "candle"),
  },
  shop: {
    synonyms: "supermarket store grocery",
    // Each list has eleven names, as many as `longShelf` has room for. The boards are 110 apart
    // and the goods are drawn at size 54, so rows do not touch.
    draw: () =>
      emptyRoom("#fff1e0", "#d9c2a3") +
      longShelf(120, [
        "red-apple",
        "banana",
        "tangerine",
        "grapes",
        "pear",
        "lemon",
        "strawberry",
        "melon",
        "peach",
        "kiwi-fruit",
        "cherries",
      ]) +
      longShelf(230, [
        "bread",
        "cheese-wedge",
        "canned-food",
        "honey-pot",
        "baguette-bread",
        "egg",
        "glass-of-milk",
        "butter",
        "croissant",
        "bagel",
        "pretzel",
      ]) +
      longShelf(340, [
        "carrot",
        "tomato",
        "potato",
        "broccoli",
        "eggplant",
        "onion",
        "cucumber",
        "garlic",
        "leafy-green",
        "bell-pepper",
        "mushroom",
      ]),
  },
  pharmacy: {
    synonyms: "drugstore chemist-shop",
    // The cases end at 350 and start again at 450, and the green sign of 76 fits between them with
    // 12 to spare on both sides. A board holds six goods, so with five names the first one on it
    // returns at the end.
    draw: () =>
      emptyRoom("#eef9f2", "#cfe0d6") +
      shelves(30, 320, ["pill", "lotion-bottle", "soap", "adhesive-bandage", "syringe"]) +
      shelves(450, 320, ["lotion-bottle", "pill", "thermometer", "soap", "jam"]) +
      rect(362, 70, 76, 76, "#38a04a", 10) +
      rect(391, 82, 18, 52, "#ffffff") +
      rect(374, 99, 52, 18, "#ffffff"),
    // From 180 to 620, the counter is centered on the picture. Its front reaches down to 400 and
    // so covers the bottom of the cases, which end at 380.
    furniture: () => counter(180, 440, "#7cc79a", "#ffffff"),
  },
  bakery: {
    synonyms: "bakers-shop pastry-shop",
    // With six names and 15 places, the top board runs through the list twice and ends with the
    // third name; the next board starts with the second.
    draw: () => store("#fff1dc", ["bread", "baguette-bread", "croissant", "bagel", "pretzel", "cupcake"]),
    furniture: () => counter(180, 440, "#c98f5f", "#f2cc8f"),
  },
  "clothes-shop": {
    synonyms: "boutique clothing-store fitting-room",
    draw: () => store("#f5e9f4", ["shirt", "dress", "jeans", "sweater", "skirt", "jacket"]),
  },
  "shoe-shop": {
    synonyms: "shoe-store",
    // Five names fill the 15 places exactly three times on each board.
    draw: () =>
      store("#eef0f7", ["mans-shoe", "running-shoe", "high-heeled-shoe", "womans-boot", "womans-sandal"]),
  },
  "toy-shop": {
    synonyms: "toy-store",
    draw: () => store("#e9f6ff", ["teddy-bear", "blocks", "toy", "doll", "kite", "soccer-ball"]),
  },
  "gift-shop": {
    synonyms: "souvenir-shop souvenirs jewelers",
    draw: () => store("#fff5dd", ["wrapped-gift", "vase", "ring", "candle", "framed-picture", "necklace"]),
    furniture: () => counter(180, 440, "#8a4fcf", "#d8c8fb"),
  },
  "flower-shop": {
    synonyms: "florist",
    draw: () => store("#eaf7e6", ["tulip", "rose", "bouquet", "sunflower", "potted-plant", "hibiscus"]),
    furniture: () => counter(180, 440, "#5aa84a", "#c2eab8"),
  },
  "furniture-shop": {
    hasBed: true,
    synonyms: "mattress-shop bed-shop",
    // The goods are in `draw`, so they remain when the picture line brings furniture. They share a
    // foot of 384, so that they stand on one line.
    draw: () =>
      emptyRoom("#f3eee6", "#c9b79c") +
      placedDrawing("sofa", 150, 384, 170) +
      placedDrawing("lamp", 300, 384, 90) +
      placedDrawing("double-bed", 470, 384, 190) +
      placedDrawing("wardrobe", 690, 384, 170),
  },
  bank: {
    // The columns mirror each other around x 400. The name board is drawn here and not with
    // `sign`, whose board is 54 high and has smaller letters.
    draw: (figures) =>
      emptyRoom("#f1ead9", "#c9b99a") +
      column(70) +
      column(730) +
      rect(150, 24, 500, 60, "#2f5f9e", 8) +
      text("BANCO", 400, 53, 42, "#ffffff") +
      atFreeSpot(figures, [640], { width: 110, foot: 380 }, (x) => placedDrawing("safe", x, 380, 120)),
    // The glass ends at y 300, exactly where the top of the counter begins. Both are in this layer
    // so that they are left out together, and no glass is left hanging in the air.
    furniture: () =>
      counter(170, 400, "#8a5a3b", "#c98f5f") +
      rect(180, 190, 380, 110, "#dff1fa") +
      [180, 306, 432, 556].map((x) => rect(x, 190, 6, 110, "#c9a03a")).join(""),
  },
  "post-office": {
    // The twelve boxes form four columns and three rows: the remainder by 4 gives the column and
    // the whole part the row, so box 7 is in the last column of the second row, at 238, 178. Boxes
    // whose number is a multiple of 3 get no label; as there are four columns, the empty ones form
    // a diagonal instead of a column.
    draw: (figures) =>
      emptyRoom("#fff3d6", "#d9bf8f") +
      sign(400, 40, "CORREO", "#e5383b", 240) +
      rect(50, 120, 250, 160, "#c98f5f", 4) +
      repeat(
        12,
        (i) =>
          rect(58 + (i % 4) * 60, 128 + Math.floor(i / 4) * 50, 54, 44, "#e8c9a4", 2) +
          (i % 3 ? rect(66 + (i % 4) * 60, 150 + Math.floor(i / 4) * 50, 36, 20, "#ffffff", 2) : ""),
      ) +
      atFreeSpot(figures, [720], { width: 80, foot: 390 }, (x) => placedDrawing("postbox", x, 390, 130)),
    // Both spots keep the package on the counter, which runs from 330 to 650: at 600 it needs the
    // space from 572 to 628.
    furniture: (figures) =>
      counter(330, 320, "#e9a13b", "#ffd166") +
      atFreeSpot(figures, [420, 600], { width: 56, foot: 302 }, (x) => placedDrawing("package", x, 302, 60)),
  },
  market: {
    table: "wooden",
    isOutdoors: true,
    synonyms: "street-market farmers-market bazaar",
    // A stall is 228 wide, which is six strips of awning of 38. The index s picks both the awning
    // color and the goods, so a fourth stall would need an entry in both lists. Five goods are
    // taken from three names in the order 0, 1, 2, 0, 1. The awning follows the posts, so that it
    // hides their top.
    draw: (figures) =>
      sky("#8fd3f9", "#eefaff") +
      cloudInSky(figures, 400, 60, 0.9) +
      rect(0, 372, 800, 128, "#e3d3b5") +
      [20, 290, 560]
        .map(
          (x, s) =>
            rect(x + 8, 120, 8, 260, "#8a5a3b") +
            rect(x + 212, 120, 8, 260, "#8a5a3b") +
            repeat(6, (i) =>
              filledPath(
                `M${x + i * 38} 110h38v44q-19 20 -38 0z`,
                i % 2 ? "#ffffff" : ["#e5383b", "#38a04a", "#2f6fde"][s]!,
              ),
            ) +
            rect(x, 286, 228, 90, "#c98f5f", 4) +
            repeat(5, (i) =>
              placedDrawing(
                [
                  ["red-apple", "tangerine", "banana"],
                  ["tomato", "carrot", "broccoli"],
                  ["fish", "lemon", "grapes"],
                ][s]![i % 3]!,
                x + 30 + i * 42,
                290,
                42,
              ),
            ),
        )
        .join(""),
  },
  museum: {
    synonyms: "gallery exhibition art-gallery",
    // The callback gets the middle of the free spot while `wallPicture` is given the left edge,
    // hence x - 95 for a width of 190. The portrait ignores its x: its fixed coordinates are
    // centered on 405, the only spot offered, so a second spot would have no effect until the
    // shapes are drawn relative to x. The posts follow the rope and cover it where they meet.
    draw: (figures) =>
      emptyRoom("#f6efe6", "#b98a5e") +
      atFreeSpot(figures, [175, 115], { width: 190, foot: 220 }, (x) => wallPicture(x - 95, 80, 190, 140)) +
      atFreeSpot(
        figures,
        [405],
        { width: 150, foot: 240 },
        () =>
          rect(330, 70, 150, 170, "#e0aa1e", 4) +
          rect(342, 82, 126, 146, "#2f5f9e") +
          circle(405, 140, 34, "#ffd23f") +
          oval(405, 214, 56, 20, "#ef476f"),
      ) +
      atFreeSpot(figures, [635, 685], { width: 190, foot: 220 }, (x) => wallPicture(x - 95, 80, 190, 140)) +
      atFreeSpot(figures, [722, 40], { width: 80, foot: 382 }, (x) => placedDrawing("amphora", x, 382, 110)) +
      strokedPath("M60 330H640", "#c1121f", 5) +
      [60, 206, 350, 496, 640].map((x) => rect(x - 4, 300, 8, 84, "#e0aa1e")).join(""),
  },
  hotel: {
    hasBed: true,
    synonyms: "reception lobby",
    // The key rack has five columns and three rows. The last box, number 14, starts at 238, 218
    // and ends at 270, 251, inside the rack that ends at 280, 260. The round keys sit 16 right of
    // and below the corner of their box, which is about its middle.
    draw: (figures) =>
      emptyRoom("#f9e6d3", "#a3694a") +
      sign(400, 40, "HOTEL", "#8f2d25", 210) +
      rect(80, 130, 200, 130, "#8a5a3b", 4) +
      repeat(
        15,
        (i) =>
          rect(90 + (i % 5) * 37, 140 + Math.floor(i / 5) * 39, 32, 33, "#e8c9a4", 2) +
          circle(106 + (i % 5) * 37, 156 + Math.floor(i / 5) * 39, 5, "#e0aa1e"),
      ) +
      atFreeSpot(figures, [742, 40], { width: 90, foot: 390 }, (x) =>
        placedDrawing("potted-plant", x, 390, 130),
      ) +
      atFreeSpot(figures, [620], { width: 72, foot: 90 }, (x) => ceilingLamp(x, 40, "#ffd166")),
    // The counter runs from 60 to 480, and both spots for the bell lie on it.
    furniture: (figures) =>
      counter(60, 420, "#8f4a34", "#e0aa1e") +
      atFreeSpot(figures, [410, 110], { width: 46, foot: 302 }, (x) =>
        placedDrawing("bellhop-bell", x, 302, 50),
      ),
  },
  gym: {
    // The comparison with 400 puts the red plate on the outer side of each end: from 208 to 228 on
    // the left and from 572 to 592 on the right.
    whenEmpty: () =>
      strokedPath("M250 420H550", "#f4f7fa", 11) +
      [240, 560]
        .map(
          (x) =>
            rect(x - 12, 370, 24, 100, "#2d3748", 6) +
            rect(x + (x < 400 ? -32 : 12), 386, 20, 68, "#e5383b", 5),
        )
        .join(""),
    synonyms: "fitness-studio sports-hall",
    // Two blocks 18 apart make one pair of weights, and there are four pairs on each board. Their
    // height of 26 makes them end at 130 and 230, where the boards begin.
    draw: () =>
      emptyRoom("#dfe8f2", "#8796a8") +
      rect(40, 60, 500, 200, "#c5e3f2", 6) +
      strokedPath("M80 240L160 80M220 240L300 80", "#ffffff", 10) +
      rect(590, 130, 170, 12, "#37475a", 4) +
      rect(590, 230, 170, 12, "#37475a", 4) +
      repeat(
        4,
        (i) =>
          rect(600 + i * 40, 104, 10, 26, "#e5383b", 3) +
          rect(618 + i * 40, 104, 10, 26, "#e5383b", 3) +
          rect(600 + i * 40, 204, 10, 26, "#2f6fde", 3) +
          rect(618 + i * 40, 204, 10, 26, "#2f6fde", 3),
      ) +
      oval(400, 450, 280, 26, "#5f7085"),
  },
  church: {
    synonyms: "chapel temple wedding-hall",
    // In each window the glass is set in by 10 from the frame, and the four panes leave strips of
    // it visible between them. The list of glass colors needs one entry for each window. The cross
    // may hang at 256 or 545, which are the middles of the gaps between the windows.
    draw: (figures) =>
      emptyRoom("#f3e9da", "#b08a5e") +
      [110, 400, 690]
        .map(
          (x, i) =>
            filledPath(`M${x - 50} 270V130Q${x - 50} 60 ${x} 50Q${x + 50} 60 ${x + 50} 130V270Z`, "#8a6b4f") +
            filledPath(
              `M${x - 40} 260V130Q${x - 40} 74 ${x} 64Q${x + 40} 74 ${x + 40} 130V260Z`,
              ["#8ecae6", "#ffd166", "#8ecae6"][i]!,
            ) +
            rect(x - 30, 140, 26, 50, "#ef476f") +
            rect(x + 4, 140, 26, 50, "#38a04a") +
            rect(x - 30, 200, 26, 50, "#2f6fde") +
            rect(x + 4, 200, 26, 50, "#8a4fcf"),
        )
        .join("") +
      atFreeSpot(figures, [256, 545], { width: 70, foot: 220 }, (x) =>
        strokedPath(`M${x} 110v110M${x - 30} 140h60`, "#a9713f", 14),
      ) +
      filledPath("M330 500L380 386H420L470 500Z", "#c1121f"),
  },
  theatre: {
    isDark: true,
    synonyms: "theater stage opera",
    // The curtains must follow the stage so that they hang in front of it. The valance goes along
    // the top, down to 60 at the right edge, and back in ten scallops of 80, which add up to the
    // full width of 800.
    draw: () =>
      rect(0, 0, 800, 500, "#5a1120") +
      rect(110, 40, 580, 350, "#f2cc8f") +
      oval(400, 380, 250, 60, "#ffe8b8") +
      rect(0, 384, 800, 116, "#a9713f") +
      repeat(10, (i) => strokedPath(`M${i * 90 - 10} 384L${i * 110 - 100} 500`, "#8a5a3b", 3)) +
      filledPath("M0 0H190Q180 220 60 390H0ZM800 0H610Q620 220 740 390H800Z", "#c1121f") +
      strokedPath(
        "M60 0Q60 220 20 380M120 0Q116 200 50 360M740 0Q740 220 780 380M680 0Q684 200 750 360",
        "#8f0d18",
        8,
      ) +
      filledPath(`M0 0H800V60${"q-40 40 -80 0".repeat(10)}Z`, "#d3202f"),
  },
  concert: {
    isDark: true,
    synonyms: "festival on-stage",
    // The pairs mix numbers and strings, so TypeScript sees both members as either type; Number
    // and String settle that before the arithmetic and the call. The beams are half transparent
    // and end at 390, 4 below the start of the floor, which is painted over them. A lamp follows
    // its own beam and covers the tip.
    draw: () =>
      rect(0, 0, 800, 500, "#1d1a3a") +
      [
        [120, "#ef476f"],
        [300, "#8a4fcf"],
        [500, "#2f9be8"],
        [680, "#ffb703"],
      ]
        .map(
          ([x, c]) =>
            `<g opacity=".5">${filledPath(`M${x} 20L${Number(x) - 90} 390H${Number(x) + 90}Z`, String(c))}</g>${rect(Number(x) - 16, 4, 32, 26, "#8b9bb0", 4)}`,
        )
        .join("") +
      rect(0, 386, 800, 114, "#37334f") +
      [40, 660]
        .map(
          (x) =>
            rect(x, 230, 100, 156, "#2b2840", 6) +
            circle(x + 50, 275, 24, "#5b577a") +
            circle(x + 50, 338, 32, "#5b577a"),
        )
        .join(""),
  },
  "red-carpet": {
    isDark: true,
    synonyms: "gala premiere",
    // The second row of people is 54 lower, is painted over the first and is shifted by 26, about
    // half the step of 56, so that its heads fall in the gaps. The bodies reach below y 384 and
    // are cut off by the floor, which therefore must come after them. The ropes hang from 40 to
    // 230 and from 570 to 760, so the middle of the carpet stays open.
    draw: () =>
      rect(0, 0, 800, 500, "#2b2350") +
      repeat(2, (row) => repeat(15, (i) => fan(14 + i * 56 + row * 26, 214 + row * 54, row, i))) +
      [
        [92, 96],
        [262, 62],
        [520, 84],
        [706, 58],
        [640, 150],
        [166, 164],
      ]
        .map(([x, y], i) => flash(x!, y!, i % 2 ? 34 : 48))
        .join("") +
      rect(0, 384, 800, 116, "#4a3f78") +
      filledPath("M170 384H630L800 500H0Z", "#c1121f") +
      [40, 230, 570, 760]
        .map((x) => rect(x - 6, 290, 12, 112, "#e0aa1e", 4) + circle(x, 286, 12, "#ffd166"))
        .join("") +
      strokedPath("M40 306Q135 372 230 306M570 306Q665 372 760 306", "#e5383b", 14),
  },
  cinema: {
    isDark: true,
    seatColor: "#c1121f",
    synonyms: "movie-theater movies",
    // The second row of seats starts at 400, exactly where the first one ends, and is darker so
    // that the rows can be told apart. The color of the first row is the same as `seatColor`;
    // change both together.
    draw: () =>
      rect(0, 0, 800, 500, "#3a1d3f") +
      rect(120, 30, 560, 250, "#ffffff", 4) +
      rect(130, 40, 540, 230, "#8ecae6") +
      filledPath("M130 270L280 130L380 220L470 150L600 270Z", "#38a04a") +
      circle(560, 90, 30, "#ffd23f") +
      seats(330, "#c1121f") +
      seats(400, "#a30f1c"),
  },
  stadium: {
    isOutdoors: true,
    synonyms: "football-field soccer-field pitch sports-field",
    // A step of 3 modulo 5 keeps neighbors in the crowd from sharing a color and still uses all
    // five: row 0 goes 0, 3, 1, 4, 2. Odd rows are shifted by 14, about half the distance between
    // heads. The lowest heads end at 262, above the grass at 290.
    draw: () =>
      sky("#8fd3f9", "#eefaff") +
      filledPath("M0 130Q400 60 800 130V300H0Z", "#8796a8") +
      repeat(4, (row) =>
        repeat(26, (i) =>
          circle(
            14 + i * 30 + (row % 2) * 14,
            150 + row * 34,
            10,
            ["#ef476f", "#ffd166", "#2f6fde", "#ffffff", "#38a04a"][(i * 3 + row) % 5]!,
          ),
        ),
      ) +
      rect(0, 290, 800, 210, "#5cb85c") +
      repeat(4, (i) => rect(i * 200, 290, 100, 210, "#6cc76c")) +
      strokedPath("M400 290V500M0 300H800", "#ffffff", 6) +
      placedDrawing("goal-net", 700, 410, 170),
  },
  zoo: {
    isOutdoors: true,
    // The animals come before the fence, so that they are seen through its bars. Each has a call
    // of its own with a single spot, so they are placed independently and never trade places.
    draw: (figures) =>
      sky("#8fd3f9", "#eefaff") +
      sun(figures, 690, 76) +
      hills("M0 300Q200 250 420 296T800 280", "#a9dd8c") +
      [
        { animal: "giraffe", spot: 160, width: 180 },
        { animal: "elephant", spot: 400, width: 170 },
        { animal: "lion", spot: 640, width: 130 },
      ]
        .map(({ animal, spot, width }) =>
          atFreeSpot(figures, [spot], { width: 130, foot: 340 }, (x) => placedDrawing(animal, x, 340, width)),
        )
        .join("") +
      repeat(20, (i) => rect(i * 42, 250, 6, 140, "#8b9bb0", 3)) +
      rect(0, 262, 800, 8, "#8b9bb0") +
      rect(0, 366, 800, 10, "#8b9bb0") +
      rect(0, 386, 800, 114, "#e3d3b5"),
  },
  library: {
    synonyms: "bookshop bookstore",
    // Adding 120 gives centers at 140, 400 and 660, so the cases are evenly spaced around the
    // middle.
    draw: () =>
      emptyRoom("#f3e5d0", "#a9713f") +
      [20, 280, 540].map((x) => placedDrawing("bookshelf", x + 120, 384, 290)).join(""),
  },
  "police-station": {
    draw: (figures) =>
      emptyRoom("#dde6f0", "#9aa9ba") +
      sign(400, 40, "POLICÍA", "#24406e", 250) +
      atFreeSpot(figures, [140], { width: 90, foot: 240 }, (x) => placedDrawing("shield", x, 240, 110)) +
      windowWithView(560, 120, 160, 130),
    furniture: () => counter(170, 440, "#35608a", "#8fb2d3"),
  },
  court: {
    synonyms: "courtroom court-of-law",
    // The bench is not drawn here but in `furniture`, so without it only the room and its columns
    // remain.
    draw: () => emptyRoom("#efe0c9", "#8a5a3b") + column(80) + column(720),
    // The top of the bench is at 230, and the scales stand on it with a foot of 234. Their two
    // spots lie 124 to either side of the middle, so they stay on a bench that runs from 220 to
    // 580.
    furniture: (figures) =>
      rect(220, 230, 360, 20, "#c98f5f", 4) +
      rect(232, 250, 336, 140, "#8a5a3b") +
      rect(260, 270, 280, 90, "#a9713f") +
      atFreeSpot(figures, [524, 276], { width: 90, foot: 234 }, (x) =>
        placedDrawing("balance-scale", x, 234, 96),
      ),
  },
  prison: {
    hasBed: true,
    synonyms: "jail cell",
    // The bars follow the window, so that it is seen through them. Twelve bars at steps of 68 run
    // from 20 to 780.
    draw: () =>
      emptyRoom("#9aa3ad", "#7d8691") +
      rect(300, 50, 200, 120, "#bfe3f5") +
      repeat(12, (i) => rect(20 + i * 68, 0, 12, 392, "#4a5560", 4)) +
      rect(0, 190, 800, 12, "#4a5560"),
  },
  factory: {
    synonyms: "plant-of-machines",
    // The pipe on a machine reaches 2 into its body, so that no gap shows. The packages have a
    // foot of 302 and the belt starts at 300; moving the belt means moving them as well.
    draw: () =>
      emptyRoom("#e3e6ea", "#9aa3ad") +
      [100, 330, 560]
        .map(
          (x) =>
            rect(x, 130, 140, 150, "#5b8fb8", 8) +
            circle(x + 70, 190, 34, "#ffd166") +
            circle(x + 70, 190, 14, "#5b6b80") +
            rect(x + 30, 90, 24, 42, "#8b9bb0"),
        )
        .join("") +
      rect(0, 300, 800, 26, "#37475a", 6) +
      repeat(8, (i) => placedDrawing("package", 60 + i * 100, 302, 50)),
  },
  laboratory: {
    synonyms: "lab",
    draw: () =>
      emptyRoom("#eaf4f8", "#b9c9d3") +
      rect(40, 110, 300, 10, "#a9bfca") +
      ["test-tube", "alembic", "microscope"]
        .map((name, i) => placedDrawing(name, 90 + i * 96, 112, 62))
        .join("") +
      windowWithView(560, 60, 170, 140),
    // The instruments get the spots 150, 395 and 640 along a bench from 60 to 740. Each is placed
    // by its own call, so that one of them can make room without the others.
    furniture: (figures) =>
      rect(60, 300, 680, 14, "#ffffff", 4) +
      rect(70, 314, 660, 74, "#7fb8c9") +
      ["microscope", "alembic", "test-tube"]
        .map((name, i) =>
          atFreeSpot(figures, [150 + i * 245], { width: 80, foot: 302 }, (x) =>
            placedDrawing(name, x, 302, 84),
          ),
        )
        .join(""),
  },
  workshop: {
    synonyms: "repair-shop car-repair garage-inside mechanics",
    // The tools hang on the board and are fixed, while the wheels on the floor go through
    // `atFreeSpot` one by one, as they stand where people may be.
    draw: (figures) =>
      emptyRoom("#e9e2d6", "#8d8a86") +
      rect(40, 60, 360, 190, "#c9a87a", 4) +
      ["hammer", "wrench", "carpentry-saw", "screwdriver", "pliers"]
        .map((name, i) => placedDrawing(name, 90 + i * 66, 180, 58))
        .join("") +
      [640, 720]
        .map((spot) =>
          atFreeSpot(figures, [spot], { width: 84, foot: 380 }, (x) => placedDrawing("wheel", x, 380, 90)),
        )
        .join("") +
      rect(520, 90, 220, 140, "#b5bfc9", 4) +
      repeat(5, (i) => rect(520, 112 + i * 24, 220, 3, "#8b9bb0")),
  },
  "gas-station": {
    isOutdoors: true,
    synonyms: "petrol-station filling-station",
    // The ground is painted last, from 376, and hides the ends of the posts at 380 and the feet of
    // the pumps at 384.
    draw: (figures) =>
      sky("#9ad6f7", "#f0faff") +
      cloudInSky(figures, 130, 70, 0.8) +
      rect(60, 110, 680, 50, "#e5383b", 6) +
      rect(60, 140, 680, 14, "#ffffff") +
      rect(140, 160, 20, 220, "#c9d5e0") +
      rect(640, 160, 20, 220, "#c9d5e0") +
      placedDrawing("gas-pump", 300, 384, 150) +
      placedDrawing("gas-pump", 480, 384, 150) +
      rect(0, 376, 800, 124, "#8d96a1"),
  },
  construction: {
    isOutdoors: true,
    synonyms: "building-site",
    // The windows form four columns and three rows inside the shell of the building. The ground
    // follows the building and the crane and covers their lower ends at 380 and 384; the props in
    // front come after it, so that they stand on it. The cable ends at 120, where the load begins.
    draw: () =>
      sky("#9ad6f7", "#f6f3e6") +
      rect(430, 140, 260, 240, "#c98368") +
      repeat(12, (i) => rect(450 + (i % 4) * 60, 160 + Math.floor(i / 4) * 74, 36, 46, "#7d5040")) +
      strokedPath("M170 384V60H470M170 110L250 60M400 60V120", "#ffb703", 12) +
      rect(376, 120, 48, 30, "#8b9bb0") +
      hills("M0 376H800", "#d9b98a") +
      placedDrawing("construction", 80, 400, 90) +
      placedDrawing("brick", 720, 420, 70),
  },
  playground: {
    isOutdoors: true,
    // The sand is painted as a second, flatter hill in front of the grass. The swing and the slide
    // follow it, because their feet at 396 and 400 lie on the sand.
    draw: (figures) =>
      sky("#8fd3f9", "#e3f6ff") +
      sun(figures, 690, 76) +
      cloudInSky(figures, 180, 80, 0.9) +
      hills("M0 330Q200 300 420 326T800 312", "#a9dd8c") +
      hills("M0 376Q300 352 800 380", "#f2dca8") +
      placedDrawing("swing", 140, 396, 200) +
      placedDrawing("playground-slide", 640, 400, 210),
  },
  square: {
    isOutdoors: true,
    synonyms: "plaza town-square main-square",
    // The two side houses are alike and 520 apart, so one loop draws a window in both: 60 and 580,
    // then 120 and 640. The fountain is built from the bottom up. The water lies inside the rim,
    // the pillar comes after it so that it rises from the water, the upper bowl covers the top of
    // the pillar, and the jets come last to fall in front of everything.
    draw: (figures) =>
      sky("#a5dbf7", "#fff6e6") +
      cloudInSky(figures, 600, 60, 0.9) +
      rect(40, 170, 200, 210, "#f2cc8f") +
      rect(560, 170, 200, 210, "#e9a58a") +
      rect(270, 130, 260, 250, "#fbe9cf") +
      filledPath("M260 130L400 60L540 130Z", "#c98368") +
      [300, 350, 400, 450, 500].map((x) => rect(x - 9, 150, 18, 220, "#ffffff")).join("") +
      repeat(
        6,
        (i) =>
          rect(60 + (i % 3) * 60, 200 + Math.floor(i / 3) * 80, 34, 50, "#8a5a3b", 4) +
          rect(580 + (i % 3) * 60, 200 + Math.floor(i / 3) * 80, 34, 50, "#8a5a3b", 4),
      ) +
      rect(0, 376, 800, 124, "#e3d3b5") +
      oval(400, 470, 190, 20, "#cdbb98") +
      filledPath("M250 420H550Q546 470 520 470H280Q254 470 250 420Z", "#9fb0c3") +
      oval(400, 420, 150, 18, "#c9d5e0") +
      oval(400, 420, 136, 13, "#4db8f0") +
      rect(390, 330, 20, 92, "#9fb0c3") +
      filledPath("M340 326H460Q452 356 400 356T340 326Z", "#b5c3d2") +
      oval(400, 326, 60, 8, "#4db8f0") +
      strokedPath(
        "M400 322Q398 270 376 280Q352 292 346 326M400 322Q402 270 424 280Q448 292 454 326M344 330Q318 350 312 414M456 330Q482 350 488 414",
        "#2f9be8",
        7,
      ),
  },
  port: {
    isOutdoors: true,
    synonyms: "harbour harbor dock marina",
    distantThings: {
      foot: 340,
      width: 300,
      things: "ship sailboat ferry passenger-ship motor-boat speedboat",
    },
    // The sea spans y 260 to 390, and the distant things have a foot of 340, so that ships float
    // in it. The quay follows the sea and covers its lower edge.
    draw: (figures) =>
      sky("#7fd0fb", "#e4f7ff") +
      cloudInSky(figures, 200, 80, 1) +
      sun(figures, 680, 80) +
      rect(0, 260, 800, 130, "#2ba9d6") +
      rect(700, 150, 40, 130, "#ffffff") +
      rect(700, 180, 40, 30, "#e5383b") +
      rect(694, 136, 52, 20, "#ffd166", 4) +
      rect(0, 384, 800, 116, "#b98755") +
      repeat(10, (i) => strokedPath(`M${i * 86} 384V500`, "#9a6b40", 4)) +
      [60, 400, 740].map((x) => rect(x - 12, 350, 24, 50, "#6d4630", 5)).join(""),
  },
  castle: {
    isOutdoors: true,
    synonyms: "palace",
    // The grass follows the castle and hides its base, whose foot is at 384. The path widens from
    // 80 to 200 towards the viewer.
    draw: (figures) =>
      sky("#a8c8f0", "#f3f0fb") +
      cloudInSky(figures, 130, 80, 1) +
      cloudInSky(figures, 650, 60, 0.8) +
      placedDrawing("castle", 400, 384, 330) +
      hills("M0 370Q300 350 800 374", "#86cc6f") +
      filledPath("M360 374H440L500 500H300Z", "#e3d3b5"),
  },
  bridge: {
    isOutdoors: true,
    synonyms: "on-the-bridge",
    // The chain goes from back to front: water, hangers, main cable, towers and then the road. The
    // towers stand at 190 and 610, where two arcs of the cable meet at their highest point, y 70.
    // The outer arcs start and end outside the picture, so that the bridge seems to go on.
    draw: (figures) =>
      sky("#8fd3f9", "#eefaff") +
      cloudInSky(figures, 180, 80, 1) +
      hills("M0 300Q200 260 420 296T800 280", "#a9dd8c") +
      rect(0, 300, 800, 120, "#4db8f0") +
      repeat(7, (i) => strokedPath(`M${20 + i * 118} ${322 + (i % 2) * 26}q16 -9 32 0t32 0`, "#a9e2fb", 5)) +
      repeat(17, (i) => {
        // Seventeen hangers at steps of 46, from 32 to 768.
        const x = 32 + i * 46;
        // How far the hanger is along its arc, from 0 up to 1. Arcs are 420 long and the first
        // starts at -230, so adding 230 makes the remainder count from the start of an arc. For x
        // 400 it is 630 % 420 = 210, so 0.5.
        const part = ((x + 230) % 420) / 420;
        // The height of the cable at this point, so that the hanger begins exactly on it. The
        // cable is a quadratic curve from 70 to 70 with its control point at 330, which gives 70 +
        // 2 * 260 * part * (1 - part). Halfway that is 200. If the control point changes, 520 must
        // become twice its new distance from 70.
        return strokedPath(`M${x} ${round(70 + 520 * part * (1 - part))}V386`, "#d9565f", 3);
      }) +
      strokedPath(
        [-230, 190, 610].map((x) => `M${x} 70Q${x + 210} 330 ${x + 420} 70`).join(""),
        "#c1121f",
        9,
      ) +
      [190, 610].map((x) => rect(x - 14, 50, 28, 350, "#a50f1a", 4)).join("") +
      rect(0, 352, 800, 9, "#c1121f") +
      rect(0, 386, 800, 76, "#9aa3ad") +
      repeat(7, (i) => rect(i * 130 - 20, 418, 70, 8, "#ffffff", 3)) +
      rect(0, 462, 800, 38, "#a50f1a") +
      rect(0, 462, 800, 8, "#d9565f"),
  },
};
