import type { FlashCardReference } from "../../course/lesson-content.ts";
import { moduleOfStoredLetter, modules } from "../../course/modules.ts";
import { type EntriesByName, type ListMerger, mergeByName } from "./list-merge.ts";
import { entriesOf, parseNumber, type SyncedList } from "./stored-list.ts";

export const flashCards: SyncedList<readonly FlashCardReference[]> = {
  key: "cardsSTORE",
  field: "cards",
  parse: (text) => [...copiesByCard(text)].flatMap(parseCard),
  format: (storedCards) => storedCards.map(formatCard).join(":"),
};

/**
 * Returns the number of copies of each stored card. "12|5|a" is item 5 of lesson 12 in the module "a". An empty list
 * may be stored as "0".
 */
function copiesByCard(text: string): EntriesByName {
  return new Map(
    entriesOf(text).flatMap((entry): [string, string][] => {
      const [lesson, item, letter, copies = "1"] = entry.split("|");
      return letter ? [[`${lesson}|${item}|${letter}`, copies]] : [];
    }),
  );
}

export const mergeCards: ListMerger = (ours, theirs, base, mergeEntry) =>
  mergeByName(copiesByCard(ours), copiesByCard(theirs), copiesByCard(base), mergeEntry)
    .map(([card, copies]) => (copies === "1" ? card : `${card}|${copies}`))
    .join(":");

function parseCard([name, copies]: [string, string]): FlashCardReference[] {
  const [lesson, item, letter] = name.split("|");
  const module = moduleOfStoredLetter(letter, "cardLetter");
  if (!module) return [];
  const card = { lesson: parseNumber(lesson), item: parseNumber(item), category: modules[module].cardLetter };
  return [parseNumber(copies) > 1 ? { ...card, copies: parseNumber(copies) } : card];
}

function formatCard({ lesson, item, category, copies = 1 }: FlashCardReference): string {
  return [lesson, item, category, ...(copies > 1 ? [copies] : [])].join("|");
}

export function isSameCard(one: FlashCardReference, other: FlashCardReference): boolean {
  return one.lesson === other.lesson && one.item === other.item && one.category === other.category;
}

export function hasCard(storedCards: readonly FlashCardReference[], card: FlashCardReference): boolean {
  return storedCards.some((one) => isSameCard(one, card));
}

export function withCards(
  storedCards: readonly FlashCardReference[],
  ...added: readonly FlashCardReference[]
): readonly FlashCardReference[] {
  let longer = storedCards;
  for (const card of added) if (!hasCard(longer, card)) longer = [...longer, card];
  return longer;
}

export function withoutCard(
  storedCards: readonly FlashCardReference[],
  card: FlashCardReference,
): readonly FlashCardReference[] {
  return hasCard(storedCards, card) ? storedCards.filter((one) => !isSameCard(one, card)) : storedCards;
}

export function withCopyCount(
  storedCards: readonly FlashCardReference[],
  card: FlashCardReference,
  copies: number,
): readonly FlashCardReference[] {
  return storedCards.map((one) => (isSameCard(one, card) ? { ...one, copies } : one));
}
