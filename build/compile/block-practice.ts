/*
 * Builds one practice lesson, numbered 0, out of the questions of all grammar pages that have
 * exercises. Each such page becomes four parallel arrays under its own number: both texts, the
 * lesson a question comes from and its place in that lesson.
 */
import type {
  BlockExercisePage,
  BlockLessonContent,
  BlockPresentation,
  PracticeQuestions,
} from "../../course/records.ts";
import { btnColor, type CompiledLesson, LessonMedia } from "./lesson.ts";

const pictureLine = "woman:wave man:wave book | school";

/** Gathers what the exercises of all grammar pages ask, in the words in which they ask it. */
export function compileBlockPractice(pages: readonly BlockLessonContent[]): CompiledLesson<"block"> {
  const asking = pages.filter((page) => page.quizLessonBoth === "both" || page.quizLessonBoth === "quiz");
  const media = new LessonMedia("block", 0);
  media.cover(pictureLine);
  media.picture("images/pic1.jpg", pictureLine);
  return {
    content: {
      lessonNumber: 0,
      lessonTitle: "Building Blocks: Extra Practice",
      btnColor,
      questions: Object.fromEntries(asking.map((page) => [page.lessonNumber, questionsOf(page)])),
    },
    media: media.files,
  };
}

function questionsOf(page: BlockLessonContent): PracticeQuestions {
  const lists = page.quizLessonBoth === "quiz" ? listsOf(page) : [ownList(page)];
  // An exercise page directly follows the lessons it gathers, one list for each: page 8 with two
  // lists starts at lesson 6.
  const firstLesson = page.quizLessonBoth === "quiz" ? page.lessonNumber - lists.length : page.lessonNumber;
  const entries = lists.flatMap(({ foreign, english }, list) =>
    foreign.map((text, index) => ({ text, english: english[index]!, lesson: firstLesson + list, index })),
  );
  // Positions run from 1 across all lists of the page. Removed questions become empty strings
  // instead of being dropped, so the four arrays stay aligned.
  const isAsked = (_: unknown, position: number) => !page.quesToRemove.includes(position + 1);
  return {
    forQuestions: entries.map((entry, position) => (isAsked(entry, position) ? entry.text : "")),
    engQuestions: entries.map((entry, position) => (isAsked(entry, position) ? entry.english : "")),
    folderNums: entries.map(({ lesson }) => lesson),
    exNums: entries.map(({ index }) => index + 1),
  };
}

/** Lesson 1 is asked here as it is presented; its own exercises ask something else of the same sentences. */
function ownList(page: BlockPresentation) {
  const asPresented = page.lessonNumber === 1 || !page.forExamples1;
  return asPresented
    ? { foreign: page.forExamples, english: page.engExamples }
    : { foreign: page.forExamples1!, english: page.engExamples1 ?? page.engExamples };
}

function listsOf(page: BlockExercisePage) {
  // Absent lists are skipped and the rest close up, so a gap in the numbering would shift the
  // lesson numbers that questionsOf derives.
  return ([1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const).flatMap((list) => {
    const foreign = page[`forExamples${list}`];
    return foreign ? [{ foreign, english: page[`engExamples${list}`]! }] : [];
  });
}
