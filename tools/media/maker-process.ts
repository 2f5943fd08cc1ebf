// The child process of `MakerPool`: receives recipes, makes their files and reports the results.

import { setPriority } from "node:os";
import { makesSilentRecordings } from "./cache.ts";
import { findOrMakeFile } from "./file-maker.ts";
import type { MakerReport } from "./maker-pool.ts";
import type { MediaRecipe } from "./media-recipe.ts";
import { loadVoiceModel } from "./speech/recording.ts";

// The empty function ignores errors. They only mean that the server has just ended.
const report = (answer: MakerReport) => process.send!(answer, undefined, undefined, () => {});

// Gives this process a lower priority than the server's own.
setPriority(10);
process.once("disconnect", () => process.exit());
process.on("message", (recipe: MediaRecipe) =>
  findOrMakeFile(recipe).then(
    () => report("made"),
    (error: Error) => report({ error: error.message }),
  ),
);
report("ready");
if (!makesSilentRecordings) await loadVoiceModel();
