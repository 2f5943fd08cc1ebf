/*
 * Draws landscapes, seasons and places such as the sea floor and space as SVG strings on a canvas
 * of 800 by 500. Shapes are joined from far to near, from sky to hills to the things in front,
 * because later ones cover earlier ones. `figures` go to the helpers for sun and clouds and, for a
 * few movable things, to `atFreeSpot`; trees keep their fixed spots. `meadow`, `trees` and `pier`
 * are pieces that several entries of `NATURE` share.
 */
import type { Extent } from "../sprite.ts";
import { circle, filledPath, oval, rect, repeat, strokedPath } from "../svg.ts";
import { placedDrawing } from "../things/drawings.ts";
import { atFreeSpot } from "./free-spot.ts";
import type { Place } from "./place.ts";
import { cloudInSky, hills, sky, snowflakes, sun } from "./scenery.ts";

/**
 * The list is also the painting order, so where two drawings overlap, the later one is in front.
 */
const trees = (kind: string, spots: [x: number, foot: number, size: number][]) =>
  spots.map(([x, foot, size]) => placedDrawing(kind, x, foot, size)).join("");

/**
 * The sun arrives as finished SVG, so the caller decides where it stands, and it is painted before
 * the clouds and hills. `top` and `low` color the sky; `autumn` replaces both defaults.
 */
const meadow = (
  figures: Extent[],
  sun_: string,
  back: string,
  front: string,
  top = "#8fd3f9",
  low = "#e3f6ff",
) =>
  sky(top, low) +
  sun_ +
  cloudInSky(figures, 180, 90, 1.1) +
  cloudInSky(figures, 500, 74, 0.8) +
  hills("M0 330Q160 250 340 310T800 284", back) +
  hills("M0 370Q260 326 520 362T800 352", front);

/**
 * Names are separated by spaces, so a place can append its own, as `lake` does with " duck swan".
 * The leading space there is needed.
 */
const BOATS = "ship sailboat ferry passenger-ship speedboat motor-boat canoe";

/**
 * The gaps between planks are 80 apart at the back and 88 at the front, so they fan out: the first
 * runs from -10 to -50, the sixth straight down at 390, the last from 790 to 830.
 */
const pier = () =>
  rect(0, 424, 800, 76, "#b98755") +
  rect(0, 424, 800, 9, "#d9a877") +
  repeat(11, (i) => strokedPath(`M${i * 80 - 10} 436L${i * 88 - 50} 500`, "#9a6b40", 4));

/**
 * Hills and water are laid over each other on purpose: the nearer shape hides the lower edge of
 * the one behind it, so a shape moved up may uncover a seam.
 */
export const NATURE: Record<string, Place> = {
  beach: {
    table: "blanket",
    isOutdoors: true,
    synonyms: "coast seaside shore",
    distantThings: {
      foot: 300,
      width: 240,
      things: "ship sailboat ferry passenger-ship speedboat motor-boat dolphin whale",
    },
    // One wave of 80 and nine repeats fill the width of 800, and `t` mirrors the curve each time,
    // so crest and trough alternate. The white hill lies 12 above the equally shaped sand and
    // remains visible as a line of foam.
    draw: (figures) =>
      sky("#7fd0fb", "#d9f4ff") +
      sun(figures, 660, 80, 110) +
      cloudInSky(figures, 180, 80, 1.1) +
      rect(0, 235, 800, 110, "#2ba9d6") +
      filledPath(`M0 262q40 -12 80 0${"t80 0".repeat(9)}v70h-800z`, "#4cc3e6") +
      hills("M0 330Q200 300 420 326T800 312", "#ffffff") +
      hills("M0 342Q200 312 420 338T800 324", "#fbe1a6") +
      atFreeSpot(figures, [430, 590, 250, 740], { width: 70, foot: 275 }, (x) =>
        placedDrawing("sailboat", x, 275, 76),
      ) +
      placedDrawing("palm-tree", 84, 420, 260),
  },
  mountains: {
    table: "blanket",
    isOutdoors: true,
    synonyms: "hill hills sierra",
    // The snow caps start at the same peaks as their mountains, 170, 90 and 470, 130, so a
    // mountain and its cap must move together.
    draw: (figures) =>
      sky("#7ec8f5", "#e8f7ff") +
      cloudInSky(figures, 610, 90, 1.1) +
      filledPath("M-40 380L170 90L380 380Z", "#6f7fa3") +
      filledPath("M170 90L118 162L150 150L172 176L200 150L222 164Z", "#ffffff") +
      filledPath("M220 390L470 130L740 390Z", "#8492b4") +
      filledPath("M470 130L412 190L446 182L472 206L498 180L528 190Z", "#ffffff") +
      hills("M0 360Q220 320 430 366T800 350", "#79bd6a") +
      [60, 130, 690, 752].map((x, i) => placedDrawing("evergreen-tree", x, 400 + (i % 2) * 16, 120)).join(""),
  },
  snow: {
    isOutdoors: true,
    synonyms: "winter-landscape",
    // The flakes come last and so fall in front of the trees as well.
    draw: () =>
      sky("#a9c8e8", "#eaf4fd") +
      hills("M0 330Q220 270 460 326T800 300", "#ffffff") +
      hills("M0 390Q300 350 800 396", "#e4eff9") +
      placedDrawing("evergreen-tree", 110, 390, 170) +
      placedDrawing("evergreen-tree", 690, 380, 150) +
      snowflakes(30),
  },
  river: {
    table: "blanket",
    isOutdoors: true,
    synonyms: "stream creek",
    distantThings: { foot: 380, width: 200, things: BOATS },
    // The river is 80 wide at the horizon and 360 at the lower edge, which makes it run towards
    // the viewer. It has to follow the meadow, whose hills would cover it.
    draw: (figures) =>
      meadow(figures, sun(figures, 700, 80), "#a9dd8c", "#86cc6f") +
      filledPath("M420 318Q330 350 420 384Q560 430 300 500H660Q760 420 560 376Q460 350 500 318Z", "#4db8f0") +
      strokedPath("M430 350q20 -6 40 0M470 400q26 -8 52 0M440 460q30 -9 60 0", "#bfe9ff", 5) +
      trees("deciduous-tree", [
        [90, 390, 180],
        [730, 376, 150],
      ]),
  },
  lake: {
    table: "blanket",
    isOutdoors: true,
    distantThings: { foot: 372, width: 190, things: `${BOATS} duck swan` },
    // The water starts at 312 and hides the feet of the mountains at 320. The green shore then
    // covers the lower edge of the water at 392.
    draw: (figures) =>
      sky("#8fd3f9", "#e3f6ff") +
      sun(figures, 690, 84) +
      cloudInSky(figures, 180, 90, 1) +
      filledPath("M-40 320L150 150L330 320Z", "#7f93b5") +
      filledPath("M200 320L420 110L680 320Z", "#93a6c6") +
      rect(0, 312, 800, 80, "#4db8f0") +
      strokedPath("M120 340h70M360 356h90M560 334h80M250 374h60", "#bfe9ff", 5) +
      hills("M0 392Q240 366 480 392T800 384", "#86cc6f") +
      trees("evergreen-tree", [
        [70, 410, 150],
        [740, 404, 150],
      ]),
  },
  sea: {
    isOutdoors: true,
    shore: pier,
    synonyms: "ocean on-the-water open-sea",
    distantThings: { foot: 330, width: 330, things: `${BOATS} dolphin whale` },
    // Odd rows of waves are shifted 70 to the left, so the strokes, each 88 wide with gaps of 62,
    // do not line up in columns.
    draw: (figures) =>
      sky("#7fd0fb", "#e4f7ff") +
      sun(figures, 660, 96, 110) +
      cloudInSky(figures, 170, 90, 1.1) +
      cloudInSky(figures, 440, 70, 0.8) +
      rect(0, 260, 800, 240, "#2ba9d6") +
      repeat(5, (row) =>
        repeat(6, (i) =>
          strokedPath(`M${i * 150 - (row % 2) * 70} ${292 + row * 44}q22 -12 44 0t44 0`, "#6fd0ee", 6),
        ),
      ),
  },
  underwater: {
    isDark: true,
    synonyms: "under-the-sea seabed",
    // Bubbles are scattered by remainders instead of random numbers, so the picture is the same
    // every time: number 6 lands at 58, 118. The seaweed gets shorter from left to right, as its
    // last stretch shrinks from 90 to 66.
    draw: () =>
      sky("#1b8fc4", "#0a4f85") +
      repeat(14, (i) => circle((i * 143) % 800, (i * 83) % 380, 5 + (i % 4) * 3, "#7fd0f0")) +
      hills("M0 420Q200 390 420 424T800 410", "#e9cf97") +
      [70, 130, 690, 750]
        .map((x, i) => strokedPath(`M${x} 430q-24 -50 0 -100t0 -${90 - i * 8}`, "#2f9e6b", 14))
        .join("") +
      placedDrawing("coral", 610, 440, 100) +
      placedDrawing("tropical-fish", 160, 180, 76) +
      placedDrawing("fish", 660, 150, 70),
  },
  forest: {
    table: "blanket",
    isOutdoors: true,
    synonyms: "woods wood-of-trees",
    // The evergreens behind grow from 150 near the middle to 190 at the sides, which keeps the
    // view open towards the sun at 400. The near hill separates them from the big trees in front.
    draw: (figures) =>
      sky("#a8dcc0", "#e9f8ea") +
      sun(figures, 400, 70, 90) +
      hills("M0 330Q200 300 420 326T800 312", "#7fb86a") +
      trees("evergreen-tree", [
        [60, 366, 190],
        [170, 352, 170],
        [300, 340, 150],
        [510, 342, 150],
        [640, 352, 170],
        [745, 368, 190],
      ]) +
      hills("M0 380Q300 350 800 384", "#5c9a4c") +
      trees("deciduous-tree", [
        [30, 430, 220],
        [775, 430, 220],
      ]) +
      placedDrawing("mushroom", 150, 456, 46) +
      placedDrawing("mushroom", 676, 466, 42),
  },
  jungle: {
    table: "blanket",
    isOutdoors: true,
    synonyms: "rainforest tropics",
    // The vines hang from the upper edge and are painted over the palms. The parrot sits high, so
    // only figures reaching above 142 chase it to another spot, or away if all three are taken.
    draw: (figures) =>
      sky("#8edcb0", "#e6f9dc") +
      hills("M0 300Q200 250 420 296T800 280", "#58b368") +
      trees("palm-tree", [
        [80, 400, 290],
        [260, 350, 210],
        [560, 350, 210],
        [730, 400, 290],
      ]) +
      hills("M0 390Q300 360 800 396", "#3f9a52") +
      strokedPath("M330 0Q350 110 318 190M470 0Q450 90 486 160", "#4f8f3f", 9) +
      atFreeSpot(figures, [400, 560, 240], { width: 60, foot: 150 }, (x) =>
        placedDrawing("parrot", x, 150, 76),
      ),
  },
  desert: {
    table: "blanket",
    isOutdoors: true,
    // The right cactus is smaller and stands 20 higher than the left one, so it seems farther off.
    draw: (figures) =>
      sky("#ffd08a", "#fff1d0") +
      sun(figures, 650, 100, 120) +
      hills("M0 330Q180 250 380 320T800 290", "#f0c27a") +
      hills("M0 400Q300 340 560 396T800 380", "#e5ae5f") +
      placedDrawing("cactus", 110, 420, 150) +
      placedDrawing("cactus", 706, 400, 110),
  },
  savanna: {
    table: "blanket",
    isOutdoors: true,
    synonyms: "africa",
    // The crown follows the trunk and covers the ends of the branches, which would otherwise stick
    // out as bare strokes. The grass stands in three depths, at 440, 456 and 472.
    draw: (figures) =>
      sky("#ffc27a", "#fff0c4") +
      sun(figures, 640, 130, 130) +
      hills("M0 360Q300 330 800 364", "#d9b45a") +
      strokedPath("M150 366V230M150 290L110 236M150 280L196 228", "#7a5230", 14) +
      oval(150, 214, 120, 34, "#6f9a3c") +
      repeat(16, (i) => strokedPath(`M${20 + i * 50} ${440 + (i % 3) * 16}l-5 -20m5 20l6 -20`, "#b08a3a", 4)),
  },
  waterfall: {
    isOutdoors: true,
    shore: pier,
    // The cliffs leave a gap from 290 to 510 that the falling water fills exactly. It ends at 410,
    // under the pool that starts at 396, and the foam hides the seam. The trees stand on top of
    // the cliffs.
    draw: (figures) =>
      sky("#8fd3f9", "#e3f6ff") +
      cloudInSky(figures, 130, 70, 0.9) +
      filledPath("M0 120H290V420H0ZM510 120H800V420H510Z", "#7f8f86") +
      filledPath("M0 104Q150 84 290 116V140H0ZM510 116Q660 84 800 104V140H510Z", "#6dbb5c") +
      rect(290, 130, 220, 280, "#8fd6fa") +
      repeat(6, (i) => strokedPath(`M${310 + i * 36} 136V400`, i % 2 ? "#ffffff" : "#bfe9ff", 8)) +
      rect(0, 396, 800, 104, "#4db8f0") +
      [300, 350, 400, 450, 500].map((x) => circle(x, 404, 26, "#ffffff")).join("") +
      trees("evergreen-tree", [
        [90, 130, 110],
        [700, 130, 110],
      ]),
  },
  island: {
    table: "blanket",
    isOutdoors: true,
    // Sand in the color of the island itself, over the full width down to the lower edge, in place
    // of the wooden pier that `sea` uses.
    shore: () => filledPath("M0 440Q200 404 420 416T800 432V500H0Z", "#fbe1a6"),
    // The feet of both palms lie inside the sand, whose upper edge is near 326. The ripples keep
    // to the water around it.
    draw: (figures) =>
      sky("#7fd0fb", "#d9f4ff") +
      sun(figures, 670, 90) +
      cloudInSky(figures, 190, 80, 1) +
      rect(0, 270, 800, 230, "#2ba9d6") +
      filledPath("M130 420Q220 330 400 326T670 420Q400 470 130 420Z", "#fbe1a6") +
      placedDrawing("palm-tree", 300, 380, 250) +
      placedDrawing("palm-tree", 520, 376, 190) +
      strokedPath("M40 320h80M640 330h90M60 460h100M600 466h110", "#8fdcf5", 6),
  },
  valley: {
    table: "blanket",
    isOutdoors: true,
    // The two slopes mirror each other around 400 and cross there, and the sun is painted first so
    // that it stands in the gap between them. The stream needs to follow the meadow to be seen.
    draw: (figures) =>
      sky("#8fd3f9", "#eefaff") +
      sun(figures, 400, 90) +
      filledPath("M-60 420L170 110L430 420Z", "#7fae6a") +
      filledPath("M860 420L630 110L370 420Z", "#8fbb78") +
      hills("M0 380Q400 470 800 380", "#a9dd8c") +
      strokedPath("M400 400Q360 430 420 456T400 500", "#4db8f0", 26) +
      placedDrawing("house", 250, 424, 76) +
      placedDrawing("house", 560, 426, 66),
  },
  field: {
    table: "blanket",
    isOutdoors: true,
    synonyms: "wheat-field crops",
    // Furrows are 26 apart at 362 and 170 apart at 500, so they spread towards the viewer: the
    // first runs from 296 to -280, the fifth straight down at 400.
    draw: (figures) =>
      meadow(figures, sun(figures, 690, 84), "#c9dd7c", "#e9c85a") +
      repeat(9, (i) => strokedPath(`M${400 + (i - 4) * 26} 362L${400 + (i - 4) * 170} 500`, "#c9a03a", 7)),
  },
  cave: {
    isDark: true,
    // The rock shapes are nested and must go from the largest to the smallest, or the outer one
    // would hide the dark hollow. The hanging stones follow, with tips at 190 and 220 in turn.
    draw: () =>
      rect(0, 0, 800, 500, "#3d3a46") +
      filledPath("M120 500Q80 140 400 90Q720 140 680 500Z", "#6b6675") +
      filledPath("M200 500Q180 220 400 176Q620 220 600 500Z", "#25232c") +
      [180, 290, 520, 630]
        .map((x, i) =>
          filledPath(
            `M${x - 22} ${110 + (i % 2) * 20}L${x} ${190 + (i % 2) * 30}L${x + 22} ${104 + (i % 2) * 20}Z`,
            "#58545f",
          ),
        )
        .join("") +
      placedDrawing("bat", 262, 250, 70) +
      placedDrawing("bat", 552, 216, 54),
  },
  volcano: {
    table: "blanket",
    isOutdoors: true,
    synonyms: "volcanoes",
    // The lava begins at the crater's edge, 320 to 480 at 130, and has to move with it. The puffs
    // of smoke rise by 16 and grow by 4 from one to the next.
    draw: () =>
      sky("#f0a58a", "#ffe3c9") +
      filledPath("M60 430L320 130H480L740 430Z", "#6b5a5a") +
      filledPath("M320 130H480L510 170L460 160L440 250L410 170L380 200L360 160L292 166Z", "#ff5d2e") +
      [360, 420, 470, 390].map((x, i) => circle(x, 90 - i * 16, 34 + i * 4, "#8d8288")).join("") +
      hills("M0 420Q300 390 800 424", "#7fae5a"),
  },
  sky: {
    isOutdoors: true,
    synonyms: "heaven air clouds",
    // There is no ground here, so clouds reach down to 410 and fill the space that hills take
    // elsewhere.
    draw: (figures) =>
      sky("#58b8f5", "#dff4ff") +
      sun(figures, 640, 110, 120) +
      cloudInSky(figures, 170, 130, 1.7) +
      cloudInSky(figures, 470, 250, 1.4) +
      cloudInSky(figures, 120, 380, 1.5) +
      cloudInSky(figures, 680, 410, 1.8),
  },
  space: {
    isDark: true,
    synonyms: "universe outer-space galaxy",
    // Remainders scatter the stars and keep their centers on the canvas: number 6 lands at 22, 46.
    // Planet, globe and moon come later and cover the stars behind them.
    draw: () =>
      rect(0, 0, 800, 500, "#141433") +
      repeat(60, (i) => circle((i * 137) % 800, (i * 91) % 500, 1.4 + (i % 3), "#fff6d0")) +
      placedDrawing("ringed-planet", 650, 180, 130) +
      placedDrawing("globe-showing-americas", 140, 440, 150) +
      placedDrawing("full-moon", 250, 130, 60),
  },

  spring: {
    table: "blanket",
    isOutdoors: true,
    // The trunks run from 386 up to 270, where the lowest blossoms have their feet, so blossoms
    // and trunks must be moved together.
    draw: (figures) =>
      meadow(figures, sun(figures, 690, 84), "#b9e59a", "#93d67a") +
      trees("cherry-blossom", [
        [90, 210, 90],
        [150, 250, 84],
        [60, 270, 84],
        [706, 230, 84],
        [760, 270, 76],
      ]) +
      [100, 728].map((x) => strokedPath(`M${x} 386V270`, "#8a5a3b", 18)).join("") +
      trees("tulip", [
        [230, 470, 60],
        [580, 466, 64],
        [660, 486, 60],
        [310, 492, 56],
      ]) +
      placedDrawing("butterfly", 470, 210, 56),
  },
  summer: {
    table: "blanket",
    isOutdoors: true,
    // The sand is painted after the band of sea and covers its lower edge at 350.
    draw: (figures) =>
      sky("#48b6f7", "#d3f1ff") +
      sun(figures, 400, 104, 160) +
      rect(0, 260, 800, 90, "#2ba9d6") +
      hills("M0 340Q200 312 420 338T800 324", "#fbe1a6") +
      placedDrawing("parasol", 130, 430, 190) +
      placedDrawing("ice-cream", 660, 450, 110),
  },
  autumn: {
    table: "blanket",
    isOutdoors: true,
    synonyms: "fall-season",
    // The two big trees differ in color and so cannot share one call of `trees`, which draws a
    // single kind. The leaves are spread over air and ground, between 200 and 480.
    draw: (figures) =>
      meadow(figures, sun(figures, 690, 84), "#e3c26b", "#d59a4a", "#b9d3e6", "#fdf0dc") +
      placedDrawing("deciduous-tree@orange", 90, 390, 210) +
      placedDrawing("deciduous-tree@red", 720, 380, 180) +
      trees("maple-leaf", [
        [230, 250, 44],
        [350, 470, 50],
        [520, 300, 40],
        [600, 480, 52],
        [190, 480, 46],
        [450, 200, 36],
      ]),
  },
  winter: {
    isOutdoors: true,
    // Sky and hills are the same as in `snow`. The flakes have radii from 3 to 5 and come last, so
    // that they also fall in front of the snowman.
    draw: () =>
      sky("#a9c8e8", "#eaf4fd") +
      hills("M0 330Q220 270 460 326T800 300", "#ffffff") +
      hills("M0 390Q300 350 800 396", "#e4eff9") +
      trees("evergreen-tree", [
        [110, 390, 170],
        [240, 350, 110],
      ]) +
      placedDrawing("snowman-without-snow", 650, 440, 170) +
      repeat(44, (i) => circle((i * 151) % 800, (i * 97) % 480, 3 + (i % 3), "#ffffff")),
  },
};
