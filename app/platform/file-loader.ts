// Loads files of the course. The server makes pictures and recordings at the first request, and answers with
// status 202 until they are ready.

import { buildFeatures, webCopyAddress } from "../config.ts";

/** An address may end with a hash of the file's content: "/block/12/sounds/sound5.mp3?4f2a81". */
export const isMedia = (address: string) => /^\/(?!assets\/)[^?]+\.(mp3|jpg|png)(\?|$)/.test(address);

/** Some builds contain no pictures and recordings. They load them from the copy of the app on the web. */
export function mediaAddress(address: string): string {
  return buildFeatures.mediaFromWebCopy && isMedia(address) ? webCopyAddress + address.slice(1) : address;
}

const statusGenerating = 202;

interface LoadOptions {
  /** How long a download may go without new data. A slow download may take longer as a whole. */
  timeoutMs?: number;
  cache?: RequestCache;
  onProgress?(): void;
}

export async function loadFile(address: string, options?: LoadOptions): Promise<Blob | null> {
  const file = await fetchFile(address, options);
  return file === "missing" ? null : file;
}

/** Returns "missing" if there is no such file, and null if a retry may succeed. */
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

export function retryFailedPictures(): void {
  const retried = new WeakMap<HTMLImageElement, string>();
  const loadAgain = async (event: Event) => {
    const picture = event.target;
    if (!(picture instanceof HTMLImageElement)) return;
    // Differs from `src` in a <picture> element with several files.
    const address = picture.currentSrc || picture.src;
    if (retried.get(picture) === address) return;
    // Keeps the error from listeners that hide the picture. They get it only if the second try fails, too.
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
