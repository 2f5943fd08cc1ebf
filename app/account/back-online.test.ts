import { expect, test } from "vitest";
import { fakePlatform } from "../platform/fake.ts";
import { sharedField } from "../progress/account-fields.ts";
import { changeAndSend, readKept } from "../progress/list.ts";
import { stars, withStars } from "../progress/stars.ts";
import { goOnline } from "./back-online.ts";
import { openLearner } from "./open-learner.ts";
import { beginSession } from "./session.ts";

const inTurn = async () => {
  for (let turn = 0; turn < 10; turn++) await null;
};

test("what the learner changes while their record is on its way stays", async () => {
  const platform = fakePlatform({ screen: "home" });
  beginSession(platform, { userEmail: "ana@example.org", scrambledPassword: "x" });
  const learner = openLearner(platform)!;
  const recordWith = (levels: string) => {
    const record = Array<string>(28).fill("");
    record[sharedField("vocabStars")!.at] = levels + ":0".repeat(250);
    return record.join();
  };
  const { sent } = platform.requests;
  const meeting = goOnline(platform);
  await inTurn();
  changeAndSend(learner, stars("vocab"), (levels) => withStars(levels, 1, 4));
  // The short answer is faster than the long one.
  sent[1]!.answer("true");
  await inTurn();
  sent[0]!.answer(recordWith("0"));
  await inTurn();
  sent[2]?.answer(recordWith("4"));
  expect(await meeting).toBe(true);
  expect(readKept(learner, stars("vocab"))[0]).toBe(4);
});
