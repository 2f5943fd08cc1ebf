// Serves the page /development/ for manual tests. It shows unsent mail, and makes endpoints fail on request.
// Never open it on a public server.

import { setTimeout as pause } from "node:timers/promises";
import type { FastifyInstance, FastifyReply } from "fastify";
import { emailKey } from "../app/account/email-key.ts";
import { formInRequest } from "./form-parser.ts";
import { html } from "./html.ts";
import { readUnsentMail } from "./unsent-mail.ts";
import { sendPage } from "./web-page.ts";

/**
 * The keys are what the form posts, the texts what its list shows. A new key also needs a case in
 * `simulateFault`: without one the request would go on as if nothing had been set.
 */
const faults = {
  none: "work again",
  wait: "wait before it answers",
  silence: "never answer",
  error: "answer with status 500",
  html: "answer with an HTML page",
  drop: "drop the connection",
} as const;
type Fault = keyof typeof faults;

const longestWait = 60_000;

export function serveDevelopmentTools(server: FastifyInstance, dataDir: string): void {
  // Kept in memory alone: a restart makes every endpoint work again.
  const activeFaults = new Map<string, { fault: Fault; ms: number }>();
  const faultKey = (endpoint: string, email: string) => `${endpoint} ${emailKey(email)}`;

  server.get("/development/", async (_request, reply) => {
    const mails = await readUnsentMail(dataDir);
    const choices = Object.entries(faults).map(
      ([name, text]) => html`<option value="${name}">${text}</option>`,
    );
    const content = html`
<h2>Mail that was not sent</h2>
${mails.length ? mails.map((mail) => html`<pre class="card">${mail}</pre>`) : html`<p>None so far.</p>`}
<h2>Faults on demand</h2>
<form method="post" action="/development/faults" class="card fields">
<label class="field">Endpoint<input name="endpoint" value="getContent" required></label>
<label class="field">is to<select name="fault">${choices}</select></label>
<label class="field">Milliseconds to wait<input name="ms" type="number" value="3000" min="0" max="${longestWait}"></label>
<label class="field">Only for the account<input name="email" placeholder="any account"></label>
<button class="button">Set</button>
</form>`;
    return sendPage(reply, { title: "Development", content });
  });

  server.post("/development/faults", (request, reply) => {
    const form = formInRequest(request);
    const fault = form.get("fault") ?? "";
    if (!(fault in faults)) return reply.code(400).send("There is no such fault.");
    // Text that is no number becomes 0, and 90000 becomes 60000: the form's own maximum binds only
    // browsers.
    const ms = Math.min(Number(form.get("ms")) || 0, longestWait);
    // "none" is stored like any other fault, not deleted. Set for one account, it spares that
    // account a fault that is set for all.
    activeFaults.set(faultKey(form.get("endpoint") ?? "", form.get("email") ?? ""), {
      fault: fault as Fault,
      ms,
    });
    // With 303 the browser fetches the page by GET, so reloading it does not post the form again.
    return reply.redirect("/development/", 303);
  });

  // At this stage the body has been parsed, so the e-mail can be read, but the endpoint has not
  // done anything yet.
  server.addHook("preHandler", async (request, reply) => {
    // `/php/getContent.php` gives `getContent`. Other addresses, also those with a query, pass
    // untouched.
    const [, endpoint] = /^\/php\/(\w+)\.php$/.exec(request.url) ?? [];
    if (!endpoint) return;
    const form = formInRequest(request);
    const email = form.get("adminEmail") ?? form.get("email") ?? "";
    // An account's own entry goes before the one for any account.
    const active = activeFaults.get(faultKey(endpoint, email)) ?? activeFaults.get(faultKey(endpoint, ""));
    if (active) return simulateFault(active.fault, active.ms, reply);
  });
}

async function simulateFault(fault: Fault, ms: number, reply: FastifyReply): Promise<unknown> {
  switch (fault) {
    case "none":
      return;
    case "wait":
      // Afterwards the request goes on to its endpoint, which answers as usual, only later.
      await pause(ms);
      return;
    case "silence":
      // Fastify now leaves the answer to us, and none comes: the device has to give up by itself.
      return reply.hijack();
    case "error":
      return reply.code(500).send("The server has a problem.");
    case "html":
      return sendPage(reply, { title: "Welcome", content: html`<p>Log in to this network.</p>` });
    case "drop":
      // Taken over first, so that Fastify does not go on to answer on a connection that is gone.
      reply.hijack();
      reply.raw.destroy();
  }
}
