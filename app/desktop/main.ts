import { shell } from "../account/app-kind-hooks.ts";
import { abilities, config } from "../config.ts";
import { bringContextMenu } from "./context-menu.ts";
import { hintAtFullScreen } from "./full-screen-hint.ts";
import { markRows } from "./table-row-highlight.ts";
import { showLabels } from "./tooltips.ts";
import { openBesideWindow, openWindow } from "./window-controls.ts";

// Builds for computers load this beside every screen.

if (config.currentDevice === "desktop") {
  showLabels();
  markRows();
  hintAtFullScreen();
}
if (abilities.window !== "the browser's") {
  bringContextMenu();
  openWindow();
  shell.openOutside = openBesideWindow;
}
