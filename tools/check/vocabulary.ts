/*
 * Goes through the entries and questions of a vocabulary lesson and complains about texts, marks
 * and pictures that break the rules, then compares the lesson with its row in the course map. An
 * entry's missing picture is what makes it a sentence in both functions. The caller owns the
 * `Complaints` that they fill.
 */
import type { VocabularyLesson } from "../../course/lesson-format.ts";
import { vocabularyLessonsWithSentences } from "../../course/map/lesson-numbers.ts";
import { entryIndexOfAnswer, vocabularyEntriesOf } from "../compile/vocabulary-lesson.ts";
import type { Complaints } from "./complaints.ts";
import { checkEnglish, checkSpanish } from "./text-rules.ts";

export function checkVocabularyTexts(complaints: Complaints, lesson: VocabularyLesson): void {
  const entries = vocabularyEntriesOf(lesson);
  const pictures = new Map<string, number>();
  for (const [index, entry] of entries.entries()) {
    const place = `entry ${index + 1}`;
    checkSpanish(complaints, place, entry.foreign);
    checkEnglish(complaints, place, entry.english);
    if (entry.picture === undefined) {
      if (!entry.foreign.includes("*")) complaints.add(place, "mark the taught word of the sentence: *...*");
      if (!entry.english.includes("*")) complaints.add(place, "mark the English of the taught word: *...*");
      // A sentence needs an entry with a picture directly before it. In the order word, sentence,
      // sentence, the third entry gets this complaint.
      if (index === 0 || entries[index - 1]!.picture === undefined) {
        complaints.add(place, "give it a picture line; only the example sentence after a word has none");
      }
    } else {
      const twin = pictures.get(entry.picture);
      if (twin && entry.options.asked !== false)
        complaints.add(place, `has the same picture as entry ${twin}; show what tells them apart`);
      // Entries with `asked` set to false are recorded too, so a later entry that is asked can't
      // share their picture unnoticed. If three entries share one, the third is told about the
      // second.
      pictures.set(entry.picture, index + 1);
    }
  }
  for (const [index, { question, answer }] of (lesson.questions ?? []).entries()) {
    const place = `question ${index + 1}`;
    for (const text of [question?.[0] ?? "", answer[0]]) checkSpanish(complaints, place, text);
    for (const text of [question?.[1] ?? "", answer[1]]) checkEnglish(complaints, place, text);
    // A negative index means that the answer matches no entry of this lesson.
    if (entryIndexOfAnswer(answer[0], entries) < 0) {
      complaints.add(place, `mark a word of the lesson in its answer: "${answer[0]}"`);
    }
  }
}

/** Screens read from the course map whether a vocabulary lesson has sentences to practice. */
export function checkVocabularyMapRow(
  complaints: Complaints,
  number: number,
  lesson: VocabularyLesson,
): void {
  const hasSentences = vocabularyEntriesOf(lesson).some(({ picture }) => picture === undefined);
  if (hasSentences === vocabularyLessonsWithSentences.includes(number)) return;
  const [now, right] = hasSentences ? ["row", "inSentences"] : ["inSentences", "row"];
  complaints.add(
    "",
    `write ${right}(...) for ${now}(...) in course/map/vocab-rows.ts, or change all its lessons`,
  );
}
