import { buildFeatures, courseFilesAddress } from "../config.ts";
import { type DownloadOptions, fetchWhole } from "./fetch-whole.ts";

/**
 * True for the course's pictures and recordings, such as "/block/12/sounds/sound5.mp3?4f2a81". The folder "assets" has
 * the app's own pictures.
 */
const isCourseMedia = (address: string) => /^\/(?!assets\/)[^?]+\.(mp3|jpg|png)(\?|$)/.test(address);

/**
 * Returns the address from which to load a file. Some builds contain no pictures and recordings, and load them from
 * another server.
 */
export function mediaAddress(address: string): string {
  return buildFeatures.loadsMediaFromWeb && isCourseMedia(address)
    ? courseFilesAddress + address.slice(1)
    : address;
}

/** Returns null if the file can't be loaded. */
export async function loadFile(address: string, options?: DownloadOptions): Promise<Blob | null> {
  const reply = await fetchWhole(mediaAddress(address), options).catch(() => null);
  return reply?.ok ? reply.blob() : null;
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
