import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { screenTitles } from "../../app/html-pages.ts";
import { type Html, html } from "./html-template.ts";

export interface WebPage {
  title: string;
  content: Html;
  back?: Html;
  aside?: Html;
}

type Link = readonly [address: string, label: string];

const none = html``;

export const renderWebPage = ({ title, content, back = none, aside = none }: WebPage): string =>
  html`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<meta name="text-scale" content="scale">
<title>${title}</title>
<link rel="icon" href="/icon.svg" type="image/svg+xml">
<link rel="stylesheet" href="/web-page.css">
</head>
<body>
<header class="page-bar">
<a href="/home"><img src="/icon.svg" alt="" width="36" height="36">${screenTitles.home}</a>
${aside}
</header>
<main class="page">
${back}
<h1>${title}</h1>
${content}
</main>
</body>
</html>`.text;

export const sendPage = (reply: FastifyReply, page: WebPage) =>
  reply.type("text/html; charset=utf-8").send(renderWebPage(page));

/** Redirects an address without a "/" at its end, such as "/teach". */
export function redirectToFolder(server: FastifyInstance, address: string): void {
  server.get(address.slice(0, -1), ({ url }, reply) =>
    reply.redirect(address + (/\?.*/.exec(url)?.[0] ?? "")),
  );
}

/** True if the request is for a page that people read. Scripts and media players get errors as plain text. */
export const expectsHtmlPage = ({ headers }: FastifyRequest) =>
  headers.accept?.includes("text/html") ?? false;

/**
 * Returns links that look like buttons. All but "Try Again" open in the whole window ("_top"), because the page
 * with the links may be shown in a frame of the app.
 */
export const linkButtons = (...links: Link[]) =>
  html`<p class="ways-on">${links.map(
    ([address, label], at) =>
      html`<a class="${at ? "quiet-button" : "button"}" href="${address}" target="${address && "_top"}">${label}</a>`,
  )}</p>`;

export const homeScreenLink: Link = ["/home", "Home Screen"];
/** An empty address reloads the page. */
export const tryAgainLink: Link = ["", "Try Again"];
