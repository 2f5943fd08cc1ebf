/*
 * Walks through lessons and exercises by pressing elements, and checks after each press that the
 * promised selectors find something and that no id stands twice. The table of ways holds the data,
 * faultsAt carries out one stop of it, and faultsNow takes a single look at the document. One page
 * serves all ways in turn, so progress from an earlier way is still there in a later one. Faults
 * are gathered over the whole walk and compared once at the end.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { desktop } from "./browser.ts";
import { openSilentLesson } from "./lesson-page.ts";

// Scripts of schools, and others from outside, find controls and texts by promised ids and classes.

/** What is pressed ("" for nothing), and the selectors that find something then. */
type Stop = [press: string, ...found: string[]];

/**
 * Each way loads its address anew, and its stops build on each other: a selector pressed in one
 * stop often appeared in the stop before. Changing the order of stops or ways can therefore break
 * later ones. For example, block/10 comes twice. The first way starts the lesson, and the second
 * expects the start button to have the class wrapBtn2B, and the lesson to open at #button1 as the
 * current one.
 */
const ways: [address: string, ...stops: Stop[]][] = [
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
];

/** Selectors that find nothing, and ids that stand twice. */
const faultsNow = (page: Page, selectors: string[]) =>
  page.evaluate((selectors) => {
    const ids = [...document.querySelectorAll("[id]")].map(({ id }) => id);
    // An id counts as double where its first place isn't its own. In a, b, a, the last one has
    // place 2 but is first found at 0, so "a" is reported once.
    const twice = ids.filter((id, place) => ids.indexOf(id) !== place);
    // It is enough that an element exists. Whether it can be seen matters only where the selector
    // itself asks, as with :not([hidden]).
    return [...selectors.filter((selector) => !document.querySelector(selector)), ...twice];
  }, selectors);

/**
 * Real time, not the page's clock. It applies to finding the element to press, and then again to
 * the selectors, so one stop can take about twice as long.
 */
const patienceMs = 10_000;

/**
 * Returns an empty list as soon as everything is found, or else the faults of the last look. It
 * throws if the element to press never appears, which the test turns into a fault.
 */
async function faultsAt(page: Page, [press, ...found]: Stop): Promise<string[]> {
  // As a script does it, wherever the element stands.
  if (press) await page.locator(press).first().dispatchEvent("click", undefined, { timeout: patienceMs });
  const end = Date.now() + patienceMs;
  for (;;) {
    // A press may lead to another document.
    const faults = await faultsNow(page, found).catch((fault: Error) => [fault.message]);
    // The look comes before the check of the time, so there is at least one even when the time is
    // already up.
    if (faults.length === 0 || Date.now() > end) return faults;
    // Moves the page's clock on, so that elements which the page adds after a delay appear without
    // a real wait of that length.
    await page.clock.runFor(100);
  }
}

test("controls and texts are found by their promised names", async () => {
  const page = await openSilentLesson("block/10", desktop);
  const faults: Record<string, string[]> = {};
  for (const [address, ...stops] of ways) {
    await page.goto(address);
    for (const stop of stops) {
      // A press that fails becomes a fault like the others. The walk goes on, so one run reports
      // what is wrong at later stops too.
      const found = await faultsAt(page, stop).catch((fault: Error) => [fault.message]);
      // The key joins the address and the pressed selector, for example "vocab/7/index
      // #lessonStartBtn", so a failure shows where to look.
      if (found.length > 0) faults[`${address} ${stop[0]}`] = found;
    }
  }
  expect(faults).toEqual({});
});
