import { render } from "preact";
import { browserMicrophone } from "../../platform/microphone.ts";
import "../../ui/base.css";
import { openSideScreen } from "../side-screen.tsx";
import { LanguagePractice } from "./language-practice.ts";
import { LanguagePracticeView } from "./language-practice-view.tsx";
import { listenToKeys } from "./practice-keyboard.ts";

openSideScreen(
  (side) => {
    side.platform.microphone = browserMicrophone();
    const screen = new LanguagePractice(side);
    listenToKeys(screen);
    render(<LanguagePracticeView screen={screen} />, document.body);
    return screen;
  },
  { outlastsAbsence: true, needsLessons: true },
);
