/*
 * Answers three kinds of request: the list of lessons, a lesson's page, and whatever the two
 * helpers serve for pictures and the page's script. A lesson's address is checked first, then
 * `lessonSheet` supplies its title and parts, and `sheetPage` turns them into HTML with one `card`
 * per item. Nothing is kept here between requests, so a reload builds the page anew. Lesson texts
 * go through `markup`, which escapes them and then restores a few simple tags.
 */
import type { FastifyInstance } from "fastify";
import { complaintsAbout } from "../build/check/lesson.ts";
import { type LessonSheet, lessonSheet, type SheetItem } from "../build/sheet.ts";
import { writtenLessons } from "../build/written.ts";
import { type ModuleKey, moduleKeys } from "../course/modules.ts";
import { Html, html, htmlDocument } from "./html.ts";
import { serveScript } from "./in-browser.ts";
import { servePictureNames } from "./picture-names.ts";

// For authors: /workshop/ lists the written lessons, /workshop/block/12 shows one whole, to read and to hear.

export function serveWorkshop(server: FastifyInstance): void {
  servePictureNames(server);
  // Must stay the same address as the script's `src` in `sheetPage`, or the buttons of the lesson
  // pages do nothing.
  serveScript(server, "/workshop/sheet.js");
  server.get("/workshop/", (_request, reply) => {
    reply.type("text/html; charset=utf-8").send(overview());
  });

  server.get<{ Params: { module: string; number: string } }>(
    "/workshop/:module/:number",
    async (request, reply) => {
      const { module, number } = request.params;
      // `module` is any text from the address. Only known keys may go on, because the casts to
      // `ModuleKey` below check nothing when the code runs.
      const known = moduleKeys.includes(module as ModuleKey);
      // `Number` also accepts other spellings: "012" shows lesson 12, under the heading
      // "block/012".
      const sheet = known ? await lessonSheet(module as ModuleKey, Number(number)) : null;
      // An unknown module and a lesson without a sheet end here alike. The answer repeats text
      // from the address, so it is sent as plain text, which browsers don't read as HTML.
      if (!sheet) return reply.code(404).type("text/plain").send(`${module}/${number} is not written yet.`);
      const complaints = await complaintsAbout(module as ModuleKey, Number(number));
      return reply.type("text/html; charset=utf-8").send(sheetPage(`${module}/${number}`, sheet, complaints));
    },
  );
}

function overview(): string {
  const lessons = writtenLessons();
  const lists = moduleKeys.map((module) => {
    // Each lesson is a pair of module and number. Number 0 gets no link: of ["block", 0] and
    // ["block", 12], only 12 is listed.
    const links = lessons
      .filter((lesson) => lesson[0] === module && lesson[1] > 0)
      .map(([, number]) => html`<a href="/workshop/${module}/${number}">${number}</a> `);
    // A module without links leaves no heading behind.
    return links.length ? html`<h2>${module}</h2><p class="numbers">${links}</p>` : html``;
  });
  return htmlDocument(
    "Lessons",
    style,
    html`<h1>Lessons</h1><p><a href="/workshop/pictures/">Everything that pictures can show</a></p>${lists}`,
  );
}

function sheetPage(name: string, { title, parts }: LessonSheet, complaints: string[]): string {
  // The lines go in as plain strings, so `html` escapes them: a "<" in a complaint shows as text.
  // The list is built even without complaints, but then the page leaves it out.
  const faults = html`<ul class="faults">${complaints.map((line) => html`<li>${line}</li>`)}</ul>`;
  return htmlDocument(
    name,
    style,
    html`<header><a href="/workshop/">Lessons</a><h1>${name} <small>${markup(title)}</small></h1>
<button id="all">Play all</button></header>
${complaints.length ? faults : html``}
${parts.map((part) => html`<section><h2>${markup(part.title)}</h2><div class="items">${part.items.map(card)}</div></section>`)}
<script type="module" src="/workshop/sheet.js"></script>`,
  );
}

/**
 * The empty defaults keep the word "undefined" out of the HTML when an item lacks a field.
 * `gender` becomes a class of the article, so its values must match the class names in `style`.
 */
function card({ label, gender = "", foreign = "", english = "", ...item }: SheetItem): Html {
  const { remarks = [], picture, sounds = [] } = item;
  // A single sound gets just "▶". With two, the labels go by position, so the normal recording
  // must come first and the slow one second.
  const speeds = sounds.length > 1 ? ["▶", "slow"] : ["▶"];
  return html`<article class="${picture ? "" : "wide"} ${gender}">
${picture ? html`<img src="${picture}" alt="" width="800" height="500" loading="lazy">` : html``}
<p class="foreign"><b>${label}</b> ${markup(foreign)}</p>
<p>${markup(english)}</p>
${remarks.map((remark) => html`<p class="remark">${markup(remark)}</p>`)}
<p>${sounds.map((sound, index) => html`<button data-sound="${sound}">${speeds[index]!}</button> `)}</p>
</article>`;
}

/** Lesson texts hold the course markup; all else in them is text. */
const markup = (text: string) =>
  new Html(html`${text}`.text.replace(/&#60;(\/?(?:strong|em|i|b|br))&#62;/g, "<$1>"));

/**
 * Cards without a picture have the class `wide` and take a whole row of the grid. `.feminine` and
 * `.neutral` colour only the foreign text; for other genders it keeps the colour of the body.
 */
const style = `
body { max-width: 80rem; margin: 0 auto; padding: 1rem; font: 1rem/1.4 system-ui, sans-serif; color: #1c2340; background: #f6f3ec; }
header { display: flex; flex-wrap: wrap; gap: .5rem 1rem; align-items: baseline; }
h1 { margin: 0; font-size: 1.4rem; } h1 small { font-weight: 400; } h2 { margin: 1.5rem 0 .5rem; font-size: 1.1rem; }
.items { display: grid; gap: .75rem; grid-template-columns: repeat(auto-fill, minmax(17rem, 1fr)); }
article { padding: .75rem; background: #fff; border-radius: .75rem; box-shadow: 0 1px 3px #0002; }
.wide { grid-column: 1 / -1; display: flex; flex-wrap: wrap; gap: 0 1rem; align-items: center; padding: .25rem .75rem .5rem; }
.feminine .foreign { color: #c22f3d; } .neutral .foreign { color: #58607c; }
article.playing { outline: 3px solid #14805a; }
article img { display: block; width: 100%; height: auto; border-radius: .4rem; background: #e4ded1; }
article p { margin: .4rem 0 0; } .foreign { font-size: 1.1rem; } .foreign b { color: #8b92a8; font-weight: 400; }
strong { color: #14805a; } em { color: #a86e00; font-style: normal; font-weight: 600; } .remark { color: #58607c; font-size: .85rem; }
button { min-width: 2.75rem; min-height: 2.25rem; font: inherit; border: 1px solid #e4ded1; border-radius: .5rem; background: #f6f3ec; cursor: pointer; }
.faults { padding: .75rem .75rem .75rem 2rem; background: #fbe3e5; border-radius: .5rem; }
.numbers a { display: inline-block; min-width: 2rem; padding: .4rem 0; }`;
