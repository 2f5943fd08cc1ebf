/*
 * Shows a run from its "Get ready" screen to its last question. Everything is read from the
 * signals of the run, so an answer or a new question redraws it without any call from here. The
 * question renders itself through `renderQuestion`, and around it stand the progress, the
 * countdowns, the mark and the change of points.
 */
import { useLayoutEffect, useRef } from "preact/hooks";
import { mediaAddress } from "../platform/file-loader.ts";
import { Icon } from "../ui/icon.tsx";
import { isExerciseRunning } from "../ui/overlay.tsx";
import { useAnnouncement } from "../ui/screen-reader-announcement.tsx";
import type { ExerciseRun } from "./exercise-run.ts";
import { PointsCountdown, TimeLimitBar } from "./results/countdown-bars.tsx";
import "./exercise-run-view.css";
import { ExerciseIcon } from "./exercise-icon.tsx";

export function ExerciseRunView({ run }: { run: ExerciseRun }) {
  // The shared flag follows the life of this component: leaving the run in any way unmounts it,
  // and the cleanup resets the flag.
  useLayoutEffect(() => {
    isExerciseRunning.value = true;
    return () => {
      isExerciseRunning.value = false;
    };
  }, []);
  // Questions count from 1, so 0 means that the first hasn't begun.
  const number = run.questionNumber.value;
  // Called before the early return, because hooks must run in the same order on every render.
  useAnnouncement(number === 0, number === 0 && "Get ready");
  if (number === 0) {
    return (
      <div id="quizStart">
        <ExerciseIcon name={run.exercise.icon} size={120} />
        <Prefetch {...run.filesToPrefetch} />
      </div>
    );
  }
  // The current question counts only once it is answered. In question 3 of 10 the bar stands at
  // 0.2, and after the answer at 0.3.
  const answered = number - (run.answered.value ? 0 : 1);
  return (
    // Alternates the class, so that the entrance animation starts again with every question.
    <div id="quizItself" class={number % 2 ? "odd" : "even"}>
      <div class="progress" aria-hidden="true">
        <span style={{ transform: `scaleX(${answered / run.questionCount})` }} />
      </div>
      {run.exercise.hasPointsCountdown && <PointsCountdown run={run} />}
      {run.countdown.value?.kind === "limit" && <TimeLimitBar run={run} />}
      <Verdict run={run} />
      <div class="question">{run.renderQuestion.value()}</div>
      <Prefetch {...run.filesToPrefetch} />
      <Mark run={run} />
      <PointsChange points={run.scoreSoFar.value.score} />
      {run.recordings.isLoading.value && (
        <p class="recording-loads" role="status">
          <Icon name="speaker" size={18} /> LOADING...
        </p>
      )}
    </div>
  );
}

function Prefetch({ recording, pictures }: ExerciseRun["filesToPrefetch"]) {
  return (
    <>
      {[recording, ...pictures].map((address) => (
        <link key={address} rel="prefetch" href={mediaAddress(address)} />
      ))}
    </>
  );
}

/** Announces to screen readers whether an answer was right. Rendered before the question, so that it is read first. */
function Verdict({ run }: { run: ExerciseRun }) {
  // Empty until there is a mark; then the key and the text below are empty as well.
  const mark = run.mark.value;
  // Only a changed key announces the text again. The number of errors changes it, so that a second wrong try isn't
  // silent.
  const verdict = mark === "right" && run.isAnswerShown ? "Let's continue" : mark && verdicts[mark];
  // A second wrong try changes the key from, say, "wrong 1" to "wrong 2".
  useAnnouncement(mark && `${mark} ${run.scoreSoFar.value.errors}`, verdict);
  return null;
}

const verdicts = { right: "Right", half: "Half right", wrong: "Wrong" };

/**
 * A half right answer shares the check mark and the id of a right one; only its class differs.
 */
function Mark({ run }: { run: ExerciseRun }) {
  const mark = run.mark.value;
  if (!mark) return null;
  const isWrong = mark === "wrong";
  const icon = { right: "check", half: "check", wrong: "close" } as const;
  return (
    <span id={isWrong ? "wrongAnswer" : "goodAnswer"} class={`mark ${mark}`}>
      <Icon name={icon[mark]} size={72} />
    </span>
  );
}

/**
 * Shows by how much the score last changed. From 10 to 15 it shows +5, and the new `id`, used as
 * key, creates a new element even if the next change is +5 again.
 */
function PointsChange({ points }: { points: number }) {
  const last = useRef({ points, change: 0, id: 0 });
  // A ref is enough, since the comparison happens while rendering. Renders with an unchanged score
  // keep the last change.
  if (last.current.points !== points) {
    last.current = { points, change: points - last.current.points, id: last.current.id + 1 };
  }
  const { change, id } = last.current;
  // Still 0 until the score first differs from the one at mounting.
  if (change === 0) return null;
  return (
    <span
      key={id}
      id={change > 0 ? "goodAnswerPic" : "wrongAnswerPic"}
      class={`points-change ${change > 0 ? "won" : "lost"}`}
    >
      {change > 0 ? `+${change}` : `−${-change}`}
    </span>
  );
}
