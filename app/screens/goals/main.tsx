import { render } from "preact";
import "../../ui/base.css";
import { openSideScreen } from "../side-screen.tsx";
import { ProgressScreen } from "./progress-screen.ts";
import { ProgressScreenView } from "./progress-screen-view.tsx";

openSideScreen((side) => {
  const screen = new ProgressScreen(side);
  document.addEventListener("keyup", ({ key }) => key === "Backspace" && screen.leaveView());
  render(<ProgressScreenView screen={screen} />, document.body);
  return screen;
});
