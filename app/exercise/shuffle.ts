/** The items in random order, every order equally likely. */
export function shuffle<Item>(items: readonly Item[], random: () => number): Item[] {
  const shuffled = [...items];
  for (let last = shuffled.length - 1; last > 0; last--) {
    const other = Math.floor(random() * (last + 1));
    [shuffled[last], shuffled[other]] = [shuffled[other]!, shuffled[last]!];
  }
  return shuffled;
}

/** The right choice among some of the others, in random order. `others` may hold the right one too. */
export function choicesWith<Choice>(
  right: Choice,
  others: readonly Choice[],
  howMany: number,
  random: () => number,
): Choice[] {
  const wrong = shuffle(
    [...new Set(others)].filter((other) => other !== right),
    random,
  );
  return shuffle([right, ...wrong.slice(0, howMany - 1)], random);
}
