import { startLessonPage } from "../../lesson/lesson-page-startup.tsx";
import { endingPlayer } from "./player.tsx";

void startLessonPage(endingPlayer);
