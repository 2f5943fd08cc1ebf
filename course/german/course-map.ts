/*
 * Lays out the lessons of the German course as one object, grouped by section, and passes it
 * through withRecommendedPaths when the module loads. Rows carry a start number, and from keyVerbs
 * to moreExamples these numbers run on without a gap: the key verbs fill 1 to 29, the individual
 * verbs 30 to 119, the endings 120 to 131 and express 132 to 157, so moreExamples starts at 158.
 * Adding or removing a lesson in one section therefore means moving the start numbers of the
 * sections after it.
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
 * Both endings and moreExamples use this list. In endings, two captions for each of the five
 * tenses fill the ten numbers 120 to 129, which is why "Imperative" starts at 130. A sixth tense
 * would need two more.
 */
const tenses = "Present, Conversational Past, Narrative Past, Future, Conditional";

/**
 * A row's start number is that of the row before plus its number of lessons: SOLLEN has two
 * captions from 22, so MÖGEN starts at 24. The 90 entries of `verbs` take 30 to 119; "Lassen /
 * Verlassen" counts as one, "Machen" as two. The counts in express add up to 26.
 */
export const germanCourseMap = withRecommendedPaths({
  block: blockRows,
  vocab: [
    ...sharedVocabularyRows(vocabularyTopics),
    row("LOOK-ALIKE WORDS", 96, ["A-D"], ["E-F"], ["G-H"], ["I-K"], ["L-M"], ["N-P"], ["Q-Z"]),
    row("LOOK-ALIKE VERBS", 103, ["Similar Verbs"]),
  ],
  convo: translatedConvoRows("Berlin", "German"),
  keyVerbs: [
    keyVerbRow("SEIN", "to be", 1),
    keyVerbRow("HABEN", "to have", 4),
    keyVerbRow("GEHEN", "to go, to walk", 7),
    keyVerbRow("FAHREN", "to go by car, bus or train", 10),
    keyVerbRow("WOLLEN", "to want", 13),
    keyVerbRow("MÜSSEN", "to have to", 16),
    keyVerbRow("KÖNNEN", "can, to be able to", 19),
    keyVerbRow("SOLLEN", "to be supposed to", 22, "Present, Past"),
    keyVerbRow("MÖGEN", "to like", 24, "Present, Past, Möchten"),
    keyVerbRow("MÖGEN + INFINITIVE", "to like to", 27, "Present"),
    keyVerbRow("DÜRFEN", "may, to be allowed to", 28, "Present, Past"),
  ],
  individual: {
    from: 30,
    verbs: parseVerbList(`
      Akzeptieren: accept, Beschuldigen: accuse, Antworten: answer, Ankommen: arrive, Fragen: ask, Bringen: bring,
      Kaufen: buy, Anrufen: call, Fangen: catch, Wählen: choose, Schließen: close, Kommen: come, Kochen: cook,
      Weinen: cry, Schneiden: cut, Tanzen: dance, Entscheiden: decide, Machen: do, Träumen: dream, Trinken: drink,
      Fahren: drive, Essen: eat, Eintreten: enter, Fallen: fall, Finden: find, Beenden: finish, Fliegen: fly,
      Vergessen: forget, Sich anziehen: get dressed, Aussteigen: get out, Geben: give, Ins Bett gehen: go to bed,
      Hassen: hate, Hören: hear, Springen: jump, Kennen: know, Wissen: know, Lachen: laugh, Lernen: learn,
      Lassen / Verlassen: leave, Liegen / Lügen: lie, Gefallen: like, Zuhören: listen, Leben: live,
      Schauen: look / watch, Verlieren: lose, Lieben: love, Machen: make, Treffen: meet, Brauchen: need,
      Öffnen: open, Bezahlen: pay, Spielen: play, Lesen: read, Ablehnen: refuse, Sich erinnern: remember,
      Mieten: rent, Reparieren: repair / fix, Sich ausruhen: rest, Laufen: run, Sagen: say / tell, Sehen: see,
      Verkaufen: sell, Singen: sing, Sitzen: sit, Schlafen: sleep, Lächeln: smile, Anfangen: start / begin,
      Bleiben: stay, Stehlen: steal, Aufhören: stop, Schwimmen: swim, Nehmen: take, Sprechen: talk / speak,
      Unterrichten: teach, Denken: think, Schmeißen / Werfen: throw, Reisen: travel, Versuchen: try,
      Verstehen: understand, Benutzen: use, Warten: wait, Aufwachen: wake up, Spazieren gehen: walk,
      Waschen: wash, Tragen: wear, Gewinnen: win, Arbeiten: work, Schreiben: write, Schreien: yell / scream`),
  },
  endings: [
    ...rowsSharingCaptions(120, "Regular, Irregular", tenses),
    row("Imperative", 130, ["Regular"], ["Irregular"]),
  ],
  express: numberedRows(
    132,
    "Present 5, Narrative Past 3, Conversational Past 4, Past Perfect 3, Future 4, Conditional 3, Imperative 4",
  ),
  moreExamples: translatedMoreExamplesRows(
    158,
    tenses,
    "Regular Verbs I, Regular Verbs II, Regular Verbs III, Irregular Verbs I, Irregular Verbs II, Mixed Verbs",
  ),
  withoutExercises: "block81-92 vocab3 vocab95",
  withOwnExercises: "block1-5 block9-10 block62 block69 block75 block81-90 block94 block101-102 block104",
});
