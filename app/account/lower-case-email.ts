/** For comparing accounts: "Ana@x.org" and "ana@x.org" are the same one. */
export function lowerCaseEmail(email: string): string {
  return email.toLowerCase();
}
