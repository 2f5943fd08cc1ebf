import { useLayoutEffect, useRef } from "preact/hooks";

const step = 0.05;
const smallest = 0.2;

/**
 * Steps the letters in an element down until it holds them. Its style sheet gives their largest size, and multiplies
 * it with `--fit`. What its lines say is named too: another text is fitted anew.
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

/** Lines end between two pixels, below and beside. */
const slack = 1;

/** Its lines tell: while they come in from below, and beside a word that runs into the padding, the element can't. */
function textFits(element: HTMLElement): boolean {
  // Signs and the button for keys may stand on either side of them.
  const lines = element.querySelector<HTMLElement>(":scope > :not(button, svg)")!;
  const room = element.clientHeight - Number.parseFloat(getComputedStyle(element).paddingBottom);
  return lines.offsetHeight <= room + slack && lines.scrollWidth <= lines.clientWidth + slack;
}
