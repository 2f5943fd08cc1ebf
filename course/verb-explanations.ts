import { lessonLanguage } from "./config.ts";
import { explanations as french } from "./french/verb-explanations.ts";
import { explanations as german } from "./german/verb-explanations.ts";
import { explanations as italian } from "./italian/verb-explanations.ts";
import { explanations as portuguese } from "./portuguese/verb-explanations.ts";
import { explanations as spanish } from "./spanish/verb-explanations.ts";

/** A help text about grammar, in course markup. Lines that begin with "E.g." are examples. */
export interface Explanation {
  title: string;
  lines: string[];
}

/** Help texts about the verbs of a course language. */
export interface VerbExplanations {
  /** Texts by the kind of verb, as lessons name it: "Regular (weak)". */
  verbKinds?: Record<string, string[]>;
  /** Explains the second fact shown for a verb, such as its present participle. */
  secondFact: Explanation;
  pronominal: Explanation;
  /** Explains past tenses, by the title of their table. */
  tenses: Record<string, Explanation>;
  /** Explains the table rows with a star, such as "usted", which repeats the form of "él". */
  starred: Explanation;
}

/** The help texts for the course language. The bundler leaves out those of other languages. */
export const explanations: VerbExplanations = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
}[lessonLanguage];
