// Serves the page /development/ for manual tests. It shows unsent mail, and makes endpoints fail on request.
// Never open it on a public server.

import { setTimeout as pause } from "node:timers/promises";
import type { FastifyInstance, FastifyReply } from "fastify";
import { lowerCaseEmail } from "../../app/account/lower-case-email.ts";
import { readUnsentMail } from "../accounts/unsent-mail.ts";
import { formInRequest } from "./form-parser.ts";
import { html } from "./html-template.ts";
import { sendPage } from "./server-page-layout.ts";

const failures = {
  none: "work again",
  wait: "wait before it answers",
  silence: "never answer",
  error: "answer with status 500",
  html: "answer with an HTML page",
  drop: "drop the connection",
} as const;
type Failure = keyof typeof failures;

const longestWait = 60_000;

export function serveDevelopmentTools(server: FastifyInstance, dataDir: string): void {
  const activeFailures = new Map<string, { failure: Failure; ms: number }>();
  const failureKey = (endpoint: string, email: string) => `${endpoint} ${lowerCaseEmail(email)}`;

  server.get("/development/", async (_request, reply) => {
    const mails = await readUnsentMail(dataDir);
    const choices = Object.entries(failures).map(
      ([name, text]) => html`<option value="${name}">${text}</option>`,
    );
    const content = html`
<h2>Mail that was not sent</h2>
${mails.length ? mails.map((mail) => html`<pre class="card">${mail}</pre>`) : html`<p>None so far.</p>`}
<h2>Simulated failures</h2>
<form method="post" action="/development/failures" class="card fields">
<label class="field">Endpoint<input name="endpoint" value="getContent" required></label>
<label class="field">is to<select name="failure">${choices}</select></label>
<label class="field">Milliseconds to wait<input name="ms" type="number" value="3000" min="0" max="${longestWait}"></label>
<label class="field">Only for the account<input name="email" placeholder="any account"></label>
<button class="button">Set</button>
</form>`;
    return sendPage(reply, { title: "Development", content });
  });

  server.post("/development/failures", (request, reply) => {
    const form = formInRequest(request);
    const failure = form.get("failure") ?? "";
    if (!(failure in failures)) return reply.code(400).send("There is no such failure.");
    const ms = Math.min(Number(form.get("ms")) || 0, longestWait);
    activeFailures.set(failureKey(form.get("endpoint") ?? "", form.get("email") ?? ""), {
      failure: failure as Failure,
      ms,
    });
    return reply.redirect("/development/", 303);
  });

  server.addHook("preHandler", async (request, reply) => {
    const [, endpoint] = /^\/php\/(\w+)\.php$/.exec(request.url) ?? [];
    if (!endpoint) return;
    const form = formInRequest(request);
    const email = form.get("adminEmail") ?? form.get("email") ?? "";
    const active =
      activeFailures.get(failureKey(endpoint, email)) ?? activeFailures.get(failureKey(endpoint, ""));
    if (active) return simulateFailure(active.failure, active.ms, reply);
  });
}

async function simulateFailure(failure: Failure, ms: number, reply: FastifyReply): Promise<unknown> {
  switch (failure) {
    case "none":
      return;
    case "wait":
      await pause(ms);
      return;
    case "silence":
      return reply.hijack();
    case "error":
      return reply.code(500).send("The server has a problem.");
    case "html":
      return sendPage(reply, { title: "Welcome", content: html`<p>Log in to this network.</p>` });
    case "drop":
      reply.hijack();
      reply.raw.destroy();
  }
}
