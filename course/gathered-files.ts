import { type ModuleKey, moduleKeys } from "../app/addresses.ts";
import { config } from "../app/config.ts";

// Files that hold something of every lesson. Devices keep them with the app, so that the search, the dictionary and
// the audio course work without a network before they were ever opened.

export const searchFile = (module: ModuleKey) => `/search/scripts/${config.lessonLanguage}/${module}.json`;
export const phrasesFile = "/dict/phrases.json";

export const englishSoundsFile = "/audio/english.json";

export const gatheredFiles: readonly string[] = [
  ...moduleKeys.map(searchFile),
  phrasesFile,
  englishSoundsFile,
];
