import type { Mark, Question, VocabularyLesson, Word, WordOptions } from "../../course/forms.ts";
import type { VocabLessonContent } from "../../course/records.ts";
import { btnColor, type CompiledLesson, LessonMedia } from "./lesson.ts";
import { englishMarkup, foreignMarkup, plain, spoken } from "./text.ts";

export interface Entry {
  foreign: string;
  english: string;
  /** Example sentences have none: they share their word's picture. */
  picture?: string;
  options: WordOptions;
  mark: Mark;
  isHeading: boolean;
}

const formSeparator = " / ";
const gap = "________";
const article = /^(el|la|los|las)\s+/i;

export function compileVocabularyLesson(number: number, lesson: VocabularyLesson): CompiledLesson<"vocab"> {
  const entries = entriesOf(lesson);
  const numbersOf = (chosen: (entry: Entry) => boolean) =>
    entries.flatMap((entry, index) => (chosen(entry) ? [index + 1] : []));
  const questions = (lesson.questions ?? []).map((question) => compileQuestion(question, entries));
  const english = entries.map((entry) => englishMarkup(entry.english));

  const content: VocabLessonContent = {
    lessonNumber: number,
    lessonTitle: titleOf(number, lesson.title ?? plain(entries[0]!.foreign)),
    forExamples: entries.map((entry) => entry.mark + entryMarkup(entry)),
    engExamples: english,
    engButtons: entries.map((entry, index) => entry.options.button ?? english[index]!),
    btnColor,
    lessonType: layoutOf(entries),
    quizMapArray: numbersOf(
      (entry) => entry.picture !== undefined && (entry.options.asked ?? !entry.isHeading),
    ),
    quizMultiArray: [],
    numToRemove: numbersOf((entry) => !(entry.options.offered ?? !entry.isHeading)),
    fillQuestions: questions.map((question) => question.asked[0]),
    fillQuestionsEng: questions.map((question) => question.asked[1]),
    fillAnswers: questions.map((question) => question.answer[0]),
    fillAnswersEng: questions.map((question) => question.answer[1]),
    quizFillArray: questions.map((question) => question.entry),
    quizExamples: entries.map((entry) => plain(entry.foreign).replace(article, "")),
  };
  if (lesson.note) content.extraNote = lesson.note;
  return { content, media: vocabularyMedia(number, lesson, entries).files };
}

export function entriesOf({ heading, words, mark }: VocabularyLesson): Entry[] {
  return [...(heading ? [heading] : []), ...words].map((word: Word) => {
    const [foreign, english, picture, options = {}] = word;
    const isHeading = word === heading;
    return {
      foreign,
      english,
      picture,
      options,
      mark: options.mark ?? mark ?? markOf(foreign, picture),
      isHeading,
    };
  });
}

/** The article tells the gender. Words without one have none, but for adjectives and example sentences. */
function markOf(foreign: string, picture: string | undefined): Mark {
  if (/^\*?(la|las|una|unas)\s/i.test(foreign) && picture !== undefined) return "*";
  if (/^\*?(el|los|un|unos)\s/i.test(foreign)) return "";
  return foreign.includes(formSeparator) || picture === undefined ? "" : "/";
}

/** Adjectives show their masculine form, the separator and the feminine form in bold. */
function entryMarkup({ foreign, picture }: Entry): string {
  const [masculine, feminine] = foreign.split(formSeparator);
  if (picture === undefined || !feminine) return foreignMarkup(foreign);
  return `${masculine}<em>${formSeparator}</em><strong>${feminine}</strong>`;
}

function layoutOf(entries: Entry[]): VocabLessonContent["lessonType"] {
  if (entries.every((entry) => entry.picture !== undefined)) return "normal";
  return entries[1]!.picture === undefined ? "sentence" : "sentenceTitle";
}

/** Screens put the English of the first entry behind the titles of the first 81 lessons. */
const titleOf = (number: number, title: string) => (number <= 81 ? `Vocabulary: ${title}` : title);

function compileQuestion({ question, answer: [foreign, english] }: Question, entries: Entry[]) {
  const answer: [string, string] = [plain(foreign), plain(english)];
  return {
    asked: question ?? ([foreign.replace(/\*[^*]+\*/, gap), answer[1]] satisfies [string, string]),
    answer,
    entry: answeringEntry(foreign, entries) + 1,
  };
}

/** The entry whose word stands marked in an answer, be it in the plural; -1 when there is none. */
export function answeringEntry(answer: string, entries: Entry[]): number {
  const marked = singular(/\*([^*]+)\*/.exec(answer)?.[1] ?? "");
  return entries.findIndex(({ foreign, picture, isHeading }) => {
    const forms = plain(foreign).replace(article, "").split(formSeparator);
    return picture !== undefined && !isHeading && forms.some((form) => singular(form) === marked);
  });
}

const singular = (word: string) =>
  word
    .toLowerCase()
    .replace(article, "")
    .replace(/(?<=[aeiou])s$|(?<=[^aeiou])es$/, "");

function vocabularyMedia(
  number: number,
  { questions = [], extraPicture }: VocabularyLesson,
  entries: Entry[],
): LessonMedia {
  const media = new LessonMedia("vocab", number);
  if (extraPicture) media.picture(`pic${entries.length + 1}`, extraPicture);
  const showsBothForms = entries.slice(0, 2).some((entry) => entry.foreign.includes(formSeparator));
  const recorded = { femsound: 0, sound: 0 };
  let picture = 0;
  media.cover(entries[0]!.picture!);
  for (const { foreign, picture: line, options, mark } of entries) {
    if (line !== undefined) {
      picture += 1;
      media.picture(`pic${picture}`, line);
      if (options.exercisePicture) media.picture(`pic${picture}b`, options.exercisePicture);
    }
    const series = mark === "*" ? "femsound" : "sound";
    recorded[series] += 1;
    const voice = options.voice ?? media.voiceOf(picture);
    const said = options.say ?? foreign;
    if (number === oneSpeedLesson) {
      media.sound(`${series}${recorded[series]}`, spoken(said), voice);
      continue;
    }
    const first = 2 * recorded[series] - 1;
    media.soundPair(series, first, spoken(said), voice);
    // Exercises show the masculine form alone, so they say it alone.
    if (showsBothForms && series === "sound") {
      media.sound(`soundB${first}`, spoken(line === undefined ? said : said.split(formSeparator)[0]!), voice);
    }
  }
  questions.forEach(({ question, answer, picture: line }, index) => {
    media.picture(`quiz${index + 1}`, line);
    const asked = question?.[0] ?? answer[0].replace(/\*[^*]+\*/, gap);
    media.sound(`quiz${2 * index + 1}`, spoken(asked), media.voiceOf(index));
    media.sound(`quiz${2 * index + 2}`, spoken(answer[0]), media.voiceOf(index + 1));
  });
  return media;
}

/** The long number lesson has one recording per entry, for fast and slow alike. */
const oneSpeedLesson = 5;
