import { type ComponentChild, render } from "preact";
import { useEffect } from "preact/hooks";

/**
 * The text is added this long after its live region. Screen readers ignore text that appears together with the region.
 */
const announceDelayMs = 100;
const removeAfterMs = 5000;

let region: HTMLElement | undefined;

function createLiveRegion(): HTMLElement {
  const element = document.body.appendChild(document.createElement("div"));
  element.className = "unseen";
  element.role = "status";
  // Lets screen readers read only the new line, not the whole region again.
  element.ariaAtomic = "false";
  return element;
}

export function announceToScreenReaders(content: ComponentChild): void {
  region ??= createLiveRegion();
  const line = document.createElement("p");
  render(content, line);
  setTimeout(() => region?.append(line), announceDelayMs);
  setTimeout(() => line.remove(), removeAfterMs);
}

export function useAnnouncement(key: unknown, content: ComponentChild): void {
  useEffect(() => {
    if (content) announceToScreenReaders(content);
  }, [key]);
}
