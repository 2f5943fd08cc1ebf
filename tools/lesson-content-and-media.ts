/*
 * Finishes compiled lessons for use, and finds the recipe and content hash for each media address.
 * A lesson's content gets its borrowed sentences and the real words close to its answers, and is
 * cached until one of these parts is replaced. The media functions collect addresses from the
 * content's JSON, look up a recipe for each, and hash it. Those hashes then go into the lesson's
 * addresses or into a list for offline use.
 */
import { setImmediate } from "node:timers/promises";
import type { LessonContentByModule, MediaHashes } from "../course/lesson-content.ts";
import { type ModuleKey, moduleKeys } from "../course/modules.ts";
import { borrowedSentencesOf } from "./borrowed-sentence-compiler.ts";
import { compilableLessons, courseLanguageHasLessons } from "./compilable-lessons.ts";
import {
  RealWordsCloseToAnswers,
  withRealWordsCloseToAnswers,
} from "./compile/real-words-close-to-answers.ts";
import type { LessonsByNumber } from "./compile/search-index.ts";
import { existingSpanishWords } from "./compile/spanish-words-for-judging-answers.ts";
import { compiledLesson, compiledLessonsOfModule } from "./compiled-lessons.ts";
import { conversationOfRecording } from "./conversations.ts";
import { cachedBySources } from "./in-memory-cache.ts";
import { mediaHash } from "./media/cache.ts";
import { commonMedia } from "./media/common-media.ts";
import type { MediaRecipe } from "./media/media-recipe.ts";
import { pronunciationRecordings } from "./media/pronunciation-recordings.ts";
import { mediaOfAllStories, storyMediaRecipe } from "./stories.ts";
import { translatedLessonContents } from "./translate/translated-lesson-contents.ts";

export async function lessonContent<Module extends ModuleKey>(
  module: Module,
  number: number,
): Promise<LessonContentByModule[Module] | null> {
  const content = (await compiledLesson(module, number))?.content as
    | LessonContentByModule[Module]
    | undefined;
  // Conversations are returned as compiled, and need none of the additions below.
  if (!content || module === "convo") return content ?? null;
  const borrowed = "borrowed" in content ? await borrowedSentencesOf(number) : null;
  const realWordsCloseToAnswers = await compiledRealWordsCloseToAnswers();
  // The borrowed sentences are listed one by one, so the content is rebuilt when any of them is
  // replaced, even if the lesson itself stays the same.
  return cachedBySources(
    `${module}${number} with real words close to answers`,
    [content, realWordsCloseToAnswers, ...(borrowed ?? [])],
    () =>
      withRealWordsCloseToAnswers(
        module,
        borrowed ? { ...content, borrowed } : content,
        realWordsCloseToAnswers,
      ),
  );
}

async function compiledRealWordsCloseToAnswers(): Promise<RealWordsCloseToAnswers> {
  // Uses the contents without the additions of `lessonContent`. That function waits for this one,
  // so calling it here would never end.
  const lessons = (
    await Promise.all([lessonContentsOfModule("vocab"), lessonContentsOfModule("block")])
  ).flatMap((of) => [...of.values()]);
  return cachedBySources(
    "real words close to answers",
    lessons,
    () => new RealWordsCloseToAnswers(existingSpanishWords(lessons)),
  );
}

export async function lessonMediaForOffline(module: ModuleKey, number: number): Promise<MediaHashes | null> {
  const content = await lessonContent(module, number);
  if (!content) return null;
  // Leaves out music, because browsers keep it when they play it.
  const common = [...commonMedia].flatMap(([path, { kind }]) => (kind === "music" ? [] : [path]));
  // Added by hand, as the content needn't mention them. Paths without a recipe drop out later, and
  // so do duplicates.
  const own = [`${module}/${number}/images/background.png`, `screens/${module}${number}.jpg`];
  // Lists only the cover of a combined practice. The media of all its lessons would be too much to download.
  const shown = mediaPathsIn(number > 0 ? content : { cover: content.cover });
  return mediaHashesAt([...own, ...common, ...shown]);
}

/**
 * Matches an address only between quotes. The slash belongs to the match but not to the group, so
 * "/block/12/sounds/sound5.mp3" gives a path without it. Addresses that already have a hash
 * contain a question mark and don't match.
 */
const mediaAddress = /(?<=")\/([^"?]+\.(?:mp3|jpg|png))(?=")/g;

const mediaPathsIn = (content: object) =>
  [...JSON.stringify(content).matchAll(mediaAddress)].map(([, path]) => path!);

/**
 * Adds content hashes to the addresses of media files, so that caches never return an outdated file:
 * "/block/12/sounds/sound5.mp3?4f2a81".
 */
export async function jsonWithMediaHashes(content: object): Promise<string> {
  const media = new Map(
    (await mediaFilesAt(mediaPathsIn(content))).map(({ path, address }) => [path, address]),
  );
  // Replaces the match together with its slash, which the new address brings again. An address
  // without a recipe stays as it was.
  return JSON.stringify(content).replace(mediaAddress, (plain, path) => media.get(path) ?? plain);
}

export async function mediaHashesAt(paths: Iterable<string>): Promise<MediaHashes> {
  // The keys are the addresses as lessons spell them, with the hash at the end where
  // `isNamedInLessons` is true.
  return Object.fromEntries((await mediaFilesAt(paths)).map(({ address, hash }) => [address, hash]));
}

async function mediaFilesAt(
  paths: Iterable<string>,
): Promise<{ path: string; address: string; hash: string }[]> {
  const recipes = await Promise.all(
    [...new Set(paths)].map(async (path) => [path, await mediaRecipeAt(path)] as const),
  );
  const media: Awaited<ReturnType<typeof mediaFilesAt>> = [];
  for (const [path, recipe] of recipes) {
    // Lets the server answer other requests in between, because a combined practice needs thousands of hashes.
    await setImmediate();
    if (!recipe) continue;
    const hash = mediaHash(recipe);
    // "block/12/images/background.png" keeps its plain address, while "block/12/sounds/sound5.mp3"
    // gets its hash added.
    media.push({ path, address: isNamedInLessons(path, recipe) ? `/${path}?${hash}` : `/${path}`, hash });
  }
  return media;
}

/** Whether lessons contain the address of a file. Such addresses end with a content hash. */
const isNamedInLessons = (path: string, { kind }: MediaRecipe) =>
  kind === "speech" || /^\w+\/\d+\/images\/(?!background)|^convo\/images\//.test(path);

/**
 * Returns the recipe of the file at an address such as "block/12/sounds/sound3.mp3" or "screens/block12.jpg". Null if
 * there is none.
 */
export async function mediaRecipeAt(path: string): Promise<MediaRecipe | null> {
  // Shared files come first, since the patterns below could take their paths for those of a
  // lesson.
  const shared = commonMedia.get(path) ?? pronunciationRecordings.get(path) ?? (await storyMediaRecipe(path));
  if (shared) return shared;
  // The conversation of such a recording is looked up by the recording's name, not read from the
  // path.
  const [, recording] = /^convo\/audio\/(\w+)\.mp3$/.exec(path) ?? [];
  // Both "block/12/sounds/sound3.mp3" and "screens/block12.jpg" give "block" and "12". Without a
  // match, both stay undefined and the result is null.
  const [, module, number] = recording
    ? ["", "convo", await conversationOfRecording(recording)]
    : (/^(?:screens\/|convo\/images\/)?([a-z]+)\/?(\d+)[AB]?[./]/.exec(path) ?? []);
  // The pattern accepts any lowercase word, so the module still has to be a known one.
  if (!number || !moduleKeys.includes(module as ModuleKey)) return null;
  return (await compiledLesson(module as ModuleKey, Number(number)))?.media.get(path) ?? null;
}

export async function allMediaRecipes(): Promise<Map<string, MediaRecipe>> {
  const lessons = await Promise.all(
    compilableLessons().map(([module, number]) => compiledLesson(module, number)),
  );
  // If a path occurs twice, the later entry wins, so recipes of lessons come before shared ones.
  // `mediaRecipeAt` prefers the shared ones, so the two agree only while no path is in both.
  return new Map([
    ...commonMedia,
    ...pronunciationRecordings,
    ...(await mediaOfAllStories()),
    ...lessons.flatMap((lesson) => [...lesson!.media]),
  ]);
}

export async function lessonContentsOfModule<Module extends ModuleKey>(
  module: Module,
): Promise<LessonsByNumber<LessonContentByModule[Module]>> {
  // Without lessons written for the course language, the contents come from translation. Callers
  // get a map by lesson number either way.
  if (!courseLanguageHasLessons) return translatedLessonContents(module);
  const lessons = await compiledLessonsOfModule(module);
  return new Map([...lessons].map(([number, { content }]) => [number, content]));
}
