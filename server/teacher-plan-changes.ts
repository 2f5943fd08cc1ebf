import { countsAsTeacherPlan } from "../app/progress/path-choice.ts";
import {
  formatPlanEntry,
  parseTeacherPlan,
  type TeacherPlan,
  type TeacherPlanEntry,
} from "../app/progress/teacher-plan.ts";
import { plainText } from "../app/ui/course-text.tsx";
import { findLesson } from "../course/lessons.ts";

export interface PlanFormResult {
  plan: TeacherPlan;
  /** The index after the entries that were just added, where the next ones will go. Undefined if nothing was added. */
  nextInsertionIndex?: number;
  /** The entry to scroll to: the one that was changed or moved, or the one behind a removed entry. */
  scrollIndex?: number;
  removed?: TeacherPlanEntry;
  changed?: { from: TeacherPlanEntry; to: TeacherPlanEntry };
  /**
   * Set when a teacher gives an entry of one member's plan to all members: the same plan without this entry.
   * Compared with it, the entry counts as added, and so goes into the other plans.
   */
  before?: TeacherPlan;
}

export const planChangedMessage = "Somebody else changed this plan meanwhile. Have a look at it first.";

/** Returns the changed plan, or a message that says why nothing was changed. */
export function applyPlanForm(
  plan: TeacherPlan,
  form: URLSearchParams,
  insertionIndex: number,
): PlanFormResult | string {
  const { title, entries } = plan;
  const [action = "", shownIndex = ""] = (form.get("do") ?? "").split(" ");
  // Finds the entry by its text: another teacher may have changed the plan since the page was loaded.
  const from = currentIndex(entries, form.get("entry"), Number(shownIndex));
  const entry = entries[from];
  const after = form.get("after");
  const addIndex =
    after === "" ? entries.length : currentIndex(entries, after, insertionIndex - 1) + 1 || insertionIndex;
  const add = (...added: TeacherPlanEntry[]): PlanFormResult => ({
    plan: { title, entries: entries.toSpliced(addIndex, 0, ...added) },
    nextInsertionIndex: addIndex + added.length,
  });
  /**
   * Moves an entry up or down by one place. A section title takes its whole section along, past the whole
   * neighboring section.
   */
  const move = (isUp: boolean): PlanFormResult => {
    if (!entry) return { plan };
    const end = endIndexOfPlanPart(entries, from);
    const next = isSectionTitle(entry) ? endIndexOfPlanPart(entries, end) : Math.min(end + 1, entries.length);
    const [start, middle, stop] = isUp
      ? [startIndexOfPartBefore(entries, from), from, end]
      : [from, end, next];
    const moved = [...entries.slice(middle, stop), ...entries.slice(start, middle)];
    const to = isUp ? start : start + stop - middle;
    return { plan: { title, entries: entries.toSpliced(start, stop - start, ...moved) }, scrollIndex: to };
  };
  if (from < 0 && ["up", "down", "remove", "spread"].includes(action)) return planChangedMessage;
  switch (action) {
    case "rename": {
      const text = sanitizePlanText(form.get("text") ?? "");
      return text ? { plan: { title: planTitle(text), entries } } : "A plan needs a title.";
    }
    case "up":
      return move(true);
    case "down":
      return move(false);
    case "remove":
      if (!entry) return { plan };
      return { plan: { title, entries: entries.toSpliced(from, 1) }, scrollIndex: from, removed: entry };
    case "spread":
      return { plan, scrollIndex: from, before: { title, entries: entries.toSpliced(from, 1) } };
    case "restore": {
      const [removed] = parseTeacherPlan(`|${form.get("removed")}`).entries;
      const again =
        removed && (removed.kind === "lesson" ? removed : parseEntry(removed.kind, formFieldsOf(removed)));
      if (!again || typeof again === "string") return { plan };
      const back = Math.min(Number(shownIndex) || 0, entries.length);
      return { plan: { title, entries: entries.toSpliced(back, 0, again) }, scrollIndex: back };
    }
    case "change": {
      // If another teacher has removed the entry, the typed text is added as a new one.
      const shown = entry ?? parseTeacherPlan(`|${form.get("entry")}`).entries[0];
      if (!shown || shown.kind === "lesson") return { plan };
      const changed = parseEntry(shown.kind, form);
      if (typeof changed === "string") return changed;
      const to = entry ? from : Math.min(Number(shownIndex) || 0, entries.length);
      const after = { title, entries: entries.toSpliced(to, entry ? 1 : 0, changed) };
      return { plan: after, scrollIndex: to, changed: { from: shown, to: changed } };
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
      const added = parseEntry(action, form);
      return typeof added === "string" ? added : add(added);
    }
    default:
      return { plan };
  }
}

const isSectionTitle = (entry: TeacherPlanEntry | undefined) => entry?.kind === "section";

/**
 * Returns the index behind the entries that move together: a single entry, or a section title with all entries
 * up to the next section title.
 */
export function endIndexOfPlanPart(entries: readonly TeacherPlanEntry[], from: number): number {
  if (!isSectionTitle(entries[from])) return Math.min(from + 1, entries.length);
  const next = entries.findIndex((entry, index) => index > from && isSectionTitle(entry));
  return next < 0 ? entries.length : next;
}

function startIndexOfPartBefore(entries: readonly TeacherPlanEntry[], end: number): number {
  if (!isSectionTitle(entries[end])) return Math.max(0, end - 1);
  return Math.max(0, entries.slice(0, end).findLastIndex(isSectionTitle));
}

/**
 * Finds an entry that the page showed at `shownIndex`. Returns the index of the nearest entry with the same text,
 * or -1 if it was removed.
 */
function currentIndex(
  entries: readonly TeacherPlanEntry[],
  shown: string | null,
  shownIndex: number,
): number {
  if (shown === null) return shownIndex;
  const indexes = entries.flatMap((entry, index) => (formatPlanEntry(entry) === shown ? [index] : []));
  return indexes.sort((one, other) => Math.abs(one - shownIndex) - Math.abs(other - shownIndex))[0] ?? -1;
}

/** Lengthens a short title, because apps ignore very short plans. */
const planTitle = (text: string) => (countsAsTeacherPlan(text) ? text : `Your lesson plan: ${text}`);

function parseEntry(kind: "section" | "note" | "link", form: URLSearchParams): TeacherPlanEntry | string {
  const text = sanitizePlanText(form.get("text") ?? "");
  if (kind !== "link") return text ? { kind, text } : "Write something first.";
  const address = completeWebAddress(form.get("address") ?? "");
  if (!address) return "That is no address of a web page. One looks like this: www.example.org/songs";
  return { kind, text: `${text} <b>${sanitizePlanText(address)}</b>`.trim() };
}

function completeWebAddress(typed: string): string | null {
  const text = typed.trim();
  const full = /^https?:/i.test(text) ? text : `https://${text}`;
  if (!URL.canParse(full)) return null;
  const { href, hostname, username } = new URL(full);
  // Commas and "|" are separators in stored plans.
  return hostname.includes(".") && !username ? href.replaceAll(",", "%2C").replaceAll("|", "%7C") : null;
}

function formFieldsOf({ kind, text }: Exclude<TeacherPlanEntry, { kind: "lesson" }>): URLSearchParams {
  return new URLSearchParams(kind === "link" ? parsePlanLink(text) : { text: plainText(text) });
}

/** Splits a stored link, such as "Songs <b>https://example.org/songs</b>". */
export function parsePlanLink(text: string): { text: string; address: string } {
  const [, before = text, address = ""] = /^(.*?)<b>(.*)<\/b>$/.exec(text) ?? [];
  return { text: plainText(before).trim(), address: plainText(address) };
}

/**
 * Prepares a typed text for a stored plan: removes characters that would begin a new entry or change its kind,
 * and escapes HTML.
 */
export function sanitizePlanText(typed: string): string {
  const line = typed.replace(/[|\s]+/g, " ").replace(/^[ !%@]+/, "");
  return line.trim().replaceAll("&", "&amp;").replaceAll("<", "&lt;").replaceAll(">", "&gt;");
}
