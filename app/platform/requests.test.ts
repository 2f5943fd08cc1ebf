import { expect, test, vi } from "vitest";
import { browserRequests } from "./requests.ts";

test("a slow file is read, and one that stops half-way gives null", async () => {
  vi.useFakeTimers();
  vi.stubGlobal("fetch", async (address: string, { signal }: RequestInit) => {
    const parts = address === "/slow.json" ? ["[1,", "2,", "3]"] : ["[1,"];
    const body = new ReadableStream({
      async start(stream) {
        signal!.addEventListener("abort", () => stream.error(new Error("aborted")));
        for (const part of parts) {
          await new Promise((done) => setTimeout(done, 20_000));
          stream.enqueue(new TextEncoder().encode(part));
        }
        if (address === "/slow.json") stream.close();
      },
    });
    return new Response(body);
  });
  const read = Promise.all(["/slow.json", "/silent.json"].map((address) => browserRequests.read(address)));
  await vi.advanceTimersByTimeAsync(100_000);
  vi.useRealTimers();
  expect(await read).toEqual([[1, 2, 3], null]);
});
