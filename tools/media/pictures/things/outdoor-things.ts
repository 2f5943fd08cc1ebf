// Drawings for garden, street and water, and of some animals.

import { area, circle, oval, rect, repeat, stroke, text } from "../svg.ts";
import type { Drawings } from "./own-drawings.ts";

const GREEN = "#5aa84a";
const post = (sign: string) => rect(-4, -60, 8, 60, "#8b9bb0") + sign;

/** Mirrors a drawing, because all animals face left. */
const leftwards = (svg: string) => `<g transform="scale(-1 1)">${svg}</g>`;

export const OUTDOOR_THINGS: Drawings = {
  parasol: {
    synonyms: "beach-umbrella",
    draw: () =>
      stroke("M-3 -96L12 0", "#b98755", 4) +
      area(
        "M-52 -62Q-44 -112 -4 -112Q42 -116 48 -76Q36 -84 30 -72Q18 -82 9 -69Q-4 -78 -14 -65Q-26 -74 -34 -62Q-44 -68 -52 -62Z",
        "#ef476f",
      ) +
      area(
        "M-34 -62Q-32 -100 -4 -112Q-14 -90 -14 -65Q-26 -74 -34 -62ZM9 -69Q10 -96 -4 -112Q26 -100 30 -72Q18 -82 9 -69Z",
        "#fff6e5",
      ),
  },
  train: {
    draw: () =>
      area("M-100 -34H18Q40 -33 50 -14Q53 -6 46 -6H-100Z", "#f7f9fc") +
      area("M-100 -13H51Q52 -6 46 -6H-100Z", "#e63946") +
      area("M20 -28Q34 -26 41 -15H22Z", "#35608a") +
      repeat(5, (i) => rect(-94 + i * 22, -27, 14, 10, "#bfe9ff", 1)) +
      stroke("M-54 -34v28", "#c3ccd8", 1.4) +
      circle(45, -10, 2, "#ffd166") +
      rect(-98, -6, 142, 3, "#3b4556") +
      [-88, -70, -40, -22, 12, 30].map((x) => circle(x, -3, 4, "#3b4556")).join(""),
  },
  grass: {
    synonyms: "lawn",
    draw: () =>
      area(
        "M-60 0L-54 -34L-46 -8L-40 -46L-30 -10L-22 -52L-14 -10L-4 -58L6 -10L16 -50L24 -10L34 -44L42 -8L52 -32L60 0Z",
        GREEN,
      ) + area("M-50 0L-36 -26L-26 0ZM-10 0L4 -32L16 0ZM28 0L40 -24L50 0Z", "#84cc6f"),
  },
  bush: {
    synonyms: "shrub hedge",
    draw: () =>
      circle(-28, -26, 26, GREEN) +
      circle(26, -26, 27, GREEN) +
      circle(0, -44, 30, "#6dbb5c") +
      rect(-46, -20, 92, 20, GREEN, 10) +
      [
        [-24, -34],
        [10, -50],
        [26, -26],
        [-6, -22],
      ]
        .map(([x, y]) => circle(x!, y!, 4, "#ff85b3"))
        .join(""),
  },
  hose: {
    synonyms: "garden-hose",
    draw: () =>
      [44, 30]
        .map(
          (r) =>
            `<ellipse cx="-6" cy="-28" rx="${r}" ry="${r * 0.55}" fill="none" stroke="#38a04a" stroke-width="9"/>`,
        )
        .join("") +
      stroke("M36 -20Q58 -30 52 -56", "#38a04a", 9) +
      rect(44, -76, 16, 20, "#ffb703", 4) +
      stroke("M50 -84l-4 -14M56 -84v-18M62 -82l8 -12", "#4db8f0", 4),
  },
  lawnmower: {
    synonyms: "lawn-mower",
    draw: () =>
      stroke("M18 -34L62 -90H74", "#37475a", 7) +
      area("M-52 -36H26L36 -12H-52Z", "#e5383b") +
      rect(-34, -54, 44, 20, "#37475a", 6) +
      circle(-38, -10, 13, "#2d3748") +
      circle(24, -10, 13, "#2d3748") +
      circle(-38, -10, 5, "#c9d5e0") +
      circle(24, -10, 5, "#c9d5e0"),
  },
  rake: {
    draw: () =>
      stroke("M0 -28V-108", "#b97f4f", 7) +
      stroke("M-32 0L0 -32L32 0M-20 0L0 -32L20 0M-7 0L0 -32L7 0", "#38a04a", 5),
  },
  shovel: {
    synonyms: "spade",
    draw: () =>
      stroke("M0 -38V-100", "#b97f4f", 8) +
      stroke("M-14 -104H14", "#8a5a3b", 9) +
      area("M-20 -44H20V-18Q20 -2 0 4Q-20 -2 -20 -18Z", "#9aa9ba"),
  },
  bench: {
    draw: () =>
      rect(-62, -62, 124, 10, "#c98f5f", 3) +
      rect(-62, -48, 124, 10, "#c98f5f", 3) +
      rect(-66, -32, 132, 10, "#dba873", 3) +
      rect(-54, -64, 7, 64, "#37475a") +
      rect(47, -64, 7, 64, "#37475a"),
  },
  "swimming-pool": {
    synonyms: "pool",
    draw: () =>
      area("M-70 0L-44 -44H44L70 0Z", "#dbe5ee") +
      area("M-56 -6L-36 -38H36L56 -6Z", "#4db8f0") +
      stroke("M-30 -28q8 -6 16 0t16 0t16 0M-38 -14q9 -6 18 0t18 0t18 0t18 0", "#ffffff", 3) +
      stroke("M30 -34V-60Q30 -68 38 -68M44 -32V-60Q44 -68 52 -68M30 -50H44", "#8b9bb0", 4),
  },
  barbecue: {
    synonyms: "grill bbq",
    draw: () =>
      stroke("M-20 -40L-32 0M20 -40L32 0", "#37475a", 6) +
      area("M-46 -62H46Q40 -30 0 -30T-46 -62Z", "#2d3748") +
      rect(-50, -66, 100, 6, "#8b9bb0", 3) +
      stroke("M-30 -72H-8", "#b5482c", 11) +
      rect(4, -80, 30, 12, "#8a4b2a", 5) +
      stroke("M-20 -88q-6 -8 0 -16M10 -92q-6 -8 0 -16", "#c3ccd8", 4),
  },
  swing: {
    draw: () =>
      stroke("M-54 0L-36 -104H36L54 0M-36 -104L-18 0M36 -104L18 0", "#e5383b", 7) +
      stroke("M-14 -104V-32M14 -104V-32", "#8b9bb0", 4) +
      rect(-20, -34, 40, 8, "#ffb703", 3),
  },
  hammock: {
    draw: () =>
      rect(-66, -78, 9, 78, "#8a5a3b") +
      rect(57, -78, 9, 78, "#8a5a3b") +
      area("M-58 -64Q0 -6 58 -64Q0 10 -58 -64Z", "#ff9f1c") +
      stroke("M-40 -44Q0 -8 40 -44", "#fff3d6", 5),
  },
  pond: {
    synonyms: "small-lake",
    draw: () =>
      area("M-60 -16Q-50 -40 0 -38T60 -16Q56 2 0 2T-60 -16Z", "#4db8f0") +
      oval(-20, -20, 13, 5, GREEN) +
      oval(24, -12, 11, 4, GREEN) +
      circle(-20, -25, 5, "#ff85b3") +
      stroke("M42 -26V-62M50 -24V-54", "#6b8f3a", 4) +
      rect(39, -70, 7, 20, "#8a5a3b", 3) +
      rect(47, -62, 7, 18, "#8a5a3b", 3),
  },
  "watering-can": {
    draw: () =>
      area("M-30 -56H26L30 0H-34Z", "#38a04a") +
      stroke("M-32 -16L-60 -56", "#38a04a", 11) +
      stroke("M-72 -50L-52 -66", "#2b7a38", 8) +
      stroke("M20 -56Q56 -70 44 -34T28 -18M-22 -56Q0 -88 18 -56", "#2b7a38", 7),
  },
  wheelbarrow: {
    draw: () =>
      area("M-44 -54H40L20 -18H-26Z", "#38a04a") +
      stroke("M16 -20L66 -40", "#b97f4f", 7) +
      stroke("M18 -18L24 0", "#37475a", 6) +
      circle(-32, -12, 13, "#2d3748") +
      circle(-32, -12, 5, "#c9d5e0") +
      area("M-36 -54Q-4 -78 30 -54Z", "#8b6b4f"),
  },
  sandcastle: {
    synonyms: "sand",
    draw: () =>
      area("M-60 0Q-40 -22 0 -20T60 0Z", "#f2d9a0") +
      rect(-34, -52, 68, 42, "#e9c46a") +
      [-34, 14]
        .map(
          (x) => rect(x, -74, 20, 62, "#e0b450") + repeat(2, (i) => rect(x + i * 12, -80, 8, 8, "#e0b450")),
        )
        .join("") +
      area("M-8 -10V-26Q0 -36 8 -26V-10Z", "#a8741a") +
      stroke("M-24 -80V-100", "#8a5a3b", 3) +
      area("M-24 -100L-6 -93L-24 -86Z", "#ef476f"),
  },
  // Street
  "traffic-light": {
    synonyms: "traffic-lights",
    draw: () =>
      rect(-4, -40, 8, 40, "#5b6b80") +
      rect(-18, -112, 36, 76, "#2d3748", 8) +
      circle(0, -97, 10, "#e5383b") +
      circle(0, -74, 10, "#ffd21f") +
      circle(0, -51, 10, "#38c05a"),
  },
  crosswalk: {
    synonyms: "pedestrian-crossing zebra-crossing",
    draw: () =>
      area("M-66 0L-40 -56H40L66 0Z", "#59636f") +
      repeat(5, (i) => area(`M${-52 + i * 23} -3L${-34 + i * 15} -53h8L${-40 + i * 23} -3Z`, "#ffffff")),
  },
  streetlight: {
    synonyms: "street-lamp lamppost",
    draw: () =>
      stroke("M0 0V-96Q0 -112 18 -112H30", "#5b6b80", 6) +
      area("M20 -112H48L42 -100H26Z", "#37475a") +
      area("M26 -100H42L56 -56H12Z", "#ffe98a") +
      rect(-9, -8, 18, 8, "#37475a"),
  },
  roundabout: {
    draw: () =>
      circle(0, -48, 48, "#59636f") +
      circle(0, -48, 19, GREEN) +
      stroke(
        "M-32 -58A34 34 0 0 1 8 -81M33 -56A34 34 0 0 1 6 -15M-12 -16A34 34 0 0 1 -34 -44",
        "#ffffff",
        5,
      ) +
      area("M6 -90L20 -78L4 -72ZM14 -6L-2 -10L10 -22ZM-44 -50L-32 -60L-26 -44Z", "#ffffff"),
  },
  parking: {
    synonyms: "parking-lot car-park",
    draw: () => post(rect(-30, -112, 60, 60, "#2f6fde", 8) + text("P", 0, -82, 46, "#ffffff")),
  },
  "bus-stop": {
    draw: () =>
      post(
        circle(0, -84, 30, "#ffd21f") +
          rect(-18, -98, 36, 24, "#2f6fde", 5) +
          rect(-14, -94, 12, 9, "#dff4ff") +
          rect(2, -94, 12, 9, "#dff4ff") +
          circle(-9, -72, 4.5, "#2d3748") +
          circle(9, -72, 4.5, "#2d3748"),
      ),
  },
  sign: {
    synonyms: "road-sign signpost",
    draw: () =>
      rect(-4, -104, 8, 104, "#8b9bb0") +
      area("M-4 -100H46L60 -87L46 -74H-4Z", "#38a04a") +
      area("M4 -68H-46L-60 -55L-46 -42H4Z", "#2f6fde"),
  },
  corner: {
    synonyms: "street-corner",
    draw: () =>
      area("M-60 0V-70H-14V-30H60V0Z", "#59636f") +
      area("M-10 -74H60V-34H-10Z", "#c98368") +
      stroke("M-38 -64V-18H54", "#ffe8a3", 4),
  },
  bridge: {
    draw: () =>
      rect(-66, -18, 132, 18, "#4db8f0") +
      area("M-66 -44H66V-32H-66Z", "#c98368") +
      area("M-66 -32H66V-14H52Q40 -32 24 -14H10Q0 -32 -10 -14H-24Q-40 -32 -52 -14H-66Z", "#b5654a") +
      repeat(8, (i) => rect(-62 + i * 17, -56, 4, 12, "#8f4a34")) +
      rect(-66, -60, 132, 5, "#8f4a34"),
  },
  "gas-pump": {
    synonyms: "fuel",
    draw: () =>
      rect(-30, -98, 54, 98, "#e5383b", 6) +
      rect(-22, -88, 38, 24, "#dff4ff", 3) +
      stroke("M24 -60H36V-20Q36 -8 46 -12V-74L34 -88", "#2d3748", 5) +
      rect(-36, -6, 66, 6, "#37475a"),
  },
  // Animals
  ostrich: {
    draw: () =>
      stroke("M-8 -34L-14 0M8 -34L12 0", "#f0b89a", 6) +
      oval(0, -50, 32, 21, "#2d2a32") +
      circle(-32, -50, 12, "#ffffff") +
      stroke("M22 -58Q40 -76 32 -104", "#f0b89a", 8) +
      circle(34, -108, 10, "#f0b89a") +
      area("M42 -110L58 -106L42 -102Z", "#ff9f1c") +
      circle(37, -111, 2.5, "#222222"),
  },
  hyena: {
    draw: () =>
      area(
        "M-46 -52Q-30 -66 10 -68L28 -84L40 -72Q58 -66 56 -54L40 -46L34 0H24L22 -32H-18L-24 0H-34L-36 -34Q-48 -40 -46 -52Z",
        "#b99a6b",
      ) +
      [
        [-24, -52],
        [-8, -46],
        [6, -56],
        [-12, -60],
        [14, -42],
        [-30, -42],
      ]
        .map(([x, y]) => circle(x!, y!, 4, "#6b4f35"))
        .join("") +
      stroke("M-46 -52L-58 -34", "#6b4f35", 7) +
      circle(42, -64, 3, "#222222") +
      circle(56, -58, 4, "#3a2c2c") +
      stroke("M-6 -70L26 -82", "#6b4f35", 6),
  },
  starfish: {
    draw: () =>
      area("M0 -92L14 -56L52 -56L22 -34L32 2L0 -20L-32 2L-22 -34L-52 -56L-14 -56Z", "#ff8050") +
      [
        [0, -66],
        [0, -42],
        [-20, -48],
        [20, -48],
        [-12, -24],
        [12, -24],
      ]
        .map(([x, y]) => circle(x!, y!, 4, "#ffd0b5"))
        .join(""),
  },
  seahorse: {
    draw: () =>
      stroke("M-4 -62Q22 -50 14 -28T-2 -6Q-16 -2 -14 -14", "#ffb703", 15) +
      circle(-4, -80, 17, "#ffb703") +
      stroke("M-18 -78H-38", "#ffb703", 10) +
      circle(-8, -84, 3.5, "#222222") +
      area("M22 -50L42 -44L24 -32Z", "#ff8c1a") +
      area("M0 -98L8 -108L12 -92Z", "#ff8c1a"),
  },
  dragonfly: {
    draw: () =>
      oval(-28, -62, 30, 8, "#bfeaff") +
      oval(28, -62, 30, 8, "#bfeaff") +
      oval(-26, -46, 26, 7, "#9fd8f5") +
      oval(26, -46, 26, 7, "#9fd8f5") +
      stroke("M0 -66V-4", "#2a9d8f", 9) +
      circle(0, -74, 10, "#1f7a70") +
      circle(-6, -78, 4, "#ef476f") +
      circle(6, -78, 4, "#ef476f"),
  },
  moth: {
    draw: () =>
      area("M0 -50Q-30 -94 -56 -76Q-58 -44 0 -34ZM0 -50Q30 -94 56 -76Q58 -44 0 -34Z", "#c9ab84") +
      area("M0 -36Q-34 -34 -32 -8Q-12 0 0 -28ZM0 -36Q34 -34 32 -8Q12 0 0 -28Z", "#b08f66") +
      circle(-36, -66, 6, "#5c4630") +
      circle(36, -66, 6, "#5c4630") +
      oval(0, -40, 6, 22, "#6b4f35") +
      stroke("M-2 -60Q-8 -78 -16 -80M2 -60Q8 -78 16 -80", "#6b4f35", 3),
  },
  woodpecker: {
    draw: () =>
      rect(24, -112, 26, 112, "#a9713f") +
      area("M6 -91L27 -83L7 -77Z", "#e0aa1e") +
      circle(-4, -84, 15, "#2d2a32") +
      area("M-18 -92Q-6 -110 8 -98Q0 -94 -4 -90Z", "#e5383b") +
      area("M-16 -76Q-34 -46 -20 -18L-26 0L-10 -16Q14 -40 10 -74Z", "#2d2a32") +
      area("M-4 -68Q-12 -44 -6 -26Q10 -44 8 -70Z", "#ffffff") +
      circle(0, -86, 3, "#ffffff") +
      stroke("M4 -36H24M2 -28H24", "#5b6b80", 3),
  },
  "guinea-pig": {
    draw: () =>
      [-34, -18, 16, 32].map((x) => oval(x, -1, 9, 5, "#f0a59b")).join("") +
      area("M-50 -12Q-52 -52 0 -52Q50 -50 52 -18Q52 -4 30 -4H-34Q-50 -4 -50 -12Z", "#ffffff") +
      area("M-50 -12Q-52 -50 -10 -52Q-4 -20 -22 -4H-34Q-50 -4 -50 -12Z", "#d98c4a") +
      area("M20 -48Q50 -42 52 -18Q52 -4 38 -4Q22 -20 20 -48Z", "#5b4030") +
      oval(30, -46, 8, 9, "#e8a48f") +
      circle(38, -28, 3.5, "#222222") +
      circle(52, -18, 3, "#ff85b3"),
  },
  cheetah: {
    draw: () =>
      stroke("M50 -56Q78 -66 86 -46Q92 -32 106 -40", "#f2b84b", 7) +
      stroke("M100 -38L106 -40", "#3a2c20", 7) +
      stroke("M-24 -44L-52 -32L-72 -18M40 -46L64 -32L80 -14", "#d99c33", 9) +
      area("M-42 -66Q-4 -74 48 -62Q64 -54 54 -38Q12 -50 -22 -32Q-44 -36 -42 -66Z", "#f2b84b") +
      stroke("M-20 -42L-36 -18L-58 -6M46 -48L52 -22L74 -4", "#f2b84b", 10) +
      repeat(16, (i) => circle(-26 + ((i * 23) % 74), -61 + ((i * 7) % 15), 2.7, "#3a2c20")) +
      circle(-40, -82, 5.5, "#d99c33") +
      circle(-48, -70, 15, "#f2b84b") +
      oval(-60, -65, 9, 7, "#fff1cf") +
      circle(-67, -69, 3.4, "#3a2c20") +
      circle(-52, -74, 2.8, "#222222") +
      stroke("M-53 -71Q-54 -64 -58 -60", "#3a2c20", 2.2),
  },
  crocodile: {
    synonyms: "alligator",
    draw: () =>
      [-14, 22]
        .map((x) => area(`M${x} -20H${x + 16}L${x + 12} 0H${x - 6}V-5H${x + 1}Z`, "#2f7d3b"))
        .join("") +
      area(
        "M78 -46Q70 -14 34 -12H-20L-68 -16Q-74 -20 -68 -24L-40 -26L-68 -32Q-76 -36 -68 -40L-34 -42Q-30 -54 -20 -52L-14 -44Q14 -48 38 -36Q62 -34 78 -46Z",
        "#4aa653",
      ) +
      repeat(4, (i) => area(`M${-64 + i * 8} -31L${-60 + i * 8} -24L${-56 + i * 8} -30Z`, "#ffffff")) +
      repeat(5, (i) => area(`M${-4 + i * 11} ${-43 + i * 2}l6 -9l6 11Z`, "#2f7d3b")) +
      stroke("M-10 -17H34", "#a8d88a", 6) +
      circle(-24, -46, 4.5, "#ffffff") +
      circle(-25, -46, 2.4, "#222222"),
  },
  antelope: {
    synonyms: "gazelle",
    draw: () =>
      leftwards(
        area(
          "M-42 -56Q-10 -64 18 -58L26 -84L38 -90Q50 -86 52 -78L40 -72L30 -42L26 0H18L14 -36H-18L-26 0H-34L-32 -38Q-46 -44 -42 -56Z",
          "#c98f55",
        ) +
          area("M-30 -42Q0 -30 24 -42L22 -34H-20Z", "#fff3e0") +
          stroke("M32 -88Q24 -106 32 -118M38 -90Q34 -108 42 -118", "#4a3828", 4) +
          circle(40, -82, 2.5, "#222222"),
      ),
  },
  calf: {
    draw: () =>
      leftwards(
        area(
          "M-44 -58Q0 -64 22 -58L30 -74H52L54 -54L36 -46L32 0H20L18 -30H-18L-22 0H-34L-34 -36Q-46 -46 -44 -58Z",
          "#ffffff",
        ) +
          oval(-18, -50, 14, 9, "#6b4b3a") +
          oval(10, -46, 9, 7, "#6b4b3a") +
          rect(44, -64, 14, 12, "#f5a79d", 5) +
          circle(42, -66, 2.6, "#222222") +
          area("M30 -74L18 -78L28 -66Z", "#6b4b3a") +
          stroke("M-44 -56L-54 -30", "#ffffff", 5),
      ),
  },
};
