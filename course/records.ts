// The lesson records that screens load: one per lesson, at `<module>/<number>/content.json`.
// They are made by the compiler in `build/` from the short sources beside this file; nobody writes them by hand.
//
// Texts may hold the course markup (strong, em, i, br). Foreign texts mark the taught part with <strong>,
// English texts its counterpart with <em>.

type UpTo9 = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;

/** `Numbered<"forExtra", 1 | 2, string[]>` is `{ forExtra1?: string[]; forExtra2?: string[] }`. */
type Numbered<Name extends string, Numbers extends number, Value> = {
  [Key in `${Name}${Numbers}`]?: Value;
};

/**
 * Sentences borrowed from other lessons, a set per section: the five lists of one number have one length.
 * Paths begin with "../../"; the sound paths carry no extension.
 */
export type ExtraExamples = Numbered<
  "forExtra" | "engExtra" | "imageExtra" | "fastExtra" | "slowExtra",
  UpTo9,
  string[]
>;

/** A grammar page that presents its lesson. */
export interface BlockPresentation extends ExtraExamples {
  quizLessonBoth: "lesson" | "both" | "noQuiz";
  lessonNumber: number;
  /** "lesson": the exercise page of its category; else the lesson's own number. */
  numOfAllQuiz: number;
  lessonTitle: string;
  btnColor: string[];
  /** 1-based numbers of exercise sentences that are never asked. */
  quesToRemove: number[];
  startNarration: string[];
  /** One entry per section, "" for none; the last entry is the closing narration. */
  narration: string[];
  titleSkip: boolean[];
  forTitles: string[];
  engTitles: string[];
  forSideTitles: string[];
  engSideTitles: string[];
  exampleNums: number[];
  forExamples: string[];
  engExamples: string[];
  /** Exercise version of the examples, where it differs. */
  forExamples1?: string[];
  engExamples1?: string[];
  addQuizNote?: string;
}

/** The exercise page of a category: one pair of lists per lesson before it, in lesson order. */
export interface BlockExercisePage
  extends ExtraExamples,
    Numbered<"forExamples" | "engExamples", UpTo9 | 10, string[]> {
  quizLessonBoth: "quiz";
  lessonNumber: number;
  lessonTitle: string;
  btnColor: string[];
  /** 1-based positions in the joined lists that are never asked. */
  quesToRemove: number[];
}

export type BlockLessonContent = BlockPresentation | BlockExercisePage;

/** The combined practice of the grammar lessons: what the exercises of each page ask. */
export interface BlockPracticeContent {
  lessonNumber: 0;
  lessonTitle: string;
  btnColor: string[];
  /** By the number of the page whose exercises ask them. */
  questions: { [page: number]: PracticeQuestions };
}

/** Four lists of one length. */
export interface PracticeQuestions {
  /** Empty where the page leaves a sentence out. */
  forQuestions: string[];
  engQuestions: string[];
  /** The lesson that holds the sentence's picture and recordings. */
  folderNums: number[];
  /** The sentence's place in that lesson, from 1. */
  exNums: number[];
}

export interface VocabLessonContent {
  lessonNumber: number;
  lessonTitle: string;
  /** May begin with a gender mark: "*" feminine, "/" none. Two forms are joined by "<em> / </em>". */
  forExamples: string[];
  engExamples: string[];
  engButtons: string[];
  btnColor: string[];
  lessonType: "normal" | "sentence" | "sentenceTitle";
  /** 1-based entry numbers that the exercises ask. */
  quizMapArray: number[];
  /** When not empty it stands in for `quizMapArray`. */
  quizMultiArray: number[];
  /** 1-based entry numbers that are never offered as a wrong choice. */
  numToRemove: number[];
  fillQuestions: string[];
  fillQuestionsEng: string[];
  fillAnswers: string[];
  fillAnswersEng: string[];
  /** Per fill-in question, the 1-based number of the entry that answers it. */
  quizFillArray: number[];
  /** Per entry, its text as a choice of a fill-in question. */
  quizExamples: string[];
  extraNote?: string;
}

/** The combined practice of the vocabulary lessons: what it may ask of each. */
export interface VocabPracticeContent {
  lessonNumber: 0;
  lessonTitle: string;
  btnColor: string[];
  lessons: { [lesson: number]: PracticeWords };
}

/** A lesson's lists. Of two forms the masculine one is left, but in some lessons. */
export type PracticeWords = Pick<
  VocabLessonContent,
  "forExamples" | "engExamples" | "numToRemove" | "lessonType"
>;

/** Conjugation tables, numbered: `forConj2` holds the rows that `engConj2` translates and `quizConj2` asks. */
type ConjugationTables = Numbered<"engConj" | "quizConj", 0 | UpTo9 | 10 | 11 | 12, string[]> &
  Numbered<"forConj", 0 | 1 | 2 | 3 | 4 | 5 | 8 | 9 | 10 | 11 | 12, string[]>;

export type VerbLessonContent = ConjugationTables & {
  lessonNumber: number;
  lessonTitle: string;
  /** Pairs: a short form, then its example sentence. */
  forExamples: string[];
  engExamples: string[];
  btnColor: string[];
  /** Per entry, the number of the conjugation table shown with it; 0 marks the infinitive. */
  conjNum: number[];
  /** Key and individual verbs: the present participle. "More examples" lessons: their sixth table. */
  forConj6: string | string[];
  /** Key and individual verbs: the stem, or "(none)". "More examples" lessons: their seventh table. */
  forConj7: string | string[];
  /** 1-3 regular, 4-6 irregular, 7-9 slightly, 10-12 highly irregular; AR, ER, IR within each. */
  verbTypeNum: number;
  pronominal: boolean;
  irregReason: string[];
  extraNote?: string;
  /** Further exercise sentences of key verbs. */
  quizForExamples?: string[];
  quizEngExamples?: string[];
  expressVerb?: true;
  /** "More examples" lessons borrow pictures and recordings: one path per entry, sounds without extension. */
  imageBonus?: string[];
  fastBonus?: string[];
  slowBonus?: string[];
  /** Per entry of such a lesson, "(Usted) roba": finds the table row to highlight. */
  personPos?: string[];
};

/** The combined practice of the verb lessons: their sentences, without the short forms. */
export interface VerbPracticeContent {
  lessonNumber: 0;
  lessonTitle: string;
  btnColor: string[];
  lessons: { [lesson: number]: Pick<VerbLessonContent, "forExamples" | "engExamples"> };
}

type Tense = 1 | 2 | 3 | 4 | 5 | 6 | 7;

/**
 * The endings of one tense. Only the lists of the taught tense (`conjNum`) are present.
 * The letters after `engConj<tense>`: Z labels of the bare endings, A and B the lesson's verbs, C to E the exercises'.
 */
export type VerbEndingLessonContent = Numbered<"forConj", Tense, string[]> & {
  [Key in `engConj${Tense}${"Z" | "A" | "B" | "C" | "D" | "E"}`]?: string[];
} & {
  lessonNumber: number;
  conjNum: Tense;
  /** 1 AR, 2 ER, 3 IR. */
  verbTypeNum: 1 | 2 | 3;
  narration: string[];
  /** Six stems, the first empty; they go where a pattern says "zzzz". */
  replaceText: string[];
  englishVerbs: string[];
};

export interface ConvoLessonContent {
  lessonNumber: number;
  lessonTitle: string;
  /** Speaker 1 says the odd lines (counted from 1), speaker 2 the even ones. */
  forExamples: string[];
  engExamples: string[];
  btnColor: string[];
  /** 1-based numbers of the lines whose translation is asked. */
  quizConvoArray: number[];
  /** 1-based numbers of the lines that are neither asked nor offered. */
  numToRemove: number[];
  /** 1-based numbers of the lines that ask for a reply; the next line is the right one. */
  quizQuestions: number[];
  /** Replies offered to speaker 1's lines: 0-based indexes of speaker 2's lines. */
  person1Answers: number[];
  /** Replies offered to speaker 2's lines: 0-based indexes of speaker 1's lines. */
  person2Answers: number[];
}

/** The record of each module of lessons. Verb lessons 117 to 140 teach endings and have a record of their own. */
export interface LessonContent {
  block: BlockLessonContent | BlockPracticeContent;
  vocab: VocabLessonContent | VocabPracticeContent;
  verb: VerbLessonContent | VerbPracticeContent | VerbEndingLessonContent;
  convo: ConvoLessonContent;
}

/**
 * What the search knows of the lessons, a file for each module at `search/scripts/<language>/<module>.json`. Every
 * list has an entry per lesson, from lesson 1 on. "Red" words are those that a lesson teaches, "blue" ones the other
 * words of its sentences.
 */
export interface SearchIndexContent {
  block: { spBlockBlue: string[] };
  convo: { spConvo: string[]; spConvoTitles: string[] };
  verb: { spVerbRed: string[]; spVerbBlue: string[] };
  vocab: { spVocabRed: string[]; spVocabBlue: string[] };
}

/** A text in the course language and its English. */
export type Translated = [foreign: string, english: string];

/** Everything the lessons translate, at `dict/phrases.json`. */
export interface PhrasesContent {
  words: Translated[];
  sentences: Translated[];
}

/**
 * By conversation, the English recordings of its lines, at `audio/english.json`: names in the folder `convo/audio`,
 * without extension.
 */
export type EnglishSoundContent = { [Name in `engSounds${number}`]?: string[] };
