import type { CourseLanguage } from "../language.ts";
import { shownAs } from "../verb/taught-verbs.ts";
import { verbs } from "./conjugate.ts";
import { map } from "./map.ts";
import { verbLessons } from "./verbs.ts";

// Where no table has the simple present, only "eu estou dormindo", people look for "durmo", too.
const showsPresent = (index: number) =>
  shownAs(verbLessons, map.individual.from + index, "present") === "present";
const shown = new Set(
  map.individual.verbs.filter((_, index) => showsPresent(index)).map(([infinitive]) => infinitive),
);
const simplePresents = map.individual.verbs.flatMap(([infinitive], index) =>
  shown.has(infinitive)
    ? []
    : [[`verb${map.individual.from + index}`, verbs.formsIn(infinitive, "present").join(", ")]],
);

// What learners call a lesson where neither its title nor the words that it teaches say so: names of other books and
// teachers, mix-ups, what people say in Brazil.

export const keywords: CourseLanguage["keywords"] = {
  ...Object.fromEntries(simplePresents),

  block1: "masculine, feminine, gender of nouns, noun endings",
  block2: "definite articles",
  block3: "indefinite articles",
  block4: "plurals, plural of nouns, singular and plural",
  block5: "conjunctions, why, reasons, porque or por que",
  block6: "conjunctions",
  block7: "conjunctions",
  block8: "if clauses, conditions",
  block10: "prepositions",
  block11: "prepositions",
  block12: "prepositions, por or para, por vs para, pra",
  block13: "about, roughly, more or less",
  block15: "conjunctions",
  block16: "conjunctions, relative pronouns",
  block17: "prepositions",
  block19: "prepositions, por or para, por vs para, pelo, pela",
  block20: "prepositions of place, where things are, no, na, nos, nas",
  block21: "prepositions of time, how long, ago",
  block23: "prepositions with articles, contractions, apostrophe s",
  block24: "prepositions with articles, contractions, crase",
  block26: "subject pronouns, nós or a gente",
  block27: "subject pronouns, formal you, informal you, polite, tu or você, a senhora, cê",
  block28: "subject pronouns, third person",
  block29: "impersonal se, passive",
  block33: "with me, convosco",
  block35: "object pronouns",
  block36: "direct objects, direct object pronouns",
  block37: "indirect objects, indirect object pronouns",
  block39: "-nos, -nas",
  block40: "reflexive verbs, reflexive pronouns",
  block41: "possessives, minha, meus, minhas, nossa",
  block42: "possessives, sua, seus, suas",
  block44: "possessives, minha, sua, o vosso",
  block45: "possessives, seu or dele",
  block47: "demonstratives, esta, essa, aquela",
  block48: "demonstratives",
  block50: "demonstratives, isto or isso",
  block53: "negatives, saying no, word order",
  block55: "double negative",
  block57: "asking questions, intonation",
  block58: "short answers, saying yes",
  block59: "question words, interrogatives, cadê",
  block60: "question words, interrogatives",
  block66: "haver, existir",
  block67: "ser or estar, ser vs estar",
  block69: "comparatives, comparing, than, do que",
  block71: "superlatives",
  block73: "conjugation, tenses, verb tenses, infinitives",
  block74: "present tense",
  block75: "past tense",
  block76: "past tense, used to, was doing",
  block77: "just did",
  block78: "going to",
  block79: "future tense, will",
  block80: "would, conditional tense",
  block81: "present continuous, gerund, -ing",
  block82: "have been doing, past participle",
  block83: "subjunctive mood, subjuntivo",
  block84: "commands, orders, telling people what to do",
  block92: "cafezinho, pouquinho, muitíssimo",

  vocab1: "survival Portuguese, valeu, desculpa",
  vocab2: "olá, e aí, tudo bem, beleza, até mais",
  vocab26: "fim de semana, segunda, terça, quarta, quinta, sexta",
  vocab31: "celular",
  vocab36: "semana passada, semana que vem, ano que vem",
  vocab41: "restaurante, queria, a conta por favor",
  vocab47: "mamãe, papai, vovó, vovô, crianças",
  vocab48: "criança, crianças, moça, rapaz",
  vocab70: "tênis",
  vocab77: "saudade, saudades",
  verb1: "irregular verbs, ser or estar, ser vs estar, ser estar",
  verb4: "irregular verbs, ser or estar, ser vs estar, ser estar",
  verb7: "irregular verbs",
  verb60: "saber or conhecer, saber vs conhecer, saber conhecer",
  verb61: "saber or conhecer, saber vs conhecer, saber conhecer",
  verb117: "regular verbs, conjugation endings",
  verb122: "regular verbs, conjugation endings",
  verb127: "regular verbs, conjugation endings",
};
