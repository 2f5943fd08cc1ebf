import { courseLang } from "../../course/config.ts";
import { WithAsides } from "../lesson/sentence.tsx";
import { useAnnounced } from "../ui/announce.tsx";
import { CourseText } from "../ui/course-text.tsx";

interface QuestionSentenceProps {
  /** Of the question: another one is announced. */
  number: number;
  /** Course markup: the sentence with its gap, and whole. */
  sentence?: { asked: string; whole: string };
  english: string;
  isWhole: boolean;
}

/** A sentence with a gap, which the answer fills, and its translation. */
export function QuestionSentence({ number, sentence, english, isWhole }: QuestionSentenceProps) {
  const translation = <WithAsides text={english} />;
  useAnnounced(
    number,
    <>
      {sentence && (
        <span lang={courseLang}>
          <CourseText text={sentence.asked} />
        </span>
      )}{" "}
      {translation}
    </>,
  );
  return (
    <div id="quizSentenceContainer">
      {sentence && (
        <p id="quizSentenceFor" lang={courseLang}>
          <CourseText text={isWhole ? sentence.whole : sentence.asked} />
        </p>
      )}
      <p id="quizSentenceEng">{translation}</p>
    </div>
  );
}
