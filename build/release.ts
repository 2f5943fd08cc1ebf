/*
 * Builds the release folder from top to bottom as the module runs: it empties the folder, copies
 * the built app, then adds a page for each place and the JSON that goes with the lessons and the
 * search. The order matters, since clearing the folder later would delete what was just written.
 */
import { cpSync, mkdirSync, rmSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { addressOf, folderScreens, moduleKeys, type Place, rootScreens } from "../app/addresses.ts";
import { config } from "../app/config.ts";
import { templateOf } from "../app/pages.ts";
import { phrasesFile, searchFile } from "../course/gathered-files.ts";
import { coursePhrases, lessonContent, lessonMedia, searchIndex, writtenLessons } from "./course.ts";

// Writes the built app as plain files, one document for each address, for hosts and shells that run no server:
// they answer "home" with "home.html". Media come from `npm run media`.

const root = fileURLToPath(new URL("..", import.meta.url));
const builtApp = `${root}dist`;
const release = `${root}release`;

const screens: Place[] = [...rootScreens, ...folderScreens].map((screen) => ({ screen }));
/**
 * One place more than the number of lessons, because numbering starts at 0: with 3 lessons a
 * module gets 0, 1, 2 and 3.
 */
const lessons: Place[] = moduleKeys.flatMap((module) =>
  Array.from({ length: config.numberOfLessons[module] + 1 }, (_, lesson) => ({ module, lesson })),
);

/**
 * Makes the folders on the way, so an address may lie in one that no page has created yet.
 */
function write(address: string, content: object): void {
  const path = join(release, address);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, JSON.stringify(content));
}

// Files of an earlier release must not linger; force lets the first run pass, when there is no
// folder.
rmSync(release, { recursive: true, force: true });
// Leaves out dist/app with all that is in it: its pages are copied below under their addresses
// instead.
cpSync(builtApp, release, { recursive: true, filter: (path) => path !== `${builtApp}/app` });
for (const place of [...screens, ...lessons]) {
  // Conversations get no page for lesson 0; the count printed at the end takes off 1 for it.
  if ("module" in place && place.module === "convo" && place.lesson === 0) continue;
  cpSync(`${builtApp}/app/pages/${templateOf(place)}.html`, join(release, `${addressOf(place)}.html`));
}
for (const [module, number] of writtenLessons()) {
  write(`${module}/${number}/content.json`, (await lessonContent(module, number))!);
  write(`${module}/${number}/media.json`, (await lessonMedia(module, number))!);
}
for (const module of moduleKeys) write(searchFile(module), await searchIndex(module));
write(phrasesFile, await coursePhrases());
console.log(
  `${screens.length + lessons.length - 1} pages and ${writtenLessons().length} lessons in release/`,
);
