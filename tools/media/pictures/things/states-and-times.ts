/*
 * Builds SVG markup strings for a table of pictures, each entry pairing optional synonyms and an
 * optional box with a `draw` function that does its work only when called. Small helpers produce
 * the people, torn photos and clocks; other pieces come from drawings placed by name. The strings
 * are joined in painting order, so whatever comes later covers what came before, and reordering
 * the terms changes the picture. Negative y is up, and most objects stand on y = 0.
 */
import { PEOPLE } from "../people/cast.ts";
import { drawPerson } from "../people/figure.ts";
import type { Face } from "../people/look.ts";
import { circle, fill, move, oval, rect, repeat, stroke, text } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

/**
 * The figure's origin lands at y = 40, below the photo window's bottom edge at -21, so the inner
 * clip in `tornPhotoHalf` crops it to a portrait. A `who` missing from `PEOPLE` fails only when
 * the picture is drawn.
 */
const inPhoto = (who: string, x: number, face: Face) =>
  `<g transform="translate(${x} 40) scale(.45)">${drawPerson(PEOPLE[who]!.looks[0]!, {}, face).svg}</g>`;

/**
 * `side` mirrors the outer edge, the shift and the tilt, but the zigzag near x = 0 is the same for
 * both halves, so the tears match. The clip ids are built from `who`, so two halves in one picture
 * need different names, or both would refer to the same clip.
 */
const tornPhotoHalf = (side: -1 | 1, who: string) =>
  `<g transform="translate(${side * 11} 0) rotate(${side * 8})"><clipPath id="torn-${who}">` +
  `<path d="M${side * 66} -124H3L-7 -104L5 -84L-6 -64L6 -44L-6 -24L4 0H${side * 66}Z"/></clipPath>` +
  `<g clip-path="url(#torn-${who})">${rect(-62, -116, 124, 116, "#ffffff", 4)}${rect(-53, -107, 106, 86, "#bfe3f7")}` +
  `<clipPath id="torn-inside-${who}"><rect x="-53" y="-107" width="106" height="86"/></clipPath>` +
  `<g clip-path="url(#torn-inside-${who})">${inPhoto(who, side * 27, "smile")}</g></g></g>`;

const miniClock = (x: number, y: number, hour: number) => {
  // An hour is 30 degrees clockwise from the top: 8 gives 240 degrees, so the hand ends about 7.8
  // left and 4.5 below the centre. Cosine is negated because SVG's y grows downwards. The long
  // hand always points up, so only whole hours read correctly.
  const angle = (hour * Math.PI) / 6;
  return (
    circle(x, y, 19, "#33415c") +
    circle(x, y, 16, "#fffdf5") +
    stroke(`M${x} ${y}l${9 * Math.sin(angle)} ${-9 * Math.cos(angle)}`, "#33415c", 4) +
    stroke(`M${x} ${y}v-13`, "#e4572e", 3)
  );
};

export const STATES_AND_TIMES: OwnDrawings = {
  "torn-wedding-photo": {
    synonyms: "torn-photo",
    box: { x: -86, y: -126, width: 172, height: 134 },
    draw: () => tornPhotoHalf(-1, "bride") + tornPhotoHalf(1, "groom"),
  },
  "still-asleep": {
    synonyms: "sleeps-on",
    draw: () =>
      [8, 12]
        .map((hour, i) => {
          // Panel centres fall at -58 and 58; with 100-wide panels that leaves a gap from -8 to 8,
          // which the arrow bridges.
          const x = -58 + i * 116;
          return (
            rect(x - 50, -112, 100, 112, i ? "#fff0b8" : "#ffd9c2", 12) +
            miniClock(x - 24, -86, hour) +
            placedDrawing("sun", x + 22, i ? -78 : -52, 38) +
            move(x, -6, placedDrawing("sleeping-cat", 0, 0, 78))
          );
        })
        .join("") + stroke("M-9 -56H9M2 -64L10 -56L2 -48", "#ef476f", 6),
  },
  "heart-beat": {
    synonyms: "pulse healthy-heart",
    draw: () =>
      placedDrawing("red-heart", 0, 0, 116) +
      stroke("M-40 -58H-20L-12 -76L0 -34L11 -66L17 -58H40", "#ffffff", 6),
  },
  "glass-box": {
    synonyms: "transparent-box showcase",
    // The bear is painted over the front pane and then covered by a 34% opaque copy of it, which
    // puts it behind glass; edges and glints come last to stay crisp.
    draw: () =>
      fill("M-50 -74L-30 -96H62L42 -74Z", "#e3f5ff") +
      fill("M42 -74L62 -96V-22L42 0Z", "#bfe4f7") +
      rect(-50, -74, 92, 74, "#d6effc") +
      placedDrawing("teddy-bear", -4, -3, 70) +
      `<g opacity=".34">${rect(-50, -74, 92, 74, "#bfe4f7")}</g>` +
      stroke("M-50 -74H42V0H-50ZM-50 -74L-30 -96H62L42 -74M62 -96V-22L42 0", "#6fb3d3", 4) +
      stroke("M-40 -40L-20 -64M-40 -24L-10 -60", "#ffffff", 5),
  },
  "jack-in-the-box": {
    synonyms: "surprise-box",
    // The box front comes after the spring to cover its lower end, and the head after the collar
    // and arms to hide where they join.
    draw: () =>
      fill("M-34 -46L-52 -70H14L30 -46Z", "#b5202a") +
      stroke("M-2 -46L12 -54L-14 -62L12 -70L-14 -78L10 -86L0 -92", "#8d99a8", 5) +
      stroke("M-14 -96L-38 -112M14 -96L38 -112", "#ffb703", 8) +
      circle(-40, -114, 6, "#ffe0bd") +
      circle(40, -114, 6, "#ffe0bd") +
      fill("M-20 -88Q0 -76 20 -88L14 -98H-14Z", "#2f9be8") +
      circle(0, -112, 19, "#ffe0bd") +
      fill("M-17 -122L2 -154L17 -122Q0 -130 -17 -122Z", "#8a4fcf") +
      circle(2, -154, 5, "#ffd166") +
      circle(0, -110, 5, "#e5383b") +
      circle(-8, -117, 2.6, "#3a2c2c") +
      circle(8, -117, 2.6, "#3a2c2c") +
      stroke("M-9 -102q9 9 18 0", "#9a2f22", 3) +
      rect(-36, -46, 72, 46, "#e5383b", 4) +
      placedDrawing("star", 0, -6, 36),
  },
  "arrows-everywhere": {
    synonyms: "in-all-directions",
    // Every arrow turns about the hub's centre (0, -56) in steps of 45 degrees, so `i` = 2 points
    // right with its tip at x = 54.
    draw: () =>
      circle(0, -56, 11, "#33415c") +
      repeat(
        8,
        (i) =>
          `<g transform="rotate(${i * 45} 0 -56)">${stroke("M0 -78V-108M-10 -99L0 -110L10 -99", "#ef476f", 8)}</g>`,
      ),
  },
  "exam-paper": {
    synonyms: "test-paper quiz",
    draw: () =>
      rect(-42, -118, 84, 118, "#ffffff", 5) +
      repeat(4, (i) => {
        // Rows sit at -102, -75, -48 and -21; a fifth would fall below the sheet. The last row's
        // box stays unticked.
        const y = -102 + i * 27;
        return (
          `<rect x="-34" y="${y - 7}" width="16" height="16" rx="3" fill="none" stroke="#5b6b80" stroke-width="3"/>` +
          stroke(`M-8 ${y - 2}H32M-8 ${y + 7}H18`, "#b9c3d3", 3.4) +
          (i < 3 ? stroke(`M-31 ${y}l5 6l10 -14`, "#2b9a5b", 4) : "")
        );
      }) +
      `<g transform="translate(52 -8) rotate(18)">${placedDrawing("pencil", 0, 0, 62)}</g>`,
  },
  "instruction-manual": {
    synonyms: "users-guide instructions manual",
    draw: () =>
      rect(-46, -116, 92, 116, "#2f6fde", 6) +
      rect(-46, -116, 13, 116, "#1d4fa8", 6) +
      rect(-24, -106, 60, 62, "#ffffff", 5) +
      placedDrawing("gear", -2, -52, 40) +
      placedDrawing("wrench", 18, -46, 36) +
      repeat(
        3,
        (i) => circle(-18, -33 + i * 12, 4.4, "#ffd166") + stroke(`M-8 ${-33 + i * 12}H32`, "#bcd4fb", 4),
      ),
  },
  "road-stop-sign": {
    synonyms: "alto-sign",
    // Both octagons centre on y = -99, so the smaller red one leaves an even white rim; the pole
    // goes first so its top is hidden.
    draw: () =>
      rect(-4, -66, 8, 66, "#8d99a8") +
      fill("M-16 -138H16L39 -115V-83L16 -60H-16L-39 -83V-115Z", "#ffffff") +
      fill("M-14.5 -134H14.5L35 -113.5V-84.5L14.5 -64H-14.5L-35 -84.5V-113.5Z", "#e5383b") +
      text("ALTO", 0, -99, 25, "#ffffff"),
  },
  "piggy-bank": {
    synonyms: "money-box savings",
    draw: () =>
      placedDrawing("pig", 0, 0, 124) +
      rect(-8, -91, 30, 6, "#8c3f4d", 3) +
      placedDrawing("coin", 7, -92, 44),
  },
  "plated-steak": {
    synonyms: "main-dish steak-with-potatoes",
    // The four sticks turn by -30, -8, 14 and 36 degrees about a point near their lower ends,
    // which spreads them into a fan.
    draw: () =>
      oval(0, -22, 84, 24, "#c9d5e0") +
      oval(0, -27, 84, 24, "#ffffff") +
      oval(0, -28, 62, 16, "#e8eef4") +
      fill("M-52 -34Q-54 -62 -18 -64Q18 -64 20 -42Q16 -24 -16 -24Q-44 -22 -52 -34Z", "#8a4b2a") +
      fill("M-48 -38Q-48 -62 -16 -62Q14 -62 16 -46Q10 -32 -16 -32Q-42 -30 -48 -38Z", "#a9633b") +
      stroke("M-36 -40L-20 -56M-22 -36L-4 -56M-6 -36L8 -52", "#5f3018", 4) +
      [
        [28, -36],
        [38, -42],
        [46, -34],
        [36, -29],
        [52, -28],
      ]
        .map(([x, y]) => circle(x!, y!, 7, "#46b955") + circle(x! - 2, y! - 2, 2, "#a5e6ad"))
        .join("") +
      repeat(
        4,
        (i) =>
          `<g transform="rotate(${-30 + i * 22} 24 -50)">${rect(20, -74, 8, 30, i % 2 ? "#ffd166" : "#f2b632", 2)}</g>`,
      ),
  },
};
