import { setPriority } from "node:os";
import { warmUp } from "./maker.ts";
import type { Answer } from "./makers.ts";
import { mediaFile } from "./media-file.ts";
import type { Wish } from "./wish.ts";

// One of the processes that `Makers` runs: a wish comes in, the path of its file goes out.

// Nobody listens any more when the server has just ended: that is no fault.
const say = (answer: Answer) => process.send!(answer, undefined, undefined, () => {});

setPriority(5);
process.once("disconnect", () => process.exit());
process.on("message", (wish: Wish) =>
  mediaFile(wish).then(
    (path) => say({ path }),
    (fault: Error) => say({ fault: fault.message }),
  ),
);
await warmUp();
say("ready");
