import { realpathSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { defineConfig, type Plugin } from "vite";
import * as ownFeatures from "./app/build-features.ts";
import { pagePolicy } from "./app/content-security-policy.ts";
import { compilableLessonRanges } from "./tools/compilable-lessons.ts";
import { courseVersion } from "./tools/course-version.ts";
import { htmlPageFiles, htmlPagesPlugin } from "./tools/html-pages-plugin.ts";
import { recordingHashesPlugin } from "./tools/recording-hashes-plugin.ts";
import { serviceWorkerName, serviceWorkerPlugin } from "./tools/service-worker-plugin.ts";
import { singleLanguagePlugin } from "./tools/single-language-plugin.ts";
import { appleHomeScreenTags, webAppManifest } from "./tools/web-app-manifest.ts";

const publicFiles = "app/public";
/** Pages of the account server load this script by its name, so the name has no hash. */
const pageLogin = "server-page-login";

const contentSecurityPolicy: Plugin = {
  name: "content-security-policy",
  transformIndexHtml: () => [
    {
      tag: "meta",
      attrs: { "http-equiv": "Content-Security-Policy", content: pagePolicy },
      injectTo: "head-prepend",
    },
  ],
};

/** Lets the app's text follow the text size of the phone. */
const phoneTextSize: Plugin = {
  name: "phone-text-size",
  transformIndexHtml: () => [
    { tag: "meta", attrs: { name: "text-scale", content: "scale" }, injectTo: "head" },
  ],
};

const breakpoints: Plugin = {
  name: "breakpoints",
  enforce: "pre",
  transform: (code, id) => (id.endsWith(".css") ? `@import "/app/ui/breakpoints.css";\n${code}` : null),
};

const { buildFeatures } = ownFeatures;
const featuresModule = realpathSync(fileURLToPath(new URL("app/build-features.ts", import.meta.url)));

/** Gives pages the features of their own kind of build, without the table of all kinds. */
const onlyOwnFeatures: Plugin = {
  name: "only-own-features",
  enforce: "pre",
  load: (id) =>
    id === featuresModule
      ? Object.entries(ownFeatures)
          .map(([name, value]) => `export const ${name} = ${JSON.stringify(value)};`)
          .join("\n")
      : null,
};

/** Adds a folder's main script to every page. Only some kinds of builds need one. */
const extraScript = (folder: string): Plugin => ({
  name: `${folder} script`,
  transformIndexHtml: {
    order: "pre",
    handler: () => [
      { tag: "script", attrs: { type: "module", src: `../${folder}/main.ts` }, injectTo: "head-prepend" },
    ],
  },
});

/** Lessons load these modules only when they are needed. */
const loadedLater =
  /ui\/(iframe-screen|focus-restore|medal|sparks|yes-no-buttons|picture|no-sound-notice|orientation-message)\.|settings-form|plan-choice|plain-letters|exercise\/shuffle|platform\/microphone/;

export default defineConfig({
  plugins: [
    buildFeatures.device !== "mobile" && extraScript("desktop"),
    buildFeatures.canDownloadLessons && extraScript("web-app"),
    buildFeatures.mediaFromWebCopy && extraScript("remote-media"),
    buildFeatures.canDownloadLessons && webAppManifest,
    appleHomeScreenTags,
    serviceWorkerPlugin(publicFiles),
    htmlPagesPlugin,
    contentSecurityPolicy,
    phoneTextSize,
    breakpoints,
    singleLanguagePlugin,
    onlyOwnFeatures,
    recordingHashesPlugin,
  ],
  envPrefix: "TAVLO_",
  define: {
    WRITTEN_LESSONS: JSON.stringify(compilableLessonRanges()),
    COURSE_VERSION: JSON.stringify(courseVersion()),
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
        ...htmlPageFiles,
        `app/${serviceWorkerName}.ts`,
        `app/account/${pageLogin}.ts`,
        "app/ui/web-page.css",
      ],
      output: {
        // Bundles shared modules into a few files, because each file costs a request. Every screen loads
        // "shared", lessons also "lesson", and exercises also "exercise".
        codeSplitting: {
          groups: [
            {
              name: "shared",
              // Of the folder `course`, the home screen needs only the modules named here.
              test: (id) =>
                /node_modules|preload-helper|map\/(menu-rows|available-lessons|lesson-numbers|story-levels)|course\/modules|app\/(platform|progress|account|ui)\//.test(
                  id,
                ) && !loadedLater.test(id),
              minShareCount: 4,
              priority: 3,
            },
            { name: "lesson", test: /app\/lesson\/(?!grade-and-save-result)/, minShareCount: 3, priority: 2 },
            { name: "exercise", test: /app\/exercise\//, minShareCount: 4, priority: 1 },
            {
              name: "verbs",
              test: /lesson\/(lesson-section-buttons|conjugation-table|use-explanation|explanation-panel|verb-class-color)|verb-ending\.|course\/\w+\/verb-display/,
              minShareCount: 2,
            },
            { name: "panels", test: loadedLater, minShareCount: 2, priority: 2.5 },
          ],
        },
        assetFileNames: ({ names: [name] }) =>
          name === "web-page.css" ? name : "assets/[name]-[hash][extname]",
        entryFileNames: ({ name }) =>
          name === serviceWorkerName || name === pageLogin ? "[name].js" : "assets/[name]-[hash].js",
      },
    },
  },
});
