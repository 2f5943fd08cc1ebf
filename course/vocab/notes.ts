// What start covers say before the lessons of look-alike words. The examples are words of these lessons, but the last.

const common =
  "The words in this presentation will be very similar to English. The exercises will obviously be very easy. " + "However, know that you can skip right to the *Fluency Sprint* if you feel comfortable doing so.";

const inBothForms = (stem: string) =>
  `${common}\n\nAll the adjectives in this lesson are masculine, you can easily change the final *o* to an *a* to make ` + `it feminine.\nE.G. ${stem}*o* (masculine) / ${stem}*a* (feminine)`;

const inOneForm = (word: string) => `${common}\n\nAll the adjectives in this lesson are shown as masculine, but they are the exact same when feminine.` + `\nE.G. ${word} (masculine) / ${word} (feminine)`;

/** By lesson, marked up as lessons are. */
export const notes: Record<number, string> = {
  96: common,
  97: common,
  98: inBothForms("Activ"),
  99: common,
  100: common,
  101: common,
  102: inBothForms("Delicios"),
  103: inOneForm("Excelente"),
  104: inOneForm("Terrible"),
  105: inOneForm("Normal"),
  106: `${inOneForm("Normal")}.`,
};
