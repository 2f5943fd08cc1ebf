import type { Signal } from "@preact/signals";
import type { ComponentChildren, RefObject } from "preact";
import { courseLanguageCode } from "../../../course/course-language.ts";
import { noAutocorrection } from "../../ui/no-autocorrection.ts";
import "./answer-field.css";

interface AnswerFieldProps {
  text: Signal<string>;
  field: RefObject<HTMLInputElement | null>;
  placeholder?: string;
  onSubmit(): void;
  children?: ComponentChildren;
}

export function AnswerField({
  text,
  field,
  placeholder = "Type Answer Here",
  onSubmit,
  children,
}: AnswerFieldProps) {
  return (
    <form
      id="answerForm"
      onSubmit={(event) => {
        event.preventDefault();
        onSubmit();
      }}
    >
      <input
        id="writeAnswerField"
        ref={field}
        lang={courseLanguageCode}
        placeholder={placeholder}
        aria-label={placeholder}
        autocomplete="off"
        {...noAutocorrection}
        enterkeyhint="done"
        value={text.value}
        onInput={(event) => {
          text.value = event.currentTarget.value;
        }}
        onFocus={() => scrollTo(0, 0)}
      />
      {children}
    </form>
  );
}

export function insertAtCursor(field: HTMLInputElement, letter: string): string {
  field.setRangeText(letter, field.selectionStart!, field.selectionEnd!, "end");
  field.focus({ preventScroll: true });
  return field.value;
}

interface AccentKeysProps {
  letters: readonly string[];
  onPress(letter: string): void;
}

export function AccentKeys({ letters, onPress }: AccentKeysProps) {
  return (
    <div id="specialChars">
      {letters.map((letter, index) => (
        <button
          type="button"
          key={letter}
          id={`char${index + 1}`}
          class="boardChar"
          lang={courseLanguageCode}
          // Keeps the focus in the answer field, so that a phone's keyboard stays open.
          onPointerDown={(event) => event.preventDefault()}
          onClick={() => onPress(letter)}
        >
          {letter}
        </button>
      ))}
    </div>
  );
}
