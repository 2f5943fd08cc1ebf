/*
 * Holds the compressed code of each listed page below its limit; reaching the limit fails.
 */
import { expect, inject, test } from "vitest";
import { codeSizeLimits, compressedCodeSize } from "../tools/measure/code-size.ts";

test.each(codeSizeLimits)("script and style of %s stay under %i kB", (page, limit) => {
  expect(compressedCodeSize(inject("app").builtApp, page)).toBeLessThan(limit);
});
