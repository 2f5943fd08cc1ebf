import { existsSync, mkdtempSync, readFileSync, rmSync } from "node:fs";
import type { AddressInfo } from "node:net";
import { tmpdir } from "node:os";
import { extname, join } from "node:path";
import { fileURLToPath } from "node:url";
import fastifyStatic from "@fastify/static";
import { chromium } from "playwright-core";
import { courseFolder } from "../app/config.ts";
import { wishOf } from "../build/course.ts";
import { Makers } from "../build/media/makers.ts";
import { chromiumPath } from "../desktop/installed-browser.ts";
import { accountServer } from "../server/server.ts";
import { settingsFrom } from "../server/settings.ts";
import { newLearner, openHome } from "./learner.ts";

// Opens the app that `npm run build` wrote: plain files beside an account server and the media. A learner logs in,
// starts a lesson and the audio course, and goes on when the server is gone.

const dataDir = mkdtempSync(join(tmpdir(), "release-"));
const { server } = accountServer(settingsFrom({ DATA_DIR: dataDir }));
const root = fileURLToPath(new URL("../release", import.meta.url));
// Our server answers the course's folder by itself: other hosts need the files there.
if (!existsSync(`${root}${courseFolder}block/12/content.json`))
  throw new Error(`No ${courseFolder} in the release.`);
await server.register(fastifyStatic, { root, extensions: ["html"] });
// Media that were not made before the release are made when they are asked for.
const makers = new Makers(2);
server.setNotFoundHandler(async (request, reply) => {
  const wish = await wishOf(decodeURI(request.url.slice(1)));
  if (!wish) return reply.code(404).send();
  return reply.type(extname(request.url)).send(readFileSync(await makers.file(wish)));
});
await server.listen({ port: 0, host: "localhost" });
const baseURL = `http://localhost:${(server.server.address() as AddressInfo).port}/`;

const browser = await chromium.launch({ executablePath: chromiumPath() });
try {
  const page = await browser.newPage({ baseURL });
  await openHome(page, await newLearner(dataDir));
  await page.evaluate(() => navigator.serviceWorker.ready);
  await page.goto("block/12/index");
  await page.click("text=START LESSON");
  await page.click("text=Don't show me tips");
  await page.waitForSelector(".tavloContent");

  await page.goto("audio/index?convo=1");
  await page.click("#beginBtn");
  await page.waitForFunction(() => {
    const bar = document.querySelector<HTMLElement>("#progressBar");
    return bar && bar.style.getPropertyValue("--heard") !== "0%";
  });

  await server.close();
  await page.goto("search/index");
  await page.fill("#searchSp", "biblioteca");
  await page.press("#searchSp", "Enter");
  await page.waitForSelector(".uLesson");
  await page.goto("block/12/index");
  await page.waitForSelector("text=/(START|RESTART) LESSON/");
  console.log("The built app opens, with and without a connection.");
} finally {
  await browser.close();
  await server.close();
  makers.end();
  rmSync(dataDir, { recursive: true });
}
