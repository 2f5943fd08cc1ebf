import { expect, test } from "vitest";
import { PicturePreloader } from "./picture-preloader.ts";

test("loads each picture once, nearest first, after the recordings", async () => {
  const steps = ["a", "a", "b", "c", "d"].map((picture) => ({ item: 0, fast: "", picture }));
  const fetched: string[] = [];
  let next = () => {};
  const pictures = new PicturePreloader(steps, (address) => {
    fetched.push(address);
    return new Promise<void>((done) => {
      next = done;
    });
  });
  const settled = () => new Promise((done) => setTimeout(done));
  const preloadNext = async () => {
    next();
    await settled();
    return fetched.join("");
  };
  let heard = () => {};
  pictures.preloadFrom(2, new Promise<void>((done) => (heard = done)));
  expect(await preloadNext()).toBe("");
  heard();
  expect([await preloadNext(), await preloadNext()]).toEqual(["b", "bc"]);
  pictures.preloadFrom(0, Promise.resolve());
  expect([await preloadNext(), await preloadNext(), await preloadNext()]).toEqual(["bca", "bcad", "bcad"]);
});
