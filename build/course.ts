import { existsSync, readdirSync, statSync } from "node:fs";
import { fileURLToPath, pathToFileURL } from "node:url";
import { type ModuleKey, moduleKeys } from "../app/addresses.ts";
import type { GrammarLesson, VocabularyLesson } from "../course/forms.ts";
import type { BlockLessonContent, LessonContent } from "../course/records.ts";
import { compileBlockLesson, compileExercisePage } from "./compile/block.ts";
import { blockPages } from "./compile/block-pages.ts";
import { compileBlockPractice } from "./compile/block-practice.ts";
import type { CompiledLesson } from "./compile/lesson.ts";
import { compileVocabularyLesson } from "./compile/vocab.ts";
import { commonMedia } from "./media/common.ts";
import type { Wish } from "./media/wish.ts";

// The course as the app and the media maker see it: everything here is made from the lesson sources in `course/`.

/** The lesson's record, or null when its source is not written yet. */
export async function lessonContent<Module extends ModuleKey>(
  module: Module,
  number: number,
): Promise<LessonContent[Module] | null> {
  return ((await compiledLesson(module, number))?.content as LessonContent[Module]) ?? null;
}

/** What the media file at an address of the course holds: "block/12/sounds/sound3.mp3", "screens/block12.jpg". */
export async function wishOf(path: string): Promise<Wish | null> {
  const shared = commonMedia.get(path);
  if (shared) return shared;
  const [, module, number] = /^(?:screens\/)?([a-z]+)\/?(\d+)[./]/.exec(path) ?? [];
  if (!moduleKeys.includes(module as ModuleKey)) return null;
  return (await compiledLesson(module as ModuleKey, Number(number)))?.media.get(path) ?? null;
}

/** Every media file that the written lessons and their screens need, by its address. */
export async function allMedia(): Promise<Map<string, Wish>> {
  const lessons = await Promise.all(
    writtenLessons().map(([module, number]) => compiledLesson(module, number)),
  );
  return new Map([...commonMedia, ...lessons.flatMap((lesson) => [...lesson!.media])]);
}

/** Every lesson that can be compiled, exercise pages among them. */
export function writtenLessons(): [module: ModuleKey, number: number][] {
  return moduleKeys.flatMap((module) => {
    const numbers = readdirSync(sourceFolder, { withFileTypes: true }).some((entry) => entry.name === module)
      ? readdirSync(`${sourceFolder}${module}`).flatMap((file) => /^(\d+)\.ts$/.exec(file)?.[1] ?? [])
      : [];
    const pages = module === "block" ? [...blockPages].filter(([, page]) => isWritten(page.gathers)) : [];
    const practice = module === "block" ? [0] : [];
    return [...practice, ...numbers.map(Number), ...pages.map(([number]) => number)]
      .sort((one, other) => one - other)
      .map((number): [ModuleKey, number] => [module, number]);
  });
}

export async function compiledLesson(module: ModuleKey, number: number): Promise<CompiledLesson | null> {
  if (module === "block" && number === 0) {
    const pages = [...blockPages].filter(([, page]) => page.kind !== "lesson");
    const written = await Promise.all(pages.map(([number]) => compiledLesson("block", number)));
    return compileBlockPractice(
      written.flatMap((page) => (page ? [page.content as BlockLessonContent] : [])),
    );
  }
  if (module === "block") {
    const page = blockPages.get(number);
    if (page?.kind === "quiz") {
      const lessons = await Promise.all(
        page.gathers.map((lesson) => lessonSource<GrammarLesson>("block", lesson)),
      );
      return lessons.every((lesson) => lesson !== null) ? compileExercisePage(number, page, lessons) : null;
    }
    const lesson = await lessonSource<GrammarLesson>("block", number);
    return page && lesson ? compileBlockLesson(number, page, lesson) : null;
  }
  if (module === "vocab") {
    const lesson = await lessonSource<VocabularyLesson>("vocab", number);
    return lesson && compileVocabularyLesson(number, lesson);
  }
  return null;
}

const sourceFolder = fileURLToPath(new URL("../course/", import.meta.url));
const sourceFile = (module: ModuleKey, number: number) => `${sourceFolder}${module}/${number}.ts`;
const isWritten = (lessons: number[]) =>
  lessons.length > 0 && lessons.every((lesson) => existsSync(sourceFile("block", lesson)));

/** The source as it stands now: an edited file is read again. */
export async function lessonSource<Source>(module: ModuleKey, number: number): Promise<Source | null> {
  const file = sourceFile(module, number);
  const edited = statSync(file, { throwIfNoEntry: false })?.mtimeMs;
  if (!edited) return null;
  return (await import(/* @vite-ignore */ `${pathToFileURL(file)}?${edited}`)).default;
}
