import type { Clock } from "../../app/platform/timers.ts";
import { hasUnconfirmedEntries } from "../../app/progress/list-merge.ts";
import type { KindOfProgress, ProgressEntries } from "./progress-kinds.ts";
import type { SimulatedDevice } from "./simulated-device.ts";

interface Change {
  amount: number;
  madeAt: number;
  earlierAmounts: readonly number[];
  otherRightAmounts: readonly number[];
  lastUpdateBefore: number;
  /**
   * Tells when the server stored the change: the number of the request, counted through the whole simulation. Null if
   * the server hasn't stored it.
   */
  storedByRequest: number | null;
}

type EntriesReader = (kind: KindOfProgress) => ProgressEntries;

/** Records what one person changes on all devices, and finds out in the end what the server has lost. */
export class LostProgressDetector {
  /**
   * The last change of each entry by each device. A change is deleted when another device that knew it changes the
   * entry again.
   */
  private readonly changes = new Map<KindOfProgress, Map<string, Map<SimulatedDevice, Change>>>();
  private readonly highestAmounts = new Map<string, number>();
  private wasServerRestored = false;
  private wasDeviceReverted = false;

  constructor(private readonly clock: Clock) {}

  /**
   * Call this after the server was restored from a backup. The latest changes may be lost then, so an entry may have
   * any value, but must exist if a device has it. Values that can only rise must be as high as the highest one left.
   */
  noteServerRestored(copies: readonly EntriesReader[]): void {
    this.wasServerRestored = true;
    for (const [kind, ofKind] of this.changes) {
      const lists = copies.map((copy) => copy(kind));
      for (const [name, changes] of ofKind) {
        const most = Math.max(...lists.map((list) => list.get(name) ?? 0));
        this.highestAmounts.set(name, most);
        if (most > 0) continue;
        // Nobody has the entry any more, so its changes are forgotten. Only removals that the server hasn't stored yet
        // are kept, because they may still reach it.
        for (const [device, { amount, storedByRequest }] of changes)
          if (amount > 0 || storedByRequest !== null) changes.delete(device);
        if (changes.size === 0) ofKind.delete(name);
      }
    }
  }

  /**
   * Call this after a device crashed and went back to its data from the time `since`. The server isn't to blame if it
   * lacks the device's later changes. `copies` read the entries of the server (first) and of each device.
   */
  noteDeviceReverted(
    device: SimulatedDevice,
    since: number,
    copies: readonly [EntriesReader, ...EntriesReader[]],
  ): void {
    this.wasDeviceReverted = true;
    // Checks again which entries still exist, because this device may have had the only copy.
    if (this.wasServerRestored) this.noteServerRestored(copies);
    for (const [kind, ofKind] of this.changes) {
      const lists = copies.map((copy) => copy(kind));
      const storedEntries = kind.entries(device.storedText(kind.key));
      const common = device.storedText(`commonSTORE${kind.field}`);
      const inCommon = kind.entries(common.replace(/~\d+/g, ""));
      for (const [name, changes] of ofKind) {
        const change = changes.get(device);
        if (!change) continue;
        const onServer = lists[0]!.get(name) ?? 0;
        const onDevice = storedEntries.get(name) ?? 0;
        if (change.madeAt <= since) {
          // The device may send this change again, because it forgot that the server has it. So the change counts as
          // not stored yet.
          if (hasUnconfirmedEntries(common) && change.amount === onDevice) change.storedByRequest = null;
          continue;
        }
        // Whether the device will still send its older entry, which may then replace a newer one on the server.
        const isUnconfirmed = hasUnconfirmedEntries(common) || onDevice !== (inCommon.get(name) ?? 0);
        const isSentAgain = isUnconfirmed && change.earlierAmounts.includes(onDevice);
        if (change.storedByRequest !== null && change.amount === onServer && !isSentAgain) continue;
        change.otherRightAmounts = [onServer, onDevice, ...change.earlierAmounts];
        if (kind.onlyRises)
          this.highestAmounts.set(name, Math.max(...lists.map((list) => list.get(name) ?? 0)));
      }
    }
  }

  /**
   * Call this when `copy` was set up with the data of `original`. Changes that the server hasn't stored yet count as
   * changes of both devices, because the copy sends them, too.
   */
  noteDeviceCopied(original: SimulatedDevice, copy: SimulatedDevice): void {
    for (const ofKind of this.changes.values())
      for (const changes of ofKind.values()) {
        const [change, copyChange] = [changes.get(original), changes.get(copy)];
        if (change?.storedByRequest !== null) continue;
        const otherRightAmounts = [
          ...change.otherRightAmounts,
          ...(copyChange ? [copyChange.amount, ...copyChange.otherRightAmounts] : []),
        ];
        changes.set(copy, { ...change, otherRightAmounts });
      }
  }

  noteChange(
    kind: KindOfProgress,
    device: SimulatedDevice,
    lastUpdate: number,
    before: ProgressEntries,
    after: ProgressEntries,
  ): void {
    for (const name of new Set([...before.keys(), ...after.keys()])) {
      const amount = after.get(name) ?? 0;
      if (amount === (before.get(name) ?? 0)) continue;
      const changes = this.changesOf(kind, name);
      const last = changes.get(device);
      for (const [other, { amount: otherAmount, storedByRequest, otherRightAmounts }] of changes) {
        // Whether this device had loaded the other device's change before it made its own. Some logins don't load
        // positions in lessons (`leftoff`). For these it is only certain if both devices had the same position.
        const isKnown = kind.field !== "leftoff" || otherAmount === (before.get(name) ?? 0);
        // Whether the server has the change for good. A device that went back to older data could still replace it.
        const isFinal = storedByRequest !== null && otherRightAmounts.length === 0;
        if (isKnown && isFinal && storedByRequest <= device.syncedUntilRequest) changes.delete(other);
      }
      changes.set(device, {
        amount,
        madeAt: this.clock.now(),
        earlierAmounts: last ? [...last.earlierAmounts, last.amount] : [],
        otherRightAmounts: [],
        lastUpdateBefore: lastUpdate,
        storedByRequest: null,
      });
      this.highestAmounts.set(name, Math.max(amount, this.highestAmounts.get(name) ?? 0));
    }
  }

  private changesOf(kind: KindOfProgress, name: string): Map<SimulatedDevice, Change> {
    const ofKind = this.changes.get(kind) ?? new Map<string, Map<SimulatedDevice, Change>>();
    this.changes.set(kind, ofKind);
    const changes = ofKind.get(name) ?? new Map<SimulatedDevice, Change>();
    ofKind.set(name, changes);
    return changes;
  }

  noteStored(
    kind: KindOfProgress,
    device: SimulatedDevice,
    update: number,
    onServer: ProgressEntries,
    requestCount: number,
  ): void {
    for (const [name, changes] of this.changes.get(kind) ?? []) {
      const change = changes.get(device);
      const isStored =
        change && update > change.lastUpdateBefore && change.amount === (onServer.get(name) ?? 0);
      if (isStored && change.storedByRequest === null) {
        change.storedByRequest = requestCount;
      }
    }
  }

  /**
   * Lists the entries that have a wrong value on the server. If two devices changed an entry at the same time, the
   * value of either is right.
   */
  losses(kind: KindOfProgress, onServer: ProgressEntries): string[] {
    return [...(this.changes.get(kind) ?? [])].flatMap(([name, changes]) => {
      const amounts = kind.onlyRises
        ? [this.highestAmounts.get(name)!]
        : [...changes.values()].flatMap(({ amount, otherRightAmounts }) => [amount, ...otherRightAmounts]);
      const left = onServer.get(name) ?? 0;
      const isThere = kind.onlyRises ? left >= amounts[0]! : left > 0 || amounts.includes(0);
      return amounts.includes(left) ||
        (this.wasServerRestored && isThere) ||
        (this.wasDeviceReverted && kind.onlyRises && isThere)
        ? []
        : [`${name} was ${amounts.join(" or ")} and is ${left}`];
    });
  }

  get conflictCount(): number {
    return [...this.changes].flatMap(([{ onlyRises }, ofKind]) =>
      [...ofKind.values()].filter(
        (changes) => !onlyRises && new Set([...changes.values()].map(({ amount }) => amount)).size > 1,
      ),
    ).length;
  }
}
