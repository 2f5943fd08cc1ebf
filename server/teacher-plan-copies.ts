// Members whose plans have the same title share one plan. Each member has a copy, which may also contain
// entries only for this member.

import { formatPlanEntry, type TeacherPlan, type TeacherPlanEntry } from "../app/progress/teacher-plan.ts";
import { plainText } from "../app/ui/course-text.tsx";
import type { Account } from "./accounts.ts";
import { withSpacedCommas } from "./learner-record.ts";
import { sanitizePlanText } from "./teacher-plan-changes.ts";

/** For members without a plan, `plan` has no entries. */
export interface MemberPlan {
  member: Account;
  plan: TeacherPlan;
}

export const defaultPlanTitle = (name: string) =>
  withSpacedCommas(`Lesson plan for ${sanitizePlanText(name)}`);

export const planTitleOrEmpty = ({ plan }: MemberPlan) =>
  plan.entries.length > 0 ? plainText(plan.title) : "";

export const formatMemberNames = (planned: readonly Pick<MemberPlan, "member">[]) =>
  new Intl.ListFormat("en").format(planned.map(({ member }) => member.name));

export const otherMembersWithPlan = (
  plan: TeacherPlan,
  group: readonly MemberPlan[],
  holder: Account,
): MemberPlan[] => copiesOfPlan(plan, group, holder).filter(({ member }) => member.id !== holder.id);

export function copiesOfPlan(
  plan: TeacherPlan,
  planned: readonly MemberPlan[],
  holder: Account,
): MemberPlan[] {
  // The default title contains the member's name, and two members may have the same name. So these plans are
  // never shared.
  if (plan.title === defaultPlanTitle(holder.name)) return [];
  return planned.filter(({ plan: theirs }) => theirs.entries.length > 0 && theirs.title === plan.title);
}

/**
 * Returns a unique key for each entry: its text and a number, because a plan may contain the same text twice.
 */
function keysOf(entries: readonly TeacherPlanEntry[]): string[] {
  const counts = new Map<string, number>();
  return entries.map((entry) => {
    const text = formatPlanEntry(entry);
    const count = counts.get(text) ?? 0;
    counts.set(text, count + 1);
    return `${text}|${count}`;
  });
}

function withoutEntries(
  entries: readonly TeacherPlanEntry[],
  isOut: (key: string) => boolean,
): TeacherPlanEntry[] {
  const keys = keysOf(entries);
  return entries.filter((_, index) => !isOut(keys[index]!));
}

/**
 * Adds the entries of `theirs` that are missing in `entries` and that `isWanted` accepts. Each is inserted
 * after the same entry as in `theirs`.
 */
function addMissingEntries(
  entries: readonly TeacherPlanEntry[],
  theirs: readonly TeacherPlanEntry[],
  isWanted: (key: string, entry: TeacherPlanEntry) => boolean,
): TeacherPlanEntry[] {
  const merged = [...entries];
  const keys = keysOf(entries);
  let next = 0;
  for (const [theirIndex, key] of keysOf(theirs).entries()) {
    const entry = theirs[theirIndex]!;
    const index = keys.indexOf(key);
    if (index >= 0) next = index + 1;
    else if (isWanted(key, entry)) {
      keys.splice(next, 0, key);
      merged.splice(next++, 0, entry);
    }
  }
  return merged;
}

interface PlanChange {
  before: TeacherPlan;
  after: TeacherPlan;
  changed?: { from: TeacherPlanEntry; to: TeacherPlanEntry } | undefined;
}

/** Applies a change to another member's copy of the plan. */
export function withPlanChange(theirs: TeacherPlan, { before, after, changed }: PlanChange): TeacherPlan {
  const renewed = (entries: readonly TeacherPlanEntry[]) =>
    entries.map((entry) =>
      changed && formatPlanEntry(entry) === formatPlanEntry(changed.from) ? changed.to : entry,
    );
  const [had, have] = [renewed(before.entries), renewed(theirs.entries)];
  const [hadKeys, haveKeys] = [new Set(keysOf(had)), new Set(keysOf(have))];
  const shared = withoutEntries(after.entries, (key) => hadKeys.has(key) && !haveKeys.has(key));
  return { title: after.title, entries: addMissingEntries(shared, have, (key) => !hadKeys.has(key)) };
}

/** Returns the entries that only this member's copy contains. Returns none if nobody else has the plan. */
export function memberOnlyEntries(
  plan: TeacherPlan,
  others: readonly MemberPlan[],
): ReadonlySet<TeacherPlanEntry> {
  if (others.length === 0) return new Set();
  const known = new Set(others.flatMap(({ plan }) => keysOf(plan.entries)));
  const keys = keysOf(plan.entries);
  return new Set(plan.entries.filter((_, index) => !known.has(keys[index]!)));
}

export function mergeNotesAndLinks(
  entries: readonly TeacherPlanEntry[],
  before: readonly TeacherPlanEntry[],
): TeacherPlanEntry[] {
  return addMissingEntries(entries, before, (_, { kind }) => kind === "note" || kind === "link");
}

/** Adds a number to the title if another plan has the same one. */
export function unusedPlanTitle(title: string, taken: readonly string[]): string {
  let free = title;
  for (let number = 2; taken.includes(free); number++) free = `${title} ${number}`;
  return free;
}
