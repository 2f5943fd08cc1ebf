// Parts of the body: a look through a magnifying glass at a person, the part in a red ring. And what is inside.
import { drawPerson } from "../people/figure.ts";
import type { Face, Look } from "../people/look.ts";
import type { Pose } from "../people/poses.ts";
import { area, circle, oval, rect, repeat, stroke } from "../svg.ts";
import type { Drawings } from "./own.ts";

/**
 * The person most parts are shown on; shorts leave the knees bare. A part lays its own look over a
 * copy, so this object stays as it is.
 */
const PERSON: Look = {
  hair: "#4a2e20",
  style: "short",
  skin: "#f2c199",
  top: "#8ecae6",
  bottom: "#4d7fb8",
  shorts: true,
};

/**
 * Positions are those of the drawn figure, with the feet near y 0 and the head near -262. If the
 * figure changes its proportions, these points have to follow.
 */
interface Part {
  also?: string;
  /** Middle of the part on the figure, radius of its ring, how much of the figure is seen. */
  at: [x: number, y: number];
  /**
   * 0 means no ring, used where the whole head is the subject, as for hair colours. The lens shows
   * a radius of 50 / zoom, so a larger ring would be cut off: leg has 62 at zoom 0.5, where 100 is
   * seen.
   */
  ring: number;
  zoom?: number;
  /**
   * Replaces single features of the person, such as a beard or long hair, and leaves the rest.
   */
  look?: Partial<Look>;
  /**
   * Brings the part into view or into a clear position. The point belongs to the pose: elbow sits
   * at 62, -172 because the upper arm is raised to 50 degrees, and another angle would leave the
   * ring beside it.
   */
  pose?: Pose;
  /**
   * eyelash uses the sleeping face, so that the lashes are seen on closed lids.
   */
  face?: Face;
}

/**
 * The key is the name of the drawing and also goes into the id of its clip path, so it should hold
 * no spaces.
 */
const PARTS: Record<string, Part> = {
  head: { at: [0, -262], ring: 54, zoom: 0.62 },
  neck: { at: [0, -222], ring: 16, zoom: 1 },
  shoulder: { also: "shoulders", at: [35, -200], ring: 18, zoom: 0.9 },
  chest: { at: [0, -186], ring: 28, zoom: 0.8 },
  back: { at: [0, -172], ring: 42, zoom: 0.55, pose: { behind: true } },
  belly: { also: "tummy abdomen", at: [0, -146], ring: 25, zoom: 0.8 },
  waist: { at: [0, -134], ring: 33, zoom: 0.8 },
  hip: { also: "hips", at: [24, -126], ring: 17, zoom: 0.85 },
  arm: { also: "arms", at: [44, -162], ring: 50, zoom: 0.6, pose: { near: [20, 14] } },
  elbow: { at: [62, -172], ring: 16, zoom: 0.9, pose: { near: [50, 160] } },
  wrist: { at: [50, -128], ring: 11, zoom: 1.1 },
  leg: { also: "legs", at: [14, -70], ring: 62, zoom: 0.5 },
  thigh: { at: [16, -98], ring: 20, zoom: 0.8 },
  knee: { also: "knees", at: [16, -68], ring: 16, zoom: 0.85 },
  ankle: { at: [14, -22], ring: 13, zoom: 0.95 },
  heel: { at: [4, -7], ring: 11, zoom: 1.1 },
  face: { at: [2, -256], ring: 38, zoom: 0.95 },
  forehead: { at: [4, -280], ring: 13, zoom: 1.15 },
  eyebrow: { also: "eyebrows", at: [17, -271], ring: 10, zoom: 1.4 },
  eyelash: { also: "eyelashes", at: [17, -264], ring: 8, zoom: 1.5, face: "asleep" },
  cheek: { also: "cheeks", at: [25, -247], ring: 10, zoom: 1.2 },
  chin: { at: [4, -229], ring: 10, zoom: 1.2 },
  lip: { at: [4, -241], ring: 13, zoom: 1.4 },
  hair: { at: [0, -278], ring: 48, zoom: 0.72, look: { style: "long", hair: "#8a4b2a" } },
  "blond-hair": {
    also: "blond blonde",
    at: [0, -264],
    ring: 0,
    zoom: 0.72,
    look: { style: "long", hair: "#f2c94c" },
  },
  "dark-hair": {
    also: "brunette",
    at: [0, -264],
    ring: 0,
    zoom: 0.72,
    look: { style: "long", hair: "#2b1d1a" },
  },
  "red-hair": {
    also: "redhead",
    at: [0, -264],
    ring: 0,
    zoom: 0.72,
    look: { style: "long", hair: "#c8502a" },
  },
  "curly-hair": {
    also: "curly",
    at: [0, -264],
    ring: 0,
    zoom: 0.72,
    look: { style: "curly", hair: "#4a2e20" },
  },
  "bald-head": { also: "bald", at: [0, -264], ring: 0, zoom: 0.72, look: { style: "bald" } },
  beard: { at: [3, -240], ring: 30, zoom: 0.9, look: { beard: true } },
  mustache: { also: "moustache", at: [4, -244], ring: 17, zoom: 1, look: { moustache: true } },
  wrinkles: {
    also: "wrinkle",
    at: [3, -277],
    ring: 17,
    zoom: 1.1,
    look: { style: "bald", hair: "#c9c9cf", old: true },
  },
};

/**
 * Draws the whole person and lets a round lens show a piece of it. The transforms work from right
 * to left: the part moves to 0, 0, is zoomed there, then goes to the middle of the lens at 0, -50.
 * So the knee at 16, -68 lands exactly in the centre, whatever its zoom.
 */
function magnified(name: string, { at: [x, y], ring, zoom = 1, look, pose, face }: Part): string {
  const person = drawPerson({ ...PERSON, ...look }, { ...pose }, face).svg;
  // The ring is zoomed with the person, so its line is divided by the zoom first and comes out 5
  // wide at any size.
  const marked = ring
    ? `<circle cx="${x}" cy="${y}" r="${ring}" fill="none" stroke="#e5383b" stroke-width="${5 / zoom}"/>`
    : "";
  // The clip belongs to the outer group, which is not transformed; on the inner one the lens would
  // move and grow with the person. Its radius of 50 leaves 4 of the dark rim visible. The name in
  // the id keeps different parts in one picture from using each other's clip.
  return (
    `<clipPath id="part-${name}"><circle cx="0" cy="-50" r="50"/></clipPath>${circle(0, -50, 54, "#5b6b80")}${circle(0, -50, 50, "#eaf6ff")}` +
    `<g clip-path="url(#part-${name})"><g transform="translate(0 -50) scale(${zoom}) translate(${-x} ${-y})">${person}${marked}</g></g>`
  );
}

/**
 * Parts seen through the lens come from the table, the others are drawn by hand with their foot at
 * y 0. A name used in both would take the drawing by hand, since it comes later. The box is that
 * of the rim: 54 around 0, -50 gives -54 to 54 and -104 to 4.
 */
export const BODY: Drawings = {
  ...Object.fromEntries(
    Object.entries(PARTS).map(([name, part]) => [
      name,
      {
        also: part.also,
        box: { x: -54, y: -104, width: 108, height: 108 },
        // The person is drawn when the picture is asked for, not when this table is built.
        draw: () => magnified(name, part),
      },
    ]),
  ),
  body: { also: "human-body", draw: () => drawPerson(PERSON, { far: [34, 20], near: [34, 20] }).svg },
  thumb: {
    // The fist is painted over the lower end of the thumb and hides where they join. The skin
    // colour is written out here and in the next drawings, so a change to PERSON does not reach
    // them.
    draw: () =>
      stroke("M-14 -40V-82", "#f2c199", 20) +
      rect(-30, -46, 58, 42, "#f2c199", 14) +
      repeat(3, (i) => stroke(`M0 ${-34 + i * 11}H24`, "#d99a72", 3)) +
      stroke("M-34 -90Q-14 -108 6 -90", "#e5383b", 5),
  },
  toe: {
    also: "toes",
    // The toes get smaller from left to right, from a radius of 7 to 4.2, with their middles at x
    // 20 to 52. The ring is centred on the third one, at 36.
    draw: () =>
      `${area("M-60 -4V-40Q-40 -60 -20 -34Q10 -24 40 -20V-4Z", "#f2c199") + repeat(5, (i) => oval(20 + i * 8, -13 + i, 7 - i * 0.7, 9 - i, "#f7d3b3"))}<circle cx="36" cy="-12" r="24" fill="none" stroke="#e5383b" stroke-width="5"/>`,
  },
  fingernail: {
    also: "nail-of-finger nails",
    draw: () =>
      `${area("M-20 0V-66Q-20 -92 0 -92T20 -66V0Z", "#f2c199") + area("M-13 -58V-70Q-13 -86 0 -86T13 -70V-58Q0 -50 -13 -58Z", "#ffd9e0")}<ellipse cx="0" cy="-70" rx="22" ry="25" fill="none" stroke="#e5383b" stroke-width="5"/>`,
  },
  skin: {
    // Four samples, each 24 wide in steps of 28, run from -54 to 54 and so stand centred.
    draw: () =>
      ["#f8d3b0", "#e0a679", "#b97a4f", "#7a4a30"]
        .map((colour, i) => rect(-54 + i * 28, -60, 24, 60, colour, 10))
        .join(""),
  },
  teeth: {
    // The lower teeth are narrower and closer, 9.4 apart against 11, so that the row fits the
    // mouth where it tapers.
    draw: () =>
      area("M-50 -44Q0 -74 50 -44Q40 0 0 0T-50 -44Z", "#d6455d") +
      repeat(
        6,
        (i) => rect(-33 + i * 11, -50, 10, 17, "#ffffff", 3) + rect(-28 + i * 9.4, -22, 9, 12, "#ffffff", 3),
      ),
  },
  stomach: {
    draw: () =>
      area(
        "M-10 -96H6V-70Q40 -84 46 -50Q48 -8 6 -4Q-34 -2 -48 -18L-42 -32Q-22 -20 -8 -30Q6 -44 -10 -66Z",
        "#f08a8a",
      ) + stroke("M14 -58Q36 -56 28 -30T-4 -16", "#ffc2c2", 5),
  },
  liver: {
    draw: () =>
      area("M-56 -34Q-56 -66 -16 -66Q36 -68 56 -48Q40 -30 10 -24Q-10 0 -36 -2Q-56 -8 -56 -34Z", "#9c3b2e") +
      stroke("M-42 -44Q-30 -56 -6 -54", "#c96a5a", 6),
  },
  kidney: {
    also: "kidneys",
    // One outline serves both kidneys: each x is multiplied by the side, so 12 becomes -12 on the
    // left, while y stays the same.
    draw: () =>
      [-1, 1]
        .map((side) =>
          area(
            `M${side * 12} -40Q${side * 8} -66 ${side * 32} -66Q${side * 56} -60 ${side * 54} -34Q${side * 50} -6 ${side * 28} -8Q${side * 10} -12 ${side * 20} -30Q${side * 22} -38 ${side * 12} -40Z`,
            "#b5483c",
          ),
        )
        .join("") + stroke("M-18 -32Q-4 -28 -4 0M18 -32Q4 -28 4 0", "#f2cc8f", 5),
  },
  skeleton: {
    // The bones are one path with many starting points, so they share colour and width; the skull
    // is put together from circles.
    draw: () =>
      circle(0, -98, 15, "#f4f1e6") +
      circle(-5, -98, 4, "#37475a") +
      circle(6, -98, 4, "#37475a") +
      stroke(
        "M0 -80V-42M-18 -74H18M-15 -64H15M-12 -54H12M-14 -40H14M-18 -74L-28 -44L-24 -24M18 -74L28 -44L24 -24M-9 -40L-12 -20L-11 0M9 -40L12 -20L11 0",
        "#f4f1e6",
        6,
      ),
  },
  baby: {
    also: "newborn infant",
    // The order matters: arms and feet lie over the body, and the head comes after them and covers
    // the top of the body, so no neck is needed.
    draw: () =>
      area("M-26 -4Q-34 -44 0 -46T26 -4Q0 4 -26 -4Z", "#ffd166") +
      stroke("M-22 -34L-38 -22M22 -34L38 -22", "#f6cda8", 10) +
      oval(-16, -4, 14, 8, "#ffc233") +
      oval(16, -4, 14, 8, "#ffc233") +
      circle(0, -66, 27, "#f6cda8") +
      circle(-9, -66, 3, "#3a2c2c") +
      circle(9, -66, 3, "#3a2c2c") +
      stroke("M-6 -57q6 6 12 0", "#9a3b3b", 2.6) +
      circle(-17, -59, 4.5, "#ffb3a8") +
      circle(17, -59, 4.5, "#ffb3a8") +
      stroke("M0 -93q9 -6 4 8", "#8a5a3b", 4),
  },
};
