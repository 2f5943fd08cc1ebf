import { render } from "preact";
import "../../ui/base.css";
import { startSecondaryScreen } from "../secondary-screen-startup.tsx";
import { FlashScreen } from "./flash-screen.ts";
import { FlashView } from "./flash-view.tsx";
import { addKeyboardShortcuts } from "./keyboard-shortcuts.ts";

startSecondaryScreen(
  (context) => {
    const screen = new FlashScreen(context);
    addKeyboardShortcuts(screen);
    render(<FlashView screen={screen} />, document.body);
    return { backStepsInPage: 0, goBack: screen.goBack };
  },
  { storesHiddenSincePerLearner: true },
);
