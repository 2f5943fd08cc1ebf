/*
 * Draws the features of a face as SVG text, without the skull, the ears or the hair. An expression
 * is looked up in a table that breaks it down into eyes, mouth, eyebrows and a few extras, and
 * drawFace turns these into shapes around one center on the line of the eyes. Small helpers draw
 * the parts relative to that center, so a turned or lowered face moves as a whole. The parts are
 * joined from back to front, and details of the look such as a mask, wrinkles or glasses are
 * placed between them.
 */
import { circle, filledPath, oval, round, shade, strokedPath } from "../svg.ts";
import { type FacialExpression, isWoman, type Look } from "./look.ts";

/** Height of the head's middle. The feet are at 0, and up is negative. The head is 70 wide. */
export const HEAD_Y = -254;

type Eyes = "open" | "wide" | "closed" | "laughing" | "half" | "wink" | "away";
/**
 * "talk" has no row in the table of expressions. It replaces the mouth of whichever expression is
 * shown while the look is talking.
 */
type Mouth =
  | "talk"
  | "smile"
  | "grin"
  | "frown"
  | "flat"
  | "round"
  | "wavy"
  | "slanted"
  | "small"
  | "teeth"
  | "tongue"
  | "kiss";

interface Features {
  eyes: Eyes;
  mouth: Mouth;
  /** Positive if the eyebrows slope down towards the nose, as in anger. */
  browSlope: number;
  /**
   * Lifts both eyebrows by this much, or by 0 if it is missing.
   */
  browsUp?: number;
  /**
   * Sets the size and the opacity of the cheeks together. Without it they are faint, at 0.35, and
   * a beard hides them.
   */
  blush?: number;
  extra?: "tears" | "sweat" | "thermometer" | "hearts" | "green";
}

/**
 * The Record type demands a row for each expression, so a new one does not compile until its
 * features are described here.
 */
const FEATURES: Record<FacialExpression, Features> = {
  smile: { eyes: "open", mouth: "smile", browSlope: 0 },
  open: { eyes: "open", mouth: "grin", browSlope: 0, browsUp: 2 },
  laugh: { eyes: "laughing", mouth: "grin", browSlope: 0, browsUp: 3 },
  love: { eyes: "laughing", mouth: "smile", browSlope: 0, extra: "hearts" },
  kiss: { eyes: "closed", mouth: "kiss", browSlope: 0, blush: 0.6 },
  calm: { eyes: "open", mouth: "small", browSlope: 0 },
  asleep: { eyes: "closed", mouth: "small", browSlope: 0 },
  tired: { eyes: "half", mouth: "flat", browSlope: -3 },
  bored: { eyes: "half", mouth: "slanted", browSlope: -3, browsUp: 4 },
  sad: { eyes: "open", mouth: "frown", browSlope: -6 },
  cry: { eyes: "closed", mouth: "frown", browSlope: -7, extra: "tears" },
  pain: { eyes: "closed", mouth: "teeth", browSlope: 5 },
  angry: { eyes: "open", mouth: "frown", browSlope: 7 },
  surprise: { eyes: "wide", mouth: "round", browSlope: 0, browsUp: 5 },
  afraid: { eyes: "wide", mouth: "wavy", browSlope: -6, browsUp: 4, extra: "sweat" },
  sick: { eyes: "half", mouth: "wavy", browSlope: -5, extra: "thermometer", blush: 0.8 },
  disgust: { eyes: "closed", mouth: "tongue", browSlope: 4, extra: "green" },
  shy: { eyes: "away", mouth: "small", browSlope: -3, blush: 0.9 },
  wink: { eyes: "wink", mouth: "smile", browSlope: 0 },
  proud: { eyes: "laughing", mouth: "grin", browSlope: 0, browsUp: 2 },
};

const INK = "#3a2c2c";

export function drawFace(look: Look, face: FacialExpression, turn: number, down: number): string {
  const features = FEATURES[face];
  const x = turn;
  // The line of the eyes, which is -251 unless the person looks down. The other features are
  // placed relative to it, and the mouth 16 below.
  const y = HEAD_Y + 3 + down;
  // The eyes move closer together when the head is turned far to the side.
  const gap = turn > 8 ? 11 : 13;
  // At 0.35 a cheek is 6.75 wide from its center, and at 0.9 it is 9.5. The limit on its position
  // shrinks by the same amount, so its outer edge never passes 35, half the width of the head:
  // with a turn of 12, the right cheek stops at 28.25 instead of 33.
  const cheek = features.blush ?? 0.35;
  // Above a beard, cheeks are only visible when the person blushes.
  const cheeks = (look.beard && !features.blush ? [] : [-21, 21])
    .map((side) =>
      oval(
        Math.max(cheek * 5 - 30, Math.min(30 - cheek * 5, x + side)),
        y + (look.beard ? 5 : 11),
        5 + cheek * 5,
        3 + cheek * 4,
        "#ff6b6b",
        cheek,
      ),
    )
    .join("");
  const nose = strokedPath(`M${round(x)} ${round(y + 3)}q4 5 -1 7`, shade(look.skin, 0.72), 2.4);
  // Spans the full width of the head whatever the turn, while its lower edge and the white eye
  // holes follow the face. It has to come first, or it would cover the eyes and the nose.
  const mask = look.mask
    ? `<path d="M-36 ${y - 12}H36V${y + 10}Q${round(x + 14)} ${y + 12} ${round(x)} ${y + 4}Q${round(x - 14)} ${y + 12} -36 ${y + 10}Z" fill="#26262b"/>${oval(x - gap, y, 8, 7, "#ffffff")}${oval(x + gap, y, 8, 7, "#ffffff")}`
    : "";
  return (
    mask +
    cheeks +
    nose +
    eye(features.eyes, x - gap, y, false) +
    eye(features.eyes, x + gap, y, true) +
    (isWoman(look) && features.eyes !== "wide"
      ? strokedPath(
          `M${round(x - gap - 4)} ${round(y - 3)}l-4 -2.5M${round(x + gap + 4)} ${round(y - 3)}l4 -2.5`,
          INK,
          2.2,
        )
      : "") +
    brows(look, features, x, y, gap) +
    mouth(look.talking ? "talk" : features.mouth, x, y + 16, look.beard ? LIGHT_LIPS : "#9a3b3b") +
    (look.fangs
      ? filledPath(
          `M${round(x - 9)} ${round(y + 18)}l3 9l4 -7ZM${round(x + 9)} ${round(y + 18)}l-3 9l-4 -7Z`,
          "#ffffff",
        )
      : "") +
    (look.old
      ? strokedPath(
          `M${round(x - 14)} ${round(y - 22)}q14 -5 28 0M${round(x - 11)} ${round(y - 28)}q11 -4 22 0M${round(x - 26)} ${round(y + 2)}l-6 3M${round(x + 24)} ${round(y + 2)}l6 3`,
          shade(look.skin, 0.78),
          2.2,
        )
      : "") +
    (look.glasses ? glasses(x, y, gap) : "") +
    extra(features, x, y)
  );
}

function eye(kind: Eyes, x: number, y: number, near: boolean): string {
  // Only the near eye, on the right of the picture, closes for a wink. The other one falls through
  // to the open eye at the end.
  if (kind === "closed" || (kind === "wink" && near))
    return strokedPath(`M${round(x - 5)} ${round(y)}q5 5 10 0`, INK, 3);
  if (kind === "laughing") return strokedPath(`M${round(x - 5.5)} ${round(y + 2)}q5.5 -8 11 0`, INK, 3);
  if (kind === "wide") return circle(x, y, 7, "#fff") + circle(x, y, 4, INK);
  if (kind === "half")
    return oval(x, y + 1.5, 4, 3, INK) + strokedPath(`M${round(x - 6)} ${round(y - 1)}h12`, INK, 2.6);
  // This is a distance, not the person's look: averted eyes move 2.5 to the left and 2.5 down,
  // together with their highlight.
  const look = kind === "away" ? 2.5 : 0;
  return oval(x - look, y + look, 4, 5, INK) + circle(x + 1.4 - look, y - 1.8 + look, 1.4, "#fff");
}

/**
 * Each eyebrow starts at its outer end and runs 11 towards the nose. It starts half the slope
 * above the middle height and ends half below it, so a steeper brow tilts without moving up or
 * down. In anger, with 7, the outer end is 3.5 higher and the inner end 3.5 lower than the middle.
 */
function brows(look: Look, { browSlope, browsUp = 0 }: Features, x: number, y: number, gap: number) {
  const top = y - 12 - browsUp;
  const color = shade(look.hairColor, 0.7);
  return strokedPath(
    [-1, 1]
      .map(
        (side) =>
          `M${round(x + side * (gap + 6))} ${round(top - browSlope / 2)}q${side * -5} ${browSlope / 2 - 3} ${side * -11} ${browSlope}`,
      )
      .join(""),
    color,
    3,
  );
}

/** Lips that are visible in a dark beard. */
const LIGHT_LIPS = "#e58a7e";

/**
 * The color of the lips matters only for mouths made of lines and for the rim of the teeth. Open
 * mouths and the kiss have fixed colors, so a beard does not change them.
 */
function mouth(kind: Mouth, x: number, y: number, lips: string): string {
  // The depth is that of the control point, and the line itself reaches only half of it: a smile
  // of 9 sinks by 4.5. A negative depth bends upwards, so such a mouth starts 5 lower to stay in
  // its place.
  const curve = (depth: number, width = 18) =>
    strokedPath(
      `M${round(x - width / 2)} ${round(depth < 0 ? y + 5 : y)}q${width / 2} ${depth} ${width} 0`,
      lips,
      3.2,
    );
  switch (kind) {
    case "talk":
      return `${oval(x, y + 3, 8, 6, "#8c2f39")}<path d="M${round(x - 5)} ${round(y + 6)}q5 -4 10 0q-5 5 -10 0z" fill="#f28ba0"/>`;
    case "smile":
      return curve(9);
    case "small":
      return curve(4, 14);
    case "flat":
      return curve(0.5, 16);
    case "slanted":
      return strokedPath(`M${round(x - 8)} ${round(y + 6)}l17 -4`, lips, 3.2);
    case "frown":
      return curve(-9);
    case "grin":
      return (
        `<path d="M${round(x - 11)} ${round(y - 3)}h22q0 14 -11 14q-11 0 -11 -14z" fill="#8c2f39"/>` +
        `<path d="M${round(x - 9)} ${round(y - 3)}h18v3.4h-18z" fill="#fff"/>`
      );
    case "round":
      return oval(x, y + 3, 5.5, 7.5, "#8c2f39");
    case "wavy":
      // Each t mirrors the control point before it, so the three waves go up, down and up again,
      // and are 19.8 wide together.
      return strokedPath(`M${round(x - 10)} ${round(y + 3)}q3.3 -6 6.6 0t6.6 0t6.6 0`, lips, 3);
    case "teeth":
      return (
        `<rect x="${round(x - 10)}" y="${round(y - 2)}" width="20" height="9" rx="4" fill="#fff" stroke="${lips}" stroke-width="2.4"/>` +
        strokedPath(`M${round(x - 3)} ${round(y - 1)}v7M${round(x + 3)} ${round(y - 1)}v7`, "#c9a0a0", 1.4)
      );
    case "tongue":
      return `${oval(x, y + 2, 9, 6, "#8c2f39")}<path d="M${round(x - 4)} ${round(y + 3)}h9v7q-4.5 5 -9 0z" fill="#f28ba0"/>`;
    case "kiss":
      return oval(x + 2, y + 1, 4.5, 4.5, "#d6455d");
  }
}

/**
 * With the usual gap of 13 and a radius of 10, the lenses are 6 apart, exactly the length of the
 * bridge. On a turned head the gap is 11, and the bridge runs over the rims.
 */
const glasses = (x: number, y: number, gap: number) =>
  [-gap, gap]
    .map(
      (side) =>
        `<circle cx="${round(x + side)}" cy="${round(y)}" r="10" fill="#fff" fill-opacity=".18" stroke="#3d4657" stroke-width="2.6"/>`,
    )
    .join("") + strokedPath(`M${round(x - 3)} ${round(y)}h6`, "#3d4657", 2.6);

/**
 * The position is the tip at the top, and the drop is twice as high as its size.
 */
const drop = (x: number, y: number, size: number) =>
  `<path d="M${round(x)} ${round(y)}q${round(size)} ${round(size * 1.5)} 0 ${round(size * 2)}q${round(-size)} ${round(-size * 0.5)} 0 ${round(-size * 2)}z" fill="#4fb4ef"/>`;

const heart = (x: number, y: number, size: number) =>
  `<path transform="translate(${round(x)} ${round(y)}) scale(${size})" d="M0 3C-3 -3 -10 -1 -8 5Q-6 10 0 14Q6 10 8 5C10 -1 3 -3 0 3Z" fill="#ef476f"/>`;

function extra({ extra: kind }: Features, x: number, y: number): string {
  switch (kind) {
    case "tears":
      // Two drops below each eye, the second 14 lower and a quarter further out, at 20 instead of
      // 16 from the middle.
      return [-16, 16].map((side) => drop(x + side, y + 5, 5) + drop(x + side * 1.25, y + 19, 5)).join("");
    case "sweat":
      // Stays at the left edge of the head even when the face is turned, and so do the hearts on
      // both sides of it, which are placed without x.
      return drop(-30, y - 24, 6);
    case "thermometer":
      return (
        strokedPath(`M${round(x + 7)} ${round(y + 18)}l26 9`, "#fff", 7) +
        strokedPath(`M${round(x + 9)} ${round(y + 18.6)}l12 4`, "#e63946", 3)
      );
    case "hearts":
      return heart(44, y - 52, 1.3) + heart(-46, y - 40, 1);
    // Nothing to add here, because drawHead colors the skull itself. It checks for the disgusted
    // face and not for this value, so another expression with "green" would keep its normal skin.
    case "green":
      return "";
    default:
      return "";
  }
}
