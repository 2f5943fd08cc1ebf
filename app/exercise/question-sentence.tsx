import { courseLang } from "../../course/config.ts";
import { GenderedText } from "../lesson/gendered-text.tsx";
import type { LessonPage } from "../lesson/player.ts";
import { WithSmallBrackets } from "../lesson/sentence-card.tsx";
import { CourseText } from "../ui/course-text.tsx";
import { useAnnounced } from "../ui/screen-reader-announcement.tsx";

interface QuestionSentenceProps {
  page: LessonPage;
  /** Of the question: another one is announced. */
  number: number;
  /** Course markup: the sentence with its gap, and whole. */
  sentence?: { asked: string; whole: string };
  english: string;
  isWhole: boolean;
}

/** A sentence with a gap, which the answer fills, and its translation. */
export function QuestionSentence({ page, number, sentence, english, isWhole }: QuestionSentenceProps) {
  const translation = <WithSmallBrackets text={english} />;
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
          {/* Before, the color would give the answer away. */}
          {isWhole ? (
            <GenderedText page={page} text={sentence.whole} />
          ) : (
            <CourseText text={sentence.asked} />
          )}
        </p>
      )}
      <p id="quizSentenceEng">{sentence ? translation : <span id="englishWrite">{translation}</span>}</p>
    </div>
  );
}
