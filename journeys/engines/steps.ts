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

/** The app begins anew and finds no server. */
export async function openOffline({ hand, address }: Learner): Promise<void> {
  await hand.window.run("sessionStorage.clear()");
  await hand.window.open(address);
  await hand.tap("#offlineButton");
  await hand.see("#blockSectionB");
  await hand.window.open(`${address}${lesson}/index`);
  await hand.see("START LESSON");
}
