import { expect, test } from "vitest";
import { fakePlatform } from "../platform/fake-platform.ts";
import { recordDayOfUse } from "../progress/activity-calendar.ts";
import { lessonKnowledgeLevels, withKnowledgeLevel } from "../progress/lesson-knowledge-levels.ts";
import { moduleScores, withExerciseResult } from "../progress/scores.ts";
import { changeAndSend } from "../progress/stored-list.ts";
import { continueSession, learnerInSession } from "./logged-in-learner.ts";
import { beginSession } from "./session.ts";
import { unconfirmedFields } from "./sync/sync-state.ts";

test("the next page sends what was still waiting when a page was left", () => {
  const home = fakePlatform({ screen: "home" });
  beginSession(home, { userEmail: "ana@example.org", scrambledPassword: "x" });
  const learner = learnerInSession(home)!;
  learner.storedTexts.set("starSTOREblock", "4:0");
  learner.sendFieldLater(1000, "blockStars", "4:0");
  home.scope.end();

  const { store, session, credentials } = home;
  const next = { ...fakePlatform({ module: "block", lesson: 13 }), store, session, credentials };
  continueSession(next);
  next.clock.advance(1000);
  expect(next.requests.sent.map(({ fields }) => fields.infoToUpdate)).toEqual(["4:0"]);
});

test("the next page sends the day of a combined practice, which itself sends only flash cards", () => {
  const practice = fakePlatform({ module: "vocab", lesson: 0 });
  beginSession(practice, { userEmail: "ana@example.org", scrambledPassword: "x" });
  recordDayOfUse(continueSession(practice)!, new Date(2027, 0, 2).getTime());
  practice.clock.advance(60_000);
  expect(practice.requests.sent).toEqual([]);
  practice.scope.end();

  const { store, session, credentials } = practice;
  const home = { ...fakePlatform({ screen: "home" }), store, session, credentials };
  continueSession(home);
  home.clock.advance(1000);
  expect(home.requests.sent.map(({ fields }) => fields.infoToUpdate)).toEqual(["2January2027:0:0:0:0:0:1"]);
});

test("a combined practice after offline use leaves its day to the next sync", () => {
  const practice = fakePlatform({ module: "vocab", lesson: 0 });
  beginSession(practice, { userEmail: "ana@example.org", scrambledPassword: "x" });
  const learner = continueSession(practice)!;
  learner.storedTexts.set("wasOfflineSTORE", "true");
  recordDayOfUse(learner, new Date(2027, 0, 2).getTime());
  expect(unconfirmedFields(learner.storedTexts)).toEqual([]);
});

test("the next page sends failed updates once the device is online", async () => {
  const lesson = fakePlatform({ module: "block", lesson: 12 });
  beginSession(lesson, { userEmail: "ana@example.org", scrambledPassword: "x" });
  lesson.requests.respond = () => ({ kind: "unsendable" });
  const learner = continueSession(lesson)!;
  changeAndSend(learner, lessonKnowledgeLevels("block"), (levels) => withKnowledgeLevel(levels, 2, 4));
  changeAndSend(learner, moduleScores("block"), (all) => withExerciseResult("block", all, 2, 1, 90));
  lesson.scope.end();

  const { store, session, credentials } = lesson;
  const next = { ...fakePlatform({ module: "block", lesson: 13 }), store, session, credentials };
  next.device.online = false;
  continueSession(next);
  const sent = () => next.requests.sent.map(({ fields }) => fields.fieldToUpdate);
  next.clock.advance(60_000);
  expect(sent()).toEqual([]);
  next.requests.respond = () => "true";
  next.appEvents.raise("online");
  expect(sent()).toEqual(["blockStars", "blockScores"]);
  await null;
  next.appEvents.raise("online");
  expect(sent()).toHaveLength(2);
});

test("on a dead connection, no request stays open after the home screen and its sync have sent the same list", () => {
  const home = fakePlatform({ screen: "home" });
  beginSession(home, { userEmail: "ana@example.org", scrambledPassword: "x" });
  for (const cards of ["1|1|a", "2|1|a"]) learnerInSession(home)!.sendField("cards", cards);
  home.clock.advance(60_000);
  expect(home.requests.sent.map(({ aborted }) => aborted)).toEqual([true, true]);
});
