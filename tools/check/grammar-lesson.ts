/*
 * Checks the texts and the title of a grammar lesson, and adds each fault to the Faults passed in.
 * Texts are checked in reading order: intro, closing, sections, then the examples of all sections
 * as one list. The title check is separate, because it depends on the lesson's entry in the
 * grammar map as well as on its source.
 */
import type { GrammarLesson } from "../../course/lesson-format.ts";
import { grammarMapEntries } from "../compile/grammar-map-entries.ts";
import { withoutMarks } from "../compile/source-markup.ts";
import type { Faults } from "./faults.ts";
import { checkEnglish, checkExplanation, checkSpanish } from "./text-rules.ts";

export function checkGrammarTexts(faults: Faults, lesson: GrammarLesson): void {
  for (const [index, paragraph] of (lesson.intro ?? []).entries()) {
    checkExplanation(faults, `intro paragraph ${index + 1}`, paragraph);
  }
  if (lesson.closing) checkExplanation(faults, "closing", lesson.closing);
  for (const [index, section] of lesson.sections.entries()) {
    const where = `section ${index + 1}`;
    checkSpanish(faults, where, section.title[0]);
    checkEnglish(faults, where, section.title[1]);
    if (section.narration) checkExplanation(faults, `${where}, narration`, section.narration);
  }
  const seen = new Map<string, number>();
  for (const [index, [foreign, english, , options]] of grammarExamples(lesson).entries()) {
    const where = `example ${index + 1}`;
    checkSpanish(faults, where, foreign);
    checkEnglish(faults, where, english);
    // An example needs a marked part unless its exercise is switched off with false. "Yo *soy*
    // Ana" passes; a lone asterisk or an empty pair does not.
    if (options?.exercise !== false && !/\*[^*]+\*/.test(foreign)) {
      faults.add(where, "mark the taught part of the Spanish: *...*");
    }
    // Marks are removed first, so two examples that differ only in what they mark still count as
    // the same sentence.
    const twin = seen.get(withoutMarks(foreign));
    if (twin) faults.add(where, `has the same Spanish as example ${twin}; write another sentence`);
    seen.set(withoutMarks(foreign), index + 1);
    // The option may be false or absent; both become an object without a rewording.
    const reworded = options?.exercise || {};
    if (reworded.foreign) {
      // An exercise may add one remark in brackets at the end, and nothing else: "Soy Ana. (ser)"
      // is compared as "Soy Ana."
      const exerciseText = withoutMarks(reworded.foreign).replace(/\s*\([^)]*\)$/, "");
      if (exerciseText !== withoutMarks(foreign))
        faults.add(where, `its exercise wording says something else: "${exerciseText}"`);
    }
  }
}

export function checkGrammarTitle(faults: Faults, number: number, { title }: GrammarLesson): void {
  // The number must have an entry in the map, or this throws.
  const { lesson, title: ofCategory } = grammarMapEntries.get(number)!;
  if (title && lesson.exercisePage)
    faults.add("title", "remove it: lessons of a category are numbered under its title");
  // Also ends the check after the fault above, so a lesson gets at most one fault about its title.
  if (title || ofCategory) return;
  faults.add(
    "title",
    lesson.exercisePage
      ? `name "${lesson.row}" in lessonTitlesByMenuRow of course/map/block-menu-rows.ts`
      : "give it one",
  );
}

/**
 * Numbers run on across sections: after a first section with 4 examples, the second starts at
 * example 5.
 */
export const grammarExamples = (lesson: GrammarLesson) =>
  lesson.sections.flatMap((section) => section.examples);
