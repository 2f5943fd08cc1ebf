import { render } from "preact";
import "../../ui/base.css";
import { openSideScreen } from "../side-screen.ts";
import { ExtraScreen } from "./extra-screen.ts";
import { ExtraView } from "./extra-view.tsx";

openSideScreen(
  (side) => {
    const screen = new ExtraScreen(side);
    side.platform.lifeCycle.on("backbutton", screen.backAction);
    render(<ExtraView screen={screen} />, document.body);
  },
  { outlastsAbsence: true },
);
