import { setPriority } from "node:os";
import { quietVoices } from "./cache.ts";
import type { MakerMessage } from "./maker-pool.ts";
import { mediaFile } from "./media-file.ts";
import { loadVoiceModel } from "./speech/recording.ts";
import type { Wish } from "./wish.ts";

// One of the processes that `Makers` runs: a wish comes in, and word goes out when its file is there.

// Nobody listens any more when the server has just ended: that is no fault.
const report = (answer: MakerMessage) => process.send!(answer, undefined, undefined, () => {});

// The server's own answers come first.
setPriority(10);
process.once("disconnect", () => process.exit());
process.on("message", (wish: Wish) =>
  mediaFile(wish).then(
    () => report("made"),
    (fault: Error) => report({ fault: fault.message }),
  ),
);
report("ready");
if (!quietVoices) await loadVoiceModel();
