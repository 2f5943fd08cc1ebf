/*
 * Starts the lesson page with `convoPlayer`, without awaiting it.
 */
import { startLessonPage } from "../../lesson/start.tsx";
import { convoPlayer } from "./player.tsx";

void startLessonPage(convoPlayer);
