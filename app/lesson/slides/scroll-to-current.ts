import { useEffect, useRef } from "preact/hooks";

/** Scrolls a list so that the current button is in the middle. Returns the ref for the scrolling element. */
export function useScrollToCurrent(current: unknown) {
  const scrolled = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const list = scrolled.current;
    const button = list?.querySelector<HTMLElement>('[aria-current="true"]');
    if (!list || !button) return;
    const buttonBox = button.getBoundingClientRect();
    const listBox = list.getBoundingClientRect();
    list.scrollBy({
      left: buttonBox.left + buttonBox.width / 2 - (listBox.left + listBox.width / 2),
      top: buttonBox.top + buttonBox.height / 2 - (listBox.top + listBox.height / 2),
      behavior: "smooth",
    });
  }, [current]);
  return scrolled;
}
