// Draws a person with movable joints. The feet stand at 0, 0, and an adult is 300 high. The "near" arm is on the right
// of the picture, in front of the body, the "far" one on the left, usually behind it.

import { circle, filledPath, oval, polyline, rect, round, shade, strokedPath } from "../svg.ts";
import { drawFace, HEAD_Y } from "./face.ts";
import { drawKissingHead } from "./kissing-head.ts";
import type { FacialExpression, Look } from "./look.ts";
import { HANGING_ARM } from "./poses/shared-poses.ts";
import type { ArmPosition, Pose } from "./poses.ts";

export type Point = [x: number, y: number];

export interface DrawnPerson {
  svg: string;
  /** Empty unless the person sits at a table. */
  armsOnTable: string;
  /** The hand alone, to draw it again over the thing that it holds. */
  nearFist: string;
  farFist: string;
  hand: Point;
  farHand: Point;
  head: Point;
  topOfHead: Point;
  mouth: Point;
  left: number;
  right: number;
  top: number;
}

const UPPER_ARM = 44;
const FOREARM = 42;
const THIGH = 60;
const SHIN = 56;
const SHOULDER: Point = [31, -194];
/** Lowers the body of a seated person, so that the feet reach the floor. */
const SEAT_DROP = 26;
const STANDING: [number, number, number, number] = [-5, -3, 5, 3];
const CHILD = 0.74;

export function drawPerson(
  ownLook: Look,
  pose: Pose,
  face: FacialExpression = pose.face ?? "smile",
): DrawnPerson {
  const look = clothesForPose(ownLook, pose);
  const sleeve = sleeveColor(look);
  const thumbUp = (hand: Point) =>
    pose.thumb
      ? polyline([hand, [hand[0] - 3, hand[1] - 20]], 12.4, shade(look.skin, 0.84)) +
        polyline([hand, [hand[0] - 3, hand[1] - 20]], 9, look.skin)
      : "";
  const far = armJoints(-1, pose.far ?? HANGING_ARM);
  const near = armJoints(1, pose.near ?? HANGING_ARM);
  const farArm = arm(far, look, shade(sleeve, 0.93));
  const nearArm = arm(near, look, sleeve) + thumbUp(near.hand);
  const legs = pose.legless ? { svg: "", feet: [] } : drawLegs(look, pose);
  const hair = pose.kissingHead
    ? `<g transform="translate(-12 0)">${hairBehind(look)}</g>`
    : hairBehind(look);
  const head = drawHead(look, face, pose);
  const wide = look.width ?? 1;
  const body = `<g transform="scale(${wide} 1)">${hips(look)}${shadowOfShirt(look)}${torso(look, sleeve)}${look.sash ? SASH : ""}${look.pregnant ? oval(8, -144, 41, 35, shade(sleeve, 1.12)) + strokedPath("M-24 -124q32 20 62 2", shade(sleeve, 0.85), 4) : ""}</g>`;
  const bowed = (part: string) => (pose.bow ? `<g transform="rotate(${pose.bow} 0 -205)">${part}</g>` : part);
  const bigger = (part: string) =>
    look.child ? `<g transform="translate(0 -205) scale(1.22) translate(0 205)">${part}</g>` : part;

  const scale = (look.child ? CHILD : 1) * (look.height ?? 1);
  const lean = pose.lean ?? 0;
  const shorter = pose.legless || pose.seated ? 0 : (THIGH + SHIN) * (1 - (look.legs ?? 1));
  const lift = scale * (pose.lift ?? 0) + 8 - scale * (shorter + (pose.seated ? SEAT_DROP : 0));
  const wrap = (part: string) =>
    `<g transform="translate(0 ${round(-lift)}) scale(${scale.toFixed(3)}) rotate(${lean} 0 -120)">${part}</g>`;
  const place = ([x, y]: Point): Point => {
    const angle = (lean * Math.PI) / 180;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    return [scale * (x * cos - (y + 120) * sin), scale * (x * sin + (y + 120) * cos - 120) - lift];
  };

  const armsInFront = pose.arms === "front";
  const atTable = pose.arms === "table";
  const armsBehind = pose.arms === "behind";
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
  const headTop: Point = [0, (look.child ? HEAD_Y - 68 : HEAD_Y - 50) - hatHeight(look)];
  const edges = [far.elbow, far.hand, near.elbow, near.hand, ...legs.feet]
    .map((point) => place(point as Point))
    .concat([headTop, [-46, HEAD_Y] as Point, [46, HEAD_Y] as Point].map(placeOnHead));
  return {
    svg,
    armsOnTable: atTable ? wrap(farArm + nearArm) : "",
    nearFist: wrap(fist(near, look)),
    farFist: wrap(fist(far, look)),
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

/** Shortens long dresses when legs move, and lays skirts over the thighs of seated people. */
function clothesForPose(look: Look, { seated, legs, legless }: Pose): Look {
  const dress = look.coat === "dress" || look.coat === "gown";
  if (seated && dress) return { ...look, coat: undefined, bottom: look.top, skirt: false, shorts: true };
  if (seated && look.coat === "robe") return { ...look, coat: undefined, bottom: look.top };
  if (seated && look.skirt) return { ...look, skirt: false, shorts: true };
  return look.coat === "gown" && (legs || legless) ? { ...look, coat: "dress" } : look;
}

const cape = (outside: string) =>
  filledPath("M-30 -210Q-76 -120 -68 -36Q-34 -20 0 -32Q34 -20 68 -36Q76 -120 30 -210Z", outside);
const ON_BACK: Record<NonNullable<Look["back"]>, string> = {
  cape: cape("#d62839"),
  "dark cape":
    cape("#2b2336") +
    filledPath("M-30 -200Q-60 -110 -54 -40H54Q60 -110 30 -200Z", "#a3172c") +
    filledPath("M-16 -200L-58 -246L-40 -190ZM16 -200L58 -246L40 -190Z", "#a3172c"),
  wings: [-1, 1]
    .map(
      (side) =>
        `<g transform="scale(${side} 1)" opacity=".85">${filledPath("M20 -180Q70 -270 118 -246Q130 -190 20 -170Z", "#bfe6ff")}${filledPath("M20 -168Q90 -160 92 -112Q54 -96 20 -150Z", "#dff4ff")}</g>`,
    )
    .join(""),
};

const SASH = ["#1f7a4d", "#ffffff", "#c1121f"]
  .map((color, i) => strokedPath(`M${-34 + i * 8} -${200 + i * 3}L${16 + i * 7} -128`, color, 8))
  .join("");

const hatHeight = ({ coat, hat, hairStyle }: Look) =>
  hat === "witch" || hat === "elf"
    ? 62
    : hat === "roman"
      ? 40
      : coat === "chef"
        ? 38
        : hat === "crown"
          ? 22
          : hat
            ? 12
            : hairStyle === "afro" || hairStyle === "bun"
              ? 15
              : hairStyle === "curly"
                ? 9
                : 0;

function sleeveColor({ coat, top }: Look): string {
  if (coat === "doctor" || coat === "chef") return "#ffffff";
  if (coat === "suit") return "#34435e";
  if (coat === "uniform") return "#2f5f9e";
  if (coat === "pilot") return "#26324d";
  return top;
}

interface Limb {
  shoulder: Point;
  elbow: Point;
  hand: Point;
}

function armJoints(side: 1 | -1, how: ArmPosition): Limb {
  const shoulder: Point = [side * SHOULDER[0], SHOULDER[1]];
  if (!Array.isArray(how)) return armReaching(shoulder, [how.x, how.y], how.elbow === "up", side);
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
  const distance = Math.max(8, Math.min(UPPER_ARM + FOREARM - 0.5, Math.hypot(dx, dy)));
  const aim = Math.atan2(dy, dx);
  if (!elbowUp && dy < 4 && distance < 66) return armReachingFace(shoulder, target, distance, aim, side);
  const bend = Math.acos((UPPER_ARM ** 2 + distance ** 2 - FOREARM ** 2) / (2 * UPPER_ARM * distance));
  const elbows = [aim - bend, aim + bend].map(
    (angle): Point => [shoulder[0] + UPPER_ARM * Math.cos(angle), shoulder[1] + UPPER_ARM * Math.sin(angle)],
  );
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
  const hanging = Math.atan2(0.84, side * 0.54) - aim;
  const r = (long * short) / Math.hypot(short * Math.cos(hanging), long * Math.sin(hanging));
  const [x, y] = pointBetween(shoulder, hand, 0.5);
  return { shoulder, elbow: [x + r * Math.cos(hanging + aim), y + r * Math.sin(hanging + aim)], hand };
}

const pointBetween = (a: Point, b: Point, part: number): Point => [
  a[0] + (b[0] - a[0]) * part,
  a[1] + (b[1] - a[1]) * part,
];

function arm({ shoulder, elbow, hand }: Limb, look: Look, cloth: string): string {
  if (look.bareArmsAndFeet) {
    return (
      polyline([shoulder, elbow, hand], 17, shade(look.skin, 0.84)) +
      fist({ elbow, hand }, look) +
      polyline([shoulder, elbow, hand], 14, look.skin)
    );
  }
  const longSleeve = !!look.coat && !["apron", "dress", "gown", "vest"].includes(look.coat);
  if (longSleeve) {
    return (
      polyline([elbow, hand], 17, shade(look.skin, 0.84)) +
      polyline([elbow, hand], 14, look.skin) +
      polyline([shoulder, elbow, pointBetween(elbow, hand, 0.72)], 20, cloth) +
      fist({ elbow, hand }, look)
    );
  }
  const cuff = pointBetween(shoulder, elbow, 0.66);
  return (
    polyline([cuff, elbow, hand], 17, shade(look.skin, 0.84)) +
    fist({ elbow, hand }, look) +
    polyline([cuff, elbow, hand], 14, look.skin) +
    polyline([shoulder, cuff], 21, cloth)
  );
}

/** The dark edge keeps the hand visible in front of a face. */
const fist = ({ elbow, hand: [x, y] }: Pick<Limb, "elbow" | "hand">, { skin }: Look) => {
  const along = Math.atan2(y - elbow[1], x - elbow[0]);
  const aside = along + (x > 0 ? 1 : -1) * 1.05;
  const thumb = (width: number, color: string) =>
    polyline(
      [
        [x, y],
        [x + 12 * Math.cos(aside), y + 12 * Math.sin(aside)],
      ],
      width,
      color,
    );
  const edge = shade(skin, 0.84);
  return thumb(9.4, edge) + circle(x, y, 12, edge) + thumb(6.4, skin) + circle(x, y, 10.3, skin);
};

function drawLegs(look: Look, pose: Pose): { svg: string; feet: Point[] } {
  const angles = pose.legs ?? STANDING;
  const hip = pose.seated ? -112 : -122;
  const long = pose.seated ? 1 : (look.legs ?? 1);
  const leg = (x: number, thigh: number, shin: number, far: boolean) => {
    const toKnee = (thigh * Math.PI) / 180;
    const toFoot = (shin * Math.PI) / 180;
    const knee: Point = [x + long * THIGH * Math.sin(toKnee), hip + long * THIGH * Math.cos(toKnee)];
    const ankle: Point = [knee[0] + long * SHIN * Math.sin(toFoot), knee[1] + long * SHIN * Math.cos(toFoot)];
    const tone = far ? 0.88 : 1;
    const bare = look.skirt || look.shorts || look.coat === "dress" || look.coat === "gown";
    const cloth = bare ? shade(look.skin, far ? 0.86 : 1) : shade(look.bottom, tone);
    const shoe =
      `<path d="M${round(ankle[0] - 11)} ${round(ankle[1] + 8)}q0 -14 12 -14q9 0 14 6l9 4q6 3 6 8v2h-41z"` +
      ` fill="${shade(look.bareArmsAndFeet ? look.skin : "#4a3b3b", tone)}" transform="rotate(${round(-shin * 0.5)} ${round(ankle[0])} ${round(ankle[1])})"/>`;
    const shorts = look.shorts
      ? polyline([[x, hip], pointBetween([x, hip], knee, 0.55)], 25, shade(look.bottom, tone))
      : "";
    return {
      svg: polyline([[x, hip], knee, ankle], bare ? 17 : 25, cloth) + shorts + shoe,
      feet: [knee, ankle, [ankle[0] + 20, ankle[1]] as Point],
    };
  };
  const left = leg(-13, angles[0], angles[1], true);
  const right = leg(13, angles[2], angles[3], false);
  return { svg: left.svg + right.svg, feet: [...left.feet, ...right.feet] };
}

const shadowOfShirt = ({ coat, bottom, top }: Look) =>
  coat === "dress" || coat === "gown" || coat === "robe" || bottom === top
    ? ""
    : filledPath("M-28 -130H28L27 -114Q0 -106 -27 -114Z", shade(bottom, 0.82));

const hips = (look: Look) =>
  look.skirt
    ? `<path d="M-25 -140L25 -140Q40 -100 46 -72Q0 -60 -46 -72Q-40 -100 -25 -140Z" fill="${look.bottom}"/>`
    : `<path d="M-27 -134L27 -134L26 -112Q0 -104 -26 -112Z" fill="${look.bottom}"/>`;

function torso(look: Look, sleeve: string): string {
  const shirt = `<path d="M-20 -212Q-40 -210 -41 -190L-29 -126Q0 -118 29 -126L41 -190Q40 -210 20 -212Q0 -204 -20 -212Z" fill="${sleeve}"/>`;
  switch (look.coat) {
    case "doctor":
      return (
        shirt +
        `<path d="M-29 -150L29 -150L36 -84Q0 -74 -36 -84Z" fill="#fff"/><path d="M-13 -211L0 -168L13 -211Z" fill="${look.top}"/>` +
        strokedPath("M0 -168V-80M-26 -118h14M12 -118h14", "#cfd9e6", 3) +
        strokedPath("M-14 -211Q-22 -168 0 -158Q22 -168 14 -211", "#47566b", 4) +
        circle(0, -156, 6.5, "#8fa2ba")
      );
    case "suit":
      return (
        shirt +
        `<path d="M-13 -211L0 -165L13 -211Z" fill="#fff"/><path d="M-4 -207L4 -207L3 -198L6 -172L0 -164L-6 -172L-3 -198Z" fill="${look.top}"/>`
      );
    case "apron":
      return (
        shirt +
        `<path d="M-18 -182L18 -182L27 -130Q32 -96 30 -88L-30 -88Q-32 -96 -27 -130Z" fill="#fff4dc"/>` +
        strokedPath("M-18 -182L-16 -210M18 -182L16 -210", "#fff4dc", 5)
      );
    case "chef":
      return (
        shirt +
        [-190, -170, -150].map((y) => circle(-7, y, 2.6, "#8d99a8") + circle(7, y, 2.6, "#8d99a8")).join("")
      );
    case "uniform":
      return shirt + circle(15, -182, 5, "#ffd166") + strokedPath("M-28 -132h56", "#1f3f6b", 7);
    case "pilot":
      return (
        shirt +
        `<path d="M-13 -211L0 -165L13 -211Z" fill="#fff"/><path d="M-4 -207L4 -207L6 -172L0 -164L-6 -172Z" fill="#26324d"/>` +
        strokedPath("M-40 -192h12M28 -192h12", "#ffd166", 4) +
        circle(16, -178, 4, "#ffd166")
      );
    case "dress":
      return `${shirt}<path d="M-29 -130L29 -130Q44 -96 50 -66Q0 -52 -50 -66Q-44 -96 -29 -130Z" fill="${look.top}"/>${strokedPath("M-28 -132q28 8 56 0", shade(look.top, 0.8), 5)}`;
    case "gown":
      return `${shirt}<path d="M-29 -130L29 -130Q46 -70 66 -12Q0 8 -66 -12Q-46 -70 -29 -130Z" fill="${look.top}"/>${strokedPath("M-28 -132q28 8 56 0M-14 -108Q-26 -60 -32 -10M14 -108Q26 -60 32 -10", shade(look.top, 0.88), 4)}`;
    case "robe":
      return `${shirt}<path d="M-29 -134L29 -134Q44 -70 52 -14Q0 2 -52 -14Q-44 -70 -29 -134Z" fill="${look.top}"/>${strokedPath("M0 -196V-10M-18 -120Q-26 -60 -30 -14M18 -120Q26 -60 30 -14", shade(look.top, 0.7), 3.4)}${filledPath("M-10 -210L10 -210L15 -172L0 -178L-15 -172Z", "#ffffff")}`;
    case "vest":
      return `${shirt}<path d="M-30 -211L-12 -208L-12 -124L-29 -126L-41 -190ZM30 -211L12 -208L12 -124L29 -126L41 -190Z" fill="#ffb703"/>${strokedPath("M-36 -160h23M13 -160h23", "#f4f6f8", 6)}`;
    case "hoodie":
      return `${shirt}${strokedPath("M-20 -210Q0 -186 20 -210", shade(look.top, 0.8), 6)}${strokedPath("M-6 -198v18M6 -198v18", "#fff", 2.5)}`;
    case "pajamas":
      return `${shirt}${strokedPath("M-26 -206L-20 -126M-13 -208L-10 -124M13 -208L10 -124M26 -206L20 -126", "#ffffff", 3)}${filledPath("M-15 -212L0 -190L15 -212L20 -204L4 -184H-4L-20 -204Z", "#ffffff")}${[-172, -152, -134].map((y) => circle(0, y, 2.8, "#ffffff")).join("")}`;
    case "priest":
      return `${shirt}${rect(-11, -213, 22, 9, "#ffffff", 3)}${strokedPath("M-16 -208Q-12 -176 0 -168Q12 -176 16 -208", "#d9b45a", 2.4)}${strokedPath("M0 -168v20M-6 -161h12", "#e9c46a", 4.4)}`;
    case "nurse":
      return `${shirt}${strokedPath("M-10 -209L0 -192L10 -209", "#fff", 5)}${rect(10, -178, 14, 14, "#fff", 3)}${strokedPath("M17 -175v8M13 -171h8", "#ef476f", 3)}`;
    default:
      return shirt;
  }
}

const curlyLocks = (points: Point[], r: number, color: string) =>
  points.map(([x, y]) => circle(x, HEAD_Y + y, r, color)).join("");

const CURLS: Point[] = [
  [-34, -8],
  [34, -8],
  [-36, 12],
  [36, 12],
  [-24, -34],
  [24, -34],
  [0, -42],
];

const curls = (points: Point[], hairColor: string) =>
  strokedPath(
    points.map(([x, y]) => `M${x - 9} ${HEAD_Y + y + 3}a9 9 0 1 1 10 9a5 5 0 1 1 2 -8`).join(""),
    lighterHair(hairColor),
    2.6,
  );

/** Returns a lighter tone, so that curls are visible in dark hair. */
const lighterHair = (hairColor: string) =>
  `#${[1, 3, 5]
    .map((i) =>
      Math.min(255, Number.parseInt(hairColor.slice(i, i + 2), 16) + 58)
        .toString(16)
        .padStart(2, "0"),
    )
    .join("")}`;

function hairBehind({ hairStyle, hairColor, hat }: Look): string {
  const y = HEAD_Y;
  const dark = shade(hairColor, 0.85);
  if (hat === "veil") {
    return `<path d="M-36 ${y - 20}Q-30 ${y - 56} 0 ${y - 56}Q30 ${y - 56} 36 ${y - 20}Q60 ${y + 60} 66 ${y + 150}Q0 ${y + 166} -66 ${y + 150}Q-60 ${y + 60} -36 ${y - 20}Z" fill="#ffffff" opacity=".72"/>${hairBehind({ hairStyle, hairColor } as Look)}`;
  }
  switch (hairStyle) {
    case "long":
      return `<path d="M-40 ${y - 6}Q-42 ${y - 46} 0 ${y - 46}Q42 ${y - 46} 40 ${y - 6}Q48 ${y + 40} 38 ${y + 62}Q20 ${y + 70} 0 ${y + 58}Q-20 ${y + 70} -38 ${y + 62}Q-48 ${y + 40} -40 ${y - 6}Z" fill="${dark}"/>`;
    case "bob":
      return `<path d="M-41 ${y}Q-44 ${y - 46} 0 ${y - 46}Q44 ${y - 46} 41 ${y}Q46 ${y + 26} 36 ${y + 36}L-36 ${y + 36}Q-46 ${y + 26} -41 ${y}Z" fill="${dark}"/>`;
    case "bun":
      return circle(-4, y - 48, 17, shade(hairColor, 0.9));
    case "pony":
      return `<path d="M-26 ${y - 26}Q-66 ${y - 24} -58 ${y + 36}Q-50 ${y + 40} -44 ${y + 30}Q-42 ${y} -26 ${y - 8}Z" fill="${dark}"/>`;
    case "curly":
      return curlyLocks(CURLS, 18, shade(hairColor, 0.88)) + curls(CURLS, hairColor);
    case "afro":
      return circle(0, y - 12, 52, shade(hairColor, 0.9));
    default:
      return "";
  }
}

function hairInFront({ hairStyle, hairColor, top }: Look): string {
  const y = HEAD_Y;
  switch (hairStyle) {
    case "bald":
      return `<path d="M-35 ${y + 6}Q-39 ${y - 8} -33 ${y - 16}L-30 ${y}ZM35 ${y + 6}Q39 ${y - 8} 33 ${y - 16}L30 ${y}Z" fill="${hairColor}"/>`;
    case "cap":
      return `<path d="M-37 ${y - 10}Q-38 ${y - 44} 0 ${y - 45}Q38 ${y - 44} 37 ${y - 10}L56 ${y - 6}Q58 ${y - 2} 50 ${y - 2}L-34 ${y - 8}Z" fill="${top}"/>`;
    case "spiky":
      return `<path d="M-37 ${y}L-42 ${y - 26}L-28 ${y - 30}L-26 ${y - 48}L-8 ${y - 40}L4 ${y - 54}L16 ${y - 40}L34 ${y - 44}L32 ${y - 28}L42 ${y - 20}L37 ${y}Q30 ${y - 20} 0 ${y - 20}Q-28 ${y - 20} -37 ${y}Z" fill="${hairColor}"/>`;
    case "curly":
      return (
        hairInFront({ hairStyle: "short", hairColor, top } as Look) +
        curls(
          [
            [-20, -28],
            [2, -32],
            [22, -27],
          ],
          hairColor,
        )
      );
    case "short":
    case "afro":
      return `<path d="M-36 ${y + 2}Q-40 ${y - 42} 2 ${y - 44}Q40 ${y - 42} 36 ${y + 2}Q34 ${y - 14} 26 ${y - 20}Q2 ${y - 12} -22 ${y - 22}Q-32 ${y - 16} -36 ${y + 2}Z" fill="${hairColor}"/>`;
    default:
      return `<path d="M-36 ${y + 8}Q-42 ${y - 42} 0 ${y - 43}Q42 ${y - 42} 36 ${y + 8}Q34 ${y - 14} 8 ${y - 30}Q-20 ${y - 22} -36 ${y + 8}Z" fill="${hairColor}"/>`;
  }
}

/** A lighter streak on the hair, where the light falls. */
const shine = ({ hairStyle, hairColor, hat, coat }: Look) =>
  hat ||
  ["bald", "cap", "spiky", "afro", "curly"].includes(hairStyle) ||
  ["chef", "uniform", "pilot"].includes(coat ?? "")
    ? ""
    : `<g opacity=".45">${strokedPath(`M-18 ${HEAD_Y - 35}Q0 ${HEAD_Y - 42} 17 ${HEAD_Y - 34}`, lighterHair(hairColor), 4)}</g>`;

function hairFromBehind({ hairStyle, hairColor }: Look): string {
  const y = HEAD_Y;
  if (hairStyle === "bald")
    return `<path d="M-36 ${y + 4}Q0 ${y + 12} 36 ${y + 4}Q34 ${y + 34} 0 ${y + 34}T-36 ${y + 4}Z" fill="${hairColor}"/>`;
  const end = hairStyle === "long" ? y + 66 : y + 30;
  return `<path d="M-38 ${y - 4}Q-38 ${y - 45} 0 ${y - 45}Q38 ${y - 45} 38 ${y - 4}L36 ${end - 14}Q0 ${end + 10} -36 ${end - 14}Z" fill="${hairColor}"/>`;
}

function hat({ coat, hat: kind }: Look): string {
  const y = HEAD_Y;
  const peaked = (cloth: string, band: string) =>
    `<path d="M-38 ${y - 22}Q-46 ${y - 52} 0 ${y - 54}Q46 ${y - 52} 38 ${y - 22}Z" fill="${cloth}"/>` +
    `<path d="M-36 ${y - 26}h72l6 9q-42 -10 -80 0z" fill="${band}"/>${circle(0, y - 38, 5.5, "#ffd166")}`;
  const dome = (color: string) =>
    `<path d="M-39 ${y - 14}Q-40 ${y - 54} 0 ${y - 55}Q40 ${y - 54} 39 ${y - 14}Z" fill="${color}"/>` +
    `<path d="M-44 ${y - 18}Q0 ${y - 28} 50 ${y - 18}L50 ${y - 11}Q0 ${y - 20} -44 ${y - 11}Z" fill="${shade(color, 0.82)}"/>`;
  if (coat === "uniform") return peaked("#2f5f9e", "#1f3f6b");
  if (coat === "pilot") return peaked("#f4f6f8", "#26324d");
  if (coat === "chef") {
    return `<path d="M-30 ${y - 26}Q-52 ${y - 70} -20 ${y - 72}Q0 ${y - 92} 20 ${y - 72}Q52 ${y - 70} 30 ${y - 26}Z" fill="#fff"/><path d="M-31 ${y - 34}h62v12h-62z" fill="#e8edf3"/>`;
  }
  switch (kind) {
    case "helmet":
      return dome("#ffc300");
    case "soldier":
      return dome("#6b7f4a");
    case "fire":
      return dome("#d62828") + circle(0, y - 36, 6, "#ffd166");
    case "woolly":
      return `<path d="M-38 ${y - 14}Q-40 ${y - 52} 0 ${y - 53}Q40 ${y - 52} 38 ${y - 14}Z" fill="#e76f51"/>${rect(-41, y - 24, 82, 14, "#f6ede0", 7)}${circle(0, y - 56, 9, "#f6ede0")}`;
    case "witch":
      return `${oval(0, y - 26, 62, 9, "#2a1b4d")}<path d="M-34 ${y - 28}Q-10 ${y - 60} 6 ${y - 108}Q18 ${y - 100} 14 ${y - 84}Q20 ${y - 50} 34 ${y - 28}Z" fill="#3b2667"/>${strokedPath(`M-31 ${y - 32}q31 7 62 0`, "#ff8c1a", 7)}`;
    case "roman":
      return (
        `<path d="M-8 ${y - 50}Q-40 ${y - 92} 4 ${y - 96}Q50 ${y - 90} 46 ${y - 48}Q30 ${y - 66} -8 ${y - 50}Z" fill="#d62828"/>` +
        dome("#e0aa1e") +
        `<path d="M-39 ${y - 18}V${y + 22}Q-30 ${y + 26} -24 ${y + 18}L-28 ${y - 14}ZM39 ${y - 18}V${y + 22}Q30 ${y + 26} 26 ${y + 18}L28 ${y - 14}Z" fill="#c9922b"/>`
      );
    case "elf":
      return (
        `<path d="M-34 ${y}L-58 ${y - 12}L-36 ${y + 16}ZM34 ${y}L58 ${y - 12}L36 ${y + 16}Z" fill="#f2c199"/>` +
        `<path d="M-38 ${y - 16}Q-34 ${y - 60} 0 ${y - 78}Q34 ${y - 96} 62 ${y - 62}Q40 ${y - 66} 38 ${y - 16}Z" fill="#2b9348"/>` +
        `${rect(-41, y - 24, 82, 13, "#d62828", 6)}${circle(62, y - 58, 8, "#ffd166")}`
      );
    case "straw":
      return `${oval(0, y - 20, 66, 11, "#e9c46a")}<path d="M-32 ${y - 22}Q-30 ${y - 56} 0 ${y - 56}Q30 ${y - 56} 32 ${y - 22}Z" fill="#f2d38a"/>${strokedPath(`M-32 ${y - 25}q32 7 64 0`, "#c1553b", 6)}`;
    case "veil":
      return [-24, -12, 0, 12, 24]
        .map((x, i) => circle(x, y - 42 + Math.abs(x) * 0.34, 6, i % 2 ? "#ffffff" : "#ffb3c7"))
        .join("");
    case "crown":
      return `<path d="M-32 ${y - 28}L-38 ${y - 62}L-18 ${y - 46}L0 ${y - 68}L18 ${y - 46}L38 ${y - 62}L32 ${y - 28}Q0 ${y - 36} -32 ${y - 28}Z" fill="#ffc300"/>${[-38, 0, 38].map((x) => circle(x, x ? y - 63 : y - 69, 4.5, "#ef476f")).join("")}`;
    default:
      return "";
  }
}

function drawHead(look: Look, face: FacialExpression, pose: Pose): string {
  const y = HEAD_Y;
  const dark = shade(look.skin, 0.86);
  // The head casts a shadow on the neck.
  const neck = `<path d="M-9 -228h18v20q-9 9 -18 0z" fill="${look.skin}"/><path d="M-9 -228h18v10q-9 8 -18 0z" fill="${shade(look.skin, 0.78)}"/>`;
  const ears = oval(-35, y + 5, 7, 9, dark) + oval(35, y + 5, 7, 9, look.skin);
  const skull = `<path d="M-35 ${y - 6}Q-35 ${y - 38} 0 ${y - 38}Q35 ${y - 38} 35 ${y - 6}Q36 ${y + 36} 0 ${y + 37}Q-36 ${y + 36} -35 ${y - 6}Z" fill="${face === "disgust" ? "#b9d48a" : look.skin}"/>`;
  const beard = look.beard
    ? `<path d="M-35 ${y + 4}Q-36 ${y + 40} 0 ${y + 41}Q36 ${y + 40} 35 ${y + 4}Q28 ${y + 14} 16 ${y + 12}Q4 ${y + 9} -8 ${y + 12}Q-28 ${y + 14} -35 ${y + 4}Z" fill="${look.hairColor}"/>`
    : "";
  const turn = pose.turn ?? 4;
  const mustache = look.mustache
    ? `<path d="M${turn} ${y + 14}q8 -6 16 3q-8 5 -16 1q-8 4 -16 -1q8 -9 16 -3z" fill="${look.hairColor}"/>`
    : "";
  if (pose.kissingHead) return neck + drawKissingHead(look) + hat(look);
  if (pose.fromBehind) return neck + ears + skull + hairFromBehind(look);
  return (
    neck +
    ears +
    skull +
    beard +
    drawFace(look, face, turn, pose.eyesDown ?? 0) +
    mustache +
    hairInFront(look) +
    shine(look) +
    hat(look)
  );
}
