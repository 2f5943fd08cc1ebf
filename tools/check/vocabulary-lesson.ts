/*
 * Looks for mistakes in the texts of a vocabulary lesson and in how the course map lists that
 * lesson. Both checks read the lesson through the same list of entries, in which an entry without
 * a picture counts as an example sentence. Nothing is returned: problems go into the `Faults` that
 * the caller passes in, and the loops go on after each one.
 */
import type { VocabularyLesson } from "../../course/lesson-format.ts";
import { vocabularyLessonsWithSentences } from "../../course/map/lesson-numbers.ts";
import { entryIndexOfAnswer, vocabularyEntriesOf } from "../compile/vocabulary-lesson.ts";
import type { Faults } from "./faults.ts";
import { checkEnglish, checkSpanish } from "./text-rules.ts";

export function checkVocabularyTexts(faults: Faults, lesson: VocabularyLesson): void {
  const entries = vocabularyEntriesOf(lesson);
  const pictures = new Map<string, number>();
  for (const [index, entry] of entries.entries()) {
    const where = `entry ${index + 1}`;
    checkSpanish(faults, where, entry.foreign);
    checkEnglish(faults, where, entry.english);
    if (entry.picture === undefined) {
      // With neither text marked, only this first message appears, since the entry may be a word
      // that lacks its picture rather than a sentence.
      if (!entry.foreign.includes("*"))
        faults.add(where, "give it a picture line, or mark the taught word if this is a sentence: *...*");
      else if (!entry.english.includes("*")) faults.add(where, "mark the English of the taught word: *...*");
      if (index === 0 || entries[index - 1]!.picture === undefined) {
        faults.add(where, "give it a picture line; only the example sentence after a word has none");
      }
    } else {
      // Positions are stored from 1, so a twin in the very first entry still counts as found in
      // the condition below.
      const twin = pictures.get(entry.picture);
      if (twin && entry.options.asked !== false)
        faults.add(where, `has the same picture as entry ${twin}; show what tells them apart`);
      pictures.set(entry.picture, index + 1);
    }
  }
  for (const [index, { question, answer }] of (lesson.questions ?? []).entries()) {
    const where = `question ${index + 1}`;
    for (const text of [question?.[0] ?? "", answer[0]]) checkSpanish(faults, where, text);
    for (const text of [question?.[1] ?? "", answer[1]]) checkEnglish(faults, where, text);
    if (entryIndexOfAnswer(answer[0], entries) < 0) {
      faults.add(where, `mark a word of the lesson in its answer: "${answer[0]}"`);
    }
  }
}

/**
 * Checks that the course map says correctly whether the lesson has example sentences: `rowWithSentences(...)` or
 * `row(...)`.
 */
export function checkVocabularyMapRow(faults: Faults, number: number, lesson: VocabularyLesson): void {
  const hasSentences = vocabularyEntriesOf(lesson).some(({ picture }) => picture === undefined);
  if (hasSentences === vocabularyLessonsWithSentences.includes(number)) return;
  // A lesson with sentences that is absent from the list gives "write rowWithSentences(...) for
  // row(...)".
  const [now, right] = hasSentences ? ["row", "rowWithSentences"] : ["rowWithSentences", "row"];
  faults.add(
    "",
    `write ${right}(...) for ${now}(...) in course/map/vocab-menu-rows.ts, or change all its lessons`,
  );
}
