import type { VocabLessonContent } from "../../../course/records.ts";
import { type BuildConfig, config } from "../../config.ts";
import { shuffle } from "../../exercise/shuffle.ts";
import type { Card } from "../../progress/cards.ts";
import {
  askedWord,
  exercisePicture,
  formSeparator,
  lessonFile,
  lessonMedia,
  lessonSound,
} from "./entries.ts";

/** An entry as exercises ask it. */
export interface Word {
  /** As the record has it: with its gender mark and both forms. */
  text: string;
  english: string;
  picture: string;
  recording: string;
  /** The lesson's entry that the word is. Its flash card is named by it. */
  entry: { lesson: number; item: number };
}

/** A sentence with a gap, or a question that one of the words answers. */
export interface FillIn {
  /** Number of the word that is right. */
  answer: number;
  /** Course markup. */
  asked: string;
  whole: string;
  english: string;
  picture: string;
  /** Recordings of the question and of the whole answer. */
  question: string;
  recording: string;
}

/** The words of a page with exercises. They are numbered from 1. */
export interface WordLists {
  words: Word[];
  /** Numbers of the words that are asked; offered as a wrong choice may be others. */
  asked: number[];
  offered: number[];
  /** Offered last of all, and never right. */
  stopgap?: number;
  fillIns: FillIn[];
  /** The words as choices of a fill-in question. */
  labels: readonly string[];
}

const mostQuestions = 30;

/** What a lesson asks for as long as its page stands: of many words a part. */
export function lessonWords(content: VocabLessonContent, random: () => number): WordLists {
  const { lessonNumber, numToRemove, forExamples } = content;
  const words = wordsOf(content);
  // The lesson speaks both forms of an adjective; exercises ask for one.
  if (forExamples.slice(0, 2).some((text) => text.includes(formSeparator))) {
    for (const word of words) word.recording = word.recording.replace("/sounds/sound", "/sounds/soundB");
  }
  const lists = {
    words,
    asked: shuffle(questionList(content), random).slice(0, mostQuestions),
    fillIns: fillInsOf(content),
    labels: content.quizExamples,
  };
  if (lessonNumber !== shortLesson) return { ...lists, offered: choicePool(content, numToRemove) };
  const entry = { lesson: shortLesson, item: words.length + 1 };
  const picture = lessonFile(shortLesson, `images/pic${entry.item}.jpg`);
  words.push({ text: "", english: "Dawn", picture, recording: "", entry });
  return { ...lists, offered: choicePool(content, []), stopgap: entry.item };
}

/** Its five words, the title among them, are one too few for a choice of six. */
const shortLesson = 27;

type Entries = Pick<VocabLessonContent, "forExamples" | "engExamples" | "lessonNumber" | "lessonType">;

export function wordsOf(content: Entries): Word[] {
  const { lessonNumber, forExamples, engExamples } = content;
  return lessonMedia(content).map(({ picture, fast }, index) => ({
    text: forExamples[index]!,
    english: engExamples[index]!,
    picture: exercisePicture(lessonNumber, picture),
    recording: fast,
    entry: { lesson: lessonNumber, item: index + 1 },
  }));
}

function questionList({ quizMapArray, quizMultiArray, engExamples }: VocabLessonContent): number[] {
  const listed = quizMultiArray.length > 0 ? quizMultiArray : quizMapArray;
  const end = listed.findIndex((number) => number > engExamples.length);
  return end < 0 ? listed : listed.slice(0, end);
}

/** Where the words stand among the entries: the others are titles and example sentences. */
const layouts = {
  normal: { first: 1, step: 1, last: 50 },
  sentence: { first: 1, step: 2, last: 29 },
  sentenceTitle: { first: 2, step: 2, last: 30 },
};

function choicePool({ lessonType, engExamples }: VocabLessonContent, numToRemove: readonly number[]) {
  const { first, step, last } = layouts[lessonType];
  return engExamples
    .map((_, index) => index + 1)
    .filter((number) => number >= first && number <= last && (number - first) % step === 0)
    .filter((number) => !numToRemove.includes(number));
}

const gap = `<strong><b>${"\u00a0".repeat(8)}</b></strong>`;

function fillInsOf(content: VocabLessonContent): FillIn[] {
  const { lessonNumber, quizFillArray, fillQuestions, fillAnswers, fillAnswersEng } = content;
  return quizFillArray.map((answer, index) => ({
    answer,
    asked: fillQuestions[index]!.replace(/_+/g, gap),
    whole: `<i>${fillAnswers[index]!}</i>`,
    english: fillAnswersEng[index]!,
    picture: lessonFile(lessonNumber, `images/quiz${index + 1}.jpg`),
    question: lessonSound(lessonNumber, `sounds/quiz${2 * index + 1}`),
    recording: lessonSound(lessonNumber, `sounds/quiz${2 * index + 2}`),
  }));
}

export const cardOf = ({ entry }: Word): Card => ({ ...entry, category: "c" });

// Typed answers

/** Articles with the space that parts them from their word. */
const articleArray: Record<BuildConfig["lessonLanguage"], string[]> = {
  Spanish: ["El ", "La ", "Los ", "Las ", "Un ", "Unos ", "Una ", "Unas "],
  French: ["Le ", "La ", "L'", "Les ", "Un ", "Une ", "Des ", "Du ", "De la ", "De l'"],
  Italian: ["Il ", "Lo ", "L'", "I ", "Gli ", "Le ", "La ", "Un ", "Uno ", "Una", "Un'"],
  German: ["der ", "das ", "die ", "ein ", "eine ", "Der ", "Das ", "Die ", "Ein ", "Eine "],
  Portuguese: ["O ", "A ", "Os ", "As ", "Um ", "Uma ", "Uns ", "Umas "],
};

/** What is to be typed. The article before it is shown; of several that fit, the last in the list. */
export function typedAnswer({ text }: Pick<Word, "text">, language = config.lessonLanguage) {
  const word = askedWord(text);
  const article = articleArray[language].findLast((one) => word.startsWith(one)) ?? "";
  return { lead: article, answer: word.slice(article.length) };
}

/** Lessons on adjectives, which are asked in their masculine form. In lesson 50 only the first entries are. */
const lessonsOfForms = [7, 8, 9, 46, 49, 92, 93, 94];

export function typedPrompt({ english, entry }: Pick<Word, "english" | "entry">): string {
  const { lesson, item } = entry;
  const hasForms = lessonsOfForms.includes(lesson) || (lesson === 50 && item <= 10);
  return hasForms && config.lessonLanguage !== "German" ? `${english} (Masculine Form)` : english;
}
