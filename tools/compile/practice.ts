import { type ModuleKey, type PracticeModule, practiceTitle } from "../../course/modules.ts";
import type { ExerciseItem, Item, LessonContent, PracticeContent } from "../../course/records.ts";
import { itemsOf } from "../../course/records.ts";
import { expressLessons } from "../../course/verb/express-verbs.ts";
import type { Tense } from "../../course/verb/spanish-verb-types.ts";
import { planOf, withSynonymVerbs } from "./accepted-verb-forms.ts";
import { type CompiledLesson, LessonMedia } from "./lesson-media.ts";

interface Practice {
  picture: string;
  /** What the practice asks beside or in place of what the lesson's own exercises do. */
  questionFrom(item: Item, lesson: LessonContent[ModuleKey]): Item | null;
  /** What no exercise asks stays in the lists: it uses up a draw. */
  keepsUnasked?: true;
}

const practices: Record<PracticeModule, Practice> = {
  block: {
    picture: "woman:wave man:wave book | school",
    // Words in two forms are asked as they are presented; the lesson's own exercises ask something else of them.
    questionFrom: ({ exercise, ...item }, lesson) =>
      exercise && !("showsEndings" in lesson && lesson.showsEndings) ? { ...item, exercise } : item,
    keepsUnasked: true,
  },
  vocab: {
    picture: "sofia:think red-apple cat book | school",
    questionFrom: (item) => item,
  },
  verb: {
    picture: "emma:think man:run woman:sing | school",
    questionFrom: (item, lesson) =>
      item.kind === "sentence" ? withSynonymVerbs(withTense(item, lesson.lessonNumber)) : null,
  },
};

/** "She sang" may be either past, and "she would sing" what she did every summer. */
const ambiguousInEnglish: Partial<Record<Tense | "infinitive", string>> = {
  preterite: "preterite",
  imperfect: "imperfect",
  conditional: "cond.",
};

/** Among sentences in all tenses each says which one it asks, where its English leaves that open. */
function withTense(item: Item, lesson: number): Item {
  const tense = planOf(item)?.tense;
  const hint = expressLessons[lesson]?.tense ?? (tense && ambiguousInEnglish[tense]) ?? item.hint;
  return hint ? { ...item, hint: hint.toLowerCase() } : item;
}

/** The combined practice of a module: what the exercises of its lessons ask. */
export function compilePractice<Module extends PracticeModule>(
  module: Module,
  lessons: readonly LessonContent[Module][],
): CompiledLesson<Module, PracticeContent> {
  const { picture, questionFrom: asks, keepsUnasked: drawsAll } = practices[module];
  const media = new LessonMedia(module, 0);
  media.cover(picture);
  const questions = (content: LessonContent[Module]) =>
    itemsOf(content).flatMap((item) => {
      const asked = item.asked === false && !drawsAll ? null : asks(item, content);
      return asked ? [questionFields(asked)] : [];
    });
  return {
    content: {
      lessonNumber: 0,
      lessonTitle: practiceTitle(module),
      cover: media.picture("images/pic1.jpg", picture),
      lessons: Object.fromEntries(
        lessons
          .map((content) => [content.lessonNumber, questions(content)] as const)
          .filter(([, items]) => items.length > 0),
      ),
    },
    media: media.files,
  };
}

/** Nothing here presents the items. */
function questionFields(item: Item): ExerciseItem {
  const { foreign, english, picture, fast, card, hint, fits, others, exercise, asked } = item;
  return { foreign, english, picture, fast, card, hint, fits, others, exercise, asked };
}
