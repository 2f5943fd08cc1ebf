import { courseLanguage } from "./course-language.ts";
import { verbHelpTexts as french } from "./french/verb-help-texts.ts";
import { verbHelpTexts as german } from "./german/verb-help-texts.ts";
import { verbHelpTexts as italian } from "./italian/verb-help-texts.ts";
import { verbHelpTexts as portuguese } from "./portuguese/verb-help-texts.ts";
import { verbHelpTexts as spanish } from "./spanish/verb-help-texts.ts";

/** Lines that begin with "E.g." are examples. */
export interface HelpText {
  title: string;
  lines: string[];
}

export interface VerbHelpTexts {
  /** Lines that explain each kind of verb. The keys are the kinds as lessons name them: "Regular (weak)". */
  verbKinds?: Record<string, string[]>;
  participleOrAuxiliary: HelpText;
  pronominal: HelpText;
  /** The keys are titles of conjugation tables: "Preterite". */
  tenses: Record<string, HelpText>;
  /** Explains the table rows with a star, such as "usted", which repeats the form of "él". */
  sharedVerbForms: HelpText;
}

export const verbHelpTexts: VerbHelpTexts = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
}[courseLanguage];
