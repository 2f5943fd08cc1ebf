import type { Card } from "../../course/lesson-content.ts";
import { moduleOfStoredLetter, modules } from "../../course/modules.ts";
import { type ListMerger, mergeByName, type NamedEntries } from "./list-merge.ts";
import { entriesOf, numberIn, type SyncedList } from "./stored-list.ts";

export const flashCards: SyncedList<readonly Card[]> = {
  key: "cardsSTORE",
  field: "cards",
  parse: (text) => [...timesByCard(text)].flatMap(parseCard),
  format: (deck) => deck.map(formatCard).join(":"),
};

/**
 * Returns how often each flash card is shown, by the card's name: "12|5|a" is item 5 of lesson 12 in the module
 * with the letter "a". An empty deck may be stored as "0".
 */
function timesByCard(deck: string): NamedEntries {
  return new Map(
    entriesOf(deck).flatMap((entry): [string, string][] => {
      const [lesson, item, letter, times = "1"] = entry.split("|");
      return letter ? [[`${lesson}|${item}|${letter}`, times]] : [];
    }),
  );
}

export const mergeCards: ListMerger = (ours, theirs, base, mergeEntry) =>
  mergeByName(timesByCard(ours), timesByCard(theirs), timesByCard(base), mergeEntry)
    .map(([card, times]) => (times === "1" ? card : `${card}|${times}`))
    .join(":");

function parseCard([name, times]: [string, string]): Card[] {
  const [lesson, item, letter] = name.split("|");
  const module = moduleOfStoredLetter(letter, "cardLetter");
  if (!module) return [];
  const card = { lesson: numberIn(lesson), item: numberIn(item), category: modules[module].cardLetter };
  return [numberIn(times) > 1 ? { ...card, times: numberIn(times) } : card];
}

function formatCard({ lesson, item, category, times = 1 }: Card): string {
  return [lesson, item, category, ...(times > 1 ? [times] : [])].join("|");
}

export function isSameCard(one: Card, other: Card): boolean {
  return one.lesson === other.lesson && one.item === other.item && one.category === other.category;
}

export function hasCard(deck: readonly Card[], card: Card): boolean {
  return deck.some((one) => isSameCard(one, card));
}

export function withCards(deck: readonly Card[], ...added: readonly Card[]): readonly Card[] {
  let longer = deck;
  for (const card of added) if (!hasCard(longer, card)) longer = [...longer, card];
  return longer;
}

export function withoutCard(deck: readonly Card[], card: Card): readonly Card[] {
  return hasCard(deck, card) ? deck.filter((one) => !isSameCard(one, card)) : deck;
}

export function withTimesShown(deck: readonly Card[], card: Card, times: number): readonly Card[] {
  return deck.map((one) => (isSameCard(one, card) ? { ...one, times } : one));
}
