/** Counts what somebody tries within a stretch of time. The same try repeated counts once. */
export class TryLimit {
  private readonly tries = new Map<string, { since: number; seen: Set<string> }>();

  constructor(
    private readonly most: number,
    private readonly minutes: number,
    private readonly now: () => number = Date.now,
  ) {}

  isReached(who: string): boolean {
    return (this.current(who)?.seen.size ?? 0) >= this.most;
  }

  hasSeen(who: string, attempt: string): boolean {
    return this.current(who)?.seen.has(attempt) ?? false;
  }

  count(who: string, attempt: string): void {
    const known = this.current(who);
    if (known) known.seen.add(attempt);
    else {
      this.forgetOld();
      this.tries.set(who, { since: this.now(), seen: new Set([attempt]) });
    }
  }

  forget(who: string): void {
    this.tries.delete(who);
  }

  private current(who: string) {
    const known = this.tries.get(who);
    return known && this.now() - known.since < this.minutes * 60_000 ? known : undefined;
  }

  /** Entries stand in the order of their age: the old ones come first. */
  private forgetOld(): void {
    for (const who of this.tries.keys()) {
      if (this.current(who) && this.tries.size < 100_000) return;
      this.tries.delete(who);
    }
  }
}
