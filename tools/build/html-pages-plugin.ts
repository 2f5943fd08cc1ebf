// Generates the app's HTML pages. They differ in title and script, and lesson pages also load the lesson's content
// early.

import { fileURLToPath } from "node:url";
import type { Plugin } from "vite";
import { htmlPageFile, lessonPageTitles, screenTitles } from "../../app/html-pages.ts";
import { pageBackgroundColor } from "../colors-from-css.ts";

/**
 * Only the pages of lessons load the content at the same time as the code, and make room for the phone's keyboard.
 * Search engines don't list them.
 */
const forLessons = {
  head: `<meta name="robots" content="noindex" />
    <link rel="preload" href="content.json" as="fetch" crossorigin />`,
  viewport: ", interactive-widget=resizes-content",
};

/**
 * The body must stay empty, without even a blank after `</body>`: base.css shows a message in an empty body,
 * for browsers that can't run the scripts.
 */
const htmlPage = (
  title: string,
  script: string,
  { head, viewport } = { head: "", viewport: "" },
) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover${viewport}" />
    <meta name="theme-color" content="${pageBackgroundColor}" />
    <title>${title.replace("&", "&amp;")}</title>
    <link rel="icon" href="/icon.svg" type="image/svg+xml" />
    ${head}
    <script type="module" src="../${script}"></script>
  </head>
  <body></body></html>`;

/** Folders of screens that are not named after the screen's address: "goals" is in the folder `progress`. */
const screenFolders: Record<string, string> = {
  index: "splash",
  init: "login",
  extra: "language-practice",
  goals: "progress",
};

const pages = new Map([
  ...Object.entries(screenTitles).map(
    ([name, title]) =>
      [htmlPageFile(name), htmlPage(title, `screens/${screenFolders[name] ?? name}/main.tsx`)] as const,
  ),
  ...Object.entries(lessonPageTitles).map(
    ([name, title]) => [htmlPageFile(name), htmlPage(title, `players/${name}/main.ts`, forLessons)] as const,
  ),
]);
export const htmlPageFiles = [...pages.keys()];

const root = fileURLToPath(new URL("../../", import.meta.url));

export const htmlPagesPlugin: Plugin = {
  name: "html-pages",
  enforce: "pre",
  resolveId: (source) => (pages.has(source) ? root + source : null),
  load: (id) => pages.get(id.replace(root, "")),
};
