import { recordText } from "../tools/course-content.ts";
import { dataFiles } from "../tools/course-wide-files.ts";
import type { Answer } from "./record-worker.ts";

// The process that `Gatherer` runs: an address comes in, and its record goes out as text.

// The server may have ended meanwhile.
const say = (answer: Answer) => process.send!(answer, undefined, undefined, () => {});

process.once("disconnect", () => process.exit());
process.on("message", async (address: string) => {
  try {
    const record = await dataFiles.find((one) => one.address === address)!.compile();
    say({ address, text: record && (await recordText(record)) });
  } catch (fault) {
    say({ address, fault: (fault as Error).message });
  }
});
