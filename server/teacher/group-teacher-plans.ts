// Reads and changes the lesson plans of a group's members. The server also keeps each member's earlier plan, so that a
// teacher can bring it back.

import { positionInRecord } from "../../app/progress/learner-record-fields.ts";
import { containsTeacherPlan } from "../../app/progress/learning-path-choice.ts";
import {
  formatPlanEntry,
  formatTeacherPlan,
  parseTeacherPlan,
  type TeacherPlan,
} from "../../app/progress/teacher-plan.ts";
import { plainText } from "../../app/ui/formatted-text.tsx";
import { courseLanguage } from "../../course/course-language.ts";
import type { Account, Accounts } from "../accounts/accounts.ts";
import {
  addMissingEntries,
  addMissingNotesAndLinks,
  applyPlanChangeToCopy,
  defaultPlanTitle,
  type MemberPlan,
  memberOnlyEntries,
  membersWithPlan,
  otherMembersWithPlan,
  unusedPlanTitle,
} from "./shared-teacher-plans.ts";
import type { ChangedPlan } from "./teacher-plan-changes.ts";

const language = courseLanguage;
const field = positionInRecord("teacherPlan");
/** Members load their plan at every login. All lessons of the course fit into it twice. */
const isTooLong = (plan: string) => plan.length > 50_000 || plan.split("|").length > 1000;

const textOf = (plan: TeacherPlan) => (plan.entries.length > 0 ? formatTeacherPlan(plan) : "");

export class GroupTeacherPlans {
  constructor(private readonly accounts: Accounts) {}

  read(groupId: number): MemberPlan[] {
    return this.parsePlans(groupId, this.accounts.fieldValuesInGroup(groupId, language, field));
  }

  private readEarlier(groupId: number): MemberPlan[] {
    return this.parsePlans(groupId, this.accounts.earlierPlansIn(groupId, language));
  }

  private parsePlans(groupId: number, texts: ReadonlyMap<number, string>): MemberPlan[] {
    const plans = new Map<string, TeacherPlan>();
    return this.accounts.membersOf(groupId).map((member) => {
      const text = texts.get(member.id) ?? "";
      if (!containsTeacherPlan(text))
        return { member, plan: { title: defaultPlanTitle(member.name), entries: [] } };
      const plan = plans.get(text) ?? parseTeacherPlan(text);
      plans.set(text, plan);
      return { member, plan };
    });
  }

  /**
   * Changes a member's plan. Also changes the copies that other members have, unless `isMemberOnly`. Returns a
   * message if the plan can't be saved.
   */
  change(
    { member, plan }: MemberPlan,
    group: readonly MemberPlan[],
    { before = plan, plan: after, changed, nextInsertionIndex }: ChangedPlan,
    isMemberOnly: boolean,
  ): string | undefined {
    const earlier = this.readEarlier(member.groupId!);
    if (after.title !== plan.title && otherMembersWithPlan(after, [...group, ...earlier], member).length > 0)
      return "Another plan, or one that was removed, has this title already.";
    const holders = isMemberOnly ? [] : otherMembersWithPlan(plan, group, member);
    const isEmptied = plan.entries.length > 0 && after.entries.length === 0;
    // An empty plan would lose its title. So the whole plan is removed, and the teacher can restore it with its title.
    if (isEmptied && holders.length === 0 && plan.title !== defaultPlanTitle(member.name)) {
      this.remove(member);
      return undefined;
    }
    const added = nextInsertionIndex === undefined ? undefined : after.entries[nextInsertionIndex - 1];
    // While nobody else has the plan, a new note or link is meant for this member only. So it isn't added to
    // earlier copies of the plan.
    const isMemberOnlyNote = holders.length === 0 && (added?.kind === "note" || added?.kind === "link");
    const earlierHolders = isMemberOnly || isMemberOnlyNote ? [] : membersWithPlan(plan, earlier, member);

    // `parsePlans` returns the same object for equal copies. So the change is made only once, even if
    // hundreds of members have the plan.
    const copies = new Set([...holders, ...earlierHolders].map(({ plan }) => plan));
    const newTexts = new Map(
      [...copies].map((copy) => [copy, textOf(applyPlanChangeToCopy(copy, { before, after, changed }))]),
    );
    const newText = textOf(after);
    const isShortened = after.entries.length < plan.entries.length;
    if (!isShortened && [newText, ...newTexts.values()].some(isTooLong))
      return "This plan has no room for more.";
    // An empty plan has no title, so members with empty copies would not get what is added next.
    if (holders.length > 0 && [newText, ...holders.map(({ plan }) => newTexts.get(plan))].includes(""))
      return "Without this, the plan would be empty for some members. Add something else first.";
    this.accounts.inTransaction(() => {
      this.accounts.setField(member, language, field, newText);
      for (const { member, plan } of holders)
        this.accounts.setField(member, language, field, newTexts.get(plan)!);
      for (const { member, plan } of earlierHolders)
        this.accounts.setEarlierPlan(member, language, newTexts.get(plan)!);
    });
    return undefined;
  }

  /**
   * Replaces the receivers' plans by this one, without the entries in `excluded`. Receivers keep what was only for them
   * in an earlier copy of this plan, and their notes and links from a replaced plan that nobody had named.
   */
  giveTo(
    { member: giver, plan }: MemberPlan,
    receivers: readonly MemberPlan[],
    group: readonly MemberPlan[],
    excluded: readonly string[] = [],
  ): void {
    const holders = otherMembersWithPlan(plan, group, giver);
    const title = holders.length > 0 ? plan.title : this.sharedTitle(plan.title, giver, group);
    const earlierCopies = membersWithPlan({ ...plan, title }, this.readEarlier(giver.groupId!), giver);
    const memberOnly = memberOnlyEntries(plan, holders);
    const sharedEntries = plan.entries.filter(
      (entry) => !memberOnly.has(entry) && !excluded.includes(formatPlanEntry(entry)),
    );
    this.accounts.inTransaction(() => {
      if (title !== plan.title) this.accounts.setField(giver, language, field, textOf({ ...plan, title }));
      for (const { member, plan: replaced } of receivers) {
        const earlier = earlierCopies.find((one) => one.member.id === member.id)?.plan.entries;
        const fromReplaced = replaced.title === defaultPlanTitle(member.name) ? replaced.entries : [];
        const entries = addMissingNotesAndLinks(
          addMissingEntries(sharedEntries, earlier ?? []),
          fromReplaced,
        );
        const text = textOf({ title, entries });
        // Without a plan to replace, the one removed before remains the earlier plan, so that it isn't lost.
        if (replaced.entries.length > 0 || earlier) this.accounts.replacePlan(member, language, text);
        else this.accounts.setField(member, language, field, text);
      }
    });
  }

  /**
   * Returns the title under which a plan is given to others. If nobody has named the plan, its title contains
   * the group's name.
   */
  private sharedTitle(title: string, giver: Account, group: readonly MemberPlan[]): string {
    const isNamed = [giver, ...this.accounts.groups()].every(({ name }) => title !== defaultPlanTitle(name));
    if (isNamed) return title;
    const taken = [...group, ...this.readEarlier(giver.groupId!)]
      .filter(({ member, plan }) => member.id !== giver.id && plan.title !== title)
      .map(({ plan }) => plan.title);
    return unusedPlanTitle(defaultPlanTitle(this.accounts.groupName(giver.groupId!)), taken);
  }

  remove(member: Account): void {
    this.accounts.replacePlan(member, language, "");
  }

  earlierTitle(member: Account): string {
    const text = this.accounts.earlierPlan(member, language);
    return containsTeacherPlan(text) ? plainText(parseTeacherPlan(text).title) : "";
  }

  /**
   * Swaps each member's plan with the previous one. A second call undoes the first. Members whose ids are in `withoutPlan`
   * had no plan before: they have none again, and what was removed earlier remains their earlier plan.
   */
  restoreEarlier(members: readonly MemberPlan[], withoutPlan: readonly string[] = []): void {
    this.accounts.inTransaction(() => {
      for (const { member } of members) {
        const earlier = this.accounts.earlierPlan(member, language);
        if (earlier && withoutPlan.includes(String(member.id)))
          this.accounts.setField(member, language, field, "");
        else this.accounts.replacePlan(member, language, earlier);
      }
    });
  }
}
