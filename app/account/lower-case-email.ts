/** Returns the address in small letters, to compare accounts: "Ana@x.org" and "ana@x.org" are the same account. */
export function lowerCaseEmail(email: string): string {
  return email.toLowerCase();
}
