import type { Item } from "../../course/records.ts";

/** An item as exercises show, say and ask it. */
export const asAsked = <Kind extends Item>(item: Kind): Kind => ({ ...item, ...item.exercise });

/** Its English, with the remark that tells which of several answers is meant. */
export const promptOf = ({ english, hint }: Pick<Item, "english" | "hint">): string =>
  hint ? `${english} (${hint})` : english;
