import { render } from "preact";
import { buildSpecificFunctions } from "../../account/build-specific-functions.ts";
import { continueSession } from "../../account/logged-in-learner.ts";
import { createLoginFlow } from "../../account/login/login-flow.ts";
import { LoginView } from "../../account/login/login-view.tsx";
import { returnToLogin } from "../../account/login/return-to-login.tsx";
import { enforceSessionTimeout } from "../../account/session-timeout.ts";
import { createBrowserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import { ignoreSecondClick } from "../../ui/double-click-guard.ts";
import { restoreLostFocus } from "../../ui/lost-focus-guard.ts";

const platform = createBrowserPlatform();
const { credentials, appEvents, navigation, scope, session } = platform;

const goHome = (delayMs: number) => {
  session.set("wasInit", "true");
  scope.after("go home", delayMs, async () => {
    await credentials.settled();
    navigation.openInPlace({ screen: "home" });
  });
};

await credentials.load();
for (const key of ["backbutton", "menubutton"] as const) appEvents.on(key, () => appEvents.leaveApp());
appEvents.onReady(() => {
  if (!buildSpecificFunctions.checkDeviceIsSupported()) return;
  if (continueSession(platform)) return goHome(0);
  enforceSessionTimeout(platform, { returnToLogin: () => returnToLogin(platform), needsLogin: false });
  const loginFlow = createLoginFlow(platform, "home", (_, delayMs) => goHome(delayMs));
  loginFlow.start();
  ignoreSecondClick();
  restoreLostFocus();
  render(<LoginView loginFlow={loginFlow} />, document.body);
  buildSpecificFunctions.onScreenReady(platform);
});
