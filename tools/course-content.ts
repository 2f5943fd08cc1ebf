import { setImmediate } from "node:timers/promises";
import { type ModuleKey, moduleKeys } from "../course/modules.ts";
import type { LessonContent, MediaList } from "../course/records.ts";
import { borrowedSentencesOf } from "./borrowed-sentences.ts";
import { knownWords } from "./compile/known-words.ts";
import { LookAlikes, withLookAlikes } from "./compile/look-alikes.ts";
import type { Lessons } from "./compile/search-index.ts";
import { compiledLesson, compiledLessonsOf } from "./compiled-lessons.ts";
import { conversationHeardIn } from "./conversations.ts";
import { commonMedia } from "./media/common-media.ts";
import { contentMark } from "./media/media-file.ts";
import { pronunciationMedia } from "./media/pronunciation-recordings.ts";
import type { Wish } from "./media/wish.ts";
import { cachedBySources } from "./source-cache.ts";
import { storyMedia, storyWish } from "./stories.ts";
import { translatedLessons } from "./translate/translated-records.ts";
import { hasLessonsToPlay, writtenLessons } from "./written-lessons.ts";

// The course as the app and the media maker see it, a lesson or a file at a time.

/** The lesson's record, or null when its source is not written yet. */
export async function lessonContent<Module extends ModuleKey>(
  module: Module,
  number: number,
): Promise<LessonContent[Module] | null> {
  const content = (await compiledLesson(module, number))?.content as LessonContent[Module] | undefined;
  if (!content || module === "convo") return content ?? null;
  const whole = "borrowed" in content ? { ...content, borrowed: await borrowedSentencesOf(number) } : content;
  const found = await lookAlikes();
  return cachedBySources(`${module}${number} with look-alikes`, [whole, found], () =>
    withLookAlikes(module, whole, found),
  );
}

async function lookAlikes(): Promise<LookAlikes> {
  const lessons = (await Promise.all([lessonsOf("vocab"), lessonsOf("block")])).flatMap((of) => [
    ...of.values(),
  ]);
  return cachedBySources("look-alikes", lessons, () => new LookAlikes(knownWords(lessons)));
}

/** All that a device needs to go through the lesson without a network. */
export async function lessonMedia(module: ModuleKey, number: number): Promise<MediaList | null> {
  const content = await lessonContent(module, number);
  if (!content) return null;
  // Of the music the device keeps what it has played.
  const common = [...commonMedia].flatMap(([path, { kind }]) => (kind === "music" ? [] : [path]));
  const own = [`${module}/${number}/images/background.png`, `screens/${module}${number}.jpg`];
  // A practice draws from too many lessons to take all their media along.
  const shown = mediaIn(number > 0 ? content : { cover: content.cover });
  return mediaList([...own, ...common, ...shown]);
}

const mediaAddress = /(?<=")\/([^"?]+\.(?:mp3|jpg|png))(?=")/g;

const mediaIn = (record: object) =>
  [...JSON.stringify(record).matchAll(mediaAddress)].map(([, path]) => path!);

/**
 * The text of a record, in which recordings and pictures are named with the mark of their content:
 * "/block/12/sounds/sound5.mp3?4f2a81". No cache takes a file of another version for them.
 */
export async function recordText(record: object): Promise<string> {
  const media = new Map((await mediaAt(mediaIn(record))).map(({ path, address }) => [path, address]));
  return JSON.stringify(record).replace(mediaAddress, (plain, path) => media.get(path) ?? plain);
}

export async function mediaList(paths: Iterable<string>): Promise<MediaList> {
  return Object.fromEntries((await mediaAt(paths)).map(({ address, mark }) => [address, mark]));
}

/** The files at these paths, as far as there are such files, each with the one address by which the app asks for it. */
async function mediaAt(paths: Iterable<string>): Promise<{ path: string; address: string; mark: string }[]> {
  const wishes = await Promise.all(
    [...new Set(paths)].map(async (path) => [path, await wishOf(path)] as const),
  );
  const media: Awaited<ReturnType<typeof mediaAt>> = [];
  for (const [path, wish] of wishes) {
    // A mark may take a millisecond, and a practice needs thousands: the server answers others in between.
    await setImmediate();
    if (!wish) continue;
    const mark = contentMark(wish);
    media.push({ path, address: isNamedByRecords(path, wish) ? `/${path}?${mark}` : `/${path}`, mark });
  }
  return media;
}

/** Screens put the addresses of all other files together by themselves, and know no marks. */
const isNamedByRecords = (path: string, { kind }: Wish) =>
  kind === "speech" || /^\w+\/\d+\/images\/(?!background)|^convo\/images\//.test(path);

/** What the media file at an address of the course holds: "block/12/sounds/sound3.mp3", "screens/block12.jpg". */
export async function wishOf(path: string): Promise<Wish | null> {
  const shared = commonMedia.get(path) ?? pronunciationMedia.get(path) ?? (await storyWish(path));
  if (shared) return shared;
  const [, recording] = /^convo\/audio\/(\w+)\.mp3$/.exec(path) ?? [];
  const [, module, number] = recording
    ? ["", "convo", await conversationHeardIn(recording)]
    : (/^(?:screens\/|convo\/images\/)?([a-z]+)\/?(\d+)[AB]?[./]/.exec(path) ?? []);
  if (!number || !moduleKeys.includes(module as ModuleKey)) return null;
  return (await compiledLesson(module as ModuleKey, Number(number)))?.media.get(path) ?? null;
}

/** Every media file that the written lessons, the stories and their screens need, by its address. */
export async function allMedia(): Promise<Map<string, Wish>> {
  const lessons = await Promise.all(
    writtenLessons().map(([module, number]) => compiledLesson(module, number)),
  );
  return new Map([
    ...commonMedia,
    ...pronunciationMedia,
    ...(await storyMedia()),
    ...lessons.flatMap((lesson) => [...lesson!.media]),
  ]);
}

/** The written lessons of a module, without its combined practice. */
export async function lessonsOf<Module extends ModuleKey>(
  module: Module,
): Promise<Lessons<LessonContent[Module]>> {
  if (!hasLessonsToPlay) return translatedLessons(module);
  const lessons = await compiledLessonsOf(module);
  return new Map([...lessons].map(([number, { content }]) => [number, content]));
}
