import { randomInt } from "node:crypto";
import type { FastifyError, FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { wireEnding } from "../app/account/password.ts";
import { config } from "../app/config.ts";
import { serverFields } from "../app/progress/account-fields.ts";
import { type Account, type Accounts, emailKey, isEmail, longestPassword, type Turn } from "./accounts.ts";
import { type Doorkeeper, TooManyTries } from "./doorkeeper.ts";
import { senderOf } from "./limits.ts";
import type { SendMail } from "./mail.ts";
import { setPassword } from "./new-password.ts";
import { type CourseLanguage, isCourseLanguage, newRecord, scoreFields } from "./record.ts";
import { hashSecret } from "./secrets.ts";

// Every request is a form, every answer plain text. An app that reads "false" forgets its login, so "false"
// says only that somebody is not who they say they are, never that the server has a problem.

/** A list may take a megabyte, and comes twice; in a form most of its characters take three times as much. */
const largestUpdate = 2 * 3 * 2 ** 20 + 2 ** 16;

const resetCodeLetters = "ABCDEFGHJKMNPQRSTUVWXYZ23456789";
const resetCodeMinutes = 60;

type Answer = string | { status: number; text: string };
const notAllowed: Answer = { status: 403, text: "false" };

/** Fields that older apps don't send. */
type OptionalFields = (name: string) => string | undefined;

class BadForm extends Error {}

export function serveProtocol(
  server: FastifyInstance,
  accounts: Accounts,
  doorkeeper: Doorkeeper,
  sendMail: SendMail,
  messagesTo: string,
): void {
  const { queues } = doorkeeper;

  server.addContentTypeParser(
    "application/x-www-form-urlencoded",
    { parseAs: "string" },
    (_request, body, done) => done(null, new URLSearchParams(body as string)),
  );

  function endpoint<Name extends string>(
    name: string,
    fields: readonly Name[],
    answer: (form: Record<Name, string>, from: string, optional: OptionalFields) => Promise<Answer>,
  ): void {
    const limit = name === "update" ? { bodyLimit: largestUpdate } : {};
    const handle = async (request: FastifyRequest, reply: FastifyReply) => {
      const optional: OptionalFields = (name) => formOf(request.body).get(name) ?? undefined;
      const result = await answer(readForm(request.body, fields), senderOf(request), optional);
      const { status, text } = typeof result === "string" ? { status: 200, text: result } : result;
      return reply.code(status).send(text);
    };
    server.post(`/php/${name}.php`, { ...limit, onRequest: plainAnswer, errorHandler }, handle);
  }

  /** As `endpoint`, for a learner: what one account asks for is done in the order in which it arrived. */
  function learnerEndpoint<Name extends string>(
    name: string,
    emailField: Name,
    passwordField: Name,
    otherFields: readonly Name[],
    refused: Answer,
    answer: (learner: Account, form: Record<Name, string>, optional: OptionalFields) => Answer,
  ): void {
    endpoint(name, [emailField, passwordField, ...otherFields], (form, from, optional) =>
      queues.run(emailKey(form[emailField]), async () => {
        const learner = await doorkeeper.identify(form[emailField], form[passwordField], from);
        return learner ? answer(learner, form, optional) : refused;
      }),
    );
  }

  /** The member of an administrator's group with this e-mail. */
  function memberFor(admin: Account, language: CourseLanguage, email: string): Account | null {
    const member = accounts.find(email);
    const sameGroup = member !== null && admin.groupId !== null && member.groupId === admin.groupId;
    return sameGroup && accounts.isAdmin(admin, language) ? member : null;
  }

  endpoint("getContent", ["email", "password", "product"], async ({ email, password, product }, from) => {
    const language = languageIn(product);
    if (emailKey(email) === emailKey(config.probeEmail)) {
      return password === config.probePassword ? newRecord("Probe", false).join() : "false";
    }
    return queues.run(emailKey(email), async () => {
      const learner = await doorkeeper.identify(email, password, from);
      return learner ? accounts.record(learner, language).join() : "false";
    });
  });

  for (const name of ["update", "updateGroup"]) {
    learnerEndpoint(
      name,
      "email",
      "password",
      ["fieldToUpdate", "infoToUpdate", "lessonLang"],
      notAllowed,
      (learner, { fieldToUpdate, infoToUpdate, lessonLang }, optional) => {
        const sent = { value: infoToUpdate, common: optional("infoInCommon") };
        const turn = turnIn(optional("turn") ?? "");
        const outcome = accounts.update(learner, languageIn(lessonLang), fieldToUpdate, sent, turn);
        if (outcome === "refused") return notAllowed;
        return outcome === "taken" ? "true" : outcome;
      },
    );
  }

  learnerEndpoint("findUsers", "email", "password", ["lessonLang"], "false", (admin, { lessonLang }) => {
    const language = languageIn(lessonLang);
    if (admin.groupId === null || !accounts.isAdmin(admin, language)) return "false";
    const members = accounts.membersOf(admin.groupId);
    const list = (textOf: (member: Account) => string) => members.map(textOf).join(":");
    return [
      accounts.groupName(admin.groupId),
      list(({ name }) => name.replace(/[,:]/g, " ")),
      list(({ email }) => email),
      list((member) => accounts.record(member, language)[serverFields.admin]!),
      list(({ orderNumber }) => String(orderNumber)),
    ].join();
  });

  learnerEndpoint(
    "getContent2",
    "adminEmail",
    "adminPassword",
    ["email", "product"],
    "false",
    (admin, { email, product }) => {
      const language = languageIn(product);
      const member = memberFor(admin, language, email);
      if (!member) return "false";
      const record = accounts.record(member, language);
      return scoreFields.map((field) => record[field]).join();
    },
  );

  learnerEndpoint(
    "update2",
    "adminEmail",
    "adminPassword",
    ["email", "fieldToUpdate", "infoToUpdate", "lessonLang"],
    notAllowed,
    (admin, { email, fieldToUpdate, infoToUpdate, lessonLang }) => {
      const language = languageIn(lessonLang);
      const member = memberFor(admin, language, email);
      if (!member || fieldToUpdate !== "admin" || !/^(yes|no)$/.test(infoToUpdate)) return notAllowed;
      // Else a group could lose its last administrator, and nobody in it could make another.
      if (member.id === admin.id) return notAllowed;
      accounts.setField(member, language, serverFields.admin, infoToUpdate);
      return "true";
    },
  );

  for (const name of ["sendReset", "sendReset2"]) {
    endpoint(name, ["email"], async ({ email }, from) => {
      const account = accounts.find(email);
      if (!account) return "0";
      doorkeeper.countResetRequest(account, from);
      const letters = Array.from({ length: 8 }, () => resetCodeLetters[randomInt(resetCodeLetters.length)]);
      const code = letters.join("");
      accounts.addResetCode(account, await hashSecret(code), Date.now() + resetCodeMinutes * 60_000);
      await sendMail({
        to: account.email,
        subject: "Your Tavlo reset code",
        text: `Your code for a new password is ${code}\n\nIt is good for ${resetCodeMinutes} minutes. If you did not ask for it, there is nothing you need to do.`,
      });
      return "1";
    });
  }

  endpoint("resetCode", ["resetCode", "password", "email"], ({ resetCode, password, email }, from) =>
    queues.run(emailKey(email), async () => {
      const account = accounts.find(email);
      const ending = wireEnding(email);
      const scrambled = password.slice(0, password.length - ending.length);
      const isUsable = password.endsWith(ending) && scrambled !== "" && scrambled.length <= longestPassword;
      if (!account || !isUsable) return "0";
      if (!(await doorkeeper.isResetCode(account, resetCode.toUpperCase(), from))) return "0";
      await setPassword(accounts, sendMail, account, scrambled);
      return "1";
    }),
  );

  const messageFields = ["info1", "info2", "info3", "info4", "info5"] as const;
  endpoint("prompt", messageFields, async ({ info1: name, info2: email, info3, info4, info5 }, from) => {
    doorkeeper.countMessage(from);
    await sendMail({
      to: messagesTo,
      subject: "A learner's message",
      text: `${info5}\n\n${name}, ${email}\n${info3} course, used ${info4} times`,
      ...(isEmail(email) && { replyTo: email }),
    });
    return "true";
  });
}

function formOf(body: unknown): URLSearchParams {
  return body instanceof URLSearchParams ? body : new URLSearchParams();
}

function readForm<Name extends string>(body: unknown, fields: readonly Name[]): Record<Name, string> {
  const form = formOf(body);
  const values = fields.map((name) => [name, form.get(name)] as const);
  const missing = values.find(([, value]) => value === null);
  if (missing) throw new BadForm(`The form lacks "${missing[0]}".`);
  return Object.fromEntries(values) as Record<Name, string>;
}

/** Undefined for apps that don't number what they send. */
export function turnIn(text: string): Turn | undefined {
  const [, device, number] = /^(\w{1,20})\|(\d{1,15})$/.exec(text) ?? [];
  return device ? { device, number: Number(number) } : undefined;
}

function languageIn(text: string): CourseLanguage {
  if (!isCourseLanguage(text)) throw new BadForm("There is no course in this language.");
  return text;
}

/** An app from another address may read the answers too: a request carries all it needs to be trusted. */
async function plainAnswer(_request: FastifyRequest, reply: FastifyReply): Promise<void> {
  reply.type("text/plain; charset=utf-8");
  reply.headers({ "Cache-Control": "no-store", "Access-Control-Allow-Origin": "*" });
}

function errorHandler(error: FastifyError, request: FastifyRequest, reply: FastifyReply): void {
  const status =
    error instanceof TooManyTries ? 429 : error instanceof BadForm ? 400 : (error.statusCode ?? 500);
  // The body stays out of every log: it holds a password.
  if (status >= 500) console.error(`${request.routeOptions.url}: ${error.stack}`);
  reply.code(status).send(status >= 500 ? "The server has a problem." : error.message || "Too many tries.");
}
