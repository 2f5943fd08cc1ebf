import { expect, inject, it } from "vitest";
import { newDevice, newPage } from "./test-browser.ts";
import { logInToHome, newLearner } from "./test-learner.ts";

const { dataDir } = inject("app");

it("finds a lesson from the home screen, opens it and comes back to its menu", async () => {
  const page = await newPage();
  await logInToHome(page, await newLearner(dataDir));
  await page.click("#searchBtn");
  const search = page.frameLocator("#searchFrame");
  await search.locator("#searchSp:focus").waitFor();
  // The home screen below can't be reached by keys.
  for (const step of ["Shift+Tab", "Shift+Tab", "Shift+Tab"]) {
    await page.keyboard.press(step);
    expect(await page.evaluate(() => document.activeElement!.closest(".home > :not(.search-layer)"))).toBe(
      null,
    );
  }
  const find = async (word: string) => {
    await search.locator("#searchSp").fill(word);
    await search.locator("#searchSp").press("Enter");
  };
  await find("zzz");
  await search.getByText("Look it up").click();
  const dictionary = search.frameLocator("#dictFrame");
  await dictionary.getByText("No translation found.").waitFor();
  // The browser's Back closes the dictionary, but not the search.
  await page.evaluate(() => history.back());
  await search.locator("#dictFrame").waitFor({ state: "detached" });
  // Closing the search also closes the dictionary in it. This must remove the history entries of both.
  await search.getByText("Look it up").click();
  const stepsBack = () => page.evaluate(() => history.state.stepsInside);
  await expect.poll(stepsBack).toBe(2);
  await page.locator("#searchFrame2").press("Enter");
  await expect.poll(stepsBack).toBe(0);
  await page.click("#searchBtn");
  await find("zzz");
  // The second click must not open a lesson that the first one has found.
  await search.getByText("past tense").dblclick();
  await search.locator(".bl72").waitFor();
  // This text stands in a sentence of one lesson, but in no title or list of taught words.
  await find("me lavo las manos");
  await search.locator(".count-box", { hasText: "blue word" }).click();
  await search.getByText("The keyword was found as a blue word").waitFor();
  // A lesson teaches this word, but doesn't have it in its title.
  await find("hola");
  await search.locator(".vo2").click();
  await page.waitForURL("**/vocab/2/index", { waitUntil: "commit" });
  await page.goto("home");
  await page.waitForSelector("#lessonMenu2");
});

it("finds lessons by verb forms and grammar terms, and opens the dictionary with a word of the lesson", async () => {
  const page = await newPage();
  await logInToHome(page, await newLearner(dataDir));
  await page.goto("search/index");
  for (const [word, lesson] of [
    ["past tense", ".bl72"],
    ["niñas", ".vo48"],
    ["spoken", ".ve99"],
  ] as const) {
    await page.fill("#searchSp", word);
    await page.press("#searchSp", "Enter");
    await page.locator(lesson).waitFor();
  }
  await page.goto("block/10/index");
  await page.waitForSelector("#lessonStartBtn");
  await page.evaluate(() => (window as unknown as { forSearch(word: string): void }).forSearch("niñas"));
  const translator = page.frameLocator("#dictFrame");
  await translator.locator(".translation", { hasText: "Girls" }).waitFor();
  await translator.getByText("Spanish to English").waitFor();
});

it("translates from the course's own words, also on a device without a network", async () => {
  const device = await newDevice(undefined, { withServiceWorker: true });
  const page = await device.newPage();
  await logInToHome(page, await newLearner(dataDir));
  await page.evaluate(() => navigator.serviceWorker.ready);
  await page.goto("dict/index");
  const translate = async (text: string) => {
    await page.fill("#searchBox", text);
    await page.press("#searchBox", "Enter");
  };
  expect(await page.getAttribute("#searchBox", "autocorrect")).toBe("off");
  await translate("because");
  await page.locator(".translation", { hasText: "porque" }).waitFor();
  // The on-screen keyboard is closed, which would cover the translation.
  expect(await page.locator("#searchBox:focus").count()).toBe(0);
  await device.setOffline(true);
  await page.reload();
  await translate("porque");
  await page.getByText("Spanish to English").waitFor();
  await page.locator(".translation", { hasText: "because" }).waitFor();
  await page.locator(".result li", { hasText: "orque" }).first().waitFor();
  await device.close();
});
