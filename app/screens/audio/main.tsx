import { render } from "preact";
import "../../ui/base.css";
import { createBrowserLockScreenPlayer } from "../../platform/sound/lock-screen-player.ts";
import { startSecondaryScreen } from "../secondary-screen-startup.tsx";
import { AudioScreen } from "./audio-screen.ts";
import { AudioView } from "./audio-view.tsx";

startSecondaryScreen(
  (context) => {
    const screen = new AudioScreen(context, createBrowserLockScreenPlayer());
    document.addEventListener("keyup", ({ key }) => key === "Backspace" && screen.backToLesson());
    render(<AudioView screen={screen} />, document.body);
    return { backStepsInPage: 0, goBack: screen.backToLesson };
  },
  { needsLessons: true, storesHiddenSincePerLearner: true },
);
