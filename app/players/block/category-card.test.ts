import { expect, it } from "vitest";
import { categoryName } from "./category-card.tsx";

it.each([
  [4, "Conectores básicos I (Basic connection words)", "basic connection words (part 1)"],
  [12, "Conectores básicos VIII (Basic connection words)", "basic connection words (part 2)"],
  [31, "Los pronombres (Prepositional pronouns II)", "prepositional pronouns"],
  [61, "Los pronombres interrogativos II (Interrogative pronouns )", "interrogative pronouns"],
])("lesson %i, %s, belongs to %s", (lesson, title, name) => {
  expect(categoryName(title, lesson)).toBe(name);
});
