import { render } from "preact";
import { browserMicrophone } from "../../platform/microphone.ts";
import "../../ui/base.css";
import { openSecondaryScreen } from "../secondary-screen.tsx";
import { addKeyboardShortcuts } from "./keyboard-shortcuts.ts";
import { LanguagePractice } from "./language-practice.ts";
import { LanguagePracticeView } from "./language-practice-view.tsx";

openSecondaryScreen(
  (base) => {
    base.platform.microphone = browserMicrophone();
    const screen = new LanguagePractice(base);
    addKeyboardShortcuts(screen);
    render(<LanguagePracticeView screen={screen} />, document.body);
    return screen;
  },
  { outlastsAbsence: true, needsLessons: true },
);
