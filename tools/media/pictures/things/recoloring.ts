// Changes the main color of a drawing, in all its tones. Other colors stay.

import { Resvg } from "@resvg/resvg-js";
import type { Rectangle } from "./drawings.ts";

interface Hsl {
  hue: number;
  saturation: number;
  light: number;
}

export function recolored(svg: string, canvas: Rectangle, color: string): string {
  const main = mainColor(svg, canvas);
  const wanted = toHsl(...channels(color));
  // Hue says little about a gray, so a gray main color is matched by lightness instead.
  const gray = main.saturation < 0.18;
  return svg.replace(/#([0-9a-f]{6}|[0-9a-f]{3})\b/gi, (hex) => {
    const tone = toHsl(...channels(hex));
    // Gives the shorter way around the color circle, from 0 to 180. Hues 350 and 10 give 880 % 360
    // = 160, and |160 - 180| = 20.
    const apart = Math.abs(((tone.hue - main.hue + 540) % 360) - 180);
    const related = gray
      ? tone.saturation < 0.25 && Math.abs(tone.light - main.light) < 0.3
      : tone.saturation > 0.15 && apart < 32;
    if (!related) return hex;
    // Keeps 80% of a tone's distance from the main color, so shadows and highlights survive. With
    // wanted 0.5, main 0.4 and tone 0.6 the result is 0.66. The limits stop tones from becoming
    // pure black or white.
    const light = Math.max(0.06, Math.min(0.97, wanted.light + (tone.light - main.light) * 0.8));
    return toHex({ ...wanted, light });
  });
}

/** Returns the color that covers most of the drawing. Grays count less. */
function mainColor(svg: string, { x, y, width, height }: Rectangle): Hsl {
  const { pixels } = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="${x} ${y} ${width} ${height}">${svg}</svg>`,
    { font: { loadSystemFonts: false } },
  ).render();
  // Counts the opaque pixels of a small rendering by hue, in steps of 24 degrees. A group is
  // represented by its first pixel, not by an average. A gray pixel counts 0.3, so 100 of them
  // lose to 31 colored ones.
  const found = new Map<string, { count: number; color: Hsl }>();
  for (let i = 0; i < pixels.length; i += 4) {
    if (pixels[i + 3]! < 200) continue;
    const color = toHsl(pixels[i]!, pixels[i + 1]!, pixels[i + 2]!);
    const key = color.saturation < 0.18 ? "gray" : String(Math.round(color.hue / 24));
    const group = found.get(key) ?? { count: 0, color };
    group.count += color.saturation < 0.18 ? 0.3 : 1;
    found.set(key, group);
  }
  return (
    [...found.values()].sort((a, b) => b.count - a.count)[0]?.color ?? { hue: 0, saturation: 0, light: 0.5 }
  );
}

function channels(hex: string): [number, number, number] {
  const digits = hex.length === 4 ? [...hex.slice(1)].map((digit) => digit + digit).join("") : hex.slice(1);
  return [0, 2, 4].map((at) => Number.parseInt(digits.slice(at, at + 2), 16)) as [number, number, number];
}

function toHsl(red: number, green: number, blue: number): Hsl {
  const [r, g, b] = [red / 255, green / 255, blue / 255];
  const high = Math.max(r, g, b);
  const low = Math.min(r, g, b);
  const spread = high - low;
  const light = (high + low) / 2;
  // Without this, grays would divide by zero below, and so would black and white in the
  // saturation.
  if (!spread) return { hue: 0, saturation: 0, light };
  // The 6 keeps the red case positive when blue exceeds green, and the remainder below brings it
  // back under 360.
  const hue = high === r ? (g - b) / spread + 6 : high === g ? (b - r) / spread + 2 : (r - g) / spread + 4;
  return { hue: (hue * 60) % 360, saturation: spread / (1 - Math.abs(2 * light - 1)), light };
}

function toHex({ hue, saturation, light }: Hsl): string {
  const part = (n: number) => {
    const k = (n + hue / 30) % 12;
    const value = light - saturation * Math.min(light, 1 - light) * Math.max(-1, Math.min(k - 3, 9 - k, 1));
    return Math.round(value * 255)
      .toString(16)
      .padStart(2, "0");
  };
  return `#${part(0)}${part(8)}${part(4)}`;
}
