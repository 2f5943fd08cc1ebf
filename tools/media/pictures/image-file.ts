import type { PictureRecipe } from "../media-recipe.ts";
import { PICTURE_FORMATS } from "./picture-formats.ts";
import { PictureLineError } from "./picture-line-parser.ts";
import { renderSvg } from "./render.ts";
import { drawScene } from "./scene.ts";

export async function drawImageFile(line: string, use: PictureRecipe["use"]): Promise<Buffer> {
  const pictureFormat = PICTURE_FORMATS[use];
  return renderSvg(drawScene(line, pictureFormat), pictureFormat);
}

/** Returns null if the line can be drawn, or else what the author should change. */
export function pictureLineFault(line: string): string | null {
  try {
    drawScene(line);
    return null;
  } catch (error) {
    if (error instanceof PictureLineError) return error.message;
    throw error;
  }
}
