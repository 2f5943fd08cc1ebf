import { courseLanguageCode } from "../../../course/course-language.ts";
import { QuestionPicture } from "../question-picture.tsx";
import { QuestionSentence } from "../question-sentence.tsx";
import type { SentenceWithAndWithoutGap } from "../question-texts.ts";
import { ChoiceButtons } from "./choice-buttons.tsx";
import type { ChoiceQuestionState } from "./choice-question-state.ts";
import "./missing-word-choice.css";

interface MissingWordChoiceProps {
  answer: ChoiceQuestionState<string>;
  picture: string;
  caption?: string;
  sentence: SentenceWithAndWithoutGap;
  english: string;
}

export function MissingWordChoice({ answer, picture, caption, sentence, english }: MissingWordChoiceProps) {
  return (
    <div id="quizAllItemsC" class="word-choice">
      <QuestionPicture picture={picture} caption={caption} />
      <QuestionSentence
        page={answer.run.page}
        number={answer.run.questionNumber.value}
        sentence={sentence}
        english={english}
        isComplete={answer.run.answered.value}
      />
      <ChoiceButtons answer={answer} labelOf={(word) => word} lang={courseLanguageCode} />
    </div>
  );
}
