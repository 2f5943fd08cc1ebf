/*
 * Turns the word list of a vocabulary lesson into display items, fill-in questions and the media
 * they need. The lines first become entries with their gender mark settled, the topic in front;
 * items, cover, decoy and questions are then derived from that one list. Order matters throughout,
 * because file numbers, voices and the picture an example sentence borrows all depend on an
 * entry's position. A line without a picture is treated as an example sentence at each step.
 */
import { defaultColorOfLesson } from "../../course/lesson-color.ts";
import type { VocabItem, VocabLessonContent, VocabQuestion } from "../../course/lesson-content.ts";
import type {
  GenderMark,
  VocabularyLesson,
  VocabularyLine,
  VocabularyQuestion,
  WordOptions,
} from "../../course/lesson-format.ts";
import { lessonWithKey } from "../../course/lessons.ts";
import { otherGenderOfPerson } from "../../course/spanish/noun-forms.ts";
import { type CompiledLesson, LessonMediaCollector } from "./lesson-media-collector.ts";
import {
  englishMarkup,
  expandChoices,
  foreignMarkup,
  isEnglishExplanation,
  spokenText,
  withoutMarks,
} from "./source-markup.ts";

/**
 * One line of the lesson with defaults filled in, so later steps needn't know whether its mark
 * came from the word, the lesson or the article.
 */
interface VocabularyEntry {
  foreign: string;
  english: string;
  /**
   * What the picture shows: "man:drink+coffee | kitchen". Absent for example sentences, because they share the picture
   * of their word.
   */
  picture?: string;
  options: WordOptions;
  genderMark: GenderMark;
  isTopic: boolean;
}

/**
 * The spaces count: a slash without them doesn't separate two forms.
 */
const formSeparator = " / ";
const gap = "________";
const article = /^(el|la|los|las)\s+/i;

export function compileVocabularyLesson(
  number: number,
  lesson: VocabularyLesson,
): CompiledLesson<"vocab", VocabLessonContent> {
  const entries = vocabularyEntriesOf(lesson);
  const media = new LessonMediaCollector("vocab", number);
  // The first entry supplies the cover, so it must be a line with a picture.
  media.addCover(entries[0]!.picture!);
  const items = compileItems(media, entries, lesson.recordedOnce);
  const { title, note, decoy, questions = [] } = lesson;
  const [first] = entries;
  const content: VocabLessonContent = {
    lessonNumber: number,
    lessonTitle: title ?? `${withoutMarks(first!.foreign)} (${withoutMarks(first!.english)})`,
    cover: items[0]!.picture,
    color: lesson.color ?? defaultColorOfLesson(number),
    items,
    fillIns: questions.map((question, index) => compileQuestion(media, question, index, entries)),
    ...(note && { note: foreignMarkup(note) }),
    ...(lessonWithKey(`vocab${number}`).parts === "noQuiz" && { withoutExercises: true }),
  };
  if (decoy) {
    const [english, line] = decoy;
    // Entries use at most one picture number each, so this number is still free.
    const picture = media.addPicture(`images/pic${entries.length + 1}.jpg`, line);
    content.decoy = { foreign: "", english, picture };
  }
  return { content, media: media.files, inCombinedPractice: lesson.inCombinedPractice };
}

function compileItems(
  media: LessonMediaCollector,
  entries: readonly VocabularyEntry[],
  recordedOnce = false,
): VocabItem[] {
  // The topic is a title if the other words have example sentences, but the topic has none.
  const topicIsTitle =
    entries.some(({ picture }) => picture === undefined) && entries[1]?.picture !== undefined;
  // Feminine recordings are counted apart from the rest. At two speeds, "la", "el", "la" start at
  // femsound 1, sound 1 and femsound 3.
  const recorded = { femsound: 0, sound: 0 };
  let pictures = 0;
  // Kept between entries so that an example sentence reuses the picture before it: word, sentence,
  // word gives pic1, pic1, pic2. The entries must therefore be handled in order, and a sentence
  // needs a word before it.
  let picture = "";
  return entries.map((entry, index): VocabItem => {
    const { foreign, picture: line, options, genderMark, isTopic } = entry;
    const isSentence = line === undefined;
    const voice = options.voice ?? media.voiceOf(index);
    const said = options.say ?? foreign;
    const series = genderMark === "*" ? "femsound" : "sound";
    const recordingIndex = recorded[series]++;
    if (!isSentence) picture = media.addPicture(`images/pic${++pictures}.jpg`, line);
    // Single recordings are numbered 1, 2, 3. Two speeds need steps of two: 1, 3, 5.
    const recordings = recordedOnce
      ? onlyRecording(media.addRecording(`sounds/${series}${recordingIndex + 1}`, spokenText(said), voice))
      : media.addBothSpeeds(series, 2 * recordingIndex + 1, spokenText(said), voice);
    const exercise: VocabItem["exercise"] = {};
    if (options.exercisePicture) {
      // The count doesn't advance, so the extra picture of pic3 is pic3b.
      exercise.picture = media.addPicture(`images/pic${pictures}b.jpg`, options.exercisePicture);
    }
    const hasForms = !isSentence && foreign.includes(formSeparator);
    if (hasForms) {
      // Exercises ask only for the masculine form of an adjective.
      exercise.foreign = firstForm(withoutMarks(foreign));
      exercise.fast = media.addRecording(
        `sounds/${series}B${2 * recordingIndex + 1}`,
        spokenText(firstForm(said)),
        voice,
      );
    }
    const fits = otherAnswers(entry);
    // Explicit options override the default that leaves the topic out of exercises. For an example
    // sentence they have no effect.
    const isAsked = !isSentence && (options.asked ?? !isTopic);
    const isOffered = !isSentence && (options.offered ?? !isTopic);
    return {
      kind: isSentence ? "sentence" : isTopic && topicIsTitle ? "title" : "word",
      foreign: entryMarkup(entry),
      english: englishMarkup(entry.english),
      picture,
      ...recordings,
      label: options.button ?? withoutMarks(entry.english),
      // Single letters and words marked "/" have no gender.
      ...(genderMark !== "/" &&
        withoutMarks(foreign).length > 1 && { gender: genderMark === "*" ? "feminine" : "masculine" }),
      ...(!isEnglishExplanation(foreign) && { card: media.flashCard(index + 1) }),
      ...(Object.keys(exercise).length > 0 && { exercise }),
      ...(hasForms && { hint: "Masculine Form" }),
      ...(fits.length > 0 && { fits }),
      ...(!isAsked && { asked: false }),
      ...(!isOffered && { offered: false }),
    };
  });
}

const please = ", por favor";
/**
 * Matches adjectives such as "activo" that a lesson gives only in the masculine form. Exercises then accept "activa",
 * too.
 */
const masculineAdjective = /^\S+(?:iv|os)o$/;

/**
 * Matches English words that mean only a man or only a woman. Exercises then refuse the other gender: "mesera" for
 * "waiter".
 */
const englishTellsGender = /man$|^(?:nephew|niece|waiter|wizard|(?:brother|sister)-in-law)$/i;

function otherAnswers({ foreign, english, options }: VocabularyEntry): string[] {
  // Only the first form is the answer: "activo / activa" gives "activo".
  const answer = firstForm(withoutMarks(foreign));
  const written = (options.fits ?? []).flatMap(expandChoices);
  const isPerson = !englishTellsGender.test(english) && otherGenderOfPerson(answer).length > 0;
  // An alternative written without an article borrows the first three characters of the answer:
  // "el amigo" turns "compañero" into "el compañero". This relies on the answer starting with "el
  // " or "la ".
  const people = [answer, ...written.map((text) => (article.test(text) ? text : answer.slice(0, 3) + text))];
  const fits = [...written, ...(isPerson ? people.flatMap(otherGenderOfPerson) : [])];
  // A request may also start with the polite words: "un café, por favor." gives "Por favor, un
  // café". The final period goes first, or the ending would not be found.
  const polite = [answer, ...fits]
    .map((text) => text.replace(/\.$/, ""))
    .filter((text) => text.endsWith(please))
    .map((text) => `Por favor, ${text.slice(0, -please.length)}`);
  const inTwoForms = masculineAdjective.test(foreign) ? [foreign.replace(/o$/, "a")] : [];
  // The same text can come from several of these sources; the set keeps one of each.
  return [...new Set([...fits, ...polite, ...inTwoForms])];
}

const firstForm = (text: string) => text.split(formSeparator)[0]!;

const onlyRecording = (recording: string) => ({ fast: recording, slow: recording });

export function vocabularyEntriesOf({ topic, words, mark }: VocabularyLesson): VocabularyEntry[] {
  return [...(topic ? [topic] : []), ...words].map((word: VocabularyLine) => {
    const [foreign, english, picture, options = {}] = word;
    // Compares identity, not text, so a word that merely reads like the topic is not taken for it.
    const isTopic = word === topic;
    // An empty mark means masculine and is a valid choice, so the fallbacks use ?? and not ||,
    // which would skip it.
    return {
      foreign,
      english,
      picture,
      options,
      genderMark: options.mark ?? mark ?? genderMarkOf(foreign, picture),
      isTopic,
    };
  });
}

/**
 * Returns "*" for feminine, "/" for no gender, and an empty text for masculine. Adjectives and example
 * sentences count as masculine.
 */
function genderMarkOf(foreign: string, picture: string | undefined): GenderMark {
  // The picture check keeps an example sentence such as "La casa es grande" from counting as a
  // feminine noun.
  if (/^\*?(la|las|una|unas)\s/i.test(foreign) && picture !== undefined) return "*";
  if (/^\*?(el|los|un|unos)\s/i.test(foreign)) return "";
  return foreign.includes(formSeparator) || picture === undefined ? "" : "/";
}

function entryMarkup({ foreign, picture }: VocabularyEntry): string {
  const [masculine, feminine] = foreign.split(formSeparator);
  // An example sentence that contains the separator stays whole; only a word is split to emphasize
  // its feminine form.
  if (picture === undefined || !feminine) return foreignMarkup(foreign);
  return `${masculine}<em>${formSeparator}</em><strong>${feminine}</strong>`;
}

function compileQuestion(
  media: LessonMediaCollector,
  { question, answer: [foreign, english], picture }: VocabularyQuestion,
  index: number,
  entries: readonly VocabularyEntry[],
): VocabQuestion {
  // Without a question of its own, the answer becomes one: its marked word turns into the gap,
  // while the English stays complete.
  const questionTexts = question ?? [foreign.replace(/\*[^*]+\*/, gap), withoutMarks(english)];
  // Answers count from 1, so 0 means that no entry matched. Each question uses two recordings,
  // quiz1 and quiz2 for the first, and the solution takes the next voice.
  return {
    answer: entryIndexOfAnswer(foreign, entries) + 1,
    question: {
      foreign: questionTexts[0],
      english: questionTexts[1],
      recording: media.addRecording(
        `sounds/quiz${2 * index + 1}`,
        spokenText(questionTexts[0]),
        media.voiceOf(index),
      ),
    },
    solution: {
      foreign: withoutMarks(foreign),
      english: withoutMarks(english),
      recording: media.addRecording(
        `sounds/quiz${2 * index + 2}`,
        spokenText(foreign),
        media.voiceOf(index + 1),
      ),
    },
    picture: media.addPicture(`images/quiz${index + 1}.jpg`, picture),
  };
}

/**
 * Returns the index of the lesson's entry for the word that is *marked* in the answer, or -1 if there is none. The
 * answer may have the word in the plural.
 */
export function entryIndexOfAnswer(answer: string, entries: readonly VocabularyEntry[]): number {
  const marked = (/\*([^*]+)\*/.exec(answer)?.[1] ?? "").toLowerCase().replace(article, "");
  // If two entries have the same word, the later one is chosen. Example sentences and the topic
  // can't be answers.
  return entries.findLastIndex(({ foreign, picture, isTopic }) => {
    const forms = withoutMarks(foreign).toLowerCase().replace(article, "").split(formSeparator);
    // Builds possible plurals without checking which is correct: "luz" gives "luzs", "luzes" and
    // "luces". Wrong ones do no harm, because they are only compared with the marked word.
    const plurals = (form: string) => [form, `${form}s`, `${form}es`, form.replace(/z$/, "ces")];
    return picture !== undefined && !isTopic && forms.flatMap(plurals).includes(marked);
  });
}
