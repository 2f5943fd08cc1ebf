import { render } from "preact";
import "../../ui/base.css";
import { openSideScreen } from "../side-screen.tsx";
import { ExtraScreen } from "./extra-screen.ts";
import { ExtraView } from "./extra-view.tsx";
import { listenToKeys } from "./keys.ts";

openSideScreen(
  (side) => {
    const screen = new ExtraScreen(side);
    listenToKeys(screen);
    render(<ExtraView screen={screen} />, document.body);
    return screen;
  },
  { outlastsAbsence: true, needsLessons: true },
);
