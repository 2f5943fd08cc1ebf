/** Returns "o" for "(yo) habl<strong>o</strong>". */
export const endingOf = (foreign: string) => /<strong>(.*)<\/strong>/.exec(foreign)?.[1] ?? "";

/** Stands in place of an ending if a person has no imperative form. */
export const missingImperativeMark = "-";
