import { beforeAll, describe, expect, it, vi } from "vitest";
import { lessonKeysOf } from "../../course/map/rows.ts";
import type { TranslatedLanguage } from "./lines.ts";

/** What is typed, and the lessons that are found: all of them, or of the named module. */
type Found = [typed: string, lessons: string, of?: string];

const journey = "convo62-78";

const found: Partial<Record<TranslatedLanguage, { titles: Found[]; contents: Found[] }>> = {
  French: {
    titles: [
      ["story", journey],
      ["j'ai été", "verb1-3"],
      ["should", "verb19", "verb"],
      ["sable", "vocab81"],
    ],
    contents: [["guépard", "vocab8 vocab35"]],
  },
  German: {
    titles: [
      ["schließt", "verb40"],
      ["schliess", "verb40"],
      ["drive", "verb50", "verb"],
      ["lässt", "verb156"],
      ["würdest", "verb1-20 verb22-25 verb27-119 verb138 verb151-153", "verb"],
    ],
    contents: [["Gepard", "vocab8 vocab35"]],
  },
  Italian: {
    titles: [
      ["stata", "verb2", "verb"],
      ["andato ata", "verb7-8"],
      ["sarò", "verb1-3", "verb"],
      ["dànno", "verb50"],
      ["I am making", "verb70"],
      ["gli/le piace", "verb64"],
    ],
    contents: [],
  },
  Portuguese: {
    titles: [
      ["estavas", "verb1-3"],
      ["vamos embora", "verb64"],
      ["eu faço", "verb38"],
    ],
    contents: [],
  },
};

describe.each(Object.entries(found))("the search of the %s course", (language, { titles, contents }) => {
  let tried: typeof import("../tried-searches.ts");

  beforeAll(async () => {
    vi.stubEnv("TAVLO_LANGUAGE", language);
    vi.resetModules();
    tried = await import("../tried-searches.ts");
    return () => vi.unstubAllEnvs();
  });

  it.each(titles)("finds lessons that teach %s", (typed, lessons, of = "") => {
    const shown = tried.lessonsFor(typed).filter((lesson) => lesson.startsWith(of));
    expect(shown).toEqual(lessonKeysOf(lessons));
  });

  it.each(contents)("finds lessons that only use %s", (typed, lessons) => {
    expect(tried.lessonsFor(typed)).toEqual([]);
    expect(tried.lessonsUsing(typed)).toEqual(lessonKeysOf(lessons));
  });

  it("answers what learners try", () => {
    expect(tried.triedSearches.filter(({ isShown }) => !isShown).map(({ typed }) => typed)).toEqual([]);
  });
});
