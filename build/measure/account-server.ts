import type { AddressInfo } from "node:net";
import { accountServer } from "../../server/server.ts";
import { settingsFrom } from "../../server/settings.ts";

// The account server alone, for whoever starts this as a child.

const { server } = accountServer(settingsFrom(process.env));
await server.listen({ port: 0, host: "127.0.0.1" });
process.send!((server.server.address() as AddressInfo).port);
