import { setPriority } from "node:os";
import { warmUp } from "./maker.ts";
import type { Answer, Message } from "./makers.ts";
import { mediaFile } from "./media-file.ts";

// One of the processes that `Makers` runs: a wish comes in, the path of its file goes out.

setPriority(5);
process.on("message", async (message: Message) => {
  if (message === "warm up") return warmUp();
  const answer: Answer = await mediaFile(message).then(
    (path) => ({ path }),
    (fault: Error) => ({ fault: fault.message }),
  );
  process.send!(answer);
});
process.once("disconnect", () => process.exit());
