// Allows only one window of the course. A second start finds the open window through a local port. The port's
// number is stored in the browser's profile.

import { once } from "node:events";
import { readFileSync, writeFileSync } from "node:fs";
import { type AddressInfo, connect, createServer } from "node:net";
import { join } from "node:path";

const portFileIn = (profile: string) => join(profile, "window-port");
const confirmation = "in front";
const timeoutMs = 5000;

export function bringOpenWindowToFront(profile: string): Promise<boolean> {
  let port: number;
  try {
    port = Number(readFileSync(portFileIn(profile), "utf8"));
  } catch {
    return Promise.resolve(false);
  }
  return new Promise((resolve) => {
    // After a crash, another program may be listening on this port, and never answer.
    const window = connect(port, "127.0.0.1").setTimeout(timeoutMs, () => window.destroy());
    window.once("data", (data) => resolve(String(data) === confirmation));
    window.once("error", () => resolve(false));
    window.once("close", () => resolve(false));
  });
}

/** Calls `show` when the course is started again. Returns a function that stops listening. */
export async function listenForLaterStarts(profile: string, show: () => Promise<void>): Promise<() => void> {
  const server = createServer((client) => {
    client.once("error", () => {});
    void show().then(() => client.end(confirmation));
  });
  await once(server.listen(0, "127.0.0.1"), "listening");
  writeFileSync(portFileIn(profile), String((server.address() as AddressInfo).port));
  return () => server.close();
}
