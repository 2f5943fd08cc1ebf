import { browserCookies } from "../platform/cookies.ts";
import { protectedCredentials } from "../platform/protected-credentials.ts";
import { takeOverSession } from "../platform/session-sharing.ts";
import { browserStore } from "../platform/stores.ts";
import { emailKey } from "./email.ts";
import { wirePassword } from "./password.ts";
import { accountInSession, hasEnded, rememberedAccount, staysLoggedIn } from "./session.ts";

// Runs on pages of the account server that ask for a login. Whoever is logged in to the app in this browser is logged in
// here, too.

const session = browserStore(() => sessionStorage);
const store = browserStore(() => localStorage);
const isKnown = () => session.get("LOGGEDIN") !== null || store.get("STAYLOGGEDIN") !== null;
if (!isKnown()) await takeOverSession();
if (isKnown()) {
  const credentials = protectedCredentials(session, store);
  const stores = { session, store, credentials, cookies: browserCookies };
  await credentials.load();
  const account = accountInSession(stores) ?? (staysLoggedIn(stores) ? rememberedAccount(stores) : null);
  const form = document.querySelector("form:has([name=typed])") as HTMLFormElement;
  const email = form.elements.namedItem("email") as HTMLInputElement;
  const isMeant = account && (email.value === "" || emailKey(email.value) === emailKey(account.userEmail));
  if (isMeant && !hasEnded(stores, account.userEmail)) {
    email.value = account.userEmail;
    // In the password's own field the browser would offer to remember it.
    const value = wirePassword(account.scrambledPassword, account.userEmail);
    form.append(Object.assign(document.createElement("input"), { type: "hidden", name: "sent", value }));
    form.requestSubmit(form.querySelector("button"));
  }
}
