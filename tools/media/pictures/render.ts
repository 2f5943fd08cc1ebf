import { createRequire } from "node:module";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import type { PictureFormat } from "./picture-formats.ts";

sharp.concurrency(1); // each core already runs its own process
const FONT = createRequire(import.meta.url).resolve(
  "@expo-google-fonts/fredoka/600SemiBold/Fredoka_600SemiBold.ttf",
);

/**
 * Uses only our own font, so that pictures are the same on every machine. After a change here, increase
 * `makerVersions.picture` in cache.ts.
 */
export async function renderSvg(svg: string, pictureFormat: PictureFormat): Promise<Buffer> {
  const { width, fileType, quality, portrait } = pictureFormat;
  const image = new Resvg(svg, {
    fitTo: { mode: "width", value: width },
    font: {
      loadSystemFonts: false,
      fontFiles: svg.includes("<text") ? [FONT] : [],
      defaultFontFamily: "Fredoka",
    },
  }).render();
  const picture = sharp(image.pixels, {
    raw: { width: image.width, height: image.height, channels: 4 },
  });
  if (!portrait) picture.removeAlpha();
  return fileType === "png"
    ? picture.png({ palette: true, colors: 96, effort: 7 }).toBuffer()
    : picture.jpeg({ quality, trellisQuantisation: true, optimiseCoding: true }).toBuffer();
}
