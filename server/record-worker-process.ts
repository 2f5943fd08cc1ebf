import { recordText } from "../tools/course-content.ts";
import { dataFiles } from "../tools/course-wide-files.ts";
import type { WorkerAnswer } from "./record-worker.ts";

// The child process of `RecordWorker`. It receives the address of a record and sends back its text.

// The empty callback ignores errors, because the server may have stopped.
const say = (answer: WorkerAnswer) => process.send!(answer, undefined, undefined, () => {});

process.once("disconnect", () => process.exit());
process.on("message", async (address: string) => {
  try {
    const record = await dataFiles.find((one) => one.address === address)!.compile();
    say({ address, text: record && (await recordText(record)) });
  } catch (fault) {
    say({ address, fault: (fault as Error).message });
  }
});
