import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { live } from "./history.ts";
import { SimulatedServer } from "./simulated-server.ts";

vi.mock("../../app/account/offline-notice.tsx", () => ({ showOfflineNotice: () => {} }));

/** `npm run histories` lives through ten thousand. */
const histories = Number(process.env.HISTORIES ?? 40);
const first = Number(process.env.FIRST ?? 1);
const stepsEach = 150;

let server: SimulatedServer;
beforeAll(async () => {
  server = await SimulatedServer.start();
});
afterAll(() => server.end());

test(`nothing that people did is lost in ${histories} histories`, { timeout: 0 }, async () => {
  const losing: [seed: number, losses: string[]][] = [];
  let contested = 0;
  for (let seed = first; seed < first + histories; seed++) {
    const outcome = await live(server, seed, stepsEach);
    if (outcome.losses.length) losing.push([seed, outcome.losses]);
    if (outcome.contested) contested++;
    // Lets go of what the history used.
    await new Promise((goOn) => setImmediate(goOn));
  }
  console.log(
    `${losing.length} of ${histories} histories lost something; ${contested} changed an entry on two devices at a time.`,
  );
  expect(losing).toEqual([]);
});
