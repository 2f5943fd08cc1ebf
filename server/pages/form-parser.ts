import type { FastifyInstance, FastifyRequest } from "fastify";

export class BadFormError extends Error {}

/**
 * How many fields a form may have: enough for the one that gives a plan to all members of a large school. Parsing
 * millions of fields would block the server.
 */
const maxFields = 2000;

const [plus, blank] = [0x2b, 0x20];

/**
 * Makes the server refuse all requests with other content than a form. Deeply nested JSON, for example, would
 * take long to parse.
 */
export function acceptOnlyForms(server: FastifyInstance): void {
  server.removeAllContentTypeParsers();
  server.addContentTypeParser(
    "application/x-www-form-urlencoded",
    { parseAs: "buffer" },
    (_request, body, done) => {
      // Forms encode blanks as "+". Replacing them is much faster in the bytes than in a long text.
      const bytes = body as Buffer;
      for (let at = 0; at < bytes.length; at++) if (bytes[at] === plus) bytes[at] = blank;
      const text = bytes.toString();
      const isForm = text.split("&", maxFields + 1).length <= maxFields;
      if (isForm) done(null, new URLSearchParams(text));
      else done(new BadFormError("The form has too many fields."));
    },
  );
}

export function formInRequest({ body }: Pick<FastifyRequest, "body">): URLSearchParams {
  return body instanceof URLSearchParams ? body : new URLSearchParams();
}
