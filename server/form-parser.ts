import type { FastifyInstance, FastifyRequest } from "fastify";

export class BadForm extends Error {}

/** Enough for a teacher who selects all lessons of the course. Parsing millions of fields would block the server. */
const mostFields = 600;

const [plus, blank] = [0x2b, 0x20];

/** Parses forms, and refuses all other content unread, because deeply nested JSON takes long to parse. */
export function acceptForms(server: FastifyInstance): void {
  server.removeAllContentTypeParsers();
  server.addContentTypeParser(
    "application/x-www-form-urlencoded",
    { parseAs: "buffer" },
    (_request, body, done) => {
      // Forms encode a blank as "+". Replacing them in the bytes is much faster than in a long text.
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
export function formOf({ body }: Pick<FastifyRequest, "body">): URLSearchParams {
  return body instanceof URLSearchParams ? body : new URLSearchParams();
}
