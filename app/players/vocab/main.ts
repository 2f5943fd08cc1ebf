import { startLessonPage } from "../../lesson/lesson-page-startup.tsx";
import { defineVocabLesson } from "./lesson-definition.tsx";

void startLessonPage(defineVocabLesson);
