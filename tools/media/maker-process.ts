// Makes media files in a child process of `MakerPool`: receives a recipe, makes its file and reports the result.

import { setPriority } from "node:os";
import { isSpeechSilent } from "./cache.ts";
import { findOrMakeFile } from "./cached-media-file.ts";
import type { MakerMessage } from "./maker-pool.ts";
import type { MediaRecipe } from "./media-recipe.ts";
import { loadVoiceModel } from "./speech/recording.ts";

// Sends a message to the server. An error only means that the server has just ended, so it is ignored.
const report = (answer: MakerMessage) => process.send!(answer, undefined, undefined, () => {});

// Run at low priority, so that the server itself answers first.
setPriority(10);
process.once("disconnect", () => process.exit());
process.on("message", (recipe: MediaRecipe) =>
  findOrMakeFile(recipe).then(
    () => report("made"),
    (fault: Error) => report({ fault: fault.message }),
  ),
);
report("ready");
if (!isSpeechSilent) await loadVoiceModel();
