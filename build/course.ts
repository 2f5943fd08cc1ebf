import { type ModuleKey, moduleKeys } from "../course/modules.ts";
import type { LessonContent, MediaList } from "../course/records.ts";
import { knownWords } from "./compile/known-words.ts";
import { LookAlikes, withLookAlikes } from "./compile/look-alikes.ts";
import type { Lessons } from "./compile/search.ts";
import { compiledLesson, compiledLessonsOf } from "./compiled.ts";
import { conversationHeardIn } from "./conversations.ts";
import { borrowedBy } from "./loans.ts";
import { madeOf } from "./made-of.ts";
import { markOf } from "./media/cache.ts";
import { commonMedia } from "./media/common.ts";
import { pronunciationMedia } from "./media/pronunciation.ts";
import type { Wish } from "./media/wish.ts";
import { storyMedia, storyWish } from "./stories.ts";
import { translatedLessons } from "./translate/records.ts";
import { isPlayed, writtenLessons } from "./written.ts";

// The course as the app and the media maker see it, a lesson or a file at a time.

/** The lesson's record, or null when its source is not written yet. */
export async function lessonContent<Module extends ModuleKey>(
  module: Module,
  number: number,
): Promise<LessonContent[Module] | null> {
  const content = (await compiledLesson(module, number))?.content as LessonContent[Module] | undefined;
  if (!content || module === "convo") return content ?? null;
  const whole = "borrowed" in content ? { ...content, borrowed: await borrowedBy(number) } : content;
  const found = await lookAlikes();
  return madeOf(`${module}${number} with look-alikes`, [whole, found], () =>
    withLookAlikes(module, whole, found),
  );
}

async function lookAlikes(): Promise<LookAlikes> {
  const lessons = (await Promise.all([lessonsOf("vocab"), lessonsOf("block")])).flatMap((of) => [
    ...of.values(),
  ]);
  return madeOf("look-alikes", lessons, () => new LookAlikes(knownWords(lessons)));
}

/** All that a device needs to go through the lesson without a network. */
export async function lessonMedia(module: ModuleKey, number: number): Promise<MediaList | null> {
  const lesson = await compiledLesson(module, number);
  if (!lesson) return null;
  // Of the music the device keeps what it has played.
  const common = [...commonMedia].flatMap(([path, { kind }]) => (kind === "music" ? [] : [path]));
  const own = [...lesson.media.keys(), ...common];
  // Lessons show much of what stands in other folders. A practice draws from too many to take them all along.
  const shown = number > 0 ? mediaIn(await lessonContent(module, number)) : [];
  return mediaList([...own, ...shown]);
}

function mediaIn(content: object | null): string[] {
  const addresses = JSON.stringify(content).matchAll(/"\/([^"]+\.(?:mp3|jpg|png))"/g);
  return [...addresses].map(([, path]) => path!);
}

export async function mediaList(paths: Iterable<string>): Promise<MediaList> {
  const list: MediaList = {};
  for (const path of paths) {
    const wish = await wishOf(path);
    if (wish) list[`/${path}`] = markOf(wish);
  }
  return list;
}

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
  if (!isPlayed) return translatedLessons(module);
  const lessons = await compiledLessonsOf(module);
  return new Map([...lessons].map(([number, { content }]) => [number, content]));
}
