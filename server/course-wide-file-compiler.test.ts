/*
 * Checks that a compiler survives the end of its process: the pending request fails, and later
 * ones on the same object succeed.
 */
import { afterAll, expect, test } from "vitest";
import { CourseWideFileCompiler } from "./course-wide-file-compiler.ts";

const compiler = new CourseWideFileCompiler();
afterAll(() => compiler.end());

test("a record that was lost with its process is compiled by another one", async () => {
  const lost = compiler.text("/extra/stories.json");
  // Ends before the first request is awaited, so that its answer is still outstanding.
  compiler.end();
  await expect(lost).rejects.toThrow("ended");
  const [stories, list] = await Promise.all([
    compiler.text("/extra/stories.json"),
    compiler.text("/dict/words/0.json"),
  ]);
  expect(JSON.parse(stories!)).toContainEqual(expect.objectContaining({ number: 1 }));
  expect(JSON.parse(list!)).toHaveProperty("foreign");
});
