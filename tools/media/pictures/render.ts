import { createRequire } from "node:module";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import type { Frame } from "./frame.ts";

sharp.concurrency(1); // pictures are drawn by one process per core
const FONT = createRequire(import.meta.url).resolve(
  "@expo-google-fonts/fredoka/600SemiBold/Fredoka_600SemiBold.ttf",
);

/**
 * The same drawing always gives the same bytes: no font of the machine is used. After a change here raise
 * `recipes.picture` in cache.ts, or old pictures stay.
 */
export async function render(svg: string, frame: Frame): Promise<Buffer> {
  const { width, format, quality, portrait } = frame;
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
  return format === "png"
    ? picture.png({ palette: true, colours: 96, effort: 7 }).toBuffer()
    : picture.jpeg({ quality, trellisQuantisation: true, optimiseCoding: true }).toBuffer();
}
