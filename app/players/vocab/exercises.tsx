import type { ExerciseItem } from "../../../course/lesson-content.ts";
import { modules } from "../../../course/modules.ts";
import { sharedAccentKeys } from "../../exercise/answers/accent-keys.ts";
import { normalizeAnswer } from "../../exercise/answers/answer-spelling-check.ts";
import { createTypedQuestion } from "../../exercise/answers/typed-question.tsx";
import type { TypedAnswerRules } from "../../exercise/answers/typed-question-state.ts";
import { ChoiceQuestionState } from "../../exercise/choices/choice-question-state.ts";
import { MissingWordChoice } from "../../exercise/choices/missing-word-choice.tsx";
import {
  createPictureChoiceQuestion,
  picturesPerQuestion,
} from "../../exercise/choices/picture-choice-question.tsx";
import { ExerciseAreaState } from "../../exercise/exercise-area-state.tsx";
import {
  buildExercises,
  type ExerciseTextsAndRules,
  type Question,
} from "../../exercise/exercise-definition.ts";
import type { ExerciseRun } from "../../exercise/exercise-run.ts";
import { defaultPlaybackTimings, QuestionPlayback } from "../../exercise/question-playback.ts";
import { scoringRules } from "../../exercise/results/scoring-rules.ts";
import { pickChoices, shuffle } from "../../exercise/shuffle.ts";
import type { LessonPage } from "../../lesson/lesson-definition.ts";
import { plainText } from "../../ui/formatted-text.tsx";
import { tapOrClick } from "../../ui/tap-or-click.ts";
import {
  type ExerciseWords,
  type FillInContent,
  wordQuestionContent,
  wordSpellingRules,
  wrongChoiceNumbers,
} from "./exercise-words.ts";

const slots = modules.vocab.exercises;

const wordsToChoose = 4;

/**
 * The points for a quick answer begin to fall later than in other exercises, because a sentence takes longer to
 * understand.
 */
const spokenFillIn = { ...defaultPlaybackTimings, pointsDelayMs: 1000 };

const sprint = { beginsAfterMs: 1500 };

const chosen = {
  scoring: scoringRules.chosen,
  hasPointsCountdown: true,
  afterAnswer: { recording: false, nextMs: 0, resultsMs: 0 },
  rewardsSpeed: true,
};
const typed = { afterAnswer: { recording: true, nextMs: 2000, resultsMs: 0 } };

const exercises: Record<keyof typeof slots, ExerciseTextsAndRules> = {
  see: {
    ...chosen,
    slot: slots.see,
    title: "BEGINNER'S LUCK",
    difficulty: "Difficulty: Easy",
    description: `The easiest way to practice. You see and hear a word: ${tapOrClick} the picture that shows it.`,
    icon: "choose",
  },
  listen: {
    ...chosen,
    slot: slots.listen,
    title: "BE ALL EARS",
    difficulty: "Difficulty: Average",
    description: `Nothing to read this time. Listen closely, then ${tapOrClick} the picture of the word you hear.`,
    icon: "listen",
  },
  write: {
    ...typed,
    slot: slots.write,
    title: "WRITE-A-WORD",
    difficulty: "Difficulty: Hard",
    description:
      "Type the word for each picture. Hints help when you are stuck, but they cost points. Too soon? Take the next lesson first, and come back another day.",
    icon: "write",
    scoring: scoringRules.typed,
    rewardsSpeed: false,
  },
  sprint: {
    ...typed,
    slot: slots.sprint,
    title: "FLUENCY SPRINT",
    difficulty: "Difficulty: Fluent",
    description:
      "WARNING: This exercise is very difficult! Type each word before the time runs out, with no hints and no second chances. Keep it for the day when you know these words by heart, and win its Fluency Award.",
    icon: "sprint",
    scoring: scoringRules.sprint,
    rewardsSpeed: true,
  },
};

interface PageQuestions {
  exerciseWords: ExerciseWords;
  overrides?(exercise: ExerciseTextsAndRules): Partial<ExerciseTextsAndRules>;
  /** Whether the words are the learner's flash cards. Then missed words add no new cards. */
  ofFlashCards?: boolean;
}

export function vocabExercises(
  page: LessonPage,
  { exerciseWords, overrides, ofFlashCards }: PageQuestions,
): ExerciseAreaState {
  const { random } = page.platform;
  const { words, fillIns } = exerciseWords;
  const wordAt = (number: number) => words[number - 1]!;

  const choose = (isWritten: boolean) => (missed: readonly number[] | null) =>
    (missed ?? shuffle(exerciseWords.asked, random)).map((number) =>
      wordQuestion(number, exerciseWords, isWritten, random),
    );
  const see = (missed: readonly number[] | null) => [
    ...choose(true)(missed),
    ...(missed ? [] : fillIns.map((fillIn, index) => fillInQuestion(fillIn, index, exerciseWords))),
  ];
  const type =
    (exerciseRules: Pick<TypedAnswerRules, "hints" | "sprint">) => (missed: readonly number[] | null) => {
      const keys = sharedAccentKeys(words.map(({ foreign }) => foreign));
      return (missed ?? shuffle(exerciseWords.asked, random)).map((number) =>
        typedQuestion(
          number,
          wordAt(number),
          { ...exerciseRules, ...wordSpellingRules(wordAt(number), exerciseWords.taught) },
          keys,
        ),
      );
    };
  const questions = {
    see,
    listen: choose(false),
    write: type({ hints: true }),
    sprint: type({ hints: false, sprint }),
  };

  return new ExerciseAreaState(page, {
    exercises: buildExercises(questions, exercises, slots).map((exercise) => ({
      ...exercise,
      ...overrides?.(exercise),
    })),
    revisesIn: "any exercise",
    cardsOf: (missed) => (ofFlashCards ? null : missed.flatMap((number) => wordAt(number).card ?? [])),
  });
}

function wordQuestion(
  number: number,
  exerciseWords: ExerciseWords,
  isWritten: boolean,
  random: () => number,
): Question {
  const { words, pictures } = exerciseWords;
  const { foreign, fast: recording } = words[number - 1]!;
  // Some lessons teach a word in two meanings, with a picture for each. Only one of these pictures is offered.
  const textOf = (choice: number) => normalizeAnswer(words[choice - 1]?.foreign ?? "");
  const choices = pickChoices(
    number,
    wrongChoiceNumbers(exerciseWords, number),
    picturesPerQuestion,
    random,
    textOf,
  );
  const written = isWritten ? plainText(foreign) : undefined;
  return createPictureChoiceQuestion({ number, recording, choices, pictures, written });
}

function fillInQuestion(fillIn: FillInContent, index: number, exerciseWords: ExerciseWords): Question {
  const { answer, questionRecording, answerRecording, picture, english } = fillIn;
  const times = index === 0 ? spokenFillIn : { ...spokenFillIn, laterQuestionDelayMs: 0 };
  return {
    number: answer,
    recording: answerRecording,
    pictures: [picture],
    afterAnswer: { recording: true, recordingAtOnce: true, nextMs: 500, resultsMs: 2000 },
    start(run: ExerciseRun) {
      const right = exerciseWords.labels[answer - 1]!;
      // Leaves out the extra picture of short lessons, which belongs to no word.
      const wrong = wrongChoiceNumbers(exerciseWords, answer).flatMap(
        (number) => exerciseWords.labels[number - 1] ?? [],
      );
      const choices = pickChoices(right, wrong, wordsToChoose, run.page.platform.random);
      const choiceAnswer = new ChoiceQuestionState(run, choices, (word) => word === right);
      new QuestionPlayback(run, questionRecording, times);
      return () => (
        <MissingWordChoice answer={choiceAnswer} picture={picture} sentence={fillIn} english={english} />
      );
    },
  };
}

function typedQuestion(
  number: number,
  word: ExerciseItem,
  rules: TypedAnswerRules,
  keys: string[] | null,
): Question {
  const content = wordQuestionContent(word);
  return createTypedQuestion({ number, recording: word.fast }, { ...content, accentKeys: keys }, rules);
}
