// The forms in which authors write lessons. README.md beside this file shows each with an example.
// Everything that can be worked out (numbers, titles, markup, media names, exercise pages) is worked out by `tools/`.

import type { LessonColor } from "./lesson-color.ts";

interface SpeechOptions {
  /** What the recording says, where it is not simply the text. */
  say?: string;
  /** Who says it, where the words tell: "Estoy cansada". Else man and woman take turns. */
  voice?: "man" | "woman";
}

/** What may follow an example where the usual does not hold. */
interface ExampleOptions extends SpeechOptions {
  /** Shown beside the picture as an important note. */
  note?: string;
  /** Added to the English sentence in exercises only, in parentheses: "Informal". */
  hint?: string;
  /** The wording in exercises, where it differs; `false` leaves the example out of them. */
  exercise?: { foreign?: string; english?: string } | false;
  /**
   * Other words that are right in its gap, too: exercises accept them and never offer them as wrong. Without it they
   * accept the usual synonyms ("sobre" for "en"); `[]` says that none fits.
   */
  fits?: string[];
}

/**
 * A sentence of another lesson, by its place there: "convo/5/12" is line 12 of conversation 5, "verb/35/2" the second
 * sentence of verb lesson 35. The words that a section marks are found in it; where it says them differently, they
 * follow: ["convo/5/12", "que", "that"]; "-nos" is the end of "tomarnos". Other words that are right in its gap stand
 * beside it, as with examples: { loan: "convo/5/12", fits: ["el cual"] }.
 */
export type BorrowedSentence = SentenceReference | { loan: SentenceReference; fits: string[] };
export type SentenceReference = string | [sentence: string, foreign: string, english: string];

/** Spanish, English, picture line. `*...*` marks the taught part and its English counterpart. */
export type Example = [foreign: string, english: string, picture: string, options?: ExampleOptions];

export interface Section {
  /** Spanish and English, as on the section's button. */
  title: [foreign: string, english: string];
  /** Title beside the examples, where it is not the button's; `say` is its recording, where that says something else. */
  sideTitle?: { foreign?: string; english?: string; say?: string };
  /** Spoken before the section, in English with the Spanish words in [brackets]. */
  narration?: string;
  /** Stepping forward goes from the narration straight to the first example. */
  skipTitle?: true;
  examples: Example[];
  /** Sentences of other lessons shown after the examples, in this order. */
  borrows?: BorrowedSentence[];
  /**
   * Added to the English of what it borrows, as a hint is to that of an example: one for all, or one for each form of
   * the taught word.
   */
  loanHint?: string | Record<string, string>;
}

export interface GrammarLesson {
  /** Of its page. Without one it has the next color in turn. */
  color?: LessonColor;
  /** Spanish and English. Lessons of a category have none: they are numbered under the title of the category. */
  title?: [foreign: string, english: string];
  /** Its examples are words in two forms: no practice draws them as sentences. */
  showsEndings?: true;
  /** Its words have the color of their gender. */
  teachesGender?: true;
  /** Paragraphs on the start panel; read, not spoken. Spanish words in [brackets]. */
  intro?: string[];
  sections: Section[];
  /** Spoken after the last example. */
  closing?: string;
  /** Shown over the picture during the lesson's own exercises. */
  exerciseNote?: string;
}

export interface WordOptions extends SpeechOptions {
  /** "*" feminine, "/" neither, "" masculine: where the article does not tell. */
  mark?: Mark;
  /** `false`: no exercise asks it. A heading is asked only when this says `true`. */
  asked?: boolean;
  /** `false`: never offered as a wrong choice. */
  offered?: boolean;
  /**
   * Other words for the same thing that are right when it is typed, after the article that is shown: "auto". One of
   * another gender has its own: "la nevera". Braces hold choices: "¿{Puede|Podría} repetir{| eso}?"
   */
  fits?: string[];
  /** Label of its button, where it is not the English text. */
  button?: string;
  /** Another picture for the exercises (colors only). */
  exercisePicture?: string;
}

export type Mark = "*" | "/" | "";

/**
 * Spanish, English, picture line. An adjective gives both forms: "Limpio / Limpia".
 * An entry without a picture line is the example sentence of the word before it.
 */
export type Word =
  | [foreign: string, english: string, picture: string, options?: WordOptions]
  | [sentence: string, english: string, picture?: undefined, options?: WordOptions];

/** A question about a word of the lesson; `*...*` marks that word in the answer. */
export interface Question {
  /** Spanish and English. Without it the answer itself is asked, with a gap for the marked word. */
  question?: [foreign: string, english: string];
  answer: [foreign: string, english: string];
  picture: string;
}

export interface VocabularyLesson {
  /** Of its page. Without one it has the next color in turn. */
  color?: LessonColor;
  /** Names the topic: shown first, never asked. Lessons whose first word is an ordinary one have none. */
  heading?: Word;
  words: Word[];
  /** The title, where it is not the first entry in both languages: "Las frutas (Fruits)". */
  title?: string;
  /** Shown on the start cover as an important note. */
  note?: string;
  /** One mark for all entries, whatever their article. */
  mark?: Mark;
  questions?: Question[];
  /** A further wrong choice for a lesson with too few words to fill its picture choice. */
  extraPicture?: [english: string, picture: string];
  /** Its entries are so many that each has one recording, for both speeds. */
  recordedOnce?: true;
  /** `false`: the extra practice of all words leaves it out. */
  inPractice?: false;
}

/** What may follow a line where the usual does not hold. */
interface LineOptions extends Pick<SpeechOptions, "say"> {
  /**
   * Whether an exercise asks for its translation. Usual: it does, but for short lines. "choice": it is only offered
   * beside others.
   */
  asked?: boolean | "choice";
  /** Whether the "Quick response" exercise asks for the reply to this line. Usual: it does after every question. */
  wantsReply?: boolean;
  /** `false`: never a wrong reply, because it might fit other questions too. */
  offered?: false;
  /** Lines, counted from 1, that would be a reply to this one as well: they are no wrong ones here. */
  alsoAnsweredBy?: number[];
  /** `false`: nobody understands it without the lines before it, so the language practice never draws it. */
  alone?: false;
  /** Who stands on this side from here on: another person, or the same one with another look. */
  left?: Speaker;
  right?: Speaker;
}

/** Spanish and English of what somebody says. */
export type Line = [foreign: string, english: string, options?: LineOptions];

/** A figure as in picture lines: "emma". */
export type Speaker = string;

export interface Conversation {
  /** Of its page. Without one it has the next color in turn. */
  color?: LessonColor;
  /** The Spanish title; the English one is that of the menu. The travel story has none. */
  title?: string;
  /** Who begins, at the left, and who answers. Each speaks with a voice of their own. */
  speakers: [left: Speaker, right: Speaker];
  /** Both together, as the menu shows them. What follows the bar is also where they talk. */
  picture: string;
  /** The two take turns. */
  lines: Line[];
}

/**
 * Spanish, English, picture line. `*...*` marks the subject and the verb; the verb ends the last marked part.
 * `_..._` is green: a past participle after "haber", or what calls for the subjunctive.
 */
export type VerbSentence = [
  foreign: string,
  english: string,
  picture: string,
  options?: SpeechOptions & {
    /** Shown beside the picture as an important note. */
    note?: string;
  },
];

/** A lesson on one verb, or on six in one tense. Its forms, tables and explanations are made from its number. */
export interface VerbLesson {
  /** In the order that `npm run check verb/23 -- --expect` prints. */
  sentences: VerbSentence[];
  /** Further sentences, asked in the exercises of key verbs only. */
  more?: VerbSentence[];
  /** Hidden under the pieces of the match exercise. Express lessons have none. */
  puzzle?: string;
}

/** Spanish and English. `alone`: it is understood without the lines before it, so the language practice asks it, too. */
export type StoryLine = [foreign: string, english: string, options?: { alone: true }];

/** A story to read, a line at a time. */
export interface Story {
  /** Spanish and English, without a full stop. */
  title: [foreign: string, english: string];
  /** What learners are told before they begin, beside others of the same level. */
  length: "Short" | "Medium" | "Long" | "Very Long";
  /** The whole story in one picture, which gives nothing away. */
  picture: string;
  /** Whose voice says its lines in the language practice, where "I" tells it: a figure as in conversations. */
  voice?: string;
  /** The first English sentences are shown in the list: they must sell the story. */
  lines: StoryLine[];
}

// Written around a lesson, these let the editor check and complete it.
export const grammarLesson = (lesson: GrammarLesson): GrammarLesson => lesson;
export const vocabularyLesson = (lesson: VocabularyLesson): VocabularyLesson => lesson;
export const conversation = (lesson: Conversation): Conversation => lesson;
export const verbLesson = (lesson: VerbLesson): VerbLesson => lesson;
export const story = (text: Story): Story => text;
