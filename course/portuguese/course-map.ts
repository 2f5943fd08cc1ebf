/*
 * Puts together the lesson menu of the Portuguese course: rows of numbered lessons for each
 * module, with the verbs divided into several groups. Helpers build the rows whose pattern recurs,
 * from what is particular to this course, such as its vocabulary topics or its verbs. All of it
 * passes through `withRecommendedPaths` before it is exported.
 */
import { row } from "../map/lesson-keys-and-rows.ts";
import {
  keyVerbRow,
  numberedRows,
  parseVerbList,
  sharedVocabularyRows,
  translatedConvoRows,
  translatedMoreExamplesRows,
  withRecommendedPaths,
} from "../map/maps-of-translated-courses.ts";
import { verbEndingRows } from "../map/verb-menu-rows.ts";
import { blockRows } from "./block-menu-rows.ts";
import { vocabularyTopics } from "./vocabulary-topics.ts";

/**
 * Seven groups, with a lesson each for every tense they are used with. The present takes 167 to
 * 173, which is why the next row starts at 174. One more group would move the starts after it.
 */
const groups =
  "Regular AR Verbs I, Regular AR Verbs II, Regular AR Verbs III, Regular AR Verbs IV, Irregular AR Verbs, ER Verbs, IR Verbs";

/**
 * Start numbers and the lengths of lists must fit together. The eleven word endings from 96 reach
 * 106, so the look-alike verbs start at 107; the parts in `express` add up to 26 and fill 141 to
 * 166, right before 167. The individual verbs are numbered by their order from 23, which makes
 * "Ter que" lesson 57. A verb inserted before it would shift those that follow, and the lesson
 * numbers in `conjugation-table-settings.ts` would then point to other verbs.
 */
export const portugueseCourseMap = withRecommendedPaths({
  block: blockRows,
  vocab: [
    ...sharedVocabularyRows(vocabularyTopics),
    row(
      "LOOK-ALIKE WORDS",
      96,
      ["-ly", "-mente"],
      ["-ity", "-idade"],
      ["-ive", "-ivo"],
      ["-tor", "-dor, -tor"],
      ["-tion I", "-ção"],
      ["-tion II", "-ção"],
      ["-ous", "-oso"],
      ["-ent", "-ente"],
      ["-ble", "-vel"],
      ["-al", "-al"],
      ["-ary", "-ário"],
    ),
    row("LOOK-ALIKE VERBS", 107, ["Part I"], ["Part II"], ["Part III"]),
  ],
  convo: translatedConvoRows("Rio", "Portuguese"),
  keyVerbs: [
    keyVerbRow("ESTAR", "to be (currently)", 1),
    keyVerbRow("SER", "to be (by nature)", 4),
    keyVerbRow("TER", "to have", 7),
    keyVerbRow("IR", "to go", 10),
    keyVerbRow("QUERER", "to want", 13, "Present, Past, Future"),
    keyVerbRow("PODER", "can, to be able to", 16),
    keyVerbRow("TER QUE", "to have to", 19),
    keyVerbRow("DEVER", "should", 22, "Conditional"),
  ],
  individual: {
    from: 23,
    verbs: parseVerbList(`
      Aceitar: accept, Acusar: accuse, Responder: answer, Chegar: arrive, Pedir: ask, Trazer: bring, Comprar: buy,
      Telefonar: call, Pegar: catch, Escolher: choose, Fechar: close, Vir: come, Chorar: cry, Dançar: dance,
      Decidir: decide, Fazer: do, Sonhar: dream, Beber: drink, Dirigir: drive, Comer: eat, Entrar: enter,
      Cair: fall, Encontrar: find, Terminar: finish, Voar: fly, Esquecer: forget, Vestir-se: get dressed,
      Sair: get out, Dar: give, Descer: go down, Deitar-se: go to bed, Subir: go up, Odiar: hate,
      Divertir-se: have fun, Ter que: have to, Ouvir: hear, Pular: jump, Conhecer: know, Saber: know, Rir: laugh,
      Aprender: learn, Ir embora: leave / go away, Mentir: lie, Gostar: like, Escutar: listen, Morar: live,
      Observar: look / watch, Perder: lose, Adorar: love, Fazer: make, Conhecer: meet, Precisar: need,
      Abrir: open, Pagar: pay, Brincar: play, Ler: read, Recusar: refuse, Lembrar-se: remember, Alugar: rent,
      Consertar: repair / fix, Descansar: rest, Correr: run, Dizer: say / tell, Ver: see, Vender: sell,
      Cantar: sing, Sentar-se: sit, Dormir: sleep, Cheirar: smell, Sorrir: smile, Começar: start / begin,
      Ficar: stay, Roubar: steal, Parar: stop, Nadar: swim, Pegar: take, Falar: talk / speak, Ensinar: teach,
      Pensar: think, Arremessar: throw, Amarrar: tie, Viajar: travel, Tentar: try, Entender: understand,
      Usar: use, Esperar: wait, Acordar: wake up, Caminhar: walk, Lavar: wash, Vestir: wear, Vencer: win,
      Trabalhar: work, Escrever: write, Gritar: yell / scream`),
  },
  endings: verbEndingRows,
  express: numberedRows(
    141,
    "Present 2, Present Progressive 2, Preterite 2, Imperfect 2, Present Perfect 3, Subjunctive 6, Immediate Future 3, Simple Future 2, Conditional 2, Imperative 2",
  ),
  moreExamples: [
    ...translatedMoreExamplesRows(167, "Present", groups),
    row("Present Progressive", 174, ["Verbs", "Present Progressive"]),
    ...translatedMoreExamplesRows(175, "Preterite, Imperfect, Future, Conditional", groups),
  ],
  withoutExercises: "block57-58 block73-84 vocab3 vocab95 verb132-134",
});
