// Stores what the device needs to log learners in again, also without a connection.

import type { Platform } from "../platform/platform.ts";
import { lowerCaseEmail } from "./lower-case-email.ts";
import {
  type Account,
  endSession,
  isLoggedOutElsewhere,
  lastLearnerCookie,
  storeKeyPrefixOf,
} from "./session.ts";

type Stores = Pick<Platform, "store" | "session" | "credentials" | "cookies">;

export function logOutAllWindows(stores: Stores): void {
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

const spellingKey = (userEmail: string) => `${storeKeyPrefixOf(lowerCaseEmail(userEmail))}spellingSTORE`;

/** Returns the e-mail address as it was first typed on this device. The learner's progress is stored under it. */
export function storedEmailSpelling(stores: Stores, typed: string): string {
  const isKnown = (userEmail: string) => hasOfflineProfile(stores, { userEmail });
  if (isKnown(typed)) return typed;
  return stores.store.get(spellingKey(typed)) ?? typed;
}

export function storeOfflineProfile({ store, credentials }: Stores, account: Account): void {
  const storeKeyPrefix = storeKeyPrefixOf(account.userEmail);
  store.set(`${storeKeyPrefix}activationSTORE`, "activated");
  store.set(`${storeKeyPrefix}userEmailSTORE`, account.userEmail);
  if (!store.get(spellingKey(account.userEmail)))
    store.set(spellingKey(account.userEmail), account.userEmail);
  // Stores only a hash of the password, because it stays on the device after a log-out.
  credentials.setHash(`${storeKeyPrefix}passwordSTORE`, account.scrambledPassword);
}

export function hasOfflineProfile({ store }: Stores, { userEmail }: Pick<Account, "userEmail">): boolean {
  return store.get(`${storeKeyPrefixOf(userEmail)}activationSTORE`) !== null;
}

export function passwordFitsOfflineProfile({ credentials }: Stores, account: Account): Promise<boolean> {
  return credentials.matchesStoredHash(
    `${storeKeyPrefixOf(account.userEmail)}passwordSTORE`,
    account.scrambledPassword,
  );
}

export function removeOfflineProfile({ store, credentials }: Stores, { userEmail }: Account): void {
  const storeKeyPrefix = storeKeyPrefixOf(userEmail);
  store.remove(`${storeKeyPrefix}activationSTORE`);
  store.remove(`${storeKeyPrefix}userEmailSTORE`);
  credentials.remove("device", `${storeKeyPrefix}passwordSTORE`);
}
