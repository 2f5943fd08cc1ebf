import { containsTeacherPlan } from "../../app/progress/learning-path-choice.ts";
import {
  formatPlanEntry,
  parseTeacherPlan,
  type TeacherPlan,
  type TeacherPlanEntry,
} from "../../app/progress/teacher-plan.ts";
import { plainText } from "../../app/ui/formatted-text.tsx";
import { findLessonWithKey } from "../../course/lessons.ts";
import { withSpacedCommas } from "../accounts/learner-record.ts";

/** The first word in the value of a button on the plan's page. */
export type PlanAction =
  | "rename"
  | "up"
  | "down"
  | "remove"
  | "restore"
  | "spread"
  | "change"
  | "lessons"
  | "section"
  | "note"
  | "link"
  | "share"
  | "take"
  | "clear"
  | "return";

/** Returns the words of the pressed button's value: ["up", "4"]. */
export const pressedButton = (form: URLSearchParams) =>
  (form.get("do") ?? "").split(" ") as [action: PlanAction, ...more: string[]];

export interface ChangedPlan {
  plan: TeacherPlan;
  /** The index after the entries that were just added, where the next ones will go. Undefined if nothing was added. */
  nextInsertionIndex?: number;
  /** The entry to scroll to: the one that was changed or moved, or the one behind a removed entry. */
  scrollIndex?: number;
  removed?: TeacherPlanEntry;
  changed?: { from: TeacherPlanEntry; to: TeacherPlanEntry };
  /**
   * The plan without the added entry. Set when a teacher gives an entry of one member's plan to the other members,
   * too: their plans then get the difference between this plan and the changed one.
   */
  before?: TeacherPlan;
}

export const planChangedMeanwhileMessage =
  "Somebody else changed this plan meanwhile. Have a look at it first.";

/** Returns the changed plan, or a message that says why nothing was changed. */
export function applyPlanForm(
  plan: TeacherPlan,
  form: URLSearchParams,
  insertionIndex: number,
): ChangedPlan | string {
  const { entries } = plan;
  // The number after the action is the index at which the page showed the entry.
  const [action, shownIndex = ""] = pressedButton(form);
  const index = currentIndex(entries, form.get("entry"), Number(shownIndex));
  const entry = entries[index];
  const withEntries = (changed: readonly TeacherPlanEntry[]) => ({ title: plan.title, entries: changed });
  const add = (...added: TeacherPlanEntry[]): ChangedPlan => {
    // The text of the entry to add after, or of the section to add to, or "" to add at the end.
    const after = form.get("after");
    const before = currentIndex(entries, after, insertionIndex - 1);
    const start =
      after === "" ? entries.length : before < 0 ? insertionIndex : endIndexOfEntryOrSection(entries, before);
    const longer = withEntries(entries.toSpliced(start, 0, ...added));
    return { plan: longer, nextInsertionIndex: start + added.length };
  };
  const addBack = (missing: TeacherPlanEntry): ChangedPlan => {
    const start = Math.min(Number(shownIndex) || 0, entries.length);
    return { plan: withEntries(entries.toSpliced(start, 0, missing)), scrollIndex: start };
  };
  if (index < 0 && ["up", "down", "remove", "spread"].includes(action)) return planChangedMeanwhileMessage;
  switch (action) {
    case "rename": {
      const text = sanitizePlanText(form.get("text") ?? "");
      return text ? { plan: { title: planTitle(text), entries } } : "A plan needs a title.";
    }
    case "up": {
      if (!entry) return { plan };
      const previous = startIndexOfEntryOrSectionBefore(entries, index);
      const moved = moveUp(entries, index, endIndexOfEntryOrSection(entries, index), previous);
      return { plan: withEntries(moved), scrollIndex: previous };
    }
    case "down": {
      if (!entry) return { plan };
      // Moves the entry or section below up, which has the same result.
      const next = endIndexOfEntryOrSection(entries, index);
      const end = isSectionTitle(entry)
        ? endIndexOfEntryOrSection(entries, next)
        : Math.min(next + 1, entries.length);
      return { plan: withEntries(moveUp(entries, next, end, index)), scrollIndex: index + end - next };
    }
    case "remove":
      if (!entry) return { plan };
      return { plan: withEntries(entries.toSpliced(index, 1)), scrollIndex: index, removed: entry };
    case "spread":
      return { plan, scrollIndex: index, before: withEntries(entries.toSpliced(index, 1)) };
    case "restore": {
      const removed = removedEntryIn(form);
      return removed ? addBack(removed) : { plan };
    }
    case "change": {
      const from = entry ?? parseTeacherPlan(`|${form.get("entry")}`).entries[0];
      if (!from || from.kind === "lesson") return { plan };
      const to = typedEntry(from.kind, form);
      if (typeof to === "string") return to;
      const changed = { from, to };
      // If another teacher has removed the entry, the typed text is added as a new one.
      if (!entry) return { ...addBack(to), changed };
      return { plan: withEntries(entries.with(index, to)), scrollIndex: index, changed };
    }
    case "lessons": {
      const lessons = form.getAll("lesson").flatMap((key) => findLessonWithKey(key) ?? []);
      return lessons.length > 0
        ? add(...lessons.map((lesson) => ({ kind: "lesson", lesson }) as const))
        : "Choose at least one lesson.";
    }
    case "section":
    case "note":
    case "link": {
      const added = typedEntry(action, form);
      return typeof added === "string" ? added : add(added);
    }
    default:
      return { plan };
  }
}

const isSectionTitle = (entry: TeacherPlanEntry | undefined) => entry?.kind === "section";

export function endIndexOfEntryOrSection(entries: readonly TeacherPlanEntry[], from: number): number {
  return isSectionTitle(entries[from])
    ? endIndexOfSection(entries, from)
    : Math.min(from + 1, entries.length);
}

/** `from` is the index of the section's title, or -1 for the entries before the first section. */
function endIndexOfSection(entries: readonly TeacherPlanEntry[], from: number): number {
  const next = entries.findIndex((entry, index) => index > from && isSectionTitle(entry));
  return next < 0 ? entries.length : next;
}

/** Returns where the teacher goes on adding after entries were moved: at the end of the same section. */
export function insertionIndexAfterMove(
  before: readonly TeacherPlanEntry[],
  index: number,
  after: readonly TeacherPlanEntry[],
): number {
  const section = before.slice(0, index).findLast(isSectionTitle);
  return endIndexOfSection(after, section ? after.indexOf(section) : -1);
}

function startIndexOfEntryOrSectionBefore(entries: readonly TeacherPlanEntry[], end: number): number {
  if (!isSectionTitle(entries[end])) return Math.max(0, end - 1);
  return Math.max(0, entries.slice(0, end).findLastIndex(isSectionTitle));
}

/** Moves the entries between `start` and `end` up in the plan. The first one gets the index `to`. */
const moveUp = (entries: readonly TeacherPlanEntry[], start: number, end: number, to: number) =>
  entries.toSpliced(start, end - start).toSpliced(to, 0, ...entries.slice(start, end));

/**
 * Returns where an entry is now, or -1. Another teacher may have moved it since the page showed it at `shownIndex`.
 * If several entries have its text, returns the nearest one.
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
const planTitle = (text: string) => (containsTeacherPlan(text) ? text : `Your lesson plan: ${text}`);

/** Returns the entry that the teacher typed, or a message if something is missing or wrong. */
function typedEntry(kind: "section" | "note" | "link", form: URLSearchParams): TeacherPlanEntry | string {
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
  // Replaces commas and "|", because they are separators in stored plans.
  return hostname.includes(".") && !username ? href.replaceAll(",", "%2C").replaceAll("|", "%7C") : null;
}

/** Returns the entry to restore. Its text comes from the browser, so it is checked like a typed one. */
function removedEntryIn(form: URLSearchParams): TeacherPlanEntry | undefined {
  const [removed] = parseTeacherPlan(`|${form.get("removed")}`).entries;
  if (!removed || removed.kind === "lesson") return removed;
  const fields = removed.kind === "link" ? splitPlanLink(removed.text) : { text: plainText(removed.text) };
  const checked = typedEntry(removed.kind, new URLSearchParams(fields));
  return typeof checked === "string" ? undefined : checked;
}

/** Splits a stored link, such as "Songs <b>https://example.org/songs</b>". */
export function splitPlanLink(text: string): { text: string; address: string } {
  const [, before = text, address = ""] = /^(.*?)<b>(.*)<\/b>$/.exec(text) ?? [];
  return { text: plainText(before).trim(), address: plainText(address) };
}

/**
 * Prepares a typed text for a stored plan: removes characters that would begin a new entry or change its kind,
 * adds a blank after each comma, and escapes HTML.
 */
export function sanitizePlanText(typed: string): string {
  const line = typed.replace(/[|\s]+/g, " ").replace(/^[ !%@]+/, "");
  return withSpacedCommas(line).replaceAll("&", "&amp;").replaceAll("<", "&lt;").replaceAll(">", "&gt;");
}
