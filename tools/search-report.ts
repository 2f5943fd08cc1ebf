// Tries the sample searches of the course language, and reports what the search shows.
//
// npm run searches           lists the searches that don't show the right lesson first
// npm run searches -- dogs   prints the lessons that a search for "dogs" shows

import { lessonsFoundFor, lessonsUsingWords, sampleSearchResults } from "./sample-searches.ts";

const typed = process.argv.slice(2).join(" ");
if (typed) {
  const lessons = lessonsFoundFor(typed);
  if (lessons.length) console.log(lessons.join(" "));
  else console.log(`No lesson teaches it. In sentences of: ${lessonsUsingWords(typed).join(" ") || "none"}`);
} else {
  for (const { typed, wanted, lessons } of sampleSearchResults.filter(({ isFirst }) => !isFirst))
    console.log(`${typed}: ${lessons.slice(0, 6).join(" ") || "nothing"}, not ${wanted}`);
  const shown = sampleSearchResults.filter(({ isShown }) => isShown).length;
  const first = sampleSearchResults.filter(({ isFirst }) => isFirst).length;
  console.log(
    `Of ${sampleSearchResults.length} searches ${shown} show a right lesson, ${first} show it first.`,
  );
}
