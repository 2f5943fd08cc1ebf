/*
 * Turns the scores in the learner records into a short progress text for a plan and into a page
 * with a member's results. The progress text gets its scores through a function, and
 * memberScoreReader provides one that suits a whole group. The results page works on the parsed
 * scores of one member. Both take the lessons from the plan in the same way, without repetitions.
 */
import {
  bestScoresOfLesson,
  exerciseMedalLimits,
  isEntryOfTakenLesson,
  isScoredEntryWithoutMedal,
  type LessonScores,
  medalForScore,
  moduleScores,
} from "../../app/progress/scores.ts";
import { entriesOf } from "../../app/progress/stored-list.ts";
import type { TeacherPlan } from "../../app/progress/teacher-plan.ts";
import { courseLanguage } from "../../course/course-language.ts";
import { type Lesson, lessons, scoreSlotsOfLesson } from "../../course/lessons.ts";
import { type ModuleKey, valuesByModule } from "../../course/modules.ts";
import type { Account, Accounts } from "../accounts/accounts.ts";
import { positionOfScoresInRecord } from "../accounts/learner-record.ts";
import { type Html, html } from "../pages/html-template.ts";
import { lessonPictureAndCaption } from "./teacher-plan-page.ts";

type ScoresByModule = Record<ModuleKey, readonly LessonScores[]>;

export const readScoresByModule = (accounts: Accounts, member: Account): ScoresByModule =>
  valuesByModule((module) =>
    moduleScores(module).parse(accounts.fieldValue(member, courseLanguage, positionOfScoresInRecord(module))),
  );

/** Returns a function that reads the scores of any member. It loads each module only once for the whole group. */
export function memberScoreReader(accounts: Accounts, groupId: number) {
  // Filled when a module is first asked for. The lists are never renewed, so a reader shows the
  // scores as they were then.
  const lists = new Map<ModuleKey, ReadonlyMap<number, string>>();
  return (member: Account, module: ModuleKey): string => {
    const list =
      lists.get(module) ??
      accounts.fieldValuesInGroup(groupId, courseLanguage, positionOfScoresInRecord(module));
    lists.set(module, list);
    return list.get(member.id) ?? "";
  };
}

/**
 * Lesson numbers start at 1 and list positions at 0. A lesson beyond the end of the list counts as
 * not taken.
 */
const isTaken = (results: ScoresByModule, { module, number }: Lesson) =>
  (results[module][number - 1]?.length ?? 0) > 0;

/**
 * A plan may contain a lesson twice, but it counts once. The Set compares objects, not their
 * contents.
 */
const lessonsIn = ({ entries }: TeacherPlan) => [
  ...new Set(entries.flatMap((entry) => (entry.kind === "lesson" ? entry.lesson : []))),
];

/** Returns a text such as "3 of 8 lessons taken, 1 below 70%". */
export function planProgressText(plan: TeacherPlan, scoresOf: (module: ModuleKey) => string): string {
  const planned = lessonsIn(plan);
  if (planned.length === 0) return "";
  // Only modules that occur in the plan are read, each once, however many of its lessons are
  // planned.
  const modules = new Set(planned.map(({ module }) => module));
  const lists = new Map([...modules].map((module) => [module, entriesOf(scoresOf(module))]));
  const entries = planned.map(({ module, number }) => lists.get(module)![number - 1]);
  const [taken, weak] = [isEntryOfTakenLesson, isScoredEntryWithoutMedal].map(
    (is) => entries.filter(is).length,
  );
  const share = `${taken} of ${planned.length} lessons taken`;
  return weak ? `${share}, ${weak} below ${exerciseMedalLimits.bronze}%` : share;
}

export function resultsPageContent({ name }: Account, plan: TeacherPlan, results: ScoresByModule): Html {
  const planned = lessonsIn(plan);
  // Finds taken lessons outside the plan by comparing objects, so the plan's entries must refer to
  // the same objects as `lessons`.
  const others = lessons.filter((lesson) => !planned.includes(lesson) && isTaken(results, lesson));
  const rows = (list: readonly Lesson[]) =>
    html`<ul class="card lines">${list.map((lesson) => lessonRow(lesson, results))}</ul>`;
  return html`<p>What ${name} heard and the best result in each exercise, from easy to hard.</p>
${planned.length > 0 ? html`<h2>Lessons of the plan</h2>${rows(planned)}` : ""}
${others.length > 0 ? html`<h2>Other lessons</h2>${rows(others)}` : ""}
${planned.length + others.length === 0 ? html`<p>${name} has taken no lesson yet.</p>` : ""}`;
}

/**
 * A best score of 0 is shown as a dash, not as a weak result.
 */
const scoreMarkup = (score: number) =>
  score > 0 ? html`<b class="${medalForScore(score) ? "" : "is-weak"}">${score}%</b>` : html`<span>–</span>`;

function lessonRow(lesson: Lesson, results: ScoresByModule): Html {
  const best = bestScoresOfLesson(results[lesson.module], lesson.number);
  const slots = scoreSlotsOfLesson(lesson);
  // A lesson can be taken without any score above 0. It is then shown as heard, instead of a row
  // of dashes. Slots are numbered from 1, hence the subtraction.
  const standing = !isTaken(results, lesson)
    ? html`<span>not taken yet</span>`
    : best.every((score) => score === 0)
      ? html`<b>heard</b>`
      : slots.map((slot) => scoreMarkup(best[slot - 1]!));
  return html`<li class="result"><span class="entry-name">${lessonPictureAndCaption(lesson)}</span><span class="marks">${standing}</span></li>`;
}
