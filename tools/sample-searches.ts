/*
 * Runs the app's own search outside the app, on an index that is loaded once when the module is
 * imported. What a search shows is reduced to lesson keys, and the sample searches of the course
 * language are compared with the lessons they should find.
 */
import { groupedLessons } from "../app/screens/search/grouped-lessons.ts";
import { allLessonsOfGroups, loadSearchIndex, textsByLesson } from "../app/screens/search/keyword-search.ts";
import { type SearchOutcome, searchOutcomeOf } from "../app/screens/search/search-outcome.ts";
import { courseLanguageBuildData } from "../course/language-build-data.ts";
import { searchIndex, searchKeywords } from "./course-wide-files.ts";

const index = await loadSearchIndex(searchIndex, searchKeywords);
const searchableTexts = { index, texts: textsByLesson(groupedLessons, index) };

export const searchFor = (typed: string): SearchOutcome => searchOutcomeOf(searchableTexts, typed);

export function lessonsFoundFor(typed: string): readonly string[] {
  const shown = searchFor(typed);
  // Loose matches may come without a fuzzy result, which counts as no lessons.
  if (shown.kind === "loose matches") return shown.fuzzyResult?.lessons ?? [];
  const lessons = allLessonsOfGroups(shown.groups).map(({ lesson }) => lesson);
  return lessons.filter(({ parts }) => parts !== "quizOnly").map(({ key }) => key);
}

/** Returns lessons that don't teach the typed words, but use them in their sentences. */
export function lessonsUsingWords(typed: string): string[] {
  const shown = searchFor(typed);
  const items =
    shown.kind === "loose matches" ? [...shown.found.otherLessons, ...shown.found.conversations] : [];
  return items.map(({ lesson }) => lesson.key);
}

export const sampleSearchResults = courseLanguageBuildData.expectedSearchResults.map(([typed, wanted]) => {
  const lessons = lessonsFoundFor(typed);
  // `wanted` may name several lessons, separated by spaces, and any of them will do. `isFirst`
  // looks at the top result alone, so it implies `isShown`.
  const isWanted = (lesson: string) => wanted.split(" ").includes(lesson);
  return { typed, wanted, lessons, isShown: lessons.some(isWanted), isFirst: isWanted(lessons[0] ?? "") };
});
