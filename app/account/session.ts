import { courseLanguageBasics } from "../../course/course-language.ts";
import type { Platform } from "../platform/platform.ts";
import { lowerCaseEmail } from "./lower-case-email.ts";

export interface Account {
  userEmail: string;
  scrambledPassword: string;
}

type Stores = Pick<Platform, "store" | "session" | "credentials" | "cookies">;

/**
 * Name of the cookie with the e-mail address of the last learner who logged in, in the app or on a page of
 * the account server. It is empty after a log-out.
 */
export const lastLearnerCookie = "tavlo-learner";

export function isLoggedOutElsewhere({ cookies }: Stores, userEmail: string): boolean {
  const last = cookies.get(lastLearnerCookie);
  return last !== null && lowerCaseEmail(last) !== lowerCaseEmail(userEmail);
}

/** Returns the prefix of all keys under which the device stores a learner's progress: "SPana@example.org". */
export function storeKeyPrefixOf(userEmail: string): string {
  return courseLanguageBasics.langShort + userEmail;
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

/**
 * Ends the session. If the learner stays logged in on this device, that login remains stored. Before leaving the
 * page, wait for `credentials.settled()`.
 */
export function endSession({ session, credentials }: Stores): void {
  credentials.clear("session");
  session.clear();
}
