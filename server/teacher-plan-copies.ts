// Members whose plans have the same title share one plan. Each member has a copy, which may also contain
// entries for this member alone.

import { formatPlanEntry, type PlanEntry, type TeacherPlan } from "../app/progress/teacher-plan.ts";
import { plainText } from "../app/ui/course-text.tsx";
import type { Account } from "./accounts.ts";
import { withSpacedCommas } from "./learner-record.ts";
import { escapePlanText } from "./teacher-plan-changes.ts";

/** For members without a plan, `plan` has no entries. */
export interface MemberPlan {
  member: Account;
  plan: TeacherPlan;
}

export const defaultPlanTitle = (name: string) => withSpacedCommas(`Lesson plan for ${escapePlanText(name)}`);

export const planTitleOf = ({ plan }: MemberPlan) => (plan.entries.length > 0 ? plainText(plan.title) : "");

export const formatMemberNames = (planned: readonly Pick<MemberPlan, "member">[]) =>
  new Intl.ListFormat("en").format(planned.map(({ member }) => member.name));

export const otherMembersWithPlan = (
  plan: TeacherPlan,
  group: readonly MemberPlan[],
  owner: Account,
): MemberPlan[] => copiesOfPlan(plan, group, owner).filter(({ member }) => member.id !== owner.id);

export function copiesOfPlan(
  plan: TeacherPlan,
  planned: readonly MemberPlan[],
  owner: Account,
): MemberPlan[] {
  // The default title contains the member's name, and two members may have the same name. So these plans are
  // never shared.
  if (plan.title === defaultPlanTitle(owner.name)) return [];
  return planned.filter(({ plan: theirs }) => theirs.entries.length > 0 && theirs.title === plan.title);
}

/** Adds a number to each entry's text, because a plan may contain the same text twice. */
function keysOf(entries: readonly PlanEntry[]): string[] {
  const counts = new Map<string, number>();
  return entries.map((entry) => {
    const text = formatPlanEntry(entry);
    const count = counts.get(text) ?? 0;
    counts.set(text, count + 1);
    return `${text}|${count}`;
  });
}

function withoutEntries(entries: readonly PlanEntry[], isOut: (key: string) => boolean): PlanEntry[] {
  const keys = keysOf(entries);
  return entries.filter((_, at) => !isOut(keys[at]!));
}

/** Inserts those entries of `theirs` that `isOwn` accepts, each after the entry that it follows there. */
function mergeOwnEntries(
  entries: readonly PlanEntry[],
  theirs: readonly PlanEntry[],
  isOwn: (key: string, entry: PlanEntry) => boolean,
): PlanEntry[] {
  const merged = [...entries];
  const keys = keysOf(entries);
  let next = 0;
  for (const [at, key] of keysOf(theirs).entries()) {
    const entry = theirs[at]!;
    const place = keys.indexOf(key);
    if (place >= 0) next = place + 1;
    else if (isOwn(key, entry)) {
      keys.splice(next, 0, key);
      merged.splice(next++, 0, entry);
    }
  }
  return merged;
}

export interface PlanChange {
  before: TeacherPlan;
  after: TeacherPlan;
  changed?: { from: PlanEntry; to: PlanEntry } | undefined;
}

/** Applies a change to another member's copy of the plan. */
export function withPlanChange(theirs: TeacherPlan, { before, after, changed }: PlanChange): TeacherPlan {
  const renewed = (entries: readonly PlanEntry[]) =>
    entries.map((entry) =>
      changed && formatPlanEntry(entry) === formatPlanEntry(changed.from) ? changed.to : entry,
    );
  const [had, have] = [renewed(before.entries), renewed(theirs.entries)];
  const [hadKeys, haveKeys] = [new Set(keysOf(had)), new Set(keysOf(have))];
  const shared = withoutEntries(after.entries, (key) => hadKeys.has(key) && !haveKeys.has(key));
  return { title: after.title, entries: mergeOwnEntries(shared, have, (key) => !hadKeys.has(key)) };
}

/** If nobody else has the plan, none of its entries counts as personal. */
export function memberOnlyEntries(plan: TeacherPlan, others: readonly MemberPlan[]): ReadonlySet<PlanEntry> {
  if (others.length === 0) return new Set();
  const known = new Set(others.flatMap(({ plan }) => keysOf(plan.entries)));
  const keys = keysOf(plan.entries);
  return new Set(plan.entries.filter((_, at) => !known.has(keys[at]!)));
}

export function mergeNotesAndLinks(entries: readonly PlanEntry[], before: readonly PlanEntry[]): PlanEntry[] {
  return mergeOwnEntries(entries, before, (_, { kind }) => kind === "note" || kind === "link");
}

/** Adds a number to the title if another plan has the same one. */
export function unusedPlanTitle(title: string, taken: readonly string[]): string {
  let free = title;
  for (let number = 2; taken.includes(free); number++) free = `${title} ${number}`;
  return free;
}
