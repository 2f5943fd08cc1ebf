/*
 * Plays a repeatable random history on simulated devices and a server, and returns what went
 * wrong. Changes, stored updates, crashes, copied devices and restored backups are reported to the
 * detector of the person concerned, which works out the right amounts from them. After the random
 * steps, the connections and the server work again and the devices log in three times. Then the
 * server's record is checked against the detector, and the devices against the record. Everything
 * runs on one fake clock and one random generator.
 */
import { updateNumberOf } from "../../app/account/sync/sent-update-ids.ts";
import { FakeClock } from "../../app/platform/fake-platform.ts";
import { findSyncedField } from "../../app/progress/synced-fields.ts";
import type { Place } from "../../app/screen-addresses.ts";
import { LostProgressDetector } from "./lost-progress-detector.ts";
import { entriesOfAllKinds, kindsOfProgress, type ProgressEntries } from "./progress-kinds.ts";
import { SimulatedDevice, type Simulation } from "./simulated-device.ts";
import { type SimulatedLearner, type SimulatedServer, simulatedLearners } from "./simulated-server.ts";

/** Returns the same random numbers for the same seed, so that a history can be repeated. */
function randomFrom(seed: number): (below: number) => number {
  let state = seed;
  // `below` must be at least 1, because a remainder by 0 is NaN.
  return (below) => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // `>>> 0` makes the number unsigned, because the remainder of a negative number would be
    // negative. For example, -1 becomes 4294967295, which gives 95 if `below` is 100.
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

const maxWriteDelayMs = 10_000;
const maxBackupAgeMs = 24 * 60 * 60 * 1000;
const settingUpMs = 30 * 60 * 1000;
const longPauseMs = 20 * 60 * 60 * 1000;

interface HistoryOutcome {
  losses: string[];
  /**
   * Counts entries that two devices changed without knowing of each other. One of the changes is always lost.
   */
  conflictCount: number;
}

/**
 * Lets two people learn on several devices, while connections break, the server stops or is restored, and devices crash
 * or are copied. Each device must go on showing what was done on it, and in the end all must have what the people did
 * last.
 */
export async function simulateRandomHistory(
  server: SimulatedServer,
  seed: number,
  steps: number,
): Promise<HistoryOutcome> {
  // All choices draw from this one sequence, so an added or moved call changes the rest of the
  // history for the same seed.
  const random = randomFrom(seed);
  const pick = <Item>(items: readonly Item[]) => items[random(items.length)]!;
  const clock = new FakeClock();
  const detectors = new Map(simulatedLearners.map((person) => [person, new LostProgressDetector(clock)]));
  const detectorOf = ({ person }: SimulatedDevice) => detectors.get(person)!;
  server.reset();

  const simulation: Simulation = {
    clock,
    random,
    isUnreliable: true,
    handledRequests: 0,
    handle(device, address, form) {
      if (!server.isUp) return null;
      // Counts before noting the update, so that the detector gets this request's own number.
      // Requests to a stopped server aren't counted.
      simulation.handledRequests++;
      const reply = server.answer(/(\w+)\.php$/.exec(address)![1]!, form);
      const field = findSyncedField(form.fieldToUpdate ?? "");
      const kind = kindsOfProgress.find(({ recordPosition }) => recordPosition === field?.position);
      if (kind) {
        const update = updateNumberOf({ turn: form.turn ?? "" });
        // Read after the server has answered, because a change counts as stored only if its amount
        // is really in the record.
        const onServer = kind.entries(server.record(device.person)[kind.recordPosition]!);
        detectorOf(device).noteStored(kind, device, update, onServer, simulation.handledRequests);
      }
      return reply;
    },
  };
  // Each person has two or three devices, so `setUpFromOther` can rely on finding another one.
  const devices = simulatedLearners.flatMap((person) =>
    ["phone", "tablet", "laptop"]
      .slice(0, 2 + random(2))
      .map((name) => new SimulatedDevice(`${person.name}'s ${name}`, person, simulation)),
  );
  const devicesOf = (owner: SimulatedLearner) => devices.filter(({ person }) => person === owner);

  const passTime = async (ms: number) => {
    // Time passes in whole steps of 250 ms, so 600 ms become 750.
    for (let passed = 0; passed < ms; passed += 250) {
      clock.advance(250);
      // Lets waiting promise callbacks run before the clock moves on. Advancing the clock alone
      // wouldn't give them a turn.
      for (let round = 0; round < 12; round++) await null;
      for (const device of devices) device.answerPrompts();
    }
  };
  const learn = (device: SimulatedDevice) => {
    if (!device.learner) return;
    const kind = pick(kindsOfProgress);
    // Makes one to three changes of the same kind: if `random(3)` is 2, the loop runs for 2, 1 and
    // 0.
    for (let times = random(3); times >= 0; times--) {
      const before = kind.entries(device.storedText(kind.key));
      // Must be read before the change. The detector ignores updates up to this number, so that an
      // older update isn't taken for the one with the change.
      const lastUpdate = updateNumberOf({ turn: device.storedText("turnSTORE") });
      kind.learn(device.learner, random, new Date(clock.now()));
      const after = kind.entries(device.storedText(kind.key));
      detectorOf(device).noteChange(kind, device, lastUpdate, before, after);
    }
  };

  const noteReverted = (device: SimulatedDevice, since: number) => {
    const onDevices = devicesOf(device.person).map(entriesOnDevice);
    detectorOf(device).noteDeviceReverted(device, since, entriesOnServer(server, device.person), onDevices);
  };
  const crash = (device: SimulatedDevice, revertedMs: number) => {
    const diskTime = clock.now() - revertedMs;
    device.crash(diskTime);
    noteReverted(device, diskTime);
  };
  const setUpFromOther = (device: SimulatedDevice) => {
    const original = pick(devicesOf(device.person).filter((one) => one !== device));
    device.setUpFrom(original);
    // Must come before noting the copy. Otherwise the changes taken over from the original would
    // be treated as changes that this device has lost.
    noteReverted(device, 0);
    detectorOf(device).noteDeviceCopied(original, device);
  };
  const breakDown = (device: SimulatedDevice) => {
    if (random(4)) return crash(device, random(maxWriteDelayMs));
    // Somebody sets the device up again, from its own backup or with the data of another device.
    clock.advance(settingUpMs);
    // The clock has just moved on by 30 minutes, so going back by at least 30 minutes also undoes
    // everything since the breakdown.
    if (random(2)) crash(device, settingUpMs + random(maxBackupAgeMs));
    else setUpFromOther(device);
  };
  const backUpOrRestoreServer = () => {
    if (!random(2)) return server.backUp();
    if (!server.restoreBackup()) return clock.advance(longPauseMs);
    // One server holds the records of all the people, so every detector must know of the restored
    // backup.
    for (const [person, detector] of detectors)
      detector.noteServerRestored(devicesOf(person).map(entriesOnDevice));
  };

  const setbacks = new Set<string>();
  for (let step = 0; step < steps; step++) {
    const device = pick(devices);
    // Each limit ends a range: 60 to 75 opens a place, for example, so that has a chance of 16 in
    // 100.
    const dice = random(100);
    if (dice < 60) learn(device);
    else if (dice < 76) device.open(pick(places));
    else if (dice < 84) device.hasConnection = !device.hasConnection;
    else if (dice < 88) server.isUp = !server.isUp;
    else if (dice < 93) device.closeApp();
    else if (dice < 95) breakDown(device);
    else if (dice < 97) device.open({ screen: "init" }, "wrong");
    else if (dice < 98) backUpOrRestoreServer();
    else clock.advance(longPauseMs);
    // In one of three steps no time passes here, so the next action can come before requests are
    // finished.
    if (random(3)) await passTime(random(3000));
    for (const setback of detectorOf(device).setbacks(device)) setbacks.add(setback);
  }

  server.isUp = true;
  simulation.isUnreliable = false;
  const losses = [...setbacks];
  // Positions in lessons need three logins: after offline use, a device sends them at its second login, and the others
  // receive them at their third.
  for (const device of [...devices, ...devices, ...devices]) {
    device.hasConnection = true;
    device.closeApp();
    device.open({ screen: "home" });
    await passTime(15_000);
    if (!device.learner) losses.push(`${device.name} can't log in any more`);
  }
  for (const [person, detector] of detectors) {
    const onServer = entriesOnServer(server, person);
    losses.push(...detector.losses(onServer).map((loss) => `${person.name}'s ${loss}`));
    losses.push(...devicesOf(person).flatMap((device) => differencesFromRecord(device, onServer)));
  }
  const conflictCount = [...detectors.values()].reduce((sum, detector) => sum + detector.conflictCount, 0);
  return { losses, conflictCount };
}

function differencesFromRecord(device: SimulatedDevice, onServer: ProgressEntries): string[] {
  const onDevice = entriesOnDevice(device);
  // Takes the names from both sides, so that an entry missing on either one is found too.
  const names = new Set([...onServer.keys(), ...onDevice.keys()]);
  return [...names]
    .filter((name) => onServer.get(name) !== onDevice.get(name))
    .map((name) => `${device.name} has another ${name} than the record`);
}

const entriesOnDevice = (device: SimulatedDevice) => entriesOfAllKinds(({ key }) => device.storedText(key));

function entriesOnServer(server: SimulatedServer, person: SimulatedLearner): ProgressEntries {
  const record = server.record(person);
  return entriesOfAllKinds(({ recordPosition }) => record[recordPosition]!);
}
