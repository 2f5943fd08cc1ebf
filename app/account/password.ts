// Passwords never leave a screen as typed: the app and the account server know them in this scrambled form
// only. The tables must never change, or no stored password fits any more.

const plainLetters = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";
const scrambledLetters = "GektlyhARbSiEIjOwFdgzYPmrsVUaKHqMQocuXTDvWfxNBJLpZnC";
const digitLetters = "IRPptXWhis";

/** E-mails and passwords are read without the blanks that phone keyboards slip in. */
export function withoutBlanks(typed: string): string {
  return typed.replace(/\s/g, "");
}

/** Replaces every letter, and the first occurrence of each digit. Takes a password without blanks. */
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

/** The value of a request's field `password`. */
export function wirePassword(scrambledPassword: string, email: string): string {
  return scrambledPassword + wireEnding(email);
}

/** What `wirePassword` appends: the second and third characters of the e-mail, as far as there are any. */
export function wireEnding(email: string): string {
  return email.slice(1, 3);
}
