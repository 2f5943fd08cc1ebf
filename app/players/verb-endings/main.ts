import { startLessonPage } from "../../lesson/start-lesson-page.tsx";
import { endingPlayer } from "./player.tsx";

void startLessonPage(endingPlayer);
