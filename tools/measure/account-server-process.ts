// Runs the account server in its own process, for measurements. Answers each message with the processor time in ms that
// it has used. If RELEASE is set, also serves the built app from that folder.

import type { AddressInfo } from "node:net";
import { createAccountServer } from "../../server/account-server.ts";
import { serveRelease } from "../../server/app-files/release-files.ts";
import { readSettings } from "../../server/settings.ts";

const { server } = createAccountServer(readSettings(process.env));
if (process.env.RELEASE) await serveRelease(server, process.env.RELEASE);
await server.listen({ port: 0, host: "127.0.0.1" });
process.send!((server.server.address() as AddressInfo).port);
process.on("message", () => {
  const { user, system } = process.cpuUsage();
  process.send!((user + system) / 1000);
});
