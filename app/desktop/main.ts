// Adds tooltips, window buttons and a context menu to every page on computers.

import { buildKindHooks } from "../account/build-kind-hooks.ts";
import { abilities, config } from "../config.ts";
import { installContextMenu } from "./context-menu.ts";
import { showFullScreenHint } from "./full-screen-hint.ts";
import { highlightRowsUnderMouse } from "./table-row-highlight.ts";
import { installTooltips } from "./tooltips.ts";
import { installWindowControls, openInBrowser } from "./window-controls.ts";

if (config.currentDevice === "desktop") {
  installTooltips();
  highlightRowsUnderMouse();
  showFullScreenHint();
}
if (abilities.window !== "the browser's") {
  installContextMenu();
  installWindowControls();
  buildKindHooks.openOutside = openInBrowser;
}
