/*
 * Starts the lesson page with `endingPlayer`, without waiting for the result.
 */
import { startLessonPage } from "../../lesson/start.tsx";
import { endingPlayer } from "./player.tsx";

void startLessonPage(endingPlayer);
