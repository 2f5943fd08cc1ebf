/*
 * Stores the hash of a new password, then mails the account's owner a notice.
 */
import type { Account, Accounts } from "./accounts.ts";
import type { SendMail } from "./mail.ts";
import { hashSecret } from "./secret-hashes.ts";

export async function changePasswordAndNotify(
  accounts: Accounts,
  sendMail: SendMail,
  account: Account,
  scrambledPassword: string,
): Promise<void> {
  accounts.setPassword(account, await hashSecret(scrambledPassword));
  // Not awaited, so a slow mail doesn't hold up the caller. A failed one is logged and the new
  // password stays.
  sendMail({
    to: account.email,
    subject: "Your Tavlo password was changed",
    text: 'Your account has a new password. If you did not choose it, choose another: tap "Forgot password?" where you log in.',
  }).catch((error) => console.error(error.message));
}
