// Writes the list of the app's files into the service worker. So each new build changes the service worker,
// which makes browsers install the new version.

import { createHash } from "node:crypto";
import { readdirSync, statSync } from "node:fs";
import type { Plugin } from "vite";
import { buildFeatures } from "../../app/config.ts";
import { htmlFileOfPlace } from "../../app/html-pages.ts";
import { sentenceLengths } from "../../app/progress/language-practice-scores.ts";
import { addressOf, rootScreens, screensWithFolderAddress } from "../../app/screen-addresses.ts";
import type { BuiltApp } from "../../app/service-worker.ts";
import {
  courseWideFiles,
  dictionaryPartFile,
  languagePracticeSentencesFile,
  oneSentencePerLessonFile,
  searchIndexFileOfModule,
  spellingWordsFile,
  storyFile,
} from "../../course/course-wide-file-paths.ts";
import { dictionaryPartCount, dictionarySides } from "../../course/dictionary-normalization.ts";
import { lastLessonNumberByModule } from "../../course/map/lesson-numbers.ts";
import { moduleKeys } from "../../course/modules.ts";
import { html } from "../../server/pages/html-template.ts";
import {
  homeScreenLink,
  linkButtons,
  renderWebPage,
  tryAgainLink,
} from "../../server/pages/server-page-layout.ts";
import { lessonNumbersWithSource } from "../compilable-lessons.ts";
import { courseVersion } from "./course-version.ts";

/**
 * The patterns in `generateBundle` and in `serviceWorkerImports` spell out this name, so they must
 * change with it.
 */
export const serviceWorkerName = "service-worker";
/** Pages of the server load these files. They must come from the server, too, so they aren't cached. */
const serverPageFiles = ["web-page.css", "server-page-auto-login.js"];
/** The same file as "/web-page.css", but cached. */
const offlinePageStyle = "/web-page.css?offline";

/**
 * `replace` changes only the first occurrence, so the page must name its stylesheet just once.
 */
const offlinePage = (title: string, advice: string) =>
  renderWebPage({
    title,
    content: html`<p>The course can't be reached right now. ${advice}</p>${linkButtons(tryAgainLink, homeScreenLink)}`,
  }).replace("/web-page.css", offlinePageStyle);

const offlinePages = {
  lesson: offlinePage(
    "Not on this device yet",
    buildFeatures.canDownloadLessons
      ? "Download this lesson when you have a connection. From then on it opens without one."
      : "Start this lesson once with a connection. From then on it opens without one.",
  ),
  other: offlinePage("This page needs a connection", "Many lessons open without one: see your home screen."),
};

/**
 * Lists for each module which page serves which lessons, in ascending order. If lessons 1 to 3
 * share one file and 4 to 5 another, the ranges end at 3 and 5, with the addresses of lessons 1
 * and 4 as their pages. Lesson 0 is in no range. Only neighbours are compared, so a file that
 * returns after another one starts a new range.
 */
function pagesOfLessons(): BuiltApp["lessonPages"] {
  const pages: BuiltApp["lessonPages"] = {};
  for (const module of moduleKeys) {
    const ranges: { last: number; page: string }[] = [];
    let pageFile = "";
    for (let lesson = 1; lesson <= lastLessonNumberByModule[module]; lesson++) {
      const place = { module, lesson };
      // Many lessons share one HTML page, so it is cached only once: at the first lesson's address, with "?for-all"
      // added.
      if (htmlFileOfPlace(place) !== pageFile)
        ranges.push({ last: lesson, page: `/${addressOf(place)}?for-all` });
      pageFile = htmlFileOfPlace(place);
      // Moves the end of the current range along with each lesson, so that it is right when the
      // next range starts or the loop ends.
      ranges.at(-1)!.last = lesson;
    }
    pages[module] = ranges;
  }
  return pages;
}

export function serviceWorkerPlugin(publicFiles: string): Plugin {
  return {
    name: "service-worker",
    enforce: "post",
    // With `enforce: "post"`, this runs after the plugins without it, so `bundle` already holds
    // the files they have emitted.
    generateBundle(_, bundle) {
      const screens = [...rootScreens, ...screensWithFolderAddress].map(
        (screen) => `/${addressOf({ screen })}`,
      );
      // The worker must not list itself, and names under "app/" aren't listed as they stand.
      // Screens and lesson pages are listed by their addresses instead.
      const built = Object.keys(bundle).filter(
        (name) => !/^app\/|^service-worker/.test(name) && !serverPageFiles.includes(name),
      );
      // A recursive listing also contains folders, which can't be fetched as files.
      const copied = readdirSync(publicFiles, { recursive: true, encoding: "utf8" }).filter((name) =>
        statSync(`${publicFiles}/${name}`).isFile(),
      );
      const worker = bundle[`${serviceWorkerName}.js`];
      // `this.error` throws and so ends the build. Below it, `worker` is known to be a chunk whose
      // code can be changed.
      if (worker?.type !== "chunk" || worker.imports.length > 0)
        this.error("The service worker must be one file.");
      const lessonPages = pagesOfLessons();
      const files = [
        ...screens,
        ...Object.values(lessonPages).flatMap((ranges) => ranges.map(({ page }) => page)),
        ...Object.values(courseWideFiles),
        ...Array.from({ length: dictionaryPartCount }, (_, number) => dictionaryPartFile(number)),
        ...dictionarySides.map(spellingWordsFile),
        ...moduleKeys.map(searchIndexFileOfModule),
        ...sentenceLengths.flatMap((length) => [
          oneSentencePerLessonFile(length),
          languagePracticeSentencesFile(length),
        ]),
        ...lessonNumbersWithSource("story").map(storyFile),
        ...[...built, ...copied].map((name) => `/${name}`),
        offlinePageStyle,
      ];
      // Starts from the course's version because content files such as the dictionary parts aren't
      // in the bundle. The worker itself is left out, since its code is finished only when this
      // version is written into it.
      const version = createHash("sha1").update(courseVersion());
      for (const file of Object.values(bundle))
        if (file !== worker)
          version.update(file.fileName).update(file.type === "chunk" ? file.code : file.source);
      const builtApp: BuiltApp = {
        version: version.digest("hex").slice(0, 10),
        files,
        lessonPages,
        offlinePages,
      };
      // Puts the data before the code, so that `builtApp` is defined when the worker's code runs.
      // Rollup writes the files after this hook, so the changed code is what ends up on disk.
      worker.code = `const builtApp=${JSON.stringify(builtApp)};${worker.code}`;
    },
  };
}

/**
 * Gives the service worker copies of the modules that it imports. Otherwise it would share files with the pages, but
 * browsers install it as a single file.
 */
export const serviceWorkerImports: Plugin = {
  name: "service-worker-imports",
  enforce: "pre",
  async resolveId(source, importer, options) {
    // Also matches importers that are copies themselves, since their ids end in "?service-worker".
    // So the imports of imports are copied, too: if the worker imports a.ts and that imports b.ts,
    // both get copies.
    if (!importer || !/service-worker(\.ts)?$/.test(importer)) return null;
    // Without `skipSelf`, this call would come back to this same method without end.
    const found = await this.resolve(source, importer, { ...options, skipSelf: true });
    // The added query makes a different module id, so Rollup keeps the copy apart from the module
    // that pages use. If nothing was found, null leaves the import to the other plugins.
    return found && `${found.id}?service-worker`;
  },
};
