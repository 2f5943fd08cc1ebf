import { Icon } from "../../ui/icon.tsx";
import { FormWithHeading, InputField } from "./form-with-heading.tsx";
import type { PasswordReset } from "./password-reset.ts";

export function PasswordResetForms({ reset }: { reset: PasswordReset }) {
  switch (reset.step.value) {
    case "request":
      return <RequestForm reset={reset} />;
    case "code":
      return <CodeForm reset={reset} />;
    case "done":
      return <PasswordUpdated onClose={() => reset.open(null)} />;
    default:
      return null;
  }
}

function RequestForm({ reset }: { reset: PasswordReset }) {
  const isSent = reset.isSent.value;
  return (
    <FormWithHeading
      id="passwordForm"
      headingId="passwordTitle2"
      heading={reset.heading.value}
      onFocus={reset.clearFailure}
      onSubmit={reset.sendResetCode}
    >
      <InputField
        id="emailFieldReset"
        label="Email Address"
        placeholder="Enter your registered email address"
        type="email"
        value={reset.email}
      />
      <button id="resetBtn" class={isSent ? "quiet-button" : "button"} type="submit">
        SEND RESET EMAIL
      </button>
      {reset.hasRequestedCode.value && (
        <button
          id="passwordSkipBtn"
          class={isSent ? "button" : "link"}
          type="button"
          onClick={() => reset.open("code")}
        >
          Already have a reset code? Skip&nbsp;this&nbsp;step.
        </button>
      )}
      <GoBack reset={reset} />
    </FormWithHeading>
  );
}

function CodeForm({ reset }: { reset: PasswordReset }) {
  return (
    <FormWithHeading
      id="passwordForm2"
      headingId="passwordTitle"
      heading={reset.heading.value}
      onFocus={reset.clearFailure}
      onSubmit={reset.resetPassword}
    >
      <InputField
        id="resetCodeField"
        label="Reset code"
        placeholder="Enter the reset code"
        type="text"
        value={reset.code}
      />
      <InputField id="passwordFieldReset" label="Create a password" type="password" value={reset.password} />
      <InputField id="passwordFieldReset2" label="Confirm password" type="password" value={reset.repeated} />
      <button class="button" type="submit">
        RESET PASSWORD
      </button>
      <GoBack reset={reset} />
    </FormWithHeading>
  );
}

function GoBack({ reset }: { reset: PasswordReset }) {
  return (
    <button class="quiet-button hidePasswordBtn" type="button" onClick={() => reset.open(null)}>
      GO BACK
    </button>
  );
}

function PasswordUpdated({ onClose }: { onClose(): void }) {
  return (
    <section id="warningBox2" class="allForms">
      <span class="success-sign">
        <Icon name="check" size={40} />
      </span>
      <h1>Password updated!</h1>
      <p>Your password has been updated successfully and a confirmation email has been sent.</p>
      <button class="button" type="button" onClick={onClose}>
        Okay
      </button>
    </section>
  );
}
