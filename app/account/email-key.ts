/** E-mail addresses that differ only in capitals belong to the same account. */
export function emailKey(email: string): string {
  return email.toLowerCase();
}
