import { useEffect, useRef } from "preact/hooks";
import { Icon } from "../../ui/icon.tsx";
import type { AudioCourse } from "./audio-course.ts";
import "./playing.css";

/** A phone in a pocket is touched all the time: only a long swipe stops it. One on its side is lower than that. */
const stopSwipe = () => Math.min(400, 0.7 * innerHeight);

/** A finger on a laptop's screen is as good as a mouse: no laptop lies in a pocket. */
const isOnPhone = (pointerType: string) => pointerType === "touch" && matchMedia("(pointer: coarse)").matches;

/** What shows while a conversation plays: a way to stop, and how far it is. */
export function Playing({ course }: { course: AudioCourse }) {
  const touched = useRef<{ x: number; y: number } | null>(null);
  const stopButton = useRef<HTMLButtonElement>(null);
  // The button that started the conversation is gone; its key stops it again.
  useEffect(() => stopButton.current?.focus(), []);
  return (
    <div class="playing">
      <button
        ref={stopButton}
        type="button"
        id="swipeTip"
        onPointerDown={({ pointerType, clientX, clientY, pointerId, currentTarget }) => {
          touched.current = isOnPhone(pointerType) ? { x: clientX, y: clientY } : null;
          currentTarget.setPointerCapture(pointerId);
        }}
        onPointerUp={({ clientX, clientY }) => {
          const from = touched.current;
          if (from && Math.hypot(clientX - from.x, clientY - from.y) > stopSwipe()) course.backAudio();
        }}
        // Without a detail it comes from a key or a screen reader.
        onClick={({ detail }) => (!touched.current || detail === 0) && course.backAudio()}
      >
        <span class="stop-hint">
          <Icon name="headphones" size={56} />
          <span class="for-touch">Swipe up the whole screen to stop</span>
          <span class="for-mouse">Click anywhere to stop</span>
        </span>
      </button>
      {course.player.isPaused ? (
        <button type="button" id="goOnBtn" class="button" onClick={course.player.goOn}>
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
        onPointerUp={({ clientX, currentTarget, pointerType }) => {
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
