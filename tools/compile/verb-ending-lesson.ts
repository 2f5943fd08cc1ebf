/*
 * Compiles a lesson on regular verb endings into the content for the screens and the media files
 * that belong to it. A table of bare endings comes first, then full tables of the first two model
 * verbs, and the remaining verbs become exercises. The tables add their pictures and recordings to
 * the same collector as the compile function, and the content keeps the addresses it returns.
 * Labels, endings, forms and recordings are parallel lists joined by row index, so their orders
 * must change together.
 */
import { missingImperativeMark } from "../../app/players/verb-endings/verb-ending.ts";
import type {
  BilingualText,
  EndingLessonTable,
  MatchPuzzleContent,
  VerbClass,
  VerbEndingLessonContent,
} from "../../course/lesson-content.ts";
import type { SpanishTense } from "../../course/verb/spanish-tenses.ts";
import {
  endingLessonVerbs,
  type VerbEndingLesson,
  verbEndingLessons,
} from "../../course/verb/verb-ending-lessons.ts";
import { tablePersons } from "./conjugation-tables.ts";
import { type CompiledLesson, LessonMediaCollector } from "./lesson-media-collector.ts";
import { regularStem, spokenVerbForms, verbEndingsOf, verbEndingTableRows } from "./regular-verb-endings.ts";
import { explanationMarkup, spokenText } from "./source-markup.ts";

const classPictures = { ar: "puzzGreen", er: "puzzBlue", ir: "puzzRed" };

/**
 * Follows the seven table rows in order, as does the imperative list below, where a dash stands
 * for a person without a form.
 */
const personLabels = [
  "1st Person Singular",
  "2nd Person Singular (inf.)",
  "2nd Pers. Sing. Form. (3rd)",
  "3rd Person Singular",
  "1st Person Plural",
  "2nd Person Plural (3rd)",
  "3rd Person Plural",
];
const imperativeLabels = [
  "-",
  "2nd Person Singular (do)",
  "2nd Person Singular (don't)",
  "2nd Person Formal (3rd)",
  "1st Person Plural",
  "2nd Person Plural (3rd)",
  "-",
];

export function compileVerbEndingLesson(number: number): CompiledLesson<"verb", VerbEndingLessonContent> {
  // The number must belong to a lesson, or the destructuring on the next line throws.
  const lesson = verbEndingLessons[number]!;
  const { tense, verbClass, narration, verbs } = lesson;
  const media = new LessonMediaCollector("verb", number);
  const tables = new EndingTables(lesson, media);
  const cover = pictureOf(verbs[0]!, tense);
  media.addCover(cover);
  const imperative = tense === "imperative";
  const title = tenseTitles[tense]!;
  return {
    content: {
      lessonNumber: number,
      lessonTitle: `${title}: Regular ${verbClass.toUpperCase()} Verb Endings`,
      cover: media.addPicture("images/pic0.jpg", cover),
      tense: title,
      verbClass: verbClass.toUpperCase() as VerbClass,
      ...(imperative && { imperative }),
      introduction: narration.map((text, index) => ({
        text: explanationMarkup(text),
        recording: media.addRecording(`sounds/narra${index + 1}`, spokenText(text, "en"), "woman"),
      })),
      persons: (imperative ? imperativePersons : personNames).map(([foreign, english]) => ({
        foreign,
        english,
      })),
      taught: [
        tables.bareEndings(),
        ...verbs.slice(0, 2).map((verb, index) => tables.presentedTable(verb, index + 1)),
      ],
      // Lessons on the progressive have no exercises, because there is only one ending to learn.
      asked:
        tense === "present progressive"
          ? []
          : verbs.slice(2).map((verb, index) => tables.exerciseTable(verb, index)),
    },
    media: media.files,
  };
}

class EndingTables {
  /**
   * The endings of the first model verb by table row, empty where a person has no form. The
   * exercises use them for the other verbs as well, which works because all verbs of a lesson take
   * the same endings.
   */
  private readonly endings: string[];

  constructor(
    private readonly lesson: VerbEndingLesson,
    private readonly media: LessonMediaCollector,
  ) {
    this.endings = verbEndingsOf(lesson.verbs[0]!, lesson.tense);
  }

  /**
   * Takes the rows of the first model verb and cuts its stem out of them, so "(yo) hablo" becomes
   * "(yo) o" and the highlighting of the ending stays.
   */
  bareEndings(): EndingLessonTable {
    const { tense, verbClass, verbs } = this.lesson;
    return {
      stem: "",
      infinitive: { foreign: `<strong>${verbClass.toUpperCase()}</strong>`, english: "Infinitive" },
      persons: verbEndingTableRows(verbs[0]!, tense).map(({ foreign }, row) => ({
        foreign: foreign.replace(regularStem(verbs[0]!), ""),
        english: (tense === "imperative" ? imperativeLabels : personLabels)[row]!,
        recording: this.sound(`sound${row + 1}`, this.endings[row]!, 0),
      })),
      picture: `/common/${classPictures[verbClass]}.jpg`,
    };
  }

  presentedTable(verb: string, position: number): EndingLessonTable {
    const { tense } = this.lesson;
    // A table takes eight sound numbers, one for the infinitive and seven for the persons. The
    // bare endings use 1 to 7, so the verb at position 1 starts at 8 and the one at position 2 at
    // 16. Position 0 would collide with the bare endings.
    const first = position * (tablePersons.length + 1);
    // These forms are for the voice and may differ from the text of the rows, but both lists have
    // the same order.
    const said = spokenVerbForms(verb, tense);
    return {
      stem: regularStem(verb),
      infinitive: { ...infinitiveOf(verb), recording: this.sound(`sound${first}`, verb, position) },
      persons: verbEndingTableRows(verb, tense).map((row, person) => ({
        ...row,
        recording: this.sound(`sound${first + person + 1}`, said[person]!, position),
      })),
      picture: this.media.addPicture(`images/pic${position}.jpg`, pictureOf(verb, tense)),
    };
  }

  exerciseTable(verb: string, index: number): VerbEndingLessonContent["asked"][number] {
    const { tense } = this.lesson;
    const { foreign, english } = infinitiveOf(verb);
    const said = spokenVerbForms(verb, tense);
    const rows = verbEndingTableRows(verb, tense);
    // These are indexes into the full table. They select the row and its spoken form, while the
    // position in this shorter list numbers the question.
    const askedRows = writtenExerciseRows(index);
    // Pictures 0 to 2 are the cover and the two presented verbs, so the exercises start at 3.
    return {
      board: {
        title: `${foreign} (${english.toLowerCase()}): ${tenseTitles[tense]}`,
        picture: this.media.addPicture(`images/pic${index + 3}.jpg`, pictureOf(verb, tense)),
        targets: targetsOf(verb, tense, this.endings),
      },
      persons: askedRows.map((row, rowIndex) => {
        // Counts on through all exercises from 0. The third row of the second verb is 1 * 6 + 2 =
        // 8, which is saved as "quiz9". The same number selects the voice, whereas a presented
        // table passes one number for all its rows.
        const question = index * askedRows.length + rowIndex;
        return { ...rows[row]!, recording: this.sound(`quiz${question + 1}`, said[row]!, question) };
      }),
    };
  }

  private sound(name: string, text: string, voice: number): string {
    // An empty text means that the person has no form, as in the first row of the imperative. The
    // learner then hears "No form" in English instead of a recording with nothing to say.
    const said = text ? spokenText(text) : spokenText("No form", "en");
    return this.media.addRecording(`sounds/${name}`, said, this.media.voiceOf(voice));
  }
}

/**
 * Tenses without a time mark use the picture line of the verb unchanged.
 */
const pictureOf = (verb: string, tense: SpanishTense) =>
  endingLessonVerbs[verb]!.picture + (pictureTimeMarks[tense] ?? "");

/**
 * A tense needs an entry here before a lesson can use it, because the titles are read without a
 * fallback. The no-break space keeps "Present Progressive" on one line.
 */
const tenseTitles: Partial<Record<SpanishTense, string>> = {
  present: "Present",
  "present progressive": "Present\u00a0Progressive",
  preterite: "Preterite",
  imperfect: "Imperfect",
  future: "Future",
  conditional: "Conditional",
  subjunctive: "Subjunctive",
  imperative: "Imperative",
};

const personNames = [
  ["yo", "I"],
  ["tú", "you (informal)"],
  ["usted", "you (formal)"],
  ["él/ella", "he/she"],
  ["nosotros", "we"],
  ["ustedes", "you (plural)"],
  ["ellos/ellas", "they"],
] as const;

/**
 * The imperative has two rows for "tú", so an index means another person here than in the other
 * tenses: row 2 is the negative command and row 3 is "usted".
 */
const imperativePersons = [
  ["-", "-"],
  ["(tú)", "2nd person informal"],
  ["(tú) no", "2nd person informal"],
  ["(usted)", "2nd person formal (3rd)"],
  ["(nosotros)", "let's"],
  ["(ustedes)", "2nd person plural (3rd)"],
  ["-", "-"],
] as const;

/**
 * Highlights the last two letters and capitalizes the stem: "hablar" becomes "Hablar" with a
 * strong "ar". The exercise title puts the English part in lower case again.
 */
function infinitiveOf(verb: string): BilingualText {
  const stem = regularStem(verb);
  return {
    foreign: `${stem.charAt(0).toUpperCase()}${stem.slice(1)}<strong>${verb.slice(-2)}</strong>`,
    english: `To ${endingLessonVerbs[verb]!.english}`,
  };
}

/**
 * Returns the table rows that the writing exercise asks. "Usted" and "él" have the same form, so it asks only one of
 * them: "usted" for the second verb, and "él" for the others.
 */
const writtenExerciseRows = (verbIndex: number) =>
  verbIndex === 1 ? [0, 1, 2, 4, 5, 6] : [0, 1, 3, 4, 5, 6];

/**
 * Joins the stem of this verb with the endings passed in, which come from the first model verb.
 * For "amar" the stem is "am" and the accepted ending for "yo" is "o".
 */
function targetsOf(verb: string, tense: SpanishTense, endings: string[]): MatchPuzzleContent["targets"] {
  const stem = regularStem(verb);
  // The slice from 1 to 6 keeps each label at the index of its ending, with "(yo)" put in front as
  // row 0. The last row, another dash, gets no target.
  if (tense === "imperative") {
    // The right answer for "(yo)" is a dash, because the imperative has no form for this person.
    return ["(yo)", ...imperativePersons.slice(1, 6).map(([person]) => person)].map((label, row) =>
      endings[row] ? { label, accepts: endings[row], stem } : { label, accepts: missingImperativeMark },
    );
  }
  const conjunction = tense === "subjunctive" ? "que " : "";
  // There are six targets whichever verb is asked. "Usted" shares the target of "él/ella", so a
  // question for either person finds its place on the board.
  return writtenExerciseRows(0).map((row) => {
    const label = row === 3 ? "él/ella/usted" : tablePersons[row]!.label;
    return { label: `${conjunction}(${label})`, accepts: endings[row]!, stem };
  });
}

/**
 * Each mark begins with a space because it is appended directly to the picture line.
 */
const pictureTimeMarks: Partial<Record<SpanishTense, string>> = {
  preterite: " yesterday",
  imperfect: " past",
  future: " future",
};
