import { language } from "../../course/config.ts";
import type { Platform } from "../platform/platform.ts";
import { emailKey } from "./email-key.ts";

// Who is logged in, and what the device remembers to log them in again. The scrambled password is as good as the
// password: it stands in the credential store only, and only this folder reads it.

export interface Account {
  userEmail: string;
  scrambledPassword: string;
}

type Stores = Pick<Platform, "store" | "session" | "credentials" | "cookies">;

/**
 * Names whoever logged in last in this browser, in the app or on a page of the account server. Empty after a log-out.
 * All other logins of the browser have ended with it.
 */
export const lastLearnerCookie = "tavlo-learner";

/** Somebody has logged out since, or in as somebody else. Browsers that were never asked know nothing of it. */
export function isLoggedOutElsewhere({ cookies }: Stores, userEmail: string): boolean {
  const last = cookies.get(lastLearnerCookie);
  return last !== null && emailKey(last) !== emailKey(userEmail);
}

/** Begins the key of everything that the device keeps for a learner. */
export function storeInfoOf(userEmail: string): string {
  return language.langShort + userEmail;
}

export function accountInSession({ session, credentials }: Stores): Account | null {
  const userEmail = session.get("userEmailSTORE");
  const scrambledPassword = credentials.get("session", "passwordSTORE");
  if (!session.get("LOGGEDIN") || !userEmail || scrambledPassword === null) return null;
  return { userEmail, scrambledPassword };
}

export function beginSession({ session, credentials, cookies }: Stores, account: Account): void {
  cookies.set(lastLearnerCookie, account.userEmail);
  session.set("userEmailSTORE", account.userEmail);
  credentials.set("session", "passwordSTORE", account.scrambledPassword);
  session.set("LOGGEDIN", "User logged in");
}

/** Forgets who is logged in, as at a restart of the app. Wait for `credentials.settled()` before leaving the page. */
export function endSession({ session, credentials }: Stores): void {
  credentials.clear("session");
  session.clear();
}

/** The learner leaves this device: the next start shows an empty login box. Their progress stays. */
export function logOut(stores: Stores): void {
  forgetLogin(stores);
  stores.cookies.set(lastLearnerCookie, "");
  stores.credentials.clearOtherSessions();
  endSession(stores);
}

export function staysLoggedIn({ store }: Stores): boolean {
  return store.get("STAYLOGGEDIN") !== null;
}

export function setStaysLoggedIn({ store }: Stores, stays: boolean): void {
  if (stays) store.set("STAYLOGGEDIN", "true");
  else store.remove("STAYLOGGEDIN");
}

export function rememberedAccount(stores: Stores): Account | null {
  const userEmail = stores.store.get("userEmailSTORE");
  const scrambledPassword = stores.credentials.get("device", "passwordSTORE");
  if (!userEmail || scrambledPassword === null || isLoggedOutElsewhere(stores, userEmail)) return null;
  return { userEmail, scrambledPassword };
}

/** Remembers a login for the next start of the app, or forgets the last one, as the learner's tick says. */
export function rememberOrForgetLogin(stores: Stores, account: Account): void {
  if (staysLoggedIn(stores)) {
    stores.store.set("userEmailSTORE", account.userEmail);
    stores.credentials.set("device", "passwordSTORE", account.scrambledPassword);
  } else {
    forgetAccount(stores);
  }
}

export function forgetLogin(stores: Stores): void {
  setStaysLoggedIn(stores, false);
  forgetAccount(stores);
}

function forgetAccount({ store, credentials }: Stores): void {
  store.remove("userEmailSTORE");
  credentials.remove("device", "passwordSTORE");
}

// After one online login a learner can log in on the device without a connection.

const spellingKey = (userEmail: string) => `${storeInfoOf(emailKey(userEmail))}spellingSTORE`;

/**
 * The e-mail under which the device keeps a learner's progress: the one that they typed at their first login here, even
 * if they use capitals in another way now.
 */
export function emailOnDevice({ store }: Stores, typed: string): string {
  const isKept = (userEmail: string) => store.get(`${storeInfoOf(userEmail)}activationSTORE`) !== null;
  if (isKept(typed)) return typed;
  // Devices that learned of a spelling before this was noted mostly have small letters.
  return store.get(spellingKey(typed)) ?? (isKept(emailKey(typed)) ? emailKey(typed) : typed);
}

export function keepOfflineProfile({ store, credentials }: Stores, account: Account): void {
  const storeInfo = storeInfoOf(account.userEmail);
  store.set(`${storeInfo}activationSTORE`, "activated");
  store.set(`${storeInfo}userEmailSTORE`, account.userEmail);
  if (!store.get(spellingKey(account.userEmail)))
    store.set(spellingKey(account.userEmail), account.userEmail);
  // The password itself would outlast a log-out.
  credentials.setHash(`${storeInfo}passwordSTORE`, account.scrambledPassword);
}

export function hasOfflineProfile({ store }: Stores, { userEmail }: Account): boolean {
  return store.get(`${storeInfoOf(userEmail)}activationSTORE`) !== null;
}

export function passwordFitsOfflineProfile({ credentials }: Stores, account: Account): Promise<boolean> {
  return credentials.matchesStoredHash(
    `${storeInfoOf(account.userEmail)}passwordSTORE`,
    account.scrambledPassword,
  );
}

export function removeOfflineProfile({ store, credentials }: Stores, { userEmail }: Account): void {
  const storeInfo = storeInfoOf(userEmail);
  store.remove(`${storeInfo}activationSTORE`);
  store.remove(`${storeInfo}userEmailSTORE`);
  credentials.remove("device", `${storeInfo}passwordSTORE`);
}
