// Starts the server for learners. It needs no development packages and no module from `tools/`.

import "./load-built-settings.ts";
import { existsSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { sendNotFound } from "./not-found.ts";
import { OperatorError } from "./operator-errors.ts";
import { serveRelease } from "./release-files.ts";
import { startServer } from "./start-server.ts";

const release = fileURLToPath(new URL("../release", import.meta.url));

await startServer(async (server) => {
  if (!existsSync(release))
    throw new OperatorError('There is no folder "release" to serve: "npm run build" writes it.');
  await serveRelease(server, release);
  server.setNotFoundHandler(sendNotFound);
});
