import { type ComponentChild, render } from "preact";
import { useEffect } from "preact/hooks";

/** Screen readers ignore text that is inserted together with its live region, so the text follows after this delay. */
const announceDelayMs = 100;
const removeAfterMs = 5000;

let region: HTMLElement | undefined;

function createLiveRegion(): HTMLElement {
  const element = document.body.appendChild(document.createElement("div"));
  element.className = "unseen";
  element.role = "status";
  // Reads only the new line, not the whole region again.
  element.ariaAtomic = "false";
  return element;
}

/** Lets screen readers say something that appeared by itself, after they have finished their current sentence. */
export function announce(content: ComponentChild): void {
  region ??= createLiveRegion();
  const line = document.createElement("p");
  render(content, line);
  setTimeout(() => region?.append(line), announceDelayMs);
  setTimeout(() => line.remove(), removeAfterMs);
}

export function useAnnouncement(key: unknown, content: ComponentChild): void {
  useEffect(() => {
    if (content) announce(content);
  }, [key]);
}
