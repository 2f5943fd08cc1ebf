import { expect, test } from "vitest";
import { fitsHash, saltedHash } from "./salted-hash.ts";

test("a hash knows its secret and no other, and looks different each time", async () => {
  const hashes = [await saltedHash("secreto"), await saltedHash("secreto")];
  expect(new Set(hashes).size).toBe(2);
  for (const hash of hashes) {
    expect([await fitsHash("secreto", hash), await fitsHash("secretO", hash)]).toEqual([true, false]);
  }
  expect(await fitsHash("secreto", "")).toBe(false);
});
