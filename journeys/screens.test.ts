import { expect, it } from "vitest";
import { newPage } from "./browser.ts";

it("opens a document of its own at every kind of address", async () => {
  const page = await newPage();
  const faults: string[] = [];
  page.on("pageerror", (fault) => faults.push(String(fault)));
  const addresses = [
    "",
    "init",
    "home",
    "block/12/index",
    "vocab/0/index",
    "convo/1/index",
    "verb/117/index.html",
  ];
  for (const address of [...addresses, "goals/index", "dict/index"]) {
    const answer = await page.goto(address);
    expect([address, answer?.status()]).toEqual([address, 200]);
    expect(await page.locator("body > *").count(), address).toBeGreaterThan(0);
  }
  expect((await page.request.get("block/90/index")).status()).toBe(404);
  expect(faults).toEqual([]);
});
