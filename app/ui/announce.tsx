import { type ComponentChild, render } from "preact";
import { useEffect } from "preact/hooks";

/** A screen reader notices only what comes into a region that stood there before. */
const announceDelayMs = 100;
const removeAfterMs = 5000;

let region: HTMLElement | undefined;

function openRegion(): HTMLElement {
  const element = document.body.appendChild(document.createElement("div"));
  element.className = "unseen";
  element.role = "status";
  // Each line is read by itself, once.
  element.ariaAtomic = "false";
  return element;
}

/** Has screen readers say what comes by itself, once they have finished what they are saying. */
export function announce(content: ComponentChild): void {
  region ??= openRegion();
  const line = document.createElement("p");
  render(content, line);
  setTimeout(() => region?.append(line), announceDelayMs);
  setTimeout(() => line.remove(), removeAfterMs);
}

/** Announces a content whenever its key changes. */
export function useAnnounced(key: unknown, content: ComponentChild): void {
  useEffect(() => {
    if (content) announce(content);
  }, [key]);
}
