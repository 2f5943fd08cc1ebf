import { isTeacherPlan, serverFields } from "../app/progress/account-fields.ts";
import { type PlanText, planIn, planText, textOfEntry } from "../app/progress/teacher-plan.ts";
import { plainText } from "../app/ui/course-text.tsx";
import { lessonLanguage } from "../course/config.ts";
import type { Account, Accounts } from "./accounts.ts";
import { withSpacedCommas } from "./learner-record.ts";
import type { ChangedPlan } from "./plan-changes.ts";
import {
  copiesOf,
  defaultTitle,
  freeTitle,
  holdersOf,
  type MemberPlan,
  ownEntries,
  withChange,
  withNotesAndLinks,
} from "./shared-plans.ts";

const language = lessonLanguage;
const field = serverFields.teacherPlan;
/** Members download it at every login. */
const longestPlan = 50_000;

const textOf = (plan: PlanText) => (plan.entries.length > 0 ? withSpacedCommas(planText(plan)) : "");

/** Reads and writes the plans of a group's members. */
export class GroupPlans {
  constructor(private readonly accounts: Accounts) {}

  read(groupId: number): MemberPlan[] {
    return this.planned(groupId, this.accounts.fieldInGroup(groupId, language, field));
  }

  /** The plans that were replaced or removed last, which may come back. */
  private readEarlier(groupId: number): MemberPlan[] {
    return this.planned(groupId, this.accounts.earlierPlansIn(groupId, language));
  }

  private planned(groupId: number, texts: ReadonlyMap<number, string>): MemberPlan[] {
    // Hundreds of members may have the same text: it is parsed once.
    const plans = new Map<string, PlanText>();
    return this.accounts.membersOf(groupId).map((member) => {
      const text = texts.get(member.id) ?? "";
      if (!isTeacherPlan(text)) return { member, plan: { title: defaultTitle(member.name), entries: [] } };
      const plan = plans.get(text) ?? planIn(text);
      plans.set(text, plan);
      return { member, plan };
    });
  }

  /**
   * Saves a changed plan for a member and, unless it `isForOne`, for all who have it or may get it back. Returns a message
   * if it can't.
   */
  change(
    { member, plan }: MemberPlan,
    group: readonly MemberPlan[],
    { before = plan, plan: after, changed, at }: ChangedPlan,
    isForOne: boolean,
  ): string | undefined {
    const earlier = this.readEarlier(member.groupId!);
    if (after.title !== plan.title && holdersOf(after, [...group, ...earlier], member).length > 0)
      return "Another plan has this title already.";
    const carried = new Map<PlanText, string>();
    const carry = ({ member, plan: theirs }: MemberPlan): [Account, string] => {
      const text = carried.get(theirs) ?? textOf(withChange(theirs, { before, after, changed }));
      carried.set(theirs, text);
      return [member, text];
    };
    const holders = holdersOf(plan, group, member);
    const added = at === undefined ? undefined : after.entries[at - 1];
    // Nobody else has the plan: what is written now may be personal.
    const isPersonal = holders.length === 0 && (added?.kind === "note" || added?.kind === "link");
    const texts = [[member, textOf(after)] as const, ...(isForOne ? [] : holders.map(carry))];
    const earlierTexts = isForOne || isPersonal ? [] : copiesOf(plan, earlier, member).map(carry);
    if ([...texts, ...earlierTexts].some(([, text]) => text.length > longestPlan))
      return "This plan has no room for more.";
    this.accounts.inTransaction(() => {
      for (const [member, text] of texts) this.accounts.setField(member, language, field, text);
      for (const [member, text] of earlierTexts) this.accounts.setEarlierPlan(member, language, text);
    });
    return undefined;
  }

  /**
   * Gives a member's plan to others, but for the entries that the member alone has or `keeps`. What was written in a plan
   * that a receiver alone had stays, also in a copy that was taken away.
   */
  giveTo(
    { member: owner, plan }: MemberPlan,
    receivers: readonly MemberPlan[],
    group: readonly MemberPlan[],
    keeps: readonly string[] = [],
  ): void {
    const holders = holdersOf(plan, group, owner);
    const own = ownEntries(plan, holders);
    const entries = plan.entries.filter((entry) => !own.has(entry) && !keeps.includes(textOfEntry(entry)));
    const title = holders.length > 0 ? plan.title : this.sharedTitle(plan.title, owner, group);
    const copies = holders.length > 0 ? copiesOf(plan, this.readEarlier(owner.groupId!), owner) : [];
    this.accounts.inTransaction(() => {
      if (title !== plan.title) this.accounts.setField(owner, language, field, textOf({ ...plan, title }));
      for (const { member, plan: theirs } of receivers) {
        const copy = copies.find((one) => one.member.id === member.id)?.plan.entries ?? [];
        const alone = theirs.title === defaultTitle(member.name) ? theirs.entries : [];
        const given = { title, entries: withNotesAndLinks(withNotesAndLinks(entries, copy), alone) };
        this.accounts.replacePlan(member, language, textOf(given));
      }
    });
  }

  /** Plans without a title of their own are named after the group, also when a teacher takes one into the next class. */
  private sharedTitle(title: string, owner: Account, group: readonly MemberPlan[]): string {
    const isNamed = [owner, ...this.accounts.groups()].every(({ name }) => title !== defaultTitle(name));
    if (isNamed) return title;
    const taken = [...group, ...this.readEarlier(owner.groupId!)].flatMap(({ member, plan }) =>
      member.id === owner.id || plan.title === title ? [] : plan.title,
    );
    return freeTitle(defaultTitle(this.accounts.groupName(owner.groupId!)), taken);
  }

  remove(member: Account): void {
    this.accounts.replacePlan(member, language, "");
  }

  /** Title of the plan that was replaced or removed last; empty when there was none. */
  earlierTitle(member: Account): string {
    const text = this.accounts.earlierPlan(member, language);
    return isTeacherPlan(text) ? plainText(planIn(text).title) : "";
  }

  /** Restores each member's last plan. The present one is kept, so that this can be undone. */
  restoreEarlier(members: readonly MemberPlan[]): void {
    this.accounts.inTransaction(() => {
      for (const { member } of members)
        this.accounts.replacePlan(member, language, this.accounts.earlierPlan(member, language));
    });
  }
}
