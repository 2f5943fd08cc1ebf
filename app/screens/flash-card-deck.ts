import type { FlashCardReference } from "../../course/lesson-content.ts";
import { shuffle } from "../exercise/shuffle.ts";
import { isSameCard, withCards, withCopyCount, withoutCard } from "../progress/flash-cards.ts";

/**
 * Flash cards in the order in which they are shown. A deck has several copies of cards that are shown more
 * often.
 */
export type Deck = readonly FlashCardReference[];

export function dealDeck(storedCards: readonly FlashCardReference[], random: () => number): Deck {
  const copies = storedCards.flatMap((card) => Array.from({ length: card.copies ?? 1 }, () => card));
  return moveEqualCardsApart(shuffle(copies, random));
}

/**
 * Separates equal cards that follow each other. Moves the second one elsewhere, or removes it if there is no place.
 * Removes all further ones.
 */
export function moveEqualCardsApart(deck: Deck): Deck {
  const isAt = (index: number, card: FlashCardReference) =>
    deck[index] !== undefined && isSameCard(deck[index], card);
  const apart = deck.filter((card, index) => !isAt(index - 1, card));
  const second = deck.filter((card, index) => isAt(index - 1, card) && !isAt(index - 2, card));
  for (const card of second) {
    const target = apart.findLastIndex(
      (next, index) => index >= 2 && !isSameCard(next, card) && !isSameCard(apart[index - 1]!, card),
    );
    if (target > 0) apart.splice(target, 0, card);
  }
  return apart;
}

export function limitCopies(deck: Deck, card: FlashCardReference, copies: number): Deck {
  let left = copies;
  return deck.filter((one) => !isSameCard(one, card) || left-- > 0);
}

/**
 * Returns all indexes of the deck, in the order in which they follow `from`, which itself comes last. With `step` -1,
 * the order is backward.
 */
export function cyclicIndexesAfter(deck: Deck, from: number, step: 1 | -1): number[] {
  const count = deck.length;
  return deck.map((_, index) => (((from + step * (index + 1)) % count) + count) % count);
}

export function copyCount(storedCards: readonly FlashCardReference[], card: FlashCardReference): number {
  const found = storedCards.find((one) => isSameCard(one, card));
  return found ? (found.copies ?? 1) : 0;
}

export function withCardMoreOften(
  storedCards: readonly FlashCardReference[],
  card: FlashCardReference,
): readonly FlashCardReference[] {
  // Adds the card if another tab has removed it meanwhile.
  return withCopyCount(withCards(storedCards, card), card, copyCount(storedCards, card) + 1);
}

/**
 * Removes one copy of the card, so that it is shown less often. If it was the last copy, the learner knows
 * the card, and it leaves the list.
 */
export function withCardLessOften(
  storedCards: readonly FlashCardReference[],
  card: FlashCardReference,
): readonly FlashCardReference[] {
  const copies = copyCount(storedCards, card);
  return copies > 1 ? withCopyCount(storedCards, card, copies - 1) : withoutCard(storedCards, card);
}
