import { startLessonPage } from "../../lesson/lesson-page-startup.tsx";
import { vocabPlayer } from "./player.tsx";

void startLessonPage(vocabPlayer);
