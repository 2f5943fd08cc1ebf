import { expect, test, vi } from "vitest";
import type { Place } from "../addresses.ts";
import { FakeClock } from "../platform/fake.ts";
import { sharedField } from "../progress/account-fields.ts";
import { SimulatedDevice, type World } from "./simulation/device.ts";
import { kindsOfProgress } from "./simulation/progress.ts";
import { SimulatedServer } from "./simulation/server.ts";

// A person learns on two devices, with connections that break, a server that stops and apps that are closed in
// the middle of everything. Whatever they achieved must be on both devices and in the record in the end.

vi.mock("./offline-notice.tsx", () => ({ showOfflineNotice: () => {} }));

/** The same seed gives the same run. */
function seeded(seed: number): (below: number) => number {
  let state = seed;
  return (below) => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) % below;
  };
}

const places: readonly Place[] = [
  { screen: "home" },
  { screen: "init" },
  { screen: "goals" },
  { module: "block", lesson: 12 },
  { module: "vocab", lesson: 0 },
];

async function simulate(seed: number, steps: number): Promise<string[]> {
  const random = seeded(seed);
  const server = await SimulatedServer.start();
  const clock = new FakeClock();
  const faults: string[] = [];
  const achieved = new Map<string, number>();
  /** When an entry of the record last grew, and by whom. */
  const arrivals = new Map<string, { at: number; from: SimulatedDevice }>();
  /** Entries of lists that are replaced as a whole, missing in what a device sent because it couldn't know of them. */
  const outvoted = new Set<string>();

  const world: World = {
    clock,
    random,
    losesAnswers: true,
    handle(device, address, fields) {
      if (!server.isUp) return null;
      const endpoint = /(\w+)\.php$/.exec(address)![1]!;
      const sent = sharedField(fields.fieldToUpdate ?? "");
      const kind = kindsOfProgress.find(({ field }) => field === sent?.name);
      if (!kind) return server.answer(endpoint, fields);
      const before = kind.achievements(server.field(kind.field));
      const reply = server.answer(endpoint, fields);
      const after = kind.achievements(server.field(kind.field));
      for (const [name, amount] of after) {
        if (amount > (before.get(name) ?? 0)) arrivals.set(name, { at: clock.now(), from: device });
      }
      for (const [name, amount] of before) {
        if ((after.get(name) ?? 0) >= amount) continue;
        const { at, from } = arrivals.get(name)!;
        // A device may overtake itself for a moment.
        if (kind.isReplaced && from === device) continue;
        if (kind.isReplaced && at >= device.knowsUntil) outvoted.add(name);
        else faults.push(`the ${device.name} wiped ${name} ${amount} from the record`);
      }
      return reply;
    },
  };
  const devices = [new SimulatedDevice("phone", world), new SimulatedDevice("tablet", world)];

  const pass = async (ms: number) => {
    for (let passed = 0; passed < ms; passed += 250) {
      clock.advance(250);
      for (let turn = 0; turn < 12; turn++) await null;
      for (const device of devices) device.answerPrompts();
    }
  };
  const pick = <Item>(items: readonly Item[]) => items[random(items.length)]!;
  const learn = (device: SimulatedDevice) => {
    if (!device.learner) return;
    const kind = pick(kindsOfProgress);
    for (let times = random(3); times >= 0; times--)
      kind.learn(device.learner, random, new Date(clock.now()));
    for (const [name, amount] of kind.achievements(device.kept(kind.key))) {
      achieved.set(name, Math.max(amount, achieved.get(name) ?? 0));
    }
  };

  for (let step = 0; step < steps; step++) {
    const device = pick(devices);
    const dice = random(100);
    if (dice < 60) learn(device);
    else if (dice < 76) device.open(pick(places));
    else if (dice < 84) device.hasConnection = !device.hasConnection;
    else if (dice < 88) server.isUp = !server.isUp;
    else if (dice < 95) device.closeApp();
    else if (dice < 97) device.open({ screen: "init" }, "wrong");
    else clock.advance(20 * 60 * 60 * 1000);
    if (random(3)) await pass(random(3000));
  }

  server.isUp = true;
  world.losesAnswers = false;
  for (const device of [...devices, ...devices]) {
    device.hasConnection = true;
    device.closeApp();
    device.open({ screen: "home" });
    await pass(15_000);
    if (!device.learner) faults.push(`the ${device.name} can't log in any more`);
  }
  for (const kind of kindsOfProgress) {
    const inRecord = kind.achievements(server.field(kind.field));
    for (const device of devices) {
      const onDevice = kind.achievements(device.kept(kind.key));
      const differs = [...inRecord, ...onDevice].find(([name]) => inRecord.get(name) !== onDevice.get(name));
      if (differs) faults.push(`the ${device.name} has another ${differs[0]} than the record`);
    }
    for (const [name, amount] of achieved) {
      if (!name.startsWith(`${kind.field} `) || outvoted.has(name)) continue;
      const left = inRecord.get(name) ?? 0;
      if (left < amount) faults.push(`${name} was ${amount} and is ${left}`);
    }
  }
  server.remove();
  return faults;
}

test.each([1, 2, 3, 4])("nothing is lost between two devices (seed %d)", async (seed) => {
  expect(await simulate(seed, 2000)).toEqual([]);
});
