import { expect, test } from "vitest";
import { matchesHash, saltedHash } from "./stored-password-hash.ts";

test("a hash matches only its own secret, and differs each time", async () => {
  const hashes = [await saltedHash("secreto"), await saltedHash("secreto")];
  expect(new Set(hashes).size).toBe(2);
  for (const hash of hashes) {
    expect([await matchesHash("secreto", hash), await matchesHash("secretO", hash)]).toEqual([true, false]);
  }
  expect(await matchesHash("secreto", "")).toBe(false);
});
