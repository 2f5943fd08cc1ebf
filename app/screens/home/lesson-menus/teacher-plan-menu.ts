import { captionWithVerb, type MenuItem, standaloneCaption } from "../../../../course/map/menus.ts";
import { parseTeacherPlan } from "../../../progress/teacher-plan.ts";
import { plainText } from "../../../ui/formatted-text.tsx";

export interface TeacherPlanMenu {
  title: string;
  parts: readonly PlanPart[];
}

/**
 * The text of notes and links may contain tags such as `<b>`. The `title` is "" for lessons that stand under
 * no title.
 */
export type PlanPart =
  | { kind: "lessons"; title: string; items: readonly MenuItem[] }
  | { kind: "note"; text: string }
  | { kind: "link"; text: string; address: string | null };

export function teacherPlanMenuFromText(text: string | null): TeacherPlanMenu | null {
  if (!text) return null;
  const { title, entries } = parseTeacherPlan(text);
  const parts: PlanPart[] = [];
  let section: MenuItem[] | null = null;
  const beginSection = (title: string) => {
    section = [];
    parts.push({ kind: "lessons", title, items: section });
    return section;
  };
  for (const entry of entries) {
    if (entry.kind === "lesson") {
      const { lesson } = entry;
      // In menus, the title of the row says what an exercise page is about. A teacher's plan has no such title, so
      // the caption includes it.
      const caption = lesson.parts === "quizOnly" ? standaloneCaption(lesson.key) : captionWithVerb(lesson);
      (section ?? beginSection("")).push({ lesson, caption });
    } else if (entry.kind === "section") {
      beginSection(plainText(entry.text));
    } else {
      const { kind, text } = entry;
      parts.push(kind === "note" ? { kind, text } : { kind, text, address: webAddressIn(text) });
      section = null;
    }
  }
  return { title: plainText(title), parts };
}

/** Returns the address in bold: "https://example.org" for "Sounds <b>https://example.org</b>". */
function webAddressIn(line: string): string | null {
  const [, , bold = ""] = /<(b|strong)>(.*?)<\/\1>/.exec(line) ?? [];
  const address = plainText(bold).trim();
  return /^https?:\/\/[^\s/]/i.test(address) ? address : null;
}
