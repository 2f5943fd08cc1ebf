// Runs on every page of builds for computers. Adds tooltips and row highlights on computers. In the desktop app, also
// adds a context menu and keys for full screen.

import { buildKindHooks } from "../account/build-kind-hooks.ts";
import { buildFeatures, config } from "../config.ts";
import { installContextMenu } from "./context-menu.ts";
import { showEnterFullScreenHint } from "./enter-full-screen-hint.ts";
import { installTooltips } from "./tooltips.ts";
import { highlightVerbRows } from "./verb-row-highlight.ts";
import { installWindowKeys, openInBrowser } from "./window-controls.ts";

if (config.currentDevice === "computer") {
  installTooltips();
  highlightVerbRows();
  showEnterFullScreenHint();
}
if (buildFeatures.window !== "the browser's") {
  installContextMenu();
  installWindowKeys();
  buildKindHooks.openInBrowser = openInBrowser;
}
