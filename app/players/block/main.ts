import { startLessonPage } from "../../lesson/lesson-page-startup.tsx";
import { blockPlayer } from "./player.tsx";

void startLessonPage(blockPlayer);
