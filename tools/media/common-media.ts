import { lessonIntroTips } from "../../course/tips.ts";
import type { MediaRecipe } from "./media-recipe.ts";
import { commonPictures } from "./pictures/common-pictures.ts";
import { effectNames } from "./tones/effects.ts";
import { musicNames } from "./tones/music.ts";

const spokenTip = (text: string): MediaRecipe => ({
  kind: "speech",
  language: "en",
  text: text.replaceAll("<br>", " "),
  voice: "narrator",
  speed: "fast",
});

/**
 * The recipes of the effects, music, spoken tips and pictures that the app's screens share. The key is the path in the
 * address: "common/tips1.mp3".
 */
export const commonMedia: ReadonlyMap<string, MediaRecipe> = new Map<string, MediaRecipe>([
  ...effectNames.map((name): [string, MediaRecipe] => [`common/${name}.mp3`, { kind: "effect", name }]),
  ...musicNames.map((name): [string, MediaRecipe] => [`common/${name}.mp3`, { kind: "music", name }]),
  ...Object.entries(lessonIntroTips).map(([number, text]): [string, MediaRecipe] => [
    `common/tips${number}.mp3`,
    spokenTip(text),
  ]),
  ...commonPictures,
]);
