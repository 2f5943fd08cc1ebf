import type { Story } from "../../course/lesson-format.ts";
import { levelOf } from "../../course/map/story-levels.ts";
import type { Item, StoryContent, StoryEntry, Translated } from "../../course/records.ts";
import { speakerOfFigure } from "../media/pictures/conversation-speaker.ts";
import { voiceOf } from "../media/speech/voices.ts";
import type { PictureWish, SpeechWish, Wish } from "../media/wish.ts";
import { spoken } from "./source-markup.ts";

/** What the reader shows, step by step: the title first, in both languages. */
export function storySteps({ title: [foreign, english], lines }: Story): StoryContent {
  const title: Translated = [foreign, /[.!?…]$/.test(english) ? english : `${english}.`];
  return [title, ...lines].map(([foreign, english]) => [printed(foreign), printed(english)]);
}

/** Authors type what their keyboards have. */
const printed = (text: string) => text.replaceAll("'", "’").replaceAll("...", "…");

export function storyEntry(number: number, story: Story): StoryEntry {
  const [, ...lines] = storySteps(story);
  return {
    number,
    level: levelOf(number),
    title: printed(story.title[1]),
    length: story.length,
    teaser: teaserOf(lines.map(([, english]) => english).join(" ")),
    steps: lines.length + 1,
  };
}

const longestTeaser = 241;
const ending = "...";

/** The opening, up to a whole word: 180 to 241 characters. */
export function teaserOf(text: string): string {
  const room = longestTeaser - ending.length;
  const opening = text.slice(0, text.lastIndexOf(" ", room));
  return opening.replace(/[\s.,;:…“]+$/, "") + ending;
}

/** The story's media by their addresses: its pictures in the list, above the text and behind the page, and recordings. */
export function mediaOf(number: number, story: Story): [address: string, Wish][] {
  const picture = (use: PictureWish["use"], line = story.picture): Wish => ({ kind: "picture", line, use });
  const place = /\|.*/.exec(story.picture)?.[0];
  return [
    [`extra/story/thumb${number}.jpg`, picture("thumbnail")],
    [pictureOf(number), picture("lesson")],
    [`extra/story/storyB${number}.jpg`, picture("background", place)],
    ...linesAlone(number, story).flatMap(({ recordings }) => recordings),
  ];
}

const pictureOf = (number: number) => `extra/story/story${number}.png`;

/** Its lines that say something by themselves, as sentences of a lesson, each with what its recordings say. */
export function linesAlone(number: number, { lines, voice }: Story) {
  const teller = voice ? voiceOf(speakerOfFigure(voice)) : undefined;
  return lines.flatMap(([foreign, english, options], index) => {
    if (!options?.alone) return [];
    const line = index + 1;
    const said = { ...spoken(foreign), voice: teller ?? ((number + line) % 2 === 0 ? "woman" : "man") };
    const fast = `extra/story/fast${number}-${line}.mp3`;
    const slow = `extra/story/slow${number}-${line}.mp3`;
    const recordings: [address: string, SpeechWish][] = [
      [fast, { kind: "speech", ...said, speed: "fast" }],
      [slow, { kind: "speech", ...said, speed: "slow" }],
    ];
    const media = { picture: `/${pictureOf(number)}`, fast: `/${fast}`, slow: `/${slow}` };
    const sentence: Item = { kind: "sentence", foreign, english, ...media };
    return { sentence, recordings };
  });
}
