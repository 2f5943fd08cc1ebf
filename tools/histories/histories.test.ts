/*
 * Plays random histories against one simulated server, one after another, and fails if any of them
 * reports a loss.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { simulateRandomHistory } from "./random-history.ts";
import { SimulatedServer } from "./simulated-server.ts";

vi.mock("../../app/account/sync/offline-notice.tsx", () => ({ showOfflineNotice: () => {} }));

/**
 * Seeds count up from FIRST: with FIRST=17 and HISTORIES=1 only seed 17 runs, which repeats a
 * single failed history.
 */
const histories = Number(process.env.HISTORIES ?? 40);
const first = Number(process.env.FIRST ?? 1);
const stepsEach = 150;

let server: SimulatedServer;
beforeAll(async () => {
  // The simulated devices log what they can't send.
  vi.spyOn(console, "log").mockReturnValue();
  server = await SimulatedServer.start();
});
afterAll(() => server.end());

test(`nothing that people did is lost in ${histories} histories`, { timeout: 0 }, async () => {
  const withLosses: [seed: number, losses: string[]][] = [];
  let withConflicts = 0;
  for (let seed = first; seed < first + histories; seed++) {
    const outcome = await simulateRandomHistory(server, seed, stepsEach);
    if (outcome.losses.length) withLosses.push([seed, outcome.losses]);
    if (outcome.conflictCount) withConflicts++;
    await new Promise((goOn) => setImmediate(goOn));
  }
  // Printed with info, because log is silenced above.
  console.info(
    `${withLosses.length} of ${histories} histories lost something; ${withConflicts} changed an entry on two devices at a time.`,
  );
  // Compared only after the last seed, so a failure shows every losing seed with its losses.
  expect(withLosses).toEqual([]);
});
