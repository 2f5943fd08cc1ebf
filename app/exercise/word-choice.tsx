import { CourseText } from "../ui/course-text.tsx";
import { Icon } from "../ui/icon.tsx";
import type { ChoiceAnswer } from "./choice-answer.ts";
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
  const markOf = (word: string) => {
    if (answer.found.value === word) return "right";
    return answer.tried.value.includes(word) ? "wrong" : "";
  };
  return (
    <div class="word-choice">
      <QuestionPicture picture={picture} caption={caption} />
      <div id="quizSentenceContainer">
        <p id="quizSentenceFor" lang="es">
          <CourseText text={answered ? sentence.whole : sentence.asked} />
        </p>
        <p id="quizSentenceEng">
          <CourseText text={english} />
        </p>
      </div>
      <div id="possibleDiv">
        {answer.choices.map((word, index) => (
          <button
            type="button"
            // The buttons stay from question to question, and with them the focus of a keyboard.
            key={index}
            class={`possWord ${markOf(word)}`}
            lang="es"
            aria-disabled={answered}
            onClick={() => answer.checkClickAnswer(word)}
          >
            {word}
            {markOf(word) && <Icon name={markOf(word) === "right" ? "check" : "close"} size={22} />}
          </button>
        ))}
      </div>
    </div>
  );
}
