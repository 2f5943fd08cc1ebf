import { statSync } from "node:fs";
import { pathToFileURL } from "node:url";
import { type SourceKind, sourceFile } from "./written-lessons.ts";

/** Every source read so far; to import one again takes a millisecond, and there are hundreds. */
const read = new Map<string, Promise<{ default: unknown }>>();

/** The source as it stands now: an edited file is read again. */
export async function lessonSource<Source>(kind: SourceKind, number: number): Promise<Source | null> {
  const file = sourceFile(kind, number);
  const edited = statSync(file, { throwIfNoEntry: false })?.mtimeMs;
  if (edited === undefined) return null;
  // Rounded: tools would take what follows a point for the ending of the file.
  const address = `${pathToFileURL(file)}?${Math.round(edited)}`;
  if (!read.has(address)) read.set(address, import(/* @vite-ignore */ address));
  return (await read.get(address)!).default as Source;
}
