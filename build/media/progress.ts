interface Output {
  isTTY?: boolean;
  write(text: string): unknown;
}

/** One line that tells how far a long work is; where lines can't be rewritten, a new one now and then. */
export class Progress {
  private done = 0;
  private written = 0;

  constructor(
    private readonly total: number,
    private readonly output: Output,
    private readonly now: () => number = Date.now,
  ) {
    this.start = now();
  }
  private readonly start: number;

  step(): void {
    this.done++;
    const now = this.now();
    const pause = this.output.isTTY ? 200 : 10_000;
    if (now - this.written < pause && this.done < this.total) return;
    this.written = now;
    this.output.write(this.output.isTTY ? `\r${this.line()}\x1b[K` : `${this.line()}\n`);
  }

  end(): void {
    if (this.output.isTTY && this.total > 0) this.output.write("\n");
  }

  private line(): string {
    const seconds = (((this.now() - this.start) / this.done) * (this.total - this.done)) / 1000;
    const left = seconds < 90 ? `${Math.ceil(seconds)} s` : `${Math.round(seconds / 60)} min`;
    return `${this.done} of ${this.total} files, ${left} left`;
  }
}
