import { expect, it } from "vitest";
import { itemForTests } from "../../../course/item-for-tests.ts";
import type { PlainSentence } from "../../../course/lesson-content.ts";
import { standaloneSentences } from "../../exercise/language-practice-sentences.ts";
import { fakePlatform, waitForPromises } from "../../platform/fake-platform.ts";
import type { CountedSkill } from "../../progress/language-practice-scores.ts";
import { fakeLearner } from "../../progress/learner.ts";
import type { PageParameters } from "../../screen-addresses.ts";
import { SecondaryScreenContext } from "../secondary-screen-startup.tsx";
import { ConversationLines } from "./conversation-lines.ts";
import { LanguagePracticeScreen } from "./language-practice-screen.ts";
import { ListeningTask } from "./listening-task.ts";
import { PracticeSession } from "./practice-session.ts";
import { estimatedSpeakingMs, SpeakingTask } from "./speaking-task.ts";
import { WritingTask } from "./writing-task.ts";

const lesson = {
  items: [
    itemForTests("Tengo <strong>dos</strong> gatos.", "I have <em>two</em> cats."),
    itemForTests("<strong>Las</strong> llaves.", "<em>The</em> keys."),
  ],
};

function openScreen(
  storedTexts: Record<string, string> = {},
  parameters: PageParameters = {},
  conversation?: object,
) {
  const platform = fakePlatform({ screen: "extra" }, parameters);
  platform.random = () => 0.999;
  platform.requests.files["/block/2/content.json"] = lesson;
  platform.requests.files["/extra/sentences/easy.json"] = { block: { 2: standaloneSentences(lesson.items) } };
  platform.requests.files["/convo/12/content.json"] = conversation;
  const learner = fakeLearner(platform.store);
  for (const [key, value] of Object.entries(storedTexts)) learner.storedTexts.set(key, value);
  return {
    screen: new LanguagePracticeScreen(new SecondaryScreenContext(platform, learner)),
    platform,
    learner,
  };
}

function answerInOrder(practice: PracticeSession, order: readonly string[]) {
  const listening = new ListeningTask(practice, practice.sentence.value!);
  for (const word of order) listening.place(listening.order.value.words.indexOf(word));
  return listening;
}

it("counts right answers in a row, stores the highest count, and ends when no sentence is left", async () => {
  const { screen, platform, learner } = openScreen();
  screen.chooseSkill("3");
  screen.practiceRandom("easy");
  await waitForPromises();
  const practice = screen.practice.value!;
  expect(practice.sentence.value?.english).toBe("The keys.");

  const wrong = answerInOrder(practice, ["llaves", "las"]);
  platform.clock.advance(1300);
  expect([wrong.wrongTries.value, practice.best.value]).toEqual([1, 0]);
  wrong.move(0, 1);
  wrong.checkOrder();
  platform.clock.advance(2000);
  await waitForPromises();
  answerInOrder(practice, ["tengo", "dos", "gatos"]);
  platform.clock.advance(2300);
  await waitForPromises();
  expect([practice.streak.value, practice.best.value, practice.noSentenceReason.value]).toEqual([
    2,
    2,
    "no more",
  ]);
  const sent = learner.sent.filter(([field]) => field === "extraScores").map(([, record]) => record);
  expect(sent).toEqual([1, 2].map((best) => `0:0:0:0:0:0:0:0:0:${best}:0:0:0:0:0:0:0:0:3000000`));

  screen.goBack();
  expect(screen.stage.value).toBe("skills");
});

it("ignores a sentence that loads after the learner has gone on to the next", async () => {
  const [first, second] = standaloneSentences(lesson.items);
  const found: ((sentence: PlainSentence) => void)[] = [];
  const practice = new PracticeSession(
    openScreen().screen.context,
    () => new Promise((done) => found.push(done)),
    null,
  );
  void practice.next();
  found[1]!(second!);
  found[0]!(first!);
  await waitForPromises();
  expect(practice.sentence.value).toBe(second);
});

it("counts only the first answer to a typed sentence", async () => {
  const { screen } = openScreen();
  screen.chooseSkill("4");
  screen.practiceRandom("easy");
  await waitForPromises();
  const practice = screen.practice.value!;
  const streaks = [["las llaves"], ["no", "tengo dos gatos"]].map(async (answers) => {
    const writing = new WritingTask(practice, practice.sentence.value!);
    return answers.map((answer) => {
      writing.field.value = answer;
      writing.submit();
      writing.retry();
      return practice.streak.value;
    });
  });
  expect(await Promise.all(streaks)).toEqual([[1], [0, 0]]);

  screen.togglePanel("help");
  screen.goBack();
  expect([screen.panel.value, screen.stage.value]).toEqual([null, "practice"]);
});

it("stops searching when no recording loads, and continues when the connection is back", async () => {
  const { screen, platform } = openScreen();
  const [sentence] = standaloneSentences(lesson.items);
  const lessons = Object.fromEntries(Array.from({ length: 9 }, (_, number) => [number, [sentence]]));
  platform.requests.files["/extra/sentences/easy.json"] = { block: lessons };
  let tries = 0;
  platform.sound.prepare = async () => {
    tries += 1;
    platform.clock.advance(6000);
    return false;
  };
  screen.chooseSkill("3");
  screen.practiceRandom("easy");
  await waitForPromises();
  const practice = screen.practice.value!;
  expect([tries, practice.noSentenceReason.value]).toEqual([3, "out of reach"]);
  platform.sound.prepare = async () => true;
  await practice.next();
  expect([practice.noSentenceReason.value, practice.sentence.value]).toEqual([null, sentence]);
});

it("uses a sentence whose recording loads late, instead of always trying new ones", async () => {
  const { screen, platform } = openScreen();
  const [sentence] = standaloneSentences(lesson.items);
  const lessons = Array.from({ length: 9 }, (_, number) => [{ ...sentence, fast: `${number}.mp3` }]);
  platform.requests.files["/extra/sentences/easy.json"] = { block: lessons };
  const asked: string[] = [];
  platform.sound.prepare = async ([path = ""]) => {
    asked.push(path);
    // The computer may sleep meanwhile. This time doesn't count as searching.
    platform.clock.sleep(3_600_000);
    return asked.indexOf(path) < asked.length - 1;
  };
  screen.chooseSkill("3");
  screen.practiceRandom("easy");
  await waitForPromises();
  expect(screen.practice.value!.sentence.value?.fast).toBe(asked[0]);
  expect(new Set(asked).size).toBe(2);
});

it("practices the sentences of flash cards if there are at least six, each sentence once", async () => {
  const noSentences = "12|1|c:3|1|b";
  const five = "2|1|a:2|2|a:2|3|a:2|4|a:9|3|c";
  expect(openScreen({ cardsSTORE: `${five}:${noSentences}` }).screen.hasEnoughCards).toBe(false);
  const { screen } = openScreen({ cardsSTORE: `${five}:${noSentences}:3|2|b` });
  expect(screen.hasEnoughCards).toBe(true);
  screen.practiceCards();
  await waitForPromises();
  const practice = screen.practice.value!;
  const seen = [];
  for (; practice.sentence.value; await practice.next()) seen.push(practice.sentence.value.foreign);
  expect([seen, practice.counter]).toEqual([["Tengo dos gatos.", "Las llaves."], "3hard"]);
});

it("comes back to flash cards whose lesson didn't load, and doesn't try all lessons on a dead connection", async () => {
  const { screen, platform } = openScreen({ cardsSTORE: "3|1|a:4|1|a:5|1|a:999|1|a:2|1|a:2|2|a" });
  const { read } = platform.requests;
  let tries = 0;
  platform.requests.read = async <Content>(address: string) => {
    const content = await read.call(platform.requests, address);
    if (!content) {
      tries += 1;
      platform.clock.advance(5000);
    }
    return content as Content | null;
  };
  screen.chooseSkill("3");
  screen.practiceCards();
  await waitForPromises();
  const practice = screen.practice.value!;
  expect([tries, practice.noSentenceReason.value]).toEqual([3, "out of reach"]);
  const next = async () => {
    await practice.next();
    return practice.sentence.value?.foreign;
  };
  expect([await next(), await next()]).toEqual(["Tengo dos gatos.", "Las llaves."]);
  for (const lesson of [3, 4, 5])
    platform.requests.files[`/block/${lesson}/content.json`] = { items: [itemForTests(`Hoy es ${lesson}.`)] };
  expect([await next(), await next(), await next()].sort()).toEqual(["Hoy es 3.", "Hoy es 4.", "Hoy es 5."]);
  await next();
  // No lesson has the number 999.
  expect(practice.noSentenceReason.value).toBe("no more");
});

it.each<[CountedSkill, string[], number]>([
  ["1.1", ["Las llaves."], 1.7],
  ["1.2", [], 2],
])("at level %s records a sentence, counts it, and plays both voices", async (level, before, patience) => {
  const { screen, platform, learner } = openScreen();
  const { speech } = platform.sound;
  screen.chooseSkill(level);
  screen.practiceRandom("easy");
  await waitForPromises();
  const practice = screen.practice.value!;
  const speaking = new SpeakingTask(practice, practice.sentence.value!, level);
  const heard = () => speech.played.splice(0).map((path) => path.replace(/^.*\/|\.mp3$/g, ""));
  // The sentence waits until the opening sound effect has ended.
  expect(heard()).toEqual([]);
  platform.clock.advance(800);
  expect([heard(), speaking.canRecord.value]).toEqual([before, before.length === 0]);
  speech.end();

  await speaking.recordSound();
  platform.clock.advance(estimatedSpeakingMs("Las llaves.") * patience - 1);
  expect(speaking.recorderState.value).toBe("recording");
  platform.clock.advance(1);
  await waitForPromises();
  speech.end();
  expect(speaking.isComparing.value).toBe(true);
  speech.end();
  expect([heard(), speaking.isCompared.value]).toEqual([["recording1", "Las llaves."], true]);
  speaking.playAgain();
  expect(practice.streak.value).toBe(1);
  expect(learner.sent.filter(([field]) => field === "extraScores")).toHaveLength(1);

  platform.microphone.isEmpty = true;
  await speaking.recordSound();
  platform.clock.advance(9000);
  await waitForPromises();
  expect([speaking.recorderState.value, speaking.canRecord.value, practice.streak.value]).toEqual([
    "empty",
    true,
    1,
  ]);
  expect(learner.sent.filter(([field]) => field === "extraScores")).toHaveLength(1);

  // Going back cancels a recording in progress.
  await speaking.recordSound();
  screen.goBack();
  platform.clock.advance(9000);
  expect(platform.microphone.recordings).toEqual(["kept", "kept", "dropped"]);
});

it("doesn't say the first sentence if the app was hidden during the opening sound effect", async () => {
  const { screen, platform } = openScreen();
  screen.chooseSkill("1.1");
  screen.practiceRandom("easy");
  await waitForPromises();
  const practice = screen.practice.value!;
  new SpeakingTask(practice, practice.sentence.value!, "1.1");
  platform.appEvents.raise("pause");
  platform.clock.advance(800);
  expect(platform.sound.speech.played).toEqual([]);
});

it("brings the sentence after a right answer once the learner returns to the app", async () => {
  const { screen, platform } = openScreen();
  screen.chooseSkill("3");
  screen.practiceRandom("easy");
  await waitForPromises();
  const practice = screen.practice.value!;
  answerInOrder(practice, ["las", "llaves"]);
  platform.clock.advance(300);
  platform.appEvents.raise("pause");
  platform.clock.advance(60_000);
  await waitForPromises();
  expect(practice.sentence.value?.english).toBe("The keys.");
  platform.appEvents.raise("resume");
  await waitForPromises();
  expect(practice.sentence.value?.english).toBe("I have two cats.");
});

it("practices the lines of a conversation, and resumes each skill where the learner left it", async () => {
  const lines = ["¡Hola, Ana!", "¡Hola!", "¿Cómo estás hoy?", "Muy bien, gracias."];
  const content = { lessonTitle: "Hobbies", items: lines.map((line) => itemForTests(line)) };
  const { screen, platform, learner } = openScreen({ "convoBonus12|4": "0" }, { convo: "12" }, content);
  screen.chooseSkill("3");
  await waitForPromises();
  const practice = screen.practice.value!;
  expect([screen.conversation!.title.value, practice.sentence.value?.foreign]).toEqual(["Hobbies", lines[0]]);
  expect(learner.storedTexts.get("convoBonus12|3")).toBe("-1");
  await practice.next();
  expect([practice.sentence.value?.foreign, learner.storedTexts.get("convoBonus12|3")]).toEqual([
    lines[2],
    "1",
  ]);

  screen.restart();
  screen.chooseSkill("3");
  expect(screen.stage.value).toBe("resuming");
  platform.clock.advance(1000);
  await waitForPromises();
  const resumed = screen.practice.value!;
  expect(resumed.sentence.value?.foreign).toBe(lines[2]);
  await resumed.next();
  await resumed.next();
  expect([resumed.noSentenceReason.value, learner.storedTexts.get("convoBonus12|3")]).toEqual([
    "no more",
    null,
  ]);
  expect(learner.storedTexts.get("convoBonus12|4")).toBe("0");

  // The notice stays longer before typing.
  screen.restart();
  screen.chooseSkill("4");
  platform.clock.advance(1299);
  expect(screen.stage.value).toBe("resuming");
  platform.clock.advance(1);
  expect(screen.stage.value).toBe("practice");
  expect(learner.sent.filter(([field]) => field === "extraScores")).toEqual([]);

  screen.restart();
  screen.goBack();
  platform.clock.advance(100);
  expect(platform.navigation.opened).toEqual(["convo/12/index?refer=quiz"]);
});

it("keeps the title of a conversation if an earlier request fails after a later one has succeeded", async () => {
  const content = { lessonTitle: "Hobbies", items: [itemForTests("¿Cómo estás hoy?")] };
  const { screen, platform } = openScreen({}, {}, content);
  const { read } = platform.requests;
  let fail = () => {};
  platform.requests.read = () => new Promise((done) => (fail = () => done(null)));
  const conversation = new ConversationLines(screen.context, 12);
  platform.requests.read = read;
  await conversation.linesFor("3")();
  fail();
  await waitForPromises();
  expect(conversation.title.value).toBe("Hobbies");
});

it("begins with speaking if the pronunciation trainer opened it, and goes back there", () => {
  const { screen, platform } = openScreen({}, { pronun: "true" });
  screen.chooseSkill("1.1");
  screen.goBack();
  expect(screen.stage.value).toBe("levels");
  screen.goBack();
  platform.clock.advance(100);
  expect(platform.navigation.opened).toEqual(["pronun/index"]);
});
