/*
 * Holds the grammar explanations for learners of Spanish verbs as plain data, without any logic.
 * Each text is a title with a list of lines, mostly a rule followed by examples that set a Spanish
 * sentence beside its English. The two entries under tenses have the same names as explainedTenses
 * in verb-lesson-settings.ts, so a renamed tense has to change in both places.
 */
import type { VerbHelpTexts } from "../verb-help-texts.ts";

export const verbHelpTexts: VerbHelpTexts = {
  participleOrAuxiliary: {
    title: "What is the Present Participle?",
    lines: [
      "With it you say that something is happening right now: the present progressive.",
      "In English it is the -ING form, and the construction is the same.",
      "E.g. Estar + <strong>comiendo</strong> = To be + <strong>eating</strong>",
      "E.g. (Yo) estoy <strong>comiendo</strong>. = I am <strong>eating</strong>.",
      "For what somebody does every day, and often for right now as well, Spanish uses the simple present.",
      "E.g. (Yo) <strong>como</strong>. = I <strong>eat</strong>.",
      "The lessons on verb endings teach both.",
    ],
  },
  pronominal: {
    title: "What is a pronominal verb?",
    lines: [
      "You know it by the “se” at the end of its infinitive.",
      "It needs a reflexive pronoun, which changes with the person: me, te, se or nos.",
      "Reflexive means that one does something to oneself.",
      "E.g. Lavar = To wash",
      "E.g. Lavar<strong>se</strong> = To wash oneself",
      "Many verbs must have the pronoun; with others the meaning changes.",
      "E.g. Dormir = To sleep, dormir<strong>se</strong> = To fall asleep",
      "So whenever an infinitive ends in “se”, think of the pronoun.",
    ],
  },
  tenses: {
    Preterite: {
      title: "What is the preterite tense?",
      lines: [
        "It is the English simple past. In Latin America it often stands for the present perfect, too.",
        "E.g. (Yo) <strong>acepté</strong>. = I <strong>accepted</strong>.",
        "E.g. (Yo) <strong>acepté</strong>. = I <strong>have accepted</strong>.",
        "Past tenses do not always translate directly. You see the closest English one.",
        "Use the preterite for what has happened and is over.",
      ],
    },
    Imperfect: {
      title: "What is the imperfect tense?",
      lines: [
        "It stands for what was going on in the past.",
        "E.g. (Yo) <strong>iba</strong> a la tienda. = I <strong>was going</strong> to the store.",
        "It also stands for “used to”.",
        "E.g. (Yo) <strong>iba</strong> a la tienda. = I <strong>used to go</strong> to the store.",
        "The translation may change a little with the rest of the sentence.",
      ],
    },
  },
  sharedVerbForms: {
    title: "Spanish Conjugation with <strong>Usted</strong> and <strong>Ustedes</strong>",
    lines: [
      "<strong>Usted</strong> is the formal “you” for one person, <strong>ustedes</strong> the “you” for several.",
      "Both take the forms of the third person, not those of the second.",
      "<strong>Usted</strong> has the form of él and ella.",
      "<strong>Ustedes</strong> has the form of ellos and ellas.",
      "This course repeats those forms in rows of their own to make them easier to learn.",
    ],
  },
};
