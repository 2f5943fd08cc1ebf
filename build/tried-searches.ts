import { itemTexts, readIndex, searchContents, searchTitles } from "../app/screens/search/keyword.ts";
import { modules } from "../app/screens/search/modules.ts";
import { courseLanguage } from "../course/language.ts";
import { searchIndex, searchKeywords } from "./course.ts";

// What the finished search makes of the searches that learners try.

const index = await readIndex(searchIndex, searchKeywords);
const texts = itemTexts(modules, index);

/** The lessons that a search shows, in its order. */
export function lessonsFor(typed: string): string[] {
  const groups = searchTitles(modules, texts, typed).flatMap((module) => module.groups);
  const lessons = groups.flatMap(({ items }) => items.map(({ lesson }) => lesson));
  return lessons.filter(({ kind }) => kind !== "quizOnly").map(({ key }) => key);
}

/** The lessons whose sentences say it beside what they teach; conversations come last. */
export function lessonsUsing(typed: string): string[] {
  const { foundIt = [], foundIt2 = [] } = searchContents(index, typed) ?? {};
  return [...foundIt2, ...foundIt];
}

export const triedSearches = courseLanguage.searches.map(([typed, wanted]) => {
  const lessons = lessonsFor(typed);
  const isWanted = (lesson: string) => wanted.split(" ").includes(lesson);
  return { typed, wanted, lessons, isShown: lessons.some(isWanted), isFirst: isWanted(lessons[0] ?? "") };
});
