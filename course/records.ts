import { searchPrefix } from "./config.ts";
import type { LessonColor } from "./lesson-color.ts";
import type { LessonKey } from "./map/menu-rows.ts";
import type { CardCategory, ModuleKey } from "./modules.ts";

// The lesson records that screens load: one per lesson, at `<module>/<number>/content.json`.
// They are made by the compiler in `tools/` from the short sources beside this file; nobody writes them by hand.
// Devices without a network may have records of earlier versions: screens must read those, too.
//
// Texts may hold the course markup (strong, em, i, br). Foreign texts mark the taught part with <strong>,
// English texts its counterpart with <em>. Addresses of pictures and recordings begin at the root of the site.

/** An example of a lesson that the learner keeps as a flash card. Lesson, item and category name the card. */
export interface Card {
  lesson: number;
  /** The example's place in its lesson, from 1. */
  item: number;
  category: CardCategory;
  /** How often the deck shows it; absent means once. */
  times?: number;
}

export interface Texts {
  foreign: string;
  english: string;
}

/** A word or a sentence with what exercises need of it. */
export interface ExerciseItem extends Texts {
  picture: string;
  fast: string;
  /** The flash card that it makes. Explanations and borrowed sentences make none. */
  card?: Card;
  /** Tells in exercises which of several answers is meant, after the English: "Informal". */
  hint?: string;
  /** Other words that are right in its gap, too. */
  fits?: string[];
  /** Other forms of its word, and other words, that look like a misspelling and are wrong. */
  others?: string[];
  /** What exercises show, say and ask, where it differs. */
  exercise?: Partial<Pick<ExerciseItem, "foreign" | "english" | "picture" | "fast">>;
  /** No exercise asks it. */
  asked?: false;
}

/** What a lesson says. */
export interface Item extends ExerciseItem {
  /** "title": names the topic of its lesson. "word": a phrase or a verb form, too. */
  kind: "title" | "word" | "sentence";
  slow: string;
  /** An important remark beside the picture. */
  note?: string;
  /** No exercise offers it as a wrong choice. */
  offered?: false;
  /** It needs the sentences around it: the language practice never draws it at random. */
  alone?: false;
}

/** Stands beside the choices of a lesson that has too few of them, and is never right. */
type Decoy = Texts & Pick<Item, "picture">;

/** A spoken text in English, with Spanish words in it. */
export interface Narration {
  text: string;
  recording: string;
}

interface Lesson<Kind extends Item = Item> {
  lessonNumber: number;
  lessonTitle: string;
  /** The picture of its start cover. */
  cover: string;
  /** Of its page. Practices and verbs have that of their module. */
  color?: LessonColor;
  /** In the order in which the lesson presents them. Flash cards know an item by its place here, from 1. */
  items: Kind[];
}

/** An example of a grammar lesson. */
export interface Example extends Item {
  /** Index of its section; on exercise pages of the gathered lesson. */
  section: number;
}

/** The exercise page of a category gathers the examples of the lessons before it. */
export interface BlockExercisePage extends Lesson<Example> {
  /** Sentences of other lessons that hold the taught words. */
  borrowed: Example[];
  /** Shown over every picture of the exercises. */
  exerciseNote?: string;
  /** Its words have the color of their gender. */
  teachesGender?: true;
}

/** A grammar page that presents its lesson. */
export interface BlockPresentation extends BlockExercisePage {
  /** Where its examples are asked: here, or on the exercise page of its category. Absent: nowhere. */
  exercises?: "here" | { page: number; category: string };
  titleRecording: string;
  /** What menus call the lesson, in both languages, where its title says something else. */
  menuName?: string[];
  /** Paragraphs of the title screen. */
  introduction: string[];
  sections: BlockSection[];
  /** Its examples are words in two forms, and no sentences. */
  showsEndings?: true;
  closing?: Narration;
}

export interface BlockSection {
  /** On its button. */
  title: Texts;
  /** Beside its examples. */
  heading: Texts & Pick<Item, "fast" | "slow">;
  narration?: Narration;
  /** Going forward leads from the narration straight to the first example. */
  skipsHeading?: true;
}

export interface VocabItem extends Item {
  /** Absent: it has none, as a greeting or a number. */
  gender?: "feminine" | "masculine";
  /** On its button. */
  label: string;
}

/** A question that a word of the lesson answers, or a sentence with a gap for it. */
export interface FillIn {
  /** Place of the word among the items, from 1. */
  answer: number;
  question: Texts & { recording: string };
  /** The whole sentence. */
  solution: Texts & { recording: string };
  picture: string;
}

export interface VocabLessonContent extends Lesson<VocabItem> {
  fillIns: FillIn[];
  decoy?: Decoy;
  /** An important note on the start cover. */
  note?: string;
  /** The lesson is only presented. */
  withoutExercises?: true;
}

/** A verb's forms in one tense. */
export interface ConjugationTable {
  /** A row for each person from "yo" to "ellos"; "-" where there is no such form. */
  rows: Texts[];
  /** "Preterite": of lessons on one verb. */
  tense?: string;
  /** Absent: the lesson doesn't ask these forms. */
  board?: Board;
}

/** Of the match exercise: forms that go beside their persons. */
export interface Board {
  title: string;
  /** Hidden under tiles. */
  picture: string;
  /** `stem` stands there already, and the ending goes after it. */
  targets: { label: string; accepts: string; stem?: string }[];
}

/** Its items come in pairs: a short form, then a sentence that uses it. */
export interface VerbLessonContent extends Lesson {
  /**
   * "individual": a verb in five tenses. "key": an important one, in a few. "express": six verbs in one tense.
   * "gathered": sentences that other lessons hold.
   */
  kind: "individual" | "key" | "express" | "gathered";
  pairs: VerbPair[];
  tables: ConjugationTable[];
  /** Orders are given to some persons only. */
  imperative?: true;
  /** Further sentences, which only exercises ask. */
  more: Item[];
  decoys: Decoy[];
  note?: string;
  /** Of lessons on one verb. */
  verb?: VerbFacts;
}

export interface VerbPair {
  /** On its button. */
  title: string;
  /** Index of the table that stands beside it. */
  table: number;
  /** Indexes of that table's rows that have the form of the pair. */
  rows: number[];
}

export interface VerbFacts {
  /** "Estar (to be)" */
  name: string;
  /** "Slightly Irregular", or what the language calls its kinds of verbs. */
  regularity: string;
  verbClass: VerbClass;
  participle: string;
  /** "(none)": no letters stay the same. */
  stem: string;
  pronominal?: true;
  irregularity?: string;
}

/** "AR", after the end of the infinitive; "" where a language has no such classes. */
export type VerbClass = string;

export type SpokenTexts = Texts & { recording: string };

/** Verb lessons 117 to 140 teach the regular endings of a tense. */
export interface VerbEndingLessonContent extends Omit<Lesson, "items"> {
  tense: string;
  verbClass: VerbClass;
  imperative?: true;
  introduction: Narration[];
  /** Who has which ending. */
  persons: Texts[];
  /** The bare endings, then two verbs. Or a verb of each class, where a lesson teaches all three. */
  taught: EndingTable[];
  /** The verbs of the exercises: the board, and the persons that are asked in writing. Some lessons have none. */
  asked: { board: Board; persons: SpokenTexts[] }[];
}

export interface EndingTable {
  /** Where a lesson teaches all classes. */
  verbClass?: VerbClass;
  stem: string;
  /** Nothing says it over the bare endings. */
  infinitive: Texts & Partial<SpokenTexts>;
  persons: SpokenTexts[];
  picture: string;
}

export interface ConvoLine extends Item {
  speaker: 1 | 2;
  /** The recording of its translation. */
  inEnglish: string;
  /** Both speakers as they look while the line is said. */
  faces: [Face, Face];
  /** The exercise on replies asks what one answers; the next line does. */
  wantsReply?: true;
  /** Offered as a wrong reply to other lines of the other speaker. */
  isReply?: true;
  /** Lines, counted from 1, that would answer this one too: they are not offered there. */
  alsoAnsweredBy?: readonly number[];
}

export interface Face {
  picture: string;
  /** With the mouth open: the two in turn make the speaker talk. */
  talking: string;
}

export interface ConvoLessonContent extends Lesson<ConvoLine> {
  titleRecording: string;
}

/** The combined practice of a module: what the exercises of its lessons ask. */
export interface PracticeContent extends Omit<Lesson, "items"> {
  lessonNumber: 0;
  lessons: { [lesson: number]: ExerciseItem[] };
}

/** The record of each module of lessons. */
export interface LessonContent {
  block: BlockPresentation | BlockExercisePage | PracticeContent;
  vocab: VocabLessonContent | PracticeContent;
  verb: VerbLessonContent | VerbEndingLessonContent | PracticeContent;
  convo: ConvoLessonContent;
}

/**
 * At `<module>/<number>/media.json`: the addresses of the pictures and recordings that a lesson needs, each with a mark
 * that changes with the file.
 */
export type MediaList = Record<string, string>;

/** The items of any lesson; none of those that only gather what others hold. */
export function itemsOf(content: LessonContent[ModuleKey]): readonly Item[] {
  return "items" in content ? content.items : [];
}

/**
 * What the search knows of the lessons, a file for each module at `search/scripts/<language>/<module>.json`. Every
 * list has an entry per lesson, from lesson 1 on. "Red" words are those that a lesson teaches, "blue" ones the other
 * words of its sentences.
 */
export interface SearchLists {
  [name: string]: string[];
}

export type SearchList =
  "BlockBlue" | "Convo" | "ConvoTitles" | "VerbRed" | "VerbBlue" | "VocabRed" | "VocabBlue";

/** Lists are named by their language: "spVocabRed". */
export const listName = (list: SearchList): string => searchPrefix + list;

/**
 * What finds a lesson though the menus and the index don't say it, at `search/scripts/<language>/keywords.json`. Between
 * two phrases stands a comma: "prepositions,por vs para".
 */
export interface SearchKeywords {
  lessons: Partial<Record<LessonKey, LessonKeywords>>;
  /** Expressions that find a piece of grammar in what is typed, and the lesson on it. Devices may keep lists without. */
  grammar?: readonly (readonly [said: string, lesson: LessonKey])[];
  /** Words that no lesson teaches, and the dictionary knows. */
  untaught: string;
}

export interface LessonKeywords {
  /** Names that learners give it. */
  called: string;
  /** What it teaches, in all its forms. */
  taught: string;
  /** Forms of its verb that another lesson teaches. */
  also: string;
}

/** A text in the course language and its English. */
export type Translated = [foreign: string, english: string];

/**
 * What people ask the dictionary most in each language, with its answers in their order: "mom / mum", "la mamá"; "light",
 * "la luz (lamp) / ligero (weight)".
 */
export type CommonLookups = Record<
  "foreign" | "english",
  readonly (readonly [asked: string, answers: string])[]
>;

/** A part of the dictionary: what it answers to the words and phrases of each language, the commonest first. */
export interface WordList extends Record<"foreign" | "english", Record<string, string>> {
  /** Verbs by the first letters of their forms in both languages. These answer what has no entry. */
  verbs: Record<string, (readonly [infinitive: string, english: string])[]>;
}

/** All words of a language that the dictionary knows, with blanks between them: those that are asked most, and the others. */
export type Spelling = readonly [asked: string, others: string];

/** A sentence of a lesson in plain texts, as the language practice uses it. */
export interface PlainSentence extends Pick<Item, "foreign" | "english" | "picture" | "fast" | "slow"> {
  /** Picture of who says it, in a conversation. */
  speaker?: string;
}

/** What the language practice draws from at random, at `extra/sentences.json`: by module and lesson, or by story. */
export type PracticeSentences = Partial<Record<ModuleKey | "story", { [number: number]: PlainSentence[] }>>;

/** What the audio course plays, at `audio/english.json`: the recordings of each conversation that is written. */
export interface AudioCourseContent {
  [conversation: number]: {
    title: string;
    titleRecording: string;
    lines: Pick<ConvoLine, "fast" | "slow" | "inEnglish">[];
  };
}

/** The stories as the practice screen lists them, at `extra/stories.json`. */
export interface StoryEntry {
  number: number;
  level: StoryLevel;
  title: string;
  length: string;
  /** How it begins. */
  teaser: string;
  steps: number;
}
export type StoryLevel = 1 | 2 | 3;

/** What a story shows, step by step, at `extra/story/<number>.json`. The title comes first. */
export type StoryContent = Translated[];
