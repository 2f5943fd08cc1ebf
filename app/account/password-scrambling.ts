// Never change these letters: existing passwords would stop working.

const plainLetters = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";
const scrambledLetters = "GektlyhARbSiEIjOwFdgzYPmrsVUaKHqMQocuXTDvWfxNBJLpZnC";
const digitLetters = "IRPptXWhis";

/** Phone keyboards add blanks to e-mail addresses and passwords. */
export function withoutBlanks(typed: string): string {
  return typed.replace(/\s/g, "");
}

/** Replaces every letter, and each digit where it first occurs. The password must not contain blanks. */
export function scramblePassword(password: string): string {
  const seen = new Set<string>();
  return password.replace(/[a-zA-Z0-9]/g, (character) => {
    const place = plainLetters.indexOf(character);
    if (place >= 0) return scrambledLetters[place]!;
    if (seen.has(character)) return character;
    seen.add(character);
    return digitLetters[Number(character)]!;
  });
}

/** Returns a scrambled password as requests send it: with two letters of the e-mail address at its end. */
export function passwordForRequest(scrambledPassword: string, email: string): string {
  return scrambledPassword + passwordSuffixFromEmail(email);
}

export const typedPasswordForRequest = (typed: string, email: string): string =>
  passwordForRequest(scramblePassword(withoutBlanks(typed)), email);

/** Returns "na" for "ana@example.org". */
export function passwordSuffixFromEmail(email: string): string {
  return email.slice(1, 3);
}
