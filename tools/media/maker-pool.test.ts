/*
 * Tests the pool with real child processes and a temporary cache folder. Most tests share one pool
 * with a single process, so files are made one after another and their order can be observed. The
 * last test creates its own pools, because it needs a short timeout and stops a process.
 */
import { existsSync, mkdtempSync, rmSync, statSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test, vi } from "vitest";
import type { SpeechRecipe } from "./media-recipe.ts";

const folder = mkdtempSync(join(tmpdir(), "makers-"));
vi.stubEnv("DATA_DIR", folder);
/**
 * cache.ts reads DATA_DIR while it loads, so these imports have to follow the stub.
 */
const { cachePath, storeFile } = await import("./cache.ts");
const { MakerPool } = await import("./maker-pool.ts");
const makers = new MakerPool(1);
afterAll(() => {
  makers.end();
  rmSync(folder, { recursive: true });
});

test("a lesson's files are made in advance in their order; a requested file comes first, then those after it", async () => {
  const [uno, dos, tres, cuatro] = ["uno", "dos", "tres", "cuatro"].map(
    (text): SpeechRecipe => ({ kind: "speech", language: "es", text, voice: "man", speed: "fast" }),
  ) as [SpeechRecipe, SpeechRecipe, SpeechRecipe, SpeechRecipe];
  makers.makeAhead([uno, dos, tres, cuatro]);
  const slow: SpeechRecipe = { ...tres, speed: "slow" };
  // The slow recipe is looked up by its fast one. "tres" has index 2, so the first three move to
  // the end: cuatro, uno, dos, tres. "tres" itself is made first, as a request, and is skipped
  // when its turn in the list comes.
  expect(await makers.findOrMakeFile(slow)).toBe(cachePath(slow));

  // "dos" is made last, so once it exists, all four do.
  await vi.waitFor(() => expect(existsSync(cachePath(dos))).toBe(true), 20_000);
  const madeAt = (recipe: SpeechRecipe) => statSync(cachePath(recipe), { bigint: true }).mtimeNs;
  const inOrder = [uno, dos, tres, cuatro].sort((one, other) => (madeAt(one) < madeAt(other) ? -1 : 1));
  expect(inOrder.map(({ text }) => text)).toEqual(["tres", "cuatro", "uno", "dos"]);
});

test("opening a lesson many times doesn't slow down requests", async () => {
  const lesson = Array.from(
    { length: 40 },
    (_, number): SpeechRecipe => ({
      kind: "speech",
      language: "es",
      text: `palabra ${number}`,
      voice: "man",
      speed: "fast",
    }),
  );
  const there: SpeechRecipe = { ...lesson[0]!, text: "hecho" };
  // The file exists already, so the times below contain only the pool's own work, such as
  // searching the lists.
  storeFile(there, Buffer.from("sound"));
  const usualMs = async () => {
    const times: number[] = [];
    for (let time = 0; time < 51; time++) {
      const start = performance.now();
      await makers.findOrMakeFile(there);
      times.push(performance.now() - start);
    }
    // The middle of 51 sorted times, so a few slow outliers don't matter.
    return times.sort((one, other) => one - other)[25]!;
  };
  makers.makeAhead(lesson);
  const afterOnce = await usualMs();
  for (let time = 0; time < 5000; time++) makers.makeAhead(lesson);
  // A ratio doesn't depend on the speed of the machine. If each call left another list behind, a
  // request would have to search thousands of them.
  expect((await usualMs()) / afterOnce).toBeLessThan(10);
});

test("a request for a file that can't be made gets the error", async () => {
  const recipe: SpeechRecipe = { kind: "speech", language: "es", text: "...", voice: "man", speed: "fast" };
  await expect(makers.findOrMakeFile(recipe)).rejects.toThrow('Nothing to speak in "..."');
});

test.each(["starts", "works"])(
  "a process that hangs while it %s is killed, and another one makes its file",
  async (phase) => {
    const patient = new MakerPool(1, 5000);
    // Starts the process now, so that there is one to stop before any file is requested.
    patient.warmUp();
    const [hanging] = patient.processes.keys();
    // SIGSTOP freezes the process without ending it, so the pool gets no exit event and has to
    // rely on its timeout.
    const hang = () => hanging!.kill("SIGSTOP");
    // Otherwise it is frozen at its first message, "ready". The pool's own listener was added
    // earlier and runs first, so the waiting job has already been assigned by then.
    if (phase === "starts") hang();
    else hanging!.once("message", hang);
    // The phase serves as the text, so the second case can't find the file of the first one in the
    // cache.
    const recipe: SpeechRecipe = { kind: "speech", language: "es", text: phase, voice: "man", speed: "fast" };
    expect(existsSync(await patient.findOrMakeFile(recipe))).toBe(true);
    expect(hanging!.signalCode).toBe("SIGKILL");
    patient.end();
  },
);
