// Loads files of the course. The server makes a picture or recording at its first request, and replies with status 202
// until the file is ready.

import { buildFeatures, courseFilesAddress } from "../config.ts";

/**
 * True for the course's pictures and recordings, such as "/block/12/sounds/sound5.mp3?4f2a81". The folder "assets" has
 * the app's own pictures.
 */
export const isCourseMedia = (address: string) => /^\/(?!assets\/)[^?]+\.(mp3|jpg|png)(\?|$)/.test(address);

/** Pictures and recordings that this build doesn't contain are on another server. */
export function mediaAddress(address: string): string {
  return buildFeatures.loadsMediaFromWeb && isCourseMedia(address)
    ? courseFilesAddress + address.slice(1)
    : address;
}

const statusGenerating = 202;

interface LoadOptions {
  /** How long a download may go without new data. A slow download may take longer as a whole. */
  timeoutMs?: number;
  cache?: RequestCache;
  onProgress?(): void;
}

export async function loadFile(address: string, options?: LoadOptions): Promise<Blob | null> {
  const file = await loadFileOrMissing(address, options);
  return file === "missing" ? null : file;
}

/** Returns "missing" if the server has no such file, and null if a retry may succeed. */
export async function loadFileOrMissing(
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
      const reply = await fetch(mediaAddress(address), { signal: controller.signal, cache });
      const file = await readBody(reply, () => {
        restartTimer();
        onProgress?.();
      });
      if (reply.status === 404) return "missing";
      if (reply.status !== statusGenerating) return reply.ok ? file : null;
    }
  } catch {
    return null;
  } finally {
    clearTimeout(timer);
  }
}

async function readBody(reply: Response, onProgress: () => void): Promise<Blob> {
  const parts: BlobPart[] = [];
  const reader = reply.body?.getReader();
  for (;;) {
    onProgress();
    const part = await reader?.read();
    if (!part?.value) return new Blob(parts, { type: reply.headers.get("Content-Type") ?? "" });
    parts.push(part.value);
  }
}

export function retryFailedPictures(): void {
  const retried = new WeakMap<HTMLImageElement, string>();
  const loadAgain = async (event: Event) => {
    const picture = event.target;
    if (!(picture instanceof HTMLImageElement)) return;
    // `currentSrc` is the file that the browser has chosen in a <picture> element with several files.
    const address = picture.currentSrc || picture.src;
    if (retried.get(picture) === address) return;
    // Hides this error from other listeners, which would hide the picture. If the second try fails, they get a new
    // error event.
    event.stopPropagation();
    const { src } = picture;
    retried.set(picture, address);
    picture.style.visibility = "hidden";
    const isThere = await loadFile(address);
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
