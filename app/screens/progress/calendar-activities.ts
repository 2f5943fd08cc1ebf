/*
 * Holds the wording, icons and colors of the activities a calendar day can show. The external ones
 * come with a statement for the checklist; the course is added to them as one more activity, so
 * that views can go through a single list, activityNames. hasActivity hides that the two sorts are
 * stored differently in a day.
 */
import { courseLanguage } from "../../../course/course-language.ts";
import {
  type ActivityDay,
  type ExternalActivity,
  externalActivities,
} from "../../progress/activity-calendar.ts";
import type { IconName } from "../../ui/icon.tsx";

const language = courseLanguage;

/**
 * The accent is the name of a CSS custom property with its dashes, ready to be put inside var().
 */
interface ActivityStyle {
  title: string;
  icon: IconName;
  accent: `--${string}`;
}

/** Practice outside the course, which learners tick in the calendar. */
export const externalActivityStyles: Record<ExternalActivity, ActivityStyle & { statement: string }> = {
  listening: {
    title: "Listening",
    icon: "headphones",
    accent: "--pronun",
    statement: `I listened to ${language} radio, music or podcasts for at least 15 minutes.`,
  },
  reading: {
    title: "Reading",
    icon: "book",
    accent: "--block",
    statement: `I spent at least 10 minutes reading a book, article or news in ${language}.`,
  },
  watching: {
    title: "Watching",
    icon: "film",
    accent: "--verb",
    statement: `I watched at least 15 minutes of a movie or television episode in ${language}.`,
  },
  writing: {
    title: "Writing",
    icon: "pencil",
    accent: "--vocab",
    statement: `I spent at least 10 minutes writing a letter, story or diary in ${language}.`,
  },
  speaking: {
    title: "Speaking",
    icon: "speech",
    accent: "--convo",
    statement: `I had an actual conversation in ${language} for at least 5 minutes.`,
  },
};

/**
 * The course stands last. This order is also the order of the icons in a day and of the counts
 * below the month.
 */
export const activityNames = [...externalActivities, "course"] as const;
export type ActivityName = (typeof activityNames)[number];

/**
 * The spread keeps the statements in the objects, but this type doesn't offer them.
 */
export const activityStyles: Record<ActivityName, ActivityStyle> = {
  ...externalActivityStyles,
  course: { title: "Tavlo", icon: "check", accent: "--goals" },
};

/**
 * Use of the course has its own field, so looking up "course" in ticked would find no such
 * activity.
 */
export function hasActivity(day: ActivityDay, name: ActivityName): boolean {
  return name === "course" ? day.courseUsed : day.ticked[name];
}
