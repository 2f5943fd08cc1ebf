export function shuffle<Item>(items: readonly Item[], random: () => number): Item[] {
  const shuffled = [...items];
  for (let last = shuffled.length - 1; last > 0; last--) {
    const other = Math.floor(random() * (last + 1));
    [shuffled[last], shuffled[other]] = [shuffled[other]!, shuffled[last]!];
  }
  return shuffled;
}

/**
 * Returns up to `howMany` choices in random order: the right one and some of the others. `others` may include the right
 * one.
 */
export function pickChoices<Choice>(
  right: Choice,
  others: readonly Choice[],
  howMany: number,
  random: () => number,
  textOf: (choice: Choice) => unknown = (choice) => choice,
): Choice[] {
  return shuffle(withoutDuplicates([right, ...shuffle(others, random)], textOf).slice(0, howMany), random);
}

export function withoutDuplicates<Item>(items: readonly Item[], textOf: (item: Item) => unknown): Item[] {
  const texts = items.map(textOf);
  return items.filter((_, index) => texts.indexOf(texts[index]) === index);
}
