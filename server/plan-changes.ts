import { isTeacherPlan } from "../app/progress/account-fields.ts";
import type { PlanEntry, PlanText } from "../app/progress/teacher-plan.ts";
import { plainText } from "../app/ui/course-text.tsx";
import { findLesson } from "../course/map.ts";

// What a teacher's forms make of a plan.

interface Changed {
  plan: PlanText;
  /** Where the next new entries go, after new ones came. */
  at?: number;
  /** The entry that was changed, moved, or came up where one went. */
  entry?: number;
}

/** `at`: the place for new entries. A text says why nothing is changed. */
export function changedPlan(plan: PlanText, form: URLSearchParams, at: number): Changed | string {
  const { title, entries } = plan;
  const [action = "", place = ""] = (form.get("do") ?? "").split(" ");
  const from = Number(place);
  const entry = entries[from];
  const add = (...added: PlanEntry[]): Changed => ({
    plan: { title, entries: entries.toSpliced(at, 0, ...added) },
    at: at + added.length,
  });
  const move = (to: number): Changed => {
    if (!entry || !entries[to]) return { plan };
    return { plan: { title, entries: entries.toSpliced(from, 1).toSpliced(to, 0, entry) }, entry: to };
  };
  switch (action) {
    case "rename": {
      const text = asMarkup(form.get("text") ?? "");
      return text ? { plan: { title: titleFrom(text), entries } } : "A plan needs a title.";
    }
    case "up":
      return move(from - 1);
    case "down":
      return move(from + 1);
    case "remove":
      return { plan: { title, entries: entries.filter((_, at) => at !== from) }, entry: from };
    case "change": {
      if (!entry || entry.kind === "lesson") return { plan };
      const changed = entryFrom(entry.kind, form);
      if (typeof changed === "string") return changed;
      return { plan: { title, entries: entries.with(from, changed) }, entry: from };
    }
    case "lessons": {
      const lessons = form.getAll("lesson").flatMap((key) => findLesson(key) ?? []);
      return lessons.length > 0
        ? add(...lessons.map((lesson) => ({ kind: "lesson", lesson }) as const))
        : "Choose at least one lesson.";
    }
    case "section":
    case "note":
    case "link": {
      const added = entryFrom(action, form);
      return typeof added === "string" ? added : add(added);
    }
    case "clear":
      return { plan: { title, entries: [] } };
    default:
      return { plan };
  }
}

/** So long that no plan passes for an empty one. */
const titleFrom = (text: string) => (isTeacherPlan(text) ? text : `Your lesson plan: ${text}`);

function entryFrom(kind: "section" | "note" | "link", form: URLSearchParams): PlanEntry | string {
  const text = asMarkup(form.get("text") ?? "");
  if (kind !== "link") return text ? { kind, text } : "Write something first.";
  const address = webAddress(form.get("address") ?? "");
  if (!address) return "That is no address of a web page. One looks like this: www.example.org/songs";
  return { kind, text: `${text} <b>${asMarkup(address)}</b>`.trim() };
}

/** As people type it: without "https://". */
function webAddress(typed: string): string | null {
  const text = typed.trim();
  const full = /^https?:/i.test(text) ? text : `https://${text}`;
  if (!URL.canParse(full)) return null;
  const { href, hostname, username } = new URL(full);
  // A comma or an upright line would cut the plan.
  return hostname.includes(".") && !username ? href.replaceAll(",", "%2C").replaceAll("|", "%7C") : null;
}

/** A link's text and address, as they were typed. */
export function linkParts(text: string): { text: string; address: string } {
  const [, before = text, address = ""] = /^(.*?)<b>(.*)<\/b>$/.exec(text) ?? [];
  return { text: plainText(before).trim(), address: plainText(address) };
}

/** A typed text as course markup that says just that. What would begin another entry, or another kind of one, goes. */
export function asMarkup(typed: string): string {
  const line = typed.replace(/[|\s]+/g, " ").replace(/^[ !%@]+/, "");
  return line.trim().replaceAll("&", "&amp;").replaceAll("<", "&lt;").replaceAll(">", "&gt;");
}
