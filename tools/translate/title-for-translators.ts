/*
 * Builds a one-line title for a lesson from the course's menu: individual verbs get a fixed
 * wording, other lessons their row's title and caption.
 */
import { courseMaps } from "../../course/map/current-map.ts";
import type { CourseMapRow } from "../../course/map/lesson-keys-and-rows.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { menuCaption } from "./spanish-sources.ts";
import type { TranslatedLanguage } from "./translated-lines.ts";

/** Returns a title such as "Venir (to come): infinitive, then the five tenses". */
export function titleForTranslators(language: TranslatedLanguage, module: ModuleKey, number: number): string {
  const map = courseMaps[language];
  // False for other modules and undefined for verb lessons outside the individual verbs; both
  // continue with the menu rows.
  const verb = module === "verb" && map.individual.verbs[number - map.individual.from];
  if (verb) return `${verb[0]} (to ${verb[1]}): infinitive, then the five tenses`;
  const rows: readonly CourseMapRow[] = module === "verb" ? [...map.keyVerbs, ...map.express] : map[module];
  const row = rows.findLast(({ from, captions }) => from <= number && number < from + captions.length);
  return `${row?.title}: ${menuCaption(rows, number)?.join(" / ")}`;
}
