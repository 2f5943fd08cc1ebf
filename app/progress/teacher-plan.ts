// Parses and formats a teacher's plan: a title, then lessons, notes, links and section titles.
// "Summer|!w12|%Read this first" has a lesson and a note.

import { findLessonWithKey, type Lesson } from "../../course/lessons.ts";
import { modules } from "../../course/modules.ts";
import { lessonKeyOfPlanEntry } from "./learning-path-choice.ts";

/**
 * A lesson, or a text that the teacher wrote. The text of a link ends with its address: "Songs
 * <b>https://example.org/songs</b>".
 */
export type TeacherPlanEntry =
  { kind: "lesson"; lesson: Lesson } | { kind: "section" | "note" | "link"; text: string };

export interface TeacherPlan {
  title: string;
  entries: readonly TeacherPlanEntry[];
}

const signs = { section: "", note: "%", link: "@" } as const;

export function parseTeacherPlan(text: string): TeacherPlan {
  const [title = "", ...entries] = text.split("|");
  return { title, entries: entries.flatMap(parseEntry) };
}

function parseEntry(entry: string): TeacherPlanEntry[] {
  const key = lessonKeyOfPlanEntry(entry);
  if (key) {
    const lesson = findLessonWithKey(key);
    return lesson ? [{ kind: "lesson", lesson }] : [];
  }
  if (entry.startsWith(signs.note)) return [{ kind: "note", text: entry.slice(1) }];
  if (entry.startsWith(signs.link)) return [{ kind: "link", text: entry.slice(1) }];
  return [{ kind: "section", text: entry }];
}

export function formatTeacherPlan({ title, entries }: TeacherPlan): string {
  return [title, ...entries.map(formatPlanEntry)].join("|");
}

export function formatPlanEntry(entry: TeacherPlanEntry): string {
  if (entry.kind !== "lesson") return signs[entry.kind] + entry.text;
  const { module, number } = entry.lesson;
  return `!${modules[module].planLetter}${number}`;
}
