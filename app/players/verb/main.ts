import { startLessonPage } from "../../lesson/lesson-page-startup.tsx";
import { defineVerbLesson } from "./lesson-definition.tsx";

void startLessonPage(defineVerbLesson);
