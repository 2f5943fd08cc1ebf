import { FakeClock } from "../../app/platform/fake-platform.ts";
import { sharedField } from "../../app/progress/account-fields.ts";
import { numberIn } from "../../app/progress/stored-list.ts";
import type { Place } from "../../app/screen-addresses.ts";
import { Ledger } from "./ledger.ts";
import { type KindOfProgress, kindsOfProgress } from "./progress-kinds.ts";
import { SimulatedDevice, type World } from "./simulated-device.ts";
import { type Person, people, type SimulatedServer } from "./simulated-server.ts";

/** The same seed gives the same history. */
function seeded(seed: number): (below: number) => number {
  let state = seed;
  return (below) => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) % below;
  };
}

/** Devices number what they send: "name|12". */
const sendIn = (turn = "") => numberIn(turn.split("|")[1]);

const places: readonly Place[] = [
  { screen: "home" },
  { screen: "init" },
  { screen: "goals" },
  { module: "block", lesson: 12 },
  { module: "vocab", lesson: 0 },
];

/** So long a browser may wait until it writes what a page keeps. */
const longestUnwrittenMs = 10_000;
/** A device may also be set up anew from its backup, or from another device. */
const backupAgeMs = 24 * 60 * 60 * 1000;
const settingUpMs = 30 * 60 * 1000;

export interface Outcome {
  losses: string[];
  /** Entries that two devices changed at a time: one of the changes had to give way. */
  contested: number;
}

/**
 * Two people learn on two or three devices each, with connections that break, a server that stops or goes back to a
 * backup, and apps that are closed in the middle of everything. Devices crash, are restored from a backup, or are set up
 * as a copy of another one, and their clocks may be wrong. In the end all devices and the record must say what
 * the people did last.
 */
export async function live(server: SimulatedServer, seed: number, steps: number): Promise<Outcome> {
  const random = seeded(seed);
  const clock = new FakeClock();
  const losses: string[] = [];
  const ledgers = new Map(people.map((person) => [person, new Ledger(clock)]));
  server.beginAnew();

  const world: World = {
    clock,
    random,
    isRough: true,
    requestCount: 0,
    handle(device, address, form) {
      if (!server.isUp) return null;
      world.requestCount++;
      const reply = server.answer(/(\w+)\.php$/.exec(address)![1]!, form);
      const field = sharedField(form.fieldToUpdate ?? "");
      const kind = kindsOfProgress.find(({ at }) => at === field?.at);
      if (kind) {
        const onServer = kind.entries(server.record(device.person)[kind.at]!);
        ledgers.get(device.person)!.noteTaken(kind, device, sendIn(form.turn), onServer, world.requestCount);
      }
      return reply;
    },
  };
  const devices = people.flatMap((person) =>
    ["phone", "tablet", "laptop"]
      .slice(0, 2 + random(2))
      .map((name) => new SimulatedDevice(`${person.name}'s ${name}`, person, world)),
  );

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
    for (let times = random(3); times >= 0; times--) {
      const before = kind.entries(device.kept(kind.key));
      const lastSend = sendIn(device.kept("turnSTORE"));
      kind.learn(device.learner, random, new Date(clock.now()));
      ledgers.get(device.person)!.note(kind, device, lastSend, before, kind.entries(device.kept(kind.key)));
    }
  };

  const copiesOn = (owner: Person) =>
    devices
      .filter(({ person }) => person === owner)
      .map((device) => (kind: KindOfProgress) => kind.entries(device.kept(kind.key)));
  /** The device forgets what it did since then. */
  const forget = (device: SimulatedDevice, since: number) => {
    const { person } = device;
    const record = server.record(person);
    const onServer = ({ at, entries }: KindOfProgress) => entries(record[at]!);
    ledgers.get(person)!.noteForgotten(device, since, [onServer, ...copiesOn(person)]);
  };
  const crash = (device: SimulatedDevice, forgottenMs: number) => {
    const diskTime = clock.now() - forgottenMs;
    device.crash(diskTime);
    forget(device, diskTime);
  };
  const setUpFromOther = (device: SimulatedDevice) => {
    const { person } = device;
    const original = pick(devices.filter((one) => one !== device && one.person === person));
    device.setUpFrom(original);
    forget(device, 0);
    ledgers.get(person)!.noteCopy(original, device);
  };

  for (let step = 0; step < steps; step++) {
    const device = pick(devices);
    const dice = random(100);
    if (dice < 60) learn(device);
    else if (dice < 76) device.open(pick(places));
    else if (dice < 84) device.hasConnection = !device.hasConnection;
    else if (dice < 88) server.isUp = !server.isUp;
    else if (dice < 93) device.closeApp();
    else if (dice < 95) {
      if (random(4)) crash(device, random(longestUnwrittenMs));
      else {
        clock.advance(settingUpMs);
        if (random(2)) crash(device, settingUpMs + random(backupAgeMs));
        else setUpFromOther(device);
      }
    } else if (dice < 97) device.open({ screen: "init" }, "wrong");
    else if (dice < 98 && !random(2)) server.backUp();
    else if (dice < 98 && server.goBack())
      for (const [person, ledger] of ledgers) ledger.noteGoneBack(copiesOn(person));
    else clock.advance(20 * 60 * 60 * 1000);
    if (random(3)) await pass(random(3000));
  }

  server.isUp = true;
  world.isRough = false;
  // After offline use the first login leaves the resume record to the second, and others hear of it at their third.
  for (const device of [...devices, ...devices, ...devices]) {
    device.hasConnection = true;
    device.closeApp();
    device.open({ screen: "home" });
    await pass(15_000);
    if (!device.learner) losses.push(`${device.name} can't log in any more`);
  }
  for (const kind of kindsOfProgress) {
    for (const [person, ledger] of ledgers) {
      const onServer = kind.entries(server.record(person)[kind.at]!);
      losses.push(...ledger.losses(kind, onServer).map((loss) => `${person.name}'s ${loss}`));
      for (const device of devices.filter((one) => one.person === person)) {
        const onDevice = kind.entries(device.kept(kind.key));
        const names = new Set([...onServer.keys(), ...onDevice.keys()]);
        const other = [...names].find((name) => onServer.get(name) !== onDevice.get(name));
        if (other) losses.push(`${device.name} has another ${other} than the record`);
      }
    }
  }
  const contested = [...ledgers.values()].reduce((sum, ledger) => sum + ledger.contested, 0);
  return { losses, contested };
}
