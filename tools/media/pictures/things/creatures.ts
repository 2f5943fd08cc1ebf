// Animals and other creatures that are missing in the icon sets, or of which the icons show only the head.

import { drawPerson } from "../people/draw-person.ts";
import type { Look } from "../people/look.ts";
import { circle, filledPath, oval, rect, repeat, strokedPath, text } from "../svg.ts";
import { findDrawing, placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

/**
 * Shared dark colour for eyes, noses and mouths, used instead of pure black.
 */
const INK = "#3a2c2c";

/**
 * An open eye with a highlight towards the upper left. Size scales both ovals and the highlight's
 * height above the centre, but its shift of 1 to the left is fixed.
 */
const eye = (x: number, y: number, size = 1) =>
  oval(x, y, 3.4 * size, 4.4 * size, INK) + circle(x - 1, y - 1.6 * size, 1.2 * size, "#ffffff");

/**
 * Recolours an existing drawing by replacing its colour codes in the SVG text. Keys are six
 * lowercase hex digits without the # sign, while the new values include it. Colours that are not
 * listed stay as they are, and so do short or uppercase codes, which the pattern does not match. A
 * name that findDrawing cannot resolve would fail here, because the exclamation mark does no
 * check.
 */
const withColorsReplaced = (name: string, colors: Record<string, string>) =>
  findDrawing(name)!.svg.replace(/#([0-9a-f]{6})/g, (hex, digits) => colors[digits] ?? hex);

/** Draws the legs of an animal that faces left. `dark` is the color of the two legs on its far side. */
const legs = (fur: string, dark: string, width: number, long: number) =>
  [-14, 26].map((x) => rect(x, -long, width, long, dark, width * 0.4)).join("") +
  [-30, 40].map((x) => rect(x, -long - 6, width, long + 6, fur, width * 0.4)).join("");

/**
 * Head of a wolf or fox, facing left with the nose at x -82. The far ear comes first in the dark
 * colour, then the skull with the near ear in one outline, then the light muzzle and cheek. The
 * position fits the neck of the body in canine, so the two must be moved together.
 */
const head = (fur: string, dark: string, light: string) =>
  filledPath("M-36 -72L-26 -98L-16 -70Z", dark) +
  filledPath(
    "M-34 -40Q-16 -44 -14 -62Q-16 -80 -34 -80L-44 -96L-52 -74Q-60 -66 -80 -58Q-86 -52 -80 -48Q-56 -42 -34 -40Z",
    fur,
  ) +
  filledPath(
    "M-82 -50Q-60 -54 -46 -50Q-32 -50 -22 -58Q-20 -44 -30 -34Q-40 -36 -46 -42Q-66 -44 -82 -50Z",
    light,
  ) +
  circle(-82, -55, 4.6, INK) +
  eye(-52, -64);

/**
 * Inside of the mouth and lower jaw. It is placed before the head, which covers its upper edge.
 * The jaw's colour is fixed and does not follow the fur passed to canine, so it suits only a grey
 * animal such as the wolf.
 */
const OPEN_JAW =
  filledPath("M-78 -50L-40 -48L-42 -36L-70 -34Z", "#8c2f39") +
  strokedPath("M-70 -33Q-54 -30 -40 -38", "#d0d2d6", 7);

/**
 * Body shared by wolf and fox, which differ in colours and in whether the head is raised. The sock
 * colour is for the paws.
 */
function canine(fur: string, dark: string, light: string, sock: string, howls = false): string {
  // The legs on the far side: darker, a little thinner and painted before the body, so that they
  // seem to stand behind it.
  const back = [-12, 30].map((x) => strokedPath(`M${x} -34V-6`, dark, 10)).join("");
  // The legs on the near side, painted after the body.
  const front = [-22, 44].map((x) => strokedPath(`M${x} -36V-6`, fur, 11)).join("");
  // Repeats the x positions of all four legs, so moving a leg means changing it here as well.
  const socks = [-22, -12, 30, 44].map((x) => strokedPath(`M${x} -12V-5`, sock, 11)).join("");
  // For a howl the head turns 50 degrees clockwise around the neck at -26, -56. As the muzzle
  // points left, this lifts it: the nose goes from -82, -55 to about -63, -98. The mouth is in the
  // same group and turns along. With 0 degrees the head stays as drawn.
  return (
    filledPath("M44 -54Q66 -66 84 -52Q96 -38 90 -16Q74 -20 62 -32Q54 -40 44 -42Z", dark) +
    filledPath("M90 -16Q74 -20 67 -28Q80 -32 92 -34Q93 -24 90 -16Z", light) +
    back +
    filledPath("M-34 -60Q-6 -66 30 -62Q54 -60 54 -40Q52 -26 40 -26Q10 -32 -18 -24Q-34 -28 -34 -60Z", fur) +
    front +
    socks +
    `<g transform="rotate(${howls ? 50 : 0} -26 -56)">${howls ? OPEN_JAW : ""}${head(fur, dark, light)}</g>`
  );
}

/**
 * Brown bear and polar bear differ only in the three colours. The legs are painted first and the
 * body hides their tops; the far ear and the tail use the dark colour to set them back. The light
 * colour fills the muzzle and the inner ear.
 */
const bear = (fur: string, dark: string, light: string) =>
  circle(60, -56, 7, dark) +
  legs(fur, dark, 18, 30) +
  filledPath("M-36 -42Q-36 -76 2 -78Q56 -80 60 -40Q60 -18 46 -16H-24Q-36 -22 -36 -42Z", fur) +
  circle(-60, -82, 9, dark) +
  circle(-30, -84, 9, fur) +
  circle(-30, -84, 4.6, light) +
  circle(-42, -62, 25, fur) +
  oval(-60, -54, 13, 10, light) +
  oval(-69, -59, 5.4, 4.4, INK) +
  strokedPath("M-64 -50q6 4 12 0", INK, 2.2) +
  eye(-49, -68);

/**
 * These three tones are shared by the sleeping cat, the sleeping dog and the sitting dog, so a
 * change recolours all of them.
 */
const FUR = "#f3ad61";
const DARK_FUR = "#d3883e";
const LIGHT_FUR = "#ffdea7";
/**
 * A lid that sags in the middle, 10 wide and centred on x, so it can stand where an open eye would
 * be.
 */
const closedEye = (x: number, y: number) => strokedPath(`M${x - 5} ${y}q5 5 10 0`, INK, 2.8);

/** Mirrors an animal that was drawn facing right, because all animals must face left. */
const leftwards = (svg: string) => `<g transform="scale(-1 1)">${svg}</g>`;

/**
 * Hair, skin and clothes all have the same colour, which turns the person into a flat silhouette.
 */
const SHADOW: Look = {
  hairColor: "#2f2c45",
  skin: "#2f2c45",
  top: "#2f2c45",
  bottom: "#2f2c45",
  hairStyle: "short",
};

/**
 * Shapes are painted in the order in which they are joined, so far limbs come before the body and
 * faces come last. Most animals stand on y 0, with negative y above it.
 */
export const CREATURES: OwnDrawings = {
  octopus: {
    // Three mirrored pairs of arms are stroked from the outside in, with alternating tones to keep
    // them apart. The head comes after them and hides where they start.
    draw: () =>
      strokedPath(
        "M-22 -40Q-30 -14 -52 -20Q-66 -26 -58 -38M22 -40Q30 -14 52 -20Q66 -26 58 -38",
        "#e8553d",
        13,
      ) +
      strokedPath("M-12 -36Q-14 -2 -36 -2Q-50 -2 -48 -12M12 -36Q14 -2 36 -2Q50 -2 48 -12", "#ff7a5c", 13) +
      strokedPath("M-4 -36Q-2 -8 -12 0M4 -36Q2 -8 12 0", "#e8553d", 12) +
      filledPath("M-36 -70Q-36 -112 0 -112T36 -70Q36 -52 26 -40Q0 -26 -26 -40Q-36 -52 -36 -70Z", "#ff7a5c") +
      circle(-13, -66, 9, "#ffffff") +
      circle(13, -66, 9, "#ffffff") +
      circle(-11, -65, 4.6, INK) +
      circle(11, -65, 4.6, INK) +
      strokedPath("M-7 -50q7 7 14 0", "#9a2f22", 3) +
      circle(-24, -54, 5, "#ffb09b") +
      circle(24, -54, 5, "#ffb09b") +
      circle(-14, -96, 4, "#ffa68f") +
      circle(0, -102, 3, "#ffa68f"),
  },
  "sleeping-cat": {
    // The tail curls round the front of the body, with a light stroke over its end as the tip. The
    // head follows, so it rests on top of the body, with the ears just beneath it.
    draw: () =>
      filledPath("M-52 0Q-62 -40 -18 -50Q34 -60 54 -28Q64 0 44 0Z", FUR) +
      strokedPath("M6 -51q3 10 0 16M22 -50q4 9 2 16M37 -43q4 7 3 13", DARK_FUR, 6) +
      strokedPath("M50 -12Q40 2 -4 -4", DARK_FUR, 13) +
      strokedPath("M8 -3L-4 -4", LIGHT_FUR, 13) +
      filledPath("M-58 -30L-56 -56L-38 -43ZM-14 -30L-16 -56L-34 -43Z", DARK_FUR) +
      oval(-36, -22, 25, 21, FUR) +
      oval(-36, -12, 13, 8, LIGHT_FUR) +
      closedEye(-46, -24) +
      closedEye(-26, -24) +
      filledPath("M-39 -17h6l-3 4z", "#c2596b") +
      strokedPath("M-40 -10q4 3 8 0", INK, 2),
  },
  "sleeping-dog": {
    // The ear is painted last because it hangs over the side of the head. The haunch and paws lie
    // on the body but behind the head.
    draw: () =>
      filledPath("M-40 0Q-46 -42 0 -50Q48 -56 62 -24Q68 0 52 0Z", FUR) +
      strokedPath("M60 -14Q78 -18 76 -36", DARK_FUR, 9) +
      filledPath("M20 0Q18 -26 40 -26Q58 -24 56 0Z", DARK_FUR) +
      strokedPath("M-58 -4H-26M18 -4H44", LIGHT_FUR, 10) +
      filledPath(
        "M-72 -12Q-74 -24 -58 -26Q-52 -44 -32 -44Q-10 -42 -10 -22Q-12 -4 -34 -4H-60Q-70 -4 -72 -12Z",
        FUR,
      ) +
      oval(-69, -19, 6, 5, INK) +
      closedEye(-44, -27) +
      strokedPath("M-64 -9q10 4 18 -1", INK, 2.2) +
      filledPath("M-30 -44Q-12 -46 -8 -28Q-6 -8 -18 -8Q-30 -10 -30 -28Z", DARK_FUR),
  },
  "sitting-dog": {
    // The dark oval beneath the haunch is slightly larger and shifted to the right, so only a thin
    // shadow shows along its right and lower edge. The collar is painted before the head, which
    // overlaps it.
    draw: () =>
      strokedPath("M36 -8Q60 -4 64 -28", DARK_FUR, 9) +
      strokedPath("M2 -50L4 -7", DARK_FUR, 13) +
      filledPath("M-20 -74Q18 -80 40 -32Q50 0 28 0H6Q-22 -26 -20 -74Z", FUR) +
      oval(25, -17, 21, 17, DARK_FUR) +
      oval(23, -18, 20, 16, FUR) +
      strokedPath("M-12 -52L-12 -7", FUR, 13) +
      strokedPath("M-18 -4H-10M-2 -4H6M10 -4H26", LIGHT_FUR, 9) +
      strokedPath("M-26 -66Q-10 -58 8 -70", "#e5383b", 7) +
      circle(-14, -58, 5, "#ffd166") +
      circle(-14, -90, 25, FUR) +
      oval(-35, -82, 15, 11, LIGHT_FUR) +
      oval(-48, -87, 5.5, 4.5, INK) +
      strokedPath("M-46 -78q8 6 15 0", INK, 2.4) +
      oval(-25, -95, 3.6, 4.6, INK) +
      circle(-24, -96.6, 1.3, "#ffffff") +
      filledPath("M-14 -112Q12 -116 14 -92Q14 -70 4 -70Q-8 -74 -8 -94Z", DARK_FUR),
  },
  bear: { draw: () => bear("#a56953", "#7d4533", "#ffcea7") },
  "polar-bear": { draw: () => bear("#f4f4f4", "#cfd8e0", "#ffffff") },
  wolf: { draw: () => canine("#9b9b9b", "#737780", "#e6e6e6", "#737780", true) },
  fox: { draw: () => canine("#ff822d", "#d96513", "#fff3e2", "#4a2f2a") },
  lion: {
    // The mane is a wreath of twelve tufts, filled in the middle by a disc of radius 28. The face
    // of radius 21 leaves a band of mane visible all around. The ears lie between the two, on the
    // mane but partly behind the face.
    draw: () =>
      strokedPath("M54 -50Q78 -52 76 -78", "#e89a1c", 6) +
      filledPath("M68 -78Q68 -96 80 -98Q90 -86 84 -74Q76 -70 68 -78Z", "#8a4b2a") +
      legs("#ffb02e", "#d98a1a", 15, 30) +
      filledPath("M-34 -44Q-34 -70 4 -70Q54 -72 56 -40Q56 -20 44 -18H-24Q-34 -24 -34 -44Z", "#ffb02e") +
      repeat(12, (i) => {
        // Steps of 30 degrees, starting straight below the face, because the cosine is added to y
        // and y grows downwards.
        const angle = (i * Math.PI) / 6;
        // Neighbouring tufts are about 14 apart and 21 wide, so they overlap without gaps and give
        // a scalloped edge. Tuft 0 is at -34, -39 and tuft 3 at -7, -66. The centre must stay that
        // of the face.
        return circle(-34 + 27 * Math.sin(angle), -66 + 27 * Math.cos(angle), 10.5, "#8a4b2a");
      }) +
      circle(-34, -66, 28, "#8a4b2a") +
      circle(-51, -86, 6.4, "#ffb02e") +
      circle(-17, -86, 6.4, "#ffb02e") +
      circle(-34, -66, 21, "#ffb02e") +
      oval(-34, -56, 11.5, 8.5, "#ffe3b0") +
      filledPath("M-40 -63H-28L-34 -56Z", INK) +
      strokedPath("M-34 -57V-53M-40 -51q6 3 6 -2q0 5 6 2", INK, 2) +
      eye(-43, -70) +
      eye(-25, -70),
  },
  bat: {
    draw: () => {
      // Side is 1 or -1 and goes into the horizontal scale, so -1 mirrors the wing around x 0.
      // This gives matching wings only as long as the body is centred there.
      const wing = (side: number) =>
        `<g transform="scale(${side} 1)">${filledPath("M8 -58Q30 -92 74 -84Q66 -70 70 -52Q60 -54 54 -40Q44 -48 36 -32Q28 -42 10 -34Z", "#7a5648")}${strokedPath("M12 -56L54 -42M12 -56L36 -34", "#5d4037", 2.4)}</g>`;
      // The wings come first: they begin at x 8 to 12, beneath the body, which is 14 wide on each
      // side and hides the joints.
      return (
        wing(1) +
        wing(-1) +
        oval(0, -42, 14, 22, "#5d4037") +
        filledPath("M-13 -70L-15 -90L-3 -78ZM13 -70L15 -90L3 -78Z", "#5d4037") +
        circle(0, -68, 14, "#5d4037") +
        circle(-5, -70, 3, "#ffffff") +
        circle(5, -70, 3, "#ffffff") +
        circle(-5, -70, 1.6, INK) +
        circle(5, -70, 1.6, INK) +
        filledPath("M-5 -62H5L3 -56L1.5 -62H-1.5L-3 -56Z", "#ffffff") +
        strokedPath("M-5 -21V-14M5 -21V-14", "#3a2c2c", 3)
      );
    },
  },
  unicorn: {
    // The horn is painted first, so the head covers its base. The horse drawing is then
    // recoloured, enlarged 3.4 times and shifted into place. The eye is added outside that group,
    // in the picture's own units, so it escapes the recolouring but must be moved by hand if the
    // scale or shift changes.
    draw: () =>
      filledPath("M-42 -93L-62 -126L-32 -98Z", "#ffb02e") +
      strokedPath("M-51 -108L-44 -112M-45 -100L-38 -105", "#e07f10", 2.4) +
      `<g transform="translate(-54 -104) scale(3.4)">${withColorsReplaced("horse", { "21242c": "#c65bd8", a56953: "#efe6ff", "6d4534": "#cdbbe8", e39d89: "#ffc9d6" })}</g>` +
      circle(-35.4, -82.6, 2.2, INK),
  },
  chicken: {
    synonyms: "hen",
    // Legs and tail feathers go behind the body, the wing on top of it. The comb, beak and wattle
    // are painted after the body so that they overlap the head.
    draw: () =>
      strokedPath("M-4 -22V-2M12 -22V-2", "#f59b23", 5) +
      strokedPath("M-14 -1H4M2 -1H20", "#f59b23", 4) +
      filledPath("M34 -50Q42 -86 62 -90Q72 -82 66 -72Q74 -66 66 -58Q70 -48 58 -40Z", "#e3dfe8") +
      filledPath(
        "M-38 -84Q-38 -98 -24 -98Q-10 -98 -8 -80Q-4 -62 20 -62Q44 -62 58 -58Q58 -18 8 -16Q-32 -18 -34 -58Q-34 -72 -38 -84Z",
        "#ffffff",
      ) +
      filledPath("M0 -50Q20 -56 44 -46Q40 -26 20 -26Q2 -30 0 -50Z", "#e3dfe8") +
      filledPath(
        "M-38 -94Q-42 -108 -32 -106Q-30 -116 -21 -108Q-12 -114 -10 -104Q-6 -96 -14 -92Q-26 -100 -38 -94Z",
        "#e5383b",
      ) +
      filledPath("M-37 -88L-54 -81L-36 -77Z", "#ffb02e") +
      filledPath("M-40 -77Q-44 -64 -36 -62Q-29 -64 -32 -77Z", "#e5383b") +
      circle(-26, -87, 3.4, INK),
  },
  frog: {
    // The green eye bulges are painted before the head and melt into it, having the same colour;
    // the whites must come after it to stay visible. The pupils sit 2 closer to the middle than
    // the whites.
    draw: () =>
      oval(-36, -17, 23, 17, "#2f9e3f") +
      oval(36, -17, 23, 17, "#2f9e3f") +
      oval(-42, -4, 20, 5, "#46b955") +
      oval(42, -4, 20, 5, "#46b955") +
      oval(0, -28, 31, 28, "#46b955") +
      oval(0, -22, 20, 21, "#d8f0a2") +
      strokedPath("M-17 -28V-4M17 -28V-4", "#2f9e3f", 8) +
      strokedPath("M-24 -3H-10M10 -3H24", "#2f9e3f", 6) +
      circle(-22, -82, 15, "#46b955") +
      circle(22, -82, 15, "#46b955") +
      oval(0, -62, 41, 25, "#46b955") +
      circle(-22, -83, 10, "#ffffff") +
      circle(22, -83, 10, "#ffffff") +
      circle(-20, -82, 5.6, INK) +
      circle(20, -82, 5.6, INK) +
      strokedPath("M-24 -57Q0 -42 24 -57", "#1d6b2a", 4),
  },
  koala: {
    // The arms are painted over the belly but before the head, which overlaps the shoulders. Each
    // ear is a large grey disc with a pink one of radius 9 on it, and the head then covers their
    // inner edges.
    draw: () =>
      oval(-22, -7, 14, 8, "#7d8490") +
      oval(22, -7, 14, 8, "#7d8490") +
      oval(0, -28, 32, 28, "#9aa1ab") +
      oval(0, -24, 20, 21, "#e8ebee") +
      strokedPath("M-27 -40Q-34 -24 -16 -22M27 -40Q34 -24 16 -22", "#7d8490", 11) +
      circle(-34, -88, 16, "#9aa1ab") +
      circle(34, -88, 16, "#9aa1ab") +
      circle(-34, -88, 9, "#ffc9cf") +
      circle(34, -88, 9, "#ffc9cf") +
      oval(0, -72, 34, 29, "#9aa1ab") +
      oval(0, -68, 8, 12, INK) +
      eye(-16, -76) +
      eye(16, -76) +
      strokedPath("M-6 -52q6 4 12 0", INK, 2.4),
  },
  hamster: {
    // The seed lies on the belly, and the two paws are painted after it so that the hamster seems
    // to hold it. The eyes use the size factor 1.1, slightly larger than those of the other
    // animals.
    draw: () =>
      oval(-18, -4, 12, 5, "#ffb3b8") +
      oval(18, -4, 12, 5, "#ffb3b8") +
      filledPath("M-40 -30Q-40 -96 0 -96T40 -30Q38 -2 0 -2T-40 -30Z", "#f3ad61") +
      oval(0, -26, 25, 24, "#fff3e2") +
      circle(-26, -91, 11, "#f3ad61") +
      circle(26, -91, 11, "#f3ad61") +
      circle(-26, -91, 6, "#ffb3b8") +
      circle(26, -91, 6, "#ffb3b8") +
      oval(-13, -59, 15, 12, "#fff3e2") +
      oval(13, -59, 15, 12, "#fff3e2") +
      oval(0, -67, 4.4, 3.4, "#e8677a") +
      strokedPath("M-6 -59q6 5 6 -2q0 7 6 2", INK, 2.2) +
      eye(-17, -75, 1.1) +
      eye(17, -75, 1.1) +
      filledPath("M0 -46Q9 -36 0 -24Q-9 -36 0 -46Z", "#8a5a3b") +
      circle(-10, -33, 6, "#ffb3b8") +
      circle(10, -33, 6, "#ffb3b8"),
  },
  robot: {
    // Legs and arms start behind the torso, which is painted over their ends. The dark visor lies
    // on the head and is in turn the background for the two blue eyes.
    draw: () =>
      strokedPath("M0 -92V-102", "#8d99a8", 4) +
      circle(0, -105, 5, "#ff822d") +
      rect(-18, -26, 13, 26, "#8d99a8", 3) +
      rect(5, -26, 13, 26, "#8d99a8", 3) +
      rect(-24, -7, 21, 7, "#37475a", 3) +
      rect(3, -7, 21, 7, "#37475a", 3) +
      strokedPath("M-28 -50Q-42 -44 -40 -26M28 -50Q42 -44 40 -26", "#8d99a8", 8) +
      circle(-40, -23, 7, "#ff822d") +
      circle(40, -23, 7, "#ff822d") +
      rect(-27, -58, 54, 36, "#cdc4d6", 8) +
      rect(-15, -50, 30, 18, "#37475a", 4) +
      circle(-7, -41, 3.4, "#ef476f") +
      circle(3, -41, 3.4, "#ffd166") +
      strokedPath("M9 -45v8", "#5dff9b", 3) +
      rect(-32, -94, 64, 34, "#cdc4d6", 10) +
      rect(-38, -84, 7, 14, "#ff822d", 3) +
      rect(31, -84, 7, 14, "#ff822d", 3) +
      rect(-25, -89, 50, 17, "#26262b", 8) +
      rect(-15, -86, 8, 11, "#00a6ed", 3) +
      rect(7, -86, 8, 11, "#00a6ed", 3) +
      strokedPath("M-8 -66H8", "#37475a", 3),
  },
  alien: {
    synonyms: "martian extraterrestrial",
    // Each eye is turned around its own centre, by 24 and -24 degrees, so the tops lean towards
    // each other without the eyes shifting. The fingers are three dots, 5 apart, centred on the
    // ends of the arms: x -30 for the lowered hand and 34 for the raised one.
    draw: () =>
      strokedPath("M-8 -26L-11 -4M8 -26L11 -4", "#5fb82c", 9) +
      oval(-15, -3, 9, 4, "#5fb82c") +
      oval(15, -3, 9, 4, "#5fb82c") +
      strokedPath("M-13 -46Q-30 -40 -30 -24M13 -46Q32 -52 34 -68", "#5fb82c", 7) +
      repeat(3, (i) => circle(-35 + i * 5, -19, 3, "#5fb82c") + circle(29 + i * 5, -73, 3, "#5fb82c")) +
      filledPath("M-16 -54H16Q20 -30 13 -20H-13Q-20 -30 -16 -54Z", "#86d72f") +
      filledPath("M-36 -88Q-36 -118 0 -118T36 -88Q34 -64 0 -46Q-34 -64 -36 -88Z", "#86d72f") +
      `<g transform="rotate(24 -16 -80)">${oval(-16, -80, 9, 14, "#321b41")}</g><g transform="rotate(-24 16 -80)">${oval(16, -80, 9, 14, "#321b41")}</g>` +
      circle(-18, -86, 3, "#ffffff") +
      circle(13, -86, 3, "#ffffff") +
      strokedPath("M-6 -59q6 4 12 0", "#2f6b12", 2.6),
  },
  ostrich: {
    // The neck is one thick stroke that starts on the body and ends just under the head, which
    // covers its upper end.
    draw: () =>
      strokedPath("M-8 -34L-14 0M8 -34L12 0", "#f0b89a", 6) +
      oval(0, -50, 32, 21, "#2d2a32") +
      circle(-32, -50, 12, "#ffffff") +
      strokedPath("M22 -58Q40 -76 32 -104", "#f0b89a", 8) +
      circle(34, -108, 10, "#f0b89a") +
      filledPath("M42 -110L58 -106L42 -102Z", "#ff9f1c") +
      circle(37, -111, 2.5, "#222222"),
  },
  hyena: {
    // The spots are placed by hand on the torso and have to follow its outline if that changes.
    // The darker stroke over the back stands for the mane.
    draw: () =>
      filledPath(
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
      strokedPath("M-46 -52L-58 -34", "#6b4f35", 7) +
      circle(42, -64, 3, "#222222") +
      circle(56, -58, 4, "#3a2c2c") +
      strokedPath("M-6 -70L26 -82", "#6b4f35", 6),
  },
  starfish: {
    // The outline alternates between five tips and five inner corners. One dot lies in the centre
    // and one on each arm.
    draw: () =>
      filledPath("M0 -92L14 -56L52 -56L22 -34L32 2L0 -20L-32 2L-22 -34L-52 -56L-14 -56Z", "#ff8050") +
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
    // The trunk and curled tail are a single stroke of width 15, so the body has the same
    // thickness throughout; the head covers its upper end.
    draw: () =>
      strokedPath("M-4 -62Q22 -50 14 -28T-2 -6Q-16 -2 -14 -14", "#ffb703", 15) +
      circle(-4, -80, 17, "#ffb703") +
      strokedPath("M-18 -78H-38", "#ffb703", 10) +
      circle(-8, -84, 3.5, "#222222") +
      filledPath("M22 -50L42 -44L24 -32Z", "#ff8c1a") +
      filledPath("M0 -98L8 -108L12 -92Z", "#ff8c1a"),
  },
  dragonfly: {
    // The upper wings cross the middle by 2 and the lower ones just touch it. The body, a stroke 9
    // wide, is painted afterwards and hides these seams.
    draw: () =>
      oval(-28, -62, 30, 8, "#bfeaff") +
      oval(28, -62, 30, 8, "#bfeaff") +
      oval(-26, -46, 26, 7, "#9fd8f5") +
      oval(26, -46, 26, 7, "#9fd8f5") +
      strokedPath("M0 -66V-4", "#2a9d8f", 9) +
      circle(0, -74, 10, "#1f7a70") +
      circle(-6, -78, 4, "#ef476f") +
      circle(6, -78, 4, "#ef476f"),
  },
  moth: {
    // Each pair of wings is one path with two mirrored halves, so an edit to one half must be
    // repeated with opposite x values in the other. The lower pair overlaps the upper one, and the
    // body covers the roots of both.
    draw: () =>
      filledPath("M0 -50Q-30 -94 -56 -76Q-58 -44 0 -34ZM0 -50Q30 -94 56 -76Q58 -44 0 -34Z", "#c9ab84") +
      filledPath("M0 -36Q-34 -34 -32 -8Q-12 0 0 -28ZM0 -36Q34 -34 32 -8Q12 0 0 -28Z", "#b08f66") +
      circle(-36, -66, 6, "#5c4630") +
      circle(36, -66, 6, "#5c4630") +
      oval(0, -40, 6, 22, "#6b4f35") +
      strokedPath("M-2 -60Q-8 -78 -16 -80M2 -60Q8 -78 16 -80", "#6b4f35", 3),
  },
  woodpecker: {
    // The tip of the beak reaches x 27, just past the edge of the trunk at 24, so the bird touches
    // the wood. The beak is painted before the head, which hides its base, and the feet end
    // exactly at the trunk's edge.
    draw: () =>
      rect(24, -112, 26, 112, "#a9713f") +
      filledPath("M6 -91L27 -83L7 -77Z", "#e0aa1e") +
      circle(-4, -84, 15, "#2d2a32") +
      filledPath("M-18 -92Q-6 -110 8 -98Q0 -94 -4 -90Z", "#e5383b") +
      filledPath("M-16 -76Q-34 -46 -20 -18L-26 0L-10 -16Q14 -40 10 -74Z", "#2d2a32") +
      filledPath("M-4 -68Q-12 -44 -6 -26Q10 -44 8 -70Z", "#ffffff") +
      circle(0, -86, 3, "#ffffff") +
      strokedPath("M4 -36H24M2 -28H24", "#5b6b80", 3),
  },
  "guinea-pig": {
    // The brown patches lie on the white body, and their outer edges closely follow its outline;
    // reshape them together, or colour will stick out or white will show at the rim. The feet come
    // first and are half hidden by the body.
    draw: () =>
      [-34, -18, 16, 32].map((x) => oval(x, -1, 9, 5, "#f0a59b")).join("") +
      filledPath("M-50 -12Q-52 -52 0 -52Q50 -50 52 -18Q52 -4 30 -4H-34Q-50 -4 -50 -12Z", "#ffffff") +
      filledPath("M-50 -12Q-52 -50 -10 -52Q-4 -20 -22 -4H-34Q-50 -4 -50 -12Z", "#d98c4a") +
      filledPath("M20 -48Q50 -42 52 -18Q52 -4 38 -4Q22 -20 20 -48Z", "#5b4030") +
      oval(30, -46, 8, 9, "#e8a48f") +
      circle(38, -28, 3.5, "#222222") +
      circle(52, -18, 3, "#ff85b3"),
  },
  cheetah: {
    // The far legs are darker and painted before the body, the near legs after it. The spots are
    // spread with remainders, which looks irregular but gives the same result each time: spot 5 is
    // at 15, -56. They stay within x -26 to 47 and y -61 to -47, which is the trunk.
    draw: () =>
      strokedPath("M50 -56Q78 -66 86 -46Q92 -32 106 -40", "#f2b84b", 7) +
      strokedPath("M100 -38L106 -40", "#3a2c20", 7) +
      strokedPath("M-24 -44L-52 -32L-72 -18M40 -46L64 -32L80 -14", "#d99c33", 9) +
      filledPath("M-42 -66Q-4 -74 48 -62Q64 -54 54 -38Q12 -50 -22 -32Q-44 -36 -42 -66Z", "#f2b84b") +
      strokedPath("M-20 -42L-36 -18L-58 -6M46 -48L52 -22L74 -4", "#f2b84b", 10) +
      repeat(16, (i) => circle(-26 + ((i * 23) % 74), -61 + ((i * 7) % 15), 2.7, "#3a2c20")) +
      circle(-40, -82, 5.5, "#d99c33") +
      circle(-48, -70, 15, "#f2b84b") +
      oval(-60, -65, 9, 7, "#fff1cf") +
      circle(-67, -69, 3.4, "#3a2c20") +
      circle(-52, -74, 2.8, "#222222") +
      strokedPath("M-53 -71Q-54 -64 -58 -60", "#3a2c20", 2.2),
  },
  crocodile: {
    synonyms: "alligator",
    // The open mouth is a notch in the body's outline, and the teeth are painted over it, each 8
    // wide and 8 apart so that they touch. The spikes on the back step 11 to the right and 2 down;
    // each ends at the height where the next begins, so the row follows the slope towards the
    // tail.
    draw: () =>
      [-14, 22]
        .map((x) => filledPath(`M${x} -20H${x + 16}L${x + 12} 0H${x - 6}V-5H${x + 1}Z`, "#2f7d3b"))
        .join("") +
      filledPath(
        "M78 -46Q70 -14 34 -12H-20L-68 -16Q-74 -20 -68 -24L-40 -26L-68 -32Q-76 -36 -68 -40L-34 -42Q-30 -54 -20 -52L-14 -44Q14 -48 38 -36Q62 -34 78 -46Z",
        "#4aa653",
      ) +
      repeat(4, (i) => filledPath(`M${-64 + i * 8} -31L${-60 + i * 8} -24L${-56 + i * 8} -30Z`, "#ffffff")) +
      repeat(5, (i) => filledPath(`M${-4 + i * 11} ${-43 + i * 2}l6 -9l6 11Z`, "#2f7d3b")) +
      strokedPath("M-10 -17H34", "#a8d88a", 6) +
      circle(-24, -46, 4.5, "#ffffff") +
      circle(-25, -46, 2.4, "#222222"),
  },
  antelope: {
    synonyms: "gazelle",
    // The coordinates are those of an animal facing right: the eye at x 40 ends up at -40. Add new
    // shapes inside the call, so that they are mirrored with the rest.
    draw: () =>
      leftwards(
        filledPath(
          "M-42 -56Q-10 -64 18 -58L26 -84L38 -90Q50 -86 52 -78L40 -72L30 -42L26 0H18L14 -36H-18L-26 0H-34L-32 -38Q-46 -44 -42 -56Z",
          "#c98f55",
        ) +
          filledPath("M-30 -42Q0 -30 24 -42L22 -34H-20Z", "#fff3e0") +
          strokedPath("M32 -88Q24 -106 32 -118M38 -90Q34 -108 42 -118", "#4a3828", 4) +
          circle(40, -82, 2.5, "#222222"),
      ),
  },
  calf: {
    // Mirrored as a whole as well, so the muzzle drawn at x 44 to 58 appears on the left. The
    // patches lie on the white body, the nose on the head.
    draw: () =>
      leftwards(
        filledPath(
          "M-44 -58Q0 -64 22 -58L30 -74H52L54 -54L36 -46L32 0H20L18 -30H-18L-22 0H-34L-34 -36Q-46 -46 -44 -58Z",
          "#ffffff",
        ) +
          oval(-18, -50, 14, 9, "#6b4b3a") +
          oval(10, -46, 9, 7, "#6b4b3a") +
          rect(44, -64, 14, 12, "#f5a79d", 5) +
          circle(42, -66, 2.6, "#222222") +
          filledPath("M30 -74L18 -78L28 -66Z", "#6b4b3a") +
          strokedPath("M-44 -56L-54 -30", "#ffffff", 5),
      ),
  },
  "snarling-dog": {
    synonyms: "angry-dog fierce-dog",
    // The order carries the effect: far legs, near legs, raised hackles, then the body that hides
    // the lower part of the hackles. The dark mouth comes before the head, whose outline leaves a
    // gap where it shows, and both rows of teeth are painted last of these so that they stand out
    // in the gap. The anger symbol is placed above the head at the end.
    draw: () =>
      strokedPath("M58 -62Q80 -66 88 -88", "#6b4630", 11) +
      strokedPath("M34 -40L44 -22L38 -5M-8 -40L-2 -5", "#5a3a27", 15) +
      strokedPath("M52 -44L62 -22L56 -5M-26 -40L-24 -5", "#7d5339", 15) +
      filledPath("M-28 -76L-18 -99L-9 -80L2 -102L11 -81L23 -99L30 -78L42 -92L48 -70Z", "#5a3a27") +
      filledPath("M-40 -82Q10 -90 52 -72Q72 -58 60 -34Q20 -28 -20 -30Q-46 -42 -40 -82Z", "#7d5339") +
      filledPath("M-34 -98L-2 -112L-14 -84Z", "#5a3a27") +
      filledPath("M-50 -62L-90 -58L-82 -40L-46 -42Z", "#8c2f39") +
      filledPath(
        "M-44 -104Q-22 -102 -20 -76Q-20 -48 -40 -38L-74 -30Q-86 -30 -84 -40L-56 -50L-54 -60L-94 -58Q-102 -66 -94 -78L-66 -86Q-60 -104 -44 -104Z",
        "#7d5339",
      ) +
      filledPath("M-92 -60l5 12l5 -12l5 9l5 -10l5 9l5 -10ZM-82 -39l3 -11l5 9l4 -9l5 7Z", "#ffffff") +
      oval(-95, -76, 7, 5.5, INK) +
      circle(-52, -80, 6, "#ffe066") +
      circle(-54, -79, 2.8, INK) +
      strokedPath("M-64 -86L-44 -92", INK, 5) +
      strokedPath("M-82 -70q4 -4 8 -1M-80 -64q5 -4 10 -1", "#5a3a27", 2.6) +
      placedDrawing("anger-symbol", -56, -106, 34),
  },
  "penguin-colony": {
    synonyms: "many-penguins crowd-of-penguins",
    // Six rows, painted from the back at y -100 to the front at y 0, so that nearer penguins cover
    // those behind. Rows hold 9 and 10 birds in turn, 57 in all. Subtracting half of the last
    // index centres each row: x runs from -92 to 92 in the first and from -103.5 to 103.5 in the
    // second, a shift of half a step that fills the gaps.
    draw: () =>
      repeat(6, (row) =>
        repeat(9 + (row % 2), (i) =>
          placedDrawing("penguin", (i - (8 + (row % 2)) / 2) * 23, -100 + row * 20, 30),
        ),
      ),
  },
  "winged-pig": {
    synonyms: "flying-pig",
    // One wing is painted before the pig and the other after it, so the pig stands between them.
    // The far wing is slightly darker, and only the near one gets feather lines.
    draw: () =>
      filledPath(
        "M4 -52Q-6 -104 44 -112Q34 -98 46 -94Q34 -86 42 -78Q30 -74 32 -64Q20 -50 4 -52Z",
        "#dfeaf5",
      ) +
      placedDrawing("pig", 0, 0, 110) +
      filledPath(
        "M-2 -54Q-18 -108 28 -122Q22 -106 34 -102Q22 -94 30 -86Q20 -80 22 -70Q12 -52 -2 -54Z",
        "#ffffff",
      ) +
      strokedPath("M2 -60Q-4 -92 18 -108M8 -62Q8 -80 20 -90", "#b9c8d8", 2.4),
  },
  "grim-reaper": {
    synonyms: "reaper",
    // The scythe is painted first and passes behind the robe. The skull lies on the dark hollow of
    // the hood. Sleeve and hand come last: the hand at 53, -66 lies exactly on the slanting
    // handle, so that it seems to grip it. If the handle moves, the hand must follow.
    draw: () =>
      strokedPath("M58 0L48 -142", "#8a5a3b", 6) +
      filledPath("M54 -140Q10 -166 -40 -134Q8 -146 52 -124Z", "#aebaca") +
      filledPath(
        "M0 -120Q36 -116 35 -80Q50 -44 54 0Q42 -8 30 0T6 0T-18 0T-42 0H-54Q-50 -44 -35 -80Q-36 -116 0 -120Z",
        "#34344a",
      ) +
      filledPath("M0 -108Q25 -106 25 -80Q22 -52 0 -50Q-22 -52 -25 -80Q-25 -106 0 -108Z", "#14141f") +
      placedDrawing("skull", 0, -54, 48) +
      strokedPath("M28 -58Q42 -50 52 -62", "#48485f", 17) +
      circle(53, -66, 7, "#f4f1e4") +
      strokedPath("M47 -68h11M47 -63h11", "#a9a596", 1.8),
  },
  "shadowy-person": {
    synonyms: "shadow-of-a-person somebody stranger",
    // Seen from behind in a single colour, the person shows no features. The question mark has to
    // be joined after the figure, or the head would cover it.
    draw: () => drawPerson(SHADOW, { fromBehind: true }).svg + text("?", 0, -252, 54, "#ffffff"),
  },
};
