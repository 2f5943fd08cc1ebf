import { createHash } from "node:crypto";
import type { FastifyInstance } from "fastify";
import { isTeacherPlan, serverFields } from "../app/progress/account-fields.ts";
import { type PlanEntry, type PlanText, planIn, planText } from "../app/progress/teacher-plan.ts";
import { plainText } from "../app/ui/course-text.tsx";
import { lessonLanguage } from "../course/config.ts";
import {
  blockMenu,
  captionInPath,
  convoMenu,
  endingMenu,
  expressMenu,
  infinitiveMenu,
  keyMenu,
  type MenuRow,
  moreExamplesMenu,
  vocabMenu,
} from "../course/map/menus.ts";
import { findLesson, type Lesson } from "../course/map.ts";
import type { Account, Accounts } from "./accounts.ts";
import { type Html, html } from "./html.ts";
import { withReadableCommas } from "./record.ts";
import { message, type Visit, type WebLogin } from "./web-login.ts";

const address = "/teach/";
const language = lessonLanguage;
/** Members load it at every login. */
const longestPlan = 50_000;

/** Administrators put together what a member of their group finds at the next login, in place of the path. */
export function serveTeacherPage(server: FastifyInstance, accounts: Accounts, login: WebLogin): void {
  const planOf = (member: Account): PlanText => {
    const text = accounts.record(member, language)[serverFields.teacherPlan]!;
    return isTeacherPlan(text)
      ? planIn(text)
      : { title: `Lesson plan for ${asMarkup(member.name)}`, entries: [] };
  };

  const membersFor = ({ account }: Visit): Account[] =>
    account.groupId !== null && accounts.isAdmin(account, language)
      ? accounts.membersOf(account.groupId)
      : [];

  const chosen = (visit: Visit) =>
    membersFor(visit).find(({ id }) => String(id) === visit.query.get("member"));

  login.serve(server, {
    address,
    title: "Teacher Interface",
    show(visit, told) {
      const member = chosen(visit);
      if (member) return planPage(member, planOf(member), told);
      const members = membersFor(visit);
      if (members.length === 0) return html`<p>Only administrators of a group can make lesson plans.</p>`;
      return html`<p>Whose lesson plan do you want to make?</p><ul>${members.map(
        (one) => html`<li><a href="${address}?member=${one.id}">${one.name}</a>, ${one.email}</li>`,
      )}</ul>`;
    },
    act(visit, form) {
      const member = chosen(visit);
      if (!member) return "This member is no longer in your group.";
      const plan = planOf(member);
      // A second tap on a button was meant for the plan that showed.
      if (form.get("seen") !== markOf(plan)) return;
      const changed = changedPlan(plan, form);
      if (typeof changed === "string") return changed;
      const text = changed.entries.length > 0 ? planText(changed) : "";
      if (text.length > longestPlan) return "This plan has no room for more.";
      accounts.setField(member, language, serverFields.teacherPlan, withReadableCommas(text));
    },
  });
}

const markOf = (plan: PlanText) => createHash("sha256").update(planText(plan)).digest("hex").slice(0, 16);

/** What a form makes of a plan, or why it makes nothing. */
function changedPlan(plan: PlanText, form: URLSearchParams): PlanText | string {
  const { title, entries } = plan;
  const [action = "", place = ""] = (form.get("do") ?? "").split(" ");
  const at = Number(place);
  const text = asMarkup(form.get("text") ?? "");
  const add = (entry: PlanEntry): PlanText => ({ title, entries: [...entries, entry] });
  switch (action) {
    case "rename":
      return text ? { title: titleFrom(text), entries } : "A plan needs a title.";
    case "up":
      if (!entries[at] || !entries[at - 1]) return plan;
      return { title, entries: entries.toSpliced(at - 1, 2, entries[at], entries[at - 1]!) };
    case "remove":
      return { title, entries: entries.filter((_, place) => place !== at) };
    case "lesson": {
      const lesson = findLesson(form.get("lesson") ?? "");
      return lesson ? add({ kind: "lesson", lesson }) : "Choose a lesson.";
    }
    case "link": {
      const link = form.get("address")?.trim() ?? "";
      if (!/^https?:/.test(link) || !URL.canParse(link)) return "The address must begin with https://";
      // A comma or an upright line would cut the plan.
      const safe = new URL(link).href.replaceAll(",", "%2C").replaceAll("|", "%7C");
      return add({ kind: "link", text: `${text} <b>${asMarkup(safe)}</b>`.trim() });
    }
    case "section":
    case "note":
      return text ? add({ kind: action, text }) : "Write something first.";
    default:
      return plan;
  }
}

/** So long that no plan passes for an empty one. */
const titleFrom = (text: string) => (isTeacherPlan(text) ? text : `Your lesson plan: ${text}`);

/** A typed text as course markup that says just that. What would begin another entry, or another kind of one, goes. */
function asMarkup(typed: string): string {
  const line = typed.replace(/[|\s]+/g, " ").replace(/^[ !%@]+/, "");
  return line.trim().replaceAll("&", "&amp;").replaceAll("<", "&lt;").replaceAll(">", "&gt;");
}

function planPage(member: Account, plan: PlanText, told: string | undefined): Html {
  const seen = html`<input type="hidden" name="seen" value="${markOf(plan)}">`;
  const form = (fields: Html, action: string, button: string) =>
    html`<form method="post" class="adds">${seen}${fields}<button name="do" value="${action}">${button}</button></form>`;
  const entries = plan.entries.map(
    (entry, at) => html`<li class="${entry.kind}"><span>${nameOf(entry)}</span>
<button name="do" value="up ${at}" aria-label="Move up" ${at === 0 ? "disabled" : ""}>↑</button>
<button name="do" value="remove ${at}" aria-label="Remove">✕</button></li>`,
  );
  return html`${message(told)}
<p><a href="${address}">All members</a></p>
<h2>${plainText(plan.title)}</h2>
${
  entries.length === 0
    ? html`<p>There is nothing in the plan yet. ${member.name} sees the recommended path.</p>`
    : html`<p>${member.name} finds this at the next login:</p>
<form method="post">${seen}<ol class="plan">${entries}</ol></form>
${form(html`<label>Another title for the plan <input name="text" required></label>`, "rename", "Change")}`
}
<h2>Add to the end</h2>
${form(html`<label>Lesson <select name="lesson">${lessonChoices}</select></label>`, "lesson", "Add lesson")}
${form(html`<label>Title above the next lessons <input name="text" required></label>`, "section", "Add title")}
${form(html`<label>Note <input name="text" required></label>`, "note", "Add note")}
${form(
  html`<label>Link <input name="text" placeholder="What it leads to"></label>
<label>Its address <input name="address" type="url" placeholder="https://" required></label>`,
  "link",
  "Add link",
)}`;
}

const kindNames = { section: "", note: "Note: ", link: "Link: " };

function nameOf(entry: PlanEntry): string {
  return entry.kind === "lesson" ? nameOfLesson(entry.lesson) : kindNames[entry.kind] + plainText(entry.text);
}

const nameOfLesson = (lesson: Lesson) => plainText(captionInPath(lesson).filter(Boolean).join(" - "));

const menus: Record<string, readonly MenuRow[]> = {
  "Building Blocks": blockMenu,
  Vocabulary: vocabMenu,
  Conversations: convoMenu,
  "Key Verbs": keyMenu,
  "Verb Endings": endingMenu,
  "Express Verbs": expressMenu,
  "Individual Verbs": infinitiveMenu,
  "More Examples": moreExamplesMenu,
};

/** Every lesson of the course, in the rows of its menus. */
const lessonChoices = Object.entries(menus).flatMap(([menu, rows]) =>
  rows.map(
    ({ title, items }) =>
      html`<optgroup label="${menu}: ${plainText(title)}">${items.map(
        ({ lesson }) => html`<option value="${lesson.key}">${nameOfLesson(lesson)}</option>`,
      )}</optgroup>`,
  ),
);
