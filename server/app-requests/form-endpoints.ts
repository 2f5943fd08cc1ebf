// Answers the app's requests, which are forms sent to /php/NAME.php. Errors need an error status: the app takes
// "false" with status 200 for a wrong password.

import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { type Account, maxProgressListBytes } from "../accounts/accounts.ts";
import type { Authenticator } from "../accounts/authenticator.ts";
import { BadFormError, formInRequest } from "../pages/form-parser.ts";

/**
 * An update contains two lists: the new one, and the last one that device and server both had. Form encoding
 * can triple their length.
 */
const largestUpdate = 2 * 3 * maxProgressListBytes + 2 ** 16;

type FormReply = string | { status: number; text: string };
export const forbiddenReply: FormReply = { status: 403, text: "false" };

type Form<Name extends string> = Record<Name, string>;

/** Reads fields that were added later. Older versions of the app, which learners still have, don't send them. */
type OptionalFields = (name: string) => string | undefined;

export class FormEndpoints {
  constructor(
    private readonly server: FastifyInstance,
    private readonly authenticator: Authenticator,
  ) {}

  serveWithoutLogin<Name extends string>(
    name: string,
    fields: readonly Name[],
    answer: (form: Form<Name>, reply: FastifyReply, optional: OptionalFields) => Promise<FormReply>,
  ): void {
    const limit = name === "update" ? { bodyLimit: largestUpdate } : {};
    const handle = async (request: FastifyRequest, reply: FastifyReply) => {
      const form = formInRequest(request);
      const optional: OptionalFields = (name) => form.get(name) ?? undefined;
      const result = await answer(requiredFields(form, fields), reply, optional);
      const { status, text } = typeof result === "string" ? { status: 200, text: result } : result;
      return reply.code(status).send(text);
    };
    this.server.post(`/php/${name}.php`, { ...limit, onRequest: setPlainTextHeaders }, handle);
  }

  /**
   * Adds an endpoint that first checks the e-mail and password in the form. Requests of one account run in the
   * order in which they arrived.
   */
  serveWithLogin<Name extends string>(
    name: string,
    [emailField, passwordField]: readonly [email: Name, password: Name],
    otherFields: readonly Name[],
    wrongPasswordReply: FormReply,
    answer: (learner: Account, form: Form<Name>, optional: OptionalFields) => FormReply | Promise<FormReply>,
  ): void {
    this.serveWithoutLogin(
      name,
      [emailField, passwordField, ...otherFields],
      async (form, reply, optional) => {
        const learner = await this.authenticator.identify(form[emailField], form[passwordField], reply);
        if (!learner) return wrongPasswordReply;
        return this.authenticator.runInOrder(learner, reply, async () => answer(learner, form, optional));
      },
    );
  }
}

function requiredFields<Name extends string>(form: URLSearchParams, fields: readonly Name[]): Form<Name> {
  const values = fields.map((name) => [name, form.get(name)] as const);
  const missing = values.find(([, value]) => value === null);
  if (missing) throw new BadFormError(`The form lacks "${missing[0]}".`);
  return Object.fromEntries(values) as Form<Name>;
}

/**
 * Marks the reply as plain text, and lets apps on other hosts read it. That is safe, because requests contain a
 * password and need no cookie.
 */
async function setPlainTextHeaders(_request: FastifyRequest, reply: FastifyReply): Promise<void> {
  reply.type("text/plain; charset=utf-8");
  reply.headers({ "Cache-Control": "no-store", "Access-Control-Allow-Origin": "*" });
}
