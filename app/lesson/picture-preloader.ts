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
  const distance = (place: number) => (place >= index ? place - index : index - place + 0.5);
  const places = steps.map((_, place) => place).sort((one, other) => distance(one) - distance(other));
  return [...new Set(places.flatMap((place) => steps[place]!.picture ?? []))];
}
