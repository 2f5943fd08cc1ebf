import { expect, it } from "vitest";
import { logIn, newPage } from "./browser.ts";

it("opens a document of its own at every kind of address", async () => {
  const page = await newPage();
  const faults: string[] = [];
  page.on("pageerror", (fault) => faults.push(String(fault)));
  const open = async (address: string) => {
    const answer = await page.goto(address);
    expect([address, answer?.status()]).toEqual([address, 200]);
    await page.locator("body > *").first().waitFor();
  };
  await open("");
  await logIn(page);
  const lessons = ["block/10/index", "vocab/0/index", "convo/1/index", "verb/117/index.html"];
  for (const address of ["home", ...lessons, "goals/index", "dict/index"]) await open(address);
  expect((await page.request.get("block/90/index")).status()).toBe(404);
  expect(faults).toEqual([]);
});
