import type { Card } from "../../course/records.ts";
import { shuffle } from "../exercise/shuffle.ts";
import { isSameCard, withoutCard, withTimesShown } from "../progress/flash-cards.ts";

/**
 * Flash cards in the order in which they are shown. The deck contains several copies of a card that is
 * shown more often.
 */
export type Deck = readonly Card[];

export function dealDeck(kept: readonly Card[], random: () => number): Deck {
  const copies = kept.flatMap((card) => Array.from({ length: card.times ?? 1 }, () => card));
  return separateEqualCards(shuffle(copies, random));
}

/**
 * Separates copies of a card that follow each other. Moves the second copy to another position if there is
 * one, and drops further copies.
 */
export function separateEqualCards(deck: Deck): Deck {
  const isAt = (position: number, card: Card) =>
    deck[position] !== undefined && isSameCard(deck[position], card);
  const apart = deck.filter((card, position) => !isAt(position - 1, card));
  const second = deck.filter((card, position) => isAt(position - 1, card) && !isAt(position - 2, card));
  for (const card of second) {
    const place = apart.findLastIndex(
      (next, position) => position >= 2 && !isSameCard(next, card) && !isSameCard(apart[position - 1]!, card),
    );
    if (place > 0) apart.splice(place, 0, card);
  }
  return apart;
}

/** Limits how many copies of a card the deck contains. Keeps the first copies. */
export function limitCopies(deck: Deck, card: Card, copies: number): Deck {
  let left = copies;
  return deck.filter((one) => !isSameCard(one, card) || left-- > 0);
}

/**
 * All positions in a deck, in the order in which steps forward or back from the position `from` reach them.
 */
export function positionsFrom(deck: Deck, from: number, step: 1 | -1): number[] {
  const count = deck.length;
  return deck.map((_, index) => (((from + step * (index + 1)) % count) + count) % count);
}

/** How many copies of a card the deck contains; 0 if the card was removed. */
export function copiesOf(kept: readonly Card[], card: Card): number {
  const found = kept.find((one) => isSameCard(one, card));
  return found ? (found.times ?? 1) : 0;
}

export function addCopy(kept: readonly Card[], card: Card): readonly Card[] {
  return withTimesShown(kept, card, copiesOf(kept, card) + 1);
}

/**
 * Removes one copy of a card. After the last copy is removed, the card counts as learned and is gone from
 * the list.
 */
export function removeCopy(kept: readonly Card[], card: Card): readonly Card[] {
  const times = copiesOf(kept, card);
  return times > 1 ? withTimesShown(kept, card, times - 1) : withoutCard(kept, card);
}
