import type { SimulatedDevice } from "./device.ts";
import type { Entries, KindOfProgress } from "./progress.ts";

interface Change {
  amount: number;
  /** Number of the device's last send before it. */
  after: number;
  /** The server's count of requests when it took the change over; null until then. */
  takenAt: number | null;
}

/** What one person did, written down as they did it: the truth that devices and server are held to. */
export class Ledger {
  /** For each entry the last change of each device, without those that a later change was made in view of. */
  private readonly changes = new Map<KindOfProgress, Map<string, Map<SimulatedDevice, Change>>>();
  private readonly best = new Map<string, number>();
  private hasGoneBack = false;

  /**
   * The server has forgotten what it was told since its last backup, and nobody knows any more which device was the
   * last to change an entry. What one of them still has is not to be gone.
   */
  noteGoneBack(devices: readonly SimulatedDevice[]): void {
    this.hasGoneBack = true;
    for (const [kind, ofKind] of this.changes) {
      const lists = devices.map((device) => kind.entries(device.kept(kind.key)));
      for (const name of ofKind.keys()) {
        const most = Math.max(...lists.map((list) => list.get(name) ?? 0));
        this.best.set(name, most);
        if (most === 0) ofKind.delete(name);
      }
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
      for (const [other, { amount: others, takenAt }] of changes) {
        // Not every login brings where lessons were left.
        const isShown = kind.field !== "leftoff" || others === (before.get(name) ?? 0);
        if (isShown && takenAt !== null && takenAt <= device.knowsUntil) changes.delete(other);
      }
      changes.set(device, { amount, after: lastSend, takenAt: null });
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
        : [...changes.values()].map(({ amount }) => amount);
      const left = onServer.get(name) ?? 0;
      const isThere = kind.onlyRises ? left >= amounts[0]! : left > 0 || amounts.includes(0);
      return amounts.includes(left) || (this.hasGoneBack && isThere)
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
