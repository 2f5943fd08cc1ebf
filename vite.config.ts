import "./server/check-settings.ts";
import { readdirSync, realpathSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { defineConfig, type Plugin } from "vite";
import { pageSecurityPolicy } from "./app/content-security-policy.ts";
import { buildFeatures } from "./app/current-build-features.ts";
import { courseVersion } from "./tools/build/course-version.ts";
import { htmlPageFiles, htmlPagesPlugin } from "./tools/build/html-pages-plugin.ts";
import { recordingHashesPlugin } from "./tools/build/recording-hashes-plugin.ts";
import {
  serviceWorkerImports,
  serviceWorkerName,
  serviceWorkerPlugin,
} from "./tools/build/service-worker-plugin.ts";
import { singleLanguagePlugin } from "./tools/build/single-language-plugin.ts";
import { appleHomeScreenPlugin, webAppManifestPlugin } from "./tools/build/web-app-manifest-plugin.ts";
import { compilableLessonRanges } from "./tools/compilable-lessons.ts";

const publicFiles = "app/public";
/** Pages of the account server load this script by its name, so the name has no hash. */
const pageLogin = "server-page-auto-login";

const contentSecurityPolicy: Plugin = {
  name: "content-security-policy",
  transformIndexHtml: () => [
    {
      tag: "meta",
      attrs: { "http-equiv": "Content-Security-Policy", content: pageSecurityPolicy },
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

const featuresModule = realpathSync(fileURLToPath(new URL("app/current-build-features.ts", import.meta.url)));

/** Replaces `current-build-features.ts` by its result, so that pages don't load the table of all kinds of builds. */
const currentBuildOnly: Plugin = {
  name: "current-build-only",
  enforce: "pre",
  load: (id) =>
    id.split("?")[0] === featuresModule
      ? `export const buildFeatures = ${JSON.stringify(buildFeatures)};`
      : null,
};

/** Adds the folder's script `every-page-script.ts` to every page. Only some kinds of builds need one. */
const everyPageScript = (folder: string): Plugin => ({
  name: `${folder} script for every page`,
  transformIndexHtml: {
    order: "pre",
    handler: () => [
      {
        tag: "script",
        attrs: { type: "module", src: `../${folder}/every-page-script.ts` },
        injectTo: "head-prepend",
      },
    ],
  },
});

const sourceFiles = ["app", "course"].flatMap((folder) =>
  readdirSync(new URL(folder, import.meta.url), { recursive: true, encoding: "utf8" }).map(
    (file) => `${folder}/${file}`,
  ),
);

/**
 * Returns a test for files whose paths begin with one of these texts. Throws if a text fits no file: otherwise a file
 * that was moved or renamed would silently end up in another script.
 */
function pathBeginsWith(...beginnings: string[]): (id: string) => boolean {
  for (const beginning of beginnings)
    if (!sourceFiles.some((file) => file.startsWith(beginning)))
      throw new Error(`vite.config.ts: there is no file ${beginning}*`);
  return (id) => beginnings.some((beginning) => id.includes(`/${beginning}`));
}

/** Pages load these files only when they need them, so the scripts that every page loads leave them out. */
const isLoadedLater = pathBeginsWith(
  "app/account/logged-in-learner.",
  "app/account/password-scrambling.",
  "app/account/remembered-login.",
  "app/account/server-requests.",
  "app/account/sync/offline-notice.",
  "app/account/sync/progress-sender.",
  "app/account/sync/sync-state.",
  "app/exercise/shuffle.",
  "app/lesson/settings-form.",
  "app/platform/sound/microphone.",
  "app/progress/language-practice-scores.",
  "app/progress/learning-path-choice.",
  "app/progress/synced-fields.",
  "app/progress/teacher-plan-lessons.",
  "app/ui/iframe-screen.",
  "app/ui/lost-focus-guard.",
  "app/ui/medal.",
  "app/ui/no-sound-notice.",
  "app/ui/orientation-notice.",
  "app/ui/picture-with-placeholder.",
  "app/ui/sparks.",
  "app/ui/yes-no-buttons.",
  "course/accent-removal.",
);

/**
 * Of the folder `course`, these are the files that the home screen needs, and the flags. Otherwise the flag would be in
 * the script for verb lessons, which the dictionary and the flash cards would then load, too.
 */
const isNeededByAllScreens = pathBeginsWith(
  "app/account/",
  "app/platform/",
  "app/progress/",
  "app/ui/",
  "course/map/available-lessons.",
  "course/map/lesson-keys-and-rows.",
  "course/map/lesson-numbers.",
  "course/map/story-levels.",
  "course/modules.",
  ...sourceFiles.filter((file) => file.endsWith("/flag.svg")),
);

const isForVerbLessons = pathBeginsWith(
  "app/lesson/verbs/",
  "app/players/verb-endings/verb-ending.",
  ...sourceFiles.filter((file) => file.endsWith("/verb-lesson-settings.ts")),
);

export default defineConfig({
  plugins: [
    buildFeatures.device !== "phone" && everyPageScript("computer"),
    buildFeatures.canDownloadLessons && everyPageScript("web-app"),
    buildFeatures.loadsMediaFromWeb && everyPageScript("remote-media"),
    buildFeatures.canDownloadLessons && webAppManifestPlugin,
    appleHomeScreenPlugin,
    serviceWorkerPlugin(publicFiles),
    serviceWorkerImports,
    htmlPagesPlugin,
    contentSecurityPolicy,
    phoneTextSize,
    breakpoints,
    singleLanguagePlugin,
    currentBuildOnly,
    recordingHashesPlugin,
  ],
  envPrefix: "TAVLO_",
  define: {
    AVAILABLE_LESSONS: JSON.stringify(compilableLessonRanges()),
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
        // Bundles shared files into a few scripts, because each script costs a request. Every screen loads "shared",
        // lessons also "lesson", and exercises also "exercise".
        codeSplitting: {
          groups: [
            {
              name: "shared",
              test: (id) =>
                (/node_modules|preload-helper/.test(id) || isNeededByAllScreens(id)) && !isLoadedLater(id),
              minShareCount: 4,
              priority: 3,
            },
            { name: "lesson", test: /app\/lesson\/(?!grade-and-save-result)/, minShareCount: 3, priority: 2 },
            { name: "exercise", test: /app\/exercise\//, minShareCount: 4, priority: 1 },
            { name: "verbs", test: isForVerbLessons, minShareCount: 2 },
            { name: "panels", test: isLoadedLater, minShareCount: 2, priority: 2.5 },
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
