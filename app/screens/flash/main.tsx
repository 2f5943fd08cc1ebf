import { render } from "preact";
import "../../ui/base.css";
import { openSideScreen } from "../side-screen.tsx";
import { listenToKeys } from "./flash-card-keyboard.ts";
import { FlashScreen } from "./flash-screen.ts";
import { FlashView } from "./flash-view.tsx";

openSideScreen((side) => {
  const screen = new FlashScreen(side);
  listenToKeys(screen);
  render(<FlashView screen={screen} />, document.body);
  return { stepsInside: 0, goBack: screen.goBack };
});
