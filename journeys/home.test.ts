/*
 * Checks the home page from the first login on: its tiles, the lesson menus with their stars,
 * filter and scroll position, the learning path, a teacher's plan and the settings. Most tests get
 * a logged-in page from homeOf, and prepare progress by writing it into the learner's record
 * before the login. Rows of a menu arrive after the menu opens, so a test that reads or scrolls
 * them first waits until the menu is no longer busy. Progress is checked after reloads and on a
 * second device too.
 */
import type { Page } from "playwright-core";
import { expect, inject, it } from "vitest";
import { positionInRecord } from "../app/progress/learner-record-fields.ts";
import { findSyncedField } from "../app/progress/synced-fields.ts";
import { lessonsOfPath, recommendedPath } from "../course/map/recommended-paths.ts";
import { moduleKeys } from "../course/modules.ts";
import { advanceClockUntil, startLesson } from "./lesson-page.ts";
import { computerViewport, newPage, phoneViewport } from "./test-browser.ts";
import { logInToHome, newLearner, submitLogin, submitLoginAndWaitForHome } from "./test-learner.ts";

const { dataDir } = inject("app");

/**
 * Logs in a new learner of its own for each call, so tests don't share progress. The keys of the
 * record are field positions, as positionInRecord or findSyncedField give them.
 */
async function homeOf(viewport = phoneViewport, record?: Record<number, string>): Promise<Page> {
  const page = await newPage(viewport);
  await logInToHome(page, await newLearner(dataDir, record));
  return page;
}

const waitForRows = (page: Page, menu: string) => page.waitForSelector(`${menu}[aria-busy=false]`);

const scrollTop = (page: Page, menu: string) => page.locator(menu).evaluate((element) => element.scrollTop);

it("shows the tiles after the first start and the login", async () => {
  const page = await newPage();
  const errors: string[] = [];
  // An error thrown inside the page doesn't fail the test by itself, so the messages are collected
  // and compared with an empty list at the end.
  page.on("pageerror", (error) => errors.push(String(error)));
  await page.goto("");
  await submitLoginAndWaitForHome(page, await newLearner(dataDir));
  expect(await page.locator("h1").textContent()).toBe("What do you wish to learn today?");
  expect(await page.locator(".tile").count()).toBe(8);

  // The learner leaves a menu while it still scrolls.
  await page.click("#vocabSectionB");
  await waitForRows(page, "#lessonMenu2");
  // Scrolls and leaves in one call. The browser reports a scroll only with its next frame, so the
  // menu's scroll event comes after the click.
  await page.locator("#lessonMenu2").evaluate((menu) => {
    menu.scrollTop = 500;
    document.querySelector<HTMLElement>("#menuMain2")!.click();
  });
  await page.waitForSelector("#blockSectionB");
  // Waits for two frames, so that a late scroll event has been handled, and its errors noted,
  // before the list is checked.
  await page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));
  expect(errors).toEqual([]);
});

it("returns from a lesson to the same scroll position in the menu", async () => {
  const page = await homeOf();
  await page.click("#vocabSectionB");
  await waitForRows(page, "#lessonMenu2");
  const lesson = page.locator(".Lvocab59 > button");
  await lesson.scrollIntoViewIfNeeded();
  const left = await scrollTop(page, "#lessonMenu2");
  // Makes sure that the menu really scrolled. Near 0, the comparison after the return would prove
  // little.
  expect(left).toBeGreaterThan(1000);
  await lesson.click();
  // Goes on as soon as the address has changed, without waiting for the lesson to load.
  await page.waitForURL("**/vocab/59/index", { waitUntil: "commit" });
  await page.goto("home");
  await waitForRows(page, "#lessonMenu2");
  expect(await scrollTop(page, "#lessonMenu2")).toBe(left);
  expect(await lesson.isVisible()).toBe(true);
});

it("opens the learning path at the next lesson, whatever was scrolled or filtered before", async () => {
  const page = await homeOf();
  await page.evaluate(() => {
    const path = Object.keys(localStorage).find((key) => key.endsWith("recommendPath2020"))!;
    // The stored keys begin with a part that belongs to the learner. It is taken from a key that
    // the app has already written, by replacing its ending, so the test needn't know it.
    const keep = (key: string, text: string) =>
      localStorage.setItem(path.replace("recommendPath2020", key), text);
    // Makes 29 entries: 27 times "0", then two with four zeros. The next lesson is therefore block
    // 30, which the test looks for below.
    keep("scoreSTOREblock", `${"0:".repeat(27)}0|0|0|0:0|0|0|0`);
    keep("placeSTORE", "block29");
    // Just the ninth value differs from 0. The learning path opens in #lessonMenu9, so this stands
    // for a path that was left far down.
    keep("scrollPercent", "0|0|0|0|0|0|0|0|0.9|0|0");
    keep("filterSTORE", "4star");
  });
  await page.reload();
  await page.click("#guidedSectionB");
  const next = await page.locator(".Lblock30 .next-sign").boundingBox();
  // The sign must be in view: more than 60 pixels below the top edge, and more than 100 above the
  // bottom edge.
  expect(next!.y).toBeGreaterThan(60);
  expect(next!.y).toBeLessThan(page.viewportSize()!.height - 100);
});

it("no longer invites learners to begin a finished path, but to one skill after the other", async () => {
  // Gives each module 250 entries with high scores, so that no lesson of the path is left to do.
  const allScores = Array(250).fill("90|90|90|90").join(":");
  const page = await homeOf(
    phoneViewport,
    Object.fromEntries(moduleKeys.map((module) => [positionInRecord(`${module}Scores`), allScores])),
  );
  expect(await page.textContent("#guidedSectionB")).toBe("FINISHEDRecommended Learning Path");
  await page.click("#guidedSectionB");
  const invitations = await page.locator(".extraPrac").allTextContents();
  // The set drops duplicates. A size of 5 means that there are at least five invitations and that
  // the first five all differ.
  expect(new Set(invitations.slice(0, 5)).size).toBe(5);
});

it("continues at the next lesson on another device, also after a lesson without exercises", async () => {
  const email = await newLearner(dataDir, {
    [findSyncedField("vocabScores")!.position]: "90|90|0|0:90|90|0|0",
  });
  const onPhone = await newPage();
  await logInToHome(onPhone, email);
  await onPhone.click("#guidedSectionB");
  await onPhone.click(".Lvocab3.up-next > button");
  await onPhone.waitForURL("**/vocab/3/index");
  // The clock is installed before the reload, so that the lesson runs on it from its start.
  await onPhone.clock.install();
  await onPhone.route("**/*.mp3*", (route) => route.abort());
  await onPhone.reload();
  await startLesson(onPhone);
  // Listens before the lesson is played. The reply must have come before the laptop logs in, or
  // the laptop could still get the old scores.
  const isKept = onPhone.waitForResponse(
    (response) => response.request().postData()?.includes("fieldToUpdate=vocabScores") ?? false,
  );
  await advanceClockUntil(onPhone, "#endWrap", 1000, () => onPhone.keyboard.press("ArrowRight"));
  await isKept;

  const onLaptop = await newPage(computerViewport);
  await onLaptop.goto("init");
  await submitLogin(onLaptop, email);
  await onLaptop.click("text=to go on");
  // Declines to return to the last page, so that the laptop stays on the home page, where the tile
  // names the next lesson.
  await onLaptop.getByRole("button", { name: "NO", exact: true }).click();
  const goesOn = await onLaptop.locator("#guidedSectionB").innerText();
  expect(goesOn).toContain("Yo, nosotros");
  // Two lessons were done in advance and the third on the phone, hence 3. The word boundary keeps
  // "13 / 40" from matching.
  expect(goesOn).toMatch(/\b3 \/ \d/);
});

it("shows a lesson's knowledge level in all its menus, and filters by it", async () => {
  const page = await homeOf(computerViewport);
  await page.click("#convoSectionB");
  // The place of the click within the stars decides the level: 58 pixels from the left edge gives
  // 3 of 4.
  await page.locator(".convoStar2").click({ position: { x: 58, y: 20 } });
  expect(await page.locator(".convoStar2").getAttribute("aria-label")).toMatch(/3 of 4 stars$/);
  await page.click("#backBtn");
  await page.click("#guidedSectionB");
  await waitForRows(page, "#lessonMenu9");
  // Leaves out rows inside .comb, which would raise the count above the number of lessons in the
  // path.
  expect(await page.locator(".lessonItems:not(.comb *)").count()).toBe(lessonsOfPath(recommendedPath).length);
  await page.selectOption(".selectFilter", "3star");
  await page.waitForFunction(() => document.querySelectorAll(".lessonItems").length === 1);
  expect(await page.locator(".lessonItems").getAttribute("class")).toContain("Lconvo2");
  await page.reload();
  await waitForRows(page, "#lessonMenu9");
  expect(await page.locator(".lessonItems").count()).toBe(1);
  await page.click(".filterWarn");
  await page.waitForSelector(".Lblock26");
});

it("counts each key press on a lesson's stars once, and ignores only the second of several clicks", async () => {
  const page = await homeOf();
  await page.tap("#vocabSectionB");
  await waitForRows(page, "#lessonMenu2");
  const stars = page.locator(".vocabStar1");
  // Cuts the last 12 characters from the label, for example "3 of 4 stars", so the lesson's name
  // doesn't matter.
  const level = async () => (await stars.getAttribute("aria-label"))!.slice(-"4 of 4 stars".length);
  await stars.focus();
  // A mask would hide the outline of the focused button.
  expect(await stars.evaluate((button) => getComputedStyle(button).maskImage)).toBe("none");
  for (let presses = 0; presses < 4; presses++) {
    // The second event is the one that browsers repeat while the key is held.
    for (const event of ["down", "down", "up"] as const) await page.keyboard[event]("Enter");
  }
  // Four presses raise the level from 0 to 4. If the repeated events counted, there would be eight
  // steps.
  expect(await level()).toBe("4 of 4 stars");

  const { x, y, width, height } = (await stars.boundingBox())!;
  await page.mouse.move(x + width - 10, y + height / 2);
  const levels: string[] = [];
  // The browser passes clickCount on to the page as the number of the click in a series. The first
  // click takes 4 stars to 0, the second changes nothing, and the third sets 4 again.
  for (const clickCount of [1, 2, 3]) {
    await page.mouse.down({ clickCount });
    await page.mouse.up({ clickCount });
    levels.push(await level());
    if (clickCount === 2) await page.waitForTimeout(500);
  }
  expect(levels).toEqual(["0 of 4 stars", "0 of 4 stars", "4 of 4 stars"]);
});

it("shows a teacher's plan, and opens a lesson from it", async () => {
  // Bars separate the parts. The first is the title, "!" begins a lesson, "%" a note, and a part
  // without a sign is a section heading. "!z23" becomes verb lesson 23.
  const plan = "Plan for the spring|Week 1|!w26|%Practice <img src=x> daily|Week 2|!z23";
  const page = await homeOf(phoneViewport, { [positionInRecord("teacherPlan")]: plan });
  await page.click("#guidedSectionB");
  expect(await page.locator(".mainTitle").textContent()).toBe("Plan for the spring");
  expect(await page.locator(".sectionTitle").allTextContents()).toEqual(["Week 1", "Week 2"]);
  // The tag must appear as plain text. If the note were inserted as HTML, the text content would
  // lack it.
  expect(await page.locator(".teacherNote").textContent()).toBe("Note: Practice <img src=x> daily");
  await page.click(".Lverb23 > button");
  await page.waitForURL("**/verb/23/index", { waitUntil: "commit" });
});

it("sets the music once for all modules", async () => {
  const page = await homeOf();
  await page.click("#optionBtn");
  // Selects text, and lets go of the mouse beside the panel. The panel must stay open.
  await page.hover("#foreignText2");
  await page.mouse.down();
  await page.mouse.move(5, 5);
  await page.mouse.up();
  await page.selectOption("#selectSound", "off");
  await page.keyboard.press("Escape");
  expect(await page.locator("#musicOnOff").textContent()).toBe("MUSIC OFF");
  await page.click("#blockSectionB");
  await page.click(".sectionOptions");
  expect(await page.locator("#foreignText2").textContent()).toBe("BUILDING BLOCKS SETTINGS");
  // The choice was made on the home page, and must show in the settings of a module that were
  // never opened before.
  expect(await page.locator("#selectSound").inputValue()).toBe("off");
});
