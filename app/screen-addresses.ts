// Builds and parses the addresses of screens and lessons, such as "block/12/index". Stored addresses end with
// ".html".

import { courseBasePath } from "../course/course-language.ts";
import { lastLessonNumberByModule } from "../course/map/lesson-numbers.ts";
import { type ModuleKey, moduleKeys, modules } from "../course/modules.ts";

export const rootScreens = ["index", "init", "home"] as const;
export const screensWithFolderAddress = [
  "extra",
  "goals",
  "pronun",
  "search",
  "flash",
  "audio",
  "dict",
] as const;
export type ScreenName = (typeof rootScreens)[number] | (typeof screensWithFolderAddress)[number];

export type Place = { screen: ScreenName } | LessonPlace;

export interface LessonPlace {
  module: ModuleKey;
  /** The number of the lesson. 0 means exercises that mix several lessons of the module. */
  lesson: number;
  /**
   * True for "verb/00": exercises that mix only the lessons on individual verbs. No menu leads there, only the
   * address.
   */
  ofIndividualVerbs?: true;
}

export const individualVerbsPractice: LessonPlace = { module: "verb", lesson: 0, ofIndividualVerbs: true };

const parameterNames = ["lessons", "flash", "extra", "convo", "pronun", "refer"] as const;
type ParameterName = (typeof parameterNames)[number];
export type PageParameters = Partial<Record<ParameterName, string>>;

const pageSuffix = ".html";

export function addressOf(place: Place, parameters: PageParameters = {}): string {
  const query = new URLSearchParams(parameters as Record<string, string>).toString();
  return pathOf(place) + (query && `?${query}`);
}

function pathOf(place: Place): string {
  if ("module" in place) return `${place.module}/${place.ofIndividualVerbs ? "00" : place.lesson}/index`;
  return includes(rootScreens, place.screen) ? place.screen : `${place.screen}/index`;
}

export function storedAddressOf(place: Place, parameters: PageParameters = {}): string {
  const [path, query] = addressOf(place, parameters).split("?");
  return path + pageSuffix + (query ? `?${query}` : "");
}

export const lessonContentAddress = (module: ModuleKey, lesson: number) =>
  `/${module}/${lesson}/content.json`;

/** Removes the course's folder: "/Spanish/home" shows the same as "/home". */
export function withoutCourseBasePath(path: string): string {
  return path.startsWith(courseBasePath) ? path.slice(courseBasePath.length - 1) : path;
}

/** Accepts paths with or without ".html" and leading "/". Returns null if there is no such page. */
export function placeFromPath(path: string): Place | null {
  const segments = withoutCourseBasePath(path)
    .replace(/^\//, "")
    .replace(/\.html$/, "")
    .split("/");
  const [first = "", second = "", third] = segments;
  if (segments.length === 1) {
    const screen = first || "index";
    return includes(rootScreens, screen) ? { screen } : null;
  }
  if (segments.length === 2 && includes(screensWithFolderAddress, first)) {
    return second === "index" || second === "" ? { screen: first } : null;
  }
  if (segments.length === 3 && includes(moduleKeys, first) && (third === "index" || third === "")) {
    if (first === "verb" && second === "00") return individualVerbsPractice;
    const lesson = /^(0|[1-9]\d*)$/.test(second) ? Number(second) : -1;
    const lowest = modules[first].hasCombinedPractice ? 0 : 1;
    return lesson >= lowest && lesson <= lastLessonNumberByModule[first] ? { module: first, lesson } : null;
  }
  return null;
}

export function parametersOf(query: string): PageParameters {
  const found: PageParameters = {};
  const given = new URLSearchParams(query);
  for (const name of parameterNames) {
    const value = given.get(name);
    if (value) found[name] = value;
  }
  return found;
}

/** Returns the address that a page's back arrow leads to, or null if the page has no back arrow. */
export function parentAddressOf(address: string): string | null {
  const [path = "", query = ""] = address.split("?");
  const place = placeFromPath(path);
  if (!place || ("screen" in place && includes(rootScreens, place.screen))) return null;
  const { flash, extra, pronun, convo } = parametersOf(query);
  if (flash) return addressOf({ screen: "flash" });
  if (extra) return addressOf({ screen: "extra" });
  if (pronun) return addressOf({ screen: "pronun" });
  if (convo) return addressOf({ module: "convo", lesson: Number.parseInt(convo, 10) });
  return addressOf({ screen: "home" });
}

const resumableScreens: readonly string[] = ["flash", "extra", "pronun", "audio", "goals"];

/** Returns null if learners can't resume the stored page, or if the stored text is no address. */
export function resumableAddress(stored: string | null | undefined): string | null {
  const match = /^([a-z]+(?:\/\d+)?\/index(?:\.html)?)(?:\?[A-Za-z0-9=&-]*)?$/.exec(stored ?? "");
  const place = match && placeFromPath(match[1]!);
  if (!place) return null;
  return "module" in place || resumableScreens.includes(place.screen) ? stored! : null;
}

function includes<Item extends string>(list: readonly Item[], text: string): text is Item {
  return (list as readonly string[]).includes(text);
}
