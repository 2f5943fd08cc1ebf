// Stores who is logged in, and what is needed to log them in again. The scrambled password is as secret as
// the password itself: it is only in the credential store, and only this folder reads it.

import { language } from "../../course/config.ts";
import type { Platform } from "../platform/platform.ts";
import { emailKey } from "./email-key.ts";

export interface Account {
  userEmail: string;
  scrambledPassword: string;
}

type Stores = Pick<Platform, "store" | "session" | "credentials" | "cookies">;

/**
 * Name of the cookie with the last learner who logged in, in the app or on a page of the account server. It
 * is empty after a log-out. Sessions of other learners in this browser have ended.
 */
export const lastLearnerCookie = "tavlo-learner";

/**
 * Whether the learner has logged out in another window, or somebody else has logged in there. False if the
 * browser has no cookie about it.
 */
export function isLoggedOutElsewhere({ cookies }: Stores, userEmail: string): boolean {
  const last = cookies.get(lastLearnerCookie);
  return last !== null && emailKey(last) !== emailKey(userEmail);
}

/** The prefix of all keys under which the device stores a learner's data. */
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

/** Ends the session, as a restart of the app does. Wait for `credentials.settled()` before leaving the page. */
export function endSession({ session, credentials }: Stores): void {
  credentials.clear("session");
  session.clear();
}

/** Logs the learner out: the next start shows an empty login form. Their progress stays on the device. */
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

/**
 * Stores the login for the next start of the app if the learner wants to stay logged in. Otherwise deletes a
 * stored login.
 */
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

/**
 * Key of the spelling in which the learner first typed their e-mail address on this device. It belongs to
 * their offline profile, with which they can log in here without a connection.
 */
const spellingKey = (userEmail: string) => `${storeInfoOf(emailKey(userEmail))}spellingSTORE`;

/**
 * Returns the spelling of the e-mail address under which the device stores the learner's progress: the one of
 * their first login here, even if they type capitals differently now.
 */
export function emailOnDevice({ store }: Stores, typed: string): string {
  const isKept = (userEmail: string) => store.get(`${storeInfoOf(userEmail)}activationSTORE`) !== null;
  if (isKept(typed)) return typed;
  // Takes small letters if no spelling is stored: earlier versions stored none, and mostly used small
  // letters.
  return store.get(spellingKey(typed)) ?? (isKept(emailKey(typed)) ? emailKey(typed) : typed);
}

export function keepOfflineProfile({ store, credentials }: Stores, account: Account): void {
  const storeInfo = storeInfoOf(account.userEmail);
  store.set(`${storeInfo}activationSTORE`, "activated");
  store.set(`${storeInfo}userEmailSTORE`, account.userEmail);
  if (!store.get(spellingKey(account.userEmail)))
    store.set(spellingKey(account.userEmail), account.userEmail);
  // Stores only a hash of the password, because it stays on the device after a log-out.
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
