import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";

const tokens = "ui/tokens.css";
const read = (sheet: string) => readFileSync(`app/${sheet}`, "utf8");
const sheets = readdirSync("app", { recursive: true, encoding: "utf8" })
  .map((path) => path.replaceAll("\\", "/"))
  .filter((path) => path.endsWith(".css") && path !== tokens);
const namesSetIn = (sheet: string) => [...read(sheet).matchAll(/^\s*(--[\w-]+):/gm)].map(([, name]) => name!);

test("a name of the look has one meaning in all style sheets", () => {
  // Only the accent is there to be set: each module has its own.
  const kept = new Set(namesSetIn(tokens).filter((name) => name !== "--accent"));
  const faults = sheets.flatMap((sheet) =>
    namesSetIn(sheet)
      .filter((name) => kept.has(name))
      .map((name) => `${sheet} sets ${name}, which has its meaning in ${tokens}: choose another name`),
  );
  expect(faults).toEqual([]);
});
