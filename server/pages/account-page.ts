import type { FastifyInstance } from "fastify";
import {
  scramblePassword,
  typedPasswordForRequest,
  withoutBlanks,
} from "../../app/account/password-scrambling.ts";
import type { Accounts } from "../accounts/accounts.ts";
import type { SendMail } from "../accounts/mail.ts";
import { changePasswordAndNotify } from "../accounts/password-change.ts";
import { html } from "./html-template.ts";
import type { LoggedInVisit, WebLogin } from "./web-login.ts";

export function serveAccountPage(
  server: FastifyInstance,
  accounts: Accounts,
  login: WebLogin,
  sendMail: SendMail,
): void {
  login.serve(server, {
    address: "/login/",
    title: "Account Information",
    show: ({ account }) => ({
      content: html`<dl class="card">
<dt>Name</dt><dd>${account.name}</dd>
<dt>E-mail</dt><dd>${account.email}</dd>
${account.groupId === null ? "" : html`<dt>Group</dt><dd>${accounts.groupName(account.groupId)}</dd>`}
</dl>
<h2>New password</h2>
<form method="post" class="card fields">
<label class="field">Current password<input name="password" type="password" autocomplete="current-password" required></label>
<label class="field">New password
<input name="new" type="password" autocomplete="new-password" required></label>
<label class="field">New password again
<input name="repeated" type="password" autocomplete="new-password" required></label>
<button class="button">Change password</button>
</form>`,
    }),
    submit: async (visit, form) => ({ message: await changePassword(visit, form) }),
  });

  async function changePassword({ account, reply }: LoggedInVisit, form: URLSearchParams): Promise<string> {
    const [password = "", wanted = "", repeated = ""] = ["password", "new", "repeated"].map((name) =>
      withoutBlanks(form.get(name) ?? ""),
    );
    if (wanted !== repeated) return "The two new passwords differ.";
    if (!wanted) return "The new password is empty.";
    const refusal = await login.loginError(
      account.email,
      typedPasswordForRequest(password, account.email),
      reply,
    );
    if (refusal) return refusal;
    await changePasswordAndNotify(login.authenticator, sendMail, account, scramblePassword(wanted), reply);
    return "Your password is changed. Log in with the new one in the app.";
  }
}
