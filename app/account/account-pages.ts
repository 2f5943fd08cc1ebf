import { config } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import { wirePassword } from "./password.ts";
import { accountInSession } from "./session.ts";
import { shell } from "./shell.ts";

/** Opens a page of the account server in a window of its own, and logs the learner in there. */
export function openAccountPage(platform: Platform, page: "teach" | "login"): void {
  const { userEmail, scrambledPassword } = accountInSession(platform)!;
  const address = `${config.accountServerBase}/${page}/`;
  // Pages send forms to their own host only. On another one the learner types the password.
  if (config.accountServerBase) {
    shell.openOutside(platform, `${address}?account=${encodeURIComponent(userEmail)}`);
    return;
  }
  const sent = wirePassword(scrambledPassword, userEmail);
  shell.openOutside(platform, address, { do: "log in", email: userEmail, sent });
}
