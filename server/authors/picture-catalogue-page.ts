// Serves pages for authors: a searchable list of everything that pictures can show, and a field to try out a picture
// line, such as "ana:give+gift sofia | home".

import { readFile } from "node:fs/promises";
import type { FastifyInstance } from "fastify";
import { findOrMakeFile, makeFromRecipe } from "../../tools/media/file-maker.ts";
import type { MediaRecipe } from "../../tools/media/media-recipe.ts";
import { type CatalogueEntry, catalogue } from "../../tools/media/pictures/catalogue.ts";
import { pictureLineFault } from "../../tools/media/pictures/image-file.ts";
import { html } from "../pages/html-template.ts";
import { servePageScript } from "../pages/serve-page-script.ts";
import { renderAuthorsPage } from "./authors-page-layout.ts";

const pages: Record<string, { title: string; kinds: Partial<Record<CatalogueEntry["kind"], string>> }> = {
  "": {
    title: "People, places and ideas",
    kinds: {
      person: "People",
      action: "What they do",
      place: "Places",
      modifier: "Time, weather and badges",
      preset: "Words with a picture of their own",
      sign: "Numbers, times and signs",
    },
  },
  things: { title: "Things", kinds: { thing: "Things" } },
};

export function servePictureCatalogue(server: FastifyInstance): void {
  const listed = new Set(catalogue().map(({ exampleLine: line }) => line));
  servePageScript(server, "/workshop/picture-catalogue.js");
  for (const address of Object.keys(pages)) {
    server.get(`/workshop/pictures/${address}`, (_request, reply) =>
      reply.type("text/html; charset=utf-8").send(cataloguePage(address)),
    );
  }

  server.get<{ Querystring: { line?: string; large?: string } }>(
    "/workshop/pictures/draw",
    async ({ query }, reply) => {
      const line = query.line ?? "";
      const fault = pictureLineFault(line);
      if (fault) return reply.code(422).type("text/plain; charset=utf-8").send(fault);
      const recipe: MediaRecipe = { kind: "picture", line, use: query.large ? "lesson" : "thumbnail" };
      // Stores only the example pictures of the list. While authors type a line of their own, each letter makes
      // a new picture, and storing them all would fill the disk.
      const picture = listed.has(line)
        ? await readFile(await findOrMakeFile(recipe))
        : (await makeFromRecipe(recipe))[0]![1];
      const keeping = listed.has(line) ? "max-age=60" : "no-store";
      return reply.type("image/jpeg").header("Cache-Control", keeping).send(picture);
    },
  );
}

const drawingAddress = (line: string) => `/workshop/pictures/draw?line=${encodeURIComponent(line)}`;

function cataloguePage(address: string): string {
  const { title, kinds } = pages[address]!;
  const entries = catalogue();
  const links = Object.entries(pages).map(
    ([to, { title }]) =>
      html`<a href="/workshop/pictures/${to}"${to === address ? html` aria-current="page"` : html``}>${title}</a>`,
  );
  const groups = Object.entries(kinds).map(([kind, heading]) => {
    const cards = entries.filter((entry) => entry.kind === kind).map(card);
    return html`<section><h2>${heading} <small>${cards.length}</small></h2><div class="cards names">${cards}</div></section>`;
  });
  const content = html`<header class="tools">
<nav><a href="/workshop/">Lessons</a>${links}</nav>
<div class="fields">
<label>Find <input type="search" id="find" placeholder="kitchen, give, elbow ..." autocomplete="off" autofocus></label>
<label>Try a line <input id="line" placeholder="ana:give+gift sofia | home" autocomplete="off" spellcheck="false"></label>
</div>
<figure id="trial" hidden><img alt="" width="800" height="500"><figcaption></figcaption></figure>
</header>
${groups}
<p id="nothing" hidden>Nothing is called that.</p>
<script type="module" src="/workshop/picture-catalogue.js"></script>`;
  return renderAuthorsPage(title, content);
}

const card = ({ name, synonyms, exampleLine: line }: CatalogueEntry) =>
  html`<button data-line="${line}" data-words="${`${name} ${synonyms}`.toLowerCase()}" title="${line}">
<img src="${drawingAddress(line)}" alt="" width="320" height="200" loading="lazy"><b>${name}</b> <span>${synonyms}</span></button>`;
