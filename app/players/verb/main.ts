import { startLessonPage } from "../../lesson/lesson-page-startup.tsx";
import { verbPlayer } from "./player.tsx";

void startLessonPage(verbPlayer);
