/*
 * Serves the page where a group's administrator lists the members, opens one member's lesson plan
 * or results, and edits, shares or clears the plan. Every request reads the group's plans anew:
 * "show" draws them, while "act" turns a form into a change and answers with a message or with an
 * address to open. An edit is carried over to the others who hold the same plan, unless it is
 * meant for one member alone. Forms bring back marks of the plans that the page showed, which
 * reveal changes made in between.
 */
import { createHash } from "node:crypto";
import type { FastifyInstance } from "fastify";
import { isTeacherPlan, serverFields } from "../app/progress/account-fields.ts";
import { type PlanText, planIn, planText, textOfEntry } from "../app/progress/teacher-plan.ts";
import { plainText } from "../app/ui/course-text.tsx";
import { lessonLanguage } from "../course/config.ts";
import type { Accounts } from "./accounts.ts";
import { icon } from "./drawings.ts";
import { type Html, html } from "./html.ts";
import { serveScript } from "./in-browser.ts";
import { teacherAddress as address, memberList, pageOf } from "./member-list.ts";
import { changedMeanwhile, changedPlan } from "./plan-changes.ts";
import { planPage, planScript } from "./plan-page.ts";
import { withReadableCommas } from "./record.ts";
import { resultsOf, resultsPage } from "./results-page.ts";
import {
  carriedOver,
  freeTitle,
  holdersOf,
  namesOf,
  ownEntries,
  ownTitle,
  type Planned,
  withWritten,
} from "./shared-plans.ts";
import type { Outcome, Visit, WebLogin } from "./web-login.ts";
import { homeScreen, waysOn } from "./web-page.ts";

const language = lessonLanguage;
/** Members load it at every login. */
const longestPlan = 50_000;

const othersChanged = "Somebody else changed another member's plan meanwhile. Have a look at who has one.";
const noRoom = "This plan has no room for more.";

/**
 * A short fingerprint of one or more plans. The order of the plans counts, so the page and the
 * check must pass them in the same order.
 */
const markOf = (...plans: PlanText[]) =>
  createHash("sha256").update(plans.map(planText).join("\n")).digest("hex").slice(0, 16);

/**
 * A plan without entries becomes the empty text, the same that "clear" writes. Its title is not
 * stored then.
 */
const textOf = (plan: PlanText) => (plan.entries.length > 0 ? withReadableCommas(planText(plan)) : "");

/** Administrators put together what members of their group find at home, in place of the recommended path. */
export function serveTeacherPage(server: FastifyInstance, accounts: Accounts, login: WebLogin): void {
  // This is also the check of rights: whoever has no group or does not administer it gets an empty
  // list, which "show" and "act" both turn into a refusal.
  const groupOf = ({ account }: Visit): Planned[] => {
    if (account.groupId === null || !accounts.isAdmin(account, language)) return [];
    const texts = accounts.fieldInGroup(account.groupId, language, serverFields.teacherPlan);
    // Hundreds may have the same one.
    const read = new Map<string, PlanText>();
    return accounts.membersOf(account.groupId).map((member) => {
      const text = texts.get(member.id) ?? "";
      if (!isTeacherPlan(text)) return { member, plan: { title: ownTitle(member.name), entries: [] } };
      // Members with the same text share one plan object. changeEntries uses that object as a key,
      // to carry a change over just once for them.
      const plan = read.get(text) ?? planIn(text);
      read.set(text, plan);
      return { member, plan };
    });
  };
  // Looks only among the visitor's own group, so the number of a member elsewhere finds nobody.
  const chosenIn = (group: readonly Planned[], { query }: Visit) =>
    group.find(({ member }) => String(member.id) === query.get("member"));

  /** The plans that the last change replaced or took away. The ones now can be brought back in turn. */
  const bringBack = (members: readonly Planned[]) =>
    accounts.inTransaction(() => {
      for (const { member } of members)
        accounts.replacePlan(member, language, accounts.earlierPlan(member, language));
    });

  /** Where new entries go: to the end, unless the address names a place. */
  const placeIn = ({ entries }: PlanText, { query }: Visit) => {
    // In a plan of 5 entries, "at=5" still means the end, while "at=6" or "at=x" falls back to it.
    const at = Number(query.get("at") ?? entries.length);
    return Number.isInteger(at) && at >= 0 && at <= entries.length ? at : entries.length;
  };

  /** The last change of each member's plan: a second tap on a button brings the same form again. */
  const lastChanges = new Map<number, { form: string; made: string; outcome: Outcome }>();

  const change = (visit: Visit, form: URLSearchParams, chosen: Planned, group: Planned[]): Outcome => {
    const { member, plan } = chosen;
    // "return 12 15" gives the action "return" and the members 12 and 15. For "up 4" the number is
    // an entry's index; that action ends in the default case, where changedPlan reads the form
    // itself.
    const [action = "", ...which] = (form.get("do") ?? "").split(" ");
    const named = group.filter(({ member }) => which.includes(String(member.id)));
    const isFresh = form.get("seen") === markOf(plan);
    // These two act on the plan as a whole, so they need the one that the teacher saw. Edits of
    // single entries go on with the current plan.
    if (!isFresh && ["share", "clear"].includes(action)) return { told: changedMeanwhile };
    switch (action) {
      case "share":
        return share(form, chosen, group);
      case "take":
        // Here the chosen member receives, and the named one is the owner. If the named one is no
        // longer in the group, nothing is given.
        if (named[0]) give(named[0], [chosen], group);
        return { opens: pageOf(member) };
      case "clear":
        accounts.replacePlan(member, language, "");
        return { opens: pageOf(member) };
      case "return":
        bringBack(named);
        return { opens: pageOf(member) };
      default:
        return changeEntries(visit, form, chosen, group);
    }
  };

  // Changes one plan and carries the change over to its other holders. Every refusal comes before
  // the first write, so a refused change leaves all plans as they were.
  const changeEntries = (
    visit: Visit,
    form: URLSearchParams,
    { member, plan }: Planned,
    group: Planned[],
  ): Outcome => {
    // The browser's way back shows again what was brought back already.
    const isBack = plan.entries.some((entry) => textOfEntry(entry) === form.get("removed"));
    // With a current mark the form goes on, because a plan may have the same entry twice.
    if (isBack && form.get("seen") !== markOf(plan)) return { opens: pageOf(member) };
    const result = changedPlan(plan, form, placeIn(plan, visit));
    if (typeof result === "string") return { told: result };
    const { before = plan, plan: after, at, entry, removed, changed } = result;
    // Holders are found by the plan as it was: after a rename, theirs still has the old title.
    const holders = holdersOf(plan, group, member);
    // Asked only when the title changes. Otherwise the plan's own holders would count as a clash,
    // and no shared plan could be edited.
    const isTaken = after.title !== plan.title && holdersOf(after, group, member).length > 0;
    if (isTaken) return { told: "Another plan has this title already." };
    const isForOne = form.get("do")!.endsWith(" alone");
    const texts = new Map([[member, textOf(after)]]);
    // Hundreds may have the same text.
    const carried = new Map<PlanText, string>();
    for (const { member, plan: theirs } of isForOne ? [] : holders) {
      // An empty text is a finished result too, so "??" must not become "||" here.
      const text = carried.get(theirs) ?? textOf(carriedOver(theirs, { before, after, changed }));
      carried.set(theirs, text);
      texts.set(member, text);
    }
    // One text that grows too long stops the change for everybody, so that holders do not drift
    // apart.
    if ([...texts.values()].some((text) => text.length > longestPlan)) return { told: noRoom };
    accounts.inTransaction(() => {
      for (const [member, text] of texts) accounts.setField(member, language, serverFields.teacherPlan, text);
    });
    // The next page learns from its address where to add more, which entry was touched, and what
    // can be restored.
    const asked = new URLSearchParams({ member: String(member.id) });
    if (at !== undefined) asked.set("at", String(at));
    if (entry !== undefined) asked.set("place", String(entry));
    if (removed) {
      asked.set("removed", textOfEntry(removed));
      // Compared with the plan before the change, since the new one no longer has the removed
      // entry.
      const own = ownEntries(plan, holders);
      if (own.has(removed)) asked.set("alone", "");
    }
    return {
      opens: `${address}?${asked}${at !== undefined ? "#add" : entry !== undefined ? `#entry${entry}` : ""}`,
    };
  };

  /** Gives a member's plan to others. What was written in a plan that they alone had stays. */
  const give = (
    { member: owner, plan }: Planned,
    receivers: readonly Planned[],
    group: readonly Planned[],
    kept: readonly string[] = [],
  ) => {
    const holders = holdersOf(plan, group, owner);
    const own = ownEntries(plan, holders);
    // Leaves out what the owner alone has among the holders, and what the teacher chose to keep
    // back. The owner's own plan keeps these entries.
    const entries = plan.entries.filter((entry) => !own.has(entry) && !kept.includes(textOfEntry(entry)));
    const taken = group.flatMap(({ member, plan }) => (member.id === owner.id ? [] : plan.title));
    const groupTitle = ownTitle(accounts.groupName(owner.groupId!));
    // A plan that nobody has named is called by who has it. Teachers take theirs along into the next class.
    const isNamed = [owner, ...accounts.groups()].every(({ name }) => plan.title !== ownTitle(name));
    // A plan still called after its owner or a group gets a free title made from this group's
    // name, but only while nobody else holds it. With other holders, a new title would part the
    // owner from them.
    const title = isNamed || holders.length > 0 ? plan.title : freeTitle(groupTitle, taken);
    accounts.inTransaction(() => {
      // The owner takes the new title as well, so that owner and receivers have the plan under one
      // name.
      if (title !== plan.title)
        accounts.setField(owner, language, serverFields.teacherPlan, textOf({ ...plan, title }));
      for (const { member, plan: theirs } of receivers) {
        // A plan with the member's own title is theirs alone, and what was written in it is merged
        // in. A plan with another title is replaced whole.
        const isTheirsAlone = theirs.title === ownTitle(member.name);
        const given = { title, entries: isTheirsAlone ? withWritten(entries, theirs.entries) : entries };
        accounts.replacePlan(member, language, textOf(given));
      }
    });
  };

  const share = (form: URLSearchParams, owner: Planned, group: readonly Planned[]): Outcome => {
    const others = group.filter((one) => one !== owner);
    // Sharing replaces other members' plans, so a change in any of them since the page was loaded
    // stops it.
    if (form.get("others") !== markOf(...others.map(({ plan }) => plan))) return { told: othersChanged };
    const chosen = form.getAll("member");
    const holders = holdersOf(owner.plan, group, owner.member);
    // Those who hold the plan already are left out, even when "all" is chosen. If nobody else
    // remains, the teacher is asked to choose.
    const receivers = others
      .filter((one) => !holders.includes(one))
      .filter(({ member }) => chosen.includes("all") || chosen.includes(String(member.id)));
    if (receivers.length === 0) return { told: "Choose at least one member." };
    give(owner, receivers, group, form.getAll("keeps"));
    const given = receivers.map(({ member }) => member.id).join(" ");
    return { opens: `${address}?${new URLSearchParams({ member: String(owner.member.id), given })}` };
  };

  serveScript(server, planScript);
  login.serve(server, {
    address,
    title: "Teacher Interface",
    show(visit) {
      const group = groupOf(visit);
      const chosen = chosenIn(group, visit);
      // Without a chosen member the list appears. An empty group means that the visitor may not
      // administer one.
      if (!chosen) return { content: group.length > 0 ? memberList(group, accounts) : notForYou };
      const { member, plan } = chosen;
      if (visit.query.has("results"))
        return {
          title: `Results of ${member.name}`,
          back: html`<a class="page-back" href="${pageOf(member)}">${icon("back", 20)}Lesson plan</a>`,
          content: resultsPage(member, plan, resultsOf(accounts, member)),
        };
      const others = group.filter((one) => one !== chosen);
      const earlier = accounts.earlierPlan(member, language);
      return {
        title: plainText(plan.title),
        back: html`<a class="page-back" href="${address}">${icon("back", 20)}All members</a>`,
        content: html`${givenIn(visit, others)}${planPage({
          member,
          plan,
          mark: markOf(plan),
          at: placeIn(plan, visit),
          others,
          othersMark: markOf(...others.map(({ plan }) => plan)),
          earlierTitle: isTeacherPlan(earlier) ? plainText(planIn(earlier).title) : "",
          removed: removedIn(visit),
        })}`,
      };
    },
    act(visit, form) {
      const group = groupOf(visit);
      if (group.length === 0) return { told: "You are no longer an administrator of this group." };
      const chosen = chosenIn(group, visit);
      if (!chosen) return { told: "This member is no longer in your group." };
      const { member, plan } = chosen;
      const last = lastChanges.get(member.id);
      // Tapping "down 2" twice sends the same form while the plan is still as the first tap left
      // it. The first outcome is returned, and the entry moves once. If the plan has changed
      // since, the form runs again.
      if (last?.form === form.toString() && last.made === markOf(plan)) return last.outcome;
      const outcome = change(visit, form, chosen, group);
      lastChanges.set(member.id, {
        form: form.toString(),
        made: markOf(chosenIn(groupOf(visit), visit)!.plan),
        outcome,
      });
      return outcome;
    },
  });
}

function removedIn({ query }: Visit) {
  // The "|" stands for an empty title, so that the removed text is read as an entry.
  const [entry] = planIn(`|${query.get("removed") ?? ""}`).entries;
  if (!entry || !query.has("removed")) return undefined;
  return { entry, place: query.get("place") ?? "", isForOne: query.has("alone") };
}

/** Who was just given the plan. */
function givenIn({ query }: Visit, others: readonly Planned[]): Html {
  const ids = query.get("given")?.split(" ") ?? [];
  // Numbers in the address that belong to nobody else in the group are passed over.
  const given = others.filter(({ member }) => ids.includes(String(member.id)));
  if (given.length === 0) return html``;
  const who = given.length > 1 && given.length === others.length ? "all others" : namesOf(given);
  // The form names no address, so it is sent to the current one, whose "member" tells "act" which
  // plan is open. The button's numbers come back to "change" as the members whose earlier plans
  // return.
  return html`<form method="post" class="told" role="status"><span>This plan now also belongs to ${who}.</span>
<button class="button" name="do" value="return ${ids.join(" ")}">Take it back</button></form>`;
}

const notForYou = html`<p>Here the administrator of a group makes lesson plans for its members. Your account is not an administrator's.</p>${waysOn(homeScreen)}`;
