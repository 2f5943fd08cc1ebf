import { expect, test, vi } from "vitest";
import { fakePlatform } from "../platform/fake-platform.ts";
import { showOverlay } from "../ui/overlay.tsx";
import { showAppFilesProgress } from "./app-files-progress.tsx";

vi.mock("../ui/overlay.tsx", () => ({ showOverlay: vi.fn() }));

test("the notice appears again when the browser repeats a failed download", async () => {
  const closers = [vi.fn(), vi.fn()];
  const shown = vi.mocked(showOverlay).mockImplementation((content) => {
    content(closers[shown.mock.calls.length - 1]!);
  });
  const { clock, ...platform } = fakePlatform();
  showAppFilesProgress(platform);
  const serviceWorker = new BroadcastChannel("files on board");
  for (const message of [0.5, "failed", 0.5, 1]) serviceWorker.postMessage(message);
  serviceWorker.close();
  await vi.waitFor(() => expect(platform.store.get("SpanishInitialDownload5.0.6")).toBe("Done"));
  clock.advance(1000);
  expect(closers.map((close) => close.mock.calls.length)).toEqual([1, 1]);
});
