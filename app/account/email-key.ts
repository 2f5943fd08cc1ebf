/** Returns the address in small letters, to compare accounts: "Ana@x.org" and "ana@x.org" are the same one. */
export function emailKey(email: string): string {
  return email.toLowerCase();
}
