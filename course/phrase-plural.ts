/**
 * Several of what a phrase names: words that go with the noun follow it, what a preposition joins to it stays:
 * "estações de trem", "uffici postali".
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
