// Resets a password in two steps: the server mails a code, and with it the learner sets a new password.

import { computed, type ReadonlySignal, type Signal, signal } from "@preact/signals";
import { courseLanguage } from "../../../course/course-language.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Endpoint } from "../endpoint-address.ts";
import { passwordForRequest, scramblePassword, withoutBlanks } from "../password-scrambling.ts";
import { passwordResetOutcome, postToServer, tooManyTriesText } from "../server-requests.ts";
import type { FormHeadingState } from "./form-with-heading.tsx";

export interface PasswordReset {
  readonly step: ReadonlySignal<"request" | "code" | "done" | null>;
  readonly heading: ReadonlySignal<FormHeadingState>;
  readonly email: Signal<string>;
  readonly code: Signal<string>;
  readonly password: Signal<string>;
  readonly repeated: Signal<string>;
  readonly isSent: ReadonlySignal<boolean>;
  readonly hasRequestedCode: ReadonlySignal<boolean>;
  open(step: "request" | "code" | null): void;
  clearFailure(): void;
  sendResetCode(): void;
  resetPassword(): void;
}

const defaultHeading: FormHeadingState = { text: "Account Password Reset", isFailure: false };
const waiting: FormHeadingState = { text: "Looking on server, please wait...", isFailure: false };
const sent: FormHeadingState = { text: "Email Sent! Please check your messages.", isFailure: false };
const timeoutMs = 6000;
const submitDelayMs = 50;
const backToLoginMs = 6000;

const resetEmailKey = "userEmail2";

export function createPasswordReset(platform: Platform): PasswordReset {
  const { scope, store } = platform;
  const step = signal<PasswordReset["step"]["value"]>(null);
  const heading = signal(defaultHeading);
  const [email, code, password, repeated] = [signal(""), signal(""), signal(""), signal("")];
  const hasRequestedCode = signal(store.get(resetEmailKey) !== null);

  const open = (next: PasswordReset["step"]["value"]) => {
    scope.cancel("back to the login");
    heading.value = defaultHeading;
    step.value = next;
  };
  const fail = (text: string) => {
    heading.value = { text, isFailure: true };
  };

  const request = (
    endpoint: Endpoint,
    fields: Record<string, string>,
    texts: { notFound: string; silence: string },
    onDone: () => void,
    onNotFound = () => {},
  ) => {
    heading.value = waiting;
    const requestedStep = step.value;
    scope.after("reset the password", submitDelayMs, async () => {
      const answer = await postToServer(platform, endpoint, fields, timeoutMs);
      const outcome = passwordResetOutcome(answer);
      if (outcome === "not found") onNotFound();
      if (step.value !== requestedStep) return;
      if (outcome === "done") onDone();
      else if (outcome === "not found") fail(texts.notFound);
      else if (outcome === "too many tries") fail(tooManyTriesText);
      else if (outcome === "silence" && platform.device.isOnline()) fail(texts.silence);
      else fail("OFFLINE: Internet required");
    });
  };

  return {
    step,
    heading,
    email,
    code,
    password,
    repeated,
    isSent: computed(() => heading.value === sent),
    hasRequestedCode,
    open,
    clearFailure() {
      scope.cancel("back to the login");
      heading.value = defaultHeading;
    },
    sendResetCode() {
      email.value = withoutBlanks(email.value);
      const [requestedEmail, previousEmail] = [email.value, store.get(resetEmailKey)];
      store.set(resetEmailKey, requestedEmail);
      hasRequestedCode.value = true;
      const texts = {
        notFound: `ERROR: Tavlo ${courseLanguage} Account not found.`,
        silence: "No answer yet. Please check your messages or try again.",
      };
      const onSent = () => {
        heading.value = sent;
        scope.after("back to the login", backToLoginMs, () => open(null));
      };
      // If no account has the new address, restores the one entered before: a code that was mailed to it may still be
      // valid.
      const restoreAddress = () =>
        previousEmail &&
        store.get(resetEmailKey) === requestedEmail &&
        store.set(resetEmailKey, previousEmail);
      request("sendReset2", { email: requestedEmail }, texts, onSent, restoreAddress);
    },
    resetPassword() {
      const scrambled = scramblePassword(withoutBlanks(password.value));
      if (scrambled !== scramblePassword(withoutBlanks(repeated.value))) {
        return fail("Error: Passwords don't match.");
      }
      if (!scrambled) return fail("Error: The new password is empty.");
      const account = store.get(resetEmailKey);
      if (account === null) return fail("ERROR: Reset code not valid on this computer.");
      const fields = {
        resetCode: withoutBlanks(code.value),
        password: passwordForRequest(scrambled, account),
        email: account,
      };
      const texts = {
        notFound: "ERROR: Code not found.",
        silence: "No answer yet. Try to log in with the new password, or send the code again.",
      };
      request("resetCode", fields, texts, () => {
        for (const field of [code, password, repeated]) field.value = "";
        open("done");
      });
    },
  };
}
