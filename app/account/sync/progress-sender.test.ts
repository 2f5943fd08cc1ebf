import { expect, test, vi } from "vitest";
import { fakePlatform } from "../../platform/fake-platform.ts";
import type { Reply } from "../../platform/requests.ts";
import { fakeStore } from "../../platform/storage/text-store.ts";
import { prefixedStore } from "../../progress/learner.ts";
import { findSyncedField } from "../../progress/synced-fields.ts";
import { createProgressSender } from "./progress-sender.ts";
import { storedMergeBase } from "./sync-state.ts";

function sender(attempts = 3) {
  const platform = fakePlatform();
  let randomness = 0;
  platform.random = () => (randomness += 1e-9);
  const start = platform.clock.now();
  /** Update numbers are times in milliseconds. Here they are counted from the start of the test. */
  const short = (text = "") => text.replace(/\d{13}/g, (number) => String(Number(number) - start));
  const storedTexts = prefixedStore("SP", fakeStore());
  const account = { userEmail: "ana@example.org", scrambledPassword: "secret" };
  let offlineSteps = 0;
  const sender = createProgressSender(platform, account, storedTexts, {
    attempts,
    isNotSentHere: (field) => field === "blockStars",
    onOffline: () => void offlineSteps++,
  });
  const { sent } = platform.requests;
  return {
    ...sender,
    storedTexts,
    requests: platform.requests,
    values: () => sent.map(({ fields }) => fields.infoToUpdate),
    sent,
    turns: () => sent.map(({ fields }) => short(fields.turn).split("|")),
    sentInCommon: () => short(sent.at(-1)!.fields.infoInCommon),
    inCommon: (name: string) => short(storedMergeBase(storedTexts, findSyncedField(name)!) ?? ""),
    offlineSteps: () => offlineSteps,
    async wait(ms: number) {
      for (let turn = 0; turn < 5; turn++) await null;
      platform.clock.advance(ms);
      for (let turn = 0; turn < 5; turn++) await null;
    },
  };
}

test("a field is sent as a form, with zeros for empty entries", () => {
  const { sendField, sent } = sender();
  sendField("blockScores", ":1::2:");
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
  for (const value of [":::", "5"]) sendField("goals", value);
  sendField("cards", "");
  sendField("pronun", "1:1::::1");
  expect(sent.slice(1).map(({ fields }) => fields.infoToUpdate)).toEqual(["0:0:0:0", "5", "", "1:1::::1"]);
});

const page: Reply = { kind: "answered", status: 200, text: "<html><p>Log in to this network.</p></html>" };
const lost: Reply = { kind: "failed", aborted: false };
const broken: Reply = { kind: "answered", status: 500, text: "" };
const unsendable: Reply = { kind: "unsendable" };

test.each<[string, attempts: number, Reply, sends: number, offlineSteps: number]>([
  ["a lesson page tries a broken server three times", 3, broken, 3, 0],
  ["a lesson page tries three times after a lost connection", 3, lost, 3, 0],
  ["a lesson page tries three times if a network shows its own login page", 3, page, 3, 0],
  ["a lesson page reports that the device is offline after three tries", 3, unsendable, 3, 1],
  ["the home screen tries once", 1, lost, 1, 0],
  ["the home screen reports at once that the device is offline", 1, unsendable, 1, 1],
])("%s", async (_, attempts, reply, sends, offlineSteps) => {
  const log = vi.spyOn(console, "log").mockReturnValue();
  const home = sender(attempts);
  home.requests.respond = () => reply;
  home.sendField("goals", "1May2027:0:0:0:0:0:1");
  await home.wait(2999);
  expect(home.sent).toHaveLength(1);
  for (let step = 0; step < 20; step++) await home.wait(1000);
  expect([home.sent.length, home.offlineSteps()]).toEqual([sends, offlineSteps]);
  expect(log).toHaveBeenCalledTimes(sends > 1 ? 1 : 0);
  log.mockRestore();
  expect(home.inCommon("goals")).toBe("1May2027:0:0:0:0:0:1~1");
});

test("without answers there is one open request for each field, which is aborted after a while", async () => {
  const lesson = sender(2);
  for (const value of ["1", "2", "3"]) lesson.sendField("vocabStars", value);
  lesson.sendField("places", "block1");
  const aborted = () => lesson.sent.map(({ aborted }) => aborted);
  expect(aborted()).toEqual([true, true, false, false]);
  await lesson.wait(11_000);
  expect(aborted()).toEqual([true, true, true, true]);
  await lesson.wait(3000);
  expect(lesson.values().slice(4)).toEqual(["3", "block1"]);
});

test("a newer value replaces an older one that waits for its next try", async () => {
  const lesson = sender();
  lesson.sendField("userUse", "7");
  lesson.sent[0]!.answer(lost);
  await lesson.wait(1000);
  lesson.sendFieldLater(4000, "userUse", "8");
  await lesson.wait(3999);
  expect(lesson.values()).toEqual(["7"]);
  await lesson.wait(10_000);
  expect(lesson.values()).toEqual(["7", "8"]);
});

test("a delayed update contains what another window has changed meanwhile", async () => {
  const lesson = sender();
  lesson.sendFieldLater(1000, "vocabStars", "1:0");
  lesson.storedTexts.set("starSTOREvocab", "1:2");
  await lesson.wait(1000);
  lesson.sent[0]!.answer(lost);
  await lesson.wait(0);
  lesson.storedTexts.set("starSTOREvocab", "1:3");
  await lesson.wait(3000);
  expect(lesson.values()).toEqual(["1:2", "1:3"]);
  lesson.sendFieldLater(1000, "cards", "1|1|a");
  lesson.storedTexts.set("cardsSTORE", "");
  await lesson.wait(1000);
  expect(lesson.values().at(-1)).toBe("");
});

test("a list is sent with its merge base, in which changes have the number of their update", async () => {
  const lesson = sender();
  const common = () => [lesson.sentInCommon(), lesson.inCommon("vocabStars")];
  lesson.sendField("vocabStars", "0:3");
  lesson.sendField("vocabStars", "1:3");
  expect(common()).toEqual(["1~2:3~1", "1~2:3~1"]);
  lesson.sendField("vocabStars", "0:3");
  expect(common()).toEqual(["0~3:3~1", "0~3:3~1"]);
  lesson.sent[2]!.answer("true");
  await lesson.wait(0);
  expect(lesson.inCommon("vocabStars")).toBe("0:3");
  const [[device]] = lesson.turns() as [string[]];
  expect(lesson.turns()).toEqual([1, 2, 3].map((turn) => [device, String(turn)]));
});

test("a device repeats no update number after it has lost its last ones", async () => {
  const lesson = sender();
  lesson.sendField("vocabStars", "1");
  const onDisk = lesson.storedTexts.get("turnSTORE")!;
  for (const stars of ["2", "3", "4"]) lesson.sendField("vocabStars", stars);
  // Simulates a crash after which the device remembers only its first update number.
  lesson.storedTexts.set("turnSTORE", onDisk);
  await lesson.wait(2000);
  lesson.sendField("vocabStars", "0");
  expect(lesson.turns().map(([, number]) => Number(number))).toEqual([1, 2, 3, 4, 2001]);
});

test("a device repeats no forgotten number even if its clock was set back", async () => {
  const lesson = sender();
  const numbers = () => lesson.turns().map(([, number]) => Number(number));
  lesson.sendField("vocabStars", "1");
  const onDisk = lesson.storedTexts.get("turnSTORE")!;
  await lesson.wait(5000);
  lesson.sendField("vocabStars", "2");
  lesson.storedTexts.set("turnSTORE", onDisk);
  await lesson.wait(-60_000);
  lesson.sendField("vocabStars", "3");
  const [, forgotten, next] = numbers() as [number, number, number];
  expect(next).toBeGreaterThan(forgotten);
  await lesson.wait(4000);
  lesson.sendField("vocabStars", "4");
  expect(numbers().at(-1)! - next).toBe(4000);
});

test("a device takes a new name after a pause, because a copy of it may have the old one", async () => {
  const lesson = sender();
  const pauseMs = 20 * 60 * 1000;
  const earlier = () => lesson.sent.at(-1)!.fields.earlierTurns;
  lesson.sendField("vocabStars", "1");
  const { turn } = lesson.sent[0]!.fields;
  await lesson.wait(pauseMs);
  lesson.sendField("vocabStars", "2");
  expect(earlier()).toBe(turn);
  lesson.sent[1]!.answer("true");
  await lesson.wait(pauseMs);
  lesson.sendField("vocabStars", "3");
  expect(earlier()).toBe("");
  expect(new Set(lesson.turns().map(([device]) => device)).size).toBe(3);
});

test("a value that the server has is sent again only if another one is in flight", async () => {
  const lesson = sender();
  const [first, second] = ["on:fastFirst:4:both", "off:fastFirst:4:both"];
  for (const value of [first, second, first]) {
    lesson.sendField("vocabOptions", value);
    lesson.sendField("vocabOptions", value);
    lesson.sent.at(-1)!.answer("true");
    await lesson.wait(0);
    lesson.sendField("vocabOptions", value);
  }
  expect(lesson.values()).toEqual([first, first, second, second, first, first]);
  lesson.sendField("vocabOptions", second);
  lesson.sendField("vocabOptions", first);
  expect(lesson.values().slice(6)).toEqual([second, first]);
});

test("a device takes a new name and sends again if another device uses its name", async () => {
  const lesson = sender();
  lesson.storedTexts.set("cardsSTORE", "1|1|a:2|2|b");
  lesson.sendField("cards", "1|1|a");
  lesson.sent[0]!.answer("late");
  await lesson.wait(0);
  expect(lesson.values()).toEqual(["1|1|a", "1|1|a:2|2|b"]);
  const [first, second] = lesson.sent.map(({ fields }) => fields.turn!.split("|"));
  expect(second![0]).not.toBe(first![0]);
});

test("a field that a screen must not send is not sent", () => {
  const lesson = sender();
  lesson.sendField("blockStars", "1:2");
  lesson.sendField("userUse", "7");
  expect(lesson.values()).toEqual(["7"]);
});
