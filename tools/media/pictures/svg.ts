/** Everything is drawn for a picture of this size. */
export const WIDTH = 800;
export const HEIGHT = 500;

/** Rounds a number, because long numbers make SVG slower to read. */
export const n = (value: number) => String(Math.round(value * 10) / 10);

export const rect = (x: number, y: number, width: number, height: number, fill: string, round = 0) =>
  `<rect x="${n(x)}" y="${n(y)}" width="${n(width)}" height="${n(height)}" rx="${round}" fill="${fill}"/>`;

export const circle = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fill="${fill}"/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string, opacity = 1) =>
  `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(rx)}" ry="${n(ry)}" fill="${fill}" opacity="${opacity}"/>`;

export const area = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

export const stroke = (d: string, colour: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const line = (points: [number, number][], width: number, colour: string) =>
  stroke(`M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join("L")}`, colour, width);

export const move = (x: number, y: number, svg: string, scale = 1, flip = false) =>
  `<g transform="translate(${n(x)} ${n(y)}) scale(${(flip ? -scale : scale).toFixed(3)} ${scale.toFixed(3)})">${svg}</g>`;

export const text = (words: string, x: number, y: number, size: number, fill: string) =>
  `<text x="${n(x)}" y="${n(y + size * 0.35)}" font-family="Fredoka" font-weight="600" font-size="${n(size)}" text-anchor="middle" fill="${fill}">${escapeXml(words)}</text>`;

export const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join("");

export function shade(hex: string, factor: number): string {
  const part = (at: number) =>
    Math.max(0, Math.min(255, Math.round(Number.parseInt(hex.slice(at, at + 2), 16) * factor)));
  return `#${[1, 3, 5].map((at) => part(at).toString(16).padStart(2, "0")).join("")}`;
}

const escapeXml = (words: string) =>
  words
    .replace(/f(?=[fijl])/g, "f\u200c") // the font would join them into one odd letter
    .replace(/&/g, "&amp;")
    .replace(/</g, "&lt;")
    .replace(/>/g, "&gt;");
