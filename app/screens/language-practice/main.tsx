import { render } from "preact";
import { createBrowserMicrophone } from "../../platform/sound/microphone.ts";
import "../../ui/base.css";
import { startSecondaryScreen } from "../secondary-screen-startup.tsx";
import { addKeyboardShortcuts } from "./keyboard-shortcuts.ts";
import { LanguagePracticeScreen } from "./language-practice-screen.ts";
import { LanguagePracticeView } from "./language-practice-view.tsx";

startSecondaryScreen(
  (context) => {
    context.platform.microphone = createBrowserMicrophone();
    const screen = new LanguagePracticeScreen(context);
    addKeyboardShortcuts(screen);
    render(<LanguagePracticeView screen={screen} />, document.body);
    return screen;
  },
  { staysOpenInBackground: true, needsLessons: true },
);
