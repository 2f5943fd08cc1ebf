// Sends progress to the account server. Each request contains one list and its merge base: the last version that device
// and server both had.

import { courseLanguage } from "../../../course/course-language.ts";
import { connectionTimeoutMs } from "../../platform/connection-timeout.ts";
import type { Platform } from "../../platform/platform.ts";
import type { PendingReply } from "../../platform/requests.ts";
import type { StoredTexts } from "../../progress/learner.ts";
import type { RequestFieldName } from "../../progress/learner-record-fields.ts";
import { findSyncedField, loginCountField } from "../../progress/synced-fields.ts";
import { endpointAddress } from "../endpoint-address.ts";
import { passwordForRequest } from "../password-scrambling.ts";
import type { Account } from "../session.ts";
import { wasUsedOffline } from "./offline-state.ts";
import { renameDevice } from "./sent-update-ids.ts";
import { beginUpdate, confirmIfServerHasValue, confirmUpdate, markFieldUnconfirmed } from "./sync-state.ts";

export interface ProgressSender {
  sendField(name: RequestFieldName, value: string): void;
  /** Replaces an older value of the field that hasn't been sent yet. */
  sendFieldLater(delayMs: number, name: RequestFieldName, value: string): void;
  sendLoginCountFromLesson(count: number): void;
}

interface SendingRules {
  attempts: number;
  isNotSentHere(name: string): boolean;
  onOffline(): void;
}

const retryAfterMs = 3000;

const timeoutMs = (value: string) => 2 * connectionTimeoutMs + value.length;

const timerName = (field: string) => `send ${field}`;

export function createProgressSender(
  { requests, scope, random }: Pick<Platform, "requests" | "scope" | "random">,
  account: Account,
  storedTexts: StoredTexts,
  rules: SendingRules,
): ProgressSender {
  const latestUpdates = new Map<string, symbol>();
  const inFlight = new Map<string, PendingReply>();

  /**
   * Sends a field, and aborts its previous request. Browsers open only six connections to a server, and
   * requests without an answer would soon use them all.
   */
  const post = (name: string, value: string, form: Record<string, string>) => {
    inFlight.get(name)?.abort();
    const pending = requests.post(endpointAddress("update"), form);
    inFlight.set(name, pending);
    // Each request has its own timer, because the home screen and its sync may send the same field.
    const timer = scope.child();
    timer.after("give up", timeoutMs(value), pending.abort);
    void pending.reply.then(() => timer.end());
    return pending.reply;
  };

  const formFor = (name: string, value: string) => ({
    email: account.userEmail,
    password: passwordForRequest(account.scrambledPassword, account.userEmail),
    fieldToUpdate: name,
    infoToUpdate: value,
    lessonLang: courseLanguage,
  });

  const valueToSend = (name: string, value: string) => (name === "pronun" ? value : fillEmptyEntries(value));

  /** Reads the value again, because another window may have changed it. Returns `value` if the device stores none. */
  const currentValue = (name: string, value: string) => {
    const onDevice = findSyncedField(name)?.read(storedTexts) ?? null;
    return onDevice === null ? value : valueToSend(name, onDevice);
  };

  const send = async (update: symbol, name: string, value: string, attempt = 1) => {
    const field = findSyncedField(name);
    if (field && confirmIfServerHasValue(storedTexts, field, value)) return;
    const sentUpdate = field && beginUpdate(storedTexts, field, value, { scope, random });
    const reply = await post(name, value, { ...formFor(name, value), ...sentUpdate });
    const answer = reply.kind === "answered" && reply.status === 200 ? reply.text : null;
    if (answer === "true") {
      if (sentUpdate) confirmUpdate(storedTexts, field, sentUpdate);
      return;
    }
    const isReplacedByNewer = latestUpdates.get(name) !== update;
    if (isReplacedByNewer) return;
    const sendAgain = (nextAttempt: number) =>
      void send(update, name, currentValue(name, value), nextAttempt);
    if (answer === "late" && sentUpdate) {
      renameDevice(storedTexts, sentUpdate, random);
      sendAgain(1);
    } else if (attempt < rules.attempts)
      scope.after(timerName(name), retryAfterMs, () => sendAgain(attempt + 1));
    else {
      if (attempt > 1) console.log("Failed to update database after multiple attempts.");
      if (reply.kind === "unsendable") rules.onOffline();
    }
  };

  const sendFieldLater = (delayMs: number, name: string, givenValue: string) => {
    const field = findSyncedField(name);
    if (rules.isNotSentHere(name)) {
      // Marks the field, so that the next page sends it. After offline use this isn't necessary, because the next
      // sync sends all lists.
      if (field && !wasUsedOffline(storedTexts)) markFieldUnconfirmed(storedTexts, field);
      return;
    }
    const value = valueToSend(name, givenValue);
    const update = Symbol();
    latestUpdates.set(name, update);
    scope.cancel(timerName(name));
    if (delayMs === 0) return void send(update, name, value);
    if (field) markFieldUnconfirmed(storedTexts, field);
    scope.after(timerName(name), delayMs, () => void send(update, name, currentValue(name, value)));
  };

  return {
    sendFieldLater,
    sendField: (name, value) => sendFieldLater(0, name, value),
    async sendLoginCountFromLesson(count) {
      const { name } = loginCountField;
      if (rules.isNotSentHere(name)) return;
      const reply = await requests.post(endpointAddress("updateGroup"), formFor(name, String(count))).reply;
      if (reply.kind === "unsendable") rules.onOffline();
    },
  };
}

/** Changes "1::2" to "1:0:2", as the server expects. */
function fillEmptyEntries(value: string): string {
  if (!value.includes(":")) return value;
  return value
    .split(":")
    .map((entry) => entry || "0")
    .join(":");
}
