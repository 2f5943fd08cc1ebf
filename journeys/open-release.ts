import { mkdtempSync, rmSync } from "node:fs";
import type { AddressInfo } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import fastifyStatic from "@fastify/static";
import { chromium } from "playwright-core";
import { accountServer } from "../server/server.ts";
import { settingsFrom } from "../server/settings.ts";
import { chromiumPath } from "./chromium.ts";
import { newLearner, openHome } from "./learner.ts";

// Opens the app that `npm run build` wrote: plain files beside an account server. A learner logs in, and a lesson
// gets as far as its first step.

const dataDir = mkdtempSync(join(tmpdir(), "release-"));
const { server } = accountServer(settingsFrom({ DATA_DIR: dataDir }));
const root = fileURLToPath(new URL("../release", import.meta.url));
await server.register(fastifyStatic, { root, extensions: ["html"] });
await server.listen({ port: 0, host: "localhost" });
const baseURL = `http://localhost:${(server.server.address() as AddressInfo).port}/`;

const browser = await chromium.launch({ executablePath: chromiumPath() });
try {
  const page = await browser.newPage({ baseURL });
  await openHome(page, await newLearner(dataDir));
  await page.goto("block/12/index");
  await page.click("text=START LESSON");
  await page.click("text=Don't show me tips");
  await page.waitForSelector(".tavloContent");
  console.log("The built app opens.");
} finally {
  await browser.close();
  await server.close();
  rmSync(dataDir, { recursive: true });
}
