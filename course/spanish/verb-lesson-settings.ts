/*
 * Gives the Spanish values for the verb lessons as one constant object. Its participle name and
 * explained tenses match the titles and keys in verb-help-texts.ts, and askedWithNext is one
 * string of words separated by spaces.
 */
import type { VerbLessonSettings } from "../verb-lesson-settings.ts";

export const verbLessonSettings: VerbLessonSettings = {
  verbClasses: ["AR", "ER", "IR"],
  participleOrAuxiliary: "Present Participle",
  explainedTenses: ["Preterite", "Imperfect"],
  sharedVerbFormRows: [2, 5],
  pronounNote:
    "Note: Spanish subject pronouns are often omitted. However, to facilitate learning, Spanish subject pronouns are used more in this course than they would be used in real life.",
  askedWithNext:
    "me te le nos les tener tengo tienes tiene tenemos tienen tuve tuviste tuvo tuvimos tuvieron tenía tenías teníamos tenían tendré tendrás tendrá tendremos tendrán tendría tendrías tendría tendríamos tendrían",
};
