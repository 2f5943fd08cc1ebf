import { realpathSync } from "node:fs";
import { fileURLToPath } from "node:url";
import type { Plugin } from "vite";
import { lessonLanguage } from "../course/config.ts";
import * as mapFacts from "../course/map/facts.ts";

// Some files of the course know every language, or the whole map. Pages get only what they need of them.

const own = lessonLanguage.toLowerCase();

const contents: Record<string, string> = {
  "alternatives.ts": `export { alternatives } from "./${own}/alternatives.ts"`,
  "basics.ts": `import { ${own}Basics } from "./${own}/basics.ts";
export const basicsOf = { ${lessonLanguage}: ${own}Basics };
export const languageNames = Object.keys(basicsOf);`,
  "flag.ts": `export { default as courseFlag } from "./${own}/flag.svg"`,
  "map/taught.ts": `export { map as taught } from "../${own}/map.ts"`,
  "map/facts.ts": Object.entries(mapFacts)
    .map(([name, value]) => `export const ${name} = ${JSON.stringify(value)};`)
    .join("\n"),
  "player-language.ts": `export { players as playerLanguage } from "./${own}/players.ts"`,
};

const course = fileURLToPath(new URL("../course/", import.meta.url));
/** Throws when a file is no longer there: pages would get all of what took its place. */
const byPath = new Map(Object.entries(contents).map(([file, text]) => [realpathSync(course + file), text]));

export const ownLanguage: Plugin = {
  name: "own-language",
  enforce: "pre",
  load: (id) => byPath.get(id),
};
