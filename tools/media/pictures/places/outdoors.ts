import { fill, rect, repeat, stroke } from "../svg.ts";
import { placedDrawing } from "../things/drawings.ts";
import type { Place } from "./place.ts";
import { cloud, hills, house, sky, snowflakes, sun } from "./scenery.ts";

export const OUTDOORS: Record<string, Place> = {
  park: {
    isOutdoors: true,
    synonyms: "countryside outside outdoors",
    draw: () =>
      sky("#8fd3f9", "#e3f6ff") +
      sun(700, 80, 100) +
      cloud(170, 90, 1.1) +
      cloud(480, 70, 0.8) +
      hills("M0 330Q160 240 340 310T800 280", "#a9dd8c") +
      hills("M0 370Q260 320 520 360T800 350", "#86cc6f") +
      placedDrawing("deciduous-tree", 90, 385, 200) +
      placedDrawing("deciduous-tree", 735, 375, 160) +
      fill("M300 500Q380 420 350 352L392 352Q450 420 540 500Z", "#f3dfb2"),
  },
  street: {
    isOutdoors: true,
    synonyms: "town avenue sidewalk downtown",
    draw: () =>
      sky("#a5dbf7", "#eef9ff") +
      cloud(640, 70, 1) +
      cloud(120, 60, 0.8) +
      house(-10, 130, 250, "#f7b267") +
      house(120, 150, 190, "#e07a5f") +
      house(270, 120, 280, "#81b29a") +
      house(390, 160, 210, "#f2cc8f") +
      house(550, 120, 260, "#6d9dc5") +
      house(670, 140, 200, "#f4978e") +
      rect(0, 372, 800, 128, "#cfd6dd") +
      rect(0, 372, 800, 8, "#b3bcc6") +
      placedDrawing("deciduous-tree", 60, 400, 130) +
      placedDrawing("deciduous-tree", 755, 400, 130),
  },
  beach: {
    isOutdoors: true,
    synonyms: "coast seaside shore",
    distantThings: {
      foot: 300,
      width: 240,
      things: "ship sailboat ferry passenger-ship speedboat motor-boat dolphin whale",
    },
    draw: () =>
      sky("#7fd0fb", "#d9f4ff") +
      sun(660, 80, 110) +
      cloud(180, 80, 1.1) +
      rect(0, 235, 800, 110, "#2ba9d6") +
      fill(`M0 262q40 -12 80 0${"t80 0".repeat(9)}v70h-800z`, "#4cc3e6") +
      hills("M0 330Q200 300 420 326T800 312", "#ffffff") +
      hills("M0 342Q200 312 420 338T800 324", "#fbe1a6") +
      placedDrawing("sailboat", 430, 275, 76) +
      placedDrawing("palm-tree", 84, 420, 260),
  },
  mountains: {
    isOutdoors: true,
    synonyms: "hill hills sierra",
    draw: () =>
      sky("#7ec8f5", "#e8f7ff") +
      cloud(610, 90, 1.1) +
      fill("M-40 380L170 90L380 380Z", "#6f7fa3") +
      fill("M170 90L118 162L150 150L172 176L200 150L222 164Z", "#ffffff") +
      fill("M220 390L470 130L740 390Z", "#8492b4") +
      fill("M470 130L412 190L446 182L472 206L498 180L528 190Z", "#ffffff") +
      hills("M0 360Q220 320 430 366T800 350", "#79bd6a") +
      [60, 130, 690, 752].map((x, i) => placedDrawing("evergreen-tree", x, 400 + (i % 2) * 16, 120)).join(""),
  },
  farm: {
    isOutdoors: true,
    synonyms: "ranch village",
    draw: () =>
      sky("#8fd3f9", "#f1faff") +
      cloud(200, 80, 1) +
      sun(690, 82, 96) +
      hills("M0 320Q300 280 800 324", "#a3d977") +
      hills("M0 372Q360 340 800 380", "#84c45c") +
      fill("M80 360V230L150 180L220 230V360Z", "#c8453b") +
      fill("M70 236L150 176L230 236L222 246L150 192L78 246Z", "#ffffff") +
      rect(126, 290, 48, 70, "#ffffff", 2) +
      rect(132, 296, 36, 64, "#8f2d25") +
      repeat(9, (i) => rect(300 + i * 58, 330, 8, 52, "#ffffff", 2)) +
      rect(296, 342, 500, 7, "#ffffff") +
      rect(296, 362, 500, 7, "#ffffff"),
  },
  road: {
    isOutdoors: true,
    synonyms: "highway",
    draw: () =>
      sky("#9ad6f7", "#f0faff") +
      cloud(160, 90, 1.1) +
      cloud(560, 70, 0.9) +
      hills("M0 300Q240 250 480 296T800 280", "#9fd483") +
      placedDrawing("evergreen-tree", 90, 352, 130) +
      placedDrawing("deciduous-tree", 700, 350, 140) +
      rect(0, 372, 800, 110, "#59636f") +
      repeat(7, (i) => rect(i * 130 - 20, 422, 70, 9, "#ffe8a3", 3)) +
      rect(0, 482, 800, 18, "#9fd483"),
  },
  snow: {
    isOutdoors: true,
    synonyms: "winter-landscape",
    draw: () =>
      sky("#a9c8e8", "#eaf4fd") +
      hills("M0 330Q220 270 460 326T800 300", "#ffffff") +
      hills("M0 390Q300 350 800 396", "#e4eff9") +
      placedDrawing("evergreen-tree", 110, 390, 170) +
      placedDrawing("evergreen-tree", 690, 380, 150) +
      snowflakes(30),
  },
  station: {
    isOutdoors: true,
    synonyms: "train-station platform railway",
    whenEmpty: () => placedDrawing("train", 560, 366, 480),
    distantThings: { foot: 362, width: 640, things: "train locomotive bullet-train high-speed-train tram" },
    draw: () =>
      rect(0, 0, 800, 500, "#bfe4f7") +
      cloud(420, 120, 0.9) +
      fill("M0 0H800V58H0Z", "#3d5a80") +
      fill("M0 58H800V74H0Z", "#ee6c4d") +
      rect(60, 74, 16, 300, "#7b8ba3") +
      rect(724, 74, 16, 300, "#7b8ba3") +
      rect(0, 352, 800, 20, "#8d7b68") +
      repeat(14, (i) => rect(i * 60 + 6, 352, 26, 26, "#6b5b4b")) +
      rect(0, 349, 800, 6, "#8a97a8") +
      rect(0, 392, 800, 108, "#d6dbe2") +
      rect(0, 392, 800, 12, "#ffd166"),
  },
  terrace: {
    isOutdoors: true,
    synonyms: "patio rooftop balcony-view",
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
    draw: () =>
      sky("#8fd3f9", "#e3f6ff") +
      sun(700, 76) +
      cloud(180, 80, 0.9) +
      placedDrawing("house", 130, 350, 230) +
      repeat(15, (i) =>
        fill(`M${250 + i * 38} 350V272L${265 + i * 38} 256L${280 + i * 38} 272V350Z`, "#ffffff"),
      ) +
      rect(250, 290, 560, 8, "#ffffff") +
      fill("M0 344H800V500H0Z", "#86cc6f") +
      ["tulip", "sunflower", "rose", "tulip", "hibiscus"]
        .map((name, i) => placedDrawing(name, 500 + i * 62, 388, 62))
        .join(""),
  },
  pool: {
    isOutdoors: true,
    shore: () =>
      rect(0, 420, 800, 80, "#f2e3c4") +
      rect(0, 420, 800, 10, "#ffffff") +
      repeat(9, (i) => stroke(`M${i * 100} 432L${i * 110 - 40} 500`, "#dcc9a3", 3)),
    synonyms: "swimming-pool-place at-the-pool",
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
  "school-yard": {
    isOutdoors: true,
    synonyms: "schoolyard school-outside",
    draw: () =>
      sky("#8fd3f9", "#eefaff") +
      cloud(640, 70, 0.9) +
      placedDrawing("school", 400, 384, 300) +
      rect(0, 372, 800, 128, "#d9c7a3") +
      placedDrawing("deciduous-tree", 90, 396, 170) +
      placedDrawing("deciduous-tree", 720, 396, 160),
  },
  "taxi-stop": {
    isOutdoors: true,
    synonyms: "taxi-rank",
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
};
