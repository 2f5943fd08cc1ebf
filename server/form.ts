import type { FastifyInstance, FastifyRequest } from "fastify";

export class BadForm extends Error {}

/** None here has as many. To take millions of them apart would hold everybody up. */
const mostFields = 30;

/** Apps and pages alike send forms. */
export function acceptForms(server: FastifyInstance): void {
  server.addContentTypeParser(
    "application/x-www-form-urlencoded",
    { parseAs: "string" },
    (_request, body, done) => {
      const isForm = (body as string).split("&", mostFields + 1).length <= mostFields;
      if (isForm) done(null, new URLSearchParams(body as string));
      else done(new BadForm("The form has too many fields."));
    },
  );
}

/** What a request's form holds; nothing when there is none. */
export function formOf({ body }: Pick<FastifyRequest, "body">): URLSearchParams {
  return body instanceof URLSearchParams ? body : new URLSearchParams();
}
