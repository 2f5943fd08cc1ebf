/*
 * Runs typed searches against four translated courses and compares the lesson keys they find with
 * fixed lists. For each language, the suite sets the course language in the environment, loads the
 * search code afresh and then tries two kinds of searches: words that lessons teach, and words
 * that lessons only use. Two more tests check the search index for blank entries and go through
 * the sample searches.
 */
import { beforeAll, describe, expect, it, vi } from "vitest";
import { parseLessonKeys } from "../../course/map/lesson-keys-and-rows.ts";
import { moduleKeys } from "../../course/modules.ts";
import { type TranslatedLanguage, translatedLessonNumbers } from "./translated-lines.ts";

/**
 * `lessons` lists keys and ranges: "verb1-3" stands for verb1, verb2 and verb3. `onlyModule` is a
 * key prefix that leaves other modules out of the comparison.
 */
type Found = [typed: string, lessons: string, onlyModule?: string];

const journey = "convo62-78";

interface Expected {
  titles: Found[];
  contents: Found[];
}

const found: Partial<Record<TranslatedLanguage, Expected>> = {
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
      ["würde", "verb1-20 verb22-25 verb27-119 verb138 verb151-153", "verb"],
    ],
    contents: [["Gepard", "vocab8 vocab35"]],
  },
  Italian: {
    titles: [
      ["stata", "verb2", "verb"],
      ["andato ata", "verb7-8"],
      ["io sono stato", "verb1-3 verb20-21"],
      ["dànno", "verb50"],
      ["I am making", "verb70"],
      ["gli/le piace", "verb64"],
      ["travel story", journey],
      ["sabbia", "vocab81"],
      ["signora", "vocab1", "vocab"],
    ],
    contents: [["ghepardo", "vocab8 vocab35"]],
  },
  Portuguese: {
    titles: [
      ["estavas", "verb1-3"],
      ["vamos embora", "verb64"],
      ["eu faço", "verb38"],
      // Verb lessons 19 to 21 teach "ter que". The search ignores the comma between two of its forms, "eles têm que, eu
      // tive que", and so finds "que eu" there.
      ["que eu", "verb19-21 verb57 verb152-157"],
      ["masc formal", "vocab2"],
      ["Janeiro", "convo62", "convo"],
      ["leite", "vocab11 vocab14"],
    ],
    contents: [["guepardo", "vocab8 vocab35"]],
  },
};

describe.each(Object.entries(found))("the search of the %s course", (language, { titles, contents }) => {
  // Filled in `beforeAll`, because a static import would run before the language is set.
  let tried: typeof import("../sample-searches.ts");

  beforeAll(async () => {
    vi.stubEnv("TAVLO_LANGUAGE", language);
    // Without this, the second language would get the modules already loaded for the first.
    vi.resetModules();
    tried = await import("../sample-searches.ts");
    // Vitest runs a function returned from `beforeAll` as the cleanup after the suite.
    return () => vi.unstubAllEnvs();
  });

  it.each(titles)("finds lessons that teach %s", (typed, lessons, onlyModule = "") => {
    // The default "" is a prefix of every key, so it filters nothing out.
    const shown = tried.lessonsFoundFor(typed).filter((lesson) => lesson.startsWith(onlyModule));
    expect(new Set(shown)).toEqual(new Set(parseLessonKeys(lessons)));
  });

  it.each(contents)("finds lessons that only use %s", (typed, lessons) => {
    // Must be empty, or the word would count as taught. The next comparison is of arrays, so order
    // matters there.
    expect(tried.lessonsFoundFor(typed)).toEqual([]);
    expect(tried.lessonsUsingWords(typed)).toEqual(parseLessonKeys(lessons));
  });

  it("has words for every lesson that is translated", async () => {
    const { searchIndex } = await import("../course-wide-files.ts");
    for (const module of moduleKeys) {
      const [entries] = Object.values(await searchIndex(module));
      const lessons = translatedLessonNumbers(language as TranslatedLanguage, module);
      // The entry for lesson 1 is at index 0. Comparing the filtered list with an empty one makes
      // a failure show the lesson numbers.
      expect(lessons.filter((number) => !entries![number - 1]?.trim())).toEqual([]);
    }
  });

  it("answers what learners try", () => {
    expect(tried.sampleSearchResults.filter(({ isShown }) => !isShown).map(({ typed }) => typed)).toEqual([]);
  });
});
