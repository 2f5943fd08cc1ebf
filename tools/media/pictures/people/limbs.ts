// Draws arms, hands, legs and shoes.

import { filledPath, round, shade, strokedPath } from "../svg.ts";
import type { Point } from "./draw-person.ts";
import type { Look } from "./look.ts";
import type { Pose } from "./poses.ts";

/**
 * The joints of one arm, from the body outwards. The hand is the middle of the palm, not the
 * wrist.
 */
export interface Limb {
  shoulder: Point;
  elbow: Point;
  hand: Point;
}

/** "relaxed" hangs down or lies on something, "open" shows the palm, "fist" holds something. */
export type HandShape = "relaxed" | "open" | "fist" | "pointing";

/**
 * How far the dark edge shows on each side. It counts twice in the stroke width.
 */
const EDGE = 1.5;

/** Draws a limb that gets thinner from joint to joint. `widths` are those at the points. */
function taperedLimb(points: Point[], widths: number[], color: string, edge = 0): string {
  // The shape is a narrow polygon with a round, thick stroke, which makes the joints and ends
  // round. The stroke supplies this width, and the polygon only the rest. For widths 19, 16 and 12
  // it is 10.8, so the shoulder is offset by 4.1 on each side and 5.4 more comes from the stroke.
  const thinnest = Math.min(...widths) * 0.9;
  const direction = (from: number): Point => {
    const [a, b] = [points[from]!, points[from + 1]!];
    // Two points in the same place would divide by zero; with 1 the direction is just 0, 0.
    const length = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    return [(b[0] - a[0]) / length, (b[1] - a[1]) / length];
  };
  const side = (sign: 1 | -1) =>
    points.map(([x, y], i) => {
      // A joint uses the directions of both neighboring segments, so the outline bends evenly
      // there. The first and last points have one segment, which is taken twice.
      const [before, after] = [direction(Math.max(0, i - 1)), direction(Math.min(points.length - 2, i))];
      const along: Point = [before[0] + after[0], before[1] + after[1]];
      const out = (sign * (widths[i]! - thinnest)) / 2 / (Math.hypot(...along) || 1);
      return `${round(x - along[1] * out)} ${round(y + along[0] * out)}`;
    });
  // The outline goes along one side and returns along the other, so the second side is reversed;
  // otherwise the polygon would cross itself.
  return `<path d="M${[...side(1), ...side(-1).reverse()].join("L")}Z" fill="${color}" stroke="${color}" stroke-width="${round(thinnest + 2 * edge)}" stroke-linejoin="round"/>`;
}

export const pointBetween = (a: Point, b: Point, part: number): Point => [
  a[0] + (b[0] - a[0]) * part,
  a[1] + (b[1] - a[1]) * part,
];

/** The dark edge separates arms from the body and the face behind them. */
const withEdge = (points: Point[], widths: number[], color: string) =>
  taperedLimb(points, widths, shade(color, 0.84), EDGE) + taperedLimb(points, widths, color);

/**
 * Draws one arm with its hand, where the cloth is the color of the sleeve. Bare arms win over a
 * coat, and a coat with sleeves over the short sleeves of the last case. What is painted later
 * covers the joint before it.
 */
export function drawArm(limb: Limb, look: Look, cloth: string, shape: HandShape): string {
  const { shoulder, elbow, hand } = limb;
  const drawnHand = drawHand(limb, look, shape);
  const wrist = pointBetween(elbow, hand, 0.84);
  if (look.bareArmsAndFeet) return withEdge([shoulder, elbow, wrist], [19, 16, 12], look.skin) + drawnHand;
  // These four have no sleeves, so the arm looks as it does without a coat. A long sleeve is
  // painted after the hand and ends at 0.72 of the forearm.
  if (look.coat && !["apron", "dress", "gown", "vest"].includes(look.coat)) {
    return drawnHand + withEdge([shoulder, elbow, pointBetween(elbow, hand, 0.72)], [21, 19, 16], cloth);
  }
  // The short sleeve ends here, at 0.74 of the upper arm. It is painted last, to cover the start
  // of the bare skin.
  const cuff = pointBetween(shoulder, elbow, 0.74);
  return (
    withEdge([cuff, elbow, wrist], [15, 15, 11.5], look.skin) +
    drawnHand +
    withEdge([shoulder, cuff], [21, 20], cloth)
  );
}

/** Palm and fingers of a hand whose middle is at 0, 0. The fingers point to the right, and the thumb up. */
const HANDS: Record<HandShape, string> = {
  relaxed: "M-5 -4L4 -5L11 -2L10 3L2 5L-5 4ZM-3 -5L5 -10",
  open: "M-6 -5L4 -6L5 6L-6 5ZM3 -6L13 -12M5 -2L18 -5M5 2L18 3M3 6L14 10M-4 -5L1 -15",
  fist: "M-5 -5L5 -6L7 0L5 6L-5 5ZM-2 -6L7 -8",
  pointing: "M-5 -5L5 -5L6 5L-5 5ZM4 -4L21 -5M-3 -5L4 -10",
};

export function drawHand(
  { elbow, hand: [x, y] }: Pick<Limb, "elbow" | "hand">,
  { skin }: Look,
  shape: HandShape,
) {
  // The hand continues the line of the forearm. A hand hanging at x 30 has an angle of 90 degrees,
  // which makes the sum below 1, so the shape is mirrored and its thumb turns to the body.
  const along = Math.atan2(y - elbow[1], x - elbow[0]);
  // The thumb points to the body and upwards.
  const isThumbLeft = Math.sign(x || 1) * Math.sin(along) - 0.6 * Math.cos(along) < 0;
  // Painted twice, wide and dark and then narrower in the skin color, which leaves an edge of 1.5
  // like that of the arm.
  const hand = (color: string, width: number) =>
    `<path d="${HANDS[shape]}" fill="${color}" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
  return (
    `<g transform="translate(${round(x)} ${round(y)}) rotate(${round((along * 180) / Math.PI)})${isThumbLeft ? "" : " scale(1 -1)"}">` +
    `${hand(shade(skin, 0.84), 8.8)}${hand(skin, 5.8)}</g>`
  );
}

/**
 * Degrees for the left thigh and shin, then the right ones. 0 is straight down, and positive
 * angles swing the foot to the right.
 */
const STANDING: [number, number, number, number] = [-5, -3, 5, 3];
const THIGH = 60;
const SHIN = 56;
export const LEG = THIGH + SHIN;

/**
 * Draws both legs with shoes. The returned feet hold three points for each leg: the knee, the
 * ankle and a point 20 to the right of the ankle.
 */
export function drawLegs(look: Look, pose: Pose): { svg: string; feet: Point[] } {
  const angles = pose.legs ?? STANDING;
  // The legs are 116 long, so the ankle of a straight standing leg is at y -6, which leaves room
  // for the shoe.
  const hip = pose.seated ? -112 : -122;
  // The leg length of the look applies only to a person who is not seated.
  const long = pose.seated ? 1 : (look.legs ?? 1);
  const isFacingViewer = !pose.seated && (pose.turn ?? 4) < 8 && Math.abs(angles[0]) < 20;
  const leg = (x: number, thigh: number, shin: number, far: boolean) => {
    const hipJoint: Point = [x, hip];
    const toKnee = (thigh * Math.PI) / 180;
    const toFoot = (shin * Math.PI) / 180;
    // Sine goes with x and cosine with y, because angles count from straight down. A thigh at 90
    // degrees puts the knee 60 to the right, level with the hip.
    const knee: Point = [x + long * THIGH * Math.sin(toKnee), hip + long * THIGH * Math.cos(toKnee)];
    const ankle: Point = [knee[0] + long * SHIN * Math.sin(toFoot), knee[1] + long * SHIN * Math.cos(toFoot)];
    const tone = far ? 0.88 : 1;
    const isBare = look.skirt || look.shorts || look.coat === "dress" || look.coat === "gown";
    const skin = isBare ? taperedLimb([hipJoint, knee, ankle], [20, 17, 12], shade(look.skin, tone)) : "";
    // Shorts end at 0.62 of the thigh, and trousers at 0.86 of the shin, just above the shoe.
    const clothed = look.shorts
      ? taperedLimb([hipJoint, pointBetween(hipJoint, knee, 0.62)], [28, 27], shade(look.bottom, tone))
      : taperedLimb(
          [hipJoint, knee, pointBetween(knee, ankle, 0.86)],
          [28, 24, 19],
          shade(look.bottom, tone),
        );
    // With a skirt, dress or gown the legs stay bare here. Shorts are the exception: they need
    // both the skin and the cloth.
    const cloth = isBare && !look.shorts ? "" : clothed;
    return {
      svg: skin + cloth + shoe(ankle, shin, far && isFacingViewer ? -1 : 1, look, tone),
      feet: [knee, ankle, [ankle[0] + 20, ankle[1]] as Point],
    };
  };
  // The far leg comes first and in a darker tone, so the near one overlaps it when they cross.
  const left = leg(-13, angles[0], angles[1], true);
  const right = leg(13, angles[2], angles[3], false);
  return { svg: left.svg + right.svg, feet: [...left.feet, ...right.feet] };
}

function shoe([x, y]: Point, shin: number, side: 1 | -1, look: Look, tone: number): string {
  const leather = shade(look.bareArmsAndFeet ? look.skin : (look.shoes ?? "#4a3b3b"), tone);
  // The shoe tilts by half the angle of the shin: 30 degrees give -15, negative because SVG turns
  // clockwise. Mirroring applies before the tilt, so a side of -1 turns the toes to the left
  // without changing the tilt.
  return (
    `<g transform="translate(${round(x)} ${round(y)}) rotate(${round(-shin * 0.5)}) scale(${side} 1)">` +
    filledPath("M-10 8Q-12 -8 0 -9Q9 -9 12 -2Q25 0 26 8Z", leather) +
    (look.bareArmsAndFeet ? "" : strokedPath("M-8 7H24", "#f1ece6", 3.6)) +
    "</g>"
  );
}
