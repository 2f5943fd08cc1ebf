export interface Clock {
  now(): number;
  /**
   * Returns the milliseconds since the page opened. Unlike `now`, this never jumps: it rests together with the timers
   * while the computer sleeps, and ignores changes of the clock.
   */
  elapsed(): number;
  set(callback: () => void, ms: number): number;
  clear(handle: number): void;
}

export const browserClock: Clock = {
  now: () => Date.now(),
  elapsed: () => performance.now(),
  set: (callback, ms) => setTimeout(callback, ms) as unknown as number,
  clear: (handle) => clearTimeout(handle),
};

/** The timers of a screen or question. All are cancelled when the screen or question ends. */
export class TimerScope {
  private readonly timers = new Map<string, number>();
  private readonly cleanUps = new Set<() => void>();
  private hasEnded = false;

  constructor(readonly clock: Clock = browserClock) {}

  get ended(): boolean {
    return this.hasEnded;
  }

  /** Calls `callback` after `ms` milliseconds. Replaces a waiting timer with the same name. */
  after(name: string, ms: number, callback: () => void): void {
    if (this.hasEnded) return;
    this.cancel(name);
    const handle = this.clock.set(() => {
      this.timers.delete(name);
      callback();
    }, ms);
    this.timers.set(name, handle);
  }

  cancel(name: string): void {
    const handle = this.timers.get(name);
    if (handle === undefined) return;
    this.clock.clear(handle);
    this.timers.delete(name);
  }

  pending(name: string): boolean {
    return this.timers.has(name);
  }

  onEnd(cleanUp: () => void): () => void {
    if (this.hasEnded) cleanUp();
    else this.cleanUps.add(cleanUp);
    return () => this.cleanUps.delete(cleanUp);
  }

  child(): TimerScope {
    const child = new TimerScope(this.clock);
    const forget = this.onEnd(() => child.end());
    child.onEnd(forget);
    return child;
  }

  end(): void {
    if (this.hasEnded) return;
    this.hasEnded = true;
    for (const name of [...this.timers.keys()]) this.cancel(name);
    for (const cleanUp of [...this.cleanUps]) cleanUp();
    this.cleanUps.clear();
  }
}
