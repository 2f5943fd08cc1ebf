/**
 * Returns the plural of a noun phrase. Adjectives after the noun change with it: "uffici postali". Words after a
 * preposition stay the same: "estações de trem".
 */
export function phraseInPlural(
  phrase: string,
  preposition: RegExp,
  inPlural: (word: string) => string,
): string {
  const end = phrase.search(preposition);
  const noun = end < 0 ? phrase : phrase.slice(0, end);
  return noun.split(" ").map(inPlural).join(" ") + phrase.slice(noun.length);
}
