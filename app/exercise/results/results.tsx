import type { ExerciseGrade, ExerciseResult } from "../../lesson/lesson-definition.ts";
import { exerciseMedalLimits } from "../../progress/scores.ts";
import { Icon } from "../../ui/icon.tsx";
import { Medal } from "../../ui/medal.tsx";
import { useAnnouncement } from "../../ui/screen-reader-announcement.tsx";
import { Sparks } from "../../ui/sparks.tsx";
import type { ExerciseAreaState } from "../exercise-area-state.tsx";
import type { ExerciseRun } from "../exercise-run.ts";
import { encouragementFor } from "./medal-labels.ts";
import "./results.css";

const titles = {
  fluency: ["Awesome! You\u00a0got\u00a0a\u00a0perfect\u00a0score!", "Fluency\u00a0Award"],
  gold: ["Great! You\u00a0won\u00a0an\u00a0award!", "Gold\u00a0Medal"],
  silver: ["Good! You\u00a0won\u00a0an\u00a0award!", "Silver\u00a0Medal"],
  bronze: ["Good! You\u00a0won\u00a0an\u00a0award!", "Bronze\u00a0Medal"],
};

interface ResultsProps {
  state: ExerciseAreaState;
  run: ExerciseRun;
  result: ExerciseResult;
  grade: ExerciseGrade;
}

export function Results({ state, run: { exercise }, result, grade }: ResultsProps) {
  const { percent, medal } = grade;
  const { errors, isRevision, missed } = result;
  const badge = encouragementFor(percent);
  const raisesEasier = grade.raisesEasier && exercise !== state.set.exercises[0];
  useAnnouncement(
    result,
    <>
      {!isRevision && (medal ? titles[medal].join(" ") : badge)} {percent}%. {result.score} of{" "}
      {result.maxScore} points, {errors} {errors === 1 ? "error" : "errors"}.{" "}
      {grade.isBest && "New best score! "}
      {raisesEasier && "Easier exercises raised too."}
    </>,
  );
  return (
    <div id="quizDone" class={medal ?? "no-medal"}>
      {(grade.isBest || raisesEasier) && (
        <div class="news">
          {grade.isBest && (
            <p id="newHighScore">
              <Icon name="trophy" size={20} /> New best score!
            </p>
          )}
          {raisesEasier && (
            <p id="newScoreUpdate">
              <Icon name="check" size={18} /> Easier exercises raised too
            </p>
          )}
        </div>
      )}
      <div id="quizDoneImg">
        <Ring percent={percent} />
        {medal ? <Medal kind={medal} size={104} /> : <Icon name="trophy" size={72} />}
        {medal && <Sparks />}
      </div>
      {badge && !isRevision && <p class="small-badge">{badge}</p>}
      <Title {...grade} isRevision={isRevision} />
      <Scores percent={percent} result={result} />
      {exercise.rewardsSpeed && result.lostPointsToTime && percent < 100 && state.isPointsCountdownOn && (
        <p id="quizDoneSentence">Improve&nbsp;your&nbsp;time&nbsp;to get&nbsp;a&nbsp;better&nbsp;score.</p>
      )}
      <div class="ways-on">
        <button type="button" id="quizDoneContinue" class="button" onClick={() => state.toggleMenu()}>
          CONTINUE
        </button>
        {grade.offersRevision && (
          <div id="practiceErrors">
            <button type="button" class="quiet-button" onClick={() => state.revise()}>
              <Icon name="repeat" size={20} />
              {isRevision ? "Retry error questions" : `Take Missed Questions (${missed.length})`}
            </button>
            {state.canAddCards(result) && <CardsButton state={state} result={result} />}
          </div>
        )}
      </div>
    </div>
  );
}

function Scores({ percent, result }: { percent: number; result: ExerciseResult }) {
  return (
    <dl>
      <div>
        <dt class="unseen">Result</dt>
        <dd>
          <b id="quizPercentFinal">{percent}</b>%
        </dd>
      </div>
      <div id="quizDonePts">
        <dt class="unseen">Points</dt>
        <dd>
          <b id="finalScore">{result.score}</b> / <span id="totalScore">{result.maxScore}</span>
        </dd>
      </div>
      <div>
        <dt class="unseen">Errors</dt>
        <dd>
          <b id="errorNum">{result.errors}</b>
          <span id="errorDiv">{result.errors === 1 ? " Error" : " Errors"}</span>
        </dd>
      </div>
    </dl>
  );
}

function Title({ medal, isRevision }: ExerciseGrade & { isRevision: boolean }) {
  if (isRevision) {
    return (
      <div id="quizDoneTitle">
        <h2>Here is your revised error result.</h2>
        <p>
          NOTE: This doesn't update your progress, it only allows you to practice. Take the full exercise
          again to update your progress.
        </p>
      </div>
    );
  }
  if (!medal) {
    return (
      <div id="quizDoneTitle">
        <h2>Oops! Better&nbsp;luck&nbsp;next&nbsp;time!</h2>
        <p>Get {exerciseMedalLimits.bronze}% or higher to get an award.</p>
      </div>
    );
  }
  const [title, award] = titles[medal];
  return (
    <div id="quizDoneTitle">
      <h2>{title}</h2>
      <p class="yellowText">{award}</p>
    </div>
  );
}

const addedText = "Added to your flash cards";

function CardsButton({ state, result }: Pick<ResultsProps, "state" | "result">) {
  const added = state.cardsAdded.value;
  useAnnouncement(added, added && addedText);
  return (
    <>
      <button
        type="button"
        class="quiet-button addQuizFlash"
        disabled={added}
        onClick={() => state.addMissedToCards(result)}
      >
        <Icon name={added ? "check" : "addCard"} size={20} />
        {added ? addedText : "Add Errors to Flash Cards"}
      </button>
      {added && (
        <span id="flashNotice" class="card-notice">
          {addedText}
        </span>
      )}
    </>
  );
}

function Ring({ percent }: { percent: number }) {
  const part = Math.min(100, Math.max(0, percent));
  return (
    <svg class="ring" viewBox="0 0 120 120" aria-hidden="true">
      <circle cx="60" cy="60" r="54" />
      {part > 0 && (
        <circle class="reached" cx="60" cy="60" r="54" pathLength={100} stroke-dasharray={`${part} 100`} />
      )}
    </svg>
  );
}
