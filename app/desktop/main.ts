import { shell } from "../account/shell.ts";
import { abilities, config } from "../config.ts";
import { bringContextMenu } from "./context-menu.ts";
import { hintAtFullScreen } from "./full-screen-hint.ts";
import { showLabels } from "./labels.ts";
import { markRows } from "./rows.ts";
import { openBesideWindow, openWindow } from "./window.ts";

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
