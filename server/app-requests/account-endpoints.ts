/*
 * Answers the app's forms about accounts: learner records, group administration, password resets
 * and messages by mail. One FormEndpoints object is shared by four functions, and each registers
 * its own endpoints on it. Replies are short texts such as "true", "false" or "0", which the app
 * tells apart, while a form that can't be processed ends in a BadFormError. Course languages pass
 * through languageIn before an account is read or changed for them.
 */
import { randomInt } from "node:crypto";
import { setTimeout as pause } from "node:timers/promises";
import type { FastifyInstance } from "fastify";
import { lowerCaseEmail } from "../../app/account/lower-case-email.ts";
import { maxFormerDeviceNames } from "../../app/account/sync/sent-update-ids.ts";
import { config } from "../../app/config.ts";
import { positionInRecord } from "../../app/progress/learner-record-fields.ts";
import type { CourseLanguage } from "../../course/language-basics.ts";
import { type Account, type Accounts, isEmail, type UpdateId } from "../accounts/accounts.ts";
import { type Authenticator, removePasswordSuffix } from "../accounts/authenticator.ts";
import {
  isCourseLanguage,
  newLearnerRecord,
  positionsOfAllScoresInRecord,
} from "../accounts/learner-record.ts";
import type { SendMail } from "../accounts/mail.ts";
import { changePasswordAndNotify } from "../accounts/password-change.ts";
import { hashSecret } from "../accounts/secret-hashes.ts";
import { BadFormError } from "../pages/form-parser.ts";
import { FormEndpoints, forbiddenReply } from "./form-endpoints.ts";

export function serveAccountEndpoints(
  server: FastifyInstance,
  accounts: Accounts,
  authenticator: Authenticator,
  sendMail: SendMail,
  messagesTo: string,
): void {
  const endpoints = new FormEndpoints(server, authenticator);
  serveRecords(endpoints, accounts, authenticator);
  serveGroups(endpoints, accounts);
  serveResets(endpoints, accounts, authenticator, sendMail);
  serveMessages(endpoints, authenticator, sendMail, messagesTo);
}

/**
 * Merges that take this many milliseconds or less are answered without a pause. One of 21 ms waits
 * a further 189 ms.
 */
const shortMergeMs = 20;

/**
 * Measures synchronous work only. If `work` returned a promise, the time would stop when the
 * promise was handed over, not when it settled.
 */
function measureTime<Result>(work: () => Result): [result: Result, tookMs: number] {
  const began = performance.now();
  const result = work();
  return [result, performance.now() - began];
}

function serveRecords(endpoints: FormEndpoints, accounts: Accounts, authenticator: Authenticator): void {
  // Logs in by itself instead of through serveWithLogin, because the probe's address has to be
  // answered before the authenticator is asked. The probe gets a new record and touches no
  // account.
  endpoints.serveWithoutLogin("getContent", ["email", "password", "product"], async (form, reply) => {
    const { email, password } = form;
    const language = languageIn(form.product);
    if (lowerCaseEmail(email) === lowerCaseEmail(config.probeEmail)) {
      return password === config.probePassword ? newLearnerRecord("Probe", false).join() : "false";
    }
    const learner = await authenticator.identify(email, password, reply);
    if (!learner) return "false";
    // Reading in the account's queue means that the record already contains the updates that
    // arrived before this request.
    return authenticator.runInOrder(learner, reply, async () => accounts.record(learner, language).join());
  });

  // Both names share one handler, but FormEndpoints grants the larger body limit by the name
  // "update". Renaming that endpoint here alone would make long lists fail.
  for (const name of ["update", "updateGroup"]) {
    endpoints.serveWithLogin(
      name,
      ["email", "password"],
      ["fieldToUpdate", "infoToUpdate", "lessonLang"],
      forbiddenReply,
      async (learner, { fieldToUpdate, infoToUpdate, lessonLang }, optional) => {
        const sent = {
          value: infoToUpdate,
          mergeBase: optional("infoInCommon"),
          recordId: optional("database"),
        };
        const updateId = parseUpdateId(optional("turn") ?? "", optional("earlierTurns"));
        const language = languageIn(lessonLang);
        const update = () => accounts.update(learner, language, fieldToUpdate, sent, updateId);
        // The clock runs inside the transaction's callback, so time spent before the callback
        // starts isn't counted. The pause comes after the transaction has been awaited, but still
        // within this learner's queue, so the learner's next request waits too.
        const [outcome, tookMs] = await accounts.inSharedTransaction(() => measureTime(update));
        // Merging a very long list blocks the server. The pause before the reply leaves nine tenths of the time
        // to other senders.
        if (tookMs > shortMergeMs) await pause(9 * tookMs);
        // Outcomes other than these three are sent to the app as they are, with status 200.
        if (outcome === "refused") return forbiddenReply;
        if (outcome === "too long") throw new BadFormError("This list is too long.");
        return outcome === "stored" ? "true" : outcome;
      },
    );
  }
}

function serveGroups(endpoints: FormEndpoints, accounts: Accounts): void {
  const credentials = ["adminEmail", "adminPassword"] as const;

  // Finds a member whom this administrator may manage in this language, or returns null. The check
  // of `admin.groupId` matters: without it, two accounts that belong to no group would count as
  // one group, since null equals null.
  const memberFor = (admin: Account, language: CourseLanguage, email: string): Account | null => {
    const member = accounts.find(email);
    const sameGroup = member !== null && admin.groupId !== null && member.groupId === admin.groupId;
    return sameGroup && accounts.isAdmin(admin, language) ? member : null;
  };

  endpoints.serveWithLogin("findUsers", ["email", "password"], ["lessonLang"], "false", (admin, form) => {
    const language = languageIn(form.lessonLang);
    if (admin.groupId === null || !accounts.isAdmin(admin, language)) return "false";
    const members = accounts.membersOf(admin.groupId);
    // Every list comes from the same `members` array, so the second entry of each describes the
    // same person. Colons separate members and commas separate lists, which is why names lose
    // both: "Lee, Ann" becomes "Lee  Ann".
    const list = (textOf: (member: Account) => string) => members.map(textOf).join(":");
    return [
      accounts.groupName(admin.groupId),
      list(({ name }) => name.replace(/[,:]/g, " ")),
      list(({ email }) => email),
      list((member) => (accounts.isAdmin(member, language) ? "yes" : "no")),
      list(({ orderNumber }) => String(orderNumber)),
    ].join();
  });

  // Sends only the score fields of the member's record, in the order of
  // positionsOfAllScoresInRecord.
  endpoints.serveWithLogin(
    "getContent2",
    credentials,
    ["email", "product"],
    "false",
    (admin, { email, product }) => {
      const language = languageIn(product);
      const member = memberFor(admin, language, email);
      if (!member) return "false";
      return positionsOfAllScoresInRecord.map((field) => accounts.fieldValue(member, language, field)).join();
    },
  );

  endpoints.serveWithLogin(
    "update2",
    credentials,
    ["email", "fieldToUpdate", "infoToUpdate", "lessonLang"],
    forbiddenReply,
    (admin, { email, fieldToUpdate, infoToUpdate, lessonLang }) => {
      const language = languageIn(lessonLang);
      const member = memberFor(admin, language, email);
      // The administrator's right is the only field that can be changed for somebody else, and
      // only to "yes" or "no".
      if (!member || fieldToUpdate !== "admin" || !/^(yes|no)$/.test(infoToUpdate)) return forbiddenReply;
      // A group always keeps an administrator: nobody can take the right from themselves or from the group's
      // owner.
      if (member.id === admin.id || member.ownsGroup) return forbiddenReply;
      accounts.setField(member, language, positionInRecord("admin"), infoToUpdate);
      return "true";
    },
  );
}

/**
 * Has 31 characters, without I, L, O, 0 and 1, which are easily confused. Letters must stay upper
 * case, because "resetCode" turns what the learner typed into upper case before checking it.
 */
const resetCodeLetters = "ABCDEFGHJKMNPQRSTUVWXYZ23456789";
const resetCodeMinutes = 60;

function serveResets(
  endpoints: FormEndpoints,
  accounts: Accounts,
  authenticator: Authenticator,
  sendMail: SendMail,
): void {
  for (const name of ["sendReset", "sendReset2"]) {
    endpoints.serveWithoutLogin(name, ["email"], async ({ email }, reply) => {
      // Counts before the lookup, so requests for unknown addresses count as well.
      authenticator.countResetRequest(email, reply);
      const account = accounts.find(email);
      if (!account) return "0";
      // randomInt excludes its upper bound, so the index runs from 0 to 30.
      const letters = Array.from({ length: 8 }, () => resetCodeLetters[randomInt(resetCodeLetters.length)]);
      const code = letters.join("");
      // Accounts receive only the hash; the readable code goes into the mail. The code is stored
      // before the mail leaves, so it already works when the learner reads it. It expires 60 *
      // 60,000 = 3,600,000 ms from now.
      accounts.addResetCode(account, await hashSecret(code), Date.now() + resetCodeMinutes * 60_000);
      await sendMail({
        to: account.email,
        subject: "Your Tavlo reset code",
        text: `Your code for a new password is ${code}\n\nIt is good for ${resetCodeMinutes} minutes. If you did not ask for it, there is nothing you need to do.`,
      });
      return "1";
    });
  }

  endpoints.serveWithoutLogin("resetCode", ["resetCode", "password", "email"], async (form, reply) => {
    const { resetCode, password, email } = form;
    const scrambled = removePasswordSuffix(password, email);
    if (!scrambled) return "0";
    const account = accounts.find(email);
    // Runs even if `account` is null, so a guess for an unknown address goes through the
    // authenticator too. The null check follows afterwards.
    const isRight = await authenticator.isResetCode(email, account, resetCode.toUpperCase(), reply);
    if (!account || !isRight) return "0";
    await changePasswordAndNotify(authenticator, sendMail, account, scrambled, reply);
    return "1";
  });
}

function serveMessages(
  endpoints: FormEndpoints,
  authenticator: Authenticator,
  sendMail: SendMail,
  messagesTo: string,
): void {
  const fields = ["info1", "info2", "info3", "info4", "info5"] as const;
  endpoints.serveWithoutLogin(
    "prompt",
    fields,
    async ({ info1: name, info2: email, info3, info4, info5 }, reply) => {
      authenticator.countMessage(email, reply);
      // Replies go to the learner only if the address passes isEmail. Otherwise the spread of
      // `false` adds no field, and the message is still sent.
      await sendMail({
        to: messagesTo,
        subject: "A learner's message",
        text: `${info5}\n\n${name}, ${email}\n${info3} course, used ${info4} times`,
        ...(isEmail(email) && { replyTo: email }),
      });
      return "true";
    },
  );
}

/**
 * Parses an update's id: "c3|12" is update 12 from the device "c3". `formerIds` has the last id under each former name
 * of the device: "b2|25:a1|10". Returns undefined for older apps, which send no ids.
 */
export function parseUpdateId(text: string, formerIds = ""): UpdateId | undefined {
  // Fifteen digits at most keep the number below 2 ** 53, so Number() converts it exactly. Text
  // that doesn't match gives an empty array, which leaves `device` undefined.
  const [, device, number] = /^(\w{1,20})\|(\d{1,15})$/.exec(text) ?? [];
  if (!device) return undefined;
  // Entries beyond maxFormerDeviceNames are cut off, and malformed ones vanish, because flatMap
  // flattens their empty array: "b2|25:x:a1|10" yields two ids.
  const former = formerIds.split(":", maxFormerDeviceNames).flatMap((one) => parseUpdateId(one) ?? []);
  return { device, number: Number(number), former };
}

/**
 * Throws for an unknown language instead of falling back to another, so no update can land in the
 * wrong course.
 */
function languageIn(text: string): CourseLanguage {
  if (!isCourseLanguage(text)) throw new BadFormError("There is no course in this language.");
  return text;
}
