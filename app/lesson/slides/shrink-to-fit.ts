import { useLayoutEffect, useRef } from "preact/hooks";

const step = 0.05;
const smallest = 0.2;

/** Shrinks a text until it fits its element, by setting the CSS variable `--fit`, a factor of the font size. */
export function useShrinkToFit<Frame extends HTMLElement = HTMLDivElement>(text: string) {
  const frame = useRef<Frame>(null);
  useLayoutEffect(() => {
    const element = frame.current!;
    let fittedTo = "";
    const stepDown = () => {
      const room = `${element.clientWidth} ${element.clientHeight}`;
      if (room === fittedTo) return;
      fittedTo = room;
      for (let size = 1; size > smallest; size -= step) {
        element.style.setProperty("--fit", size.toFixed(2));
        if (textFits(element)) return;
      }
    };
    stepDown();
    const resized = new ResizeObserver(stepDown);
    resized.observe(element);
    return () => resized.disconnect();
  }, [text]);
  return frame;
}

/** How many pixels a text may overflow and still fit, because browsers round sizes. */
const slack = 1;

/**
 * Measures the lines of text, not the element's scroll size. That size is wrong while the lines slide in, and misses
 * words that overflow into the padding.
 */
function textFits(element: HTMLElement): boolean {
  const lines = element.querySelector<HTMLElement>(":scope > :not(button, svg)")!;
  const { paddingTop, paddingBottom } = getComputedStyle(element);
  const room = element.clientHeight - Number.parseFloat(paddingTop) - Number.parseFloat(paddingBottom);
  return lines.offsetHeight <= room + slack && lines.scrollWidth <= lines.clientWidth + slack;
}
