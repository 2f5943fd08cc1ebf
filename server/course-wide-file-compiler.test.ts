import { afterAll, expect, test } from "vitest";
import { CourseWideFileCompiler } from "./course-wide-file-compiler.ts";

const gatherer = new CourseWideFileCompiler();
afterAll(() => gatherer.end());

test("a record that was lost with its process is gathered by another one", async () => {
  const lost = gatherer.text("/extra/stories.json");
  gatherer.end();
  await expect(lost).rejects.toThrow("ended");
  const [stories, list] = await Promise.all([
    gatherer.text("/extra/stories.json"),
    gatherer.text("/dict/words/0.json"),
  ]);
  expect(JSON.parse(stories!)).toContainEqual(expect.objectContaining({ number: 1 }));
  expect(JSON.parse(list!)).toHaveProperty("foreign");
});
