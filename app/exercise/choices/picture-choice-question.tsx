import type { Question } from "../exercise-definition.ts";
import { defaultPlaybackTimings, QuestionPlayback } from "../question-playback.ts";
import { ChoiceQuestionState } from "./choice-question-state.ts";
import { PictureChoice, type WordWithPicture } from "./picture-choice.tsx";

/** How many pictures a question shows. More wouldn't fit on a phone. */
export const picturesPerQuestion = 6;

const repeatAfterMs = 1000;
/**
 * How long the right picture stays visible. The delay before the next recording is shortened by the same time, so that
 * the exercise doesn't get slower.
 */
const answerVisibleMs = 500;
const times = {
  ...defaultPlaybackTimings,
  laterQuestionDelayMs: defaultPlaybackTimings.laterQuestionDelayMs - answerVisibleMs,
};

interface PictureChoiceQuestion extends Pick<Question, "number" | "recording"> {
  /** Numbers of the pictures to choose from, starting at 1. The right picture has the question's number. */
  choices: readonly number[];
  pictures: readonly WordWithPicture[];
  written?: string;
  /** The wait before the first question's recording, in which the learner looks at the pictures. */
  firstQuestionDelayMs?: number;
}

export function createPictureChoiceQuestion({
  number,
  recording,
  choices,
  pictures,
  written,
  firstQuestionDelayMs = times.firstQuestionDelayMs,
}: PictureChoiceQuestion): Question {
  return {
    number,
    recording,
    pictures: choices.map((choice) => pictures[choice - 1]!.picture),
    afterAnswer: { recording: false, nextMs: answerVisibleMs, resultsMs: answerVisibleMs },
    start(run) {
      const playback = new QuestionPlayback(run, recording, { ...times, firstQuestionDelayMs });
      const isRight = (choice: number) => choice === number;
      const sayAgain = written ? undefined : () => playback.repeat(repeatAfterMs);
      const given = new ChoiceQuestionState(run, choices, isRight, sayAgain);
      return () => <PictureChoice answer={given} playback={playback} pictures={pictures} written={written} />;
    },
  };
}
