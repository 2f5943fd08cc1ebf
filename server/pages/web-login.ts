// Serves pages that need a login. Learners who are logged in to the app in the same browser are logged in
// here automatically.

import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { typedPasswordForRequest, withoutBlanks } from "../../app/account/password-scrambling.ts";
import { tooManyTriesText } from "../../app/account/server-requests.ts";
import { lastLearnerCookie } from "../../app/account/session.ts";
import { findCookie, formatCookie } from "../../app/platform/storage/cookies.ts";
import type { Account, Accounts } from "../accounts/accounts.ts";
import type { Authenticator } from "../accounts/authenticator.ts";
import { signFor } from "../accounts/known-devices.ts";
import { TooManyTriesError } from "../limits/rate-limits.ts";
import { iconMarkup } from "./component-markup.ts";
import { formInRequest } from "./form-parser.ts";
import { type Html, html } from "./html-template.ts";
import { servePageScript } from "./serve-page-script.ts";
import { redirectToFolder, sendPage, type WebPage } from "./server-page-layout.ts";

const sessionCookie = "tavlo-account";
const sessionMs = 60 * 60_000;

export interface LoggedInVisit {
  account: Account;
  query: URLSearchParams;
  reply: FastifyReply;
}

export type FormOutcome = { message: string } | { redirect: string };

interface PersonalPage {
  address: string;
  title: string;
  show(visit: LoggedInVisit): Partial<WebPage> & Pick<WebPage, "content">;
  submit(visit: LoggedInVisit, form: URLSearchParams): FormOutcome | Promise<FormOutcome>;
}

export class WebLogin {
  private readonly signingKey: string;

  constructor(
    private readonly accounts: Accounts,
    readonly authenticator: Authenticator,
  ) {
    this.signingKey = accounts.deviceSigningKey();
  }

  serve(server: FastifyInstance, { address, title, show, submit }: PersonalPage): void {
    const send = (reply: FastifyReply, page: WebPage, message = "") =>
      sendPage(reply.header("Cache-Control", "no-store"), {
        ...page,
        content: html`${message && html`<p class="told" role="status">${message}</p>`}${page.content}`,
      });
    const reloadScript = `${address}reload-after-logout.js`;
    servePageScript(server, reloadScript);
    const personalPage = (visit: LoggedInVisit): WebPage => ({
      title,
      aside: html`${logoutForm(visit.account)}<script src="${reloadScript}" defer></script>`,
      ...show(visit),
    });
    const loginPage = (email: string, typed = "", triesAppLogin = true): WebPage => ({
      title,
      content: html`${loginForm(email, typed)}${triesAppLogin ? appLoginScript : ""}`,
    });
    const submitForm = (reply: FastifyReply, visit: LoggedInVisit, form: URLSearchParams) =>
      this.authenticator.runInOrder(visit.account, reply, async () => {
        const outcome = await submit(visit, form);
        return "message" in outcome
          ? send(reply, personalPage(visit), outcome.message)
          : reply.redirect(outcome.redirect, 303);
      });

    server.get(address, (request, reply) => {
      const visit = this.currentVisit(reply);
      // The app opens this page with "?account=" and its learner's e-mail. If this browser is logged in as
      // somebody else, the login form is shown.
      const requestedEmail = queryOf(request).get("account") ?? "";
      const isRequestedLearner =
        visit && (!requestedEmail || this.accounts.find(requestedEmail)?.id === visit.account.id);
      if (!isRequestedLearner) return send(reply, loginPage(requestedEmail));
      return this.authenticator.runInOrder(visit.account, reply, async () =>
        send(reply, personalPage(visit)),
      );
    });
    redirectToFolder(server, address);

    server.post(address, async (request, reply) => {
      if (!isSameOriginForm(request))
        return send(reply.code(403), { title, content: html`<p>This form belongs to another page.</p>` });
      const form = formInRequest(request);
      if (form.get("do") === "log out") {
        // Logs out on the pages of the account server and in the app, but only in this browser.
        for (const cookie of [sessionCookie, lastLearnerCookie])
          reply.header("Set-Cookie", formatCookie(cookie, ""));
        return reply.redirect(address, 303);
      }
      if (form.get("do") === "log in") {
        const email = withoutBlanks(form.get("email") ?? "");
        const typed = form.get("typed") ?? "";
        const password = form.get("sent") ?? typedPasswordForRequest(form.get("password") ?? "", email);
        const refusal = await this.loginError(email, password, reply);
        // If the app has sent its stored password, the learner has typed nothing, and needs no message about a
        // mistake.
        const message = form.has("sent") ? "" : refusal;
        if (refusal) return send(reply.code(403), loginPage(email, typed, false), message);
        const account = this.accounts.find(email)!;
        this.setSession(reply, account);
        // This cookie tells the app who is logged in, and the app logs out when it changes. So it stays if it
        // already names this account, even by a former e-mail.
        if (!this.isLastLearner(request, account.id))
          reply.header("Set-Cookie", formatCookie(lastLearnerCookie, account.email));
        const visit = createVisit(account, reply);
        // Removes `?account=<e-mail>` from the URL, because the login may be for another account than the link
        // named.
        visit.query.delete("account");
        return typed
          ? submitForm(reply, visit, new URLSearchParams(typed))
          : reply.redirect(`${address}?${visit.query}`, 303);
      }
      const visit = this.currentVisit(reply);
      // The submitted form is repeated after the login, unless it contains a password.
      const typed = form.has("password") ? "" : form.toString();
      if (!visit) {
        const message = `Please log in again.${typed ? " Your change will be saved then." : ""}`;
        return send(reply.code(403), loginPage("", typed), message);
      }
      return submitForm(reply, visit, form);
    });
  }

  /** Returns a message, or undefined if the password is right. `sentPassword`: the result of `passwordForRequest`. */
  async loginError(account: string, sentPassword: string, reply: FastifyReply): Promise<string | undefined> {
    try {
      const known = await this.authenticator.identify(account, sentPassword, reply);
      return known ? undefined : "This e-mail and this password don't belong together.";
    } catch (error) {
      if (error instanceof TooManyTriesError) return tooManyTriesText;
      throw error;
    }
  }

  /**
   * Logs in for the next hour. The browser keeps the whole session, so it survives a restart of the server. It ends when
   * the password is changed.
   */
  private setSession(reply: FastifyReply, account: Account): void {
    const ends = Date.now() + sessionMs;
    const session = `${account.id}.${ends}.${this.signature(account, ends)}`;
    const secure = reply.request.protocol === "https" ? "; Secure" : "";
    reply.header("Set-Cookie", `${sessionCookie}=${session}; Path=/; HttpOnly; SameSite=Lax${secure}`);
  }

  private signature(account: Account, ends: number): string {
    return signFor(account, `session until ${ends}`, this.signingKey);
  }

  private isLastLearner({ headers }: FastifyRequest, accountId: number): boolean {
    const last = findCookie(headers.cookie ?? "", lastLearnerCookie);
    return last !== null && this.accounts.find(last)?.id === accountId;
  }

  private currentVisit(reply: FastifyReply): LoggedInVisit | null {
    const { request } = reply;
    const session = findCookie(request.headers.cookie ?? "", sessionCookie) ?? "";
    const [id, ends, signature] = session.split(".");
    const account = this.accounts.byId(Number(id));
    if (!account || signature !== this.signature(account, Number(ends))) return null;
    const leftMs = Number(ends) - Date.now();
    // More is left than possible if the clock was wrong at the login.
    if (leftMs < 0 || leftMs > sessionMs) return null;
    // The session ends if the learner has logged out in the app, or if somebody else has logged in there.
    if (!this.isLastLearner(request, account.id)) return null;
    this.setSession(reply, account);
    return createVisit(account, reply);
  }
}

const createVisit = (account: Account, reply: FastifyReply): LoggedInVisit => ({
  account,
  query: queryOf(reply.request),
  reply,
});

/**
 * Whether a form comes from a page of this server. The login cookie doesn't prove it, because browsers also send the
 * cookie with forms from other sites on the same domain.
 */
function isSameOriginForm({ headers, host }: FastifyRequest): boolean {
  const site = headers["sec-fetch-site"];
  if (site) return site === "same-origin" || site === "none";
  // Over http, browsers don't send `Sec-Fetch-Site`. Then the form's origin must be this host.
  return !headers.origin || headers.origin.split("//")[1] === host;
}

const queryOf = ({ url }: FastifyRequest) => new URLSearchParams(url.split("?")[1]);

const logoutForm = ({ name }: Account) =>
  html`<form method="post"><span>${name}</span>
<button class="icon-button" name="do" value="log out" title="Log out" aria-label="Log out">${iconMarkup("logout")}</button></form>`;

/** Logs in learners who are already logged in to the app in this browser. */
const appLoginScript = html`<script src="/server-page-auto-login.js" type="module"></script>`;

const loginForm = (email: string, typed: string): Html => html`<p>Please log in, as you do in the app.</p>
<form method="post" class="card fields" novalidate><input type="hidden" name="typed" value="${typed}">
<label class="field">E-mail<input name="email" type="email" value="${email}" autocomplete="username" required></label>
<label class="field">Password<input name="password" type="password" autocomplete="current-password" required></label>
<button class="button" name="do" value="log in">Log in</button>
</form>
<p>Forgot your password? <a href="/init">The app</a> sends you a code for a new one.</p>`;
