// Stores totals of medals and stars. The home screen calculates them, and the progress screen shows them.

import { entriesOf, parseNumber, type StoredList } from "./stored-list.ts";

export const totalsGroups = [
  "Block",
  "Vocab",
  "Convo",
  "Indi",
  "Key",
  "Endings",
  "All",
  "Extra",
  "AllVerb",
] as const;
export type TotalsGroup = (typeof totalsGroups)[number];
export type TotalsByGroup<Totals> = Record<TotalsGroup, Totals>;

const medalTotals = ["bronze", "silver", "gold", "perfect", "percentage", "exercises"] as const;
const starTotals = ["sum", "highest", "percentage"] as const;

/** How many exercises reached 70, 80, 90 and 100 %, their average, and how many exercises there are. */
export type MedalTotals = Record<(typeof medalTotals)[number], number>;
export type StarTotals = Record<(typeof starTotals)[number], number>;

/** Returns a text such as "80%". If the learner has won a medal, it says "under 1%" instead of "0%". */
export const averageScoreText = ({ percentage, bronze }: MedalTotals): string =>
  percentage === 0 && bronze > 0 ? "under 1%" : `${percentage}%`;

export const storedMedalTotals = storedTotals("scoreGoalSTORE", medalTotals);
export const storedStarTotals = storedTotals("starGoalSTORE", starTotals);

function storedTotals<Name extends string>(
  key: string,
  names: readonly Name[],
): StoredList<TotalsByGroup<Record<Name, number>>> {
  const length = names.length + 1;
  return {
    key,
    parse(text) {
      const items = entriesOf(text);
      const totalsOf = (group: number) =>
        Object.fromEntries(
          names.map((name, place) => [name, parseNumber(items[group * length + place + 1])]),
        );
      return Object.fromEntries(totalsGroups.map((name, group) => [name, totalsOf(group)])) as never;
    },
    format: (summary) =>
      totalsGroups.flatMap((group) => [group, ...names.map((name) => summary[group][name])]).join(":"),
  };
}
