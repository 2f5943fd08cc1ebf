import { startLessonPage } from "../../lesson/start.tsx";
import { verbPlayer } from "./player.tsx";

void startLessonPage(verbPlayer);
