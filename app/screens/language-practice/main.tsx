import { render } from "preact";
import { browserMicrophone } from "../../platform/microphone.ts";
import "../../ui/base.css";
import { openSideScreen } from "../side-screen.tsx";
import { addKeyboardShortcuts } from "./keyboard-shortcuts.ts";
import { LanguagePractice } from "./language-practice.ts";
import { LanguagePracticeView } from "./language-practice-view.tsx";

openSideScreen(
  (side) => {
    side.platform.microphone = browserMicrophone();
    const screen = new LanguagePractice(side);
    addKeyboardShortcuts(screen);
    render(<LanguagePracticeView screen={screen} />, document.body);
    return screen;
  },
  { outlastsAbsence: true, needsLessons: true },
);
