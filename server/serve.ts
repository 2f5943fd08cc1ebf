// Starts the server for learners. It needs no development packages and no module from `tools/`.

import "./load-built-settings.ts";
import { existsSync } from "node:fs";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { serveRelease } from "./app-files/release-files.ts";
import { builtSettingsFile } from "./app-files/server-only-file-names.ts";
import { OperatorError } from "./operator-errors.ts";
import { sendNotFound } from "./pages/not-found.ts";
import { startServer } from "./start-server.ts";

const release = fileURLToPath(new URL("../release", import.meta.url));

await startServer(async (server) => {
  if (!existsSync(join(release, builtSettingsFile)))
    throw new OperatorError(
      'The folder "release" is missing or incomplete. "npm run build" writes it on your own machine. Then copy it here, as README.md says.',
    );
  await serveRelease(server, release);
  server.setNotFoundHandler(sendNotFound);
});
