import type { Requests } from "../../platform/requests.ts";
import type { TimerScope } from "../../platform/timers.ts";
import type { Passage } from "./conversation-passages.ts";
import { withoutLengthFrame } from "./mp3-concatenation.ts";

const pathsOf = (passages: readonly Passage[]) => passages.flat().map(({ path }) => path);

export class RecordingCache {
  readonly loaded = new Map<string, Uint8Array>();
  private readonly inFlight = new Map<string, Promise<boolean>>();

  constructor(private readonly requests: Requests) {}

  has(passage: Passage): boolean {
    return passage.every(({ path }) => this.loaded.has(path));
  }

  /**
   * Requests one passage after the other. If it requested all at once, a server that still has to make the recordings
   * would begin with the last one.
   */
  async fetch(passages: readonly Passage[], scope: TimerScope): Promise<boolean> {
    for (const passage of passages) {
      if (scope.ended) return false;
      const missing = passage.filter(({ path }) => !this.loaded.has(path));
      const all = await Promise.all(missing.map(({ path }) => this.fetchOne(path)));
      if (!all.every(Boolean)) return false;
    }
    return true;
  }

  keepOnly(passages: readonly Passage[]): void {
    const wanted = new Set(pathsOf(passages));
    for (const path of this.loaded.keys()) if (!wanted.has(path)) this.loaded.delete(path);
  }

  private fetchOne(path: string): Promise<boolean> {
    const inFlight = this.inFlight.get(path) ?? this.request(path).finally(() => this.inFlight.delete(path));
    this.inFlight.set(path, inFlight);
    return inFlight;
  }

  private async request(path: string): Promise<boolean> {
    const file = await this.requests.readBytes(path);
    if (file) this.loaded.set(path, withoutLengthFrame(file));
    return file !== null;
  }
}
