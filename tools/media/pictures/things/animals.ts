// Drawings of animals that the icon sets lack or draw badly, and of sleeping ones.

import { area, circle, oval, stroke } from "../svg.ts";
import type { Drawings } from "./own-drawings.ts";

const INK = "#3a2c2c";
const FUR = "#f3ad61";
const DARK_FUR = "#d3883e";
const LIGHT_FUR = "#ffdea7";

const closedEye = (x: number, y: number) => stroke(`M${x - 5} ${y}q5 5 10 0`, INK, 2.8);

export const ANIMALS: Drawings = {
  octopus: {
    draw: () =>
      stroke("M-22 -40Q-30 -14 -52 -20Q-66 -26 -58 -38M22 -40Q30 -14 52 -20Q66 -26 58 -38", "#e8553d", 13) +
      stroke("M-12 -36Q-14 -2 -36 -2Q-50 -2 -48 -12M12 -36Q14 -2 36 -2Q50 -2 48 -12", "#ff7a5c", 13) +
      stroke("M-4 -36Q-2 -8 -12 0M4 -36Q2 -8 12 0", "#e8553d", 12) +
      area("M-36 -70Q-36 -112 0 -112T36 -70Q36 -52 26 -40Q0 -26 -26 -40Q-36 -52 -36 -70Z", "#ff7a5c") +
      circle(-13, -66, 9, "#ffffff") +
      circle(13, -66, 9, "#ffffff") +
      circle(-11, -65, 4.6, INK) +
      circle(11, -65, 4.6, INK) +
      stroke("M-7 -50q7 7 14 0", "#9a2f22", 3) +
      circle(-24, -54, 5, "#ffb09b") +
      circle(24, -54, 5, "#ffb09b") +
      circle(-14, -96, 4, "#ffa68f") +
      circle(0, -102, 3, "#ffa68f"),
  },
  "sleeping-cat": {
    draw: () =>
      area("M-52 0Q-62 -40 -18 -50Q34 -60 54 -28Q64 0 44 0Z", FUR) +
      stroke("M6 -51q3 10 0 16M22 -50q4 9 2 16M37 -43q4 7 3 13", DARK_FUR, 6) +
      stroke("M50 -12Q40 2 -4 -4", DARK_FUR, 13) +
      stroke("M8 -3L-4 -4", LIGHT_FUR, 13) +
      area("M-58 -30L-56 -56L-38 -43ZM-14 -30L-16 -56L-34 -43Z", DARK_FUR) +
      oval(-36, -22, 25, 21, FUR) +
      oval(-36, -12, 13, 8, LIGHT_FUR) +
      closedEye(-46, -24) +
      closedEye(-26, -24) +
      area("M-39 -17h6l-3 4z", "#c2596b") +
      stroke("M-40 -10q4 3 8 0", INK, 2),
  },
  "sleeping-dog": {
    draw: () =>
      area("M-40 0Q-46 -42 0 -50Q48 -56 62 -24Q68 0 52 0Z", FUR) +
      stroke("M60 -14Q78 -18 76 -36", DARK_FUR, 9) +
      area("M20 0Q18 -26 40 -26Q58 -24 56 0Z", DARK_FUR) +
      stroke("M-58 -4H-26M18 -4H44", LIGHT_FUR, 10) +
      area(
        "M-72 -12Q-74 -24 -58 -26Q-52 -44 -32 -44Q-10 -42 -10 -22Q-12 -4 -34 -4H-60Q-70 -4 -72 -12Z",
        FUR,
      ) +
      oval(-69, -19, 6, 5, INK) +
      closedEye(-44, -27) +
      stroke("M-64 -9q10 4 18 -1", INK, 2.2) +
      area("M-30 -44Q-12 -46 -8 -28Q-6 -8 -18 -8Q-30 -10 -30 -28Z", DARK_FUR),
  },
  "sitting-dog": {
    draw: () =>
      stroke("M36 -8Q60 -4 64 -28", DARK_FUR, 9) +
      stroke("M2 -50L4 -7", DARK_FUR, 13) +
      area("M-20 -74Q18 -80 40 -32Q50 0 28 0H6Q-22 -26 -20 -74Z", FUR) +
      oval(25, -17, 21, 17, DARK_FUR) +
      oval(23, -18, 20, 16, FUR) +
      stroke("M-12 -52L-12 -7", FUR, 13) +
      stroke("M-18 -4H-10M-2 -4H6M10 -4H26", LIGHT_FUR, 9) +
      stroke("M-26 -66Q-10 -58 8 -70", "#e5383b", 7) +
      circle(-14, -58, 5, "#ffd166") +
      circle(-14, -90, 25, FUR) +
      oval(-35, -82, 15, 11, LIGHT_FUR) +
      oval(-48, -87, 5.5, 4.5, INK) +
      stroke("M-46 -78q8 6 15 0", INK, 2.4) +
      oval(-25, -95, 3.6, 4.6, INK) +
      circle(-24, -96.6, 1.3, "#ffffff") +
      area("M-14 -112Q12 -116 14 -92Q14 -70 4 -70Q-8 -74 -8 -94Z", DARK_FUR),
  },
};
