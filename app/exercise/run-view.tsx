import { useLayoutEffect, useRef } from "preact/hooks";
import { mediaAddress } from "../platform/file-loader.ts";
import { Icon } from "../ui/icon.tsx";
import { isExerciseRunning } from "../ui/overlay.tsx";
import { useAnnouncement } from "../ui/screen-reader-announcement.tsx";
import type { Run } from "./run.ts";
import { PointsBar, TimeLimitBar } from "./timer-bars.tsx";
import "./run-view.css";
import { ExerciseIcon } from "./exercise-icon.tsx";

/** Shows an exercise run: first a moment to get ready, then one question after another. */
export function RunView({ run }: { run: Run }) {
  useLayoutEffect(() => {
    isExerciseRunning.value = true;
    return () => {
      isExerciseRunning.value = false;
    };
  }, []);
  const number = run.questionNumber.value;
  useAnnouncement(number === 0, number === 0 && "Get ready");
  if (number === 0) {
    return (
      <div id="quizStart">
        <ExerciseIcon name={run.exercise.icon} size={120} />
        <Prefetch {...run.filesToPrefetch} />
      </div>
    );
  }
  const answered = number - (run.answered.value ? 0 : 1);
  return (
    // Alternates the class, so that the entrance animation starts again with every question.
    <div id="quizItself" class={number % 2 ? "odd" : "even"}>
      <div class="progress" aria-hidden="true">
        <span style={{ transform: `scaleX(${answered / run.questionCount})` }} />
      </div>
      {run.exercise.pointsFall && <PointsBar run={run} />}
      {run.countdown.value?.kind === "limit" && <TimeLimitBar run={run} />}
      <Verdict run={run} />
      <div class="question">{run.renderQuestion.value()}</div>
      <Prefetch {...run.filesToPrefetch} />
      <Mark run={run} />
      <PointsChange points={run.tally.value.score} />
      {run.recordings.isLoading.value && (
        <p class="recording-loads" role="status">
          <Icon name="speaker" size={18} /> LOADING...
        </p>
      )}
    </div>
  );
}

/** Tells the browser to prefetch files, so that the next question appears without delay. */
function Prefetch({ recording, pictures }: Run["filesToPrefetch"]) {
  return (
    <>
      {[recording, ...pictures].map((path) => (
        <link key={path} rel="prefetch" href={mediaAddress(path)} />
      ))}
    </>
  );
}

/**
 * Announces to screen readers whether an answer was right. It is rendered before the question, so it is also read
 * first.
 */
function Verdict({ run }: { run: Run }) {
  const mark = run.mark.value;
  // Announces every wrong try, even if the last mark is still visible: the number of errors makes each announcement a
  // new one.
  useAnnouncement(mark && `${mark} ${run.tally.value.errors}`, mark && verdicts[mark]);
  return null;
}

const verdicts = { right: "Right", half: "Half right", wrong: "Wrong" };

function Mark({ run }: { run: Run }) {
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

/** Shows the points just won or lost, rising from the score. */
function PointsChange({ points }: { points: number }) {
  const last = useRef({ points, change: 0, id: 0 });
  if (last.current.points !== points) {
    last.current = { points, change: points - last.current.points, id: last.current.id + 1 };
  }
  const { change, id } = last.current;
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
