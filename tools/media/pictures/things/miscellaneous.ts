import { circle, fill, oval, rect, repeat, stroke } from "../svg.ts";
import { chessBoard } from "./chess.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

export const MISCELLANEOUS: OwnDrawings = {
  "chess-set": {
    synonyms: "chessboard chess-board",
    box: { x: -92, y: -176, width: 184, height: 72 },
    draw: chessBoard,
  },
  "party-invitation": {
    synonyms: "invitation invitation-card",
    draw: () =>
      fill("M-66 -52L0 -92L66 -52V0H-66Z", "#e0aa1e") +
      rect(-48, -112, 96, 84, "#ffffff", 4) +
      placedDrawing("party-popper", -20, -58, 44) +
      placedDrawing("balloon", 22, -54, 50) +
      fill("M-66 -52L0 -14L66 -52V0H-66Z", "#ffd166") +
      stroke("M-66 0L-8 -20M66 0L8 -20", "#e0aa1e", 3),
  },
  "sugar-skull": {
    synonyms: "day-of-the-dead calavera",
    draw: () =>
      placedDrawing("skull", 0, 0, 124) +
      [-21, 21]
        .map((x) =>
          repeat(8, (i) => {
            const angle = (i * Math.PI) / 4;
            return circle(
              x + Math.cos(angle) * 18,
              -56 + Math.sin(angle) * 18,
              4,
              i % 2 ? "#ef476f" : "#ff9f1c",
            );
          }),
        )
        .join("") +
      placedDrawing("hibiscus", -26, -86, 42) +
      placedDrawing("sunflower", 2, -92, 40) +
      placedDrawing("hibiscus", 30, -84, 40),
  },
  "donation-box": {
    synonyms: "donation charity-box",
    draw: () =>
      rect(-52, -74, 104, 74, "#2f7fd1", 8) +
      rect(-58, -84, 116, 16, "#1d5a9e", 6) +
      rect(-18, -79, 36, 5, "#0d2a4d", 2) +
      placedDrawing("red-heart", 0, -10, 52) +
      placedDrawing("coin", 0, -88, 40),
  },
  "butterfly-collection": {
    synonyms: "collection",
    draw: () =>
      rect(-80, -112, 160, 112, "#8a5a3b", 6) +
      rect(-71, -103, 142, 94, "#fff8e6", 3) +
      ["red", "blue", "yellow", "green", "purple", "orange"]
        .map((colour, i) =>
          placedDrawing(`butterfly@${colour}`, -46 + (i % 3) * 46, -58 + Math.floor(i / 3) * 46, 40),
        )
        .join(""),
  },
  potion: {
    synonyms: "magic-potion",
    draw: () =>
      circle(0, -42, 42, "#e5d4fa") +
      fill("M-40 -50Q-20 -58 0 -50T40 -50Q44 -2 0 0Q-44 -2 -40 -50Z", "#9d4edd") +
      rect(-12, -104, 24, 28, "#e5d4fa") +
      rect(-14, -116, 28, 16, "#a9713f", 4) +
      rect(-17, -98, 34, 6, "#c9b3e6", 3) +
      circle(-14, -26, 6, "#d8b4fe") +
      circle(12, -34, 4.5, "#d8b4fe") +
      circle(6, -16, 3.5, "#d8b4fe") +
      placedDrawing("sparkles", 44, -88, 36),
  },
  mansion: {
    synonyms: "villa big-house",
    draw: () =>
      rect(-96, -64, 192, 60, "#fff1d6") +
      fill("M-104 -62L-88 -92H88L104 -62Z", "#a8443a") +
      rect(-34, -78, 68, 74, "#ffe3b0") +
      fill("M-42 -76L0 -108L42 -76Z", "#c8553d") +
      repeat(4, (i) => rect(-31 + i * 19, -74, 6, 70, "#ffffff", 2)) +
      rect(-8, -36, 16, 32, "#7a4a30", 2) +
      repeat(
        3,
        (i) => rect(-88 + i * 18, -54, 11, 16, "#8ecae6") + rect(41 + i * 18, -54, 11, 16, "#8ecae6"),
      ) +
      repeat(
        3,
        (i) => rect(-88 + i * 18, -29, 11, 16, "#8ecae6") + rect(41 + i * 18, -29, 11, 16, "#8ecae6"),
      ) +
      rect(-110, -5, 220, 5, "#6fbf5a") +
      placedDrawing("evergreen-tree", -106, -2, 38) +
      placedDrawing("evergreen-tree", 106, -2, 38),
  },
  "cement-bag": {
    synonyms: "cement concrete",
    draw: () =>
      fill("M-60 -2Q-66 -50 -58 -96H6Q14 -50 8 -2Q-26 4 -60 -2Z", "#d9cbb0") +
      stroke("M-58 -86H6M-60 -10H7", "#a08f6d", 3) +
      placedDrawing("brick", -26, -26, 44) +
      fill("M12 0Q24 -34 50 -36T92 0Z", "#8d99a8") +
      fill("M40 -44L72 -34L46 -22Z", "#c3cedb") +
      stroke("M44 -34L28 -50L22 -64", "#8a5a3b", 7),
  },
  detergent: {
    synonyms: "laundry-detergent washing-liquid",
    draw: () =>
      fill("M-34 0Q-40 0 -40 -8V-66Q-40 -80 -24 -84V-96H4V-84Q34 -80 36 -60V-8Q36 0 30 0Z", "#2f7fd1") +
      oval(24, -54, 8, 17, "#e0f3ff") +
      rect(-28, -112, 36, 20, "#ff9f1c", 5) +
      circle(-10, -34, 25, "#ffffff") +
      placedDrawing("t-shirt", -10, -19, 32) +
      [
        [52, -20, 9],
        [64, -42, 6],
        [50, -58, 5],
      ]
        .map(
          ([x, y, r]) =>
            `<circle cx="${x}" cy="${y}" r="${r}" fill="#e0f3ff" stroke="#8ecae6" stroke-width="2"/>`,
        )
        .join(""),
  },
  "winged-pig": {
    synonyms: "flying-pig",
    draw: () =>
      fill("M4 -52Q-6 -104 44 -112Q34 -98 46 -94Q34 -86 42 -78Q30 -74 32 -64Q20 -50 4 -52Z", "#dfeaf5") +
      placedDrawing("pig", 0, 0, 110) +
      fill("M-2 -54Q-18 -108 28 -122Q22 -106 34 -102Q22 -94 30 -86Q20 -80 22 -70Q12 -52 -2 -54Z", "#ffffff") +
      stroke("M2 -60Q-4 -92 18 -108M8 -62Q8 -80 20 -90", "#b9c8d8", 2.4),
  },
};
