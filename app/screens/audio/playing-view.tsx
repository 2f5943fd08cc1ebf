import { useEffect, useRef } from "preact/hooks";
import { Icon } from "../../ui/icon.tsx";
import { tapOrClick } from "../../ui/tap-or-click.ts";
import type { AudioScreen } from "./audio-screen.ts";
import "./playing-view.css";

/**
 * Returns the length of the swipe that stops playback. It is long, so that a phone in a pocket doesn't stop by
 * accident.
 */
const stopSwipePixels = () => Math.min(400, 0.7 * innerHeight);

/**
 * Whether the learner touched a phone or tablet, which can happen by accident in a pocket. False for laptops with a
 * touch screen.
 */
const isOnPhone = (pointerType: string) => pointerType === "touch" && matchMedia("(pointer: coarse)").matches;

export function PlayingView({ screen }: { screen: AudioScreen }) {
  const touchStart = useRef<{ x: number; y: number } | null>(null);
  const isStopSwipe = ({ clientX, clientY }: PointerEvent) => {
    const from = touchStart.current;
    return from !== null && Math.hypot(clientX - from.x, clientY - from.y) > stopSwipePixels();
  };
  const stopButton = useRef<HTMLButtonElement>(null);
  // Focuses the stop button, so that the key that started the conversation also stops it.
  useEffect(() => stopButton.current?.focus(), []);
  return (
    <div
      class="playing"
      onPointerDown={({ pointerType, clientX, clientY }) => {
        touchStart.current = isOnPhone(pointerType) ? { x: clientX, y: clientY } : null;
      }}
      onPointerUp={(event) => isStopSwipe(event) && screen.stopAtLine()}
    >
      <button
        ref={stopButton}
        type="button"
        id="swipeTip"
        // Stops after a click, but not after a tap on a phone, where stopping takes a swipe. Clicks by
        // keyboard or screen reader have a `detail` of 0.
        onClick={({ detail }) => (!touchStart.current || detail === 0) && screen.stopAtLine()}
      >
        <span class="stop-hint">
          <Icon name="headphones" size={56} />
          {tapOrClick === "tap" ? "Swipe up the whole screen to stop" : "Click anywhere to stop"}
        </span>
      </button>
      {screen.player.isPaused ? (
        <button type="button" id="goOnBtn" class="button" onClick={screen.player.resume}>
          <Icon name="play" />
          Go on
        </button>
      ) : (
        screen.playback.isLoading.value && <p role="status">Getting the recordings...</p>
      )}
      <button
        type="button"
        id="pbWrap"
        // Hidden from screen readers, because they can't point at a line.
        aria-hidden="true"
        tabIndex={-1}
        onPointerUp={(event) => {
          if (isStopSwipe(event)) return;
          const { clientX, currentTarget, pointerType } = event;
          const { left, width } = currentTarget.firstElementChild!.getBoundingClientRect();
          screen.jumpToLine((clientX - left) / width, isOnPhone(pointerType));
        }}
      >
        <span id="progressBar" style={`--heard: ${100 * screen.heardShare.value}%`}>
          {Array.from({ length: screen.lines.value }, (_, line) => (
            <span key={line} class="pbs" />
          ))}
        </span>
      </button>
    </div>
  );
}
