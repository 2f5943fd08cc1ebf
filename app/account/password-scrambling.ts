// Scrambles passwords before they are sent or stored. The letter tables must never change, or existing
// passwords stop working.

const plainLetters = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";
const scrambledLetters = "GektlyhARbSiEIjOwFdgzYPmrsVUaKHqMQocuXTDvWfxNBJLpZnC";
const digitLetters = "IRPptXWhis";

/** Removes blanks, which phone keyboards add to e-mail addresses and passwords. */
export function withoutBlanks(typed: string): string {
  return typed.replace(/\s/g, "");
}

/**
 * Scrambles a password: replaces every letter, and the first occurrence of each digit. The password must not
 * contain blanks.
 */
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

/** Converts a scrambled password to the form in which requests send it. */
export function wirePassword(scrambledPassword: string, email: string): string {
  return scrambledPassword + wireSuffix(email);
}

/** Converts a typed password to the form in which requests send it. */
export const sentPassword = (typed: string, email: string): string =>
  wirePassword(scramblePassword(withoutBlanks(typed)), email);

/**
 * The suffix that `wirePassword` adds to a password: the second and third characters of the e-mail address,
 * if it has them.
 */
export function wireSuffix(email: string): string {
  return email.slice(1, 3);
}
