// Runs on every page of builds for computers. Adds tooltips and row highlights on computers. In the desktop app, also
// adds a context menu and keys for full screen.

import { buildKindHooks } from "../account/build-kind-hooks.ts";
import { buildFeatures, config } from "../config.ts";
import { addContextMenu } from "./context-menu.ts";
import { showEnterFullScreenHint } from "./enter-full-screen-hint.ts";
import { addTooltips } from "./tooltips.ts";
import { highlightVerbRows } from "./verb-row-highlight.ts";
import { handleWindowKeys, openInBrowser } from "./window-controls.ts";

if (config.currentDevice === "computer") {
  addTooltips();
  highlightVerbRows();
  showEnterFullScreenHint();
}
if (buildFeatures.window !== "the browser's") {
  addContextMenu();
  handleWindowKeys();
  buildKindHooks.openInBrowser = openInBrowser;
}
