import { IconButton } from "../../ui/icon-button.tsx";
import type { LessonPageState } from "../lesson-page-state.ts";
import "./playback-controls.css";

export function PlaybackControls({ page }: { page: LessonPageState }) {
  const { previous, next } = page.arrows.value;
  const isPaused = page.paused.value;
  // Highlights "Next" after the step's last recording. Learners who have already repeated the sentence needn't wait for
  // the next step.
  const isNextHighlighted = page.playback.wait.value?.isLast && !isPaused;
  return (
    <footer class="transport arrowControl">
      <ProgressBar page={page} />
      <IconButton
        icon="back"
        size={28}
        class="leftArrow"
        label="Previous"
        disabled={!previous}
        onClick={() => page.previousStep("arrow")}
      />
      <IconButton
        icon={isPaused ? "play" : "pause"}
        size={30}
        id="pauseBtn"
        data-switch
        label={isPaused ? "Play" : "Pause"}
        data-label="Play / pause"
        onClick={page.togglePause}
      />
      <IconButton
        icon="next"
        size={28}
        class={`rightArrow ${isNextHighlighted ? "said" : ""}`}
        label="Next"
        disabled={!next}
        onClick={() => page.nextStep("arrow")}
      />
    </footer>
  );
}

function ProgressBar({ page }: { page: LessonPageState }) {
  const wait = page.playback.wait.value;
  const isShown = page.settings.isProgressShown.value;
  return (
    <button
      type="button"
      class={`timerMeter ${isShown ? "" : "dimmed"}`}
      tabIndex={-1}
      title={isShown ? "Hide Progress Bar" : "Show Progress Bar"}
      onClick={page.settings.tapProgressBar}
    >
      <span
        // A new key makes a new element, which restarts the bar's animation.
        key={wait?.number ?? "full"}
        class={`timerSpan ${wait ? "fills" : ""}`}
        style={{
          animationDelay: `${wait?.beginsInMs ?? 0}ms`,
          animationDuration: `${wait?.fillsInMs ?? 0}ms`,
          animationPlayState: page.paused.value ? "paused" : "running",
        }}
      />
    </button>
  );
}
