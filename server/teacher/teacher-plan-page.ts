/*
 * Builds the HTML of one member's plan page: the entries with their tools, the forms to add more,
 * and the actions on the whole plan. `planPageContent` first finds out who shares the plan, which
 * decides the labels, the remarks and the choices further down. It wraps each group of fields with
 * its local `form` function, which adds the hash of the shown plan, and passes that function on to
 * `planActions`. What a form does depends on the pressed button: its value "do" begins with a
 * `PlanAction`, often followed by an index, a member id or "alone". The hidden fields hold the
 * text of entries, by which the server finds them again after other changes.
 */
import { formatPlanEntry, type TeacherPlan, type TeacherPlanEntry } from "../../app/progress/teacher-plan.ts";
import { plainText } from "../../app/ui/formatted-text.tsx";
import type { IconName } from "../../app/ui/icon.tsx";
import type { Lesson } from "../../course/lessons.ts";
import {
  blockMenu,
  convoMenu,
  expressVerbMenu,
  keyVerbMenu,
  type MenuRow,
  moreExamplesMenu,
  standaloneCaption,
  verbEndingMenu,
  verbsByInfinitiveMenu,
  vocabMenu,
} from "../../course/map/menus.ts";
import { lessonGroups } from "../../course/modules.ts";
import type { Account } from "../accounts/accounts.ts";
import { iconMarkup, pictureTag } from "../pages/component-markup.ts";
import { type Html, html } from "../pages/html-template.ts";
import {
  defaultPlanTitle,
  formatMemberNames,
  type MemberPlan,
  memberOnlyEntries,
  otherMembersWithPlan,
  planTitleOrEmpty,
} from "./shared-teacher-plans.ts";
import { endIndexOfEntryOrSection, type PlanAction, splitPlanLink } from "./teacher-plan-changes.ts";

interface PlanPageData {
  member: Account;
  plan: TeacherPlan;
  /**
   * A hash of the plan that is shown. Forms send it back, so that the server notices if the plan was changed
   * since.
   */
  planHash: string;
  /**
   * Where the add forms stand, from 0 (before the first entry) to the number of entries (after the
   * last).
   */
  insertionIndex: number;
  /**
   * The rest of the group, without `member`, whether they have a plan or not.
   */
  others: readonly MemberPlan[];
  /**
   * A hash of the other members' plans. Sharing this plan may replace them, so the server first checks that
   * they haven't changed since.
   */
  othersHash: string;
  /**
   * Empty if there is no earlier plan to offer; the buttons to bring it back are then left out.
   */
  earlierTitle: string;
  /**
   * The index stays text, because it only goes back into the value of the restore button.
   */
  removed?: { entry: TeacherPlanEntry; index: string; isMemberOnly: boolean } | undefined;
}

type Form = (fields: Html, classes?: string) => Html;

export const planScriptAddress = "/teach/plan.js";

export const hidden = (name: string, value: string) =>
  html`<input type="hidden" name="${name}" value="${value}">`;

/**
 * Gives values such as "restore 3" or "restore 3 alone". The entry's own text goes along in a
 * hidden field, because the stored plan no longer has it.
 */
const restoreButton = ({ entry, index, isMemberOnly }: NonNullable<PlanPageData["removed"]>) =>
  html`${hidden("removed", formatPlanEntry(entry))}<span>“${nameOf(entry)}” has been removed.</span>
${planButton(`restore ${index}${isMemberOnly ? " alone" : ""}`, "Bring it back")}`;

export function planPageContent(pageData: PlanPageData): Html {
  const { member, plan, planHash, insertionIndex, others, removed } = pageData;
  // The form has no action, so it posts to the page's own address. The query thus still tells the
  // server the member and the insertion index.
  const form: Form = (fields, classes = "") =>
    html`<form method="post" class="${classes}">${hidden("seen", planHash)}${fields}</form>`;
  const { entries } = plan;
  // An empty plan counts as shared with nobody, whatever the other members have.
  const holders = entries.length > 0 ? otherMembersWithPlan(plan, others, member) : [];
  const memberOnly = memberOnlyEntries(plan, holders);
  const hasLesson = entries.some(({ kind }) => kind === "lesson");
  // With 2 holders, the buttons read "Add for all 3" and "Only for" the member. The one for all
  // comes first, so it is also the one that the Enter key presses in a text field.
  const addButtons = (action: PlanAction, label: string) =>
    holders.length > 0
      ? html`${planButton(action, `${label} for all ${holders.length + 1}`)}
${planButton(`${action} alone`, `Only for ${member.name}`, "quiet-button")}`
      : planButton(action, label);
  const isAtEnd = insertionIndex === entries.length;
  // Another teacher may have added more to the last section, or a new one behind it.
  const addedAfter = isAtEnd
    ? entries.findLast(({ kind }) => kind === "section")
    : entries[insertionIndex - 1];
  // Tells `applyPlanForm` where to add even if the plan has grown. At index 3 of 6, it sends the
  // text of the entry at 2. At the end it sends the last section's title, or "" if there is no
  // section, which means the end of the plan. At index 0 there is nothing to add after, so the
  // field is missing and the index from the address counts.
  const positionField = addedAfter
    ? hidden("after", formatPlanEntry(addedAfter))
    : insertionIndex > 0
      ? hidden("after", "")
      : html``;
  // Each kind has a form of its own, because an empty required field of one kind would keep the
  // browser from sending another. The id is the target of the "#add" links and redirects.
  const addForms = html`<section id="add" class="card adds">
<h2>${addLabel(plan, insertionIndex)}</h2>
${textKinds.map(({ kind, ...look }) => collapsible(look, form(html`${positionField}${textFields(kind)}<p class="buttons">${addButtons(kind, "Add")}</p>`, "fields")))}
${form(html`${positionField}${lessonChoices(plan, addButtons("lessons", "Add chosen lessons"))}`)}
</section>`;
  const endsSection = (index: number) => !entries[index] || entries[index].kind === "section";
  const linkToAddForms = (index: number) =>
    html`<a class="quiet-button" href="?member=${member.id}&amp;at=${index}#add">${addLabel(plan, index)}</a>`;
  // The add forms appear once, at the insertion index; the other ends of sections get a link that
  // moves them there. For section, lesson, section, lesson and insertion index 4, there is a link
  // at 2 and the forms at 4. Index 0 ends no section, so it gets no link.
  const addingBefore = (index: number) =>
    index === insertionIndex ? addForms : index > 0 && endsSection(index) ? linkToAddForms(index) : html``;
  // `addingBefore` is called for 0 and then after each entry, so every gap is covered once, and an
  // empty plan still gets the add forms. A section title counts as last if its whole section
  // reaches the end, since "Move down" takes the section along.
  return html`${removed ? form(restoreButton(removed), "told") : ""}
${entries.length > 0 ? html`<p>${holdersText(member, holders)}${hasLesson ? "" : " It has no lessons yet."}</p>` : form(emptyPlanForm(pageData), "fields")}
<a class="quiet-button" href="?member=${member.id}&amp;results">Results of ${member.name}</a>
${addingBefore(0)}
${entries.map((entry, index) => {
  const row = form(
    entryRow(
      entry,
      index,
      endIndexOfEntryOrSection(entries, index) === entries.length,
      memberOnly.has(entry) ? memberOnlyRemark(member, index) : html``,
    ),
    `card plan-entry is-${entry.kind}`,
  );
  return html`${row}${addingBefore(index + 1)}`;
})}
${entries.length > 0 ? planActions(pageData, holders, form) : ""}
<script src="${planScriptAddress}" defer></script>`;
}

function holdersText(member: Account, holders: readonly MemberPlan[]): string {
  const where = "on the home screen the next time they use the app, in place of the recommended path";
  if (holders.length === 0) return `This is for ${member.name} alone, who finds it ${where}.`;
  // Up to 3 holders are named along with the member; 4 become "and 4 others".
  const all =
    holders.length > 3
      ? `${member.name} and ${holders.length} others`
      : formatMemberNames([{ member }, ...holders]);
  return `${all} have this plan. What you change reaches all of them: they find it ${where}.`;
}

/**
 * Stands inside the entry's form, whose hidden "entry" field lets the server find the entry for
 * "spread".
 */
const memberOnlyRemark = ({ name }: Account, index: number) =>
  html`<small class="only">Only for ${name}
${planButton(`spread ${index}`, "Give it to all", "quiet-button")}</small>`;

function emptyPlanForm({ member, others, earlierTitle }: PlanPageData): Html {
  // Members whose plans have the same title share one key, so the page offers that title once,
  // with the id of the last such member.
  const plans = new Map(others.map((one) => [planTitleOrEmpty(one), one.member]));
  // Leaves out members without a title, the earlier plan that has its own button, and titles that
  // are just the default for that member.
  const isForAll = ([title, { name }]: [string, Account]) =>
    title && title !== earlierTitle && title !== plainText(defaultPlanTitle(name));
  return html`<p>There is nothing in the plan yet: ${member.name} sees the recommended path. Begin with a title such as “Week 1”, then add lessons to it.</p>
${earlierTitle && planButton(`return ${member.id}`, `Bring back “${earlierTitle}”`)}
${[...plans].filter(isForAll).map(([title, { id }]) => planButton(`take ${id}`, `Take “${title}”`))}`;
}

/**
 * Looks only at entries before `index`: a section title at `index` itself begins the next section,
 * to which nothing is added here.
 */
function addLabel({ entries }: TeacherPlan, index: number): string {
  const section = entries.slice(0, index).findLast(({ kind }) => kind === "section");
  return section ? `Add to “${nameOf(section)}”` : "Add to the plan";
}

interface CollapsibleOptions {
  title: string;
  hint?: string | undefined;
  sign: IconName;
  /**
   * The name of a CSS custom property with its dashes, such as "--wrong".
   */
  accent?: string;
  /** Opening one collapsible part closes the others with the same family name. */
  family?: string;
}

const collapsible = (
  { title, hint = "", sign, accent = "--convo", family = "add" }: CollapsibleOptions,
  content: Html,
) =>
  html`<details class="fold" name="${family}" style="--accent: var(${accent})">
<summary>${iconMarkup(sign, 22)}<span>${title} <small>${hint}</small></span>${iconMarkup("down", 20)}</summary>
${content}
</details>`;

export const planButton = (
  action: PlanAction | `${PlanAction} ${string}`,
  label: string,
  look: "button" | "quiet-button" = "button",
) => html`<button class="${look}" name="do" value="${action}">${label}</button>`;

const textKinds = [
  { kind: "section", sign: "flag", title: "Title above the next lessons" },
  { kind: "note", sign: "pencil", title: "Note" },
  { kind: "link", sign: "next", title: "Link to a web page" },
] as const;

/**
 * The text of a link may stay empty, as `nameOf` then falls back on the address. Without the last
 * argument, the fields are empty, as the add forms need them.
 */
function textFields(kind: "section" | "note" | "link", { text, address } = { text: "", address: "" }): Html {
  const label = { section: "Title", note: "Note", link: "What it leads to" }[kind];
  const first = html`<label class="field">${label}
<input name="text" value="${text}" maxlength="500" ${kind === "link" ? "" : "required"}></label>`;
  if (kind !== "link") return first;
  return html`${first}
<label class="field">Address
<input name="address" value="${address}" inputmode="url" autocorrect="off" autocapitalize="off" spellcheck="false"
placeholder="www.example.org" maxlength="2000" required
pattern="\\s*(\\w+://)?[^\\s\\/@]+\\.[^\\s\\/@]+(/.*)?\\s*" title="The address of a web page, such as www.example.org/songs"></label>`;
}

function entryRow(entry: TeacherPlanEntry, index: number, isLast: boolean, remark: Html): Html {
  const tool = (action: PlanAction, label: string, sign: IconName, isOff = false) =>
    html`<button class="icon-button ${action}" name="do" value="${action} ${index}"
aria-label="${label}: ${nameOf(entry)}" ${isOff ? "disabled" : ""}>${iconMarkup(sign, 20)}</button>`;
  // The name comes before the tools for a reason: Enter in a text field presses the first submit
  // button of the form, which is "Change" here and would otherwise be "Move up". The id is the
  // target of the "#entry3" kind of redirect.
  return html`${hidden("entry", formatPlanEntry(entry))}<div id="entry${index}" class="entry-name">
${entry.kind === "lesson" ? lessonPictureAndCaption(entry.lesson) : editableText(entry, index)}
</div>
<div class="entry-tools">
${tool("up", "Move up", "down", index === 0)}
${tool("down", "Move down", "down", isLast)}
${tool("remove", "Remove", "close")}
</div>${remark}`;
}

export const lessonPictureAndCaption = (lesson: Lesson) =>
  html`${pictureTag(`screens/${lesson.key}.jpg`)}<span>${captionOf(lesson).map((line) => html`<span>${line}</span>`)}</span>`;

/** Returns a title, note or link of the plan. A tap on it opens a form to change it. */
function editableText(entry: Exclude<TeacherPlanEntry, { kind: "lesson" }>, index: number): Html {
  const name = nameOf(entry);
  const sign = { section: html``, note: iconMarkup("pencil", 20), link: iconMarkup("next", 20) }[entry.kind];
  // A stored link holds its text and address in one string, so it is split into the two fields.
  // The other kinds have no address field.
  const typed = entry.kind === "link" ? splitPlanLink(entry.text) : { text: name, address: "" };
  return html`<details>
<summary>${sign}<span>${name}</span></summary>
<div class="fields">${textFields(entry.kind, typed)}${planButton(`change ${index}`, "Change")}</div>
</details>`;
}

/**
 * Expects a plan with entries. `holders` are those among `others` who have the same plan.
 */
function planActions(
  { member, plan: { title, entries }, others, othersHash, earlierTitle }: PlanPageData,
  holders: readonly MemberPlan[],
  form: Form,
): Html {
  const family = "whole";
  const tick = (name: string, value: string | number, text: Html, isOn: boolean) =>
    html`<label class="choice"><input type="checkbox" name="${name}" value="${value}" ${isOn ? "checked" : ""}><span>${text}</span></label>`;
  const receivers = others.filter((one) => !holders.includes(one));
  const isFree = (one: MemberPlan) => planTitleOrEmpty(one) === "";
  // Notes can be kept back only while nobody else has the plan.
  const notes = holders.length > 0 ? [] : entries.filter(({ kind }) => kind === "note");
  // Members without a plan are ticked from the start, the others not, so that no plan is replaced
  // unasked. "All" is ticked only if no receiver has a plan, because the server gives "all"
  // precedence over the single boxes.
  const sharing = html`${hidden("others", othersHash)}<p>Members who already have a plan get this one instead.</p>
${tick("member", "all", html`All`, receivers.every(isFree))}
${receivers.map((one) => {
  const { name, email } = one.member;
  return tick(
    "member",
    one.member.id,
    html`${name} <small>${email}, ${planTitleOrEmpty(one) || "no plan yet"}</small>`,
    isFree(one),
  );
})}
${notes.length > 0 ? html`<p>Which notes are for ${member.name} alone?</p>` : ""}
${notes.map((note) => tick("keeps", formatPlanEntry(note), html`${nameOf(note)}`, false))}
${planButton("share", "Give them this plan")}`;
  const renaming = html`<label class="field">Title of the plan
<input name="text" value="${plainText(title)}" maxlength="200" required></label>
${planButton("rename", "Change")}`;
  const removing = html`<p>The recommended path comes back in its place${holders.length > 0 ? ` for ${member.name}. The others keep the plan` : ""}.</p>
${planButton("clear", "Remove the plan")}`;
  // The id is the member's own, so `change` insists on a current "seen" hash before it replaces
  // the plan.
  const returning = html`<p>“${earlierTitle}” comes back in place of this plan.</p>${planButton(`return ${member.id}`, "Bring it back")}`;
  return html`<section class="card adds">
<h2>The whole plan</h2>
${receivers.length > 0 ? collapsible({ title: "Give it to others, too", sign: "user", family }, form(sharing, "fields")) : ""}
${collapsible({ title: "Change its title", sign: "pencil", family }, form(renaming, "fields"))}
${earlierTitle ? collapsible({ title: "Bring back the earlier plan", sign: "repeat", family }, form(returning, "fields")) : ""}
${collapsible({ title: "Remove it", sign: "trash", accent: "--wrong", family }, form(removing, "fields"))}
</section>`;
}

function nameOf(entry: TeacherPlanEntry): string {
  if (entry.kind === "lesson") return nameOfLesson(entry.lesson);
  if (entry.kind !== "link") return plainText(entry.text);
  const { text, address } = splitPlanLink(entry.text);
  return text || address;
}

/**
 * Empty caption lines are dropped, so `nameOfLesson` gets no stray " - " between the rest.
 */
const captionOf = ({ key }: Lesson) =>
  standaloneCaption(key).flatMap((line) => (line ? plainText(line) : []));
const nameOfLesson = (lesson: Lesson) => captionOf(lesson).join(" - ");

interface Menu {
  title: string;
  /**
   * Cast to `IconName` in `lessonChoices`, so the type check does not notice a name without an
   * icon.
   */
  icon: string;
  accent: string;
  rows: readonly MenuRow[];
  hint?: string;
}

/**
 * The last menu uses the "Extra" group a second time. Its title has to follow the spread, or the
 * group's own title would replace it.
 */
const menus: readonly Menu[] = [
  { ...lessonGroups.Block, rows: blockMenu },
  { ...lessonGroups.Vocab, rows: vocabMenu },
  { ...lessonGroups.Convo, rows: convoMenu },
  { ...lessonGroups.Key, rows: keyVerbMenu, hint: "The most important verbs, one by one" },
  { ...lessonGroups.Endings, rows: verbEndingMenu, hint: "How regular verbs change" },
  { ...lessonGroups.Extra, rows: expressVerbMenu, hint: "One tense, many verbs" },
  { ...lessonGroups.Indi, rows: verbsByInfinitiveMenu, hint: "One verb, many tenses" },
  {
    ...lessonGroups.Extra,
    title: "More Examples",
    rows: moreExamplesMenu,
    hint: "More sentences for each tense",
  },
];

function lessonChoices({ entries }: TeacherPlan, buttons: Html): Html[] {
  // Other entries put `false` into the set, which matches no lesson key.
  const inPlan = new Set(entries.map((entry) => entry.kind === "lesson" && entry.lesson.key));
  // The remark is just a hint: a lesson in the plan can be ticked again, and `applyPlanForm` then
  // adds it once more.
  const choice = (lesson: Lesson) =>
    html`<label class="choice"><input type="checkbox" name="lesson" value="${lesson.key}">
<span>${nameOfLesson(lesson)} ${inPlan.has(lesson.key) ? html`<small>in the plan</small>` : ""}</span></label>`;
  return menus.map(({ title, icon, accent, rows, hint }) => {
    const choices = rows.map(
      ({ title, items }) =>
        html`<fieldset><legend>${plainText(title)}</legend>${items.map(({ lesson }) => choice(lesson))}</fieldset>`,
    );
    // Every menu repeats the buttons, but all menus are in one form. Ticks in closed menus are
    // sent, too, and the lessons are added in the order of the page, not of the ticking.
    const content = html`<div class="choices">${choices}<p class="sticks buttons">${buttons}</p></div>`;
    return collapsible({ title, hint, sign: icon as IconName, accent }, content);
  });
}
