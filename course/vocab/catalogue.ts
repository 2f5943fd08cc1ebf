import type { VocabLessonContent } from "../records.ts";

// What each vocabulary lesson must hold. Entries are counted from 1, the heading among them.

export interface VocabularyPlan {
  topic: string;
  layout?: VocabLessonContent["lessonType"];
  entries: number;
  feminine: number;
  /** Entries that are neither masculine nor feminine. */
  neutral: number;
  /** Entries that no exercise asks. */
  notAsked?: number[];
  /** Entries that are never a wrong choice. */
  notOffered?: number[];
  /** Fill-in questions: the entries that answer them, in order. */
  answers?: number[];
  questionForm?: "question" | "gap";
  /** Texts given word for word, by entry. */
  fixed?: Record<number, [foreign: string, english?: string]>;
  /** Texts that stand in the lesson, with their gender mark. */
  holds?: string[];
  remarks?: string[];
}

const heading = { notAsked: [1], notOffered: [1] };
const wordPairs = (last: number, but: number[] = []) => ({
  // Exercises ask the words; their example sentences and the heading are no questions.
  notAsked: [1, ...Array.from({ length: last }, (_, index) => index + 1).filter((n) => n > 1 && n % 2 === 1), ...but].sort((a, b) => a - b),
  notOffered: [1],
});

export const vocabularyCatalogue: Record<number, VocabularyPlan> = {
  1: {
    topic: "essential polite expressions and phrases for getting by",
    entries: 21,
    feminine: 0,
    neutral: 17,
    ...heading,
    remarks: ["the heading is bold: *...*", 'entries 8 to 10 are forms of address with { mark: "" }, 9 and 10 bold', "entry 21 is a question with the gap ____ in both languages"],
  },
  2: {
    topic: "greetings, asking how someone is, farewells",
    entries: 22,
    feminine: 0,
    neutral: 21,
    ...heading,
    holds: ["/¡Hola!", "/¡Adiós!"],
  },
  3: {
    topic: "the alphabet, one entry per letter",
    entries: 28,
    feminine: 0,
    neutral: 0,
    notAsked: [1, 3, 24],
    notOffered: [1],
    remarks: ['mark: "" for the whole lesson; Spanish and English of a letter are alike'],
  },
  4: { topic: "numbers from zero to twenty", entries: 22, feminine: 0, neutral: 21, ...heading },
  5: {
    topic: "numbers from twenty up to a million",
    entries: 101,
    feminine: 0,
    neutral: 100,
    ...heading,
    remarks: ["buttons show digits"],
  },
  6: {
    topic: "ordinal numbers and fractions",
    entries: 30,
    feminine: 3,
    neutral: 0,
    notAsked: [1, 3, 16],
    notOffered: [1],
    remarks: ["entry 3 is the feminine of entry 2, entry 16 a second heading"],
  },
  7: {
    topic: "colours",
    layout: "sentenceTitle",
    entries: 29,
    feminine: 0,
    neutral: 0,
    ...wordPairs(29),
    questionForm: "gap",
    answers: [2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 22, 26, 28, 24],
    fixed: { 1: ["Los colores", "Colors"] },
    remarks: ["14 adjectives with their sentences; each has an exercisePicture"],
  },
  8: {
    topic: "opposite adjectives: condition, speed, fullness, hardness, weight, height, length",
    layout: "sentenceTitle",
    entries: 29,
    feminine: 0,
    neutral: 0,
    ...wordPairs(29, [28]),
    remarks: ["the heading is bold: *...*", 'the title ends in "I"'],
  },
  9: {
    topic: "opposite adjectives: loudness, stiffness, shine, texture, shape, thickness, width",
    layout: "sentenceTitle",
    entries: 27,
    feminine: 0,
    neutral: 0,
    ...wordPairs(27),
    remarks: ["the heading is bold: *...*", 'the title ends in "II"'],
  },
  10: {
    topic: "meals of the day",
    entries: 8,
    feminine: 3,
    neutral: 0,
    ...heading,
    fixed: { 1: ["Las comidas"], 2: ["El desayuno"], 3: ["El almuerzo"], 4: ["La cena"] },
  },
  11: {
    topic: "drinks",
    entries: 12,
    feminine: 5,
    neutral: 0,
    ...heading,
    questionForm: "question",
    answers: [5, 7, 11, 12],
    remarks: ['entry 11 is a feminine noun with a masculine article: { mark: "*" }'],
  },
  12: {
    topic: "fruits",
    entries: 18,
    feminine: 14,
    neutral: 0,
    ...heading,
    questionForm: "question",
    answers: [2, 3, 17],
  },
  13: {
    topic: "vegetables",
    entries: 20,
    feminine: 8,
    neutral: 0,
    ...heading,
    questionForm: "question",
    answers: [4, 5, 8],
  },
  14: {
    topic: "meat, fish, eggs and dairy",
    entries: 19,
    feminine: 7,
    neutral: 0,
    ...heading,
    questionForm: "question",
    answers: [3, 5, 15],
  },
  15: {
    topic: "cooking ingredients and condiments",
    entries: 12,
    feminine: 10,
    neutral: 0,
    notAsked: [1, 9],
    notOffered: [1, 9],
  },
  16: {
    topic: "snacks, baked goods and dishes",
    entries: 22,
    feminine: 12,
    neutral: 0,
    ...heading,
    questionForm: "question",
    answers: [3, 8, 18],
  },
  17: { topic: "pets", entries: 11, feminine: 2, neutral: 0, ...heading },
  18: { topic: "animals of Africa", entries: 14, feminine: 2, neutral: 0, ...heading },
  19: { topic: "forest animals", entries: 13, feminine: 1, neutral: 0, ...heading },
  20: { topic: "farm animals", entries: 13, feminine: 4, neutral: 0, ...heading },
  21: { topic: "sea and water animals", entries: 13, feminine: 5, neutral: 0, ...heading },
  22: { topic: "insects and small creatures", entries: 11, feminine: 8, neutral: 0, ...heading },
  23: {
    topic: "telling the time",
    entries: 23,
    feminine: 0,
    neutral: 23,
    notAsked: [1, 2, 3, 4, 5, 10, 12, 14, 15, 18, 21],
    notOffered: [1, 2, 3, 4, 5],
    remarks: [
      "the heading asks the time",
      'entries 2 to 5 explain in English: "en: ...", with an empty English text and a button of their own',
      "entries 10, 12, 14, 15, 18 and 21 tell the same time as an asked neighbour in other words",
      'mark: "/" for the whole lesson',
    ],
  },
  24: { topic: "units of time and parts of the day", entries: 10, feminine: 5, neutral: 0, ...heading },
  25: { topic: "months", entries: 13, feminine: 0, neutral: 12, ...heading },
  26: { topic: "days of the week", entries: 8, feminine: 0, neutral: 7, ...heading },
  27: {
    topic: "seasons",
    entries: 5,
    feminine: 2,
    neutral: 0,
    ...heading,
    remarks: ["extraPicture shows the dawn: the sixth tile of its picture choice"],
  },
  28: {
    topic: "the house and its parts",
    entries: 13,
    feminine: 7,
    neutral: 0,
    notAsked: [6],
    notOffered: [6],
    remarks: ["no heading: entry 1 names the house"],
  },
  29: {
    topic: "the kitchen",
    entries: 12,
    feminine: 5,
    neutral: 0,
    remarks: ["no heading: entry 1 names the room"],
  },
  30: { topic: "the bathroom", entries: 9, feminine: 3, neutral: 0, ...heading },
  31: {
    topic: "the office",
    entries: 10,
    feminine: 5,
    neutral: 0,
    notAsked: [7],
    remarks: ["no heading: entry 1 names the room"],
  },
  32: { topic: "the bedroom", entries: 11, feminine: 8, neutral: 0, ...heading },
  33: {
    topic: "the living room",
    entries: 12,
    feminine: 5,
    neutral: 0,
    remarks: ["no heading: entry 1 names the room"],
  },
  34: {
    topic: "the yard and garden",
    entries: 13,
    feminine: 6,
    neutral: 0,
    remarks: ["no heading: entry 1 names the yard"],
  },
  35: {
    topic: "asking how; words of manner",
    layout: "sentence",
    entries: 24,
    feminine: 0,
    neutral: 12,
    notAsked: [1, ...Array.from({ length: 12 }, (_, index) => 2 * index + 2)],
    notOffered: [1],
    remarks: ["the heading is the question word, with its sentence", "one example sentence has 30 characters"],
  },
};
