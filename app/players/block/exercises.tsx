/*
 * Builds the three exercises on the gaps in a grammar page's sentences: choosing the missing part,
 * typing it with hints, and typing it in a sprint. A page's sentences become functions that make
 * the questions, and these go with their texts and rules to an ExerciseAreaState. Sentences are
 * known by numbers that count from 1 through the main sentences and on through the extra ones. The
 * same numbers lead back to a sentence when it is asked again or becomes a flash card. All three
 * exercises share the numbers drawn last.
 */
import type { ExerciseItem } from "../../../course/lesson-content.ts";
import { modules } from "../../../course/modules.ts";
import { sharedAccentKeys } from "../../exercise/answers/accent-keys.ts";
import {
  acceptedForms,
  normalizeAnswer,
  type SpellingRules,
} from "../../exercise/answers/answer-spelling-check.ts";
import { createTypedQuestion } from "../../exercise/answers/typed-question.tsx";
import type { TypedAnswerRules } from "../../exercise/answers/typed-question-state.ts";
import { ChoiceQuestionState } from "../../exercise/choices/choice-question-state.ts";
import { MissingWordChoice } from "../../exercise/choices/missing-word-choice.tsx";
import { ExerciseAreaState } from "../../exercise/exercise-area-state.tsx";
import {
  buildExercises,
  type ExerciseTextsAndRules,
  type Question,
} from "../../exercise/exercise-definition.ts";
import type { ExerciseRun } from "../../exercise/exercise-run.ts";
import { englishPrompt } from "../../exercise/question-texts.ts";
import { scoringRules } from "../../exercise/results/scoring-rules.ts";
import { pickChoices, shuffle } from "../../exercise/shuffle.ts";
import type { LessonPage } from "../../lesson/lesson-definition.ts";
import {
  acceptedWords,
  drawSentenceNumbers,
  type ExerciseSentences,
  flashCardsForMissed,
  gapQuestionContent,
  gapSpellingRules,
  type SentenceNumbers,
  sentenceWithGap,
  shuffleMainSentenceNumbers,
  wrongChoicesBestFirst,
} from "./exercise-sentences.ts";

/**
 * The keys of this object are the keys of the exercises below and of the question functions, so
 * the three must agree.
 */
const slots = modules.block.exercises;

/**
 * Includes the right choice, so at most three wrong ones are taken.
 */
const numberOfChoices = 4;

/**
 * What holds for a whole typed exercise. The spelling rules are left out because they depend on
 * the single sentence and are added question by question.
 */
type TypedExerciseRules = Omit<TypedAnswerRules, keyof SpellingRules>;

/**
 * The Record type asks for one entry per slot, so a slot without texts and scoring doesn't
 * compile. A page can replace single fields through its overrides.
 */
const exercises: Record<keyof typeof slots, ExerciseTextsAndRules> = {
  choose: {
    slot: slots.choose,
    title: "MULTIPLE CHOICE",
    difficulty: "Difficulty: Easy",
    description: "Choose the missing part of each sentence.",
    icon: "choose",
    scoring: scoringRules.chosenWord,
    afterAnswer: { recording: true, nextMs: 500, resultsMs: 1000 },
    rewardsSpeed: false,
  },
  write: {
    slot: slots.write,
    title: "WRITE-A-WORD",
    difficulty: "Difficulty: Challenging",
    description:
      "Type in the word corresponding to the one missing in the sentence. No more guessing! Hints are available, but be careful, they cost valuable points...",
    icon: "write",
    scoring: scoringRules.typed,
    afterAnswer: { recording: true, nextMs: 2000, resultsMs: 1000 },
    rewardsSpeed: false,
  },
  sprint: {
    slot: slots.sprint,
    title: "FLUENCY SPRINT",
    difficulty: "Difficulty: Fluent",
    description:
      "WARNING: This exercise is very difficult! Complete each question within the time given, no hints, no second chances. If you get a Fluency Award in this exercise, you are a real expert in this category!",
    icon: "sprint",
    scoring: scoringRules.sprint,
    afterAnswer: { recording: true, nextMs: 2000, resultsMs: 1000 },
    rewardsSpeed: true,
  },
};

interface PageQuestions {
  sentences: ExerciseSentences;
  /**
   * Sentences that can become flash cards for words that the learner got wrong. Default: the lesson's own sentences.
   */
  examples?: readonly ExerciseItem[];
  caption?: string;
  /**
   * Returns the sentences whose words are offered as wrong choices, in groups, the best first. Default: one group with
   * all sentences that may be asked.
   */
  neighbors?(sentence: ExerciseItem): readonly (readonly ExerciseItem[])[];
  /**
   * A function, not a value, so that a change of the switch counts the next time that sentences
   * are drawn or compared.
   */
  extraExamples(): boolean;
  /**
   * Fields returned here replace those of the finished exercise. The others stay as they are.
   */
  overrides?(exercise: ExerciseTextsAndRules): Partial<ExerciseTextsAndRules>;
  sprintExtraMs?: number;
}

export function blockExercises(page: LessonPage, content: PageQuestions): ExerciseAreaState {
  const { random } = page.platform;
  const { sentences, caption } = content;
  // Sentence number n is all[n - 1], so the main sentences must come first. With 10 main
  // sentences, number 11 is the first extra one.
  const all = [...sentences.main, ...sentences.extra];
  const order = shuffleMainSentenceNumbers(sentences, random);
  // Until drawQuestions runs, each main sentence is in the drawing and no extra one is.
  let drawn: SentenceNumbers = { main: order, extra: [] };

  const sentencesInUse = () => (content.extraExamples() ? all : sentences.main);
  // Null asks for a new round: the main sentences in random order, then the extra ones. A list of
  // missed numbers keeps its order, and an empty list gives no questions.
  const inOrder = (missed: readonly number[] | null) =>
    missed ?? [...shuffle(drawn.main, random), ...shuffle(drawn.extra, random)];

  const neighbors = (sentence: ExerciseItem) => content.neighbors?.(sentence) ?? [sentencesInUse()];

  const choose = (missed: readonly number[] | null): Question[] =>
    inOrder(missed).map((number) => {
      const sentence = all[number - 1]!;
      return multipleChoiceQuestion(number, sentence, { neighbors: neighbors(sentence), caption });
    });
  // Takes the rules of an exercise first and the missed numbers later, so that writing and sprint
  // can share it.
  const type = (exerciseRules: TypedExerciseRules) => (missed: readonly number[] | null) => {
    // The keys come from all sentences in use, not from the one asked, so they are the same for
    // the whole round.
    const keys = sharedAccentKeys(sentencesInUse().map(({ foreign }) => foreign));
    return inOrder(missed).map((number) => {
      const sentence = all[number - 1]!;
      // The spelling rules need only the sentences themselves, so the ranking of the groups is
      // flattened away.
      const rules = { ...exerciseRules, ...gapSpellingRules(sentence, neighbors(sentence).flat()) };
      return typedQuestion(number, sentence, { rules, keys, caption });
    });
  };
  const sprint = { beginsAfterMs: 1000, extraMs: content.sprintExtraMs, asksRightAnswer: true };
  const questions = { choose, write: type({ hints: true }), sprint: type({ hints: false, sprint }) };

  return new ExerciseAreaState(page, {
    exercises: buildExercises(questions, exercises, slots).map((exercise) => ({
      ...exercise,
      ...content.overrides?.(exercise),
    })),
    drawQuestions: () => {
      // The question functions read this variable when they are called, so they use the new
      // numbers from their next call on.
      drawn = drawSentenceNumbers(sentences, order, content.extraExamples(), random);
    },
    revisesIn: "any exercise",
    cardsOf: (missed) =>
      flashCardsForMissed(
        missed.map((number) => all[number - 1]!),
        content.examples ?? sentences.main,
      ),
  });
}

/**
 * Works out the answer once, but picks the choices in start, so that each start of the question
 * draws them anew.
 */
function multipleChoiceQuestion(
  number: number,
  sentence: ExerciseItem,
  { neighbors, caption }: { neighbors: readonly (readonly ExerciseItem[])[]; caption?: string },
): Question {
  const { fast, picture, foreign } = sentence;
  // The first accepted word becomes the right choice. The others aren't offered as such, but count
  // as right too.
  const [answer, ...fits] = acceptedWords(sentence);
  const english = englishPrompt(sentence);
  // Both sides of the comparison must pass through normalizeAnswer: the accepted words here, and
  // the chosen word in isRight.
  const accepted = [...acceptedForms(answer), ...fits].map(normalizeAnswer);
  return {
    number,
    recording: fast,
    pictures: [picture],
    start(run: ExerciseRun) {
      const { random } = run.page.platform;
      const right = choiceText(answer, english);
      // The list has the best first, so cutting it after three keeps the best.
      const wrong = wrongChoicesBestFirst(sentence, neighbors, random).slice(0, numberOfChoices - 1);
      const choices = pickChoices(right, wrong, numberOfChoices, random);
      const isRight = (word: string) => accepted.includes(normalizeAnswer(word));
      const choiceAnswer = new ChoiceQuestionState(run, choices, isRight);
      const shown = {
        picture,
        caption,
        english,
        sentence: { withGap: sentenceWithGap(foreign), complete: foreign },
      };
      // The state is created outside this component, so drawing the question again keeps the
      // choices and the answer.
      return () => <MissingWordChoice answer={choiceAnswer} {...shown} />;
    },
  };
}

/** Choices are shown in small letters, except these polite forms: German "Sie" means "you", but "sie" means "she". */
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

/**
 * "Sie" stays as it is only if the English prompt has "formal" in it. Otherwise it becomes "sie",
 * as a capital letter could come from the start of a sentence.
 */
const choiceText = (answer: string, english: string) =>
  formalForms.includes(answer) && english.includes("formal") ? answer : answer.toLowerCase();

function typedQuestion(
  number: number,
  sentence: ExerciseItem,
  { rules, keys, caption }: { rules: TypedAnswerRules; keys: string[] | null; caption?: string },
): Question {
  const content = gapQuestionContent(sentence);
  return createTypedQuestion(
    { number, recording: sentence.fast },
    { ...content, caption, accentKeys: keys },
    rules,
  );
}
