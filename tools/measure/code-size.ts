import { readFileSync } from "node:fs";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { htmlPageFile, lessonPageTitles } from "../../app/html-pages.ts";
import type { Budget } from "./budget.ts";

/** Limits in kB for the compressed scripts and styles of a page. */
export const codeSizeLimits: [page: string, limit: number][] = [
  ["home", 80],
  ...Object.keys(lessonPageTitles).map((player): [string, number] => [player, 60]),
];

export const codeSizeBudgets = codeSizeLimits.map(
  ([page, limit]): Budget => ({
    name: `${page}: script and style, compressed`,
    limit,
    unit: "kB",
    measure: async ({ app }) => compressedCodeSize(app.builtApp, page),
  }),
);

/** Returns the compressed size in kB of all scripts and styles that a page loads at once. */
export function compressedCodeSize(builtApp: string, page: string): number {
  const text = readFileSync(join(builtApp, htmlPageFile(page)), "utf8");
  const files = new Set([...text.matchAll(/"\/(assets\/[^"]+\.(?:js|css))"/g)].map(([, file]) => file!));
  if (files.size === 0) throw new Error(`The page ${page} names no script.`);
  return (
    [...files].reduce((sum, file) => sum + gzipSync(readFileSync(join(builtApp, file))).length, 0) / 1000
  );
}
