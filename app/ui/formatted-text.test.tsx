import { expect, it } from "vitest";
import { courseLanguageCode } from "../../course/course-language.ts";
import { parseMarkup, plainText } from "./formatted-text.tsx";

function shown(parts: unknown): string {
  if (Array.isArray(parts)) return parts.map(shown).join("");
  if (typeof parts === "string") return parts.replace(/</g, "&lt;");
  const { type, props } = parts as { type: string; props: { children?: unknown } };
  return type === "br" ? "<br>" : `<${type}>${shown(props.children ?? "")}</${type}>`;
}

it.each([
  [
    "Mi <strong>casa</strong><br>es <em>tu <b>casa</b></em>.",
    "Mi <strong>casa</strong> <br>es <em>tu <b>casa</b></em>.",
  ],
  ["<strong>open", "<strong>open</strong>"],
  ["shut</em> anyway", "shut anyway"],
  ["<img src=x onerror=alert(1)> <script>", "&lt;img src=x onerror=alert(1)> &lt;script>"],
  ['<strong onclick="x">a</strong>', '&lt;strong onclick="x">a'],
  ["Tom &amp; Ana &lt;3", "Tom & Ana &lt;3"],
])("%s", (text, markup) => {
  expect(shown(parseMarkup(text))).toBe(markup);
});

it("only the emphasized words of an explanation are in the course language", () => {
  const languages = (isSentence: boolean) =>
    parseMarkup("In <em>el libro</em>, <strong>book</strong> is masculine.", isSentence).flatMap(
      (part) => (part as { props?: { lang?: string } }).props?.lang ?? [],
    );
  expect([languages(false), languages(true)]).toEqual([[courseLanguageCode], []]);
});

it("plain text has no tags", () => {
  expect(plainText("Yo <strong>soy</strong><br>Ana")).toBe("Yo soy Ana");
});
