/*
 * Opens the app's screens as a new learner and checks that they load without script errors, and
 * that the keyboard focus goes where a user without a mouse needs it. Focus changes follow the key
 * press with a delay, so the tests wait for a condition on document.activeElement instead of
 * reading it once.
 */
import { expect, it } from "vitest";
import { startLesson } from "./lesson-page.ts";
import { logInAsNewLearner, newPage } from "./test-browser.ts";

it("opens a page at every kind of address", async () => {
  const page = await newPage();
  const errors: string[] = [];
  // Collects uncaught errors from every page that this test opens. The list is compared only at
  // the end, so a failure shows all of them together.
  page.on("pageerror", (error) => errors.push(String(error)));
  const open = async (address: string) => {
    const answer = await page.goto(address);
    // The address is part of the comparison only so that a failure names the page.
    expect([address, answer?.status()]).toEqual([address, 200]);
    await page.locator("body > *").first().waitFor();
  };
  await open("");
  await page.waitForURL("**/init");
  await logInAsNewLearner(page);
  const lessons = [
    "block/10/index",
    "vocab/0/index",
    "convo/1/index",
    "verb/00/index",
    "verb/117/index.html",
  ];
  for (const address of ["home", ...lessons, "goals/index", "dict/index"]) await open(address);
  // Asks without opening a page, because the helper above accepts nothing but 200.
  expect((await page.request.get("block/90/index")).status()).toBe(404);
  expect(errors).toEqual([]);
});

it("moves the focus into the next view", async () => {
  const page = await newPage();
  await logInAsNewLearner(page);
  // Uses the keyboard alone, and ends when the focused element matches the selector of the next
  // view. The following step relies on that, since the view must be there before its control can
  // be focused.
  const press = async (control: string, view: string) => {
    await page.locator(control).focus();
    await page.keyboard.press("Enter");
    await page.waitForFunction((next) => document.activeElement?.matches(next), view);
  };
  await press("#blockSectionB", "main.lessonMenus");
  await press("#backBtn", "main.tile-page");
  await press("#blockSectionB", "main.lessonMenus");
  await press("#menuMain2", "main.tile-page");
  await page.goto("goals/index");
  await press("#act3", "main.goals");
  await press("#backBtn", "main.goals");
  await page.goto("block/10/index");
  await press("#lessonStartBtn", "main#slideCont");
  await press(".slideBtn2", "main.tavloContent");
  await page.keyboard.press("Tab");
  expect(await page.evaluate(() => document.activeElement!.closest("main") !== null)).toBe(true);
  // After a tap no button may have the focus. The space bar would press it instead of pausing the lesson.
  await page.locator(".tavloButton").first().tap();
  // The body is the active element when nothing else has the focus.
  await page.waitForFunction(() => document.activeElement === document.body);
});

it("keeps the focus in an open panel, and returns it to the button that opened the panel", async () => {
  const page = await newPage();
  await logInAsNewLearner(page);
  await page.goto("block/10/index");
  await startLesson(page);
  await page.focus("#optionBtn");
  await page.keyboard.press("Enter");
  const panel = page.locator("#optionWrap");
  await panel.waitFor();
  // After a panel's last control, the focus moves to the browser's own controls for one step.
  const isFocusOutside = () =>
    panel.evaluate(
      (element) => document.activeElement !== document.body && !element.contains(document.activeElement),
    );
  const controls = await panel.locator("button, select, input").count();
  // Three steps more than there are controls lead past the last one and back into the panel, so a
  // focus that escapes at the end is noticed.
  for (let tabs = 0; tabs < controls + 3; tabs++) {
    await page.keyboard.press("Tab");
    expect([tabs, await isFocusOutside()]).toEqual([tabs, false]);
  }
  await page.keyboard.press("Escape");
  await page.waitForFunction(() => document.activeElement?.id === "optionBtn");
});
