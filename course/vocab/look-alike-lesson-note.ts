const easyLessonNote =
  "The words in this presentation will be very similar to English. The exercises will obviously be very easy. However, know that you can skip right to the *Fluency Sprint* if you feel comfortable doing so.";

/**
 * Returns the cover note of lessons whose words look like English. `adjective`: an example from a lesson on adjectives,
 * to explain the feminine.
 */
export function lookAlikeLessonNote(adjective?: string): string {
  if (!adjective) return easyLessonNote;
  if (!adjective.endsWith("o")) return `${easyLessonNote}\n\nAll the adjectives in this lesson are shown as masculine, but they are the exact same when feminine.\nE.G. ${adjective} (masculine) / ${adjective} (feminine)`;
  const stem = adjective.slice(0, -1);
  return `${easyLessonNote}\n\nAll the adjectives in this lesson are masculine, you can easily change the final *o* to an *a* to make it feminine.\nE.G. ${stem}*o* (masculine) / ${stem}*a* (feminine)`;
}
