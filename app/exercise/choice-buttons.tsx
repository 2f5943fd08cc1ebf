import { Icon } from "../ui/icon.tsx";
import type { ChoiceAnswer } from "./choice-answer.ts";
import "./choice-buttons.css";

interface ChoiceButtonsProps<Choice> {
  answer: ChoiceAnswer<Choice>;
  labelOf(choice: Choice): string;
  lang: string;
  /** Choices whose text a hint has hidden. Their buttons keep their size, so that nothing moves under a finger. */
  hiddenChoices?: readonly Choice[];
  /** Prefixes of the element ids, which end in a number from 1, and a class for each button. */
  names?: { button: string; text: string; class: string };
}

export const answerMarkIcons = { right: "check", wrong: "close" } as const;

/** Tells screen readers that a choice was wrong. */
export const WrongChoiceNote = () => (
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
  names,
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
          // Uses the position as key, so that the next question reuses the buttons and the keyboard focus stays.
          key={index}
          id={names && names.button + String(index + 1)}
          class={`possWord ${names?.class ?? ""} ${markOf(choice)}`}
          lang={lang}
          aria-disabled={answer.run.answered.value}
          onClick={() => answer.choose(choice)}
        >
          <span
            id={names && names.text + String(index + 1)}
            class={hiddenChoices.includes(choice) ? "blanked" : ""}
          >
            {labelOf(choice)}
          </span>
          {markOf(choice) && (
            <Icon name={answerMarkIcons[markOf(choice) as keyof typeof answerMarkIcons]} size={22} />
          )}
          {markOf(choice) === "wrong" && <WrongChoiceNote />}
        </button>
      ))}
    </div>
  );
}
