import type { ContentItem, StoryContent, StoryListEntry } from "../course/lesson-content.ts";
import type { Story } from "../course/lesson-format.ts";
import { storyOrder } from "../course/map/story-levels.ts";
import { mediaOfStory, standaloneLines, storyListEntry, storyTitleAndLines } from "./compile/story.ts";
import { lessonSource } from "./lesson-source.ts";
import type { MediaRecipe } from "./media/media-recipe.ts";

const storySource = (number: number) => lessonSource<Story>("story", number);

async function mapStories<Part>(part: (number: number, story: Story) => Part): Promise<Part[]> {
  const stories = await Promise.all(storyOrder.map(storySource));
  return stories.flatMap((story, index) => (story ? [part(storyOrder[index]!, story)] : []));
}

export const storyList = (): Promise<StoryListEntry[]> => mapStories(storyListEntry);

export async function storyContent(number: number): Promise<StoryContent | null> {
  const story = await storySource(number);
  return story && storyTitleAndLines(story);
}

export const mediaOfAllStories = async (): Promise<[address: string, MediaRecipe][]> =>
  (await mapStories(mediaOfStory)).flat();

export const standaloneStorySentences = (): Promise<[number: number, ContentItem[]][]> =>
  mapStories((number, story) => [number, standaloneLines(number, story).map(({ sentence }) => sentence)]);

export async function spanishStoryTexts(number: number): Promise<string[]> {
  const story = await storySource(number);
  return story ? [story.title, ...story.lines].map(([foreign]) => foreign) : [];
}

export async function storyMediaRecipe(path: string): Promise<MediaRecipe | undefined> {
  const [, number] = /^extra\/story\/[a-zA-Z]+(\d+)[-.]/.exec(path) ?? [];
  const story = number && (await storySource(Number(number)));
  return story ? new Map(mediaOfStory(Number(number), story)).get(path) : undefined;
}
