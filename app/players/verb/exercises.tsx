import type { ContentItem, ExerciseItem, VerbLessonContent } from "../../../course/lesson-content.ts";
import { lessonGroups, modules } from "../../../course/modules.ts";
import { sharedAccentKeys } from "../../exercise/answers/accent-keys.ts";
import { createTypedQuestion } from "../../exercise/answers/typed-question.tsx";
import type { TypedAnswerRules } from "../../exercise/answers/typed-question-state.ts";
import {
  createMatchingQuestions,
  type MatchSettings,
  matchInstructions,
} from "../../exercise/choices/matching-questions.tsx";
import type { WordWithPicture } from "../../exercise/choices/picture-choice.tsx";
import {
  createPictureChoiceQuestion,
  picturesPerQuestion,
} from "../../exercise/choices/picture-choice-question.tsx";
import { ExerciseAreaState } from "../../exercise/exercise-area-state.tsx";
import {
  type AfterAnswerSettings,
  buildExercises,
  type ExerciseTextsAndRules,
  type Question,
} from "../../exercise/exercise-definition.ts";
import { scoringRules } from "../../exercise/results/scoring-rules.ts";
import { pickChoices, shuffle } from "../../exercise/shuffle.ts";
import type { LessonPage } from "../../lesson/lesson-definition.ts";
import { tapOrClick } from "../../ui/tap-or-click.ts";
import { pronounPuzzles, tensePuzzles } from "./conjugation-puzzles.ts";
import { askedVerbForm, gapQuestionContent, verbSpellingRules } from "./gap-questions.ts";

const slots = modules.verb.exercises;

const nextAtOnce: AfterAnswerSettings = { recording: false, nextMs: 0, resultsMs: 0 };

export const verbExerciseTextsAndRules: Record<keyof typeof slots, ExerciseTextsAndRules> = {
  listen: {
    scoring: scoringRules.chosen,
    slot: slots.listen,
    title: "LISTENING PRACTICE",
    difficulty: "Auditory Training",
    description: `Listen carefully and ${tapOrClick} on the image (and tense) corresponding to the sentence you hear. Train your ear to understand sentences without reading them.`,
    icon: "listen",
    hasPointsCountdown: true,
    afterAnswer: nextAtOnce,
    rewardsSpeed: true,
  },
  match: {
    scoring: scoringRules.chosen,
    slot: slots.match,
    title: "CONJUGATION MATCH",
    difficulty: "Difficulty: Average",
    description: matchInstructions,
    icon: "match",
    hasPointsCountdown: true,
    afterAnswer: nextAtOnce,
    rewardsSpeed: true,
  },
  books: {
    scoring: scoringRules.chosen,
    slot: slots.books,
    title: "BY THE BOOK",
    difficulty: "Difficulty: Hard",
    description:
      "Conjugations can look and sound VERY similar between tenses and it can be tricky to know the correct conjugation. Drag the books (conjugations) on their matching shelves (tenses), or choose a book and then its shelf.",
    icon: "book",
    hasPointsCountdown: true,
    afterAnswer: nextAtOnce,
    rewardsSpeed: true,
  },
  write: {
    scoring: scoringRules.typed,
    slot: slots.write,
    title: "WRITE IT OUT",
    difficulty: "Difficulty: Very Hard",
    description:
      "Type in the correct conjugation corresponding to the sentence. No more guessing here, you have to know the conjugation to get the right answer! Hints are available, but be careful, they cost valuable points...",
    icon: "write",
    afterAnswer: { recording: true, nextMs: 2000, resultsMs: 1500 },
    rewardsSpeed: false,
  },
};

const writingRules = {
  hints: true,
  messages: { spelling: "Very\u00a0close! But\u00a0watch\u00a0your\u00a0spelling..." },
};

export function verbExercises(page: LessonPage, content: VerbLessonContent): ExerciseAreaState {
  const { random } = page.platform;
  const { kind, items, more } = content;
  const all = [...items, ...more];
  const write = (missed: readonly number[] | null): Question[] => {
    const keys = sharedAccentKeys(items.map(({ foreign }) => foreign));
    const answers = all.map(({ foreign }) => askedVerbForm(foreign));
    const own = items.flatMap(({ asked }, index) => (asked === false ? [] : [index + 1]));
    const further = more.map((_, index) => items.length + index + 1);
    // Item 2 is the sentence with the infinitive. If the infinitive is rare, the lesson doesn't ask this sentence, and
    // asks the others in order, tense by tense.
    const asksInfinitive = own.includes(2);
    const drawn = [...(asksInfinitive ? shuffle(own, random) : own), ...shuffle(further, random)];
    return (missed ?? drawn).map((number) => ({
      ...typedVerbQuestion(number, all[number - 1]!, { kind, keys, answers, random }),
      skipsRevision: number > items.length,
    }));
  };

  const puzzles = pronounPuzzles(content, random);
  const questions = {
    listen: listeningQuestions(content, random),
    match: () => createMatchingQuestions(puzzles, jigsawSettings, random),
    books: () => createMatchingQuestions(tensePuzzles(content), bookcaseSettings, random),
    write,
  };
  const { exercises: named } = kind === "individual" ? lessonGroups.Indi : lessonGroups.Key;

  return new ExerciseAreaState(page, {
    exercises: buildExercises(questions, verbExerciseTextsAndRules, named),
    revisesIn: "same exercise",
    cardsOf: (missed) => missed.flatMap((number) => all[number - 1]!.card ?? []),
  });
}

function listeningQuestions({ kind, items, decoys }: VerbLessonContent, random: () => number) {
  // The learner hears a sentence and chooses its picture. In lessons with six verbs in one tense ("express"), the verb
  // form alone is enough.
  const kindHeard: ContentItem["kind"] = kind === "express" ? "word" : "sentence";
  const heard = items.flatMap((item, index) => (item.kind === kindHeard ? [index + 1] : []));
  const pictures = [...items.map((_, index) => wordWithPicture(items, index, kind)), ...decoys];
  const offered = [
    ...heard.filter((number) => items[number - 1]!.offered !== false),
    ...decoys.map((_, index) => items.length + index + 1),
  ];
  return (missed: readonly number[] | null): Question[] =>
    (missed ?? shuffle(heard, random)).map((number) => {
      const choices = pickChoices(number, offered, picturesPerQuestion, random);
      const recording = items[number - 1]!.fast;
      return createPictureChoiceQuestion({
        number,
        recording,
        choices,
        pictures,
        firstQuestionDelayMs: 1500,
      });
    });
}

/**
 * Returns a picture with its English and its verb form. Lessons with six verbs in one tense ("express") show only the
 * English.
 */
function wordWithPicture(
  items: readonly ContentItem[],
  index: number,
  kind: VerbLessonContent["kind"],
): WordWithPicture {
  const { picture, foreign, english } = items[index - (index % 2)]!;
  return kind === "express" ? { picture, english } : { picture, english, foreign };
}

const jigsawSettings: MatchSettings = {
  look: "jigsaw",
  pointsDelayOnNewBoardMs: 3000,
  pointsDelayAfterPieceMs: 500,
  nextBoardMs: 2000,
  resultsMs: 2000,
};
const bookcaseSettings: MatchSettings = {
  look: "bookcase",
  pointsDelayOnNewBoardMs: 3000,
  pointsDelayAfterPieceMs: 2000,
  nextBoardMs: 4500,
  resultsMs: 4000,
};

export function typedVerbQuestion(
  number: number,
  item: ExerciseItem,
  exercise: {
    kind: VerbLessonContent["kind"];
    keys: string[] | null;
    answers: readonly string[];
    random: () => number;
  },
): Question {
  const content = gapQuestionContent(item, exercise.random);
  const { kind, keys, answers } = exercise;
  const rules: TypedAnswerRules = { ...writingRules, ...verbSpellingRules(kind, item, answers) };
  return createTypedQuestion({ number, recording: item.fast }, { ...content, accentKeys: keys }, rules);
}
