import type { SpanishTableTense } from "./spanish-tenses.ts";
import type { TaughtVerb } from "./taught-verb.ts";

interface KeyLesson {
  verb: TaughtVerb;
  tenses: string;
  /** English in the lesson's title, if it differs from the verb's usual English. */
  gloss?: string;
  /** Subjects of the sentences, by tense. */
  persons: Partial<Record<SpanishTableTense, string>>;
  more: string;
  /**
   * Subjects for additional wrong choices, such as "Yo": the compiler adds the verb forms. Only for lessons with too
   * few sentences.
   */
  decoys?: string;
  englishByTense?: TaughtVerb["englishByTense"];
}

const present = "Yo Yo Tú Tú Usted Él Ella Nosotros Nosotros Ustedes Ustedes Ellos Ellas";

const estar: TaughtVerb = {
  infinitive: "Estar",
  english: "be",
  regularity: "highly irregular",
  englishByTense: { preterite: "was", imperfect: "was" },
};
const ser: TaughtVerb = { ...estar, infinitive: "Ser", stem: "(none)", unmarkedStart: "" };
const tener: TaughtVerb = {
  infinitive: "Tener",
  english: "have",
  regularity: "highly irregular",
  stem: "t",
  englishByTense: { imperfect: "had" },
};
const ir: TaughtVerb = {
  infinitive: "Ir",
  english: "go",
  regularity: "highly irregular",
  stem: "(none)",
  unmarkedStart: "",
};
const querer: TaughtVerb = {
  infinitive: "Querer",
  english: "want",
  regularity: "highly irregular",
  stem: "(none)",
  unmarkedStart: "qu",
  englishByTense: { imperfect: "wanted" },
};
const poder: TaughtVerb = {
  infinitive: "Poder",
  english: "be able to",
  regularity: "highly irregular",
  stem: "p",
  englishByTense: { present: "can", imperfect: "could", conditional: "could" },
};
const tenerQue: TaughtVerb = {
  ...tener,
  infinitive: "Tener que",
  english: "have to",
  englishByTense: { imperfect: "was supposed to" },
};
const deber: TaughtVerb = {
  infinitive: "Deber",
  english: "should",
  regularity: "regular",
  englishByTense: {
    present: "should",
    preterite: "had to",
    imperfect: "had to",
    future: "will have to",
    conditional: "should",
  },
};
const haber: TaughtVerb = {
  infinitive: "Haber",
  english: "have",
  regularity: "highly irregular",
  stem: "h",
  unmarkedStart: "h ha hab",
  englishByTense: { preterite: "had", imperfect: "had" },
};

export const keyVerbLessons: Record<number, KeyLesson> = {
  1: { verb: estar, tenses: "Present", persons: { present }, more: "Yo Tú Él Nosotros Ustedes Ellos" },
  2: {
    verb: estar,
    tenses: "Past",
    persons: { preterite: "Ustedes Él Ellas", imperfect: "Yo Él Tú" },
    more: "Ella Ellos Ellos Yo",
    englishByTense: { preterite: "have been" },
  },
  3: {
    verb: estar,
    tenses: "Future / Conditional",
    persons: { future: "Tú Ella Nosotros", conditional: "Yo Ella Nosotros" },
    more: "Tú Él Tú Nosotros",
  },
  4: { verb: ser, tenses: "Present", persons: { present }, more: "Yo Tú Ella Nosotros Ustedes Ellos" },
  5: {
    verb: ser,
    tenses: "Past",
    persons: { preterite: "Yo Él Nosotros", imperfect: "Yo Ellos Ustedes" },
    more: "Yo Nosotros Yo Ustedes",
    englishByTense: { preterite: "have been" },
  },
  6: {
    verb: ser,
    tenses: "Future / Conditional",
    persons: { future: "Yo Él Ustedes", conditional: "Tú Ella Ustedes" },
    more: "Ella Ustedes Tú Ustedes",
  },
  7: { verb: tener, tenses: "Present", persons: { present }, more: "Yo Tú Él Nosotros Ustedes Ellos" },
  8: {
    verb: tener,
    tenses: "Past",
    persons: { preterite: "Yo Él Nosotros", imperfect: "Yo Nosotros Él" },
    more: "Yo Nosotros Yo Ella",
    englishByTense: { preterite: "got" },
  },
  9: {
    verb: tener,
    tenses: "Future / Conditional",
    persons: { future: "Yo Tú Ustedes", conditional: "Yo Tú Ustedes" },
    more: "Ustedes Tú Yo Ustedes",
  },
  10: {
    verb: ir,
    tenses: "Present",
    persons: { present },
    more: "Yo Tú Él Nosotros Ustedes Ellos",
    englishByTense: { present: "go / am going" },
  },
  11: {
    verb: ir,
    tenses: "Past",
    persons: { preterite: "Yo Nosotros Ellos", imperfect: "Yo Ellos Nosotros" },
    more: "Yo Ella Tú Nosotros",
  },
  12: {
    verb: ir,
    tenses: "Future / Conditional",
    persons: { future: "Nosotros Ella Yo", conditional: "Tú Yo Nosotras" },
    more: "Tú Ellos Yo Ella",
  },
  13: {
    verb: querer,
    tenses: "Present",
    persons: { present },
    more: "Yo Tú Él Nosotros Ustedes Ellos",
  },
  14: {
    verb: querer,
    tenses: "Past",
    persons: { preterite: "Ellos Ella Yo", imperfect: "Ella Yo Ellos" },
    more: "Yo Tú Ella Nosotros",
    englishByTense: { preterite: "have wanted" },
  },
  15: {
    verb: querer,
    tenses: "Future",
    persons: { future: "Tú Ustedes Yo" },
    more: "Usted Tú",
    decoys: "Ellos Él Ella",
  },
  16: {
    verb: poder,
    tenses: "Present",
    gloss: "Can / To be able to",
    persons: { present },
    more: "Yo Tú Ella Nosotros Ustedes Ellas",
  },
  17: {
    verb: poder,
    tenses: "Past",
    persons: { preterite: "Yo Él Nosotras", imperfect: "Yo Él Nosotros" },
    more: "Ella Nosotros Nosotros Yo",
  },
  18: {
    verb: poder,
    tenses: "Future / Conditional",
    persons: { future: "Yo Él Ellas", conditional: "Yo Ella Ellos" },
    more: "Yo Ellas Ella Ellos",
  },
  19: {
    verb: tenerQue,
    tenses: "Present",
    persons: { present },
    more: "Yo Tú Él Nosotros Ustedes Ellas",
  },
  20: {
    verb: tenerQue,
    tenses: "Past",
    persons: { preterite: "Yo Él Tú", imperfect: "Yo Él Tú" },
    more: "Él Yo Él Tú",
  },
  21: {
    verb: tenerQue,
    tenses: "Future",
    persons: { future: "Yo Tú Él Nosotros Ustedes Ellos" },
    more: "Nosotros Yo Tú Ella",
  },
  22: {
    verb: deber,
    tenses: "Conditional",
    gloss: "Should",
    persons: { conditional: "Yo Tú Ella Nosotros Ustedes Ellos" },
    more: "Tú Ella Ustedes Yo",
  },
  167: {
    verb: haber,
    tenses: "Present",
    gloss: "To have - Auxiliary",
    persons: { present },
    more: "Yo Tú Ella Nosotras Ustedes Ellos",
  },
  168: {
    verb: haber,
    tenses: "Past",
    gloss: "To have - Auxiliary",
    persons: { imperfect: "Yo Tú Ella Nosotros Ustedes Ellos" },
    more: "Yo Tú Él Ellos",
  },
  169: {
    verb: haber,
    tenses: "Future / Conditional",
    gloss: "To have - Auxiliary",
    persons: { future: "Yo Tú Nosotros", conditional: "Yo Ellos Ustedes" },
    more: "Yo Tú Yo Él",
  },
};
