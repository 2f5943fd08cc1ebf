import type { ComponentChildren } from "preact";
import { useRef } from "preact/hooks";
import { mediaAddress } from "../../platform/file-loader.ts";
import type { LessonPage, Step } from "../lesson-definition.ts";
import { enabledArrows } from "./step-navigation.ts";
import { allowedDragOffset, isPictureTap, swipeDirection } from "./swipe.ts";
import "./picture-slider.css";
import "./whole-picture.css";

const tapDelayMs = 200;

interface Layer {
  id: number;
  picture: string;
  comes: "next" | "previous" | "jump";
}

export function PictureSlider({ page, children }: { page: LessonPage; children?: ComponentChildren }) {
  const { steps } = page.lesson;
  const index = page.step.value;
  const picture = steps[index]?.picture;
  const layers = useRef<Layer[]>([]);
  const last = layers.current.at(-1);
  if (picture && picture !== last?.picture) {
    const layer: Layer = { id: (last?.id ?? 0) + 1, picture, comes: page.lastMove.peek() };
    layers.current = last ? [last, layer] : [layer];
  }
  const front = layers.current.at(-1);
  return (
    <div class="shinyPicture">
      <div class="picture-frame whole-picture" {...usePictureGestures(page)}>
        {layers.current.map((layer) => (
          <img
            key={layer.id}
            class={layer === front ? `mainPic1 front comes-${layer.comes}` : `mainPic2 gone-${front?.comes}`}
            src={layer.picture}
            style={`--itself: url(${mediaAddress(layer.picture)})`}
            alt=""
            draggable={false}
            decoding="sync"
          />
        ))}
        {nearbyPictures(steps, index).map((nearby) => (
          <img key={nearby} class="nearby" src={nearby} alt="" />
        ))}
      </div>
      {children}
    </div>
  );
}

/**
 * Returns the nearest other pictures before and after the current step. They are rendered invisibly, so that they can
 * slide in without a delay.
 */
function nearbyPictures(steps: readonly Step[], index: number): string[] {
  const isOther = (step: Step) => step.picture !== undefined && step.picture !== steps[index]?.picture;
  const nearby = [steps.slice(index).find(isOther), steps.slice(0, index).findLast(isOther)];
  return [...new Set(nearby.flatMap((step) => step?.picture ?? []))];
}

function usePictureGestures(page: LessonPage) {
  const start = useRef<number | null>(null);
  const follow = (event: PointerEvent, offset: number) => {
    const frame = event.currentTarget as HTMLElement;
    const front = frame.querySelector<HTMLElement>(".front");
    // In verb-ending lessons, the picture stays where it is, because it belongs to a whole table.
    if (!front || page.lesson.teachesEndings) return;
    frame.classList.toggle("dragged", offset !== 0);
    front.style.translate = offset ? `${offset}px` : "";
    front.style.opacity = offset ? String(1 - (Math.abs(offset) / 100) ** 5) : "";
  };
  const offsetAt = (event: PointerEvent) =>
    allowedDragOffset(
      event.clientX - start.current!,
      enabledArrows(page.lesson.steps, page.step.peek(), "swipe"),
    );
  const tap = () => {
    // A tap takes effect after a short delay. Ignores it if the lesson has ended by then.
    if (page.view.peek() !== "lesson") return;
    if (page.lesson.steps[page.step.peek()]?.tapAdvances) page.nextStep();
    else page.togglePause();
  };
  return {
    onPointerDown(event: PointerEvent) {
      if (event.button !== 0) return;
      start.current = event.clientX;
      (event.currentTarget as HTMLElement).setPointerCapture(event.pointerId);
    },
    onPointerMove(event: PointerEvent) {
      if (start.current !== null) follow(event, offsetAt(event));
    },
    onPointerUp(event: PointerEvent) {
      if (start.current === null) return;
      const swipe = swipeDirection(offsetAt(event));
      const isTap = isPictureTap(event.clientX - start.current, event.clientX, innerWidth);
      start.current = null;
      follow(event, 0);
      if (swipe === "next") page.nextStep("swipe");
      else if (swipe === "previous") page.previousStep("swipe");
      else if (isTap) {
        page.scope.after("tap", tapDelayMs, tap);
        // Only the newer of two quick presses counts, for example one on "Next".
        addEventListener("pointerdown", () => page.scope.cancel("tap"), { once: true });
      }
    },
    onPointerCancel(event: PointerEvent) {
      start.current = null;
      follow(event, 0);
    },
  };
}
