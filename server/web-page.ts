import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { screenTitles } from "../app/html-pages.ts";
import { type Html, html } from "./html.ts";

// Pages beside the app's screens. They have its look, lead home, and do all without a script.

export interface WebPage {
  title: string;
  content: Html;
  /** Leads to the page above this one. */
  back?: Html;
  /** Stands at the end of the bar. */
  aside?: Html;
}

type Link = readonly [address: string, label: string];

const none = html``;

export const webPage = ({ title, content, back = none, aside = none }: WebPage): string =>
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
  reply.type("text/html; charset=utf-8").send(webPage(page));

/** People type "/teach" for "/teach/". */
export function redirectToFolder(server: FastifyInstance, address: string): void {
  server.get(address.slice(0, -1), ({ url }, reply) =>
    reply.redirect(address + (/\?.*/.exec(url)?.[0] ?? "")),
  );
}

/** A person opens the address in a browser. Scripts and players of the app want no page in place of a file. */
export const wantsPage = ({ headers }: FastifyRequest) => headers.accept?.includes("text/html") ?? false;

/** For somebody who got stuck. The first way is meant. Home never opens within a frame. */
export const linkButtons = (...ways: Link[]) =>
  html`<p class="ways-on">${ways.map(
    ([address, label], at) =>
      html`<a class="${at ? "quiet-button" : "button"}" href="${address}" target="${address && "_top"}">${label}</a>`,
  )}</p>`;

export const homeScreen: Link = ["/home", "Home Screen"];
/** The same address once more. */
export const tryAgain: Link = ["", "Try Again"];
