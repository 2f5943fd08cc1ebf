// Explains why individual verbs are irregular. Letters in [brackets] are highlighted.

interface Irregularity {
  text: string;
  example?: string;
  lessons: number[];
}

const stemBecomesUe = "The [o] of the stem changes to [ue] in some forms.";
const stemBecomesIe = "In the present tense the [e] of the stem changes to [ie], except with [nosotros].";
const zBecomesC = "Like every verb that ends in [-zar], it changes its [z] to [c] before [e].";
const gBecomesGu = "Like every verb that ends in [-gar], it writes [gu] instead of [g] before [e], to keep the hard sound.";

export const irregularityExplanations: Irregularity[] = [
  { lessons: [26], text: gBecomesGu, example: "(yo) llegué" },
  { lessons: [76], text: gBecomesGu, example: "(yo) pagué" },
  { lessons: [27], text: "The [e] of the stem changes to [i] in some forms.", example: "(yo) pido" },
  {
    lessons: [32],
    text: "The [g] of the stem changes to [j] before [a] and [o], so that it sounds the same.",
    example: "(yo) escojo",
  },
  { lessons: [33], text: stemBecomesIe, example: "(yo) cierro" },
  { lessons: [70], text: stemBecomesIe, example: "(yo) pierdo" },
  { lessons: [89], text: stemBecomesIe, example: "(yo) me siento" },
  { lessons: [101], text: stemBecomesIe, example: "(yo) pienso" },
  { lessons: [109], text: stemBecomesIe, example: "(yo) me despierto" },
  { lessons: [39], text: stemBecomesUe, example: "(yo) sueño" },
  { lessons: [45, 73], text: stemBecomesUe, example: "(yo) encuentro" },
  { lessons: [47], text: stemBecomesUe, example: "(yo) vuelo" },
  { lessons: [53], text: stemBecomesUe, example: "(yo) me acuesto" },
  { lessons: [80], text: stemBecomesUe, example: "(yo) me acuerdo" },
  {
    lessons: [44],
    text: "It has two irregularities: [ig] comes into the first person of the present, as in (yo) me caigo, and [i] changes to [y] before [e] or [o].",
    example: "(él) se cayó",
  },
  { lessons: [49], text: "The [e] of the stem changes to [i] in some forms.", example: "(él) se viste" },
  {
    lessons: [50],
    text: "A [g] is added in the first person of the present, as in (yo) salgo, and the future and the conditional have [dr].",
    example: "(yo) saldré",
  },
  {
    lessons: [51],
    text: "The first person of the present is irregular, (yo) doy, and in the preterite the [a] changes to [i].",
    example: "(yo) di",
  },
  {
    lessons: [56],
    text: "The [e] of the stem changes to [ie] in most forms of the present, as in (yo) me divierto, and to [i] in some forms of the preterite.",
    example: "(él) se divirtió",
  },
  {
    lessons: [58],
    text: "It is irregular in many ways: mind the accent of [oír], the [g] in (yo) oigo, and the [i] that changes to [y] before [e] or [o].",
    example: "(ella) oye",
  },
  {
    lessons: [60],
    text: "A [z] is added before the [c] in the first person of the present tense.",
    example: "(yo) conozco",
  },
  {
    lessons: [62],
    text: "The infinitive has an accent on its [í], and the [e] of the stem is dropped in some forms of the present.",
    example: "(yo) me río",
  },
  {
    lessons: [65],
    text: "The [e] of the stem changes to [ie] in most forms of the present, as in (yo) miento, and to [i] in some forms of the preterite.",
    example: "(él) mintió",
  },
  {
    lessons: [72],
    text: "The first person of the present is (yo) hago. In the preterite the [a] changes to [i], and the [c] to [z] in the third person singular.",
    example: "(él) hizo",
  },
  {
    lessons: [77],
    text: "The [u] of the stem changes to [ue] in most forms of the present, as in (yo) juego, and [g] is written [gu] before [e].",
    example: "(yo) jugué",
  },
  {
    lessons: [78],
    text: "The [i] of the endings changes to [y] before [e] or [o].",
    example: "(ella) leyó",
  },
  { lessons: [79], text: zBecomesC, example: "(yo) rechacé" },
  { lessons: [102], text: zBecomesC, example: "(yo) lancé" },
  { lessons: [107], text: zBecomesC, example: "(yo) utilicé" },
  {
    lessons: [86],
    text: "An [e] stays after the [v] in (yo) veo and in the whole imperfect.",
    example: "(yo) veía",
  },
  {
    lessons: [90],
    text: "The [o] of the stem changes to [ue] in most forms of the present, as in (yo) duermo, and to [u] in some forms of the preterite.",
    example: "(él) durmió",
  },
  { lessons: [91], text: "The [o] changes to [hue] in some forms.", example: "(yo) huelo" },
  {
    lessons: [92],
    text: "The infinitive has an accent on its [í], and the [e] of the stem is often dropped.",
    example: "(yo) sonrío",
  },
  {
    lessons: [93],
    text: "The [e] of the stem changes to [ie] in most forms of the present, as in (yo) empiezo, and [z] changes to [c] before [e].",
    example: "(yo) empecé",
  },
  {
    lessons: [115],
    text: "All the tenses of this lesson are regular; only its past participle is irregular: [escrito].",
  },
];
