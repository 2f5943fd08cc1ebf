/** The kinds of lessons, by the names that addresses, stored keys and the account's fields begin with. */
export const moduleKeys = ["block", "vocab", "convo", "verb"] as const;
export type ModuleKey = (typeof moduleKeys)[number];

export const cardCategories = { a: "block", b: "verb", c: "vocab", d: "convo" } as const;
export type CardCategory = keyof typeof cardCategories;

export function categoryOf(module: ModuleKey): CardCategory {
  return (Object.keys(cardCategories) as CardCategory[]).find((letter) => cardCategories[letter] === module)!;
}
