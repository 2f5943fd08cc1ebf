import { asAsked, promptOf } from "../../app/exercise/asked.ts";
import { firstOfEach } from "../../app/exercise/shuffle.ts";
import { judge, normalized, type SpellingRules } from "../../app/exercise/spelling.ts";
import { gapRules, sentenceLists, taughtPart, withGap } from "../../app/players/block/exercise-sentences.ts";
import { endingOf, endingRules } from "../../app/players/ending/ending-of.ts";
import { takenAnswer, verbRules } from "../../app/players/verb/exercise-sentences.ts";
import { taughtForms, withoutArticle, wordRules } from "../../app/players/vocab/exercise-words.ts";
import { plainText } from "../../app/ui/course-text.tsx";
import type { ModuleKey } from "../../course/modules.ts";
import type {
  Asked,
  BlockExercisePage,
  VerbEndingLessonContent,
  VerbLessonContent,
  VocabLessonContent,
} from "../../course/records.ts";
import { lessonContent } from "../course.ts";

// Answers every question of a lesson with each other answer of its page, by the rules that the exercises judge by.

interface Question {
  /** What the learner reads. */
  shown: string;
  answer: string;
  /** English of the answer alone, where it is marked. */
  meaning: string;
  rules: SpellingRules;
}

/**
 * A line for every question to which another answer of the page passes, or has the same English and might be right as
 * well.
 */
export async function answersToJudge(module: ModuleKey, number: number): Promise<string[]> {
  const questions = await questionsOf(module, number);
  const answers = firstOfEach(questions, ({ answer }) => normalized(answer));
  return questions.flatMap(({ shown, answer, meaning, rules }) => {
    const meansSame = questions
      .filter((other) => isSameMeaning(meaning, other.meaning))
      .map(({ answer }) => answer);
    const found: Record<"passes" | "nearly passes" | "fits, too?", string[]> = {
      passes: [],
      "nearly passes": [],
      "fits, too?": [],
    };
    for (const { answer: other } of answers) {
      if (normalized(other) === normalized(answer)) continue;
      const { kind } = judge(answer, other, rules);
      if (kind === "right") found.passes.push(other);
      else if (kind !== "wrong") found["nearly passes"].push(other);
      else if (meansSame.some((same) => normalized(same) === normalized(other)))
        found["fits, too?"].push(other);
    }
    const lists = Object.entries(found).filter(([, others]) => others.length > 0);
    if (lists.length === 0) return [];
    const told = lists.map(([how, others]) => `${how}: ${others.join(", ")}`).join("; ");
    return [`${module}/${number}: ${shown} [${answer}] ${told}`];
  });
}

/** "is mine" and "mine" are one. */
const isSameMeaning = (one: string, other: string) => one !== "" && withoutBe(one) === withoutBe(other);
const withoutBe = (meaning: string) => meaning.replace(/^(is|are|was|were) |['’]s$/g, "");

async function questionsOf(module: ModuleKey, number: number): Promise<Question[]> {
  const content = await lessonContent(module, number);
  if (!content || "lessons" in content) return [];
  if ("taught" in content) return endingQuestions(content);
  if ("pairs" in content) return verbQuestions(content);
  if ("fillIns" in content) return content.withoutExercises ? [] : vocabularyQuestions(content);
  if ("borrowed" in content) {
    // Most grammar lessons are asked on the exercise page of their category.
    return "sections" in content && content.exercises !== "here" ? [] : grammarQuestions(content);
  }
  return [];
}

function grammarQuestions(content: BlockExercisePage): Question[] {
  const { main, extra } = sentenceLists(content);
  const sentences = [...main, ...extra];
  return asked(sentences).map((sentence) => ({
    shown: `${plainText(withGap(sentence.foreign)).replace(/\u00a0+/g, "___")} ${plainText(promptOf(sentence))}`,
    answer: taughtPart(sentence.foreign, "strong"),
    meaning: taughtPart(sentence.english, "em").toLowerCase() + (sentence.hint ?? ""),
    rules: gapRules(sentence, sentences),
  }));
}

function vocabularyQuestions({ items }: VocabLessonContent): Question[] {
  const rules = wordRules({ taught: taughtForms(items) });
  return asked(items.map(asAsked)).map((word) => ({
    shown: plainText(promptOf(word)),
    answer: withoutArticle(plainText(word.foreign)).answer,
    meaning: plainText(word.english).toLowerCase(),
    rules: { ...rules, fits: word.fits },
  }));
}

function verbQuestions({ kind, items, more }: VerbLessonContent): Question[] {
  const answers = [...items, ...more].map(({ foreign }) => takenAnswer(foreign));
  return asked([...items, ...more])
    .filter(({ foreign }) => foreign.includes("</strong>"))
    .map((sentence) => ({
      shown: `${plainText(sentence.foreign)} ${plainText(promptOf(sentence))}`,
      answer: takenAnswer(sentence.foreign),
      meaning: "",
      rules: verbRules(kind, sentence, answers),
    }));
}

function endingQuestions(content: VerbEndingLessonContent): Question[] {
  return content.asked
    .flatMap(({ persons }) => persons)
    .map(({ foreign, english }) => ({
      shown: `${plainText(foreign)} ${english}`,
      answer: endingOf(foreign),
      meaning: "",
      rules: endingRules,
    }));
}

const asked = <Kind extends Asked>(items: readonly Kind[]) => items.filter((item) => item.asked !== false);
