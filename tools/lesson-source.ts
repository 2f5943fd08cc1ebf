import { statSync } from "node:fs";
import { pathToFileURL } from "node:url";
import { type SourceKind, sourceFile } from "./compilable-lessons.ts";

const imported = new Map<string, Promise<{ default: unknown }>>();

export async function lessonSource<Source>(kind: SourceKind, number: number): Promise<Source | null> {
  const file = sourceFile(kind, number);
  const edited = statSync(file, { throwIfNoEntry: false })?.mtimeMs;
  if (edited === undefined) return null;
  // Rounds the time of the edit, because tools would take the digits after a decimal point for the file type.
  const address = `${pathToFileURL(file)}?${Math.round(edited)}`;
  if (!imported.has(address)) imported.set(address, import(/* @vite-ignore */ address));
  return (await imported.get(address)!).default as Source;
}
