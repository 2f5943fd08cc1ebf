/*
 * Supplies the wording of the French verb explanations as plain data, with a title and an ordered
 * list of lines for each topic. Tenses have a further level, keyed by the name of the tense.
 * Emphasis is written as strong tags inside the strings, so it shows only where the text is
 * rendered as HTML.
 */
import type { VerbHelpTexts } from "../verb-help-texts.ts";

/**
 * The keys under tenses are spelled like the explainedTenses entries of the French verb settings,
 * with the same capitals and accents; renaming one side alone would make them differ. The order of
 * the lines matters, because an "E.g." line illustrates the statement before it: "J'allais au
 * magasin" appears twice, first for "was going" and then, after the line about "used to", for
 * "used to go".
 */
export const verbHelpTexts: VerbHelpTexts = {
  participleOrAuxiliary: {
    title: "What is an auxiliary verb?",
    lines: [
      "It helps another verb to make a tense, as “have” does in “I <strong>have</strong> eaten”.",
      "In French you need it most of all for the past: the “passé composé”.",
      "There are two of them: <strong>avoir</strong> and <strong>être</strong>.",
      "Nearly all verbs take “avoir”.",
      "“Être” goes with pronominal verbs, and with some that tell where one moves or what one becomes.",
      "A few verbs take either, and mean something else each time.",
      "Learn these two well: you will use them all day.",
    ],
  },
  pronominal: {
    title: "What is a pronominal verb?",
    lines: [
      "You know it by the “se” before its infinitive.",
      "It needs a reflexive pronoun in front of it: me, te, se, nous or vous.",
      "Reflexive means that one does something to oneself.",
      "E.g. Laver = To wash",
      "E.g. <strong>Se</strong> laver = To wash oneself",
      "Many verbs must have the pronoun; with others it is optional.",
      "So whenever an infinitive begins with “se”, think of the pronoun.",
    ],
  },
  tenses: {
    "Passé Composé": {
      title: "What is the “passé composé” tense?",
      lines: [
        "In most cases it stands for two English tenses, the simple past and the present perfect.",
        "E.g. J'<strong>ai accepté</strong>. = I <strong>accepted</strong>.",
        "E.g. J'<strong>ai accepté</strong>. = I <strong>have accepted</strong>.",
        "Past tenses do not always translate directly. You see the closest English one.",
        "Use it for what has happened and is over.",
      ],
    },
    Imparfait: {
      title: "What is the imperfect tense?",
      lines: [
        "It stands for what was going on in the past.",
        "E.g. J'<strong>allais</strong> au magasin. = I <strong>was going</strong> to the store.",
        "It also stands for “used to”.",
        "E.g. J'<strong>allais</strong> au magasin. = I <strong>used to go</strong> to the store.",
        "The translation may change a little with the rest of the sentence.",
      ],
    },
  },
  sharedVerbForms: {
    title: "French Conjugation with <strong>On</strong>",
    lines: [
      "<strong>On</strong> has the form of il and elle.",
      "It stands for people in general.",
      "It does not mean “it”: the closest English word is “one”.",
      "E.g. <strong>On</strong> ne sait jamais. = <strong>One</strong> never knows.",
      "Among friends it mostly means “we”.",
      "So you will hear it all the time.",
    ],
  },
};
