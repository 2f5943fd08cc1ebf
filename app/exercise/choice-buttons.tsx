import { Icon } from "../ui/icon.tsx";
import type { ChoiceAnswer } from "./choice-answer.ts";
import "./choice-buttons.css";

interface ChoiceButtonsProps<Choice> {
  answer: ChoiceAnswer<Choice>;
  labelOf(choice: Choice): string;
  /** Of the labels. */
  lang: string;
  /** Choices that no longer show what they say. They keep their size, so that nothing moves under a finger. */
  blanked?: readonly Choice[];
  /** Ids of the buttons and their texts, which are numbered from 1, and a class of the buttons. */
  names?: { button: string; text: string; class: string };
}

export const markIcons = { right: "check", wrong: "close" } as const;

/** On a choice that was tried, for those who don't see its sign. */
export const WasWrong = () => (
  <span class="unseen" lang="en">
    {" "}
    (wrong)
  </span>
);

/** Answers in words to choose from. Each shows what became of it. */
export function ChoiceButtons<Choice>({
  answer,
  labelOf,
  lang,
  blanked = [],
  names,
}: ChoiceButtonsProps<Choice>) {
  const markOf = (choice: Choice) => {
    if (answer.found.value === choice) return "right";
    return answer.tried.value.includes(choice) ? "wrong" : "";
  };
  return (
    <div id="possibleDiv">
      {answer.choices.map((choice, index) => (
        <button
          type="button"
          // The buttons stay from question to question, and with them the focus of a keyboard.
          key={index}
          id={names && names.button + String(index + 1)}
          class={`possWord ${names?.class ?? ""} ${markOf(choice)}`}
          lang={lang}
          aria-disabled={answer.run.answered.value}
          onClick={() => answer.choose(choice)}
        >
          <span
            id={names && names.text + String(index + 1)}
            class={blanked.includes(choice) ? "blanked" : ""}
          >
            {labelOf(choice)}
          </span>
          {markOf(choice) && <Icon name={markIcons[markOf(choice) as keyof typeof markIcons]} size={22} />}
          {markOf(choice) === "wrong" && <WasWrong />}
        </button>
      ))}
    </div>
  );
}
