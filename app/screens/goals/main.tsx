import { render } from "preact";
import "../../ui/base.css";
import { openSideScreen } from "../side-screen.tsx";
import { GoalsView } from "./goals-view.tsx";
import { ProgressScreen } from "./progress-screen.ts";

openSideScreen((side) => {
  const screen = new ProgressScreen(side);
  document.addEventListener("keyup", ({ key }) => key === "Backspace" && screen.leaveView());
  render(<GoalsView screen={screen} />, document.body);
  return screen;
});
