import { startLessonPage } from "../../lesson/start.tsx";
import { vocabPlayer } from "./player.tsx";

void startLessonPage(vocabPlayer);
