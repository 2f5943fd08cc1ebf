import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { emailKey } from "../app/account/email-key.ts";
import { type Account, longestList } from "./accounts.ts";
import type { Authenticator } from "./authenticator.ts";
import { BadForm, formOf } from "./form-parser.ts";
import { limitLargeForms } from "./large-form-limit.ts";
import { Quota, sendOverloaded } from "./open-requests.ts";

// Requests are forms, answers are plain text. An app that reads "false" logs out, so "false" only means that the login
// is wrong, never that the server has a problem.

/** An update contains a list twice, and form encoding can triple its length. */
const largestUpdate = 2 * 3 * longestList + 2 ** 16;

/** Shorter answers don't count towards the quota below. */
const longestUncountedAnswer = 16 * 1024;
/** Characters in long answers that a learner may have in flight, on all devices together. */
const longAnswersPerLearner = 4 * 2 ** 20;

export type Answer = string | { status: number; text: string };
export const notAllowed: Answer = { status: 403, text: "false" };

type Form<Name extends string> = Record<Name, string>;

/** Reads fields that older apps don't send. */
type OptionalFields = (name: string) => string | undefined;

/** Registers the addresses at which the app calls the account server. */
export class FormEndpoints {
  private readonly longAnswers = new Quota(longAnswersPerLearner);

  constructor(
    private readonly server: FastifyInstance,
    private readonly authenticator: Authenticator,
  ) {}

  /** Adds an endpoint that needs no login. */
  servePublic<Name extends string>(
    name: string,
    fields: readonly Name[],
    answer: (form: Form<Name>, reply: FastifyReply, optional: OptionalFields) => Promise<Answer>,
  ): void {
    const takesLists = name === "update";
    const limit = takesLists ? { bodyLimit: largestUpdate } : {};
    const onRequest = takesLists
      ? [setPlainTextHeaders, limitLargeForms(largestUpdate)]
      : setPlainTextHeaders;
    const handle = async (request: FastifyRequest, reply: FastifyReply) => {
      const form = formOf(request);
      const optional: OptionalFields = (name) => form.get(name) ?? undefined;
      const result = await answer(requiredFields(form, fields), reply, optional);
      const { status, text } = typeof result === "string" ? { status: 200, text: result } : result;
      const isLong = text.length > longestUncountedAnswer;
      if (isLong && !this.longAnswers.reserve(emailKey(form.get("email")!), text.length, reply))
        return sendOverloaded(reply);
      return reply.code(status).send(text);
    };
    this.server.post(`/php/${name}.php`, { ...limit, onRequest }, handle);
  }

  /**
   * Adds an endpoint for learners who are logged in. Others get the answer `refused`. Requests of one account run in
   * the order in which they arrived.
   */
  serveLearner<Name extends string>(
    name: string,
    [emailField, passwordField]: readonly [email: Name, password: Name],
    otherFields: readonly Name[],
    refused: Answer,
    answer: (learner: Account, form: Form<Name>, optional: OptionalFields) => Answer | Promise<Answer>,
  ): void {
    this.servePublic(name, [emailField, passwordField, ...otherFields], async (form, reply, optional) => {
      const learner = await this.authenticator.identify(form[emailField], form[passwordField], reply);
      if (!learner) return refused;
      return this.authenticator.runInOrder(learner, reply, async () => answer(learner, form, optional));
    });
  }
}

function requiredFields<Name extends string>(form: URLSearchParams, fields: readonly Name[]): Form<Name> {
  const values = fields.map((name) => [name, form.get(name)] as const);
  const missing = values.find(([, value]) => value === null);
  if (missing) throw new BadForm(`The form lacks "${missing[0]}".`);
  return Object.fromEntries(values) as Form<Name>;
}

/**
 * Apps from other addresses may read the answers too. That is safe, because requests carry their password and need no
 * cookie.
 */
async function setPlainTextHeaders(_request: FastifyRequest, reply: FastifyReply): Promise<void> {
  reply.type("text/plain; charset=utf-8");
  reply.headers({ "Cache-Control": "no-store", "Access-Control-Allow-Origin": "*" });
}
