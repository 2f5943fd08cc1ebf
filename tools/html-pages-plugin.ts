import { fileURLToPath } from "node:url";
import type { Plugin } from "vite";
import { documentFile, playerTitles, screenTitles } from "../app/html-pages.ts";
import { paper } from "./theme-colors.ts";

// The app's documents differ in little more than title and script. They are written here, and the bundler takes them
// for files.

/**
 * The lesson is on its way before its player is, and the phone's keyboard leaves room for what is asked. Search engines
 * stay out: who comes from there has no account yet, and belongs on the start screen.
 */
const ofLesson = {
  head: `<meta name="robots" content="noindex" />
    <link rel="preload" href="content.json" as="fetch" crossorigin />`,
  viewport: ", interactive-widget=resizes-content",
};

/** Blanks after its end would fill the body, which says by itself that nothing comes: see base.css. */
const documentWith = (
  title: string,
  script: string,
  { head, viewport } = { head: "", viewport: "" },
) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover${viewport}" />
    <meta name="theme-color" content="${paper}" />
    <title>${title.replace("&", "&amp;")}</title>
    <link rel="icon" href="/icon.svg" type="image/svg+xml" />
    ${head}
    <script type="module" src="../${script}"></script>
  </head>
  <body></body></html>`;

const documents = new Map([
  ...Object.entries(screenTitles).map(
    ([name, title]) => [documentFile(name), documentWith(title, `screens/${name}/main.tsx`)] as const,
  ),
  ...Object.entries(playerTitles).map(
    ([name, title]) =>
      [documentFile(name), documentWith(title, `players/${name}/start.ts`, ofLesson)] as const,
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
