import { createHash } from "node:crypto";
import type { FastifyInstance } from "fastify";
import { isTeacherPlan, serverFields } from "../app/progress/account-fields.ts";
import { type PlanText, planIn, planText } from "../app/progress/teacher-plan.ts";
import { plainText } from "../app/ui/course-text.tsx";
import { lessonLanguage } from "../course/config.ts";
import type { Account, Accounts } from "./accounts.ts";
import { icon } from "./drawings.ts";
import { type Html, html } from "./html.ts";
import { asMarkup, changedPlan } from "./plan-changes.ts";
import { planPage } from "./plan-page.ts";
import { withReadableCommas } from "./record.ts";
import type { Visit, WebLogin } from "./web-login.ts";
import { homeScreen, waysOn } from "./web-page.ts";

const address = "/teach/";
const language = lessonLanguage;
/** Members load it at every login. */
const longestPlan = 50_000;

const newTitle = (member: Account) => `Lesson plan for ${asMarkup(member.name)}`;
const markOf = (plan: PlanText) => createHash("sha256").update(planText(plan)).digest("hex").slice(0, 16);

/** Administrators put together what a member of their group finds at the next login, in place of the path. */
export function serveTeacherPage(server: FastifyInstance, accounts: Accounts, login: WebLogin): void {
  const planOf = (member: Account): PlanText => {
    const text = accounts.record(member, language)[serverFields.teacherPlan]!;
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

  /** Where new entries go: to the end, unless the address names a place. */
  const placeIn = ({ entries }: PlanText, { query }: Visit) => {
    const at = Number(query.get("at") ?? entries.length);
    return Number.isInteger(at) && at >= 0 && at <= entries.length ? at : entries.length;
  };

  login.serve(server, {
    address,
    title: "Teacher Interface",
    show(visit) {
      const members = membersFor(visit);
      const member = chosen(visit);
      if (!member) return { content: members.length > 0 ? memberList(members) : notForYou };
      const plan = planOf(member);
      const others = members
        .filter(({ id }) => id !== member.id && id !== visit.account.id)
        .map((member) => ({ member, planTitle: planTitle(planOf(member)) }));
      return {
        title: plainText(plan.title),
        back: html`<a class="page-back" href="${address}">${icon("back", 20)}All members</a>`,
        content: planPage({ member, plan, mark: markOf(plan), at: placeIn(plan, visit), others }),
      };
    },
    act(visit, form) {
      const member = chosen(visit);
      if (!member) return { told: "This member is no longer in your group." };
      const plan = planOf(member);
      const here = `${address}?member=${member.id}`;
      // A second tap on a button was meant for the plan that showed.
      if (form.get("seen") !== markOf(plan)) return { opens: here };
      if (form.get("do") === "share") return { told: share(member, plan, membersFor(visit), form) };
      const changed = changedPlan(plan, form, placeIn(plan, visit));
      if (typeof changed === "string") return { told: changed };
      const fault = keepPlan(member, changed.plan);
      if (fault) return { told: fault };
      if (changed.at !== undefined) return { opens: `${here}&at=${changed.at}#add` };
      return { opens: changed.entry === undefined ? here : `${here}#entry${changed.entry}` };
    },
  });

  function share(owner: Account, plan: PlanText, members: Account[], form: URLSearchParams): string {
    const receivers = members.filter(
      ({ id }) => id !== owner.id && form.getAll("member").includes(String(id)),
    );
    for (const member of receivers) {
      const title = plan.title === newTitle(owner) ? newTitle(member) : plan.title;
      keepPlan(member, { ...plan, title });
    }
    const names = receivers.map(({ name }) => name);
    return names.length > 0
      ? `This plan now also belongs to ${listed(names)}.`
      : "Choose at least one member.";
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

const planTitle = ({ title, entries }: PlanText) => (entries.length > 0 ? plainText(title) : "");

const listed = (names: string[]) => new Intl.ListFormat("en").format(names);

const notForYou = html`<p>Here the administrator of a group makes lesson plans for its members. Your account is not an administrator's.</p>${waysOn(homeScreen)}`;
