// Scrambles passwords by the fixed code below. Never change its letters, because existing passwords would stop
// working.

const plainLetters = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";
const scrambledLetters = "GektlyhARbSiEIjOwFdgzYPmrsVUaKHqMQocuXTDvWfxNBJLpZnC";
const digitLetters = "IRPptXWhis";

/** Removes all blanks, because phone keyboards add some to e-mail addresses and passwords. */
export function withoutBlanks(typed: string): string {
  return typed.replace(/\s/g, "");
}

/**
 * Replaces letters and digits by a fixed code. This keeps nothing secret, but the server's password hashes are made
 * from it. Of equal digits, only the first is replaced: "77" becomes "h7". The password must not contain blanks.
 */
export function scramblePassword(password: string): string {
  const seen = new Set<string>();
  return password.replace(/[a-zA-Z0-9]/g, (character) => {
    const index = plainLetters.indexOf(character);
    if (index >= 0) return scrambledLetters[index]!;
    if (seen.has(character)) return character;
    seen.add(character);
    return digitLetters[Number(character)]!;
  });
}

/** Returns the password as requests contain it: scrambled, with two letters of the e-mail address at its end. */
export function passwordForRequest(scrambledPassword: string, email: string): string {
  return scrambledPassword + passwordSuffixFromEmail(email);
}

export const typedPasswordForRequest = (typed: string, email: string): string =>
  passwordForRequest(scramblePassword(withoutBlanks(typed)), email);

/** Returns "na" for "ana@example.org". */
export function passwordSuffixFromEmail(email: string): string {
  return email.slice(1, 3);
}
