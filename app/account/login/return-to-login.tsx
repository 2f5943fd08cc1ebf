import { render } from "preact";
import type { Platform } from "../../platform/platform.ts";
import { LoadingNotice } from "../../ui/loading-notice.tsx";
import { endSession } from "../session.ts";

const leaveDelayMs = 100;

export function returnToLogin(platform: Platform): void {
  endSession(platform);
  render(<LoadingNotice />, document.body);
  platform.scope.after("leave", leaveDelayMs, async () => {
    await platform.credentials.settled();
    platform.navigation.open({ screen: "index" });
  });
}
