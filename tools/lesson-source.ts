import { statSync } from "node:fs";
import { pathToFileURL } from "node:url";
import { type SourceKind, sourceFile } from "./written-lessons.ts";

/** All sources imported so far. Importing one again takes a millisecond, and there are hundreds. */
const imported = new Map<string, Promise<{ default: unknown }>>();

/** Imports the source of a lesson. An edited file is imported again. */
export async function lessonSource<Source>(kind: SourceKind, number: number): Promise<Source | null> {
  const file = sourceFile(kind, number);
  const edited = statSync(file, { throwIfNoEntry: false })?.mtimeMs;
  if (edited === undefined) return null;
  // Rounded, because tools would take the digits after a decimal point for the file type.
  const address = `${pathToFileURL(file)}?${Math.round(edited)}`;
  if (!imported.has(address)) imported.set(address, import(/* @vite-ignore */ address));
  return (await imported.get(address)!).default as Source;
}
