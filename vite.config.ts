import { readdirSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { defineConfig, type Plugin } from "vite";
import { abilities } from "./app/config.ts";
import { pagePolicy } from "./app/content-security.ts";
import { installable } from "./build/installable.ts";
import { serviceWorker, tellServiceWorker } from "./build/service-worker.ts";
import { writtenInWords } from "./build/written.ts";
import { lessonLanguage } from "./course/config.ts";
import * as mapFacts from "./course/map/facts.ts";

// One document per kind of screen: every template in app/pages is an entry of its own.
const templates = readdirSync(new URL("./app/pages", import.meta.url))
  .filter((name) => name.endsWith(".html"))
  .map((name) => `app/pages/${name}`);

const publicFiles = "app/public";

const secureContent: Plugin = {
  name: "secure-content",
  transformIndexHtml: () => [
    {
      tag: "meta",
      attrs: { "http-equiv": "Content-Security-Policy", content: pagePolicy },
      injectTo: "head-prepend",
    },
  ],
};

/** Letters are as large as the phone's owner sets them, not only its menus. */
const phoneLetters: Plugin = {
  name: "phone-letters",
  transformIndexHtml: () => [
    { tag: "meta", attrs: { name: "text-scale", content: "scale" }, injectTo: "head" },
  ],
};

/** Some kinds of the app load a script of their own before that of every screen. */
const besideScreens = (room: string): Plugin => ({
  name: `${room} beside screens`,
  transformIndexHtml: {
    order: "pre",
    handler: () => [
      { tag: "script", attrs: { type: "module", src: `../${room}/main.ts` }, injectTo: "head-prepend" },
    ],
  },
});

const languageFolder = lessonLanguage.toLowerCase();

/** Every course language has a map of its lessons and a flag; the app gets its own. */
const ownLanguage: Plugin = {
  name: "own-language",
  enforce: "pre",
  resolveId: (source) =>
    source.endsWith("/flag-course.svg") && languageFolder !== "spanish"
      ? fileURLToPath(new URL(`./course/${languageFolder}/flag.svg`, import.meta.url))
      : null,
  load(id) {
    if (id.endsWith("/course/map/taught.ts"))
      return `export { map as taught } from "../${languageFolder}/map.ts"`;
    if (id.endsWith("/course/basics.ts"))
      return [
        `import { ${languageFolder}Basics } from "./${languageFolder}/basics.ts";`,
        `export const basicsOf = { ${lessonLanguage}: ${languageFolder}Basics };`,
        "export const languageNames = Object.keys(basicsOf);",
      ].join("\n");
    if (id.endsWith("/course/map/facts.ts"))
      return Object.entries(mapFacts)
        .map(([name, value]) => `export const ${name} = ${JSON.stringify(value)};`)
        .join("\n");
    if (id.endsWith("/course/player-language.ts"))
      return `export { players as playerLanguage } from "./${languageFolder}/players.ts"`;
  },
};

export default defineConfig({
  plugins: [
    abilities.device !== "mobile" && besideScreens("desktop"),
    abilities.takesLessonsAlong && besideScreens("web-app"),
    abilities.mediaFromWebCopy && besideScreens("web-copy"),
    abilities.takesLessonsAlong && installable,
    tellServiceWorker(publicFiles),
    secureContent,
    phoneLetters,
    ownLanguage,
  ],
  envPrefix: "TAVLO_",
  define: { WRITTEN_LESSONS: JSON.stringify(writtenInWords()) },
  publicDir: publicFiles,
  css: { transformer: "lightningcss", lightningcss: { drafts: { customMedia: true } } },
  build: {
    target: "es2022",
    outDir: "dist",
    emptyOutDir: true,
    assetsInlineLimit: 0,
    modulePreload: { polyfill: false },
    rolldownOptions: {
      input: [...templates, `app/${serviceWorker}.ts`],
      output: {
        // What screens share is one file for each room of the house, not a dozen small ones that each cost a
        // request: every screen loads the first, lessons the second, and the third comes when exercises open.
        codeSplitting: {
          groups: [
            {
              name: "shared",
              // Home asks which lessons are written, flash cards are shuffled, and the search leaves accents out: they
              // need no more of those rooms.
              test: /node_modules|preload-helper|map\/(rows|written)|course\/modules|plain-letters|exercise\/shuffle|app\/(platform|progress|account|ui)\//,
              minShareCount: 4,
              priority: 3,
            },
            { name: "lesson", test: /app\/lesson\//, minShareCount: 3, priority: 2 },
            { name: "exercise", test: /app\/exercise\//, minShareCount: 4, priority: 1 },
            // Both kinds of verb lessons need them, and no other page.
            {
              name: "verbs",
              test: /lesson\/(part-buttons|conjugation|explanation)|course\/\w+\/players/,
              minShareCount: 2,
            },
            // Home has them at once, lessons when a button opens them.
            { name: "panels", test: /framed-screen|settings-form/, minShareCount: 2 },
          ],
        },
        entryFileNames: ({ name }) => (name === serviceWorker ? "[name].js" : "assets/[name]-[hash].js"),
      },
    },
  },
});
