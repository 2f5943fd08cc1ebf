// The size and file format of a picture for each of its uses.
import type { PictureRecipe } from "../media-recipe.ts";

export interface PictureFormat {
  /** In pixels. */
  width: number;
  height: number;
  format: "jpg" | "png";
  quality?: number;
  /** The width that figures may fill, by default all of it. Some screens crop a tile to a square. */
  figuresWidth?: number;
  /** Faded, so that text on the picture can be read. */
  faded?: boolean;
  /** Shows one person from the hips up, cut out, who faces this way. */
  portrait?: "right" | "left";
}

export const PICTURE_FORMATS: Record<PictureRecipe["use"], PictureFormat> = {
  lesson: { width: 800, height: 500, format: "jpg", quality: 66 },
  thumbnail: { width: 320, height: 200, format: "jpg", quality: 74 },
  background: { width: 1440, height: 900, format: "jpg", quality: 62, faded: true },
  place: { width: 1280, height: 800, format: "jpg", quality: 66 },
  tile: { width: 640, height: 400, format: "jpg", quality: 78, figuresWidth: 500 },
  slide: { width: 800, height: 500, format: "png" },
  narrowSlide: { width: 600, height: 600, format: "png" },
  speaker1: { width: 600, height: 640, format: "png", portrait: "right" },
  speaker2: { width: 600, height: 640, format: "png", portrait: "left" },
};
