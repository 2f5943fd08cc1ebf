import { expect, it } from "vitest";
import { fakeLearner } from "../../account/learner.ts";
import type { Parameters } from "../../addresses.ts";
import { fakePlatform } from "../../platform/fake.ts";
import { SideScreen } from "../side-screen.ts";
import { ExtraScreen } from "./extra-screen.ts";
import { Listening } from "./listening.ts";
import type { Practice } from "./practice.ts";

const lesson = {
  forExamples: ["Tengo <strong>dos</strong> gatos.", "<strong>Las</strong> llaves."],
  engExamples: ["I have <em>two</em> cats.", "<em>The</em> keys."],
};

function openScreen(kept: Record<string, string> = {}, parameters: Parameters = {}) {
  const platform = fakePlatform({ screen: "extra" }, parameters);
  platform.random = () => 0.999;
  platform.requests.files["/block/2/content.json"] = lesson;
  const learner = fakeLearner(platform.store);
  for (const [key, value] of Object.entries(kept)) learner.kept.set(key, value);
  return { screen: new ExtraScreen(new SideScreen(platform, learner)), platform, learner };
}

/** Lessons are read in steps that the clock knows nothing of. */
const settled = () => new Promise((done) => setTimeout(done));

function answerInOrder(practice: Practice, order: readonly string[]) {
  const listening = new Listening(practice, practice.sentence.value!);
  for (const word of order) listening.place(listening.order.value.words.indexOf(word));
  return listening;
}

it("counts right orders in a row, keeps the best, and ends when no sentence is left", async () => {
  const { screen, platform, learner } = openScreen();
  screen.choose("3");
  screen.practiseRandom("easy");
  await settled();
  const practice = screen.practice.value!;
  expect(practice.sentence.value?.english).toBe("The keys.");

  const wrong = answerInOrder(practice, ["llaves", "las"]);
  platform.clock.advance(1300);
  expect([wrong.strikes.value, practice.best.value]).toEqual([1, 0]);
  wrong.move(0, 1);
  wrong.checkAnswer3();
  platform.clock.advance(2000);
  await settled();
  answerInOrder(practice, ["tengo", "dos", "gatos"]);
  platform.clock.advance(2300);
  await settled();
  expect([practice.streak.value, practice.best.value, practice.isOver.value]).toEqual([2, 2, true]);
  const sent = learner.sent.filter(([field]) => field === "extraScores").map(([, record]) => record);
  expect(sent).toEqual([1, 2].map((best) => `0:0:0:0:0:0:0:0:0:${best}:0:0:0:0:0:0:0:0:3000000`));

  screen.backAction();
  expect(screen.stage.value).toBe("activities");
});

it("practises the sentences of six cards or more, each in its turn", async () => {
  const noSentences = "12|1|c:3|1|b";
  const five = "2|1|a:2|2|a:2|3|a:2|4|a:9|3|c";
  expect(openScreen({ cardsSTORE: `${five}:${noSentences}` }).screen.hasCards).toBe(false);
  const { screen } = openScreen({ cardsSTORE: `${five}:${noSentences}:3|2|b` });
  expect(screen.hasCards).toBe(true);
  screen.practiseCards();
  await settled();
  const practice = screen.practice.value!;
  const seen = [];
  for (; practice.sentence.value; await practice.next()) seen.push(practice.sentence.value.foreign);
  expect([seen, practice.counter]).toEqual([["Tengo dos gatos.", "Las llaves."], "3hard"]);
});
