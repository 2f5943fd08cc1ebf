import type { Step } from "../lesson-definition.ts";

export class PicturePreloader {
  private readonly fetched = new Set<string>();
  private lastCall = 0;

  constructor(
    private readonly steps: readonly Step[],
    private readonly fetch: (address: string) => Promise<unknown>,
  ) {}

  /**
   * Preloads the pictures, but only after the recordings, because the lesson can't continue without those. A newer call
   * cancels the older one.
   */
  async preloadFrom(index: number, recordings: Promise<unknown>): Promise<void> {
    const call = ++this.lastCall;
    await recordings;
    for (const picture of picturesByDistance(this.steps, index)) {
      if (call !== this.lastCall) return;
      if (this.fetched.has(picture)) continue;
      this.fetched.add(picture);
      await this.fetch(picture);
    }
  }
}

/** Returns all pictures, those nearest to the current step first. At equal distance, later steps come first. */
function picturesByDistance(steps: readonly Step[], index: number): string[] {
  const distance = (other: number) => (other >= index ? other - index : index - other + 0.5);
  const indexes = steps.map((_, other) => other).sort((one, two) => distance(one) - distance(two));
  return [...new Set(indexes.flatMap((other) => steps[other]!.picture ?? []))];
}
