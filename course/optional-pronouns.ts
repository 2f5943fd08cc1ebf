import { courseLanguage } from "./course-language.ts";

/** Pronouns that people may type with a verb form: "yo hablo". Each has its space or apostrophe: "je ", "j'". */
export const optionalPronouns: readonly string[] = {
  Spanish: ["yo ", "tú ", "usted ", "él ", "ella ", "nosotros ", "ustedes ", "ellos ", "ellas "],
  French: ["je ", "j'", "tu ", "il ", "elle ", "nous ", "vous ", "ils ", "elles "],
  German: ["ich ", "du ", "er ", "sie ", "wir ", "ihr ", "mir ", "dir ", "ihm ", "uns ", "euch "],
  Italian: ["io ", "tu ", "lei ", "lui ", "noi ", "voi ", "loro ", "mi ", "ti ", "ci ", "vi ", "gli "],
  Portuguese: ["eu ", "tu ", "você ", "ele ", "ela ", "nós ", "vocês ", "eles ", "elas "],
}[courseLanguage];
