import { expect, test, vi } from "vitest";
import { config } from "../../config.ts";
import { fakePlatform } from "../../platform/fake-platform.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { createAfterLoginFlow } from "./after-login-flow.ts";
import { promptAfterLogin, takeSecondDayPrompt } from "./after-login-prompt-rules.ts";

test.each<[loginCount: number, name: string, wasWarned: boolean, prompt: string]>([
  [1, "Ana", false, "none"],
  [2, "Ana", true, "tip"],
  [5, "Ana Lorca", false, "message Hello Ana! Just to let you know"],
  [5, "Lorca, Ana", false, "message Hello Lorca! Just to let you know"],
  [5, "Ana", true, "none"],
  [13, "Ana", false, "rating Hello! How do you like the program so far?"],
  [50, "Ana Lorca Ruiz", false, "message Very nice Ana! You've used the program 50 times!"],
  [100, "Ana", false, "message Awesome! You've used the program 100 times!"],
  [Number.NaN, "Ana", false, "none"],
])(
  "login number %d of %s (told that they are offline: %s) shows: %s",
  (loginCount, name, wasWarned, expected) => {
    const prompt = promptAfterLogin(loginCount, name, wasWarned);
    const text = prompt
      ? [prompt.kind, "greeting" in prompt ? prompt.greeting : ""].join(" ").trim()
      : "none";
    expect(text.startsWith(expected)).toBe(true);
  },
);

function greet(loginCount: number, saved?: string) {
  const platform = fakePlatform({ screen: "init" });
  const learner = fakeLearner(platform.store);
  if (saved) learner.storedTexts.set("saved", saved);
  const done: number[] = [];
  const full = {
    ...learner,
    sendLoginCountFromLesson: () => {},
    sendFieldLater: (_: number, field: string, value: string) => learner.sendField(field, value),
  };
  const afterLogin = createAfterLoginFlow(platform, full, { name: "Ana Lorca", loginCount }, (delay) =>
    done.push(delay),
  );
  const wait = async (ms: number) => {
    for (let turn = 0; turn < 5; turn++) await null;
    platform.clock.advance(ms);
    for (let turn = 0; turn < 5; turn++) await null;
  };
  return { platform, learner, afterLogin, done, wait, shows: () => afterLogin.current.value?.kind };
}

test("home opens without a tap if there is nothing to show", async () => {
  const { done, wait } = greet(1, "https://example.org/index");
  await wait(99);
  expect(done).toEqual([]);
  await wait(1);
  expect(done).toEqual([1500]);
});

test("the offer to go back to a lesson follows a tip", async () => {
  const lesson = "convo/12/index.html?refer=lesson";
  const { platform, afterLogin, shows, done, wait, learner } = greet(2, lesson);
  expect(shows()).toBe("tip");
  afterLogin.close();
  expect([shows(), done]).toEqual(["resume", []]);
  learner.storedTexts.set("savedMenu", "guidedSection");
  afterLogin.answerResume(true);
  await wait(100);
  expect([platform.navigation.opened, done]).toEqual([[lesson], []]);
  expect(platform.session.get("menuType")).toBe("guidedSection");

  afterLogin.answerResume(false);
  expect(learner.storedTexts.get("saved")).toBeNull();
  expect(learner.sent).toEqual([["leftoff", "0:0|0|0|0|0|0|0|0|0|0|0:0"]]);
  await wait(200);
  expect(done).toEqual([100]);
  // "Next Lesson" needs the learning paths, which a new device lacks.
  await vi.waitFor(() => expect(learner.storedTexts.get("recommendPath2020")).toContain("vocab1|vocab2|"));
});

test.each<[day: string, calendar: string, vocabulary: string, grammar: string, prompt: string | null]>([
  ["the first day", "1January2027:0:0:0:0:0:1", "0:90|80|0|0", "0", null],
  ["the second day", "31December2026:0:0:0:0:0:1", "0:90|80|0|0", "0", "vocab"],
  [
    "the second day, mostly of grammar",
    "31December2026:0:0:0:0:0:1",
    "0:9|8|0|0",
    "9|0|0|0:9|0|0|0",
    "block",
  ],
  [
    "the second day, after grammar 1, which its practice never asks",
    "31December2026:0:0:0:0:0:1",
    "0",
    "90|0|0|0",
    null,
  ],
  ["the second day, after lessons without exercises", "31December2026:0:0:0:0:0:1", "0", "0", null],
  [
    "the second day, after lessons that were only heard",
    "31December2026:0:0:0:0:0:1",
    "0|0|0|0",
    "0",
    "vocab",
  ],
  ["the third day", "30December2026:0:0:0:0:0:1:31December2026:0:0:0:0:0:1", "9|8|0|0", "0", null],
])("%s: offers a game with the lessons of the first day", (_, calendar, vocabulary, grammar, expected) => {
  const learner = fakeLearner();
  const { storedTexts } = learner;
  storedTexts.set("goalsSTORE", calendar);
  storedTexts.set("scoreSTOREvocab", vocabulary);
  storedTexts.set("scoreSTOREblock", grammar);
  const due = () => takeSecondDayPrompt(learner, new Date(2027, 0, 1, 9).getTime());
  expect(due()).toEqual(expected && { kind: "recall", module: expected });
  expect(due()).toBeNull();
});

test("the game of the second day opens the practice of its module", async () => {
  const { platform, afterLogin, done, wait } = greet(2);
  afterLogin.openRecallGame("vocab");
  await wait(100);
  expect([platform.navigation.opened, done]).toEqual([["vocab/0/index?refer=quiz"], []]);
  // If the learner goes back, the home screen shows its tiles, not the page for the first visit.
  expect(platform.session.get("menuType")).toBe("home");
});

test("says thank you only after the server has received the message", async () => {
  const { platform, afterLogin, shows, done, wait } = greet(5);
  afterLogin.send("¡Hola & gracias!");
  await wait(6000);
  expect([shows(), afterLogin.failure.value.slice(0, 16)]).toEqual(["message", "Couldn't connect"]);
  afterLogin.send("¡Hola & gracias!");
  platform.requests.sent[1]!.answer("true");
  await wait(0);
  expect(platform.requests.sent[1]!.fields).toEqual({
    info1: "Ana Lorca",
    info2: "ana@example.org",
    info3: "Spanish",
    info4: "5",
    info5: "¡Hola & gracias!",
  });
  expect(shows()).toBe("thanks");
  await wait(2000);
  expect(done).toEqual([100]);
});

test("a closed message form says goodbye in the same panel as the offer to go back to a lesson", () => {
  const { afterLogin } = greet(5, "convo/12/index.html");
  afterLogin.close();
  expect(afterLogin.current.value).toEqual({
    kind: "resume",
    thanks: expect.stringMatching(/^Okay, we'll talk/),
  });
});

test("a message is sent once, even if its button is tapped twice", () => {
  const { platform, afterLogin } = greet(5);
  for (let tap = 0; tap < 2; tap++) afterLogin.send("¡Hola!");
  expect(platform.requests.sent).toHaveLength(1);
});

test.each([
  ["https://example.org/reviews", "review", undefined],
  ["", "message", expect.stringContaining("That's awesome Ana! We would love to hear")],
])('with the review page %j, the answer "I love it!" opens the panel: %s', (reviewPage, kind, greeting) => {
  config.reviewPageUrl = reviewPage;
  const { afterLogin } = greet(13);
  afterLogin.rate("likeYes");
  expect(afterLogin.current.value).toEqual({ kind, greeting });
});

test("the timer that closes the review panel doesn't close the next panel", async () => {
  config.reviewPageUrl = "https://example.org/reviews";
  const { afterLogin, shows, wait } = greet(13, "convo/12/index.html");
  afterLogin.rate("likeYes");
  afterLogin.writeReview();
  afterLogin.close();
  expect(shows()).toBe("resume");
  afterLogin.answerResume(false);
  await wait(1000);
  expect(shows()).toBeUndefined();
});

test("a bad rating opens the message form, which says goodbye once when it is closed", async () => {
  const { afterLogin, shows, done, wait } = greet(13);
  afterLogin.rate("likeNo");
  expect(shows()).toBe("message");
  afterLogin.close();
  expect(shows()).toBe("thanks");
  afterLogin.close();
  await wait(10_000);
  expect(done).toEqual([100]);
});
