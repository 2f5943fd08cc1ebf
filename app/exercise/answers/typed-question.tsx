import { useEffect, useLayoutEffect, useRef, useState } from "preact/hooks";
import { courseLanguageCode } from "../../../course/course-language.ts";
import type { LessonPage } from "../../lesson/lesson-definition.ts";
import type { StoredTexts } from "../../progress/learner.ts";
import type { IconName } from "../../ui/icon.tsx";
import { useAnnouncement } from "../../ui/screen-reader-announcement.tsx";
import type { Question } from "../exercise-definition.ts";
import { QuestionPicture } from "../question-picture.tsx";
import { QuestionSentence } from "../question-sentence.tsx";
import { hintCosts } from "../results/scoring-rules.ts";
import { UsedTries } from "../results/used-tries.tsx";
import { accentKeysFor } from "./accent-keys.ts";
import { AnswerBlanksView } from "./answer-blanks-view.tsx";
import { AccentKeys, AnswerField, insertAtCursor } from "./answer-field.tsx";
import { ExternalKeyboardSwitch, useExternalKeyboardSetting } from "./external-keyboard-switch.tsx";
import { useFocusOnTyping } from "./focus-on-typing.ts";
import { HintButtons } from "./hint-buttons.tsx";
import {
  answerMessages,
  type TypedAnswerRules,
  type TypedQuestionContent,
  type TypedQuestionHintName,
  TypedQuestionState,
} from "./typed-question-state.ts";
import "./typed-question.css";

export function createTypedQuestion(
  { number, recording }: Pick<Question, "number" | "recording">,
  question: TypedQuestionContent,
  rules: TypedAnswerRules,
): Question {
  return {
    number,
    recording,
    pictures: [question.picture],
    start(run) {
      const given = new TypedQuestionState(run, question, rules);
      return () => <TypedQuestionView answer={given} />;
    },
  };
}

function TypedQuestionView({ answer }: { answer: TypedQuestionState }) {
  const { question, state, run, rules, ownWording } = answer;
  const field = useRef<HTMLInputElement>(null);
  useFocusOnTyping(field);
  const isOpen = state.value === "open";
  const isWhole = state.value === "near" || state.value === "solved";
  const message = answer.message.value && { ...answerMessages, ...rules.messages }[answer.message.value];
  useAnnouncement(
    message,
    message && (
      <>
        {message}{" "}
        {state.value !== "solved" && (
          <span lang={courseLanguageCode}>
            {answer.article.value}
            {ownWording.value ?? question.answer}
          </span>
        )}
      </>
    ),
  );

  // The answer field gets the focus automatically only if no on-screen keyboard would open, because that covers half
  // the screen of a phone.
  const { onScreenKeyboard } = run.page.platform.device;
  const [external, toggleExternal] = useExternalKeyboardSetting(run.page.learner);
  const keepsFocus = !onScreenKeyboard || external;
  // A layout effect sets the focus as the question appears, so that no typed letter is lost.
  useLayoutEffect(() => {
    if (keepsFocus) field.current?.focus({ preventScroll: true });
  }, [answer, keepsFocus]);
  useEffect(() => {
    if (!keepsFocus && !isOpen) field.current?.blur();
  }, [keepsFocus, isOpen]);

  // After a wrong try the text is selected, so that the next try replaces it.
  useEffect(() => {
    if (answer.wrongTries.value > 0 && document.activeElement === field.current) field.current?.select();
  }, [answer, answer.wrongTries.value]);

  const [placeholder] = useState(() => firstPlaceholder(run.page.learner.storedTexts));
  const pressKey = (letter: string) => {
    answer.field.value = insertAtCursor(field.current!, letter);
  };
  return (
    <div class={`typed ${state.value}`}>
      <QuestionPicture picture={question.picture} caption={question.caption}>
        {answer.wrongTries.value > 0 && <UsedTries count={answer.wrongTries.value} id="wrongLogo" />}
      </QuestionPicture>
      <div id="quizAllItemsC" class="writing">
        <QuestionSentence
          page={run.page}
          number={run.questionNumber.value}
          sentence={question.sentence}
          english={question.english}
          isComplete={isWhole}
        />
        <AnswerField
          text={answer.field}
          field={field}
          placeholder={placeholder}
          onSubmit={() => answer.submit()}
        >
          {onScreenKeyboard && <ExternalKeyboardSwitch on={external} toggle={toggleExternal} />}
        </AnswerField>
        {isOpen && (
          <AccentKeys letters={question.accentKeys ?? accentKeysFor(question.answer)} onPress={pressKey} />
        )}
        {message && <p id="writeError">{message}</p>}
        {!(isOpen && rules.hidesLength) && (
          <AnswerBlanksView
            cells={answer.cells.value}
            article={answer.article.value}
            storedTexts={run.page.learner.storedTexts}
            isOpen={isOpen}
          />
        )}
        {ownWording.value && !question.sentence && (
          <p class="taughtWord">
            The lesson says:{" "}
            <b lang={courseLanguageCode}>
              {question.article}
              {question.answer}
            </b>
          </p>
        )}
        {isOpen && rules.hints && <Hints page={run.page} answer={answer} />}
        {!isOpen && state.value !== "solved" && (
          <button
            type="button"
            id="writeError2"
            class="wrapBtn button"
            onClick={() => answer.continueAfterAnswer()}
          >
            CONTINUE
          </button>
        )}
      </div>
    </div>
  );
}

function firstPlaceholder(storedTexts: StoredTexts): string | undefined {
  if (storedTexts.get("typeW") !== null) return undefined;
  storedTexts.set("typeW", "on");
  return "Type Answer (Press Enter to Submit)";
}

const hints: { hint: TypedQuestionHintName; icon: IconName; label: string }[] = [
  { hint: "letter", icon: "hint", label: "Letter" },
  { hint: "shuffle", icon: "shuffle", label: "Shuffle" },
  { hint: "listen", icon: "speaker", label: "Listen" },
];

function Hints({ page, answer }: { page: LessonPage; answer: TypedQuestionState }) {
  return (
    <HintButtons
      class="boardBottom"
      page={page}
      hints={hints.map(({ hint, icon, label }) => ({
        icon,
        label,
        cost: hintCosts[hint],
        state: answer.offersHint(hint) ? "offered" : "used",
        show: () => answer.showHint(hint),
      }))}
    />
  );
}
