interface Output {
  isTTY?: boolean;
  write(text: string): unknown;
}

/** Shows the progress of a long task in one line of the terminal. A log file gets a new line now and then. */
export class ProgressLine {
  private done = 0;
  private written = 0;
  /**
   * When the first file was done. The time left is estimated from the files after it, because the first one also
   * waits for processes to start.
   */
  private firstFileDoneAt = 0;
  private doneAtStart = 0;

  constructor(
    private readonly total: number,
    private readonly output: Output,
    private readonly now: () => number = Date.now,
  ) {}

  step(files = 1): void {
    const now = this.now();
    this.done += files;
    if (this.done === files) [this.firstFileDoneAt, this.doneAtStart] = [now, files];
    const pause = this.output.isTTY ? 200 : 10_000;
    if (now - this.written < pause && this.done < this.total) return;
    this.written = now;
    const line = `${this.done} of ${this.total} files${this.timeLeft(now)}`;
    this.output.write(this.output.isTTY ? `\r${line}\x1b[K` : `${line}\n`);
  }

  end(): void {
    if (this.output.isTTY && this.total > 0) this.output.write("\n");
  }

  private timeLeft(now: number): string {
    const since = this.done - this.doneAtStart;
    if (since === 0 || this.done === this.total) return "";
    const seconds = ((now - this.firstFileDoneAt) / since / 1000) * (this.total - this.done);
    return seconds < 90 ? `, ${Math.ceil(seconds)} s left` : `, ${Math.round(seconds / 60)} min left`;
  }
}
