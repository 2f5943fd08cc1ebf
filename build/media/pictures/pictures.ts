// The picture maker: one line of data in, one picture out. README.md beside this file is the authors' guide.
import type { PictureWish } from "../wish.ts";
import { LineFault } from "./line.ts";
import { render } from "./render.ts";
import { scene } from "./scene.ts";

const SHAPES: Record<PictureWish["use"], { width: number; quality: number }> = {
  lesson: { width: 800, quality: 72 },
  thumbnail: { width: 320, quality: 74 },
  background: { width: 1280, quality: 70 },
};

/** A jpeg; throws when the line cannot be drawn. */
export async function drawPicture(line: string, use: PictureWish["use"] = "lesson"): Promise<Buffer> {
  const { width, quality } = SHAPES[use];
  return render(scene(line), width, quality);
}

/** null when the line draws, else what the author should change. */
export function checkPictureLine(line: string): string | null {
  try {
    scene(line);
    return null;
  } catch (fault) {
    if (fault instanceof LineFault) return fault.message;
    throw fault;
  }
}
