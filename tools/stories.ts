import type { Story } from "../course/lesson-format.ts";
import { storyOrder } from "../course/map/story-levels.ts";
import type { Item, StoryContent, StoryEntry } from "../course/records.ts";
import { linesAlone, mediaOf, storyEntry, storySteps } from "./compile/story.ts";
import { lessonSource } from "./lesson-source.ts";
import type { Wish } from "./media/wish.ts";

// The stories of the reading practice, made from their sources.

const storySource = (number: number) => lessonSource<Story>("story", number);

/** What each story that is written gives. */
async function ofEach<Part>(part: (number: number, story: Story) => Part): Promise<Part[]> {
  const stories = await Promise.all(storyOrder.map(storySource));
  return stories.flatMap((story, index) => (story ? [part(storyOrder[index]!, story)] : []));
}

export const storyList = (): Promise<StoryEntry[]> => ofEach(storyEntry);

export async function storyContent(number: number): Promise<StoryContent | null> {
  const story = await storySource(number);
  return story && storySteps(story);
}

export const storyMedia = async (): Promise<[address: string, Wish][]> => (await ofEach(mediaOf)).flat();

/** What the language practice may ask of each story, by its number. */
export const storySentences = (): Promise<[number: number, Item[]][]> =>
  ofEach((number, story) => [number, linesAlone(number, story).map(({ sentence }) => sentence)]);

/** What a story says in the course language; nothing when it is not written. */
export async function storyTexts(number: number): Promise<string[]> {
  const story = await storySource(number);
  return story ? [story.title, ...story.lines].map(([foreign]) => foreign) : [];
}

/** The picture or recording of a story at this address. */
export async function storyWish(path: string): Promise<Wish | undefined> {
  const [, number] = /^extra\/story\/[a-zA-Z]+(\d+)[-.]/.exec(path) ?? [];
  const story = number && (await storySource(Number(number)));
  return story ? new Map(mediaOf(Number(number), story)).get(path) : undefined;
}
