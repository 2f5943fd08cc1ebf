import { startLessonPage } from "../../lesson/start-lesson-page.tsx";
import { blockPlayer } from "./player.tsx";

void startLessonPage(blockPlayer);
