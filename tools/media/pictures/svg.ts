/** The size for which all places and figures are drawn. Each picture format scales it. */
export const SCENE_WIDTH = 800;
export const SCENE_HEIGHT = 500;

/** Rounds to one decimal, which keeps the SVG short. */
export const round = (value: number) => String(Math.round(value * 10) / 10);

/**
 * `x` and `y` are the upper left corner, so something that stands on the ground has `y` = -height.
 */
export const rect = (x: number, y: number, width: number, height: number, color: string, cornerRadius = 0) =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" rx="${cornerRadius}" fill="${color}"/>`;

export const circle = (x: number, y: number, r: number, color: string) =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="${color}"/>`;

export const oval = (x: number, y: number, rx: number, ry: number, color: string, opacity = 1) =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" fill="${color}" opacity="${opacity}"/>`;

export const filledPath = (d: string, color: string) => `<path d="${d}" fill="${color}"/>`;

export const strokedPath = (d: string, color: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const polyline = (points: [number, number][], width: number, color: string) =>
  strokedPath(`M${points.map(([x, y]) => `${round(x)} ${round(y)}`).join("L")}`, color, width);

/**
 * Scaling comes before shifting, so a point p lands at p * scale plus (x, y), as `movedSprite`
 * reckons its extents. The scale keeps three decimals, because `round` would turn 0.25 into 0.3.
 */
export const move = (x: number, y: number, svg: string, scale = 1) =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${scale.toFixed(3)} ${scale.toFixed(3)})">${svg}</g>`;

/**
 * `y` is the middle of the letters: size 100 at -140 puts the baseline at -105. Words are escaped
 * here, so callers pass them as they are.
 */
export const text = (words: string, x: number, y: number, size: number, color: string) =>
  `<text x="${round(x)}" y="${round(y + size * 0.35)}" font-family="Fredoka" font-weight="600" font-size="${round(size)}" text-anchor="middle" fill="${color}">${escapeXml(words)}</text>`;

export const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join("");

/**
 * Needs a color written as `#rrggbb`. A factor below 1 darkens: `#f08a24` times 0.86 is `#ce771f`.
 * Larger factors stop at 255 for each part.
 */
export function shade(hex: string, factor: number): string {
  const part = (at: number) =>
    Math.max(0, Math.min(255, Math.round(Number.parseInt(hex.slice(at, at + 2), 16) * factor)));
  return `#${[1, 3, 5].map((at) => part(at).toString(16).padStart(2, "0")).join("")}`;
}

/**
 * The ampersand must come before the angle brackets, or the ampersands that those replacements add
 * would be escaped again.
 */
const escapeXml = (words: string) =>
  words
    .replace(/f(?=[fijl])/g, "f\u200c") // the font would draw "fi" as one odd letter
    .replace(/&/g, "&amp;")
    .replace(/</g, "&lt;")
    .replace(/>/g, "&gt;");
