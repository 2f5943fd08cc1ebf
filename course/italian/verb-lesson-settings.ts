/*
 * Sets the verb classes, labels and notes for Italian verb lessons.
 */
import type { VerbLessonSettings } from "../verb-lesson-settings.ts";

/**
 * askedWithNext lists auxiliary forms and pronouns that lean on the following word. "sono" stands
 * there once, although it serves both io and loro.
 */
export const verbLessonSettings: VerbLessonSettings = {
  verbClasses: ["ARE", "ERE", "IRE"],
  participleOrAuxiliary: "Present Participle",
  explainedTenses: ["Passato Prossimo", "Imperfetto"],
  sharedVerbFormRows: [2, 6],
  pronounNote:
    "Note: Italian subject pronouns are often omitted. However, to facilitate learning, Italian subject pronouns are used more in this course than they would be used in real life.",
  askedWithNext:
    "ho hai ha abbiamo avete hanno sto stai sta stiamo state stanno sono sei è siamo siete mi ti le gli ci vi",
};
