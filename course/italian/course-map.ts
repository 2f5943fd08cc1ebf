/*
 * Builds the lesson map of the Italian course, section by section, and passes the whole through
 * withRecommendedPaths. Block rows and vocabulary topics come from neighbouring modules, and the
 * row helpers turn captions and a first lesson number into rows. The verb sections share one run
 * of numbers: key verbs, individual verbs, endings, expressions and more examples follow each
 * other. Each start is written by hand, so a longer or shorter section means changing the starts
 * after it.
 */
import { row } from "../map/lesson-keys-and-rows.ts";
import {
  keyVerbRow,
  numberedRows,
  parseVerbList,
  rowsSharingCaptions,
  sharedVocabularyRows,
  translatedConvoRows,
  translatedMoreExamplesRows,
  withRecommendedPaths,
} from "../map/maps-of-translated-courses.ts";
import { blockRows } from "./block-menu-rows.ts";
import { vocabularyTopics } from "./vocabulary-topics.ts";

/**
 * The starts follow from the lengths. The 92 individual verbs begin at 22 and fill 22-113, three
 * endings with six tenses fill 114-131, and the 26 lessons counted in "express" fill 132-157, so
 * more examples begin at 158. DOVERE has four tenses and takes 16-19. In the vocabulary, 11
 * look-alike words from 96 reach 106, just before the verbs at 107. Individual verbs are sorted by
 * their English, and "Fare", "Prendere" and "Portare" occur twice with different meanings, so the
 * infinitive alone doesn't identify a lesson.
 */
export const italianCourseMap = withRecommendedPaths({
  block: blockRows,
  vocab: [
    ...sharedVocabularyRows(vocabularyTopics),
    row(
      "LOOK-ALIKE WORDS",
      96,
      ["-ly", "-mente"],
      ["-ity", "-ità"],
      ["-ive", "-ivo"],
      ["-tor", "-tore"],
      ["-tion I", "-zione"],
      ["-tion II", "-zione"],
      ["-ous", "-oso"],
      ["-ent", "-ente"],
      ["-ble", "-bile"],
      ["-al", "-ale"],
      ["-ary", "-ario"],
    ),
    row("LOOK-ALIKE VERBS", 107, ["Part I"], ["Part II"], ["Part III"]),
  ],
  convo: translatedConvoRows("Rome", "Italian"),
  keyVerbs: [
    keyVerbRow("ESSERE", "to be", 1),
    keyVerbRow("AVERE", "to have", 4),
    keyVerbRow("ANDARE", "to go", 7),
    keyVerbRow("VOLERE", "to want", 10),
    keyVerbRow("POTERE", "can, to be able to", 13),
    keyVerbRow("DOVERE", "to have to", 16, "Present, Past, Future, Conditional"),
    keyVerbRow("STARE PER", "to be about to", 20, "Present"),
    keyVerbRow("STARE + PARTICIPIO", "to be + participle", 21, "Present"),
  ],
  individual: {
    from: 22,
    verbs: parseVerbList(`
      Accettare: accept, Accusare: accuse, Rispondere: answer, Arrivare: arrive, Chiedere: ask, Portare: bring,
      Comprare: buy, Chiamare: call, Prendere: catch, Scegliere: choose, Chiudere: close, Venire: come,
      Piangere: cry, Ballare: dance, Decidere: decide, Fare: do, Sognare: dream, Bere: drink, Guidare: drive,
      Mangiare: eat, Entrare: enter, Cadere: fall, Trovare: find, Finire: finish, Volare: fly,
      Dimenticare: forget, Vestirsi: get dressed, Uscire: get out, Dare: give, Scendere: go down,
      Andare a letto: go to bed, Salire: go up, Odiare: hate, Divertirsi: have fun, Sentire: hear, Saltare: jump,
      Conoscere: know, Sapere: know, Ridere: laugh, Imparare: learn, Lasciare: leave, Mentire: lie,
      Piacere: like, Ascoltare: listen, Vivere: live, Guardare: look / watch, Perdere: lose, Amare: love,
      Fare: make, Incontrare: meet, Avere bisogno: need, Aprire: open, Pagare: pay, Giocare: play, Leggere: read,
      Rifiutare: refuse, Ricordarsi: remember, Affittare: rent, Riparare: repair / fix, Riposarsi: rest,
      Correre: run, Dire: say, Vedere: see, Vendere: sell, Cantare: sing, Sedersi: sit, Dormire: sleep,
      Sorridere: smile, Cominciare: start / begin, Restare: stay, Rubare: steal, Fermarsi: stop, Nuotare: swim,
      Prendere: take, Parlare: talk / speak, Insegnare: teach, Pensare: think, Lanciare: throw, Legare: tie,
      Viaggiare: travel, Provare: try, Capire: understand, Utilizzare: use, Aspettare: wait, Svegliarsi: wake up,
      Camminare: walk, Lavare: wash, Portare: wear, Vincere: win, Lavorare: work, Scrivere: write,
      Gridare: yell / scream`),
  },
  endings: rowsSharingCaptions(
    114,
    "ARE, ERE, IRE",
    "Present, Compound Past, Imperfect, Future, Conditional, Subjunctive",
  ),
  express: numberedRows(
    132,
    "Present 4, Present Progressive 3, Compound Past 2, Imperfect 2, Past Perfect 1, Future Perfect 1, Conditional Perfect 1, Subjunctive 6, Future 2, Conditional 2, Imperative 2",
  ),
  moreExamples: translatedMoreExamplesRows(
    158,
    "Presente, Passato prossimo, Imperfetto, Futuro Semplice, Condizionale",
    "ARE Verbs I, ARE Verbs II, ARE Verbs III, ERE Verbs I, ERE Verbs II, IRE Verbs, Irregular Verbs",
  ),
  withoutExercises: "block63 block77-87 vocab3 vocab95",
});
