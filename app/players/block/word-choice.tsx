import type { ChoiceAnswer } from "../../exercise/choice-answer.ts";
import { CourseText } from "../../ui/course-text.tsx";
import { Icon } from "../../ui/icon.tsx";
import { type Sentence, withGap } from "./exercise-sentences.ts";
import "../../exercise/question.css";
import "./word-choice.css";

/** A sentence with a gap, and up to four words to fill it with. */
export function WordChoice({ answer, sentence }: { answer: ChoiceAnswer<string>; sentence: Sentence }) {
  const answered = answer.run.answered.value;
  const markOf = (word: string) => {
    if (answer.found.value === word) return "right";
    return answer.tried.value.includes(word) ? "wrong" : "";
  };
  return (
    <div class="word-choice">
      <figure id="quizWriteImg">
        <img src={sentence.picture} alt="" />
      </figure>
      <div id="quizSentenceContainer">
        <p id="quizSentenceFor" lang="es">
          <CourseText text={answered ? sentence.foreign : withGap(sentence.foreign)} />
        </p>
        <p id="quizSentenceEng">
          <CourseText text={sentence.english} />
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
