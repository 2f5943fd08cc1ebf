import type { VerbFacts } from "../../../course/records.ts";
import type { Explanation } from "../../lesson/explanation.tsx";

// What the lesson explains about its verb and its grammar.

const unexplained = "This verb has an irregular conjugation pattern, please take more time to learn it.";

export function aboutType({ regularity, verbClass, irregularity }: VerbFacts): Explanation {
  const three = "Spanish has three main types of verbs: AR, ER and IR, after the end of their infinitive.";
  const regularRule = "Regular verbs follow the regular rules of conjugation.";
  const lines = {
    Regular: [
      regularRule,
      `The endings are the same for every regular ${verbClass} verb.`,
      "Learn these endings, and you can conjugate hundreds of verbs.",
    ],
    Irregular: [`${regularRule} They share the endings of their type.`, irregularity ?? unexplained],
    "Highly Irregular": [
      "Highly irregular verbs are the hardest ones.",
      "They follow no regular rules, and little of their stem stays the same.",
      "You have to learn them form by form, but there are very few.",
      "This course covers most of them.",
    ],
  }[regularity === "Slightly Irregular" ? "Irregular" : regularity];
  return { title: `${regularity} ${verbClass} verb`, lines: [three, ...lines] };
}

export function aboutStem({ stem }: VerbFacts): Explanation {
  return {
    title: "What is the stem of a verb?",
    lines: [
      "The stem is the part of the verb that never changes in the conjugation.",
      "With the regular endings, the stem is all you need to conjugate a verb.",
      ...(stem === "(none)"
        ? ["This verb is one of the very few without a repeating stem."]
        : ["In the conjugation the stem is blue.", "The endings are <strong>red</strong>."]),
    ],
  };
}

export const aboutParticiple: Explanation = {
  title: "What is the Present Participle?",
  lines: [
    "With it you say that something is happening right now: the present progressive.",
    "In English it is the -ING form, and the construction is the same.",
    "E.g. Estar + <strong>comiendo</strong> = To be + <strong>eating</strong>",
    "E.g. (Yo) estoy <strong>comiendo</strong>. = I am <strong>eating</strong>.",
    "For everything else Spanish uses the simple present.",
    "E.g. (Yo) <strong>como</strong>. = I <strong>eat</strong>.",
    "The lessons on verb endings teach both.",
  ],
};

export const aboutPronominal: Explanation = {
  title: "What is a pronominal verb?",
  lines: [
    "You know it by the “se” at the end of its infinitive.",
    "It needs a reflexive pronoun in front of it: me, te, se or nos.",
    "Reflexive means that one does something to oneself.",
    "E.g. Lavar = To wash",
    "E.g. Lavar<strong>se</strong> = To wash oneself",
    "Many verbs must have the pronoun; with others it is optional.",
    "So whenever an infinitive ends in “se”, think of the pronoun.",
  ],
};

const aboutPreterite: Explanation = {
  title: "What is the preterite tense?",
  lines: [
    "In most cases it stands for two English tenses, the simple past and the present perfect.",
    "E.g. (Yo) <strong>acepté</strong>. = I <strong>accepted</strong>.",
    "E.g. (Yo) <strong>acepté</strong>. = I <strong>have accepted</strong>.",
    "Past tenses do not always translate directly. You see the closest English one.",
    "Use the preterite for what has happened and is over.",
  ],
};

const aboutImperfect: Explanation = {
  title: "What is the imperfect tense?",
  lines: [
    "It stands for what was going on in the past.",
    "E.g. (Yo) <strong>iba</strong> a la tienda. = I <strong>was going</strong> to the store.",
    "It also stands for “used to”.",
    "E.g. (Yo) <strong>iba</strong> a la tienda. = I <strong>used to go</strong> to the store.",
    "The translation may change a little with the rest of the sentence.",
  ],
};

/** The help beside the tables of the past. */
export const aboutTense: Record<string, Explanation> = {
  Preterite: aboutPreterite,
  Imperfect: aboutImperfect,
};

export const proWarning =
  "Note: Spanish subject pronouns are often omitted. However, to facilitate learning, Spanish subject pronouns are used more in this course than they would be used in real life.";
