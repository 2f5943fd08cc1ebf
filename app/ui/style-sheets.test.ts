import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { modules } from "../../course/modules.ts";

const tokens = "ui/tokens.css";
const read = (sheet: string) => readFileSync(`app/${sheet}`, "utf8").replace(/\/\*.*?\*\//gs, "");
const sheets = readdirSync("app", { recursive: true, encoding: "utf8" })
  .map((path) => path.replaceAll("\\", "/"))
  .filter((path) => path.endsWith(".css") && path !== tokens);
const declarationsIn = (sheet: string) =>
  [...read(sheet).matchAll(/(?<=[{;]\s*)([\w-]+):([^;{}]*)/g)].map(
    ([, name, value]) => [name!, value!] as const,
  );

test("only tokens.css sets its variables", () => {
  // Only `tokens.css` may set these variables, except `--accent`: each module has its own color.
  const reservedNames = new Set(declarationsIn(tokens).map(([name]) => name));
  reservedNames.delete("--accent");
  const problems = sheets.flatMap((sheet) =>
    declarationsIn(sheet)
      .filter(([name]) => name.startsWith("--") && reservedNames.has(name))
      .map(([name]) => `${sheet} sets ${name}, which has its meaning in ${tokens}: choose another name`),
  );
  expect(problems).toEqual([]);
});

test("each module has a color", () => {
  const colors = declarationsIn(tokens).map(([name]) => name);
  for (const { accent } of Object.values(modules)) expect(colors).toContain(accent);
});

test("style sheets use only colors from tokens.css", () => {
  const rawColor = /#[\da-f]{3,8}\b|\b(rgb|hsl)a?\(|\b(white|black)\b(?!-)/i;
  const problems = sheets.flatMap((sheet) =>
    declarationsIn(sheet)
      .filter(([, value]) => rawColor.test(value))
      .map(
        ([name, value]) => `${sheet}: "${name}:${value}" has a color without a name: take one of ${tokens}`,
      ),
  );
  expect(problems).toEqual([]);
});

test("style sheets use only font sizes from tokens.css", () => {
  const problems = sheets.flatMap((sheet) =>
    declarationsIn(sheet)
      .filter(([name, value]) => /^font(-size)?$/.test(name) && /\d(px|rem)/.test(value))
      .map(
        ([name, value]) => `${sheet}: "${name}:${value}" has a size without a name: take one of ${tokens}`,
      ),
  );
  expect(problems).toEqual([]);
});

test("style sheets use only media queries from breakpoints.css", () => {
  const problems = sheets
    .filter((sheet) => sheet !== "ui/breakpoints.css")
    .flatMap(
      (sheet) =>
        read(sheet)
          .match(/@media[^{]*\d[^{]*/g)
          ?.map((condition) => [sheet, condition]) ?? [],
    )
    .map(([sheet, condition]) => `${sheet}: "${condition}" has no name: take one of ui/breakpoints.css`);
  expect(problems).toEqual([]);
});
