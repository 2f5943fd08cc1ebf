import type { AddressInfo } from "node:net";
import { fileURLToPath } from "node:url";
import fastifyStatic from "@fastify/static";
import Fastify from "fastify";
import { build } from "vite";
import { servePages } from "./pages.ts";

const root = fileURLToPath(new URL("..", import.meta.url));
const port = Number(process.env.PORT ?? 8080);
const builtApp = process.env.BUILT_APP ?? `${root}dist`;

const watching = process.argv.includes("--watch");
await build({ root, logLevel: "warn", build: { outDir: builtApp, watch: watching ? {} : null } });

const server = Fastify({ bodyLimit: 2 ** 20, forceCloseConnections: true });
await server.register(fastifyStatic, { root: builtApp, index: false });
servePages(server, builtApp);

await server.listen({ port, host: "localhost" });
const { port: openPort } = server.server.address() as AddressInfo;
console.log(`http://localhost:${openPort}/`);
