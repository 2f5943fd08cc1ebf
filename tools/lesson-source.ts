import { statSync } from "node:fs";
import { pathToFileURL } from "node:url";
import { type SourceKind, sourceFile } from "./compilable-lessons.ts";

const imported = new Map<string, Promise<{ default: unknown }>>();

export async function lessonSource<Source>(kind: SourceKind, number: number): Promise<Source | null> {
  const file = sourceFile(kind, number);
  const edited = statSync(file, { throwIfNoEntry: false })?.mtimeMs;
  if (edited === undefined) return null;
  // Node imports an edited file again only if its address has changed, so the address contains the time of the last
  // edit. Digits after a point would be taken for the file type.
  const address = `${pathToFileURL(file)}?${Math.round(edited)}`;
  if (!imported.has(address)) imported.set(address, import(/* @vite-ignore */ address));
  const source = (await imported.get(address)!).default as Source | undefined;
  if (!source) throw new Error(`course/${kind}/${number}.ts: write "export default" before the lesson`);
  return source;
}
