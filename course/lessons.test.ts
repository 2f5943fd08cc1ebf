import { describe, expect, it } from "vitest";
import { languageNames } from "./language-basics.ts";
import { lessons, lessonWithKey } from "./lessons.ts";
import { travelStoryRowTitle } from "./map/course-map-format.ts";
import { courseMaps } from "./map/current-map.ts";
import {
  type CourseMapRow,
  exercisePageCaption,
  numberRange,
  parseLessonKeys,
} from "./map/lesson-keys-and-rows.ts";
import * as menus from "./map/menus.ts";
import {
  lessonsOfPath,
  type PathRow,
  practiceBreak,
  recommendedPath,
  verbPath,
} from "./map/recommended-paths.ts";

describe("the course map", () => {
  it("knows which lessons lack exercises and which are nothing else", () => {
    expect(
      parseLessonKeys("block7 block8 block39 block56 vocab3 verb132").map((key) => lessonWithKey(key).parts),
    ).toEqual(["noQuiz", "quizOnly", "both", "noQuiz", "noQuiz", "noQuiz"]);
  });

  it("arranges each verb twice: by its English and by its infinitive", () => {
    const menusOfVerbs = [menus.individualVerbMenu, menus.verbsByInfinitiveMenu];
    const found = menusOfVerbs.map((menu) =>
      menu.flatMap(({ items }) => items.map(({ lesson }) => lesson.key)),
    );
    expect([...found[1]!].sort()).toEqual([...found[0]!].sort());
    const letters = menusOfVerbs.map((menu) => menu.map(({ title }) => title).join(""));
    for (const letter of letters) expect([...new Set(letter)].sort().join("")).toBe(letter);
  });

  it("names lessons in a path so that they can be told apart", () => {
    const captions = parseLessonKeys("verb10 verb118 verb135 verb145 verb149 verb176 verb178 verb195 verb50")
      .map(lessonWithKey)
      .map((lesson) => menus.captionWithVerb(lesson).join(" / "));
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

  it("knows which lines of a caption screen readers should read in Spanish", () => {
    const onPath = parseLessonKeys("block1 block8 vocab1 convo1 verb10 verb50 verb118")
      .map(lessonWithKey)
      .map((lesson) => ({ lesson, caption: menus.captionWithVerb(lesson) }));
    const inVerbMenu = menus.keyVerbMenu[0]!.items[0]!;
    const spanish = [...onPath, inVerbMenu].map((item) => {
      const languages = menus.captionLanguages(item);
      return item.caption.filter((_, line) => languages[line]).join(" / ");
    });
    expect(spanish).toEqual(["El, la", "", "Expresiones esenciales", "", "Ir", "Salir", "", ""]);
  });
});

describe.each(languageNames)("the map of %s", (language) => {
  const { block, vocab, convo, keyVerbs, individual, endings, express, moreExamples, recommendedPath } =
    courseMaps[language];
  const { withOwnExercises = "" } = courseMaps[language];
  const numbersIn = (rows: readonly CourseMapRow[]) =>
    rows.flatMap(({ from, captions }) => numberRange(from, from + captions.length - 1));

  it("has every lesson once", () => {
    const verbs = [
      ...numbersIn([...keyVerbs, ...endings, ...express, ...moreExamples]),
      ...numberRange(individual.from, individual.from + individual.verbs.length - 1),
    ];
    const found = { block: numbersIn(block), vocab: numbersIn(vocab), convo: numbersIn(convo), verb: verbs };
    for (const [module, lessons] of Object.entries(found)) {
      expect(
        lessons.sort((one, other) => one - other),
        module,
      ).toEqual(numberRange(1, lessons.length));
    }
  });

  it("closes grammar categories with their exercises, and leads from the first words to the end", () => {
    for (const { captions } of block) expect(captions.slice(0, -1)).not.toContain(exercisePageCaption);
    const closed = block.filter(({ captions }) => captions.at(-1) === exercisePageCaption);
    const lessons = numbersIn(closed).map((number) => `block${number}`);
    expect(lessons).toEqual(expect.arrayContaining(parseLessonKeys(withOwnExercises)));
    expect(lessonsOfPath(recommendedPath)).toEqual(expect.arrayContaining(parseLessonKeys("vocab1 convo78")));
  });
});

describe("the recommended paths", () => {
  const learning = lessonsOfPath(recommendedPath);

  it("lead to each lesson once, but for the verb that makes a tense", () => {
    for (const path of [learning, lessonsOfPath(verbPath)])
      expect(path.filter((key, index) => path.indexOf(key) < index)).toEqual(["verb10"]);
  });

  it("begin and end where earlier stored lists are recognized", () => {
    expect(learning.slice(0, 4)).toEqual(parseLessonKeys("vocab1-3 block26"));
    expect(learning.at(-1)).toBe("convo61");
    expect(learning.join("|")).toContain("convo67|");
  });

  it("tell the travel story from its beginning to its end", () => {
    const rows = recommendedPath.filter(
      (entry): entry is PathRow => entry !== practiceBreak && !!entry.isTravelStory,
    );
    const episodes = lessons.filter(({ row }) => row === travelStoryRowTitle).map(({ key }) => key);
    expect(rows.flatMap(({ lessons }) => lessons)).toEqual(episodes);
  });
});
