import { existsSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { serveTexts } from "./built-texts.ts";
import { serveFiles } from "./files.ts";
import { senderOf } from "./limits.ts";
import { answerLost } from "./lost.ts";
import { start } from "./start.ts";
import { PlainFault } from "./start-faults.ts";
import { Room, refuseForNow } from "./underway.ts";

// The app for learners, as `npm run build` has written it. Nothing is compiled, drawn or spoken here: this needs only
// the packages that `package.json` names as dependencies, and nothing of `build/`.

/** For one address, which a whole school may share. Each that is not read keeps a file open, and a part in memory. */
const mostFilesAtOnce = 1000;

const release = fileURLToPath(new URL("../release", import.meta.url));

await start(async (server) => {
  if (!existsSync(release))
    throw new PlainFault('There is no folder "release" to serve: "npm run build" writes it.');
  await serveFiles(server, release, { index: false, serve: false });
  const files = new Room(mostFilesAtOnce);
  serveTexts(server, release, (path, reply) =>
    files.take(senderOf(reply.request), 1, reply) ? reply.sendFile(path) : refuseForNow(reply),
  );
  server.setNotFoundHandler(answerLost);
});
