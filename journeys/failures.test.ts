/*
 * Puts the app into trouble and checks that learners get a message or can carry on: blocked or
 * full storage, scripts that fail or vanish, a lost connection, files that aren't ready, a sound
 * that stops. The faults are set up in two ways. Routes on a device or page answer, delay or abort
 * requests, and init scripts replace browser functions before the app's code runs, so both must be
 * in place before the page or action they are meant for. Most tests log in a new learner, created
 * in the server's data directory.
 */
import { expect, inject, test } from "vitest";
import { findSyncedField } from "../app/progress/synced-fields.ts";
import { Accounts } from "../server/accounts/accounts.ts";
import { openDatabase } from "../server/accounts/database.ts";
import { startLesson } from "./lesson-page.ts";
import { newDevice, phoneViewport } from "./test-browser.ts";
import { logInToHome, newLearner } from "./test-learner.ts";

test.each([
  [
    "over plain http",
    "http://school.example/init",
    "This app needs a secure address: one that begins with https://.",
  ],
  ["without site data", "init", "Your browser keeps no data for this site"],
])("%s, the first page shows what is wrong", async (_, address, text) => {
  const device = await newDevice(phoneViewport);
  // Nothing has to run at the made-up host: its requests are answered with the app's own files,
  // fetched by path from the base address. The page still counts as insecure, because its address
  // begins with plain http, whereas browsers treat localhost as secure.
  await device.route("http://school.example/**", async (route) => {
    const { pathname } = new URL(route.request().url());
    await route.fulfill({ response: await device.request.get(pathname) });
  });
  const page = await device.newPage();
  if (address === "init") {
    await page.addInitScript(() => {
      // Browsers that block site data throw as soon as the property is read, before any method is
      // called. The getter does the same.
      const get = () => {
        throw new DOMException("Denied", "SecurityError");
      };
      for (const store of ["localStorage", "sessionStorage"]) Object.defineProperty(window, store, { get });
    });
  }
  await page.goto(address);
  await page.getByText(text).waitFor();
});

test("a page whose scripts don't run advises after a while to update the browser", async () => {
  const page = await (await newDevice(phoneViewport)).newPage();
  await page.route("**/*.js", (route) => route.abort());
  await page.goto("init");
  // The advice is text in the `::before` of the body. The result is `false` if the text is
  // missing, and otherwise its visibility, so "hidden" proves that it is there and waiting.
  const advice = () =>
    page.evaluate(() => {
      const { content, visibility } = getComputedStyle(document.body, "::before");
      return content.includes("update this browser") && visibility;
    });
  await expect.poll(advice).toBe("hidden");
  await page.evaluate(() => {
    // Takes the animations straight to their end, so that the test needn't sit through the delay.
    for (const wait of document.getAnimations()) wait.finish();
  });
  expect(await advice()).toBe("visible");
});

test("on a full device, learners get one notice and can log in, and the server keeps their progress", async () => {
  const stars = findSyncedField("blockStars")!;
  // Gives "0:1:2:3:4:0" and so on: 113 digits and 112 colons, 225 characters. That is more than
  // the room left in the browser's storage below, so the device can't keep it.
  const onServer = Array.from({ length: 113 }, (_, lesson) => lesson % 5).join(":");
  const { dataDir } = inject("app");
  const email = await newLearner(dataDir, { [stars.position]: onServer });
  const device = await newDevice(phoneViewport);
  const page = await device.newPage();
  await page.addInitScript(() => {
    // IndexedDB is made to fail by this replacement, while `localStorage` is really filled up
    // below.
    IDBObjectStore.prototype.put = () => {
      throw new DOMException("Full", "QuotaExceededError");
    };
  });
  await page.goto("init");
  // Fills the browser's storage, until there is room for only about a hundred characters.
  await page.evaluate(() => {
    // Each size is stored until it no longer fits, and then half of it is tried, from 4,194,304
    // characters down to 128. The size and part in the key keep the entries from overwriting each
    // other.
    for (let size = 2 ** 22; size >= 100; size /= 2) {
      for (let part = 0; ; part++) {
        try {
          localStorage.setItem(`filler${size}.${part}`, "x".repeat(size));
        } catch {
          // Leaves only the inner loop; the next smaller size may still fit.
          break;
        }
      }
    }
  });
  await logInToHome(page, email);
  // If the notice came back and covered the page, the clicks below would time out, as Playwright
  // waits until an element can receive them.
  await page.click("#noRoom .button");
  await page.getByText("Building Blocks").first().click();
  await page.locator(".blockStar2").first().click();
  // Lets requests that are under way reach the server before its records are read.
  await page.waitForLoadState("networkidle");
  // Reads the server's database directly, so the result doesn't depend on what the page shows.
  const accounts = new Accounts(openDatabase(dataDir));
  // The device couldn't store these stars. It must not replace them on the server with what little
  // it has.
  expect(accounts.record(accounts.find(email)!, "Spanish")[stars.position]).toBe(onServer);
  await page.goto("block/1/index");
  await page.click("text=START LESSON");
});

test("a lesson whose script fails to load says so, and opens at the next try", async () => {
  const device = await newDevice(phoneViewport);
  const page = await device.newPage();
  await logInToHome(page, await newLearner(inject("app").dataDir));
  // The asterisk stands for the changing end of the built file's name.
  await device.route("**/assets/gender-colored-text-*", (route) => route.abort());
  await page.goto("block/1/index");
  await page.waitForSelector("text=This lesson can't be loaded");
  await device.unroute("**/assets/gender-colored-text-*");
  await page.click('button:text("Try Again")');
  await page.waitForSelector("text=START LESSON");
});

test("the notice of a lost connection waits until an exercise is over", async () => {
  const device = await newDevice(phoneViewport);
  const page = await device.newPage();
  await logInToHome(page, await newLearner(inject("app").dataDir));
  await page.goto("vocab/2/index");
  await page.click("text=TAKE EXERCISES");
  await page.click("#quizBtn4");
  await device.setOffline(true);
  await page.click("#quizPreloadStart");
  // Shows that the page has noticed the lost connection. Without this wait, the count of 0 below
  // would prove nothing.
  await page.waitForFunction(() => sessionStorage.getItem("OFFLINEWARNING"));
  expect(await page.locator("#loginOffline").count()).toBe(0);
  await page.click("#backBtn");
  await page.click("text=Do not show again.");
  // The keys are joined into one text, so the key is also found with something before or after it.
  const storedKeys = await page.evaluate(() => Object.keys(localStorage).join());
  expect(storedKeys).toContain("offlineCheckSTORE");
});

test("exercises open after a lost connection, and after an update has removed their scripts", async () => {
  const device = await newDevice(phoneViewport);
  const page = await device.newPage();
  await logInToHome(page, await newLearner(inject("app").dataDir));
  await page.goto("vocab/1/index");
  // The page has to be complete before its files are blocked.
  await page.waitForSelector("text=TAKE EXERCISES");

  await device.route("**/assets/**", (route) => route.abort());
  await device.route("**/vocab/1/index", (route) => route.abort());
  const tryAgain = "#noExercises .button";
  for (const control of ["text=TAKE EXERCISES", tryAgain]) {
    // Marks the message of the round before. In the first round there is none, and `?.` does
    // nothing.
    await page.evaluate(() => document.querySelector("#noExercises")?.setAttribute("data-old", ""));
    // When a script can't be loaded, the page requests its own address, to find out whether there is a new version of
    // the app.
    const looked = page.waitForEvent("requestfailed", (request) => request.url().endsWith("vocab/1/index"));
    // The wait for the failed request begins before this click, so that even a quick failure isn't
    // missed.
    await page.click(control);
    await looked;
    // Waits for a new error message. The old one is marked with `data-old`.
    await page.waitForSelector("#noExercises:not([data-old])");
  }
  await device.unroute("**/assets/**");
  await device.unroute("**/vocab/1/index");

  // In a new version of the app, the old scripts are gone.
  await device.route("**/assets/*.js", (route) => route.fulfill({ status: 404 }));
  // Serves the same files under new addresses. `device.request` doesn't pass through the routes,
  // so the 404 for the old addresses doesn't affect it.
  await device.route("**/new/*", async (route) => {
    const address = route.request().url().replace("/new/", "/assets/");
    await route.fulfill({ response: await device.request.get(address) });
  });
  await device.route("**/vocab/1/index", async (route) => {
    const answer = await route.fetch();
    // The page now names just the new addresses, as it would after an update.
    const body = (await answer.text()).replaceAll("/assets/", "/new/");
    await route.fulfill({ response: answer, body });
  });
  // The mark lives on the window and disappears when the page is loaded again, which is what the
  // wait below looks for.
  await page.evaluate(() => Object.assign(window, { isOld: true }));
  await page.click(tryAgain);
  await page.waitForFunction(() => !("isOld" in window));
  await page.click("text=TAKE EXERCISES");
  await page.waitForSelector("#quizBtn2");
});

test("a lesson waits for pictures and a recording that the server is still generating", async () => {
  const device = await newDevice(phoneViewport);
  const page = await device.newPage();
  await logInToHome(page, await newLearner(inject("app").dataDir));
  // The recording is ready only after the page has stopped waiting for it.
  const readyAt = Date.now() + 8000;
  // Until the time is up, the server seems to answer 202 with an empty body, each time after half
  // a second.
  await device.route(/block\/12\/(images\/background|sounds\/title1)/, async (route) => {
    await new Promise((done) => setTimeout(done, 500));
    await (Date.now() < readyAt ? route.fulfill({ status: 202, body: "" }) : route.continue());
  });
  // The route reads this at each request, so setting it later releases the pictures of the tips.
  let isTipReady = false;
  await device.route(/common\/slide\d+b\.png/, async (route) => {
    await new Promise((done) => setTimeout(done, 500));
    await (isTipReady ? route.continue() : route.fulfill({ status: 202, body: "" }));
  });
  await page.addInitScript(() => {
    const heard: number[] = [];
    Object.assign(window, { heard });
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function (this: HTMLMediaElement) {
      // Notes the size of what is played. Nothing waits for this download, so playback starts as
      // usual.
      fetch(this.currentSrc).then(async (sound) => heard.push((await sound.blob()).size));
      return play.call(this);
    };
  });
  // Set up before the page opens, so that the answer can't be missed. The earlier ones with status
  // 202 don't count.
  const title = page.waitForResponse((answer) => answer.url().includes("title1") && answer.status() === 200);
  await page.goto("block/12/index");
  // `naturalWidth` is 0 until a picture has really loaded, so an empty image element isn't enough.
  const showsPicture = (selector: string) =>
    page.waitForFunction((img) => document.querySelector<HTMLImageElement>(img)?.naturalWidth, selector);
  await Promise.all([title, showsPicture(".cover-picture img")]);
  await page.click("text=START LESSON");
  // Keeps the tips open in real time while their pictures are still held back.
  await page.waitForTimeout(3000);
  isTipReady = true;
  await showsPicture("#slideImg img");
  await page.click("text=Don't show me tips");
  // The length of the real recording. An empty answer would have been noted as 0, so finding this
  // size shows that the real one was played.
  const { length } = await (await page.request.get("block/12/sounds/title1.mp3")).body();
  await page.waitForFunction(
    (size) => (window as unknown as { heard: number[] }).heard.includes(size),
    length,
  );
});

test("a lesson pauses when headphones are unplugged, and resumes with one tap", async () => {
  const page = await (await newDevice(phoneViewport)).newPage();
  await page.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function (this: HTMLMediaElement) {
      // Keeps the element that was played last, for the test to pause.
      Object.assign(window, { played: this });
      return play.call(this);
    };
  });
  await logInToHome(page, await newLearner(inject("app").dataDir));
  await page.goto("vocab/1/index");
  await startLesson(page);
  // Simulates unplugged headphones, which pause the media element.
  const taken = await page.waitForFunction(() => {
    const { played } = window as unknown as { played?: HTMLMediaElement };
    // Waits for a sound that is playing and isn't too short. Pausing it in the same step leaves it
    // no time to end in between.
    if (!played || played.paused || played.duration < 0.5) return null;
    played.pause();
    return played;
  });
  await page.click("#pauseWrap");
  // The very sound that was paused has to play to its end. If the tap didn't resume it, this would
  // wait until the test times out.
  await taken.evaluate((sound) => new Promise((ended) => sound!.addEventListener("ended", ended)));
});
