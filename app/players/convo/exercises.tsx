import { speakerOfLine } from "../../../course/media-names.ts";
import type { ConvoLessonContent } from "../../../course/records.ts";
import { ExerciseArea } from "../../exercise/exercise-area.tsx";
import type { Exercise, Question } from "../../exercise/profile.ts";
import { choicesWith, shuffle } from "../../exercise/shuffle.ts";
import { HeardLine } from "./heard-line.ts";
import { LineChoice } from "./line-choice.tsx";
import { recordingsOf } from "./recordings.ts";

const linesToChoose = 4;

const common = {
  maxScore: 65,
  firstMissCosts: 50,
  fullPointsAfterMs: 2000,
  afterAnswer: { recording: false, nextMs: 0, resultsMs: 600 },
  quizDoneSentence: true,
} satisfies Partial<Exercise>;

/** Both exercises say a line of the conversation: what does it mean, and what does one answer? */
export function convoExercises(content: ConvoLessonContent, random: () => number): ExerciseArea {
  const { lessonNumber, forExamples, engExamples, quizConvoArray, quizQuestions } = content;
  // Drawn once: who repeats the exercise meets the lines in the order they know.
  const translated = shuffle(quizConvoArray, random);

  const translation = (line: number): Question => {
    const choices = choicesWith(line, offeredTranslations(content, line), linesToChoose, random);
    return question(line, choices, {
      task: "Click on the English translation.",
      labelOf: (choice) => engExamples[choice - 1]!,
      lang: "en",
      answerMs: 6000,
    });
  };
  // A reply goes by the number of the line before it, so that the right one has the number of the question.
  const reply = (line: number): Question => {
    const choices = choicesWith(line, offeredReplies(content, line), linesToChoose, random);
    return question(line, choices, {
      task: "Click on the BEST answer to the question.",
      labelOf: (choice) => forExamples[choice]!,
      lang: "es",
      answerMs: 9000,
    });
  };
  const question = (line: number, choices: number[], asked: Asked): Question => ({
    number: line,
    recording: recordingsOf(line).fast,
    pictures: [],
    ask(run) {
      const heard = new HeardLine(run, line, choices, asked.answerMs);
      return () => (
        <LineChoice answer={heard.answer} heard={heard} foreign={forExamples[line - 1]!} {...asked} />
      );
    },
  });

  return new ExerciseArea({
    module: "convo",
    lessonNumber,
    exercises: [
      {
        ...common,
        currentQuiz: 1,
        title: "TRANSLATION SNAP",
        difficulty: "Difficulty: Easy",
        description:
          "Quick! Click on the English equivalent of the spoken dialogue as fast as possible to get the maximum amount of points. You can also buy hints to help you along the way. Try to finish with as many points as you can!",
        sign: "listen",
        questions: (errors) => (errors ?? translated).map(translation),
      },
      {
        ...common,
        currentQuiz: 2,
        title: "QUICK RESPONSE",
        difficulty: "Difficulty: Average",
        description:
          "Take part of the conversation! Click on the most appropriate response to the question asked by the native speaker. The quicker you answer, the more points you score! Use hints to help you if need be!",
        sign: "reply",
        questions: (errors) => (errors ?? quizQuestions).map(reply),
      },
    ],
    missedQuestions: "same exercise",
    cardsOf: (errors) => errors.map((item) => ({ lesson: lessonNumber, item, category: "d" })),
    bonus: {
      title: "EXTRA LANGUAGE PRACTICE",
      invitation: "Speak, listen and write with the lines of this conversation",
      open: (page) => page.leaveFor({ screen: "extra" }, { convo: String(lessonNumber) }),
    },
  });
}

interface Asked {
  task: string;
  labelOf(choice: number): string;
  lang: "es" | "en";
  answerMs: number;
}

/** Numbers of the lines whose translation may stand beside the right one. */
export function offeredTranslations(
  { engExamples, numToRemove }: ConvoLessonContent,
  asked: number,
): number[] {
  const lines = engExamples.map((_, index) => index + 1);
  return lines.filter((line) => line !== asked && !numToRemove.includes(line));
}

/** Numbers of the lines whose replies may stand beside the right one: the same person speaks them. */
export function offeredReplies(content: ConvoLessonContent, asked: number): number[] {
  const { person1Answers, person2Answers, forExamples } = content;
  const answers = speakerOfLine(asked) === 1 ? person1Answers : person2Answers;
  return answers.filter((line) => line !== asked && line < forExamples.length);
}
