// The picture maker: one line of data in, one picture out. README.md beside this file is the authors' guide.
import type { PictureWish } from "../wish.ts";
import { FRAMES } from "./frame.ts";
import { LineFault } from "./line-parser.ts";
import { render } from "./render.ts";
import { scene } from "./scene.ts";

/** The bytes of a picture; throws when the line cannot be drawn. */
export async function drawPicture(line: string, use: PictureWish["use"] = "lesson"): Promise<Buffer> {
  const frame = FRAMES[use];
  return render(scene(line, frame), frame);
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
