import { courseLang } from "../config.ts";
import { CourseText } from "../ui/course-text.tsx";
import type { ChoiceAnswer } from "./choice-answer.ts";
import { ChoiceButtons } from "./choice-buttons.tsx";
import { QuestionPicture } from "./question-picture.tsx";
import "./word-choice.css";

interface WordChoiceProps {
  answer: ChoiceAnswer<string>;
  picture: string;
  /** A note over the picture. */
  caption?: string;
  /** Course markup: the sentence with its gap, and whole. */
  sentence: { asked: string; whole: string };
  english: string;
}

/** A sentence with a gap, and up to four words to fill it with. */
export function WordChoice({ answer, picture, caption, sentence, english }: WordChoiceProps) {
  const answered = answer.run.answered.value;
  return (
    <div class="word-choice">
      <QuestionPicture picture={picture} caption={caption} />
      <div id="quizSentenceContainer">
        <p id="quizSentenceFor" lang={courseLang}>
          <CourseText text={answered ? sentence.whole : sentence.asked} />
        </p>
        <p id="quizSentenceEng">
          <CourseText text={english} />
        </p>
      </div>
      <ChoiceButtons answer={answer} labelOf={(word) => word} lang={courseLang} />
    </div>
  );
}
