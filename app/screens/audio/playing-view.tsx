import { useEffect, useRef } from "preact/hooks";
import { Icon } from "../../ui/icon.tsx";
import { tapOrClick } from "../../ui/tap-or-click.ts";
import type { AudioCourse } from "./audio-course.ts";
import "./playing-view.css";

/**
 * How many pixels a swipe must be long to stop playback. It is long, so that a phone in a pocket doesn't
 * stop by accident, but never longer than a low screen allows.
 */
const stopSwipeLength = () => Math.min(400, 0.7 * innerHeight);

/**
 * Whether the pointer is a finger on a phone. Touch screens of laptops are treated like a mouse, because no
 * laptop is carried in a pocket.
 */
const isOnPhone = (pointerType: string) => pointerType === "touch" && matchMedia("(pointer: coarse)").matches;

export function PlayingView({ course }: { course: AudioCourse }) {
  /** Where the current touch began. */
  const touched = useRef<{ x: number; y: number } | null>(null);
  const isStopSwipe = ({ clientX, clientY }: PointerEvent) => {
    const from = touched.current;
    return from !== null && Math.hypot(clientX - from.x, clientY - from.y) > stopSwipeLength();
  };
  const stopButton = useRef<HTMLButtonElement>(null);
  // Focuses the stop button, so that the key that started the conversation also stops it.
  useEffect(() => stopButton.current?.focus(), []);
  return (
    <div
      class="playing"
      onPointerDown={({ pointerType, clientX, clientY }) => {
        touched.current = isOnPhone(pointerType) ? { x: clientX, y: clientY } : null;
      }}
      onPointerUp={(event) => isStopSwipe(event) && course.stopAtLine()}
    >
      <button
        ref={stopButton}
        type="button"
        id="swipeTip"
        // Stops after a click, but not after a tap on a phone, where stopping takes a swipe. Clicks by
        // keyboard or screen reader have a `detail` of 0.
        onClick={({ detail }) => (!touched.current || detail === 0) && course.stopAtLine()}
      >
        <span class="stop-hint">
          <Icon name="headphones" size={56} />
          {tapOrClick === "tap" ? "Swipe up the whole screen to stop" : "Click anywhere to stop"}
        </span>
      </button>
      {course.player.isPaused ? (
        <button type="button" id="goOnBtn" class="button" onClick={course.player.resume}>
          <Icon name="play" />
          Go on
        </button>
      ) : (
        course.playback.isWaiting.value && <p role="status">Getting the recordings...</p>
      )}
      <button
        type="button"
        id="pbWrap"
        aria-label="Go to another line"
        tabIndex={-1}
        onPointerUp={(event) => {
          if (isStopSwipe(event)) return;
          const { clientX, currentTarget, pointerType } = event;
          const { left, width } = currentTarget.firstElementChild!.getBoundingClientRect();
          course.jumpToLine((clientX - left) / width, isOnPhone(pointerType));
        }}
      >
        <span id="progressBar" style={`--heard: ${100 * course.heard.value}%`}>
          {Array.from({ length: course.lines.value }, (_, line) => (
            <span key={line} class="pbs" />
          ))}
        </span>
      </button>
    </div>
  );
}
