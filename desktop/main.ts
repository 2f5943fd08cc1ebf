// Starts the server, and opens a browser window without address bar and tabs.

import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { bringOpenWindowToFront } from "./single-instance.ts";

const { env } = process;
const folder = join(env.DATA_DIR || fileURLToPath(new URL("../data", import.meta.url)), "desktop");
env.TAVLO_OS_TYPE ||= process.platform === "darwin" ? "mac" : "windows";
env.BUILT_APP ||= join(folder, "app");
// The port must stay the same, because browsers store progress by address.
env.PORT ||= "8090";

const profile = join(folder, "profile");
if (await bringOpenWindowToFront(profile)) {
  console.log("The course is open already: its window is in front now.");
  process.exit();
}

// The server reads the settings above while it is imported, so this import can't be at the top of the file.
const { address, server } = await import("../server/build-and-serve.ts");
const { showWindowUntilClosed } = await import("./chromium-window.ts");
await showWindowUntilClosed(address, profile).catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
await server.close();
process.exit();
