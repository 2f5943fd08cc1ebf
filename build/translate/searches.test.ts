/*
 * Runs the same checks on the search of each translated course against the lessons expected in the
 * table. For each language the search modules are loaded afresh with that language set, and the
 * tests of its group share this one copy. Expected lessons are written in short form, with ranges,
 * and lessonKeysOf turns them into keys.
 */
import { beforeAll, describe, expect, it, vi } from "vitest";
import { lessonKeysOf } from "../../course/map/rows.ts";
import type { TranslatedLanguage } from "./lines.ts";

/** What is typed, and the lessons that are found: all of them, or of the named module. */
type Found = [typed: string, lessons: string, of?: string];

const journey = "convo62-78";

/**
 * Titles are searches that lead to lessons teaching the words; contents are those that only turn
 * up in the sentences of lessons.
 */
interface Expected {
  titles: Found[];
  contents: Found[];
  /** Entries of each list, and how many of them have no words; once all lessons are there. */
  lists?: string;
}

/**
 * A language gets its tests by having an entry here; one that is left out is not tested.
 */
const found: Partial<Record<TranslatedLanguage, Expected>> = {
  French: {
    titles: [
      ["story", journey],
      ["j'ai été", "verb1-3"],
      ["should", "verb19", "verb"],
      ["sable", "vocab81"],
    ],
    contents: [["guépard", "vocab8 vocab35"]],
    lists: "block 100-19, verb 155-16 155-16, convo 78-0 78-0, vocab 109-0 109-92",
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
    lists: "block 108-24, verb 157-12 157-12, convo 78-0 78-0, vocab 103-0 103-86",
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
    lists: "block 94-18, verb 157-18 157-18, convo 78-0 78-0, vocab 109-0 109-92",
  },
  Portuguese: {
    titles: [
      ["estavas", "verb1-3"],
      ["vamos embora", "verb64"],
      ["eu faço", "verb38"],
      // "Ter que" has the same two words: "eles têm que, eu tive que".
      ["que eu", "verb19-21 verb57 verb152-157"],
      ["masc formal", "vocab2"],
      ["Janeiro", "convo62", "convo"],
      ["leite", "vocab11 vocab14"],
    ],
    contents: [["guepardo", "vocab8 vocab35"]],
    lists: "block 92-0, verb 166-24 166-24, convo 78-0 78-0, vocab 109-0 109-92",
  },
};

describe.each(Object.entries(found))(
  "the search of the %s course",
  (language, { titles, contents, lists }) => {
    // Only the type is imported up here. A normal import would load the search before a language
    // is chosen.
    let tried: typeof import("../tried-searches.ts");

    // The order counts: tried-searches.ts builds its index while it loads, so the language must be
    // set and the module cache emptied before the import. Otherwise a later course would be tested
    // with the index of an earlier one. The function that is returned runs after the group and
    // restores the environment.
    beforeAll(async () => {
      vi.stubEnv("TAVLO_LANGUAGE", language);
      vi.resetModules();
      tried = await import("../tried-searches.ts");
      return () => vi.unstubAllEnvs();
    });

    it.each(titles)("finds lessons that teach %s", (typed, lessons, of = "") => {
      // The optional third entry keeps lessons of one module by the start of their keys; the
      // default, an empty string, keeps all of them. Order is compared too.
      const shown = tried.lessonsFor(typed).filter((lesson) => lesson.startsWith(of));
      expect(shown).toEqual(lessonKeysOf(lessons));
    });

    it.each(contents)("finds lessons that only use %s", (typed, lessons) => {
      // The search of titles has to come back empty first, or the word would be one that a lesson
      // teaches.
      expect(tried.lessonsFor(typed)).toEqual([]);
      expect(tried.lessonsUsing(typed)).toEqual(lessonKeysOf(lessons));
    });

    it.runIf(lists)("has a place for every lesson", async () => {
      // Imported here and not at the top, so that it comes from the modules loaded for this
      // language.
      const { searchIndex } = await import("../course.ts");
      const modules = ["block", "verb", "convo", "vocab"] as const;
      const counts = modules.map(async (module) => {
        const entries = Object.values(await searchIndex(module));
        // A list of 109 entries, 92 of them blank, is written "109-92". A module with two lists
        // gives two such pairs, as for verbs.
        const shapes = entries.map(
          (list) => `${list.length}-${list.filter((entry) => !entry.trim()).length}`,
        );
        return `${module} ${shapes.join(" ")}`;
      });
      // Promise.all keeps the order of the modules, whichever finishes first, so the text can be
      // compared as a whole.
      expect((await Promise.all(counts)).join(", ")).toBe(lists);
    });

    it("answers what learners try", () => {
      // Compares the failed searches with an empty list, so that a failure names them. A right
      // lesson may stand anywhere in the results.
      expect(tried.triedSearches.filter(({ isShown }) => !isShown).map(({ typed }) => typed)).toEqual([]);
    });
  },
);
