import type { FastifyReply, FastifyRequest } from "fastify";
import { placeFromPath } from "../../app/screen-addresses.ts";
import { lastLessonNumberByModule } from "../../course/map/lesson-numbers.ts";
import { type ModuleKey, modules } from "../../course/modules.ts";
import { pictureTag } from "./component-markup.ts";
import { html } from "./html-template.ts";
import { expectsHtmlPage, homeScreenLink, linkButtons, sendPage } from "./server-page-layout.ts";

export function sendNotFound(request: FastifyRequest, reply: FastifyReply): FastifyReply {
  // Makes browsers ask again next time: the file may exist later, for example in a new version of the app.
  reply.code(404).header("Cache-Control", "no-cache");
  if (!expectsHtmlPage(request)) return reply.type("text/plain").send("Not found");
  const [path, query] = request.url.split("?");
  // People leave out the "/" at the end. Without it, the page's relative links would be wrong.
  if (placeFromPath(`${path}/`)) return reply.redirect(`${path}/${query ? `?${query}` : ""}`, 302);
  const [, module, lesson] = /^\/([a-z]+)\/(\d+)(\/|$)/.exec(request.url) ?? [];
  const isLesson = module !== undefined && Object.hasOwn(modules, module);
  const [title, text] = isLesson
    ? ["This lesson doesn't exist", missingLessonText(module as ModuleKey, lesson!)]
    : ["This page doesn't exist", "The address may have a typing mistake, or the page is gone."];
  const content = html`${pictureTag("common/square6.jpg")}<p>${text}</p>${linkButtons(homeScreenLink, ["/search/index", "Search Lessons"])}`;
  return sendPage(reply, { title, content });
}

const missingLessonText = (module: ModuleKey, lesson: string) =>
  `The address asks for lesson ${lesson}. “${modules[module].title}” has ${lastLessonNumberByModule[module]}.`;
