// Scripts written by schools and others rely on the ids and CSS classes in this test, so they must not change.

import { setTimeout } from "node:timers/promises";
import type { Page } from "playwright-core";
import { expect, inject, test } from "vitest";
import { positionInRecord } from "../app/progress/learner-record-fields.ts";
import { findSyncedField, loginCountField } from "../app/progress/synced-fields.ts";
import { computerViewport, newPage } from "./test-browser.ts";
import { newLearner, submitLogin } from "./test-learner.ts";

/** Presses an element, then looks for selectors. "#field = word" types a word into a field instead. */
type Step = [press: string, ...found: string[]];
/**
 * One visit in the journey. An empty address stays on the page that is already open, and an empty
 * press in a step only looks for the selectors, without pressing anything.
 */
type Route = [address: string, ...stops: Step[]];

/**
 * Checked on its own, because the test walks this route before it sends the login form.
 */
const beforeLogin: Route[] = [["init", ["", "#titleTip.tooltip"]]];

/**
 * This learner has logged in four times. The test's login is the fifth, which opens the message form. So the form's
 * ids are checked, too.
 */
const record = {
  [loginCountField.position]: "4",
  [findSyncedField("cards")!.position]: "2|2|c:2|3|c",
  [positionInRecord("teacherPlan")]: "Plan for the spring|Week 1|!w26|!x1|!y1",
};

/**
 * The order matters, because one page and one learner walk through all routes. The first has no
 * address: it starts on whatever the login has opened, and its second step closes the message
 * form. The second visit to block/10/index expects #button1 to be the current one, which the first
 * visit has pressed. A route moved or removed can therefore break a later one.
 */
const routes: Route[] = [
  [
    "",
    ["", "#emailForm .closeForm"],
    [
      ".closeForm",
      "#guidedSectionB.sectionBtnsB2 .unitTitlesB2",
      "#sectionP9B",
      "#blockSectionB.sectionBtnsB",
    ],
    ["#guidedSectionB", ".selectFilter2 > #selTeach", ".lessonItems.tItems.Lblock26"],
    ["#menuMain2.smallLogo", "#verbSectionB"],
    ["#verbSectionB", "#verbSection1B.verbB"],
    ["#verbSection1B", "#progMenu5.progMenuindi", "#lessonMenu5 > .insideMenu"],
    [".sectionLang", "#theLang"],
    ["#optionBtn.smallIcon", "#foreignText2"],
  ],
  [
    "block/10/index",
    [
      "",
      "#lessonStartBtn.startButtons.wrapBtn2",
      "#quizStartBtn.startButtons.wrapBtn3",
      "#extraSwitch .control",
    ],
    ["#lessonStartBtn", ".slideBtn2"],
    [".slideBtn2", "#menuBlockContent", "#menuMain2.smallLogo", ".menuBar .smallIcon", ".lessonTitle"],
    [
      "#buttonB13",
      "#roundButtonsOut #button13",
      "#button18.extraBtn",
      ".mainPic1",
      ".arrowControl > .leftArrow",
    ],
    ["#buttonB0", "#narraBtn0.narraBtns", "#extraOn", "#slowBubble1", "#slowBubble2"],
    ["#extraOn", "#extraOff"],
    ["#button1", "#flashCard"],
    ["#flashCard", "#flashNotice:not([hidden])"],
    ["#flashCard2", "#flashNotice2:not([hidden])"],
    ["#optionBtn", "#foreignText2", "#selectText.selectOptions > #foreignText"],
    ["#dictBtn", "#dictFrame"],
    ["#dictFrame2", "body:not(:has(#dictFrame))"],
    [
      "#menuBtn",
      "#menuRestart.menuBox",
      "#menuPrevious",
      "#menuNext",
      "#menuQuiz",
      "#menuMain > #menuTitleSection",
    ],
    ["#menuHome", "#blockSectionB"],
  ],
  [
    "block/10/index",
    ["", "#lessonStartBtn.wrapBtn2B", ".wrapBtn2"],
    ["#lessonStartBtn", "#button1[aria-current=true]"],
  ],
  ["vocab/7/index", ["#lessonStartBtn", "#button0.topBtn", "#button1.wordBtn", "#button2.exampleBtn"]],
  [
    "verb/2/index",
    [
      "#lessonStartBtn",
      "#btnWrap > #verbBtn1",
      "#conjItem1",
      "#conjItemB6",
      "#starQues1",
      "#starQues2",
      "#slowBubble2",
    ],
    ["#conjOpen", ".menuConj .closeWinBtn3"],
    [".closeWinBtn3", "#starConjWarn"],
    ["#starConjWarn", ".menuVerb .closeWinBtn"],
    [".closeWinBtn", "#conjItem1"],
  ],
  [
    "verb/117/index",
    [
      "#lessonStartBtn",
      "#conjTD1 #sh1",
      "#conjTD7 #shB7 > #sideEnding7",
      "#starQues1b.starQuestion2",
      "#starQues2b",
    ],
    ["#sideLabel3", "#conjItem0", "#conjItemB0", "#starQues1", "#starQues2"],
    ["#conjItem3", "#conjTD3.hilite"],
    ["#shB4", "#conjTD4.hilite"],
    ["#starQues1", ".menuVerb"],
    [".closeWinBtn", "#conjTD4.hilite"],
  ],
  [
    "convo/1/index",
    ["", "#audioStartBtn.wrapBtn4"],
    ["#lessonStartBtn", "#button0.tavloButton", ".forText", ".engText"],
    ["#menuBtn", "#menuQuiz"],
    ["#menuQuiz", "#bonusBtn > #extraBtn", "#quizBtn2 > #sMedal2"],
    ["#quizBtn1", "#quizPreloadStart"],
    [
      "#quizPreloadStart",
      "#quizConvoItems > #allHintsContainer .allHints",
      "#quizChoice4.quizChoices > #quizItem4",
      ".stage > :is(#quizConvoImg1, #quizConvoImg2)",
      "#quizScoreImg",
    ],
  ],
  [
    "block/1/index",
    ["#quizStartBtn", "#quizBtn1"],
    ["#quizBtn1", "#quizPreloadStart"],
    ["#quizPreloadStart", "#quizAllItemsC #possibleDiv"],
    ["#backBtn", "#quizBtn2"],
    ["#quizBtn2", "#quizPreloadStart"],
    ["#quizPreloadStart", "#quizAllItemsC #letter0", ".boardBottom"],
  ],
  [
    "vocab/28/index",
    ["#quizStartBtn", "#quizBtn1"],
    ["#quizBtn1", "#quizPreloadStart"],
    ["#quizPreloadStart", "#quizItem6", ".engRepeat"],
    ["#backBtn", "#quizBtn3"],
    ["#quizBtn3", "#quizPreloadStart"],
    ["#quizPreloadStart", "#englishWrite"],
  ],
  [
    "verb/23/index",
    ["#quizStartBtn", "#quizBtn2"],
    ["#quizBtn2", "#quizPreloadStart"],
    [
      "#quizPreloadStart",
      "#quizAllItemsB #puzzle6A > #puzz6AText",
      "#puzzle6B > #puzz6BText",
      "#puzzleTitle",
      "#topPuzzle",
    ],
    ["#backBtn", "#quizBtn3"],
    ["#quizBtn3", "#quizPreloadStart"],
    ["#quizPreloadStart", "#quizAllItemsD #shelf5.shelves", "#book5.books"],
  ],
  ["flash/index?extra=true", ["#swipeTip button", ".menuTitleContainer"], ["#flashGood", "#noticeGood"]],
  ["flash/index?extra=true", ["#flashBad", "#noticeBad"]],
  [
    "extra/index",
    ["", "#act1.acts"],
    ["#act1", "#proAct1.proActs"],
    ["#proAct1", "#btnEasy > #scText1", "#btnMedium", "#btnHard > #scText3"],
    ["#btnEasy", "#bigPic", "#scoreMeter", "#bigBtnCont > #recordBtn", ".ctrlBtns", ".ctrlBtns2"],
    ["#lengthBtn", "#btnEasy2", "#btnHard2", "#x2bBtn"],
    ["#x2bBtn", "body:not(:has(#choice2b))"],
    [".menuTitleContainer", "#act3"],
    ["#act3", "#btnMedium"],
    ["#btnMedium", "#dragImg2", "#wSel1", "#scoreMeter3", "#strike1"],
    ["#wSel1", "#wSel1B"],
  ],
  ["extra/index?convo=1", ["#act3", "#stamp > #restartBonus"]],
  ["pronun/index", ["", ".menuTitleContainer"]],
  ["audio/index?convo=1", ["", ".menuTitleContainer"]],
  ["goals/index", ["#act3", ".calendar-day.today"], [".calendar-day.today", ".goalCont"]],
  [
    "search/index",
    [".uModule", ".modCont"],
    ["#searchSp = zzz", "#notFound"],
    ["#searchSp = aquí está su", "#bFound", "#cFound"],
    ["#bFound", "#bText"],
    ["#cFound", "#coText"],
  ],
];

/**
 * Gives the selectors that match nothing, followed by ids that the document has more than once. An
 * empty list means success. Matching ignores visibility, so a step that needs a shown element has
 * to say so, as in "#flashNotice:not([hidden])". The selectors are passed as an argument because
 * the function runs in the browser, where it can't see variables of the test.
 */
const missingSelectors = (page: Page, selectors: string[]) =>
  page.evaluate((selectors) => {
    const ids = [...document.querySelectorAll("[id]")].map(({ id }) => id);
    // Keeps each repeat of an id after its first place. In a, b, a, the last a has place 2, but
    // indexOf gives 0, so it is reported.
    const twice = ids.filter((id, place) => ids.indexOf(id) !== place);
    // Repeated ids are added whatever the step asks for, so a step can fail although all its
    // selectors were found.
    return [...selectors.filter((selector) => !document.querySelector(selector)), ...twice];
  }, selectors);

/**
 * Limits both a single Playwright action and the repeated checks after a press. It is measured in
 * real time, not by the page's fake clock.
 */
const patienceMs = 60_000;

async function press(page: Page, what: string): Promise<void> {
  // Splits "#searchSp = zzz" into a selector and a text. The spaces around the equals sign are
  // needed: without them, a selector such as "#button1[aria-current=true]" would be split as well.
  const [selector, text] = what.split(" = ");
  // Takes the first match, since classes such as ".acts" may stand on several elements, and
  // Playwright refuses to act on a locator with more than one match.
  const control = page.locator(selector!).first();
  if (text) {
    await control.fill(text);
    await control.press("Enter");
  } else {
    // Sends the event straight to the element. A normal click would first wait until the element
    // is visible, holds still and isn't covered by another one.
    await control.dispatchEvent("click");
  }
}

/**
 * Presses once, then repeats only the check until nothing is missing or the time is up. It returns
 * what is still missing instead of throwing, so that the caller can report it.
 */
async function missingAfterStep(page: Page, [pressed, ...found]: Step): Promise<string[]> {
  if (pressed) await press(page, pressed);
  // Set after the press, so time spent waiting for the control doesn't shorten the time for its
  // effect.
  const end = Date.now() + patienceMs;
  for (;;) {
    // The check fails while the next page loads. The error then counts as missing, so that the loop tries again.
    const missing = await missingSelectors(page, found).catch((error: Error) => [error.message]);
    if (missing.length === 0 || Date.now() > end) return missing;
    // Waits in real time, so that a busy server can reply before the page's fake clock reaches the time limit of the
    // request.
    await setTimeout(100);
    // Fires the page's timers that are due in the next 100 ms, so that delayed changes can appear
    // before the next check.
    await page.clock.runFor(100);
  }
}

/**
 * Walks the routes one after another and collects the first failure of each, so one run can show
 * problems on several routes. The keys join address and press, for example "verb/2/index
 * #conjOpen".
 */
async function missingOnRoutes(page: Page, ways: Route[]): Promise<Record<string, string[]>> {
  const missing: Record<string, string[]> = {};
  for (const [address, ...stops] of ways) {
    if (address) await page.goto(address);
    for (const stop of stops) {
      // An error, such as a control that never appears, is recorded like a missing selector and
      // doesn't end the whole walk.
      const found = await missingAfterStep(page, stop).catch((error: Error) => [error.message]);
      if (found.length === 0) continue;
      missing[`${address} ${stop[0]}`] = found;
      // Leaves only this route. Its later steps need the screen that the failed step should have
      // opened, while a following route with an address loads its own page.
      break;
    }
  }
  return missing;
}

// The clock is installed before the first page loads, so that the app's timers use it from the
// start. Comparing with an empty object makes a failure print each address, press and missing
// selector.
test("controls and texts have the ids and classes that others rely on", async () => {
  const page = await newPage(computerViewport);
  page.setDefaultTimeout(patienceMs);
  await page.clock.install();
  expect(await missingOnRoutes(page, beforeLogin)).toEqual({});
  await submitLogin(page, await newLearner(inject("app").dataDir, record));
  expect(await missingOnRoutes(page, routes)).toEqual({});
});
