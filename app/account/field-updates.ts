import { lessonLanguage } from "../../course/config.ts";
import type { Platform } from "../platform/platform.ts";
import { type SentName, sharedField } from "../progress/account-fields.ts";
import { beginSend, confirmSend, inCommon, takeNewName } from "./in-common.ts";
import type { KeyedTexts } from "./learner.ts";
import { wirePassword } from "./password.ts";
import { endpointAddress, fillEmptyEntries } from "./protocol.ts";
import type { Account } from "./session.ts";

// Progress goes to the account server one field at a time, always as a whole list, with what both sides had before.
// Nothing waits in a queue: the device has the value already, and what the server missed reaches it with the next
// send of the field or with the next login.

export interface FieldUpdates {
  updateDatabase(fieldToUpdate: SentName, infoToUpdate: string): void;
  /** Unless a newer value of the field comes first. */
  updateLater(delayMs: number, fieldToUpdate: SentName, infoToUpdate: string): void;
  /** For the use count of logins on lesson pages. */
  updateGroup(fieldToUpdate: string, infoToUpdate: string): void;
}

interface SendingRules {
  /** How often a value is sent until the server takes it. */
  attempts: number;
  /** Fields that this screen keeps to the device. */
  isSuppressed(fieldToUpdate: string): boolean;
  /** The device has no connection, and the last attempt is spent. */
  onOffline(): void;
}

const retryAfterMs = 3000;

/** At most one send of a field waits: a newer value takes the place of an older one. */
const waitingSend = (field: string) => `send ${field}`;

export function fieldUpdates(
  { requests, scope, random }: Pick<Platform, "requests" | "scope" | "random">,
  account: Account,
  kept: KeyedTexts,
  rules: SendingRules,
): FieldUpdates {
  /** Tells the newest update of each field from older ones. */
  const newest = new Map<string, symbol>();

  const formOf = (fieldToUpdate: string, infoToUpdate: string) => ({
    email: account.userEmail,
    password: wirePassword(account.scrambledPassword, account.userEmail),
    fieldToUpdate,
    infoToUpdate,
    lessonLang: lessonLanguage,
  });

  const send = (update: symbol, fieldToUpdate: string, infoToUpdate: string) => {
    const field = sharedField(fieldToUpdate);
    // Both sides have it already, and no other value is on its way.
    if (field && inCommon(kept, field) === infoToUpdate) return;
    const progress = field && beginSend(kept, field, infoToUpdate, random);
    const form = { ...formOf(fieldToUpdate, infoToUpdate), ...progress };
    const attempt = async (number: number) => {
      const reply = await requests.post(endpointAddress("update"), form).reply;
      const answer = reply.kind === "answered" && reply.status === 200 ? reply.text : null;
      if (answer === "true") {
        if (progress) confirmSend(kept, field, progress);
      } else if (newest.get(fieldToUpdate) !== update) return;
      else if (answer === "late" && progress) {
        takeNewName(kept, progress, random);
        send(update, fieldToUpdate, field.onDevice({ kept }) ?? infoToUpdate);
      } else if (number < rules.attempts) {
        scope.after(waitingSend(fieldToUpdate), retryAfterMs, () => void attempt(number + 1));
      } else if (reply.kind === "unsendable") rules.onOffline();
    };
    void attempt(1);
  };

  const updateLater = (delayMs: number, fieldToUpdate: string, infoToUpdate: string) => {
    if (rules.isSuppressed(fieldToUpdate)) return;
    const value = fieldToUpdate === "pronun" ? infoToUpdate : fillEmptyEntries(infoToUpdate);
    const update = Symbol();
    newest.set(fieldToUpdate, update);
    scope.cancel(waitingSend(fieldToUpdate));
    if (delayMs === 0) send(update, fieldToUpdate, value);
    else scope.after(waitingSend(fieldToUpdate), delayMs, () => send(update, fieldToUpdate, value));
  };

  return {
    updateLater,
    updateDatabase: (fieldToUpdate, infoToUpdate) => updateLater(0, fieldToUpdate, infoToUpdate),
    async updateGroup(fieldToUpdate, infoToUpdate) {
      if (rules.isSuppressed(fieldToUpdate)) return;
      const reply = await requests.post(endpointAddress("updateGroup"), formOf(fieldToUpdate, infoToUpdate))
        .reply;
      if (reply.kind === "unsendable") rules.onOffline();
    },
  };
}
