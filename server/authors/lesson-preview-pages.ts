// Serves pages for authors: /workshop/ lists the written lessons, and /workshop/block/12 shows one with all
// its texts, pictures and recordings.

import type { FastifyInstance } from "fastify";
import { type ModuleKey, moduleKeys } from "../../course/modules.ts";
import { lessonFaults } from "../../tools/check/lesson.ts";
import { compilableLessons } from "../../tools/compilable-lessons.ts";
import {
  type LessonPreviewForAuthors,
  lessonPreviewForAuthors,
  type PreviewItem,
} from "../../tools/lesson-preview-for-authors.ts";
import { Html, html } from "../pages/html-template.ts";
import { servePageScript } from "../pages/serve-page-script.ts";
import { renderAuthorsPage } from "./authors-page-layout.ts";
import { servePictureCatalogue } from "./picture-catalogue-page.ts";

export function serveLessonPreviewsForAuthors(server: FastifyInstance): void {
  servePictureCatalogue(server);
  servePageScript(server, "/workshop/lesson-preview.js");
  server.get("/workshop/", (_request, reply) => {
    reply.type("text/html; charset=utf-8").send(lessonListPage());
  });

  server.get<{ Params: { module: string; number: string } }>(
    "/workshop/:module/:number",
    async (request, reply) => {
      const { module, number } = request.params;
      const known = moduleKeys.includes(module as ModuleKey);
      const preview = known ? await lessonPreviewForAuthors(module as ModuleKey, Number(number)) : null;
      if (!preview) return reply.code(404).type("text/plain").send(`${module}/${number} is not written yet.`);
      const faults = await lessonFaults(module as ModuleKey, Number(number));
      return reply.type("text/html; charset=utf-8").send(lessonPage(`${module}/${number}`, preview, faults));
    },
  );
}

function lessonListPage(): string {
  const lessons = compilableLessons();
  const lists = moduleKeys.map((module) => {
    const links = lessons
      .filter((lesson) => lesson[0] === module && lesson[1] > 0)
      .map(([, number]) => html`<a href="/workshop/${module}/${number}">${number}</a> `);
    return links.length ? html`<h2>${module}</h2><p class="numbers">${links}</p>` : html``;
  });
  return renderAuthorsPage(
    "Lessons",
    html`<h1>Lessons</h1><p><a href="/workshop/pictures/">Everything that pictures can show</a></p>${lists}`,
  );
}

function lessonPage(name: string, { title, parts }: LessonPreviewForAuthors, faults: string[]): string {
  const faultList = html`<ul class="faults">${faults.map((line) => html`<li>${line}</li>`)}</ul>`;
  return renderAuthorsPage(
    name,
    html`<header><a href="/workshop/">Lessons</a><h1>${name} <small>${markup(title)}</small></h1>
<button id="all">Play all</button></header>
${faults.length ? faultList : html``}
${parts.map((part) => html`<section><h2>${markup(part.title)}</h2><div class="cards">${part.items.map(card)}</div></section>`)}
<script type="module" src="/workshop/lesson-preview.js"></script>`,
  );
}

function card({ label, gender = "", foreign = "", english = "", ...item }: PreviewItem): Html {
  const { remarks = [], picture, sounds = [] } = item;
  const speeds = sounds.length > 1 ? ["▶", "slow"] : ["▶"];
  return html`<article class="${picture ? "" : "wide"} ${gender}">
${picture ? html`<img src="${picture}" alt="" width="800" height="500" loading="lazy">` : html``}
<p class="foreign"><b>${label}</b> ${markup(foreign)}</p>
<p>${markup(english)}</p>
${remarks.map((remark) => html`<p class="remark">${markup(remark)}</p>`)}
<p>${sounds.map((sound, index) => html`<button data-sound="${sound}">${speeds[index]!}</button> `)}</p>
</article>`;
}

const markup = (text: string) =>
  new Html(html`${text}`.text.replace(/&#60;(\/?(?:strong|em|i|b|br))&#62;/g, "<$1>"));
