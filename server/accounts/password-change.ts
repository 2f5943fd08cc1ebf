/*
 * Changes a password, then tells the account's owner by mail. If the change fails, the caller gets
 * the error and no mail is sent.
 */
import type { FastifyReply } from "fastify";
import type { Account } from "./accounts.ts";
import type { Authenticator } from "./authenticator.ts";
import type { SendMail } from "./mail.ts";

export async function changePasswordAndNotify(
  authenticator: Authenticator,
  sendMail: SendMail,
  account: Account,
  scrambledPassword: string,
  reply: FastifyReply,
): Promise<void> {
  await authenticator.changePassword(account, scrambledPassword, reply);
  // Not awaited, so a slow or failing mail server doesn't hold up the caller.
  sendMail({
    to: account.email,
    subject: "Your Tavlo password was changed",
    text: 'Your account has a new password. If you did not choose it, choose another: tap "Forgot password?" where you log in.',
  }).catch((error) => console.error(error.message));
}
