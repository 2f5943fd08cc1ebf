// What each grammar lesson must hold. Written once; the checker compares every lesson with it and
// `npm run check block/12 -- --expect` tells an author what to write.

/** The marked words of a section in lower case: one text for all examples, or how many examples mark which. */
export type Marks = string | Record<string, number>;

export interface SectionPlan {
  /** Given word for word; without it the title is the author's. */
  title?: [foreign: string, english: string];
  sideTitle?: { foreign?: string; english?: string };
  teaches?: string;
  examples: number;
  /** How many sentences of other lessons follow it. */
  extras?: number;
  /** Stands after their English in exercises: one for all, or one for each form of the word. */
  extraHint?: string | Record<string, string>;
  /** Number of lines of its narration. */
  narration?: 1 | 2;
  skipTitle?: true;
  /** The last marked part of the Spanish examples: what exercises ask. */
  marks?: Marks;
  english?: Marks;
  /** Marked parts per example, Spanish and English, where it is not one and one. */
  parts?: [foreign: number, english: number];
}

export interface ExamplePlan {
  /** Other lessons borrow this example for one of these words. */
  holds?: string;
  /** The last marked part, where the section's marks leave it open which example has which. */
  marks?: string;
  parts?: [foreign: number, english: number];
  /** An important note: its text, or `true` for any. */
  note?: string;
  /** The English ends in parentheses with a literal rendering, or with what these words say. */
  remark?: true | string;
  /** The English has words in parentheses inside the sentence. */
  aside?: true | string;
  /** How its exercise wording differs. */
  exercise?: "foreign" | "english" | "never asked";
  hint?: string;
  asks?: string;
  /** Same English as this example: [lesson, example]. */
  sameEnglishAs?: [lesson: number, example: number];
  other?: string;
}

export interface GrammarPlan {
  /** Number of paragraphs on the start panel. */
  intro?: number;
  closing?: true;
  exerciseNote?: string;
  sections: SectionPlan[];
  examples?: Record<number, ExamplePlan>;
  /** One of the examples holds one of these words. */
  somewhere?: string;
}

/** The same plan for examples `first` to `last`. */
function each(first: number, last: number, plan: ExamplePlan): Record<number, ExamplePlan> {
  return Object.fromEntries(Array.from({ length: last - first + 1 }, (_, index) => [first + index, plan]));
}

/** How most sentences of the verb lessons follow each other. */
const persons = "one example for each person, in order, pronoun and verb marked together";

/** Two sentences on what calls for the subjunctive. */
const subjunctive = (trigger: string): SectionPlan => ({
  teaches: `${trigger}: the trigger _green_ in both languages, then *que* and the subjunctive, in English *that* with subject and verb; the Spanish title is the initial of the English one, the side title spells them all`,
  examples: 2,
  narration: 1,
});

export const grammarCatalogue: Record<number, GrammarPlan> = {
  1: {
    intro: 5,
    exerciseNote: "El = The (masculine)<br>La = The (feminine)",
    sections: [
      {
        title: ["The A rule", "O to A"],
        sideTitle: { english: "" },
        teaches: "three adjectives and two short sentences, masculine / feminine, every changed ending marked",
        examples: 5,
        narration: 1,
        skipTitle: true,
        marks: "a",
        parts: [2, 0],
      },
      {
        title: ["Masculino", "Masculine"],
        teaches: "el + noun, its ending marked; exercises ask the article and show the ending as a clue",
        examples: 5,
        narration: 1,
        skipTitle: true,
        parts: [1, 0],
      },
      {
        title: ["Femenino", "Feminine"],
        teaches: "la + noun, its ending marked; exercises ask the article and show the ending as a clue",
        examples: 6,
        narration: 1,
        skipTitle: true,
        parts: [1, 0],
      },
      {
        title: ["Otros", "Other"],
        teaches: "endings of either gender: article + noun, masculine / feminine, the ending marked in both",
        examples: 6,
        narration: 1,
        skipTitle: true,
        marks: { ista: 3, ante: 2, iente: 1 },
        parts: [2, 0],
      },
    ],
    examples: {
      ...each(6, 10, { exercise: "foreign", asks: "El" }),
      ...each(11, 16, { exercise: "foreign", asks: "La" }),
      17: { exercise: "foreign", asks: "ista", other: "exercises ask the feminine form's ending" },
      18: { exercise: "foreign", asks: "ista", other: "exercises ask the feminine form's ending" },
      19: { exercise: "foreign", asks: "ante", other: "exercises ask the masculine form's ending" },
      20: { exercise: "foreign", asks: "ista", other: "exercises ask the masculine form's ending" },
      21: { exercise: "foreign", asks: "iente", other: "exercises ask the feminine form's ending" },
      22: { exercise: "foreign", asks: "ante", other: "exercises ask the masculine form's ending" },
    },
  },
  2: {
    closing: true,
    sections: [
      { title: ["El", "The (masculine)"], examples: 4, extras: 7, extraHint: "masculine", narration: 1, marks: "el", english: "the" },
      { title: ["La", "The (feminine)"], examples: 4, extras: 9, extraHint: "feminine", narration: 1, marks: "la", english: "the" },
      { title: ["Los", "The (masc. plural)"], examples: 4, extras: 14, extraHint: "masc. plural", narration: 1, marks: "los", english: "the" },
      { title: ["Las", "The (fem. plural)"], examples: 4, extras: 13, extraHint: "fem. plural", narration: 1, marks: "las", english: "the" },
    ],
  },
  3: {
    sections: [
      { title: ["Un", "A / An (masculine)"], examples: 4, extras: 14, extraHint: "masculine", narration: 1, marks: "un" },
      { title: ["Una", "A / An (feminine)"], examples: 4, extras: 13, extraHint: "feminine", narration: 1, marks: "una" },
      {
        title: ["Unos", "Some (masculine)"],
        teaches: "unos; its narration has a line for unos and one for unas",
        examples: 2,
        extras: 3,
        extraHint: "masculine",
        narration: 2,
        marks: "unos",
        english: "some",
      },
      { title: ["Unas", "Some (feminine)"], examples: 2, marks: "unas", english: "some" },
    ],
    examples: {
      4: { other: "a sentence; 1 to 3, 5 to 7 and 9 to 12 are article + noun" },
      8: { other: "a sentence" },
      12: { remark: "a plural ending" },
    },
  },
  4: {
    sections: [
      {
        teaches: "cause (because), between a statement and its reason",
        examples: 6,
        extras: 11,
        narration: 1,
        english: "because",
      },
      {
        teaches: "consequence, two words (therefore / so), after the comma that closes the cause",
        examples: 6,
        narration: 1,
        english: { therefore: 4, so: 2 },
      },
    ],
    examples: { ...each(7, 10, { other: "English: therefore" }), ...each(11, 12, { other: "English: so" }) },
  },
  5: {
    sections: [
      {
        teaches: "and, joining two names, adjectives, nouns or phrases",
        examples: 5,
        extras: 13,
        narration: 1,
        marks: "y",
        english: "and",
      },
      {
        teaches: "or, in questions that offer two choices (example 9: two questions in one text)",
        examples: 4,
        extras: 9,
        narration: 1,
        marks: "o",
        english: "or",
      },
      {
        teaches: "also / too / as well: title and narration name all three",
        examples: 4,
        extras: 8,
        narration: 1,
        marks: "también",
        english: { also: 3, too: 1 },
      },
    ],
    examples: { 12: { remark: true, other: "English: too" }, 13: { other: "también at the end" } },
  },
  6: {
    sections: [
      {
        teaches: "but, after the comma that closes the first clause",
        examples: 5,
        extras: 16,
        narration: 1,
        marks: "pero",
        english: "but",
      },
      {
        teaches: "except: the English title names two words (except / ...), the sentences mark both, joined by a slash",
        examples: 3,
        narration: 1,
      },
    ],
  },
  7: {
    sections: [
      {
        teaches: "if: 1 and 2 an indirect question after a verb, 3 to 5 an unreal condition that opens with Si (past subjunctive + conditional)",
        examples: 5,
        extras: 19,
        narration: 1,
        marks: "si",
        english: "if",
      },
    ],
  },
  9: {
    sections: [
      {
        teaches: "with, mid-sentence: company, means, manner, quality",
        examples: 6,
        extras: 19,
        narration: 1,
        marks: "con",
        english: "with",
      },
      {
        teaches: "without: 7 before an infinitive, 8 to 11 before a noun",
        examples: 5,
        extras: 7,
        narration: 1,
        marks: "sin",
        english: "without",
      },
    ],
    examples: {
      8: { aside: true },
      9: { holds: "su|sus", other: "su(s) = your" },
      10: { aside: true },
      11: { aside: true },
    },
  },
  10: {
    sections: [
      { title: ["Antes de", "Before"], examples: 4, extras: 8, narration: 1, marks: "antes de", english: "before" },
      {
        title: ["Enfrente de", "In front of"],
        examples: 4,
        extras: 1,
        narration: 1,
        marks: "enfrente de",
        english: "in front of",
      },
      { title: ["Después de", "After"], examples: 4, extras: 8, narration: 1, marks: "después de", english: "after" },
      {
        title: ["Detrás de", "Behind"],
        examples: 4,
        extras: 1,
        narration: 1,
        marks: { "detrás de": 3, "detrás del": 1 },
        english: "behind",
      },
    ],
    examples: {
      11: { note: "De + El = Del" },
      15: { marks: "detrás del", exercise: "foreign", asks: "detrás de" },
    },
    somewhere: "otros",
  },
  11: {
    sections: [
      { title: ["Para", "For"], examples: 4, extras: 19, narration: 1, marks: "para", english: "for" },
      { title: ["En", "In"], examples: 5, extras: 5, narration: 1, marks: "en", english: "in" },
      {
        title: ["En", "In (Inside)"],
        examples: 4,
        extras: 10,
        extraHint: "inside",
        narration: 1,
        skipTitle: true,
        marks: "en",
        english: "in",
      },
    ],
    examples: each(10, 13, { aside: "(inside)" }),
    somewhere: "estos|estas",
  },
  12: {
    sections: [
      { title: ["Más o menos", "Approximately"], examples: 4, extras: 5, narration: 1, marks: "más o menos" },
      {
        title: ["Alrededor", "At around"],
        teaches: "a point in time",
        examples: 4,
        narration: 1,
        marks: "alrededor",
      },
    ],
    examples: each(2, 3, { other: "a paraphrase, then the marked word in parentheses" }),
    somewhere: "cada",
  },
  14: {
    sections: [
      {
        title: ["Después", "Then"],
        teaches: "the next action of a sequence",
        examples: 4,
        narration: 1,
        marks: "después",
        english: "then",
      },
      {
        title: ["Luego", "Then (Later)"],
        teaches: "then in the sense of later",
        examples: 4,
        narration: 1,
        marks: "luego",
        english: "then",
      },
      {
        title: ["Entonces", "Then (Therefore)"],
        teaches: "therefore or so, often opening a question",
        examples: 4,
        extras: 7,
        narration: 1,
        marks: "entonces",
        english: "then",
      },
    ],
    examples: { 6: { holds: "y" }, 10: { holds: "con" } },
  },
  15: {
    sections: [
      {
        title: ["Cuando", "When"],
        teaches: "joins two clauses",
        examples: 5,
        extras: 18,
        narration: 1,
        marks: "cuando",
        english: "when",
      },
      {
        title: ["Que", "That"],
        teaches: "opens a clause; Spanish cannot leave it out where English can",
        examples: 5,
        extras: 15,
        narration: 1,
        marks: "que",
        english: "that",
      },
      {
        title: ["Qué", "What"],
        teaches: "exclamations",
        examples: 2,
        narration: 1,
        skipTitle: true,
        marks: "qué",
        english: "what",
      },
    ],
    examples: { 2: { exercise: "english" } },
  },
  16: {
    sections: [
      { title: ["Contra", "Against"], examples: 3, narration: 1, marks: "contra", english: "against" },
      {
        title: ["Entre", "Between"],
        teaches: "between two things",
        examples: 4,
        narration: 1,
        marks: "entre",
        english: "between",
      },
      {
        title: ["Entre", "Among"],
        teaches: "among a group",
        examples: 4,
        narration: 1,
        skipTitle: true,
        marks: { entre: 3, "en medio de": 1 },
        english: "among",
      },
      {
        title: ["Según", "According to"],
        examples: 3,
        narration: 1,
        marks: "según",
        english: "according to",
      },
    ],
    examples: { 9: { holds: "nosotros", other: "a preposition + nosotros" } },
  },
  18: {
    sections: [
      {
        title: ["Por", "By"],
        teaches: "agent, means, chance",
        examples: 4,
        extras: 2,
        narration: 1,
        marks: "por",
        english: "by",
      },
      {
        title: ["Por", "For"],
        teaches: "a length of time",
        examples: 2,
        extras: 10,
        narration: 1,
        skipTitle: true,
        marks: "por",
        english: "for",
      },
      {
        title: ["Por", "Expressions"],
        teaches: "set expressions, phrases or sentences",
        examples: 5,
        narration: 1,
        skipTitle: true,
        marks: "por",
        parts: [1, 0],
      },
    ],
    examples: { 3: { holds: "lo|la" }, ...each(7, 11, { exercise: "never asked" }) },
  },
  19: {
    sections: [
      {
        title: ["Sobre", "On"],
        teaches: "on top of",
        examples: 3,
        extras: 2,
        narration: 1,
        marks: "sobre",
        english: "on",
      },
      { title: ["En", "On"], teaches: "on a surface", examples: 3, extras: 11, narration: 1, marks: "en", english: "on" },
      {
        title: ["Debajo de", "Underneath"],
        examples: 5,
        extras: 1,
        narration: 1,
        marks: "debajo de",
        english: { underneath: 3, under: 2 },
      },
      {
        title: ["Al lado de", "Beside"],
        examples: 5,
        extras: 1,
        narration: 1,
        marks: "al lado de",
        english: "beside",
      },
    ],
    examples: {
      7: { note: "De + El = Del", exercise: "foreign", other: "...*debajo de*l ..., in exercises de*_l_" },
      13: { exercise: "foreign", other: "...*al lado de*l ..., in exercises de*_l_" },
      15: { exercise: "foreign", other: "...*al lado de*l ..., in exercises de*_l_" },
      16: { exercise: "foreign", other: "...*al lado de*l ..., in exercises de*_l_" },
    },
  },
  20: {
    sections: [
      {
        title: ["Desde", "Since / For"],
        teaches: "when an action began",
        examples: 3,
        extras: 3,
        narration: 1,
        marks: "desde",
        english: { since: 2, for: 1 },
      },
      {
        title: ["Durante", "For / While / During"],
        teaches: "a period of time",
        examples: 3,
        extras: 10,
        narration: 1,
        marks: "durante",
        english: { during: 2, for: 1 },
      },
    ],
  },
  22: {
    intro: 5,
    sections: [
      { title: ["De", "Of"], teaches: "belonging, contents, kind", examples: 6, extras: 18, marks: "de" },
      { title: ["De", "From"], teaches: "origin", examples: 3, extras: 10, marks: "de" },
      {
        title: ["Del", "Of the"],
        teaches: "de + el",
        examples: 3,
        extras: 8,
        narration: 1,
        skipTitle: true,
        marks: "del",
      },
    ],
  },
  23: {
    intro: 4,
    sections: [
      {
        title: ["A", "To"],
        teaches: "direction, recipient, before an infinitive",
        examples: 4,
        extras: 7,
        narration: 1,
        marks: "a",
      },
      {
        title: ["A", "At (Time)"],
        teaches: "clock time, age",
        examples: 3,
        extras: 5,
        narration: 1,
        skipTitle: true,
        marks: "a",
      },
      { title: ["Al", "To the"], teaches: "a + el", examples: 3, extras: 3, narration: 1, marks: "al" },
    ],
  },
  24: {
    intro: 3,
    sections: [
      {
        title: ["A", "Personal"],
        teaches: "the personal a before a person as object; English does not translate it",
        examples: 6,
        narration: 1,
        marks: "a",
        parts: [1, 0],
      },
      {
        title: ["A", "Indirect object"],
        examples: 4,
        narration: 1,
        skipTitle: true,
        marks: "a",
      },
    ],
    examples: {
      4: { holds: "su|sus", other: "su(s) = his or her" },
      5: { holds: "su|sus", other: "su(s) = his or her" },
      10: { holds: "su|sus", other: "su(s) = his or her" },
    },
  },
  26: {
    sections: [
      { title: ["Yo", "I"], examples: 4, extras: 10, narration: 1, marks: "yo", english: "i" },
      {
        title: ["Nosotros / Nosotras", "We"],
        sideTitle: { foreign: "Nosotros<br>Nosotras" },
        examples: 4,
        extras: 17,
        narration: 1,
        extraHint: { nosotros: "masculine", nosotras: "feminine" },
        marks: { nosotros: 2, nosotras: 2 },
        english: "we",
      },
    ],
    examples: { 6: { marks: "nosotras", other: "its English is also that of lesson 29, example 4" } },
  },
  27: {
    intro: 2,
    sections: [
      { title: ["Tú", "You (informal)"], examples: 4, extras: 16, extraHint: "informal", narration: 1, marks: "tú", english: "you" },
      { title: ["Usted", "You (formal)"], examples: 4, extras: 12, extraHint: "formal", narration: 1, marks: "usted", english: "you" },
      { title: ["Ustedes", "You (plural)"], examples: 3, extras: 19, extraHint: "plural", narration: 1, marks: "ustedes", english: "you" },
    ],
    examples: { 3: { hint: "Informal" }, ...each(6, 8, { hint: "Formal" }) },
  },
  28: {
    sections: [
      {
        title: ["Él / Ella", "He / She"],
        sideTitle: { foreign: "Él<br>Ella" },
        examples: 3,
        extras: 13,
        narration: 1,
        marks: { él: 1, ella: 2 },
      },
      {
        title: ["(Él / Ella)", "It"],
        sideTitle: { foreign: "(Él)<br>(Ella)" },
        teaches: "a thing named with its article (marked), then a second sentence about it without a subject word",
        examples: 4,
        narration: 1,
        skipTitle: true,
        parts: [1, 2],
      },
      {
        title: ["Ellos / Ellas", "They"],
        sideTitle: { foreign: "Ellos<br>Ellas" },
        examples: 4,
        extras: 17,
        narration: 1,
        extraHint: { ellos: "masculine", ellas: "feminine" },
        marks: { ellos: 3, ellas: 1 },
      },
    ],
    examples: {
      1: { marks: "él" },
      3: { marks: "ella", parts: [2, 2], other: "él and ella" },
      ...each(4, 7, { exercise: "never asked" }),
      8: { parts: [2, 2], marks: "ellos", other: "a plural noun phrase, then the pronoun that replaces it" },
      9: { parts: [2, 2], marks: "ellas", other: "a plural noun phrase, then the pronoun that replaces it" },
      10: { parts: [2, 2], marks: "ellos", other: "a plural noun phrase, then the pronoun that replaces it" },
    },
  },
  29: {
    sections: [
      {
        title: ["Se", "General"],
        teaches: "impersonal se in general statements and notices; the English marks nothing",
        examples: 5,
        narration: 1,
        marks: "se",
        parts: [1, 0],
      },
    ],
    examples: { 4: { exercise: "never asked", sameEnglishAs: [26, 6] }, 5: { holds: "cómo" } },
  },
  31: {
    intro: 4,
    sections: [
      { teaches: "mí, each after a different preposition", examples: 3, extras: 5, marks: "mí" },
      {
        teaches: "ti, all after the same preposition; English title ends in (informal)",
        examples: 3,
        extras: 4,
        extraHint: "informal",
        marks: "ti",
      },
      {
        teaches: "usted, each after a different preposition; English title ends in (formal); the narration says that these pronouns equal the subject pronouns but for mí and ti",
        examples: 3,
        extras: 5,
        extraHint: "formal",
        narration: 1,
        marks: "usted",
      },
      { teaches: "Él / Ella: two masculine, then three feminine", examples: 5, extras: 5, marks: { él: 2, ella: 3 } },
    ],
    examples: {
      2: { holds: "sin" },
      4: { hint: "Informal" },
      6: { hint: "Informal" },
      7: { hint: "Formal" },
      8: { holds: "sin", hint: "Formal" },
      9: { hint: "Formal" },
      10: { marks: "él" },
      11: { marks: "él" },
    },
  },
  32: {
    sections: [
      {
        teaches: "Nosotros / Nosotras, side title on two lines; all masculine, each after another preposition",
        examples: 3,
        extras: 4,
        extraHint: "masculine",
        marks: "nosotros",
      },
      {
        teaches: "ustedes, each after another preposition; English title ends in (plural)",
        examples: 4,
        extras: 1,
        extraHint: "plural",
        marks: "ustedes",
      },
      {
        teaches: "Ellos / Ellas, side title on two lines",
        examples: 4,
        extras: 1,
        marks: { ellos: 2, ellas: 2 },
      },
    ],
    examples: {
      4: { holds: "sin", exercise: "foreign", other: "in exercises (plural) stands after the Spanish" },
      ...each(5, 7, { exercise: "foreign", other: "in exercises (plural) stands after the Spanish" }),
      8: { marks: "ellas" },
      9: { marks: "ellos", holds: "con" },
      10: { marks: "ellos" },
      11: { marks: "ellas" },
    },
  },
  33: {
    sections: [
      {
        teaches: "conmigo; the narration has two lines: con + mí = conmigo, con + ti = contigo",
        examples: 3,
        extras: 2,
        narration: 2,
        marks: "conmigo",
        english: "with me",
      },
      { teaches: "contigo", examples: 3, extras: 3, marks: "contigo", english: "with you" },
    ],
  },
  35: {
    intro: 4,
    sections: [
      { teaches: "me", examples: 5, extras: 11, marks: "me", english: "me" },
      { teaches: "te", examples: 4, extras: 9, extraHint: "informal", marks: "te", english: "you" },
      { teaches: "nos", examples: 4, extras: 4, marks: "nos", english: "us" },
    ],
    examples: {
      2: { holds: "su|sus", other: "su(s) = their" },
      ...each(6, 9, { hint: "Informal" }),
    },
  },
  36: {
    intro: 4,
    sections: [
      {
        teaches: "Lo / La: the object named and marked, then the statement again with the pronoun",
        examples: 5,
        extras: 13,
        extraHint: { lo: "masculine", la: "feminine" },
        marks: { lo: 3, la: 2 },
        parts: [2, 2],
      },
      {
        teaches: "Los / Las: the object named and marked, then the statement again with the pronoun",
        examples: 5,
        extras: 5,
        extraHint: { los: "masculine", las: "feminine" },
        marks: { los: 4, las: 1 },
        parts: [2, 2],
      },
    ],
    examples: {
      2: { parts: [2, 3], marks: "lo", other: "the English marks the article and the noun apart" },
      3: { marks: "la" },
      5: { marks: "la" },
      7: {
        exercise: "foreign",
        other: "the noun ends in the letters of its pronoun (los ...los); in exercises it is _..._",
      },
      9: { marks: "las" },
    },
  },
  37: {
    intro: 5,
    sections: [
      {
        teaches: "le: the action with le and a + person, then again without the phrase; all three parts marked; the English marks to + person and to + pronoun",
        examples: 4,
        extras: 6,
        marks: "le",
        parts: [3, 2],
      },
      { teaches: "les, in the same way", examples: 4, extras: 3, marks: "les", parts: [3, 2] },
    ],
    examples: {
      1: { parts: [3, 3], exercise: "english", other: "*to* *her* apart; in exercises *to her* in one" },
      5: { parts: [3, 3], exercise: "english", other: "*to* *them* apart; in exercises *to them* in one" },
    },
  },
  39: {
    intro: 3,
    sections: [
      { teaches: "me", examples: 3, extras: 4, marks: "me" },
      { teaches: "te; English title ends in (informal)", examples: 3, extras: 9, extraHint: "informal", marks: "te" },
      { teaches: "nos", examples: 3, extras: 5, marks: "nos" },
      {
        teaches: "se, one example per subject: he, she, usted, ustedes, ellos, ellas; English title one word (it varies), English side title three lines",
        examples: 6,
        extras: 5,
        marks: "se",
      },
    ],
    examples: {
      ...each(1, 7, { aside: true }),
      ...each(8, 9, { remark: true }),
      10: { aside: true },
      ...each(11, 12, { remark: true }),
      14: { aside: true, holds: "su|sus", other: "su(s) = their" },
      15: { aside: true },
    },
    somewhere: "próximo",
  },

  40: {
    intro: 3,
    sections: [
      { teaches: "mi three times, then mis twice", examples: 5, extras: 17, extraHint: { mi: "singular", mis: "plural" }, narration: 2, marks: { mi: 3, mis: 2 }, english: "my" },
      { teaches: "tu three times, then tus twice; English title ends in (informal)", examples: 5, extras: 14, extraHint: { tu: "informal, singular", tus: "informal, plural" }, marks: { tu: 3, tus: 2 }, english: "your" },
      {
        teaches: "nuestro, nuestra, nuestros, nuestras in this order",
        examples: 4,
        extras: 12,
        extraHint: { nuestro: "masc. sing.", nuestra: "fem. sing.", nuestros: "masc. plural", nuestras: "fem. plural" },
        marks: { nuestro: 1, nuestra: 1, nuestros: 1, nuestras: 1 },
        english: "our",
      },
    ],
    examples: { 6: { hint: "Informal" }, 7: { hint: "Informal" }, 8: { holds: "tú" }, 9: { holds: "tú" }, 10: { hint: "Informal" } },
  },
  41: {
    intro: 2,
    sections: [
      { teaches: "his and her in turn: su twice, then sus twice", examples: 4, extras: 20, marks: { su: 2, sus: 2 }, english: { his: 2, her: 2 } },
      { teaches: "your: su twice, then sus twice; English side title ends in (plural / formal)", examples: 4, extras: 12, extraHint: "formal", skipTitle: true, marks: { su: 2, sus: 2 }, english: "your" },
      { teaches: "their: su, sus, su, su", examples: 4, extras: 9, skipTitle: true, marks: { su: 3, sus: 1 }, english: "their" },
    ],
    examples: { 5: { hint: "Formal" }, 6: { hint: "Plural" }, 7: { hint: "Formal" }, 8: { hint: "Formal" }, 10: { marks: "sus" } },
  },
  43: {
    intro: 4,
    sections: [
      { teaches: "mine; side title: the four forms with their articles, a line each", examples: 4, marks: { "el mío": 1, "la mía": 1, "es mío": 1, "son míos": 1 } },
      { teaches: "yours, in the same way; English title ends in (informal)", examples: 4, extras: 2, extraHint: "informal", marks: { "el tuyo": 1, "la tuya": 1, "son tuyos": 1, "es tuyo": 1 } },
      { teaches: "ours, in the same way", examples: 4, marks: { "el nuestro": 1, "es nuestra": 2, "son nuestras": 1 } },
      { teaches: "his, hers, yours, theirs, in the same way", examples: 4, marks: { "son suyas": 2, "es suya": 1, "es suyo": 1 } },
    ],
    examples: {
      ...each(3, 4, { exercise: "foreign", other: "exercises ask the pronoun alone: _es_ *mío*" }),
      ...each(5, 6, { hint: "Informal" }),
      7: { parts: [1, 2], exercise: "foreign", asks: "tuyos", hint: "Informal", other: "a question: *Are* these *yours*?" },
      8: { exercise: "foreign", asks: "tuyo", hint: "Informal" },
      ...each(10, 12, { exercise: "foreign", other: "exercises ask the pronoun alone" }),
      13: { exercise: "foreign", asks: "suyas", remark: "(owner unspecified)" },
      14: { parts: [1, 2], exercise: "foreign", asks: "suyas", remark: "(owner unspecified)", other: "a question" },
      15: { exercise: "foreign", asks: "suya", remark: "(owner unspecified)" },
      16: { exercise: "foreign", asks: "suyo", remark: "(owner unspecified)" },
    },
  },
  44: {
    intro: 2,
    sections: [
      { teaches: "De él / De ella, side title on two lines", examples: 4, marks: { "de él": 2, "de ella": 2 } },
      { teaches: "De usted / De ustedes, side title on two lines", examples: 4, marks: { "de usted": 3, "de ustedes": 1 } },
      { teaches: "De ellos / De ellas, side title on two lines; in the first three after an article that stands for a thing named before", examples: 4, marks: { "de ellos": 3, "de ellas": 1 } },
    ],
    examples: {
      ...each(1, 4, { remark: "the owner: (of him)" }),
      ...each(5, 7, { remark: "(of you)", exercise: "english", other: "in exercises (of you, formal)" }),
      8: { marks: "de ustedes", remark: "(of you)", exercise: "english", other: "in exercises (of you, plural)" },
      9: { holds: "nuestro|nuestra|nuestros|nuestras", remark: "(of them)" },
      10: { remark: "(of them)" },
      11: { holds: "nuestro|nuestra|nuestros|nuestras", remark: "(of them)" },
      12: { marks: "de ellas", remark: "(of them)", exercise: "english", other: "in exercises (of them, feminine)" },
    },
  },
  46: {
    intro: 2,
    sections: [
      { teaches: "este and esta in turn", examples: 4, extras: 15, extraHint: { este: "masculine", esta: "feminine" }, marks: { este: 2, esta: 2 }, english: "this" },
      { teaches: "ese twice, then esa twice", examples: 4, extras: 10, extraHint: { ese: "masculine", esa: "feminine" }, narration: 2, marks: { ese: 2, esa: 2 }, english: "that" },
      { teaches: "aquel, aquella, aquel, aquel; English title ends in (over there)", examples: 4, narration: 2, marks: { aquel: 3, aquella: 1 }, english: "that" },
    ],
    examples: { 5: { holds: "tuyo" }, ...each(9, 12, { aside: "(over there)" }) },
  },
  47: {
    intro: 2,
    sections: [
      { teaches: "estos twice, then estas twice", examples: 4, extras: 6, extraHint: { estos: "masculine", estas: "feminine" }, marks: { estos: 2, estas: 2 }, english: "these" },
      { teaches: "esos twice, then esas twice", examples: 4, extras: 2, extraHint: { esos: "masculine", esas: "feminine" }, marks: { esos: 2, esas: 2 }, english: "those" },
      { teaches: "aquellos, then aquellas twice; the English marks those and over there", examples: 3, marks: { aquellos: 1, aquellas: 2 }, parts: [1, 2] },
    ],
    examples: { ...each(9, 10, { aside: "(*over there*)" }) },
  },
  49: {
    intro: 4,
    sections: [
      { teaches: "esto", examples: 3, extras: 8, marks: "esto", english: "this" },
      { teaches: "eso", examples: 3, extras: 9, marks: "eso", english: "that" },
      { teaches: "aquello; English title ends in (over there)", examples: 2, marks: "aquello", english: "that over there" },
    ],
    examples: { 2: { holds: "quién" }, 7: { holds: "qué" } },
  },
  50: {
    intro: 5,
    sections: [
      {
        teaches: "the noun named first, then este, esta, estos, estas in its place",
        examples: 4,
        extras: 2,
        extraHint: { este: "masculine", estos: "masculine", esta: "feminine", estas: "feminine" },
        marks: { este: 1, esta: 1, estos: 1, estas: 1 },
      },
      { teaches: "ese, esa, esos, esas in the same way", examples: 4, extras: 1, extraHint: { ese: "masculine", esos: "masculine", esa: "feminine", esas: "feminine" }, marks: { ese: 1, esa: 1, esos: 1, esas: 1 } },
      { teaches: "aquel, aquella, aquellos, aquellas in the same way", examples: 4, marks: { aquel: 1, aquella: 1, aquellos: 1, aquellas: 1 } },
    ],
    examples: { ...each(9, 12, { aside: "(over there)" }) },
  },
  52: {
    sections: [
      { teaches: "a statement, then its negation with no before the verb", examples: 6, extras: 13, narration: 1, marks: "no" },
      { teaches: "a statement, then its negation with no before the object pronoun", examples: 3, extras: 5, narration: 1, skipTitle: true, marks: "no" },
    ],
  },
  53: {
    sections: [
      { teaches: "no", examples: 2, narration: 1, marks: "no" },
      { teaches: "todavía no; the English marks not and yet", examples: 3, extras: 2, marks: "todavía no", parts: [1, 2] },
      { teaches: "no ... nada, not at all", examples: 3, marks: "nada", parts: [2, 2] },
    ],
    examples: { ...each(3, 5, { exercise: "foreign", other: "exercises ask the adverb alone: *todavía* _no_" }) },
  },
  54: {
    sections: [
      { teaches: "no ... más", examples: 2, extras: 2, marks: "más", parts: [2, 2] },
      { teaches: "nunca", examples: 2, extras: 7, marks: "nunca", english: "never" },
      { teaches: "no ... nada, nothing", examples: 2, extras: 4, marks: "nada", parts: [2, 1] },
    ],
    examples: { 2: { parts: [2, 1], exercise: "english", other: "in exercises the English marks two parts, as in example 1" } },
  },

  56: {
    intro: 4,
    sections: [
      { teaches: "statements turned into questions by the voice alone, nothing marked; the title is one English word in both languages", examples: 4, narration: 1, skipTitle: true, parts: [0, 0] },
      { teaches: "a statement that ends in ¿verdad?, all marked; side title: the three tags, a line each", examples: 4, narration: 1, skipTitle: true, marks: { verdad: 3, "no es verdad": 1 }, english: "right" },
    ],
    examples: { ...each(1, 4, { exercise: "never asked" }), 8: { marks: "no es verdad" } },
  },
  57: {
    intro: 2,
    sections: [
      { teaches: "cuándo", examples: 4, extras: 7, marks: "cuándo", english: "when" },
      { teaches: "por qué", examples: 4, extras: 9, marks: "por qué", english: "why" },
      { teaches: "dónde", examples: 3, extras: 9, narration: 1, marks: "dónde", english: "where" },
      { teaches: "adónde, in one word; same English titles as the section before", examples: 3, extras: 4, narration: 1, marks: "adónde" },
    ],
    examples: { 12: { aside: "(To)", other: "the English marks *(To) where*" } },
  },
  58: {
    sections: [
      { teaches: "cuántos, cuántas; side title on two lines", examples: 2, extras: 6, extraHint: { cuántos: "masculine", cuántas: "feminine" }, narration: 2, marks: { cuántos: 1, cuántas: 1 }, english: "how many" },
      { teaches: "cuánta, cuánto; side title on two lines", examples: 2, extras: 5, extraHint: { cuánto: "masculine", cuánta: "feminine" }, narration: 2, marks: { cuánta: 1, cuánto: 1 }, english: "how much" },
      { teaches: "cómo", examples: 5, extras: 7, marks: "cómo", english: "how" },
      { teaches: "exceptions: English questions with how that Spanish asks without cómo; title How, Exceptions", examples: 4, narration: 1, skipTitle: true, english: "how", parts: [0, 1] },
    ],
    examples: { 3: { marks: "cuánta" }, ...each(10, 13, { exercise: "never asked", remark: true }) },
  },
  60: {
    sections: [
      { teaches: "quién in four, then quiénes; side title on two lines", examples: 6, extras: 2, narration: 2, marks: { quién: 4, quiénes: 2 }, english: "who" },
      { teaches: "preposition + quién, marked together; the English marks whom and the preposition at the end", examples: 4, extras: 1, narration: 1, skipTitle: true, parts: [1, 2] },
    ],
    examples: { 5: { marks: "quiénes", holds: "nuestro|nuestra|nuestros|nuestras|mi|mis|tu|tus" }, ...each(7, 10, { exercise: "foreign", other: "exercises ask the pronoun alone: _con_ *quién*" }) },
  },
  61: {
    intro: 4,
    sections: [
      { teaches: "qué; the last with a preposition, marked together", examples: 5, extras: 13 },
      { teaches: "cuál with es in three and a past form in one, marked together; English title ends in (singular)", examples: 4, extras: 6, extraHint: "singular", narration: 2 },
      { teaches: "cuáles son, marked together; English title ends in (plural)", examples: 3, extras: 2, extraHint: "plural", marks: "cuáles son", english: "what are" },
    ],
    examples: {
      ...each(1, 4, { marks: "qué" }),
      5: { parts: [1, 2], exercise: "foreign", asks: "qué", other: "the English marks what and the preposition at the end" },
      ...each(6, 9, { exercise: "foreign", other: "exercises ask the pronoun alone: *Cuál* _es_" }),
      ...each(10, 12, { exercise: "foreign", other: "exercises ask the pronoun alone" }),
    },
  },
  62: {
    intro: 2,
    sections: [
      { teaches: "cuál in place of a noun", examples: 3, marks: "cuál", english: "which one" },
      { teaches: "cuáles in place of a noun", examples: 3, marks: "cuáles", english: "which ones" },
    ],
  },
  64: {
    sections: [
      { teaches: "hay: there is in two, there are in two", examples: 4, extras: 15, narration: 1, marks: "hay", english: { "there's": 2, "there are": 2 } },
      { teaches: "no hay; in two the English mark ends inside a word: *There is*n't", examples: 4, extras: 6, marks: "no hay" },
      { teaches: "hay in questions", examples: 4, extras: 4, narration: 1, marks: "hay", english: { "is there": 2, "are there": 2 } },
      { teaches: "other tenses: había, then habrá; the foreign side title adds (haber)", examples: 4, extras: 3, narration: 1, skipTitle: true, marks: { había: 2, habrá: 2 } },
    ],
  },
  65: {
    intro: 3,
    sections: [
      { teaches: "it's, that's: es in three, está in one", examples: 4, extras: 9, marks: { es: 3, está: 1 } },
      { teaches: "no es", examples: 4, extras: 5, marks: "no es" },
      { teaches: "questions: es in three, está in one", examples: 4, extras: 4, narration: 1, marks: { es: 3, está: 1 } },
      { teaches: "other tenses: era, then será", examples: 4, narration: 1, skipTitle: true, marks: { era: 2, será: 2 } },
    ],
  },
  66: {
    intro: 3,
    sections: [
      { teaches: "más ... que", examples: 4, marks: { que: 3, "más que": 1 }, parts: [2, 1] },
      { teaches: "menos ... que, in English not as ... as", examples: 4, marks: "que", parts: [2, 2] },
      { teaches: "tan ... como", examples: 2, marks: "como", parts: [2, 2] },
      { teaches: "tanto, tanta ... como", examples: 2, narration: 2, marks: "como", parts: [2, 2] },
    ],
    examples: {
      1: { exercise: "foreign", asks: "más", aside: true },
      2: { parts: [1, 1], marks: "más que", exercise: "foreign", asks: "más" },
      3: { exercise: "foreign", asks: "más", aside: true },
      4: { exercise: "foreign", asks: "más" },
      ...each(5, 8, { exercise: "foreign", asks: "menos" }),
      ...each(9, 10, { exercise: "foreign", asks: "tan" }),
      11: { exercise: "foreign", other: "exercises ask the first word" },
      12: { exercise: "foreign", asks: "como" },
    },
  },
  67: {
    sections: [
      { teaches: "mejor que, marked together but in the first", examples: 4 },
      { teaches: "peor que, marked together but in the last", examples: 4 },
    ],
    examples: {
      1: { parts: [2, 2], exercise: "foreign", asks: "mejor" },
      ...each(2, 4, { marks: "mejor que", exercise: "foreign", asks: "mejor" }),
      ...each(5, 7, { marks: "peor que", exercise: "foreign", asks: "peor" }),
      8: { parts: [2, 2], exercise: "foreign", asks: "peor" },
    },
  },
  68: {
    intro: 2,
    sections: [
      { teaches: "el más, la más, los más, las más; all four on the side title", examples: 3 },
      { teaches: "el menos and its forms", examples: 3 },
      { teaches: "el mejor and its forms", examples: 3 },
      { teaches: "el peor and its forms", examples: 3 },
    ],
    examples: { 3: { parts: [2, 1], marks: "más" }, 5: { parts: [2, 1], marks: "menos" }, 8: { holds: "su|sus" } },
  },

  70: {
    sections: [{ teaches: "a verb or expression, then the marked infinitive; English: to + verb in four, the -ing form in two", examples: 6, narration: 1, skipTitle: true }],
  },
  71: {
    sections: [
      { teaches: `the present: ${persons}`, examples: 6, narration: 1, skipTitle: true },
      { teaches: `estar + gerund: ${persons}`, examples: 6, narration: 1, skipTitle: true },
    ],
    examples: { 2: { parts: [2, 2], other: "an adverb stands between pronoun and verb" }, ...each(7, 12, { aside: true, other: "English: (now) or the like before the period" }) },
  },
  72: {
    intro: 3,
    sections: [{ teaches: `the preterite: ${persons}; the fifth and last example has a noun for its subject`, examples: 5, narration: 1, skipTitle: true }],
  },
  73: {
    intro: 2,
    sections: [
      { teaches: `the imperfect as was / were -ing: ${persons}`, examples: 6, skipTitle: true },
      { teaches: "the imperfect as used to: the same persons, and the same verbs but one", examples: 6, narration: 1, skipTitle: true },
    ],
    examples: { 8: { aside: true, other: "opens with an adverb, in parentheses in the English" } },
  },
  74: {
    intro: 3,
    sections: [{ teaches: `acabar de + infinitive, in English just: first the bare words, then ${persons}`, examples: 7, skipTitle: true }],
    examples: { 1: { marks: "acabar de" } },
  },
  75: {
    intro: 2,
    sections: [{ teaches: `ir a + infinitive: first the bare words, their English in lower case, then ${persons}; the English side title begins in lower case`, examples: 7, skipTitle: true }],
    examples: { 1: { marks: "ir a" } },
  },
  76: {
    sections: [{ teaches: `the future: ${persons}; the narration ends in a formula in parentheses`, examples: 6, narration: 1, skipTitle: true }],
    examples: { 2: { other: "te takes the place of tú" } },
  },
  77: {
    intro: 2,
    sections: [{ teaches: "an if-clause, then the marked conditional: the verb alone in four, with a pronoun in two", examples: 6, skipTitle: true }],
  },
  78: {
    intro: 4,
    sections: [
      {
        teaches: `estar + gerund: ${persons}; the pronoun in parentheses, (Yo) *estoy leyendo*, but marked with the verb in the last; the title is the English name of the tense on two lines`,
        examples: 6,
        skipTitle: true,
      },
    ],
  },
  79: {
    intro: 5,
    sections: [{ teaches: `haber + participle: ${persons}; the pronoun in parentheses, but marked with the verb in the third; the title is the English name of the tense on two lines`, examples: 6, skipTitle: true }],
    examples: { 4: { parts: [1, 2], other: "an adverb between pronoun and verb: (Nosotros) ya *hemos comido*, *We have* already *eaten*" } },
  },
  80: {
    intro: 9,
    sections: [...["wishes", "emotions", "impersonal expressions", "recommendations", "doubt or denial"].map((trigger): SectionPlan => ({ ...subjunctive(trigger), skipTitle: true })), subjunctive("ojalá")],
    examples: {
      ...Object.fromEntries([1, 3, 4, 7, 9, 10].map((example) => [example, { parts: [2, 1], other: "the pronoun in parentheses: *que* (tú) *vengas*" }])),
      ...each(11, 12, { aside: true, other: "English: (that) inside the mark" }),
    },
  },
  81: {
    intro: 4,
    sections: [{ teaches: "two commands, two with no, a greeting with one command twice, a command with its pronoun; the title is the English name of the mood on two lines", examples: 6, skipTitle: true }],
    examples: { 5: { parts: [2, 2] }, 6: { note: "The command and its pronoun are written as one word." } },
  },

  82: {
    sections: [
      { teaches: "sobre, on the subject of", examples: 3, marks: "sobre", english: "about" },
      { teaches: "casi", examples: 3, extras: 2, marks: "casi", english: "almost" },
      { teaches: "incluso, before a condition or a surprising case", examples: 3, marks: "incluso", english: "even" },
      {
        teaches: "aun, in comparisons and before a gerund; the Spanish title ends in a remark about the accent, the narration says that it can stand for incluso",
        examples: 3,
        narration: 1,
        marks: "aun",
        english: "even",
      },
      { teaches: "aún; the Spanish title ends in a remark about the accent", examples: 3, extras: 1, narration: 1, marks: "aún", english: "still" },
    ],
    examples: { 7: { exercise: "english", other: "a shorter wording in exercises" } },
  },
  83: {
    sections: [
      { teaches: "alguna vez, in questions; the English side title ends in a gloss in parentheses: at least once", examples: 3, marks: "alguna vez", english: "ever" },
      { teaches: "sin embargo, which opens a second sentence", examples: 3, marks: "sin embargo", english: "however" },
      { teaches: "por supuesto, as a reply or at the head of a sentence", examples: 3, extras: 5, marks: "por supuesto", english: "of course" },
      { teaches: "más, after algo and nada", examples: 3, extras: 4, marks: "más", english: "else" },
      { teaches: "listo, listos; titles Listo(s) / Lista(s) and Listo\nLista", examples: 3, extras: 4, english: "ready" },
    ],
    examples: each(1, 2, { aside: true, other: "the gloss of the title after the marked word" }),
  },
  84: {
    sections: [
      { teaches: "tampoco; the English side title ends in a gloss in parentheses", examples: 4, marks: "tampoco", english: "either", parts: [1, 2] },
      { teaches: "cada; the English side title is Each / Every", examples: 3, extras: 5, marks: "cada" },
      { teaches: "todo in two, todos; titles with all four forms", examples: 3, extras: 12, marks: { todo: 2, todos: 1 }, english: "all" },
      { teaches: "muchos; titles with muchas", examples: 3, extras: 6, marks: "muchos", english: "many" },
      { teaches: "ambos; titles with ambas", examples: 3, marks: "ambos", english: "both" },
    ],
  },
  86: {
    sections: [
      { teaches: "pocas, after muy; titles with pocos", examples: 3, marks: "pocas", english: "few" },
      { teaches: "algunos in two, algunas", examples: 3, extras: 5, marks: { algunos: 2, algunas: 1 } },
      { teaches: "otros in two, otra; titles with all four forms", examples: 3, extras: 7, marks: { otros: 2, otra: 1 }, english: "other" },
      { teaches: "cualquier cosa", examples: 3, extras: 1, marks: "cualquier cosa", english: "anything" },
      { teaches: "cualquier parte", examples: 2, marks: "cualquier parte", english: "anywhere" },
      { teaches: "cualquiera", examples: 3, marks: "cualquiera", english: "anyone" },
    ],
    examples: { 10: { aside: true } },
  },
  87: {
    sections: [
      { teaches: "propia in two, propios; titles with all four forms", examples: 3, extras: 1, marks: { propia: 2, propios: 1 }, english: "own" },
      { teaches: "correcta; titles with all four forms", examples: 2, extras: 3, marks: "correcta", english: "right" },
      { teaches: "equivocada of a thing, equivocado of a person or thing in two; titles with all four forms", examples: 3, marks: { equivocada: 1, equivocado: 2 }, english: "wrong" },
      { teaches: "próximo with a time: next Monday; titles with all four forms", examples: 2, extras: 7, marks: "próximo", english: "next" },
      { teaches: "siguiente, what follows in a line or rank; the English side title ends in a gloss in parentheses", examples: 2, narration: 1, marks: "siguiente", english: "next" },
    ],
  },
  89: {
    intro: 4,
    sections: [
      { teaches: "ito for words in o: Gat*o* / Gat*ito*", examples: 4, narration: 1, skipTitle: true, marks: "ito", parts: [2, 0] },
      { teaches: "ita for words in a", examples: 3, narration: 1, skipTitle: true, marks: "ita", parts: [2, 0] },
      { teaches: "cito, cita for words in é, n, e and r", examples: 4, narration: 1, skipTitle: true, marks: { cito: 3, cita: 1 }, parts: [2, 0] },
      { teaches: "ísimo; the last is a courtesy phrase; titles with ísima and the plural", examples: 6, narration: 1, skipTitle: true, marks: { ísimo: 4, ísima: 1, ísimas: 1 }, english: "very", parts: [2, 1] },
    ],
    examples: { 2: { remark: "a gloss" }, 6: { remark: "a gloss" }, 17: { marks: "ísimas" } },
  },
};
