import { courseLanguageCode } from "../../course/course-language.ts";
import type { LessonPage } from "../lesson/lesson-definition.ts";
import { WithSmallBrackets } from "../lesson/slides/sentence-card.tsx";
import { FormattedText } from "../ui/formatted-text.tsx";
import { useAnnouncement } from "../ui/screen-reader-announcement.tsx";
import type { SentenceWithAndWithoutGap } from "./question-texts.ts";

interface QuestionSentenceProps {
  page: LessonPage;
  /** The question's number. When it changes, screen readers announce the new sentence. */
  number: number;
  sentence?: SentenceWithAndWithoutGap;
  english: string;
  isComplete: boolean;
}

export function QuestionSentence({ page, number, sentence, english, isComplete }: QuestionSentenceProps) {
  const Text = page.lesson.GenderColoredText ?? FormattedText;
  const translation = <WithSmallBrackets text={english} />;
  useAnnouncement(
    number,
    <>
      {sentence && (
        <span lang={courseLanguageCode}>
          <FormattedText text={sentence.withGap} />
        </span>
      )}{" "}
      {translation}
    </>,
  );
  return (
    <div id="quizSentenceContainer">
      {sentence && (
        <p id="quizSentenceFor" lang={courseLanguageCode}>
          {/* Colors the words by gender only after the answer, because the color would give it away. */}
          {isComplete ? <Text text={sentence.complete} /> : <FormattedText text={sentence.withGap} />}
        </p>
      )}
      <p id="quizSentenceEng">{sentence ? translation : <span id="englishWrite">{translation}</span>}</p>
    </div>
  );
}
