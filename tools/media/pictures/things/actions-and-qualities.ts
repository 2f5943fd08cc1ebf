/*
 * Builds small drawings of actions and qualities by joining SVG pieces into one string. Later
 * pieces cover earlier ones, so the order of the terms in each `draw` runs from back to front. y =
 * 0 is the ground and heights are negative, though the typing hands reach below it.
 * `placedDrawing` brings in other drawings by name, at their place in that order.
 */
import { drawPerson } from "../people/figure.ts";
import type { Look } from "../people/look.ts";
import { circle, fill, oval, rect, repeat, stroke, text } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const INK = "#3a2c2c";
const SKIN = "#f2c199";
const SKIN_EDGE = "#cf9a73";

/**
 * One color for every part leaves only the outline of the person.
 */
const SHADOW: Look = { hair: "#2f2c45", skin: "#2f2c45", top: "#2f2c45", bottom: "#2f2c45", style: "short" };

/**
 * Draws the right hand for 1 and mirrors it for -1, since `side` multiplies every x.
 */
const typingHand = (side: 1 | -1) => {
  // Each entry is tip x, tip y and the height of the foot. The feet stand closer together than the
  // tips: x = 10 starts from 18 and x = 40 from 36.
  const fingers = [
    [10, -20, -2],
    [20, -26, 0],
    [30, -27, 1],
    [40, -22, 3],
  ].map(([x, y, foot]) => `M${side * x!} ${y}L${side * (x! * 0.6 + 12)} ${foot! + 4}`);
  const thumb = `M${side * 18} 8L${side * 6} -4`;
  const lines = (colour: string, width: number) => stroke([...fingers, thumb].join(""), colour, width);
  // All parts come first in the edge color and then slightly thinner in the skin color. Finishing
  // them one by one would put edge lines between fingers and palm. The sleeve comes last and hides
  // the end of the wrist.
  return (
    stroke(`M${side * 30} 10L${side * 46} 40`, SKIN_EDGE, 22) +
    lines(SKIN_EDGE, 10.4) +
    oval(side * 28, 8, 17, 14, SKIN_EDGE) +
    stroke(`M${side * 30} 10L${side * 46} 40`, SKIN, 19) +
    lines(SKIN, 7.8) +
    oval(side * 28, 8, 15.4, 12.6, SKIN) +
    stroke(`M${side * 42} 32L${side * 52} 52`, "#3f8efc", 27)
  );
};

export const ACTIONS_AND_QUALITIES: OwnDrawings = {
  typing: {
    synonyms: "typing-hands hands-on-keyboard",
    draw: () =>
      rect(-72, -134, 144, 84, "#33415c", 7) +
      rect(-65, -127, 130, 70, "#ffffff", 3) +
      text("¡Hola, ma", -8, -92, 25, "#2b3a55") +
      rect(44, -107, 4, 30, "#ef476f") +
      rect(-84, -44, 168, 56, "#c3ccd8", 8) +
      repeat(33, (i) => rect(-78 + (i % 11) * 14.4, -39 + Math.floor(i / 11) * 13, 12, 10.6, "#ffffff", 2)) +
      rect(-38, 0, 76, 8, "#ffffff", 2) +
      typingHand(-1) +
      typingHand(1),
  },
  "grim-reaper": {
    synonyms: "reaper",
    // The scythe goes behind the robe, but the hand comes last, at x = 53, where the shaft is at
    // that height.
    draw: () =>
      stroke("M58 0L48 -142", "#8a5a3b", 6) +
      fill("M54 -140Q10 -166 -40 -134Q8 -146 52 -124Z", "#aebaca") +
      fill(
        "M0 -120Q36 -116 35 -80Q50 -44 54 0Q42 -8 30 0T6 0T-18 0T-42 0H-54Q-50 -44 -35 -80Q-36 -116 0 -120Z",
        "#34344a",
      ) +
      fill("M0 -108Q25 -106 25 -80Q22 -52 0 -50Q-22 -52 -25 -80Q-25 -106 0 -108Z", "#14141f") +
      placedDrawing("skull", 0, -54, 48) +
      stroke("M28 -58Q42 -50 52 -62", "#48485f", 17) +
      circle(53, -66, 7, "#f4f1e4") +
      stroke("M47 -68h11M47 -63h11", "#a9a596", 1.8),
  },
  "snarling-dog": {
    synonyms: "angry-dog fierce-dog",
    // Far legs are darker and drawn before the near ones. The red mouth has to precede the head,
    // whose open jaws leave it visible, and the teeth follow on both.
    draw: () =>
      stroke("M58 -62Q80 -66 88 -88", "#6b4630", 11) +
      stroke("M34 -40L44 -22L38 -5M-8 -40L-2 -5", "#5a3a27", 15) +
      stroke("M52 -44L62 -22L56 -5M-26 -40L-24 -5", "#7d5339", 15) +
      fill("M-28 -76L-18 -99L-9 -80L2 -102L11 -81L23 -99L30 -78L42 -92L48 -70Z", "#5a3a27") +
      fill("M-40 -82Q10 -90 52 -72Q72 -58 60 -34Q20 -28 -20 -30Q-46 -42 -40 -82Z", "#7d5339") +
      fill("M-34 -98L-2 -112L-14 -84Z", "#5a3a27") +
      fill("M-50 -62L-90 -58L-82 -40L-46 -42Z", "#8c2f39") +
      fill(
        "M-44 -104Q-22 -102 -20 -76Q-20 -48 -40 -38L-74 -30Q-86 -30 -84 -40L-56 -50L-54 -60L-94 -58Q-102 -66 -94 -78L-66 -86Q-60 -104 -44 -104Z",
        "#7d5339",
      ) +
      fill("M-92 -60l5 12l5 -12l5 9l5 -10l5 9l5 -10ZM-82 -39l3 -11l5 9l4 -9l5 7Z", "#ffffff") +
      oval(-95, -76, 7, 5.5, INK) +
      circle(-52, -80, 6, "#ffe066") +
      circle(-54, -79, 2.8, INK) +
      stroke("M-64 -86L-44 -92", INK, 5) +
      stroke("M-82 -70q4 -4 8 -1M-80 -64q5 -4 10 -1", "#5a3a27", 2.6) +
      placedDrawing("anger-symbol", -56, -106, 34),
  },
  "car-stereo": {
    synonyms: "car-radio",
    draw: () =>
      rect(-100, -112, 200, 112, "#4a5266", 16) +
      [-50, 50]
        .map(
          (x) =>
            rect(x - 38, -104, 76, 24, "#232a38", 6) +
            stroke(`M${x - 32} -96h64M${x - 32} -88h64`, "#59637a", 3),
        )
        .join("") +
      rect(-92, -72, 184, 62, "#171c27", 7) +
      rect(-48, -66, 96, 30, "#0b4a5a", 4) +
      text("FM 98.5", 0, -52, 22, "#7df3ff") +
      [-70, 70]
        .map(
          (x) =>
            circle(x, -46, 16, "#8b9bb0") +
            circle(x, -46, 12, "#dfe5ec") +
            stroke(`M${x} -47l5 -7`, "#33415c", 3),
        )
        .join("") +
      repeat(6, (i) => rect(-47 + i * 16, -29, 13, 11, i === 2 ? "#ef476f" : "#59637a", 2)) +
      placedDrawing("musical-notes", 34, -112, 50) +
      placedDrawing("musical-note", -34, -116, 34),
  },
  "light-beam": {
    synonyms: "flashlight-beam lit-up",
    // The cat follows the beam, so it appears lit; two pairs of eyes stay in the dark.
    draw: () =>
      rect(-108, -124, 216, 124, "#1b2342", 14) +
      [
        [-70, -100],
        [-20, -110],
      ]
        .map(([x, y]) => oval(x! - 6, y!, 4, 5, "#ffd23f") + oval(x! + 6, y!, 4, 5, "#ffd23f"))
        .join("") +
      fill("M-54 -46L100 -112Q104 -60 100 -6L-54 -26Z", "#ffe98a") +
      placedDrawing("cat", 58, -10, 74) +
      placedDrawing("flashlight", -74, -14, 44, true),
  },
  "opened-house": {
    synonyms: "cutaway-house",
    // The room is 7 narrower than the white wall on each side, which leaves the walls standing as
    // if cut. Gable and room share a color, so they read as one space with the lamp hanging in it.
    draw: () =>
      rect(42, -150, 18, 40, "#b5533c") +
      rect(-78, -92, 156, 92, "#ffffff") +
      rect(-71, -90, 142, 85, "#ffe3a8") +
      fill("M-71 -90L0 -138L71 -90Z", "#ffe3a8") +
      stroke("M-92 -80L0 -144L92 -80", "#d3453b", 13) +
      rect(-78, -7, 156, 7, "#a9713f") +
      stroke("M0 -134V-112", "#8a5a3b", 2) +
      fill("M-11 -102Q-10 -113 0 -113T11 -102Z", "#ef476f") +
      rect(-64, -40, 36, 33, "#b5533c", 2) +
      rect(-67, -45, 42, 6, "#8a5a3b", 2) +
      rect(-57, -32, 22, 25, "#3a2c2c", 2) +
      placedDrawing("fire", -46, -7, 20) +
      rect(34, -66, 28, 28, "#ffffff", 2) +
      rect(37, -63, 22, 22, "#8ecae6"),
  },
  "shadowy-person": {
    synonyms: "shadow-of-a-person somebody stranger",
    draw: () => drawPerson(SHADOW, { fromBehind: true }).svg + text("?", 0, -252, 54, "#ffffff"),
  },
  paperwork: {
    synonyms: "pile-of-papers paper-tower",
    draw: () =>
      repeat(30, (i) => {
        // `(i * 7) % 11` jumps about between 0 and 10 and shifts each sheet, while the sine sways
        // the whole pile. Without random numbers, the drawing is the same every time.
        const x = -30 + ((i * 7) % 11) - 5 + Math.sin(i / 5) * 6;
        return (
          rect(x, -8 - i * 6, 60, 7, i % 2 ? "#c7d2de" : "#aebccb", 1) +
          rect(x, -8 - i * 6, 60, 4.6, "#ffffff", 1)
        );
      }),
  },
  "penguin-colony": {
    synonyms: "many-penguins crowd-of-penguins",
    // Rows hold nine and ten in turn, each centered, so penguins stand in the gaps of the row
    // behind: x starts at -92, then at -103.5. Front rows come later and cover those at the back.
    draw: () =>
      repeat(6, (row) =>
        repeat(9 + (row % 2), (i) =>
          placedDrawing("penguin", (i - (8 + (row % 2)) / 2) * 23, -100 + row * 20, 30),
        ),
      ),
  },
  "noble-portrait": {
    synonyms: "nobleman count baron",
    // The ruff sags in the middle: its circles lie at -46 at both ends and at -38 for `i` = 5.
    draw: () =>
      rect(-58, -140, 116, 140, "#c9922b", 8) +
      rect(-52, -134, 104, 128, "#f0c24b", 5) +
      rect(-44, -126, 88, 112, "#3c5a4a") +
      fill("M-42 -14Q-40 -44 0 -46Q40 -44 42 -14Z", "#8e2242") +
      stroke("M0 -40V-16", "#f0c24b", 4) +
      repeat(11, (i) =>
        circle(-30 + i * 6, -46 + 8 * (1 - ((i - 5) / 5) ** 2), 8.5, i % 2 ? "#ffffff" : "#dfe5ec"),
      ) +
      placedDrawing("cat-face", 0, -46, 66) +
      placedDrawing("crown", 0, -94, 34),
  },
};
