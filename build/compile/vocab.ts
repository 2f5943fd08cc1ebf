import type { Mark, Question, VocabularyLesson, Word, WordOptions } from "../../course/forms.ts";
import { vocabEntryMedia } from "../../course/media-names.ts";
import type { VocabLessonContent } from "../../course/records.ts";
import { notes } from "../../course/vocab/notes.ts";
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

export function compileVocabularyLesson(
  number: number,
  lesson: VocabularyLesson,
): CompiledLesson<"vocab", VocabLessonContent> {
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
  if (notes[number]) content.extraNote = foreignMarkup(notes[number]);
  return { content, media: vocabularyMedia(content, lesson, entries).files };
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

/**
 * The entry whose word stands marked in an answer, be it in the plural; -1 when there is none.
 * Of two entries with the same word it is the later.
 */
export function answeringEntry(answer: string, entries: Entry[]): number {
  const marked = (/\*([^*]+)\*/.exec(answer)?.[1] ?? "").toLowerCase().replace(article, "");
  return entries.findLastIndex(({ foreign, picture, isHeading }) => {
    const forms = plain(foreign).toLowerCase().replace(article, "").split(formSeparator);
    const plurals = (form: string) => [form, `${form}s`, `${form}es`, form.replace(/z$/, "ces")];
    return picture !== undefined && !isHeading && forms.flatMap(plurals).includes(marked);
  });
}

function vocabularyMedia(
  content: VocabLessonContent,
  { questions = [], extraPicture }: VocabularyLesson,
  entries: Entry[],
): LessonMedia {
  const media = new LessonMedia("vocab", content.lessonNumber);
  const showsBothForms = entries.slice(0, 2).some((entry) => entry.foreign.includes(formSeparator));
  media.cover(entries[0]!.picture!);
  for (const [index, { picture, fast, slow }] of vocabEntryMedia(content).entries()) {
    const { foreign, picture: line, options } = entries[index]!;
    const voice = options.voice ?? media.voiceOf(index);
    const said = options.say ?? foreign;
    if (line !== undefined) media.picture(picture, line);
    if (options.exercisePicture) media.picture(picture.replace(".jpg", "b.jpg"), options.exercisePicture);
    media.sound(slow, spoken(said), voice, "slow");
    media.sound(fast, spoken(said), voice);
    // Exercises show the masculine form alone, so they say it alone.
    if (showsBothForms) {
      const asked = line === undefined ? said : said.split(formSeparator)[0]!;
      media.sound(fast.replace("/sound", "/soundB"), spoken(asked), voice);
    }
  }
  if (extraPicture) media.picture(`images/pic${entries.length + 1}.jpg`, extraPicture);
  for (const [index, { answer, picture: line }] of questions.entries()) {
    media.picture(`images/quiz${index + 1}.jpg`, line);
    media.sound(`sounds/quiz${2 * index + 1}`, spoken(content.fillQuestions[index]!), media.voiceOf(index));
    media.sound(`sounds/quiz${2 * index + 2}`, spoken(answer[0]), media.voiceOf(index + 1));
  }
  return media;
}
