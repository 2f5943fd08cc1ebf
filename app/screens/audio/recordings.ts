import type { Requests } from "../../platform/requests.ts";
import { framesOf } from "./joined-sound.ts";
import type { Passage } from "./passages.ts";

/** Browsers have few connections, and the server makes few recordings at a time. */
const mostAtOnce = 4;

const pathsOf = (passages: readonly Passage[]) => passages.flat().map(({ path }) => path);

/** The recordings that will be heard soon. */
export class Recordings {
  readonly kept = new Map<string, Uint8Array>();
  private readonly coming = new Map<string, Promise<boolean>>();

  constructor(private readonly requests: Requests) {}

  has(passage: Passage): boolean {
    return passage.every(({ path }) => this.kept.has(path));
  }

  /** Fetches in their order those that aren't here. False: one can't be had now, and the rest has to wait. */
  async fetch(passages: readonly Passage[]): Promise<boolean> {
    const missing = pathsOf(passages).filter((path) => !this.kept.has(path));
    const fetchOn = async (): Promise<boolean> => {
      const path = missing.shift();
      return path === undefined || ((await this.fetchOne(path)) && fetchOn());
    };
    const all = await Promise.all(Array.from({ length: mostAtOnce }, fetchOn));
    return all.every(Boolean);
  }

  /** Forgets all others. The device keeps their files. */
  keepOnly(passages: readonly Passage[]): void {
    const wanted = new Set(pathsOf(passages));
    for (const path of this.kept.keys()) if (!wanted.has(path)) this.kept.delete(path);
  }

  private fetchOne(path: string): Promise<boolean> {
    const coming = this.coming.get(path) ?? this.request(path).finally(() => this.coming.delete(path));
    this.coming.set(path, coming);
    return coming;
  }

  private async request(path: string): Promise<boolean> {
    const file = await this.requests.readBytes(path);
    if (file) this.kept.set(path, framesOf(file));
    return file !== null;
  }
}
