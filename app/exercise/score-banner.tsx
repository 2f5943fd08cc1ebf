import { useMemo } from "preact/hooks";
import { Icon } from "../ui/icon.tsx";
import { Medal } from "../ui/medal.tsx";
import { awardOf } from "./award-labels.ts";
import type { ExerciseArea } from "./exercise-state.tsx";
import type { Run } from "./exercise-run.ts";
import "./score-banner.css";

export function ScoreBanner({ area }: { area: ExerciseArea }) {
  const showing = area.showing.value;
  if (!("run" in showing)) return null;
  return <RunStatus area={area} run={showing.run} />;
}

function RunStatus({ area, run }: { area: ExerciseArea; run: Run }) {
  // Reads the best score once per run. A finished run stores its own result before it shows, which would appear here
  // too early.
  const best = useMemo(() => area.bestScore(run.exercise), [area, run]);
  const award = awardOf(best);
  return (
    <div id="quizBanner">
      <span>
        <b id="questionNum">{Math.max(1, run.questionNumber.value)}</b> of{" "}
        <span id="numberOfQues">{run.questionCount}</span>
      </span>
      <span>
        <Icon name="close" size={16} />
        <i>Errors: </i>
        <b id="currentErrors">{run.tally.value.errors}</b>
      </span>
      <span>
        <Icon name="trophy" size={16} />
        <i>Score: </i>
        <b id="currentScore">{run.tally.value.score}</b>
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
