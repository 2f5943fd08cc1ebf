/*
 * Shows a short hint on the home pages that names the key for full screen. It appears after a
 * brief delay and removes itself.
 */
import { buildFeatures } from "../config.ts";
import { appWindow } from "../platform/window-commands.ts";
import "./enter-full-screen-hint.css";

const hintShownKey = "toldOfFullScreen";
const delayMs = 500;
const texts = {
  F11: { text: 'Press the "F11" key to enter fullscreen mode.', ms: 3000 },
  spacebar: { text: "Press the spacebar now to go fullscreen.", ms: 4000 },
};

export function showEnterFullScreenHint(): void {
  const key = buildFeatures.fullScreenKey;
  // F11 is named only on Windows, as a web build may run on any system.
  const hasKey = key === "spacebar" || (key === "F11" && navigator.userAgent.includes("Windows"));
  if (!hasKey || appWindow.isFullScreen.peek() || !location.pathname.startsWith("/home")) return;
  if (sessionStorage.getItem(hintShownKey)) return;
  // Session storage lasts as long as the tab, so loading another page in it doesn't repeat the
  // hint.
  sessionStorage.setItem(hintShownKey, "true");
  const hint = document.createElement("p");
  hint.id = "fullWarning";
  hint.role = "status";
  hint.textContent = `Fullscreen Mode?\n${texts[key].text}`;
  setTimeout(() => document.documentElement.append(hint), delayMs);
  // Both timers start now, so the F11 hint appears after 500 ms and goes after 3500.
  setTimeout(() => hint.remove(), delayMs + texts[key].ms);
}
