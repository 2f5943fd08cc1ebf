import { connectionTimeoutMs } from "./connection-timeout.ts";
import { loadFile } from "./file-loader.ts";

// Sounds that will soon play are fetched ahead, so that they start at once.

/** A sound that counts as missing may still come, and is there when it is asked for again. */
const longPatienceMs = 30_000;

/** They are small; those of a few steps ahead and back are enough. */
const mostPrepared = 24;
/** Addresses to play them from. */
const prepared = new Map<string, string>();
const preparing = new Map<string, Coming>();

/** A sound on its way. */
interface Coming {
  isThere: Promise<boolean>;
  /** When it was asked for, or a part of it came. */
  movedAt: number;
}

/** Where a prepared sound plays from. */
export const preloadedSound = (path: string): string | undefined => prepared.get(path);

/** False where it can't be had, and as well when nothing of it comes for a while. */
export async function preloadSound(path: string): Promise<boolean> {
  if (prepared.has(path)) return true;
  const coming = bring(path);
  return Promise.race([coming.isThere, standsStill(coming)]);
}

/** Until all that are on their way have come, or never will. */
export const soundsLoading = () => Promise.all([...preparing.values()].map(({ isThere }) => isThere));

function bring(path: string): Coming {
  const known = preparing.get(path);
  // A request over which nothing came for long is repeated.
  if (known && performance.now() - known.movedAt < 2 * connectionTimeoutMs) return known;
  const moves = () => {
    coming.movedAt = performance.now();
  };
  const isThere = load(path, moves).finally(() => preparing.get(path) === coming && preparing.delete(path));
  const coming: Coming = { isThere, movedAt: performance.now() };
  preparing.set(path, coming);
  return coming;
}

async function standsStill(coming: Coming): Promise<false> {
  const since = performance.now();
  for (let restMs = connectionTimeoutMs; restMs > 0; ) {
    await new Promise((done) => setTimeout(done, restMs));
    restMs = Math.max(coming.movedAt, since) + connectionTimeoutMs - performance.now();
  }
  return false;
}

async function load(path: string, moves: () => void): Promise<boolean> {
  const sound = await loadFile(path, { patienceMs: longPatienceMs, moves });
  if (!sound) return false;
  prepared.set(path, URL.createObjectURL(sound));
  for (const [oldest, address] of prepared) {
    if (prepared.size <= mostPrepared) break;
    prepared.delete(oldest);
    URL.revokeObjectURL(address);
  }
  return true;
}
