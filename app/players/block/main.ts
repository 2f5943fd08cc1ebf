import { startLessonPage } from "../../lesson/lesson-page-startup.tsx";
import { defineBlockLesson } from "./lesson-definition.tsx";

void startLessonPage(defineBlockLesson);
