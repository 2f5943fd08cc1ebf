import { lessonLanguage } from "../course/config.ts";
import { findLesson } from "../course/map.ts";
import { groups, type ModuleKey, modules, perModule } from "../course/modules.ts";
import type { Place, ScreenName } from "./screen-addresses.ts";

// The app's documents: one for each screen, and one for each player of lessons. `tools/html-pages-plugin.ts` writes them.

const course = `Tavlo ${lessonLanguage} Prelma`;

export const screenTitles: Record<ScreenName, string> = {
  index: course,
  init: "Log in",
  home: course,
  extra: "Extra Language Practice",
  goals: "Progress & Achievements",
  pronun: `Tavlo ${lessonLanguage} Learning System`,
  search: "Search Lessons",
  flash: "Flash Cards",
  audio: "Tavlo Audio",
  dict: "Dictionary",
};

export const playerTitles: Record<ModuleKey | "ending", string> = {
  ...perModule((module) => modules[module].title),
  ending: groups.Endings.title,
};

/** Where the build puts a document. */
export const documentFile = (name: string) => `app/pages/${name}.html`;

/** The document that shows a place. */
export function documentOf(place: Place): string {
  if ("screen" in place) return documentFile(place.screen);
  const { module, lesson } = place;
  // The regular endings of a tense have a player of their own.
  const teachesEndings = findLesson(`${module}${lesson}`)?.group === "Endings";
  return documentFile(teachesEndings ? "ending" : module);
}
