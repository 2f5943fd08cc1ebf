import { expect, inject, test } from "vitest";
import { codeLimits, codeSize } from "../tools/measure/code-size.ts";

test.each(codeLimits)("script and style of %s stay under %i kB", (document, limit) => {
  expect(codeSize(inject("app").builtApp, document)).toBeLessThan(limit);
});
