// The order of the grammar lessons. From it come their titles, their kinds and their exercise pages.

export interface Category {
  title: [foreign: string, english: string];
  /**
   * First and last lesson of each group. The number after a group is its exercise page.
   * Titles count the lessons through all groups, and the exercise pages where there are several.
   */
  groups: [first: number, last: number][];
  /** The English title of each group, where it tells them apart. */
  englishTitles?: string[];
}

export const categories: Category[] = [
  {
    title: ["Conectores básicos", "Basic connection words"],
    groups: [
      [4, 7],
      [9, 12],
    ],
  },
  {
    title: ["Conectores intermedios", "Intermediate connection words"],
    groups: [
      [14, 16],
      [18, 20],
    ],
  },
  { title: ["Conectores complejos", "Complex connection words"], groups: [[22, 24]] },
  { title: ["Los pronombres personales", "Subject personal pronouns"], groups: [[26, 29]] },
  { title: ["Los pronombres preposicionales", "Prepositional Pronouns"], groups: [[31, 33]] },
  { title: ["Los pronombres de objeto", "Object Personal Pronouns"], groups: [[35, 37]] },
  { title: ["Los adjetivos posesivos", "Possessive adjectives"], groups: [[40, 41]] },
  { title: ["Los pronombres posesivos", "Possessive pronouns"], groups: [[43, 44]] },
  { title: ["Los adjetivos demostrativos", "Demonstrative adjectives"], groups: [[46, 47]] },
  { title: ["Los pronombres demostrativos", "Demonstrative pronouns"], groups: [[49, 50]] },
  { title: ["Las negaciones", "Negations"], groups: [[52, 54]] },
  { title: ["Los adverbios interrogativos", "Interrogative adverbs"], groups: [[57, 58]] },
  { title: ["Los pronombres interrogativos", "Interrogative pronouns"], groups: [[60, 62]] },
  { title: ["La comparación", "Comparison"], groups: [[66, 68]] },
  {
    title: ["Otras palabras importantes", "More Important Words"],
    groups: [
      [82, 84],
      [86, 87],
    ],
    englishTitles: ["More Important Words - Part 1", "More Important Words - Part 2"],
  },
];

/** Lessons that are only presented: no exercise asks them. */
export const lessonsWithoutExercises: Record<number, [foreign: string, english: string]> = {
  56: ["La pregunta sí/no", "The yes/no question"],
  70: ["Los verbos: El infinitivo", "Verbs: The infinitive"],
  71: ["Los verbos: El presente", "Verbs: The present tense"],
  72: ["Los verbos: El pretérito", "Verbs: The preterite"],
  73: ["Los verbos: El imperfecto", "Verbs: Past imperfect"],
  74: ["Los verbos: El pasado reciente", "Verbs: The recent past"],
  75: ["Los verbos: El futuro inmediato", "Verbs: The immediate future"],
  76: ["Los verbos: El futuro simple", "Verbs: Simple Future"],
  77: ["Los verbos: El condicional", "Verbs: The conditional"],
  78: ["Los verbos: El presente progresivo", "Verbs: Present progressive"],
  79: ["Los verbos: El pretérito perfecto compuesto", "Verbs: Present perfect"],
  80: ["Los verbos: El subjuntivo", "Verbs: Subjunctive"],
  81: ["Los verbos: El imperativo", "Verbs: Imperative"],
};

/** Lessons that stand alone and have exercises of their own. */
export const singleLessons: Record<number, [foreign: string, english: string]> = {
  1: ["El género", "The gender"],
  2: ["Los artículos definidos", "Definite articles"],
  3: ["Los artículos indefinidos", "Indefinite articles"],
  39: ["Los pronombres reflexivos", "Reflexive Pronouns"],
  64: ["Hay", "There is / There are"],
  65: ["Es, Está ", "It's / That's"],
  89: ["Los diminutivos y superlativos", "Diminutives & Superlatives"],
};
