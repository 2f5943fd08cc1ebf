/*
 * Draws the insides of a bus, a train, a plane and a car as SVG strings for a canvas of 800 by
 * 500. The first three build wall, floor and windows with `cabin` and then add seat backs, which
 * therefore cover the wall; the car has its own shapes and a foreground. No drawer takes figures,
 * so nothing here makes room for them.
 */
import { circle, filledPath, rect, repeat, strokedPath } from "../svg.ts";
import type { Place } from "./place.ts";
import { cloud } from "./scenery.ts";

/**
 * `windows` is finished SVG and goes last, since the wall fills the whole canvas and would hide
 * it.
 */
const cabin = (wall: string, floor: string, windows: string) =>
  rect(0, 0, 800, 500, wall) + rect(0, 392, 800, 108, floor) + windows;
/**
 * The white headrest cover is 68 wide and inset by 14, which centers it on the seat of 96.
 */
const seatBack = (x: number, color: string) =>
  rect(x, 250, 96, 140, color, 18) + rect(x + 14, 240, 68, 34, "#ffffff", 12);

/**
 * `seatColor` repeats the color of the seats in the same entry's drawer, so change both together.
 */
export const INSIDE_VEHICLES: Record<string, Place> = {
  bus: {
    seatColor: "#2f6fde",
    synonyms: "on-the-bus bus-inside",
    // The green strip ends at 212, exactly where the pane does, and so looks like land outside.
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
          strokedPath("M0 36H800", "#8b9bb0", 9) +
          [90, 290, 490, 690]
            .map(
              (x) =>
                `${strokedPath(`M${x} 36V56`, "#8b9bb0", 6)}<circle cx="${x}" cy="66" r="12" fill="none" stroke="#37475a" stroke-width="6"/>`,
            )
            .join(""),
      ) + [30, 180, 330, 480, 630].map((x) => seatBack(x, "#2f6fde")).join(""),
  },
  "train-inside": {
    seatColor: "#c1453b",
    synonyms: "on-the-train in-the-train subway-inside on-the-subway carriage",
    // Two seats on either side leave the middle open from 266 to 540.
    draw: () =>
      cabin(
        "#eef2f6",
        "#8796a8",
        rect(60, 60, 680, 170, "#5b6b80", 16) +
          rect(70, 70, 660, 150, "#a9defa", 10) +
          filledPath("M70 220V180Q240 130 420 176T730 160V220Z", "#8fd18a") +
          rect(396, 60, 10, 170, "#5b6b80") +
          rect(0, 26, 800, 14, "#c3ccd8"),
      ) + [40, 170, 540, 670].map((x) => seatBack(x, "#c1453b")).join(""),
  },
  plane: {
    seatColor: "#35608a",
    synonyms: "on-the-plane plane-inside in-the-plane aircraft-cabin",
    // Panes are inset by 10 in their frames, and the clouds follow them to be seen inside.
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
        ) + filledPath("M0 0H800V44Q400 70 0 44Z", "#d4dce5"),
      ) + [30, 180, 330, 480, 630].map((x) => seatBack(x, "#35608a")).join(""),
  },
  "car-inside": {
    seatColor: "#5f7290",
    synonyms: "in-the-car",
    // Headrests are painted over the seat backs, centered by 50 on both sides.
    draw: () =>
      rect(0, 0, 800, 500, "#4a5a72") +
      rect(150, 60, 500, 150, "#a9defa", 40) +
      filledPath("M150 190Q300 150 460 176T650 170V180Q650 210 610 210H190Q150 210 150 180Z", "#8fd18a") +
      filledPath("M0 0H70L20 330H0ZM800 0H730L780 330H800Z", "#2f3a4d") +
      [120, 470]
        .map((x) => rect(x, 150, 210, 260, "#5f7290", 40) + rect(x + 50, 110, 110, 60, "#6f84a5", 22))
        .join(""),
    // The dashboard follows the steering wheel and hides its lower part: its curved edge runs from
    // 372 at the sides up to 351 in the middle, while the wheel reaches down to 428 and beyond.
    foreground: () =>
      `<ellipse cx="230" cy="366" rx="84" ry="62" fill="none" stroke="#1b2330" stroke-width="17"/>` +
      filledPath("M0 372Q400 330 800 372V500H0Z", "#2b3548") +
      filledPath("M0 372Q400 330 800 372V386Q400 344 0 386Z", "#43516b") +
      rect(470, 398, 130, 54, "#8ecae6", 8) +
      [640, 700].map((x) => circle(x, 424, 16, "#5f7290")).join(""),
  },
};
