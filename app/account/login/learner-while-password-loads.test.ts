import { expect, test, vi } from "vitest";
import { fakePlatform, waitForPromises } from "../../platform/fake-platform.ts";
import { beginSession } from "../session.ts";
import { learnerWhilePasswordLoads } from "./learner-while-password-loads.ts";

const ana = { userEmail: "ana@example.org", scrambledPassword: "scrambled" };

test("stores progress before the credentials are loaded, and sends it afterwards", async () => {
  const platform = fakePlatform();
  beginSession(platform, ana);
  const learner = learnerWhilePasswordLoads(platform, () => expect.unreachable())!;
  learner.storedTexts.set("starSTOREblock", "3");
  learner.sendField("blockStars", "3");
  expect([platform.store.get("SPana@example.orgstarSTOREblock"), platform.requests.sent.length]).toEqual([
    "3",
    0,
  ]);
  await vi.waitFor(() =>
    expect(platform.requests.sent.map(({ fields }) => fields.infoToUpdate)).toEqual(["3"]),
  );
});

test("returns null without a session, and calls back if the credentials are missing", async () => {
  const platform = fakePlatform();
  expect(learnerWhilePasswordLoads(platform, () => {})).toBeNull();
  beginSession(platform, ana);
  platform.credentials.clear("session");
  await new Promise<void>((onMissing) => {
    learnerWhilePasswordLoads(platform, onMissing)!.sendField("blockStars", "3");
  });
  expect(platform.requests.sent).toEqual([]);
});

test("tries again with the next change if it couldn't load what it needs to send", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const platform = fakePlatform();
  beginSession(platform, ana);
  const { load } = platform.credentials;
  platform.credentials.load = vi.fn(load).mockRejectedValueOnce(new Error("no connection"));
  const learner = learnerWhilePasswordLoads(platform, () => expect.unreachable())!;
  await waitForPromises();
  learner.sendField("blockStars", "3");
  await vi.waitFor(() => expect(platform.requests.sent).toHaveLength(1));
});
