import { render } from "preact";
import { browserMicrophone } from "../../platform/microphone.ts";
import "../../ui/base.css";
import { openSideScreen } from "../side-screen.tsx";
import { ExtraScreen } from "./extra-screen.ts";
import { ExtraView } from "./extra-view.tsx";
import { listenToKeys } from "./keyboard.ts";

openSideScreen(
  (side) => {
    side.platform.microphone = browserMicrophone();
    const screen = new ExtraScreen(side);
    listenToKeys(screen);
    render(<ExtraView screen={screen} />, document.body);
    return screen;
  },
  { outlastsAbsence: true, needsLessons: true },
);
