import { asAsked } from "../../app/exercise/question-texts.ts";
import type { SpellingRules } from "../../app/exercise/spelling.ts";
import type { GapQuestion } from "../../app/exercise/typed-answer.ts";
import {
  gapQuestion,
  gapRules,
  sentenceLists,
  taughtPart,
} from "../../app/players/block/exercise-sentences.ts";
import { endingQuestion, endingRules } from "../../app/players/ending/ending-question.ts";
import { noForm } from "../../app/players/ending/verb-ending.ts";
import { gapQuestion as verbQuestion, verbRules } from "../../app/players/verb/exercise-sentences.ts";
import { meaningQuestion, taughtForms, wordRules } from "../../app/players/vocab/exercise-words.ts";
import type { ModuleKey } from "../../course/modules.ts";
import type { ExerciseItem, LessonContent } from "../../course/records.ts";
import { lessonContent } from "../course-content.ts";

// Every question that a page asks in writing, as its exercises ask and judge it.

export interface Written {
  /** "verb/23/4": the page and the question's place on it. */
  place: string;
  /** Of the page. */
  title: string;
  question: GapQuestion;
  rules: SpellingRules;
  /** The board with a slot for each letter comes only with the answer. */
  hidesLength?: true;
  item?: ExerciseItem;
  /** Of the answer alone. */
  english?: string;
}

export async function writtenQuestions(module: ModuleKey, number: number): Promise<Written[]> {
  const content = await lessonContent(module, number);
  if (!content) return [];
  return questionsOf(module, content).map((question, index) => ({
    ...question,
    place: `${module}/${number}/${index + 1}`,
    title: content.lessonTitle,
  }));
}

type OfPage = Omit<Written, "place" | "title">;

function questionsOf(module: ModuleKey, content: LessonContent[ModuleKey]): OfPage[] {
  if ("lessons" in content) {
    const items = Object.values(content.lessons).flat();
    if (module === "verb") return items.map((item) => ofVerb(item, verbRules("gathered", item)));
    return module === "vocab" ? ofWords(items) : ofGaps(items.map(asAsked));
  }
  if ("taught" in content)
    return content.asked.flatMap(({ board, persons }) =>
      persons
        .map((person) => ({
          question: endingQuestion(board.picture, person),
          rules: endingRules(person),
          hidesLength: true as const,
        }))
        .filter(({ question }) => question.answer !== noForm),
    );
  if ("pairs" in content) {
    const { kind, items, more } = content;
    const all = [...items, ...more];
    const answers = all.map((item) => verbQuestion(item, never).answer);
    return asked(all).map((item) => ofVerb(item, verbRules(kind, item, answers)));
  }
  if ("fillIns" in content) return content.withoutExercises ? [] : ofWords(content.items);
  if (!("borrowed" in content)) return [];
  // Most grammar lessons are asked on the exercise page of their category.
  if ("sections" in content && content.exercises !== "here") return [];
  const { main, extra } = sentenceLists(content);
  return ofGaps([...main, ...extra]);
}

/** The auxiliary is never asked in place of the verb. */
const never = () => 1;

const ofVerb = (item: ExerciseItem, rules: SpellingRules): OfPage => ({
  question: verbQuestion(item, never),
  rules,
  item,
});

function ofWords(items: readonly ExerciseItem[]): OfPage[] {
  const taught = taughtForms(items);
  return asked(items)
    .map(asAsked)
    .map((item) => ({
      question: meaningQuestion(item),
      rules: wordRules(item, taught),
      item,
      english: item.english,
    }));
}

const ofGaps = (sentences: readonly ExerciseItem[]): OfPage[] =>
  asked(sentences).map((item) => ({
    question: gapQuestion(item),
    rules: gapRules(item, sentences),
    item,
    // Of two marked parts neither is the whole meaning.
    english: item.english.split("<em>").length === 2 ? taughtPart(item.english, "em") : "",
  }));

const asked = <Kind extends ExerciseItem>(items: readonly Kind[]) =>
  items.filter((item) => item.asked !== false);
