/*
 * Starts the progress screen: creates its state, lets the Backspace key leave the current view,
 * renders into the body and returns the state to the startup code.
 */
import { render } from "preact";
import "../../ui/base.css";
import { startSecondaryScreen } from "../secondary-screen-startup.tsx";
import { ProgressScreen } from "./progress-screen.ts";
import { ProgressView } from "./progress-view.tsx";

startSecondaryScreen((context) => {
  const screen = new ProgressScreen(context);
  document.addEventListener("keyup", ({ key }) => key === "Backspace" && screen.leaveView());
  render(<ProgressView screen={screen} />, document.body);
  return screen;
});
