// Draws a person with movable joints. The feet stand at 0, 0, and an adult is 300 high. The "near" arm is on the right
// of the picture, in front of the body, the "far" one on the left, usually behind it.

import { oval, polyline, round, shade, strokedPath } from "../svg.ts";
import { clothesForPose, hips, ON_BACK, SASH, shadowOfShirt, sleeveColor, torso } from "./clothes.ts";
import { drawFace, HEAD_Y } from "./face.ts";
import { hairBehind, hairFromBehind, hairInFront, shine } from "./hair.ts";
import { hat, hatHeight } from "./hats.ts";
import { drawKissingHead } from "./kissing-head.ts";
import { drawArm, drawHand, drawLegs, type HandShape, LEG, type Limb, pointBetween } from "./limbs.ts";
import type { FacialExpression, HairStyle, Look } from "./look.ts";
import { HANGING_ARM } from "./poses/shared-poses.ts";
import type { ArmPosition, Pose } from "./poses.ts";

export type Point = [x: number, y: number];

/**
 * Points are in the coordinates of the finished picture, after leaning, scaling and lifting, so a
 * caller can place things there directly. The margins left, right and top are distances from 0, 0
 * and grow outwards, although up is negative in the points.
 */
export interface DrawnPerson {
  svg: string;
  /** Empty unless the person sits at a table. */
  armsOnTable: string;
  /** The hand alone, to draw it again over the thing that it holds. */
  nearFist: string;
  farFist: string;
  /**
   * The near hand, on the right of the picture.
   */
  hand: Point;
  farHand: Point;
  head: Point;
  topOfHead: Point;
  mouth: Point;
  left: number;
  right: number;
  top: number;
}

/**
 * Together with the forearm, this gives a reach of 86.
 */
const UPPER_ARM = 44;
const FOREARM = 42;
/**
 * Belongs to the near arm. armJoints negates x for the far one.
 */
const SHOULDER: Point = [31, -194];
/** Lowers the body of a seated person, so that the feet reach the floor. */
const SEAT_DROP = 26;
/**
 * Shrinks the whole child. As the head is enlarged by 1.22 as well, it ends up at about 0.9 of an
 * adult's head.
 */
const CHILD = 0.74;

/**
 * A face that the caller passes wins over the face of the pose, and without either the person
 * smiles.
 */
export function drawPerson(
  ownLook: Look,
  pose: Pose,
  face: FacialExpression = pose.face ?? "smile",
): DrawnPerson {
  // Everything below must use this adapted look. With the original one, a seated person would get
  // the sleeves of the adapted clothes but the skirt of the standing ones.
  const look = clothesForPose(ownLook, pose);
  const sleeve = sleeveColor(look);
  // Draws the thumb twice, first wider and darker, so that a rim of 1.7 remains visible on each
  // side and sets it off from the fist.
  const thumbUp = (hand: Point) =>
    pose.thumb
      ? polyline([hand, [hand[0] - 3, hand[1] - 20]], 12.4, shade(look.skin, 0.84)) +
        polyline([hand, [hand[0] - 3, hand[1] - 20]], 9, look.skin)
      : "";
  const far = armJoints(-1, pose.far ?? HANGING_ARM);
  const near = armJoints(1, pose.near ?? HANGING_ARM);
  const farArm = drawArm(far, look, shade(sleeve, 0.93), handShape(pose, "far"));
  const nearArm = drawArm(near, look, sleeve, handShape(pose, "near")) + thumbUp(near.hand);
  // The empty list also keeps feet that are not drawn out of the margins computed below.
  const legs = pose.legless ? { svg: "", feet: [] } : drawLegs(look, pose);
  const hair = pose.kissingHead
    ? `<g transform="translate(-12 0)">${hairBehind(look)}</g>`
    : hairBehind(look);
  const head = drawHead(look, face, pose);
  // Widens only the trunk. The arms, legs and head keep their size and place.
  const wide = look.width ?? 1;
  const body = `<g transform="scale(${wide} 1)">${hips(look)}${shadowOfShirt(look)}${torso(look, sleeve)}${look.sash ? SASH : ""}${look.pregnant ? oval(8, -144, 41, 35, shade(sleeve, 1.12)) + strokedPath("M-24 -124q32 20 62 2", shade(sleeve, 0.85), 4) : ""}</g>`;
  // Turns the head about the neck at 0, -205. placeOnHead repeats this turn in numbers, so both
  // need the same center.
  const bowed = (part: string) => (pose.bow ? `<g transform="rotate(${pose.bow} 0 -205)">${part}</g>` : part);
  const bigger = (part: string) =>
    look.child ? `<g transform="translate(0 -205) scale(1.22) translate(0 205)">${part}</g>` : part;

  const scale = (look.child ? CHILD : 1) * (look.height ?? 1);
  const lean = pose.lean ?? 0;
  // Short legs would hang above the floor, so the figure is lowered by what is missing: with legs
  // of 0.8, by a fifth of LEG. Seated and legless people do not stand on their legs.
  const shorter = pose.legless || pose.seated ? 0 : LEG * (1 - (look.legs ?? 1));
  // Positive values move the person up. The 8 is not scaled. A seated adult without a lift gets 8
  // - 26 = -18 and so moves down by 18, and a seated child 8 - 0.74 * 26, which is about -11.
  const lift = scale * (pose.lift ?? 0) + 8 - scale * (shorter + (pose.seated ? SEAT_DROP : 0));
  // SVG applies these from right to left: first the lean about 0, -120, then the scale, then the
  // shift.
  const wrap = (part: string) =>
    `<g transform="translate(0 ${round(-lift)}) scale(${scale.toFixed(3)}) rotate(${lean} 0 -120)">${part}</g>`;
  // Does in numbers what wrap does in SVG, and must change together with it. For an upright adult
  // with a lift of 8, the shoulder at 31, -194 lands at 31, -202.
  const place = ([x, y]: Point): Point => {
    const angle = (lean * Math.PI) / 180;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    return [scale * (x * cos - (y + 120) * sin), scale * (x * sin + (y + 120) * cos - 120) - lift];
  };

  const armsInFront = pose.arms === "front";
  const atTable = pose.arms === "table";
  const armsBehind = pose.arms === "behind";
  // Later parts cover earlier ones. Usually the far arm is behind the body and the near arm before
  // it. "front" puts both over the body, "behind" both under it, and "table" leaves them out, so
  // that the caller can draw the table first and armsOnTable over it.
  const svg = wrap(
    (look.back ? ON_BACK[look.back] : "") +
      bowed(bigger(hair)) +
      (armsInFront || atTable ? "" : farArm) +
      (armsBehind ? nearArm : "") +
      legs.svg +
      body +
      bowed(bigger(head + (pose.headMoves ? HEAD_MOVES[pose.headMoves] : ""))) +
      (atTable || armsBehind ? "" : (armsInFront ? farArm : "") + nearArm),
  );
  /** The place of a point on the head, which may be bowed. */
  const placeOnHead = ([x, y]: Point): Point => {
    const angle = ((pose.bow ?? 0) * Math.PI) / 180;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    return place([x * cos - (y + 205) * sin, x * sin + (y + 205) * cos - 205]);
  };
  // placeOnHead knows the bow but not the enlargement of a child's head, so children get larger
  // offsets here and in the points returned below.
  const headTop: Point = [0, (look.child ? HEAD_Y - 68 : HEAD_Y - 50) - hatHeight(look)];
  // Only joints and the outline of the head are measured. The margins of 14 and 12 added below
  // make room for the thickness around them.
  const edges = [far.elbow, far.hand, near.elbow, near.hand, ...legs.feet]
    .map((point) => place(point as Point))
    .concat([headTop, [-46, HEAD_Y] as Point, [46, HEAD_Y] as Point].map(placeOnHead));
  return {
    svg,
    armsOnTable: atTable ? wrap(farArm + nearArm) : "",
    nearFist: wrap(drawHand(near, look, "fist")),
    farFist: wrap(drawHand(far, look, "fist")),
    hand: place(near.hand),
    farHand: place(far.hand),
    head: placeOnHead([0, look.child ? HEAD_Y - 12 : HEAD_Y]),
    topOfHead: placeOnHead(headTop),
    mouth: placeOnHead([(pose.turn ?? 4) * (look.child ? 1.22 : 1), look.child ? HEAD_Y + 11 : HEAD_Y + 19]),
    left: Math.max(...edges.map(([x]) => -x)) + 14,
    right: Math.max(...edges.map(([x]) => x)) + 14,
    top: Math.max(...edges.map(([, y]) => -y)) + 12,
  };
}

const ARROWS = "#34435e";
/**
 * Is drawn inside the head's group, so the arrows bow and grow with the head.
 */
const HEAD_MOVES = {
  "up and down": [-64, 64]
    .map((x) =>
      strokedPath(`M${x} -286v64M${x - 12} -274l12 -12l12 12M${x - 12} -234l12 12l12 -12`, ARROWS, 6),
    )
    .join(""),
  "from side to side":
    strokedPath("M50 -254h34m-12 -12l12 12l-12 12", ARROWS, 6) +
    strokedPath("M-50 -254h-34m12 -12l-12 12l12 12", ARROWS, 6),
};

/** A raised hand is open, unless it holds something. */
function handShape({ holds, hand, thumb, pointsAtNeighbor, ...arms }: Pose, side: "near" | "far"): HandShape {
  const arm = arms[side];
  // Comes first, because a hand that holds something must close even if the pose also asks for
  // another shape.
  if (holds?.includes(side) || (side === "near" && thumb)) return "fist";
  if (side === "near" && (hand || pointsAtNeighbor)) return hand ?? "pointing";
  // The second angle is that of the forearm, where 0 hangs down and 90 is level, so the hand opens
  // only when the forearm clearly rises. Arms that are given by a target point stay relaxed.
  return Array.isArray(arm) && arm[1] > 95 ? "open" : "relaxed";
}

function armJoints(side: 1 | -1, how: ArmPosition): Limb {
  const shoulder: Point = [side * SHOULDER[0], SHOULDER[1]];
  if (!Array.isArray(how)) return armReaching(shoulder, [how.x, how.y], how.elbow === "up", side);
  // Both angles are measured from straight down and outwards, and the forearm's does not depend on
  // the upper arm's. A near arm of 90 and 180 has its elbow at 75, -194 and its hand at 75, -236.
  const [upper, fore] = how.map((angle) => (angle * Math.PI) / 180) as [number, number];
  const elbow: Point = [
    shoulder[0] + side * UPPER_ARM * Math.sin(upper),
    shoulder[1] + UPPER_ARM * Math.cos(upper),
  ];
  return {
    shoulder,
    elbow,
    hand: [elbow[0] + side * FOREARM * Math.sin(fore), elbow[1] + FOREARM * Math.cos(fore)],
  };
}

/** Bends the arm so that its hand is at `target`. If that is too far away, stretches the arm towards it. */
function armReaching(shoulder: Point, target: Point, elbowUp: boolean, side: 1 | -1): Limb {
  const [dx, dy] = [target[0] - shoulder[0], target[1] - shoulder[1]];
  // The upper limit of 85.5 keeps the arm from becoming fully straight, and the lower one avoids a
  // division by almost zero. Both keep the value given to acos below 1.
  const distance = Math.max(8, Math.min(UPPER_ARM + FOREARM - 0.5, Math.hypot(dx, dy)));
  const aim = Math.atan2(dy, dx);
  // A hand near or above shoulder height and this close would force the elbow into a sharp bend,
  // so it is handled as an arm that points at the viewer.
  if (!elbowUp && dy < 4 && distance < 66) return armReachingFace(shoulder, target, distance, aim, side);
  // The law of cosines gives the angle at the shoulder. For a distance of 60 it is acos(3772 /
  // 5280), about 44 degrees.
  const bend = Math.acos((UPPER_ARM ** 2 + distance ** 2 - FOREARM ** 2) / (2 * UPPER_ARM * distance));
  const elbows = [aim - bend, aim + bend].map(
    (angle): Point => [shoulder[0] + UPPER_ARM * Math.cos(angle), shoulder[1] + UPPER_ARM * Math.sin(angle)],
  );
  // The elbow can lie on either side of the line to the hand. Normally the lower and more outward
  // position wins, and with elbowUp the higher one.
  const ease = ([x, y]: Point) => (elbowUp ? -y : y + side * x * 0.7);
  elbows.sort((a, b) => ease(b) - ease(a));
  return {
    shoulder,
    elbow: elbows[0]!,
    hand: [shoulder[0] + distance * Math.cos(aim), shoulder[1] + distance * Math.sin(aim)],
  };
}

/**
 * Returns the joints of an arm whose hand is at the face. Its elbow points towards the viewer, so the arm looks shorter
 * than usual.
 */
function armReachingFace(shoulder: Point, hand: Point, distance: number, aim: number, side: 1 | -1): Limb {
  const long = (UPPER_ARM + FOREARM) / 2;
  const short = Math.sqrt(long ** 2 - (distance / 2) ** 2);
  // The direction down and outwards, about 57 degrees below level, measured from the line between
  // shoulder and hand.
  const hanging = Math.atan2(0.84, side * 0.54) - aim;
  // Distance from the middle to an ellipse around the shoulder and the hand as its foci. The two
  // drawn parts therefore add up to 86, the full length of the arm, wherever the hand is. The root
  // above stays real, because the distance is below 66 here.
  const r = (long * short) / Math.hypot(short * Math.cos(hanging), long * Math.sin(hanging));
  const [x, y] = pointBetween(shoulder, hand, 0.5);
  return { shoulder, elbow: [x + r * Math.cos(hanging + aim), y + r * Math.sin(hanging + aim)], hand };
}

/**
 * With these styles, the near ear of a head turned aside is not drawn over the hair.
 */
const HAIR_OVER_EARS: HairStyle[] = ["long", "bob", "afro"];

function drawHead(look: Look, face: FacialExpression, pose: Pose): string {
  const y = HEAD_Y;
  // Shifts the features sideways. drawPerson uses the same default of 4 for the mouth point, so
  // both must change together.
  const turn = pose.turn ?? 4;
  // The head casts a shadow on the neck.
  const neck = `<path d="M-11 -228h22v18q-11 12 -22 0z" fill="${look.skin}"/><path d="M-11 -228h22v9q-11 9 -22 0z" fill="${shade(look.skin, 0.78)}"/>`;
  // Of a head that is turned to the side, one ear is visible, and nearer to the middle.
  const isAside = turn > 7 && !pose.fromBehind;
  const farEar = isAside ? "" : oval(35, y + 5, 7, 9, look.skin);
  const nearEar = isAside
    ? oval(-31, y + 6, 7, 9.5, look.skin) + strokedPath(`M-33 ${y + 3}q5 0 3 7`, shade(look.skin, 0.78), 2.2)
    : oval(-35, y + 5, 7, 9, shade(look.skin, 0.86));
  // Disgust colors only the skull, while the ears and neck keep their skin color.
  const skull = `<path d="M-35 ${y - 6}Q-35 ${y - 38} 0 ${y - 38}Q35 ${y - 38} 35 ${y - 6}Q36 ${y + 36} 0 ${y + 37}Q-36 ${y + 36} -35 ${y - 6}Z" fill="${face === "disgust" ? "#b9d48a" : look.skin}"/>`;
  const beard = look.beard
    ? `<path d="M-35 ${y + 2}Q-37 ${y + 41} 0 ${y + 42}Q37 ${y + 41} 35 ${y + 2}Q32 ${y + 16} ${turn + 16} ${y + 14}Q${turn} ${y + 8} ${turn - 16} ${y + 14}Q-30 ${y + 18} -35 ${y + 2}Z" fill="${look.hairColor}"/>`
    : "";
  const mustache = look.mustache
    ? `<path d="M${turn} ${y + 14}q8 -6 16 3q-8 5 -16 1q-8 4 -16 -1q8 -9 16 -3z" fill="${look.hairColor}"/>`
    : "";
  // Wins over fromBehind if a pose sets both, and skips the usual skull, beard and face.
  if (pose.kissingHead) return neck + drawKissingHead(look) + hat(look);
  if (pose.fromBehind) return neck + farEar + nearEar + skull + hairFromBehind(look);
  return (
    neck +
    farEar +
    (isAside ? "" : nearEar) +
    skull +
    beard +
    drawFace(look, face, turn, pose.eyesDown ?? 0) +
    mustache +
    hairInFront(look) +
    (isAside && !HAIR_OVER_EARS.includes(look.hairStyle) ? nearEar : "") +
    shine(look) +
    hat(look)
  );
}
