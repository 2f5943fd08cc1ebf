import { connectionTimeoutMs } from "../connection-timeout.ts";
import { loadFile } from "../file-loader.ts";

/**
 * A download ends after this long without new data. `preloadSound` stops waiting earlier, but a sound that comes late
 * is kept for the next time.
 */
const downloadTimeoutMs = 30_000;
/** The longest that `preloadSound` waits, even if the sound still arrives or the server is still making it. */
const maxWaitMs = 20_000;

const maxPreloaded = 24;
/** Maps the address of each downloaded sound to a `blob:` address, which plays without a request. */
const preloaded = new Map<string, string>();
const inFlight = new Map<string, Download>();

interface Download {
  isThere: Promise<boolean>;
  lastDataAt: number;
}

export const preloadedSoundAddress = (address: string): string | undefined => preloaded.get(address);

/** Returns false if the sound can't be loaded, or if it takes too long. */
export async function preloadSound(address: string): Promise<boolean> {
  if (preloaded.has(address)) return true;
  const download = startDownload(address);
  return Promise.race([download.isThere, falseWhenTooSlow(download)]);
}

export const waitForSoundDownloads = () => Promise.all([...inFlight.values()].map(({ isThere }) => isThere));

function startDownload(address: string): Download {
  const earlier = inFlight.get(address);
  const isEarlierStuck = earlier && performance.now() - earlier.lastDataAt >= 2 * connectionTimeoutMs;
  if (earlier && !isEarlierStuck) return earlier;
  const onProgress = () => {
    download.lastDataAt = performance.now();
  };
  const isThere = load(address, onProgress).finally(
    () => inFlight.get(address) === download && inFlight.delete(address),
  );
  const download: Download = { isThere, lastDataAt: performance.now() };
  inFlight.set(address, download);
  return download;
}

async function falseWhenTooSlow(download: Download): Promise<false> {
  const since = performance.now();
  for (let restMs = connectionTimeoutMs; restMs > 0; ) {
    await new Promise((done) => setTimeout(done, restMs));
    const end = Math.min(Math.max(download.lastDataAt, since) + connectionTimeoutMs, since + maxWaitMs);
    restMs = end - performance.now();
  }
  return false;
}

async function load(address: string, onProgress: () => void): Promise<boolean> {
  const sound = await loadFile(address, { timeoutMs: downloadTimeoutMs, onProgress });
  if (!sound) return false;
  preloaded.set(address, URL.createObjectURL(sound));
  for (const [oldest, blobAddress] of preloaded) {
    if (preloaded.size <= maxPreloaded) break;
    preloaded.delete(oldest);
    URL.revokeObjectURL(blobAddress);
  }
  return true;
}
