// Runs on the login pages of the account server. Learners who are logged in to the app in this browser are
// logged in there automatically.

import { browserCookies } from "../platform/storage/cookies.ts";
import { createEncryptedCredentialStore } from "../platform/storage/encrypted-credential-store.ts";
import { copySessionFromOtherWindow } from "../platform/storage/session-sharing.ts";
import { createBrowserStore } from "../platform/storage/text-store.ts";
import { lowerCaseEmail } from "./lower-case-email.ts";
import { passwordForRequest } from "./password-scrambling.ts";
import { rememberedAccount, staysLoggedIn } from "./remembered-login.ts";
import { type Account, accountInSession, isLoggedOutElsewhere } from "./session.ts";

const session = createBrowserStore(() => sessionStorage);
const store = createBrowserStore(() => localStorage);

async function accountInBrowser(): Promise<Account | null> {
  if (session.get("LOGGEDIN") === null && store.get("STAYLOGGEDIN") === null) return null;
  const credentials = createEncryptedCredentialStore(session, store);
  const stores = { session, store, credentials, cookies: browserCookies };
  await credentials.load();
  const account = accountInSession(stores) ?? (staysLoggedIn(stores) ? rememberedAccount(stores) : null);
  return account && !isLoggedOutElsewhere(stores, account.userEmail) ? account : null;
}

function logIn({ userEmail, scrambledPassword }: Account): void {
  const form = document.querySelector("form:has([name=typed])") as HTMLFormElement;
  const [email, password] = ["email", "password"].map((name) => form.elements.namedItem(name)) as [
    HTMLInputElement,
    HTMLInputElement,
  ];
  // Leaves the form alone if somebody is typing a password, or if the page is meant for another account.
  if (password.value || (email.value && lowerCaseEmail(email.value) !== lowerCaseEmail(userEmail))) return;
  email.value = userEmail;
  // Sends the password in a hidden field, because the browser would offer to save what is in the visible one.
  const value = passwordForRequest(scrambledPassword, userEmail);
  form.append(Object.assign(document.createElement("input"), { type: "hidden", name: "sent", value }));
  form.requestSubmit(form.querySelector("button"));
}

let account = await accountInBrowser();
if (!account) {
  await copySessionFromOtherWindow();
  account = await accountInBrowser();
}
if (account) logIn(account);
