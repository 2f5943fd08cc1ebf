import { abilities, config } from "../config.ts";
import type { Platform } from "../platform/platform.ts";

// What some kinds of build do around the login and home screens.

/** False: this device is shown something else in place of the screen. */
export async function startsScreen(): Promise<boolean> {
  if (!abilities.takesLessonsAlong || config.currentDevice !== "mobile") return true;
  const { showPhonePage } = await import("../web-app/phone-page.tsx");
  showPhonePage();
  return false;
}

/** The screen stands, and something may be laid over it. */
export async function screenStands(platform: Platform): Promise<void> {
  if (!abilities.takesLessonsAlong) return;
  const { showFirstDownload } = await import("../web-app/first-start.tsx");
  showFirstDownload(platform);
}
