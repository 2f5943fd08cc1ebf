/*
 * Checks the course map on three levels: the lessons and menus of the configured language, the raw
 * map of each language, and the two recommended paths. Most checks expand short lists such as
 * "verb1-22" into keys and compare them with what the map yields. The counts are written out by
 * hand, so a change to the map's rows or paths has to be repeated here.
 */
import { describe, expect, it } from "vitest";
import { basicsOf, languageNames } from "./basics.ts";
import { language } from "./config.ts";
import * as menus from "./map/menus.ts";
import { learningPath, lessonsAlong, type PathRow, practice, verbPath } from "./map/paths.ts";
import { categoryExercise, lessonKeysOf, type ModuleRow, numbers } from "./map/rows.ts";
import { mapOf } from "./map/taught.ts";
import { type LessonKind, lessonAt, lessons } from "./map.ts";

/**
 * Keeps one inner list per menu row, so that tests can check row lengths as well as the flattened
 * total.
 */
const lessonNumbers = (rows: readonly menus.MenuRow[]) =>
  rows.map(({ items }) => items.map(({ lesson }) => lesson.number));

describe("the course map", () => {
  it("holds every lesson of the build once", () => {
    for (const module of ["block", "vocab", "convo", "verb"] as const) {
      const found = lessons.filter((lesson) => lesson.module === module).map(({ number }) => number);
      // Comparing the sorted numbers with the full range finds gaps, duplicates and surplus
      // lessons at once.
      expect(found.sort((one, other) => one - other)).toEqual(numbers(1, language.numberOfLessons[module]));
    }
  });

  it("knows which lessons lack exercises and which are nothing else", () => {
    const count = (kind: LessonKind, group: string) =>
      lessons.filter((lesson) => lesson.kind === kind && lesson.group === group).length;
    expect(count("noQuiz", "Block")).toBe(64);
    expect(count("quizOnly", "Block")).toBe(18);
    // Block is left out because its lessons also become "noQuiz" when their row ends with an
    // exercise page. In the other modules, these five are the only ones.
    const others = lessons.filter(({ kind, module }) => kind === "noQuiz" && module !== "block");
    expect(others.map(({ key }) => key)).toEqual(lessonKeysOf("vocab3 vocab95 verb132-134"));
    expect(lessonKeysOf("block7 block8 block39 block89").map((key) => lessonAt(key).kind)).toEqual([
      "noQuiz",
      "quizOnly",
      "both",
      "both",
    ]);
  });

  it("arranges the menus in their rows", () => {
    const rows: [menu: readonly menus.MenuRow[], rows: number, lessons: number][] = [
      [menus.blockMenu, 25, 89],
      [menus.vocabMenu, 22, 109],
      [menus.convoMenu, 14, 78],
      [menus.keyMenu, 9, 25],
      [menus.individualMenu, 21, 94],
      [menus.infinitiveMenu, 20, 94],
      [menus.endingMenu, 6, 24],
      [menus.expressMenu, 10, 26],
      [menus.moreExamplesMenu, 6, 35],
    ];
    for (const [menu, rowCount, lessonCount] of rows) {
      // The title of the menu's first row is the failure message, because the numbers alone
      // wouldn't tell which menu is wrong.
      expect([menu.length, lessonNumbers(menu).flat().length], menu[0]!.title).toEqual([
        rowCount,
        lessonCount,
      ]);
    }
    expect(lessonNumbers(menus.individualMenu).at(-2)).toEqual(numbers(108, 115));
    // The lengths add up to 78, the lesson count expected for this menu above.
    expect(lessonNumbers(menus.convoMenu).map((row) => row.length)).toEqual([
      4, 3, 3, 4, 9, 9, 3, 3, 2, 3, 8, 6, 4, 17,
    ]);
  });

  it("names lessons in a path so that they can be told apart", () => {
    const captions = lessonKeysOf("verb10 verb118 verb135 verb145 verb149 verb176 verb178 verb195 verb50")
      .map(lessonAt)
      .map((lesson) => menus.captionInPath(lesson).join(" / "));
    expect(captions).toEqual([
      "Ir / Present",
      "Preterite / AR Endings",
      "Subjunctive / AR Endings",
      "More Examples I / Preterite",
      "Present Perfect / Examples I",
      "Present Progressive / Verbs",
      "Preterite / AR Verbs II",
      "Irregular AR Verbs / Simple Future",
      "Salir / (to get out)",
    ]);
  });
});

// Inside this block, `language` and `learningPath` hide the imports of the same name, so each run
// sees its own language's values.
describe.each(languageNames)("the map of %s", (language) => {
  const { block, vocab, convo, key, individual, endings, express, moreExamples, learningPath } =
    mapOf[language];
  // Without this list, the default gives no keys and the check that uses it below passes for any
  // rows.
  const { besideCategory = "" } = mapOf[language];
  const numbersIn = (rows: readonly ModuleRow[]) =>
    rows.flatMap(({ from, captions }) => numbers(from, from + captions.length - 1));

  it("has every lesson once", () => {
    const verbs = [
      ...numbersIn([...key, ...endings, ...express, ...moreExamples]),
      ...numbers(individual.from, individual.from + individual.verbs.length - 1),
    ];
    const found = { block: numbersIn(block), vocab: numbersIn(vocab), convo: numbersIn(convo), verb: verbs };
    for (const [module, lessons] of Object.entries(found)) {
      const count = basicsOf[language].numberOfLessons[module as keyof typeof found];
      expect(lessons.sort((one, other) => one - other)).toEqual(numbers(1, count));
    }
  });

  it("closes grammar categories with their exercises, and leads from the first words to the end", () => {
    // The exercise caption may stand only at the end of a row, since only the last caption decides
    // whether a row is a category.
    for (const { captions } of block) expect(captions.slice(0, -1)).not.toContain(categoryExercise);
    const closed = block.filter(({ captions }) => captions.at(-1) === categoryExercise);
    const lessons = numbersIn(closed).map((number) => `block${number}`);
    // Lessons named as exceptions must stand in a row that ends with exercises; elsewhere the
    // exception would have no effect. Only their presence is checked, not their order.
    expect(lessons).toEqual(expect.arrayContaining(lessonKeysOf(besideCategory)));
    expect(lessonsAlong(learningPath)).toEqual(expect.arrayContaining(lessonKeysOf("vocab1 convo78")));
  });
});

describe("the recommended paths", () => {
  const learning = lessonsAlong(learningPath);
  const verbs = lessonsAlong(verbPath);
  // These are 133 entries, with verb10 in them twice: once within verb1-22 and once alone. The
  // paths must therefore visit it twice.
  const verbItems = [
    ...lessonKeysOf("verb1-22 verb167-169 verb117-166 verb170-204 verb10"),
    ...lessonKeysOf("verb34 verb38 verb44 verb49-51 verb53 verb56 verb61-62 verb64 verb66 verb71-72 verb77"),
    ...lessonKeysOf("verb80 verb85-86 verb89 verb93-94 verb109"),
  ];
  // Practice breaks are no rows and have no `story`, so they are sorted out before that field is
  // read.
  const rowsOfStory = learningPath.filter((entry): entry is PathRow => entry !== practice && !!entry.story);

  it("lead through the whole course, and through all that verbs need", () => {
    const all = lessonKeysOf("block1-89 vocab1-109 convo1-78");
    // Sorts copies, because the next test reads `learning` in its original order. Duplicates
    // survive sorting, so repeated visits count too.
    expect([...learning].sort()).toEqual([...all, ...verbItems].sort());
    expect([...verbs].sort()).toEqual(
      [...lessonKeysOf("block26-30 block39 block70-81"), ...verbItems].sort(),
    );
    // 89 + 109 + 78 lessons and the 133 verb entries make 409; 18 block lessons and the same 133
    // make 151.
    expect([learning.length, verbs.length]).toEqual([409, 151]);
  });

  it("begin and end where earlier stored lists are recognized", () => {
    expect(learning.slice(0, 4)).toEqual(lessonKeysOf("vocab1-3 block26"));
    expect(learning.at(-1)).toBe("convo61");
    // The separator after the key means that another lesson must follow convo67.
    expect(learning.join("|")).toContain("convo67|");
  });

  it("tell the travel story in seven parts and rest 28 times for practice", () => {
    // The parts join without a gap from convo62 to convo78, and each must be a path row of its
    // own, in this order.
    expect(rowsOfStory.map(({ lessons }) => lessons)).toEqual(
      ["62-63", "64-66", "67-68", "69-71", "72-73", "74-75", "76-78"].map((part) =>
        lessonKeysOf(`convo${part}`),
      ),
    );
    expect(learningPath.filter((entry) => entry === practice)).toHaveLength(28);
  });
});
