import { defineConfig, type Plugin } from "vite";
import { abilities } from "./app/config.ts";
import { pagePolicy } from "./app/content-security-policy.ts";
import { edition } from "./tools/course-edition.ts";
import { documentFiles, htmlPagesPlugin } from "./tools/html-pages-plugin.ts";
import { recordingHashesPlugin } from "./tools/recording-hashes-plugin.ts";
import { serviceWorker, serviceWorkerPlugin } from "./tools/service-worker-plugin.ts";
import { singleLanguagePlugin } from "./tools/single-language-plugin.ts";
import { onHomeScreen, webAppManifest } from "./tools/web-app-manifest.ts";
import { writtenLessonRanges } from "./tools/written-lessons.ts";

const publicFiles = "app/public";
/** The account server's pages know it by this name. */
const pageLogin = "server-page-login";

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

const windowNames: Plugin = {
  name: "window-names",
  enforce: "pre",
  transform: (code, id) => (id.endsWith(".css") ? `@import "/app/ui/breakpoints.css";\n${code}` : null),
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

/** Home and other screens have it at once, lessons when something opens it. */
const opensLater =
  /ui\/(framed-screen|focus-restore|medal|sparks|yes-no-buttons|picture|no-sound-notice|orientation-message)\.|settings-form|plan-choice|plain-letters|exercise\/shuffle|platform\/microphone/;

export default defineConfig({
  plugins: [
    abilities.device !== "mobile" && besideScreens("desktop"),
    abilities.canDownloadLessons && besideScreens("web-app"),
    abilities.mediaFromWebCopy && besideScreens("web-copy"),
    abilities.canDownloadLessons && webAppManifest,
    onHomeScreen,
    serviceWorkerPlugin(publicFiles),
    htmlPagesPlugin,
    secureContent,
    phoneLetters,
    windowNames,
    singleLanguagePlugin,
    recordingHashesPlugin,
  ],
  envPrefix: "TAVLO_",
  define: {
    WRITTEN_LESSONS: JSON.stringify(writtenLessonRanges()),
    COURSE_EDITION: JSON.stringify(edition()),
  },
  publicDir: publicFiles,
  css: { transformer: "lightningcss", lightningcss: { drafts: { customMedia: true } } },
  build: {
    target: "es2022",
    outDir: "dist",
    emptyOutDir: true,
    assetsInlineLimit: 0,
    modulePreload: { polyfill: false },
    rolldownOptions: {
      input: [
        ...documentFiles,
        `app/${serviceWorker}.ts`,
        `app/account/${pageLogin}.ts`,
        "app/ui/web-page.css",
      ],
      output: {
        // What screens share is one file for each room of the house, not a dozen small ones that each cost a
        // request: every screen loads the first, lessons the second, and the third comes when exercises open.
        codeSplitting: {
          groups: [
            {
              name: "shared",
              // Home asks which lessons are written: it needs no more of that room.
              test: (id) =>
                /node_modules|preload-helper|map\/(rows|written|facts|story)|course\/modules|app\/(platform|progress|account|ui)\//.test(
                  id,
                ) && !opensLater.test(id),
              minShareCount: 4,
              priority: 3,
            },
            // Results are needed with the exercises.
            { name: "lesson", test: /app\/lesson\/(?!exercise-results)/, minShareCount: 3, priority: 2 },
            { name: "exercise", test: /app\/exercise\//, minShareCount: 4, priority: 1 },
            // Both kinds of verb lessons load them, and no other page.
            {
              name: "verbs",
              test: /lesson\/(lesson-part-buttons|conjugation-table|use-explanation|explanation-panel|verb-class-color)|verb-ending|course\/\w+\/players/,
              minShareCount: 2,
            },
            { name: "panels", test: opensLater, minShareCount: 2, priority: 2.5 },
          ],
        },
        assetFileNames: ({ names: [name] }) =>
          name === "web-page.css" ? name : "assets/[name]-[hash][extname]",
        entryFileNames: ({ name }) =>
          name === serviceWorker || name === pageLogin ? "[name].js" : "assets/[name]-[hash].js",
      },
    },
  },
});
