/** Returns the same key for all spellings of an e-mail address that belong to one account. */
export function emailKey(email: string): string {
  return email.toLowerCase();
}
