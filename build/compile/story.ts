import type { Story } from "../../course/forms.ts";
import { levelOf } from "../../course/map/story.ts";
import type { StoryContent, StoryEntry, Translated } from "../../course/records.ts";
import type { PictureWish, Wish } from "../media/wish.ts";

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

/** The story's pictures by their addresses: in the list, above the text, and behind the page. */
export function picturesOf(number: number, { picture: line }: Story): [address: string, Wish][] {
  const picture = (use: PictureWish["use"], shown = line): Wish => ({ kind: "picture", line: shown, use });
  const place = /\|.*/.exec(line)?.[0];
  return [
    [`extra/story/thumb${number}.jpg`, picture("thumbnail")],
    [`extra/story/story${number}.png`, picture("lesson")],
    [`extra/story/storyB${number}.jpg`, picture("background", place)],
  ];
}
