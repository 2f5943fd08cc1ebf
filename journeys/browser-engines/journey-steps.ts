import { setTimeout } from "node:timers/promises";
import type { VocabLessonContent } from "../../course/lesson-content.ts";
import type { SimulatedUser } from "./simulated-user.ts";

interface Learner {
  user: SimulatedUser;
  /** Ends with "/". */
  address: string;
  email: string;
}

/** This lesson has a word with a letter that some keyboards lack. */
const lesson = "vocab/27";

export async function logIn({ user, address, email }: Learner): Promise<void> {
  await user.window.open(`${address}init`);
  await user.type("#emailField", email);
  await user.type("#passwordField", "hola");
  await user.tap("Keep me logged in");
  await user.tap("#logBtn");
  await user.see("#blockSectionB");
}

/** Counts recordings that were played to their end, in the page's global variable `heard`. */
const countRecordings = (user: SimulatedUser) =>
  user.window.run(`
    window.heard = 0;
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      this.onended = () => { if (this.duration > 0.5 && this.currentTime === this.duration) window.heard += 1; };
      return play.call(this);
    };`);

export async function listenToLesson({ user, address }: Learner): Promise<void> {
  await user.window.open(`${address}${lesson}/index`);
  await countRecordings(user);
  await user.tap("START LESSON");
  await user.tap("Don't show me tips");
  await user.see("La primavera");
  await user.until("two recordings", "return heard >= 2");
}

export async function takeExercise({ user, address }: Learner): Promise<void> {
  const content = await fetch(`${address}${lesson}/content.json`);
  const { items } = (await content.json()) as VocabLessonContent;
  const asked = items.filter((item) => item.asked !== false);
  await user.window.open(`${address}${lesson}/index`);
  for (const button of ["TAKE EXERCISES", "WRITE-A-WORD", "START NOW"]) await user.tap(button);
  for (const number of asked.keys()) {
    const question = `
      const isAsked = document.querySelector("#questionNum")?.textContent === "${number + 1}";
      return isAsked && document.querySelector("#quizWriteImg img")?.getAttribute("src");`;
    const picture = await user.until<string>(`question ${number + 1}`, question);
    const [, word] = asked.find((item) => item.picture === picture)!.foreign.split(" ");
    await user.type("#writeAnswerField", `${word}\n`);
  }
  await user.until(
    "the full score",
    'return document.querySelector("#quizPercentFinal")?.textContent === "100"',
  );
}

/** Checks that late recordings are still played, and that missing ones cost no points. */
export async function practiceWithLateRecordings(learner: Learner): Promise<void> {
  const { user, address } = learner;
  await listenWithFault(learner, lateBy(8000));
  await user.until("the late voice", "return heard >= 1");
  await user.until("fewer points", "return Number(document.querySelector('#quizTimer').textContent) < 65");

  await listenWithFault(learner, "await new Promise(() => {});");
  await setTimeout(pointsFallMs);
  const points = await user.window.run("return document.querySelector('#quizTimer').textContent");
  if (points !== "65") throw new Error(`A right answer to what nobody heard earns ${points} points`);

  // The practice screen must wait for sentences that load slowly.
  await user.window.open(`${address}extra/index`);
  await user.tap("#act3");
  await countRecordings(user);
  await interceptFetch(user, /(json|mp3)(\?|$)/, lateBy(4500));
  await user.tap(".btnDiff.easy");
  await user.until("the first sentence", "return heard >= 1");
}

const lateBy = (ms: number) => `await new Promise((done) => setTimeout(done, ${ms}));`;

/**
 * How long a question may stay unanswered before it loses points. It loses none if its recording couldn't be played.
 */
const pointsFallMs = 4000;

/**
 * Takes a listening exercise whose recordings come late or never. `hindrance` is the script that delays or blocks
 * them.
 */
async function listenWithFault(learner: Learner, hindrance: string): Promise<void> {
  const { user, address } = learner;
  await user.window.open(`${address}${lesson}/index`);
  for (const button of ["TAKE EXERCISES", "BE ALL EARS"]) await user.tap(button);
  await countRecordings(user);
  await interceptFetch(user, /mp3(\?|$)/, hindrance);
  await user.tap("START NOW");
  const soundMissingScript = "document.querySelector('.no-sound') && 'missed'";
  const first = await user.until("the first question", `return heard >= 1 ? "heard" : ${soundMissingScript}`);
  // The page had already loaded this recording, so `hindrance` had no effect. Tries again.
  if (first === "heard") await listenWithFault(learner, hindrance);
}

const interceptFetch = (user: SimulatedUser, files: RegExp, hindrance: string) =>
  user.window.run(`
    const { fetch } = window;
    window.fetch = async (address, ...options) => {
      if (${files}.test(address)) { ${hindrance} }
      return fetch(address, ...options);
    };`);

/** The lesson's menu ignores taps for about this long after it opens, so that a double tap leaves it open. */
const menuDebounceMs = 300;

/**
 * Each route begins with taps on the home screen. At each press of the browser's Back, the selector `left` must
 * disappear and `shown` must appear.
 */
const backButtonRoutes: [taps: string[], steps: [left: string, shown: string][]][] = [
  [
    ["#blockSectionB", ".Lblock2 > button", "START LESSON", "#dictBtn"],
    [
      ["#dictFrame", "#dictBtn"],
      // Back leaves the lesson, or the tips that new learners see before it.
      [".tavloContent, #slideCont", "START LESSON"],
      ["#lessonStartBtn", ".lessonMenus"],
      [".lessonMenus", "#blockSectionB"],
    ],
  ],
  [
    ["#vocabSectionB", ".Lvocab2 > button", "TAKE EXERCISES", "WRITE-A-WORD", "START NOW", "#menuBtn"],
    [
      ["#menuWrap", "#writeAnswerField"],
      ["#writeAnswerField", "#quizMenu"],
      ["#quizMenu", "TAKE EXERCISES"],
      ["#lessonStartBtn", ".lessonMenus"],
      [".lessonMenus", "#blockSectionB"],
    ],
  ],
  [
    ["#extraSectionB", "#act2", "#stoAct1", "#story1"],
    [
      ["#storyFor", "#story1"],
      ["#story1", "#stoAct1"],
      ["#stoAct1", "#act2"],
      ["#act2", "#blockSectionB"],
    ],
  ],
  // The back arrow (#backBtn) closes the lesson and its exercises. The browser's Back must then lead from the
  // lesson's menu to the tiles, and not into the lesson again.
  [
    [
      "#vocabSectionB",
      ".Lvocab2 > button",
      "START LESSON",
      "#backBtn",
      "TAKE EXERCISES",
      "#backBtn",
      "#backBtn",
    ],
    [[".lessonMenus", "#blockSectionB"]],
  ],
];

/** Checks that the browser's Back does the same as the back arrow. On the home screen it leaves the app. */
export async function testBackButton({ user, address }: Learner): Promise<void> {
  const { window } = user;
  const stepBack = async (left: string, shown: string) => {
    // Browsers may show the old page for a moment before the next one has loaded.
    const stands = `document.querySelector("${left}") !== null && !document.querySelector("#loadLogo")`;
    await user.until(left, `return ${stands}`);
    await setTimeout(menuDebounceMs);
    await window.back();
    await user.until(`the step back from ${left}`, `return !document.querySelector("${left}")`);
    await user.see(shown);
  };
  const outside = `${address}icon.svg`;
  await window.open(outside);
  await window.open(`${address}init`);
  await user.tap("#menuMain2");
  for (const [taps, steps] of backButtonRoutes) {
    for (const name of taps) await user.tap(name);
    for (const [left, shown] of steps) await stepBack(left, shown);
  }
  for (const name of ["#extraSectionB", "#act4", ".btnDiff.easy"]) await user.tap(name);
  await user.type("#writeAnswerField", "Media frase");
  await user.tap("#dictBtn");
  await stepBack("#dictFrame", "#writeAnswerField");
  await user.until(
    "the half-typed sentence",
    'return document.querySelector("#writeAnswerField").value === "Media frase"',
  );
  await stepBack("#writeAnswerField", "#act4");
  await stepBack("#act4", "#blockSectionB");
  await window.back();
  await user.until("the page before the app", `return location.href === "${outside}"`);
}

export async function openLessonOffline({ user, address }: Learner): Promise<void> {
  await user.window.run("sessionStorage.clear()");
  await user.window.open(address);
  await user.tap("#offlineButton");
  await user.see("#blockSectionB");
  await user.window.open(`${address}${lesson}/index`);
  await user.see("START LESSON");
}
