import type { FastifyError, FastifyReply, FastifyRequest } from "fastify";
import { tooManyTriesText } from "../../app/account/server-requests.ts";
import { TooManyTriesError } from "../limits/rate-limits.ts";
import { errorAdvice } from "../operator-errors.ts";
import { BadFormError } from "./form-parser.ts";
import { html } from "./html-template.ts";
import {
  expectsHtmlPage,
  homeScreenLink,
  linkButtons,
  sendPage,
  tryAgainLink,
} from "./server-page-layout.ts";

export function sendError(error: FastifyError, request: FastifyRequest, reply: FastifyReply): void {
  const status =
    error instanceof TooManyTriesError
      ? 429
      : error instanceof BadFormError
        ? 400
        : (error.statusCode ?? 500);
  // Never logs the request's body, because it contains a password.
  if (status >= 500) console.error(`${request.routeOptions.url}: ${errorAdvice(error) ?? error.stack}`);
  if (expectsHtmlPage(request)) {
    sendPage(reply.code(status), errorPage(status));
    return;
  }
  const text = status >= 500 ? "The server has a problem." : error.message || "Too many tries.";
  reply.code(status).type("text/plain; charset=utf-8").send(text);
}

const errorTexts: Record<number, [title: string, text: string]> = {
  400: ["This didn't work", "What your browser sent can't be read. Go back, and try again."],
  413: ["This is too long", "The text has more room in several parts. Go back, and shorten it."],
  429: ["Too many tries", tooManyTriesText],
  500: [
    "Something went wrong",
    "The fault is ours, and nothing that you have learned is lost. Please try again in a moment.",
  ],
};

function errorPage(status: number) {
  const [title, text] = errorTexts[status] ?? errorTexts[status < 500 ? 400 : 500]!;
  return { title, content: html`<p>${text}</p>${linkButtons(tryAgainLink, homeScreenLink)}` };
}
