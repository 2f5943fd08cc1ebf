/*
 * Feeds each kind of lesson a source whose only word is undefined, so compiling fails, and expects
 * the error to begin with the lesson's path.
 */
import { expect, it, vi } from "vitest";
import type { ModuleKey } from "../course/modules.ts";
import { compiledLesson } from "./compiled-lessons.ts";

vi.mock("./lesson-source.ts", () => ({ lessonSource: async () => ({ lines: [], words: [undefined] }) }));

it.each<ModuleKey>(["block", "vocab", "convo", "verb"])(
  "a mistake in a %s lesson is reported with the name of its file",
  async (module) => {
    await expect(compiledLesson(module, 2)).rejects.toThrow(`course/${module}/2.ts: `);
  },
);
