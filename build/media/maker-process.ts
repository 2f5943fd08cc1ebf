import { setPriority } from "node:os";
import type { Answer } from "./makers.ts";
import { mediaFile } from "./media-file.ts";
import type { Wish } from "./wish.ts";

// One of the processes that `Makers` runs: a wish comes in, the path of its file goes out.

setPriority(10);
process.on("message", async (wish: Wish) => {
  const answer: Answer = await mediaFile(wish).then(
    (path) => ({ path }),
    (fault: Error) => ({ fault: fault.message }),
  );
  process.send!(answer);
});
process.once("disconnect", () => process.exit());
