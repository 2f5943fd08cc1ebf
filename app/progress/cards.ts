import { modules, moduleUnder } from "../../course/modules.ts";
import type { Card } from "../../course/records.ts";
import { entriesOf, numberIn, type SentList } from "./list.ts";

export const cards: SentList<readonly Card[]> = {
  key: "cardsSTORE",
  field: "cards",
  parse: (text) => entriesOf(text).flatMap(parseCard),
  format: (deck) => deck.map(formatCard).join(":"),
};

function parseCard(entry: string): Card[] {
  const [lesson, item, letter, times] = entry.split("|");
  const module = moduleUnder(letter, "cardLetter");
  if (!module) return [];
  const card = { lesson: numberIn(lesson), item: numberIn(item), category: modules[module].cardLetter };
  return [numberIn(times) > 1 ? { ...card, times: numberIn(times) } : card];
}

function formatCard({ lesson, item, category, times = 1 }: Card): string {
  return [lesson, item, category, ...(times > 1 ? [times] : [])].join("|");
}

export function sameCard(one: Card, other: Card): boolean {
  return one.lesson === other.lesson && one.item === other.item && one.category === other.category;
}

export function hasCard(deck: readonly Card[], card: Card): boolean {
  return deck.some((one) => sameCard(one, card));
}

/** A card that the deck holds already stays as it is. */
export function withCards(deck: readonly Card[], ...added: readonly Card[]): readonly Card[] {
  let longer = deck;
  for (const card of added) if (!hasCard(longer, card)) longer = [...longer, card];
  return longer;
}

export function withoutCard(deck: readonly Card[], card: Card): readonly Card[] {
  return hasCard(deck, card) ? deck.filter((one) => !sameCard(one, card)) : deck;
}

export function withTimes(deck: readonly Card[], card: Card, times: number): readonly Card[] {
  return deck.map((one) => (sameCard(one, card) ? { ...one, times } : one));
}
