import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import { Icon } from "../ui/icon.tsx";
import { LoadLogo } from "../ui/loading.tsx";
import type { Entrance } from "./entrance.ts";
import type { FormTitle, Login } from "./login.ts";
import { OfflineNotice } from "./offline-notice.tsx";
import { withoutBlanks } from "./password.ts";
import { Tick } from "./tick.tsx";
import "./login-cover.css";

/** Covers the screen until the learner is through. */
export function LoginCover({ entrance }: { entrance: Entrance }) {
  const { login, view } = entrance;
  const isBusy = login.waits.value !== "no" || view.value === "nothing";
  const needsForm = view.value === "login" && login.waits.value !== "quietly";
  return (
    <div id="loginCover" class="login-cover">
      <div class="login-face" aria-hidden="true">
        <p lang="es">¡Hola!</p>
      </div>
      <main class="login-side">
        {needsForm && (
          <section id="loginCenter" class="login-box">
            <p class="brand">
              <img src="/icon.svg" alt="" width="48" height="48" />
              Tavlo
            </p>
            <LoginForm login={login} />
          </section>
        )}
      </main>
      {isBusy && <LoadLogo />}
      {view.value === "offline notice" && <OfflineNotice {...entrance.notice()} />}
    </div>
  );
}

function LoginForm({ login }: { login: Login }) {
  const submit = (event: SubmitEvent) => {
    event.preventDefault();
    const form = event.currentTarget as HTMLFormElement;
    // The host's check would refuse an e-mail for a blank that slipped in.
    const email = form.querySelector<HTMLInputElement>("#emailField")!;
    email.value = withoutBlanks(email.value);
    if (form.reportValidity()) login.submit();
  };
  return (
    <form
      id="loginForm"
      class="login-form"
      autocomplete="off"
      noValidate
      onSubmit={submit}
      onFocusIn={login.focus}
    >
      <Title id="loginTitle" title={login.title.value}>
        <HelpTip text="You can log in while offline, but you need to log in with an internet connection at least once." />
      </Title>
      <label class="field">
        Email Address
        <input
          id="emailField"
          type="email"
          required
          inputMode="email"
          autocapitalize="none"
          spellcheck={false}
          value={login.email.value}
          onInput={(event) => {
            login.email.value = event.currentTarget.value;
          }}
        />
      </label>
      <label class="field">
        Password
        <input
          id="passwordField"
          type="password"
          required
          maxLength={login.profile.longestPassword}
          value={login.password.value}
          onInput={(event) => {
            login.password.value = event.currentTarget.value;
          }}
        />
      </label>
      <Tick id="loginRemember" isOn={login.remembers.value} onToggle={login.toggleRemember}>
        {login.profile.rememberLabel}
      </Tick>
      <button id="logBtn" class="button" type="submit">
        {login.profile.submitLabel}
      </button>
    </form>
  );
}

/** The head of a form: what it is, then how it goes. */
export function Title({
  id,
  title,
  children,
}: {
  id: string;
  title: FormTitle;
  children?: ComponentChildren;
}) {
  return (
    <header class="form-title">
      <h1 id={id} class={title.isFailure ? "loginTitleHover" : ""} aria-live="polite">
        {title.text}
      </h1>
      {children}
    </header>
  );
}

function HelpTip({ text }: { text: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <span class="help-tip">
      <button
        id="titleTip"
        class="icon-button"
        type="button"
        aria-label="Help"
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
        onBlur={() => setOpen(false)}
      >
        <Icon name="help" size={22} />
      </button>
      {isOpen && <span role="tooltip">{text}</span>}
    </span>
  );
}
