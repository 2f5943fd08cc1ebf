/*
 * Builds the app in its various kinds and drives each one in Chromium, from the login to its
 * lessons. Most tests hand a build to a browser with serveBuildToDevice, while the offline test
 * runs a server of its own, because it stops and restarts it. The tests run concurrently, so each
 * opens its own browser context or profile. They share one temporary folder for builds and
 * profiles, which is removed after the last test.
 */
import { existsSync, mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { chromium, type Page } from "playwright-core";
import { afterAll, expect, inject, test, vi } from "vitest";
import type { BuildKind } from "../app/build-kinds.ts";
import { showWindowUntilClosed } from "../desktop/chromium-window.ts";
import { findChromiumOrThrow, isChromiumHeadless } from "../desktop/installed-browser.ts";
import { bringOpenWindowToFront } from "../desktop/single-instance.ts";
import { buildApp, serveBuildToDevice } from "./app-builds.ts";
import { startLesson } from "./lesson-page.ts";
import { computerViewport, logInAsNewLearner, newDevice, phoneViewport, timeoutMs } from "./test-browser.ts";
import { logInAs, newLearner, submitLogin } from "./test-learner.ts";
import { startApp, stopProcess } from "./test-server.ts";

const folder = mkdtempSync(join(tmpdir(), "kinds-"));
afterAll(() => rmSync(folder, { recursive: true }));

/** Opens a browser with a profile, because web apps can't be installed without one. */
async function openBrowser(baseURL: string) {
  // Each call gets a new profile folder, because two running browsers can't share one and nothing
  // may be left over from another run.
  const browser = await chromium.launchPersistentContext(mkdtempSync(join(folder, "profile-")), {
    executablePath: findChromiumOrThrow(),
    baseURL,
    viewport: { width: 1280, height: 800 },
    hasTouch: true,
    args: ["--autoplay-policy=no-user-gesture-required", "--disable-background-networking"],
  });
  browser.setDefaultTimeout(timeoutMs);
  return browser;
}

async function seesPictures(page: Page, within: string): Promise<void> {
  // A picture that is still loading or has failed has a natural width of 0. The length check is
  // needed because `every` is true for an empty list.
  await page.waitForFunction((selector) => {
    const pictures = [...document.querySelectorAll<HTMLImageElement>(`${selector} img`)];
    return pictures.length > 0 && pictures.every((picture) => picture.naturalWidth > 0);
  }, within);
}

// Goes through three phases: with the server it installs the app and downloads lessons 2 and 5,
// then it stops the server and checks what still works, and at last it restarts the server and
// opens lesson 1. Lesson 1 is never downloaded, so it shows the difference.
test.concurrent("the web app can be installed, and a downloaded lesson works without the server", async ({
  skip,
}) => {
  skip(isChromiumHeadless());
  const built = { builtApp: await buildApp("pwa", folder) };
  const { server, app } = await startApp(folder, built);
  const browser = await openBrowser(app.address);
  const page = await browser.newPage();
  await page.goto("init");
  await page.waitForSelector("#dPrompt2");
  await submitLogin(page, app.email, app.password);
  await page.waitForURL("**/home");
  await page.evaluate(() => navigator.serviceWorker.ready);

  await page.waitForSelector("#install_bar");
  await page.click("#install_no");
  await page.waitForSelector("#install_button2");
  const devTools = await browser.newCDPSession(page);
  await devTools.send("PWA.install" as never, { manifestId: app.address } as never);

  // Replaces all recordings with an empty one, because generating them would take a minute.
  await browser.route(/\/Spanish\/(common\/|.*\.mp3$)/, (route) => route.fulfill({ body: "-" }));
  await page.click("#blockSectionB");
  for (const lesson of [".Lblock2", ".Lblock5"]) {
    // Double-clicks, because the second click must not stop the download.
    await page.dblclick(`${lesson} .webBtn`);
    await page.waitForSelector(`${lesson} .webBtn.downloaded`);
  }
  // Makes a downloaded lesson look outdated. The home screen must update it.
  await page.evaluate(async () => {
    // The file list gets its old text but loses its stored headers, and the content becomes a text
    // without `lessonNumber`. So the wait below passes only after a real update.
    const lessons = await caches.open("SpanishLessonCache");
    const files = await (await lessons.match("/Spanish/block/2/files.json"))!.text();
    await lessons.put("/Spanish/block/2/files.json", new Response(files));
    await lessons.put("/Spanish/block/2/content.json", new Response("older"));
  });
  await page.goto("home");
  const cachedContent = () =>
    page.evaluate(async () => (await caches.match("/Spanish/block/2/content.json"))?.text());
  await vi.waitFor(async () => expect(await cachedContent()).toContain("lessonNumber"), timeoutMs);
  // Opens lesson 1 without downloading it. The steps without a server expect that this visit isn't
  // enough.
  await page.goto("block/1/index");
  await page.waitForSelector("text=START LESSON");
  await stopProcess(server, "SIGTERM");
  await page.close();

  const offline = await browser.newPage();
  await logInAs(offline, app);
  await offline.click("text=Continue");
  await offline.click("#blockSectionB");
  await offline.click(".Lblock1 button");
  // A notice says that the lesson isn't downloaded, although it was opened before. A tap removes the notice, and must
  // not open the lesson below it.
  await offline.waitForSelector("#offPop");
  // Isn't awaited yet, because the promise settles only on the tap that follows. The listener has
  // to be in place first.
  const hitsNotice = offline.evaluate(
    () =>
      new Promise((done) => {
        const tell = ({ target }: Event) => done((target as Element).closest("#offPop") !== null);
        // Capturing runs this before the handlers on the elements, so the notice is still in the
        // page when `closest` looks for it.
        addEventListener("click", tell, { capture: true, once: true });
      }),
  );
  await offline.tap("#offPop");
  expect(await hitsNotice).toBe(true);
  await offline.waitForSelector("#offPop", { state: "detached" });
  // Without a connection, a removed lesson can't be downloaded again. So the app asks first.
  await offline.click(".Lblock2 .webBtn");
  await offline.waitForSelector("#removeDownloads");
  // Cancels the removal. Lesson 2 is opened further down and must still be there.
  await offline.keyboard.press("Escape");
  await offline.click("#searchBtn");
  // The search is a document of its own in a frame, so its notice has to be looked up there.
  const search = offline.frameLocator("#searchFrame");
  await search.locator("#searchSp").fill("porque");
  await search.locator("#searchSp").press("Enter");
  await search.locator(".bl4").click();
  await search.locator("#offPop").waitFor();
  await offline.click("#searchFrame2 .icon");
  await offline.click(".Lblock2 button");
  await offline.click("text=START LESSON");
  await offline.click("text=Don't show me tips");
  await seesPictures(offline, ".tavloContent");
  expect(await offline.locator("#dictBtn").count()).toBe(0);
  await offline.click("#menuBtn");
  await offline.click("text=Next Lesson");
  await offline.waitForSelector("#offPop:popover-open");

  // Only one lesson of this category is downloaded, but the category's exercises need all of them. So the notice
  // appears.
  await offline.goto("block/5/index");
  await offline.click("text=CATEGORY EXERCISES");
  await offline.waitForSelector("#offPop");
  await offline.waitForSelector("text=START LESSON");

  await offline.goto("block/1/index");
  expect(await offline.innerText("h1")).toBe("Not on this device yet");
  await offline.goto("block/2/index");
  for (const text of ["TAKE EXERCISES", "WRITE-A-WORD", "START NOW"]) await offline.click(`text=${text}`);
  await seesPictures(offline, "#quizItself");
  await offline.fill("#writeAnswerField", "sí");
  await offline.press("#writeAnswerField", "Enter");
  // The lost points fade away, but their element stays in the page. So the test can't miss them.
  await offline.waitForSelector("#wrongAnswerPic", { state: "attached" });

  // Uses the same port, because service worker, caches and storage belong to an origin, and the
  // port is part of it.
  const again = await startApp(folder, built, new URL(app.address).port);
  await offline.goto("home");
  await offline.click(".Lblock1 button");
  await offline.click("text=START LESSON");
  await browser.close();
  await stopProcess(again.server, "SIGTERM");
});

const lessons = ["block/10/index", "vocab/5/index", "convo/1/index", "verb/23/index"];
/**
 * The test below uses these lists twice: joined as all controls to look for, and in the table as
 * those a build should have.
 */
const onComputers = ["#volDiv"];
const windowButtons = ["#minimizeBtn", "#fullToggle", "#closeWinBtn"];

// The default build for phones isn't listed, because all other journeys use it.
test.concurrent.each<[BuildKind, typeof phoneViewport, string[]]>([
  ["iOS", phoneViewport, []],
  ["androidSTORE", phoneViewport, []],
  ["pwa", computerViewport, onComputers],
  ["demo", computerViewport, onComputers],
  ["mac", computerViewport, onComputers],
  ["windows", computerViewport, [...onComputers, ...windowButtons]],
])("%s opens home and a lesson of each module", async (kind, viewport, has) => {
  const built = await buildApp(kind, folder);
  const device = await newDevice(viewport);
  await serveBuildToDevice(device, built);
  const page = await device.newPage();
  // Collects errors from before the login until the last page, so that an error on any screen
  // visited fails the test.
  const errors: string[] = [];
  const pictures: string[] = [];
  page.on("pageerror", (error) => errors.push(String(error)));
  page.on("request", (request) => request.resourceType() === "image" && pictures.push(request.url()));
  await logInAsNewLearner(page);
  const controls = [...onComputers, ...windowButtons];
  for (const address of ["home", ...lessons]) {
    await page.goto(address);
    await page.waitForSelector(address === "home" ? "#blockSectionB" : "text=/START LESSON/");
    // `count` below doesn't wait, so this waits first until one of the expected controls is there.
    // The joined selectors match any of them. Phones expect none, and an empty selector would be
    // invalid.
    if (has.length > 0) await page.waitForSelector(has.join(","));
    const shown = await Promise.all(controls.map((control) => page.locator(control).count()));
    // Keeps the controls with a count above 0. For the mac build the counts are 1, 0, 0, 0, which
    // leaves `#volDiv`. `has` must list its controls in the same order.
    expect(controls.filter((_, index) => shown[index])).toEqual(has);
  }
  if (viewport === computerViewport) {
    // Small controls have a tooltip. Large ones have none, because it would cover other controls.
    const hasTooltip = () => page.locator(".showDiv").count();
    // The loop has left the page on its last address, verb/23/index, so that lesson starts.
    await startLesson(page);
    // Space pauses the lesson, also after a click on the volume.
    await page.click("#volDiv input");
    await page.keyboard.press("Space");
    await page.click("#pauseWrap");
    await page.hover("#flashCard");
    expect(await hasTooltip()).toBe(1);
    await page.click("#flashCard");
    await page.click("#dictBtn");
    await page.hover("#dictFrame");
    expect(await page.locator("#dictFrame").getAttribute("title")).toBe("Translator");
    expect(await hasTooltip()).toBe(0);
    await page.goto("flash/index?extra=true");
    await page.click("#swipeTip button");
    await page.hover("#card");
    expect(await hasTooltip()).toBe(0);
    await page.goto("goals/index");
    await page.click("#act3");
    await page.hover(".calendar-day.today");
    expect(await hasTooltip()).toBe(0);
    // On computers, the practice screen has a second volume control, for the native speaker.
    await page.goto("extra/index");
    for (const tile of ["#act1", "#proAct1", "#btnEasy"]) await page.click(tile);
    for (const volume of ["#volDiv2", "#volCont > #volDiv"]) await page.waitForSelector(volume);
  }
  if (kind === "pwa") {
    await page.goto("home");
    await page.setViewportSize(phoneViewport);
    const buttonCoversText = await page.locator("#blockSectionB + .webBtn2").evaluate((button) => {
      const text = button.previousElementSibling!.querySelector(".tile-text")!;
      // The button has to end before the text begins: a right edge at 60 and a text from 70 give
      // false.
      return button.getBoundingClientRect().right > text.getBoundingClientRect().left;
    });
    expect(buttonCoversText).toBe(false);
    await page.click("#blockSectionB");
    // Puts a two-digit percentage into the button by hand, so no download has to run. Content that
    // is taller than its box makes scrollHeight exceed clientHeight.
    const percentOverflows = await page.locator(".Lblock1 .webBtn").evaluate((button) => {
      button.innerHTML = '<span class="download-progress">99</span>';
      return button.firstElementChild!.scrollHeight > button.firstElementChild!.clientHeight;
    });
    expect(percentOverflows).toBe(false);
  }
  expect(errors).toEqual([]);
  // Going offline shows a message only in the build that loads pictures and recordings from a web server.
  const alerts: string[] = [];
  // A dialog blocks the page until it is answered, and with a listener Playwright no longer does
  // that itself.
  page.on("dialog", (dialog) => {
    alerts.push(dialog.message());
    return dialog.accept();
  });
  // The connection is lost twice, yet the store build may show its message just once.
  for (const isOffline of [true, false, true]) await device.setOffline(isOffline);
  await vi.waitFor(() => expect(alerts.length).toBe(kind === "androidSTORE" ? 1 : 0), {
    timeout: timeoutMs,
  });
  const fromWeb = pictures.filter((url) => /\/Spanish\/.*\.(jpg|png)$/.test(url));
  expect(fromWeb.length > 0).toBe(kind === "androidSTORE");
  await device.close();
});

test.concurrent("the window of the desktop app is minimized, fills the screen and closes", async ({
  skip,
}) => {
  skip(isChromiumHeadless());
  const built = await buildApp("windows", folder);
  const profile = mkdtempSync(join(folder, "window-"));
  // Isn't awaited here, because it settles when the window closes at the end. Port 0 lets Chromium
  // choose a free port, which keeps concurrent runs apart.
  const closed = showWindowUntilClosed(inject("address"), profile, [
    "--headless",
    "--remote-debugging-port=0",
    "--no-sandbox",
  ]);
  const portFile = join(profile, "DevToolsActivePort");
  // Chromium writes the chosen port into the first line of this file once it accepts connections.
  await vi.waitUntil(() => existsSync(portFile), { timeout: timeoutMs });
  const browser = await chromium.connectOverCDP(
    `http://localhost:${readFileSync(portFile, "utf8").split("\n")[0]}`,
  );
  const device = browser.contexts()[0]!;
  device.setDefaultTimeout(timeoutMs);
  const page = device.pages()[0]!;
  const devTools = await device.newCDPSession(page);
  // Bypasses the service worker of the server's own build, which would reply with files of that build.
  await devTools.send("Network.enable");
  await devTools.send("Network.setBypassServiceWorker", { bypass: true });
  await serveBuildToDevice(device, built);
  await page.goto(`${inject("address")}init`);
  await submitLogin(page, await newLearner(inject("app").dataDir));
  await page.waitForURL("**/home");

  // Asks the browser for the state of its window, and repeats this because the change takes a
  // moment.
  const becomes = (windowState: string) =>
    vi.waitFor(async () => {
      const { bounds } = await devTools.send("Browser.getWindowForTarget");
      expect(bounds.windowState).toBe(windowState);
    }, timeoutMs);
  await page.click("#fullToggle");
  await becomes("fullscreen");
  await page.waitForFunction(() => matchMedia("(display-mode: fullscreen)").matches);
  await page.keyboard.press("Escape");
  await becomes("normal");
  // After fullscreen the window must have four fifths of the usable screen width, such as 1024 of
  // 1280.
  await page.waitForFunction(() => outerWidth / screen.availWidth === 0.8);
  expect(await page.evaluate(() => Number(localStorage.getItem("winWidth")))).toBeGreaterThan(0);
  await page.click("#minimizeBtn");
  await becomes("minimized");
  // Simulates a learner who starts the course again while its window is open.
  expect(await bringOpenWindowToFront(profile)).toBe(true);
  await becomes("normal");
  // Closing the window can cut the connection before the script's reply arrives, so a rejection is
  // ignored. If the window stays open, the wait for `closed` doesn't end.
  await page.evaluate(() => document.querySelector<HTMLElement>("#closeWinBtn")!.click()).catch(() => {});
  await closed;
});

test.concurrent("if there is no phone app, the web app sends phone users to a computer", async () => {
  const device = await newDevice(phoneViewport, {
    userAgent: "Mozilla/5.0 (Linux; Android 15) Chrome/140.0.0.0 Mobile",
  });
  await serveBuildToDevice(device, await buildApp("pwa", folder));
  const page = await device.newPage();
  await page.goto("init");
  const reminder = await page.locator("#mobilePopup a").getAttribute("href");
  // The address goes into the mail encoded, with %3A for a colon and %2F for a slash.
  expect(reminder).toBe(
    `mailto:?subject=Tavlo%20Spanish&body=${encodeURIComponent(new URL(page.url()).origin)}`,
  );
  await device.close();
});
