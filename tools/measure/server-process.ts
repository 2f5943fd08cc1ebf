import type { AddressInfo } from "node:net";
import { accountServer } from "../../server/account-server.ts";
import { serveRelease } from "../../server/release.ts";
import { settingsFrom } from "../../server/settings.ts";

// The account server for whoever starts this as a child, with the app that the setting RELEASE names. It tells its port,
// and then, whenever it is asked, how many ms of the processor it has used.

const { server } = accountServer(settingsFrom(process.env));
if (process.env.RELEASE) await serveRelease(server, process.env.RELEASE);
await server.listen({ port: 0, host: "127.0.0.1" });
process.send!((server.server.address() as AddressInfo).port);
process.on("message", () => {
  const { user, system } = process.cpuUsage();
  process.send!((user + system) / 1000);
});
