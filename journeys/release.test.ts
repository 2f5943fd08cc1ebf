import { execFileSync } from "node:child_process";
import { existsSync, mkdtempSync, rmSync } from "node:fs";
import type { AddressInfo } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import fastifyStatic from "@fastify/static";
import { expect, inject, test } from "vitest";
import { courseFolder } from "../course/config.ts";
import { accountServer } from "../server/server.ts";
import { settingsFrom } from "../server/settings.ts";
import { newDevice, phone } from "./browser.ts";
import { newLearner, openHome } from "./learner.ts";
import { startLesson } from "./lesson-page.ts";

test("the app runs from plain files beside an account server, and goes on without either", async () => {
  const folder = mkdtempSync(join(tmpdir(), "release-"));
  const root = join(folder, "release");
  execFileSync(process.execPath, ["--import", "tsx", "build/release.ts", inject("app").builtApp, root]);
  // Our server answers the course's folder by itself: other hosts need the files there.
  expect(existsSync(join(root, courseFolder, "block/12/content.json"))).toBe(true);

  const { server } = accountServer(settingsFrom({ DATA_DIR: folder }));
  await server.register(fastifyStatic, { root, extensions: ["html"] });
  // Media that were not made before the release come from the server that makes them.
  server.setNotFoundHandler(async ({ url }, reply) => {
    if (!/\.(mp3|jpg|png)$/.test(url)) return reply.code(404).send();
    const made = await fetch(new URL(url, inject("address")));
    return reply.code(made.status).send(Buffer.from(await made.arrayBuffer()));
  });
  await server.listen({ port: 0, host: "localhost" });
  const { port } = server.server.address() as AddressInfo;
  const device = await newDevice(phone, { baseURL: `http://localhost:${port}/`, filesOnBoard: true });
  const page = await device.newPage();
  await openHome(page, await newLearner(folder));
  await page.evaluate(() => navigator.serviceWorker.ready);
  await page.goto("block/12/index");
  await startLesson(page);
  await page.waitForSelector(".tavloContent");

  await page.goto("audio/index?convo=1");
  const title = page.waitForResponse(/convo\/audio\/title1\.mp3$/);
  await page.click("#beginBtn");
  await title;

  await server.close();
  await page.goto("search/index");
  await page.fill("#searchSp", "biblioteca");
  await page.press("#searchSp", "Enter");
  await page.waitForSelector(".uLesson");
  await page.goto("block/12/index");
  await page.waitForSelector("text=/(START|RESTART) LESSON/");
  await device.close();
  rmSync(folder, { recursive: true });
});
