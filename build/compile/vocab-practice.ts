import type { PracticeWords, VocabLessonContent } from "../../course/records.ts";
import { btnColor, type CompiledLesson, LessonMedia } from "./lesson.ts";

const pictureLine = "sofia:think red-apple cat book | school";

/** The combined practice decides for itself when it cuts the forms of these lessons' adjectives. */
const withBothForms = [92, 93, 94];

/** Words that their own lessons leave out, and the practice asks. */
const askedHere: Record<number, number> = { 15: 9, 28: 6 };

/** Gathers the words of all vocabulary lessons. */
export function compileVocabularyPractice(lessons: readonly VocabLessonContent[]): CompiledLesson<"vocab"> {
  const media = new LessonMedia("vocab", 0);
  media.cover(pictureLine);
  media.picture("images/pic1.jpg", pictureLine);
  return {
    content: {
      lessonNumber: 0,
      lessonTitle: "Vocabulary: Extra Practice",
      btnColor,
      lessons: Object.fromEntries(lessons.map((lesson) => [lesson.lessonNumber, wordsOf(lesson)])),
    },
    media: media.files,
  };
}

function wordsOf(lesson: VocabLessonContent): PracticeWords {
  const { lessonNumber, forExamples, engExamples, numToRemove, lessonType } = lesson;
  return {
    forExamples: withBothForms.includes(lessonNumber)
      ? forExamples
      : forExamples.map((text) => text.split("<em> / </em>")[0]!),
    engExamples,
    numToRemove: numToRemove.filter((number) => number !== askedHere[lessonNumber]),
    lessonType,
  };
}
