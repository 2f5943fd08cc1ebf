import type { Step } from "./lesson-definition.ts";

export class PicturePreloader {
  private readonly fetched = new Set<string>();
  private turn = 0;

  constructor(
    private readonly steps: readonly Step[],
    private readonly fetch: (address: string) => Promise<unknown>,
  ) {}

  /** Preloads pictures after the recordings, without which the lesson can't continue. A newer call cancels this one. */
  async preloadFrom(index: number, recordings: Promise<unknown>): Promise<void> {
    const turn = ++this.turn;
    await recordings;
    for (const picture of picturesByDistance(this.steps, index)) {
      if (turn !== this.turn) return;
      if (this.fetched.has(picture)) continue;
      this.fetched.add(picture);
      await this.fetch(picture);
    }
  }
}

/** All pictures, nearest to the current step first. At equal distance, later steps come first. */
function picturesByDistance(steps: readonly Step[], index: number): string[] {
  const distance = (other: number) => (other >= index ? other - index : index - other + 0.5);
  const indexes = steps.map((_, other) => other).sort((one, two) => distance(one) - distance(two));
  return [...new Set(indexes.flatMap((other) => steps[other]!.picture ?? []))];
}
