// The server makes pictures and recordings when they are first asked for. While it is at it, it says so and is asked
// again: a page waits for what comes, and gives up only on what doesn't.

import { abilities, webCopy } from "../config.ts";

/** Records name media with the mark of their content: "/block/12/sounds/sound5.mp3?4f2a81". */
export const isMedia = (address: string) => /^\/(?!assets\/)[^?]+\.(mp3|jpg|png)(\?|$)/.test(address);

/** Some apps have no media on board, and take them from the course's web copy. */
export function mediaAddress(address: string): string {
  return abilities.mediaFromWebCopy && isMedia(address) ? webCopy + address.slice(1) : address;
}

/** What the server answers while it makes a file. */
const beingMade = 202;

interface Wish {
  /** Nothing may come for so long; on a slow line a file may take its time. */
  patienceMs?: number;
  cache?: RequestCache;
  /** Called whenever a part of it has come. */
  moves?(): void;
}

/** A file of the course, or null when it can't be had. */
export async function loadFile(address: string, wish?: Wish): Promise<Blob | null> {
  const file = await fetchFile(address, wish);
  return file === "missing" ? null : file;
}

/** "missing": there is no such file. Null: it can't be had now, and another try may go well. */
export async function fetchFile(
  address: string,
  { patienceMs, cache, moves }: Wish = {},
): Promise<Blob | "missing" | null> {
  const patience = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const waitOn = () => {
    clearTimeout(timer);
    if (patienceMs) timer = setTimeout(() => patience.abort(), patienceMs);
  };
  try {
    for (;;) {
      waitOn();
      const answer = await fetch(mediaAddress(address), { signal: patience.signal, cache });
      const file = await wholeOf(answer, () => {
        waitOn();
        moves?.();
      });
      if (answer.status === 404) return "missing";
      if (answer.status !== beingMade) return answer.ok ? file : null;
    }
  } catch {
    return null;
  } finally {
    clearTimeout(timer);
  }
}

async function wholeOf(answer: Response, moves: () => void): Promise<Blob> {
  const parts: BlobPart[] = [];
  const reader = answer.body?.getReader();
  for (;;) {
    moves();
    const part = await reader?.read();
    if (!part?.value) return new Blob(parts, { type: answer.headers.get("Content-Type") ?? "" });
    parts.push(part.value);
  }
}

/** Loads each picture of the page again that was not there yet. */
export function waitForPictures(): void {
  const waited = new WeakMap<HTMLImageElement, string>();
  const loadAgain = async (event: Event) => {
    const picture = event.target;
    if (!(picture instanceof HTMLImageElement) || waited.get(picture) === picture.src) return;
    // Whoever hides a missing picture hears of it when it is sure.
    event.stopPropagation();
    const { src } = picture;
    waited.set(picture, src);
    // Browsers draw a torn picture in its place. What lies behind it shows until a picture has come.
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
