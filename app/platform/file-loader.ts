// Loads files of the course. The server generates pictures and recordings when they are first requested, and
// answers with status 202 until they are ready. Then the request is repeated.

import { abilities, webCopyAddress } from "../config.ts";

/**
 * Whether an address is that of a picture or recording. Lesson records add a hash of the content:
 * "/block/12/sounds/sound5.mp3?4f2a81".
 */
export const isMedia = (address: string) => /^\/(?!assets\/)[^?]+\.(mp3|jpg|png)(\?|$)/.test(address);

/**
 * Returns the address from which a picture or recording is loaded. Some builds come without them, and load
 * them from the course's web copy.
 */
export function mediaAddress(address: string): string {
  return abilities.mediaFromWebCopy && isMedia(address) ? webCopyAddress + address.slice(1) : address;
}

/** HTTP status of the answer while the server still generates the file. */
const statusGenerating = 202;

interface LoadOptions {
  /**
   * How long a download may go without new data before it is given up. A slow download may take longer as a
   * whole.
   */
  timeoutMs?: number;
  cache?: RequestCache;
  onProgress?(): void;
}

/** Loads a file of the course. Returns null if it can't be loaded. */
export async function loadFile(address: string, options?: LoadOptions): Promise<Blob | null> {
  const file = await fetchFile(address, options);
  return file === "missing" ? null : file;
}

/**
 * Loads a file of the course. Returns "missing" if there is no such file, and null if it failed this time, so
 * that a retry may succeed.
 */
export async function fetchFile(
  address: string,
  { timeoutMs, cache, onProgress }: LoadOptions = {},
): Promise<Blob | "missing" | null> {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const restartTimer = () => {
    clearTimeout(timer);
    if (timeoutMs) timer = setTimeout(() => controller.abort(), timeoutMs);
  };
  try {
    for (;;) {
      restartTimer();
      const answer = await fetch(mediaAddress(address), { signal: controller.signal, cache });
      const file = await readBody(answer, () => {
        restartTimer();
        onProgress?.();
      });
      if (answer.status === 404) return "missing";
      if (answer.status !== statusGenerating) return answer.ok ? file : null;
    }
  } catch {
    return null;
  } finally {
    clearTimeout(timer);
  }
}

async function readBody(answer: Response, onProgress: () => void): Promise<Blob> {
  const parts: BlobPart[] = [];
  const reader = answer.body?.getReader();
  for (;;) {
    onProgress();
    const part = await reader?.read();
    if (!part?.value) return new Blob(parts, { type: answer.headers.get("Content-Type") ?? "" });
    parts.push(part.value);
  }
}

/** Reloads pictures that failed because the server was still generating them. */
export function retryPictures(): void {
  const retried = new WeakMap<HTMLImageElement, string>();
  const loadAgain = async (event: Event) => {
    const picture = event.target;
    if (!(picture instanceof HTMLImageElement) || retried.get(picture) === picture.src) return;
    // Hides this error from other listeners, which would hide the picture. If it really is missing, they get
    // an error below.
    event.stopPropagation();
    const { src } = picture;
    retried.set(picture, src);
    // Hide the browser's icon for a broken picture until the picture has loaded.
    picture.style.visibility = "hidden";
    const isThere = await loadFile(src);
    if (picture.src !== src) return;
    if (isThere) picture.src = src;
    else picture.dispatchEvent(new Event("error"));
  };
  document.addEventListener("error", loadAgain, true);
  const showAgain = ({ target }: Event) => {
    if (target instanceof HTMLImageElement) target.style.visibility = "";
  };
  document.addEventListener("load", showAgain, true);
}
