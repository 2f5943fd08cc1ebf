import { afterEach, expect, test, vi } from "vitest";
import { connectionTimeoutMs } from "../connection-timeout.ts";
import { preloadSound } from "./sound-preloader.ts";

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each<[string, () => Promise<Response>, number]>([
  ["whose request hangs", () => new Promise(() => {}), 2 * connectionTimeoutMs],
  [
    "that the server never finishes making",
    () => new Promise((reply) => setTimeout(() => reply(new Response("", { status: 202 })), 1000)),
    25_000,
  ],
])(
  "a sound %s counts as missing after a while, even if the device's clock is set back",
  async (what, fetch, ms) => {
    vi.useFakeTimers();
    vi.stubGlobal("fetch", fetch);
    let isThere: boolean | undefined;
    preloadSound(`/${what}.mp3`).then((answer) => {
      isThere = answer;
    });
    await vi.advanceTimersByTimeAsync(1000);
    vi.setSystemTime(Date.now() - 60 * 60 * 1000);
    await vi.advanceTimersByTimeAsync(ms);
    expect(isThere).toBe(false);
  },
);
