/*
 * Goes through a grammar lesson's explanations, section titles and examples, and separately
 * through its own title, and files what the author must change with the Complaints passed in. Both
 * checks only add to that object and return nothing. Examples are taken from all sections
 * together, so a repeated sentence is noticed even when its twin stands in another section.
 */
import type { GrammarLesson } from "../../course/lesson-format.ts";
import { grammarPages } from "../compile/grammar-pages.ts";
import { withoutMarks } from "../compile/source-markup.ts";
import type { Complaints } from "./complaints.ts";
import { checkEnglish, checkExplanation, checkSpanish } from "./text-rules.ts";

export function checkGrammarTexts(complaints: Complaints, lesson: GrammarLesson): void {
  for (const [index, paragraph] of (lesson.intro ?? []).entries()) {
    checkExplanation(complaints, `intro paragraph ${index + 1}`, paragraph);
  }
  if (lesson.closing) checkExplanation(complaints, "closing", lesson.closing);
  for (const [index, section] of lesson.sections.entries()) {
    const place = `section ${index + 1}`;
    checkSpanish(complaints, place, section.title[0]);
    checkEnglish(complaints, place, section.title[1]);
    if (section.narration) checkExplanation(complaints, `${place}, narration`, section.narration);
  }
  // Maps each Spanish sentence, without marks, to the number of its latest example. Numbers start
  // at 1, so a found twin is never mistaken for a missing one.
  const seen = new Map<string, number>();
  for (const [index, [foreign, english, , options]] of grammarExamples(lesson).entries()) {
    const place = `example ${index + 1}`;
    checkSpanish(complaints, place, foreign);
    checkEnglish(complaints, place, english);
    // Only an explicit false frees an example from marking; without options it still needs a part
    // between two asterisks, with at least one character inside.
    if (options?.exercise !== false && !/\*[^*]+\*/.test(foreign)) {
      complaints.add(place, "mark the taught part of the Spanish: *...*");
    }
    const twin = seen.get(withoutMarks(foreign));
    if (twin) complaints.add(place, `has the same Spanish as example ${twin}; write another sentence`);
    seen.set(withoutMarks(foreign), index + 1);
    const reworded = options?.exercise || {};
    // A rewording may differ from the example in its marks and in a final bracketed remark, which
    // is cut off with the space before it. Any other difference is reported, so that the exercise
    // asks for the sentence that the example shows.
    if (reworded.foreign) {
      const exerciseText = withoutMarks(reworded.foreign).replace(/\s*\([^)]*\)$/, "");
      if (exerciseText !== withoutMarks(foreign))
        complaints.add(place, `its exercise wording says something else: "${exerciseText}"`);
    }
  }
}

export function checkGrammarTitle(complaints: Complaints, number: number, { title }: GrammarLesson): void {
  // Throws for a number that has no entry in grammarPages, so callers must know that the lesson is
  // in the map.
  const { lesson, title: ofCategory } = grammarPages.get(number)!;
  if (title && lesson.categoryPage)
    complaints.add("title", "remove it: lessons of a category are numbered under its title");
  // Either title is enough. Without both, the advice depends on the page: a category page gets its
  // name from the map's file, any other lesson from its own source.
  if (title || ofCategory) return;
  complaints.add(
    "title",
    lesson.categoryPage
      ? `name "${lesson.row}" in categoryTitles of course/map/block-rows.ts`
      : "give it one",
  );
}

/**
 * Keeps the order of the sections, so an example's position here is the number that complaints
 * show.
 */
export const grammarExamples = (lesson: GrammarLesson) =>
  lesson.sections.flatMap((section) => section.examples);
