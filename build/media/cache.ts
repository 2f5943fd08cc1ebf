import { createHash } from "node:crypto";
import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { FRAMES } from "./pictures/frame.ts";
import type { Wish } from "./wish.ts";

// Made media files, kept by what they hold and not by where a lesson shows them.

const root = fileURLToPath(new URL("../..", import.meta.url));
/** Tests need recordings of the right length, not speech. */
export const quietVoices = Boolean(process.env.QUIET_VOICES);
export const cacheFolder = join(process.env.DATA_DIR || join(root, "data"), "media");

/** Where the file of a wish is kept, made or not. It changes with the wish and with the code that makes it. */
export function cachePath(wish: Wish): string {
  const content = Object.entries(wish).sort(([one], [other]) => (one < other ? -1 : 1));
  const key = createHash("sha1")
    .update(JSON.stringify([recipe(wish.kind), content]))
    .digest("hex");
  return join(
    cacheFolder,
    key.slice(0, 2),
    `${key.slice(2)}.${wish.kind === "picture" ? FRAMES[wish.use].format : "mp3"}`,
  );
}

/** Keeps the file of a wish. */
export function keep(wish: Wish, bytes: Uint8Array): void {
  const path = cachePath(wish);
  mkdirSync(dirname(path), { recursive: true });
  // Written aside and then renamed: nobody ever reads half a file, also when two processes make the same one.
  const unfinished = `${path}.${process.pid}.part`;
  try {
    writeFileSync(unfinished, bytes);
    renameSync(unfinished, path);
  } finally {
    rmSync(unfinished, { force: true });
  }
}

/** The sources that decide what each kind of file sounds or looks like. */
const recipeSources: Record<Wish["kind"], string[]> = {
  speech: ["speech", "samples.ts", "mp3.ts", "../../course/numbers.ts"],
  effect: ["tones", "mp3.ts"],
  music: ["tones", "mp3.ts"],
  picture: ["pictures"],
};
const recipes = new Map<Wish["kind"], string>();

/** A fingerprint of the code that makes this kind of file: when it changes, the files are made anew. */
function recipe(kind: Wish["kind"]): string {
  let fingerprint = recipes.get(kind);
  if (!fingerprint) {
    const hash = createHash("sha1");
    if (kind === "speech" && quietVoices) hash.update("quiet");
    for (const name of recipeSources[kind]) {
      for (const file of sourceFiles(fileURLToPath(new URL(name, import.meta.url))))
        hash.update(file.endsWith(".onnx") ? String(statSync(file).size) : readFileSync(file));
    }
    fingerprint = hash.digest("hex");
    recipes.set(kind, fingerprint);
  }
  return fingerprint;
}

function sourceFiles(path: string): string[] {
  if (path.endsWith(".ts")) return [path];
  return readdirSync(path, { recursive: true, encoding: "utf8" })
    .filter((name) => /\.(ts|json|svg|bin|onnx)$/.test(name) && !name.includes(".test."))
    .sort()
    .map((name) => join(path, name));
}
