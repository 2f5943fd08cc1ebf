import { startLessonPage } from "../../lesson/start-lesson-page.tsx";
import { verbPlayer } from "./player.tsx";

void startLessonPage(verbPlayer);
