import { startLessonPage } from "../../lesson/start-lesson-page.tsx";
import { convoPlayer } from "./player.tsx";

void startLessonPage(convoPlayer);
