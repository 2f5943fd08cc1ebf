import { lessonLanguage } from "./config.ts";
import { explanations as french } from "./french/explanations.ts";
import { explanations as german } from "./german/explanations.ts";
import { explanations as italian } from "./italian/explanations.ts";
import { explanations as portuguese } from "./portuguese/explanations.ts";
import { explanations as spanish } from "./spanish/explanations.ts";

/** What a lesson explains about its grammar. Course markup; lines that begin with "E.g." are examples. */
export interface Explanation {
  title: string;
  lines: string[];
}

/** What is explained about the verbs of the language, when somebody asks. */
export interface Explanations {
  /** Kinds of verbs that need an explanation of their own, by what the lesson calls them. */
  verbKinds?: Record<string, string[]>;
  /** The fact that stands beside a verb's stem. */
  secondFact: Explanation;
  pronominal: Explanation;
  /** The help beside the tables of the past, by their titles. */
  tenses: Record<string, Explanation>;
  /** Rows of a verb's table whose forms are those of others, or mean more than they say. */
  starred: Explanation;
}

/** Of the language that this build teaches. The bundler leaves the others out. */
export const explanations: Explanations = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
}[lessonLanguage];
