/** The marked ending of a verb form: "o" in "(yo) habl<strong>o</strong>". */
export const endingOf = (foreign: string) => /<strong>(.*)<\/strong>/.exec(foreign)?.[1] ?? "";

/** Stands in place of the ending if a person has no imperative form. */
export const noImperativeForm = "-";
