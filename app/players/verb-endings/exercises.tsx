/*
 * Builds the two exercises of a lesson on verb endings from the verbs in `content.asked`: a jigsaw
 * match and a written exercise. The match takes the board of each verb, and the written one turns
 * each person into a question. `verbEndingExercises` passes both on as functions that make the
 * questions, and takes its randomness from the page's platform. Question numbers run on across the
 * verbs in content order, and a revision uses them to find the missed questions again.
 */
import type { RecordedText, VerbEndingLessonContent } from "../../../course/lesson-content.ts";
import { lessonGroups } from "../../../course/modules.ts";
import { sharedAccentKeys } from "../../exercise/answers/accent-keys.ts";
import { createTypedQuestion } from "../../exercise/answers/typed-question.tsx";
import {
  createMatchingQuestions,
  type MatchSettings,
  matchInstructions,
} from "../../exercise/choices/matching-questions.tsx";
import { ExerciseAreaState } from "../../exercise/exercise-area-state.tsx";
import {
  buildExercises,
  type ExerciseTextsAndRules,
  type Question,
} from "../../exercise/exercise-definition.ts";
import { QuestionPicture } from "../../exercise/question-picture.tsx";
import { scoringRules } from "../../exercise/results/scoring-rules.ts";
import { shuffle } from "../../exercise/shuffle.ts";
import type { LessonPage } from "../../lesson/lesson-definition.ts";
import { verbEndingQuestionContent, verbEndingSpellingRules } from "./ending-question.ts";
import { missingImperativeMark } from "./verb-ending.ts";

const slots = lessonGroups.Endings.exercises;

/**
 * The key type ties this list to the slots: a slot added to the group without an entry here
 * doesn't compile.
 */
const exercises: Record<keyof typeof slots, ExerciseTextsAndRules> = {
  match: {
    slot: slots.match,
    title: "CONJUGATION MATCH",
    difficulty: "Difficulty: Easy",
    description: matchInstructions,
    icon: "match",
    scoring: scoringRules.chosen,
    hasPointsCountdown: true,
    afterAnswer: { recording: false, nextMs: 0, resultsMs: 0 },
    rewardsSpeed: true,
  },
  write: {
    slot: slots.write,
    title: "WRITE IT OUT",
    difficulty: "Difficulty: Average",
    description:
      "Type in the correct ending corresponding to the conjugation. No more guessing here, you have to know the ending to get the right answer! Warning: Hints are not available for the endings lessons.",
    icon: "write",
    scoring: scoringRules.typedEnding,
    afterAnswer: { recording: true, nextMs: 500, resultsMs: 1500 },
    rewardsSpeed: false,
  },
};

export function verbEndingExercises(page: LessonPage, content: VerbEndingLessonContent): ExerciseAreaState {
  const { random } = page.platform;
  const puzzles = content.asked.map(({ board }) => board);
  // Only the written exercise uses the list of missed questions. The match always gets all its
  // boards.
  const questions = {
    match: () => createMatchingQuestions(puzzles, jigsawSettings, random),
    write: (missed: readonly number[] | null) => writtenQuestions(content, missed, random),
  };
  return new ExerciseAreaState(page, {
    exercises: buildExercises(questions, exercises, slots),
    revisesIn: "same exercise",
    cardsOf: () => null,
  });
}

const jigsawSettings: MatchSettings = {
  look: "jigsaw",
  pointsDelayOnNewBoardMs: 3500,
  pointsDelayAfterPieceMs: 1500,
  nextBoardMs: 2000,
  resultsMs: 2000,
};

/**
 * Makes the questions of the written exercise, or only the missed ones when revising. The verbs
 * stay in order, and only the persons within a verb are shuffled.
 */
function writtenQuestions(
  content: VerbEndingLessonContent,
  missed: readonly number[] | null,
  random: () => number,
): Question[] {
  const { asked } = content;
  // Collects the keys from the forms of all verbs, so that every question offers the same ones and
  // the keys don't change or give away an answer.
  const keys = sharedAccentKeys(asked.flatMap(({ persons }) => persons.map(({ foreign }) => foreign)));
  let number = 0;
  // Numbers are given before the shuffle, so they depend on the content alone. With two verbs of
  // six persons, the second verb has 7 to 12, however its questions are mixed.
  const byVerb = asked.map(({ board, persons }) =>
    persons.map((person) => personQuestion(++number, board.picture, person, keys)),
  );
  // Numbers start at 1 and indexes at 0: missed questions 2 and 9 are entries 1 and 8 of the flat
  // list. They come back in the order of `missed`, without a shuffle.
  if (missed) return missed.map((number) => byVerb.flat()[number - 1]!);
  return byVerb.flatMap((questions) => shuffle(questions, random));
}

function personQuestion(
  number: number,
  picture: string,
  person: RecordedText,
  accentKeys: string[] | null,
): Question {
  const content = verbEndingQuestionContent(picture, person);
  if (content.answer === missingImperativeMark) return questionWithoutForm(number, picture);
  // The later properties win over the spelling rules, so hints stay off even if those rules should
  // ever set them.
  const rules = { ...verbEndingSpellingRules(person), hints: false, hidesLength: true };
  return createTypedQuestion({ number, recording: person.recording }, { ...content, accentKeys }, rules);
}

/**
 * Returns the question for a person without an imperative form, such as "I". It only shows a picture, and counts as
 * right.
 */
const questionWithoutForm = (number: number, picture: string): Question => ({
  number,
  recording: "",
  pictures: [picture],
  afterAnswer: { recording: false, nextMs: 500, resultsMs: 1500 },
  answersItself: true,
  start: () => () => (
    <div class="typed" id="noForm">
      <QuestionPicture picture={picture} />
    </div>
  ),
});
