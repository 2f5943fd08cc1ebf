import { useMemo } from "preact/hooks";
import { Icon } from "../../ui/icon.tsx";
import { Medal } from "../../ui/medal.tsx";
import type { ExerciseAreaState } from "../exercise-area-state.tsx";
import type { ExerciseRun } from "../exercise-run.ts";
import { medalWithLabels } from "./medal-labels.ts";
import "./score-banner.css";

export function ScoreBanner({ state }: { state: ExerciseAreaState }) {
  const view = state.view.value;
  if (!("run" in view)) return null;
  // The new key makes a new element, which reads the best score again for the results.
  return <RunStatus key={view.name} state={state} run={view.run} />;
}

function RunStatus({ state, run }: { state: ExerciseAreaState; run: ExerciseRun }) {
  // Doesn't read the best score again during the run. The run stores its own result before the results appear, and that
  // result would show here as the best score.
  const best = useMemo(() => state.bestScore(run.exercise), [state, run]);
  const award = medalWithLabels(best);
  return (
    <div id="quizBanner">
      <span>
        <b id="questionNum">{Math.max(1, run.questionNumber.value)}</b> of{" "}
        <span id="numberOfQues">{run.questionCount}</span>
      </span>
      <span>
        <Icon name="close" size={16} />
        <i>Errors: </i>
        <b id="currentErrors">{run.scoreSoFar.value.errors}</b>
      </span>
      <span>
        <Icon name="trophy" size={16} />
        <i>Score: </i>
        <b id="currentScore">{run.scoreSoFar.value.score}</b>
      </span>
      {best !== null && (
        <>
          <span id="quizBannerItem2">
            <i>Best: </i>
            <b id="bestScore">{best ? `${best}%` : "None"}</b>
          </span>
          <span id="quizBannerItem3">
            <i>Won: </i>
            <b id="bestMedal">{award.word}</b>
            {award.medal && <Medal kind={award.medal} size={20} />}
          </span>
        </>
      )}
    </div>
  );
}
