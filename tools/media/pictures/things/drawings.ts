// Finds a drawing by its exact name, among our own drawings and in the icon sets.

import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { Resvg } from "@resvg/resvg-js";
import { COLORS } from "../colors.ts";
import { circle, filledPath, repeat, round } from "../svg.ts";
import { withCalmerColors } from "./icon-colors.ts";
import { OWN_DRAWINGS } from "./own-drawings.ts";
import { recolored } from "./recoloring.ts";

export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Drawing {
  svg: string;
  canvas: Rectangle;
  visibleArea?: Rectangle;
}

interface IconSet {
  width?: number;
  height?: number;
  icons: Record<string, { body: string; width?: number; height?: number }>;
  aliases?: Record<string, { parent: string }>;
}

const require = createRequire(import.meta.url);
const loaded = new Map<string, IconSet>();

function iconSet(name: string): IconSet {
  let set = loaded.get(name);
  if (!set) {
    set = JSON.parse(readFileSync(require.resolve(`@iconify-json/${name}/icons.json`), "utf8")) as IconSet;
    loaded.set(name, set);
  }
  return set;
}

const ICON_SETS = ["fluent-emoji-flat", "noto"];
/** The first icon set shows only the heads of these. */
const BETTER_IN_SECOND_SET = ["raccoon", "genie"];
/** The icon sets show only head and chest of these figures. They are drawn in a round frame. */
export const HEAD_AND_CHEST_ICONS = ["ninja", "detective", "bust-in-silhouette"];
/**
 * Icons that aren't offered to authors: variants of other icons, people (`people/` draws them), and symbols such as
 * buttons and star signs.
 */
const UNWANTED_ICONS =
  /^\d+$|tone\d|-(light|medium|dark)$|skin-tone|^keycap|button|^(man|woman|person|mx|mrs)-|-(man|woman|person)$|^japanese|^(aries|taurus|gemini|cancer|leo|virgo|libra|scorpio|sagittarius|capricorn|aquarius|pisces|ophiuchus)$|middle-finger|blood-type|oclock|-thirty$/;

export const iconNames = () =>
  [...new Set(ICON_SETS.flatMap((set) => Object.keys(iconSet(set).icons)))].filter(
    (name) => !UNWANTED_ICONS.test(name),
  );

/** Returns "bird" for "bird@yellow". */
export function nameWithoutColor(name: string): string {
  return name.split("@")[0]!;
}

/** Icons that the first set has under another name. */
const OTHER_NAMES: Record<string, string> = { "enraged-face": "pouting-face" };

const drawings = new Map<string, Drawing | undefined>();

/** Finds a drawing, such as "bird", "bird@yellow" or "flag-mx". */
export function findDrawing(name: string): Drawing | undefined {
  if (!drawings.has(name)) {
    const found = uncachedDrawing(name);
    drawings.set(name, found && HEAD_AND_CHEST_ICONS.includes(name) ? inRoundFrame(name, found) : found);
  }
  return drawings.get(name);
}

function uncachedDrawing(name: string): Drawing | undefined {
  const [plain = "", color] = name.split("@");
  if (color) {
    const original = findDrawing(plain);
    const paint = COLORS[color];
    return original && paint
      ? { ...original, svg: recolored(original.svg, original.canvas, paint) }
      : undefined;
  }
  const own = Object.hasOwn(OWN_DRAWINGS, name) && OWN_DRAWINGS[name];
  if (own)
    return {
      svg: own.draw(),
      canvas: { x: -50, y: -100, width: 100, height: 100 },
      visibleArea: own.visibleArea,
    };
  const flag = /^flag-([a-z]{2})$/.exec(name)?.[1];
  if (flag)
    return withEdge(flag === "us" ? withStars(iconFrom("flag", "us-4x3")!) : iconFrom("flag", `${flag}-4x3`));
  // Prefer a variant with a skin color. Otherwise hands and noses would be yellow.
  const skinned =
    iconFrom("fluent-emoji-flat", `${name}-medium-light`) ?? iconFrom("noto", `${name}-medium-skin-tone`);
  if (skinned) return skinned;
  for (const set of BETTER_IN_SECOND_SET.includes(name) ? ICON_SETS.toReversed() : ICON_SETS) {
    const found = iconFrom(set, OTHER_NAMES[name] ?? name);
    if (found) return found;
  }
  return undefined;
}

function inRoundFrame(name: string, { svg, canvas: { width, height } }: Drawing): Drawing {
  const [x, r] = [width / 2, width * 0.56];
  const y = height * 0.91 - r;
  const edge = r * 1.07;
  return {
    svg:
      `<clipPath id="bust-${name}"><circle cx="${x}" cy="${y}" r="${r}"/></clipPath>` +
      `${circle(x, y, edge, "#5b6b80")}${circle(x, y, r, "#eaf6ff")}<g clip-path="url(#bust-${name})">${svg}</g>`,
    canvas: { x: x - edge, y: y - edge, width: 2 * edge, height: 2 * edge },
    visibleArea: { x: x - edge, y: y - edge, width: 2 * edge, height: 2 * edge },
  };
}

/**
 * Draws the stars of the flag of the United States. The icon has stars, but resvg, which makes our image files, leaves
 * them out.
 */
const withStars = (flag: Drawing): Drawing => ({
  ...flag,
  svg:
    flag.svg +
    repeat(9, (row) =>
      repeat(6 - (row % 2), (i) =>
        filledPath(
          `M${30 + (row % 2) * 30 + i * 61} ${11 + row * 26}l9 27L${16 + (row % 2) * 30 + i * 61} ${21 + row * 26}h28L${21 + (row % 2) * 30 + i * 61} ${38 + row * 26}z`,
          "#ffffff",
        ),
      ),
    ),
});

/** Draws a gray edge around a flag. Without it, a white flag would be invisible on white. */
function withEdge(flag: Drawing | undefined): Drawing | undefined {
  if (!flag) return undefined;
  const { width, height } = flag.canvas;
  const cloth = `<svg width="${width}" height="${height}">${flag.svg}</svg>`;
  const edge = `<path d="M0 0H${width}V${height}H0Z" fill="none" stroke="#8d99a8" stroke-width="${width / 50}"/>`;
  return { ...flag, svg: cloth + edge, visibleArea: flag.canvas };
}

function iconFrom(setName: string, name: string): Drawing | undefined {
  const set = iconSet(setName);
  const iconName = Object.hasOwn(set.icons, name) ? name : (set.aliases?.[name]?.parent ?? "");
  const icon = set.icons[iconName];
  if (!icon) return undefined;
  const id = `${setName}-${name}-`; // two icons in one picture must not share the names of their gradients
  const svg = icon.body
    .replace(/id="([^"]+)"/g, `id="${id}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${id}$1)`)
    .replace(/(?:xlink:)?href="#([^"]+)"/g, `href="#${id}$1"`);
  return {
    svg: setName === "flag" ? svg : withCalmerColors(svg),
    canvas: { x: 0, y: 0, width: icon.width ?? set.width ?? 16, height: icon.height ?? set.height ?? 16 },
  };
}

const visibleAreas = new Map<string, Rectangle>();

export function visibleArea(name: string): Rectangle {
  let area = visibleAreas.get(name);
  if (!area) {
    const { svg, canvas, visibleArea: given } = findDrawing(name)!;
    if (given) return given;
    const { x, y, width, height } = canvas;
    const whole = new Resvg(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${x} ${y} ${width} ${height}">${svg}</svg>`,
      { font: { loadSystemFonts: false } },
    ).getBBox();
    area = whole ? { x: whole.x, y: whole.y, width: whole.width, height: whole.height } : canvas;
    visibleAreas.set(name, area);
  }
  return area;
}

/**
 * Draws a thing with its middle at `x` and its lower edge at `foot`. `width` includes the drawing's empty
 * margins.
 */
export function placedDrawing(name: string, x: number, foot: number, width: number, flip = false): string {
  const found = findDrawing(name);
  if (!found) throw new Error(`no drawing is called "${name}"`);
  const { canvas, svg } = found;
  const scale = width / canvas.width;
  return (
    `<g transform="translate(${round(x)} ${round(foot)}) scale(${(flip ? -scale : scale).toFixed(4)} ${scale.toFixed(4)})` +
    ` translate(${(-canvas.x - canvas.width / 2).toFixed(2)} ${(-canvas.y - canvas.height).toFixed(2)})">${svg}</g>`
  );
}
