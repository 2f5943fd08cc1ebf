// Ends the program with one line if a setting is wrong. Must be imported before all modules that read settings: their
// errors would come with a stack trace.

import { readSettings } from "./settings.ts";

try {
  readSettings(process.env);
} catch (error) {
  console.error((error as Error).message);
  process.exit(1);
}
