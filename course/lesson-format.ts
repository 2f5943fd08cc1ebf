// The format in which authors write lessons. README.md beside this file has examples.
//
// Most entries of a lesson are a text in Spanish and English, and a "picture line". `*...*` marks what the lesson
// teaches. This picture line makes a picture of Ana, who eats an apple in a kitchen:
//
//   ["Ana *come* una manzana.", "Ana *eats* an apple.", "ana:eat+apple | kitchen"]

import type { LessonColor } from "./lesson-color.ts";

interface SpeechOptions {
  /** Text of the recording, if it differs from the text on the screen. */
  say?: string;
  /** Voice of the recording, if the words tell who speaks: "Estoy cansada". Default: man and woman in turn. */
  voice?: "man" | "woman";
}

interface ExampleOptions extends SpeechOptions {
  note?: string;
  /** Hint that exercises show in parentheses after the English: "Informal". */
  hint?: string;
  /** Another wording of the example for exercises. `false`: exercises leave the example out. */
  exercise?: { foreign?: string; english?: string } | false;
  /** Other right words for the example's gap. Default: the usual synonyms: "sobre" for "en". `[]`: none. */
  fits?: string[];
}

/** A sentence of another lesson, shown as a further example. */
export type BorrowedSentence =
  SentenceReference | ({ sentence: SentenceReference } & BorrowedSentenceOptions);

export interface BorrowedSentenceOptions {
  /** Other words that exercises accept in the sentence's gap. */
  fits?: string[];
  /** Hint in place of the section's `borrowedHint`. `""`: none. */
  hint?: string;
  note?: string;
  /** What the taught pronoun stands for: "el taxi". It is shown in parentheses after the English pronoun. */
  standsFor?: string;
}

/**
 * Refers to a sentence of another lesson: "convo/5/12" is line 12 of conversation 5. To mark other words than the
 * section teaches, add them in both languages: ["convo/5/12", "que", "that"]. Dots separate words that are marked each
 * for themselves, and underscores make a clue of one: ["vocab/38/7", "_no_ ... nada", "nothing"].
 */
export type SentenceReference = string | [sentence: string, foreign: string, english: string];

export type Example = [foreign: string, english: string, picture: string, options?: ExampleOptions];

export interface GrammarSection {
  title: [foreign: string, english: string];
  /**
   * Title beside the examples, if it differs from the title on the section's button. `say` is the text of its
   * recording.
   */
  heading?: { foreign?: string; english?: string; say?: string };
  /** English text spoken before the section. Spanish words in it are in [brackets]. */
  narration?: string;
  /** Whether the "next" button goes from the narration straight to the first example, without the heading. */
  skipsHeading?: true;
  examples: Example[];
  borrows?: BorrowedSentence[];
  /**
   * Hint for the sentences of `borrows`: "informal". Each form of the taught word can have its own: `{ nosotros:
   * "masculine", nosotras: "feminine" }`.
   */
  borrowedHint?: string | Record<string, string>;
}

export interface GrammarLesson {
  color?: LessonColor;
  /**
   * Title in Spanish and English. Leave it out if the lesson is one of several on a topic: the compiler then numbers
   * them.
   */
  title?: [foreign: string, english: string];
  /**
   * Whether the examples show two forms, such as "Contento / Contenta". The language practice and the search in
   * sentences then leave the lesson out.
   */
  showsEndings?: true;
  teachesGender?: true;
  /**
   * Paragraphs under the title that opens the presentation. They are read, not spoken. Spanish words are in [brackets].
   */
  intro?: string[];
  sections: GrammarSection[];
  /** Text spoken after the last example. */
  closing?: string;
  /** Text over the picture in the lesson's own exercises. */
  exerciseNote?: string;
}

export interface WordOptions extends SpeechOptions {
  /** The word's gender, if the article doesn't tell it. */
  mark?: GenderMark;
  /**
   * Whether the lesson's exercises ask for this word. Default: true, but false for the word in the lesson's `topic`.
   */
  asked?: boolean;
  /** `false`: exercises never offer this word as a wrong choice, and the combined practice doesn't ask it. */
  offered?: boolean;
  /**
   * Other right answers when learners type the word, such as "auto" for "El carro". Write the article only if it is
   * another one: "la nevera" for "El refrigerador". Braces hold alternatives: "¿{Puede|Podría} repetir?"
   */
  fits?: string[];
  /** Text of the button that opens the word in its lesson. Default: the English text. */
  button?: string;
  /** Another picture of the word for exercises. Only the lesson on colors needs it. */
  exercisePicture?: string;
}

/** "*" is feminine, "" masculine, "/" no gender. */
export type GenderMark = "*" | "/" | "";

/** A word, or an example sentence for the word before it. Adjectives have both genders: "Limpio / Limpia". */
export type VocabularyLine =
  | [foreign: string, english: string, picture: string, options?: WordOptions]
  | [sentence: string, english: string, picture?: undefined, options?: WordOptions];

/** A question that is answered with a word of the lesson. The word is marked in the answer. */
export interface VocabularyQuestion {
  question?: [foreign: string, english: string];
  answer: [foreign: string, english: string];
  picture: string;
}

export interface VocabularyLesson {
  color?: LessonColor;
  /** The lesson's topic as a word. It is shown first, and exercises usually don't ask it. */
  topic?: VocabularyLine;
  words: VocabularyLine[];
  /** Title of the lesson. Default: its first entry in both languages, such as "Las frutas (Fruits)". */
  title?: string;
  /** Important note, shown on the cover before the lesson starts. */
  note?: string;
  /** The gender of all words in the lesson, whatever their article. */
  mark?: GenderMark;
  questions?: VocabularyQuestion[];
  /** An additional wrong choice for the exercise with pictures, if the lesson has too few words. */
  decoy?: [english: string, picture: string];
  /** Whether one recording of each word serves as the normal and the slow one, because the lesson has so many words. */
  recordedOnce?: true;
  /** `false`: the combined practice, which asks the words of all lessons, leaves this lesson out. */
  inCombinedPractice?: false;
}

interface LineOptions extends Pick<SpeechOptions, "say"> {
  /**
   * Whether exercises ask for the translation of this line. Default: yes, except for short lines. "choice": only
   * offered as a wrong translation of others.
   */
  asked?: boolean | "choice";
  /** Whether the "Quick response" exercise asks for the reply to this line. Default: after questions. */
  wantsReply?: boolean;
  /** `false`: exercises never offer this line as a wrong reply, because it might fit other questions. */
  offeredAsReply?: false;
  /**
   * Numbers, from 1, of other lines that would also answer this line. Exercises don't offer them as wrong replies to
   * it.
   */
  alsoAnsweredBy?: number[];
  /** `false`: the language practice leaves this line out, because it makes no sense without the lines before it. */
  alone?: false;
  /**
   * The figure who stands at the left (or right) from this line on: another person, or the same one with another look.
   */
  left?: PictureFigure;
  right?: PictureFigure;
}

export type ConversationLine = [foreign: string, english: string, options?: LineOptions];

/** A person as picture lines draw them: "emma", "waiter", or "luis~sad" with a sad face. */
export type PictureFigure = string;

export interface Conversation {
  color?: LessonColor;
  /** Spanish title of the conversation; the menu has the English one. Lessons of the travel story have no title. */
  title?: string;
  /** The two people who talk. The left one begins. Each has a voice of their own. */
  speakers: [left: PictureFigure, right: PictureFigure];
  /** Picture for the menu: both speakers, a "|", and the place where they talk. The lesson has the same background. */
  picture: string;
  lines: ConversationLine[];
}

/** The subject and the verb are red: "*Yo* te *ayudaré*". `_..._` makes other words green. */
export type VerbSentence = [
  foreign: string,
  english: string,
  picture: string,
  options?: SpeechOptions & {
    note?: string;
  },
];

export interface VerbLesson {
  /** One sentence for each verb form that `npm run check verb/23 -- --expect` lists, in the same order. */
  sentences: VerbSentence[];
  /** Sentences that only exercises use. Only lessons on the most important verbs ("key verbs") have them. */
  more?: VerbSentence[];
  /** Picture behind the pieces of the match exercise. Lessons on several verbs ("express verbs") have none. */
  puzzle?: string;
}

/** `alone`: the line makes sense without the lines before it, so the language practice may use it. */
type StoryLine = [foreign: string, english: string, options?: { alone: true }];

export interface Story {
  /** Title of the story in Spanish and English, without a full stop. */
  title: [foreign: string, english: string];
  length: "Short" | "Medium" | "Long" | "Very Long";
  /** The picture must not give the end of the story away. */
  picture: string;
  /** The figure who speaks in the language practice, if "I" tells the story. Names are the same as in conversations. */
  voice?: string;
  /** The list of stories shows the first English sentences, so these must make people curious. */
  lines: StoryLine[];
}

// These functions return their argument. They tell the editor the type of a lesson file, so that it can check and
// complete the file.
export const grammarLesson = (lesson: GrammarLesson): GrammarLesson => lesson;
export const vocabularyLesson = (lesson: VocabularyLesson): VocabularyLesson => lesson;
export const conversation = (lesson: Conversation): Conversation => lesson;
export const verbLesson = (lesson: VerbLesson): VerbLesson => lesson;
export const story = (text: Story): Story => text;
