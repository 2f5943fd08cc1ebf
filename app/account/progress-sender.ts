// Sends progress to the account server. Each request contains one list, and the last version that device and
// server both had, as the base of a merge. The next page repeats requests that were not confirmed.

import { lessonLanguage } from "../../course/config.ts";
import { connectionTimeoutMs } from "../platform/connection-timeout.ts";
import type { Platform } from "../platform/platform.ts";
import type { PendingReply } from "../platform/requests.ts";
import type { StoredTexts } from "../progress/learner.ts";
import type { RequestFieldName } from "../progress/learner-record-fields.ts";
import { findSyncedField, loginCountField } from "../progress/synced-fields.ts";
import { passwordForRequest } from "./password-scrambling.ts";
import { renameDevice } from "./sequence-numbers.ts";
import { endpointAddress } from "./server-requests.ts";
import type { Account } from "./session.ts";
import { beginUpdate, confirmUpdate, isConfirmed, markUnconfirmed } from "./sync-state.ts";

export interface ProgressSender {
  sendField(fieldToUpdate: RequestFieldName, infoToUpdate: string): void;
  /** A newer value replaces one that is still waiting. */
  sendFieldLater(delayMs: number, fieldToUpdate: RequestFieldName, infoToUpdate: string): void;
  sendLoginCountFromLesson(count: number): void;
}

interface SendingRules {
  attempts: number;
  isNeverSent(fieldToUpdate: string): boolean;
  onOffline(): void;
}

const retryAfterMs = 3000;

const timeoutMs = (value: string) => 2 * connectionTimeoutMs + value.length;

/** A new timer replaces an old one with the same name. */
const sendTimer = (field: string) => `send ${field}`;

export function createProgressSender(
  { requests, scope, random }: Pick<Platform, "requests" | "scope" | "random">,
  account: Account,
  storedTexts: StoredTexts,
  rules: SendingRules,
): ProgressSender {
  const newest = new Map<string, symbol>();
  const inFlight = new Map<string, PendingReply>();

  /**
   * Sends a field, and aborts its previous request. Browsers open only six connections to a server, and
   * requests without an answer would soon use them all.
   */
  const post = (fieldToUpdate: string, infoToUpdate: string, form: Record<string, string>) => {
    inFlight.get(fieldToUpdate)?.abort();
    const pending = requests.post(endpointAddress("update"), form);
    inFlight.set(fieldToUpdate, pending);
    scope.after(`give up ${fieldToUpdate}`, timeoutMs(infoToUpdate), pending.abort);
    return pending.reply;
  };

  const formFor = (fieldToUpdate: string, infoToUpdate: string) => ({
    email: account.userEmail,
    password: passwordForRequest(account.scrambledPassword, account.userEmail),
    fieldToUpdate,
    infoToUpdate,
    lessonLang: lessonLanguage,
  });

  const fillEntries = (fieldToUpdate: string, value: string) =>
    fieldToUpdate === "pronun" ? value : fillEmptyEntries(value);

  /** Another window may have changed the value while this request was waiting. */
  const valueOnDevice = (fieldToUpdate: string, value: string) => {
    const onDevice = findSyncedField(fieldToUpdate)?.read(storedTexts) ?? null;
    // An empty list is sent, too: the learner may have removed their last flash card.
    return onDevice === null ? value : fillEntries(fieldToUpdate, onDevice);
  };

  const send = async (update: symbol, fieldToUpdate: string, infoToUpdate: string, attempt = 1) => {
    const field = findSyncedField(fieldToUpdate);
    if (field && isConfirmed(storedTexts, field, infoToUpdate)) return;
    const progress = field && beginUpdate(storedTexts, field, infoToUpdate, { scope, random });
    const form = { ...formFor(fieldToUpdate, infoToUpdate), ...progress };
    const reply = await post(fieldToUpdate, infoToUpdate, form);
    const answer = reply.kind === "answered" && reply.status === 200 ? reply.text : null;
    if (answer === "true") {
      if (progress) confirmUpdate(storedTexts, field, progress);
      return;
    }
    if (newest.get(fieldToUpdate) !== update) return;
    const sendAgain = (nextAttempt: number) =>
      void send(update, fieldToUpdate, valueOnDevice(fieldToUpdate, infoToUpdate), nextAttempt);
    if (answer === "late" && progress) {
      renameDevice(storedTexts, progress, random);
      sendAgain(1);
    } else if (attempt < rules.attempts)
      scope.after(sendTimer(fieldToUpdate), retryAfterMs, () => sendAgain(attempt + 1));
    else if (reply.kind === "unsendable") rules.onOffline();
  };

  const sendFieldLater = (delayMs: number, fieldToUpdate: string, infoToUpdate: string) => {
    if (rules.isNeverSent(fieldToUpdate)) return;
    const value = fillEntries(fieldToUpdate, infoToUpdate);
    const update = Symbol();
    newest.set(fieldToUpdate, update);
    scope.cancel(sendTimer(fieldToUpdate));
    if (delayMs === 0) return void send(update, fieldToUpdate, value);
    const field = findSyncedField(fieldToUpdate);
    if (field) markUnconfirmed(storedTexts, field);
    scope.after(
      sendTimer(fieldToUpdate),
      delayMs,
      () => void send(update, fieldToUpdate, valueOnDevice(fieldToUpdate, value)),
    );
  };

  return {
    sendFieldLater,
    sendField: (fieldToUpdate, infoToUpdate) => sendFieldLater(0, fieldToUpdate, infoToUpdate),
    async sendLoginCountFromLesson(count) {
      const { name } = loginCountField;
      if (rules.isNeverSent(name)) return;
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
