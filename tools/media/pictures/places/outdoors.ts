/*
 * Builds the backdrops of seven outdoor places as strings of SVG, on a canvas about 800 wide and
 * 500 high. A drawing is a chain of shapes joined with +, and what comes later in the chain paints
 * over what came before, so the order runs mostly from the sky to the ground and then to what
 * stands on it. The extents of the figures come in through `draw` and are passed on to the sun,
 * the clouds and `atFreeSpot`, so that these can take account of them.
 */
import { filledPath, rect, repeat, strokedPath } from "../svg.ts";
import { placedDrawing } from "../things/drawings.ts";
import { atFreeSpot } from "./free-spot.ts";
import type { Place } from "./place.ts";
import { cloudInSky, hills, sky, sun } from "./scenery.ts";

export const OUTDOORS: Record<string, Place> = {
  park: {
    table: "blanket",
    isOutdoors: true,
    synonyms: "countryside outside outdoors",
    // The hill outlines give only the upper edge, and the nearer hill must follow the farther one
    // to overlap it. The path comes last and widens from 42 at y 352 to 240 at the bottom edge,
    // which makes it seem to approach.
    draw: (figures) =>
      sky("#8fd3f9", "#e3f6ff") +
      sun(figures, 700, 80, 100) +
      cloudInSky(figures, 170, 90, 1.1) +
      cloudInSky(figures, 480, 70, 0.8) +
      hills("M0 330Q160 240 340 310T800 280", "#a9dd8c") +
      hills("M0 370Q260 320 520 360T800 350", "#86cc6f") +
      placedDrawing("deciduous-tree", 90, 385, 200) +
      placedDrawing("deciduous-tree", 735, 375, 160) +
      filledPath("M300 500Q380 420 350 352L392 352Q450 420 540 500Z", "#f3dfb2"),
  },
  farm: {
    table: "blanket",
    isOutdoors: true,
    synonyms: "ranch village",
    // The dark door is painted inside the white one, leaving a frame of 6 on the sides and top.
    // The fence rails follow the posts, which run from 300 to 764, so the rails lie in front.
    draw: (figures) =>
      sky("#8fd3f9", "#f1faff") +
      cloudInSky(figures, 200, 80, 1) +
      sun(figures, 690, 82, 96) +
      hills("M0 320Q300 280 800 324", "#a3d977") +
      hills("M0 372Q360 340 800 380", "#84c45c") +
      filledPath("M80 360V230L150 180L220 230V360Z", "#c8453b") +
      filledPath("M70 236L150 176L230 236L222 246L150 192L78 246Z", "#ffffff") +
      rect(126, 290, 48, 70, "#ffffff", 2) +
      rect(132, 296, 36, 64, "#8f2d25") +
      repeat(9, (i) => rect(300 + i * 58, 330, 8, 52, "#ffffff", 2)) +
      rect(296, 342, 500, 7, "#ffffff") +
      rect(296, 362, 500, 7, "#ffffff"),
  },
  road: {
    isOutdoors: true,
    synonyms: "highway",
    // The dashes repeat every 130, from -20 to 830, so the line seems to go on past both edges.
    draw: (figures) =>
      sky("#9ad6f7", "#f0faff") +
      cloudInSky(figures, 160, 90, 1.1) +
      cloudInSky(figures, 560, 70, 0.9) +
      hills("M0 300Q240 250 480 296T800 280", "#9fd483") +
      placedDrawing("evergreen-tree", 90, 352, 130) +
      placedDrawing("deciduous-tree", 700, 350, 140) +
      rect(0, 372, 800, 110, "#59636f") +
      repeat(7, (i) => rect(i * 130 - 20, 422, 70, 9, "#ffe8a3", 3)) +
      rect(0, 482, 800, 18, "#9fd483"),
  },
  terrace: {
    isOutdoors: true,
    synonyms: "patio rooftop balcony-view",
    draw: (figures) =>
      sky("#8fd3f9", "#eefaff") +
      sun(figures, 690, 80) +
      cloudInSky(figures, 200, 80, 1) +
      placedDrawing("houses", 180, 330, 170) +
      placedDrawing("office-building", 560, 330, 210) +
      rect(0, 300, 800, 10, "#5b6b80") +
      repeat(20, (i) => rect(i * 42, 300, 6, 90, "#5b6b80")) +
      rect(0, 384, 800, 116, "#d9a877") +
      atFreeSpot(figures, [740, 50], { width: 80, foot: 420 }, (x) =>
        placedDrawing("potted-plant", x, 420, 120),
      ),
  },
  garden: {
    table: "blanket",
    isOutdoors: true,
    synonyms: "backyard yard-place",
    // The lawn starts at 344 and is painted after the house and the pickets, which end at 350, so
    // it hides their lowest strip.
    draw: (figures) =>
      sky("#8fd3f9", "#e3f6ff") +
      sun(figures, 700, 76) +
      cloudInSky(figures, 180, 80, 0.9) +
      placedDrawing("house", 130, 350, 230) +
      repeat(15, (i) =>
        filledPath(`M${250 + i * 38} 350V272L${265 + i * 38} 256L${280 + i * 38} 272V350Z`, "#ffffff"),
      ) +
      rect(250, 290, 560, 8, "#ffffff") +
      filledPath("M0 344H800V500H0Z", "#86cc6f") +
      ["tulip", "sunflower", "rose", "tulip", "hibiscus"]
        .map((name, i) => placedDrawing(name, 500 + i * 62, 388, 62))
        .join(""),
  },
  pool: {
    isOutdoors: true,
    // The lines in the sand fan out from the middle: the one at 400 is upright, the first goes
    // from 0 to -40 and the last from 800 to 840.
    shore: () =>
      rect(0, 420, 800, 80, "#f2e3c4") +
      rect(0, 420, 800, 10, "#ffffff") +
      repeat(9, (i) => strokedPath(`M${i * 100} 432L${i * 110 - 40} 500`, "#dcc9a3", 3)),
    synonyms: "swimming-pool-place at-the-pool",
    // Odd rows of waves are shifted 60 to the left, so that the waves do not line up in columns.
    draw: (figures) =>
      sky("#7fd0fb", "#eefaff") +
      sun(figures, 680, 84) +
      placedDrawing("palm-tree", 90, 300, 200) +
      atFreeSpot(figures, [690], { width: 110, foot: 300 }, (x) => placedDrawing("parasol", x, 300, 130)) +
      rect(0, 284, 800, 30, "#f2e3c4") +
      rect(0, 306, 800, 194, "#4db8f0") +
      repeat(4, (row) =>
        repeat(6, (i) =>
          strokedPath(`M${i * 150 - (row % 2) * 60} ${340 + row * 42}q20 -10 40 0t40 0`, "#a9e2fb", 6),
        ),
      ),
  },
  "school-yard": {
    isOutdoors: true,
    synonyms: "schoolyard school-outside",
    draw: (figures) =>
      sky("#8fd3f9", "#eefaff") +
      cloudInSky(figures, 640, 70, 0.9) +
      placedDrawing("school", 400, 384, 300) +
      rect(0, 372, 800, 128, "#d9c7a3") +
      placedDrawing("deciduous-tree", 90, 396, 170) +
      placedDrawing("deciduous-tree", 720, 396, 160),
  },
};
