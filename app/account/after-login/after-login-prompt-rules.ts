import { type CombinedPracticeModule, combinedPracticeModules } from "../../../course/modules.ts";
import { activityCalendar, dayKey } from "../../progress/activity-calendar.ts";
import type { Learner } from "../../progress/learner.ts";
import { hasAnyScore, isLessonTaken, moduleScores } from "../../progress/scores.ts";
import { readStored } from "../../progress/stored-list.ts";
import { hasTipForLoginNumber } from "./after-login-tips.ts";

export type AfterLoginPrompt =
  | { kind: "tip"; loginCount: number }
  | { kind: "recall"; module: CombinedPracticeModule }
  | { kind: "message"; greeting: string }
  | { kind: "thanks"; text: string }
  | { kind: "rating"; greeting: string }
  | { kind: "review" }
  | { kind: "resume"; thanks?: string };

const messageInvitation =
  "We would love to hear what you think so far! Send us a message. We will get back to you.";

/** Invitations to write to the makers of the course, by number of logins. `first` is " Ana" or "". */
const messageGreetings: Record<number, (first: string) => string> = {
  5: (first) =>
    `Hello${first}! Just to let you know that we are here to help. Did you have any questions? Send us a message. We will get back to you.`,
  50: (first) =>
    `Very nice${first}! You've used the program 50 times! You're on the right track! ${messageInvitation}`,
  100: (first) =>
    `Awesome${first}! You've used the program 100 times! You must be getting pretty good! :) ${messageInvitation}`,
};

export const courseRatings = {
  likeYes: {
    label: "I love it!",
    greeting: (first: string) => `That's awesome${first}! ${messageInvitation}`,
  },
  likeMay: {
    label: "I like it.",
    greeting: (first: string) =>
      `We're glad to hear you like it${first}! We are always gathering user comments and suggestions and we are always looking for ways to improve! Please let us know how we can make it even better! We will get back to you.`,
  },
  likeNo: {
    label: "Meh... :(",
    greeting: (first: string) =>
      `Hello${first}. We really strive to make all our users happy. Please let us know what we could improve in the message box below. We will get back to you and address your concerns one by one. Thank you for giving us the chance to make this right.`,
  },
} as const;

export type CourseRating = keyof typeof courseRatings;

/**
 * Returns " Ana" for "Ana López", to continue "Hello". Returns "" for "Ana", because a single word may not be
 * a first name.
 */
export function firstNameWithLeadingBlank(name: string): string {
  return name.includes(" ") ? ` ${name.split(/,? /)[0]}` : "";
}

const recallShownKey = "askedToRecall";

/**
 * Offers exercises on the lessons learned so far, at the learner's first login after their first day. Returns null at
 * all other logins.
 */
export function takeSecondDayPrompt(learner: Learner, now: number): AfterLoginPrompt | null {
  const days = readStored(learner, activityCalendar).filter(({ courseUsed }) => courseUsed);
  const isSecondDay = days.length === 1 && days[0]!.key !== dayKey(new Date(now));
  if (!isSecondDay || learner.storedTexts.get(recallShownKey) !== null) return null;
  learner.storedTexts.set(recallShownKey, "true");
  const [module] = [...combinedPracticeModules].sort(
    (one, other) => countPracticeLessons(learner, other) - countPracticeLessons(learner, one),
  );
  return module && countPracticeLessons(learner, module) > 0 ? { kind: "recall", module } : null;
}

/** Counts the lessons that the exercise can ask about. Grammar lessons need a score, and lesson 1 is never asked. */
function countPracticeLessons(learner: Learner, module: CombinedPracticeModule): number {
  const lessons = readStored(learner, moduleScores(module));
  return module === "block"
    ? lessons.slice(1).filter(hasAnyScore).length
    : lessons.filter(isLessonTaken).length;
}

/**
 * Returns the tip or question to show after a login, or null if there is none. Learners who have seen the offline
 * notice in this session only get tips.
 */
export function promptAfterLogin(
  loginCount: number,
  name: string,
  sawOfflineNotice: boolean,
): AfterLoginPrompt | null {
  const first = firstNameWithLeadingBlank(name);
  if (hasTipForLoginNumber(loginCount)) return { kind: "tip", loginCount };
  if (sawOfflineNotice) return null;
  const greeting = messageGreetings[loginCount];
  if (greeting) return { kind: "message", greeting: greeting(first) };
  if (loginCount === 13)
    return { kind: "rating", greeting: `Hello${first}! How do you like the program so far?` };
  return null;
}
