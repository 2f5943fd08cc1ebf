import { ChoiceAnswer } from "./choice-answer.ts";
import type { Question } from "./exercise-definition.ts";
import { ListeningQuestion, listeningTimes } from "./listening-question.ts";
import { type CaptionedPicture, PictureChoice } from "./picture-choice.tsx";

/** Enough to choose from, and they fit on a phone. */
export const picturesToChoose = 6;

const repeatAfterMs = 1000;
/** So long the word and its picture are seen together. The next word is heard as soon as if there were no such rest. */
const togetherMs = 500;
const times = { ...listeningTimes, laterAfterMs: listeningTimes.laterAfterMs - togetherMs };

interface PictureQuestion extends Pick<Question, "number" | "recording"> {
  /** Numbers of faces. Right is that of the question. */
  choices: readonly number[];
  pictures: readonly CaptionedPicture[];
  /** Absent: the word is only heard, and said again after a wrong choice. */
  written?: string;
}

/** A question that is heard, and answered by the picture that shows it. */
export function pictureQuestion({
  number,
  recording,
  choices,
  pictures,
  written,
}: PictureQuestion): Question {
  return {
    number,
    recording,
    pictures: choices.map((choice) => pictures[choice - 1]!.picture),
    afterAnswer: { recording: false, nextMs: togetherMs, resultsMs: togetherMs },
    ask(run) {
      const question = new ListeningQuestion(run, recording, times);
      const isRight = (choice: number) => choice === number;
      const sayAgain = written ? undefined : () => question.repeat(repeatAfterMs);
      const given = new ChoiceAnswer(run, choices, isRight, sayAgain);
      return () => <PictureChoice answer={given} question={question} words={pictures} written={written} />;
    },
  };
}
