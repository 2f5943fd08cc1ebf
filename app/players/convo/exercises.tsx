/*
 * Builds the two exercises of a conversation: choosing the translation of a line that is heard,
 * and choosing the reply to it. Lines are picked by their flags and become questions numbered by
 * line, counted from 1. A question draws its choices when it is built and creates its answering
 * state when it starts. Since question numbers are line numbers, missed questions lead straight
 * back to their lines, both for another round and for flash cards.
 */
import { wrongReplyLineNumbers } from "../../../course/convo/wrong-reply-line-numbers.ts";
import { courseLanguageCode } from "../../../course/course-language.ts";
import type { ConvoItem, ConvoLessonContent } from "../../../course/lesson-content.ts";
import { modules } from "../../../course/modules.ts";
import { ExerciseAreaState } from "../../exercise/exercise-area-state.tsx";
import {
  buildExercises,
  type ExerciseTextsAndRules,
  type Question,
} from "../../exercise/exercise-definition.ts";
import { scoringRules } from "../../exercise/results/scoring-rules.ts";
import { pickChoices, shuffle } from "../../exercise/shuffle.ts";
import type { LessonPage } from "../../lesson/lesson-definition.ts";
import { capitalizedTapOrClick } from "../../ui/tap-or-click.ts";
import { ConversationLineQuestion } from "./conversation-line-question.ts";
import { ConversationLineQuestionView } from "./conversation-line-question-view.tsx";

const slots = modules.convo.exercises;

const linesToChoose = 4;

/**
 * Spread first into both exercises, so a field written after it there would override it for that
 * exercise alone.
 */
const shared = {
  scoring: scoringRules.chosen,
  hasPointsCountdown: true,
  afterAnswer: { recording: false, nextMs: 500, resultsMs: 600, ignoreTapsMs: 1000 },
  rewardsSpeed: true,
};

/**
 * The key type demands texts for every slot of the module, so a new slot without an entry here
 * does not compile.
 */
const exercises: Record<keyof typeof slots, ExerciseTextsAndRules> = {
  translate: {
    ...shared,
    slot: slots.translate,
    title: "TRANSLATION SNAP",
    difficulty: "Difficulty: Easy",
    description: `Quick! ${capitalizedTapOrClick} on the English equivalent of the spoken dialogue as fast as possible to get the maximum amount of points. You can also buy hints to help you along the way. Try to finish with as many points as you can!`,
    icon: "listen",
  },
  reply: {
    ...shared,
    slot: slots.reply,
    title: "QUICK RESPONSE",
    difficulty: "Difficulty: Average",
    description: `Take part of the conversation! ${capitalizedTapOrClick} on the most appropriate response to the question asked by the native speaker. The quicker you answer, the more points you score! Use hints to help you if need be!`,
    icon: "reply",
  },
};

export function convoExercises(
  page: LessonPage,
  { lessonNumber, items }: ConvoLessonContent,
): ExerciseAreaState {
  const { random } = page.platform;
  // Shuffles the lines only once, so that a repeated exercise keeps its order.
  const translated = shuffle(
    lineNumbers(items, ({ asked }) => asked !== false),
    random,
  );

  // A line without the flag wants no reply, whereas a line without `asked` does get translated
  // above. The order of the conversation is kept.
  const linesWantingReply = lineNumbers(items, ({ wantsReply }) => wantsReply === true);

  // Here a choice is a line number: choice 3 shows the English of `items[2]`.
  const translation = (line: number): Question => {
    const labelOf = (choice: number) => items[choice - 1]!.english;
    const choices = pickChoices(line, wrongTranslationNumbers(items, line), linesToChoose, random, labelOf);
    return question(line, choices, {
      task: `${capitalizedTapOrClick} on the English translation.`,
      labelOf,
      lang: "en",
      answerMs: 6000,
    });
  };
  // Choice 3 shows line 4, the reply to line 3. So the right choice has the same number as the question.
  const reply = (line: number): Question => {
    const labelOf = (choice: number) => items[choice]!.foreign;
    const wrong = wrongReplyLineNumbers(items, line).map((reply) => reply - 1);
    const choices = pickChoices(line, wrong, linesToChoose, random, labelOf);
    return question(line, choices, {
      task: `${capitalizedTapOrClick} on the BEST answer to the question.`,
      labelOf,
      lang: courseLanguageCode,
      answerMs: 9000,
    });
  };
  const question = (number: number, choices: number[], task: LineTask): Question => {
    const line = items[number - 1]!;
    return {
      number,
      recording: line.fast,
      pictures: [],
      // The state is made once at the start, outside the function that renders, so drawing the
      // view again does not lose hints or the answer.
      start(run) {
        const lineQuestion = new ConversationLineQuestion(run, number, line.fast, choices, task.answerMs);
        return () => (
          <ConversationLineQuestionView
            answer={lineQuestion.answer}
            question={lineQuestion}
            line={line}
            {...task}
          />
        );
      },
    };
  };

  // Null asks the full set; a list of missed line numbers, such as [3], asks just those, in the
  // order given. The choices are drawn anew at each call.
  const questions = {
    translate: (missed: readonly number[] | null) => (missed ?? translated).map(translation),
    reply: (missed: readonly number[] | null) => (missed ?? linesWantingReply).map(reply),
  };

  return new ExerciseAreaState(page, {
    exercises: buildExercises(questions, exercises, slots),
    revisesIn: "same exercise",
    cardsOf: (missed) => missed.map((item) => ({ lesson: lessonNumber, item, category: "d" })),
    bonus: {
      title: "Extra Language Practice",
      invitation: "Speak, listen and write with the lines of this conversation",
      open: () => page.leaveFor({ screen: "extra" }, { convo: String(lessonNumber) }),
    },
  });
}

/**
 * What differs between the two exercises. The whole object is also spread into the props of the
 * view.
 */
interface LineTask {
  task: string;
  labelOf(choice: number): string;
  lang: string;
  /**
   * The tests tie the first loss of points to this: 2298 ms after the line with 6000, and 3297 ms
   * with 9000.
   */
  answerMs: number;
}

/**
 * Numbers count from 1 in the full conversation, also when lines before are left out: if the
 * second and third of three lines are chosen, the result is [2, 3].
 */
const lineNumbers = (lines: readonly ConvoItem[], isChosen: (line: ConvoItem) => boolean): number[] =>
  lines.flatMap((line, index) => (isChosen(line) ? [index + 1] : []));

/**
 * A line may be asked without being offered as a wrong choice, or the reverse, because the two
 * flags are read separately. A missing `offered` counts as offered.
 */
export const wrongTranslationNumbers = (lines: readonly ConvoItem[], asked: number): number[] =>
  lineNumbers(lines, ({ offered }) => offered !== false).filter((line) => line !== asked);
