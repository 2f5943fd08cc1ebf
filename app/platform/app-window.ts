import { signal } from "@preact/signals";

/** What the shell of a desktop window can be asked for. */
export type WindowWish =
  | "minimize"
  | "close"
  | "developer tools"
  | "full screen"
  /** Out of full screen. */
  | { left: number; top: number; width: number; height: number };

declare global {
  interface Window {
    /** The shell puts this into its window. */
    tavloShell?(wish: string): void;
  }
}

const fullScreen = matchMedia("(display-mode: fullscreen)");
const isFullScreen = signal(fullScreen.matches);
fullScreen.addEventListener("change", ({ matches }) => {
  isFullScreen.value = matches;
});

const ask = (wish: WindowWish) => window.tavloShell?.(JSON.stringify(wish));

/** After full screen the window leaves room around it. */
const partOfScreen = 0.8;

/** The window that the screens stand in. Without a shell the browser does what it can. */
export const appWindow = {
  isFullScreen,
  minimize: () => ask("minimize"),
  toggleDeveloperTools: () => ask("developer tools"),
  close(): void {
    if (window.tavloShell) ask("close");
    else window.close();
  },
  enterFullScreen(): void {
    if (window.tavloShell) ask("full screen");
    else void document.documentElement.requestFullscreen().catch(() => {});
  },
  leaveFullScreen(): void {
    if (!window.tavloShell) return void document.exitFullscreen().catch(() => {});
    const { availWidth, availHeight } = screen;
    const margin = (1 - partOfScreen) / 2;
    ask({
      left: Math.round(availWidth * margin),
      top: Math.round(availHeight * margin),
      width: Math.round(availWidth * partOfScreen),
      height: Math.round(availHeight * partOfScreen),
    });
  },
};
