import { useLayoutEffect, useRef } from "preact/hooks";

const step = 0.05;
const smallest = 0.2;

/**
 * Sets the CSS variable `--fit`, by which the style sheet multiplies the font size, to the largest factor from 0 to 1
 * at which the text fits. Runs again when `text` changes or the element is resized.
 */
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

/** Browsers round sizes, so a text may overflow by this many pixels. */
const slack = 1;

/**
 * Measures the lines themselves. The element's scroll size is wrong while they slide in, and ignores words that
 * overflow into the padding.
 */
function textFits(element: HTMLElement): boolean {
  // The other children are icons, and the invisible button for keyboard users.
  const lines = element.querySelector<HTMLElement>(":scope > :not(button, svg)")!;
  const room = element.clientHeight - Number.parseFloat(getComputedStyle(element).paddingBottom);
  return lines.offsetHeight <= room + slack && lines.scrollWidth <= lines.clientWidth + slack;
}
