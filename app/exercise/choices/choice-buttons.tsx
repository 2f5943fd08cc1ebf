import { Icon } from "../../ui/icon.tsx";
import type { ChoiceQuestionState } from "./choice-question-state.ts";
import "./choice-buttons.css";

interface ChoiceButtonsProps<Choice> {
  answer: ChoiceQuestionState<Choice>;
  labelOf(choice: Choice): string;
  lang: string;
  /** Choices whose text a hint has hidden. Their buttons keep their size, so that nothing moves under a finger. */
  hiddenChoices?: readonly Choice[];
  /** `button` and `text` are the beginnings of ids: "quizChoice" gives "quizChoice1", "quizChoice2" and so on. */
  idsAndClass?: { button: string; text: string; class: string };
}

export const answerMarkIcons = { right: "check", wrong: "close" } as const;

export const ScreenReaderWrongMark = () => (
  <span class="unseen" lang="en">
    {" "}
    (wrong)
  </span>
);

export function ChoiceButtons<Choice>({
  answer,
  labelOf,
  lang,
  hiddenChoices = [],
  idsAndClass,
}: ChoiceButtonsProps<Choice>) {
  const markOf = (choice: Choice) => {
    if (answer.rightChoice.value === choice) return "right";
    return answer.wrongChoices.value.includes(choice) ? "wrong" : "";
  };
  return (
    <div id="possibleDiv">
      {answer.choices.map((choice, index) => (
        <button
          type="button"
          // Uses the index as key, so that the next question reuses the buttons and the keyboard focus stays.
          key={index}
          id={idsAndClass && idsAndClass.button + String(index + 1)}
          class={`possWord ${idsAndClass?.class ?? ""} ${markOf(choice)}`}
          lang={lang}
          // Keys and screen readers pass by choices without text. A tap on them is still a wrong answer.
          aria-hidden={hiddenChoices.includes(choice)}
          tabIndex={hiddenChoices.includes(choice) ? -1 : 0}
          aria-disabled={answer.run.answered.value}
          onClick={() => answer.choose(choice)}
        >
          <span
            id={idsAndClass && idsAndClass.text + String(index + 1)}
            class={hiddenChoices.includes(choice) ? "blanked" : ""}
          >
            {labelOf(choice)}
          </span>
          {markOf(choice) && (
            <Icon name={answerMarkIcons[markOf(choice) as keyof typeof answerMarkIcons]} size={22} />
          )}
          {markOf(choice) === "wrong" && <ScreenReaderWrongMark />}
        </button>
      ))}
    </div>
  );
}
