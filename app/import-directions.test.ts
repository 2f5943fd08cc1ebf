// Imports go one way only: a folder imports from those before it in this list, never from those after it. Screens don't
// import each other.

import { readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { expect, test } from "vitest";

const layers = [
  /^course\//,
  /^app\/(?!service-worker)[^/]+$/,
  /^app\/(?:platform|ui|computer)\/(?!every-page)/,
  /^app\/progress\//,
  /^app\/account\//,
  /^app\/(?:lesson|exercise)\//,
  /^app\//,
  /^(?:server|tools|journeys|desktop)\//,
];
const layerOf = (path: string) => layers.findIndex((layer) => layer.test(path));
const screenOf = (path: string) => /^app\/screens\/([^/]+)\//.exec(path)?.[1];

function isWrong(file: string, imported: string): boolean {
  const [from, to] = [screenOf(file), screenOf(imported)];
  return layerOf(imported) > layerOf(file) || Boolean(from && to && from !== to);
}

test("no folder imports from a later one, and no screen from another", () => {
  const files = ["app", "course"]
    .flatMap((folder) =>
      readdirSync(folder, { recursive: true, encoding: "utf8" }).map((file) => join(folder, file)),
    )
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$|-for-tests\.ts$/.test(file));
  const wrong = files.flatMap((file) =>
    [...readFileSync(file, "utf8").matchAll(/(?:from|import\(?) ?"(\.[^"]+)"/g)]
      .map(([, path]) => join(dirname(file), path!))
      .filter((imported) => isWrong(file, imported))
      .map((imported) => `${file} imports ${imported}`),
  );
  expect(wrong).toEqual([]);
});
