/*
 * Builds SVG markup for hair around a head whose middle is at x 0, y HEAD_Y. For a head seen from
 * the front, the hair comes in layers: one to paint before the head, one after it, and a light
 * streak on top. The view from the back needs a single shape instead. A style may fill just one of
 * the front layers, so both have to be asked for each person. Colors derive from one hair color,
 * darker behind the head and lighter for curls and shine.
 */
import { circle, shade, strokedPath } from "../svg.ts";
import type { Point } from "./draw-person.ts";
import { HEAD_Y } from "./face.ts";
import type { Look } from "./look.ts";

/**
 * The points are offsets from the middle of the head, as in curls, so one list can feed both.
 */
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

/**
 * Each curl is an open spiral of two arcs that starts 9 left of its point and 3 below it. The
 * color comes from lighterHair, which slices the string at 1, 3 and 5 and so needs the form
 * #rrggbb: #3a2c2c becomes #746666, and a channel above 197 stops at 255.
 */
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

export function hairBehind({ hairStyle, hairColor, hat }: Look): string {
  const y = HEAD_Y;
  const dark = shade(hairColor, 0.85);
  // The veil comes first in the string, so the hair is painted over it. The inner call passes no
  // hat, which ends the recursion after one step.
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
      // All locks are painted before the first curl, so no lock can cover a curl.
      return curlyLocks(CURLS, 18, shade(hairColor, 0.88)) + curls(CURLS, hairColor);
    case "afro":
      return circle(0, y - 12, 52, shade(hairColor, 0.9));
    default:
      return "";
  }
}

export function hairInFront({ hairStyle, hairColor, top }: Look): string {
  const y = HEAD_Y;
  switch (hairStyle) {
    case "bald":
      return `<path d="M-35 ${y + 6}Q-39 ${y - 8} -33 ${y - 16}L-30 ${y}ZM35 ${y + 6}Q39 ${y - 8} 33 ${y - 16}L30 ${y}Z" fill="${hairColor}"/>`;
    // The cap takes the color of the top, not of the hair.
    case "cap":
      return `<path d="M-37 ${y - 10}Q-38 ${y - 44} 0 ${y - 45}Q38 ${y - 44} 37 ${y - 10}L56 ${y - 6}Q58 ${y - 2} 50 ${y - 2}L-34 ${y - 8}Z" fill="${top}"/>`;
    case "spiky":
      return `<path d="M-37 ${y}L-42 ${y - 26}L-28 ${y - 30}L-26 ${y - 48}L-8 ${y - 40}L4 ${y - 54}L16 ${y - 40}L34 ${y - 44}L32 ${y - 28}L42 ${y - 20}L37 ${y}Q30 ${y - 20} 0 ${y - 20}Q-28 ${y - 20} -37 ${y}Z" fill="${hairColor}"/>`;
    case "curly":
      // The short hair is the base, and three curls on the forehead go over it. The inner call
      // uses another style, so it does not recurse again.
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
    // Long hair, a bob, a bun and a ponytail share this fringe and differ only in hairBehind.
    default:
      return `<path d="M-36 ${y + 8}Q-42 ${y - 42} 0 ${y - 43}Q42 ${y - 42} 36 ${y + 8}Q34 ${y - 14} 8 ${y - 30}Q-20 ${y - 22} -36 ${y + 8}Z" fill="${hairColor}"/>`;
  }
}

/** A lighter streak on the hair, where the light falls. */
export const shine = ({ hairStyle, hairColor, hat, coat }: Look) =>
  hat ||
  ["bald", "cap", "spiky", "afro", "curly"].includes(hairStyle) ||
  ["chef", "uniform", "pilot"].includes(coat ?? "")
    ? ""
    : `<g opacity=".45">${strokedPath(`M-18 ${HEAD_Y - 35}Q0 ${HEAD_Y - 42} 17 ${HEAD_Y - 34}`, lighterHair(hairColor), 4)}</g>`;

export function hairFromBehind({ hairStyle, hairColor }: Look): string {
  const y = HEAD_Y;
  if (hairStyle === "bald")
    return `<path d="M-36 ${y + 4}Q0 ${y + 12} 36 ${y + 4}Q34 ${y + 34} 0 ${y + 34}T-36 ${y + 4}Z" fill="${hairColor}"/>`;
  // The sides end 14 above this value, and the curve between them hangs lower in the middle.
  const end = hairStyle === "long" ? y + 66 : y + 30;
  return `<path d="M-38 ${y - 4}Q-38 ${y - 45} 0 ${y - 45}Q38 ${y - 45} 38 ${y - 4}L36 ${end - 14}Q0 ${end + 10} -36 ${end - 14}Z" fill="${hairColor}"/>`;
}
