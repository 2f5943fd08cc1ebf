// Drawings of the inside of vehicles, and of more rooms of a house than in indoors.ts.

import { area, circle, oval, rect, repeat, stroke } from "../svg.ts";
import { placedDrawing } from "../things/drawings.ts";
import type { Place } from "./place.ts";
import { blackboard, cloud, emptyRoom, lamp, sky, sun, wallPicture, windowPane } from "./scenery.ts";

/**
 * The windows come after wall and floor, and the callers below add the seats after the cabin, so
 * seats cover windows.
 */
const cabin = (wall: string, floor: string, windows: string) =>
  rect(0, 0, 800, 500, wall) + rect(0, 392, 800, 108, floor) + windows;
/**
 * The white headrest starts 10 above the back and overlaps it. The seat ends at 390, just above
 * the cabin floor at 392.
 */
const seatBack = (x: number, colour: string) =>
  rect(x, 250, 96, 140, colour, 18) + rect(x + 14, 240, 68, 34, "#ffffff", 12);
/**
 * Sixteen steps of 50 fill the width of 800. Tiles are only 46 wide, so the wall shows between
 * them as joints. The sum of row and column alternates the colors: the first tile is dark, its
 * neighbors light.
 */
const tiles = (light: string, dark: string) =>
  repeat(5, (row) =>
    repeat(16, (i) => rect(i * 50 + 2, 110 + row * 50, 46, 46, (row + i) % 2 ? light : dark, 3)),
  );

/**
 * The functions of a place return separate layers: what `furniture`, `whenEmpty`, `foreground` or
 * `shore` draws isn't in the result of `draw`. Where there is a `seatColour`, it repeats the color
 * of the seats in `draw`, so change both together.
 */
export const TRAVEL: Record<string, Place> = {
  bus: {
    seatColour: "#2f6fde",
    synonyms: "on-the-bus bus-inside",
    // Windows repeat every 196, so the last frame ends at 780. The strip of grass fills the lowest
    // 40 of each pane, from 172 to 212. The straps hang from the rail at 36, and their rings
    // overlap the ends.
    draw: () =>
      cabin(
        "#f3c64a",
        "#5b6b80",
        repeat(
          4,
          (i) =>
            rect(24 + i * 196, 70, 168, 150, "#ffffff", 16) +
            rect(32 + i * 196, 78, 152, 134, "#a9defa", 10) +
            rect(32 + i * 196, 172, 152, 40, "#8fd18a", 6),
        ) +
          stroke("M0 36H800", "#8b9bb0", 9) +
          [90, 290, 490, 690]
            .map(
              (x) =>
                `${stroke(`M${x} 36V56`, "#8b9bb0", 6)}<circle cx="${x}" cy="66" r="12" fill="none" stroke="#37475a" stroke-width="6"/>`,
            )
            .join(""),
      ) + [30, 180, 330, 480, 630].map((x) => seatBack(x, "#2f6fde")).join(""),
  },
  "train-inside": {
    seatColour: "#c1453b",
    synonyms: "on-the-train in-the-train subway-inside on-the-subway carriage",
    // In the landscape, `T` mirrors the curve before it, so a hill on the left turns into a dip on
    // the right. The divider comes later, to stand in front of it. The seats leave the middle
    // free, from 266 to 540.
    draw: () =>
      cabin(
        "#eef2f6",
        "#8796a8",
        rect(60, 60, 680, 170, "#5b6b80", 16) +
          rect(70, 70, 660, 150, "#a9defa", 10) +
          area("M70 220V180Q240 130 420 176T730 160V220Z", "#8fd18a") +
          rect(396, 60, 10, 170, "#5b6b80") +
          rect(0, 26, 800, 14, "#c3ccd8"),
      ) + [40, 170, 540, 670].map((x) => seatBack(x, "#c1453b")).join(""),
  },
  plane: {
    seatColour: "#35608a",
    synonyms: "on-the-plane plane-inside in-the-plane aircraft-cabin",
    // Each cloud is centered in its pane: 86 is 40 plus half of the frame's 92. At scale 0.4 it is
    // about 37 wide, well within the 72 of the pane.
    draw: () =>
      cabin(
        "#eef3f8",
        "#6c7b8e",
        repeat(
          5,
          (i) =>
            rect(40 + i * 152, 90, 92, 120, "#c9d5e0", 44) +
            rect(50 + i * 152, 100, 72, 100, "#7fc8f5", 34) +
            cloud(86 + i * 152, 170, 0.4),
        ) + area("M0 0H800V44Q400 70 0 44Z", "#d4dce5"),
      ) + [30, 180, 330, 480, 630].map((x) => seatBack(x, "#35608a")).join(""),
  },
  // The inside of a car, seen from the front through the windshield
  "car-inside": {
    seatColour: "#5f7290",
    synonyms: "in-the-car",
    // The lower corners of the landscape follow the rounding of the glass, or green would stick
    // out of the windshield. The seats come last and cover part of the glass.
    draw: () =>
      rect(0, 0, 800, 500, "#4a5a72") +
      rect(150, 60, 500, 150, "#a9defa", 40) +
      area("M150 190Q300 150 460 176T650 170V180Q650 210 610 210H190Q150 210 150 180Z", "#8fd18a") +
      area("M0 0H70L20 330H0ZM800 0H730L780 330H800Z", "#2f3a4d") +
      [120, 470]
        .map((x) => rect(x, 150, 210, 260, "#5f7290", 40) + rect(x + 50, 110, 110, 60, "#6f84a5", 22))
        .join(""),
    // The steering wheel comes first, so that the dashboard hides its lower part. The lighter band
    // is the dashboard's upper edge, repeated 14 lower.
    foreground: () =>
      `<ellipse cx="230" cy="366" rx="84" ry="62" fill="none" stroke="#1b2330" stroke-width="17"/>` +
      area("M0 372Q400 330 800 372V500H0Z", "#2b3548") +
      area("M0 372Q400 330 800 372V386Q400 344 0 386Z", "#43516b") +
      rect(470, 398, 130, 54, "#8ecae6", 8) +
      [640, 700].map((x) => circle(x, 424, 16, "#5f7290")).join(""),
  },
  "taxi-stop": {
    isOutdoors: true,
    synonyms: "taxi-rank",
    // The road starts at 372 and is drawn before the buildings and the taxi, so it can't cut off
    // their lower ends.
    draw: () =>
      sky("#a5dbf7", "#eef9ff") +
      rect(0, 372, 800, 128, "#59636f") +
      placedDrawing("office-building", 130, 376, 230) +
      placedDrawing("hotel", 650, 376, 230) +
      placedDrawing("taxi", 400, 400, 220),
  },
  "bus-stop-place": {
    isOutdoors: true,
    synonyms: "at-the-bus-stop",
    // The pavement comes last on purpose: it starts at 380 and covers the ends of the posts, which
    // reach 382, so they seem to stand in the ground.
    draw: () =>
      sky("#a5dbf7", "#eef9ff") +
      cloud(180, 80, 0.9) +
      sun(700, 70, 80) +
      placedDrawing("deciduous-tree", 80, 390, 190) +
      rect(250, 130, 340, 16, "#35608a", 4) +
      rect(260, 146, 320, 200, "#d4eef7") +
      rect(256, 146, 10, 236, "#5b6b80") +
      rect(576, 146, 10, 236, "#5b6b80") +
      rect(290, 310, 250, 14, "#c98f5f", 4) +
      placedDrawing("bus-stop", 680, 390, 200) +
      rect(0, 380, 800, 120, "#cfd6dd"),
  },
  // More rooms of a house
  bathroom: {
    synonyms: "restroom toilet-room washroom",
    // A corner radius of half the size turns the two squares of the mirror into circles. Both are
    // centered on x = 145, where `furniture` puts the sink.
    draw: () =>
      rect(0, 0, 800, 500, "#e8f7fa") +
      tiles("#cdeaf1", "#dff3f7") +
      rect(0, 384, 800, 116, "#a9c5cf") +
      rect(70, 60, 150, 150, "#8fb8c6", 75) +
      rect(80, 70, 130, 130, "#eefaff", 65) +
      stroke("M112 160L170 100", "#ffffff", 8) +
      rect(640, 60, 110, 90, "#ffffff", 6) +
      placedDrawing("towel", 330, 250, 110),
    // The rim covers the top edge of the tub, and the foam comes last to bulge over the rim. The
    // bubbles' radii alternate between 18 and 24.
    furniture: () =>
      placedDrawing("sink", 145, 384, 150) +
      area("M430 290H760Q756 380 700 384H490Q434 380 430 290Z", "#ffffff") +
      rect(420, 280, 350, 16, "#dbe5ee", 8) +
      stroke("M740 280V230Q740 216 722 216", "#8b9bb0", 8) +
      [480, 520, 566, 610].map((x, i) => circle(x, 280, 18 + (i % 2) * 6, "#f4fbff")).join(""),
  },
  "living-room": {
    hasBed: true,
    synonyms: "livingroom lounge sitting-room",
    draw: () =>
      emptyRoom("#ffe8d1", "#c98f5f") +
      windowPane(70, 60, 170, 150) +
      wallPicture(340, 70, 130, 96) +
      placedDrawing("floor-lamp", 730, 392, 230) +
      oval(400, 452, 330, 34, "#e9c29b"),
    furniture: () => placedDrawing("sofa", 400, 400, 280) + placedDrawing("potted-plant", 110, 396, 110),
  },
  "dining-room": {
    draw: () =>
      emptyRoom("#f5ead8", "#a9713f") +
      windowPane(60, 60, 180, 150) +
      lamp(400, 90, "#e5383b") +
      wallPicture(570, 80, 150, 110),
    // The chairs come before the table so that it stands in front of them, and the pot comes last.
    whenEmpty: () =>
      placedDrawing("chair", 230, 400, 130) +
      placedDrawing("chair", 570, 400, 130, true) +
      placedDrawing("table", 400, 404, 300) +
      placedDrawing("pot-of-food", 400, 224, 70),
  },
  hallway: {
    synonyms: "corridor entrance hall",
    // The bar is drawn over the coat. Its y of 130 equals the coat's 300 minus its 170, so move
    // them together.
    draw: () =>
      emptyRoom("#f0e6f5", "#b58a63") +
      placedDrawing("closed-door", 180, 386, 250) +
      placedDrawing("mirror", 420, 300, 190) +
      placedDrawing("coat", 650, 300, 170) +
      stroke("M560 130H740", "#8a5a3b", 10),
  },
  "garage-room": {
    synonyms: "in-the-garage",
    // The five grooves, 52 apart from 120 to 328, divide the door into panels. The car comes later
    // and covers them.
    draw: () =>
      emptyRoom("#e6e2db", "#9a9894") +
      rect(140, 70, 520, 310, "#c9d1d9", 6) +
      repeat(5, (i) => rect(140, 120 + i * 52, 520, 5, "#a3adb8")) +
      placedDrawing("automobile", 400, 420, 260),
  },
  terrace: {
    isOutdoors: true,
    synonyms: "patio rooftop balcony-view",
    // The railing comes after the buildings, so they are seen through the bars. The bars reach
    // down to 390, and the floor from 384 hides their ends.
    draw: () =>
      sky("#8fd3f9", "#eefaff") +
      sun(690, 80) +
      cloud(200, 80, 1) +
      placedDrawing("houses", 180, 330, 170) +
      placedDrawing("office-building", 560, 330, 210) +
      rect(0, 300, 800, 10, "#5b6b80") +
      repeat(20, (i) => rect(i * 42, 300, 6, 90, "#5b6b80")) +
      rect(0, 384, 800, 116, "#d9a877") +
      placedDrawing("potted-plant", 740, 420, 120),
  },
  garden: {
    isOutdoors: true,
    synonyms: "backyard yard-place",
    // The pickets are 30 wide and 38 apart, which leaves gaps of 8. The last one runs past the
    // right edge and is cut off there. The lawn is drawn over their lowest 6, so that they seem to
    // grow out of it.
    draw: () =>
      sky("#8fd3f9", "#e3f6ff") +
      sun(700, 76) +
      cloud(180, 80, 0.9) +
      placedDrawing("house", 130, 350, 230) +
      repeat(15, (i) =>
        area(`M${250 + i * 38} 350V272L${265 + i * 38} 256L${280 + i * 38} 272V350Z`, "#ffffff"),
      ) +
      rect(250, 290, 560, 8, "#ffffff") +
      area("M0 344H800V500H0Z", "#86cc6f") +
      ["tulip", "sunflower", "rose", "tulip", "hibiscus"]
        .map((name, i) => placedDrawing(name, 500 + i * 62, 388, 62))
        .join(""),
  },
  pool: {
    isOutdoors: true,
    // The lines in the sand fan out from the middle: the one at 400 goes straight down, while the
    // first runs from 0 to -40 and the last from 800 to 840.
    shore: () =>
      rect(0, 420, 800, 80, "#f2e3c4") +
      rect(0, 420, 800, 10, "#ffffff") +
      repeat(9, (i) => stroke(`M${i * 100} 432L${i * 110 - 40} 500`, "#dcc9a3", 3)),
    synonyms: "swimming-pool-place at-the-pool",
    // The water covers the lower part of the far edge. Odd rows of waves are shifted left by 60,
    // so that the waves don't line up in columns. The first wave of such a row starts at -60 and
    // is partly cut off.
    draw: () =>
      sky("#7fd0fb", "#eefaff") +
      sun(680, 84) +
      placedDrawing("palm-tree", 90, 300, 200) +
      placedDrawing("parasol", 690, 300, 130) +
      rect(0, 284, 800, 30, "#f2e3c4") +
      rect(0, 306, 800, 194, "#4db8f0") +
      repeat(4, (row) =>
        repeat(6, (i) =>
          stroke(`M${i * 150 - (row % 2) * 60} ${340 + row * 42}q20 -10 40 0t40 0`, "#a9e2fb", 6),
        ),
      ),
  },
  "meeting-room": {
    synonyms: "conference-room boardroom",
    draw: () =>
      emptyRoom("#e6ecf3", "#8796a8") +
      rect(250, 60, 300, 170, "#9aa9ba", 5) +
      rect(260, 70, 280, 150, "#ffffff") +
      stroke("M290 190L350 140L410 165L500 96", "#38a04a", 8) +
      windowPane(60, 70, 130, 140) +
      placedDrawing("potted-plant", 730, 390, 130),
    // Drawn from back to front: chairs, legs, table top. The top widens from 520 to 680 toward the
    // viewer, and its front edge ends at 400, exactly where the legs begin.
    whenEmpty: () =>
      [200, 400, 600].map((x) => placedDrawing("chair", x, 350, 120)).join("") +
      [90, 694].map((x) => rect(x, 400, 16, 84, "#744a30")).join("") +
      area("M140 320H660L740 386H60Z", "#a9713f") +
      rect(60, 386, 680, 14, "#8a5a3b"),
  },
  "school-yard": {
    isOutdoors: true,
    synonyms: "schoolyard school-outside",
    // The yard covers the foot of the school from 372 down, while the trees come later and stand
    // on it.
    draw: () =>
      sky("#8fd3f9", "#eefaff") +
      cloud(640, 70, 0.9) +
      placedDrawing("school", 400, 384, 300) +
      rect(0, 372, 800, 128, "#d9c7a3") +
      placedDrawing("deciduous-tree", 90, 396, 170) +
      placedDrawing("deciduous-tree", 720, 396, 160),
  },
  exam: {
    synonyms: "exam-room test-room",
    // Desks repeat every 196, and the last ends at 768. Their legs reach 388, slightly below the
    // start of the floor at 385, so that they stand on it.
    draw: () =>
      emptyRoom("#fdf3dc", "#c9986a") +
      blackboard(250, 64, 300, 150) +
      placedDrawing("wall-clock", 680, 190, 110) +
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
