import { captionInPath, type MenuItem } from "../../../course/map/menus.ts";
import { findLesson, type Lesson } from "../../../course/map.ts";
import { plainText } from "../../ui/course-text.tsx";

// A learning path that a teacher has put together on the web: a title, then lessons, notes, links and the
// titles of sections, joined by "|". It comes from the account server as one text.

/** Shorter texts are what an empty plan leaves behind. */
const shortestPlan = 17;

export interface TeacherPlan {
  title: string;
  parts: readonly PlanPart[];
}

/** Texts may hold course markup. Lessons before the first title stand in a section without one. */
export type PlanPart =
  | { kind: "lessons"; title: string; items: readonly MenuItem[] }
  | { kind: "note"; text: string }
  | { kind: "link"; text: string; address: string | null };

const moduleLetters: Record<string, Lesson["module"]> = { w: "block", x: "vocab", y: "convo", z: "verb" };

export function teacherPlanIn(text: string | null): TeacherPlan | null {
  if (!text) return null;
  const [title = "", ...entries] = text.split("|");
  const parts: PlanPart[] = [];
  let section: MenuItem[] | null = null;
  const beginSection = (title: string) => {
    section = [];
    parts.push({ kind: "lessons", title, items: section });
    return section;
  };
  for (const entry of entries) {
    const [, letter, number] = /^!([wxyz])(\d+)$/.exec(entry) ?? [];
    if (letter) {
      const lesson = findLesson(`${moduleLetters[letter]}${Number(number)}`);
      if (lesson) (section ?? beginSection("")).push({ lesson, caption: captionInPath(lesson) });
    } else if (entry.startsWith("%")) {
      parts.push({ kind: "note", text: entry.slice(1) });
      section = null;
    } else if (entry.startsWith("@")) {
      parts.push({ kind: "link", text: entry.slice(1), address: webAddressIn(entry) });
      section = null;
    } else {
      beginSection(entry);
    }
  }
  return { title, parts };
}

export function isTeacherPlan(text: string | null): boolean {
  return (text?.length ?? 0) >= shortestPlan;
}

/** A link line shows its address in bold. Other kinds of address than web pages are not opened. */
function webAddressIn(line: string): string | null {
  const [, , bold = ""] = /<(b|strong)>(.*?)<\/\1>/.exec(line) ?? [];
  const address = plainText(bold).trim();
  return /^https?:\/\/[^\s/]/i.test(address) ? address : null;
}
