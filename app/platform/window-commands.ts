import { signal } from "@preact/signals";

export type WindowCommand =
  | "minimize"
  | "close"
  | "developer tools"
  | "full screen"
  /** Leaves full screen, and gives the window this position and size. */
  | { left: number; top: number; width: number; height: number };

declare global {
  interface Window {
    /** Sends a command to the window of the desktop app. Browsers don't have this function. */
    tavloDesktop?(command: string): void;
  }
}

const fullScreen = matchMedia("(display-mode: fullscreen)");
const isFullScreen = signal(fullScreen.matches);
fullScreen.addEventListener("change", ({ matches }) => {
  isFullScreen.value = matches;
});

const send = (command: WindowCommand) => window.tavloDesktop?.(JSON.stringify(command));

const shareOfScreen = 0.8;

export const appWindow = {
  isFullScreen,
  minimize: () => send("minimize"),
  toggleDeveloperTools: () => send("developer tools"),
  close(): void {
    if (window.tavloDesktop) send("close");
    else window.close();
  },
  enterFullScreen(): void {
    if (window.tavloDesktop) send("full screen");
    else void document.documentElement.requestFullscreen().catch(() => {});
  },
  leaveFullScreen(): void {
    if (!window.tavloDesktop) return void document.exitFullscreen().catch(() => {});
    const { availWidth, availHeight } = screen;
    const margin = (1 - shareOfScreen) / 2;
    send({
      left: Math.round(availWidth * margin),
      top: Math.round(availHeight * margin),
      width: Math.round(availWidth * shareOfScreen),
      height: Math.round(availHeight * shareOfScreen),
    });
  },
};
