import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { chromium, type Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { chromiumPath } from "../desktop/installed-browser.ts";
import { buildKind } from "./kinds.ts";
import { logInAs } from "./learner.ts";
import { end, type StartedApp, startApp } from "./server.ts";

const folder = mkdtempSync(join(tmpdir(), "web-app-"));
let started: StartedApp;

beforeAll(async () => {
  started = await startApp(folder, { builtApp: await buildKind("pwa", folder) });
});
afterAll(() => {
  started.server.kill();
  rmSync(folder, { recursive: true });
});

/** Browsers offer no installation in a private window: this one has a profile. */
function openBrowser(userAgent?: string) {
  return chromium.launchPersistentContext(join(folder, userAgent ? "phone" : "profile"), {
    executablePath: chromiumPath(),
    baseURL: started.app.address,
    viewport: { width: 1280, height: 800 },
    args: ["--autoplay-policy=no-user-gesture-required", "--disable-background-networking"],
    ...(userAgent && { userAgent }),
  });
}

async function seesPictures(page: Page, within: string): Promise<void> {
  await page.waitForFunction((selector) => {
    const pictures = [...document.querySelectorAll<HTMLImageElement>(`${selector} img`)];
    return pictures.length > 0 && pictures.every((picture) => picture.naturalWidth > 0);
  }, within);
}

test("is installed, and a lesson with its exercise goes on without the server", async () => {
  const browser = await openBrowser();
  const page = await browser.newPage();
  await page.goto("init");
  await page.waitForSelector("#dPrompt2");
  await page.waitForSelector("#dPrompt2", { state: "detached" });
  await logInAs(page, started.app);
  await page.waitForURL("**/home");

  await page.waitForSelector("#install_bar");
  await page.click("#install_no");
  await page.waitForSelector("#install_button2");
  const devTools = await browser.newCDPSession(page);
  await devTools.send("PWA.install" as never, { manifestId: started.app.address } as never);

  // To make all sounds would take a minute, and the lesson goes on without them.
  await browser.route(/\/Spanish\/.*\.mp3$/, (route) => route.fulfill({ body: "-" }));
  await page.click("#blockSectionB");
  await page.click(".Lblock2 .webBtn");
  await page.waitForSelector(".Lblock2 .webBtn.downloaded");
  await page.goto("block/1/index");
  await page.waitForSelector("text=START LESSON");
  await end(started.server, "SIGTERM");
  await page.close();

  const offline = await browser.newPage();
  await logInAs(offline, started.app);
  await offline.click("text=Continue");
  await offline.click("#blockSectionB");
  await offline.click(".Lblock1 button");
  // It was opened, but not taken along.
  await offline.waitForSelector("#offPop");
  await offline.click(".Lblock2 button");
  await offline.click("text=START LESSON");
  await offline.click("text=Don't show me tips");
  await seesPictures(offline, ".tavloContent");
  expect(await offline.locator("#dictBtn").count()).toBe(0);

  await offline.goto("block/2/index");
  for (const text of ["TAKE EXERCISES", "WRITE-A-WORD", "START NOW"]) await offline.click(`text=${text}`);
  await seesPictures(offline, "#quizItself");
  await offline.fill("#writeAnswerField", "sí");
  await offline.press("#writeAnswerField", "Enter");
  await offline.waitForSelector("#wrongAnswer");
  await browser.close();
});
