/** What a learner types, and the lessons any of which should come first: "verb5 verb11". */
export type Search = readonly [typed: string, lessons: string];
