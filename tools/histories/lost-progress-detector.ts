// Finds out whether the server has lost progress that one person made on several devices. Each piece of progress, such
// as the level of a lesson, is an entry with a number, its amount. Several amounts can be right, because a device without
// a connection doesn't know what the others have changed. For example:
//
// 1. The phone changes a level to 3, and sends it.
// 2. The tablet loads this, and changes the level to 4. Now only 4 is right.
// 3. The laptop has no connection, and changes the level to 5. It didn't know of the 4, so 4 and 5 are both right.
//
// In the end, the server must have one of the right amounts. More amounts count as right if a device has lost its latest
// changes, or if the server was restored from a backup.

import type { Clock } from "../../app/platform/timers.ts";
import { hasUnconfirmedEntries } from "../../app/progress/list-merge.ts";
import { entriesOfAllKinds, type KindOfProgress, type ProgressEntries } from "./progress-kinds.ts";
import type { SimulatedDevice } from "./simulated-device.ts";

interface Change {
  amount: number;
  madeAt: number;
  /** The amounts that the same device had before. */
  earlierAmounts: readonly number[];
  otherRightAmounts: readonly number[];
  /** The number of the last update that the device had sent before the change. */
  lastUpdateBefore: number;
  /**
   * The number of the request by which the server stored the change. Requests of all devices are counted together. Null
   * if the server hasn't stored the change.
   */
  storedByRequest: number | null;
}

interface ChangedEntry {
  kind: KindOfProgress;
  highestAmount: number;
  /**
   * The last change by each device. A change is removed when another device has loaded it, and then changes the entry
   * itself. A device that has gone back to older data no longer knows its later change, which then has a key of its own.
   */
  lastChanges: Map<object, Change>;
}

export class LostProgressDetector {
  private readonly entries = new Map<string, ChangedEntry>();
  private wasServerRestored = false;
  private wasDeviceReverted = false;

  constructor(private readonly clock: Clock) {}

  noteChange(
    kind: KindOfProgress,
    device: SimulatedDevice,
    lastUpdate: number,
    before: ProgressEntries,
    after: ProgressEntries,
  ): void {
    for (const name of new Set([...before.keys(), ...after.keys()])) {
      const [amountBefore, amount] = [before.get(name) ?? 0, after.get(name) ?? 0];
      if (amount === amountBefore) continue;
      const entry = this.entries.get(name) ?? { kind, highestAmount: 0, lastChanges: new Map() };
      this.entries.set(name, entry);
      entry.highestAmount = Math.max(amount, entry.highestAmount);
      const last = entry.lastChanges.get(device);
      for (const [other, change] of entry.lastChanges) {
        const { storedByRequest, otherRightAmounts } = change;
        const isLoaded = storedByRequest !== null && storedByRequest <= device.syncedUntilRequest;
        // Some logins don't load positions in lessons (`leftoff`). Then this device knew the other one's change only if
        // it had the same position before.
        const isKnown = isLoaded && (kind.field !== "leftoff" || change.amount === amountBefore);
        // After a device has gone back to older data, its change isn't final: it may still send another amount.
        const isFinal = otherRightAmounts.length === 0;
        if (isKnown && isFinal) entry.lastChanges.delete(other);
      }
      entry.lastChanges.set(device, {
        amount,
        madeAt: this.clock.now(),
        earlierAmounts: [...(last ? [...last.earlierAmounts, last.amount] : []), amountBefore],
        otherRightAmounts: [],
        lastUpdateBefore: lastUpdate,
        storedByRequest: null,
      });
    }
  }

  noteStored(
    kind: KindOfProgress,
    device: SimulatedDevice,
    update: number,
    onServer: ProgressEntries,
    requestCount: number,
  ): void {
    for (const [name, entry] of this.entries) {
      const change = entry.kind === kind && entry.lastChanges.get(device);
      if (!change || change.storedByRequest !== null || update <= change.lastUpdateBefore) continue;
      if (change.amount === (onServer.get(name) ?? 0)) change.storedByRequest = requestCount;
    }
  }

  /**
   * Call this after the server was restored from a backup. From then on, all amounts count as right. But entries that
   * still exist in one of the `copies` must not get lost, and amounts that can only rise must reach the highest one
   * in the copies.
   */
  noteServerRestored(copies: readonly ProgressEntries[]): void {
    this.wasServerRestored = true;
    for (const [name, entry] of this.entries) {
      entry.highestAmount = highestAmountIn(copies, name);
      if (entry.highestAmount > 0) continue;
      // No copy of the entry is left. Forgets its changes, except removals that the server hasn't stored yet.
      for (const [device, { amount, storedByRequest }] of entry.lastChanges)
        if (amount > 0 || storedByRequest !== null) entry.lastChanges.delete(device);
      if (entry.lastChanges.size === 0) this.entries.delete(name);
    }
  }

  /**
   * Call this when a device has gone back to its data from the time `since`. Its later changes may then be missing on
   * the server, which is no loss by the server.
   */
  noteDeviceReverted(
    device: SimulatedDevice,
    since: number,
    onServer: ProgressEntries,
    onDevices: readonly ProgressEntries[],
  ): void {
    this.wasDeviceReverted = true;
    const copies = [onServer, ...onDevices];
    // Checks again which entries still exist, because this device may have had the only copy.
    if (this.wasServerRestored) this.noteServerRestored(copies);
    const onDevice = entriesOfAllKinds(({ key }) => device.storedText(key));
    // A list's merge base is the last list that the device and the server both had.
    const mergeBase = ({ field }: KindOfProgress) => device.storedText(`commonSTORE${field}`);
    const inMergeBase = entriesOfAllKinds((kind) => mergeBase(kind).replace(/~\d+/g, ""));
    for (const [name, entry] of this.entries) {
      const change = entry.lastChanges.get(device);
      if (!change) continue;
      const [serverAmount, deviceAmount] = [onServer.get(name) ?? 0, onDevice.get(name) ?? 0];
      // The device may not remember that it has sent this amount. Then it sends it again, and may replace a newer one on
      // the server.
      const isSentAgain =
        hasUnconfirmedEntries(mergeBase(entry.kind)) || deviceAmount !== (inMergeBase.get(name) ?? 0);
      if (change.madeAt <= since) {
        if (isSentAgain && change.amount === deviceAmount) change.storedByRequest = null;
        continue;
      }
      const isStored = change.storedByRequest !== null && change.amount === serverAmount;
      if (isStored && !(isSentAgain && change.earlierAmounts.includes(deviceAmount))) {
        entry.lastChanges.delete(device);
        entry.lastChanges.set({}, change);
        continue;
      }
      change.otherRightAmounts = [serverAmount, deviceAmount, ...change.earlierAmounts];
      if (entry.kind.onlyRises) entry.highestAmount = highestAmountIn(copies, name);
    }
  }

  /**
   * Call this when a device was set up with the data of another one. Both send the changes that the server hasn't
   * stored yet, so these count as changes of both devices.
   */
  noteDeviceCopied(original: SimulatedDevice, copy: SimulatedDevice): void {
    for (const { lastChanges } of this.entries.values()) {
      const [change, replaced] = [lastChanges.get(original), lastChanges.get(copy)];
      if (change?.storedByRequest !== null) continue;
      const otherRightAmounts = [...change.otherRightAmounts, ...(replaced ? rightAmountsOf(replaced) : [])];
      lastChanges.set(copy, { ...change, otherRightAmounts });
    }
  }

  /**
   * Finds entries that a device shows with another amount than was last set there, although no other device has changed
   * them. Finds none after a crash or a restored backup, because these rightly bring older amounts back.
   */
  setbacks(device: SimulatedDevice): string[] {
    if (this.wasServerRestored || this.wasDeviceReverted) return [];
    const onDevice = entriesOfAllKinds(({ key }) => device.storedText(key));
    return [...this.entries].flatMap(([name, { kind, lastChanges }]) => {
      const change = lastChanges.get(device);
      if (!change || lastChanges.size > 1) return [];
      const shown = onDevice.get(name) ?? 0;
      const isRight = kind.onlyRises ? shown >= change.amount : shown === change.amount;
      return isRight ? [] : [`${device.name} shows ${name} as ${shown} after a change to ${change.amount}`];
    });
  }

  losses(onServer: ProgressEntries): string[] {
    return [...this.entries].flatMap(([name, { kind, highestAmount, lastChanges }]) => {
      const left = onServer.get(name) ?? 0;
      const rightAmounts = kind.onlyRises
        ? [highestAmount]
        : [...lastChanges.values()].flatMap(rightAmountsOf);
      const isRightAfterAccident = kind.onlyRises
        ? left > highestAmount && (this.wasServerRestored || this.wasDeviceReverted)
        : left > 0 && this.wasServerRestored;
      return rightAmounts.includes(left) || isRightAfterAccident
        ? []
        : [`${name} was ${rightAmounts.join(" or ")} and is ${left}`];
    });
  }

  /** Counts the entries for which several amounts are right, because devices changed them at the same time. */
  get conflictCount(): number {
    return [...this.entries.values()].filter(
      ({ kind, lastChanges }) =>
        !kind.onlyRises && new Set([...lastChanges.values()].map(({ amount }) => amount)).size > 1,
    ).length;
  }
}

const rightAmountsOf = ({ amount, otherRightAmounts }: Change) => [amount, ...otherRightAmounts];

const highestAmountIn = (copies: readonly ProgressEntries[], name: string) =>
  Math.max(...copies.map((copy) => copy.get(name) ?? 0));
