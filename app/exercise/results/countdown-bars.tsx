import { Icon } from "../../ui/icon.tsx";
import "./countdown-bars.css";
import type { ExerciseRun } from "../exercise-run.ts";

export function PointsCountdown({ run }: { run: ExerciseRun }) {
  const isTimed = run.isPointsCountdownOn.value;
  const countdown = run.countdown.value;
  const points = run.pointsOnOffer.value;
  return (
    <button
      type="button"
      id="quizTimer"
      class={`countdown ${isTimed ? (countdown?.state ?? "full") : "hideIt"}`}
      aria-pressed={isTimed}
      aria-label={`Countdown. A right answer earns ${points} points`}
      onClick={() => run.togglePointsCountdown()}
    >
      <TimeLeft run={run} />
      <b key={points} id="quizScoreImg">
        <Icon name={isTimed ? "clock" : "clockOff"} size={16} />
        {points}
      </b>
    </button>
  );
}

export function TimeLimitBar({ run }: { run: ExerciseRun }) {
  const countdown = run.countdown.value;
  return (
    <div id="quizTimer2" class={`countdown ${countdown?.state ?? "full"}`}>
      <TimeLeft run={run} />
      <Icon name="clock" size={18} />
    </div>
  );
}

function TimeLeft({ run }: { run: ExerciseRun }) {
  const { ms = 0, passedMs = 0 } = run.countdown.value ?? {};
  return (
    <span
      // Starts the animation again for each question, and when the countdown goes on after a pause.
      key={`${run.questionNumber.value} ${passedMs}`}
      class="left"
      style={{
        animationDuration: `${ms}ms`,
        animationDelay: `${-passedMs}ms`,
        ...(run.page.paused.value && { animationPlayState: "paused" }),
      }}
    />
  );
}
