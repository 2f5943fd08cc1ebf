import { expect, test } from "vitest";
import { fakePlatform } from "../../platform/fake-platform.ts";
import { positionInRecord } from "../../progress/learner-record-fields.ts";
import { lessonKnowledgeLevels, withKnowledgeLevel } from "../../progress/lesson-knowledge-levels.ts";
import { changeAndSend, readStored } from "../../progress/stored-list.ts";
import { findSyncedField } from "../../progress/synced-fields.ts";
import { continueSession } from "../logged-in-learner.ts";
import { beginSession } from "../session.ts";
import { syncWithServer } from "./sync-with-server.ts";

const inTurn = async () => {
  for (let turn = 0; turn < 10; turn++) await null;
};

test.each(["before", "while"])("progress changed %s the record is requested is kept", async (when) => {
  const platform = fakePlatform({ screen: "home" });
  beginSession(platform, { userEmail: "ana@example.org", scrambledPassword: "x" });
  const learner = continueSession(platform)!;
  const recordWith = (levels: string) => {
    const record = Array<string>(28).fill("");
    record[findSyncedField("vocabStars")!.position] = levels + ":0".repeat(250);
    return record.join();
  };
  const { sent } = platform.requests;
  const requestTo = (endpoint: string) => sent.findLast(({ address }) => address.includes(endpoint))!;
  const change = () =>
    changeAndSend(learner, lessonKnowledgeLevels("vocab"), (levels) => withKnowledgeLevel(levels, 1, 4));
  if (when === "before") change();
  const meeting = syncWithServer(platform);
  await inTurn();
  if (when === "while") change();
  const record = requestTo("getContent");
  requestTo("update").answer("true");
  await inTurn();
  record.answer(recordWith("0"));
  await inTurn();
  requestTo("getContent").answer(recordWith("4"));
  expect(await meeting).toBe("done");
  expect(readStored(learner, lessonKnowledgeLevels("vocab"))[0]).toBe(4);
});

test.each([
  ["Tom", "isn't", "3|3|a"],
  ["ana lopez", "is", "1|1|a:2|2|a:3|3|a"],
])("after %s got Ana López's e-mail, progress made offline %s sent", async (newName, _, merged) => {
  const platform = fakePlatform({ screen: "home" });
  beginSession(platform, { userEmail: "pupil7@example.org", scrambledPassword: "x" });
  const { storedTexts } = continueSession(platform)!;
  const cards = findSyncedField("cards")!;
  const reconnectTo = async (recordId: string, name: string, cardsOnServer: string) => {
    const record = Array<string>(28).fill("0".repeat(30));
    record[positionInRecord("database")] = recordId;
    record[positionInRecord("name")] = name;
    record[cards.position] = cardsOnServer;
    platform.requests.respond = (address) => (address.includes("getContent") ? record.join() : "true");
    await syncWithServer(platform);
    return storedTexts.get("cardsSTORE");
  };
  await reconnectTo("7-1", "Ana López", "1|1|a");
  storedTexts.set("cardsSTORE", "1|1|a:2|2|a");
  storedTexts.set("wasOfflineSTORE", "true");
  expect(await reconnectTo("7-2", newName, "3|3|a")).toBe(merged);
  expect(storedTexts.get("nameSTORE")).toBe(newName);
});

test("a sync sends no list that the server has already", async () => {
  const platform = fakePlatform({ screen: "home" });
  beginSession(platform, { userEmail: "ana@example.org", scrambledPassword: "x" });
  const record = Array<string>(28)
    .fill(`0${":0".repeat(30)}`)
    .join();
  platform.requests.respond = (address) => (address.includes("getContent") ? record : "true");
  for (const _ of ["first", "second"]) await syncWithServer(platform);
  platform.clock.advance(10_000);
  const sentFields = platform.requests.sent.flatMap(({ fields }) => fields.fieldToUpdate ?? []);
  // Each sync sends only the number of logins.
  expect(sentFields).toEqual(["userUse", "userUse"]);
});

test("a sync over a connection that needs four seconds succeeds, as a login does", async () => {
  const platform = fakePlatform({ screen: "home" });
  beginSession(platform, { userEmail: "ana@example.org", scrambledPassword: "x" });
  const syncing = syncWithServer(platform);
  await inTurn();
  platform.clock.advance(4000);
  const record = Array<string>(28).fill("0".repeat(30));
  platform.requests.sent[0]!.answer(record.join());
  expect(await syncing).toBe("done");
});
