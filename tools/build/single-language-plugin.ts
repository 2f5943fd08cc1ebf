// Replaces some files of the course by shorter ones. The full files contain all languages or the whole course map,
// which pages don't need.

import { realpathSync } from "node:fs";
import { fileURLToPath } from "node:url";
import type { Plugin } from "vite";
import { courseLanguage } from "../../course/course-language.ts";
import * as mapFacts from "../../course/map/lesson-numbers.ts";

const languageKey = courseLanguage.toLowerCase();

const replacements: Record<string, string> = {
  "synonyms.ts": `export { synonymLists } from "./${languageKey}/synonyms.ts"`,
  "language-basics.ts": `import { ${languageKey}Basics } from "./${languageKey}/language-basics.ts";
export const languageBasics = { ${courseLanguage}: ${languageKey}Basics };
export const languageNames = Object.keys(languageBasics);`,
  "language-flag.ts": `export { default as languageFlag } from "./${languageKey}/flag.svg"`,
  "map/current-map.ts": `export { ${languageKey}CourseMap as courseMap } from "../${languageKey}/course-map.ts"`,
  "map/lesson-numbers.ts": Object.entries(mapFacts)
    .map(([name, value]) => `export const ${name} = ${JSON.stringify(value)};`)
    .join("\n"),
  "verb-lesson-settings.ts": `export { verbLessonSettings } from "./${languageKey}/verb-lesson-settings.ts"`,
  "verb-help-texts.ts": `export { verbHelpTexts } from "./${languageKey}/verb-help-texts.ts"`,
};

const course = fileURLToPath(new URL("../../course/", import.meta.url));
/** `realpathSync` throws if a file to replace was moved. Otherwise pages would silently load the full file. */
const byPath = new Map(
  Object.entries(replacements).map(([file, text]) => [realpathSync(course + file), text]),
);

export const singleLanguagePlugin: Plugin = {
  name: "single-language",
  enforce: "pre",
  load: (id) => byPath.get(id),
};
