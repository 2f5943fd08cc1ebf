import { courseLanguage, courseLanguageCode } from "../../../course/course-language.ts";
import { FormattedText } from "../../ui/formatted-text.tsx";
import { Sparks } from "../../ui/sparks.tsx";
import { YourTurnIcon } from "../slides/sentence-card.tsx";
import type { WelcomeExercise } from "./welcome-exercise.ts";
import "./welcome-exercise-view.css";

export function WelcomeExerciseView({ exercise }: { exercise: WelcomeExercise }) {
  const { word, choices, hasChosenWrong } = exercise;
  const phase = exercise.phase.value;
  const isAsked = phase === "choose" || phase === "known";
  return (
    <div class="first-word">
      <div class="tip-picture">
        {word.picture && <img src={word.picture} alt="" width={800} height={500} />}
        {phase === "known" && <Sparks />}
      </div>
      {isAsked ? (
        <div class="choices">
          {choices.map((choice) => (
            <button
              type="button"
              key={choice.fast}
              lang={courseLanguageCode}
              class={`quiet-button ${phase === "known" && choice === word ? "right" : ""}`}
              disabled={choice !== word && (hasChosenWrong.value || phase === "known")}
              onClick={() => exercise.choose(choice)}
            >
              <FormattedText text={choice.foreign} />
            </button>
          ))}
        </div>
      ) : (
        <p class="word">
          <strong lang={courseLanguageCode}>
            <FormattedText text={word.foreign} />
          </strong>
          <span>
            <FormattedText text={word.english} />
          </span>
          {phase === "say" && <YourTurnIcon />}
        </p>
      )}
      <p class="request" role="status">
        <Instruction exercise={exercise} />
      </p>
    </div>
  );
}

function Instruction({ exercise: { phase, word, hasChosenWrong } }: { exercise: WelcomeExercise }) {
  const english = <FormattedText text={word.english} />;
  switch (phase.value) {
    case "say":
      return <>Your turn: say it!</>;
    case "choose":
      return hasChosenWrong.value ? (
        <>Not that one. “{english}” is the other.</>
      ) : (
        <>Which one means “{english}”?</>
      );
    case "known":
      return <>Right! Your first {courseLanguage} is yours to keep.</>;
    default:
      return <>Listen ...</>;
  }
}
