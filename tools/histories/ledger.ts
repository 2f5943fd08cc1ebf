import type { Clock } from "../../app/platform/timers.ts";
import { isUnsure } from "../../app/progress/list-merge.ts";
import type { Entries, KindOfProgress } from "./progress-kinds.ts";
import type { SimulatedDevice } from "./simulated-device.ts";

interface Change {
  amount: number;
  madeAt: number;
  /** What the device had made of the entry before. */
  earlier: readonly number[];
  /** What may hold as well, after the device has forgotten the change in a crash. */
  otherwise: readonly number[];
  /** Number of the device's last send before it. */
  after: number;
  /** The server's count of requests when it took the change over; null until then. */
  takenAt: number | null;
}

/** What a device or the server keeps of each list. */
type Copy = (kind: KindOfProgress) => Entries;

/** What one person did, written down as they did it: the truth that devices and server are held to. */
export class Ledger {
  /** For each entry the last change of each device, without those that a later change was made in view of. */
  private readonly changes = new Map<KindOfProgress, Map<string, Map<SimulatedDevice, Change>>>();
  private readonly best = new Map<string, number>();
  private hasGoneBack = false;
  private hasForgotten = false;

  constructor(private readonly clock: Clock) {}

  /**
   * The server has forgotten what it was told since its last backup, and nobody knows any more which device was the
   * last to change an entry. What one of them still has is not to be gone.
   */
  noteGoneBack(copies: readonly Copy[]): void {
    this.hasGoneBack = true;
    for (const [kind, ofKind] of this.changes) {
      const lists = copies.map((copy) => copy(kind));
      for (const name of ofKind.keys()) {
        const most = Math.max(...lists.map((list) => list.get(name) ?? 0));
        this.best.set(name, most);
        if (most === 0) ofKind.delete(name);
      }
    }
  }

  /**
   * After a crash a device has forgotten what it did since then. What the server had not taken may be gone, or still
   * arrive. `copies`: what the server has, then what each device has.
   */
  noteForgotten(device: SimulatedDevice, since: number, copies: readonly [Copy, ...Copy[]]): void {
    this.hasForgotten = true;
    // The device may have had the last copy of what the server forgot.
    if (this.hasGoneBack) this.noteGoneBack(copies);
    for (const [kind, ofKind] of this.changes) {
      const lists = copies.map((copy) => copy(kind));
      const kept = kind.entries(device.kept(kind.key));
      const common = device.kept(`commonSTORE${kind.field}`);
      const inCommon = kind.entries(common.replace(/~\d+/g, ""));
      for (const [name, changes] of ofKind) {
        const change = changes.get(device);
        if (!change) continue;
        const onServer = lists[0]!.get(name) ?? 0;
        const onDevice = kept.get(name) ?? 0;
        if (change.madeAt <= since) {
          // The device may have forgotten that the server took the change, and sends it again.
          if (isUnsure(common) && change.amount === onDevice) change.takenAt = null;
          continue;
        }
        // A backup may hold a change that had not been sent yet. It comes after what replaced it since.
        const isUnsent = isUnsure(common) || onDevice !== (inCommon.get(name) ?? 0);
        const isSentAgain = isUnsent && change.earlier.includes(onDevice);
        if (change.takenAt !== null && change.amount === onServer && !isSentAgain) continue;
        change.otherwise = [onServer, onDevice, ...change.earlier];
        if (kind.onlyRises) this.best.set(name, Math.max(...lists.map((list) => list.get(name) ?? 0)));
      }
    }
  }

  /** A copy of a device sends what the original had not sent yet, too. */
  noteCopy(original: SimulatedDevice, copy: SimulatedDevice): void {
    for (const ofKind of this.changes.values())
      for (const changes of ofKind.values()) {
        const [change, own] = [changes.get(original), changes.get(copy)];
        if (change?.takenAt !== null) continue;
        const otherwise = [...change.otherwise, ...(own ? [own.amount, ...own.otherwise] : [])];
        changes.set(copy, { ...change, otherwise });
      }
  }

  note(
    kind: KindOfProgress,
    device: SimulatedDevice,
    lastSend: number,
    before: Entries,
    after: Entries,
  ): void {
    for (const name of new Set([...before.keys(), ...after.keys()])) {
      const amount = after.get(name) ?? 0;
      if (amount === (before.get(name) ?? 0)) continue;
      const changes = this.changesOf(kind, name);
      const last = changes.get(device);
      for (const [other, { amount: others, takenAt }] of changes) {
        // Not every login brings where lessons were left.
        const isShown = kind.field !== "leftoff" || others === (before.get(name) ?? 0);
        if (isShown && takenAt !== null && takenAt <= device.knowsUntil) changes.delete(other);
      }
      changes.set(device, {
        amount,
        madeAt: this.clock.now(),
        earlier: last ? [...last.earlier, last.amount] : [],
        otherwise: [],
        after: lastSend,
        takenAt: null,
      });
      this.best.set(name, Math.max(amount, this.best.get(name) ?? 0));
    }
  }

  private changesOf(kind: KindOfProgress, name: string): Map<SimulatedDevice, Change> {
    const ofKind = this.changes.get(kind) ?? new Map<string, Map<SimulatedDevice, Change>>();
    this.changes.set(kind, ofKind);
    const changes = ofKind.get(name) ?? new Map<SimulatedDevice, Change>();
    ofKind.set(name, changes);
    return changes;
  }

  /** The server has answered a send of the device, and holds these entries now. */
  noteTaken(
    kind: KindOfProgress,
    device: SimulatedDevice,
    send: number,
    onServer: Entries,
    requestCount: number,
  ): void {
    for (const [name, changes] of this.changes.get(kind) ?? []) {
      const change = changes.get(device);
      const isTold = change && send > change.after && change.amount === (onServer.get(name) ?? 0);
      if (isTold && change.takenAt === null) {
        change.takenAt = requestCount;
      }
    }
  }

  /** Entries that are not as their person left them. Where two devices changed one at a time, either may hold. */
  losses(kind: KindOfProgress, onServer: Entries): string[] {
    return [...(this.changes.get(kind) ?? [])].flatMap(([name, changes]) => {
      const amounts = kind.onlyRises
        ? [this.best.get(name)!]
        : [...changes.values()].flatMap(({ amount, otherwise }) => [amount, ...otherwise]);
      const left = onServer.get(name) ?? 0;
      const isThere = kind.onlyRises ? left >= amounts[0]! : left > 0 || amounts.includes(0);
      return amounts.includes(left) ||
        (this.hasGoneBack && isThere) ||
        (this.hasForgotten && kind.onlyRises && isThere)
        ? []
        : [`${name} was ${amounts.join(" or ")} and is ${left}`];
    });
  }

  /** How many entries two devices changed, neither knowing of the other, to different ends. */
  get contested(): number {
    return [...this.changes].flatMap(([{ onlyRises }, ofKind]) =>
      [...ofKind.values()].filter(
        (changes) => !onlyRises && new Set([...changes.values()].map(({ amount }) => amount)).size > 1,
      ),
    ).length;
  }
}
