// Parts of the body. Most are shown on a person under a magnifying glass, with a red ring around the part.

import { drawPerson } from "../people/draw-person.ts";
import type { FacialExpression, Look } from "../people/look.ts";
import type { Pose } from "../people/poses.ts";
import { circle, filledPath, oval, rect, repeat, strokedPath } from "../svg.ts";
import type { OwnDrawings } from "./own-drawings.ts";

/**
 * Default look of the person under the lens; magnified spreads a part's own look over it. The skin
 * value is repeated in SKIN and in the patch that the navel entry paints over the clothes, so a
 * change here must be made there too, or the painted skin will no longer match the body around it.
 */
const PERSON: Look = {
  hairColor: "#4a2e20",
  hairStyle: "short",
  skin: "#f2c199",
  top: "#8ecae6",
  bottom: "#4d7fb8",
  shorts: true,
};

/**
 * The opacity sits on a group around the stroke, so the body still shows through the red. It marks
 * long parts such as the arm and thigh, whose entries set ring to 0 because a circle would not
 * follow their shape.
 */
const highlighted = (d: string, width: number) => `<g opacity=".66">${strokedPath(d, "#ff3b3b", width)}</g>`;

/**
 * Only at and ring are required. The other fields fall back to defaults in magnified, so an entry
 * lists just what differs from the plain person. All coordinates and sizes here are in the
 * person's own units, before zoom is applied.
 */
interface Part {
  synonyms?: string;
  /** The middle of the body part, on a person who stands at 0, 0. */
  at: [x: number, y: number];
  /**
   * Radius of the red ring, or 0 for no ring. It grows and shrinks with zoom: the head's 54 at
   * zoom 0.62 becomes about 33 on the lens, which has a radius of 50.
   */
  ring: number;
  /**
   * Scale of the person inside the lens, 1 when left out. The lens shows 50 / zoom units in each
   * direction, so 0.5 for the leg shows 100 units around the centre.
   */
  zoom?: number;
  /**
   * The point that lands in the centre of the lens, when that should not be the ringed point. For
   * the shoulder, at minus magnifiedAt is [20, 29]; times 0.6 this puts the ring 12 right of and
   * 17.4 below the lens centre, which leaves room for more of the body around it.
   */
  magnifiedAt?: [x: number, y: number];
  /**
   * Overrides single fields of PERSON, for example baldness so that no hair hides the forehead.
   */
  look?: Partial<Look>;
  pose?: Pose;
  face?: FacialExpression;
  /**
   * Extra SVG in the person's coordinates. It is painted after the person and before the ring, and
   * is zoomed and clipped along with both.
   */
  drawnOnTop?: string;
}

/**
 * Each key becomes both the name of a drawing and part of a clipPath id used inside url(#...), so
 * keep keys free of spaces and brackets. Some entries compute their extras: the nine belt marks of
 * the waist follow a shallow curve, from y -138 at both ends to -134.6 in the middle. The foam
 * bubbles of foamy-hair are scattered with remainders instead of random numbers, so the picture is
 * the same every time; bubble 4 lands at x -20, y -318 with radius 14.
 */
const PARTS: Record<string, Part> = {
  head: { at: [0, -262], ring: 54, zoom: 0.62 },
  neck: { at: [0, -222], ring: 16, zoom: 1 },
  shoulder: { synonyms: "shoulders", at: [32, -195], ring: 20, zoom: 0.6, magnifiedAt: [12, -224] },
  chest: { at: [0, -186], ring: 28, zoom: 0.8 },
  back: { synonyms: "back-of-the-body", at: [0, -172], ring: 42, zoom: 0.55, pose: { fromBehind: true } },
  belly: { synonyms: "tummy abdomen", at: [0, -146], ring: 25, zoom: 0.8 },
  waist: {
    at: [0, -140],
    ring: 0,
    zoom: 0.75,
    drawnOnTop: `${strokedPath("M-34 -142Q0 -130 34 -142", "#d99a00", 13)}${strokedPath("M-34 -142Q0 -130 34 -142", "#ffd23f", 10)}${repeat(9, (i) => strokedPath(`M${-28 + i * 7} ${-138 + 3.4 * (1 - ((i - 4) / 4) ** 2)}v5`, "#5b4636", 1.6))}`,
  },
  hip: {
    synonyms: "hips",
    at: [22, -119],
    ring: 17,
    zoom: 0.62,
    magnifiedAt: [8, -134],
    pose: { near: [54, 60] },
  },
  arm: {
    synonyms: "arms",
    at: [44, -162],
    ring: 0,
    zoom: 0.52,
    magnifiedAt: [20, -206],
    pose: { near: [62, 66] },
    drawnOnTop: highlighted("M38 -201L70 -183L108 -166", 26),
  },
  elbow: { at: [62, -172], ring: 16, zoom: 0.9, pose: { near: [50, 160] } },
  leg: { synonyms: "legs", at: [14, -70], ring: 62, zoom: 0.5 },
  navel: {
    synonyms: "belly-button",
    at: [0, -142],
    ring: 15,
    zoom: 1,
    drawnOnTop: `${filledPath("M-34 -162Q0 -156 34 -162L29 -126Q0 -118 -29 -126Z", "#f2c199")}${strokedPath("M0 -147q-4 6 0 10", "#9a5f3c", 3.4)}`,
  },
  thigh: {
    at: [8, -82],
    ring: 0,
    zoom: 0.62,
    drawnOnTop: highlighted("M14 -122L16 -92", 27),
  },
  knee: { synonyms: "knees", at: [16, -68], ring: 16, zoom: 0.85 },
  face: { at: [2, -256], ring: 38, zoom: 0.95 },
  forehead: { at: [4, -284], ring: 17, zoom: 0.95, look: { hairStyle: "bald" } },
  cheek: { synonyms: "cheeks", at: [25, -247], ring: 10, zoom: 1.2 },
  chin: {
    at: [4, -246],
    ring: 0,
    zoom: 1,
    drawnOnTop: '<ellipse cx="4" cy="-230" rx="17" ry="8" fill="none" stroke="#e5383b" stroke-width="4.5"/>',
  },
  "open-mouth": { at: [4, -243], ring: 15, zoom: 1.2, face: "open" },
  tongue: {
    at: [4, -238],
    ring: 0,
    zoom: 1.1,
    drawnOnTop:
      oval(4, -243, 14, 9, "#8c2f39") +
      filledPath("M-5 -244H13V-228Q13 -218 4 -218T-5 -228Z", "#f4728c") +
      strokedPath("M4 -242V-229", "#c94f6a", 2) +
      '<ellipse cx="4" cy="-230" rx="16" ry="17" fill="none" stroke="#e5383b" stroke-width="4.5"/>',
  },
  "blue-eyes": {
    at: [4, -258],
    ring: 0,
    zoom: 1.25,
    drawnOnTop: [-10, 18]
      .map(
        (x) =>
          oval(x, -259, 9, 7.4, "#ffffff") +
          circle(x, -259, 6, "#2f8fe8") +
          circle(x, -259, 2.8, "#1d1d1f") +
          circle(x - 2.4, -261.6, 1.8, "#ffffff"),
      )
      .join(""),
  },
  hair: { at: [0, -278], ring: 48, zoom: 0.72, look: { hairStyle: "long", hairColor: "#8a4b2a" } },
  "foamy-hair": {
    synonyms: "washed-hair",
    at: [0, -270],
    ring: 0,
    zoom: 0.72,
    look: { hairStyle: "long", hairColor: "#8a4b2a" },
    drawnOnTop: repeat(11, (i) =>
      circle(-36 + ((i * 23) % 76), -286 - ((i * 17) % 36), 11 + (i % 3) * 3, i % 4 ? "#ffffff" : "#cfe6f7"),
    ),
  },
  "blond-hair": {
    synonyms: "blond blonde",
    at: [0, -264],
    ring: 0,
    zoom: 0.72,
    look: { hairStyle: "long", hairColor: "#f2c94c" },
  },
  "dark-hair": {
    synonyms: "brunette",
    at: [0, -264],
    ring: 0,
    zoom: 0.72,
    look: { hairStyle: "long", hairColor: "#2b1d1a" },
  },
  "red-hair": {
    synonyms: "redhead",
    at: [0, -264],
    ring: 0,
    zoom: 0.72,
    look: { hairStyle: "long", hairColor: "#c8502a" },
  },
  "curly-hair": {
    synonyms: "curly",
    at: [0, -264],
    ring: 0,
    zoom: 0.72,
    look: { hairStyle: "curly", hairColor: "#4a2e20" },
  },
  "bald-head": { synonyms: "bald", at: [0, -264], ring: 0, zoom: 0.72, look: { hairStyle: "bald" } },
  beard: { at: [3, -240], ring: 30, zoom: 0.9, look: { beard: true } },
  mustache: { synonyms: "moustache", at: [4, -244], ring: 17, zoom: 1, look: { mustache: true } },
  wrinkles: {
    synonyms: "wrinkle",
    at: [3, -277],
    ring: 17,
    zoom: 1.1,
    look: { hairStyle: "bald", hairColor: "#c9c9cf", old: true },
  },
};

/**
 * Draws the lens, then the posed person, the extras and the ring inside it. The default of
 * magnifiedAt reads at, which works only because at comes earlier in the same pattern.
 */
function magnified(
  name: string,
  { at, magnifiedAt = at, ring, zoom = 1, look, pose, face, drawnOnTop = "" }: Part,
): string {
  // The part's look is spread last, so it wins over PERSON. An absent look or pose spreads to
  // nothing.
  const person = drawPerson({ ...PERSON, ...look }, { ...pose }, face).svg;
  // The stroke width is divided by zoom because the ring is scaled with the person: at zoom 0.5 it
  // is 10 here and 5 on the lens, so rings look equally thick for all parts. A ring of 0 is falsy
  // and gives no circle.
  const redRing = ring
    ? `<circle cx="${at[0]}" cy="${at[1]}" r="${ring}" fill="none" stroke="#e5383b" stroke-width="${5 / zoom}"/>`
    : "";
  // The transforms work from right to left: move the chosen point to 0, 0, scale around it, then
  // move it to the lens centre at 0, -50. The clip sits on the outer group, so that the clipping
  // circle keeps its radius of 50 and is not zoomed along with the person. The circle of radius 54
  // behind it leaves a rim of 4.
  return (
    `<clipPath id="part-${name}"><circle cx="0" cy="-50" r="50"/></clipPath>${circle(0, -50, 54, "#5b6b80")}${circle(0, -50, 50, "#eaf6ff")}` +
    `<g clip-path="url(#part-${name})"><g transform="translate(0 -50) scale(${zoom}) translate(${-magnifiedAt[0]} ${-magnifiedAt[1]})">${person}${drawnOnTop}${redRing}</g></g>`
  );
}

/**
 * Same value as PERSON.skin, for the parts below that are drawn by hand instead of with
 * drawPerson.
 */
const SKIN = "#f2c199";

/**
 * The vertical radius comes before the horizontal one; with one radius the result is a circle. For
 * the wrist, 12 and 24 give an oval 48 wide and 24 high. Inside magnified the name ring means the
 * part's radius instead of this function.
 */
const ring = (x: number, y: number, tall: number, wide = tall) =>
  `<ellipse cx="${x}" cy="${y}" rx="${wide}" ry="${tall}" fill="none" stroke="#e5383b" stroke-width="5"/>`;

/**
 * Built once when the module loads and shared by calf, ankle, heel and wound, which each append
 * their own mark so that it lies on top. Moving this outline means moving all four marks.
 */
const lowerLeg =
  filledPath(
    "M-14 -112H20Q24 -98 18 -84Q16 -50 9 -26Q10 -16 30 -12Q46 -10 46 0H-14Q-24 -4 -18 -16Q-12 -28 -16 -44Q-32 -76 -14 -112Z",
    SKIN,
  ) + strokedPath("M36 -6v6M28 -6v6", "#d99a72", 2.4);

/**
 * Both parameters are stroke widths. The eyebrow and eyelash drawings share this eye and each
 * thickens its own subject: 9 against 5 for the brow, 5.5 against 3 for the lashes.
 */
const eyeAndBrow = (brow: number, lashes: number) =>
  filledPath("M-52 -40Q0 -92 52 -40Q0 -4 -52 -40Z", "#ffffff") +
  circle(0, -44, 20, "#7a4a30") +
  circle(0, -44, 9, "#1d1d1f") +
  circle(-6, -51, 4, "#ffffff") +
  strokedPath("M-52 -40Q0 -92 52 -40", "#3a2519", 4) +
  repeat(9, (i) => {
    // Nine lashes from -60 to 60 degrees in steps of 15, where 0 points straight up.
    const angle = ((i - 4) * 15 * Math.PI) / 180;
    // The roots lie on an ellipse that roughly follows the upper lid. The middle lash starts at 0,
    // -67, right at the top of the lid curve, and the first one at about -41.6, -46.5.
    const [x, y] = [Math.sin(angle) * 48, -26 - Math.cos(angle) * 41];
    return strokedPath(`M${x} ${y}l${Math.sin(angle) * 17} ${-Math.cos(angle) * 15}`, "#1d1d1f", lashes);
  }) +
  strokedPath("M-44 -88Q0 -114 46 -90", "#3a2519", brow);

/**
 * The strings for all three moods are built on each call and one is picked by key, so a new mood
 * needs both a union member and an entry here. The mood's features must come after the head
 * circle, which would otherwise cover them.
 */
const baby = (mood: "happy" | "asleep" | "crying") =>
  filledPath("M-26 -4Q-34 -44 0 -46T26 -4Q0 4 -26 -4Z", "#ffd166") +
  strokedPath("M-22 -34L-38 -22M22 -34L38 -22", "#f6cda8", 10) +
  oval(-16, -4, 14, 8, "#ffc233") +
  oval(16, -4, 14, 8, "#ffc233") +
  circle(0, -66, 27, "#f6cda8") +
  {
    happy:
      circle(-9, -66, 3, "#3a2c2c") +
      circle(9, -66, 3, "#3a2c2c") +
      strokedPath("M-6 -57q6 6 12 0", "#9a3b3b", 2.6),
    asleep:
      strokedPath("M-14 -66q5 5 10 0M4 -66q5 5 10 0", "#3a2c2c", 2.6) +
      strokedPath("M-6 -57q6 6 12 0", "#9a3b3b", 2.6),
    crying:
      strokedPath("M-14 -70l9 4l-9 4M14 -70l-9 4l9 4", "#3a2c2c", 2.6) +
      filledPath("M-9 -45Q-9 -58 0 -58T9 -45Q0 -50 -9 -45Z", "#9a3b3b") +
      strokedPath("M-19 -63v12M19 -63v12", "#4db8f0", 5),
  }[mood] +
  circle(-17, -59, 4.5, "#ffb3a8") +
  circle(17, -59, 4.5, "#ffb3a8") +
  strokedPath("M0 -93q9 -6 4 8", "#8a5a3b", 4);

/**
 * Built once at load, since it has no variants. The face is painted after the blanket, so the
 * cloth wraps around it without hiding it.
 */
const swaddled =
  circle(-34, -38, 26, "#c4e4fa") +
  filledPath("M-52 -28Q-34 -66 6 -58Q54 -48 62 -20Q58 -2 26 -4Q-34 -4 -52 -28Z", "#9fd3f5") +
  circle(-33, -38, 19, "#f6cda8") +
  strokedPath("M-44 -38q4 4 8 0M-30 -38q4 4 8 0", "#3a2c2c", 2.4) +
  strokedPath("M-37 -30q4 4 8 0", "#9a3b3b", 2.4) +
  strokedPath("M-33 -57q8 -5 3 7", "#8a5a3b", 3.4) +
  strokedPath("M-12 -50Q-8 -24 20 -10M-16 -20Q10 -36 50 -34", "#6fb3d9", 3);

/**
 * The lens drawings are spread in first, so an entry written out below with the same name would
 * replace one from PARTS. Their visible area is exactly the lens with its rim: radius 54 around 0,
 * -50 gives x -54 to 54 and y -104 to 4.
 */
export const BODY: OwnDrawings = {
  ...Object.fromEntries(
    Object.entries(PARTS).map(([name, part]) => [
      name,
      {
        synonyms: part.synonyms,
        isBodyPart: true,
        visibleArea: { x: -54, y: -104, width: 108, height: 108 },
        // The person is drawn only when this is called, not while the table is built.
        draw: () => magnified(name, part),
      },
    ]),
  ),
  body: { synonyms: "human-body", draw: () => drawPerson(PERSON, { far: [34, 20], near: [34, 20] }).svg },
  wrist: {
    isBodyPart: true,
    // The four fingers stand 11.4 apart and take their tip heights from the list, so the list must
    // have as many entries as the repeat count. The translucent band and the ring come last, over
    // the joint.
    draw: () =>
      strokedPath("M0 6V-34", SKIN, 25) +
      filledPath("M-13 -30Q-24 -44 -22 -64H22Q24 -44 13 -30Z", SKIN) +
      repeat(4, (i) => strokedPath(`M${-17 + i * 11.4} -62V${[-88, -98, -96, -84][i]}`, SKIN, 10)) +
      strokedPath("M18 -46L36 -64", SKIN, 11) +
      strokedPath("M-11 -64V-58M0.5 -64V-58M12 -64V-58", "#d99a72", 2) +
      highlighted("M-10 -22H10", 17) +
      ring(0, -22, 12, 24),
  },
  thumb: {
    isBodyPart: true,
    // The tip is marked with an open red arc above it instead of a ring. The three short lines on
    // the fist suggest the folded fingers.
    draw: () =>
      strokedPath("M-14 -40V-82", "#f2c199", 20) +
      rect(-30, -46, 58, 42, "#f2c199", 14) +
      repeat(3, (i) => strokedPath(`M0 ${-34 + i * 11}H24`, "#d99a72", 3)) +
      strokedPath("M-34 -90Q-14 -108 6 -90", "#e5383b", 5),
  },
  toe: {
    synonyms: "toes",
    // The big toe is drawn on its own and gets the ring. The other four step 11 to the right and
    // 4.5 down while shrinking, from radii 7 by 11 to 5.5 by 6.8, and their nails follow with
    // nearly the same steps.
    draw: () =>
      filledPath("M-30 -52Q-34 -74 0 -74T30 -50Q26 -36 22 -22Q20 0 0 0T-20 -22Q-22 -36 -30 -52Z", SKIN) +
      oval(-20, -88, 11, 15, SKIN) +
      repeat(4, (i) => oval(-3 + i * 11, -89 + i * 4.5, 7 - i * 0.5, 11 - i * 1.4, SKIN)) +
      oval(-20, -95, 6, 6, "#ffe3e0") +
      repeat(4, (i) => oval(-3 + i * 11, -94 + i * 4.8, 4 - i * 0.3, 4 - i * 0.3, "#ffe3e0")) +
      ring(-20, -88, 19),
  },
  "calf-of-the-leg": { draw: () => lowerLeg + ring(-16, -66, 19) },
  ankle: { draw: () => lowerLeg + ring(-2, -20, 14) },
  heel: { draw: () => lowerLeg + ring(-15, -7, 13) },
  wound: {
    synonyms: "injured-leg bleeding-wound",
    draw: () =>
      lowerLeg +
      filledPath("M-12 -84Q-8 -98 4 -96Q16 -92 13 -78Q10 -66 0 -68Q-12 -70 -12 -84Z", "#d62839") +
      strokedPath("M-6 -88L6 -74M4 -90L-4 -74", "#8f1220", 3.4) +
      filledPath("M4 -60q7 10 0 15q-7 -5 0 -15ZM-6 -48q6 9 0 13q-6 -4 0 -13Z", "#d62839"),
  },
  eyebrow: { synonyms: "eyebrows", isBodyPart: true, draw: () => eyeAndBrow(9, 3) + ring(0, -88, 26, 52) },
  eyelash: { synonyms: "eyelashes", isBodyPart: true, draw: () => eyeAndBrow(5, 5.5) + ring(0, -62, 21, 50) },
  fingernail: {
    isBodyPart: true,
    synonyms: "nail-of-finger nails",
    draw: () =>
      `${filledPath("M-20 0V-66Q-20 -92 0 -92T20 -66V0Z", "#f2c199") + filledPath("M-13 -58V-70Q-13 -86 0 -86T13 -70V-58Q0 -50 -13 -58Z", "#ffd9e0")}<ellipse cx="0" cy="-70" rx="22" ry="25" fill="none" stroke="#e5383b" stroke-width="5"/>`,
  },
  skin: {
    isBodyPart: true,
    // The lens discs are painted over the strip of skin, so the middle shows only the enlarged
    // view. Remainder and quotient by 3 turn the index into column and row: pore 4 is in the
    // middle, at 0, -51.
    draw: () =>
      strokedPath("M-62 -30L62 -30", SKIN, 34) +
      circle(0, -50, 47, "#5b6b80") +
      strokedPath("M34 -16L60 10", "#5b6b80", 13) +
      circle(0, -50, 41, "#f6cda8") +
      repeat(9, (i) => circle(-26 + (i % 3) * 26, -76 + Math.floor(i / 3) * 25, 2.6, "#d99a72")) +
      repeat(6, (i) => {
        // Two rows of three hairs, placed between the pores; hair 5 starts at 28, -31.
        const [x, y] = [-16 + (i % 3) * 22, -58 + Math.floor(i / 3) * 27];
        return strokedPath(`M${x} ${y}q2 -12 12 -14`, "#7a4a30", 2.2);
      }),
  },
  teeth: {
    isBodyPart: true,
    // Upper teeth are 10 wide and 11 apart, lower teeth 9 wide and 9.4 apart, so the lower row is
    // narrower: -28 to 28 against -33 to 32.
    draw: () =>
      filledPath("M-50 -44Q0 -74 50 -44Q40 0 0 0T-50 -44Z", "#d6455d") +
      repeat(
        6,
        (i) => rect(-33 + i * 11, -50, 10, 17, "#ffffff", 3) + rect(-28 + i * 9.4, -22, 9, 12, "#ffffff", 3),
      ),
  },
  baby: { synonyms: "newborn infant", draw: () => baby("happy") },
  "swaddled-baby": { synonyms: "baby-in-a-blanket", draw: () => swaddled },
  "crying-baby": { draw: () => baby("crying") },
  "sleeping-baby": { draw: () => baby("asleep") },
};
