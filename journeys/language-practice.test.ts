/*
 * Goes through the extra practice pages: writing sentences, ordering the words of a conversation,
 * and reading stories. Each test logs in its own new learner. Answers are either read from the
 * page or looked up in the sentence lists that the server sends, so the tests work with whichever
 * sentence is drawn. Before results are checked after a reload or on another device, the tests
 * wait for the replies or texts that show they were taken in.
 */
import { expect, inject, it } from "vitest";
import type { LanguagePracticeSentences } from "../course/lesson-content.ts";
import { newPage } from "./test-browser.ts";
import { logInToHome, newLearner, submitLogin } from "./test-learner.ts";

it("types a sentence of any lesson, then orders the words of a conversation", async () => {
  const page = await newPage();
  await logInToHome(page, await newLearner(inject("app").dataDir));
  await page.click("#extraSectionB");
  await page.click("#act4");
  await page.click(".btnDiff.easy");

  await page.click("#ctrlBtn3D");
  const sentence = (await page.textContent("#stringCont"))!;
  expect(await page.textContent("#stringCont4")).toContain("You haven't typed anything yet.");
  await page.click("#ctrlBtn1");
  // The sentence is typed in lower case and must still count as right.
  await page.fill("#writeAnswerField", sentence.toLowerCase());
  // Holds down the Enter key. This must not skip the text that says whether the sentence was right.
  await page.keyboard.down("Enter");
  await page.waitForSelector("#ctrlBtn3:focus");
  // A second "down" without an "up" is what the browser gets while a key is held. The focus has
  // moved to #ctrlBtn3 by now, so a repeat that counted would press it and remove the text.
  await page.keyboard.down("Enter");
  await page.keyboard.up("Enter");
  expect(await page.textContent("#stringCont3")).toContain("Awesome!");

  await page.keyboard.press("Enter");
  const english = await page.textContent("#engSentence");
  const picture = await page.getAttribute(".extraPic img", "src");
  const lists: LanguagePracticeSentences = await (await page.request.get("extra/sentences/easy.json")).json();
  // The lists are nested by two keys, with arrays of sentences inside. This makes one flat array
  // of them.
  const all = Object.values(lists).flatMap((lessons) => Object.values(lessons).flat());
  // Compares the picture as well as the English text, since the English text alone may not tell
  // two sentences apart.
  const asked = all.find((one) => one.english === english && one.picture === picture)!;
  await page.fill("#writeAnswerField", asked.foreign);
  const sent = page.waitForResponse((reply) => /=extraScores&/.test(reply.request().postData() ?? ""));
  await page.press("#writeAnswerField", "Enter");
  expect(await page.textContent("#stringCont3")).toContain("Awesome!");
  expect((await sent).status()).toBe(200);
  await page.click("#ctrlBtn3");
  await page.click("#lengthBtn");
  // Two answers were right, but the first came after #ctrlBtn3D was pressed on an empty field. The
  // expected streak is 1.
  expect(await page.textContent("#choice2b .easy small")).toBe("Best Streak: 1");

  await page.goto("extra/index?convo=1");
  await page.click("#act3");
  // Picks the words in the wrong order on purpose, so that the drag below has something to put
  // right: "días" is dropped on "buenos".
  for (const word of ["días", "buenos"]) await page.click(`.wordSel:text-is("${word}")`);
  await page.waitForSelector("#ctrlBtn3C");
  await page.hover('.wordSelB:text-is("días")');
  await page.mouse.down();
  await page.hover('.wordSelB:text-is("buenos")');
  await page.mouse.up();
  await page.keyboard.press("Enter");
  await page.waitForSelector("#selContB.right");
  await page.waitForSelector('#convoScore:has-text("2 of")');
  // After the reload, the score must come from what was stored, not from the page's memory.
  await page.reload();
  await page.click("#act3");
  await page.waitForSelector("#loadLogo2");
  await page.waitForSelector('#convoScore:has-text("2 of")');
});

it("on a phone, the open keyboard covers nothing that writing needs", async () => {
  const page = await newPage();
  await logInToHome(page, await newLearner(inject("app").dataDir));
  await page.goto("extra/index");
  await page.tap("#act4");
  await page.tap(".btnDiff.hard");
  await page.tap("#writeAnswerField");
  // An open keyboard makes the page wider than high. It must still be laid out for an upright phone.
  await page.setViewportSize({ width: 390, height: 386 });
  await page.tap('.boardChar:text-is("ñ")');
  expect(await page.inputValue("#writeAnswerField")).toBe("ñ");
  for (const part of ["#engSentence", "#writeAnswerField", "#specialChars", "#ctrlBtn3D"]) {
    const box = (await page.locator(part).boundingBox())!;
    // The part's name is in the array so that a failure tells which one is covered. Each part must
    // lie between 52 pixels from the top and the lower edge at 386.
    expect([part, box.y >= 52, box.y + box.height <= 386]).toEqual([part, true, true]);
  }
});

it("continues a story on another device", async () => {
  const learner = await newLearner(inject("app").dataDir);
  const page = await newPage();
  await logInToHome(page, learner);
  // Listens from the start, because the position may be sent during several of the next steps. It
  // is awaited before the second login, which needs the stored position.
  const positionSent = page.waitForResponse((reply) => /=leftoff&/.test(reply.request().postData() ?? ""));
  await page.click("#extraSectionB");
  await page.click("#act2");
  await page.click("#stoAct1");
  await page.click("#story1");
  await page.click("#stoRight");
  const sent = page.waitForResponse((reply) => /=extraScores&/.test(reply.request().postData() ?? ""));
  await page.keyboard.press("ArrowRight");
  expect((await sent).status()).toBe(200);
  await positionSent;
  const line = await page.textContent("#storyFor");

  const other = await newPage();
  await other.goto("init");
  await submitLogin(other, learner);
  // Closes the tip that appears at the second login. Then the app asks whether to return to the last page.
  await other.click("text=to go on");
  await other.click("text=YES");
  await other.click("#act2");
  await other.click("#stoAct1");
  // The story opened at step 1, and the button and the arrow key each went one further. 3 of 33 is
  // 9.09 percent, shown as 9.
  expect(await other.textContent("#stDesc1")).toContain("Completed: 9%|Step: 3/33");
  await other.click("#story1");
  expect(await other.textContent("#storyFor")).toBe(line);

  // Alternating Mode shows a line after its translation. Screen readers say both.
  for (const button of ["#stoMode", "#stoRight", "#stoRight", "#stoRight"]) await other.click(button);
  const next = (await other.textContent("#storyFor"))!;
  // Waits for "attached" instead of visible, because a text meant for screen readers may be hidden
  // from view.
  await other.locator("[role=status] p", { hasText: next }).waitFor({ state: "attached" });
});
