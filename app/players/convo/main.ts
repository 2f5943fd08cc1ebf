import { startLessonPage } from "../../lesson/lesson-page-startup.tsx";
import { convoPlayer } from "./player.tsx";

void startLessonPage(convoPlayer);
