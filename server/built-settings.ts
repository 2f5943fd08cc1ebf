import { existsSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { settingsFile } from "./release-files.ts";

// The settings that `npm run build` has built into the app hold for its server, too, on whatever machine it runs.
// Whoever imports this does so before anything that reads settings.

const file = fileURLToPath(new URL(`../release/${settingsFile}`, import.meta.url));

if (existsSync(file)) {
  for (const name of Object.keys(process.env)) if (name.startsWith("TAVLO_")) delete process.env[name];
  Object.assign(process.env, JSON.parse(readFileSync(file, "utf8")));
}
