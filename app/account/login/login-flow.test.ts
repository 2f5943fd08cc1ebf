import { expect, test } from "vitest";
import { fakePlatform } from "../../platform/fake-platform.ts";
import { prefixedStore } from "../../progress/learner.ts";
import { positionInRecord } from "../../progress/learner-record-fields.ts";
import { findSyncedField } from "../../progress/synced-fields.ts";
import { storeOfflineProfile } from "../remembered-login.ts";
import { setMergeBaseFromServer } from "../sync/sync-state.ts";
import { createLoginFlow } from "./login-flow.ts";
import type { LoginPageKind } from "./login-texts-and-timeouts.ts";

const cards = findSyncedField("cards")!;

async function cardsAfterLogin(
  platform: ReturnType<typeof fakePlatform>,
  email: string,
  fields: Record<number, string>,
  pageKind: LoginPageKind = "home",
) {
  const record = Object.assign(Array<string>(28).fill("0".repeat(30)), fields);
  platform.requests.respond = (address) => (address.includes("getContent") ? record.join() : "true");
  const { login } = createLoginFlow(platform, pageKind, () => {});
  login.email.value = email;
  login.submit();
  platform.clock.advance(50);
  for (let turn = 0; turn < 20; turn++) await null;
  return platform.store.get(`SP${email}cardsSTORE`);
}

test("flash cards stored under a former e-mail are merged into those of the new one, once", async () => {
  const platform = fakePlatform({ screen: "init" });
  const former = prefixedStore("SPAna@example.org", platform.store);
  storeOfflineProfile(platform, { userEmail: "Ana@example.org", scrambledPassword: "x" });
  setMergeBaseFromServer(former, cards, "1|1|a:2|2|a");
  former.set("cardsSTORE", "1|1|a:3|3|a");

  const logIn = (onServer: string) =>
    cardsAfterLogin(platform, "ana.lopez@example.org", {
      [positionInRecord("formerEmails")]: "ana@example.org",
      [cards.position]: onServer,
    });
  const joined = "1|1|a:3|3|a:4|4|a";
  expect(await logIn("1|1|a:2|2|a:4|4|a")).toBe(joined);
  const sent = platform.requests.sent.filter(({ fields }) => fields.fieldToUpdate === "cards");
  expect(sent.map(({ fields }) => [fields.email, fields.infoToUpdate])).toEqual([
    ["ana.lopez@example.org", joined],
  ]);
  expect(await logIn("2|2|a")).toBe("2|2|a");
});

test.each([
  ["that somebody else has stored there aren't", "7-2", "1|1|a"],
  ["that the server has lost, because it was restored from a backup, are", "6-1", "3|3|a:1|1|a"],
])("of the flash cards under a former e-mail, those %s merged", async (_, formerId, merged) => {
  const platform = fakePlatform({ screen: "init" });
  const former = prefixedStore("SPana@example.org", platform.store);
  setMergeBaseFromServer(former, cards, "3|3|a");
  for (const [key, text] of Object.entries({ databaseSTORE: formerId, cardsSTORE: "3|3|a" }))
    former.set(key, text);
  const found = await cardsAfterLogin(platform, "ana.lopez@example.org", {
    [positionInRecord("database")]: "7-1",
    [positionInRecord("formerEmails")]: "ana@example.org",
    [cards.position]: "1|1|a",
  });
  expect(found).toBe(merged);
});

test.each<[string, recordId: string, name: string, cards: string]>([
  [
    "a learner whose account was removed and added again keeps their cards",
    "7-2",
    "Ana",
    "2|2|a:3|3|a:1|1|a",
  ],
  [
    "a learner who was renamed before the server was restored from a backup keeps their cards",
    "8-1",
    "Ana López",
    "2|2|a:3|3|a:1|1|a",
  ],
  ["a new owner of an e-mail begins without the cards of the former learner", "7-2", "Tom", "1|1|a"],
])("%s", async (_, recordId, name, expected) => {
  const platform = fakePlatform({ screen: "init" });
  const email = "pupil7@example.org";
  const logIn = (recordId: string, name: string, onServer: string) =>
    cardsAfterLogin(platform, email, {
      [positionInRecord("database")]: recordId,
      [positionInRecord("name")]: name,
      [cards.position]: onServer,
    });
  await logIn("7-1", "Ana", "2|2|a");
  const storedTexts = prefixedStore(`SP${email}`, platform.store);
  storedTexts.set("cardsSTORE", "2|2|a:3|3|a");
  storedTexts.set("wasOfflineSTORE", "true");
  expect(await logIn(recordId, name, "1|1|a")).toBe(expected);
});

test("a new owner of an e-mail sees nothing of the former learner, even after a login on a lesson page", async () => {
  const platform = fakePlatform({ module: "block", lesson: 1 });
  const storedTexts = prefixedStore("SPpupil7@example.org", platform.store);
  const former = {
    databaseSTORE: "7-1",
    nameSTORE: "Ana",
    adminSTORE: "yes",
    teacherSTORE: "Plan of Ana's class|!w1",
  };
  for (const [key, value] of Object.entries({ ...former, leftOff: "o12|5" })) storedTexts.set(key, value);
  await cardsAfterLogin(
    platform,
    "pupil7@example.org",
    {
      [positionInRecord("database")]: "7-2",
      [positionInRecord("name")]: "Tom",
      [positionInRecord("admin")]: "",
      [positionInRecord("teacherPlan")]: "",
      [positionInRecord("leftoff")]: "",
    },
    "lesson",
  );
  expect([...Object.keys(former), "leftOff"].map(storedTexts.get)).toEqual(["7-2", "Tom", "", "", null]);
});

test("a new owner of an e-mail follows the class's plan, even if the former learner had decided against it", async () => {
  const platform = fakePlatform({ screen: "init" });
  const storedTexts = prefixedStore("SPpupil7@example.org", platform.store);
  const plan = "Plan of the class|!w1";
  const former = { databaseSTORE: "7-1", nameSTORE: "Ana", teacherSTORE: plan };
  for (const [key, value] of Object.entries({ ...former, tOverwrite: "true", filterSTORE2: "tavlo" }))
    storedTexts.set(key, value);
  await cardsAfterLogin(platform, "pupil7@example.org", {
    [positionInRecord("database")]: "7-2",
    [positionInRecord("name")]: "Tom",
    [positionInRecord("teacherPlan")]: plan,
  });
  expect(storedTexts.get("filterSTORE2")).toBe("teach");
});

test.each([
  ["home", false],
  ["lesson", true],
] as const)(
  "after a login on a %s page, the home screen syncs as soon as it opens: %s",
  async (kind, isDue) => {
    const platform = fakePlatform({ screen: "init" });
    await cardsAfterLogin(platform, "ana@example.org", {}, kind);
    expect(platform.session.get("metAccountAt") === null).toBe(isDue);
  },
);
