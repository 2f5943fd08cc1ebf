import { expect, inject, test } from "vitest";
import { codeSize, codeSizeLimits } from "../tools/measure/code-size.ts";

test.each(codeSizeLimits)("script and style of %s stay under %i kB", (page, limit) => {
  expect(codeSize(inject("app").builtApp, page)).toBeLessThan(limit);
});
