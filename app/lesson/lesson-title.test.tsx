import type { ComponentChildren, VNode } from "preact";
import { expect, it } from "vitest";
import { LessonTitle } from "./lesson-title.tsx";

/** Returns the texts that formatted texts inside `node` show. */
function textsIn(node: ComponentChildren): string[] {
  if (Array.isArray(node)) return node.flatMap(textsIn);
  if (!node || typeof node !== "object") return [];
  const { text, children } = (node as VNode<{ text?: string }>).props;
  return text ? [text] : textsIn(children);
}

it.each([
  ["El género (The gender)", "El género", "The gender"],
  ["La llamada telefónica (informal) (The phone call)", "La llamada telefónica (informal)", "The phone call"],
  ["Sentarse (To sit (down))", "Sentarse", "To\u00a0sit (down)"],
])("%s has its translation in the second line", (text, ...lines) => {
  expect(textsIn(LessonTitle({ text }))).toEqual(lines);
});
