/*
 * Lays out the menu of the French course as rows of blocks, vocabulary, conversations and verbs,
 * and passes them together to withRecommendedPaths. Verb lessons are numbered in one run across
 * several sections: key verbs 1 to 19, the 94 individual verbs 20 to 113, endings 114 to 129, and
 * the express rows 130 to 155. These starts are written by hand, so one more individual verb would
 * move the starts of the sections after it. Vocabulary has numbers of its own: 11 look-alike words
 * from 96, then the next row at 107.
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
 * Handed over as one text with commas between the names, like the tenses beside it. The Roman
 * numerals number the parts of a class that is split: -er verbs take four of the eight names,
 * irregular verbs two.
 */
const groups =
  "ER Verbs I, ER Verbs II, ER Verbs III, ER Verbs IV, IR Verbs, RE Verbs, Irregular Verbs I, Irregular Verbs II";

/**
 * The conjugation table settings must agree with these numbers: "130-155" there is the express
 * section, whose counts 4+2+2+1+1+1+6+3+2+2+2 make 26. A French name alone doesn't identify an
 * individual verb, as "Faire" stands for both do and make, and "Voler" for both fly and steal.
 */
export const frenchCourseMap = withRecommendedPaths({
  block: blockRows,
  vocab: [
    ...sharedVocabularyRows(vocabularyTopics),
    row(
      "LOOK-ALIKE WORDS",
      96,
      ["-ly", "-ment"],
      ["-ity", "-ité"],
      ["-ive", "-if"],
      ["-tor", "-teur"],
      ["-tion I", "-tion"],
      ["-tion II", "-tion"],
      ["-ous", "-eux"],
      ["-ent", "-ent"],
      ["-ble", "-ble"],
      ["-al", "-al"],
      ["-ary", "-aire"],
    ),
    row("LOOK-ALIKE VERBS", 107, ["Part I"], ["Part II"], ["Part III"]),
  ],
  convo: translatedConvoRows("Paris", "French"),
  keyVerbs: [
    keyVerbRow("ÊTRE", "to be", 1),
    keyVerbRow("AVOIR", "to have", 4),
    keyVerbRow("ALLER", "to go", 7),
    keyVerbRow("POUVOIR", "can, to be able to", 10),
    keyVerbRow("VOULOIR", "to want", 13),
    keyVerbRow("DEVOIR", "to have to", 16, "Present, Past, Future, Conditional"),
  ],
  individual: {
    from: 20,
    verbs: parseVerbList(`
      Accepter: accept, Accuser: accuse, Répondre: answer, Arriver: arrive, Demander: ask, Apporter: bring,
      Acheter: buy, Appeler: call, Attraper: catch, Choisir: choose, Fermer: close, Venir: come, Pleurer: cry,
      Danser: dance, Décider: decide, Faire: do, Rêver: dream, Boire: drink, Conduire: drive, Manger: eat,
      Entrer: enter, Expliquer: explain, Tomber: fall, Trouver: find, Finir: finish, Voler: fly, Oublier: forget,
      S'habiller: get dressed, Sortir: get out, Donner: give, Rendre: give back, Descendre: go down,
      Se coucher: go to bed, Détester: hate, S'amuser: have fun, Entendre: hear, Aider: help, Sauter: jump,
      Connaître: know, Savoir: know, Rire: laugh, Apprendre: learn, Partir: leave, Mentir: lie, Écouter: listen,
      Vivre: live, Regarder: look / watch, Perdre: lose, Aimer: love, Faire: make, Rencontrer: meet,
      Avoir besoin: need, Ouvrir: open, Payer: pay, Jouer: play, Lire: read, Refuser: refuse,
      Se souvenir: remember, Louer: rent, Réparer: repair / fix, Se reposer: rest, Courir: run, Dire: say / tell,
      Voir: see, Vendre: sell, Chanter: sing, S'asseoir: sit, Dormir: sleep, Sentir: smell, Sourire: smile,
      Commencer: start / begin, Rester: stay, Voler: steal, Arrêter: stop, Nager: swim, Prendre: take,
      Parler: talk / speak, Enseigner: teach, Penser: think, Lancer: throw, Attacher: tie, Voyager: travel,
      Essayer: try, Comprendre: understand, Utiliser: use, Attendre: wait, Se réveiller: wake up, Marcher: walk,
      Laver: wash, Porter: wear, Gagner: win, Travailler: work, Écrire: write, Crier: yell / scream`),
  },
  endings: [
    ...rowsSharingCaptions(114, "ER, IR, RE", "Present, Compound Past, Imperfect, Future, Conditional"),
    row("Subjunctive", 129, ["ER, IR & RE"]),
  ],
  express: numberedRows(
    130,
    "Present 4, Compound Past 2, Imperfect 2, Past Perfect 1, Future Perfect 1, Conditional Perfect 1, Subjunctive 6, Near Future 3, Simple Future 2, Conditional 2, Imperative 2",
  ),
  moreExamples: translatedMoreExamplesRows(
    156,
    "Présent, Passé Composé, Imparfait, Futur Simple, Conditionnel",
    groups,
  ),
  withoutExercises: "block79-90 block100 vocab3 vocab95",
  withOwnExercises: "block58 block62 block73-74 block91-92",
});
