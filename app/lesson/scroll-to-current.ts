import { useEffect, useRef } from "preact/hooks";

/** Scrolls a list so that the current button is in the middle. Returns the ref for the scrolling element. */
export function useScrollToCurrent(current: unknown) {
  const scrolled = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const list = scrolled.current;
    const button = list?.querySelector<HTMLElement>('[aria-current="true"]');
    if (!list || !button) return;
    const place = button.getBoundingClientRect();
    const frame = list.getBoundingClientRect();
    list.scrollBy({
      left: place.left + place.width / 2 - (frame.left + frame.width / 2),
      top: place.top + place.height / 2 - (frame.top + frame.height / 2),
      behavior: "smooth",
    });
  }, [current]);
  return scrolled;
}
