/*
 * Builds the page on which a member's lesson plan is edited: its entries with their tools, one
 * open block for new entries, and forms for the plan as a whole. Nothing is changed here.
 * `planPage` creates the `form` wrapper and hands it to its helpers, so that each form posts the
 * plan's mark along with its fields. The pressed button's `do` value names the action, with the
 * entry's place where one is needed: "up 3" moves the entry at index 3. `changedPlan` splits that
 * value again, so both sides must agree on its words.
 */
import type { PlanEntry, PlanText } from "../app/progress/teacher-plan.ts";
import { plainText } from "../app/ui/course-text.tsx";
import type { IconName } from "../app/ui/icon.tsx";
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
import type { Lesson } from "../course/map.ts";
import { groups } from "../course/modules.ts";
import type { Account } from "./accounts.ts";
import { icon, picture } from "./drawings.ts";
import { type Html, html } from "./html.ts";
import { linkParts } from "./plan-changes.ts";

interface Shown {
  member: Account;
  plan: PlanText;
  /** Tells this plan from what others may make of it meanwhile. */
  mark: string;
  /** New entries go before the one at this place. */
  at: number;
  others: readonly OtherMember[];
}

interface OtherMember {
  member: Account;
  /** Empty without a plan. */
  planTitle: string;
}

/**
 * Helpers get this wrapper instead of writing form tags themselves, so none of them can forget the
 * hidden `seen` field.
 */
type Form = (fields: Html, classes?: string) => Html;

/** A plan with the forms that change it. */
export function planPage({ member, plan, mark, at, others }: Shown): Html {
  const form: Form = (fields, classes = "") =>
    html`<form method="post" class="${classes}"><input type="hidden" name="seen" value="${mark}">${fields}</form>`;
  const { entries } = plan;
  const adding = html`<section id="add" class="card adds">
<h2>${whereTo(plan, at)}</h2>
${newTexts.map(({ kind, sign, title }) => fold(title, sign, form(html`${textFields(kind)}<button class="button" name="do" value="${kind}">Add</button>`, "fields")))}
${newLessons(plan, form)}</section>`;
  // Also true behind the last entry, where no title follows, so that the end of the plan counts as
  // the end of a section.
  const endsSection = (place: number) => !entries[place] || entries[place].kind === "section";
  const wayToAdd = (place: number) =>
    html`<a class="quiet-button" href="?member=${member.id}&amp;at=${place}#add">${whereTo(plan, place)}</a>`;
  // For title A, lesson, title B, lesson and `at` 4, the open block stands at the end, place 2
  // gets a link "Add to “A”", and places 1 and 3 get nothing. `at` must lie between 0 and the
  // number of entries, or the block appears nowhere.
  const after = (place: number) =>
    place === at ? adding : place > 0 && endsSection(place) ? wayToAdd(place) : html``;
  return html`<p>${
    entries.length > 0
      ? `${member.name} finds this at the next login, in place of the recommended path.`
      : `Nothing is in the plan yet: ${member.name} sees the recommended path. Begin with a title such as “Week 1”, then add lessons to it.`
  }</p>
${after(0)}
${entries.map((entry, place) => html`${form(entryRow(entry, place, entries.length), `card plan-entry is-${entry.kind}`)}${after(place + 1)}`)}
${entries.length > 0 ? aboutWhole(plan, others, form) : ""}`;
}

/**
 * The nearest title before `at` gives its name. A title standing at `at` itself doesn't count,
 * because new entries go before it.
 */
function whereTo({ entries }: PlanText, at: number): string {
  const section = entries.slice(0, at).findLast(({ kind }) => kind === "section");
  return section ? `Add to “${nameOf(section)}”` : "Add to the plan";
}

/** Shows what it holds when its title is tapped. One of those with the same `family` is open at a time. */
const fold = (title: string, sign: IconName, content: Html, accent = "--convo", family = "add") =>
  html`<details class="fold" name="${family}" style="--accent: var(${accent})">
<summary>${icon(sign, 22)}<span>${title}</span>${icon("down", 20)}</summary>${content}</details>`;

/**
 * Each `kind` is also sent as the `do` value of its button, so it has to be an action that
 * `changedPlan` knows.
 */
const newTexts = [
  { kind: "section", sign: "flag", title: "Title above the next lessons" },
  { kind: "note", sign: "pencil", title: "Note" },
  { kind: "link", sign: "next", title: "Link to a web page" },
] as const;

function textFields(kind: "section" | "note" | "link", typed = { text: "", address: "" }): Html {
  const { text, address } = typed;
  if (kind !== "link")
    return html`<label class="field">${kind === "note" ? "Note" : "Title"}<input name="text" value="${text}" maxlength="500" required></label>`;
  return html`<label class="field">What it leads to<input name="text" value="${text}" maxlength="500"></label>
<label class="field">Address<input name="address" value="${address}" inputmode="url" placeholder="www.example.org" pattern=".*\\S\\.\\S.*" title="The address of a web page, such as www.example.org/songs" maxlength="2000" required></label>`;
}

function entryRow(entry: PlanEntry, place: number, count: number): Html {
  const name = nameOf(entry);
  const tool = (action: string, label: string, sign: IconName, isOff = false) =>
    html`<button class="icon-button ${action}" name="do" value="${action} ${place}" aria-label="${label}: ${name}" ${isOff ? "disabled" : ""}>${icon(sign, 20)}</button>`;
  // The fields and the tools share one form. The Change button has to come before the tools,
  // because Enter in a text field presses the form's first submit button, and that would otherwise
  // be a tool. A lesson has no fields: `changedPlan` leaves it as it is on "change".
  return html`<div id="entry${place}" class="entry-name">${
    entry.kind === "lesson"
      ? html`${picture(`screens/${entry.lesson.key}.jpg`)}<span>${captionOf(entry.lesson).map((line) => html`<span>${line}</span>`)}</span>`
      : html`<details><summary>${entry.kind === "section" ? "" : icon(entry.kind === "note" ? "pencil" : "next", 20)}<span>${name}</span></summary>
<div class="fields">${textFields(entry.kind, entry.kind === "link" ? linkParts(entry.text) : { text: name, address: "" })}
<button class="button" name="do" value="change ${place}">Change</button></div></details>`
  }</div>
<div class="entry-tools">${tool("up", "Move up", "down", place === 0)}${tool("down", "Move down", "down", place === count - 1)}${tool("remove", "Remove", "close")}</div>`;
}

function aboutWhole({ title }: PlanText, others: readonly OtherMember[], form: Form): Html {
  // Members without a plan are ticked from the start. Those who have one must be ticked by hand,
  // because theirs is replaced.
  const sharing = html`<p>Who has a plan already gets this one in its place.</p>
${others.map(
  ({ member, planTitle }) =>
    html`<label class="choice"><input type="checkbox" name="member" value="${member.id}" ${planTitle ? "" : "checked"}>
<span>${member.name} <small>${planTitle || "no plan yet"}</small></span></label>`,
)}
<button class="button" name="do" value="share">Give them this plan</button>`;
  // Differs from the default family of `fold`, so opening one of these doesn't close a fold in the
  // block for new entries.
  const family = "whole";
  return html`<section class="card adds"><h2>The whole plan</h2>
${others.length > 0 ? fold("Give it to others, too", "user", form(sharing, "fields"), undefined, family) : ""}
${fold("Change its title", "pencil", form(html`<label class="field">Title of the plan<input name="text" value="${plainText(title)}" maxlength="200" required></label><button class="button" name="do" value="rename">Change</button>`, "fields"), undefined, family)}
${fold("Remove it", "trash", form(html`<p>The recommended path comes back in its place.</p><button class="button" name="do" value="clear">Remove the plan</button>`, "fields"), "--wrong", family)}
</section>`;
}

/**
 * Gives plain text, not markup, for labels, headings and the field in which a title or note is
 * changed.
 */
export function nameOf(entry: PlanEntry): string {
  if (entry.kind === "lesson") return nameOfLesson(entry.lesson);
  if (entry.kind !== "link") return plainText(entry.text);
  const { text, address } = linkParts(entry.text);
  return text || address;
}

/**
 * An empty caption line becomes an empty array, which `flatMap` drops. So "Verbs", an empty line
 * and "to eat" are named "Verbs - to eat", without a second dash.
 */
const captionOf = (lesson: Lesson) => captionInPath(lesson).flatMap((line) => (line ? plainText(line) : []));
const nameOfLesson = (lesson: Lesson) => captionOf(lesson).join(" - ");

/**
 * The look of `groups.Extra` serves two menus, so the second gets a title of its own to tell them
 * apart.
 */
const menus: [look: { title: string; icon: string; accent: string }, rows: readonly MenuRow[]][] = [
  [groups.Block, blockMenu],
  [groups.Vocab, vocabMenu],
  [groups.Convo, convoMenu],
  [groups.Key, keyMenu],
  [groups.Endings, endingMenu],
  [groups.Extra, expressMenu],
  [groups.Indi, infinitiveMenu],
  [{ ...groups.Extra, title: "More Examples" }, moreExamplesMenu],
];

/** Every lesson of the course, in the rows of its menus. */
function newLessons({ entries }: PlanText, form: Form): Html[] {
  // Entries of other kinds put `false` into the set, which equals no lesson's key. The set only
  // marks lessons: one that is in the plan can be chosen again and is then added a second time.
  const inPlan = new Set(entries.map((entry) => entry.kind === "lesson" && entry.lesson.key));
  const choice = (lesson: Lesson) =>
    html`<label class="choice"><input type="checkbox" name="lesson" value="${lesson.key}">
<span>${nameOfLesson(lesson)} ${inPlan.has(lesson.key) ? html`<small>in the plan</small>` : ""}</span></label>`;
  // Each menu is a form of its own, so its button sends only the lessons ticked in that menu, not
  // those ticked in another.
  return menus.map(([{ title, icon, accent }, rows]) => {
    const choices = rows.map(
      ({ title, items }) =>
        html`<fieldset><legend>${plainText(title)}</legend>${items.map(({ lesson }) => choice(lesson))}</fieldset>`,
    );
    const add = html`<p class="sticks"><button class="button" name="do" value="lessons">Add chosen lessons</button></p>`;
    return fold(title, icon as IconName, form(html`${choices}${add}`, "lessons"), accent);
  });
}
