import { render } from "preact";
import { followAbsence } from "../../account/absence.ts";
import { createEntrance } from "../../account/entrance.ts";
import { LoginCover } from "../../account/login-cover.tsx";
import { openLearner } from "../../account/open-learner.ts";
import { shell } from "../../account/shell.ts";
import { startAgain } from "../../account/start-again.tsx";
import { browserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import { keepFocus } from "../../ui/kept-focus.ts";

const platform = browserPlatform();
const { credentials, lifeCycle, pages, scope, session } = platform;

/** The home screen opens with its menu, as after every login. */
const goHome = (delayMs: number) => {
  session.set("wasInit", "true");
  scope.after("go home", delayMs, async () => {
    await credentials.settled();
    pages.openInstead({ screen: "home" });
  });
};

await credentials.load();
for (const key of ["backbutton", "menubutton"] as const) lifeCycle.on(key, () => lifeCycle.leaveApp());
lifeCycle.onReady(() => {
  if (!shell.startsScreen()) return;
  if (openLearner(platform)) return goHome(0);
  followAbsence(platform, { startAgain: () => startAgain(platform), needsLearner: false });
  const entrance = createEntrance(platform, "home", (_, delayMs) => goHome(delayMs));
  entrance.start();
  keepFocus();
  render(<LoginCover entrance={entrance} />, document.body);
  shell.screenStands(platform);
});
