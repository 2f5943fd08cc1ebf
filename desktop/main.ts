import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { showOpenWindow } from "./single-instance.ts";

// The course in a window of its own: starts the server, and opens an installed browser without anything of a browser
// around the screens.

const { env } = process;
const folder = join(env.DATA_DIR || fileURLToPath(new URL("../data", import.meta.url)), "desktop");
env.TAVLO_OS_TYPE ||= process.platform === "darwin" ? "mac" : "windows";
env.BUILT_APP ||= join(folder, "app");
// The browser knows a learner's progress by the address.
env.PORT ||= "8090";

const profile = join(folder, "profile");
if (await showOpenWindow(profile)) {
  console.log("The course is open already: its window is in front now.");
  process.exit();
}

// Settings are read as these load.
const { address, server } = await import("../server/main.ts");
const { openWindow } = await import("./browser-window.ts");
await openWindow(address, profile).catch((fault: Error) => {
  console.error(fault.message);
  process.exitCode = 1;
});
await server.close();
process.exit();
