import { courseLanguageCode } from "../../../course/course-language.ts";
import { FormattedText } from "../../ui/formatted-text.tsx";
import { Icon } from "../../ui/icon.tsx";
import { useAnnouncement } from "../../ui/screen-reader-announcement.tsx";
import type { QuestionPlayback } from "../question-playback.ts";
import { answerMarkIcons, ScreenReaderWrongMark } from "./choice-buttons.tsx";
import type { ChoiceQuestionState } from "./choice-question-state.ts";
import "./picture-choice.css";

export interface WordWithPicture {
  picture: string;
  english: string;
  foreign?: string;
}

interface PictureChoiceProps {
  answer: ChoiceQuestionState<number>;
  playback: QuestionPlayback;
  pictures: readonly WordWithPicture[];
  written?: string;
}

export function PictureChoice({ answer, playback, pictures, written }: PictureChoiceProps) {
  const number = answer.run.questionNumber.value;
  useAnnouncement(number, written && <span lang={courseLanguageCode}>{written}</span>);
  const markOf = (choice: number) => {
    if (answer.rightChoice.value === choice) return "right";
    return answer.wrongChoices.value.includes(choice) ? "wrong" : null;
  };
  return (
    <div class="picture-choice">
      <SpokenWord key={`word ${number}`} playback={playback} written={written} />
      <div class="pictures">
        {answer.choices.map((choice, index) => {
          const mark = markOf(choice);
          return (
            <button
              type="button"
              // Uses the index as key, so that the next question reuses the buttons and the keyboard focus stays.
              key={index}
              id={`quizItem${index + 1}`}
              class={mark ? `quizPic ${mark}` : "quizPic"}
              onClick={() => answer.choose(choice)}
            >
              <PictureWithCaption key={number} word={pictures[choice - 1]!} />
              {mark && (
                <span class="verdict">
                  <Icon name={answerMarkIcons[mark]} size={mark === "wrong" ? 32 : 40} />
                  {mark === "wrong" && <ScreenReaderWrongMark />}
                </span>
              )}
            </button>
          );
        })}
      </div>
    </div>
  );
}

function PictureWithCaption({ word: { picture, english, foreign } }: { word: WordWithPicture }) {
  return (
    <span class="face">
      <img src={picture} alt="" draggable={false} decoding="sync" />
      <span>
        {foreign && (
          <b lang={courseLanguageCode}>
            <FormattedText text={foreign} />
          </b>
        )}
        <FormattedText text={english} />
      </span>
    </span>
  );
}

function SpokenWord({ playback, written }: Pick<PictureChoiceProps, "playback" | "written">) {
  const canRepeat = playback.heard.value || playback.failed.value;
  return (
    <button
      type="button"
      class={`engRepeat spoken-word ${written ? "" : "only-heard"}`}
      lang={written && courseLanguageCode}
      aria-label={written ? undefined : "Repeat sound"}
      data-label="Repeat sound"
      aria-disabled={!canRepeat}
      onClick={() => canRepeat && playback.repeat()}
    >
      <Icon name="speaker" size={written ? 24 : 36} />
      {written && <span id="quizSentenceFor">{written}</span>}
    </button>
  );
}
