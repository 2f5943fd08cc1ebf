/** The marked part of a row: "(yo) habl<strong>o</strong>". */
export const endingOf = (foreign: string) => /<strong>(.*)<\/strong>/.exec(foreign)?.[1] ?? "";

/** Stands for the form of a person whom nobody gives orders. */
export const noImperativeForm = "-";
