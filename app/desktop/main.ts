import { buildKindHooks } from "../account/build-kind-hooks.ts";
import { abilities, config } from "../config.ts";
import { installContextMenu } from "./context-menu.ts";
import { showFullScreenHint } from "./full-screen-hint.ts";
import { highlightRowsUnderMouse } from "./table-row-highlight.ts";
import { installTooltips } from "./tooltips.ts";
import { installWindowControls, openOutsideWindow } from "./window-controls.ts";

// Builds for computers load this script on every page.

if (config.currentDevice === "desktop") {
  installTooltips();
  highlightRowsUnderMouse();
  showFullScreenHint();
}
if (abilities.window !== "the browser's") {
  installContextMenu();
  installWindowControls();
  buildKindHooks.openOutside = openOutsideWindow;
}
