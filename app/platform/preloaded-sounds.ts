import { connectionTimeoutMs } from "./connection-timeout.ts";
import { loadFile } from "./file-loader.ts";

/**
 * A download ends after this long without new data. `preloadSound` gives up earlier, but a sound that comes late can
 * still be used when it is played again.
 */
const downloadTimeoutMs = 30_000;

const maxPreloaded = 24;
/** Maps the path of each downloaded sound to a `blob:` address, which plays without a request. */
const preloaded = new Map<string, string>();
const inFlight = new Map<string, Download>();

interface Download {
  isThere: Promise<boolean>;
  lastDataAt: number;
}

export const preloadedSound = (path: string): string | undefined => preloaded.get(path);

/** Returns false if the sound can't be loaded, or if no data has come for a while. */
export async function preloadSound(path: string): Promise<boolean> {
  if (preloaded.has(path)) return true;
  const download = startDownload(path);
  return Promise.race([download.isThere, falseWhenStalled(download)]);
}

export const waitForSoundDownloads = () => Promise.all([...inFlight.values()].map(({ isThere }) => isThere));

function startDownload(path: string): Download {
  const earlier = inFlight.get(path);
  const isEarlierStuck = earlier && performance.now() - earlier.lastDataAt >= 2 * connectionTimeoutMs;
  if (earlier && !isEarlierStuck) return earlier;
  const onProgress = () => {
    download.lastDataAt = performance.now();
  };
  const isThere = load(path, onProgress).finally(
    () => inFlight.get(path) === download && inFlight.delete(path),
  );
  const download: Download = { isThere, lastDataAt: performance.now() };
  inFlight.set(path, download);
  return download;
}

async function falseWhenStalled(download: Download): Promise<false> {
  const since = performance.now();
  for (let restMs = connectionTimeoutMs; restMs > 0; ) {
    await new Promise((done) => setTimeout(done, restMs));
    restMs = Math.max(download.lastDataAt, since) + connectionTimeoutMs - performance.now();
  }
  return false;
}

async function load(path: string, onProgress: () => void): Promise<boolean> {
  const sound = await loadFile(path, { timeoutMs: downloadTimeoutMs, onProgress });
  if (!sound) return false;
  preloaded.set(path, URL.createObjectURL(sound));
  for (const [oldest, address] of preloaded) {
    if (preloaded.size <= maxPreloaded) break;
    preloaded.delete(oldest);
    URL.revokeObjectURL(address);
  }
  return true;
}
