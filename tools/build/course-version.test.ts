/*
 * Checks which files `courseVersion` depends on. Each case sets up a tiny project in a temporary
 * folder, takes its version, rewrites one file and compares.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import { expect, it, onTestFinished } from "vitest";
import { courseVersion } from "./course-version.ts";

/**
 * `courseVersion` reads the lock file and lists four folders, and throws if one is missing. So
 * each folder gets a file here.
 */
const unchangedFiles = [
  "package-lock.json",
  "course/map.ts",
  "tools/setup.ts",
  "app/exercise/run.ts",
  "app/players/steps.ts",
];

it.each([
  ["a Spanish lesson", "course/vocab/10.ts", true],
  ["a translated lesson", "course/french/vocab.txt", true],
  ["the compiler", "tools/compile/story.ts", true],
  ["a rule for answers", "app/exercise/spelling.ts", true],
  ["a test", "tools/compile/story.test.ts", false],
  ["a text for authors", "course/README.md", false],
])("after a change to %s (%s), devices load the course anew: %s", (_, file, loadsAnew) => {
  // Ends with a slash because `courseVersion` appends paths directly to the root.
  const root = `${mkdtempSync(join(tmpdir(), "course-"))}/`;
  onTestFinished(() => rmSync(root, { recursive: true }));
  const write = (path: string, text: string) => {
    mkdirSync(dirname(root + path), { recursive: true });
    writeFileSync(root + path, text);
  };
  for (const path of [...unchangedFiles, file]) write(path, "old");
  const before = courseVersion(root);
  write(file, "new");
  expect(courseVersion(root) !== before).toBe(loadsAnew);
});
