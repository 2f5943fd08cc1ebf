import { afterAll, expect, test } from "vitest";
import { CourseWideFileCompiler } from "./course-wide-file-compiler.ts";

const compiler = new CourseWideFileCompiler();
afterAll(() => compiler.end());

test("after the compiler's process has ended, a new one compiles the files", async () => {
  const lost = [compiler.text("/extra/stories.json")];
  compiler.end();
  // The compiler's process has ended, but this process must not notice that before it sends the next request.
  // So block it for half a second.
  Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 500);
  lost.push(compiler.text("/dict/words/0.json"));
  for (const file of lost) await expect(file).rejects.toThrow("ended");
  const [stories, list] = await Promise.all([
    compiler.text("/extra/stories.json"),
    compiler.text("/dict/words/0.json"),
  ]);
  expect(JSON.parse(stories!)).toContainEqual(expect.objectContaining({ number: 1 }));
  expect(JSON.parse(list!)).toHaveProperty("foreign");
});
