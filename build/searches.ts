// npm run searches          what the search makes of the searches that learners try
// npm run searches -- dogs  every lesson that it shows for a search

import { itemTexts, type SearchIndex, searchTitles } from "../app/screens/search/keyword.ts";
import { modules } from "../app/screens/search/modules.ts";
import { searches } from "../course/spanish/searches.ts";
import { searchIndex } from "./course.ts";

/**
 * The top-level awaits finish all four modules before the first search runs.
 */
const index: SearchIndex = {
  block: await searchIndex("block"),
  vocab: await searchIndex("vocab"),
  convo: await searchIndex("convo"),
  verb: await searchIndex("verb"),
};
const texts = itemTexts(modules, index);

/**
 * Flattens modules, groups and items to lesson keys in the order of display, without the lessons
 * that are there only for a quiz.
 */
function shownFor(typed: string): string[] {
  const groups = searchTitles(modules, texts, typed).flatMap((module) => module.groups);
  const lessons = groups.flatMap(({ items }) => items.map(({ lesson }) => lesson));
  return lessons.filter(({ kind }) => kind !== "quizOnly").map(({ key }) => key);
}

/**
 * Words after the command become one search: "red dogs" works without quotes. With none, the whole
 * list is tried.
 */
const typed = process.argv.slice(2).join(" ");
if (typed) console.log(shownFor(typed).join(" ") || "Nothing.");
else {
  let [shown, first] = [0, 0];
  for (const [search, wanted] of searches) {
    const lessons = shownFor(search);
    // Compares whole keys, so a wanted "verb19" is not met by "verb1".
    const isWanted = (lesson: string) => wanted.split(" ").includes(lesson);
    if (lessons.some(isWanted)) shown++;
    // The else belongs to this test alone: a search with its right lesson in second place counts
    // as shown and is still printed.
    if (isWanted(lessons[0] ?? "")) first++;
    else console.log(`${search}: ${lessons.slice(0, 6).join(" ") || "nothing"}, not ${wanted}`);
  }
  console.log(`Of ${searches.length} searches ${shown} show a right lesson, ${first} show it first.`);
}
