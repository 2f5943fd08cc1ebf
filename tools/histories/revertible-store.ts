/*
 * Keeps texts in memory and logs the previous value before each change, so that `revertTo` can
 * undo the latest ones. `clear` and `copy` go through `remove` and `set`, so they can be undone as
 * well.
 */
import type { TextStore } from "../../app/platform/storage/text-store.ts";
import type { Clock } from "../../app/platform/timers.ts";

/**
 * Simulates a browser's storage after a crash: it goes back to an earlier time, because browsers write the latest
 * changes to disk with a delay.
 */
export class RevertibleStore implements TextStore {
  private readonly values = new Map<string, string>();
  private readonly changes: { at: number; key: string; before: string | null }[] = [];

  constructor(private readonly clock: Clock) {}

  get(key: string): string | null {
    return this.values.get(key) ?? null;
  }

  set(key: string, value: string): boolean {
    // Must come before the change, because it logs the value that is still stored.
    this.logChange(key);
    this.values.set(key, value);
    return true;
  }

  remove(key: string): void {
    this.logChange(key);
    this.values.delete(key);
  }

  clear(): void {
    for (const key of [...this.values.keys()]) this.remove(key);
  }

  private logChange(key: string): void {
    this.changes.push({ at: this.clock.now(), key, before: this.get(key) });
  }

  revertTo(time: number): void {
    // Undoes the newest change first, so the oldest undone one decides. After changes at 5 and 8,
    // `revertTo(5)` undoes only the second.
    while ((this.changes.at(-1)?.at ?? 0) > time) {
      const { key, before } = this.changes.pop()!;
      if (before === null) this.values.delete(key);
      else this.values.set(key, before);
    }
  }

  copy(other: RevertibleStore): void {
    this.clear();
    for (const [key, value] of other.values) this.set(key, value);
  }
}
