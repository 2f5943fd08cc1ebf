import { randomBytes } from "node:crypto";
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { scramblePassword, wirePassword, withoutBlanks } from "../app/account/password.ts";
import { tooManyTries } from "../app/account/protocol.ts";
import { type Account, type Accounts, emailKey } from "./accounts.ts";
import { type Doorkeeper, TooManyTries } from "./doorkeeper.ts";
import { formOf } from "./form.ts";
import { type Html, html, page } from "./html.ts";
import { senderOf } from "./limits.ts";

// The app opens some pages in a browser window, which knows nothing of the app's login.

const cookieName = "tavlo-account";
const sessionMinutes = 60;
const mostSessions = 100_000;

interface Session {
  accountId: number;
  /** A new password ends the session. */
  passwordHash: string;
  ends: number;
}

export interface Visit {
  account: Account;
  query: URLSearchParams;
  /** Who limits by address count it for. */
  from: string;
}

interface WebPage {
  address: string;
  title: string;
  /** `told`: what became of the last form, where that has to be said. */
  show(visit: Visit, told?: string): Html;
  /** Does what a form asks for; answers what there is to say about it. */
  act(visit: Visit, form: URLSearchParams): string | undefined | Promise<string | undefined>;
}

export class WebLogin {
  private readonly sessions = new Map<string, Session>();

  constructor(
    private readonly accounts: Accounts,
    private readonly doorkeeper: Doorkeeper,
  ) {}

  /** Serves a page to learners who are logged in, and to others the form for that. */
  serve(server: FastifyInstance, { address, title, show, act }: WebPage): void {
    const send = (reply: FastifyReply, content: Html) =>
      reply.type("text/html; charset=utf-8").header("Cache-Control", "no-store").send(page(title, content));
    const shown = (visit: Visit, told?: string) => html`${show(visit, told)}
<h2>Logged in as ${visit.account.name}</h2>
<form method="post"><button name="do" value="log out">Log out</button></form>`;

    server.get(address, (request, reply) => {
      const visit = this.visitOf(request);
      // The app names its learner, who may be another than the last one in this browser.
      const asked = queryOf(request).get("account") ?? "";
      const isRight = visit && (!asked || emailKey(asked) === emailKey(visit.account.email));
      return send(reply, isRight ? shown(visit) : loginForm(asked));
    });

    server.post(address, async (request, reply) => {
      if (!isOwnForm(request)) return send(reply.code(403), html`<p>This form belongs to another page.</p>`);
      const form = formOf(request);
      if (form.get("do") === "log in") {
        const email = withoutBlanks(form.get("email") ?? "");
        const refusal = await this.logIn(request, reply, email, form.get("password") ?? "");
        return refusal ? send(reply.code(403), loginForm(email, refusal)) : reply.redirect(address, 303);
      }
      const visit = this.visitOf(request);
      if (!visit) return send(reply.code(403), loginForm("", "Please log in again."));
      if (form.get("do") === "log out") {
        this.sessions.delete(keyOf(request));
        return reply.redirect(address, 303);
      }
      const told = await act(visit, form);
      return told ? send(reply, shown(visit, told)) : reply.redirect(request.url, 303);
    });
  }

  /** Why a password is not taken; undefined when it is right. */
  async refusal(account: string, password: string, from: string): Promise<string | undefined> {
    const wire = wirePassword(scramblePassword(withoutBlanks(password)), account);
    try {
      const known = await this.doorkeeper.inOrder(account, from, () =>
        this.doorkeeper.identify(account, wire, from),
      );
      return known ? undefined : "This e-mail and this password don't belong together.";
    } catch (fault) {
      if (fault instanceof TooManyTries) return tooManyTries;
      throw fault;
    }
  }

  private async logIn(request: FastifyRequest, reply: FastifyReply, email: string, password: string) {
    const refusal = await this.refusal(email, password, senderOf(request));
    if (refusal) return refusal;
    this.begin(request, reply, this.accounts.find(email)!);
  }

  private begin(request: FastifyRequest, reply: FastifyReply, { id, passwordHash }: Account): void {
    const now = performance.now();
    for (const [key, { ends }] of this.sessions) {
      // They stand in the order of their age.
      if (ends > now && this.sessions.size < mostSessions) break;
      this.sessions.delete(key);
    }
    const key = randomBytes(24).toString("base64url");
    this.sessions.set(key, { accountId: id, passwordHash, ends: now + sessionMinutes * 60_000 });
    const secure = request.protocol === "https" ? "; Secure" : "";
    reply.header("Set-Cookie", `${cookieName}=${key}; Path=/; HttpOnly; SameSite=Lax${secure}`);
  }

  private visitOf(request: FastifyRequest): Visit | null {
    const session = this.sessions.get(keyOf(request));
    if (!session || session.ends < performance.now()) return null;
    const account = this.accounts.byId(session.accountId);
    if (account?.passwordHash !== session.passwordHash) return null;
    return { account, query: queryOf(request), from: senderOf(request) };
  }
}

/** Browsers send the cookie along with forms of other pages on the same domain, and tell where a form stands. */
function isOwnForm({ headers, host }: FastifyRequest): boolean {
  const site = headers["sec-fetch-site"];
  if (site) return site === "same-origin" || site === "none";
  // At an http address they only name the page's host.
  return !headers.origin || headers.origin.split("//")[1] === host;
}

function keyOf({ headers }: FastifyRequest): string {
  const [, key = ""] = new RegExp(`(?:^|; )${cookieName}=([\\w-]+)`).exec(headers.cookie ?? "") ?? [];
  return key;
}

const queryOf = ({ url }: FastifyRequest) => new URLSearchParams(url.split("?")[1]);

function loginForm(email: string, refusal = ""): Html {
  return html`${message(refusal)}
<form method="post">
<label>E-mail <input name="email" type="email" value="${email}" autocomplete="username" required></label>
<label>Password <input name="password" type="password" autocomplete="current-password" required></label>
<button name="do" value="log in">Log in</button>
</form>`;
}

export const message = (text = "") => (text ? html`<p class="message" role="status">${text}</p>` : html``);
