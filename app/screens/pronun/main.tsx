import { render } from "preact";
import { mediaAddress } from "../../platform/file-loader.ts";
import { createBrowserMicrophone } from "../../platform/sound/microphone.ts";
import "../../ui/base.css";
import { startSecondaryScreen } from "../secondary-screen-startup.tsx";
import { PronunScreen } from "./pronun-screen.ts";
import { PronunView } from "./pronun-view.tsx";

startSecondaryScreen(
  (context) => {
    context.platform.microphone = createBrowserMicrophone();
    const screen = new PronunScreen(context);
    const { appEvents, session } = context.platform;
    appEvents.on("pause", screen.stop);
    const theme = session.get("pronunTheme") ?? "2";
    document.body.dataset.theme = theme;
    document.body.style.setProperty(
      "--landscape",
      `url("${mediaAddress(`/pronun/images/pronunBack${theme}.png`)}")`,
    );
    render(<PronunView screen={screen} />, document.body);
    return { backStepsInPage: 0, goBack: context.openHome };
  },
  { staysOpenInBackground: true, needsLessons: true },
);
