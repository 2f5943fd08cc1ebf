/*
 * Turns a story into its text, its entry in the story list, its media recipes and the sentences it
 * lends to the language practice. The list entry builds on the same cleaned lines as the text, and
 * the media recipes include the recordings made for the lent sentences, so content and files agree
 * on their addresses.
 */
import type {
  ContentItem,
  StoryContent,
  StoryListEntry,
  TranslationPair,
} from "../../course/lesson-content.ts";
import type { Story } from "../../course/lesson-format.ts";
import { storyLevelOf } from "../../course/map/story-levels.ts";
import type { MediaRecipe, PictureRecipe, SpeechRecipe } from "../media/media-recipe.ts";
import { speakerOfFigure } from "../media/pictures/speaker-of-figure.ts";
import { voiceOf } from "../media/speech/voices.ts";
import { spokenText } from "./source-markup.ts";

export function storyTitleAndLines({ title: [foreign, english], lines }: Story): StoryContent {
  // An English title without closing punctuation gets a full stop here. The list entry reads its
  // title straight from the story and therefore shows it without one.
  const title: TranslationPair = [foreign, /[.!?…]$/.test(english) ? english : `${english}.`];
  return [title, ...lines].map(([foreign, english]) => [
    withTypographicMarks(foreign),
    withTypographicMarks(english),
  ]);
}

const withTypographicMarks = (text: string) => text.replaceAll("'", "’").replaceAll("...", "…");

export function storyListEntry(number: number, story: Story): StoryListEntry {
  const [, ...lines] = storyTitleAndLines(story);
  return {
    number,
    level: storyLevelOf(number),
    title: withTypographicMarks(story.title[1]),
    length: story.length,
    teaser: storyTeaser(lines.map(([, english]) => english).join(" ")),
    steps: lines.length + 1,
  };
}

const longestTeaser = 241;
const ending = "...";

export function storyTeaser(text: string): string {
  const room = longestTeaser - ending.length;
  // With 241 characters less three for the dots, the cut falls on the last space at index 238 or
  // before, so no word is split. A comma or full stop left at the end is then removed, while "!"
  // and "?" stay.
  const opening = text.slice(0, text.lastIndexOf(" ", room));
  return opening.replace(/[\s.,;:…“]+$/, "") + ending;
}

export function mediaOfStory(number: number, story: Story): [address: string, MediaRecipe][] {
  const picture = (use: PictureRecipe["use"], line = story.picture): MediaRecipe => ({
    kind: "picture",
    line,
    use,
  });
  // Without a "|" this is undefined, and the default parameter of `picture` then supplies the
  // whole picture line.
  const background = /\|.*/.exec(story.picture)?.[0];
  return [
    [`extra/story/thumb${number}.jpg`, picture("thumbnail")],
    [pictureOf(number), picture("lesson")],
    [`extra/story/storyB${number}.jpg`, picture("background", background)],
    ...standaloneLines(number, story).flatMap(({ recordings }) => recordings),
  ];
}

const pictureOf = (number: number) => `extra/story/story${number}.png`;

/** Returns the lines that make sense alone. The language practice asks them. */
export function standaloneLines(number: number, { lines, voice }: Story) {
  const teller = voice ? voiceOf(speakerOfFigure(voice)) : undefined;
  return lines.flatMap(([foreign, english, options], index) => {
    if (!options?.alone) return [];
    // Skipped lines count too, so marking one more line as alone doesn't rename the recordings of
    // the others.
    const line = index + 1;
    const said = { ...spokenText(foreign), voice: teller ?? ((number + line) % 2 === 0 ? "woman" : "man") };
    const fast = `extra/story/fast${number}-${line}.mp3`;
    const slow = `extra/story/slow${number}-${line}.mp3`;
    const recordings: [address: string, SpeechRecipe][] = [
      [fast, { kind: "speech", ...said, speed: "fast" }],
      [slow, { kind: "speech", ...said, speed: "slow" }],
    ];
    const media = { picture: `/${pictureOf(number)}`, fast: `/${fast}`, slow: `/${slow}` };
    const sentence: ContentItem = { kind: "sentence", foreign, english, ...media };
    return { sentence, recordings };
  });
}
