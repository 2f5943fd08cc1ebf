import type { FastifyInstance, FastifyRequest } from "fastify";

export class BadForm extends Error {}

/**
 * Maximum number of fields in a form. It is enough for a teacher who selects all lessons of the course. Parsing
 * millions of fields would block the server.
 */
const mostFields = 600;

const [plus, blank] = [0x2b, 0x20];

/** Makes the server parse forms and refuse all other content unread. Deeply nested JSON would take long to parse. */
export function acceptOnlyForms(server: FastifyInstance): void {
  server.removeAllContentTypeParsers();
  server.addContentTypeParser(
    "application/x-www-form-urlencoded",
    { parseAs: "buffer" },
    (_request, body, done) => {
      // Replaces each "+" by a blank, because forms encode blanks that way. This is much faster in the bytes than in a
      // long text.
      const bytes = body as Buffer;
      for (let at = 0; at < bytes.length; at++) if (bytes[at] === plus) bytes[at] = blank;
      const text = bytes.toString();
      const isForm = text.split("&", mostFields + 1).length <= mostFields;
      if (isForm) done(null, new URLSearchParams(text));
      else done(new BadForm("The form has too many fields."));
    },
  );
}

/** Returns the parsed form of a request, or an empty one. */
export function formInRequest({ body }: Pick<FastifyRequest, "body">): URLSearchParams {
  return body instanceof URLSearchParams ? body : new URLSearchParams();
}
