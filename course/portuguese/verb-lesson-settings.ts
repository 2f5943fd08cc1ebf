import type { VerbLessonSettings } from "../verb-lesson-settings.ts";

export const verbLessonSettings: VerbLessonSettings = {
  verbClasses: ["AR", "ER", "IR"],
  participleOrAuxiliary: "Present Participle",
  explainedTenses: ["Preterite", "Imperfect"],
  sharedVerbFormRows: [2, 5],
  pronounNote:
    "Note: Portuguese subject pronouns are often omitted. However, to facilitate learning, Portuguese subject pronouns are used more in this course than they would be used in real life.",
  askedWithNext:
    "me te se nos tenho tens tem temos têm estou estás está estamos estão tive tiveste teve tivemos tiveram tinha tinhas tínhamos tinham terei terás terá teremos terão teria terias teríamos teriam vou vais vai vamos vão",
};
