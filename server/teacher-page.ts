import { createHash } from "node:crypto";
import type { FastifyInstance } from "fastify";
import { isTeacherPlan, serverFields } from "../app/progress/account-fields.ts";
import { type PlanText, planIn, planText, textOfEntry } from "../app/progress/teacher-plan.ts";
import { plainText } from "../app/ui/course-text.tsx";
import { lessonLanguage } from "../course/config.ts";
import type { Account, Accounts } from "./accounts.ts";
import { icon } from "./drawings.ts";
import { type Html, html } from "./html.ts";
import { serveScript } from "./in-browser.ts";
import { asMarkup, changedMeanwhile, changedPlan } from "./plan-changes.ts";
import { planPage, planScript } from "./plan-page.ts";
import { withReadableCommas } from "./record.ts";
import type { Outcome, Visit, WebLogin } from "./web-login.ts";
import { homeScreen, waysOn } from "./web-page.ts";

const address = "/teach/";
const language = lessonLanguage;
/** Members load it at every login. */
const longestPlan = 50_000;

const othersChanged = "Somebody else changed another member's plan meanwhile. Have a look at who has one.";

const newTitle = (member: Account) => `Lesson plan for ${asMarkup(member.name)}`;
const markOf = (...plans: PlanText[]) =>
  createHash("sha256").update(plans.map(planText).join("\n")).digest("hex").slice(0, 16);

/** Administrators put together what a member of their group finds at the next login, in place of the path. */
export function serveTeacherPage(server: FastifyInstance, accounts: Accounts, login: WebLogin): void {
  const planOf = (member: Account): PlanText => {
    const text = accounts.field(member, language, serverFields.teacherPlan);
    return isTeacherPlan(text) ? planIn(text) : { title: newTitle(member), entries: [] };
  };
  const keepPlan = (member: Account, plan: PlanText): string | undefined => {
    const text = plan.entries.length > 0 ? planText(plan) : "";
    if (text.length > longestPlan) return "This plan has no room for more.";
    accounts.setField(member, language, serverFields.teacherPlan, withReadableCommas(text));
  };

  const membersFor = ({ account }: Visit): Account[] =>
    account.groupId !== null && accounts.isAdmin(account, language)
      ? accounts.membersOf(account.groupId)
      : [];
  const chosen = (visit: Visit) =>
    membersFor(visit).find(({ id }) => String(id) === visit.query.get("member"));

  const othersThan = (owner: Account, visit: Visit) =>
    membersFor(visit).filter(({ id }) => id !== owner.id && id !== visit.account.id);

  /** Where new entries go: to the end, unless the address names a place. */
  const placeIn = ({ entries }: PlanText, { query }: Visit) => {
    const at = Number(query.get("at") ?? entries.length);
    return Number.isInteger(at) && at >= 0 && at <= entries.length ? at : entries.length;
  };

  /** The last change of each member's plan: a second tap on a button brings the same form again. */
  const lastChanges = new Map<number, { form: string; made: string; outcome: Outcome }>();

  const change = (visit: Visit, form: URLSearchParams, member: Account, plan: PlanText): Outcome => {
    const isFresh = form.get("seen") === markOf(plan);
    const action = form.get("do");
    if (!isFresh && (action === "share" || action === "clear")) return { told: changedMeanwhile };
    if (action === "share") return share(visit, member, plan, form);
    const changed = changedPlan(plan, form, placeIn(plan, visit));
    if (typeof changed === "string") return { told: changed };
    const fault = keepPlan(member, changed.plan);
    if (fault) return { told: fault };
    const { at, entry, removed } = changed;
    const asked = new URLSearchParams({ member: String(member.id) });
    if (at !== undefined) asked.set("at", String(at));
    if (entry !== undefined) asked.set("place", String(entry));
    if (removed) asked.set("removed", textOfEntry(removed));
    return {
      opens: `${address}?${asked}${at !== undefined ? "#add" : entry !== undefined ? `#entry${entry}` : ""}`,
    };
  };

  serveScript(server, planScript);
  login.serve(server, {
    address,
    title: "Teacher Interface",
    show(visit) {
      const members = membersFor(visit);
      const member = chosen(visit);
      if (!member) return { content: members.length > 0 ? memberList(members) : notForYou };
      const plan = planOf(member);
      const others = othersThan(member, visit);
      return {
        title: plainText(plan.title),
        back: html`<a class="page-back" href="${address}">${icon("back", 20)}All members</a>`,
        content: html`${sharedIn(visit, others)}${planPage({
          member,
          plan,
          mark: markOf(plan),
          at: placeIn(plan, visit),
          others: others.map((member) => ({ member, planTitle: planTitle(planOf(member)) })),
          othersMark: markOf(...others.map(planOf)),
          removed: removedIn(visit),
        })}`,
      };
    },
    act(visit, form) {
      const member = chosen(visit);
      if (!member) return { told: "This member is no longer in your group." };
      const plan = planOf(member);
      const last = lastChanges.get(member.id);
      if (last?.form === form.toString() && last.made === markOf(plan)) return last.outcome;
      const outcome = change(visit, form, member, plan);
      lastChanges.set(member.id, { form: form.toString(), made: markOf(planOf(member)), outcome });
      return outcome;
    },
  });

  function share(visit: Visit, owner: Account, plan: PlanText, form: URLSearchParams): Outcome {
    const others = othersThan(owner, visit);
    if (form.get("others") !== markOf(...others.map(planOf))) return { told: othersChanged };
    const chosen = form.getAll("member");
    const receivers = others.filter(({ id }) => chosen.includes("all") || chosen.includes(String(id)));
    accounts.inTransaction(() => {
      for (const member of receivers) {
        const title = plan.title === newTitle(owner) ? newTitle(member) : plan.title;
        keepPlan(member, { ...plan, title });
      }
    });
    if (receivers.length === 0) return { told: "Choose at least one member." };
    const asked = { member: String(owner.id), given: receivers.map(({ id }) => id).join(" ") };
    return { opens: `${address}?${new URLSearchParams(asked)}` };
  }

  function memberList(members: readonly Account[]): Html {
    return html`<p>Whose lesson plan do you want to make?</p>
<ul class="members">${members.map((member) => {
      const plan = planOf(member);
      return html`<li><a class="card member" href="${address}?member=${member.id}">${icon("user")}<span><strong>${member.name}</strong>
<small>${member.email}</small><small>${planTitle(plan) || "Recommended path"}</small></span>${icon("next", 20)}</a></li>`;
    })}</ul>`;
  }
}

function removedIn({ query }: Visit) {
  const [entry] = planIn(`|${query.get("removed") ?? ""}`).entries;
  return entry && query.has("removed") ? { entry, place: query.get("place") ?? "" } : undefined;
}

/** Who was just given the plan. */
function sharedIn({ query }: Visit, others: readonly Account[]): Html {
  const given = query.get("given")?.split(" ") ?? [];
  const names = others.filter(({ id }) => given.includes(String(id))).map(({ name }) => name);
  if (names.length === 0) return html``;
  const who = names.length > 1 && names.length === others.length ? "all others" : listed(names);
  return html`<p class="told" role="status">This plan now also belongs to ${who}.</p>`;
}

const planTitle = ({ title, entries }: PlanText) => (entries.length > 0 ? plainText(title) : "");

const listed = (names: string[]) => new Intl.ListFormat("en").format(names);

const notForYou = html`<p>Here the administrator of a group makes lesson plans for its members. Your account is not an administrator's.</p>${waysOn(homeScreen)}`;
