import { entriesOf, numberIn, type StoredList } from "./stored-list.ts";

// Totals per group of lessons. The home screen works them out with its menus; the progress screen shows them.

/** In the order in which the summaries hold them. */
export const summaryGroups = [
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
export type SummaryGroup = (typeof summaryGroups)[number];
export type Summary<Totals> = Record<SummaryGroup, Totals>;

const scoreTotals = ["bronze", "silver", "gold", "perfect", "percentage", "exercises"] as const;
const starTotals = ["sum", "highest", "percentage"] as const;

/** Exercises at 70, 80, 90 or more and at exactly 100; the average; how many exercises there are. */
export type ScoreTotals = Record<(typeof scoreTotals)[number], number>;
export type StarTotals = Record<(typeof starTotals)[number], number>;

/** Whoever has won something has more than 0%. */
export const percentageText = ({ percentage, bronze }: ScoreTotals): string =>
  percentage === 0 && bronze > 0 ? "under 1%" : `${percentage}%`;

export const scoreSummary = summaryList("scoreGoalSTORE", scoreTotals);
export const starSummary = summaryList("starGoalSTORE", starTotals);

function summaryList<Name extends string>(
  key: string,
  names: readonly Name[],
): StoredList<Summary<Record<Name, number>>> {
  const length = names.length + 1;
  return {
    key,
    parse(text) {
      const items = entriesOf(text);
      const totalsOf = (group: number) =>
        Object.fromEntries(names.map((name, place) => [name, numberIn(items[group * length + place + 1])]));
      return Object.fromEntries(summaryGroups.map((name, group) => [name, totalsOf(group)])) as never;
    },
    format: (summary) =>
      summaryGroups.flatMap((group) => [group, ...names.map((name) => summary[group][name])]).join(":"),
  };
}
