import Fastify, { type FastifyInstance } from "fastify";
import { headerSecurityPolicy } from "../app/content-security-policy.ts";
import { withoutCourseBasePath } from "../app/screen-addresses.ts";
import { Accounts } from "./accounts/accounts.ts";
import { Authenticator } from "./accounts/authenticator.ts";
import { closeDatabase, openDatabase } from "./accounts/database.ts";
import { guardDatabaseFile } from "./accounts/database-file-guard.ts";
import { createMailer } from "./accounts/mail.ts";
import { serveAccountEndpoints } from "./app-requests/account-endpoints.ts";
import { serveTranslation } from "./app-requests/translation-proxy.ts";
import { limitOpenRequests } from "./limits/open-request-limits.ts";
import { serveAccountPage } from "./pages/account-page.ts";
import { serveDevelopmentTools } from "./pages/development-tools-page.ts";
import { sendError } from "./pages/error-responses.ts";
import { acceptOnlyForms } from "./pages/form-parser.ts";
import { serveHelpPages } from "./pages/help-pages.ts";
import { WebLogin } from "./pages/web-login.ts";
import type { Settings } from "./settings.ts";
import { serveTeacherPage } from "./teacher/teacher-page.ts";

const largestForm = 20 * 1024;
const longestRequestMs = 2 * 60 * 1000;
const longestSilenceMs = longestRequestMs;

/**
 * How long the server waits for a locked database. This time is short, because the whole server stands still
 * meanwhile. Devices retry their updates.
 */
const longestWaitForDatabaseMs = 500;

export function createAccountServer(settings: Settings): { server: FastifyInstance; accounts: Accounts } {
  const server = Fastify({
    forceCloseConnections: true,
    bodyLimit: largestForm,
    requestTimeout: longestRequestMs,
    connectionTimeout: longestSilenceMs,
    trustProxy: settings.trustedProxy || false,
    rewriteUrl: ({ url }) => withoutCourseBasePath(url!),
    // Answers requests whose address can't be parsed. Hooks don't run for them.
    frameworkErrors(error, request, reply) {
      if (acceptRequest(request, reply)) sendError(error, request, reply);
    },
  });
  const acceptRequest = limitOpenRequests(server);
  server.addHook("onRequest", async (_request, reply) => {
    reply.headers({ "Content-Security-Policy": headerSecurityPolicy, "X-Content-Type-Options": "nosniff" });
  });
  warnAboutUnknownProxy(server);
  server.setErrorHandler(sendError);
  acceptOnlyForms(server);
  const database = openDatabase(settings.dataDir, longestWaitForDatabaseMs);
  const endGuard = guardDatabaseFile(database, settings.dataDir);
  server.addHook("onClose", async () => {
    closeDatabase(database);
    endGuard();
  });
  const accounts = new Accounts(database);
  if (settings.development) serveDevelopmentTools(server, settings.dataDir);
  const authenticator = new Authenticator(accounts);
  const sendMail = createMailer(settings);
  serveAccountEndpoints(server, accounts, authenticator, sendMail, settings.messagesTo);
  const login = new WebLogin(accounts, authenticator);
  serveAccountPage(server, accounts, login, sendMail);
  serveTeacherPage(server, accounts, login);
  serveTranslation(server, settings);
  serveHelpPages(server);
  return { server, accounts };
}

/** Warns about a proxy that the setting TRUSTED_PROXY doesn't name. All learners behind it share one rate limit. */
function warnAboutUnknownProxy(server: FastifyInstance): void {
  let hasWarned = false;
  server.addHook("onRequest", async ({ headers, ip, socket }) => {
    const sender = headers["x-forwarded-for"];
    // Behind a trusted proxy, `ip` is the learner's address, and not that of the connection. Then no warning is
    // needed.
    if (hasWarned || !sender || !ip || sender === ip || ip !== socket.remoteAddress) return;
    hasWarned = true;
    console.error(
      `All learners whose requests come through ${ip} share one limit. If it is your proxy, set TRUSTED_PROXY=${ip}`,
    );
  });
}
