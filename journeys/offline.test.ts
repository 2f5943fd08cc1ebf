import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { expect, inject, onTestFinished, test } from "vitest";
import { buildApp } from "./app-builds.ts";
import { startLesson } from "./lesson-page.ts";
import { newDevice, phoneViewport, timeoutMs } from "./test-browser.ts";
import { logInAs } from "./test-learner.ts";
import { type AppUnderTest, startApp, stopProcess } from "./test-server.ts";

async function startOfflineReadyApp(build: (folder: string) => Promise<Pick<AppUnderTest, "builtApp">>) {
  const folder = mkdtempSync(join(tmpdir(), "offline-"));
  const { server, app } = await startApp(folder, await build(folder));
  const device = await newDevice(phoneViewport, { baseURL: app.address, withServiceWorker: true });
  onTestFinished(async () => {
    await device.close();
    if (server.exitCode === null && server.signalCode === null) await stopProcess(server, "SIGTERM");
    rmSync(folder, { recursive: true });
  });
  const page = await device.newPage();
  await logInAs(page, app);
  await page.waitForURL("**/home");
  await page.evaluate(() => navigator.serviceWorker.ready);
  return { folder, server, app, device, page };
}

const sharedBuild = async () => inject("app");

test("learners who have logged in once can use the app without the server", async () => {
  const { server, app, device, page: first } = await startOfflineReadyApp(sharedBuild);
  const opensLesson = async (page: Page) => {
    await page.goto("block/10/index");
    await page.waitForSelector("text=START LESSON");
  };
  await opensLesson(first);
  // Lists the started lessons. The app caches all their pictures and recordings.
  const startedLessons = () =>
    first.evaluate(async () => (await (await caches.open("lessons")).keys()).map(({ url }) => url));
  expect(await startedLessons()).toEqual([]);
  await first.click("text=START LESSON");
  await expect.poll(startedLessons).toEqual([`${app.address}block/10/`]);
  // A paused server is like a dead connection: it stays open, but no data arrives.
  server.kill("SIGSTOP");
  await first.goto("block/1/index");
  expect(await first.innerText("h1")).toBe("Not on this device yet");
  server.kill("SIGCONT");
  await first.goto("login/");
  await first.close();
  await stopProcess(server, "SIGTERM");

  const page = await device.newPage();
  await logInAs(page, app);
  await page.click("text=Continue");
  await page.waitForURL("**/home");
  for (const address of ["goals/index", "/"]) {
    await page.goto(address);
    expect(await page.locator("body > *").count(), address).toBeGreaterThan(0);
  }

  const part = await page.evaluate(async () => {
    const reply = await fetch("/icon.svg", { headers: { Range: "bytes=1-3" } });
    return [reply.status, reply.headers.get("Content-Range")?.split("/")[0], await reply.text()];
  });
  expect(part).toEqual([206, "bytes 1-3", "svg"]);

  await opensLesson(page);
  for (const [address, title] of [
    ["login/", "This page needs a connection"],
    ["block/1/index", "Not on this device yet"],
  ] as const) {
    await page.goto(address);
    expect(await page.innerText("h1")).toBe(title);
  }
  expect(await page.locator(".button").evaluate((button) => getComputedStyle(button).borderRadius)).toBe(
    "14px",
  );
  await page.click("text=Home Screen");
  await page.waitForURL("**/home");
  const asked = page.evaluate(() => fetch("/php/getContent.php", { method: "POST" }));
  await expect(asked).rejects.toThrow();
});

test("an app that loads its pictures and recordings from a web server caches them only once", async () => {
  const { page } = await startOfflineReadyApp(async (folder) => ({
    builtApp: await buildApp("androidSTORE", folder),
  }));
  await page.goto("block/10/index");
  await startLesson(page);
  const media = () =>
    page.evaluate(async () => {
      const files = await (await caches.open("files")).keys();
      return files
        .map(({ url }) => new URL(url).pathname)
        .filter((path) => /\d\/.*(mp3|png|jpg)$/.test(path));
    });
  // The lesson's last picture is cached before the learner reaches it.
  await expect.poll(media, { timeout: timeoutMs }).toContain("/Spanish/block/10/images/pic9.jpg");
  expect((await media()).filter((path) => !path.startsWith("/Spanish/"))).toEqual([]);
});

test("after an update, lessons that were opened before it open without the server, and with corrected texts", async () => {
  const { folder, server, app, device, page } = await startOfflineReadyApp(sharedBuild);
  await page.goto("block/10/index");
  await page.waitForSelector("text=START LESSON");
  await page.goto("home", { waitUntil: "networkidle" });
  const kept = (name: string) =>
    page.evaluate(async (address) => (await caches.match(address))?.text(), `/block/10/${name}`);
  const pageBefore = await kept("index");
  // Makes the cache look as before an update: it has an older version of this picture, and not the current one.
  const picture = "/block/10/images/pic9.jpg";
  await page.evaluate(async (picture) => {
    const files = await caches.open("files");
    await files.delete(picture, { ignoreSearch: true });
    await files.put(`${picture}?000000`, new Response("older"));
    await (await caches.open("lessons")).put("/block/10/", new Response("older"));
  }, picture);
  const keptPictures = () =>
    page.evaluate(async (picture) => {
      const files = await (await caches.open("files")).keys(picture, { ignoreSearch: true });
      return files.map(({ url }) => new URL(url).pathname + new URL(url).search);
    }, picture);
  await stopProcess(server, "SIGTERM");

  // Simulates a new version of the app by another kind of build, whose scripts also have new names.
  const built = { builtApp: await buildApp("iOS", folder) };
  const updated = await startApp(folder, built, new URL(app.address).port);
  await page.goto("home");
  await expect.poll(() => kept("index")).not.toBe(pageBefore);
  const { items } = JSON.parse((await kept("content.json"))!);
  await expect.poll(keptPictures).toEqual([items[8].picture]);
  await stopProcess(updated.server, "SIGTERM");
  await (await device.newCDPSession(page)).send("Network.clearBrowserCache");

  await page.goto("block/10/index");
  await startLesson(page);
  await page.waitForSelector(".tavloContent");
});
