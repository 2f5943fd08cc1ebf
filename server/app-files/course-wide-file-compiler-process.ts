// The child process of `CourseWideFileCompiler`. It receives the address of a file, and sends back its text.

import { courseWideFileCompilers } from "../../tools/course-wide-files.ts";
import { jsonWithMediaHashes } from "../../tools/lesson-content-and-media.ts";
import type { CompilerReply } from "./course-wide-file-compiler.ts";

// The empty callback ignores errors, because the parent process may have ended.
const say = (reply: CompilerReply) => process.send!(reply, undefined, undefined, () => {});

process.once("disconnect", () => process.exit());
process.on("message", async (address: string) => {
  try {
    const content = await courseWideFileCompilers.find((one) => one.address === address)!.compile();
    say({ address, text: content && (await jsonWithMediaHashes(content)) });
  } catch (error) {
    say({ address, error: (error as Error).message });
  }
});
