// Loads the settings that `npm run build` has built into the app. Must be imported before all modules that
// read settings.

import { existsSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { builtSettingsFile } from "./app-files/server-only-file-names.ts";

const file = fileURLToPath(new URL(`../release/${builtSettingsFile}`, import.meta.url));

if (existsSync(file)) {
  for (const name of Object.keys(process.env)) if (name.startsWith("TAVLO_")) delete process.env[name];
  Object.assign(process.env, JSON.parse(readFileSync(file, "utf8")));
}
