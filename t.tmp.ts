/*
 * Prints samples of the course data: the lesson list, two contents, one wish, the media count and
 * all speech entries.
 */
import { allMedia, lessonContent, wishOf, writtenLessons } from "./build/course.ts";

console.log(writtenLessons());
console.log(await lessonContent("block", 10), await lessonContent("vocab", 10));
console.log(await wishOf("screens/block10.jpg"), (await allMedia()).size);
for (const [p, w] of await allMedia()) if (w.kind === "speech") console.log(p, w.text, w.voice);
