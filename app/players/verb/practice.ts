import type { VerbPracticeContent } from "../../../course/records.ts";
import { moreExamples } from "../../../course/verb/more-examples.ts";
import type { Learner } from "../../account/learner.ts";
import { findAccents } from "../../exercise/accents.ts";
import { drawItems, lessonsNamed, mostAsked, ofCategory, refusalOf } from "../../exercise/combined.ts";
import { ExerciseArea } from "../../exercise/exercise-area.tsx";
import { shuffle } from "../../exercise/shuffle.ts";
import type { Platform } from "../../platform/platform.ts";
import { type Card, cards } from "../../progress/cards.ts";
import { readKept } from "../../progress/list.ts";
import { type LessonScores, scores } from "../../progress/scores.ts";
import { sentenceMedia, sentenceOf } from "./exercise-sentences.ts";
import { told, typedQuestion, writingManyVerbs } from "./exercises.tsx";

// The combined practice: sentences of the lessons that the learner has taken, of a category's, or of their flash cards.

type Lessons = VerbPracticeContent["lessons"];
/** A sentence by its place in its lesson, from 1: every second entry is one. */
type Entry = Pick<Card, "lesson" | "item">;

const ofAll =
  "This quiz will allow you to practice up to 30 questions from all the words you learned so far! Simply take this exercise whenever you want further practice.";

const startingLessons = [141, 142, 143];

/** The sentences that a lesson has to draw from. Those that it only gathers belong to their own lessons. */
export function sentencesOf(lessons: Lessons, lesson: number): Entry[] {
  const gathered = moreExamples[lesson];
  if (gathered) {
    const item = 2 * (gathered.tense + 1);
    return gathered.lessons.filter((source) => source in lessons).map((source) => ({ lesson: source, item }));
  }
  return (lessons[lesson]?.forExamples ?? []).map((_, index) => ({ lesson, item: 2 * (index + 1) }));
}

/** Lessons of which an exercise was taken; those that a short list leaves out are among them. */
export function poolOf(lessons: Lessons, taken: readonly LessonScores[]): number[] {
  const asking = [...Object.keys(lessons), ...Object.keys(moreExamples)].map(Number);
  const pool = taken.length === 0 ? [] : asking.filter((lesson) => taken[lesson - 1]?.length !== 0);
  return pool.length > 0 ? pool : startingLessons;
}

export function verbPractice(
  { lessons }: VerbPracticeContent,
  { pages, random }: Pick<Platform, "pages" | "random">,
  learner: Learner,
): { exercises: ExerciseArea; ofFlashCards: boolean } {
  const { lessons: named, flash } = pages.parameters;
  const pool = named
    ? lessonsNamed(named, { ...lessons, ...moreExamples })
    : poolOf(lessons, readKept(learner, scores("verb")));
  const deck = readKept(learner, cards);
  const sentences = pool.map((lesson) => sentencesOf(lessons, lesson)).filter((list) => list.length > 0);
  const drawn = flash
    ? deck.filter(({ category }) => category === "b")
    : drawItems(sentences, sentences.flat().length, random);

  const asked = new Map(drawn.map(({ lesson, item }) => [`${lesson}|${item}`, { lesson, item }]));
  const entries = [...asked.values()].filter(
    ({ lesson, item }) => lessons[lesson]?.forExamples[item / 2 - 1],
  );
  const questions = entries.slice(0, mostAsked).map((entry) => {
    const { forExamples, engExamples } = lessons[entry.lesson]!;
    const index = entry.item / 2 - 1;
    const media = sentenceMedia(entry.lesson, entry.item);
    return { entry, sentence: sentenceOf(forExamples[index]!, engExamples[index]!, media) };
  });
  const numbers = questions.map((_, index) => index + 1);
  const keys = findAccents(questions.map(({ sentence }) => sentence.whole));
  const ofFlashCards = flash !== undefined && deck.length > 0;

  return {
    ofFlashCards,
    exercises: new ExerciseArea({
      module: "verb",
      lessonNumber: 0,
      exercises: [
        {
          ...told.write,
          title: "Write it Out (combined)",
          description: named ? ofCategory : ofAll,
          questions: (errors) =>
            (errors ?? shuffle(numbers, random)).map((number) =>
              typedQuestion(number, questions[number - 1]!.sentence, writingManyVerbs, keys),
            ),
        },
      ],
      missedQuestions: "same exercise",
      cardsOf: (errors) =>
        ofFlashCards ? null : errors.map((number) => ({ ...questions[number - 1]!.entry, category: "b" })),
      unavailable: refusalOf(questions.length),
    }),
  };
}
