// Writes the built app as plain files, which web hosts and app shells can serve without our server: "home.html" for the
// address "home". Includes the recordings and pictures that `npm run media` has made.

import { createHash } from "node:crypto";
import {
  copyFileSync,
  cpSync,
  existsSync,
  linkSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from "node:fs";
import { dirname, join, relative } from "node:path";
import { fileURLToPath } from "node:url";
import { promisify } from "node:util";
import { brotliCompress, gzip } from "node:zlib";
import { buildFeatures, courseFilesAddress } from "../../app/config.ts";
import { htmlFileOfPlace } from "../../app/html-pages.ts";
import {
  addressOf,
  individualVerbsPractice,
  type Place,
  rootScreens,
  screensWithFolderAddress,
} from "../../app/screen-addresses.ts";
import { courseBasePath } from "../../course/course-language.ts";
import { lastLessonNumberByModule } from "../../course/map/lesson-numbers.ts";
import { moduleKeys } from "../../course/modules.ts";
import { mediaFolderInRelease } from "../../server/app-files/release-files.ts";
import { fileEndingsByCompression, isTextFile } from "../../server/app-files/release-text-files.ts";
import { builtSettingsFile, contentHashesFile } from "../../server/app-files/server-only-file-names.ts";
import { compilableLessons } from "../compilable-lessons.ts";
import { courseWideFileCompilers } from "../course-wide-files.ts";
import {
  allMediaRecipes,
  jsonWithMediaHashes,
  lessonContent,
  lessonMediaForOffline,
} from "../lesson-content-and-media.ts";
import { cachePath, mediaHash } from "../media/cache.ts";
import { isIntact } from "../media/file-integrity.ts";

const root = fileURLToPath(new URL("../..", import.meta.url));
const [builtApp = `${root}dist`, releaseFolder = `${root}release`] = process.argv.slice(2);
/** The new release is written to this folder, while the old one is still served. */
const release = `${releaseFolder}.part`;

const screens: Place[] = [...rootScreens, ...screensWithFolderAddress].map((screen) => ({ screen }));
const lessons: Place[] = moduleKeys.flatMap((module) =>
  Array.from({ length: lastLessonNumberByModule[module] + 1 }, (_, lesson) => ({ module, lesson })),
);

async function writeContent(address: string, content: object): Promise<void> {
  const path = join(release, address);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, await jsonWithMediaHashes(content));
}

rmSync(release, { recursive: true, force: true });
cpSync(builtApp, release, { recursive: true, filter: (path) => path !== join(builtApp, "app") });
for (const place of [...screens, ...lessons, individualVerbsPractice]) {
  if ("module" in place && place.module === "convo" && place.lesson === 0) continue;
  const page = join(release, `${addressOf(place)}.html`);
  cpSync(`${builtApp}/${htmlFileOfPlace(place)}`, page);
  // The practice of individual verbs ("verb/00") has no content file. Its page loads that of the combined practice
  // ("verb/0").
  if (place === individualVerbsPractice)
    writeFileSync(
      page,
      readFileSync(page, "utf8").replace('href="content.json"', 'href="../0/content.json"'),
    );
}
for (const [module, number] of compilableLessons()) {
  await writeContent(`${module}/${number}/content.json`, (await lessonContent(module, number))!);
  await writeContent(`${module}/${number}/media.json`, (await lessonMediaForOffline(module, number))!);
}
for (const { address, compile } of courseWideFileCompilers) {
  const content = await compile();
  if (content) await writeContent(address, content);
}
await compressTexts();
// Makes all files available under the course's name, too: "/Spanish/home" shows the same page as "/home".
const files = readdirSync(release, { recursive: true, withFileTypes: true }).filter((entry) =>
  entry.isFile(),
);
for (const { parentPath, name } of files) {
  const file = join(parentPath, name);
  placeFile(join(courseBasePath, relative(release, file)), file);
}
const media = [...(await allMediaRecipes())].map(([path, recipe]) => ({
  path,
  file: cachePath(recipe),
  hash: mediaHash(recipe),
}));
const complete = media.filter(({ file }) => isIntact(file));
for (const folder of mediaFolders())
  for (const { path, file } of complete) placeFile(join(folder, path), file);
writeFileSync(
  join(release, contentHashesFile),
  JSON.stringify(Object.fromEntries(complete.map(({ path, hash }) => [path, hash]))),
);
const settings = Object.entries(process.env).filter(([name]) => name.startsWith("TAVLO_"));
writeFileSync(join(release, builtSettingsFile), JSON.stringify(Object.fromEntries(settings)));
// Renames the old release before deleting it, because learners would miss pictures while files are being
// deleted.
const oldRelease = `${releaseFolder}.old`;
rmSync(oldRelease, { recursive: true, force: true });
if (existsSync(releaseFolder)) renameSync(releaseFolder, oldRelease);
renameSync(release, releaseFolder);
rmSync(oldRelease, { recursive: true, force: true });
console.log(
  `${screens.length + lessons.length - 1} pages and ${compilableLessons().length} lessons in release/`,
);
const missingCount = media.length - complete.length;
if (missingCount > 0 && mediaFolders().length > 0)
  console.log(
    `${missingCount} of ${media.length} media files are missing or damaged: run "npm run media" first.`,
  );

/**
 * Returns the folders of the release that get the pictures and recordings. There are none if the app loads them from
 * another server.
 */
function mediaFolders(): string[] {
  if (!buildFeatures.loadsMediaFromWeb) return [mediaFolderInRelease, courseBasePath];
  return courseFilesAddress === courseBasePath ? [mediaFolderInRelease] : [];
}

async function compressTexts(): Promise<void> {
  const make = { br: promisify(brotliCompress), gzip: promisify(gzip) };
  const made = new Map<string, Promise<Buffer>>();
  const writeForm = async (path: string, form: keyof typeof fileEndingsByCompression) => {
    const content = readFileSync(path);
    const name = `${form} ${createHash("sha1").update(content).digest("hex")}`;
    if (!made.has(name)) made.set(name, make[form](content));
    writeFileSync(path + fileEndingsByCompression[form], await made.get(name)!);
  };
  const texts = readdirSync(release, { recursive: true, encoding: "utf8" }).filter(isTextFile);
  await Promise.all(
    texts.flatMap((path) => [writeForm(join(release, path), "br"), writeForm(join(release, path), "gzip")]),
  );
}

/** Puts a file into the release. Uses hard links where possible, because many addresses share a file. */
function placeFile(path: string, file: string): void {
  const target = join(release, path);
  mkdirSync(dirname(target), { recursive: true });
  try {
    linkSync(file, target);
  } catch {
    copyFileSync(file, target);
  }
}
