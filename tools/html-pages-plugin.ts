import { fileURLToPath } from "node:url";
import type { Plugin } from "vite";
import { documentFile, playerTitles, screenTitles } from "../app/html-pages.ts";
import { backgroundColor } from "./theme-colors.ts";

// The app's HTML pages differ only in title and script, so this plugin generates them. The bundler treats
// them as files.

/**
 * For lesson pages: loads the lesson's data at the same time as the player's code, makes room for the phone's
 * keyboard, and keeps search engines out. Visitors from there have no account yet, and belong on the start
 * screen.
 */
const forLessons = {
  head: `<meta name="robots" content="noindex" />
    <link rel="preload" href="content.json" as="fetch" crossorigin />`,
  viewport: ", interactive-widget=resizes-content",
};

/**
 * The body must stay empty: base.css shows a message in an empty body, for browsers that can't run the
 * scripts. Even blanks after `</body>` would fill it.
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
    <meta name="theme-color" content="${backgroundColor}" />
    <title>${title.replace("&", "&amp;")}</title>
    <link rel="icon" href="/icon.svg" type="image/svg+xml" />
    ${head}
    <script type="module" src="../${script}"></script>
  </head>
  <body></body></html>`;

const documents = new Map([
  ...Object.entries(screenTitles).map(
    ([name, title]) => [documentFile(name), htmlPage(title, `screens/${name}/main.tsx`)] as const,
  ),
  ...Object.entries(playerTitles).map(
    ([name, title]) => [documentFile(name), htmlPage(title, `players/${name}/start.ts`, forLessons)] as const,
  ),
]);
export const documentFiles = [...documents.keys()];

const root = fileURLToPath(new URL("../", import.meta.url));

export const htmlPagesPlugin: Plugin = {
  name: "written-documents",
  enforce: "pre",
  resolveId: (source) => (documents.has(source) ? root + source : null),
  load: (id) => documents.get(id.replace(root, "")),
};
