import { expect, it } from "vitest";
import { allMedia, lessonContent } from "../../../build/course.ts";
import { writtenLessons } from "../../../build/written.ts";
import type { VocabLessonContent } from "../../../course/records.ts";
import { lessonWords } from "./exercise-words.ts";
import { sequenceOf } from "./sequence.ts";

it("asks only for pictures and recordings that are made", async () => {
  const media = await allMedia();
  const lessons = writtenLessons().filter(([module, number]) => module === "vocab" && number > 0);
  expect(lessons.length).toBeGreaterThan(0);
  for (const [module, number] of lessons) {
    const content = (await lessonContent(module, number)) as VocabLessonContent;
    const { words, asked, offered, stopgap, fillIns } = lessonWords(content, Math.random);
    const files = [
      ...sequenceOf(content).flatMap(({ picture, fast, slow }) => [picture, fast, slow]),
      ...asked.map((word) => words[word - 1]!.recording),
      ...[...asked, ...offered, stopgap ?? asked[0]!].map((word) => words[word - 1]!.picture),
      ...fillIns.flatMap(({ picture, question, recording }) => [picture, question, recording]),
    ];
    expect(files.filter((file) => !media.has(file!.slice(1)))).toEqual([]);
  }
});
