import type { PictureRecipe } from "../media-recipe.ts";

export interface PictureFormat {
  width: number;
  height: number;
  fileType: "jpg" | "png";
  quality?: number;
  /** Figures stay within this width, because some screens crop the picture to a square. */
  figuresWidth?: number;
  faded?: boolean;
  /** A portrait shows one person from the hips up. This is the side to which the person looks. */
  portrait?: "right" | "left";
}

export const PICTURE_FORMATS: Record<PictureRecipe["use"], PictureFormat> = {
  lesson: { width: 800, height: 500, fileType: "jpg", quality: 60 },
  thumbnail: { width: 320, height: 200, fileType: "jpg", quality: 71 },
  background: { width: 1440, height: 900, fileType: "jpg", quality: 56, faded: true },
  fullScreen: { width: 1280, height: 800, fileType: "jpg", quality: 59 },
  tile: { width: 640, height: 400, fileType: "jpg", quality: 73, figuresWidth: 500 },
  slide: { width: 800, height: 500, fileType: "png" },
  narrowSlide: { width: 600, height: 600, fileType: "png" },
  speaker1: { width: 600, height: 640, fileType: "png", portrait: "right" },
  speaker2: { width: 600, height: 640, fileType: "png", portrait: "left" },
};
