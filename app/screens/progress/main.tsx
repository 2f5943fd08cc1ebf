import { render } from "preact";
import "../../ui/base.css";
import { openSecondaryScreen } from "../secondary-screen.tsx";
import { ProgressScreen } from "./progress-screen.ts";
import { ProgressScreenView } from "./progress-screen-view.tsx";

openSecondaryScreen((base) => {
  const screen = new ProgressScreen(base);
  document.addEventListener("keyup", ({ key }) => key === "Backspace" && screen.leaveView());
  render(<ProgressScreenView screen={screen} />, document.body);
  return screen;
});
