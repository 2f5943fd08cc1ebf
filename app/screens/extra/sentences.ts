import { isWritten } from "../../../course/map/written.ts";
import { type Lesson, lessons } from "../../../course/map.ts";
import { exampleMedia, speakerOfLine, speakerPicture } from "../../../course/media-names.ts";
import type { LessonContent } from "../../../course/records.ts";
import { type ModuleKey, moduleKeys } from "../../addresses.ts";
import { config } from "../../config.ts";
import { type Card, cardCategories } from "../../progress/cards.ts";
import type { SentenceLength } from "../../progress/extra-scores.ts";
import { plainText } from "../../ui/course-text.tsx";

export type Content = LessonContent[ModuleKey];

/** An example of a lesson, as it is practised. */
export interface Sentence {
  /** Tells it from all others: "verb|12|4". */
  key: string;
  foreign: string;
  english: string;
  picture: string;
  /** Who says it, in a conversation. */
  speaker?: string;
  fast: string;
  slow: string;
}

/** The vocabulary lessons whose words stand in sentences. */
const vocabularyInSentences = [7, 8, 9, 35, 36, 37, 38, 39, 40, 87, 88, 89, 90, 91, 92, 93, 94];
/** Later ones gather the sentences of others. */
const lastVerbLesson = 169;

export function hasSentences({ module, number, kind, group }: Lesson): boolean {
  if (module === "block") return number > 1 && kind !== "quizOnly";
  if (module === "verb") return group !== "Endings" && number <= lastVerbLesson;
  return module === "convo" || vocabularyInSentences.includes(number);
}

export type LessonsByModule = ReadonlyMap<ModuleKey, readonly number[]>;

/** What random sentences are taken from. */
export const sentenceLessons: LessonsByModule = new Map(
  moduleKeys.map((module) => [
    module,
    lessons
      .filter((lesson) => lesson.module === module && isWritten(lesson.key) && hasSentences(lesson))
      .map(({ number }) => number),
  ]),
);

/** 30 and 56 characters belong to no length. */
export function lengthOf(sentence: string): SentenceLength | null {
  const characters = sentence.length;
  if (characters > 10 && characters < 30) return "easy";
  if (characters > 30 && characters < 56) return "medium";
  return characters > 56 ? "hard" : null;
}

const cleaned = (text: string) =>
  text.replaceAll("…", "...").replaceAll(" .", ".").replaceAll("  ", " ").replace(/ $/, "");

/** A lesson's example, from 1; null when it is no plain sentence. */
export function sentenceAt(
  module: ModuleKey,
  lesson: number,
  item: number,
  content: Content,
): Sentence | null {
  if (!("forExamples" in content) || !("engExamples" in content)) return null;
  const foreign = content.forExamples?.[item - 1];
  const english = content.engExamples?.[item - 1];
  if (!foreign || !english) return null;
  // A gender mark begins the entry; what is left of notes, other forms and lines holds one of the signs.
  const text = cleaned(foreign.replace(/^\*/, "").replace(/<\/?strong>/g, ""));
  if (/[(/<]/.test(text)) return null;
  const { picture, fast, slow } = exampleMedia(module, item, content);
  const address = (path: string) => `/${module}/${lesson}/${path}`;
  return {
    key: [module, lesson, item].join("|"),
    foreign: plainText(text),
    english: plainText(cleaned(english)),
    picture: address(picture),
    ...(module === "convo" && { speaker: address(speakerPicture(lesson, speakerOfLine(item), item)) }),
    fast: address(fast + config.soundType),
    slow: address(slow + config.soundType),
  };
}

/** The examples of a lesson that can be drawn at random. Outside conversations a sentence marks what it teaches. */
export function sentencesIn(
  module: ModuleKey,
  lesson: number,
  content: Content,
  length: SentenceLength,
): Sentence[] {
  const examples = "forExamples" in content ? (content.forExamples ?? []) : [];
  return examples.flatMap((example, index) => {
    const isPlain = module === "convo" || (example.includes("<strong>") && !/%| \/ /.test(example));
    const sentence = isPlain ? sentenceAt(module, lesson, index + 1, content) : null;
    return sentence && isWhole(module, index + 1) && lengthOf(sentence.foreign) === length ? [sentence] : [];
  });
}

/** Verb lessons go by pairs: a short form, then its sentence. */
const isWhole = (module: ModuleKey, item: number): boolean => module !== "verb" || item % 2 === 0;

export function holdsSentence({ category, lesson, item }: Card): boolean {
  const module = cardCategories[category];
  return isWhole(module, item) && (module !== "vocab" || vocabularyInSentences.includes(lesson));
}
