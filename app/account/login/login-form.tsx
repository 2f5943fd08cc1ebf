import { useEffect, useState } from "preact/hooks";
import { IconButton } from "../../ui/icon-button.tsx";
import { Checkbox } from "./checkbox.tsx";
import { FormWithHeading, InputField } from "./form-with-heading.tsx";
import type { PasswordLogin } from "./password-login.ts";
import "./login-form.css";

export function LoginForm({
  login,
  onForgot,
}: {
  login: PasswordLogin;
  onForgot?: (() => void) | undefined;
}) {
  const { variant } = login;
  useEffect(() => {
    // No field gets the focus on phones, because a keyboard would cover half of the screen. After a failed login, the
    // focus would remove the error message.
    const canFocusField = matchMedia("(hover: hover)").matches && !login.heading.peek().isFailure;
    if (canFocusField) document.getElementById("emailField")!.focus();
  }, []);
  return (
    <FormWithHeading
      id="loginForm"
      headingId="loginTitle"
      heading={login.heading.value}
      help={variant.help && <HelpTip text={variant.help} />}
      onFocus={login.clearFailure}
      onSubmit={login.submit}
    >
      <InputField id="emailField" label="Email Address" type="email" value={login.email} />
      <InputField id="passwordField" label="Password" type="password" value={login.password} />
      <div class="login-choices">
        <Checkbox id="loginRemember" isOn={login.staysLoggedIn.value} onToggle={login.toggleStaysLoggedIn}>
          {variant.rememberLabel}
        </Checkbox>
        {onForgot && (
          <button id="loginForgot" class="link" type="button" onClick={onForgot}>
            Forgot password?
          </button>
        )}
      </div>
      <button id="logBtn" class="button" type="submit">
        {variant.submitLabel}
      </button>
    </FormWithHeading>
  );
}

function HelpTip({ text }: { text: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <span class="help-tip">
      <IconButton
        icon="help"
        size={22}
        id="titleTip"
        class="tooltip"
        label="Help"
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
        onBlur={() => setOpen(false)}
      />
      <span role="tooltip" class={isOpen ? "open" : ""}>
        {text}
      </span>
    </span>
  );
}
