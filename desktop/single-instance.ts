import { once } from "node:events";
import { readFileSync, writeFileSync } from "node:fs";
import { type AddressInfo, connect, createServer } from "node:net";
import { join } from "node:path";

// A browser shows one profile once. Whoever starts the course again means the window that is open: it listens on a port
// of this machine, which stands in its profile.

const portFileIn = (profile: string) => join(profile, "window-port");
const answer = "in front";
const timeoutMs = 5000;

/** Brings the window that is open to the front. False when there is none. */
export function showOpenWindow(profile: string): Promise<boolean> {
  let port: number;
  try {
    port = Number(readFileSync(portFileIn(profile), "utf8"));
  } catch {
    return Promise.resolve(false);
  }
  return new Promise((resolve) => {
    // After a crash something else may listen there.
    const window = connect(port, "127.0.0.1").setTimeout(timeoutMs, () => window.destroy());
    window.once("data", (data) => resolve(String(data) === answer));
    window.once("error", () => resolve(false));
    window.once("close", () => resolve(false));
  });
}

/** Later starts show this window. The answer ends that. */
export async function listenForLaterStarts(profile: string, show: () => Promise<void>): Promise<() => void> {
  const server = createServer((client) => {
    client.once("error", () => {});
    void show().then(() => client.end(answer));
  });
  await once(server.listen(0, "127.0.0.1"), "listening");
  writeFileSync(portFileIn(profile), String((server.address() as AddressInfo).port));
  return () => server.close();
}
