import type { AddressInfo } from "node:net";
import { fileURLToPath } from "node:url";
import fastifyCompress from "@fastify/compress";
import fastifyStatic from "@fastify/static";
import { firstAccount } from "./first-account.ts";
import { serveGathered } from "./gathered.ts";
import { serveLessons } from "./lessons.ts";
import { serveMedia } from "./media.ts";
import { servePages } from "./pages.ts";
import { accountServer } from "./server.ts";
import { settingsFrom } from "./settings.ts";
import { endWithRemedy } from "./start-faults.ts";

endWithRemedy();
const settings = settingsFrom(process.env);
const { port, host, builtApp, dataDir } = settings;

const root = fileURLToPath(new URL("..", import.meta.url));
const watching = process.argv.includes("--watch");
if (!process.argv.includes("--built")) {
  const { build } = await import("vite");
  await build({ root, logLevel: "warn", build: { outDir: builtApp, watch: watching ? {} : null } });
}

export const { server, accounts } = accountServer(settings);
await server.register(fastifyCompress);
await server.register(fastifyStatic, {
  root: builtApp,
  index: false,
  cacheControl: false,
  // Built scripts and styles carry their content's mark in their names: a browser never needs to ask again.
  setHeaders: (reply, path) => {
    const isMarked = path.startsWith(`${builtApp}/assets/`);
    reply.setHeader("Cache-Control", isMarked ? "public, max-age=31536000, immutable" : "no-cache");
  },
});
// Lessons and media register here, each with a function of its own.
serveLessons(server);
serveGathered(server, watching);
serveMedia(server, watching);
// Authors' pages need the packages of development.
if (settings.forAuthors) (await import("./workshop.ts")).serveWorkshop(server);
servePages(server, builtApp);

const { email, password } = await firstAccount(accounts, dataDir);
await server.listen({ port, host });
for (const signal of ["SIGINT", "SIGTERM"])
  process.once(signal, () => server.close().then(() => process.exit()));

export const address = `http://localhost:${(server.server.address() as AddressInfo).port}/`;
// Scripts read these two lines.
console.log(address);
console.log(`Log in with ${email} and ${password}`);
