/*
 * Registers the workshop pages that show the picture catalogue as cards, and the route that draws
 * one line as a JPEG. A page holds markup only: each card's image points at the drawing route, so
 * the browser fetches the pictures in requests of their own. The drawing route checks the line
 * first, then either reads a media file or makes the picture anew, depending on whether the line
 * is in the catalogue. The set used for that choice is built once, at registration, while each
 * page request reads the catalogue again.
 */
import { readFile } from "node:fs/promises";
import type { FastifyInstance } from "fastify";
import { make } from "../build/media/maker.ts";
import { mediaFile } from "../build/media/media-file.ts";
import { catalogue, type Entry } from "../build/media/pictures/catalogue.ts";
import { checkPictureLine } from "../build/media/pictures/pictures.ts";
import type { Wish } from "../build/media/wish.ts";
import { html, htmlDocument } from "./html.ts";
import { serveScript } from "./in-browser.ts";

// For authors: everything that can stand in a picture line, with its name, to look through and to search;
// and a field that draws a line while it is being written.

const pages: Record<string, { title: string; kinds: Partial<Record<Entry["kind"], string>> }> = {
  "": {
    title: "People, places and ideas",
    kinds: {
      person: "People",
      doing: "What they do",
      place: "Places",
      setting: "Time, weather and marks",
      idea: "Words with a picture of their own",
      sign: "Numbers, times and signs",
    },
  },
  things: { title: "Things", kinds: { thing: "Things" } },
};

export function servePictureNames(server: FastifyInstance): void {
  // Lines are compared exactly as written. One that differs from the catalogue's by a single space
  // counts as tried out, and is made anew for each request that reaches the server.
  const listed = new Set(catalogue().map(({ line }) => line));
  serveScript(server, "/workshop/pictures.js");
  // Only keys of `pages` get a route, so `namesPage` can look its address up without a check. The
  // key `things` is served at /workshop/pictures/things.
  for (const address of Object.keys(pages)) {
    server.get(`/workshop/pictures/${address}`, (_request, reply) =>
      reply.type("text/html; charset=utf-8").send(namesPage(address)),
    );
  }

  server.get<{ Querystring: { line?: string; large?: string } }>(
    "/workshop/pictures/draw",
    async ({ query }, reply) => {
      const line = query.line ?? "";
      // A fault is a text for the author. It ends the request with 422, before any file is read or
      // picture made.
      const fault = checkPictureLine(line);
      if (fault) return reply.code(422).type("text/plain; charset=utf-8").send(fault);
      // The query holds strings, so even `large=0` counts as large. Only a missing or empty value
      // gives the thumbnail.
      const wish: Wish = { kind: "picture", line, use: query.large ? "lesson" : "thumbnail" };
      // To keep what is tried out, letter by letter, would fill the disk.
      const picture = listed.has(line) ? await readFile(await mediaFile(wish)) : (await make(wish))[0]![1];
      // For a minute the browser may show its own copy, which spares a second drawing when an
      // author types back to an earlier line.
      return reply.type("image/jpeg").header("Cache-Control", "max-age=60").send(picture);
    },
  );
}

/**
 * Picture lines contain characters with a meaning of their own in a URL. `ana:give+gift` becomes
 * `ana%3Agive%2Bgift`; a bare plus would arrive as a space, and so as another line.
 */
const drawn = (line: string) => `/workshop/pictures/draw?line=${encodeURIComponent(line)}`;

function namesPage(address: string): string {
  const { title, kinds } = pages[address]!;
  const entries = catalogue();
  const links = Object.entries(pages).map(
    ([to, { title }]) =>
      html`<a href="/workshop/pictures/${to}"${to === address ? html` aria-current="page"` : html``}>${title}</a>`,
  );
  // Sections follow the order of `kinds`, and cards keep the order of the catalogue. A kind
  // without entries still gets its heading, with the count 0.
  const groups = Object.entries(kinds).map(([kind, heading]) => {
    const cards = entries.filter((entry) => entry.kind === kind).map(card);
    return html`<section><h2>${heading} <small>${cards.length}</small></h2><div class="cards">${cards}</div></section>`;
  });
  const content = html`<header>
<nav><a href="/workshop/">Lessons</a>${links}</nav>
<div class="fields">
<label>Find <input type="search" id="find" placeholder="kitchen, give, elbow ..." autocomplete="off" autofocus></label>
<label>Try a line <input id="line" placeholder="ana:give+gift sofia | home" autocomplete="off" spellcheck="false"></label>
</div>
<figure id="trial" hidden><img alt="" width="800" height="500"><figcaption></figcaption></figure>
</header>
${groups}
<p id="nothing" hidden>Nothing is called that.</p>
<script type="module" src="/workshop/pictures.js"></script>`;
  return htmlDocument(title, style, content);
}

/**
 * The search words are in lower case, so they match only what is lowered too. Lazy loading matters
 * here: without it, opening a page would request the drawings of all its cards at once.
 */
const card = ({ name, also, line }: Entry) =>
  html`<button data-line="${line}" data-words="${`${name} ${also}`.toLowerCase()}" title="${line}">
<img src="${drawn(line)}" alt="" width="320" height="200" loading="lazy"><b>${name}</b> <span>${also}</span></button>`;

/**
 * The `[hidden]` rule needs `!important`, because rules such as `.cards button` set `display` and
 * would otherwise keep a hidden card visible.
 */
const style = `
* { box-sizing: border-box; }
body { max-width: 84rem; margin: 0 auto; padding: 1rem; font: 1rem/1.4 system-ui, sans-serif; color: #1c2340; background: #f6f3ec; }
[hidden] { display: none !important; }
header { position: sticky; top: 0; z-index: 1; margin: -1rem -1rem 0; padding: .75rem 1rem; background: #f6f3ecf2; border-bottom: 1px solid #e4ded1; }
@media (max-width: 40rem) { header { position: static; } }
nav { display: flex; flex-wrap: wrap; gap: .25rem 1rem; } nav a { padding: .4rem 0; color: #2a62c9; } nav [aria-current] { color: inherit; font-weight: 600; text-decoration: none; }
.fields { display: grid; gap: .5rem 1rem; grid-template-columns: repeat(auto-fit, minmax(15rem, 1fr)); }
label { display: grid; color: #58607c; font-size: .85rem; }
input { width: 100%; min-height: 2.75rem; padding: .25rem .75rem; font: 1rem system-ui, sans-serif; border: 1px solid #c9c2b2; border-radius: .6rem; background: #fff; }
figure { margin: .75rem 0 0; } figure img { display: block; width: min(100%, 30rem); height: auto; border-radius: .6rem; } .fault img { opacity: .25; }
figcaption { color: #c22f3d; }
h2 { margin: 1.5rem 0 .5rem; font-size: 1.1rem; } h2 small { color: #8b92a8; font-weight: 400; }
.cards { display: grid; gap: .6rem; grid-template-columns: repeat(auto-fill, minmax(9.5rem, 1fr)); }
.cards button { display: block; padding: .4rem .4rem .6rem; overflow: hidden; font: inherit; text-align: left; overflow-wrap: anywhere; cursor: pointer; color: inherit; background: #fff; border: 0; border-radius: .7rem; box-shadow: 0 1px 3px #0002; }
.cards button:hover, .cards button:focus-visible { outline: 2px solid #14805a; }
.cards img { display: block; width: 100%; height: auto; margin-bottom: .3rem; border-radius: .45rem; background: #e4ded1; }
.cards span { display: -webkit-box; overflow: hidden; color: #58607c; font-size: .8rem; -webkit-line-clamp: 3; -webkit-box-orient: vertical; }`;
