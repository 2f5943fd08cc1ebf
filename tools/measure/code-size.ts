import { readFileSync } from "node:fs";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { documentFile, playerTitles } from "../../app/html-pages.ts";

/** What script and style may weigh, in kB, by the name of the document. Each kind of lesson has one. */
export const codeLimits: [document: string, limit: number][] = [
  ["home", 80],
  ...Object.keys(playerTitles).map((player): [string, number] => [player, 60]),
];

/** Script and style that a built document names and a browser loads at once, compressed, in kB. */
export function codeSize(builtApp: string, document: string): number {
  const text = readFileSync(join(builtApp, documentFile(document)), "utf8");
  const files = new Set([...text.matchAll(/"\/(assets\/[^"]+\.(?:js|css))"/g)].map(([, file]) => file!));
  if (files.size === 0) throw new Error(`The document of ${document} names no script.`);
  return (
    [...files].reduce((sum, file) => sum + gzipSync(readFileSync(join(builtApp, file))).length, 0) / 1000
  );
}
