/*
 * Builds the headings of the progress meters, one for each group of totals, by joining an id with
 * a title, icon and accent.
 */
import { lessonGroups, modules } from "../../../course/modules.ts";
import type { TotalsGroup } from "../../progress/medal-and-star-totals.ts";
import type { IconName } from "../../ui/icon.tsx";

export interface MeterHeading {
  id: string;
  group: TotalsGroup;
  title: string;
  icon: IconName;
  accent: `--${string}`;
}

/**
 * The order of these keys is the order of the meters on the screen.
 */
const ids: Record<TotalsGroup, string> = {
  Block: "pMeter1",
  Vocab: "pMeter2",
  Convo: "pMeter3",
  AllVerb: "pMeter11",
  Key: "pMeter6",
  Extra: "pMeter10",
  Indi: "pMeter5",
  Endings: "pMeter8",
  All: "pMeter9",
};

/**
 * AllVerb borrows icon and accent from the verb module but has its own title. Entries after the
 * spread would replace ones of the same name.
 */
const groupStyles: Record<TotalsGroup, Pick<MeterHeading, "title" | "icon" | "accent">> = {
  ...lessonGroups,
  AllVerb: { ...modules.verb, title: "Verbs & Conjugations" },
  All: { title: "All Modules", icon: "path", accent: "--goals" },
};

/**
 * Object.keys returns plain strings; the cast holds because `ids` must have exactly the groups as
 * keys.
 */
export const meterHeadings: readonly MeterHeading[] = (Object.keys(ids) as TotalsGroup[]).map((group) => {
  const { title, icon, accent } = groupStyles[group];
  return { id: ids[group], group, title, icon, accent };
});
