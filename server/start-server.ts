import { join } from "node:path";
import type { FastifyInstance } from "fastify";
import { createAccountServer } from "./account-server.ts";
import { findOrCreateFirstAccount, warnIfNoAccounts } from "./accounts/first-account.ts";
import { printAdviceOnCrash } from "./operator-errors.ts";
import { readSettings, type Settings } from "./settings.ts";

export async function startServer(serveApp: (server: FastifyInstance, settings: Settings) => Promise<void>) {
  printAdviceOnCrash();
  const settings = readSettings(process.env);
  const { port, host, dataDir, smtpUrl, messagesTo, development } = settings;
  const { server, accounts } = createAccountServer(settings);
  await serveApp(server, settings);

  if (!development) warnIfNoAccounts(accounts, dataDir);
  const first = await findOrCreateFirstAccount(accounts, dataDir);
  const address = addressToOpen(await server.listen({ port, host }));
  closeOnSignals(() => server.close());

  // Tells the operator that mail waits. Learners see "Email Sent!" all the same, and read that somebody will answer them.
  const outbox = join(dataDir, "outbox");
  if (!smtpUrl)
    console.log(
      `Mail is not sent without SMTP_URL: codes for new passwords and learners' messages wait in ${outbox}`,
    );
  else if (!messagesTo) console.log(`Without MESSAGES_TO, learners' messages wait in ${outbox}`);
  // Keep the wording of the next two lines: `journeys/test-server.ts` reads the address and the login from
  // them.
  console.log(address);
  console.log(
    first
      ? `Log in with ${first.email} and ${first.password}`
      : 'Log in with an account of yours: "npm run accounts -- list" shows them',
  );
  return { server, address };
}

/** Browsers store progress by address, so this machine is always called "localhost". */
export const addressToOpen = (listening: string) =>
  `${listening.replace(/^http:\/\/(127\.0\.0\.1|\[::1?\]):/, "http://localhost:")}/`;

/** How long the server waits for open requests when it stops. Everything that was confirmed is already on disk. */
const shutdownTimeoutMs = 5000;

function closeOnSignals(close: () => Promise<void>): void {
  const end = () => {
    setTimeout(process.exit, shutdownTimeoutMs).unref();
    close().then(() => process.exit());
  };
  for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) process.once(signal, end);
  // Stops the server when its parent process has ended. Some signals end only npm, and not the server that npm has
  // started.
  const parent = process.ppid;
  const hasNpm = process.env.npm_lifecycle_event !== undefined;
  const watch = setInterval(() => {
    if (!hasNpm || process.ppid === parent) return;
    clearInterval(watch);
    end();
  }, 1000).unref();
}
