// Adjectives follow a dot in picture lines: car.red, house.small, man.tall.

import { COLORS } from "./colors.ts";
import type { Look } from "./people/look.ts";
import type { Sprite } from "./sprite.ts";
import { circle, filledPath, move, oval, repeat, round, strokedPath, text } from "./svg.ts";

/**
 * Some of these words also occur in PERSON_ADJECTIVES with another meaning: here "big" is a scale
 * of 1.5, there it is a synonym of "tall" and changes the proportions of the body.
 */
export const SIZE_ADJECTIVES: Record<string, { synonyms?: string; scale: number }> = {
  big: { synonyms: "large", scale: 1.5 },
  huge: { synonyms: "enormous giant", scale: 2.1 },
  small: { synonyms: "little", scale: 0.6 },
  tiny: { scale: 0.35 },
};

/**
 * Each look holds just the fields that its adjective changes. In "casual", coat is present with
 * the value undefined: an object spread copies that over an earlier coat, which a missing key
 * would not do.
 */
export const PERSON_ADJECTIVES: Record<string, { synonyms?: string; look: Partial<Look> }> = {
  tall: { synonyms: "big", look: { height: 1.06, legs: 1.18 } },
  short: { synonyms: "small little", look: { height: 0.94, legs: 0.68, width: 1.1 } },
  fat: { synonyms: "wide chubby", look: { width: 1.5 } },
  thin: { synonyms: "slim skinny", look: { width: 0.72 } },
  old: { synonyms: "elderly", look: { hairColor: "#d0d0d6", old: true } },
  young: { look: { height: 0.92 } },
  blond: { synonyms: "blonde", look: { hairColor: "#f2c94c" } },
  "dark-haired": { synonyms: "brunette", look: { hairColor: "#2b1d1a" } },
  redhead: { synonyms: "red-haired", look: { hairColor: "#c8502a" } },
  bald: { look: { hairStyle: "bald" } },
  "long-hair": { look: { hairStyle: "long" } },
  "short-hair": { look: { hairStyle: "short" } },
  "curly-hair": { synonyms: "curly", look: { hairStyle: "curly" } },
  beard: { synonyms: "bearded", look: { beard: true } },
  mustache: { synonyms: "moustache", look: { mustache: true } },
  glasses: { look: { glasses: true } },
  pregnant: { look: { pregnant: true } },
  shorts: { look: { shorts: true } },
  skirt: { look: { skirt: true } },
  dress: { look: { coat: "dress" } },
  pajamas: {
    synonyms: "pyjamas",
    look: { coat: "pajamas", top: "#8fb2e8", bottom: "#8fb2e8", skirt: false },
  },
  suit: { synonyms: "elegant", look: { coat: "suit", bottom: "#34435e" } },
  hat: { look: { hat: "straw" } },
  helmet: { look: { hat: "helmet" } },
  casual: { synonyms: "off-duty", look: { coat: undefined } },
  talking: { synonyms: "speaking", look: { talking: true } },
  crown: { synonyms: "royal", look: { hat: "crown" } },
};

/**
 * The color must be a key of COLORS. The exclamation mark only satisfies the type checker, so
 * another name would give a top of undefined.
 */
export const dressedInColor = (color: string): Partial<Look> => ({ top: COLORS[color]! });

/**
 * The origin of a sprite is on the ground line. left, right and top are distances from it, so its
 * left edge is at x = -left and its upper edge at y = -top.
 */
interface Effect {
  synonyms?: string;
  /**
   * Returns just the additional shapes, without the sprite's own svg.
   */
  drawOver?: (sprite: Sprite) => string;
  /**
   * Returns a complete drawing that already contains the sprite's svg.
   */
  changeDrawing?: (sprite: Sprite) => string;
  /**
   * How far the effect, such as the sparkles of clean things, extends beyond the drawing, as a share of its height.
   */
  overhang?: { left?: number; right?: number; top?: number };
}

/**
 * A star with four tips. The control points lie at 0.2 of the size from the center in both
 * directions, which bends the edges inwards: with size 10 the tips are 10 away and the control
 * points 2.
 */
const sparkle = (x: number, y: number, size: number) =>
  filledPath(
    `M${round(x)} ${round(y - size)}Q${round(x + size * 0.2)} ${round(y - size * 0.2)} ${round(x + size)} ${round(y)}Q${round(x + size * 0.2)} ${round(y + size * 0.2)} ${round(x)} ${round(y + size)}Q${round(x - size * 0.2)} ${round(y + size * 0.2)} ${round(x - size)} ${round(y)}Q${round(x - size * 0.2)} ${round(y - size * 0.2)} ${round(x)} ${round(y - size)}Z`,
    "#ffc300",
  );

/**
 * Takes the price first and returns the function for drawOver. The tag grows with the sprite but
 * stays readable on low ones: a top of 190 gives scale 1, and below 114 the scale remains 0.6.
 */
const priceTag =
  (price: string) =>
  ({ right, top }: Sprite) =>
    `<g transform="translate(${round(right * 0.7)} ${round(-top * 0.86)}) scale(${round(Math.max(0.6, top / 190))})">` +
    `${filledPath("M-34 0L-16 -20H56V20H-16Z", "#fff3d6")}${strokedPath("M-34 0L-16 -20H56V20H-16Z", "#e0aa1e", 3)}${circle(-18, 0, 4, "#8a5a3b")}${text(price, 22, 0, 28, "#2b7a38")}</g>`;

/**
 * Draws the sprite twice. Each copy is clipped to one side of the same zigzag line and then leans
 * outwards by 9 degrees, so the gap opens towards the top.
 */
function brokenInTwo({ svg, left, right, top }: Sprite): string {
  const middle = (right - left) / 2;
  // Depends on the smaller of width and height, so that the teeth fit narrow and flat drawings: 60
  // wide and 100 high gives 5.4.
  const jag = Math.min(left + right, top) * 0.09;
  // Starts above the drawing and ends below the ground, so that the cut goes all the way through.
  const line = [1.2, 0.85, 0.68, 0.5, 0.34, 0.17, -0.1]
    .map((height, i) => `${round(middle + (i % 2 ? jag : -jag))} ${round(-top * height)}`)
    .join("L");
  // edge is the signed x of the outer side. The clip area reaches a full height beyond it: with
  // left 50 and top 100 it begins at -150. The clipping group is inside the rotated one, so the
  // jagged edge turns together with its half.
  const half = (edge: number, side: -1 | 1) => {
    // The sign of edge gives the two halves of a sprite different ids, such as half--50-100 and
    // half-50-100.
    const name = `half-${round(edge)}-${round(top)}`.replaceAll(".", "_");
    const far = round(edge + side * top);
    return (
      `<clipPath id="${name}"><path d="M${far} ${round(-top * 1.2)}L${line}L${far} ${round(top * 0.1)}Z"/></clipPath>` +
      `<g transform="rotate(${side * 9} ${round((middle + edge) / 2)} 0)"><g clip-path="url(#${name})">${svg}</g></g>`
    );
  };
  return half(-left, -1) + half(right, 1);
}

/**
 * Keep each overhang in step with the shapes of its drawOver. In "clean", the highest sparkle has
 * its center at 0.94 of the height and a size of 0.12, so it ends at 1.06 and needs a top of 0.06.
 */
export const EFFECT_ADJECTIVES: Record<string, Effect> = {
  clean: {
    synonyms: "new shiny beautiful pretty",
    overhang: { right: 0.1, top: 0.06 },
    // left is a positive distance, so positions on the left side need the minus sign.
    drawOver: ({ left, right, top }) =>
      sparkle(right * 0.95, -top * 0.94, top * 0.12) +
      sparkle(-left * 1.02, -top * 0.7, top * 0.08) +
      sparkle(right * 1.05, -top * 0.3, top * 0.07),
  },
  dirty: {
    synonyms: "smelly rotten bad",
    overhang: { top: 0.26 },
    // A spot's x is a share of the distance on its own side, which keeps spots inside lopsided
    // drawings: with left 50 and right 80, -0.4 gives -20 and 0.45 gives 36. The smell lines start
    // at 1.06 of the height and rise twice by 0.1, hence the overhang of 0.26.
    drawOver: ({ left, right, top }) =>
      [
        [-0.4, 0.35, 0.09],
        [0.3, 0.55, 0.11],
        [0, 0.2, 0.07],
        [0.45, 0.25, 0.06],
        [-0.2, 0.65, 0.06],
      ]
        .map(([x, y, r]) =>
          oval((x! > 0 ? right : left) * x!, -top * y!, top * r! * 1.2, top * r!, "#6b4423", 0.85),
        )
        .join("") +
      [-0.7, 0, 0.7]
        .map((x) =>
          strokedPath(
            `M${round(x * right)} ${round(-top * 1.06)}q${round(top * 0.05)} ${round(-top * 0.05)} 0 ${round(-top * 0.1)}t0 ${round(-top * 0.1)}`,
            "#7f9b3a",
            top * 0.025,
          ),
        )
        .join(""),
  },
  hot: {
    synonyms: "warm steaming",
    overhang: { top: 0.4 },
    // In the path, "t" mirrors the previous curve, so each line swings right and then left. It
    // ends at 1.05 + 2 * 0.16 = 1.37 of the height.
    drawOver: ({ right, top }) =>
      [-0.5, 0, 0.5]
        .map((x) =>
          strokedPath(
            `M${round(x * right)} ${round(-top * 1.05)}q${round(top * 0.09)} ${round(-top * 0.08)} 0 ${round(-top * 0.16)}t0 ${round(-top * 0.16)}`,
            "#ff6b4a",
            top * 0.04,
          ),
        )
        .join(""),
  },
  cold: {
    synonyms: "frozen icy",
    overhang: { left: 0.16, right: 0.18, top: 0.06 },
    // Shares above 1 place the snowflakes beside the drawing instead of on it.
    drawOver: ({ left, right, top }) =>
      [
        [1.12, 0.92, 0.13],
        [-1.15, 0.7, 0.1],
        [1.12, 0.4, 0.09],
      ]
        .map(([x, y, r]) => {
          const [cx, cy, size] = [x! > 0 ? right * x! : left * x!, -top * y!, top * r!];
          // Three lines through the center, 60 degrees apart, make the six arms.
          return [0, 60, 120]
            .map(
              (turn) =>
                `<path transform="rotate(${turn} ${round(cx)} ${round(cy)})" d="M${round(cx)} ${round(cy - size)}V${round(cy + size)}" stroke="#3aa5e8" stroke-width="${round(size * 0.28)}" stroke-linecap="round"/>`,
            )
            .join("");
        })
        .join(""),
  },
  wet: {
    // Puts one drop in each seventh of the width. i * 3 % 7 runs through 0, 3, 6, 2, 5, 1, 4, so
    // the drops all have different heights and neighbors do not form a row.
    drawOver: ({ left, right, top }) =>
      repeat(7, (i) =>
        filledPath(
          `M${round(-left + ((left + right) * (i + 0.5)) / 7)} ${round(-top * (0.2 + ((i * 3) % 7) / 10))}q${round(top * 0.05)} ${round(top * 0.08)} 0 ${round(top * 0.1)}q${round(-top * 0.05)} ${round(-top * 0.02)} 0 ${round(-top * 0.1)}Z`,
          "#2f9be8",
        ),
      ),
  },
  broken: {
    synonyms: "damaged",
    overhang: { left: 0.12, right: 0.12 },
    changeDrawing: brokenInTwo,
  },
  fast: {
    synonyms: "quick rapid",
    overhang: { right: 0.62 },
    // The middle line is the longest, 0.5 of the height against 0.38 for the others.
    drawOver: ({ right, top }) =>
      [0.25, 0.5, 0.75]
        .map((y, i) =>
          strokedPath(
            `M${round(right * 1.12)} ${round(-top * y)}h${round(top * (0.5 - Math.abs(i - 1) * 0.12))}`,
            "#8d99a6",
            top * 0.04,
          ),
        )
        .join(""),
  },
  loud: {
    synonyms: "noisy",
    overhang: { right: 0.5 },
    // Each arc is centered at half the height; a larger r moves it outwards and makes it taller.
    // With top 100 and r 0.6 it runs from y = -86 to -14.
    drawOver: ({ right, top }) =>
      [0.2, 0.4, 0.6]
        .map(
          (r) =>
            `<path d="M${round(right + r * top * 0.5)} ${round(-top / 2 - r * top * 0.6)}q${round(r * top * 0.5)} ${round(r * top * 0.6)} 0 ${round(r * top * 1.2)}" fill="none" stroke="#ef476f" stroke-width="${round(top * 0.05)}" stroke-linecap="round"/>`,
        )
        .join(""),
  },
  calling: {
    synonyms: "barking",
    overhang: { left: 0.62 },
    // Mirrors the arcs of "loud" to the left side, so left and right are swapped first. The table
    // may refer to itself here because this runs only when the effect is drawn. The factor 1.3
    // enlarges the arcs, which is why the overhang is larger too.
    drawOver: ({ left, right, top }) =>
      `<g transform="scale(-1 1)">${EFFECT_ADJECTIVES.loud!.drawOver!({ svg: "", left: right, right: left, top: top * 1.3 })}</g>`,
  },
  burning: {
    synonyms: "on-fire in-flames",
    overhang: { left: 0.1, right: 0.1, top: 0.16 },
    // The flame path is 100 units high, so size is its share of the sprite's height: with top 200,
    // 0.42 gives a flame of 84. The highest one ends at 0.7 + 0.46 = 1.16.
    drawOver: ({ left, right, top }) =>
      [
        [-0.72, 0.4, 0.34],
        [-0.3, 0.72, 0.42],
        [0.3, 0.7, 0.46],
        [0.74, 0.36, 0.34],
        [0.02, 0.2, 0.3],
      ]
        .map(([x, y, size]) =>
          move(
            (x! > 0 ? right : left) * x!,
            -top * y!,
            filledPath(
              "M0 -100Q10 -70 34 -58Q52 -20 22 0H-24Q-52 -22 -30 -54Q-20 -46 -16 -58Q-14 -84 0 -100Z",
              "#ff6b1a",
            ) + filledPath("M2 -62Q22 -36 16 -14Q10 0 0 0Q-18 -2 -18 -18Q-14 -38 2 -62Z", "#ffd166"),
            (top * size!) / 100,
          ),
        )
        .join(""),
  },
  falling: {
    overhang: { top: 0.5 },
    // Motion lines above the drawing, from 1.1 to 1.45 of its height.
    drawOver: ({ left, right, top }) =>
      [-0.6, 0, 0.6]
        .map((x) =>
          strokedPath(
            `M${round((x > 0 ? right : left) * x)} ${round(-top * 1.1)}v${round(-top * 0.35)}`,
            "#8d99a6",
            top * 0.05,
          ),
        )
        .join(""),
  },
  cheap: { overhang: { right: 0.3 }, drawOver: priceTag("$") },
  expensive: { overhang: { right: 0.3 }, drawOver: priceTag("$$$") },
};
