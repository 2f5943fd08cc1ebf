import { render } from "preact";
import { enforceBackgroundTimeout } from "../../account/background-timeout.ts";
import { buildKindHooks } from "../../account/build-kind-hooks.ts";
import { continueSession } from "../../account/logged-in-learner.ts";
import { createLoginFlow } from "../../account/login-flow.ts";
import { LoginView } from "../../account/login-view.tsx";
import { returnToLogin } from "../../account/return-to-login.tsx";
import { createBrowserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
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
  if (!buildKindHooks.checkDeviceIsSupported()) return;
  if (continueSession(platform)) return goHome(0);
  enforceBackgroundTimeout(platform, { returnToLogin: () => returnToLogin(platform), needsLogin: false });
  const loginFlow = createLoginFlow(platform, "home", (_, delayMs) => goHome(delayMs));
  loginFlow.start();
  restoreLostFocus();
  render(<LoginView loginFlow={loginFlow} />, document.body);
  buildKindHooks.onScreenReady(platform);
});
