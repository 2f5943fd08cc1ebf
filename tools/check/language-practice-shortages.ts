import { sentenceLengthCategory } from "../../app/exercise/language-practice-sentences.ts";
import type { LanguagePracticeSentences } from "../../course/lesson-content.ts";

/**
 * Number of sentences of each length that the language practice needs. It shows no sentence twice, so with fewer,
 * learners would soon run out.
 */
const sentencesNeeded = 300;

const lengths = {
  easy: "short sentences (11 to 29 characters)",
  medium: "medium sentences (31 to 55 characters)",
  hard: "long sentences (57 characters or more)",
};

export function languagePracticeShortages(sentences: LanguagePracticeSentences): string[] {
  const all = Object.values(sentences).flatMap((lessons) => Object.values(lessons).flat());
  return Object.entries(lengths).flatMap(([length, name]) => {
    const count = all.filter(({ foreign }) => sentenceLengthCategory(foreign) === length).length;
    return count < sentencesNeeded
      ? [`The language practice has only ${count} ${name}: write more of them.`]
      : [];
  });
}
