import type { Signal } from "@preact/signals";
import type { ComponentChildren } from "preact";
import { noAutocorrection } from "../../ui/no-autocorrection.ts";
import { withoutBlanks } from "../password-scrambling.ts";
import "./form-with-heading.css";

export interface FormHeadingState {
  text: string;
  isFailure: boolean;
  advice?: string;
}

interface FormProps {
  id: string;
  headingId: string;
  heading: FormHeadingState;
  help?: ComponentChildren;
  onFocus(): void;
  onSubmit(): void;
  children: ComponentChildren;
}

export function FormWithHeading({ id, headingId, heading, help, onFocus, onSubmit, children }: FormProps) {
  const submit = (event: SubmitEvent) => {
    event.preventDefault();
    const form = event.currentTarget as HTMLFormElement;
    // Removes blanks from e-mail addresses, because the browser's own validation would reject them.
    for (const email of form.querySelectorAll<HTMLInputElement>("input[type=email]")) {
      email.value = withoutBlanks(email.value);
    }
    if (form.reportValidity()) onSubmit();
  };
  return (
    <form id={id} class="allForms" autocomplete="off" noValidate onSubmit={submit}>
      <header>
        <h1 id={headingId} class={heading.isFailure ? "loginTitleHover" : ""} aria-live="polite">
          {heading.text}
        </h1>
        {help}
      </header>
      {heading.advice && (
        <p class="form-advice" role="status">
          {heading.advice}
        </p>
      )}
      <div onFocusIn={(event) => event.target instanceof HTMLInputElement && onFocus()}>{children}</div>
    </form>
  );
}

interface InputFieldProps {
  id: string;
  label: string;
  type: "email" | "password" | "text";
  value: Signal<string>;
  placeholder?: string;
}

/** An empty field contains its label, or the longer `placeholder`. Once something is typed, the label is above it. */
export function InputField({ id, label, type, value, placeholder = label }: InputFieldProps) {
  return (
    <label class="field">
      <span>{label}</span>
      <input
        id={id}
        type={type as "text"}
        placeholder={placeholder}
        required
        {...noAutocorrection}
        value={value.value}
        onInput={(event) => {
          value.value = event.currentTarget.value;
        }}
      />
    </label>
  );
}
