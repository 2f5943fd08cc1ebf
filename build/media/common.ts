/*
 * Builds, once when the module loads, one read-only map from the address of a shared media file to
 * the wish it is made from; no media is made here. Names of effects and music and the texts of the
 * tips come from other modules, picture lines from the two tables below. A tip's recording and its
 * pictures belong together by number alone: 8 gives common/tips8.mp3, common/slide8.png and
 * common/slide8b.png, so a new tip needs a line in the slide table too. If two entries share an
 * address, the later one wins.
 */
import { tipSlides } from "../../course/tips.ts";
import { effectNames } from "./tones/effects.ts";
import { musicNames } from "./tones/music.ts";
import type { Wish } from "./wish.ts";

// Media that belong to no lesson: what lesson pages and the home screen share.

const pictures: Record<string, string> = {
  // Home screen: the modules, the kinds of verb lessons, the mixed practice
  "common/square1.jpg": "boy:write | class",
  "common/square2.jpg": "red-apple cat",
  "common/square3.jpg": "woman:talk!'¡Hola!' man:wave!'¡Hola!' | cafe",
  "common/square4.jpg": "girl:sing+microphone | party",
  "common/square5.jpg": "girl:jump | park",
  "common/square6.jpg": "woman:walk | mountains",
  "common/square7.jpg": "man:read+book | home",
  "common/square8.jpg": "trophy",
  "common/square5a.jpg": "man:cook | kitchen",
  "common/square5b.jpg": "puzzle-piece",
  "common/square5c.jpg": "train | station",
  "common/square5d.jpg": "key",
  "common/square5e.jpg": "woman:walk+backpack | road",
  "screens/vocab0.jpg": "apple cat house",
  "screens/verb0.jpg": "man:run woman:jump | park",
  // Tutorials
  "common/tutBlock.jpg": "woman:write | study",
  "common/tutVocab.jpg": "cat dog",
  "common/tutConvo.jpg": "woman:talk!'¿Qué tal?' man:listen | park",
  "common/tutPronun.jpg": "girl:sing+microphone",
  "common/tutVerb.jpg": "girl:swim",
  "common/tutEndings.jpg": "puzzle-piece",
};

/** What the tip slides of `tipSlides` are about. */
const slidePictures: Record<number, string> = {
  1: "girl:think>red-apple",
  2: "woman:point+mobile-phone",
  3: "man woman",
  4: "gear",
  5: "books",
  6: "man:read+book | study",
  7: "card-index-dividers",
  8: "turtle",
  9: "gear",
  10: "boy:point+book | class",
  11: "grandpa:talk boy:listen | class",
  12: "pencil",
  13: "3 red-apple",
  14: "gear",
  15: "woman:talk!'¿Qué tal?' man:listen | park",
  16: "man:listen+headphones",
};

/**
 * Both tables go through here, so squares, tutorials and slides are all drawn for the same use.
 */
const picture = (line: string): Wish => ({ kind: "picture", line, use: "lesson" });
/**
 * The line break becomes a space so that the words around it stay apart: "one<br>two" is spoken as
 * "one two". Only this exact spelling is replaced; other markup would reach the voice.
 */
const tip = (text: string): Wish => ({
  kind: "speech",
  language: "en",
  text: text.replaceAll("<br>", " "),
  voice: "woman",
  speed: "fast",
});

/** What each file holds, by its address. */
export const commonMedia: ReadonlyMap<string, Wish> = new Map<string, Wish>([
  ...effectNames.map((name): [string, Wish] => [`common/${name}.mp3`, { kind: "effect", name }]),
  ...musicNames.map((name): [string, Wish] => [`common/${name}.mp3`, { kind: "music", name }]),
  ...Object.entries(tipSlides).map(([number, text]): [string, Wish] => [
    `common/tips${number}.mp3`,
    tip(text),
  ]),
  ...Object.entries(pictures).map(([path, line]): [string, Wish] => [path, picture(line)]),
  // Wide and narrow screens show the same picture.
  ...Object.entries(slidePictures).flatMap(([number, line]): [string, Wish][] => [
    [`common/slide${number}.png`, picture(line)],
    [`common/slide${number}b.png`, picture(line)],
  ]),
]);
