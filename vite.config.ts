import { readdirSync, statSync } from "node:fs";
import { defineConfig, type Plugin } from "vite";
import { addressOf, folderScreens, rootScreens } from "./app/addresses.ts";
import { pagePolicy } from "./app/content-security.ts";
import { sources, writtenInWords } from "./build/written.ts";
import { gatheredFiles, storyFile } from "./course/gathered-files.ts";

// One document per kind of screen: every template in app/pages is an entry of its own.
const templates = readdirSync(new URL("./app/pages", import.meta.url))
  .filter((name) => name.endsWith(".html"))
  .map((name) => `app/pages/${name}`);

// The service worker is a file of its own at the root, and is told what the app consists of. A new build thereby
// changes it, which makes browsers take it over.
const serviceWorker = "service-worker";
const publicFiles = "app/public";
const tellServiceWorker: Plugin = {
  name: "tell-service-worker",
  enforce: "post",
  generateBundle(_, bundle) {
    const screens = [...rootScreens, ...folderScreens].map((screen) => `/${addressOf({ screen })}`);
    const built = Object.keys(bundle).filter((name) => name.startsWith("assets/"));
    const copied = readdirSync(publicFiles, { recursive: true, encoding: "utf8" }).filter((name) =>
      statSync(`${publicFiles}/${name}`).isFile(),
    );
    const worker = bundle[`${serviceWorker}.js`];
    if (worker?.type !== "chunk" || worker.imports.length > 0)
      this.error("The service worker must be one file.");
    const filesOnBoard = [
      ...screens,
      ...Object.values(gatheredFiles),
      ...sources("story").map(storyFile),
      ...[...built, ...copied].map((name) => `/${name}`),
    ];
    worker.code = `const filesOnBoard=${JSON.stringify(filesOnBoard)};${worker.code}`;
  },
};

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

export default defineConfig({
  plugins: [tellServiceWorker, secureContent],
  envPrefix: "TAVLO_",
  define: { WRITTEN_LESSONS: JSON.stringify(writtenInWords()) },
  publicDir: publicFiles,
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
              // Home asks which lessons are written, and flash cards are shuffled: they need no more of those rooms.
              test: /node_modules|preload-helper|map\/(rows|written)|exercise\/shuffle|app\/(platform|progress|account|ui)\//,
              minShareCount: 4,
              priority: 3,
            },
            { name: "lesson", test: /app\/lesson\//, minShareCount: 4, priority: 2 },
            { name: "exercise", test: /app\/exercise\//, minShareCount: 4, priority: 1 },
          ],
        },
        entryFileNames: ({ name }) => (name === serviceWorker ? "[name].js" : "assets/[name]-[hash].js"),
      },
    },
  },
});
