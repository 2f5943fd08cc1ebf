/*
 * Holds the explanations that learners can open in Italian verb lessons: the present participle,
 * pronominal verbs, two past tenses, and the formal "Lei" and "Loro". Each text has a title and
 * lines that build on each other, with a rule first and examples after it, so their order matters.
 * The texts contain HTML: strong tags mark the part of an example to notice, so a literal "<" or
 * "&" would need escaping.
 */
import type { VerbHelpTexts } from "../verb-help-texts.ts";

/**
 * The keys under "tenses" are the names in explainedTenses of verbLessonSettings. Property names
 * are case-sensitive, so "Passato Prossimo" needs its capital P in both places. Likewise, the
 * participle text explains what those settings label "Present Participle". A renamed or added
 * tense therefore needs a change in both objects.
 */
export const verbHelpTexts: VerbHelpTexts = {
  participleOrAuxiliary: {
    title: "What is the Present Participle?",
    lines: [
      "With it you say that something is happening right now: the present progressive.",
      "In English it is the -ING form, and the construction is the same, but with “stare”, not “essere”.",
      "E.g. Stare + <strong>mangiando</strong> = To be + <strong>eating</strong>",
      "E.g. (Io) sto <strong>mangiando</strong>. = I am <strong>eating</strong>.",
      "For everything else Italian uses the simple present.",
      "E.g. (Io) <strong>mangio</strong>. = I <strong>eat</strong>.",
      "The lessons on verb endings teach both.",
    ],
  },
  pronominal: {
    title: "What is a pronominal verb?",
    lines: [
      "You know it by the “si” at the end of its infinitive.",
      "It needs a reflexive pronoun in front of it: mi, ti, si, ci or vi.",
      "Reflexive means that one does something to oneself.",
      "E.g. Lavare = To wash",
      "E.g. Lavar<strong>si</strong> = To wash oneself",
      "Many verbs must have the pronoun; with others it is optional.",
      "So whenever an infinitive ends in “si”, think of the pronoun.",
    ],
  },
  tenses: {
    "Passato Prossimo": {
      title: "What is the “Passato Prossimo” tense?",
      lines: [
        "In most cases it stands for two English tenses, the simple past and the present perfect.",
        "E.g. (Io) <strong>ho accettato</strong>. = I <strong>accepted</strong>.",
        "E.g. (Io) <strong>ho accettato</strong>. = I <strong>have accepted</strong>.",
        "Past tenses do not always translate directly. You see the closest English one.",
        "Use it for what has happened and is over.",
      ],
    },
    Imperfetto: {
      title: "What is the imperfect tense?",
      lines: [
        "It stands for what was going on in the past.",
        "E.g. (Io) <strong>andavo</strong> al negozio. = I <strong>was going</strong> to the store.",
        "It also stands for “used to”.",
        "E.g. (Io) <strong>andavo</strong> al negozio. = I <strong>used to go</strong> to the store.",
        "The translation may change a little with the rest of the sentence.",
      ],
    },
  },
  sharedVerbForms: {
    title: "Italian Conjugation with <strong>Lei</strong> and <strong>Loro</strong>",
    lines: [
      "<strong>Lei</strong> is the formal “you” for one person.",
      "<strong>Loro</strong> is a very formal “you” for several.",
      "Both take the forms of the third person, not those of the second.",
      "With a small letter the same words mean “she” and “they”.",
      "Where they mean “you” they are written with a capital.",
      "This course repeats those forms in rows of their own to make them easier to learn.",
    ],
  },
};
