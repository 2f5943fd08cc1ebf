/*
 * Plays through the flash card page as learners whose card lists are written into their records
 * before login. Each test makes its own learner and page, opens the page in extra mode and closes
 * the instructions before it answers a card. The tests then compare keys, buttons and swipes by
 * their effect on the card text and its count. Answering replaces the card's element, so the tests
 * watch the old element to learn when the next card is ready.
 */
import { expect, inject, it } from "vitest";
import { findSyncedField } from "../app/progress/synced-fields.ts";
import { computerViewport, newPage, phoneViewport } from "./test-browser.ts";
import { logInToHome, newLearner } from "./test-learner.ts";

const { dataDir } = inject("app");

it("turns a flash card, repeats it, and removes it once it is known", async () => {
  const page = await newPage();
  await logInToHome(page, await newLearner(dataDir, { [findSyncedField("cards")!.position]: "2|2|c" }));
  await page.goto("flash/index?extra=true");
  // Holds back the lesson's content until the loader is visible, so the test fails if the learner
  // gets no sign of the wait.
  await page.route("**/vocab/2/content.json", async (route) => {
    await page.waitForSelector(".loader");
    await route.continue();
  });
  await page.click("#swipeTip button");
  expect(await page.textContent("#forCard")).toBe("¡Hola!");
  await page.click("#card");
  await page.waitForSelector(".card--flipped");
  expect(await page.textContent("#engCard")).toBe("Hello!");

  // The count goes from 2 to 1 to none: this key makes it "x2", the swipe down hides the number,
  // and the click on #flashGood empties the list.
  await page.keyboard.press("ArrowUp");
  expect(await page.textContent("#countNum")).toBe("x2");
  const card = await page.waitForSelector("#card:not(.card--flipped)");
  await page.setViewportSize(computerViewport);
  const often = (await page.locator("#countNum2").boundingBox())!;
  const missing = (await page.locator(".cards-missing").boundingBox())!;
  expect(often.x + often.width).toBeLessThanOrEqual(missing.x);
  await page.setViewportSize(phoneViewport);
  const { x, y } = (await card.boundingBox())!;
  await page.mouse.move(x + 150, y + 100);
  await page.mouse.down();
  await page.mouse.move(x + 150, y + 180);
  await page.waitForSelector("#flashGood.navied");
  await page.mouse.up();
  await page.waitForSelector("#countNum", { state: "hidden" });
  // Waits until the card is drawn again. Until then it can't be answered a second time.
  await page.waitForFunction((answered) => !answered.isConnected, card);
  // Listens before the click, because the reply could otherwise arrive unnoticed. The pattern
  // wants nothing between "infoToUpdate=" and the next "&", which is how a list without cards is
  // sent.
  const sent = page.waitForResponse((reply) =>
    /=cards&infoToUpdate=&/.test(reply.request().postData() ?? ""),
  );
  await page.click("#flashGood");
  expect((await sent).status()).toBe(200);
  await page.waitForSelector("#noticeNone");
  // The phone app raises this event when the learner presses the phone's Back button.
  await page.evaluate(() => document.dispatchEvent(new Event("backbutton")));
  await page.waitForSelector("#act5");
});

it("the areas beside a card lead to the same cards as the arrow keys", async () => {
  const page = await newPage(computerViewport);
  const cards = "2|2|c:2|3|c:2|4|c";
  await logInToHome(page, await newLearner(dataDir, { [findSyncedField("cards")!.position]: cards }));
  await page.goto("flash/index?extra=true");
  await page.waitForSelector("#swipeTip");
  // A key that the instructions mention also closes them.
  await page.keyboard.press("Space");
  const shown = () => page.textContent("#forCard");
  const first = await shown();
  await page.keyboard.press("ArrowRight");
  await expect.poll(shown).not.toBe(first);
  const next = await shown();
  await page.click("#bigLeft");
  await expect.poll(shown).toBe(first);
  await page.click("#bigRight");
  await expect.poll(shown).toBe(next);
});

it("a swipe or key press that began on the card before doesn't answer the next one", async () => {
  const page = await newPage();
  // The fourth part is the count. From 9, the two clicks on #flashGood give 8 and 7. A gesture
  // that also answered the new card would lower it further.
  await logInToHome(page, await newLearner(dataDir, { [findSyncedField("cards")!.position]: "2|2|c|9" }));
  await page.goto("flash/index?extra=true");
  await page.click("#swipeTip button");
  const { x, y } = (await page.locator("#card").boundingBox())!;
  const swipeDown = async () => {
    await page.mouse.move(x + 150, y + 100);
    await page.mouse.down();
    await page.mouse.move(x + 150, y + 180);
  };
  const copies = [];
  for (const [begin, end] of [
    [swipeDown, () => page.mouse.up()],
    [() => page.keyboard.down("ArrowDown"), () => page.keyboard.up("ArrowDown")],
  ] as const) {
    const card = await page.waitForSelector("#card");
    await page.click("#flashGood");
    // The gesture must begin while the answered card is still in the document, and end after its
    // removal.
    await begin();
    await page.waitForFunction((answered) => !answered.isConnected, card);
    await end();
    copies.push(await page.textContent("#countNum"));
  }
  expect(copies).toEqual(["x8", "x7"]);
});
