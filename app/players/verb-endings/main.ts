/*
 * Starts the lesson page with `defineVerbEndingLesson`, without waiting for the result.
 */
import { startLessonPage } from "../../lesson/lesson-page-startup.tsx";
import { defineVerbEndingLesson } from "./lesson-definition.tsx";

void startLessonPage(defineVerbEndingLesson);
