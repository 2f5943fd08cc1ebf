import { useEffect, useMemo, useRef } from "preact/hooks";
import { courseLanguageBasics, courseLanguageCode } from "../../../course/course-language.ts";
import { AccentKeys, AnswerField, insertAtCursor } from "../../exercise/answers/answer-field.tsx";
import { FormattedText } from "../../ui/formatted-text.tsx";
import { Icon } from "../../ui/icon.tsx";
import { IconButton } from "../../ui/icon-button.tsx";
import { useAnnouncement } from "../../ui/screen-reader-announcement.tsx";
import { useEnterKey } from "./keyboard-shortcuts.ts";
import type { TaskViewProps } from "./practice-session-view.tsx";
import { WritingTask } from "./writing-task.ts";
import {
  countWordsLeftToType,
  isNearlyRight,
  type MarkedPiece,
  verdictText,
  type WrittenResult,
} from "./written-answer-check.ts";
import "./writing-view.css";

const accentKeys = [...courseLanguageBasics.accentKeys.practice];

export function WritingView({ practice, sentence, onHelp }: TaskViewProps) {
  const writing = useMemo(() => new WritingTask(practice, sentence), [practice, sentence]);
  const result = writing.result.value;
  return result ? <Results writing={writing} result={result} /> : <Field writing={writing} onHelp={onHelp} />;
}

function Field({ writing, onHelp }: { writing: WritingTask; onHelp(): void }) {
  const { practice, sentence, field: text } = writing;
  const field = useRef<HTMLInputElement>(null);
  // Focuses the text field, but not on phones: there the on-screen keyboard would open and hide the picture.
  useEffect(() => {
    if (!practice.context.platform.device.onScreenKeyboard) field.current?.focus({ preventScroll: true });
  }, [practice]);
  const left = writing.wordsLeft.value;
  return (
    <section id="extra4" class="extras">
      <div id="wordSentence">
        <span id="colorPic" class={left === 0 ? "done" : left > 0 && left < 4 ? "few" : ""}>
          <b>{left}</b>
          <small>words left</small>
        </span>
        <p>
          <span id="forSentence" lang={courseLanguageCode}>
            {writing.guide}
          </span>
          <span id="engSentence">{sentence.english}</span>
        </p>
      </div>
      <AnswerField
        text={text}
        field={field}
        placeholder={`Type ${countWordsLeftToType(sentence.foreign, "")} Words Here...`}
        onSubmit={writing.submit}
      />
      {/* Keeps the focus in the text field when a button is pressed. Otherwise the on-screen keyboard would close and move the buttons. */}
      {/* biome-ignore lint/a11y/noStaticElementInteractions: it only keeps the focus in the field; the buttons handle clicks */}
      <div class="writing-buttons" onMouseDown={(event) => event.preventDefault()}>
        <AccentKeys
          letters={accentKeys}
          onPress={(letter) => {
            text.value = insertAtCursor(field.current!, letter);
          }}
        />
        <div class="order-buttons">
          <button
            type="button"
            id="ctrlBtn1B"
            class="ctrlBtns quiet-button"
            onClick={() => practice.playSentence()}
          >
            <Icon name="speaker" />
            Listen
          </button>
          <IconButton
            icon="slow"
            id="slowImg"
            label="Listen slowly"
            onClick={() => practice.playSentence("slow")}
          />
          <IconButton icon="help" id="quesBtn" label="Help" onClick={onHelp} />
          <button type="button" id="ctrlBtn3D" class="ctrlBtns ctrlBtns2 button" onClick={writing.checkText}>
            <Icon name="check" />
            Check
          </button>
        </div>
      </div>
    </section>
  );
}

function Results({ writing, result }: { writing: WritingTask; result: WrittenResult }) {
  const { practice, sentence, retry } = writing;
  const next = useRef<HTMLButtonElement>(null);
  useEffect(() => next.current?.focus({ preventScroll: true }), []);
  useEnterKey(practice.next);
  const opening = isNearlyRight(result) ? "Almost!" : result.wrongWords ? "Oops!" : "Looks good!";
  const isTyped = writing.field.value.trim() !== "";
  const verdict = <FormattedText text={verdictText(result, practice.counter !== null)} />;
  useAnnouncement(
    result,
    <>
      {opening} <span lang={courseLanguageCode}>{sentence.foreign}</span> {verdict}
    </>,
  );
  return (
    <section id="writtenResult" class={`extras ${result.wrongWords ? "" : "good"}`}>
      <h2>
        <Icon name="pencil" /> Hear & Write Results
      </h2>
      <div>
        <h3>
          <Icon name="check" size={20} /> Here is the correct sentence:
        </h3>
        <p id="stringCont" lang={courseLanguageCode}>
          <MarkedText pieces={result.sentence} />
        </p>
      </div>
      <div>
        <h3 id="stringCont4" class={result.wrongWords ? "not-good" : ""}>
          <Icon name={result.wrongWords ? "close" : "check"} size={20} />{" "}
          {isTyped ? `${opening} Here is what you typed:` : "You haven't typed anything yet."}
        </h3>
        {isTyped && (
          <p id="stringCont2" lang={courseLanguageCode}>
            <MarkedText pieces={result.typed} />
          </p>
        )}
      </div>
      <p id="stringCont3">
        <Icon name={result.wrongWords ? "hint" : "trophy"} size={20} />
        <b>Verdict: </b>
        {verdict}
      </p>
      <div class="order-buttons">
        <button type="button" id="ctrlBtn1" class="ctrlBtns quiet-button" onClick={retry}>
          <Icon name="repeat" />
          Try again
        </button>
        <button
          type="button"
          id="ctrlBtn3"
          class="ctrlBtns ctrlBtns2 button"
          ref={next}
          onClick={practice.next}
        >
          Next
          <Icon name="next" />
        </button>
      </div>
    </section>
  );
}

function MarkedText({ pieces }: { pieces: readonly MarkedPiece[] }) {
  return <>{pieces.map(({ text, mark }) => (mark ? <b class={mark}>{text}</b> : text))}</>;
}
