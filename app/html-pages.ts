import { courseLanguage } from "../course/course-language.ts";
import { findLessonWithKey } from "../course/lessons.ts";
import { lessonGroups, type ModuleKey, modules, valuesByModule } from "../course/modules.ts";
import type { Place, ScreenName } from "./screen-addresses.ts";

const course = `Tavlo ${courseLanguage} Prelma`;

export const screenTitles: Record<ScreenName, string> = {
  index: course,
  init: "Log in",
  home: course,
  extra: "Extra Language Practice",
  goals: "Progress & Achievements",
  pronun: `Tavlo ${courseLanguage} Learning System`,
  search: "Search Lessons",
  flash: "Flash Cards",
  audio: "TAVLO Audio",
  dict: "Dictionary",
};

export const lessonPageTitles: Record<ModuleKey | "verb-endings", string> = {
  ...valuesByModule((module) => modules[module].title),
  "verb-endings": lessonGroups.Endings.title,
};

export const htmlPageFile = (name: string) => `app/pages/${name}.html`;

export function htmlFileOfPlace(place: Place): string {
  if ("screen" in place) return htmlPageFile(place.screen);
  const { module, lesson } = place;
  // Lessons about the endings of a tense share an HTML page of their own. All other lessons use the page of their
  // module.
  const teachesEndings = findLessonWithKey(`${module}${lesson}`)?.group === "Endings";
  return htmlPageFile(teachesEndings ? "verb-endings" : module);
}
