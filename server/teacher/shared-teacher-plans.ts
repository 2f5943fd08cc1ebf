// Members whose plans have the same title share one plan. Each member has a copy, which may also contain
// entries only for this member. A change to one copy is also made in the others. For example:
//
//   Ana's copy: lesson 1, "Well done, Ana"
//   Tom's copy: "Read more, Tom", lesson 1
//
// If the teacher adds lesson 2 at the end of Ana's copy, Tom's becomes "Read more, Tom", lesson 1, lesson 2.

import { formatPlanEntry, type TeacherPlan, type TeacherPlanEntry } from "../../app/progress/teacher-plan.ts";
import { plainText } from "../../app/ui/formatted-text.tsx";
import type { Account } from "../accounts/accounts.ts";
import { sanitizePlanText } from "./teacher-plan-changes.ts";

/** For members without a plan, `plan` has no entries. */
export interface MemberPlan {
  member: Account;
  plan: TeacherPlan;
}

export const defaultPlanTitle = (name: string) => `Lesson plan for ${sanitizePlanText(name)}`;

export const planTitleOrEmpty = ({ plan }: MemberPlan) =>
  plan.entries.length > 0 ? plainText(plan.title) : "";

export const formatMemberNames = (planned: readonly Pick<MemberPlan, "member">[]) =>
  new Intl.ListFormat("en").format(planned.map(({ member }) => member.name));

export function membersWithPlan(
  plan: TeacherPlan,
  group: readonly MemberPlan[],
  holder: Account,
): MemberPlan[] {
  // The default title contains the member's name, and two members may have the same name. So these plans are
  // never shared.
  if (plan.title === defaultPlanTitle(holder.name)) return [];
  return group.filter(({ plan: theirs }) => theirs.entries.length > 0 && theirs.title === plan.title);
}

export const otherMembersWithPlan = (
  plan: TeacherPlan,
  group: readonly MemberPlan[],
  holder: Account,
): MemberPlan[] => membersWithPlan(plan, group, holder).filter(({ member }) => member.id !== holder.id);

/** Returns a unique key for each entry, although a plan may contain the same text twice. */
function keysOf(entries: readonly TeacherPlanEntry[]): string[] {
  const counts = new Map<string, number>();
  return entries.map((entry) => {
    const text = formatPlanEntry(entry);
    const count = counts.get(text) ?? 0;
    counts.set(text, count + 1);
    return `${text}|${count}`;
  });
}

function filterByKey(
  entries: readonly TeacherPlanEntry[],
  isWanted: (key: string) => boolean,
): TeacherPlanEntry[] {
  const keys = keysOf(entries);
  return entries.filter((_, index) => isWanted(keys[index]!));
}

/**
 * Adds the entries of `theirs` that `entries` lacks and `isWanted` accepts. Each goes behind the entry that
 * it follows in `theirs`.
 */
export function addMissingEntries(
  entries: readonly TeacherPlanEntry[],
  theirs: readonly TeacherPlanEntry[],
  isWanted: (key: string, entry: TeacherPlanEntry) => boolean = () => true,
): TeacherPlanEntry[] {
  const merged = [...entries];
  const keys = keysOf(entries);
  let insertAt = 0;
  for (const [theirIndex, key] of keysOf(theirs).entries()) {
    const entry = theirs[theirIndex]!;
    const index = keys.indexOf(key);
    if (index >= 0) insertAt = index + 1;
    else if (isWanted(key, entry)) {
      keys.splice(insertAt, 0, key);
      merged.splice(insertAt++, 0, entry);
    }
  }
  return merged;
}

interface PlanChange {
  before: TeacherPlan;
  after: TeacherPlan;
  changed?: { from: TeacherPlanEntry; to: TeacherPlanEntry } | undefined;
}

/** Makes the change from `before` to `after` also in `theirs`, another member's copy of the plan. */
export function applyPlanChangeToCopy(
  theirs: TeacherPlan,
  { before, after, changed }: PlanChange,
): TeacherPlan {
  const withChangedText = (entries: readonly TeacherPlanEntry[]) =>
    entries.map((entry) =>
      changed && formatPlanEntry(entry) === formatPlanEntry(changed.from) ? changed.to : entry,
    );
  // Entries are the same if they have the same text. So a changed text is first changed in both copies.
  const theirEntries = withChangedText(theirs.entries);
  const theirKeys = new Set(keysOf(theirEntries));
  const keysBefore = new Set(keysOf(withChangedText(before.entries)));
  const newOrShared = filterByKey(after.entries, (key) => !keysBefore.has(key) || theirKeys.has(key));
  const isOnlyTheirs = (key: string) => !keysBefore.has(key);
  return { title: after.title, entries: addMissingEntries(newOrShared, theirEntries, isOnlyTheirs) };
}

/** Returns the entries that only this member's copy of a shared plan contains. */
export function memberOnlyEntries(
  plan: TeacherPlan,
  others: readonly MemberPlan[],
): ReadonlySet<TeacherPlanEntry> {
  if (others.length === 0) return new Set();
  const theirKeys = new Set(others.flatMap(({ plan }) => keysOf(plan.entries)));
  return new Set(filterByKey(plan.entries, (key) => !theirKeys.has(key)));
}

export function addMissingNotesAndLinks(
  entries: readonly TeacherPlanEntry[],
  theirs: readonly TeacherPlanEntry[],
): TeacherPlanEntry[] {
  return addMissingEntries(entries, theirs, (_, { kind }) => kind === "note" || kind === "link");
}

export function unusedPlanTitle(title: string, taken: readonly string[]): string {
  let free = title;
  for (let number = 2; taken.includes(free); number++) free = `${title} ${number}`;
  return free;
}
