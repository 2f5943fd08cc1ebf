/*
 * Serves the pages on which a group's administrator views, changes and shares the lesson plans of
 * its members. `show` picks the member list, a member's results or a member's plan from the query.
 * A posted form goes through `submit`, which recognises a repeated one, then `change`, which hands
 * entry edits to `changeEntries` and sharing to `share`. Forms carry hashes of the plans that the
 * page showed, so that changes made meanwhile are noticed. A successful change ends in a redirect,
 * whose query can tell the next page where to scroll and what can be undone.
 */
import { createHash } from "node:crypto";
import type { FastifyInstance } from "fastify";
import {
  formatPlanEntry,
  formatTeacherPlan,
  parseTeacherPlan,
  type TeacherPlan,
} from "../../app/progress/teacher-plan.ts";
import { plainText } from "../../app/ui/formatted-text.tsx";
import { courseLanguage } from "../../course/course-language.ts";
import type { Accounts } from "../accounts/accounts.ts";
import { iconMarkup } from "../pages/component-markup.ts";
import { type Html, html } from "../pages/html-template.ts";
import { servePageScript } from "../pages/serve-page-script.ts";
import { homeScreenLink, linkButtons } from "../pages/server-page-layout.ts";
import type { FormOutcome, LoggedInVisit, WebLogin } from "../pages/web-login.ts";
import { GroupTeacherPlans } from "./group-teacher-plans.ts";
import {
  teacherPageAddress as address,
  memberListPageContent,
  planPageAddressOf,
} from "./member-list-page.ts";
import { readScoresByModule, resultsPageContent } from "./results-page.ts";
import {
  formatMemberNames,
  type MemberPlan,
  memberOnlyEntries,
  otherMembersWithPlan,
} from "./shared-teacher-plans.ts";
import {
  applyPlanForm,
  insertionIndexAfterMove,
  planChangedMeanwhileMessage,
  pressedButton,
} from "./teacher-plan-changes.ts";
import { hidden, planButton, planPageContent, planScriptAddress } from "./teacher-plan-page.ts";

const othersChangedMeanwhileMessage =
  "Somebody else changed another member's plan meanwhile. Have a look at who has one.";

/**
 * The order of the plans counts, so both sides of a comparison must list them alike. The 16 hex
 * digits keep 64 bits of the digest.
 */
const hashOfPlans = (...plans: TeacherPlan[]) =>
  createHash("sha256").update(plans.map(formatTeacherPlan).join("\n")).digest("hex").slice(0, 16);

const hashOfGroup = (group: readonly MemberPlan[]) => hashOfPlans(...group.map(({ plan }) => plan));

/**
 * Searches the visitor's own group alone, so an id from another group finds nobody, just like a
 * missing one.
 */
const selectedMember = (group: readonly MemberPlan[], { query }: LoggedInVisit) =>
  group.find(({ member }) => String(member.id) === query.get("member"));

/**
 * Returns a whole number from 0 to the number of entries. In a plan of 4 entries, at=2 stays 2,
 * while at=9, at=-1, at=x and a missing "at" all give 4.
 */
const insertionIndex = ({ entries }: TeacherPlan, { query }: LoggedInVisit) => {
  const index = Number(query.get("at") ?? entries.length);
  return Number.isInteger(index) && index >= 0 && index <= entries.length ? index : entries.length;
};

export function serveTeacherPage(server: FastifyInstance, accounts: Accounts, login: WebLogin): void {
  const plans = new GroupTeacherPlans(accounts);
  // Checks the account's right on each call. `show` and `submit` take an empty result to mean that
  // the visitor is not an administrator.
  const groupOf = ({ account }: LoggedInVisit): MemberPlan[] =>
    account.groupId !== null && accounts.isAdmin(account, courseLanguage) ? plans.read(account.groupId) : [];

  /**
   * The last form that changed each member's plan, with its result. A double tap sends a form twice, and the second one
   * only gets the stored result. When any plan of the group has changed, the same form may be meant anew.
   */
  const lastChanges = new Map<number, { form: string; groupHash: string; outcome: FormOutcome }>();

  // `chosen` must be an object out of `group`, because members are compared by identity here and
  // in `share`.
  const change = (
    visit: LoggedInVisit,
    form: URLSearchParams,
    chosen: MemberPlan,
    group: MemberPlan[],
  ): FormOutcome => {
    const { member, plan } = chosen;
    // The value "return 5 8" gives the action "return" and the ids "5" and "8". After an entry
    // action such as "up 4" comes an index, not an id, so `namedMembers` means something only for
    // "take" and "return".
    const [action, ...memberIds] = pressedButton(form);
    const namedMembers = group.filter(({ member }) => memberIds.includes(String(member.id)));
    const isFresh = form.get("seen") === hashOfPlans(plan);
    // "Return" replaces the chosen plan only if the chosen member is named. "Take it back" names
    // other members alone and sends no "seen" hash, so it must not need a fresh one.
    const replacesPlan =
      action === "return" ? namedMembers.includes(chosen) : ["share", "clear", "take"].includes(action);
    // Entry edits may go on with an old hash, because `applyPlanForm` looks the entry up again by
    // its text.
    if (!isFresh && replacesPlan) return { message: planChangedMeanwhileMessage };
    // True if the removed entry is in the plan again. The browser's Back button shows "Bring it back" once more,
    // and a second tap must not add the entry twice.
    const isRestored = plan.entries.some((entry) => formatPlanEntry(entry) === form.get("removed"));
    switch (action) {
      case "share":
        return share(form, chosen, group);
      case "take":
        // The named member is the giver here, and the chosen one receives. If the giver has left
        // the group, nothing changes.
        if (namedMembers[0]) plans.giveTo(namedMembers[0], [chosen], group);
        break;
      case "clear":
        plans.remove(member);
        break;
      case "return": {
        const holders = otherMembersWithPlan(plan, group, member);
        // Named members other than the chosen one must still hold the chosen member's plan.
        // Otherwise, taking it back would replace a plan that they have got since.
        if (namedMembers.some((one) => one !== chosen && !holders.includes(one)))
          return { message: othersChangedMeanwhileMessage };
        plans.restoreEarlier(namedMembers, form.get("without")?.split(" "));
        break;
      }
      default:
        // Forms without "removed" get here in any case, as no entry's text equals null. A fresh
        // form may also restore an entry whose twin is still in the plan, which `isRestored` alone
        // would prevent.
        if (isFresh || !isRestored) return changeEntries(visit, form, chosen, group);
    }
    return { redirect: planPageAddressOf(member) };
  };

  const changeEntries = (
    visit: LoggedInVisit,
    form: URLSearchParams,
    chosen: MemberPlan,
    group: readonly MemberPlan[],
  ): FormOutcome => {
    const { member, plan } = chosen;
    const shownInsertionIndex = insertionIndex(plan, visit);
    const result = applyPlanForm(plan, form, shownInsertionIndex);
    if (typeof result === "string") return { message: result };
    const isMemberOnly = form.get("do")?.endsWith(" alone") ?? false;
    const refusal = plans.change(chosen, group, result, isMemberOnly);
    if (refusal) return { message: refusal };
    const { nextInsertionIndex, scrollIndex, removed } = result;
    const parameters = new URLSearchParams({ member: String(member.id) });
    const isMoved = ["up", "down"].includes(pressedButton(form)[0]);
    // A move adds nothing, so `nextInsertionIndex` is undefined, and without this the add forms
    // would jump to the end of the plan.
    const at = isMoved
      ? insertionIndexAfterMove(plan.entries, shownInsertionIndex, result.plan.entries)
      : nextInsertionIndex;
    if (at !== undefined) parameters.set("at", String(at));
    if (scrollIndex !== undefined) parameters.set("place", String(scrollIndex));
    if (removed) {
      parameters.set("removed", formatPlanEntry(removed));
      parameters.set("left", hashOfPlans(result.plan));
    }
    // Looks at the plan from before the change, because the removed entry is missing from the new
    // one.
    if (removed && memberOnlyEntries(plan, otherMembersWithPlan(plan, group, member)).has(removed))
      parameters.set("alone", "");
    // If the last entry was removed, the page goes on with the form to add more.
    const isAtEnd = nextInsertionIndex !== undefined || scrollIndex === result.plan.entries.length;
    // Two lessons added at index 3 give at=5 and "#add". Removing the last of 4 entries gives
    // index 3, now the plan's length, so "#add" again; removing the second gives "#entry1". A new
    // title gives no anchor.
    const part = isAtEnd ? "#add" : scrollIndex !== undefined ? `#entry${scrollIndex}` : "";
    return { redirect: `${address}?${parameters}${part}` };
  };

  const share = (form: URLSearchParams, giver: MemberPlan, group: readonly MemberPlan[]): FormOutcome => {
    const others = group.filter((one) => one !== giver);
    if (form.get("others") !== hashOfGroup(others)) return { message: othersChangedMeanwhileMessage };
    const chosen = form.getAll("member");
    const holders = otherMembersWithPlan(giver.plan, group, giver.member);
    // Members who hold the plan already are left out. The value "all" outweighs the single ticks.
    const receivers = others.filter(
      (one) => !holders.includes(one) && (chosen.includes("all") || chosen.includes(String(one.member.id))),
    );
    if (receivers.length === 0) return { message: "Choose at least one member." };
    plans.giveTo(giver, receivers, group, form.getAll("keeps"));
    const idsOf = (plans: readonly MemberPlan[]) => plans.map(({ member }) => member.id).join(" ");
    // "without" lists the receivers whose plans had no entries. "Take it back" sends these ids on
    // to `restoreEarlier`.
    const parameters = new URLSearchParams({
      member: String(giver.member.id),
      given: idsOf(receivers),
      without: idsOf(receivers.filter(({ plan }) => plan.entries.length === 0)),
    });
    return { redirect: `${address}?${parameters}` };
  };

  servePageScript(server, planScriptAddress);
  login.serve(server, {
    address,
    title: "Teacher Interface",
    show(visit) {
      const group = groupOf(visit);
      const chosen = selectedMember(group, visit);
      if (!chosen)
        return { content: group.length > 0 ? memberListPageContent(group, accounts) : notAdministratorText };
      const { member, plan } = chosen;
      if (visit.query.has("results"))
        return {
          title: `Results of ${member.name}`,
          back: html`<a class="page-back" href="${planPageAddressOf(member)}">${iconMarkup("back", 20)}Lesson plan</a>`,
          content: resultsPageContent(member, plan, readScoresByModule(accounts, member)),
        };
      const others = group.filter((one) => one !== chosen);
      return {
        title: plainText(plan.title),
        back: html`<a class="page-back" href="${address}">${iconMarkup("back", 20)}All members</a>`,
        content: html`${sharedMessage(visit, chosen, others)}${planPageContent({
          member,
          plan,
          planHash: hashOfPlans(plan),
          insertionIndex: insertionIndex(plan, visit),
          others,
          othersHash: hashOfGroup(others),
          earlierTitle: plans.earlierTitle(member),
          removed: removedEntry(visit, plan),
        })}`,
      };
    },
    submit(visit, form) {
      const group = groupOf(visit);
      if (group.length === 0) return { message: "You are no longer an administrator of this group." };
      const chosen = selectedMember(group, visit);
      if (!chosen) return { message: "This member is no longer in your group." };
      const { id } = chosen.member;
      const last = lastChanges.get(id);
      if (last?.form === form.toString() && last.groupHash === hashOfGroup(group)) return last.outcome;
      const outcome = change(visit, form, chosen, group);
      // Reads the group again, because `group` was read before the change and its hash would not
      // match at the second tap. Messages are not stored, so a refused form is judged anew.
      if ("redirect" in outcome)
        lastChanges.set(id, { form: form.toString(), groupHash: hashOfGroup(groupOf(visit)), outcome });
      return outcome;
    },
  });
}

/**
 * Returns the entry that was just removed, so that the page can offer to restore it. Returns undefined if the
 * plan was changed since.
 */
function removedEntry({ query }: LoggedInVisit, plan: TeacherPlan) {
  // The "|" puts an empty title in front, so that the text is parsed as the first entry of a plan.
  const [entry] = parseTeacherPlan(`|${query.get("removed") ?? ""}`).entries;
  if (!entry || query.get("left") !== hashOfPlans(plan)) return undefined;
  return { entry, index: query.get("place") ?? "", isMemberOnly: query.has("alone") };
}

function sharedMessage(
  { query }: LoggedInVisit,
  { member, plan }: MemberPlan,
  others: readonly MemberPlan[],
): Html {
  const ids = query.get("given")?.split(" ") ?? [];
  // Leaves out members who have got another plan since.
  const given = otherMembersWithPlan(plan, others, member).filter((one) =>
    ids.includes(String(one.member.id)),
  );
  if (given.length === 0) return html``;
  // The message stays in view, so a long list of names would cover the plan on phones.
  const names = given.length > 3 ? `${given.length} others` : formatMemberNames(given);
  // Of 5 others, 2 receivers are named, 4 become "4 others" and 5 become "all others". If there is
  // just one other member, the name is shown.
  const who = given.length > 1 && given.length === others.length ? "all others" : names;
  return html`<form method="post" class="told" role="status"><span>This plan now also belongs to ${who}.</span>
${hidden("without", query.get("without") ?? "")}${planButton(`return ${given.map(({ member }) => member.id).join(" ")}`, "Take it back")}</form>`;
}

const notAdministratorText = html`<p>Here the administrator of a group makes lesson plans for its members. Your account is not an administrator's. To log in with another one, log out first.</p>${linkButtons(homeScreenLink)}`;
