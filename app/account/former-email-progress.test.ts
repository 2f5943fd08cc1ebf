import { expect, test } from "vitest";
import { fakePlatform } from "../platform/fake-platform.ts";
import { storeWithPrefix } from "../progress/learner.ts";
import { findSyncedField, serverFieldPositions } from "../progress/synced-fields.ts";
import { createLoginFlow } from "./login-flow.ts";
import { keepOfflineProfile } from "./session.ts";
import { setMergeBaseFromServer } from "./sync-state.ts";

test("cards that waited under a former e-mail join those of the new one, once", async () => {
  const platform = fakePlatform({ screen: "init" });
  const cards = findSyncedField("cards")!;
  const former = storeWithPrefix("SPAna@example.org", platform.store);
  keepOfflineProfile(platform, { userEmail: "Ana@example.org", scrambledPassword: "x" });
  setMergeBaseFromServer(former, cards, "1|1|a:2|2|a");
  former.set("cardsSTORE", "1|1|a:3|3|a");

  const cardsAfterLogin = async (onServer: string) => {
    const record = Array<string>(28).fill("0".repeat(30));
    record[serverFieldPositions.formerEmails] = "ana@example.org";
    record[cards.position] = onServer;
    platform.requests.respond = (address) => (address.includes("getContent") ? record.join() : "true");
    const { login } = createLoginFlow(platform, "lesson", () => {});
    login.email.value = "ana.lopez@example.org";
    login.submit();
    platform.clock.advance(0);
    for (let turn = 0; turn < 20; turn++) await null;
    return platform.store.get("SPana.lopez@example.orgcardsSTORE");
  };
  const joined = "1|1|a:3|3|a:4|4|a";
  expect(await cardsAfterLogin("1|1|a:2|2|a:4|4|a")).toBe(joined);
  const sent = platform.requests.sent.filter(({ fields }) => fields.fieldToUpdate === "cards");
  expect(sent.map(({ fields }) => [fields.email, fields.infoToUpdate])).toEqual([
    ["ana.lopez@example.org", joined],
  ]);
  expect(await cardsAfterLogin("2|2|a")).toBe("2|2|a");
});
