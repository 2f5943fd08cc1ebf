/*
 * Hands the conversation's definition to the shared start-up, without awaiting it.
 */
import { startLessonPage } from "../../lesson/lesson-page-startup.tsx";
import { defineConvoLesson } from "./lesson-definition.tsx";

void startLessonPage(defineConvoLesson);
