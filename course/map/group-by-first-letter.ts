/** Groups items by the first letter of a word. The list must already be sorted by this word. */
export function groupByFirstLetter<Item>(list: readonly Item[], wordOf: (item: Item) => string) {
  const groups: { title: string; items: Item[] }[] = [];
  for (const item of list) {
    const letter = wordOf(item)[0]!.toUpperCase();
    if (groups.at(-1)?.title !== letter) groups.push({ title: letter, items: [] });
    groups.at(-1)!.items.push(item);
  }
  return groups;
}
