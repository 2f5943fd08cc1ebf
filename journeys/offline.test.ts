/*
 * Checks in a real browser what the service worker and the caches still deliver when the server is
 * paused, stopped or replaced, or when the network is cut. startOfflineReadyApp gives each test
 * its own server, folder and device, with a page that is logged in and has an active service
 * worker. The tests then start a lesson, poll the lesson cache through startedLessons until it has
 * the expected state, and only then take the connection away.
 */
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

/**
 * The callback gets the fresh folder so that a test can write its own build there. sharedBuild
 * ignores the folder and reuses the build that is provided to the tests.
 */
async function startOfflineReadyApp(build: (folder: string) => Promise<Pick<AppUnderTest, "builtApp">>) {
  const folder = mkdtempSync(join(tmpdir(), "offline-"));
  const { server, app } = await startApp(folder, await build(folder));
  const device = await newDevice(phoneViewport, { baseURL: app.address, withServiceWorker: true });
  // Registered before the login, so that a failure there also closes the device and removes the
  // folder.
  onTestFinished(async () => {
    await device.close();
    // Some tests stop the server themselves. Node sets exitCode after a normal exit and signalCode
    // after a signal, so the process still runs only while both are null.
    if (server.exitCode === null && server.signalCode === null) await stopProcess(server, "SIGTERM");
    rmSync(folder, { recursive: true });
  });
  const page = await device.newPage();
  await logInAs(page, app);
  await page.waitForURL("**/home");
  // Resolves when a worker is active. Without this wait, a test could cut the connection before
  // anything can answer in the server's place.
  await page.evaluate(() => navigator.serviceWorker.ready);
  return { folder, server, app, device, page };
}

const sharedBuild = async () => inject("app");

/** Returns the lessons on the device. The value is true if all their pictures and recordings are there, too. */
const startedLessons = (page: Page) =>
  page.evaluate(async () => {
    // A lesson counts as started when its files.json is in this cache. The entry for
    // /block/10/files.json becomes ["/block/10/", true], or false while its Mark header says
    // "incomplete". A list without that header counts as complete.
    const cache = await caches.open("SpanishLessonCache");
    const lists = (await cache.keys()).filter(({ url }) => url.endsWith("/files.json"));
    const isComplete = async (list: Request) =>
      (await cache.match(list))?.headers.get("Mark") !== "incomplete";
    return Promise.all(
      lists.map(async (list) => [
        new URL(list.url).pathname.replace("files.json", ""),
        await isComplete(list),
      ]),
    );
  });

test("learners who have logged in once can use the app without the server", async () => {
  const { server, app, device, page: first } = await startOfflineReadyApp(sharedBuild);
  const opensLesson = async (page: Page) => {
    await page.goto("block/10/index");
    await page.waitForSelector("text=START LESSON");
  };
  await opensLesson(first);
  // Opening the lesson's start page must not store the lesson yet. Only the click on START LESSON
  // does.
  expect(await startedLessons(first)).toEqual([]);
  await first.click("text=START LESSON");
  await expect.poll(() => startedLessons(first)).toEqual([["/block/10/", expect.any(Boolean)]]);
  // A paused server is like a dead connection: it stays open, but no data arrives.
  server.kill("SIGSTOP");
  await first.goto("block/1/index");
  expect(await first.innerText("h1")).toBe("Not on this device yet");
  // The login page needs the server, as a check further down shows. A paused process also wouldn't
  // handle SIGTERM before it continues, so this must come before stopProcess.
  server.kill("SIGCONT");
  await first.goto("login/");
  await first.close();
  await stopProcess(server, "SIGTERM");

  const page = await device.newPage();
  // The server has ended, so this login must succeed with what the first one left on the device.
  // The new page belongs to the same device and shares its storage.
  await logInAs(page, app);
  await page.click("text=Continue");
  await page.waitForURL("**/home");
  for (const address of ["goals/index", "/"]) {
    await page.goto(address);
    expect(await page.locator("body > *").count(), address).toBeGreaterThan(0);
  }

  const part = await page.evaluate(async () => {
    // Both ends of a byte range are included. In a file that begins with "<svg", the bytes 1 to 3
    // are "svg". The total size after the slash is cut off, so the check doesn't depend on the
    // file's length.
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
  // A request that needs the server's data must fail visibly instead of getting some stored page
  // as its answer.
  const asked = page.evaluate(() => fetch("/php/getContent.php", { method: "POST" }));
  await expect(asked).rejects.toThrow();
});

test("an app that loads its pictures and recordings from a web server has them without a connection", async () => {
  const { page, device } = await startOfflineReadyApp(async (folder) => ({
    builtApp: await buildApp("androidSTORE", folder),
  }));
  await page.goto("block/10/index");
  await startLesson(page);
  // Here the value must be true, as the picture that is asked for later can only come from the
  // device.
  await expect.poll(() => startedLessons(page), { timeout: timeoutMs }).toEqual([["/block/10/", true]]);
  // Empties the browser's HTTP cache, which could otherwise deliver the picture by itself. The
  // caches that the service worker uses are separate and stay.
  await (await device.newCDPSession(page)).send("Network.clearBrowserCache");
  await device.setOffline(true);
  const lastPicture = await page.evaluate(async () => {
    const { items } = await (await fetch("/block/10/content.json")).json();
    // The type tells a real picture from a page of HTML that is sent in its place.
    return (await fetch(`/Spanish${items.at(-1).picture}`)).headers.get("Content-Type");
  });
  expect(lastPicture).toBe("image/jpeg");
});

test("after an update, the app and its started lessons are those of the new version, also without the server", async () => {
  const { folder, server, app, device, page } = await startOfflineReadyApp(sharedBuild);
  await page.goto("block/10/index");
  await startLesson(page);
  await expect.poll(() => startedLessons(page), { timeout: timeoutMs }).toEqual([["/block/10/", true]]);
  // Makes the lesson look as before an update: with another text, and another version of a picture.
  const oldPicture = "/block/10/images/pic9.jpg?000000";
  await page.evaluate(async (picture) => {
    const lessons = await caches.open("SpanishLessonCache");
    const text = await (await lessons.match("/block/10/content.json"))!.json();
    await lessons.put("/block/10/content.json", Response.json({ ...text, lessonTitle: "Older" }));
    await lessons.put("/block/10/files.json", Response.json({ [picture]: 5 }));
    await lessons.put(picture, new Response("older"));
  }, oldPicture);
  // Searches all caches of the app's address, and gives undefined when none has an entry.
  const cachedText = (address: string) =>
    page.evaluate(async (address) => (await caches.match(address))?.text(), address);
  await stopProcess(server, "SIGTERM");

  // Simulates a new version of the app by another kind of build, whose scripts also have new names.
  const built = { builtApp: await buildApp("iOS", folder) };
  // The port must stay the same. Browsers keep service workers and caches per origin, so on
  // another port the device would look new and there would be nothing to update.
  const updated = await startApp(folder, built, new URL(app.address).port);
  await page.goto("home");
  // The event tells that the new worker has taken over this page. The visit after it then runs
  // under the new version.
  await page.evaluate(
    () => new Promise((done) => navigator.serviceWorker.addEventListener("controllerchange", done)),
  );
  await page.goto("home");
  await expect.poll(() => cachedText(oldPicture), { timeout: timeoutMs }).toBeUndefined();
  expect(await cachedText("/block/10/content.json")).not.toContain("Older");
  await stopProcess(updated.server, "SIGTERM");
  await (await device.newCDPSession(page)).send("Network.clearBrowserCache");

  await page.goto("block/10/index");
  // The pattern has no anchors, so it also finds RESTART LESSON.
  await page.click("text=/START LESSON/");
  await page.waitForSelector(".tavloContent");
});
