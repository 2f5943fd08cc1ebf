import type { Sprite } from "../sprite.ts";
import { drawing, visibleBox } from "./drawings.ts";

/** A thing standing at 0, 0, its longer side `size`, measured by what is really seen of it. */
export function fitted(name: string, size: number, flip = false): Sprite {
  const box = visibleBox(name);
  const scale = size / Math.max(box.width, box.height);
  const [width, height] = [box.width * scale, box.height * scale];
  return {
    svg:
      `<g transform="scale(${(flip ? -scale : scale).toFixed(4)} ${scale.toFixed(4)})` +
      ` translate(${(-box.x - box.width / 2).toFixed(2)} ${(-box.y - box.height).toFixed(2)})">${drawing(name)!.svg}</g>`,
    left: width / 2,
    right: width / 2,
    top: height,
  };
}
