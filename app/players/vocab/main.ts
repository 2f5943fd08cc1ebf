import { startLessonPage } from "../../lesson/start-lesson-page.tsx";
import { vocabPlayer } from "./player.tsx";

void startLessonPage(vocabPlayer);
