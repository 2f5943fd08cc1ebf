/** Two spellings of an e-mail address belong to the same account if their keys are equal. */
export function emailKey(email: string): string {
  return email.toLowerCase();
}
