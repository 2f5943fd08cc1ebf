import { render } from "preact";
import { shell } from "../../account/app-kind-hooks.ts";
import { startAgain } from "../../account/app-restart.tsx";
import { followAbsence } from "../../account/background-timeout.ts";
import { openLearner } from "../../account/logged-in-learner.ts";
import { LoginCover } from "../../account/login-cover.tsx";
import { createEntrance } from "../../account/login-flow.ts";
import { browserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import { restoreLostFocus } from "../../ui/focus-restore.ts";

const platform = browserPlatform();
const { credentials, lifeCycle, pages, scope, session } = platform;

/** Opens the home screen with its menu, as after every login. */
const goHome = (delayMs: number) => {
  session.set("wasInit", "true");
  scope.after("go home", delayMs, async () => {
    await credentials.settled();
    pages.openInPlace({ screen: "home" });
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
  restoreLostFocus();
  render(<LoginCover entrance={entrance} />, document.body);
  shell.screenStands(platform);
});
