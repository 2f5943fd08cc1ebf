import type { FastifyInstance, FastifyRequest } from "fastify";

export class BadForm extends Error {}

/** A teacher may choose all lessons of the course. To take millions of fields apart would hold everybody up. */
const mostFields = 600;

const [plus, blank] = [0x2b, 0x20];

/** Apps and pages alike send forms. Whatever else comes is refused unread: deep JSON takes long to take apart. */
export function acceptForms(server: FastifyInstance): void {
  server.removeAllContentTypeParsers();
  server.addContentTypeParser(
    "application/x-www-form-urlencoded",
    { parseAs: "buffer" },
    (_request, body, done) => {
      // A blank travels as "+". In a text, to replace many of them takes most of a second.
      const bytes = body as Buffer;
      for (let at = 0; at < bytes.length; at++) if (bytes[at] === plus) bytes[at] = blank;
      const text = bytes.toString();
      const isForm = text.split("&", mostFields + 1).length <= mostFields;
      if (isForm) done(null, new URLSearchParams(text));
      else done(new BadForm("The form has too many fields."));
    },
  );
}

/** What a request's form holds; nothing when there is none. */
export function formOf({ body }: Pick<FastifyRequest, "body">): URLSearchParams {
  return body instanceof URLSearchParams ? body : new URLSearchParams();
}
