import Fastify, { type FastifyInstance } from "fastify";
import { sentPolicy } from "../app/content-security-policy.ts";
import { withoutCourseFolder } from "../app/screen-addresses.ts";
import { serveAccountEndpoints } from "./account-endpoints.ts";
import { serveAccountPage } from "./account-page.ts";
import { Accounts } from "./accounts.ts";
import { Authenticator } from "./authenticator.ts";
import { closeDatabase, openDatabase } from "./database.ts";
import { guardDatabase } from "./database-guard.ts";
import { serveDevelopment } from "./development-page.ts";
import { sendError } from "./error-responses.ts";
import { acceptForms } from "./form-parser.ts";
import { serveHelpPages } from "./help-pages.ts";
import { mailBy } from "./mail.ts";
import { limitConnections } from "./open-requests.ts";
import type { Settings } from "./settings.ts";
import { serveTeacherPage } from "./teacher-page.ts";
import { serveTranslation } from "./translation-proxy.ts";
import { WebLogin } from "./web-login.ts";

const largestForm = 20 * 1024;
/** For a whole form to arrive, also over a bad connection. */
const longestRequestMs = 2 * 60 * 1000;
/** Of a connection that neither sends nor reads. */
const longestSilenceMs = longestRequestMs;

/** Everybody waits with it. Devices send again what was not written. */
const longestWaitForDatabaseMs = 500;

/** The account server and the pages it links to; whatever else the address serves is added by the caller. */
export function accountServer(settings: Settings): { server: FastifyInstance; accounts: Accounts } {
  const server = Fastify({
    forceCloseConnections: true,
    bodyLimit: largestForm,
    requestTimeout: longestRequestMs,
    connectionTimeout: longestSilenceMs,
    trustProxy: settings.trustedProxy || false,
    rewriteUrl: ({ url }) => withoutCourseFolder(url!),
    // Of an address that can't be read.
    frameworkErrors: sendError,
  });
  limitConnections(server);
  server.addHook("onRequest", async (_request, reply) => {
    reply.headers({ "Content-Security-Policy": sentPolicy, "X-Content-Type-Options": "nosniff" });
  });
  noticeProxy(server);
  server.setErrorHandler(sendError);
  acceptForms(server);
  const database = openDatabase(settings.dataDir, longestWaitForDatabaseMs);
  const endWatch = guardDatabase(database, settings.dataDir);
  server.addHook("onClose", async () => {
    closeDatabase(database);
    endWatch();
  });
  const accounts = new Accounts(database);
  if (settings.development) serveDevelopment(server, settings.dataDir);
  const authenticator = new Authenticator(accounts);
  const sendMail = mailBy(settings);
  serveAccountEndpoints(server, accounts, authenticator, sendMail, settings.messagesTo);
  const login = new WebLogin(accounts, authenticator);
  serveAccountPage(server, accounts, login, sendMail);
  serveTeacherPage(server, accounts, login);
  serveTranslation(server, settings);
  serveHelpPages(server);
  return { server, accounts };
}

/** Behind a proxy that is not named all learners would share the limits of one. */
function noticeProxy(server: FastifyInstance): void {
  let isNoticed = false;
  server.addHook("onRequest", async ({ headers, ip, socket }) => {
    const sender = headers["x-forwarded-for"];
    // Whoever tries a named proxy out on its own machine has its address.
    // Whoever has hung up has none.
    if (isNoticed || !sender || !ip || sender === ip || ip !== socket.remoteAddress) return;
    isNoticed = true;
    console.error(
      `Limits take all who come through ${ip} for one. If it is your proxy, set TRUSTED_PROXY=${ip}`,
    );
  });
}
