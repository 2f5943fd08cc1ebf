// Finds sentences that have moved within a lesson since the last commit. Flash cards and unfinished lessons refer to
// sentences by their position.

import { spawnSync } from "node:child_process";
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, relative } from "node:path";
import { fileURLToPath, pathToFileURL } from "node:url";
import type {
  Conversation,
  GrammarLesson,
  VerbLesson,
  VocabularyLesson,
} from "../../course/lesson-format.ts";
import { type SourceKind, sourceFile } from "../compilable-lessons.ts";
import { vocabularyEntriesOf } from "../compile/vocabulary-lesson.ts";
import { lessonSource } from "../lesson-source.ts";
import { grammarExamples } from "./grammar-lesson.ts";

type Source = GrammarLesson | VocabularyLesson | Conversation | VerbLesson;

export async function changedPositionFaults(kind: SourceKind, number: number): Promise<string[]> {
  if (kind === "story") return [];
  const [before, now] = [await committedLesson(kind, number), await lessonSource<Source>(kind, number)];
  if (!before || !now) return [];
  const moved = changedPositionFault(textsOf(before), textsOf(now));
  return moved ? [`${kind}/${number}, ${moved}`] : [];
}

/**
 * Returns a fault for the first text of `before` that has another position in `now`, or null. Corrected texts are no
 * fault, because they keep their position.
 */
export function changedPositionFault(before: readonly string[], now: readonly string[]): string | null {
  const index = before.findIndex((text, index) => now[index] !== text && now.includes(text));
  return index < 0
    ? null
    : `entry ${index + 1}: "${before[index]}" must stay in this place, or learners' flash cards show another; put new ones at the end`;
}

function textsOf(lesson: Source): string[] {
  if ("words" in lesson) return vocabularyEntriesOf(lesson).map(({ foreign }) => foreign);
  if ("sections" in lesson) return grammarExamples(lesson).map(([foreign]) => foreign);
  return ("lines" in lesson ? lesson.lines : lesson.sentences).map(([foreign]) => foreign);
}

/**
 * Returns the lesson as it was in the last commit. Returns null if the lesson is new or unchanged, or if there is no
 * git history.
 */
async function committedLesson(kind: SourceKind, number: number): Promise<Source | null> {
  const file = sourceFile(kind, number);
  changed ??= git("diff --name-only --relative HEAD -- .")?.split("\n") ?? [];
  const text = changed.includes(relative(course, file)) && git(`show HEAD:./${relative(course, file)}`);
  if (!text) return null;
  const folder = mkdtempSync(join(tmpdir(), "committed-"));
  const own = pathToFileURL(file);
  const copy = join(folder, "lesson.mts");
  writeFileSync(
    copy,
    text.replace(/(?<=from ")\.[^"]+/g, (address) => new URL(address, own).href),
  );
  try {
    return (await import(pathToFileURL(copy).href)).default;
  } finally {
    rmSync(folder, { recursive: true });
  }
}

const course = fileURLToPath(new URL("../../course", import.meta.url));
let changed: string[] | undefined;

function git(words: string): string | null {
  const { status, stdout } = spawnSync("git", words.split(" "), { cwd: course, encoding: "utf8" });
  return status === 0 ? stdout : null;
}
