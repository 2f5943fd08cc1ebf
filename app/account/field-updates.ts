import { config } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import type { KeyedTexts } from "./learner.ts";
import { wirePassword } from "./password.ts";
import { endpointAddress, fillEmptyEntries } from "./protocol.ts";
import type { Account } from "./session.ts";
import { confirmSent, noteUnsent } from "./unsent.ts";

// Progress goes to the account server one field at a time, always as a whole list. Nothing waits in a queue:
// the device has the value already, and a list names what the server may not have. The next login merges it.

export interface FieldUpdates {
  updateDatabase(fieldToUpdate: string, infoToUpdate: string): void;
  /** Notes the value as unsent at once, and sends it later, unless a newer value of the field comes first. */
  updateLater(delayMs: number, fieldToUpdate: string, infoToUpdate: string): void;
  /** For the use count of logins on lesson pages. */
  updateGroup(fieldToUpdate: string, infoToUpdate: string): void;
}

export interface SendingRules {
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

interface Update {
  body: Record<"email" | "password" | "fieldToUpdate" | "infoToUpdate" | "lessonLang", string>;
  /** Tells this value from others of its field. */
  stamp: string;
  /** The server took it, but perhaps an older one after it. */
  mayBeOvertaken: boolean;
}

export function fieldUpdates(
  { requests, scope, random }: Pick<Platform, "requests" | "scope" | "random">,
  account: Account,
  kept: KeyedTexts,
  rules: SendingRules,
): FieldUpdates {
  /** The newest value of each field, as this screen sent it. */
  const newest = new Map<string, Update>();
  /** How many requests of each field wait for their answer. */
  const underWay = new Map<string, number>();

  const bodyOf = (fieldToUpdate: string, infoToUpdate: string) => ({
    email: account.userEmail,
    password: wirePassword(account.scrambledPassword, account.userEmail),
    fieldToUpdate,
    infoToUpdate,
    lessonLang: config.lessonLanguage,
  });

  const send = async (update: Update, attempt: number) => {
    const { fieldToUpdate } = update.body;
    const isAlone = !underWay.get(fieldToUpdate);
    underWay.set(fieldToUpdate, (underWay.get(fieldToUpdate) ?? 0) + 1);
    const reply = await requests.post(endpointAddress("update"), update.body).reply;
    underWay.set(fieldToUpdate, underWay.get(fieldToUpdate)! - 1);
    const latest = newest.get(fieldToUpdate)!;
    const isTaken = reply.kind === "answered" && reply.status >= 200 && reply.status < 400;
    if (update === latest && isTaken) {
      if (isAlone) confirmSent(kept, fieldToUpdate, update.stamp);
      else update.mayBeOvertaken = true;
    } else if (update === latest && attempt < rules.attempts) {
      scope.after(waitingSend(fieldToUpdate), retryAfterMs, () => void send(update, attempt + 1));
    } else if (update === latest && reply.kind === "unsendable") {
      rules.onOffline();
    }
    // An older value that was under way at the same time may have reached the server last.
    if (latest.mayBeOvertaken && !underWay.get(fieldToUpdate)) begin(latest);
  };

  const begin = (update: Update, delayMs = 0) => {
    update.mayBeOvertaken = false;
    noteUnsent(kept, update.body.fieldToUpdate, update.stamp);
    if (delayMs === 0) void send(update, 1);
    else scope.after(waitingSend(update.body.fieldToUpdate), delayMs, () => void send(update, 1));
  };

  const updateLater = (delayMs: number, fieldToUpdate: string, infoToUpdate: string) => {
    const stamp = Math.floor(random() * 1e9).toString(36);
    scope.cancel(waitingSend(fieldToUpdate));
    if (rules.isSuppressed(fieldToUpdate)) {
      noteUnsent(kept, fieldToUpdate, stamp);
      return;
    }
    const value = fieldToUpdate === "pronun" ? infoToUpdate : fillEmptyEntries(infoToUpdate);
    const update: Update = { body: bodyOf(fieldToUpdate, value), stamp, mayBeOvertaken: false };
    newest.set(fieldToUpdate, update);
    begin(update, delayMs);
  };

  return {
    updateLater,
    updateDatabase: (fieldToUpdate, infoToUpdate) => updateLater(0, fieldToUpdate, infoToUpdate),
    async updateGroup(fieldToUpdate, infoToUpdate) {
      if (rules.isSuppressed(fieldToUpdate)) return;
      const body = bodyOf(fieldToUpdate, infoToUpdate);
      const reply = await requests.post(endpointAddress("updateGroup"), body).reply;
      if (reply.kind === "unsendable") rules.onOffline();
    },
  };
}
