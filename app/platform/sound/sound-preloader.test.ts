import { afterEach, expect, test, vi } from "vitest";
import { connectionTimeoutMs } from "../connection-timeout.ts";
import { preloadSound } from "./sound-preloader.ts";

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test("a stuck sound counts as missing after the usual time, even if the device's clock is set back", async () => {
  vi.useFakeTimers();
  vi.stubGlobal("fetch", () => new Promise(() => {}));
  let isThere: boolean | undefined;
  preloadSound("/block/1/sounds/sound1.mp3").then((answer) => {
    isThere = answer;
  });
  await vi.advanceTimersByTimeAsync(1000);
  vi.setSystemTime(Date.now() - 60 * 60 * 1000);
  await vi.advanceTimersByTimeAsync(2 * connectionTimeoutMs);
  expect(isThere).toBe(false);
});
