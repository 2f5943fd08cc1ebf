/** Two spellings with the same key are one learner, to the server and to every device. */
export function emailKey(email: string): string {
  return email.toLowerCase();
}
