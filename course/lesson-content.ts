// Types of the compiled lessons and lists that the app loads. Offline devices may have files of earlier versions. So
// fields must keep their names, and screens must also work where a new field is missing.
//
// The compiler makes an item of each word and sentence in a lesson file. The line
//
//   ["Ana *come* una manzana.", "Ana *eats* an apple.", "ana:eat+apple | kitchen"]
//
// becomes an item with the fields below. Its options keep their names: lesson-format.ts explains `fits`, `asked` and
// the others.
//
//   foreign: "Ana <strong>come</strong> una manzana.", english: "Ana <em>eats</em> an apple.",
//   picture: "/block/9/images/pic1.jpg", fast: "/block/9/sounds/sound1.mp3", slow: "/block/9/sounds/sound2.mp3"

import { courseLanguageAbbreviation } from "./course-language.ts";
import type { DictionarySide } from "./dictionary-normalization.ts";
import type { LessonColor } from "./lesson-color.ts";
import type { LessonKey } from "./map/lesson-keys-and-rows.ts";
import type { CardModuleLetter, ModuleKey } from "./modules.ts";

export interface FlashCardReference {
  lesson: number;
  /** Position of the item in its lesson, from 1. */
  item: number;
  category: CardModuleLetter;
  /** Number of copies in the deck: more copies are shown more often. Default: 1. */
  copies?: number;
}

export interface BilingualText {
  foreign: string;
  english: string;
}

export interface ExerciseItem extends BilingualText {
  picture: string;
  fast: string;
  /** The item's flash card. Absent for explanations, and for sentences that belong to another lesson. */
  card?: FlashCardReference;
  hint?: string;
  fits?: string[];
  /** Words that look like a typo of the answer, but count as wrong. */
  others?: string[];
  exercise?: Partial<Pick<ExerciseItem, "foreign" | "english" | "picture" | "fast">>;
  asked?: false;
}

export interface ContentItem extends ExerciseItem {
  /** "title" names the topic of the lesson. "word" includes phrases and verb forms. */
  kind: "title" | "word" | "sentence";
  slow: string;
  note?: string;
  offered?: false;
  alone?: false;
}

/** A further wrong choice for exercises of lessons that have too few items. */
type Decoy = BilingualText & Pick<ContentItem, "picture">;

export interface Narration {
  text: string;
  recording: string;
}

interface LessonContent<Kind extends ContentItem = ContentItem> {
  lessonNumber: number;
  lessonTitle: string;
  cover: string;
  color?: LessonColor;
  /** The words or sentences of the lesson. Flash cards refer to them by position, so the order matters. */
  items: Kind[];
}

export interface ExampleItem extends ContentItem {
  /**
   * Index of the example's section. On an exercise page, which has the examples of several lessons: index of the
   * lesson.
   */
  section: number;
}

/** A page with the exercises for several grammar lessons on one topic. It has the examples of all of them. */
export interface BlockExercisePage extends LessonContent<ExampleItem> {
  borrowed: ExampleItem[];
  exerciseNote?: string;
  teachesGender?: true;
}

export interface BlockLessonContent extends BlockExercisePage {
  /**
   * Where learners practice the examples: in this lesson, or on a page that it shares with other lessons. Absent if
   * there are no exercises.
   */
  exercises?: "here" | { page: number; category: string };
  titleRecording: string;
  /** The lesson's name in menus, in both languages, if it differs from the title. */
  menuName?: string[];
  introduction: string[];
  sections: BlockSection[];
  showsEndings?: true;
  closing?: Narration;
}

export interface BlockSection {
  title: BilingualText;
  heading: BilingualText & Pick<ContentItem, "fast" | "slow">;
  narration?: Narration;
  skipsHeading?: true;
}

export interface VocabItem extends ContentItem {
  /** The word's gender. Absent for words without one, such as greetings and numbers. */
  gender?: "feminine" | "masculine";
  label: string;
}

/** A question that is answered with a word of the lesson, or a sentence with a gap for that word. */
export interface VocabQuestion {
  /** Position of the right word in `items`, from 1. */
  answer: number;
  question: BilingualText & { recording: string };
  solution: BilingualText & { recording: string };
  picture: string;
}

export interface VocabLessonContent extends LessonContent<VocabItem> {
  fillIns: VocabQuestion[];
  decoy?: Decoy;
  note?: string;
  withoutExercises?: true;
}

export interface ConjugationTableContent {
  rows: BilingualText[];
  /** Title of the table, such as "Preterite". Only lessons on one verb have it. */
  tense?: string;
  board?: MatchPuzzleContent;
}

export interface MatchPuzzleContent {
  title: string;
  picture: string;
  /**
   * The places for verb forms. `label` names the person ("yo"). `accepts` is the right form, or only its ending if the
   * place shows the `stem`.
   */
  targets: { label: string; accepts: string; stem?: string }[];
}

/**
 * The items of a verb lesson come in pairs: a verb form, then a sentence with it. For each pair, `pairs` tells what is
 * highlighted in which table.
 */
export interface VerbLessonContent extends LessonContent {
  /**
   * "individual": one verb in five tenses. "key": an important verb in a few tenses. "express": six verbs in one tense.
   * "gathered": more examples of verbs, taken from the lessons on these verbs.
   */
  kind: "individual" | "key" | "express" | "gathered";
  pairs: HighlightedTableRows[];
  tables: ConjugationTableContent[];
  /** True if the lesson teaches commands. The rows of its tables are then "habla", "no hables" and so on. */
  imperative?: true;
  more: ContentItem[];
  decoys: Decoy[];
  note?: string;
  verb?: VerbFacts;
}

export interface HighlightedTableRows {
  title: string;
  /** Index in the lesson's `tables`. */
  table: number;
  /** Indexes of the table rows with this verb form. */
  rows: number[];
}

export interface VerbFacts {
  name: string;
  regularity: string;
  verbClass: VerbClass;
  /** The present participle: "viniendo". */
  participle: string;
  /** The letters that all forms begin with. "(none)" if no letters are the same in all forms. */
  stem: string;
  pronominal?: true;
  irregularity?: string;
}

/** Ending of the infinitive, such as "AR". Empty if the language has no verb classes. */
export type VerbClass = string;

export type RecordedText = BilingualText & { recording: string };

/** The content of verb lessons 117 to 140, which teach the regular endings of a tense. */
export interface VerbEndingLessonContent extends Omit<LessonContent, "items"> {
  tense: string;
  verbClass: VerbClass;
  imperative?: true;
  introduction: Narration[];
  persons: BilingualText[];
  /** Conjugation tables to present: first only the endings, then whole verbs. */
  taught: EndingLessonTable[];
  /**
   * The verbs that exercises ask: `board` is for the match exercise, `persons` has the forms for the writing exercise.
   * Empty if the lesson has no exercises.
   */
  asked: { board: MatchPuzzleContent; persons: RecordedText[] }[];
}

export interface EndingLessonTable {
  verbClass?: VerbClass;
  stem: string;
  /** Has no recording if the table shows only endings. */
  infinitive: BilingualText & Partial<RecordedText>;
  persons: RecordedText[];
  picture: string;
}

export interface ConvoItem extends ContentItem {
  speaker: 1 | 2;
  /** Recording of the English text. */
  inEnglish: string;
  faces: [SpeakerFace, SpeakerFace];
  /** Whether the "Quick response" exercise asks for the reply to this line, which is the next line. */
  wantsReply?: true;
  /** Whether exercises may offer this line as a wrong reply to other lines. */
  offeredAsReply?: true;
  alsoAnsweredBy?: readonly number[];
}

export interface SpeakerFace {
  picture: string;
  /** The face in `picture` with an open mouth. While the speaker talks, the app switches between both pictures. */
  talking: string;
}

export interface ConvoLessonContent extends LessonContent<ConvoItem> {
  titleRecording: string;
}

/** Exercises that mix the items of all lessons in a module. They are stored as lesson 0. */
export interface CombinedPracticeContent extends Omit<LessonContent, "items"> {
  lessonNumber: 0;
  lessons: { [lesson: number]: ExerciseItem[] };
}

export interface LessonContentByModule {
  block: BlockLessonContent | BlockExercisePage | CombinedPracticeContent;
  vocab: VocabLessonContent | CombinedPracticeContent;
  verb: VerbLessonContent | VerbEndingLessonContent | CombinedPracticeContent;
  convo: ConvoLessonContent;
}

export type AnyLessonContent = LessonContentByModule[ModuleKey];

/**
 * The content hash of each picture and recording in a lesson. The keys are their addresses. Stored as
 * `<module>/<number>/media.json`.
 */
export type MediaHashes = Record<string, string>;

export function itemsOfLesson(content: AnyLessonContent): readonly ContentItem[] {
  return "items" in content ? content.items : [];
}

/**
 * The search index of a module. Each list has one text per lesson. Lists named "Red" have the taught words, "Blue" the
 * other words of the sentences.
 */
export interface ModuleSearchLists {
  [name: string]: string[];
}

export type SearchListKind =
  "BlockBlue" | "Convo" | "ConvoTitles" | "VerbRed" | "VerbBlue" | "VocabRed" | "VocabBlue";

/** Returns the name of a list in the search index, which begins with the language: "spVocabRed". */
export const searchListName = (list: SearchListKind): string => courseLanguageAbbreviation + list;

/** Further search keywords, at `search/scripts/<language>/keywords.json`. */
export interface SearchKeywords {
  lessons: Partial<Record<LessonKey, LessonKeywords>>;
  /** Patterns that find a lesson by an example, such as "I was doing". Cached files of earlier versions lack them. */
  grammar?: readonly (readonly [said: string, lesson: LessonKey])[];
  untaught: string;
}

export interface LessonKeywords {
  /** Names by which learners may search for the lesson, separated by commas: "prepositions,por vs para". */
  called: string;
  taught: string;
  /** Other forms of the lesson's verb, which its tables don't show: "hablando". */
  also: string;
}

export type TranslationPair = [foreign: string, english: string];

/**
 * What many people look up in the dictionary, by language, with its translations: "light" has "la luz (lamp) / ligero
 * (weight)".
 */
export type CommonLookups = Record<
  DictionarySide,
  readonly (readonly [lookedUp: string, translations: string])[]
>;

/**
 * A part of the dictionary: for each language, translations by word or phrase. The most common translation comes first.
 */
export interface DictionaryPart extends Record<DictionarySide, Record<string, string>> {
  /**
   * Verbs by the first five letters of their forms. If a word has no entry, the dictionary conjugates these verbs to
   * find it.
   */
  verbs: Record<string, (readonly [infinitive: string, english: string])[]>;
}

/**
 * All words that the dictionary knows in a language, separated by spaces: the common look-ups, the others, and names of
 * people.
 */
export type SpellingWords = readonly [lookedUp: string, others: string, names: string];

export interface PlainSentence
  extends Pick<ContentItem, "foreign" | "english" | "picture" | "fast" | "slow"> {
  /** Picture of the speaker, if the sentence is from a conversation. */
  speaker?: string;
}

/**
 * Sentences for the language practice, by module and lesson, or by story. Each length of sentences has its own file:
 * `extra/sentences/<length>.json`.
 */
export type LanguagePracticeSentences = Partial<
  Record<ModuleKey | "story", { [number: number]: PlainSentence[] }>
>;

/** Content of `audio/english.json`: title and recordings of each conversation in the audio course. */
export interface AudioCourseContent {
  [conversation: number]: {
    title: string;
    titleRecording: string;
    lines: Pick<ConvoItem, "fast" | "slow" | "inEnglish">[];
  };
}

export interface StoryListEntry {
  number: number;
  level: StoryLevel;
  title: string;
  length: string;
  teaser: string;
  steps: number;
}
export type StoryLevel = 1 | 2 | 3;

/** The title and the lines of a story, at `extra/story/<number>.json`. */
export type StoryContent = TranslationPair[];
