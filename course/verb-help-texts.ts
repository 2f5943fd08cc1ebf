import { lessonLanguage } from "./config.ts";
import { verbHelpTexts as french } from "./french/verb-help-texts.ts";
import { verbHelpTexts as german } from "./german/verb-help-texts.ts";
import { verbHelpTexts as italian } from "./italian/verb-help-texts.ts";
import { verbHelpTexts as portuguese } from "./portuguese/verb-help-texts.ts";
import { verbHelpTexts as spanish } from "./spanish/verb-help-texts.ts";

/** A help text about grammar, in course markup. Lines that begin with "E.g." are examples. */
export interface HelpText {
  title: string;
  lines: string[];
}

/** Help texts about the verbs of a course language. */
export interface VerbHelpTexts {
  /** Texts by the kind of verb, as lessons name it: "Regular (weak)". */
  verbKinds?: Record<string, string[]>;
  /** Explains the second fact shown for a verb, such as its present participle. */
  secondFact: HelpText;
  pronominal: HelpText;
  /** Explains past tenses, by the title of their table. */
  tenses: Record<string, HelpText>;
  /** Explains the table rows with a star, such as "usted", which repeats the form of "él". */
  starred: HelpText;
}

/** The help texts for the course language. The bundler leaves out those of other languages. */
export const verbHelpTexts: VerbHelpTexts = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
}[lessonLanguage];
