// Runs on every page of builds without pictures and recordings. Loads pictures from another server, and warns learners
// who go offline during a lesson.

import { options } from "preact";
import { config } from "../config.ts";
import { mediaAddress } from "../platform/file-loader.ts";
import { placeFromPath } from "../screen-addresses.ts";

const previousHook = options.vnode;
options.vnode = (node) => {
  const props = node.props as { src?: unknown; srcset?: unknown };
  if (node.type === "img" && typeof props.src === "string") props.src = mediaAddress(props.src);
  if (node.type === "source" && typeof props.srcset === "string") props.srcset = mediaAddress(props.srcset);
  previousHook?.(node);
};

const place = placeFromPath(location.pathname);
const alertShownKey = "OFFLINEALERT";
addEventListener("offline", () => {
  if (!place || !("module" in place) || sessionStorage.getItem(alertShownKey)) return;
  const better = config.phoneAppUrl
    ? ` If you are frequently OFFLINE, please uninstall this version and reinstall our full OFFLINE version at ${new URL(config.phoneAppUrl, location.href)}.`
    : "";
  alert(
    `You are currently OFFLINE, sounds and other assets may not be able to load. Please connect to the internet to use the program.${better}`,
  );
  sessionStorage.setItem(alertShownKey, "alerted");
});
