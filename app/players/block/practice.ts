import type { BlockPracticeContent } from "../../../course/records.ts";
import type { Learner } from "../../account/learner.ts";
import { lessonsNamed, mostAsked, ofCategory, refusalOf } from "../../exercise/combined.ts";
import type { ExerciseArea } from "../../exercise/exercise-area.tsx";
import { shuffle } from "../../exercise/shuffle.ts";
import type { Platform } from "../../platform/platform.ts";
import { readKept } from "../../progress/list.ts";
import { type LessonScores, scores } from "../../progress/scores.ts";
import { exampleSentence, type Sentence } from "./exercise-sentences.ts";
import { blockExercises, type Told } from "./exercises.tsx";

// The combined practice: questions from the exercises that the learner has taken, or from those of a category.

type Questions = BlockPracticeContent["questions"];

const drawnInAll = 50;

/** The pages whose exercises were taken. Lesson 1 joins only when a category names it. */
export function pagesTaken(questions: Questions, taken: readonly LessonScores[]): number[] {
  return Object.keys(questions)
    .map(Number)
    .filter((page) => page !== 1 && (taken[page - 1]?.length ?? 0) > 0);
}

/** Draws from each page in turn. A sentence that its page leaves out uses up its draw. */
export function drawPractice(
  questions: Questions,
  pages: readonly number[],
  random: () => number,
): Sentence[] {
  const numEach = Math.ceil(drawnInAll / pages.length);
  return pages.flatMap((page) => {
    const { forQuestions, engQuestions, folderNums, exNums } = questions[page]!;
    return shuffle([...forQuestions.keys()], random)
      .slice(0, numEach)
      .filter((entry) => forQuestions[entry])
      .map((entry) =>
        exampleSentence(folderNums[entry]!, exNums[entry]!, forQuestions[entry]!, engQuestions[entry]!),
      );
  });
}

export function blockPractice(
  { questions }: BlockPracticeContent,
  { pages, random }: Pick<Platform, "pages" | "random">,
  learner: Learner,
): ExerciseArea {
  const { lessons } = pages.parameters;
  const from = lessons
    ? lessonsNamed(lessons, questions)
    : pagesTaken(questions, readKept(learner, scores("block")));
  const drawn = drawPractice(questions, from, random);
  return blockExercises({
    lessonNumber: 0,
    sentences: { main: drawn.slice(0, mostAsked), extra: [], quesToRemove: [] },
    examples: drawn,
    extraExamples: () => false,
    random,
    told: (exercise) => toldCombined(exercise, lessons !== undefined),
    sprintExtraMs: 3000,
    unavailable: refusalOf(drawn.length),
  });
}

const ofAll =
  "This quiz will allow you to practice up to 30 questions from all the words you learned so far! Simply take this exercise whenever you want further practice.";

function toldCombined({ title, currentQuiz }: Told, isCategory: boolean): Partial<Told> {
  const warning = currentQuiz === 3 ? "WARNING: This exercise is very difficult! " : "";
  return {
    title: `${title} (combined)`,
    menuTitle: title,
    description: isCategory ? ofCategory : warning + ofAll,
  };
}
