import { expect, test } from "vitest";
import { fakePlatform } from "../platform/fake.ts";
import type { Reply } from "../platform/requests.ts";
import { memoryStore } from "../platform/stores.ts";
import { fieldUpdates } from "./field-updates.ts";
import { storeUnder } from "./learner.ts";
import { unsentNames } from "./unsent.ts";

function sender(attempts = 3) {
  const platform = fakePlatform();
  const kept = storeUnder("SP", memoryStore());
  const account = { userEmail: "ana@example.org", scrambledPassword: "secret" };
  let offlineSteps = 0;
  const updates = fieldUpdates(platform, account, kept, {
    attempts,
    isSuppressed: (field) => field === "blockStars",
    onOffline: () => void offlineSteps++,
  });
  const { sent } = platform.requests;
  return {
    ...updates,
    requests: platform.requests,
    values: () => sent.map(({ fields }) => fields.infoToUpdate),
    sent,
    unsent: () => unsentNames(kept),
    offlineSteps: () => offlineSteps,
    async wait(ms: number) {
      for (let turn = 0; turn < 5; turn++) await null;
      platform.clock.advance(ms);
      for (let turn = 0; turn < 5; turn++) await null;
    },
  };
}

test("a field goes out as one form, without empty entries", () => {
  const { updateDatabase, sent } = sender();
  updateDatabase("blockScores", ":1::2:");
  expect(sent[0]).toMatchObject({
    address: "/php/update.php",
    fields: {
      email: "ana@example.org",
      password: "secretna",
      fieldToUpdate: "blockScores",
      infoToUpdate: "0:1:0:2:0",
      lessonLang: "Spanish",
    },
  });
  for (const value of [":::", "5", ""]) updateDatabase("goals", value);
  updateDatabase("pronun", "1:1::::1");
  expect(sent.slice(1).map(({ fields }) => fields.infoToUpdate)).toEqual(["0:0:0:0", "5", "", "1:1::::1"]);
});

const lost: Reply = { kind: "failed", aborted: false };
const broken: Reply = { kind: "answered", status: 500, text: "" };
const unsendable: Reply = { kind: "unsendable" };

test.each<[string, attempts: number, Reply, sends: number, offlineSteps: number]>([
  ["a lesson page tries a broken server three times", 3, broken, 3, 0],
  ["and a lost connection", 3, lost, 3, 0],
  ["and tells when the device has no connection to the end", 3, unsendable, 3, 1],
  ["the home screen tries once", 1, lost, 1, 0],
  ["and tells of a missing connection at once", 1, unsendable, 1, 1],
])("%s", async (_, attempts, reply, sends, offlineSteps) => {
  const home = sender(attempts);
  home.requests.respond = () => reply;
  home.updateDatabase("goals", "1");
  await home.wait(2999);
  expect(home.sent).toHaveLength(1);
  for (let step = 0; step < 20; step++) await home.wait(1000);
  expect([home.sent.length, home.offlineSteps()]).toEqual([sends, offlineSteps]);
  expect(home.unsent()).toEqual(["goals"]);
});

test("a newer value takes the place of an older one that waits to be sent again", async () => {
  const lesson = sender();
  lesson.updateDatabase("goals", "1");
  lesson.sent[0]!.answer(lost);
  await lesson.wait(1000);
  lesson.updateDatabase("goals", "2");
  lesson.sent[1]!.answer("true");
  await lesson.wait(10_000);
  expect(lesson.values()).toEqual(["1", "2"]);
  expect(lesson.unsent()).toEqual([]);
});

test("a value that an older one may have overtaken is sent again", async () => {
  const lesson = sender();
  lesson.updateDatabase("cards", "older");
  lesson.updateDatabase("cards", "newer");
  lesson.sent[1]!.answer("true");
  await lesson.wait(0);
  lesson.sent[0]!.answer("true");
  await lesson.wait(0);
  expect([lesson.values(), lesson.unsent()]).toEqual([["older", "newer", "newer"], ["cards"]]);
  lesson.sent[2]!.answer("true");
  await lesson.wait(0);
  expect(lesson.unsent()).toEqual([]);
});

test("what a screen keeps to the device, or sends later, counts as unsent at once", async () => {
  const lesson = sender();
  lesson.updateDatabase("blockStars", "1:2");
  lesson.updateDatabase("userUse", "7");
  lesson.updateLater(500, "pronun", "1:0");
  expect(lesson.unsent()).toEqual(["blockStars", "pronunStars"]);
  expect(lesson.values()).toEqual(["7"]);
  await lesson.wait(500);
  expect(lesson.values()).toEqual(["7", "1:0"]);
});
