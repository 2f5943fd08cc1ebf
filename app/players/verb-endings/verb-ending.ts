/** Returns the marked ending of a verb form: "o" in "(yo) habl<strong>o</strong>". */
export const endingOf = (foreign: string) => /<strong>(.*)<\/strong>/.exec(foreign)?.[1] ?? "";

/** Shown in place of an ending if a person has no imperative form. */
export const noImperativeForm = "-";
