import type {
  AnyLessonContent,
  CombinedPracticeContent,
  ContentItem,
  ExerciseItem,
  LessonContentByModule,
} from "../../course/lesson-content.ts";
import { itemsOfLesson } from "../../course/lesson-content.ts";
import { type CombinedPracticeModule, combinedPracticeTitle } from "../../course/modules.ts";
import { expressVerbLessons } from "../../course/verb/express-verb-lessons.ts";
import type { SpanishTense } from "../../course/verb/spanish-tenses.ts";
import { sentenceOutlineOf, withSynonymVerbs } from "./accepted-verb-forms.ts";
import { type CompiledLesson, LessonMediaCollector } from "./lesson-media-collector.ts";

interface Practice {
  picture: string;
  questionFrom(item: ContentItem, lesson: AnyLessonContent): ContentItem | null;
  includes(item: ContentItem): boolean;
}

const practices: Record<CombinedPracticeModule, Practice> = {
  block: {
    picture: "woman:wave man:wave book | school",
    // Uses an example's special wording for exercises (`exercise`), if it has one. Lessons with `showsEndings` are
    // asked as they are shown.
    questionFrom: ({ exercise, ...item }, lesson) =>
      exercise && !("showsEndings" in lesson && lesson.showsEndings) ? { ...item, exercise } : item,
    // Contains sentences that it never asks, too. If a learner types a word of such a sentence, it counts as an error,
    // not as a typo.
    includes: () => true,
  },
  vocab: {
    picture: "sofia:think red-apple cat book | school",
    questionFrom: (item) => ({ ...item, asked: undefined }),
    // Also asks words that the exercises of their lesson only offer as wrong choices. Leaves out titles, words in bold,
    // and words that are never a wrong choice, because they need the other words of their lesson.
    includes: ({ asked, offered, foreign, card }) => {
      const isTitle = asked === false && card?.item === 1;
      return offered !== false && !isTitle && !foreign.startsWith("<strong>");
    },
  },
  verb: {
    picture: "emma:think man:run woman:sing | school",
    questionFrom: (item, lesson) =>
      item.kind === "sentence" ? withSynonymVerbs(withTenseHint(item, lesson.lessonNumber)) : null,
    includes: ({ asked }) => asked !== false,
  },
};

/**
 * Tenses that the English may leave open, each with the hint that names it. "She sang" may be preterite or imperfect,
 * "she would sing" imperfect or conditional.
 */
const ambiguousInEnglish: Partial<Record<SpanishTense | "infinitive", string>> = {
  preterite: "preterite",
  imperfect: "imperfect",
  conditional: "cond.",
};

/**
 * Returns the tense as the lesson's title calls it. "Simple Future II" is the simple future, which learners must not
 * confuse with the immediate one.
 */
const tenseInTitle = (lesson: number) => expressVerbLessons[lesson]?.title.replace(/ [IV]+\b.*/, "");

/**
 * Adds the tense as a hint to sentences of express lessons (six verbs in one tense), and to others whose English leaves
 * the tense open.
 */
function withTenseHint(item: ContentItem, lesson: number): ContentItem {
  const tense = sentenceOutlineOf(item)?.tense;
  const hint = tenseInTitle(lesson) ?? (tense && ambiguousInEnglish[tense]) ?? item.hint;
  return hint ? { ...item, hint: hint.toLowerCase() } : item;
}

export function compileCombinedPractice<Module extends CombinedPracticeModule>(
  module: Module,
  lessons: readonly LessonContentByModule[Module][],
): CompiledLesson<Module, CombinedPracticeContent> {
  const { picture, questionFrom, includes } = practices[module];
  const media = new LessonMediaCollector(module, 0);
  media.addCover(picture);
  const questions = (content: LessonContentByModule[Module]) =>
    itemsOfLesson(content).flatMap((item) => {
      const question = includes(item) ? questionFrom(item, content) : null;
      return question ? [questionFields(question)] : [];
    });
  return {
    content: {
      lessonNumber: 0,
      lessonTitle: combinedPracticeTitle(module),
      cover: media.addPicture("images/pic1.jpg", picture),
      lessons: Object.fromEntries(
        lessons
          .map((content) => [content.lessonNumber, questions(content)] as const)
          .filter(([, items]) => items.length > 0),
      ),
    },
    media: media.files,
  };
}

function questionFields(item: ContentItem): ExerciseItem {
  const { foreign, english, picture, fast, card, hint, fits, others, exercise, asked } = item;
  return { foreign, english, picture, fast, card, hint, fits, others, exercise, asked };
}
