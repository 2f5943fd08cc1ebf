import { startLessonPage } from "../../lesson/start.tsx";
import { blockPlayer } from "./player.tsx";

void startLessonPage(blockPlayer);
