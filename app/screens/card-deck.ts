import type { Card } from "../../course/lesson-content.ts";
import { shuffle } from "../exercise/shuffle.ts";
import { isSameCard, withCopyCount, withoutCard } from "../progress/flash-cards.ts";

/**
 * Flash cards in the order in which they are shown. A deck has several copies of cards that are shown more
 * often.
 */
export type Deck = readonly Card[];

export function dealDeck(storedCards: readonly Card[], random: () => number): Deck {
  const copies = storedCards.flatMap((card) => Array.from({ length: card.copies ?? 1 }, () => card));
  return separateEqualCards(shuffle(copies, random));
}

/**
 * Separates equal cards that are next to each other. The second one moves to another position. If none is
 * suitable, it is removed, as are all further copies.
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

export function limitCopies(deck: Deck, card: Card, copies: number): Deck {
  let left = copies;
  return deck.filter((one) => !isSameCard(one, card) || left-- > 0);
}

/** Returns all positions of the deck. Begins next to `from`, and ends with `from` itself. */
export function positionsAfter(deck: Deck, from: number, step: 1 | -1): number[] {
  const count = deck.length;
  return deck.map((_, index) => (((from + step * (index + 1)) % count) + count) % count);
}

export function copyCount(storedCards: readonly Card[], card: Card): number {
  const found = storedCards.find((one) => isSameCard(one, card));
  return found ? (found.copies ?? 1) : 0;
}

export function withCardMoreOften(storedCards: readonly Card[], card: Card): readonly Card[] {
  return withCopyCount(storedCards, card, copyCount(storedCards, card) + 1);
}

/**
 * Removes one copy of the card. With its last copy the card leaves the list, because the learner knows it now.
 */
export function withCardLessOften(storedCards: readonly Card[], card: Card): readonly Card[] {
  const copies = copyCount(storedCards, card);
  return copies > 1 ? withCopyCount(storedCards, card, copies - 1) : withoutCard(storedCards, card);
}
