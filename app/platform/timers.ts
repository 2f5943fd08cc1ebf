// Time is a thing that somebody owns: every timer and animation belongs to a scope, and ending the scope
// ends them, so that nothing fires into the next screen, lesson or question.

export interface Clock {
  now(): number;
  set(step: () => void, ms: number): number;
  clear(handle: number): void;
}

export const browserClock: Clock = {
  now: () => Date.now(),
  set: (step, ms) => setTimeout(step, ms) as unknown as number,
  clear: (handle) => clearTimeout(handle),
};

export class Scope {
  private readonly timers = new Map<string, number>();
  private readonly endings = new Set<() => void>();
  private over = false;

  constructor(readonly clock: Clock = browserClock) {}

  get ended(): boolean {
    return this.over;
  }

  /** Runs a step later. A name stands for one pending step: naming it again replaces the earlier one. */
  after(name: string, ms: number, step: () => void): void {
    if (this.over) return;
    this.cancel(name);
    const handle = this.clock.set(() => {
      this.timers.delete(name);
      step();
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

  /** Cleans up when the scope ends: an animation to stop, a listener to take away. Returns a way to forget it. */
  onEnd(cleanUp: () => void): () => void {
    if (this.over) cleanUp();
    else this.endings.add(cleanUp);
    return () => this.endings.delete(cleanUp);
  }

  /** A scope that ends with this one, or earlier. */
  child(): Scope {
    const child = new Scope(this.clock);
    const forget = this.onEnd(() => child.end());
    child.onEnd(forget);
    return child;
  }

  end(): void {
    if (this.over) return;
    this.over = true;
    for (const name of [...this.timers.keys()]) this.cancel(name);
    for (const cleanUp of [...this.endings]) cleanUp();
    this.endings.clear();
  }
}
