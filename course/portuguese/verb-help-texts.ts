import type { VerbHelpTexts } from "../verb-help-texts.ts";

export const verbHelpTexts: VerbHelpTexts = {
  participleOrAuxiliary: {
    title: "What is the Present Participle?",
    lines: [
      "With it you say that something is happening right now: the present progressive.",
      "In English it is the -ING form, and the construction is the same.",
      "E.g. Estar + <strong>comendo</strong> = To be + <strong>eating</strong>",
      "E.g. (Eu) estou <strong>comendo</strong>. = I am <strong>eating</strong>.",
      "For everything else Portuguese uses the simple present.",
      "E.g. (Eu) <strong>como</strong>. = I <strong>eat</strong>.",
      "The lessons on verb endings teach both.",
    ],
  },
  pronominal: {
    title: "What is a pronominal verb?",
    lines: [
      "You know it by the “-se” at the end of its infinitive.",
      "It needs a reflexive pronoun when you conjugate it: me, te, se or nos.",
      "Reflexive means that one does something to oneself.",
      "E.g. Lavar = To wash",
      "E.g. Lavar<strong>-se</strong> = To wash oneself",
      "Many verbs must have the pronoun; with others it is optional.",
      "So whenever an infinitive ends in “-se”, think of the pronoun.",
    ],
  },
  tenses: {
    Preterite: {
      title: "What is the preterite tense?",
      lines: [
        "In most cases the “pretérito perfeito” stands for two English tenses, the simple past and the present perfect.",
        "E.g. (Eu) <strong>aceitei</strong>. = I <strong>accepted</strong>.",
        "E.g. (Eu) <strong>aceitei</strong>. = I <strong>have accepted</strong>.",
        "Past tenses do not always translate directly. You see the closest English one.",
        "Use the preterite for what has happened and is over.",
      ],
    },
    Imperfect: {
      title: "What is the imperfect tense?",
      lines: [
        "It stands for what was going on in the past.",
        "E.g. (Eu) <strong>estava indo</strong> para a loja. = I <strong>was going</strong> to the store.",
        "It also stands for “used to”.",
        "E.g. (Eu) <strong>ia</strong> para a loja. = I <strong>used to go</strong> to the store.",
        "The translation may change a little with the rest of the sentence.",
      ],
    },
  },
  sharedVerbForms: {
    title: "Portuguese Conjugation with <strong>Você</strong> and <strong>Vocês</strong>",
    lines: [
      "<strong>Você</strong> is the usual “you” in Brazil.",
      "In Portugal the usual one among friends is <strong>tu</strong>.",
      "“O senhor” and “a senhora” are the very formal ones.",
      "<strong>Vocês</strong> is the “you” for several.",
      "Você has the form of ele and ela, not that of tu.",
      "Vocês has the form of eles and elas.",
      "This course repeats those forms in rows of their own to make them easier to learn.",
    ],
  },
};
