import { realpathSync } from "node:fs";
import { fileURLToPath } from "node:url";
import type { Plugin } from "vite";
import { lessonLanguage } from "../course/config.ts";
import * as mapFacts from "../course/map/constants.ts";

// Some files of the course know every language, or the whole map. Pages get only what they need of them.

const own = lessonLanguage.toLowerCase();

const contents: Record<string, string> = {
  "synonyms.ts": `export { synonymLists } from "./${own}/synonyms.ts"`,
  "language-basics.ts": `import { ${own}Basics } from "./${own}/language-basics.ts";
export const basicsOf = { ${lessonLanguage}: ${own}Basics };
export const languageNames = Object.keys(basicsOf);`,
  "flag.ts": `export { default as courseFlag } from "./${own}/flag.svg"`,
  "map/current-map.ts": `export { map as courseMap } from "../${own}/map.ts"`,
  "map/constants.ts": Object.entries(mapFacts)
    .map(([name, value]) => `export const ${name} = ${JSON.stringify(value)};`)
    .join("\n"),
  "player-language.ts": `export { playerLanguage } from "./${own}/player-language.ts"`,
};

const course = fileURLToPath(new URL("../course/", import.meta.url));
/** Throws when a file is no longer there: pages would get all of what took its place. */
const byPath = new Map(Object.entries(contents).map(([file, text]) => [realpathSync(course + file), text]));

export const singleLanguagePlugin: Plugin = {
  name: "own-language",
  enforce: "pre",
  load: (id) => byPath.get(id),
};
