// Runs on every page, except in phone apps. Adds what only computers have, such as tooltips and keys for full screen.

import { buildSpecificFunctions } from "../account/build-specific-functions.ts";
import { buildFeatures, config } from "../config.ts";
import { addContextMenu } from "./context-menu.ts";
import { showEnterFullScreenHint } from "./enter-full-screen-hint.ts";
import { addTooltips } from "./tooltips.ts";
import { highlightVerbRows } from "./verb-row-highlight.ts";
import { addWindowShortcuts, openInBrowser } from "./window-controls.ts";

if (config.deviceKind === "computer") {
  addTooltips();
  highlightVerbRows();
  showEnterFullScreenHint();
}
if (buildFeatures.window !== "the browser's") {
  addContextMenu();
  addWindowShortcuts();
  buildSpecificFunctions.openInBrowser = openInBrowser;
}
