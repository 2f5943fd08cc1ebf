// Adds tooltips, window buttons and a context menu to every page on computers.

import { buildKindHooks } from "../account/build-kind-hooks.ts";
import { buildFeatures, config } from "../config.ts";
import { installContextMenu } from "./context-menu.ts";
import { showEnterFullScreenHint } from "./enter-full-screen-hint.ts";
import { highlightRowsUnderMouse } from "./table-row-highlight.ts";
import { installTooltips } from "./tooltips.ts";
import { installWindowControls, openInBrowser } from "./window-controls.ts";

if (config.currentDevice === "desktop") {
  installTooltips();
  highlightRowsUnderMouse();
  showEnterFullScreenHint();
}
if (buildFeatures.window !== "the browser's") {
  installContextMenu();
  installWindowControls();
  buildKindHooks.openOutside = openInBrowser;
}
