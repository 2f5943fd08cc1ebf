import type { Item } from "../../../course/records.ts";
import { findAccent, findAccents } from "../../exercise/accents.ts";
import { promptOf } from "../../exercise/asked.ts";
import { ChoiceAnswer } from "../../exercise/choice-answer.ts";
import { ExerciseArea } from "../../exercise/exercise-area.tsx";
import type { Exercise, Question } from "../../exercise/profile.ts";
import type { Run } from "../../exercise/run.ts";
import { choicesWith, shuffle } from "../../exercise/shuffle.ts";
import { acceptedForms, normalised } from "../../exercise/spelling.ts";
import type { TypedRules } from "../../exercise/typed-answer.ts";
import { writtenQuestion } from "../../exercise/typed-question.tsx";
import { WordChoice } from "../../exercise/word-choice.tsx";
import {
  cardsBehind,
  choicePool,
  drawPools,
  mainOrder,
  type Pools,
  type SentenceLists,
  taughtPart,
  withGap,
} from "./exercise-sentences.ts";

const numberOfChoices = 4;
const near = { nearFrom: 0.8, alternatives: true };

const typedRules: { write: TypedRules; sprint: TypedRules } = {
  write: { ...near, hints: true, tryCosts: 5 },
  sprint: { ...near, hints: false, tryCosts: 0 },
};

export type Told = Omit<Exercise, "questions">;

const exercises: { choose: Told; write: Told; sprint: Told } = {
  choose: {
    currentQuiz: 1,
    title: "MULTIPLE CHOICE",
    difficulty: "Difficulty: Easy",
    description:
      "This writing exercise is assisted. Choose a word in the list corresponding to the missing word in the sentence and type it in the field.",
    sign: "choose",
    maxScore: 55,
    firstMissCosts: 55,
    afterAnswer: { recording: true, nextMs: 500, resultsMs: 1000 },
    quizDoneSentence: false,
  },
  write: {
    currentQuiz: 2,
    title: "WRITE-A-WORD",
    difficulty: "Difficulty: Challenging",
    description:
      "Type in the word corresponding to the one missing in the sentence. No more guessing! Hints are available, but be careful, they cost valuable points...",
    sign: "write",
    maxScore: 65,
    firstMissCosts: 50,
    afterAnswer: { recording: true, nextMs: 2000, resultsMs: 1000 },
    quizDoneSentence: false,
  },
  sprint: {
    currentQuiz: 3,
    title: "FLUENCY SPRINT",
    difficulty: "Difficulty: Fluent",
    description:
      "WARNING: This exercise is very difficult! Complete each question within the time given, no hints, no second chances. If you get a Fluency Award in this exercise, you are a real expert in this category!",
    sign: "sprint",
    maxScore: 65,
    firstMissCosts: 65,
    afterAnswer: { recording: true, nextMs: 2000, resultsMs: 1000 },
    quizDoneSentence: true,
  },
};

interface Asked {
  lessonNumber: number;
  sentences: SentenceLists;
  /** The sentences that flash cards are looked up among. Absent: the main sentences. */
  examples?: readonly Item[];
  /** A note over every picture. */
  caption?: string;
  /** Whether the learner has switched extra examples on. */
  extraExamples(): boolean;
  random(): number;
  /** What a page says otherwise about an exercise. */
  told?(exercise: Told): Partial<Told>;
  sprintExtraMs?: number;
  unavailable?: string;
}

/** The three exercises over the sentences of a grammar page: choose, write and sprint. */
export function blockExercises(page: Asked): ExerciseArea {
  const { sentences, random, lessonNumber, unavailable } = page;
  const all = [...sentences.main, ...sentences.extra];
  const order = mainOrder(sentences, random);
  let pools: Pools = { main: order, extra: [] };

  /** The main sentences and, while extra examples are on, those too. */
  const inUse = () => (page.extraExamples() ? all : sentences.main);
  const inOrder = (errors: readonly number[] | null) =>
    errors ?? [...shuffle(pools.main, random), ...shuffle(pools.extra, random)];

  const choose = (errors: readonly number[] | null): Question[] => {
    const words = choicePool(inUse());
    return inOrder(errors).map((number) =>
      chosenQuestion(number, all[number - 1]!, { words, caption: page.caption }),
    );
  };
  const type = (rules: TypedRules) => (errors: readonly number[] | null) => {
    const keys = findAccents(inUse().map(({ foreign }) => foreign));
    return inOrder(errors).map((number) =>
      typedQuestion(number, all[number - 1]!, { rules, keys, caption: page.caption }),
    );
  };
  const sprint = { beginsAfterMs: 1000, extraMs: page.sprintExtraMs, asksRightAnswer: true };
  const asTold = (exercise: Told) => ({ ...exercise, ...page.told?.(exercise) });

  return new ExerciseArea({
    module: "block",
    lessonNumber,
    exercises: [
      { ...asTold(exercises.choose), questions: choose },
      { ...asTold(exercises.write), questions: type(typedRules.write) },
      { ...asTold(exercises.sprint), questions: type({ ...typedRules.sprint, sprint }) },
    ],
    draw: () => {
      pools = drawPools(sentences, order, page.extraExamples(), random);
    },
    missedQuestions: "any exercise",
    cardsOf: (errors) =>
      cardsBehind(
        errors.map((number) => all[number - 1]!),
        page.examples ?? sentences.main,
      ),
    unavailable,
  });
}

function chosenQuestion(
  number: number,
  sentence: Item,
  { words, caption }: { words: readonly string[]; caption?: string },
): Question {
  const { fast, picture, foreign } = sentence;
  const answer = taughtPart(foreign, "strong");
  const english = promptOf(sentence);
  return {
    number,
    recording: fast,
    pictures: [picture],
    ask(run: Run) {
      const { random } = run.page.platform;
      const { right, others } = fairChoices(answer, english, words);
      const choices = choicesWith(right, others, numberOfChoices, random);
      const isRight = (word: string) => acceptedForms(answer, word).includes(normalised(word));
      const given = new ChoiceAnswer(run, choices, isRight);
      const shown = { picture, caption, english, sentence: { asked: withGap(foreign), whole: foreign } };
      return () => <WordChoice answer={given} {...shown} />;
    },
  };
}

/** Polite forms, told from other words by their capital alone. */
const formalForms = [
  "Sie",
  "Ihnen",
  "Ihr",
  "Ihre",
  "Ihrer",
  "Ihres",
  "Lei",
  "il Suo",
  "la Sua",
  "i Suoi",
  "le Sue",
];

function fairChoices(answer: string, english: string, words: readonly string[]) {
  const small = answer.toLowerCase();
  if (!formalForms.includes(answer) || !english.includes("formal")) return { right: small, others: words };
  return { right: answer, others: words.filter((word) => word !== small) };
}

function typedQuestion(
  number: number,
  sentence: Item,
  { rules, keys, caption }: { rules: TypedRules; keys: string[] | null; caption?: string },
): Question {
  const { foreign, picture, fast } = sentence;
  const answer = taughtPart(foreign, "strong");
  const question = {
    picture,
    caption,
    english: promptOf(sentence),
    answer,
    sentence: { asked: withGap(foreign), whole: foreign },
    accentKeys: keys ?? findAccent(answer),
  };
  return writtenQuestion({ number, recording: fast }, question, rules);
}
