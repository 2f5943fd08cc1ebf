import { setTimeout } from "node:timers/promises";
import type { VocabLessonContent } from "../../course/records.ts";
import type { Hand } from "./hand.ts";

interface Learner {
  hand: Hand;
  /** Of the app, with "/" at its end. */
  address: string;
  email: string;
}

/** Few words, one with a letter that not every keyboard has. */
const lesson = "vocab/27";

export async function logIn({ hand, address, email }: Learner): Promise<void> {
  await hand.window.open(`${address}init`);
  await hand.type("#emailField", email);
  await hand.type("#passwordField", "hola");
  await hand.tap("Keep me logged in");
  await hand.tap("#logBtn");
  await hand.see("#blockSectionB");
}

/** A word is spoken to its end twice, and the next one comes. */
export async function hearLesson({ hand, address }: Learner): Promise<void> {
  await hand.window.open(`${address}${lesson}/index`);
  await hand.window.run(`
    window.heard = 0;
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      this.onended = () => { if (this.duration > 0.5 && this.currentTime === this.duration) window.heard += 1; };
      return play.call(this);
    };`);
  await hand.tap("START LESSON");
  await hand.tap("Don't show me tips");
  await hand.see("La primavera");
  await hand.until("a voice", "return heard >= 2");
}

export async function takeExercise({ hand, address }: Learner): Promise<void> {
  const content = await fetch(`${address}${lesson}/content.json`);
  const { items } = (await content.json()) as VocabLessonContent;
  const asked = items.filter((item) => item.asked !== false);
  await hand.window.open(`${address}${lesson}/index`);
  for (const button of ["TAKE EXERCISES", "WRITE-A-WORD", "START NOW"]) await hand.tap(button);
  for (const number of asked.keys()) {
    const question = `
      const isAsked = document.querySelector("#questionNum")?.textContent === "${number + 1}";
      return isAsked && document.querySelector("#quizWriteImg img")?.getAttribute("src");`;
    const picture = await hand.until<string>(`question ${number + 1}`, question);
    const [, word] = asked.find((item) => item.picture === picture)!.foreign.split(" ");
    await hand.type("#writeAnswerField", `${word}\n`);
  }
  await hand.until(
    "the full score",
    'return document.querySelector("#quizPercentFinal")?.textContent === "100"',
  );
}

/** Nobody goes back sooner. What has just opened rests for a moment, so that a hasty double tap doesn't close it. */
const lookAroundMs = 300;

/** From the tiles of the home screen, what is tapped; then what each step back leaves, and what it shows. */
const waysBack: [taps: string[], steps: [left: string, shown: string][]][] = [
  [
    ["#blockSectionB", ".Lblock2 > button", "START LESSON", "#dictBtn"],
    [
      ["#dictFrame", "#dictBtn"],
      // A first lesson begins with tips.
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
  // After the arrow the key goes on from there.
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

/** The browser's back key does what the arrow in the bar does, and leaves the app from the tiles. */
export async function goBack({ hand, address }: Learner): Promise<void> {
  const { window } = hand;
  const stepBack = async (left: string, shown: string) => {
    await hand.until(left, `return document.querySelector("${left}") !== null`);
    await setTimeout(lookAroundMs);
    await window.back();
    await hand.until(`the step back from ${left}`, `return !document.querySelector("${left}")`);
    await hand.see(shown);
  };
  const outside = `${address}icon.svg`;
  await window.open(outside);
  await window.open(`${address}init`);
  await hand.tap("#menuMain2");
  for (const [taps, steps] of waysBack) {
    for (const name of taps) await hand.tap(name);
    for (const [left, shown] of steps) await stepBack(left, shown);
  }
  for (const name of ["#extraSectionB", "#act4", ".btnDiff.easy"]) await hand.tap(name);
  await hand.type("#writeAnswerField", "Media frase");
  await hand.tap("#dictBtn");
  await stepBack("#dictFrame", "#writeAnswerField");
  await hand.until(
    "the half-typed sentence",
    'return document.querySelector("#writeAnswerField").value === "Media frase"',
  );
  await stepBack("#writeAnswerField", "#act4");
  await stepBack("#act4", "#blockSectionB");
  await window.back();
  await hand.until("the page before the app", `return location.href === "${outside}"`);
}

/** The app begins anew and finds no server. */
export async function openOffline({ hand, address }: Learner): Promise<void> {
  await hand.window.run("sessionStorage.clear()");
  await hand.window.open(address);
  await hand.tap("#offlineButton");
  await hand.see("#blockSectionB");
  await hand.window.open(`${address}${lesson}/index`);
  await hand.see("START LESSON");
}
