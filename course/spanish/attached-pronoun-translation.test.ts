import { expect, it } from "vitest";
import { englishOfVerbWithPronouns } from "./attached-pronoun-translation.ts";

it.each([
  ["verte", "to see you"],
  ["dámelo", "give it to me!"],
  ["cuéntaselo", "tell it to him/her/them!"],
  ["llévatelo", "take it!"],
  ["mirándola", "watching her/it"],
  ["preocuparnos", "to worry"],
  ["hacerlo", "to do it"],
  ["cogerlo", "to take him/it (vulgar in Latin America)"],
  ["tomate", null],
])("%s says %s", (word, english) => {
  const known = new Map([
    ["ver", "to see"],
    ["hacer", "to do / to make"],
    ["coger", "to take (vulgar in Latin America)"],
    ["da", "he/she/it gives / give!"],
    ["mirando", "watching"],
    ["preocuparse", "to worry"],
    ["toma", "he/she/it takes"],
    ["lleva", "he/she/it takes / take!"],
    ["cuenta", "he/she/it tells / count! / tell!"],
  ]);
  expect(englishOfVerbWithPronouns(word, known)).toBe(english);
});
