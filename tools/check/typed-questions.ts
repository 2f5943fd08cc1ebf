/*
 * Builds the questions of a lesson that learners answer by typing, each with the rules for judging
 * its spelling. The lesson's content is loaded, its kind is recognized by the properties it has,
 * and the question builders of the matching player in the app turn its items into questions. The
 * reference and the title are added last, in one place for all kinds. A lesson without content or
 * without typed questions gives an empty list.
 */
import type { SpellingRules } from "../../app/exercise/answers/answer-spelling-check.ts";
import type { ContentWithoutAccentKeys } from "../../app/exercise/answers/typed-question-state.ts";
import { withExerciseOverrides } from "../../app/exercise/question-texts.ts";
import {
  exerciseSentences,
  gapQuestionContent,
  gapSpellingRules,
  textInLastTag,
} from "../../app/players/block/exercise-sentences.ts";
import {
  gapQuestionContent as verbQuestion,
  verbSpellingRules,
} from "../../app/players/verb/gap-questions.ts";
import {
  verbEndingQuestionContent,
  verbEndingSpellingRules,
} from "../../app/players/verb-endings/ending-question.ts";
import { missingImperativeMark } from "../../app/players/verb-endings/verb-ending.ts";
import {
  taughtForms,
  wordQuestionContent,
  wordSpellingRules,
} from "../../app/players/vocab/exercise-words.ts";
import type { AnyLessonContent, ExerciseItem } from "../../course/lesson-content.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { lessonContent } from "../lesson-content-and-media.ts";

export interface TypedQuestion {
  /** Example: "verb/23/4" is the fourth question of verb lesson 23. */
  reference: string;
  title: string;
  question: ContentWithoutAccentKeys;
  rules: SpellingRules;
  /**
   * Set for the questions about verb endings and left out for all others.
   */
  hidesAnswerLength?: true;
  /**
   * Missing for verb endings, whose questions are made from a picture and a person instead of an
   * item.
   */
  item?: ExerciseItem;
  /**
   * Set for words and gaps. It is an empty text where the English doesn't show clearly which part
   * translates the answer.
   */
  answerEnglish?: string;
}

export async function typedQuestionsOfLesson(module: ModuleKey, number: number): Promise<TypedQuestion[]> {
  const content = await lessonContent(module, number);
  if (!content) return [];
  // Numbers the questions that remain after filtering. If the second of three items isn't asked,
  // the third gets number 2, so a change to "asked" shifts the references after it.
  return questionsOf(module, content).map((question, index) => ({
    ...question,
    reference: `${module}/${number}/${index + 1}`,
    title: content.lessonTitle,
  }));
}

/**
 * What can be made from the content alone. The two fields left out need the lesson's number and
 * title.
 */
type LessonQuestion = Omit<TypedQuestion, "reference" | "title">;

function questionsOf(module: ModuleKey, content: AnyLessonContent): LessonQuestion[] {
  // This content gathers the items of several lessons. They are joined into one list in the order
  // of the object's values, and the module decides which kind of question they become.
  if ("lessons" in content) {
    const items = Object.values(content.lessons).flat();
    if (module === "verb")
      return items.map((item) => typedVerbQuestion(item, verbSpellingRules("gathered", item)));
    return module === "vocab"
      ? typedWordQuestions(items)
      : typedGapQuestions(items.map(withExerciseOverrides));
  }
  // Makes one question for each person that a board asks. Forms that the imperative lacks are
  // dropped afterwards, because the mark for them shows only in the finished question's answer.
  if ("taught" in content)
    return content.asked.flatMap(({ board, persons }) =>
      persons
        .map((person) => ({
          question: verbEndingQuestionContent(board.picture, person),
          rules: verbEndingSpellingRules(person),
          hidesAnswerLength: true as const,
        }))
        .filter(({ question }) => question.answer !== missingImperativeMark),
    );
  if ("pairs" in content) {
    const { kind, items, more } = content;
    const all = [...items, ...more];
    // Collects the answers of all items, even those that aren't asked, because the spelling rules
    // take the whole list into account. The answers are built in the same way as the questions, so
    // both pick the same verb.
    const answers = all.map((item) => verbQuestion(item, alwaysAskMainVerb).answer);
    return askable(all).map((item) => typedVerbQuestion(item, verbSpellingRules(kind, item, answers)));
  }
  if ("fillIns" in content) return content.withoutExercises ? [] : typedWordQuestions(content.items);
  if (!("borrowed" in content)) return [];
  // Skips grammar lessons that have no exercises of their own. An exercise page asks the sentences of several such
  // lessons.
  if ("sections" in content && content.exercises !== "here") return [];
  // The extra sentences follow the main ones, and their numbers continue from there.
  const { main, extra } = exerciseSentences(content);
  return typedGapQuestions([...main, ...extra]);
}

/**
 * Replaces `Math.random`, because in some German sentences exercises choose between the main verb and its auxiliary.
 */
const alwaysAskMainVerb = () => 1;

const typedVerbQuestion = (item: ExerciseItem, rules: SpellingRules): LessonQuestion => ({
  question: verbQuestion(item, alwaysAskMainVerb),
  rules,
  item,
});

function typedWordQuestions(items: readonly ExerciseItem[]): LessonQuestion[] {
  // Taken from all items before the filter, so that a word which is taught but not asked still
  // counts when an answer is judged.
  const taught = taughtForms(items);
  return askable(items)
    .map(withExerciseOverrides)
    .map((item) => ({
      question: wordQuestionContent(item),
      rules: wordSpellingRules(item, taught),
      item,
      answerEnglish: item.english,
    }));
}

/**
 * Passes the unfiltered sentences to the spelling rules, while questions are made just from those
 * that are asked.
 */
const typedGapQuestions = (sentences: readonly ExerciseItem[]): LessonQuestion[] =>
  askable(sentences).map((item) => ({
    question: gapQuestionContent(item),
    rules: gapSpellingRules(item, sentences),
    item,
    // Empty unless exactly one part of the English is marked. Otherwise it isn't clear what translates the answer.
    answerEnglish: item.english.split("<em>").length === 2 ? textInLastTag(item.english, "em") : "",
  }));

/**
 * Items without the property are asked; only an explicit false leaves one out.
 */
const askable = <Kind extends ExerciseItem>(items: readonly Kind[]) =>
  items.filter((item) => item.asked !== false);
