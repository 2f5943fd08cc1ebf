import { beforeEach, describe, expect, it, vi } from "vitest";
import { type LessonKey, lessonWithKey } from "../../../../course/lessons.ts";
import { isLessonAvailable } from "../../../../course/map/available-lessons.ts";
import { parseLessonKeys } from "../../../../course/map/lesson-keys-and-rows.ts";
import { blockMenu, captionWithVerb, type MenuRow, verbPathMenu } from "../../../../course/map/menus.ts";
import { scoreSlotsOfModule, valuesByModule } from "../../../../course/modules.ts";
import { containsTeacherPlan } from "../../../progress/learning-path-choice.ts";
import { storedMedalTotals, storedStarTotals } from "../../../progress/medal-and-star-totals.ts";
import { lessonMedalLimits, medalForScore, moduleScores } from "../../../progress/scores.ts";
import { averageScoreOfLesson, medalTotals, type ProgressByModule, starTotals } from "../progress-totals.ts";
import { filteredItems, type LessonFilterName } from "./lesson-filter.ts";
import { lessonMenus, rowsOfMenu } from "./lesson-menus.ts";
import { practiceOfRow, titlesOfPracticedRows } from "./row-practice.ts";
import { teacherPlanMenuFromText } from "./teacher-plan-menu.ts";

vi.mock("../../../../course/map/available-lessons.ts", { spy: true });
beforeEach(() => void vi.mocked(isLessonAvailable).mockReset());

/** Makes only these lessons available, such as "block2 vocab1-2". */
const makeAvailable = (lessons: string) =>
  vi.mocked(isLessonAvailable).mockImplementation((key) => parseLessonKeys(lessons).includes(key));

/**
 * `best` maps lessons to their exercise scores, such as "90|80|0|0". `levels` maps them to their knowledge
 * levels.
 */
function progressByModule(
  best: Record<string, string>,
  levels: Record<string, number> = {},
): ProgressByModule {
  const all: ProgressByModule = {
    scores: valuesByModule(() => []),
    knowledgeLevels: valuesByModule(() => []),
  };
  const lists = all as unknown as Record<"scores" | "knowledgeLevels", Record<string, unknown[]>>;
  for (const [key, text] of Object.entries(best)) {
    const { module, number } = lessonWithKey(key as LessonKey);
    lists.scores[module]![number - 1] = moduleScores(module).parse(text)[0];
  }
  for (const [key, level] of Object.entries(levels)) {
    const { module, number } = lessonWithKey(key as LessonKey);
    lists.knowledgeLevels[module]![number - 1] = level;
  }
  return all;
}

const rowOf = (keys: string): MenuRow => ({
  title: "",
  items: parseLessonKeys(keys)
    .map(lessonWithKey)
    .map((lesson) => ({ lesson, caption: captionWithVerb(lesson) })),
});

it.each([
  ["block2", "100|100|100|0", 100, "fluency"],
  ["vocab1", "100|100|100|90", 98, "gold"],
  ["convo1", "84|85|0|0", 85, "gold"],
  ["verb1", "90|80|100|70", 80, "silver"],
  ["verb117", "100|60|80|0", 70, "silver"],
  ["verb141", "60|50|100|55", 55, "bronze"],
  ["verb23", "60|60|60|36", 54, null],
] as const)("%s with the scores %s has an average of %i%%", (key, best, percentage, medal) => {
  const found = averageScoreOfLesson(progressByModule({ [key]: best }), lessonWithKey(key));
  expect([found, medalForScore(found, lessonMedalLimits)]).toEqual([percentage, medal]);
});

describe("the totals", () => {
  it("count what can be reached, in the order in which they are stored", () => {
    makeAvailable("block2 block7 block8 vocab1-2 convo1 verb1 verb23-24 verb117 verb141");
    expect(storedMedalTotals.format(medalTotals(progressByModule({})))).toBe(
      "Block:0:0:0:0:0:6:Vocab:0:0:0:0:0:8:Convo:0:0:0:0:0:2:Indi:0:0:0:0:0:8:Key:0:0:0:0:0:3:" +
        "Endings:0:0:0:0:0:2:All:0:0:0:0:0:32:Extra:0:0:0:0:0:3:AllVerb:0:0:0:0:0:16",
    );
    const stars = progressByModule({}, { block2: 4, verb141: 3, verb1: 2 });
    expect(storedStarTotals.format(starTotals(stars))).toBe(
      "Block:4:8:50:Vocab:0:8:0:Convo:0:4:0:Indi:0:8:0:Key:2:4:50:" +
        "Endings:0:4:0:All:9:40:23:Extra:3:4:75:AllVerb:5:20:25",
    );
  });

  it("round an average of 14.5 up", () => {
    makeAvailable("convo1-2");
    const totals = medalTotals(progressByModule({ convo1: "58|0" }));
    expect(totals.Convo).toMatchObject({ exercises: 4, percentage: 15 });
  });

  it("count no stars of exercise pages", () => {
    makeAvailable("block12-13");
    const { Block } = starTotals(progressByModule({}, { block12: 3, block13: 4 }));
    expect(Block).toEqual({ sum: 3, highest: 4, percentage: 75 });
  });

  it("leave out scores of exercises that a lesson lacks", () => {
    makeAvailable("verb1-2 verb117");
    const totals = medalTotals(progressByModule({ verb1: "90|80|100|70", verb117: "100|60|80|0" }));
    expect(totals.Key).toMatchObject({ bronze: 3, silver: 2, gold: 1, perfect: 0, percentage: 40 });
    expect(totals.Endings).toMatchObject({ bronze: 1, silver: 1, gold: 0, percentage: 70 });
    expect(totals.AllVerb).toMatchObject({ bronze: 4, exercises: 8 });
  });
});

it("totals and row practice include only available lessons", () => {
  makeAvailable("block2 block8 verb1 verb4");
  expect(medalTotals(progressByModule({ block2: "90|90|90|0" }))).toMatchObject({
    Block: { exercises: 6, percentage: 45 },
    Vocab: { exercises: 0, percentage: 0 },
    AllVerb: { exercises: 6 },
  });
  expect(starTotals(progressByModule({}, { block2: 4 })).Block).toEqual({
    sum: 4,
    highest: 4,
    percentage: 100,
  });
  const asks = (keys: string) => practiceOfRow(rowOf(keys))?.lessons;
  expect([asks("verb1 verb4 verb7"), asks("verb1 verb7"), asks("vocab1-3")]).toEqual([
    [1, 4],
    undefined,
    undefined,
  ]);
  const paired = blockMenu.filter(({ exercises }) => exercises).map((row) => practiceOfRow(row)?.lessons);
  expect(paired).toEqual([[8], [8], undefined, undefined, undefined, undefined, undefined, undefined]);
});

describe("a filter", () => {
  const atLimit = scoreSlotsOfModule("vocab")
    .map(() => 70)
    .join("|");
  const learner = progressByModule(
    { block8: "70|70|70|0", block13: "71|71|71|0", vocab1: atLimit, vocab2: "71|71|71|71" },
    { vocab1: 1, vocab2: 2, vocab3: 3 },
  );
  it.each<[string, LessonFilterName, string, string]>([
    ["by stars", "2star", "vocab1-4", "vocab1-2"],
    ["by score, including lessons exactly at the limit", "70score", "vocab1-2 vocab4", "vocab1 vocab4"],
    ["leaves out lessons without exercises", "90score", "vocab1-3 block56", "vocab1-2"],
    ["shows the whole row if its exercise page has a low score", "70score", "block4-8", "block4-8"],
    ["hides the row if its exercise page has a better score", "70score", "block9-13", ""],
    ["that shows all", "all", "block9-13", "block9-13"],
  ])("%s", (_, filter, given, left) => {
    const shown = filteredItems(rowOf(given).items, filter, learner).map(({ lesson }) => lesson.key);
    expect(shown).toEqual(left ? parseLessonKeys(left) : []);
  });
});

describe("the exercise button of a row", () => {
  it.each([
    ["lessons without exercises don't count", "vocab1-3", "vocab 1-2"],
    ["conversations don't count", "vocab41 convo8-10", null],
    ["the module with most lessons", "verb1 verb4 verb7 block2-3", "verb 1-4-7"],
    ["on a tie vocabulary first", "block2-3 vocab1-2", "vocab 1-2"],
    ["then Building Blocks", "verb1 verb4 block2-3 vocab1", "block 2-3"],
    ["verb endings have no questions there", "verb121 verb198-200", "verb 198-199-200"],
    ["a single lesson", "block89 vocab95", null],
  ])("%s", (_, lessons, opens) => {
    const found = practiceOfRow(rowOf(lessons));
    expect(found && `${found.module} ${found.lessons.join("-")}`).toBe(opens);
  });

  it("asks before it opens the exercises of several rows", () => {
    const ask = (menu: readonly MenuRow[], title: string) => {
      const row = menu.find((row) => row.title === title)!;
      return [practiceOfRow(row)!.lessons.join("-"), titlesOfPracticedRows(row, menu)];
    };
    expect(ask(blockMenu, "BASIC CONNECTION WORDS: Part II")).toEqual([
      "8-13",
      { prefix: "BASIC CONNECTION WORDS: ", titles: ["Part I", "Part II"] },
    ]);
    expect(ask(verbPathMenu, "Present: IR Verbs")).toEqual([
      "170-171-172-174-175",
      { prefix: "Present: ", titles: ["Regular AR Verbs", "ER Verbs", "IR Verbs"] },
    ]);
  });

  it("opens only groups of grammar exercises that the combined practice describes", () => {
    const lists = Object.values(lessonMenus)
      .flatMap(rowsOfMenu)
      .map((row) => practiceOfRow(row))
      .flatMap((found) => (found?.module === "block" ? found.lessons.join("-") : []));
    expect([...new Set(lists)].sort()).toEqual(["1-2-3", "17-21", "2-3", "59-63", "64-65", "8-13", "85-88"]);
  });
});

describe("a teacher's plan", () => {
  it("becomes sections, notes and links", () => {
    const plan = teacherPlanMenuFromText(
      "Fun &amp; <b>games</b>|!w26|!x1|%Practice daily|Week 2|!z23|.block1|!w999|@Sounds <b>https://example.org/a</b>|@<b>javascript:alert(1)</b>",
    )!;
    const parts = plan.parts.map((part) =>
      part.kind === "lessons" ? [part.title, ...part.items.map(({ lesson }) => lesson.key)] : part,
    );
    expect([plan.title, ...parts]).toEqual([
      "Fun & games",
      ["", "block26", "vocab1"],
      { kind: "note", text: "Practice daily" },
      ["Week 2", "verb23"],
      [".block1"],
      { kind: "link", text: "Sounds <b>https://example.org/a</b>", address: "https://example.org/a" },
      { kind: "link", text: "<b>javascript:alert(1)</b>", address: null },
    ]);
  });

  it("is longer than the text that an empty plan leaves behind", () => {
    expect([
      containsTeacherPlan("x".repeat(16)),
      containsTeacherPlan("x".repeat(17)),
      containsTeacherPlan(null),
    ]).toEqual([false, true, false]);
  });
});
